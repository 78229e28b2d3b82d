/*
 * Keeps one table of blend modes and serves it in two ways: as the translated name for a mode's
 * number, and as a combo box that lists the modes in groups. Table order decides how the list
 * looks, while the number in an entry identifies the mode, so the two are independent. The table
 * holds translation keys, and the text is looked up when a name is asked for or a box is built.
 */
#include "postprocessing/dock/blend_mode_box.h"

#include <algorithm>
#include <QAbstractItemView>
#include <QCoreApplication>
#include <QScrollBar>

namespace {

struct BlendMode
{
    int number; // the one that operators know; none for a line between two groups
    // A translation key in the context "ParameterPage", not text to display. Null is what marks an
    // entry as a line between groups.
    const char* name;
};

constexpr BlendMode separator{-1, nullptr};
// The order here is the order on screen, so entries can be regrouped as long as their numbers
// stay. The first entry must be a real mode, because blendModeName() falls back to it.
constexpr BlendMode blendModes[] = {
    {0, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Normal")},
    {1, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Aufhellen")},
    {2, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Abdunkeln")},
    {4, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Durchschnitt")},
    separator,
    {3, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Multiplizieren")},
    {5, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Länge")},
    {6, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Doppelte Stärke")},
    {26, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Kubisch")},
    {27, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Euklidisch")},
    {30, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Überblenden")},
    separator,
    {7, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Differenz")},
    {8, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Negation")},
    {10, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Ausschluss")},
    {31, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Invers Addieren")},
    separator,
    {9, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Negativ Multiplizieren")},
    {12, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Weiches Licht")},
    {13, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Hartes Licht")},
    {18, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Lineares Licht")},
    {19, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Strahlendes Licht")},
    {20, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Lichtpunkt")},
    separator,
    {14, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbig abwedeln")},
    {15, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbig nachbelichten")},
    {16, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Linear abwedeln")},
    {17, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Linear nachbelichten")},
    separator,
    {22, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Reflektieren")},
    {23, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Leuchten")},
    {28, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbe expandieren")},
    {29, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farbe komprimieren")},
    {21, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Harte Mischung")},
    separator,
    {11, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Quadratische Division")},
    {24, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Phoenix")},
    {25, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Division")},
    separator,
    {32, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Schatten dominieren")},
    {33, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Mitteltöne dominieren")},
    {34, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Lichter dominieren")},
    {35, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Graustufen dominieren")},
    {36, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Farben dominieren")},
    separator,
    {37, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Rotkanal")},
    {38, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Grünkanal")},
    {39, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode Blaukanal")},
    separator,
    {40, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode kein Rotkanal")},
    {41, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode kein Grünkanal")},
    {42, QT_TRANSLATE_NOOP("ParameterPage", "Blendmode kein Blaukanal")},
};

} // namespace

// An unknown number gives the name of the first entry instead of an empty text.
QString blendModeName(int number)
{
    // The test for a name skips the separators. Without it, -1 would match one of them and hand a
    // null key to the translation; with it, -1 finds nothing and ends at mode 0.
    const auto mode = std::ranges::find_if(
        blendModes, [number](const BlendMode& mode) { return mode.name && mode.number == number; });
    return QCoreApplication::translate("ParameterPage", (mode == std::end(blendModes) ? *blendModes : *mode).name);
}

BlendModeBox::BlendModeBox()
{
    // Separators take up an index too, so an item's index is not its mode number. Mode 4 stands at
    // index 3, the first line at index 4 and mode 3 at index 5. Find an item by its data, not by
    // its index.
    for (const auto& [number, name] : blendModes)
        if (name)
            addItem(QCoreApplication::translate("ParameterPage", name), number);
        else
            insertSeparator(count());
    // Comes after the loop so that the count includes modes and separators; the list then scrolls
    // only if the screen is too low for it.
    setMaxVisibleItems(count());
}

void BlendModeBox::showPopup()
{
    // Has to happen before the base class opens the list. The width is that of the widest entry
    // plus room for a scroll bar, which would otherwise cover the ends of long names.
    view()->setMinimumWidth(view()->sizeHintForColumn(0) + view()->verticalScrollBar()->sizeHint().width());
    QComboBox::showPopup();
}
