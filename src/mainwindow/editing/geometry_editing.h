#pragma once

// Limits an operator to parts of the picture: carries its shapes between the post-processing dock and the window in
// which they are edited.

#include <QObject>

class CGeometryPainter;
class HDRMainWindow;
class HDRPositionPicker;

class GeometryEditing : public QObject
{
    Q_OBJECT

public:
    explicit GeometryEditing(HDRMainWindow& window);

private:
    void edit(HDRPositionPicker* picker, const QString& title);

    HDRMainWindow& m_Window;
    CGeometryPainter* m_pPainter = nullptr; // made when it is first opened
};
