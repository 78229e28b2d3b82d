/*
 * Lets the user choose a colour temperature in a list, a number field or a strip, and keeps the
 * three in step. Each of them ends in choose(), which first updates all three through display()
 * and then emits kelvinChosen, so a slot that asks kelvin() gets the new value. setKelvin() takes
 * the same way without the signal. A temperature of -1 stands for automatic and is the state at
 * the start.
 */
#include "raw/white_balance_selector.h"

#include "core/drawing/widget_previews.h"
#include "core/pictures/light_colour.h"
#include "raw/import_window.h"
#include "ui/kit/display_pixels.h"
#include "ui/kit/tool_tip.h"
#include "ui/pixmap_service.h"

#include <algorithm>
#include <QGridLayout>
#include <QLineEdit>
#include <QListWidget>
#include <QMouseEvent>
#include <QPainter>
#include <QSignalBlocker>
#include <QStyledItemDelegate>
#include <utility>

namespace {

// The colder light has the higher number, so coldest is the upper limit and the strip runs from
// warm on the left to cold on the right.
constexpr float coldest = 16500, warmest = 1000; // kelvin
constexpr int noPreset = -1;                     // a temperature of one's own

// A preset's index is also its row in the list, on which the delegate, the selection and
// setKelvin() rely. Automatic must stay first, because the constructor shows row 0 for it.
constexpr struct
{
    const char* name;
    int kelvin;
} presets[] = {
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "automatisch"), -1},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Kerzenschein"), 1500},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Glühbirne 60 Watt"), 2680},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Glühbirne 100 Watt"), 2800},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Glühbirne 200 Watt"), 3000},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Halogenlampe"), 3200},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Leuchtstofflampe"), 4000},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Morgen-/Abendsonne"), 5000},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Vor-/Nachmittagssonne"), 5500},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Mittagssonne"), 5700},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "bedeckter Himmel"), 7000},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Nebel"), 8000},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "Blauer Himmel (Schatten)"), 9000},
    {QT_TRANSLATE_NOOP("HDRRAWDevelopmentWindow", "nördliches Himmelslicht"), 15000},
};

// Tints each light source with its own colour. A style sheet would hide the background of an item.
class LightDelegate : public QStyledItemDelegate
{
public:
    using QStyledItemDelegate::QStyledItemDelegate;
    void paint(QPainter* painter, const QStyleOptionViewItem& option, const QModelIndex& index) const override
    {
        const int kelvin = presets[index.row()].kelvin;
        // Automatic has no colour of its own, and its -1 must not reach the calculation of the
        // gains.
        if (kelvin > 0 && option.state & QStyle::State_Enabled) {
            float red, green, blue;
            MP_calcColorTemperatureGains(float(kelvin), &red, &green, &blue);
            painter->fillRect(option.rect, QColor(int(255 * red), int(255 * green), int(255 * blue), 64));
        }
        QStyledItemDelegate::paint(painter, option, index);
    }
};

} // namespace

void HDRWhiteBalanceLabel::mousePressEvent(QMouseEvent* event)
{
    QLabel::mousePressEvent(event);
    select(*event);
}

void HDRWhiteBalanceLabel::mouseMoveEvent(QMouseEvent* event)
{
    QLabel::mouseMoveEvent(event);
    select(*event);
}

void HDRWhiteBalanceLabel::select(const QMouseEvent& event)
{
    const float share = float(event.position().x()) / float(width());
    // A drag can leave the label while the button is held, so the result is limited. A quarter of
    // the way along gives 0.25 * 15500 + 1000 = 4875 K.
    emit valueSelected(std::clamp(share * (coldest - warmest) + warmest, warmest, coldest));
}

HDRWhiteBalanceSpinBox::HDRWhiteBalanceSpinBox(QWidget* parent) : ParameterValueBox(parent)
{
    setRange(int(warmest), int(coldest));
    // Emitted for typing but not for setValue(). While 5000 is typed, 5, 50 and 500 lie below the
    // range and do not count yet.
    connect(lineEdit(), &QLineEdit::textEdited, this, [this] { m_bEntered = hasAcceptableInput(); });
    connect(this, &QSpinBox::editingFinished, this, &HDRWhiteBalanceSpinBox::finishEditing);
}

void HDRWhiteBalanceSpinBox::stepBy(int steps)
{
    // A step does not emit textEdited, so it is marked here; the value is reported when the edit
    // ends.
    m_bEntered = true;
    ParameterValueBox::stepBy(steps);
}

void HDRWhiteBalanceSpinBox::finishEditing()
{
    // Return and the later loss of focus both finish an edit. Clearing the mark before the signal
    // lets only the first one report it.
    if (std::exchange(m_bEntered, false))
        emit valueEntered(value());
}

void HDRWhiteBalanceSpinBox::setAutomatic(bool on)
{
    m_bAutomatic = on;
    showNumber(!on || hasFocus());
}

void HDRWhiteBalanceSpinBox::focusInEvent(QFocusEvent* event)
{
    showNumber(true);
    ParameterValueBox::focusInEvent(event);
}

