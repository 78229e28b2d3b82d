/*
 * Keeps the camera profiles as INI files and gives the caller a sorted list in which the wanted
 * camera is represented. Loading reads each *.prf file of the shared folder, drops those that fail
 * the check and, if none is left for the camera, adds an untouched profile and saves it at once.
 * Saving makes the folder, clears the file's place and then writes. A file counts as a profile
 * only if the digest stored in it fits the name it has on disk, so fileName and strHash must
 * change together.
 */
#include "raw/camera_profiles.h"

#include "core/log.h"
#include "raw/raw_parameters.h"
#include "ui/settings_file.h"

#include <algorithm>
#include <QCryptographicHash>
#include <QDir>
#include <QSettings>

namespace {

constexpr char autoFitKey[] = "Param/eDISTORTION_AUTOFIT", panoramaKey[] = "Param/ePANORAMA_MODE";

QString keyOf(const RawControlDescriptor& descriptor)
{
    return QString("Param/") + descriptor.name;
}

bool holds(bool condition, const char* what, const QString& value)
{
    if (!condition)
        logLine("%s isn't valid: %s", what, qUtf8Printable(value));
    return condition;
}

SRawParameters readProfileFile(const QString& fileName)
{
    SRawParameters record;
    record.readProfile(outsideSettings(rawProfileFolder() + fileName));
    return record;
}

// Whatever has the name of a camera's file without being its profile is kept under another name.
bool clearPlaceFor(const CameraProfile& profile)
{
    const QString path = rawProfileFolder() + profile.fileName;
    if (!QFile::exists(path))
        return true;
    const SRawParameters former = readProfileFile(profile.fileName);
    if (former.isValidProfile(profileDigest(profile.fileName)) && former.strName == profile.record.strName)
        return true;
    // The suffix is added until the name is free: "X.prf" becomes "X.prf.invalid", and if that is
    // taken too, "X.prf.invalid.invalid". Such names no longer match *.prf, so loading passes them
    // over.
    QString aside = path;
    while (QFile::exists(aside))
        aside += ".invalid";
    return QFile::rename(path, aside);
}

} // namespace

void SRawParameters::writeProfile(QSettings& file) const
{
    file.setValue("Header/iVersionMajor", iVersionMajor);
    file.setValue("Header/iVersionMinor", iVersionMinor);
    file.setValue("Header/strName", strName);
    file.setValue("Header/strHash", strHash);
    for (const RawControlDescriptor& descriptor : rawControls)
        file.setValue(keyOf(descriptor), development.values[descriptor.control]);
    file.setValue(autoFitKey, development.autoFit);
    file.setValue(panoramaKey, development.panorama);
}

void SRawParameters::readProfile(const QSettings& file)
{
    *this = {};
    // A missing version reads as 0, not as the default 1, so a file without its header fails
    // isValidProfile.
    iVersionMajor = file.value("Header/iVersionMajor").toInt();
    iVersionMinor = file.value("Header/iVersionMinor").toInt();
    strName = file.value("Header/strName", none).toString();
    strHash = file.value("Header/strHash", none).toString();
    for (const RawControlDescriptor& descriptor : rawControls)
        development.takeStored(descriptor.control, floatIn(file.value(keyOf(descriptor))));
    development.autoFit = file.value(autoFitKey, development.autoFit).toBool();
    development.panorama = file.value(panoramaKey, development.panorama).toBool();
}

bool SRawParameters::isValidProfile(const QString& digest) const
{
    // The three checks run before they are combined, so that the log names each fault and not just
    // the first.
    const bool hasVersion = holds(iVersionMajor >= 1, "iVersionMajor", QString::number(iVersionMajor));
    const bool hasName = holds(!strName.isEmpty() && strName != none, "strName", strName);
    const bool hasDigest = holds(strHash == digest, "strHash", strHash);
    return hasVersion && hasName && hasDigest;
}

QString rawProfileFolder()
{
    return QDir::homePath() + "/Orvane Series/Camera Profiles/";
}

// It marks a file's name and is no secret.
QString profileDigest(const QString& fileName)
{
    // Only the name goes in, not the values: a profile edited by hand stays valid. With another
    // suffix here, the profiles already on disk would be rejected.
    return QCryptographicHash::hash(fileName.toUtf8() + "Lumetra3", QCryptographicHash::Md5).toHex();
}

std::vector<CameraProfile> loadCameraProfiles(const QString& camera)
{
    std::vector<CameraProfile> profiles;
    for (const QString& fileName : QDir(rawProfileFolder()).entryList({"*.prf"}, QDir::Files)) {
        const SRawParameters record = readProfileFile(fileName);
        if (holds(record.isValidProfile(profileDigest(fileName)), "Profile", fileName))
            profiles.push_back({fileName, record});
    }
    const auto cameraOf = [](const CameraProfile& profile) { return profile.record.strName; };
    if (std::ranges::count(profiles, camera, cameraOf) == 0) {
        const QString fileName = camera + ".prf";
        profiles.push_back({fileName, {.strName = camera, .strHash = profileDigest(fileName)}});
        saveProfileFile(profiles.back()); // it holds nothing yet that could be lost
    }
    // Stable, so that several profiles of one camera keep the order in which the folder listed
    // them.
    std::ranges::stable_sort(profiles, {}, cameraOf);
    return profiles;
}

bool saveProfileFile(const CameraProfile& profile)
{
    // Each step runs only if the one before it succeeded; nothing is written while a foreign file
    // still holds the name.
    return QDir().mkpath(rawProfileFolder()) && clearPlaceFor(profile) &&
           writeSettingsFile(rawProfileFolder() + profile.fileName,
                             [&](QSettings& file) { profile.record.writeProfile(file); });
}
