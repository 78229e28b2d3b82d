/*
 * Sets up Qt's text input dialog with its own words and a fixed size.
 */
#include "ui/windows/input_dialog.h"

#include "ui/windows/message_box.h"

#include <QLabel>

HDRInputDialog::HDRInputDialog(QWidget* parent, const QString& title, const QString& label, const QString& text,
                               const QString& okText, const QString& cancelText)
    : QInputDialog(parent)
{
    setWindowFlags(Qt::Dialog | Qt::MSWindowsFixedSizeDialogHint);
    setInputMode(QInputDialog::TextInput);
    setWindowTitle(title);
    setLabelText(label);
    // Needs the title, which is measured, and the label set before it; a short title still gets
    // 230 pixels.
    findChild<QLabel*>()->setMinimumWidth(std::max(230, widthOfTitle(*this)));
    setTextValue(text);
    setOkButtonText(okText);
    setCancelButtonText(cancelText);
}
