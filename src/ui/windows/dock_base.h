#pragma once

#include <QDockWidget>

class QScrollArea;
class QVBoxLayout;

// The base of the main window's tool panels: a column of fixed width at the left or right edge, or floating, whose
// controls scroll up and down. A dock puts them into m_pLayout.
class HDRDockWidget : public QDockWidget
{
    Q_OBJECT

public:
    explicit HDRDockWidget(const QString& title, QWidget* parent = nullptr, Qt::WindowFlags flags = {});

    // Marks the title of the dock that the user works in, and shows its help text.
    void setActive(bool active);

    virtual void getHelpText(QString& html) = 0;

protected:
    QString m_Title; // without the mark
    QWidget* m_pContentWidget;
    QScrollArea* m_pScrollArea;
    QVBoxLayout* m_pLayout;
};
