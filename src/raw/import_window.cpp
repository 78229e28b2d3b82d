/*
 * Builds a dialog in two columns whose controls are tied by reference to the fields of the shared
 * import options. The methods that add groups create the controls, and m_Controls carries values
 * between them and the fields. Code that writes to the options directly has to call showValues()
 * afterwards, as defaultClicked does. Whichever way the dialog closes, done() saves the options
 * and emits closed(); m_bConfirmed tells whether the user chose to continue.
 */
#include "raw/import_window.h"

#include "model/series/import_options.h"
#include "raw/white_balance_selector.h"
#include "ui/options/form.h"
#include "ui/settings_file.h"
#include "ui/theme.h"

#include <QCheckBox>
#include <QComboBox>
#include <QPushButton>
#include <QShowEvent>

namespace {
// In pixels; shared by the groups, so that both columns are equally wide.
constexpr int groupWidth = 300;
}

HDRRAWDevelopmentWindow::HDRRAWDevelopmentWindow(QWidget* parent)
    : HDRInfoDialog(parent), m_Options(importOptions()), m_Controls(this)
{
    setWindowIcon(themeIcon("rawdevelopment"));
    setWindowTitle(tr("RAW-Entwicklung lumetra"));

    auto* contents = new QVBoxLayout;
    m_pMainLayout->addLayout(contents);
    m_pNextLoading = addLabel(contents, tr("Diese Einstellungen gelten für die Fotos, die Sie als Nächstes laden. "
                                           "Die geöffnete Bildserie bleibt, wie sie ist."));
    m_pNextLoading->setWordWrap(true);
    // Stays hidden until tellNextLoading(true) is called.
    m_pNextLoading->hide();
    auto* columns = new QHBoxLayout;
    contents->addLayout(columns);
    auto *left = new QVBoxLayout, *right = new QVBoxLayout;
    columns->addLayout(left);
    columns->addLayout(right);
    addColourSpace(left);
    addWhiteBalance(left);
    addOrientation(left);
    // The stretch at the end of each column takes the spare height, so the groups stay at the top
    // when one column is longer.
    left->addStretch();
    addDenoising(right);
    addOptimization(right);
    addAlignment(right);
    right->addStretch();
    addButtons(contents);
    createInfoPanel();
}

// Title and tip arrive untranslated, marked with QT_TR_NOOP where they are written, and are
// translated here. The option is kept by reference, so it has to outlive the window; the callers
// pass fields of m_Options.
QBoxLayout* HDRRAWDevelopmentWindow::addSwitchedGroup(QBoxLayout* column, const char* title, const char* tip,
                                                      bool& option)
{
    QBoxLayout* group = addGroup(column, tr(title), groupWidth);
    // Relies on addGroup giving back a layout that sits directly in a QGroupBox; with another
    // parent the cast would yield null.
    auto* box = qobject_cast<QGroupBox*>(group->parentWidget());
    // Qt disables the contents of an unchecked box. The settings inside keep their values while
    // the whole step is off.
    box->setCheckable(true);
    // The leading colons are needed: inside a widget, the plain name would find
    // QWidget::toolTip().
    box->setToolTip(::toolTip(tr(tip)));
    m_Controls.tie(box, option);
    return group;
}

void HDRRAWDevelopmentWindow::addSwitch(QBoxLayout* group, const char* text, const char* tip, bool& option)
{
    // addControl hands back the widget it was given, so it can be tied in the same expression.
    m_Controls.tie(addControl(group, new QCheckBox(tr(text)), tr(tip)), option);
}

// Makes a row of buttons for one number. tieRow receives just the buttons and the option, so the
// order of the pairs decides which button belongs to which value.
void HDRRAWDevelopmentWindow::addQualities(QBoxLayout* group,
                                           const QList<std::pair<const char*, const char*>>& textsAndTips,
                                           int& option)
{
    auto* row = new QHBoxLayout;
    group->addLayout(row);
    QList<QAbstractButton*> buttons;
    for (const auto& [text, tip] : textsAndTips) {
        buttons << addControl(row, new QPushButton(tr(text)), tr(tip), {0, 22});
        // A checkable button can stay pressed and so show the present choice.
        buttons.last()->setCheckable(true);
    }
    m_Controls.tieRow(buttons, option);
}

