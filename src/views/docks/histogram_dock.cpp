/*
 * A row of check boxes and a label for the graph are all there is here; nothing is computed. A
 * toggled box emits updateHistogram(), after which switches() tells what is wanted and
 * setHistogramPixmap() takes the finished picture. A press on the graph emits showHistogram().
 */
#include "views/docks/histogram_dock.h"

#include "ui/kit/tool_tip.h"

#include <QBoxLayout>
#include <QCheckBox>
#include <QEvent>
#include <QLabel>

HDRHistogramDockWidget::HDRHistogramDockWidget(const QString& title, QWidget* parent)
    : HDRDockWidget(title, parent), m_pGraph(new QLabel)
{
    setFeatures(features() | DockWidgetClosable);
    m_pLayout->setSizeConstraint(QLayout::SetFixedSize);
    m_pLayout->setContentsMargins(4, 4, 4, 4);

    auto* const row = new QHBoxLayout;
    row->setSpacing(2);
    const auto addSwitch = [&](const QString& text, const QString& tip, const char* colour = nullptr) {
        auto* const box = new QCheckBox(text);
        box->setToolTip(::toolTip(tip));
        box->setChecked(true);
        if (colour)
            box->setStyleSheet(QStringLiteral("QCheckBox { color: %1; }").arg(colour));
        // Connected only after the box is checked, so that its initial state sends nothing. The
        // signal is passed straight on as the dock's own.
        connect(box, &QCheckBox::toggled, this, &HDRHistogramDockWidget::updateHistogram);
        row->addWidget(box);
        return box;
    };
    m_pLuminance = addSwitch(tr("Luminanz"), tr("tooltip Histogramm Luminanz"));
    m_pRed = addSwitch(tr("R"), tr("tooltip Histogramm Rotanteil"), "red");
    m_pGreen = addSwitch(tr("G"), tr("tooltip Histogramm Grünanteil"), "green");
    m_pBlue =
        addSwitch(tr("B"), tr("tooltip Histogramm Blauanteil"), "#4f4fff"); // pure blue is lost in dark styles
    m_pCumulative = addSwitch(tr("kumulativ"), tr("tooltip Histogramm kumulativ"));
    m_pCumulative->setChecked(false);
    m_pLayout->addLayout(row);

    m_pGraph->setObjectName("histogramGraph");
    m_pGraph->setFixedSize(graphSize);
    m_pGraph->setScaledContents(true); // that of a tiny picture is smaller
    m_pGraph->setToolTip(::toolTip(tr("tooltip Histogramm groß")));
    // A plain QLabel has no signal for clicks, so eventFilter() watches for them.
    m_pGraph->installEventFilter(this);
    m_pLayout->addWidget(m_pGraph);

    m_pContentWidget->adjustSize();
    // The height is taken from the content, so this has to stay behind the last widget added.
    setFixedHeight(m_pContentWidget->height() + 35);
}

HistogramSwitches HDRHistogramDockWidget::switches() const
{
    return {m_pLuminance->isChecked(), m_pRed->isChecked(), m_pGreen->isChecked(), m_pBlue->isChecked(),
            m_pCumulative->isChecked()};
}

void HDRHistogramDockWidget::setHistogramPixmap(const QPixmap& pixmap)
{
    m_pGraph->setPixmap(pixmap);
}

bool HDRHistogramDockWidget::eventFilter(QObject* watched, QEvent* event)
{
    // Qt reports the second press of a quick pair as a double click instead of a press; without it
    // that press would be lost.
    const bool isPress = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::MouseButtonDblClick;
    if (watched != m_pGraph || !isPress)
        return HDRDockWidget::eventFilter(watched, event);
    emit showHistogram();
    return true;
}
