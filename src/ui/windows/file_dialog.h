#pragma once

// The file dialogs of the program, on every desktop: no file is replaced without a question, or moved by dragging
// it.

#include <QFileDialog>

// Qt's dialogs look into each folder that they remember, and would wait for ever for a drive that doesn't answer.
// Such folders are taken from their memory before they read it. A place that the user has put at the side comes
// back once they have read it, and again once they have written it, so this is the dialog's first base.
class SilentPlaces
{
protected:
    SilentPlaces();
    ~SilentPlaces() { putBack(); } // the dialog has written its own
    void putBack() const;

private:
    QStringList m_AtTheSide;
};

class FileDialog : SilentPlaces, public QFileDialog
{
public:
    FileDialog(QWidget* parent, const QString& title, const QString& folder, const QString& filter = {});
    ~FileDialog() override;

    // Empty when the user cancels. Dialogs that open files can't rename or delete them either.
    static QStringList chooseFiles(QWidget* parent, const QString& title, const QString& folder,
                                   const QString& filter, Options options = {});
    static QString chooseFile(QWidget* parent, const QString& title, const QString& folder,
                              const QString& filter = {});
    static QString chooseFolder(QWidget* parent, const QString& title, const QString& folder, Options options = {});

    QString savePath(); // asks for it; a name that the disk can't hold is told and asked for again

protected:
    void accept() override;

private:
    void offerPlaces();

    QString m_QuotedPath; // of a name that contains quotes, which Qt takes for a list of names
    QList<QUrl> m_Places; // at the side, beside those that the user has put there
};

// The folders of memory cards, sticks and other disks, as `table` tells them. Those of the network aren't among
// them: one that doesn't answer would stop whoever looks at it.
QStringList mountedDrives(const char* table = "/proc/self/mounts");
