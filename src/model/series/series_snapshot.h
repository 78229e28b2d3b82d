#pragma once

// Everything on which the result of a series depends. A calculation is left out when nothing of it has changed.

#include <array>
#include <QString>
#include <vector>

class CExposure;
class CExposureSeries;

// The controls of the fusion operator, one a row; its slider's position stands first.
using FusionParameters = std::array<std::array<float, 256>, 10>;

class SCalcSnapshot
{
public:
    void store(const CExposureSeries& series);
    bool matches(const CExposureSeries& series) const; // never when there are photos and nothing was stored
    void clear() { *this = {}; }
    bool operator==(const SCalcSnapshot&) const = default;

private:
    struct Photo
    {
        const CExposure* exposure;
        float avgLuminance, globalWeight, exposureValue;
        bool active, master, synthetic;
        bool operator==(const Photo&) const = default;
    };
    static std::vector<Photo> photosOf(const CExposureSeries& series);

    std::vector<Photo> m_Photos;
    QString m_sKernel;
    FusionParameters m_Parameters{};
};
