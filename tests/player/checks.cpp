/*
 * Tests the program's state against what it should be, and ends the process at the first
 * difference. The shown picture is calculated again and compared value by value, and a saved file
 * is read back and compared with the full picture. For undo points, a summary of the work is noted
 * under the settings stored with the point, and looked up when a point is loaded later. The full
 * picture is taken only after the shown one has been through its own check, so a stale display is
 * reported first.
 */
#include "player/checks.h"

#include "mainwindow/calculation/calculation.h"
#include "mainwindow/document/undo_store.h"
#include "mainwindow/main_window.h"
#include "mainwindow/output/result_saving.h"
#include "mainwindow/viewing/picture_display.h"
#include "model/files/image_writer.h"
#include "model/files/undo_folders.h"
#include "model/series/level_photos.h"

#include <cstdio>
#include <cstdlib>
#include <QDir>

void reportFault(const QString& text)
{
    std::printf("FAULT: %s\n", qUtf8Printable(text));
    // _Exit runs no destructors or exit handlers and need not write out what stdio still buffers,
    // so without this the message could be lost.
    std::fflush(stdout);
    std::_Exit(3); // as it is: an orderly end might find more, and hide this
}

// --- Pictures ---

Picture Checks::shown() const
{
    int width, height;
    quint16* const pixels = const_cast<quint16*>(m_Window.getResultImage(&width, &height));
    return toPicture({pixels, width, height});
}

// In the size of the photos, from scratch.
Picture Checks::full()
{
    shownPictureIsFresh();
    m_Window.m_pCalculation->freshness().forgetCopy();
    return toPicture(m_Window.m_pResultSaving->finishedPicture());
}

void Checks::compare(const char* what, const Picture& expected, const Picture& found) const
{
    if (expected.width == found.width && expected.height == found.height && expected.pixels == found.pixels)
        return;
    // Both stay 0 when the number of values differs, and the report then tells of the sizes alone.
    // With equal numbers, 100 expected and 97 found adds one to differing and makes largest at
    // least 3.
    int differing = 0, largest = 0;
    if (expected.pixels.size() == found.pixels.size())
        for (size_t i = 0; i < expected.pixels.size(); ++i) {
            const int difference = std::abs(expected.pixels[i] - found.pixels[i]);
            differing += difference > 0;
            largest = std::max(largest, difference);
        }
    for (const auto& [name, picture] : {std::pair("expected", &expected), {"found", &found}})
        if (!picture->pixels.empty())
            writePicture(m_Folder + '/' + name + ".tif", pictureFormats()[2], toBitmap(*picture));
    reportFault(QStringLiteral("%1: %2 x %3 expected, %4 x %5 found, %6 values differ by up to %7 (%8)")
                    .arg(what)
                    .arg(expected.width)
                    .arg(expected.height)
                    .arg(found.width)
                    .arg(found.height)
                    .arg(differing)
                    .arg(largest)
                    .arg(m_Folder));
}

void Checks::shownPictureIsFresh()
{
    Calculation& calculation = *m_Window.m_pCalculation;
    if (calculation.isOutdated() || m_Window.m_pDisplay->showsPhoto())
        return;
    // Kept before the reset, as shown() reads whatever is current. The fresh picture counts as
    // expected, so "found" in a report is what the user had on the screen.
    const Picture before = shown();
    const UnchangedDocument unchanged;
    calculation.reset(); // nothing may come from memory
    calculation.recalculate(true);
    compare("A fresh calculation", shown(), before);
}

void Checks::savedFileIsTheFullPicture()
{
    const QString file = m_Folder + "/checked.tif";
    if (!m_Window.m_pResultSaving->savePicture(file, pictureFormats()[2]))
        reportFault("The picture can't be saved");
    // full() may reset the calculation, so it runs after saving: the file holds what the user
    // would have got without a check.
    compare("The saved file", full(), readPicture(file));
}

// --- Undo points ---

// All its settings: those of the document, and the preset.
static QByteArray settingsOf(int level)
{
    // The bytes become the key in m_Levels. entryInfoList() sorts by name by default, so the same
    // files give the same key. A file that can't be opened adds nothing.
    const UndoLevel stored = UndoLevel::stored(level);
    QStringList files{stored.project()};
    for (const QFileInfo& preset : QDir(stored.dataFolder()).entryInfoList({"*.ini"}))
        files << preset.filePath();
    QByteArray settings;
    for (const QString& path : files)
        if (QFile file(path); file.open(QFile::ReadOnly))
            settings += file.readAll();
    return settings;
}

Checks::Work Checks::work()
{
    // Two entries for each photo, in the order of the series, so a changed order shows as well as
    // changed contents.
    QStringList sums;
    for (const auto& photo : g_pExposureSeries->m_Exposures)
        sums << (photo->m_bSynthetic ? "made when it is needed"
                                     : checksumOf(photo->m_pImage.get(), photo->full().size() * 6))
             << checksumOf(photo->m_pManualWeightMap.get(), photo->full().size() * 2);
    return {sums.join('\n'), m_Window.stage(), full(), programOptions()};
}

void Checks::setUndoPoint()
{
    const int before = m_Window.m_pUndoStore->count();
    if (m_Window.m_pCalculation->isOutdated())
        return;
    const Work now = work();
    m_Window.m_pUndoStore->setUndo();
    const int level = m_Window.m_pUndoStore->count() - 1;
    // Noted only if the store has grown: from 2 points to 3, level 2 is the new one. A later point
    // with the same settings replaces the note.
    if (level + 1 > before)
        m_Levels[settingsOf(level)] = now;
}

void Checks::undoPointComesBack(unsigned choice)
{
    const int count = m_Window.m_pUndoStore->count();
    if (count == 0)
        return;
    // Turns any number into a valid level: 17 with 5 points gives level 2. The empty store was
    // ruled out above, so nothing is divided by 0.
    const int level = int(choice % unsigned(count));
    const auto noted = m_Levels.find(settingsOf(level));
    // A note is of use only in the stage it was made in and with options that give the same
    // pictures. Otherwise the test ends after the loading itself.
    const bool isKnown = noted != m_Levels.end() && noted->second.stage == m_Window.stage() &&
                         !changesPictures(noted->second.options, programOptions());
    m_Window.m_pUndoStore->loadLevel(level);
    const bool mayHaveBeenDropped = m_Window.m_pUndoStore->count() == programOptions().getUndoAmount();
    if (!m_Window.m_pUndoStore->holdsDocument() && !mayHaveBeenDropped)
        reportFault("An undo point can't be loaded");
    if (!isKnown)
        return;
    const Work now = work();
    if (now.photos != noted->second.photos)
        reportFault("An undo point has come back with other photos:\n" + noted->second.photos + "\nare now\n" +
                    now.photos);
    compare("An undo point", noted->second.result, now.result);
}