void HDRWhiteBalanceSpinBox::focusOutEvent(QFocusEvent* event)
{
    ParameterValueBox::focusOutEvent(event); // ends the edit
    // Must follow the base call: a number entered there reaches display(), which ends the
    // automatic mode, and the number then stays visible.
    showNumber(!m_bAutomatic);
}

HDRWhiteBalanceSelector::HDRWhiteBalanceSelector(int width, QWidget* parent)
    : QWidget(parent), m_pPresets(new QListWidget), m_pField(new HDRWhiteBalanceSpinBox(nullptr)),
      m_pStrip(new HDRWhiteBalanceLabel)
{
    auto* column = new QVBoxLayout(this);
    column->setContentsMargins(0, 0, 0, 0);
    addPresets(column);
    addTemperature(column, width);
    display(m_fKelvin, 0);
}

void HDRWhiteBalanceSelector::addPresets(QLayout* column)
{
    m_pPresets->setFixedHeight(250);
    m_pPresets->setToolTip(::toolTip(HDRRAWDevelopmentWindow::tr("RAW WhiteBalance Listbox")));
    m_pPresets->setItemDelegate(new LightDelegate(m_pPresets));
    for (const auto& preset : presets)
        m_pPresets->addItem(HDRRAWDevelopmentWindow::tr(preset.name));
    // Not the current row: the first becomes that when the list only gets the focus.
    connect(m_pPresets, &QListWidget::itemSelectionChanged, this, [this] {
        // With nothing selected, value(0) is null and its row -1, so no choice is made.
        if (const int row = m_pPresets->row(m_pPresets->selectedItems().value(0)); row >= 0)
            choose(float(presets[row].kelvin), row);
    });
    column->addWidget(m_pPresets);
}

void HDRWhiteBalanceSelector::addTemperature(QLayout* column, int width)
{
    auto* area = new QWidget;
    area->setStyleSheet(".QWidget { background-color: transparent; }");
    area->setFixedHeight(75);
    column->addWidget(area);
    auto* grid = new QGridLayout(area);
    grid->setContentsMargins(0, 0, 0, 0);
    const auto limit = [](float kelvin) { return new QLabel(QStringLiteral("%1\u00a0K").arg(kelvin)); };
    grid->addWidget(limit(warmest), 0, 0, Qt::AlignLeft);
    auto* title = new QLabel(HDRRAWDevelopmentWindow::tr("Farbtemperatur"));
    title->setMinimumWidth(100);
    title->setAlignment(Qt::AlignRight | Qt::AlignVCenter);
    grid->addWidget(title, 0, 1);
    m_pField->setToolTip(::toolTip(HDRRAWDevelopmentWindow::tr("RAW WhiteBalance Temperatur Slider")));
    connect(m_pField, &HDRWhiteBalanceSpinBox::valueEntered, this,
            [this](int kelvin) { choose(float(kelvin), noPreset); });
    grid->addWidget(m_pField, 0, 2);
    grid->addWidget(limit(coldest), 0, 3, Qt::AlignRight);

    m_pStrip->setFixedSize(width, 30);
    m_pStrip->setScaledContents(true);
    m_pStrip->setStyleSheet("QLabel { border-style: solid; border-width: 2px; border-color: black; }");
    connect(m_pStrip, &HDRWhiteBalanceLabel::valueSelected, this,
            [this](float kelvin) { choose(kelvin, noPreset); });
    grid->addWidget(m_pStrip, 1, 0, 1, 4, Qt::AlignHCenter | Qt::AlignTop);
}

void HDRWhiteBalanceSelector::choose(float kelvin, int preset)
{
    display(kelvin, preset);
    emit kelvinChosen(kelvin);
}

void HDRWhiteBalanceSelector::setKelvin(float kelvin)
{
    // Also keeps the list as it is when the receiver hands back a temperature just chosen: 5000 K
    // from the strip does not turn into the preset.
    if (kelvin == m_fKelvin)
        return;
    const auto preset = std::ranges::find(presets, kelvin, [](const auto& each) { return float(each.kelvin); });
    display(kelvin, preset == std::end(presets) ? noPreset : int(preset - presets));
}

void HDRWhiteBalanceSelector::display(float kelvin, int preset)
{
    m_fKelvin = kelvin;
    // Otherwise the new row would call choose() and emit kelvinChosen, even from setKelvin().
    const QSignalBlocker silent(m_pPresets);
    m_pPresets->setCurrentRow(preset);
    // For automatic, the range turns -1 into 1000; the next line hides that number unless the
    // field has the focus.
    m_pField->setValue(int(kelvin));
    m_pField->setAutomatic(kelvin < 0);

    QImage strip(100, 30, QImage::Format_ARGB32);
    // The inverse of select(): 5000 K gives 4000 / 15500, about 0.26. Automatic gives a negative
    // share.
    MP_UI_drawTemperatureStrip(pixelsOf(strip), strip.width(), strip.height(), strip.width(), warmest, coldest,
                               (kelvin - warmest) / (coldest - warmest));
    m_pStrip->setPixmap(CreatePixmapThreadSafe(strip).pixmap);
}
