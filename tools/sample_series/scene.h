#pragma once

#include <cstdint>
#include <vector>

// A scene whose sharp picture and depth are known, and the photos a camera would take of it: a fossil in slate,
// photographed from above with the focus moving from the highest point to the lowest. It serves as the sample that
// the program opens first, and as the known answer for tests and benchmarks.

struct Picture
{
    int width = 0, height = 0;
    std::vector<uint16_t> pixels; // red, green, blue
};

struct Scene
{
    Picture sharp;
    std::vector<float> depth; // 0 for the lowest point of the scene to 1 for the highest
};

// How a camera has moved: the picture's centre shows the point that lies (x, y) from the scene's centre,
// `zoom` times the usual extent fits into the picture, and the camera is turned clockwise by `degrees`.
struct Move
{
    double zoom = 1, x = 0, y = 0, degrees = 0;
    Move inverse() const;
};

struct SeriesOptions
{
    int width = 2048, height = 1536, photos = 10;
    double drift =
        1; // from photo to photo: 1 for a zoom of 0.12 % and a shift of (0.7, -0.5) pixels at 2048 pixels
    double noise = 1; // standard deviation in levels of an 8-bit photo

    int master() const { return photos / 2; } // the photo that shows the scene without drift
    Move move(int photo) const;
};

struct Series
{
    Scene scene;
    std::vector<Picture> photos;
};

Scene makeScene(int width, int height);
Series makeSeries(const SeriesOptions& options = {});

// The middle of a picture as the moved camera sees it, interpolated between pixels. What lies beyond the picture
// repeats its edge.
Picture seen(const Picture& picture, int width, int height, const Move& move);

// Closeness of two pictures of one size: peak signal to noise ratio in decibels, without a border of `inset`
// pixels.
double closeness(const Picture& a, const Picture& b, int inset = 0);
