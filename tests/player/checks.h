#pragma once

// What has to be true of the program whatever its user did.

#include "support/series_of_pictures.h"
#include "ui/options/program_options.h"

#include <map>
#include <QByteArray>
#include <QString>

class HDRMainWindow;
enum class Stage;

class Checks
{
public:
    Checks(HDRMainWindow& window, const QString& folder) : m_Window(window), m_Folder(folder) {}

    // Each ends the program when it finds a fault. They ask for a document, and that nothing is under way.
    void shownPictureIsFresh();
    void savedFileIsTheFullPicture();
    void setUndoPoint();
    void undoPointComesBack(unsigned choice); // one that was set before

private:
    Picture shown() const;
    Picture full();
    void compare(const char* what, const Picture& expected, const Picture& found) const;

    struct Work // what an undo point holds
    {
        QString photos; // checksums of them and of the weights that were painted
        Stage stage;
        Picture result;         // of the stage
        ProgramOptions options; // which it doesn't hold, and neither the stage
    };
    Work work();

    HDRMainWindow& m_Window;
    const QString m_Folder;              // for pictures that differ
    std::map<QByteArray, Work> m_Levels; // by their settings
};

// Tells what was found, and ends the program.
[[noreturn]] void reportFault(const QString& text);
