#pragma once

// Rates the machine by the program's own operators. Five chains of them play on a small picture, ten seconds each,
// and a sixth goes on without being rated. Times are milliseconds since the start; the caller has the clock.

#include "core/control_rows.h"

#include <QImage>

class Benchmark
{
public:
    static constexpr int side = 512; // of the picture
    static constexpr int phaseCount = 5, phaseLength = 10'000;
    static constexpr int noPhase = -1, tail = phaseCount;
    static int phaseAt(double time); // the borders belong to none

    struct Call
    {
        const char* kernel;
        Rows controls; // without blend mode and shapes
    };
    static std::vector<Call> callsAt(double time);

    float runFrame(double time); // counts it; returns how long its operators took
    QImage picture() const;      // of the last frame

    void count(double time, float milliseconds);
    bool hasFrames(int phase) const { return m_Phases[size_t(phase)].frames > 0; }
    float score(int phase) const; // megapixels a second
    float total() const;
    static float stars(float total); // 1 to 5, in quarters

private:
    void takeScene();
    void moveOn(int phase, double time, float milliseconds);

    struct Phase
    {
        float frames = 0, milliseconds = 0;
    };
    std::array<Phase, phaseCount> m_Phases;

    const QImage m_Scenes =
        QImage(":/images/Benchmark1.png").convertToFormat(QImage::Format_RGB888); // side by side
    float m_fOffset = 0, m_fTargetOffset = 0;                                     // in them
    std::vector<uint16_t> m_Picture = std::vector<uint16_t>(side * side * 3);
};
