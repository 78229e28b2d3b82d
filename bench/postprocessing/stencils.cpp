// Closing the retouching window repeats no operator, however slow the chain is.

#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/run/finished_picture.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "support/thread_count.h"

#include <QCoreApplication>
#include <QThread>

// Times a chain of six operators from scratch and then again after nothing but the stencils has
// changed, and reports the second time as a part of the first. Both go through the same finished
// picture, which can keep what it calculated in between. The stencils live in the settings that
// the run refers to, so new ones take effect without further steps.
int main(int argc, char** argv)
{
    QCoreApplication application(argc, argv);
    const WithThreads all(QThread::idealThreadCount());
    Picture stack = testPhoto(1920, 1280);
    CPostProcessing chain;
    for (const char* const name :
         {"Sharpen", "SoftContrast", "LightShadow", "SoftDetail", "LocalContrast", "BasicTools"})
        chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry(QString("MP_calcPixel") + name));
    FinishingSettings settings;
    FinishedPicture finished;
    const auto run = [&] { finished.renew(chain, viewOf(stack), nullptr, settings); };

    double whole = 1e9, closing = 1e9;
    for (int round = 1; round <= 4; ++round) {
        // Drops what the round before has left, or the time of the whole chain would not be that
        // of a full calculation.
        finished.clear();
        keepFastest(whole, run);
        // Five more stencils at new places in each round, up to twenty, so that the settings
        // differ from those of the run just before.
        for (int i = 0; i < 5; ++i)
            settings.stencils.push_back({.dstx = 0.1 * round, .dsty = 0.1 * i});
        keepFastest(closing, run);
    }
    report("a slow chain %.0f ms; with other stencils %.3f of it (aim 0.1)\n", whole, closing / whole);
}
