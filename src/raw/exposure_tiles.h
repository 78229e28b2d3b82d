#pragma once

#include "raw/raw_preview.h"
#include "ui/kit/image_label.h"

#include <QGroupBox>
#include <QScrollArea>

class CExposureSeries;

// One photo, small and developed. The selected one has a frame.
class CRawModuleExposureLabel : public GUI::CBaseLabel, public RawPreview
{
    Q_OBJECT

public:
    CRawModuleExposureLabel(const CExposure& photo, QWidget* parent);

    void setSelected(bool on);

protected:
    QSize developedSize() const override;
    void showDeveloped(PixelBuffer pixels, QSize size) override;
    void paintEvent(QPaintEvent* event) override;

private:
    bool m_bSelected = false;
};

// The thumbnail under the name of its file.
class CRawModuleExposure : public QGroupBox
{
    Q_OBJECT

public:
    CRawModuleExposure(const CExposure& photo, QWidget* parent);

    CRawModuleExposureLabel* const m_pLabel;

signals:
    void pressed();

protected:
    void mousePressEvent(QMouseEvent* event) override;
    void resizeEvent(QResizeEvent* event) override;
};

// The photos that have a picture of their own, to choose the one that is shown large.
class CRawModuleExposureSeries : public QScrollArea
{
    Q_OBJECT

public:
    explicit CRawModuleExposureSeries(QWidget* parent);

    void build(const CExposureSeries& series); // selects the master; hidden when there is no choice
    void clear();
    std::vector<RawPreview*> labels() const;

signals:
    void photoSelected(const CExposure* photo);
    void scrolled();

protected:
    void showEvent(QShowEvent* event) override;

private:
    void select(CRawModuleExposure* tile);

    std::vector<CRawModuleExposure*> m_Tiles;
    CRawModuleExposure* m_pSelected = nullptr;
};
