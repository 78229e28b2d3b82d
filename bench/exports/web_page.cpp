// What the usual web animation of a picture of 6 megapixels costs, against its operator calls alone.

#include "exports/web_page.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "exports/animation_frames.h"
#include "support/keep_fastest.h"
#include "support/report.h"
#include "support/test_pictures.h"

#include <QCoreApplication>
#include <QTemporaryDir>
#include <QThread>

// A test photo and a smaller depth map form one scene, which is rendered frame by frame without
// output and then written as a complete web page. Both ways use the same settings and alternate
// over three rounds, so the ratio shows what everything besides the operators adds.
int main(int argc, char** argv)
{
    const QCoreApplication program(argc, argv);
    MP_UI_Init("", QThread::idealThreadCount());
    MP_UI_SetTimingLog(0);
    Picture photo = testPhoto(3000, 2000), depth = testDepthMap(1200, 800);
    // The scene points into photo and depth, so both have to outlive it.
    const PictureWithDepth scene{{photo.pixels.data(), photo.width, photo.height},
                                 {depth.pixels.data(), depth.width, depth.height}};
    const AnimationSettings settings;
    const QTemporaryDir folder;
    AnimationFrames frames(scene, settings, frameSize(scene.picture, settings.width));

    double operators = 1e9, whole = 1e9;
    for (int round = 0; round < 3; ++round) {
        keepFastest(operators, [&] {
            for (int frame = 0; frame < settings.frameCount; ++frame)
                frames.render(frame);
        });
        keepFastest(whole, [&] {
            // A failed export is reported, but its round is still timed.
            if (const ExportError error = writeWebPage(scene, settings, folder.path()))
                report("%s\n", qPrintable(*error));
        });
    }
    report("operators alone  %8.0f ms\n", operators);
    report("web animation    %8.0f ms, ratio %.2f (aim: at most 1.5)\n", whole, whole / operators);
}
