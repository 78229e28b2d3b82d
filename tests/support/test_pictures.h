#pragma once

// Small pictures for tests of what changes pictures, a call of an operator in one line, and a sheet to look at.

#include "core/control_rows.h"
#include "sample_series/scene.h"

#include <string>
#include <vector>

// A photo of what spoils filters, as 8-bit files give it: an even sky with a sun, a building with hard edges, a
// fringe of purple along its roof, meadow, dark windows, strong colours and a grey scale. Noise in levels of an
// 8-bit photo.
Picture testPhoto(int width = 320, int height = 240, double noise = 5);

Picture uniformPicture(int width, int height, uint16_t red, uint16_t green, uint16_t blue);
Picture randomPicture(int width, int height, uint32_t seed = 1); // every value of its own

// The depth map of a scene: the ground comes nearer towards the bottom and a little to the right, and a few discs
// stand out from it. Heights in the green channel, slopes in the others.
Picture testDepthMap(int width = 320, int height = 240);

// A record with these values in its rows and the program's usual settings for the rest.
MP_Params operatorParams(const Rows& rows, const Picture* depthMap = nullptr);

// Runs MP_calcPixel<name> as the program does. `result` receives its answer.
Picture runOperator(const std::string& name, const Picture& picture, const Rows& rows, int* result = nullptr,
                    const Picture* depthMap = nullptr);
int runOperatorInto(const std::string& name, const Picture& picture, Picture& changed, const Rows& rows,
                    const Picture* depthMap = nullptr);
int runOperatorInPlace(const std::string& name, Picture& picture, const Rows& rows,
                       const Picture* depthMap = nullptr);

int largestDifference(const Picture& a, const Picture& b); // of two channel values; -1: not of one size

// All pictures side by side with their captions, as a PNG file in the folder sheets/ of the working directory (that
// of a test program lies in the build directory).
struct SheetEntry
{
    std::string caption;
    Picture picture;
};
void savePictureSheet(const std::string& name, const std::vector<SheetEntry>& entries, int columns = 4);
