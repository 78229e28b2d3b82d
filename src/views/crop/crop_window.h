#pragma once

// The window in which the user frames the picture of the stage: for its file, which may also get a subtitle, or for
// all photos of the series. It keeps what was accepted from one showing to the next.

#include "model/files/crop_data.h"
#include "ui/windows/dialog_base.h"

#include <optional>

class CCropLabel;
class QBoxLayout;
class QButtonGroup;
class QLineEdit;

class CCropWindow : public HDRInfoDialog
{
    Q_OBJECT

public:
    enum Mode { ResultMode, SeriesMode };
    CCropWindow(QWidget* parent, Mode mode);

    std::optional<SCropData> execCrop(); // nothing: cancelled, and all is as before
    void Reset();

    SCropData chosen() const;
    void choose(const SCropData& crop);

signals:
    void edited(); // the user has accepted another choice than before

protected:
    void showEvent(QShowEvent* event) override;
    void hideEvent(QHideEvent* event) override;

private:
    QLayout* aspectRow();
    QWidget* subtitleRow();
    QLayout* closingRow();
    void addChoice(QBoxLayout* row, QButtonGroup* group, const char* icon, const QString& toolTip, int width);
    void OnUpdate();

    const Mode m_Mode;
    SCropData m_Settings;
    CCropLabel* m_pView;
    QButtonGroup *m_pAspects, *m_pHelpLines, *m_pSizes, *m_pPositions;
    QLineEdit* m_pSubtitle;
    QPushButton *m_pBackground, *m_pAccept;
};
