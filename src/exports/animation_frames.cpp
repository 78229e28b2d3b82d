/*
 * Computes the frames of a looping animation from a picture and its depth map. The constructor
 * prepares a still once: scaled, in sRGB, and grey where the glasses need it. For each frame
 * render() copies that still into a second buffer, where light, camera and rotation or stereo
 * change it in turn through apply(). Effects therefore don't pile up from frame to frame, but the
 * next call overwrites the buffer that holds the last result. A failing operator ends the call
 * with an exception.
 */
#include "exports/animation_frames.h"

#include "core/pictures/resampling.h"
#include "core/row_bands.h"
#include "core/settings.h"
#include "model/files/colour_profile.h"
#include "model/photo/operator_calls.h"

#include <cmath>
#include <numbers>
#include <QCoreApplication>

using Settings = AnimationSettings;

QSize frameSize(const PictureView& picture, int width)
{
    // Without a chosen width the picture is fitted into 1280 x 1024 and never enlarged: 4000 x
    // 3000 gets the scale 0.32 and becomes 1280 x 960. A chosen width may enlarge.
    const double scale = width >= 1 ? double(width) / picture.width
                                    : std::min({1.0, 1280.0 / picture.width, 1024.0 / picture.height});
    // A very flat picture would lose its height: 5000 x 1 is scaled to 1280 x 0.256, which rounds
    // to 0 and is raised to 1.
    return (QSizeF(picture.width, picture.height) * scale).toSize().expandedTo({1, 1});
}

QString shortMemoryForAnimation()
{
    return QCoreApplication::translate("Exports", "Zu wenig Speicher für die Animation verfügbar.");
}

static void check(int result)
{
    if (result == MP_OUTOFMEMORY)
        throw std::bad_alloc();
    if (result != MP_SUCCESS)
        throw ExportFailure{
            QCoreApplication::translate("Exports", "Die Animation kann nicht berechnet werden (Fehler %1).")
                .arg(result)};
}

static void makeGrey(const Scratch<uint16_t>& pixels)
{
    // The weights add up to 1000, so white stays 65535, and the sum of at most 65535000 fits an
    // int. It is complete before the three channels are overwritten.
    for (size_t i = 0; i < pixels.size(); i += 3)
        std::fill_n(&pixels[i], 3, uint16_t((299 * pixels[i] + 587 * pixels[i + 1] + 114 * pixels[i + 2]) / 1000));
}

// A control that rests in the middle unless its movement is chosen.
static float swing(bool isChosen, float deflection, float middle = 0.5f)
{
    return isChosen ? middle + deflection : middle;
}

// Members are initialised in the order of their declaration, so m_Still must be declared before
// m_Pixels, and that before m_Frame.
AnimationFrames::AnimationFrames(const PictureWithDepth& scene, const Settings& settings, QSize size)
    : m_Settings(settings), m_DepthMap(scene.depthMap), m_fScale(float(size.width()) / float(scene.picture.width)),
      m_Still(size_t(size.width()) * size.height() * 3),
      m_Pixels(m_Still.size()), m_Frame{m_Pixels.data(), size.width(), size.height()}
{
    const PictureView& picture = scene.picture;
    check(resizePicture(picture.width, picture.height, picture.pixels, m_Frame.width, m_Frame.height,
                        m_Still.data()));
    const ToSrgb toSrgb(scene.origin);
    forEachRow(m_Frame.width, m_Frame.height,
               [&](int y) { toSrgb.convert(&m_Still[size_t(y) * m_Frame.width * 3], m_Frame.width); });
    if (isGrey())
        makeGrey(m_Still);
}

// Through such glasses each eye sees one channel, so a coloured thing would be bright for one and dark for the
// other.
bool AnimationFrames::isGrey() const
{
    return m_Settings.anaglyph == Settings::RedBlue || m_Settings.anaglyph == Settings::RedGreen;
}

