#include "core/settings.h"
#include "model/exposure_series.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>

namespace {

constexpr int width = 480, height = 360;

Picture cropped(const Picture& picture, int left, int top, int w, int h)
{
    Picture result{w, h, {}};
    for (int y = top; y < top + h; ++y) {
        const uint16_t* row = &picture.pixels[(size_t(y) * picture.width + left) * 3];
        result.pixels.insert(result.pixels.end(), row, row + w * 3);
    }
    return result;
}

TEST(Alignment, bringsMovedPhotosOntoTheMasterAndCutsTheRest)
{
    MP_UI_SetTimingLog(0);
    const Picture wide = makeScene(width * 3 / 2, height * 3 / 2).sharp;
    const std::vector<Picture> photos = {seen(wide, width, height, {.x = 9, .y = -5}),
                                         seen(wide, width, height, {}), seen(wide, width, height, {.zoom = 0.985}),
                                         seen(wide, width, height, {.zoom = 1.01, .x = -7, .y = 4})};
    CExposureSeries series;
    addPictures(series, photos);
    series.swapExposures(1, 2); // the unmoved one is the master
    series.chooseMaster();
    series.alignSeries(nullptr, false);

    int left = 0, top = 0;
    for (const GeometryChange& change : series.m_Geometry.changes) {
        left += change.left;
        top += change.top;
    }
    const Picture master = toPicture(series.m_pMaster->full());
    EXPECT_EQ(master.pixels, cropped(photos[1], left, top, series.m_iWidth, series.m_iHeight).pixels);
    EXPECT_LE(series.m_iWidth, width - 9);
    EXPECT_LE(series.m_iHeight, height - 5);
    EXPECT_GE(series.m_iWidth, width - 40);

    std::vector<SheetEntry> sheet;
    for (const auto& exposure : series.m_Exposures) {
        const Picture aligned = toPicture(exposure->full());
        ASSERT_EQ(aligned.pixels.size(), master.pixels.size());
        EXPECT_GT(closeness(aligned, master), 32) << exposure->m_sFileName.toStdString();
        sheet.push_back({exposure->m_sFileName.toStdString(), aligned});
    }
    savePictureSheet("aligned", sheet);
    EXPECT_LT(closeness(photos[0], photos[1]), 28); // as they came
}

} // namespace
