/*
 * Declares the options page whose constructor builds its groups with the add functions, while the
 * show functions bring previews and weights up to date from the options.
 */
#pragma once

#include "ui/options/option_page.h"

class HDRSlider;
class QLabel;

// How finely pictures are calculated, with small pictures of what the sliders do
class HDRCalculationPage : public OptionPage
{
    // Texts are looked up under this context and not under the name of the class, so changing it
    // would lose their translations.
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    HDRCalculationPage(ProgramOptions& options, OptionControls& controls);

private:
    void addQuality();
    void addSampleRates(QBoxLayout* row);
    void addStacking();
    void addLuminance();
    QList<HDRSlider*> addWeights(QBoxLayout* row); // red, green and blue
    QLabel* addPreview(QBoxLayout* row, const char* tip);
    HDRSlider* addSlider(QBoxLayout* column, const char* name, const char* low, const char* high, SliderRange range,
                         int initial, const char* gradient, const char* tip, int& option);

    void showKernel(QLabel* preview);
    void showLuminance(QLabel* preview);
    void showPresetWeights();
    void balanceWeights(int moved, int& second, int& third);
};
