#pragma once

#include <QWidget>

class HDRPositionPicker;
class QPushButton;

// The buttons for the shapes that limit an operator. The shapes themselves lie in a picker that is never shown.
class GeometryRow : public QWidget
{
    Q_OBJECT

public:
    enum Action { Edit, Copy, Paste, Delete };

    explicit GeometryRow(const QString& name);

    HDRPositionPicker* picker() const { return m_pPicker; }
    void setPasteEnabled(bool on);

signals:
    void clicked(GeometryRow::Action action, HDRPositionPicker* picker);

private:
    HDRPositionPicker* const m_pPicker;
    QPushButton* m_pPaste;
};
