#pragma once

#include <QStringList>
#include <QTimer>

// Clicks the button with this text in every message box, and goes on when the progress window has shown an error.
class Answers : public QTimer
{
public:
    explicit Answers(const QString& button);
    QString button;
    QStringList questions; // the texts of the boxes
    int errors = 0;        // that the progress window has shown
};
