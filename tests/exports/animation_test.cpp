/*
 * Checks animations rendered from a picture with depth: first single frames, then the web page and
 * the video written from them. The fixtures build on DepthScene, whose picture, depth map and
 * folder the tests change and fill. Frames are judged by measuring where the light in them lies,
 * exports by reading the files back, the video with ffprobe and ffmpeg, which must be installed.
 * Both writers return an optional error text, so a false result means success. Full disks, failing
 * operators and hanging encoders are staged to check that nothing half written stays behind.
 */
#include "core/dispatcher.h"
#include "exports/animation_frames.h"
#include "exports/depth_scene.h"
#include "exports/video_file.h"
#include "exports/web_page.h"
#include "model/files/colour_profile.h"
#include "model/files/decoder_process.h"
#include "model/files/image_writer.h"
#include "support/full_disk.h"

#include <FreeImage.h>
#include <QColorSpace>
#include <QImage>
#include <QProcess>

namespace {

using Settings = AnimationSettings;

// --- Frames ---

class Frames : public DepthScene
{
protected:
    // Of four: at 0 what follows the cosine is at its end, at 1 what follows the sine; 2 and 3 are their opposites.
    Picture frame(Settings settings, int number)
    {
        settings.frameCount = 4;
        AnimationFrames frames(scene, settings, {width, height});
        frames.render((number + 1) % 4); // must leave no trace
        const PictureView view = frames.render(number);
        // The view holds only a pointer, and frames ends with this function, so the pixels are
        // copied here.
        return {width, height, {view.pixels, view.pixels + view.size() * 3}};
    }

    // The centre of a channel's values above the threshold, their amount, and how they lean.
    struct Spot
    {
        double x = 0, y = 0, amount = 0, slant = 0;
    };
    // Weights each pixel by how far its channel exceeds the threshold and divides the sums by the
    // total weight. Slant is the mean product of the distances from the middle of the frame:
    // positive if the light lies along the diagonal from top left to bottom right. If nothing
    // exceeds the threshold, amount is 0 and the other values are NaN, so only amount may be used
    // then.
    static Spot spotOf(const Picture& frame, int threshold, int channel = 0)
    {
        Spot spot;
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                const double weight = std::max(frame.pixels[3 * (y * width + x) + channel] - threshold, 0);
                spot.x += weight * x;
                spot.y += weight * y;
                spot.slant += weight * (x - width / 2) * (y - height / 2);
                spot.amount += weight;
            }
        return {spot.x / spot.amount, spot.y / spot.amount, spot.amount, spot.slant / spot.amount};
    }
};

TEST_F(Frames, EachMovementGoesInItsDirection)
{
    constexpr int all = 0, square = 20000;
    // Each case compares frame first with frame first + 2, the other end of the movement. First is
    // 0 where the movement follows the cosine and 1 where it follows the sine; with the wrong one
    // both frames would show the middle position and nothing would seem to move. The threshold of
    // 20000 picks out the bright square, 0 takes in all the light.
    const struct
    {
        const char* name;
        Settings settings;
        int first, threshold; // the frame that is compared with its opposite; what is looked at
        int right, down;      // how that has moved from there
        bool changesAmount = false;
    } cases[] = {
        {"camera across", {.camera = Settings::LeftRight, .rotation = 0}, 1, square, -1, 0},
        {"camera up and down", {.camera = Settings::UpDown, .rotation = 0}, 0, square, 0, -1},
        {"camera in and out", {.camera = Settings::Depth, .rotation = 0}, 0, square, 0, 0, true},
        {"light across", {.light = Settings::LeftRight, .rotation = 0}, 1, all, -1, 0},
        {"light up and down", {.light = Settings::UpDown, .rotation = 0}, 0, all, 0, -1},
        {"light in and out", {.light = Settings::Depth, .rotation = 0}, 1, all, 0, 0, true},
        {"shadow", {.light = Settings::LeftRight | Settings::Shadow, .rotation = 0}, 1, square, -1, 0},
        {"tilt", {.rotation = Settings::AxisX}, 0, square, 0, 1},
        {"swing", {.rotation = Settings::AxisY}, 1, square, 1, 0},
        {"perspective", {.rotation = Settings::Perspective}, 1, square, 0, 0, true},
    };
    const auto direction = [](double way) { return way > 0.5 ? 1 : way < -0.5 ? -1 : 0; };
    for (const auto& [name, settings, first, threshold, right, down, changesAmount] : cases) {
        const Spot from = spotOf(frame(settings, first), threshold),
                   to = spotOf(frame(settings, first + 2), threshold);
        EXPECT_EQ(right, direction(to.x - from.x)) << name << ' ' << to.x - from.x;
        EXPECT_EQ(down, direction(to.y - from.y)) << name << ' ' << to.y - from.y;
        if (changesAmount) {
            EXPECT_GT(std::abs(to.amount / from.amount - 1), 0.02) << name;
        }
    }
    // Turning about this axis hardly moves the centre, so it is the lean that has to change its
    // sign.
    EXPECT_GT(spotOf(frame({.rotation = Settings::AxisZ}, 1), all).slant, 50);
    EXPECT_LT(spotOf(frame({.rotation = Settings::AxisZ}, 3), all).slant, -50);
}

