// The program may end without its user while one of its windows is open: by a logout, a signal, or with the screen.
// What it keeps then is the user's own work.

#include "batch/batch_window.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/open_window.h"
#include "mainwindow/painter_session.h"
#include "mainwindow/viewing/picture_display.h"
#include "postprocessing/assistants/optimizer_group.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_library.h"
#include "support/test_pictures.h"
#include "ui/windows/variant_browser.h"

#include <QComboBox>
#include <QSettings>

namespace {

class UnaskedEnd : public testing::Test
{
protected:
    const TemporaryHome home;
    OpenWindow program{{}, OpenWindow::AsInstalled};
    HDRMainWindow& window = program.window;

    UnaskedEnd()
    {
        program.load(writeSlices(home.path(), focusSlices(3, 240, 180)));
        click("OptimizerScharf"); // off, as no window has it by itself
        typeList().setCurrentIndex(2);
        program.waitUntilIdle();
    }

    void click(const char* button) const { window.findChild<QPushButton*>(button)->click(); }
    QComboBox& typeList() const
    {
        return *window.m_pPostProcessing->group<OptimizerGroup>().findChild<QComboBox*>();
    }

    // All that the next start would find
    std::string kept() const
    {
        const QString project = home.path() + "/kept.lumetraProject";
        window.m_pDocuments->setModified(true);
        EXPECT_TRUE(window.saveProjectToPath(project));
        QStringList lines = presetPaths();
        const QSettings keys(project, QSettings::IniFormat);
        for (const QString& key : keys.allKeys())
            if (key != "SavedAt")
                lines << key + '=' + keys.value(key).toString();
        return lines.join('\n').toStdString();
    }
};

} // namespace

TEST_F(UnaskedEnd, NoOpenWindowHasItsOwnSettingsInTheProject)
{
    const std::string before = kept();
    for (const char* const action : {"batch", "floatBatch", "imageBrowser", "benchmark", "PresetCombine"})
        workIn<QDialog>([&] { program.click(action); }, [&](QDialog&) { EXPECT_EQ(before, kept()) << action; });

    // Already while the variants are calculated
    int pictures = 0;
    const auto calculated = QObject::connect(window.m_pDisplay, &PictureDisplay::shownPictureChanged, [&] {
        ++pictures;
        EXPECT_EQ(before, kept());
    });
    workIn<HDRAlgorithmBrowser>(
        [&] { window.m_pPostProcessing->group<OptimizerGroup>().findChild<QPushButton*>("HDRBrowser")->click(); },
        [&](QDialog&) { EXPECT_EQ(before, kept()); });
    QObject::disconnect(calculated);
    EXPECT_GE(pictures, typeList().count());
}
