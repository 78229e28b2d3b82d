#pragma once

#include "exports/export_job.h"
#include "exports/export_settings.h"

// Makes a dated folder in `parent`: "Web.html", whose path `page` receives, and the frames that it plays in
// "ImageSequence".
ExportError writeWebPage(const PictureWithDepth& scene, const AnimationSettings& settings, const QString& parent,
                         const ExportProgress& progress = {}, QString* page = nullptr);
