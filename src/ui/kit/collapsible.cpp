/*
 * Builds a section that folds to its header line. A press by mouse, keyboard or screen reader ends
 * in the header's clicked signal, and from there setExpanded does all the work: it shows or hides
 * the registered widgets, takes or restores layout margins and reports the new state to assistive
 * technology. setCollapsible builds on it to hold a section open and to bring back its former
 * state later. The arrow and the title style are derived from the flags, so whoever changes a flag
 * has to call their update method.
 */
#include "ui/kit/collapsible.h"

#include "ui/kit/press_keys.h"
#include "ui/kit/tab_order.h"
#include "ui/theme.h"
#include <QAccessibleWidget>
#include <QHBoxLayout>
#include <QLabel>
#include <QVBoxLayout>
#include <utility>

namespace {

constexpr QMargins expandedMargins(11, 2, 11, 11);
constexpr QMargins foldedMargins(11, 2, 11, 2);

class SpokenHeader : public QAccessibleWidget
{
public:
    explicit SpokenHeader(HDRCollapsibleHeader* header) : QAccessibleWidget(header, QAccessible::Button) {}

    // Qt offers each object to its factories; null for other classes leaves them to the next one.
    static QAccessibleInterface* make(const QString&, QObject* object)
    {
        auto* const header = qobject_cast<HDRCollapsibleHeader*>(object);
        return header ? new SpokenHeader(header) : nullptr;
    }

    QAccessible::State state() const override
    {
        QAccessible::State state = QAccessibleWidget::state();
        const auto* const section = qobject_cast<const HDRCollapsible*>(widget()->parentWidget());
        // setCollapsible(false) takes the focus policy away, so focusable doubles as the sign that
        // the section can fold.
        state.expandable = state.focusable; // not while it is permanently open
        state.expanded = state.expandable && section && section->isExpanded();
        state.collapsed = state.expandable && !state.expanded;
        return state;
    }

    QStringList actionNames() const override
    {
        return QStringList(pressAction()) + QAccessibleWidget::actionNames();
    }
    void doAction(const QString& action) override
    {
        // Goes the same way as a click. The cast holds because make builds this interface for
        // headers only.
        if (action == pressAction())
            emit static_cast<HDRCollapsibleHeader*>(widget())->clicked();
        else
            QAccessibleWidget::doAction(action);
    }
};

} // namespace

void HDRCollapsibleHeader::mousePressEvent(QMouseEvent* event)
{
    QWidget::mousePressEvent(event);
    emit clicked();
}

void HDRCollapsibleHeader::keyPressEvent(QKeyEvent* event)
{
    // Other keys go to the base class, which ignores them, so that they reach the parents, such as
    // Escape for a dialog.
    if (isPress(*event))
        emit clicked();
    else
        QWidget::keyPressEvent(event);
}

HDRCollapsible::HDRCollapsible(QWidget* parent)
    : QGroupBox(parent), m_pMainLayout(new QVBoxLayout(this)), m_pHeader(new HDRCollapsibleHeader(this)),
      m_pTitle(new QLabel(this)), m_pArrow(new QLabel(this))
{
    m_pMainLayout->setAlignment(Qt::AlignTop);
    m_pMainLayout->setSpacing(0);
    m_pMainLayout->setContentsMargins(expandedMargins);
    m_pMainLayout->addWidget(m_pHeader);
    m_pHeader->setFocusPolicy(Qt::TabFocus);
    QAccessible::installFactory(SpokenHeader::make); // which keeps it once

    m_pArrow->setFixedSize(22, 22);
    m_pArrow->setAlignment(Qt::AlignCenter);
    m_pTitle->setAlignment(Qt::AlignLeft | Qt::AlignVCenter);
    m_pTitle->setFixedWidth(200);
    auto* line = new QHBoxLayout(m_pHeader);
    line->setContentsMargins(0, 0, 0, 0);
    line->setSpacing(0);
    line->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    line->addWidget(m_pArrow);
    line->addWidget(m_pTitle);

    connect(m_pHeader, &HDRCollapsibleHeader::clicked, this, &HDRCollapsible::collapseClicked);
    followTheme(this, [this] {
        updateArrow();
        updateTitleStyle();
    });
}

