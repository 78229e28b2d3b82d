#pragma once

// What all exports have in common. Each either ends whole or leaves nothing behind.

#include "model/files/image_writer.h"

#include <functional>
#include <optional>

// Neither of the two is changed. The depth map covers the same scene in any size; its second channel is the height
// towards the viewer.
struct PictureWithDepth
{
    PictureView picture, depthMap;
    PictureOrigin origin = {};
};

using ExportProgress = std::function<bool(float done)>; // 0..1; false stops the export
using ExportError = std::optional<QString>;             // for the user to read; a stop is no error

// --- Inside an export ---

struct ExportFailure // is thrown
{
    QString text;
};
ExportFailure writeFailure(const QString& path);

void goOn(const ExportProgress& progress, float done); // reports; after a stop it doesn't return

// What the work throws becomes the error. `shortMemory`: the text for std::bad_alloc.
ExportError runExport(const std::function<void()>& work, const QString& shortMemory);

const PictureFormat& jpegFormat();

// A folder that did not exist before. It goes again with all that is in it, unless it is kept.
class NewFolder
{
public:
    NewFolder(const QString& parent, const QString& name); // a number follows a name that is taken
    ~NewFolder();
    NewFolder(const NewFolder&) = delete;
    NewFolder& operator=(const NewFolder&) = delete;

    QString pathOf(const QString& name) const { return m_Path + '/' + name; }
    void keep() { m_bKept = true; }

private:
    const QString m_Path;
    bool m_bKept = false;
};
