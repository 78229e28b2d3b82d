/*
 * Asks for the file and the format of a picture, starting with the folder and format used last.
 * The folder is taken up again only if it belonged to the same photos. After the dialog, the typed
 * extension and the selected filter are brought into agreement, and only then are folder, photos
 * and format remembered for the next time. A cancelled dialog changes none of them.
 */
#include "mainwindow/output/save_dialog.h"

#include "core/ini_file.h"
#include "mainwindow/dialog_folder.h"
#include "model/files/image_writer.h"
#include "model/series/exposure_series.h"
#include "ui/options/program_options.h"
#include "ui/user_paths.h"
#include "ui/windows/file_dialog.h"

#include <algorithm>
#include <QDir>

static constexpr char folderKey[] = "lastResultPath", formatKey[] = "lastFormat";
static constexpr char photosKey[] = "lastResultPhotos"; // whose result was saved there

std::optional<PictureFile> choosePictureFile(QWidget* parent, const QString& title, const QString& name,
                                             size_t formats)
{
    const QString remembered = userDataPath() + "lastsaveformat.ini";
    const QString lastFilter = QSettings(remembered, QSettings::IniFormat).value(formatKey).toString();
    QStringList filters;
    qsizetype last = 0;
    for (size_t i = 0; i < formats; ++i) {
        // Compares the stored filter, not the shown one. If the last format is missing among the
        // offered ones, as can happen with the short list for depth maps, the first is
        // preselected.
        if (pictureFormats()[i].filter == lastFilter)
            last = qsizetype(i);
        filters << pictureFormats()[i].shownFilter();
    }
    const QString photos = folderOfPhotos();
    // For other photos this stays empty, so the folder of an earlier series is not proposed for
    // them.
    const QString before = lastDialogPath(photosKey) == photos ? lastDialogPath(folderKey) : QString();
    FileDialog dialog(parent, title, savingFolder(before, programOptions().getResultFolder(), folderKey));
    dialog.setNameFilters(filters);
    // A filter that is not in the list gives -1, which becomes 0, the first format.
    const auto formatOf = [&](const QString& filter) -> const PictureFormat& {
        return pictureFormats()[size_t(std::max(0, int(filters.indexOf(filter))))];
    };
    const auto useFilter = [&](const QString& filter) { dialog.setDefaultSuffix(formatOf(filter).extension); };
    QObject::connect(&dialog, &QFileDialog::filterSelected, &dialog, useFilter);
    dialog.selectNameFilter(filters[last]);
    // The first filter is set by code, so its suffix is set here by hand. This has to precede the
    // search for a free name, which uses the suffix.
    useFilter(dialog.selectedNameFilter());
    // A single photo would otherwise suggest its own file.
    const QFileInfo free(freePath(dialog.directory().filePath(name), dialog.defaultSuffix()));
    // Without the extension, so that a filter chosen later can add its own.
    dialog.selectFile(free.completeBaseName());
    QString path = dialog.savePath();
    if (path.isEmpty())
        return {};

    // The extension that the user has typed counts more than the filter, unless both name the same kind of file.
    const PictureFormat* format = &formatOf(dialog.selectedNameFilter());
    const QString typed = QFileInfo(path).suffix().toLower();
    const auto known = std::find_if(pictureFormats().begin(), pictureFormats().begin() + long(formats),
                                    [&](const PictureFormat& each) { return typed == each.extension; });
    // An unknown extension, or one of a format that is not offered, gets that of the filter
    // through freePath. A known one of another library replaces the filter's format. With the same
    // library the filter's format stays, and so does the path as typed.
    if (known == pictureFormats().begin() + long(formats))
        path = freePath(path, format->extension);
    else if (known->library != format->library)
        format = &*known;
    setLastDialogPath(path, folderKey, true);
    // Stored together with the folder above; the next call compares it to decide whether that
    // folder still applies.
    setLastDialogPath(photos, photosKey, false);
    changeSettingsFile(remembered, [&](QSettings& file) { file.setValue(formatKey, format->filter); });
    // Holds a reference into pictureFormats(), not a copy of the format.
    return PictureFile{path, *format};
}
