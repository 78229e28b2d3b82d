/*
 * Adapts Qt's own file dialog to choose files or folders and to ask for a name to save under. A
 * proxy model hides the data folders of projects and formats sizes and dates, and the sidebar
 * offers mounted drives for as long as the dialog lives. SilentPlaces takes folders on drives that
 * don't answer out of Qt's stored settings, and putBack() returns those of the sidebar. The static
 * functions each run one dialog and give an empty result when it is cancelled; for saving,
 * accept() checks the name before the dialog may close.
 */
#include "ui/windows/file_dialog.h"

#include "ui/program_state.h"
#include "ui/system_reason.h"
#include "ui/user_paths.h"
#include "ui/windows/message_box.h"

#include <algorithm>
#include <memory>
#include <mntent.h>
#include <QCoreApplication>
#include <QDialogButtonBox>
#include <QFileSystemModel>
#include <QHeaderView>
#include <QLineEdit>
#include <QListView>
#include <QPushButton>
#include <QSettings>
#include <QSortFilterProxyModel>
#include <QTreeView>

namespace {

bool isProjectData(const QString& folderName)
{
    // Goes by the name alone: "trip.lumetradata" and "trip.lumetradata.saving-1" match,
    // "trip.lumetradata.old" doesn't.
    return folderName.endsWith(dataFolderEnding) || folderName.contains(QString(dataFolderEnding) + ".saving-");
}

// The data of a project beside the photos is nothing to look into. And Qt writes sizes and dates in the system's
// language.
class ShownFiles : public QSortFilterProxyModel
{
public:
    using QSortFilterProxyModel::QSortFilterProxyModel;
    bool filterAcceptsRow(int row, const QModelIndex& parent) const override
    {
        return !isProjectData(sourceModel()->index(row, 0, parent).data().toString());
    }
    void sort(int column, Qt::SortOrder order) override // sizes by their bytes, not by their text
    {
        // The proxy itself stays unsorted and so shows the rows in the order of its source.
        sourceModel()->sort(column, order);
    }
    QVariant data(const QModelIndex& index, int role) const override
    {
        // The columns of QFileSystemModel.
        enum { Size = 1, Date = 3 };
        const QVariant usual = QSortFilterProxyModel::data(index, role);
        // An empty cell stays empty instead of getting a size of 0 bytes.
        if (role != Qt::DisplayRole || usual.toString().isEmpty())
            return usual;
        // The cast holds only while the source is the dialog's QFileSystemModel. Its functions
        // need the source's index, hence mapToSource().
        const auto& files = static_cast<const QFileSystemModel&>(*sourceModel());
        if (index.column() == Size)
            return shownLocale().formattedDataSize(files.size(mapToSource(index)));
        if (index.column() == Date)
            return shownLocale().toString(files.lastModified(mapToSource(index)), QLocale::ShortFormat);
        return usual;
    }
};

QString tr(const char* text)
{
    return QCoreApplication::translate("FileDialog", text);
}

// Tried before anything is calculated for it.
bool canBeSaved(QWidget* parent, const QString& path)
{
    QFile file(path);
    // Looks at each folder above the file, not just the nearest, and not at the file's own name.
    const bool wouldBeLost = std::ranges::any_of(QFileInfo(path).absolutePath().split('/'), isProjectData);
    // An existing file passes without being touched. Otherwise an empty file is made and removed
    // again; NewOnly fails if the name has been taken meanwhile, so no contents are lost. A
    // project's folder is ruled out first, so nothing is made in there.
    if (!wouldBeLost && (file.exists() || (file.open(QIODevice::NewOnly) && file.remove())))
        return true;
    showWarning(parent, parent->windowTitle(),
                tr("Unter diesem Namen kann hier nicht gespeichert werden:") + "\n\n" + path + "\n\n" +
                    (wouldBeLost ? tr("Dieser Ordner gehört zu einem Projekt und wird ersetzt, sobald es wieder "
                                      "gespeichert wird.")
                                 : shownReason(file.errorString())));
    return false;
}

bool mayReplace(QWidget* parent, const QString& path)
{
    return isConfirmed(parent, parent->windowTitle(),
                       tr("Die Datei %1 gibt es schon. Soll sie ersetzt werden?").arg(QFileInfo(path).fileName()));
}

QSettings memoryOfDialogs()
{
    // Qt's file dialogs keep their memory here, shared by the user's Qt programs.
    return QSettings(QSettings::UserScope, "QtProject");
}

constexpr char placesAtTheSide[] = "FileDialog/shortcuts";

} // namespace

