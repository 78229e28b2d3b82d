/*
 * Builds and runs the modal window in which shapes are added, moved and adjusted. m_Shapes holds
 * the state; sliders, buttons and shortcuts change it mostly through edit(), which ends in
 * commit(), and commit() emits the values and calls refresh(). Changes that are not part of the
 * values, such as the selection or the display mode, call refresh() alone. refresh() brings view,
 * sliders, buttons and shortcuts in line with the state, using the lists that the build methods
 * fill. editGeometries() must load the shapes and the picture size before exec(), and tidies up
 * after it.
 */
#include "views/geometry/geometry_painter.h"

#include "ui/kit/dialog_buttons.h"
#include "ui/kit/parameter_slider.h"
#include "ui/kit/push_buttons.h"
#include "ui/kit/slider_looks.h"
#include "ui/kit/tool_tip.h"
#include "ui/main_window_interface.h"
#include "ui/windows/message_box.h"
#include "views/geometry/geometry_view.h"

#include <cmath>
#include <QBoxLayout>
#include <QButtonGroup>
#include <QLabel>
#include <QMenu>

constexpr int buttonSide = 34;

static QFont headingFont(QFont font)
{
    // A font set in points reports a pixel size of -1, so only the unit in use is scaled: 12
    // pixels become 18, 10 points become 15.
    if (font.pixelSize() > 0)
        font.setPixelSize(font.pixelSize() * 3 / 2);
    else
        font.setPointSizeF(font.pointSizeF() * 1.5);
    font.setUnderline(true);
    return font;
}

// The members are initialised in the order of their declaration, so m_Shapes exists before the
// view receives it.
CGeometryPainter::CGeometryPainter(QWidget* parent)
    : PainterWindow(parent, "GeometryPainter"), m_pTitle(new QLabel(this)),
      m_pView(new CGeometryLabel(m_Shapes, this)), m_pDisplays(new QButtonGroup(this)), m_Redraw([this] {
          m_pView->pictureChanged();
          refresh();
      })
{
    setWindowTitle(tr("Geometry Painter"));
    m_pTitle->setFont(headingFont(m_pTitle->font()));
    m_pTitle->setTextFormat(Qt::PlainText);
    m_pTitle->setAlignment(Qt::AlignCenter);
    m_pView->setFixedSize(viewSize());

    auto* const rows = new QVBoxLayout;
    m_pMainLayout->addLayout(rows);
    rows->addWidget(m_pTitle);
    rows->addSpacing(10);
    rows->addLayout(buildSliders());
    rows->addWidget(m_pView, 0, Qt::AlignHCenter);
    rows->addLayout(buildButtons());

    // The view has two signals: this one only brings the controls up to date, the next one also
    // commits the shapes.
    connect(m_pView, &CGeometryLabel::SigUpdate, this, &CGeometryPainter::refresh);
    connect(m_pView, &CGeometryLabel::SigUpdateGeometry, this, &CGeometryPainter::commit);
    // The commit must follow the move, since it sends the values as they are at that moment.
    m_Shortcuts << addMoveShortcuts([this](QPoint pixels) {
        m_pView->moveSelected(pixels);
        commit();
    });
    m_Pulse.setInterval(100);
    // restart() returns the milliseconds since the last pulse and begins anew, so the animation
    // follows the real time even when a pulse comes late.
    m_Pulse.callOnTimeout(this, [this] { m_pView->animate(double(m_SincePulse.restart())); });
}

QLayout* CGeometryPainter::buildSliders()
{
    auto* const row = new QHBoxLayout;
    // The gap is 2.6 percent of the view width, but at least 20: a width of 1000 gives 26, one of
    // 600 gives 20 instead of 16.
    row->setSpacing(std::max(int(std::lround(viewSize().width() * 0.026)), 20));
    // The pointer to member ties a slider to one field of whichever shape is selected, so the same
    // three sliders serve all shapes.
    const auto add = [&](float CGeometry::*value, const QString& name, const QString& low, const QString& high,
                         const QString& tip) {
        auto* const slider = new HDRSlider(this, name, low, high, true);
        slider->setToolTip(::toolTip(tip));
        slider->setGrooveGradient(lightGreyGroove);
        slider->setFixedWidth(200);
        slider->setSpinBoxWidth(28);
        slider->setLiveUpdate(true);
        slider->resetToDefault();
        // Captures copies of slider and value, because it runs long after the parameters of add
        // are gone. With no shape selected it does nothing.
        const auto take = [=, this] {
            if (CGeometry* const shape = m_Shapes.selected())
                shape->*value = slider->relativeValue();
        };
        // While the slider moves, the shape and the view follow without a commit.
        connect(slider, &HDRSlider::controlUpdated, this, [=, this] {
            take();
            refresh();
        });
        // The end of the movement takes the value once more and commits it, so one drag gives one
        // commit from here.
        connect(slider, &HDRSlider::controlFinished, this, [=, this] { edit(take); });
        row->addWidget(slider);
        // refresh() goes through this list to write the values of the selected shape back into the
        // sliders.
        m_Sliders.push_back({slider, value});
    };
    row->addStretch();
    add(&CGeometry::shape, tr("Rundung"), tr("Raute"), tr("Rechteck"), tr("tooltip Geometry Window Exponent"));
    add(&CGeometry::sharpness, tr("Schärfe"), tr("Weich"), tr("Scharf"), tr("tooltip Geometry Window Sharpness"));
    add(&CGeometry::opacity, tr("Stärke"), tr("Gering"), tr("Hoch"), tr("tooltip Geometry Window Intensity"));
    row->addStretch();
    return row;
}

