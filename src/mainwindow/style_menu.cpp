/*
 * Fills a menu with the free style and the fixed ones, and keeps check mark, title and icon in
 * step with the theme. A choice only goes to Theme; showStyle then reads the current style back
 * from there, so the menu holds no copy of it.
 */
#include "mainwindow/style_menu.h"

#include "mainwindow/main_window.h"
#include "ui/theme.h"
#include "ui/windows/style_window.h"

// The fixed styles, each with a free colour and corners close to its own look, from which a free style can start.
static const struct
{
    const char* text;
    int colour;
    bool roundCorners;
} kStyles[] = {
    {"StyleSheet 1", 0x635f67, true},  {"StyleSheet 2", 0x67675f, false}, {"StyleSheet 3", 0x676767, true},
    {"StyleSheet 4", 0xbfbfbf, false}, {"StyleSheet 5", 0x5f5f67, true},  {"StyleSheet 6", 0x6f5f5f, false},
    {"StyleSheet 7", 0x6f675f, true},
};

StyleMenu::StyleMenu(QWidget* parent) : QMenu(parent)
{
    const auto add = [this](const QString& icon, const char* text, int code, auto&& choose) {
        QAction* const action = addAction(themeIcon(icon), HDRMainWindow::tr(text));
        action->setObjectName(icon);
        action->setCheckable(true);
        action->setData(code);
        // Connected before showStyle, since Qt calls the slots in this order and showStyle has to
        // find the new style.
        connect(action, &QAction::triggered, this, choose);
        // A click on the checked entry would otherwise uncheck it.
        connect(action, &QAction::triggered, this, &StyleMenu::showStyle); // also when the style has stayed
    };
    add("StyleSheetFree", "StyleSheet free", Theme::FreeStyle, [this] { chooseFreeStyle(); });
    // The position in the table is the style's code, so "StyleSheet 1" has code 0 and
    // "StyleSheet1" as its icon. Another order would give the styles other codes.
    for (int code = 0; const auto& style : kStyles) {
        add(QString(style.text).remove(' '), style.text, code, [style, code] {
            Theme::instance().setStyle({code, style.colour, style.roundCorners});
        });
        ++code;
    }
    showStyle();
    connect(&Theme::instance(), &Theme::changed, this, &StyleMenu::showStyle);
}

// Whoever changes nothing keeps the style, also a fixed one.
void StyleMenu::chooseFreeStyle()
{
    if (!m_pStyleWindow)
        m_pStyleWindow = new HDRStyleSelectWindow(parentWidget());
    Theme::Style style = Theme::instance().style();
    m_pStyleWindow->setStyle(style.colour, style.roundCorners);
    m_pStyleWindow->exec();
    // If only the corners of a fixed style are changed, its colour goes along into the free style.
    // Without a change the old code survives.
    if (m_pStyleWindow->m_iColor != style.colour || m_pStyleWindow->m_bBorder != style.roundCorners)
        style = {Theme::FreeStyle, m_pStyleWindow->m_iColor, m_pStyleWindow->m_bBorder};
    Theme::instance().setStyle(style);
}

void StyleMenu::showStyle()
{
    for (QAction* const action : actions()) {
        action->setChecked(action->data() == Theme::instance().style().code);
        if (action->isChecked()) {
            setTitle(HDRMainWindow::tr("Styles...") + " (" + action->text() + ")");
            setIcon(action->icon());
        }
    }
}