TEST_F(Frames, NearThingsAtTheEdgeStayInTheFrame)
{
    std::ranges::fill(picture.pixels, uint16_t(60000));
    for (size_t i = 1; i < depth.pixels.size(); i += 3)
        depth.pixels[i] = 65535;
    using S = Settings;
    for (const int rotation : {int(S::AxisX), int(S::AxisY), S::AxisX | S::AxisY, int(S::AxisZ),
                               int(S::Perspective), S::AxisY | S::Perspective, S::AxisY | S::Mirrored})
        for (int number = 0; number < 4; ++number) {
            const Picture view = frame({.rotation = rotation}, number);
            // Counts lit pixels in the outermost rows and columns; x % (width - 1) is 0 just for
            // the first and the last column. Light there would mean that the turned picture may
            // reach beyond the frame.
            int cut = 0;
            for (int y = 0; y < height; ++y)
                for (int x = 0; x < width; ++x)
                    cut += view.pixels[3 * (y * width + x)] > 0 && (x % (width - 1) == 0 || y % (height - 1) == 0);
            EXPECT_EQ(0, cut) << rotation << ' ' << number;
        }
}

TEST_F(Frames, BodyLightingAndShadowShowOnlyWithTheirMovement)
{
    const Picture before = picture;
    // Mirrored and Lit only modify a rotation; without an axis the frame is the picture itself,
    // value for value.
    EXPECT_EQ(0, largestDifference(before, frame({.rotation = Settings::Mirrored | Settings::Lit}, 1)));

    std::vector<Picture> seen;
    for (const auto& [light, rotation] : {std::pair(0, 0x12), {0, 0x22}, {0, 0x42}, {0, 0x92}, {1, 0}, {9, 0}}) {
        const Picture next = frame({.light = light, .rotation = rotation}, 1);
        for (const Picture& other : seen)
            EXPECT_GT(largestDifference(next, other), 1000) << seen.size();
        seen.push_back(next);
    }
    EXPECT_EQ(0, largestDifference(before, picture));
}

TEST_F(Frames, AnAnaglyphShowsNearThingsToTheRightForTheLeftEye)
{
    // Red belongs to the left eye. The second number is a channel of the right eye, the third one
    // that must stay black, or -1 where green and blue both serve the right eye.
    for (const int rotation : {0, int(Settings::AxisY)})
        for (const auto& [anaglyph, rightEye, unused] : {std::array<int, 3>{Settings::RedCyan, 1, -1},
                                                         {Settings::RedBlue, 2, 1},
                                                         {Settings::RedGreen, 1, 2}}) {
            SCOPED_TRACE(testing::Message() << rotation << ' ' << anaglyph);
            const Picture view = frame({.rotation = rotation, .anaglyph = anaglyph}, 0);
            EXPECT_GT(spotOf(view, 20000).x, spotOf(view, 20000, rightEye).x + 0.2);
            const uint16_t* const middle = &view.pixels[3 * (90 * width + 120)];
            if (unused < 0) {
                // Red and cyan keep the order of the orange's channels; with only two colours both
                // eyes get nearly the same brightness instead.
                EXPECT_TRUE(middle[0] > middle[1] && middle[1] > middle[2] && middle[2] > 0);
            } else {
                EXPECT_NEAR(middle[0], middle[rightEye], 300);
                EXPECT_EQ(0, spotOf(view, 0, unused).amount);
            }
        }
}

