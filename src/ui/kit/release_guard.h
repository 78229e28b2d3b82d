#pragma once

// A window that is hidden while the user holds a mouse button doesn't hear that it is let go elsewhere. From this
// call on, a picture or slider hears of it when the pointer is back: what was drawn or dragged ends where the
// window saw it last. The bases of docks and windows call it.
void noticeLostReleases();
