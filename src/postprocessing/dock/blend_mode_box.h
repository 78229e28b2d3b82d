#pragma once

#include <QComboBox>

QString blendModeName(int number); // of the mode that operators know by it

// The blend modes, in groups of related ones. An item's data is the number by which operators know the mode.
class BlendModeBox : public QComboBox
{
public:
    BlendModeBox();

    void showPopup() override; // the list is wider than the box
};
