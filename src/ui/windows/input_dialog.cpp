#include "ui/windows/input_dialog.h"

HDRInputDialog::HDRInputDialog(QWidget* parent, const QString& title, const QString& label, const QString& text,
                               const QString& okText, const QString& cancelText)
    : QInputDialog(parent)
{
    setWindowFlags(Qt::Dialog | Qt::MSWindowsFixedSizeDialogHint);
    setInputMode(QInputDialog::TextInput);
    setWindowTitle(title);
    setLabelText(label + QString(50, ' ')); // makes the window wider
    setTextValue(text);
    setOkButtonText(okText);
    setCancelButtonText(cancelText);
}
