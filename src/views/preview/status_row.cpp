/*
 * Builds a row of labels once and fills them for the pixel under the mouse. An update converts the
 * pixel to photo coordinates, writes place and colour, then the camera, and at last the file,
 * whose path is shortened to the width left by the rest. That order matters because the room is
 * measured from the texts already set.
 */
#include "views/preview/status_row.h"

#include "model/series/exposure_series.h"
#include "ui/kit/restyling.h"
#include "ui/program_state.h"

#include <QHBoxLayout>
#include <QLabel>

PreviewStatusRow::PreviewStatusRow()
{
    auto* const layout = new QHBoxLayout(this);
    layout->setContentsMargins(4, 0, 0, 0);
    const auto add = [&](int minimumWidth, Qt::Alignment side) {
        auto* const label = new QLabel;
        label->setTextFormat(Qt::PlainText); // file names may look like HTML
        label->setMinimumWidth(minimumWidth);
        label->setAlignment(side | Qt::AlignVCenter);
        // The layout hands the label to this row, which owns and deletes it.
        layout->addWidget(label);
        return label;
    };
    const auto addValue = [&](const char* colour) {
        QLabel* const label = add(20, Qt::AlignRight);
        label->setFixedSize(20, 20);
        if (colour)
            label->setStyleSheet(QStringLiteral("QLabel { color: %1; }").arg(colour));
        return label;
    };
    m_pStatusFileLabel = add(20, Qt::AlignLeft);
    m_pStatusCameraLabel = add(20, Qt::AlignLeft);
    layout->addStretch(1);
    m_pStatusPositionCaption = add(20, Qt::AlignRight);
    m_pStatusPositionLabel = add(70, Qt::AlignRight);
    m_pStatusRedLabel = addValue("#ff3f3f");
    m_pStatusGreenLabel = addValue("#3fff3f");
    m_pStatusBlueLabel = addValue("#4f4fff");
    // Without a text colour, as it shows no text; showPixel gives it a background.
    m_pStatusColorSwatch = addValue(nullptr);
}

void PreviewStatusRow::updateStatusBar(QPoint pixel, QSize picture, QRgb rgb)
{
    const CExposureSeries* const series = g_pExposureSeries;
    if (!series)
        return;
    // Converts the middle of the shown pixel: at 1500 shown of 6000, pixel 0 gives 0.5 / 1500 *
    // 6000 = 2 and pixel 1499 gives 5998, so the result stays below the whole.
    const auto scaled = [](int place, int shown, int whole) { return int((place + 0.5) / shown * whole); };
    showPixel({scaled(pixel.x(), picture.width(), series->m_iWidth),
               scaled(pixel.y(), picture.height(), series->m_iHeight)},
              rgb);
    showPhotos(*series); // last: it takes the room that is left
}

void PreviewStatusRow::showPixel(QPoint onPhotos, QRgb rgb)
{
    m_pStatusPositionCaption->setText(tr("Position"));
    m_pStatusPositionLabel->setText(QStringLiteral("(%1,%2) -").arg(onPhotos.x()).arg(onPhotos.y()));
    m_pStatusRedLabel->setText(QString::number(qRed(rgb)));
    m_pStatusGreenLabel->setText(QString::number(qGreen(rgb)));
    m_pStatusBlueLabel->setText(QString::number(qBlue(rgb)));
    restyle(m_pStatusColorSwatch,
            QStringLiteral("QLabel { background: %1; border: 1px solid #6f6f7f; }").arg(QColor(rgb).name()));
}

// Of photos without camera data only the size is told.
void PreviewStatusRow::showPhotos(const CExposureSeries& series)
{
    const int width = series.m_iWidth, height = series.m_iHeight;
    // The cast to double keeps the product from overflowing int; 6000x4000 gives 24 with two
    // decimals.
    const QString size = QStringLiteral("%1x%2 ").arg(width).arg(height) + tr("Pixel") + " (" +
                         shownLocale().toString(double(width) * height / 1e6, 'f', 2) + ' ' +
                         tr("Abkürzung Megapixel") + ")";

    QString camera;
    const CExposure* const master = series.m_pMaster;
    if (master) {
        const CameraData& written = master->camera();
        // A negative value counts as not known and is left out.
        if (written.iso >= 0)
            camera = " - " + tr("ISO") + QStringLiteral(" %1").arg(written.iso);
        if (!written.model.isEmpty())
            camera += " - " + written.model;
    }
    // Set before showFile, which measures the row with this text in it.
    m_pStatusCameraLabel->setText(camera);
    // Also taken without a master, so below this line master isn't null.
    if (camera.isEmpty())
        return showFile({}, size);

    // The master itself isn't counted: three exposures give (+2).
    const size_t others = series.m_Exposures.size() - 1;
    showFile(master->getFilePath(), (others > 0 ? QStringLiteral(" (+%1)").arg(others) : QString()) + " - " + size);
}

// A long path shows its end.
void PreviewStatusRow::showFile(const QString& path, const QString& rest)
{
    // With the path left out, sizeHint() is what all else needs. In a row 1000 wide with a hint of
    // 700 the path gets 300 pixels and loses its beginning if it is longer.
    m_pStatusFileLabel->setText(rest);
    const int room = width() - sizeHint().width();
    m_pStatusFileLabel->setText(m_pStatusFileLabel->fontMetrics().elidedText(path, Qt::ElideLeft, room) + rest);
}

void PreviewStatusRow::clearStatusBar()
{
    for (QLabel* const label : {m_pStatusFileLabel, m_pStatusCameraLabel, m_pStatusPositionCaption,
                                m_pStatusPositionLabel, m_pStatusRedLabel, m_pStatusGreenLabel, m_pStatusBlueLabel})
        label->clear();
    // The swatch's colour lives in its style sheet, which clear() wouldn't touch.
    m_pStatusColorSwatch->setStyleSheet({});
}
