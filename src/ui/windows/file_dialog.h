#pragma once

// The file dialogs of the program. Where the desktop has its own, they are those.

#include <QFileDialog>

class FileDialog : public QFileDialog // without Q_OBJECT: the desktop's dialog only stands in for a QFileDialog
{
public:
    FileDialog(QWidget* parent, const QString& title, const QString& folder, const QString& filter = {});

    // Empty when the user cancels.
    static QStringList chooseFiles(QWidget* parent, const QString& title, const QString& folder,
                                   const QString& filter, Options options = {});
    static QString chooseFile(QWidget* parent, const QString& title, const QString& folder,
                              const QString& filter = {});
    static QString chooseFolder(QWidget* parent, const QString& title, const QString& folder);

    QString savePath(); // asks for it; a name that the disk can't hold is told and asked for again

protected:
    void accept() override;

private:
    QString m_QuotedPath; // of a name that contains quotes, which Qt takes for a list of names
};
