// What the camera wrote into a photo's file, as tables to read and as values to work with.

#include "decoder/metadata_bytes.h"
#include "model/files/decoder_process.h"
#include "model/files/unusable_photo.h"
#include "model/photo/exposure.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <cmath>
#include <FreeImage.h>
#include <QDate>
#include <QFileInfo>
#include <QRegularExpression>

namespace {

// As photographers write it: short times as a part of a second, long ones with at most one decimal.
QString shutterTime(int numerator, int denominator)
{
    const double seconds = double(numerator) / denominator;
    // Thus 10/2500 becomes "1/250", and 1/3 stays "1/3" although it is above 0.3, while 4/10
    // becomes "0.4". Both numbers must be positive, which readExposureTime has checked.
    if (seconds < 0.3 || (numerator == 1 && denominator > 1))
        return "1/" + QString::number(std::lround(1 / seconds));
    return QString::number(std::round(seconds * 10) / 10, 'g', 12);
}

// "1/250 sec" or "2 sec". Rounds the text and returns the seconds.
float readExposureTime(QString& text)
{
    const qsizetype slash = text.indexOf('/'), blank = text.lastIndexOf(' ');
    // Without a slash the number ends at the last blank: "2 sec" gives 2. Text with neither slash
    // nor blank gives an empty number, hence 0.
    const int first = text.first(std::max<qsizetype>(slash < 0 ? blank : slash, 0)).toInt();
    if (slash < 0)
        return float(first);
    // In "10/2500 sec" the slash is at 2 and the blank at 7, so the four characters from 3 on are
    // read. Without a blank behind the slash the length is 0 and so is the number; the return
    // below then keeps sliced(blank) from being called with a bad position.
    const int second = text.sliced(slash + 1, std::max(blank - slash - 1, qsizetype(0))).toInt();
    if (first <= 0 || second <= 0)
        return 0;
    text = shutterTime(first, second) + text.sliced(blank);
    return float(double(first) / second);
}

// "48:8:21.50" as degrees. The comma comes with some languages of the system.
QString inDegrees(const QString& position)
{
    if (position.isEmpty())
        return {};
    const QStringList parts = position.split(QRegularExpression("[:.,]"));
    constexpr float units[] = {1, 60, 3600, 360000};
    float degrees = 0;
    // The fourth part counts as hundredths of a second: 48 + 8/60 + 21/3600 + 50/360000 is about
    // 48.1393. Parts that are absent count as 0.
    for (int i = 0; i < 4; ++i)
        degrees += parts.value(i).toFloat() / units[i];
    return QString::number(degrees, 'f', 8);
}

// One group of tags, as a table with name, value and meaning. What stands in a file may be longer than anybody
// reads.
void buildExifTable(const PhotoMetadata& metadata, int group, const QString& title, CameraData& camera)
{
    constexpr int mostRows = 500, longest = 1000;
    const std::pair<const char*, QString*> texts[] = {
        {"Make", &camera.make},
        {"Model", &camera.model},
        {"GPSLatitudeRef", &camera.latitudeRef},
        {"GPSLongitudeRef", &camera.longitudeRef},
        {"GPSLatitude", &camera.latitude},
        {"GPSLongitude", &camera.longitude},
    };

    QString rows;
    int count = 0;
    for (const PhotoTag& tag : metadata.tags) {
        // The count rises only for tags of this group, as the first condition skips the others
        // before it.
        if (tag.group != group || ++count > mostRows)
            continue;
        // Cut before it is escaped, so that no HTML entity is torn apart.
        QString value = tag.text.left(longest);
        // This also rewrites the value, so the table below shows the rounded time.
        if (tag.name == "ExposureTime")
            camera.exposureTime = readExposureTime(value);
        else if (tag.name == "ISOSpeedRatings" || tag.name == "Tag 0x8832")
            camera.iso = value.toInt();
        // An empty value never replaces one found before; among several filled ones the last wins,
        // also across groups, since they share `camera`.
        for (const auto& [name, text] : texts)
            if (tag.name == name && !value.isEmpty())
                *text = value;
        // All three texts go into one call of arg(): it replaces them in a single pass, so a "%2"
        // inside a tag's name stays as it is.
        rows += QString(R"(<TR><TD width="125">%1</TD><TD width="200">%2</TD><TD width="200">%3</TD></TR>)")
                    .arg(tag.name.left(longest).toHtmlEscaped(), value.toHtmlEscaped(),
                         tag.meaning.isEmpty() ? "&nbsp;" : tag.meaning.left(longest).toHtmlEscaped());
    }
    if (count > 0)
        camera.sections[group] = {title,
                                  R"(<table border="1" cellspacing="0" cellpadding="0">)" + rows + "</table>"};
}

CameraData cameraDataOf(const PhotoMetadata& metadata)
{
    CameraData camera;
    constexpr FREE_IMAGE_FORMAT ofCameras[] = {FIF_JPEG, FIF_PNG, FIF_TIFF, FIF_GIF, FIF_RAW};
    if (std::ranges::count(ofCameras, metadata.format) == 0)
        return camera;
    const std::pair<int, const char*> groups[] = {
        {FIMD_COMMENTS, "Comments"},
        {FIMD_EXIF_MAIN, "Exif - main info"},
        {FIMD_EXIF_EXIF, "Exif - advanced info"},
        {FIMD_EXIF_GPS, "Exif GPS"},
        {FIMD_EXIF_INTEROP, "Exif interoperability"},
        {FIMD_IPTC, "IPTC/NAA"},
        {FIMD_GEOTIFF, "GEOTIFF"},
    };
    for (const auto& [group, title] : groups)
        buildExifTable(metadata, group, title, camera);
    // Has to follow the loop, which fills in the make. Without a make there is no table for the
    // maker's notes.
    if (!camera.make.isEmpty())
        buildExifTable(metadata, FIMD_EXIF_MAKERNOTE, camera.make + " Makernote", camera);
    return camera;
}

QString textOf(const PhotoMetadata& metadata, int group, const char* name)
{
    const auto tag = std::ranges::find_if(
        metadata.tags, [=](const PhotoTag& each) { return each.group == group && each.name == name; });
    return tag != metadata.tags.end() ? tag->text : QString();
}

} // namespace

