#pragma once

#include <QColor>
#include <QPushButton>

namespace GUI {

// A push button with an optional coloured border.
class CPushButton : public QPushButton
{
    Q_OBJECT
public:
    explicit CPushButton(QWidget* parent) : QPushButton(parent) {}

    void setBorderColor(QColor c) { m_BorderColor = c; }
    void updateStyle(bool on); // with or without the border

private:
    QColor m_BorderColor = Qt::red;
};

// A push button that reports a right click with its number.
class CContextMenuPushButton : public QPushButton
{
    Q_OBJECT
public:
    explicit CContextMenuPushButton(QWidget* parent) : QPushButton(parent) {}

    void setSignalId(int id) { m_iSignalId = id; } // -1 reports nothing
    void setCheckedOnly(bool on) { m_bCheckedOnly = on; }

signals:
    void SigContextMenu(int id, QPoint globalPosition);

protected:
    void contextMenuEvent(QContextMenuEvent* event) override;

private:
    int m_iSignalId = -1;
    bool m_bCheckedOnly = false;
};

} // namespace GUI