void HDRRAWDevelopmentWindow::addColourSpace(QBoxLayout* column)
{
    auto* group = addSwitchedGroup(column, QT_TR_NOOP("Farbraum"), QT_TR_NOOP("RAW Farbraum Groupbox"),
                                   m_Options.convertColours);
    auto* spaces = addControl(group, new QComboBox, tr("RAW Farbraum"), {280, 0});
    // The list has 16 entries, so it opens without scrolling; Qt would show 10 by default.
    spaces->setMaxVisibleItems(16);
    // The entries get no data besides their translated text, which changes with the language. Keep
    // their order, as the position is what is left to identify a colour space.
    for (const char* name :
         {QT_TR_NOOP("Colorspace sRGB"), QT_TR_NOOP("Colorspace Adobe RGB"), QT_TR_NOOP("Colorspace ProPhoto RGB"),
          QT_TR_NOOP("Colorspace Apple RGB"), QT_TR_NOOP("Colorspace Best RGB"),
          QT_TR_NOOP("Colorspace Wide Gamut RGB"), QT_TR_NOOP("Colorspace Colormatch RGB"),
          QT_TR_NOOP("Colorspace NTSC RGB"), QT_TR_NOOP("Colorspace PAL/SECAM RGB"),
          QT_TR_NOOP("Colorspace Beta RGB"), QT_TR_NOOP("Colorspace Bruce RGB"), QT_TR_NOOP("Colorspace CIE RGB"),
          QT_TR_NOOP("Colorspace Don RGB 4"), QT_TR_NOOP("Colorspace ECI RGB"),
          QT_TR_NOOP("Colorspace Ekta Space PS5"), QT_TR_NOOP("Colorspace SMPTE-C RGB")})
        spaces->addItem(tr(name));
    m_Controls.tie(spaces, m_Options.colourSpace);
}

void HDRRAWDevelopmentWindow::addWhiteBalance(QBoxLayout* column)
{
    auto* group = addSwitchedGroup(column, QT_TR_NOOP("Weißabgleich"), QT_TR_NOOP("RAW WhiteBalance Groupbox"),
                                   m_Options.whiteBalance);
    auto* selector = new HDRWhiteBalanceSelector(groupWidth - 40);
    group->addWidget(selector);
    // The selector is not tied through m_Controls, so both directions are connected by hand: its
    // signal writes the temperature into the options, and the next connection brings changed
    // options back to it.
    connect(selector, &HDRWhiteBalanceSelector::kelvinChosen, this,
            [this](float kelvin) { m_Options.kelvin = kelvin; });
    // With the selector as context object, Qt drops this connection when the selector is
    // destroyed.
    connect(&m_Controls, &OptionControls::changed, selector, [=, this] { selector->setKelvin(m_Options.kelvin); });
}

void HDRRAWDevelopmentWindow::addOrientation(QBoxLayout* column)
{
    // This group has no switch of its own, hence the plain addGroup and a tip that is set
    // separately.
    auto* group = addGroup(column, tr("Exif Orientierung in RAW-Dateien"), groupWidth);
    group->parentWidget()->setToolTip(::toolTip(tr("RAW Exif Orientation Groupbox")));
    addSwitch(group, QT_TR_NOOP("automatische Drehung"), QT_TR_NOOP("RAW Exif Orientation Automatic Rotate"),
              m_Options.autoRotate);
}

