#pragma once

// The animation as H.264 in a ".mov" file. The program ffmpeg encodes it.

#include "exports/export_job.h"
#include "exports/export_settings.h"

ExportError missingVideoEncoder(); // says what to install

// An older file of that name survives until the new one is whole.
ExportError writeVideo(const PictureWithDepth& scene, const AnimationSettings& settings, const QString& path,
                       const ExportProgress& progress = {});