PictureView AnimationFrames::render(int frame)
{
    const ScopedSetting running(MP_UI_GetAbort, MP_UI_SetAbort, 0); // whatever was cancelled before
    // Frame frameCount would equal frame 0, so the loop closes without showing a picture twice.
    // With 24 frames, frame 6 is a quarter of the way: sine 1, cosine 0.
    const double phase = 2 * std::numbers::pi * frame / m_Settings.frameCount;
    const float sine = float(std::sin(phase)), cosine = float(std::cos(phase));

    std::copy_n(m_Still.data(), m_Still.size(), m_Pixels.data());
    // Each step works on what the one before left in m_Frame, while the depth map stays the same.
    if (m_Settings.light)
        moveLight(sine, cosine);
    if (m_Settings.camera)
        moveCamera(sine, cosine);
    if (m_Settings.rotation & Settings::AnyRotation)
        rotate(sine, cosine); // once for each eye, if need be
    else if (m_Settings.anaglyph)
        apply("MP_calcPixel3dstereo", {{0.5f}, {0.5f}, {0}, {0}, fullOpacity});
    if (isGrey()) {
        // Red is channel 0 and stays; green goes for red-blue glasses, blue for red-green ones.
        // This comes last, so that no operator can fill the channel again.
        const size_t unused = m_Settings.anaglyph == Settings::RedBlue ? 1 : 2;
        for (size_t i = unused; i < m_Pixels.size(); i += 3)
            m_Pixels[i] = 0;
    }
    return m_Frame;
}

void AnimationFrames::moveLight(float sine, float cosine)
{
    const int chosen = m_Settings.light;
    const std::vector<float> radius{0.7f}, gloss{0.2f}, white{0, 0, 1, 1, 1};
    const std::vector<float> depth{swing(chosen & Settings::Depth, 0.3f * sine, 0.3f)};
    // Sine and cosine are a quarter of the loop apart: with both directions chosen the light
    // circles the middle, between 0.15 and 0.85, instead of moving along a diagonal.
    const std::vector<float> position{swing(chosen & Settings::LeftRight, 0.35f * sine),
                                      swing(chosen & Settings::UpDown, 0.35f * cosine)};
    const std::vector<float> precision{0}, shadow{0.5f}, shadowDepth{0.5f};
    if (chosen & Settings::Shadow)
        apply("MP_calcPixel3draytrace",
              {radius, depth, gloss, precision, shadow, shadowDepth, position, white, fullOpacity});
    else
        apply("MP_calcPixel3dlight", {radius, depth, gloss, position, white, fullOpacity});
}

void AnimationFrames::moveCamera(float sine, float cosine)
{
    const int chosen = m_Settings.camera;
    // The moving value runs from 0.2 to 0.8 and begins at 0.8, where it also rests when not
    // chosen.
    const std::vector<float> focalLength{chosen & Settings::Depth ? 0.5f + 0.3f * cosine : 0.8f}, focus{1};
    const std::vector<float> pivot{swing(chosen & Settings::LeftRight, 0.5f * sine),
                                   swing(chosen & Settings::UpDown, 0.5f * cosine)};
    apply("MP_calcPixel3dfocallength", {focalLength, focus, pivot, fullOpacity});
}

void AnimationFrames::rotate(float sine, float cosine)
{
    // Added to the middle of 0.5, this gives 0.44 to 0.56, or 21.6 degrees to either side.
    constexpr float turn = 0.06f; // as a part of the full circle
    const int chosen = m_Settings.rotation;
    // The near things at the edge need room: most where they come closest, or where the corners turn outwards.
    const float zoom = chosen & (Settings::AxisZ | Settings::Perspective | Settings::Mirrored) ? 0.35f : 0.45f;
    // Mirrored wins when Block is set as well.
    const float body = chosen & Settings::Mirrored ? 1 : chosen & Settings::Block ? 0.5f : 0;
    apply("MP_calcPixel3drotation", {{swing(chosen & Settings::AxisX, turn * cosine)},
                                     {swing(chosen & Settings::AxisY, turn * sine)},
                                     {swing(chosen & Settings::AxisZ, turn * sine)},
                                     {swing(chosen & Settings::Perspective, 0.3f * sine)},
                                     {zoom},
                                     {m_Settings.anaglyph ? 1.0f : 0.0f},
                                     {body},
                                     {chosen & Settings::Lit ? 1.0f : 0.0f},
                                     fullOpacity});
}

void AnimationFrames::apply(const char* name, const Rows& rows)
{
    MP_Params params = operatorParams(m_fScale);
    // The depth map keeps its own size, which may differ from the frame's, so its width and height
    // go along.
    params.depthmap = m_DepthMap.pixels;
    params.depthmapwidth = m_DepthMap.width;
    params.depthmapheight = m_DepthMap.height;
    setRows(params, rows);
    check(applyOperator(name, m_Frame, params));
}
