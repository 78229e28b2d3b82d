#pragma once

// What the user chooses for an animation and for a model.

#include <QString>

struct AnimationSettings
{
    enum Movement { LeftRight = 1, UpDown = 2, Depth = 4, Shadow = 8 }; // the last one only of the light
    enum Rotation {
        AxisX = 1,
        AxisY = 2,
        AxisZ = 4,
        Perspective = 8,
        AnyRotation = AxisX | AxisY | AxisZ | Perspective,
        // What turns, if anything does
        Surface = 0x10,
        Block = 0x20,
        Mirrored = 0x40,
        Lit = 0x80
    };
    enum Anaglyph { NoAnaglyph, RedCyan, RedBlue, RedGreen };

    bool keepMetadata = false; // of the master photo, in the frames of a web page
    int frameCount = 100;
    int quality = 80; // 1..100
    int width = 800;  // less than 1: that of the picture, as far as it fits a screen
    int camera = 0, light = 0;
    int rotation = AxisY | Surface | Lit;
    int anaglyph = NoAnaglyph;
    QString author = {}, title = {};

    bool operator==(const AnimationSettings&) const = default;
};

// Lengths in centimetres.
struct ReliefSettings
{
    enum Type { Surface, Shell, Solid };

    float quality = 0.25f; // the mesh has its square in millions of points
    float width = 10;
    float height = 4; // of the relief
    int type = Shell;
    bool protectsEdges = true; // the relief sinks to height 0 at the border
    float wall = 0.2f;

    bool operator==(const ReliefSettings&) const = default;
};