QLayout* CGeometryPainter::buildButtons()
{
    QPushButton* const reset = dialogButton(tr("Reset"), tr("tooltip Geometry Window Reset"));
    reset->setMaximumWidth(QWIDGETSIZE_MAX); // the word is longer in French
    reset->setObjectName("GeometryReset");
    connect(reset, &QPushButton::clicked, this, &CGeometryPainter::deleteAll);
    // The finish button is not put in this list, so refresh() never disables it and the window can
    // be left without any shape.
    m_Buttons.push_back({reset, [this] { return m_Shapes.count() > 0; }});

    QPushButton* const finish = dialogButton(tr("Beenden"), tr("tooltip Geometry Window Beenden"));
    connect(finish, &QPushButton::clicked, this, &QDialog::accept);

    auto* const row = new QHBoxLayout;
    row->addSpacing(12);
    // This button and the last one have the same stretch and share the spare width, which keeps
    // the groups between them together.
    row->addWidget(reset, 1, Qt::AlignLeft);
    addEditButtons(row);
    row->addSpacing(50);
    addDisplayButtons(row);
    row->addSpacing(50);
    addSelectButtons(row);
    row->addWidget(finish, 1, Qt::AlignRight);
    row->addSpacing(12);
    return row;
}

// The condition is stored and asked again at each refresh(). A shortcut runs the action without
// asking it, so the action itself has to cope: GeometrySet::deleteSelected, for one, returns when
// nothing is selected.
void CGeometryPainter::addButton(QHBoxLayout* row, const char* icon, const QString& tip,
                                 const std::function<bool()>& isPossible, const std::function<void()>& action,
                                 const char* shortcut)
{
    QPushButton* const button = newButton(icon, buttonSide, tip, shortcut);
    connect(button, &QPushButton::clicked, this, action);
    row->addWidget(button);
    m_Buttons.push_back({button, isPossible});
    if (shortcut)
        m_Shortcuts << addShortcut(shortcut, action);
}

void CGeometryPainter::addEditButtons(QHBoxLayout* row)
{
    const auto hasAny = [this] { return m_Shapes.count() > 0; };
    const auto hasRoom = [this] { return !m_Shapes.isFull(); };
    const auto hasSelection = [this] { return m_Shapes.selectedIndex() >= 0; };
    // Captures the two conditions by value, as this lambda outlives the method in m_Buttons.
    const auto hasBoth = [=] { return hasSelection() && hasRoom(); };
    // Turns a method of GeometrySet and its arguments into an action. The outer lambda keeps
    // copies for later clicks; the inner one may use references, because edit() calls it before
    // returning.
    const auto editing = [this](auto operation, auto... arguments) {
        return [=, this] { edit([&] { (m_Shapes.*operation)(arguments...); }); };
    };

    addButton(row, "GeometryAddPositive", tr("tooltip Geometry Window Add Positive"), hasRoom,
              editing(&GeometrySet::add, CGeometry::Additive));
    addButton(row, "GeometryAddNegative", tr("tooltip Geometry Window Add Negative"), hasRoom,
              editing(&GeometrySet::add, CGeometry::Subtractive));
    row->addSpacing(10);
    addButton(row, "GeometryInvert", tr("tooltip Geometry Window Invert Selected"), hasSelection,
              editing(&GeometrySet::invertSelected));
    addButton(row, "GeometryDuplicate", tr("tooltip Geometry Window Duplicate Selected"), hasBoth,
              editing(&GeometrySet::duplicateSelected));
    addButton(row, "GeometrySingleDelete", tr("tooltip Geometry Window Delete Selected"), hasSelection,
              editing(&GeometrySet::deleteSelected), "deleteSelected");
    row->addSpacing(10);
    addButton(row, "GeometryInvertAll", tr("tooltip Geometry Window Invert All"), hasAny,
              editing(&GeometrySet::invertAll));
}

void CGeometryPainter::addSelectButtons(QHBoxLayout* row)
{
    const auto hasSeveral = [this] { return m_Shapes.count() > 1; };
    // Goes past edit(), since a change of selection leaves nothing to commit.
    const auto selecting = [this](bool forward) { return [=, this] { selectOther(forward); }; };
    addButton(row, "GeometrySelectNext", tr("tooltip Geometry Window Select Next Geometry"), hasSeveral,
              selecting(true), "selectNext");
    addButton(row, "GeometrySelectPrevious", tr("tooltip Geometry Window Select Previous Geometry"), hasSeveral,
              selecting(false), "selectPrevious");
}

