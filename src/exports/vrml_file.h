#pragma once

#include "exports/export_job.h"
#include "exports/export_settings.h"

// Makes a dated folder in `parent`: the relief as "vrml.wrl", whose path `model` receives, and the picture that
// covers it as "texture.jpg".
ExportError writeVrml(const PictureWithDepth& scene, const ReliefSettings& settings, const QString& parent,
                      const ExportProgress& progress = {}, QString* model = nullptr);