void HDRRAWDevelopmentWindow::addDenoising(QBoxLayout* column)
{
    auto* group =
        addSwitchedGroup(column, QT_TR_NOOP("Entrauschen"), QT_TR_NOOP("RAW DeNoise Groupbox"), m_Options.denoise);
    // Three levels, of which normal is the first.
    addQualities(group,
                 {{QT_TR_NOOP("Qualität normal"), QT_TR_NOOP("Tooltip DeNoise Quality normal")},
                  {QT_TR_NOOP("Qualität hoch"), QT_TR_NOOP("Tooltip DeNoise Quality hoch")},
                  {QT_TR_NOOP("Qualität ultra"), QT_TR_NOOP("Tooltip DeNoise Quality ultra")}},
                 m_Options.denoiseQuality);
    const SliderRange range = OptionRange::denoiseSharpness;
    auto* sharpness = new HDRSlider(this, {.name = tr("Schärfe"),
                                           .low = tr("scharf"),
                                           .high = tr("weich"),
                                           .unit = tr("%"),
                                           .minimum = range.low,
                                           .maximum = range.high});
    // Taken from a freshly built ImportOptions, since m_Options holds what the user has set and
    // not the default.
    sharpness->setDefaultValue(ImportOptions().denoiseSharpness);
    m_Controls.tie(addControl(group, sharpness, tr("RAW DeNoise Slider Schärfe")), m_Options.denoiseSharpness);
    addSwitch(group, QT_TR_NOOP("Hotpixel korrigieren"), QT_TR_NOOP("RAW DeNoise HotPixel"), m_Options.hotPixels);
}

void HDRRAWDevelopmentWindow::addOptimization(QBoxLayout* column)
{
    auto* group = addSwitchedGroup(column, QT_TR_NOOP("Optimierung der Belichtung"),
                                   QT_TR_NOOP("RAW Optimize Groupbox"), m_Options.optimize);
    addSwitch(group, QT_TR_NOOP("dunkle Bereiche farblich optimieren"), QT_TR_NOOP("RAW Optimize Darkgrey"),
              m_Options.darkAreas);
    addSwitch(group, QT_TR_NOOP("Details in Lichtern extrahieren"), QT_TR_NOOP("RAW Optimize Lights"),
              m_Options.highlights);
}

void HDRRAWDevelopmentWindow::addAlignment(QBoxLayout* column)
{
    auto* group =
        addSwitchedGroup(column, QT_TR_NOOP("Ausrichtung"), QT_TR_NOOP("RAW Alignment Groupbox"), m_Options.align);
    // Four levels, with a fast one in front: normal is the second button here but the first for
    // denoising, so the numbers of the two options can't be exchanged.
    addQualities(group,
                 {{QT_TR_NOOP("Qualität schnell"), QT_TR_NOOP("Tooltip Align Quality low")},
                  {QT_TR_NOOP("Qualität normal"), QT_TR_NOOP("Tooltip Align Quality normal")},
                  {QT_TR_NOOP("Qualität hoch"), QT_TR_NOOP("Tooltip Align Quality high")},
                  {QT_TR_NOOP("Qualität ultra"), QT_TR_NOOP("Tooltip Align Quality Ultra")}},
                 m_Options.alignQuality);
    addSwitch(group, QT_TR_NOOP("automatischer Zuschnitt"), QT_TR_NOOP("RAW automatischer Zuschnitt"),
              m_Options.autoCrop);

    auto* row = new QHBoxLayout;
    group->addLayout(row);
    addLabel(row, tr("Interpolation:"));
    auto* interpolation = addControl(row, new QComboBox, tr("RAW tooltip Ausrichtungsartefakte reduzieren"));
    interpolation->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Fixed);
    // As with the colour spaces, the entries carry no data, so their order matters.
    for (const char* name : {QT_TR_NOOP("Interpolation keine"), QT_TR_NOOP("Interpolation linear"),
                             QT_TR_NOOP("Interpolation quadratisch"), QT_TR_NOOP("Interpolation kubisch"),
                             QT_TR_NOOP("Interpolation S-Kurve"), QT_TR_NOOP("Interpolation S-Kurve quadratisch"),
                             QT_TR_NOOP("Interpolation S-Kurve kubisch")})
        interpolation->addItem(tr(name));
    m_Controls.tie(interpolation, m_Options.interpolation);
    group->addSpacing(5);

    // Shift, rotation and zoom are separate options and can be combined freely.
    addSwitch(group, QT_TR_NOOP("Verschiebung korrigieren"), QT_TR_NOOP("RAW Align Verschiebung"), m_Options.shift);
    addSwitch(group, QT_TR_NOOP("Kamerarotation korrigieren"), QT_TR_NOOP("RAW Align Rotate"), m_Options.rotate);
    addSwitch(group, QT_TR_NOOP("Kamerazoom korrigieren"), QT_TR_NOOP("RAW Align Rotate"), m_Options.zoom);
}