void CGeometryPainter::addDisplayButtons(QHBoxLayout* row)
{
    const auto add = [&](CGeometryLabel::Display display, const char* icon, const QString& tip,
                         const char* shortcut) {
        auto* const button = newButton<GUI::CContextMenuPushButton>(icon, buttonSide, tip, shortcut);
        button->setCheckable(true);
        // One button must be checked from the start, because refresh() reads the display mode from
        // checkedId() before anyone has clicked.
        button->setChecked(display == CGeometryLabel::ShowNone);
        button->setSignalId(display == CGeometryLabel::ShowNone ? -1 : 0);
        button->setCheckedOnly(true);
        connect(button, &GUI::CContextMenuPushButton::SigContextMenu, this,
                [this](int, QPoint place) { chooseStrength(place); });
        // The display mode is the id of the button, and refresh() casts it back.
        m_pDisplays->addButton(button, display);
        // A click by program goes through the button group like one by mouse, so it also reaches
        // refresh() through idClicked.
        m_Shortcuts << addShortcut(shortcut, [button] { button->click(); });
        row->addWidget(button);
    };
    add(CGeometryLabel::ShowNone, "GeometryShowNone", tr("tooltip Geometry Window Display Geometries None"),
        "displayNone");
    add(CGeometryLabel::ShowSingle, "GeometryShowSingle", tr("tooltip Geometry Window Display Geometries Single"),
        "displaySelected");
    add(CGeometryLabel::ShowAll, "GeometryShowAll", tr("tooltip Geometry Window Display Geometries All"),
        "displayAll");
    connect(m_pDisplays, &QButtonGroup::idClicked, this, &CGeometryPainter::refresh);
}

// --- Coming and going ---

void CGeometryPainter::editGeometries(const GeometryValues& values, const QString& title)
{
    m_pTitle->setText(title);
    m_Shapes = GeometrySet(values);
    // Both stay 0 when there is no main window to ask for a picture.
    int width = 0, height = 0;
    if (g_pMainWindow)
        g_pMainWindow->getResultImage(&width, &height);
    m_pView->setPictureSize({width, height});
    // Started before the timer, so that the first pulse already has a time to measure from.
    m_SincePulse.start();
    m_Pulse.start();
    // Blocks until the window is closed; meanwhile changes leave through committed.
    exec();
    m_Pulse.stop();
    // The window object lives on after exec(), so a redraw that is still waiting has to be called
    // off here.
    m_Redraw.cancel();
    m_pView->setPictureSize({0, 0});
}

// The answer tells the caller whether the window was there to take the news; a hidden one requests
// no redraw.
bool CGeometryPainter::updateIfVisible()
{
    if (isVisible())
        m_Redraw.request();
    return isVisible();
}

// --- What the user does ---

void CGeometryPainter::edit(const std::function<void()>& change)
{
    // Comes before the change, which may remove or renumber shapes: deleteSelected() moves the
    // later ones down by a slot.
    m_pView->forgetPointer();
    change();
    commit();
}

void CGeometryPainter::commit()
{
    emit committed(m_Shapes.values());
    refresh(); // a new picture may come later or never
}

void CGeometryPainter::deleteAll()
{
    if (isConfirmed(this, tr("Alle Geometrien löschen"), tr("Sollen alle Geometrien wirklich gelöscht werden?")))
        edit([this] { m_Shapes = {}; });
}

// The selection is not among the values that commit() sends, so a refresh is enough.
void CGeometryPainter::selectOther(bool forward)
{
    m_pView->endDrag();
    m_Shapes.selectOther(forward);
    refresh();
}

void CGeometryPainter::chooseStrength(QPoint menuPlace)
{
    QMenu menu(this);
    for (const auto& [text, strength] : {std::pair(tr("Darstellung stark"), 0.7f),
                                         {tr("Darstellung normal"), 0.5f},
                                         {tr("Darstellung schwach"), 0.3f}}) {
        QAction* const entry = menu.addAction(text, this, [this, strength] { m_fStrength = strength; });
        entry->setCheckable(true);
        // Comparing floats for equality works here: m_fStrength starts at 0.5f and otherwise takes
        // only the constants of this list.
        entry->setChecked(strength == m_fStrength);
    }
    // Raised by its own height, the menu opens above the given place.
    menu.exec(menuPlace - QPoint(0, menu.sizeHint().height()));
    refresh();
}

void CGeometryPainter::refresh()
{
    m_pView->showState(isPointerInside(), CGeometryLabel::Display(m_pDisplays->checkedId()), m_fStrength);
    const CGeometry* const selected = m_Shapes.selected();
    for (const auto& [slider, value] : m_Sliders) {
        if (slider->isEnabled() != bool(selected))
            slider->setEnabledSilently(selected);
        // Written only when different. During a drag the shape has just taken the slider's value,
        // so the slider is not set while the user holds it.
        if (selected && slider->relativeValue() != selected->*value)
            slider->setRelativeValue(selected->*value);
    }
    for (const auto& [button, isPossible] : m_Buttons)
        button->setEnabled(isPossible());
    // With the pointer outside, the keys of this window are switched off.
    enable(m_Shortcuts, isPointerInside());
}
