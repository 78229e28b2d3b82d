#pragma once

#include "ui/windows/dialog_base.h"

#include <array>

class HDRPresetGroupBox;
class HDRPresetsDockWidget;
class QComboBox;

// Makes a new preset of two: the operators of the first, then those of the second. The two stay as they are.
class HDRPresetCombineWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    HDRPresetCombineWindow(QWidget* parent, HDRPresetsDockWidget* presetsDock);

    bool hasPresets() const; // without one that can be read there is nothing to show

public slots:
    void done(int result) override;

protected:
    void showEvent(QShowEvent* event) override;

private:
    struct Ingredient
    {
        QComboBox* list;
        HDRPresetGroupBox* tile; // shows a copy in a file of its own
    };

    QWidget* buildPage();
    void listPresets();
    void presetSelected();
    bool combine(); // false: a file could not be written
    void confirmClicked();

    HDRPresetsDockWidget* const m_pPresetsDock;
    std::array<Ingredient, 2> m_Ingredients;
    HDRPresetGroupBox* m_pPresetResult;
    QPushButton* m_pCombineButton;
};