// Neither a page's canvas nor a player looks for a profile.
TEST_F(Frames, AreInSrgb)
{
    scene.origin.metadata.profile = QColorSpace(QColorSpace::AdobeRgb).iccProfile();
    const Picture view = frame({.rotation = 0}, 0);
    for (const int channel : {0, 1, 2})
        EXPECT_NEAR(orangeInSrgb[channel], view.pixels[3 * (90 * width + 120) + channel], 30);
}

TEST(FrameSize, FollowsTheWidthOrFitsAScreen)
{
    EXPECT_EQ(QSize(800, 533), frameSize({nullptr, 6000, 4000}, 800));
    // 200 * 10 / 9000 is 0.2, but a side has at least 1 pixel.
    EXPECT_EQ(QSize(200, 1), frameSize({nullptr, 9000, 10}, 200));
    // Without a width the frame is fitted into 1280 by 1024: 4000 by 6000 gives 1024 * 4000 / 6000
    // = 682.7, rounded to 683. A smaller picture isn't enlarged.
    EXPECT_EQ(QSize(1280, 853), frameSize({nullptr, 6000, 4000}, 0));
    EXPECT_EQ(QSize(683, 1024), frameSize({nullptr, 4000, 6000}, 0));
    EXPECT_EQ(QSize(640, 480), frameSize({nullptr, 640, 480}, 0));
}

// --- Web page ---

using WebPage = DepthScene;

TEST_F(WebPage, HasItsFramesAndItsTitleAsText)
{
    // A closing script tag in the title would end the page's script early if it weren't escaped,
    // and QString::arg would replace the %2 if another argument were filled in after the title.
    Settings settings{
        .frameCount = 3, .quality = 95, .width = 200, .author = "\"Jörg\" & Co", .title = "</script>Grün %2"};
    ASSERT_FALSE(writeWebPage(scene, settings, folder.path()));
    EXPECT_EQ(QStringList({"0000.jpg", "0001.jpg", "0002.jpg"}),
              QDir(exported("ImageSequence")).entryList(QDir::Files));
    const QString fine = exported("ImageSequence/0002.jpg");
    EXPECT_EQ(QSize(200, 150), QImage(fine).size());
    const QString page = QString::fromUtf8(contentOf(exported("Web.html")));
    EXPECT_TRUE(page.contains("<title>&lt;/script&gt;Grün %2</title>"));
    EXPECT_TRUE(page.contains("content=\"&quot;Jörg&quot; &amp; Co\""));
    EXPECT_TRUE(page.contains("count = 3,"));
    EXPECT_EQ(1, page.count("</script>"));

    settings.quality = 10;
    ASSERT_FALSE(writeWebPage(scene, settings, folder.path()));
    ASSERT_EQ(2, entries().size()); // also within the same second
    EXPECT_LT(QFileInfo(folder.filePath(entries()[1] + "/ImageSequence/0002.jpg")).size() * 2,
              QFileInfo(fine).size());
}

