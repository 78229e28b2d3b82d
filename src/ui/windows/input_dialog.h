#pragma once

#include <QInputDialog>

// Asks for one line of text.
class HDRInputDialog : public QInputDialog
{
    Q_OBJECT

public:
    HDRInputDialog(QWidget* parent, const QString& title, const QString& label, const QString& text,
                   const QString& okText, const QString& cancelText);
};
