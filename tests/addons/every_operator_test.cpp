// With an add-on that offers all operators, each goes the way that a user sends it: from the dock through the
// chain.

#include "core/operator_registry.h"
#include "postprocessing/chain/addons.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/active_stack.h"
#include "postprocessing/dock/post_processing_dock.h"
#include "postprocessing/presets/preset_library.h"
#include "support/addon_files.h"
#include "support/main_window_stand_in.h"
#include "support/series_of_pictures.h"
#include "support/temporary_home.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"

#include <QListWidget>
#include <QPushButton>
#include <QScopedValueRollback>

namespace {

// Controls that change nothing, as "operator: control". The details of a tone mapper belong to the passes that give
// depth, which are off at first.
const QRegularExpression idleControls(R"(^TM\w+: M(a|i)krodetail$)");

// Other values of a control: the ends of a slider, a place or colour aside, a bent curve.
std::vector<SPPParameter> movesOf(const SPPParameter& start)
{
    switch (start.eType) {
    case SliderParameter:
        return {{start.eType, {0}}, {start.eType, {1}}};
    case PositionParameter:
        return {{start.eType, {0.3f, 0.65f}}};
    case LineParameter:
        return {{start.eType, {0.15f, 0.2f, 0.7f, 0.9f}}};
    case ColourParameter:
        return {{start.eType, {0, 0, 0.2f, 0.6f, 0.9f}}};
    case CurveParameter:
        return {{start.eType, {0, 0.1f, 0.2f, 0.6f, 0.4f, 0.1f, 0.6f, 0.3f, 0.8f, 0.5f, 1, 0.4f}}};
    default:
        return {};
    }
}

// Where a slider stands at "no effect", the other controls of its operator have nothing to act on.
SPPOperator withSlidersAside(SPPOperator entry)
{
    for (size_t i = 0; i < entry.vParameters.size(); ++i)
        if (SPPParameter& parameter = entry.vParameters[i]; parameter.eType == SliderParameter)
            parameter.pfValues[0] = 0.62f + 0.03f * float(i);
    return entry;
}

// The scene is brown and grey, but some operators act only on leaves.
std::vector<Picture> photosWithGreen()
{
    std::vector<Picture> photos = makeSeries({.width = 240, .height = 200, .photos = 5, .drift = 0}).photos;
    for (Picture& photo : photos)
        for (size_t i = photo.pixels.size() * 2 / 3; i < photo.pixels.size(); i += 3)
            std::swap(photo.pixels[i], photo.pixels[i + 1]);
    return photos;
}

class EveryOperator : public testing::Test
{
protected:
    EveryOperator()
    {
        writeAddonFile("xml/all.xml", allDefinitions());
        writeAddonFile("addons.ini", "[0]\nActive=true\nPostProcessingXml=all.xml\nPresets=lumetrapp_va_all_\n");
        Addons::start();
        QDir().mkpath(addonFolder() + "settings");
        chooseFocusStacking(series);
        addPictures(series, photosWithGreen());
        EXPECT_TRUE(series.calculateResult(true, true));
        dock = std::make_unique<HDRPostProcessingDockWidget>("");
        dock->findChild<QPushButton*>("allOptimizersOff")->click();
    }

    // Tone mappers are in no list: they come with a preset.
    SPPOperator added(const OperatorDefinition& definition)
    {
        dock->setCurrentPostProcessing(nullptr);
        chain.m_vOperators.clear();
        if (definition.type == ToneMappingOperator) {
            CPostProcessing preset;
            preset.m_vOperators = {OperatorCatalogue::instance().defaultEntry(definition.kernel)};
            EXPECT_TRUE(preset.writeToFile(addonFolder() + "settings/lumetrapp_va_all_tones.ini", false));
            chain.setFilePath(presetPaths().last());
            EXPECT_TRUE(chain.readPreset().isComplete());
        }
        dock->setCurrentPostProcessing(&chain);
        if (definition.type != ToneMappingOperator)
            dock->group<ActiveStack>().addOperator(definition.kernel);
        dock->setCurrentPostProcessing(nullptr);
        return chain.m_vOperators.at(0);
    }

    Picture run(const SPPOperator& entry)
    {
        chain.m_vOperators = {entry};
        if (MP_needsOriginal(qPrintable(entry.sKernel))) // it brings back what others took
            chain.m_vOperators.insert(chain.m_vOperators.begin(),
                                      OperatorCatalogue::instance().defaultEntry("MP_calcPixelSepia"));
        Picture picture = toPicture(series.full());
        EXPECT_TRUE(chain.Process(viewOf(picture), &series, finishingSettings())) << qPrintable(entry.sKernel);
        return picture;
    }

    // The pictures with that control moved, as far as they differ from the one before.
    std::vector<Picture> changesBy(size_t control, SPPOperator entry, const Picture& before)
    {
        std::vector<Picture> changed;
        for (const SPPParameter& moved : movesOf(entry.vParameters[control])) {
            entry.vParameters[control] = moved;
            if (Picture picture = run(entry); picture.pixels != before.pixels)
                changed.push_back(std::move(picture));
        }
        return changed;
    }

    const TemporaryHome home;
    const QScopedValueRollback<bool> fullSize{getProgramState()->m_bPreviewMode, false};
    MainWindowStandIn window;
    CExposureSeries series;
    CPostProcessing chain;
    std::unique_ptr<HDRPostProcessingDockWidget> dock;
};

} // namespace

TEST_F(EveryOperator, RunsAndEachOfItsControlsChangesThePicture)
{
    EXPECT_EQ(OperatorCatalogue::instance().definitions().size(), size_t(allDefinitions().count("<operator ")));
    EXPECT_EQ(dock->findChild<QListWidget*>()->count(), 204); // README.md and docs/guide.md say so too

    std::vector<SheetEntry> defaults{{"Stack", toPicture(series.full())}};
    std::map<QString, std::vector<SheetEntry>> moved; // by type
    for (const OperatorDefinition& definition : OperatorCatalogue::instance().definitions()) {
        const QString name = definition.kernel.mid(12);
        const SPPOperator entry = added(definition), aside = withSlidersAside(entry);
        defaults.push_back({name.toStdString(), run(entry)});
        for (size_t i = 0; i < definition.controls.size(); ++i) {
            if (!definition.controls[i].shown || movesOf(entry.vParameters[i]).empty())
                continue;
            std::vector<Picture> changed = changesBy(i, entry, defaults.back().picture);
            if (changed.empty())
                changed = changesBy(i, aside, run(aside));
            const QString control = name + ": " + definition.controls[i].name;
            EXPECT_EQ(changed.empty(), control.contains(idleControls)) << qUtf8Printable(control);
            for (Picture& picture : changed)
                moved[definition.typeName].push_back({control.toStdString(), std::move(picture)});
        }
    }
    savePictureSheet("defaults", defaults, 12);
    for (const auto& [type, sheet] : moved)
        savePictureSheet(type.toStdString(), sheet, 14);
}
