#pragma once

// The page that greets the user at the start, and the ways to the program's pages in the web.

#include <QObject>
#include <QPointer>

class HDRMainWindow;
class HDRWelcomeWindow;

class Welcome : public QObject
{
    Q_OBJECT

public:
    explicit Welcome(HDRMainWindow& window);

    void greet(); // after a start without files; waits for nothing

private:
    void addLinks();
    void show(const QByteArray& answer); // of the server, if there is one
    QString newsOfVersion(const QString& version) const;

    HDRMainWindow& m_Window;
    QPointer<HDRWelcomeWindow> m_pWelcomeWindow; // while it is open
};
