#pragma once

// The open document, and the projects in which documents are kept: "Name.lumetraProject" holds the settings, the
// folder "Name.lumetradata" beside it the photos.

#include <memory>
#include <QObject>
#include <QString>

class CExposureSeries;
class HDRMainWindow;

class Documents : public QObject
{
    Q_OBJECT

public:
    explicit Documents(HDRMainWindow& window);
    ~Documents() override;

    // Asks about changes and closes the document. False: the user keeps it.
    bool newProject();
    bool askToSave(); // the question alone
    void resetDocument();
    CExposureSeries& createSeries(); // for the next document, after newProject

    bool isModified() const;
    void setModified(bool modified);

    bool openProject(const QString& path); // false: the user was told why, or knows
    bool saveProject();                    // asks for a name when there is none
    bool saveProjectAs();
    bool saveAs(const QString& path);

    // After an error that ends the program, and at its next start
    bool saveProjectToPath(const QString& path); // asks nothing; false: nothing to save, or it failed
    void offerRecovery();

signals:
    void documentReset(); // the series is gone: keep no picture, text or setting of it

private:
    void openClicked();
    void setPath(const QString& path);

    HDRMainWindow& m_Window;
    std::unique_ptr<CExposureSeries> m_pSeries;
    QString m_Path; // of the project file; empty: the document was never saved
};
