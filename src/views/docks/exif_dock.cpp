/*
 * Up to eight groups of tags are shown as folding sections, each with an HTML table in a browser.
 * updateExif() compares every group with the copy kept in its section and touches only those that
 * differ. The sizes are set by hand: resizeContent() measures the tables and fixes the heights of
 * the frames and of the content, and so has to run after each change of text, folding or
 * visibility. applyWidthRules() sees to the width of the dock itself.
 */
#include "views/docks/exif_dock.h"

#include "ui/kit/collapsible.h"
#include "ui/kit/help_browser.h"
#include "ui/kit/tool_tip.h"
#include "ui/program_state.h"

#include <cmath>
#include <QCoreApplication>
#include <QDesktopServices>
#include <QPushButton>
#include <QScrollArea>
#include <QSignalBlocker>
#include <QStyleOptionDockWidget>
#include <QUrl>
#include <QUrlQuery>
#include <QVBoxLayout>

static constexpr int sectionWidth = 580;

HDRExifDockwidget::HDRExifDockwidget(const QString& title, QWidget* parent) : HDRDockWidget(title, parent)
{
    setWindowTitle(tr("Exif")); // for its tab, which shares a narrow bar with three others
    setFeatures(features() | DockWidgetClosable);
    setMinimumHeight(dockColumnWidth);
    m_pScrollArea->setHorizontalScrollBarPolicy(Qt::ScrollBarAsNeeded);
    m_pLayout->setContentsMargins(1, 1, 1, 1);
    m_pLayout->setSpacing(1);
    m_pLayout->setAlignment(Qt::AlignLeft | Qt::AlignTop);

    for (Section& section : m_Sections) {
        section.frame = new HDRCollapsible(m_pContentWidget);
        section.frame->setStyleSheet("padding-top: 0px;");
        section.frame->setFixedWidth(sectionWidth);
        section.frame->hide();
        section.browser = new HelpBrowser;
        section.browser->setStyleSheet("padding-top: 6px;");
        section.frame->addWidget(section.browser);
        m_pLayout->addWidget(section.frame);
        connect(section.frame, &HDRCollapsible::collapse, this, &HDRExifDockwidget::resizeContent);
    }
    m_pLayout->addSpacing(10);

    auto* const gps = new QPushButton(tr("GPS auf Google Maps öffnen"));
    gps->setToolTip(::toolTip(tr("tooltip GPS auf Google Maps öffnen")));
    gps->setFixedHeight(30);
    m_pLayout->addWidget(gps);
    gps->hide();
    connect(gps, &QPushButton::clicked, this, &HDRExifDockwidget::gpsButtonClicked);

    connect(this, &QDockWidget::topLevelChanged, this, &HDRExifDockwidget::applyWidthRules);
    // This goes through all the frames, so it has to come after the loop that makes them.
    resetSections();
}

void HDRExifDockwidget::resetSections()
{
    for (size_t i = 0; i < m_Sections.size(); ++i) {
        // Otherwise the collapse signal of a frame could start resizeContent() in the middle of
        // the loop; one call after it is enough.
        const QSignalBlocker silence(m_Sections[i].frame);
        m_Sections[i].frame->setExpanded(i < 2);
    }
    resizeContent();
}

void HDRExifDockwidget::updateExif(CExposure* exposure)
{
    const std::map<int, ExifSection> none;
    const auto& groups = exposure ? exposure->getExifTags() : none;
    m_sFileName = exposure ? exposure->getFileName() : QString();
    // The title bar takes its text from heading(), and so from the file name, when it is painted.
    update();
    m_Position = exposure ? exposure->getGPSLatitude() + ',' + exposure->getGPSLongitude() : QString();

    bool hasChanged = false;
    for (size_t i = 0; i < m_Sections.size(); ++i) {
        Section& section = m_Sections[i];
        // Section 0 shows group 1, and so on. A group that is not there counts as an empty one,
        // whose empty title hides the section below.
        const auto found = groups.find(int(i) + 1);
        const ExifSection group = found != groups.end() ? found->second : ExifSection{};
        if (group == section.shown)
            continue;
        hasChanged = true;
        section.shown = group;
        const QString title = QCoreApplication::translate("ExifSection", qUtf8Printable(group.title));
        section.frame->setTitle("<qt>" + title.toHtmlEscaped() + "</qt>"); // it may name the camera
        section.browser->setHtml(group.table);
        section.frame->setVisible(!group.title.isEmpty());
    }
    if (hasChanged)
        resizeContent();
}

QString HDRExifDockwidget::heading() const
{
    return m_sFileName.isEmpty() ? m_Title : m_Title + shownColon() + m_sFileName;
}

void HDRExifDockwidget::initStyleOption(QStyleOptionDockWidget* option) const
{
    HDRDockWidget::initStyleOption(option);
    // A single & in a title marks a shortcut letter and is not shown itself; a file called "A&B"
    // needs it doubled.
    option->title = heading().replace('&', "&&");
}

// Long values and meanings take several lines.
static int heightOfTable(QTextBrowser& browser, const QString& table)
{
    constexpr int rowHeight = 15, frame = 30;
    // The style sheet's font and padding have to be in force before anything is measured.
    browser.ensurePolished();
    // Lines wrap at 580 - 30 = 550, so a long value adds to the document's height. The count of
    // rows gives a lower bound: 12 rows get at least 180.
    browser.document()->setTextWidth(sectionWidth - frame);
    return std::max(rowHeight * int(table.count("<tr>", Qt::CaseInsensitive)),
                    int(std::ceil(browser.document()->size().height())));
}

// There is room for the sections only: whatever else the dock is to show has to be added here.
void HDRExifDockwidget::resizeContent()
{
    constexpr int foldedHeight = 50, aroundTable = 65;
    int height = 0;
    for (const Section& section : m_Sections) {
        // isHidden() asks about the frame's own state. isVisible() would be false for all of them
        // while the dock is closed, and the content would get no height.
        if (section.frame->isHidden())
            continue;
        section.frame->setFixedHeight(section.frame->isExpanded()
                                          ? aroundTable + heightOfTable(*section.browser, section.shown.table)
                                          : foldedHeight);
        height += section.frame->height();
    }
    // Open tables of 180 and 30 and one folded section make 245 + 95 + 50 = 390, so the content
    // becomes 600 by 440. With no section shown it is 0 by 50.
    m_pContentWidget->setFixedSize(height > 0 ? sectionWidth + 20 : 0, height + 50);
}

void HDRExifDockwidget::applyWidthRules()
{
    setMinimumWidth(dockColumnWidth);
    // In the window both limits are equal, which fixes the width; a floating dock can be widened
    // up to 620.
    setMaximumWidth(isFloating() ? sectionWidth + 40 : dockColumnWidth);
}

void HDRExifDockwidget::gpsButtonClicked()
{
    QUrl map("https://www.google.com/maps");
    map.setQuery(QUrlQuery{{"q", QUrl::toPercentEncoding(m_Position, ",")}});
    QDesktopServices::openUrl(map);
}

void HDRExifDockwidget::showEvent(QShowEvent* event)
{
    HDRDockWidget::showEvent(event);
    // The constructor does not set the width rules, so the first showing has to; the tables are
    // measured again as well.
    resizeContent();
    applyWidthRules();
}
