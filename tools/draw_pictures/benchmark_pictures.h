#pragma once

#include <QImage>

QImage benchmarkScenes(); // five squares side by side, each made for the operators that work on it
QImage speedometer();     // without its needle
QImage star(int percent); // so much of it is golden