void HDRCollapsible::setTitle(const QString& text)
{
    m_pTitle->setText(text);
    m_pHeader->setAccessibleName(text);
}

// The two flags are independent. Registering hides nothing by itself: the next setExpanded applies
// it.
void HDRCollapsible::addWidget(QWidget* w, bool addToLayout, bool hideWhenFolded)
{
    if (addToLayout)
        m_pMainLayout->addWidget(w);
    if (hideWhenFolded)
        m_HiddenWidgets.push_back(w);
}

void HDRCollapsible::addLayout(QLayout* l, bool foldMargins)
{
    m_pMainLayout->addLayout(l);
    // The margins are remembered as they are now. If they are changed later, unfolding still
    // restores these.
    if (foldMargins)
        m_FoldLayouts.push_back({l, l->contentsMargins()});
}

// Runs through even if the state stays the same, which brings newly registered parts into line and
// emits collapse again. Only the accessibility event depends on a real change.
void HDRCollapsible::setExpanded(bool on)
{
    if (!m_bCollapsible)
        return;
    for (const auto& widget : m_HiddenWidgets)
        if (widget)
            widget->setVisible(on);
    for (const FoldedLayout& folded : m_FoldLayouts)
        if (folded.layout)
            folded.layout->setContentsMargins(on ? folded.margins : QMargins());
    if (on)
        continueTabOrder(*m_pHeader, *this);
    // The new state is stored before the event goes out, since a screen reader may answer it by
    // asking SpokenHeader::state, which reads isExpanded. updateArrow needs it as well.
    if (std::exchange(m_bExpanded, on) != on) {
        // In this event the flags name what has changed, not the new values, hence both are true.
        QAccessible::State changed;
        changed.expanded = changed.collapsed = true;
        QAccessibleStateChangeEvent event(m_pHeader, changed);
        QAccessible::updateAccessibility(&event);
    }
    updateArrow();
    m_pMainLayout->setContentsMargins(on ? expandedMargins : foldedMargins);
    emit collapse();
}

void HDRCollapsible::collapseClicked()
{
    setExpanded(!m_bExpanded);
}

void HDRCollapsible::setCollapsible(bool on)
{
    if (on == m_bCollapsible)
        return;
    // setExpanded does nothing while m_bCollapsible is false, so the flag is set before the call
    // here and cleared after it below. A folded section held open remembers false, unfolds, and
    // folds again when this branch runs.
    if (on) {
        m_bCollapsible = true;
        setExpanded(m_bRememberedExpanded);
    } else {
        m_bRememberedExpanded = m_bExpanded;
        setExpanded(true);
        m_bCollapsible = false;
    }
    m_pArrow->setVisible(on);
    m_pHeader->setFocusPolicy(on ? Qt::TabFocus : Qt::NoFocus);
    updateTitleStyle();
}

void HDRCollapsible::setChanged(bool on)
{
    if (on == m_bChanged)
        return;
    m_bChanged = on;
    updateArrow();
}

void HDRCollapsible::updateArrow()
{
    const QString name = m_bExpanded ? "CollapsableArrowUp" : "CollapsableArrowDown";
    m_pArrow->setPixmap(themeIcon(m_bChanged ? name + "_Changed" : name).pixmap(16));
}

void HDRCollapsible::updateTitleStyle()
{
    QString style = "QLabel { font-size: 11px; font-weight: bold; }";
    if (m_bCollapsible)
        style += " QLabel:hover { color: #STYLE_TEXTCOLOR-4; }";
    m_pTitle->setStyleSheet(applyStyleCode(style));
}
