#pragma once

#include <QGroupBox>
#include <QLabel>
#include <QPushButton>

namespace GUI {

// A widget that can be painted translucent. The owner sets the opacity and repaints.
template <class T> class COpacityBase : public T
{
public:
    using T::T;
    float opacity = 1; // 0 invisible to 1 opaque
};

class COpacityGroupBox : public COpacityBase<QGroupBox>
{
public:
    explicit COpacityGroupBox(QWidget* parent) : COpacityBase(parent) {}

protected:
    void paintEvent(QPaintEvent* event) override;
};

// Paints its text only.
class COpacityLabel : public COpacityBase<QLabel>
{
public:
    COpacityLabel(const QString& text, QWidget* parent) : COpacityBase(text, parent) {}

protected:
    void paintEvent(QPaintEvent* event) override;
};

class COpacityPushButton : public COpacityBase<QPushButton>
{
public:
    explicit COpacityPushButton(QWidget* parent) : COpacityBase(parent) {}

protected:
    void paintEvent(QPaintEvent* event) override;
};

} // namespace GUI
