#include "mainwindow/style_menu.h"

#include "mainwindow/main_window.h"
#include "ui/theme.h"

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
    int code = 0;
    for (const auto& style : kStyles) {
        QAction* const action =
            addAction(themeIcon(QString(style.text).remove(' ')), HDRMainWindow::tr(style.text));
        action->setCheckable(true);
        connect(action, &QAction::triggered, this, [this, style, code] {
            Theme::instance().setStyle({code, style.colour, style.roundCorners});
            showStyle(); // a click on the current style has unchecked it
        });
        ++code;
    }
    showStyle();
    connect(&Theme::instance(), &Theme::changed, this, &StyleMenu::showStyle);
}

void StyleMenu::showStyle()
{
    const int code = Theme::instance().style().code;
    const QList<QAction*> styles = actions();
    for (int i = 0; i < styles.size(); ++i)
        styles[i]->setChecked(i == code);
    const bool isFree = code == Theme::FreeStyle;
    setTitle(HDRMainWindow::tr("Styles...") + " (" +
             HDRMainWindow::tr(isFree ? "StyleSheet free" : kStyles[code].text) + ")");
    setIcon(themeIcon(isFree ? "StyleSheetFree" : QString("StyleSheet%1").arg(code + 1)));
}
