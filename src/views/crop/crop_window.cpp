/*
 * Runs a dialog in which the user sets the crop, aspect, help lines and subtitle of a picture. The
 * state is in two places: m_Settings holds what the controls say, and the label holds the frame
 * and reads m_Settings by reference while it paints. chosen() joins both into one SCropData, and
 * choose() spreads one over them again. OnUpdate() follows each change of the frame: it has the
 * label render the current picture and then enables the buttons that fit. execCrop() compares the
 * choice before and after the dialog and puts the old one back on cancel.
 */
#include "views/crop/crop_window.h"

#include "core/log.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/icon_button.h"
#include "ui/kit/tool_tip.h"
#include "ui/main_window_interface.h"
#include "views/crop/crop_label.h"

#include <QBoxLayout>
#include <QButtonGroup>
#include <QLineEdit>
#include <QPushButton>
#include <QScreen>

namespace {

// A row's place is the id of its button, by which the click handler and choose() find the value.
// The icon's name also gives the ratio for the tool tip, so its part after the first underscore
// must stay readable as one.
const struct
{
    const char* icon;
    float value;
    bool endsGroup = false;
} aspects[] = {{"CropAspect_free", -1, true}, {"CropAspect_1_1", 1},       {"CropAspect_2_1", 2},
               {"CropAspect_3_2", 1.5f},      {"CropAspect_4_3", 4.f / 3}, {"CropAspect_16_9", 16.f / 9, true},
               {"CropAspect_1_2", 0.5f},      {"CropAspect_2_3", 2.f / 3}};

// The order must match that in which aspectRow() adds the buttons, as their ids are indices here.
constexpr float helpLineShares[] = {-1, 0.381966f, 0.333333f}; // none, golden section, thirds
// These are button ids, so subtitleRow() has to add the button for the bottom first.
enum Position { Bottom, Top };
constexpr int buttonHeight = 26, wideButton = 35;

} // namespace

// The order of construction matters: subtitleRow() reads the width of m_pView, and Reset() touches
// the controls of all rows, so it comes last.
CCropWindow::CCropWindow(QWidget* parent, Mode mode)
    : HDRInfoDialog(parent), m_Mode(mode), m_pAspects(new QButtonGroup(this)), m_pHelpLines(new QButtonGroup(this)),
      m_pSizes(new QButtonGroup(this)), m_pPositions(new QButtonGroup(this))
{
    setWindowTitle(mode == SeriesMode ? tr("Crop Window Exposure Series Title") : tr("Crop Window Title"));
    const QSize whole = (parent ? parent : this)->screen()->size();
    // The picture gets six tenths of the screen each way. On 1920 x 1080 that is 1152 x 648, and
    // the label adds its margin on all sides: 1164 x 660.
    m_pView = new CCropLabel(m_Settings, {whole.width() * 6 / 10, whole.height() * 6 / 10});
    m_pView->setAccessibleName(tr("Ausschnitt"));
    m_pView->setAccessibleDescription(tr("Die Pfeiltasten verschieben ihn, mit Umschalt ändern sie seine Größe."));
    connect(m_pView, &CCropLabel::SigUpdate, this, &CCropWindow::OnUpdate);

    auto* const column = new QVBoxLayout;
    m_pMainLayout->addLayout(column);
    column->addLayout(aspectRow());
    column->addWidget(m_pView, 0, Qt::AlignHCenter);
    QWidget* const subtitle = subtitleRow();
    column->addWidget(subtitle);
    // The subtitle controls are only hidden and not left out, because Reset() and choose() write
    // to them in both modes.
    subtitle->setHidden(mode == SeriesMode);
    column->addLayout(closingRow());
    Reset();
}

// --- Controls ---

// Its number is its place in the group.
void CCropWindow::addChoice(QBoxLayout* row, QButtonGroup* group, const char* icon, const QString& toolTip,
                            int width)
{
    QPushButton* const button = iconButton(icon, toolTip, true, buttonHeight);
    button->setFixedWidth(width);
    button->setIconSize(QSize(width == wideButton ? 32 : 20, width == wideButton ? 24 : 20));
    // The count before adding is the id: the first button of a group gets 0, the next one 1.
    group->addButton(button, int(group->buttons().size()));
    row->addWidget(button);
}

