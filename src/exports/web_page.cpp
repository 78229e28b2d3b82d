/*
 * Writes the animation as numbered JPEG frames and an HTML page that plays them. writeFrames
 * renders on the calling thread while one task beside it encodes the frame before; the page is
 * written last, and only then is the folder kept. The script loads the frames by number, so folder
 * name, digits and count must agree on both sides. It shows the first frame until all have been
 * tried, and plays without those that failed to load.
 */
#include "exports/web_page.h"

#include "exports/animation_frames.h"
#include "model/files/colour_profile.h"

#include <future>
#include <QCoreApplication>
#include <QDateTime>
#include <QDir>
#include <QFile>

// The frames are drawn on a canvas: an image whose source changes would flicker in some browsers. The clock says
// which one is due, so a slow machine drops frames and keeps the pace.
static const char pageText[] = R"(<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="author" content="%2">
<title>%1</title>
<style>
body { margin: 2em 1em; background: #000; color: #ddd; font-family: sans-serif; text-align: center; }
img, canvas { max-width: 100%; height: auto; }
footer { margin-top: 1em; overflow-wrap: anywhere; }
h1 { margin: 0.3em; font-size: 1.4em; font-weight: normal; }
p { margin: 0; color: #999; }
</style>
</head>
<body>
<img id="still" src="ImageSequence/0000.jpg" width="%3" height="%4" alt="%1">
<footer><h1>%1</h1><p>%2</p></footer>
<script>
const count = %5, framesPerSecond = %6;

function load(number) {
    return new Promise(done => {
        const frame = new Image();
        frame.onload = () => done(frame);
        frame.onerror = () => done(null);
        frame.src = "ImageSequence/" + String(number).padStart(4, "0") + ".jpg";
    });
}

function play(frames) {
    const canvas = document.createElement("canvas"), start = performance.now();
    canvas.width = frames[0].width;
    canvas.height = frames[0].height;
    let shown = -1;
    function draw() {
        const due = Math.floor((performance.now() - start) * framesPerSecond / 1000) % frames.length;
        if (due != shown)
            canvas.getContext("2d").drawImage(frames[due], 0, 0);
        shown = due;
    }
    draw();
    document.getElementById("still").replaceWith(canvas);
    setInterval(draw, 250 / framesPerSecond);
}

Promise.all(Array.from({length: count}, (_, number) => load(number))).then(frames => play(frames.filter(Boolean)));
</script>
</body>
</html>
)";

// The arguments stand in the order of %1 to %6. Title and author are escaped because they land in
// text and in quoted attributes. Other percent signs of the page, as in "100%;", stay as they are,
// since no digit follows them.
static void writePage(const QString& path, const AnimationSettings& settings, QSize size)
{
    // All at once: a title may hold "%2" itself.
    const QByteArray page = QString(pageText)
                                .arg(settings.title.toHtmlEscaped(), settings.author.toHtmlEscaped(),
                                     QString::number(size.width()), QString::number(size.height()),
                                     QString::number(settings.frameCount), QString::number(framesPerSecond))
                                .toUtf8();
    QFile file(path);
    // A full disk may show only when the buffer is flushed, so this is checked as well.
    if (!file.open(QIODevice::WriteOnly) || file.write(page) != page.size() || !file.flush())
        throw writeFailure(path);
}

// Each is written while the next one is rendered.
static void writeFrames(const QString& folder, const PictureWithDepth& scene, const AnimationSettings& settings,
                        QSize size, const ExportProgress& progress)
{
    if (!QDir().mkdir(folder))
        throw writeFailure(folder);
    PictureOrigin origin;
    if (settings.keepMetadata) {
        origin = scene.origin;
        // The photo's own profile would make viewers convert colours that are already converted.
        origin.metadata.profile = srgbProfile(); // the frames have no other colours
    }
    // Runs on another thread and refers to folder, settings and origin, which therefore must
    // outlive each task. What it throws is kept in the future until get.
    const auto write = [&](int number, Bitmap bitmap) {
        // Four digits with leading zeros, as padStart in the page makes them: 7 becomes
        // "/0007.jpg". From 10000 on both simply grow longer.
        const QString path = folder + QString::asprintf("/%04d.jpg", number);
        if (!writePicture(path, jpegFormat(), std::move(bitmap), {.jpegQuality = settings.quality}, origin))
            throw writeFailure(path);
    };

    AnimationFrames frames(scene, settings, size);
    // The empty task gives the first get something to wait for, as a future without one can't be
    // asked. Declared after origin and write, it is destroyed before them, so even when a stop
    // unwinds the loop the writer ends while what it uses still exists.
    std::future<void> written = std::async(std::launch::deferred, [] {}); // its end waits for the writer
    for (int number = 0; number < settings.frameCount; ++number) {
        const PictureView frame = frames.render(number);
        // The writer gets this bitmap and not the frame, whose pixels are valid only until the
        // next render, which runs at the same time.
        Bitmap bitmap = bitmapOfPicture(jpegFormat(), frame.width, frame.height, frame.pixels);
        if (!bitmap)
            throw std::bad_alloc();
        // Waits for the frame before and throws here what its writer threw. So at most one writer
        // runs, and bitmaps don't pile up when encoding is slower than rendering.
        written.get();
        written = std::async(std::launch::async, write, number, std::move(bitmap));
        goOn(progress, float(number + 1) / float(settings.frameCount));
    }
    // Without this an error in the last frame would be lost, as a future's destructor waits but
    // doesn't throw.
    written.get();
}

ExportError writeWebPage(const PictureWithDepth& scene, const AnimationSettings& settings, const QString& parent,
                         const ExportProgress& progress, QString* page)
{
    const auto work = [&] {
        NewFolder folder(parent, QCoreApplication::translate("Program", "VERSION_NAME LUMETRA") + "_html_" +
                                     QDateTime::currentDateTime().toString("yyyyMMdd_HHmmss"));
        // Frames and page get the same size, so the page reserves the right space before the first
        // image has loaded.
        const QSize size = frameSize(scene.picture, settings.width);
        writeFrames(folder.pathOf("ImageSequence"), scene, settings, size, progress);
        writePage(folder.pathOf("Web.html"), settings, size);
        folder.keep();
        // Reached only when all is written; otherwise the caller's string is unchanged.
        if (page)
            *page = folder.pathOf("Web.html");
    };
    return runExport(work, shortMemoryForAnimation());
}