void HDRRAWDevelopmentWindow::addButtons(QBoxLayout* column)
{
    auto* row = new QHBoxLayout;
    column->addLayout(row);
    // Buttons without text; the icon and the tip have to explain them.
    auto* defaults = addControl(row, new QPushButton(themeIcon("SetDefault"), {}),
                                tr("RAW auf Standardwerte zurücksetzen"), {34, 34});
    connect(defaults, &QPushButton::clicked, this, &HDRRAWDevelopmentWindow::defaultClicked);
    // This stretch and the one after the switch share the spare width, which keeps the switch
    // between the two buttons at the edges.
    row->addStretch();
    addSwitch(row, QT_TR_NOOP("Fenster immer anzeigen"), QT_TR_NOOP("Tooltip Fenster immer anzeigen"),
              m_Options.showAgain);
    row->addStretch();
    m_pConfirmButton = addControl(row, new QPushButton(themeIcon("Continue"), {}), tr("RAW Bestätigen"), {34, 34});
    m_pConfirmButton->setDefault(true); // also for Enter in the temperature field
    // Otherwise the keyboard could start in one of the controls added before.
    m_pConfirmButton->setFocus();
    connect(m_pConfirmButton, &QPushButton::clicked, this, &HDRRAWDevelopmentWindow::confirmClicked);
}

void HDRRAWDevelopmentWindow::tellNextLoading(bool on)
{
    // Stays in force until the next call; showing or closing the window doesn't reset it.
    m_pNextLoading->setVisible(on);
}

void HDRRAWDevelopmentWindow::showEvent(QShowEvent* event)
{
    if (!event->spontaneous()) { // else it is back from the task bar
        // The window can be shown repeatedly. Without this, closing it by Escape would still count
        // as the consent given last time.
        m_bConfirmed = false;
        // The options are shared and may have changed while the window was hidden.
        m_Controls.showValues();
        showHelp(tr("HDRRAWDevelopmentWindow lumetra Topic") + tr("HDRRAWDevelopmentWindow lumetra") +
                 tr("HDRRAWDevelopmentWindow Exif-Orientation"));
    }
    // The base class gets the event in both cases.
    HDRInfoDialog::showEvent(event);
}

void HDRRAWDevelopmentWindow::confirmClicked()
{
    // Set before accept(), which runs through done() and emits closed(): whoever listens to that
    // can already read the answer.
    m_bConfirmed = true;
    accept();
}

void HDRRAWDevelopmentWindow::defaultClicked()
{
    // Changes just the options; the controls follow through showValues(). Nothing is written to
    // the settings file until the window closes.
    setDefaults(m_Options);
    m_Controls.showValues();
}

// QDialog leads accepting, rejecting and the close button here, so the options are saved in each
// case. There is no cancelling: a change stays even if the window is closed by Escape.
void HDRRAWDevelopmentWindow::done(int result)
{
    // Hides the window first, which is why a message about failed saving belongs to the parent
    // widget.
    HDRInfoDialog::done(result);
    if (!saveImportOptions())
        tellSettingsAreLost(parentWidget());
    // Comes last, after the attempt to save.
    emit closed();
}
