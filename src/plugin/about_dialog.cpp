/*
 * Fills a fixed description of a modal box and works out where it goes, while the host measures
 * and shows it. doAbout has the host measure parent, screen and box first, since the position
 * depends on all three, then hands over the same description with a corner that onScreen has
 * limited. The host calls isEndedBy back for each click while runDialog is running.
 */
#include "plugin/about_dialog.h"

#include "plugin/internal_check.h"

#include <algorithm>
#include <iterator>

namespace {

enum { Ok = 1, Cancel = 2, Text = 3 };

#define ABOUT(build)                                                                                               \
    "Lumetra 3 professional Plugin " build                                                                         \
    "\n\n\nAn Export plug-in module for an image editor.\n\nBy the makers of Lumetra."

constexpr PluginControl controls[] = {
    {Ok, PluginButton, "OK", 50, 78, 100, 16, true, true},
    {Cancel, PluginButton, "Cancel", 176, 78, 10, 16, false, false},
    {Text, PluginText, sizeof(void*) == 8 ? ABOUT("(64-Bit) v1.7") : ABOUT("(32-Bit) v1.5"), 16, 8, 168, 64, false,
     true},
};

// Cancel is never shown, but the host reports Escape as a click on control 2, so it must be
// accepted here.
int isEndedBy(int control)
{
    return control == Ok || control == Cancel;
}

constexpr PluginDialog dialog = {"About...",          200,      100, "MS Sans Serif", 8, controls,
                                 std::size(controls), isEndedBy};

// With an extent of 300 on a screen of 1000, a start of 900 becomes 700. A box larger than the
// screen starts at 0.
int onScreen(int start, int extent, int screen)
{
    return start + extent > screen ? std::max(0, screen - extent) : start;
}

} // namespace

// The dialog stands in the upper middle of its parent.
int16_t doAbout(const HostAbout& host)
{
    if (!host.platform)
        return PluginParameterError;
    // A failed check throws, and PluginMain turns that into PluginInternalError.
    check(host.windows && host.windows->measure && host.windows->runDialog);
    const HostSizes sizes = host.windows->measure(host.platform->window, &dialog);
    const HostRect& parent = sizes.parent;
    const int button = sizes.captionButtonWidth - sizes.captionButtonWidth / 3; // there is no window menu
    const int x = parent.left + std::max(parent.right - parent.left - sizes.dialogWidth, 0) / 2 - button;
    const int y = parent.top + std::max(parent.bottom - parent.top - sizes.dialogHeight, 0) / 3;
    host.windows->runDialog(host.platform->window, &dialog, onScreen(x, sizes.dialogWidth, sizes.screenWidth),
                            onScreen(y, sizes.dialogHeight, sizes.screenHeight));
    return PluginSuccess;
}
