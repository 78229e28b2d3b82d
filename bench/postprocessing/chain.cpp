// What an edit costs with all optimizers on, against its operator alone; and what fifty runs over pictures of the
// size of a preset's tile cost, against the operator alone on them.

#include "postprocessing/chain/chain.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "core/stopwatch.h"
#include "model/photo/operator_calls.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/run/finished_picture.h"
#include "support/report.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"

#include <algorithm>
#include <functional>
#include <QCoreApplication>
#include <QThread>

// The shortest times of both, measured in turn: whatever else the machine does meets both.
static std::pair<double, double> shortestTimes(const std::function<void()>& first,
                                               const std::function<void()>& second)
{
    std::pair<double, double> times(1e9, 1e9);
    for (int round = 0; round < 15; ++round) {
        const double start = MP_getTime();
        first();
        // One reading ends the first measurement and starts the second.
        const double middle = MP_getTime();
        times.first = std::min(times.first, middle - start);
        second();
        times.second = std::min(times.second, MP_getElapsedSince(middle));
    }
    return times;
}

int main(int argc, char** argv)
{
    const QCoreApplication program(argc, argv);
    MP_UI_Init("", QThread::idealThreadCount());
    MP_UI_SetTimingLog(0);
    FinishingSettings settings;
    settings.denoise = settings.gamma = settings.contrast = settings.color = settings.sharpen = {true, 0};

    CPostProcessing chain;
    for (const char* name : {"Sharpen", "BasicTools", "ColorIntensity", "SoftContrast", "LightShadow",
                             "ColorTemperature", "SoftDetail", "LocalContrast"})
        chain.m_vOperators.push_back(OperatorCatalogue::instance().defaultEntry(QString("MP_calcPixel") + name));
    // This reference and the one to its strength point into the chain itself, so a change through
    // them is an edit of the chain. No operator may be added after this line: the vector could
    // move its elements and leave both references dangling.
    SPPOperator& last = chain.m_vOperators.back();
    float& strength = last.vParameters.at(1).pfValues[0];
    strength = 0.3f;

    Picture photo = testPhoto(3000, 2000);
    CExposureSeries series;
    series.m_iWidth = photo.width;
    series.m_iHeight = photo.height;
    // Applies the last operator without the chain around it. It reads the values from the chain at
    // the time of the call, so it follows the edits made to the strength and both sides of the
    // comparison calculate with nearly the same parameters.
    const auto runAlone = [&](Picture& picture) {
        const PictureView view{picture.pixels.data(), picture.width, picture.height};
        // The width in relation to the large photo: 1 for its copy, 90 / 3000 = 0.03 for the small
        // picture further down.
        MP_Params params = operatorParams(float(picture.width) / float(photo.width));
        for (size_t row = 0; row < last.vParameters.size(); ++row)
            std::ranges::copy(last.vParameters[row].pfValues, params.p[row]);
        applyOperator("MP_calcPixelLocalContrast", view, params);
    };
    Picture copy = photo;
    FinishedPicture finished;
    const auto run = [&] { finished.renew(chain, viewOf(photo), &series, settings); };
    const double start = MP_getTime();
    // Nothing has been calculated yet, so this first run goes through all eight operators. It also
    // has to come before the edits are timed, because they build on what it leaves in the finished
    // picture.
    run();
    report("the whole chain        %8.1f ms\n", MP_getElapsedSince(start));
    const auto [alone, edit] = shortestTimes([&] { runAlone(copy); },
                                             [&] {
                                                 // Without a new value there would be no edit to
                                                 // measure. Fifteen rounds take the strength from 0.3
                                                 // to about 0.315, too little to change the amount of
                                                 // work noticeably. The edited operator is the last
                                                 // one, so the inputs of the seven before it stay as
                                                 // they were.
                                                 strength += 0.001f;
                                                 run();
                                             });
    report("LocalContrast alone    %8.1f ms\n", alone);
    report("an edit of it          %8.1f ms, ratio %.2f (aim: at most 1.5)\n", edit, edit / alone);

    CPostProcessing preset;
    // A copy of the operator with the strength that the edits have reached; from here on the two
    // are independent.
    preset.m_vOperators = {last};
    Picture small = testPhoto(90, 60);
    Picture smallCopy = small;
    // A single run on 90 x 60 pixels is too short to be timed well, so fifty of them make one
    // measurement.
    const auto fifty = [](const std::function<void()>& work) {
        for (int i = 0; i < 50; ++i)
            work();
    };
    const auto [calls, runs] = shortestTimes([&] { fifty([&] { runAlone(smallCopy); }); },
                                             [&] { fifty([&] { preset.Process(viewOf(small), &series, {}); }); });
    report("50 small calls         %8.1f ms\n", calls);
    report("50 small runs          %8.1f ms, ratio %.2f (aim: at most 1.3)\n", runs, runs / calls);
}
