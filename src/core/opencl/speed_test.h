#pragma once

// Finds out which operators are faster on the processor than on the graphics card, and keeps the answers in a file
// for the next 19 starts.

#include <QString>

namespace opencl {
class Device;
}

bool readKernelIni(const QString& path); // takes the flags and counts the start; false: a measurement is due
void measureKernelSpeeds(const opencl::Device& card);
void writeKernelIni(const QString& path);

// A card that hangs costs half a minute, so it isn't tried at the next 19 starts either.
void giveUpCard(const QString& path);
bool isCardGivenUp(const QString& path); // counts the start

void calcPixelPerKernelPack();
