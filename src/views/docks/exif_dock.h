#pragma once

#include "model/photo/exposure.h"
#include "ui/windows/dock_base.h"

#include <array>

class HDRCollapsible;
class QTextBrowser;

// What the camera wrote into a photo's file: a section that folds for each group of tags.
class HDRExifDockwidget : public HDRDockWidget
{
    Q_OBJECT

public:
    explicit HDRExifDockwidget(const QString& title, QWidget* parent = nullptr);

    void updateExif(CExposure* exposure); // reads its file, once, and keeps copies. Null: there is no photo
    void resetSections();                 // the first two are open
    QString heading() const;              // in its title bar: with the name of the file
    void getHelpText(QString&) override {}

public slots:
    void resizeContent();
    void gpsButtonClicked(); // shows on a map where the photo was taken

protected:
    void initStyleOption(QStyleOptionDockWidget* option) const override;
    void showEvent(QShowEvent* event) override;

private:
    void applyWidthRules();

    struct Section
    {
        HDRCollapsible* frame;
        QTextBrowser* browser;
        ExifSection shown;
    };
    std::array<Section, 8> m_Sections; // of the groups 1 to 8
    QString m_sFileName;
    QString m_Position; // latitude, longitude
};
