#pragma once

#include <QObject>

class QWidget;

// Keeps the user from doing anything in the program while a preview is developed, or anything but picking a colour.
// Releases of buttons and keys always pass: their presses may have come before.
class InputBlock : public QObject
{
    Q_OBJECT

public:
    using QObject::QObject;
    ~InputBlock() override { end(); }

    // False: somebody else has the input. The mouse still reaches `exception`.
    bool begin(QWidget* exception = nullptr);
    void end();
    bool isOn() const { return m_bOn; }

signals:
    void pressedElsewhere(); // than on the exception

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    bool m_bOn = false;
    QWidget* m_pException = nullptr;
};
