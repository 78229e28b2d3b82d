#pragma once

// The open document, and the projects in which documents are kept: "Name.lumetraProject" holds the settings, the
// folder "Name.lumetradata" beside it the photos.

#include <functional>
#include <memory>
#include <QObject>
#include <QString>

class CExposureSeries;
class HDRMainWindow;
class LevelReader;
class QSettings;

class Documents : public QObject
{
    Q_OBJECT

public:
    explicit Documents(HDRMainWindow& window);
    ~Documents() override;

    // Asks about changes and closes the document. False: the user keeps it.
    bool newProject();
    bool askToSave();     // the question alone
    void closeDocument(); // without it; gives the memory back
    void resetDocument();
    CExposureSeries& createSeries(); // for the next document, after newProject

    bool isModified() const;
    void setModified(bool modified);  // true: by an edit
    void showModified(bool modified); // there is something to save, or not, whatever the reason

    bool openProject(const QString& path); // false: the user was told why, or knows
    bool saveProject();                    // asks for a name when there is none
    bool saveProjectAs();
    bool saveAs(const QString& path);

    // Gives the document up for an undo level of it, without a question. False: none is open now.
    bool goBackTo(QSettings& level, const QString& dataFolder, LevelReader& photos);

    // When the program ends without its user, and at its next start
    bool saveProjectToPath(const QString& path); // asks nothing; false: nothing to save, or it failed
    bool keepForNextStart();                     // false: the user knows
    void offerRecovery();
    void setRecoveryProject(const QString& path); // removes the former one. Empty: the user needs none any more

signals:
    void documentReset(); // the series is gone: keep no picture, text or setting of it
    void edited();

private:
    void openClicked();
    bool readProject(QSettings& settings, const QString& dataFolder); // into a series that was just created
    static bool showSaving(const QString& path, const std::function<bool()>& save);
    void warn(const QString& title, const QString& text);
    void setPath(const QString& path);

    HDRMainWindow& m_Window;
    std::unique_ptr<CExposureSeries> m_pSeries;
    QString m_Path;            // of the project file; empty: the document was never saved
    QByteArray m_Version;      // of that file, when it was opened or saved
    QString m_RecoveryProject; // in which it outlives the program
};
