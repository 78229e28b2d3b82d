#pragma once

#include "raw/raw_parameters.h"

#include <QScrollArea>
#include <vector>

class HDRCollapsible;
class QPushButton;

namespace GUI {
class CCheckBox;
class CSlider;
class CSpinBox;
} // namespace GUI

// All controls of the development, in sections that fold. They write into the window's values; what differs from
// the untouched development is marked. A control's object name is its key in a profile.
class CRawModuleControls : public QScrollArea
{
    Q_OBJECT

public:
    CRawModuleControls(RawDevelopment& current, QWidget* parent);

    static QString categoryTitle(int group);

    void showValues();
    void setDefaultsFromCurrent(); // a double click on a handle, or the colour's reset button, leads back to them
    void takeHighlightColour();    // of the program's style

    bool isChanged(int group) const;
    void showGroup(int group);  // alone, or RawGroup::All
    void expandChangedGroups(); // and folds the others

    void showPipette(bool on);
    void takeWhite(QColor picked); // from the developed picture

signals:
    void valuesChanged();
    void pipetteClicked(bool on);

private:
    template <typename Widget> struct Control
    {
        const RawControlDescriptor* descriptor;
        Widget* widget;
    };
    struct Switch
    {
        bool RawDevelopment::*value;
        int group;
        GUI::CCheckBox* widget;
    };
    struct Section
    {
        QWidget* gap; // above it
        HDRCollapsible* box;
    };

    void addSections(QWidget* content);
    void addControls();
    void addGap(int group, int height);
    void addSlider(const RawControlDescriptor& descriptor);
    void addColourRow();
    GUI::CSpinBox* makeChannelBox(const RawControlDescriptor& descriptor, const char* colour);
    void addSwitch(bool RawDevelopment::*value, const char* name, int group, const QString& text,
                   const QString& tip);
    void take(const RawControlDescriptor& descriptor, int number);
    void resetColour();

    RawDevelopment& m_Current;
    std::vector<Section> m_Sections;
    std::vector<Control<GUI::CSlider>> m_Sliders;
    std::vector<Control<GUI::CSpinBox>> m_Channels;
    std::vector<Switch> m_Switches;
    QPushButton *m_pPipette, *m_pResetColour;
};
