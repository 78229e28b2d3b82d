#pragma once

// Each camera, at each ISO speed, has a profile: the values with which its photos are developed. Profiles are INI
// files in a folder that the programs of the family share.

#include "model/photo/raw_development.h"

#include <QString>
#include <vector>

class QSettings;

// What a profile's file holds.
struct SRawParameters
{
    static constexpr char none[] = "___EMPTY___";

    RawDevelopment development = RawDevelopment::untouched();
    QString strName = none; // of the camera
    QString strHash = none; // the profileDigest of the file's name: a renamed copy is no profile
    int iVersionMajor = 1, iVersionMinor = 0;

    void writeProfile(QSettings& file) const;
    void readProfile(const QSettings& file);          // what is missing takes its default
    bool isValidProfile(const QString& digest) const; // logs why not
};

struct CameraProfile
{
    QString fileName;
    SRawParameters record;
};

QString rawProfileFolder(); // ends with "/"
QString profileDigest(const QString& fileName);

// All valid profiles, sorted by camera. One of them is this camera's: it is made now if there was none.
std::vector<CameraProfile> loadCameraProfiles(const QString& camera);

// False: the former file is as it was.
bool saveProfileFile(const CameraProfile& profile);
