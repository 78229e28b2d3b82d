#pragma once

#include <QDockWidget>

class QScrollArea;
class QVBoxLayout;

// Docks at the sides of the main window have one width, those at its top or bottom one height.
inline constexpr int dockColumnWidth = 282, dockStripHeight = 188;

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

signals:
    void closeClicked(); // a dock has a button for that only if it asks for one

protected:
    void setTitle(const QString& title); // keeps the mark
    void closeEvent(QCloseEvent* event) override;

    QString m_Title; // without the mark
    QWidget* m_pContentWidget;
    QScrollArea* m_pScrollArea;
    QVBoxLayout* m_pLayout;

private:
    bool m_bActive = false;
};