TEST_F(WebPage, FramesCarryTheMastersMetadataOnlyWhenAsked)
{
    const QTemporaryDir photos;
    const QString photo = photos.filePath("master.jpg");
    Bitmap master = bitmapOfPicture(jpegFormat(), width, height, picture.pixels.data());
    FreeImage_SetMetadataKeyValue(FIMD_COMMENTS, master.get(), "Comment", "in my garden");
    ASSERT_TRUE(writePicture(photo, jpegFormat(), std::move(master)));
    scene.origin.metadata = metadataOfFile(photo);
    scene.origin.metadata.profile = QColorSpace(QColorSpace::AdobeRgb).iccProfile(); // not that of the frames
    for (const bool keep : {false, true}) {
        ASSERT_FALSE(writeWebPage(scene, {.keepMetadata = keep, .frameCount = 1, .width = 0}, folder.path()));
        const QString frame = exported("ImageSequence/0000.jpg");
        EXPECT_EQ(keep, contentOf(frame).contains("in my garden"));
        EXPECT_EQ(keep ? srgbProfile() : QByteArray(), metadataOfFile(frame).profile);
        QDir(exported({})).removeRecursively();
    }
}

TEST_F(WebPage, AFailureIsToldAndLeavesNothing)
{
    const Settings settings{.frameCount = 3, .width = 200};
    for (const auto& [result, text] : {std::pair(MP_OUTOFMEMORY, "Speicher"), {MP_NORESOLUTION, "-7"}}) {
        // The third operator run reports the error, so work has been done that must be cleared
        // away. The counter sits behind a shared pointer because captured values are const here
        // and copies of the function must count together.
        observeOperators([result = result, calls = std::make_shared<int>()](const OperatorRun&) {
            return ++*calls == 3 ? std::optional<int>(result) : std::nullopt;
        });
        EXPECT_TRUE(writeWebPage(scene, settings, folder.path()).value_or("").contains(text));
    }
    observeOperators({});
    EXPECT_TRUE(writeWebPage(scene, settings, folder.filePath("gone")).value_or("").contains("gone"));
    EXPECT_TRUE(entries().isEmpty());
}

// --- Video ---

class Video : public DepthScene
{
protected:
    Video() { write(path, "older"); }
    ~Video() override { qputenv("PATH", programs); }

    static void write(const QString& path, const QByteArray& content)
    {
        QFile file(path);
        ASSERT_TRUE(file.open(QIODevice::WriteOnly));
        file.write(content);
        file.setPermissions(file.permissions() | QFile::ExeOwner);
    }
    // The folder goes in front of PATH, so its ffmpeg is found first, while cat and sleep still
    // come from the former folders.
    void useStandIn(const QByteArray& script)
    {
        write(standIns.filePath("ffmpeg"), "#!/bin/sh\n" + script);
        qputenv("PATH", QFile::encodeName(standIns.path()) + ':' + programs);
    }
    static QByteArray outputOf(const QString& program, const QStringList& arguments)
    {
        QProcess process;
        process.start(program, arguments);
        process.waitForFinished(-1);
        return process.readAllStandardOutput();
    }
    void expectOlderFileAlone()
    {
        EXPECT_EQ("older", contentOf(path));
        EXPECT_EQ(1, entries().size());
    }

    // Dashes, colons, %d, quotes and equals signs can have a meaning in ffmpeg's arguments; here
    // they must arrive as plain text.
    const QString path = folder.filePath("-Grün: 100%d.mov");
    const Settings settings{.frameCount = 5, .width = 303, .rotation = 0, .author = "Jörg", .title = "-y \"a\"=b"};
    const QByteArray programs = qgetenv("PATH");
    const QTemporaryDir standIns;
};

TEST_F(Video, HoldsFramesColoursAndTitle)
{
    ASSERT_FALSE(writeVideo(scene, settings, path));
    EXPECT_EQ(1, entries().size());
    const QStringList facts =
        QString::fromUtf8(outputOf("ffprobe", {"-show_streams", "-show_format", path})).split('\n');
    for (const char* const fact : {"codec_name=h264", "width=302", "height=226", "nb_frames=5", "r_frame_rate=25/1",
                                   "TAG:artist=Jörg", "TAG:title=-y \"a\"=b"})
        EXPECT_TRUE(facts.contains(fact)) << fact;

    const QByteArray frames = outputOf("ffmpeg", {"-i", path, "-f", "rawvideo", "-pix_fmt", "rgb24", "-"});
    ASSERT_EQ(5 * 302 * 226 * 3, frames.size());
    // Compares the middle of the fifth frame, row 113 and column 151, with the middle of the
    // picture, whose 16 bits are shifted down to 8. QByteArray holds char, which may be signed,
    // hence the cast. The 3 allows for losses in compression.
    for (int channel = 0; channel < 3; ++channel)
        EXPECT_NEAR(picture.pixels[3 * (90 * width + 120) + channel] >> 8,
                    uint8_t(frames[3 * ((4 * 226 + 113) * 302 + 151) + channel]), 3);
}

