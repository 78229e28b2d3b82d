/*
 * Runs an export's work and turns what it throws into a text for the user, or into no error after
 * a stop. goOn throws Stopped when the callback answers false and runExport swallows it, so the
 * unwinding between the two is what cleans up, for instance a NewFolder that was not kept.
 */
#include "exports/export_job.h"

#include "model/files/undo_folders.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <QCoreApplication>
#include <QDir>
#include <string_view>
#include <system_error>

namespace {
struct Stopped
{
};
} // namespace

ExportFailure writeFailure(const QString& path)
{
    return {QCoreApplication::translate("Exports", "„%1“ kann nicht geschrieben werden. Der Datenträger ist voll "
                                                   "oder der Ordner ist geschützt.")
                .arg(path)};
}

void goOn(const ExportProgress& progress, float done)
{
    if (progress && !progress(done))
        throw Stopped();
}

ExportError runExport(const std::function<void()>& work, const QString& shortMemory)
{
    try {
        work();
    } catch (const Stopped&) {
    } catch (const ExportFailure& failure) {
        return failure.text;
    } catch (const std::bad_alloc&) {
        return shortMemory;
    } catch (const std::system_error&) { // no room for another thread
        return shortMemory;
    }
    return {};
}

const PictureFormat& jpegFormat()
{
    return *std::ranges::find(pictureFormats(), std::string_view("jpg"), &PictureFormat::extension);
}

NewFolder::NewFolder(const QString& parent, const QString& name) : m_Path(freePath(QDir(parent).filePath(name), {}))
{
    // mkdir fails too if the name was taken after freePath chose it, so the destructor can't
    // remove a folder that existed before.
    if (!QDir().mkdir(m_Path))
        throw writeFailure(m_Path);
}

NewFolder::~NewFolder()
{
    if (!m_bKept)
        removeDir(m_Path);
}
