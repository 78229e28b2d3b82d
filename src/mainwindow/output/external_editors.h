#pragma once

// The result goes to another program: one of the four editors of the options, or the one that the photos came from.

#include <QObject>

class HDRMainWindow;
class QMenu;

class ExternalEditors : public QObject
{
    Q_OBJECT

public:
    explicit ExternalEditors(HDRMainWindow& window);

    bool sendTo(int editor); // false: the user has cancelled, or was told why not

    // The program that has handed the photos over; "none" with every new document.
    QString getSourceApplication() const { return m_sSourceApplication; }
    void setImportApplication(const QString& name);
    void sendToEditorByName(); // back to it; once that has worked, the document is closed

private:
    void updateActions();
    void namePrograms();
    QString programOf(int editor);
    QString writeExport();
    void tell(const QString& text);

    HDRMainWindow& m_Window;
    QMenu* m_pMenu;
    QString m_sSourceApplication = "none";
};
