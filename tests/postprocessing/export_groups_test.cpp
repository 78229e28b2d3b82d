/*
 * Clicks through the two groups that export a web animation and a relief model, and checks the
 * settings they hand over. Groups connects their signals to plain members, so a test clicks an
 * export button and reads the result at once. One test maps clicks to the bits of the animation,
 * the other sends all choices through a project file into a second pair of groups. Changes are
 * collected as well, since a user's choice must mark the project while loading and exporting must
 * not.
 */
#include "postprocessing/assistants/vrml_group.h"
#include "postprocessing/assistants/web_animation_group.h"
#include "ui/kit/parameter_slider.h"

#include <gtest/gtest.h>
#include <QCheckBox>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QPushButton>
#include <QSettings>
#include <QTemporaryDir>

namespace {

struct Groups
{
    Groups()
    {
        // Both export buttons of the web group end in the same member, so `animation` holds
        // whichever was handed over last.
        const auto take = [this](const AnimationSettings& settings) { animation = settings; };
        QObject::connect(&web, &WebAnimationGroup::webPageWanted, take);
        QObject::connect(&web, &WebAnimationGroup::videoWanted, take);
        QObject::connect(&vrml, &VrmlGroup::modelWanted,
                         [this](const ReliefSettings& settings) { relief = settings; });
        for (DockGroup* const group : std::initializer_list<DockGroup*>{&web, &vrml})
            QObject::connect(group, &DockGroup::settingsChanged, [this](auto change) { changes << change; });
    }

    QPushButton* button(const QString& name) const { return web.findChild<QPushButton*>(name); }
    AnimationSettings handedOver(const char* by = "AnimWeb")
    {
        // The signal is delivered during click(), in the same thread, so `animation` is filled
        // before it is returned.
        button(by)->click();
        return animation;
    }
    ReliefSettings model()
    {
        vrml.findChild<QPushButton*>("VrmlExport")->click();
        return relief;
    }