const PhotoMetadata& CExposure::metadata() const
{
    // Two steps, each done once and kept: the file gives the bytes, the bytes give the tags. If a
    // step throws, its member stays empty and the next call tries again, but bytes that have been
    // read are not fetched a second time.
    if (!m_CameraBytes)
        m_CameraBytes = toBytes(metadataOfFile(m_sFilePath));
    if (!m_Metadata) {
        m_Metadata = metadataOf(*m_CameraBytes);
        // The tables were built from earlier tags, so camera() must build them anew.
        m_Camera.reset();
    }
    return *m_Metadata;
}

const CameraData& CExposure::camera() const
{
    static const CameraData unknown;
    // Once the bytes are here the drive isn't needed, and its silence doesn't matter. The empty
    // answer is not stored, so a later call tries again.
    if (!m_Camera && !m_CameraBytes && isDriveSilent(QFileInfo(m_sFilePath).path(), false))
        return unknown; // who only looks at it doesn't wait, and finds it once the drive is awake
    if (!m_Camera)
        try {
            m_Camera = cameraDataOf(metadata());
        } catch (const UnusablePhoto&) {
            m_Camera.emplace(); // windows ask often, and should wait only once
        }
    return *m_Camera;
}

int64_t secondsSince1980(const QString& time)
{
    // Even an empty text splits into one part, so parts[0] exists; value(1) yields an empty text
    // when there is no time. Both cases end as -1.
    const QStringList parts = time.split(' ');
    const QDate date = QDate::fromString(parts[0], "yyyy:M:d");
    const QTime clock = QTime::fromString(parts.value(1), "H:m:s");
    const bool isKnown = date.isValid() && clock.isValid() && date.year() >= 1980 && date.year() <= 2054;
    // "1980:1:2 0:0:10" gives 1 * 86400 + 10 = 86410.
    return isKnown ? QDate(1980, 1, 1).daysTo(date) * 86400 + QTime(0, 0).secsTo(clock) : -1;
}

int64_t captureTimeOf(const PhotoMetadata& metadata)
{
    const QString taken = textOf(metadata, FIMD_EXIF_EXIF, "DateTimeOriginal");
    // The second tag steps in only when the first is absent or empty. A first one that can't be
    // parsed gives -1.
    return secondsSince1980(taken.isEmpty() ? textOf(metadata, FIMD_EXIF_MAIN, "DateTime") : taken);
}

QString CExposure::getGPSLatitude() const
{
    // The reference stands directly before the number, as in "N48.13930511". Without a position
    // only the reference is left, if there is one.
    return camera().latitudeRef + inDegrees(camera().latitude);
}

QString CExposure::getGPSLongitude() const
{
    return camera().longitudeRef + inDegrees(camera().longitude);
}