QLayout* CCropWindow::aspectRow()
{
    auto* const row = new QHBoxLayout;
    row->addStretch();
    for (const auto& [icon, value, endsGroup] : aspects) {
        addChoice(row, m_pAspects, icon, tr("tooltip Crop Window Aspect Free"), wideButton);
        if (value > 0) {
            // "CropAspect_16_9" becomes "16_9" and then "16:9". The free aspect has no ratio and
            // keeps the tool tip given above.
            const QString ratio = QString(icon).section('_', 1).replace('_', ':');
            m_pAspects->buttons().constLast()->setToolTip(::toolTip(ratio, tr("tooltip Crop Window Aspect Ratio")));
        }
        if (endsGroup)
            row->addSpacing(15);
    }
    row->addSpacing(75);
    addChoice(row, m_pHelpLines, "CropHelplines_None", tr("tooltip Crop Window Helplines None"), wideButton);
    addChoice(row, m_pHelpLines, "CropHelplines_GoldenerSchnitt",
              tr("tooltip Crop Window Helplines GoldenerSchnitt"), wideButton);
    addChoice(row, m_pHelpLines, "CropHelplines_Drittel", tr("tooltip Crop Window Helplines Drittel"), wideButton);
    row->addStretch();

    // idClicked comes only from the user and not from setChecked(). Reset() and choose() can
    // therefore check a button without losing the frame, but have to set the aspect themselves.
    connect(m_pAspects, &QButtonGroup::idClicked, this, [this](int id) {
        m_Settings.aspect = aspects[id].value;
        // A frame gets its aspect when it is made, so the old one is dropped and OnUpdate() has a
        // new one built.
        m_pView->resetFrame();
        OnUpdate();
    });
    connect(m_pHelpLines, &QButtonGroup::idClicked, this, [this](int id) {
        m_Settings.helpLines = helpLineShares[id];
        // Help lines are painted over the pixmap, so nothing is rendered anew.
        m_pView->update();
    });
    return row;
}

QWidget* CCropWindow::subtitleRow()
{
    auto* const container = new QWidget;
    auto* const row = new QHBoxLayout(container);
    row->setContentsMargins(CCropLabel::margin, 0, CCropLabel::margin, 0);
    auto* const label = new QLabel(tr("Texteingabe"));
    label->setFixedWidth(90);
    row->addWidget(label);
    m_pSubtitle = new QLineEdit;
    // A label 1164 wide leaves (1164 - 430) * 8 / 10 = 587 pixels for the text. The lower limit of
    // 50 keeps the field usable, and its width positive, on small screens.
    m_pSubtitle->setFixedSize(std::max((m_pView->width() - 430) * 8 / 10, 50), buttonHeight);
    m_pSubtitle->setMaxLength(1000);
    m_pSubtitle->setToolTip(::toolTip(tr("tooltip Crop Window SubTitle")));
    row->addWidget(m_pSubtitle);
    m_pBackground = iconButton("CropTextBackground", tr("tooltip Crop Window Background"), true, buttonHeight);
    m_pBackground->setIconSize({20, 20});
    row->addWidget(m_pBackground, 1, Qt::AlignRight);
    row->addSpacing(50);
    addChoice(row, m_pSizes, "CropTextSmall", tr("tooltip Crop Window Font Small"), buttonHeight);
    addChoice(row, m_pSizes, "CropTextMedium", tr("tooltip Crop Window Font Normal"), buttonHeight);
    addChoice(row, m_pSizes, "CropTextLarge", tr("tooltip Crop Window Font Large"), buttonHeight);
    row->addSpacing(50);
    addChoice(row, m_pPositions, "CropTextBottom", tr("tooltip Crop Window Position Bottom"), buttonHeight);
    addChoice(row, m_pPositions, "CropTextTop", tr("tooltip Crop Window Position Top"), buttonHeight);

    // Makes a slot that stores a signal's value in one setting and repaints. It holds a reference
    // to the setting, which must live as long as the connection; members of this window do.
    const auto sets = [this]<typename Value>(Value& setting) {
        return [this, &setting](const Value& value) {
            setting = value;
            m_pView->update();
        };
    };
    connect(m_pSubtitle, &QLineEdit::textChanged, this, sets(m_Settings.text));
    connect(m_pBackground, &QPushButton::toggled, this, sets(m_Settings.background));
    connect(m_pSizes, &QButtonGroup::idClicked, this, sets(m_Settings.size));
    // The group is exclusive, so choosing the top unchecks this button and one connection serves
    // both. Like textChanged, toggled also comes when code changes the control, whereas the size
    // above is reported only on clicks.
    connect(m_pPositions->button(Bottom), &QPushButton::toggled, this, sets(m_Settings.subtitleAtBottom));
    return container;
}

QLayout* CCropWindow::closingRow()
{
    const bool isSeries = m_Mode == SeriesMode;
    QPushButton* const reset = dialogButton(tr("Reset"), tr("tooltip Crop Window Reset"));
    m_pAccept = isSeries ? dialogButton(tr("Übernehmen"), tr("tooltip Crop Window Exposure Series Übernehmen"))
                         : dialogButton(tr("Speichern"), tr("tooltip Crop Window Speichern"));
    QPushButton* const cancel =
        dialogButton(tr("Abbrechen"), isSeries ? tr("tooltip Crop Window Exposure Series Abbrechen")
                                               : tr("tooltip Crop Window Abbrechen"));
    reset->setObjectName("resetCrop");
    m_pAccept->setObjectName("acceptCrop");
    m_pAccept->setDefault(true);
    // Reset() leaves the label without a frame, and OnUpdate() makes the new one from the current
    // picture.
    connect(reset, &QPushButton::clicked, this, [this] {
        Reset();
        OnUpdate();
    });
    connect(m_pAccept, &QPushButton::clicked, this, &QDialog::accept);
    connect(cancel, &QPushButton::clicked, this, &QDialog::reject);

    QHBoxLayout* const row = buttonRow({m_pAccept, cancel});
    row->insertWidget(0, reset);
    row->setContentsMargins(CCropLabel::margin, 0, CCropLabel::margin, 0);
    return row;
}