SilentPlaces::SilentPlaces()
{
    QSettings memory = memoryOfDialogs();
    // Removes the places on silent drives from one entry and returns them. The entry is written
    // only if there were such places.
    const auto take = [&](const char* key) {
        QStringList silent, others;
        // With false, a sleeping drive isn't waited for; it counts as silent after a short moment.
        for (const QString& place : memory.value(key).toStringList())
            (isDriveSilent(QUrl(place).toLocalFile(), false) ? silent : others) << place;
        if (!silent.isEmpty())
            memory.setValue(key, others);
        return silent;
    };
    // The results of these two calls are dropped: just the places at the side are put back later.
    take("FileDialog/lastVisited");
    take("FileDialog/history");
    m_AtTheSide = take(placesAtTheSide);
}

void SilentPlaces::putBack() const
{
    QSettings memory = memoryOfDialogs();
    // The list is read anew and the places go to its end, so entries written in the meantime are
    // kept.
    if (!m_AtTheSide.isEmpty())
        memory.setValue(placesAtTheSide, memory.value(placesAtTheSide).toStringList() + m_AtTheSide);
}

FileDialog::FileDialog(QWidget* parent, const QString& title, const QString& folder, const QString& filter)
    : QFileDialog(parent, title, folder)
{
    // At once, as the program may be killed before the dialog ends.
    putBack();
    // It also has to come before the lines below, which look for Qt's widgets by name; the
    // desktop's dialog has none of them.
    setOption(DontUseNativeDialog); // the desktop's would ask about the name as typed, before it has its ending
    if (!filter.isEmpty())
        setNameFilter(filter); // not before, or the dialog would be as wide as the filter is long
    setProxyModel(new ShownFiles(this));
    findChild<QTreeView*>("treeView")->header()->setSectionResizeMode(QHeaderView::ResizeToContents);
    for (auto* const list : {findChild<QAbstractItemView*>("listView"), findChild<QAbstractItemView*>("treeView")})
        list->setDragDropMode(QAbstractItemView::NoDragDrop); // Qt would move the files on the disk
    // Connected after Qt's own slot and so runs after it, with the last word on the button.
    // Whether a name will do is decided in accept().
    connect(findChild<QLineEdit*>("fileNameEdit"), &QLineEdit::textChanged, this, [this](const QString& name) {
        if (acceptMode() == AcceptSave) // Qt just greys the button for names that it doesn't like
            findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Save)->setEnabled(!name.isEmpty());
    });
    offerPlaces();
}

// Qt would remember the places for all programs, and show drives that have gone. Within this one, it would go back
// to the folder without looking into its file.
FileDialog::~FileDialog()
{
    setDirectory(QDir::homePath());
    QList<QUrl> chosenByUser = sidebarUrls();
    // m_Places holds just what offerPlaces() added, so a place that was in the sidebar before
    // stays there.
    chosenByUser.removeIf([this](const QUrl& place) { return m_Places.contains(place); });
    setSidebarUrls(chosenByUser);
}

void FileDialog::offerPlaces()
{
    const QList<QUrl> known = sidebarUrls();
    // firstFolder({}) gives the pictures folder, or else the home folder. Places already in the
    // sidebar are passed over, and drives that don't answer soon are left out.
    for (const QString& folder : QStringList(firstFolder({})) + mountedDrives())
        if (const QUrl place = QUrl::fromLocalFile(folder); !known.contains(place) && isFolderThere(folder, false))
            m_Places << place;
    setSidebarUrls(known + m_Places);
}

QStringList mountedDrives(const char* table)
{
    // If the table can't be opened, the pointer is null: endmntent isn't called, the loop doesn't
    // begin and the list stays empty.
    const std::unique_ptr<FILE, int (*)(FILE*)> mounts(setmntent(table, "r"), endmntent);
    QStringList drives;
    while (const mntent* const mount = mounts ? getmntent(mounts.get()) : nullptr) {
        // Copied at once, as the next getmntent() overwrites the entry.
        const QString folder = QFile::decodeName(mount->mnt_dir);
        // The added slash lets "/mnt" itself match "/mnt/", while "/mntold" doesn't.
        const auto liesIn = [&](const char* parent) { return (folder + '/').startsWith(parent); };
        // Leaves out network shares and virtual file systems, whose source isn't a device file.
        const bool isDevice = QByteArrayView(mount->mnt_fsname).startsWith("/dev/");
        if (isDevice && (liesIn("/media/") || liesIn("/run/media/") || liesIn("/mnt/")))
            drives << folder;
    }
    drives.sort();
    // A folder on which two devices are mounted appears twice in the table.
    drives.removeDuplicates();
    return drives;
}

