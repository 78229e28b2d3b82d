#pragma once

#include "model/photo/exposure_pictures.h"
#include "ui/windows/dock_base.h"

class QCheckBox;
class QLabel;

// A small histogram, and the switches for what it shows. Whoever is connected to its signals draws it.
class HDRHistogramDockWidget : public HDRDockWidget
{
    Q_OBJECT

public:
    static constexpr QSize graphSize = {270, 160};

    explicit HDRHistogramDockWidget(const QString& title, QWidget* parent = nullptr);

    HistogramSwitches switches() const;
    void setHistogramPixmap(const QPixmap& pixmap);
    void getHelpText(QString&) override {}

signals:
    void updateHistogram(); // a switch has changed
    void showHistogram();   // the user has clicked on it

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    QCheckBox *m_pLuminance, *m_pRed, *m_pGreen, *m_pBlue, *m_pCumulative;
    QLabel* const m_pGraph;
};
