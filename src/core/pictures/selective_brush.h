#pragma once

// A round brush for masks that stops at the edges of the picture under it. A mask has one value a pixel: 0 keeps an
// effect out, 65535 lets it act fully. A stroke lies in a square window around the click, whatever the picture's
// size.

#include "core/scratch.h"

#include <cstdint>

class SelectiveBrush
{
public:
    static constexpr int side = 1024, middle = side / 2; // of the window

    enum Mode {
        Rays = 1, // shines outwards; edges cast shadows
        Flood = 2 // runs around obstacles, but crosses no edge
    };
    struct Settings // each 0..1
    {
        float size, opacity, edgeSensitivity, softness;
    };

    SelectiveBrush(); // throws std::bad_alloc

    // Around the pixel x, y. Another mode only softens the last stroke. Returns an MP_RESULT.
    int calcStroke(int mode, int x, int y, int width, int height, const uint16_t* picture, Settings settings);
    const uint16_t* stroke() const { return m_Stroke.data(); }

    // Where the stroke is strongest, the mask goes nearly half the way to full, or to nothing.
    void addStroke(int x, int y, int width, int height, uint16_t* mask) const;
    void subtractStroke(int x, int y, int width, int height, uint16_t* mask) const;

private:
    void copyWindow(int reach, int x, int y, int width, int height, const uint16_t* picture);
    void findEdges(int radius);
    void flood(int radius, float opacity, int threshold);
    void shine(int radius, float opacity, int threshold, float sensitivity);
    void applyStroke(int goal, int x, int y, int width, int height, uint16_t* mask) const;

    Scratch<uint16_t> m_Stroke, m_Window, m_Edges;
    Scratch<uint8_t> m_Reached;
    Scratch<int> m_Frontier;
    Scratch<uint16_t> m_Drain; // what an edge takes from a ray, by how far it exceeds the threshold
    float m_fDrainSensitivity = -1;
};