QStringList FileDialog::chooseFiles(QWidget* parent, const QString& title, const QString& folder,
                                    const QString& filter, Options options)
{
    FileDialog dialog(parent, title, folder, filter);
    // Adds to the options that the constructor has set, instead of replacing them. ReadOnly keeps
    // the user from renaming, deleting or making folders while choosing.
    dialog.setOptions(dialog.options() | options | ReadOnly);
    dialog.setFileMode(ExistingFiles);
    return dialog.exec() == Accepted ? dialog.selectedFiles() : QStringList();
}

QString FileDialog::chooseFile(QWidget* parent, const QString& title, const QString& folder, const QString& filter)
{
    FileDialog dialog(parent, title, folder, filter);
    dialog.setOption(ReadOnly);
    dialog.setFileMode(ExistingFile);
    return dialog.exec() == Accepted ? dialog.selectedFiles().value(0) : QString();
}

QString FileDialog::chooseFolder(QWidget* parent, const QString& title, const QString& folder, Options options)
{
    FileDialog dialog(parent, title, folder);
    // No ReadOnly here, so a new folder can be made and then chosen.
    dialog.setOptions(dialog.options() | options);
    dialog.setFileMode(Directory);
    dialog.setOption(ShowDirsOnly);
    return dialog.exec() == Accepted ? dialog.selectedFiles().value(0) : QString();
}

QString FileDialog::savePath()
{
    setAcceptMode(AcceptSave);
    setOption(DontConfirmOverwrite); // accept() asks
    // Otherwise a quoted name from an earlier call would be returned again.
    m_QuotedPath.clear();
    if (exec() != Accepted)
        return {};
    // selectedFiles() would take the quotes for the marks around several names, so accept() keeps
    // such a path separately.
    return m_QuotedPath.isEmpty() ? selectedFiles().value(0) : m_QuotedPath;
}

// Among chosen files, a folder would be opened in their place.
static void deselectFolders(QItemSelectionModel& selection)
{
    QModelIndexList folders = selection.selectedRows();
    const qsizetype all = folders.size();
    folders.removeIf([](const QModelIndex& each) {
        return !QFileInfo(each.data(QFileSystemModel::FilePathRole).toString()).isDir();
    });
    // With two photos and a folder selected, the folder is dropped. If there are only folders,
    // they stay selected, so that a folder can still be opened.
    if (folders.size() < all)
        for (const QModelIndex& folder : folders)
            selection.select(folder, QItemSelectionModel::Deselect | QItemSelectionModel::Rows);
}

void FileDialog::accept()
{
    const QLineEdit& field = *findChild<QLineEdit*>("fileNameEdit");
    if (fileMode() == ExistingFiles) {
        QItemSelectionModel& selection = *findChild<QListView*>("listView")->selectionModel();
        // Several chosen files also stand in quotes in the field, but Qt wrote those and
        // isModified() is false. Only typed names clear the selection.
        if (field.isModified() && field.text().contains('"'))
            selection.clear(); // Qt selects the names as they are typed, but misses some
        else
            deselectFolders(selection);
    }
    if (acceptMode() != AcceptSave)
        return QFileDialog::accept();
    // The name in the field counts. When a chosen file vanishes while the user reads, Qt chooses its neighbour.
    QItemSelectionModel& chosen = *findChild<QListView*>("listView")->selectionModel();
    // Without a selection, selectedFiles() goes by the text in the field. A selected folder stays,
    // so that it can be opened.
    if (!QFileInfo(selectedFiles().value(0)).isDir())
        chosen.clear();
    const QString name = field.text();
    const bool isQuoted = name.contains('"');
    QString path = isQuoted ? directory().filePath(name) : selectedFiles().value(0);
    // Qt adds the ending only on its own way: here 12" print becomes 12" print.tif if the suffix
    // is "tif", while a name with a dot stays as it is.
    if (isQuoted && !name.contains('.') && !defaultSuffix().isEmpty())
        path += '.' + defaultSuffix();
    const bool opensFolder = !isQuoted && QFileInfo(path).isDir();
    // A folder is just opened, so nothing is checked. Otherwise the test for saving comes first,
    // so nobody is asked about replacing a file in vain. Returning leaves the dialog open for
    // another name.
    if (!opensFolder && (!canBeSaved(this, path) || (QFileInfo::exists(path) && !mayReplace(this, path))))
        return;
    if (!isQuoted)
        return QFileDialog::accept();
    m_QuotedPath = path;
    // Goes past QFileDialog::accept(), which would split the name at its quotes.
    QDialog::accept();
}
