#pragma once

// How the sequence player plays, and where it stands.

#include <QString>

class QSettings;

enum PlayMode { ePM_PINGPONG, ePM_FORWARD, ePM_BACKWARD, ePM_NONE };
QString playModeName(int mode);
PlayMode playModeFromName(const QString& name);

struct SSequenceSettings
{
    PlayMode ePlayMode = ePM_PINGPONG;
    bool bImageBlend = true;      // photos fade into one another
    float fSpeed = 0;             // photos a second
    float fDir = 1;               // 1 forward, -1 backward, 0 neither
    float fSequencePosRel = 0;    // 0 the first photo .. 1 the last
    float fWeightBlendRel = 0.75; // how strongly the weights show, 0..1

    // These follow from the number of photos and are not stored.
    float fSpeedMin = 0.2f, fSpeedMax = 500, fSpeedDefault = 0;

    void updateSpeedRange(int photos);
    float speedFromRelative(float position) const;
    float relativeSpeed(float speed) const;

    void setPlayMode(PlayMode mode);
    bool isDefault() const;
    void resetControls(); // the position stays
    void advance(float milliseconds, int photos);

    void save(QSettings& project) const;
    static SSequenceSettings load(const QSettings& project); // what is missing or damaged has its default

    bool operator==(const SSequenceSettings&) const = default;
};

// The two neighbours that are seen at a position.
struct SSequencePosition
{
    int imageA = 0, imageB = 0;
    float blend = 0; // the share of B

    static SSequencePosition at(float position, int photos); // no pair with fewer than two photos
    bool isPair() const { return imageA < imageB; }
    int nearerImage() const { return blend < 0.5f ? imageA : imageB; }

    bool operator==(const SSequencePosition&) const = default;
};
