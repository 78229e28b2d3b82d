/*
 * Runs one table of disturbances against the folder of camera profiles. Each case starts in its
 * own temporary home, saves a profile for camera B with Gamma at a third, disturbs the folder,
 * loads again and compares the camera names, the files left and the development values.
 */
#include "raw/camera_profiles.h"

#include "raw/raw_parameters.h"
#include "support/nested_values.h"
#include "support/temporary_home.h"
#include "support/whole_files.h"

#include <QSettings>

namespace {

using namespace RawControl;

QString path(const char* name)
{
    return rawProfileFolder() + name;
}

void edit(const char* name, const char* key, const QVariant& value)
{
    // The destructor writes the change when the function returns, so the file is complete before
    // the next load reads it.
    QSettings file(path(name), QSettings::IniFormat);
    // An invalid value, as from {}, removes the key and all keys below it: "Param" alone clears
    // the whole group.
    value.isValid() ? file.setValue(key, value) : file.remove(key);
}

} // namespace

TEST(CameraProfiles, AreFoundMadeOrSetAside)
{
    const struct
    {
        const char* story;
        void (*happens)(); // to the folder, in which camera B has a profile with Gamma at a third
        const char *cameras, *files;
        float gamma; // of B
    } cases[] = {
        {"round trip", [] {}, "B", "B.prf", 1.f / 3},
        {"another camera", [] { loadCameraProfiles("A"); }, "A B", "A.prf B.prf", 1.f / 3},
        {"renamed copy", [] { QFile::copy(path("B.prf"), path("A.prf")); }, "B", "A.prf B.prf", 1.f / 3},
        {"missing keys", [] { edit("B.prf", "Param", {}); }, "B", "B.prf", 0.5f},
        {"no number", [] { edit("B.prf", "Param/eEXPOSE_GAMMA", "bright"); }, "B", "B.prf", 0.5f},
        {"infinite", [] { edit("B.prf", "Param/eEXPOSE_GAMMA", "inf"); }, "B", "B.prf", 0.5f},
        {"too large", [] { edit("B.prf", "Param/eEXPOSE_GAMMA", "1.5"); }, "B", "B.prf", 1},
        {"no name", [] { edit("B.prf", "Header/strName", ""); }, "B", "B.prf B.prf.invalid", 0.5f},
        {"a value without end", [] { writeFile(path("B.prf"), "[Param]\neEXPOSE_GAMMA=@" + nestedValue()); }, "B",
         "B.prf B.prf.invalid", 0.5f},
        {"invalid once more",
         [] {
             // Takes the name B.prf.invalid first, so that the profile set aside next needs a
             // second suffix.
             QFile::copy(path("B.prf"), path("B.prf.invalid"));
             edit("B.prf", "Header/iVersionMajor", 0);
         },
         "B", "B.prf B.prf.invalid B.prf.invalid.invalid", 0.5f},
        {"no place for the folder",
         [] {
             // A plain file takes the folder's place; its name is the folder's without the
             // trailing slash.
             QDir(rawProfileFolder()).removeRecursively();
             QFile(rawProfileFolder().chopped(1)).open(QIODevice::WriteOnly);
         },
         "B", "", 0.5f},
    };
    for (const auto& [story, happens, cameras, files, gamma] : cases) {
        SCOPED_TRACE(story);
        const TemporaryHome home;
        // In the empty home this must already yield a profile, else at(0) throws.
        CameraProfile profile = loadCameraProfiles("B").at(0);
        profile.record.development.values[Gamma] = 1.f / 3;
        ASSERT_TRUE(saveProfileFile(profile));
        happens();

        const std::vector<CameraProfile> profiles = loadCameraProfiles("B");
        QStringList names;
        for (const CameraProfile& each : profiles)
            names << each.record.strName;
        EXPECT_EQ(cameras, names.join(' ').toStdString());
        // QDir sorts by name, and a missing folder gives an empty string.
        EXPECT_EQ(files, QDir(rawProfileFolder()).entryList(QDir::Files).join(' ').toStdString());
        RawDevelopment expected = RawDevelopment::untouched();
        expected.values[Gamma] = gamma;
        // B stands last in every case, also behind A.
        EXPECT_TRUE(equalValues(expected, profiles.back().record.development));
    }
}
