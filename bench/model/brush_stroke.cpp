// A stroke of the brush over a tenth of the height, against a whole stack, and the first one if the brush was
// taken up only after that. Arguments: width, height and number of the photos.

#include "core/settings.h"
#include "core/start_up.h"
#include "model/series/exposure_series.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "ui/program_state.h"

#include <QCoreApplication>
#include <QScopedValueRollback>
#include <QThread>

int main(int argc, char** argv)
{
    const QCoreApplication application(argc, argv);
    MP_UI_Init("", QThread::idealThreadCount());
    MP_UI_SetTimingLog(0);
    getProgramState()->m_bPreviewMode = false;
    const auto argument = [&](int i, int otherwise) { return i < argc ? std::atoi(argv[i]) : otherwise; };
    const int width = argument(1, 3000), height = argument(2, 2000), count = argument(3, 20);

    CExposureSeries series;
    chooseFocusStacking(series);
    for (const std::vector<Picture> four = makeSeries({.width = width, .height = height, .photos = 4}).photos;
         int(series.m_Exposures.size()) < count;)
        addPictures(series, {four[series.m_Exposures.size() % 4]});
    int16_t* const painted = series.m_Exposures[0]->m_pManualWeightMap.edit();

    const auto stack = [&] { series.calculateResult(true, true); };
    const auto stroke = [&] {
        const QScopedValueRollback rows(series.m_PaintedRows, RowRange{height / 2, height * 6 / 10});
        std::fill_n(painted + size_t(height) / 2 * width, size_t(height) / 10 * width, 1000);
        stack();
    };
    series.m_bPainting = true;
    stroke(); // takes the memory
    double whole = 1e9, first = 1e9, next = 1e9;
    for (int round = 0; round < 5; ++round) {
        series.m_bPainting = false;
        keepFastest(whole, stack);
        series.m_bPainting = true;
        keepFastest(first, stroke);
        keepFastest(next, stroke);
    }
    report("stack of %d photos: %.0f ms, a stroke %.0f ms: %.2f times (at most 0.25); the first one %.2f times\n",
           count, whole, next, next / whole, first / whole);
}
