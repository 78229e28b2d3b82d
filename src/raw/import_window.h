#pragma once

#include "ui/options/option_controls.h"
#include "ui/windows/dialog_base.h"

class HDRWhiteBalanceSelector;
class QBoxLayout;
class QLabel;
class QPushButton;
struct ImportOptions;

// The window with the options for loading photos. Each change is in force at once; closing stores all of them.
class HDRRAWDevelopmentWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    explicit HDRRAWDevelopmentWindow(QWidget* parent);

    bool m_bConfirmed = false; // since the window was shown: go on with loading

    void tellNextLoading(bool on); // that the open series stays as it is

public slots:
    void done(int result) override;

signals:
    void closed();

protected:
    void showEvent(QShowEvent* event) override;

private slots:
    void confirmClicked();
    void defaultClicked();

private:
    // The groups, in the order of the two columns
    void addColourSpace(QBoxLayout* column);
    void addWhiteBalance(QBoxLayout* column);
    void addOrientation(QBoxLayout* column);
    void addDenoising(QBoxLayout* column);
    void addOptimization(QBoxLayout* column);
    void addAlignment(QBoxLayout* column);
    void addButtons(QBoxLayout* column);

    QBoxLayout* addSwitchedGroup(QBoxLayout* column, const char* title, const char* tip, bool& option);
    void addSwitch(QBoxLayout* group, const char* text, const char* tip, bool& option);
    void addQualities(QBoxLayout* group, const QList<std::pair<const char*, const char*>>& textsAndTips,
                      int& option);

    ImportOptions& m_Options;
    OptionControls m_Controls;
    QPushButton* m_pConfirmButton;
    QLabel* m_pNextLoading;
};