// --- Its life ---

void CCropWindow::Reset()
{
    logLine("CCropWindow::Reset() - Window mode: %d", m_Mode);
    // Assigned in place, since the label keeps a reference to this object. It comes before the
    // controls because they take their defaults from it.
    m_Settings = {};
    m_pView->resetFrame();
    m_pSubtitle->clear();
    m_pBackground->setChecked(m_Settings.background);
    for (QAbstractButton* const chosen : {m_pAspects->button(0), m_pHelpLines->button(0),
                                          m_pSizes->button(m_Settings.size), m_pPositions->button(Bottom)})
        chosen->setChecked(true);
}

// Joins the settings with the label's crop. If nothing is cut away, cropEnabled is false and the
// rectangle is a default one, so that two uncropped choices compare as equal there.
SCropData CCropWindow::chosen() const
{
    SCropData chosen = m_Settings;
    // Without this, switching the help lines alone would make execCrop() report an edited choice.
    chosen.helpLines = -1; // they belong to the window
    const std::optional<FractionRect> crop = m_pView->crop();
    chosen.cropEnabled = crop.has_value();
    chosen.rect = crop.value_or(FractionRect());
    return chosen;
}

// Starts from Reset(), so an aspect or help line share that is not in the tables leaves the free
// aspect or no lines. It does not render; the crop waits in the label until OnUpdate().
void CCropWindow::choose(const SCropData& crop)
{
    Reset();
    // The tolerance lets a rounded value match: 1.333 finds 4 / 3. The table's values lie much
    // further apart, so at most one row fits.
    for (int id = 0; id < int(std::size(aspects)); ++id)
        if (std::abs(aspects[id].value - crop.aspect) < 0.001f) {
            m_pAspects->button(id)->setChecked(true);
            m_Settings.aspect = aspects[id].value;
        }
    for (int id = 0; id < int(std::size(helpLineShares)); ++id)
        if (helpLineShares[id] == crop.helpLines) {
            m_pHelpLines->button(id)->setChecked(true);
            m_Settings.helpLines = crop.helpLines;
        }
    m_pSubtitle->setText(crop.text);
    m_pBackground->setChecked(crop.background);
    m_pSizes->button(crop.size)->setChecked(true);
    // setChecked() does not emit idClicked, so the size is stored here by hand. Text, background
    // and position reach m_Settings through their signals.
    m_Settings.size = crop.size;
    m_pPositions->button(crop.subtitleAtBottom ? Bottom : Top)->setChecked(true);
    if (crop.cropEnabled)
        m_pView->resetFrame(crop.rect);
}

std::optional<SCropData> CCropWindow::execCrop()
{
    const PresetPreviewPause pause;
    OnUpdate(); // puts the frame on this picture's pixels
    // Taken only after the frame was fitted to this picture. Otherwise rounding the crop to its
    // pixels could look like a change by the user.
    SCropData before = chosen();
    if (exec() != QDialog::Accepted) {
        // chosen() has removed the help lines. The current ones are put back, so they survive a
        // cancel while all else returns to what it was.
        before.helpLines = m_Settings.helpLines;
        choose(before);
        return {};
    }
    // An unchanged choice is still returned, but edited() stays silent.
    if (chosen() != before)
        emit edited();
    return chosen();
}

void CCropWindow::OnUpdate()
{
    QSize size;
    // Without a main window there are no pixels, and the label keeps what it shows.
    const quint16* const pixels =
        g_pMainWindow ? g_pMainWindow->getResultImage(&size.rwidth(), &size.rheight()) : nullptr;
    m_pView->showPicture(pixels, size);

    const CropFrame& frame = m_pView->frame();
    // A fixed aspect needs a picture whose shorter side is at least 2 * 40 = 80 pixels in the
    // view.
    for (QAbstractButton* const aspect : m_pAspects->buttons())
        aspect->setEnabled(std::min(frame.picture().width(), frame.picture().height()) >= 2 * CropFrame::leastSide);
    // For a series the window only crops, so there must be something cut away. A result may be
    // accepted whole, for instance with just a subtitle.
    m_pAccept->setEnabled(m_Mode == ResultMode || frame.isActive());
}

void CCropWindow::showEvent(QShowEvent* event)
{
    HDRInfoDialog::showEvent(event);
    OnUpdate();
    setFocus();
}

// The next showing may have another picture under the same crop, which showPicture() would not
// render while it has a pixmap. The frame itself stays.
void CCropWindow::hideEvent(QHideEvent* event)
{
    m_pView->dropPixmap();
    logLine("CCropWindow::hideEvent -> Pixmap has been destroyed.");
    HDRInfoDialog::hideEvent(event);
}
