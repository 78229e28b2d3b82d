#pragma once

#include <QFrame>

namespace GUI {

// A section of controls with a thin border in the colour of the style.
class CSectionFrame : public QFrame
{
    Q_OBJECT
public:
    explicit CSectionFrame(QWidget* parent);

protected:
    void showEvent(QShowEvent* event) override;

private:
    void followStyle();
};

} // namespace GUI
