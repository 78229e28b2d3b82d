/*
 * Holds the rules of playing a sequence: speed, direction, the position in the film and how all
 * this is kept in a project. The position runs from 0 to 1 over the whole film, whatever the
 * number of photos, and SSequencePosition::at turns it into two neighbours and a blend. Speeds are
 * photos per second, within a range that updateSpeedRange derives from the number of photos. That
 * range is not saved, so it has to be set again after load.
 */
#include "views/players/sequence_settings.h"

#include "core/colour.h"
#include "core/float_math.h"
#include "ui/settings_file.h"

#include <algorithm>
#include <cmath>
#include <QSettings>

static constexpr const char* modeNames[] = {"ePM_PINGPONG", "ePM_FORWARD", "ePM_BACKWARD", "ePM_NONE"};

QString playModeName(int mode)
{
    // The names are indexed by mode and must stay in the order of the enum. A value out of range
    // gets the last name.
    return modeNames[mode >= 0 && mode < ePM_NONE ? mode : ePM_NONE];
}

PlayMode playModeFromName(const QString& name)
{
    for (const PlayMode mode : {ePM_PINGPONG, ePM_FORWARD, ePM_BACKWARD})
        if (name == modeNames[mode])
            return mode;
    return ePM_NONE;
}

// --- Speed: by default a pass takes two and a half seconds ---

void SSequenceSettings::updateSpeedRange(int photos)
{
    if (photos <= 1) {
        *this = {};
        return;
    }
    const float usual = float(photos) / 2.5f;
    // Two photos have a usual speed of 0.8 and a range of 0.2 to 5; fifty have 20 and a range of 1
    // to 100.
    fSpeedMin = std::clamp(usual * 0.2f, 0.2f, 1.0f);
    fSpeedMax = std::clamp(usual * 5, 5.0f, 500.0f);
    fSpeedDefault = std::clamp(usual, fSpeedMin, fSpeedMax);
    // A speed below 0.2, the lowest minimum there is, counts as not set and becomes the default.
    // Another speed is kept as far as the new range allows.
    fSpeed = std::clamp(fSpeed < 0.2f ? fSpeedDefault : fSpeed, fSpeedMin, fSpeedMax);
}

float SSequenceSettings::speedFromRelative(float position) const
{
    return MP_clampf(mix(fSpeedMin, fSpeedMax, position), fSpeedMin, fSpeedMax);
}

float SSequenceSettings::relativeSpeed(float speed) const
{
    return fSpeedMax > fSpeedMin ? clamp01((speed - fSpeedMin) / (fSpeedMax - fSpeedMin)) : 0;
}

// --- Playing ---

void SSequenceSettings::setPlayMode(PlayMode mode)
{
    ePlayMode = mode;
    // Ping-pong keeps a backward direction that is already under way.
    const bool isBackward = mode == ePM_BACKWARD || (mode == ePM_PINGPONG && fDir < 0);
    fDir = mode == ePM_NONE ? 0 : isBackward ? -1 : 1;
}

bool SSequenceSettings::isDefault() const
{
    const SSequenceSettings usual;
    // The tolerance of one percent of the range absorbs the rounding between slider and speed. The
    // position does not count as a control.
    return ePlayMode == usual.ePlayMode && bImageBlend == usual.bImageBlend &&
           std::abs(fSpeed - fSpeedDefault) <= 0.01f * (fSpeedMax - fSpeedMin) &&
           std::abs(fWeightBlendRel - usual.fWeightBlendRel) <= 0.01f;
}

void SSequenceSettings::resetControls()
{
    const SSequenceSettings usual;
    setPlayMode(usual.ePlayMode);
    bImageBlend = usual.bImageBlend;
    fSpeed = fSpeedDefault;
    fWeightBlendRel = usual.fWeightBlendRel;
}

void SSequenceSettings::advance(float milliseconds, int photos)
{
    // At speed 2, 50 milliseconds are a tenth of a photo, which is 0.02 of a film of five. photos
    // must not be 0.
    float position = fSequencePosRel + fDir * fSpeed * milliseconds / 1000 / float(photos);
    if (position < 0 || position > 1) {
        // Ping-pong turns round at the end, where the clamp below holds it; the other modes start
        // again from the opposite end.
        if (ePlayMode == ePM_PINGPONG)
            fDir = position < 0 ? 1 : -1;
        else
            position = position < 0 ? 1 : 0;
    }
    fSequencePosRel = clamp01(position);
}

SSequencePosition SSequencePosition::at(float position, int photos)
{
    if (photos < 2)
        return {};
    constexpr int stepsAPair = 255;
    // Five photos have 4 * 255 + 1 = 1021 steps. Position 0.3 is step 306, so photo 1 blends into
    // photo 2 by 51 / 256. The extra step lets the last photo be reached just before position 1.
    const int last = photos - 1, step = int(clamp01(position) * float(last * stepsAPair + 1));
    const int first = step / stepsAPair;
    // At the end there is no next photo, so the last pair is returned fully blended.
    if (first >= last)
        return {last - 1, last, 1};
    return {first, first + 1, float(step % stepsAPair) / 256};
}

// --- In a project ---

static QString key(const char* name)
{
    return QStringLiteral("SequencePlayer/") + name;
}

static constexpr struct
{
    const char* name;
    // save and load both walk this list, so a number added here is stored and read back.
    float SSequenceSettings::*value;
} storedNumbers[] = {{"fSpeed", &SSequenceSettings::fSpeed},
                     {"fDir", &SSequenceSettings::fDir},
                     {"fSequencePosRel", &SSequenceSettings::fSequencePosRel},
                     {"fWeightBlendRel", &SSequenceSettings::fWeightBlendRel}};

void SSequenceSettings::save(QSettings& project) const
{
    project.setValue(key("ePlayMode"), playModeName(ePlayMode));
    project.setValue(key("bImageBlend"), bImageBlend);
    // Nine significant digits bring a float back exactly.
    for (const auto& [name, value] : storedNumbers)
        project.setValue(key(name), QString::number(this->*value, 'g', 9));
}

SSequenceSettings SSequenceSettings::load(const QSettings& project)
{
    SSequenceSettings settings;
    settings.ePlayMode =
        playModeFromName(project.value(key("ePlayMode"), playModeName(settings.ePlayMode)).toString());
    settings.bImageBlend = project.value(key("bImageBlend"), settings.bImageBlend).toBool();
    // A number that is missing or cannot be read keeps its default. The speed is not limited here;
    // updateSpeedRange does that.
    for (const auto& [name, value] : storedNumbers)
        settings.*value = floatIn(project.value(key(name))).value_or(settings.*value);
    settings.fDir = MP_signf(settings.fDir);
    settings.fSequencePosRel = clamp01(settings.fSequencePosRel);
    settings.fWeightBlendRel = clamp01(settings.fWeightBlendRel);
    return settings;
}
