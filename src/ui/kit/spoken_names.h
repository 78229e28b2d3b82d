#pragma once

// A screen reader says the text of a button and the label before a field. From this call on it says of every other
// control that has no name the title of its tool tip, and the tool tips in plain words. The bases of docks and
// windows call it.
void nameControlsByToolTips();
