#pragma once

#include <QDoubleSpinBox>

// A number box in which dot and comma both begin the decimals. Qt takes the one that the language doesn't write for
// a sign between thousands, and reads 0.2 as 2.
class DecimalBox : public QDoubleSpinBox
{
public:
    using QDoubleSpinBox::QDoubleSpinBox;

    QValidator::State validate(QString& text, int& cursor) const override
    {
        if (decimals() > 0)
            text.replace(locale().decimalPoint() == "." ? ',' : '.', locale().decimalPoint());
        return QDoubleSpinBox::validate(text, cursor);
    }
};
