#pragma once

#include "ui/options/program_options.h"

#include <QCoreApplication>
#include <QWidget>

class HDRSlider;
class OptionControls;
class QBoxLayout;
class QLabel;

// How finely pictures are calculated, with small pictures of what the sliders do
class HDRCalculationPage : public QWidget
{
    Q_DECLARE_TR_FUNCTIONS(HDROptionsWindow)

public:
    HDRCalculationPage(ProgramOptions& options, OptionControls& controls);

private:
    void addQuality(QBoxLayout* page);
    void addStacking(QBoxLayout* page);
    void addLuminance(QBoxLayout* page);
    QLabel* addPreview(QBoxLayout* row, const char* tip);
    HDRSlider* addSlider(QBoxLayout* column, const char* name, const char* low, const char* high, SliderRange range,
                         int initial, const char* gradient, const char* tip, int& option);

    void showKernel(QLabel* preview);
    void showLuminance(QLabel* preview);
    void showPresetWeights();
    void balanceWeights(int moved, int& second, int& third);

    ProgramOptions& m_Options;
    OptionControls& m_Controls;
};
