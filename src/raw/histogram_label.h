#pragma once

#include <QLabel>

struct PictureView;

// Brightness and colours of the large picture.
class CRawModuleHistogramm : public QLabel
{
    Q_OBJECT

public:
    explicit CRawModuleHistogramm(QWidget* parent);

    void showImage(const PictureView& picture); // without pixels: an empty graph
};