    WebAnimationGroup web;
    VrmlGroup vrml;
    // Zero frames, and a quality of zero below, differ from what the groups hand over, so a
    // missing signal shows in the comparison.
    AnimationSettings animation{.frameCount = 0};
    ReliefSettings relief{.quality = 0};
    QList<DockGroup::Change> changes;
};

TEST(ExportGroups, ClicksBecomeTheBitsOfTheAnimation)
{
    const struct
    {
        QString clicks;
        int body;
        // In the rotation the upper four bits follow from the body and the lower four from the
        // buttons: X is 1, Y is 2, Z is 4 and perspective 8. The second case switches Y off and X
        // and Z on, 1 + 4, which with 0x40 for body 2 gives 0x45. Camera and light add up their
        // directions in the same way, while an anaglyph replaces the one before it and goes off
        // with a second click.
        std::array<int, 4> cameraLightRotationAnaglyph;
    } cases[] = {
        {"", 3, {0, 0, 0x92, 0}},
        {"Rot3DYachse Rot3DXachse Rot3DZachse", 2, {0, 0, 0x45, 0}},
        {"Rot3DPerspektive Rot3DAus", 5, {0, 0, 0xc0, 0}},
        {"CameraMove_LR CameraMove_Z LightMove_UD LightMove_shadow Rot3DPerspektive", 1, {5, 10, 0x2a, 0}},
        {"CameraMove_off LightMove_Z LightMove_Z", 4, {0, 0, 0xa2, 0}},
        {"anaglyph_RG anaglyph_RB", 0, {0, 0, 0x12, 2}},
        {"anaglyph_RC anaglyph_RC", 0, {0, 0, 0x12, 0}},
        {"CameraMove_UD anaglyph_RC Rot3DAus ResetWebAnim", 0, {0, 0, 0x92, 0}},
    };
    for (const auto& [clicks, body, expected] : cases) {
        SCOPED_TRACE(clicks.toStdString());
        Groups groups;
        QComboBox* const bodies = groups.web.findChild<QComboBox*>();
        EXPECT_FALSE(bodies->isVisibleTo(&groups.web));
        groups.button("animationDetails")->click();
        EXPECT_TRUE(groups.changes.isEmpty()) << "who only looks is asked to save the project";
        bodies->setCurrentIndex(body);
        for (const QString& name : clicks.split(' ', Qt::SkipEmptyParts)) {
            // Emptied before each click, so that every button has to report exactly one change,
            // even CameraMove_off when the camera is off already.
            groups.changes.clear();
            groups.button(name)->click();
            EXPECT_EQ(QList{DockGroup::MarksProject}, groups.changes);
        }
        const auto [camera, light, rotation, anaglyph] = expected;
        EXPECT_EQ((AnimationSettings{false, 100, 80, 800, camera, light, rotation, anaglyph}), groups.handedOver());
        EXPECT_EQ(camera == 0, groups.button("CameraMove_off")->isChecked());
        EXPECT_EQ(light == 0, groups.button("LightMove_off")->isChecked());
        // The remainder by 16 is the lower four bits. At 0 nothing turns, so the off button is
        // checked and the choice of a body is hidden.
        EXPECT_EQ(rotation % 16 == 0, groups.button("Rot3DAus")->isChecked());
        EXPECT_EQ(rotation % 16 != 0, bodies->isVisibleTo(&groups.web));
    }
}

TEST(ExportGroups, EveryChoiceGoesThroughAProject)
{
    Groups first, second;
    EXPECT_EQ((ReliefSettings{0.25f, 10, 4, 1, true, 0.2f}), first.model());
    // Fields are found by type and by their order in the group, so a new spin box, combo box or
    // slider placed before the present ones shifts what is set here.
    const auto setNumbers = [](const QWidget& group, const QList<double>& numbers, int index, int quality) {
        for (int i = 0; i < numbers.size(); ++i)
            group.findChildren<QDoubleSpinBox*>().at(i)->setValue(numbers[i]);
        group.findChild<QComboBox*>()->setCurrentIndex(index);
        group.findChild<HDRSlider*>()->findChild<QSlider*>()->setValue(quality);
    };
    setNumbers(first.web, {300, 1250}, 2, 37);
    setNumbers(first.vrml, {12.5, 0.3, 0.05}, 2, 1);
    first.vrml.findChild<QCheckBox*>()->click();
    for (const char* const name :
         {"animationDetails", "CameraMove_Z", "LightMove_shadow", "Rot3DXachse", "anaglyph_RG"})
        first.button(name)->click();
    first.web.findChildren<QLineEdit*>()[0]->setText("Käfer, groß");
    first.web.findChildren<QLineEdit*>()[1]->setText("@Jörg");

    const QTemporaryDir folder;
    QSettings project(folder.filePath("project.ini"), QSettings::IniFormat);
    first.web.save(project);
    first.vrml.save(project);
    QStringList switchedOn; // projects that exist rely on these names
    for (const QString& key : project.allKeys())
        if (project.value(key).toString() == "true")
            switchedOn << key.section('/', 1);
    EXPECT_EQ("WebAnim3D2 WebAnim3D3 WebAnimAnaglyph3 WebAnimDetails WebAnimFocus4 WebAnimLight5",
              switchedOn.join(' '));
    // The first round loads the saved choices. The second loads a project with nothing but a body
    // and a model type out of range, and must leave the groups as the first round set them.
    for (int round = 0; round < 2; ++round) {
        second.web.load(project);
        second.vrml.load(project);
        EXPECT_EQ((AnimationSettings{false, 300, 37, 1250, 4, 8, 0x43, 3, "@Jörg", "Käfer, groß"}),
                  second.handedOver());
        EXPECT_EQ((ReliefSettings{0.01f, 12.5f, 0.3f, 2, false, 0.05f}), second.model());
        // What is missing or makes no sense changes nothing.
        project.clear();
        project.setValue("PostProcessingDock/WebAnim3DTyp", 6);
        project.setValue("PostProcessingDock/VrmlTyp", -1);
    }
    // The project asks for 300 frames, which the web page gets, but the video is handed 200.
    EXPECT_EQ(200, second.handedOver("AnimVideo").frameCount);
    EXPECT_TRUE(second.button("CameraMove_Z")->isVisibleTo(&second.web));
    // Neither loading twice nor clicking the export buttons may count as a change to the project.
    EXPECT_TRUE(second.changes.isEmpty());
}

} // namespace
