// What a further move of a toning slider costs with all optimizers on and eight operators, against a run that only
// tones.

#include "core/settings.h"
#include "core/start_up.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/run/finished_picture.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <QCoreApplication>
#include <QThread>

// Both runs go through the same function, so they differ just in the chain and the settings handed
// to it. What is reported is the fastest of twenty moves, as that is the least disturbed by other
// work on the machine.
int main(int argc, char** argv)
{
    const QCoreApplication program(argc, argv);
    MP_UI_Init("", QThread::idealThreadCount());
    MP_UI_SetTimingLog(0);
    Picture photo = testPhoto(3000, 2000);
    // Chain and settings come by value, so raising the hue here leaves the caller's alone. The
    // FinishedPicture outlives the loop: the first move has to build everything, later ones can
    // keep what doesn't depend on the hue, and the minimum picks out such a later move.
    const auto fastestMove = [&](CPostProcessing chain, FinishingSettings settings) {
        settings.toneType = 1;
        settings.toneOpacity = settings.toneSaturation = 0.5f;
        double least = 1e9;
        FinishedPicture finished;
        for (int move = 0; move < 20; ++move) {
            // No two moves ask for the same hue, so none can be answered with the picture of the
            // move before.
            settings.toneHue += 0.01f;
            keepFastest(least, [&] { finished.renew(chain, viewOf(photo), nullptr, settings); });
        }
        // Guards the measurement itself: toning that left each pixel as it was would give a time
        // that means nothing.
        if (toPicture(finished.view()).pixels == photo.pixels)
            report("The picture was not toned.\n");
        return least;
    };

    CPostProcessing chain;
    for (const char* name : {"Sharpen", "BasicTools", "ColorIntensity", "SoftContrast", "LightShadow",
                             "ColorTemperature", "SoftDetail", "LocalContrast"})
        chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry(QString("MP_calcPixel") + name));
    FinishingSettings all;
    all.denoise = all.gamma = all.contrast = all.color = all.sharpen = {true, 0};

    const double alone = fastestMove({}, {}), last = fastestMove(chain, all);
    report("toning alone           %8.1f ms\n", alone);
    report("after all the rest     %8.1f ms, ratio %.2f (aim: at most 1.5)\n", last, last / alone);
}