TEST_F(Video, GoesThroughTheWholeMovement)
{
    const Settings moving{.frameCount = 4, .width = 0, .camera = Settings::LeftRight, .rotation = 0};
    ASSERT_FALSE(writeVideo(scene, moving, path));
    const QByteArray video = outputOf("ffmpeg", {"-i", path, "-f", "rawvideo", "-pix_fmt", "rgb24", "-"});
    const qsizetype length = width * height * 3;
    ASSERT_EQ(4 * length, video.size());
    // Renders the same frames once more. An average difference below 0.4 of 255 in each shows that
    // none is missing, doubled or out of place.
    AnimationFrames frames(scene, moving, {width, height});
    for (int number = 0; number < 4; ++number) {
        const uint16_t* const frame = frames.render(number).pixels;
        double difference = 0;
        for (qsizetype i = 0; i < length; ++i)
            difference += std::abs((frame[i] >> 8) - uint8_t(video[number * length + i]));
        EXPECT_LT(difference / double(length), 0.4) << number;
    }
}

TEST_F(Video, GrowsWithItsQuality)
{
    // Noise can hardly be compressed, so the size depends strongly on the quality. The assignment
    // may give the picture other storage, so the scene's pointer is renewed.
    picture = randomPicture(width, height);
    scene.picture.pixels = picture.pixels.data();
    const auto sizeAt = [&](int quality) {
        EXPECT_FALSE(writeVideo(scene, {.frameCount = 1, .quality = quality, .width = 0, .rotation = 0}, path));
        return QFileInfo(path).size();
    };
    EXPECT_GT(sizeAt(100), 2 * sizeAt(10));
}

TEST_F(Video, AFailureIsToldAndTheOlderFileSurvives)
{
    {
        const FullDisk full(1000);
        EXPECT_TRUE(writeVideo(scene, settings, path));
    }
    // The encoders fail before reading the frames, after reading all of them, with a success code
    // but no video, and by closing their input while they run on. The last one must be ended by
    // the writer, or the call would take 1000 seconds. The error has to quote the last line they
    // wrote, not the first.
    for (const char* const script :
         {"echo first >&2; echo last words >&2; exit 1", "cat >/dev/null; echo last words >&2; exit 1",
          "echo last words >&2; exit 0", "echo last words >&2; exec sleep 1000 <&-"}) {
        useStandIn(script);
        const QString error = writeVideo(scene, settings, path).value_or("");
        EXPECT_TRUE(error.endsWith("last words") && !error.contains("first")) << script;
    }
    qputenv("PATH", QFile::encodeName(folder.path()));
    EXPECT_TRUE(writeVideo(scene, settings, path).value_or("").contains("Paket"));
    expectOlderFileAlone();
}

TEST_F(Video, AStopEndsAnEncoderThatHangs)
{
    const QString idFile = standIns.filePath("id");
    // exec keeps the process id, so the number in the file is that of the sleeping process, which
    // doesn't read its input.
    useStandIn("echo $$ > " + QFile::encodeName(idFile) + "; exec sleep 1000");
    // The callback asks for the stop by returning false, and only once the id is in the file, so
    // the encoder is running by then. A stop is no error, so no text comes back.
    EXPECT_FALSE(writeVideo(scene, settings, path, [&](float) { return contentOf(idFile).isEmpty(); }));
    // An ended child keeps its entry in /proc until its parent has waited for it, so this shows
    // both.
    EXPECT_FALSE(QFileInfo::exists("/proc/" + contentOf(idFile).trimmed()));
    expectOlderFileAlone();
}

} // namespace
