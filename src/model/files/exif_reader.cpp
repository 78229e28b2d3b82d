// What the camera wrote into a photo's file, as tables to read and as values to work with.

#include "core/log.h"
#include "core/stopwatch.h"
#include "model/files/image_decoding.h"
#include "model/photo/exposure.h"

#include <cmath>
#include <FreeImage.h>
#include <QDate>
#include <QRegularExpression>

namespace {

QString textOf(FREE_IMAGE_MDMODEL model, FITAG* tag)
{
    return QString::fromUtf8(FreeImage_TagToString(model, tag)).trimmed();
}

QString textOf(FREE_IMAGE_MDMODEL model, const char* key, FIBITMAP* bitmap)
{
    FITAG* tag = nullptr;
    return FreeImage_GetMetadata(model, bitmap, key, &tag) ? textOf(model, tag) : QString();
}

// As photographers write it: short times as a part of a second, long ones with at most one decimal.
QString shutterTime(int numerator, int denominator)
{
    const double seconds = double(numerator) / denominator;
    if (seconds < 0.3 || (numerator == 1 && denominator > 1))
        return "1/" + QString::number(std::lround(1 / seconds));
    return QString::number(std::round(seconds * 10) / 10, 'g', 12);
}

// "1/250 sec" or "2 sec". Rounds the text and returns the seconds.
float readExposureTime(QString& text)
{
    const qsizetype slash = text.indexOf('/'), blank = text.lastIndexOf(' ');
    const int first = text.first(std::max<qsizetype>(slash < 0 ? blank : slash, 0)).toInt();
    if (slash < 0)
        return float(first);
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
    for (int i = 0; i < 4; ++i)
        degrees += parts.value(i).toFloat() / units[i];
    return QString::number(degrees, 'f', 8);
}

// Reads one group of tags, as a table with name, value and meaning.
void buildExifTable(FIBITMAP* bitmap, const QString& title, int number, CameraData& camera)
{
    const auto model = FREE_IMAGE_MDMODEL(number);
    FITAG* tag = nullptr;
    FIMETADATA* search = FreeImage_FindFirstMetadata(model, bitmap, &tag);
    if (!search)
        return;
    const std::pair<const char*, QString*> texts[] = {
        {"Make", &camera.make},
        {"Model", &camera.model},
        {"GPSLatitudeRef", &camera.latitudeRef},
        {"GPSLongitudeRef", &camera.longitudeRef},
        {"GPSLatitude", &camera.latitude},
        {"GPSLongitude", &camera.longitude},
    };

    QString table = R"(<table border="1" cellspacing="0" cellpadding="0">)";
    do {
        const QString key = FreeImage_GetTagKey(tag), meaning = FreeImage_GetTagDescription(tag);
        QString value = textOf(model, tag);
        if (key == "ExposureTime")
            camera.exposureTime = readExposureTime(value);
        else if (key == "ISOSpeedRatings" || key == "Tag 0x8832")
            camera.iso = value.toInt();
        for (const auto& [name, text] : texts)
            if (key == name && !value.isEmpty())
                *text = value;
        table += QString(R"(<TR><TD width="125">%1</TD><TD width="200">%2</TD><TD width="200">%3</TD></TR>)")
                     .arg(key.toHtmlEscaped(), value.toHtmlEscaped(),
                          meaning.isEmpty() ? "&nbsp;" : meaning.toHtmlEscaped());
    } while (FreeImage_FindNextMetadata(search, &tag));
    FreeImage_FindCloseMetadata(search);
    camera.sections[number] = {title, table + "</table>"};
}

CameraData LoadExif(const QString& path)
{
    const double start = MP_getTime();
    CameraData camera;
    switch (formatOfContent(path)) {
    case FIF_JPEG:
    case FIF_PNG:
    case FIF_TIFF:
    case FIF_GIF:
    case FIF_RAW:
        break;
    default:
        return camera;
    }
    const Bitmap photo = loadImageHeader(path);
    if (!photo)
        return camera;
    const std::pair<FREE_IMAGE_MDMODEL, const char*> groups[] = {
        {FIMD_COMMENTS, "Comments"},
        {FIMD_EXIF_MAIN, "Exif - main info"},
        {FIMD_EXIF_EXIF, "Exif - advanced info"},
        {FIMD_EXIF_GPS, "Exif GPS"},
        {FIMD_EXIF_INTEROP, "Exif interoperability"},
        {FIMD_IPTC, "IPTC/NAA"},
        {FIMD_GEOTIFF, "GEOTIFF"},
    };
    for (const auto& [model, title] : groups)
        buildExifTable(photo.get(), title, model, camera);
    if (const QString make = textOf(FIMD_EXIF_MAIN, "Make", photo.get()); !make.isEmpty())
        buildExifTable(photo.get(), make + " Makernote", FIMD_EXIF_MAKERNOTE, camera);
    logLine("%11.4f ms LoadExif()", MP_getElapsedSince(start));
    return camera;
}

} // namespace

const CameraData& CExposure::camera() const
{
    if (!m_Camera)
        m_Camera = LoadExif(m_sFilePath);
    return *m_Camera;
}

void CExposure::readCaptureTime(FIBITMAP* bitmap)
{
    QString text = textOf(FIMD_EXIF_EXIF, "DateTimeOriginal", bitmap);
    if (text.isEmpty())
        text = textOf(FIMD_EXIF_MAIN, "DateTime", bitmap); // when the file was written, by the camera or since
    const QStringList parts = text.split(' ');
    const QDate date = QDate::fromString(parts[0], "yyyy:M:d");
    const QTime time = QTime::fromString(parts.value(1), "H:m:s");
    const bool isKnown = date.isValid() && time.isValid() && date.year() >= 1980 && date.year() <= 2054;
    m_iCaptureTime = isKnown ? QDate(1980, 1, 1).daysTo(date) * 86400 + QTime(0, 0).secsTo(time) : -1;
}

QString CExposure::getGPSLatitude() const
{
    return camera().latitudeRef + inDegrees(camera().latitude);
}

QString CExposure::getGPSLongitude() const
{
    return camera().longitudeRef + inDegrees(camera().longitude);
}
