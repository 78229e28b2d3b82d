/*
 * Turns a set of kinds into file suffixes, and puts paths in order by folder first, then by whole
 * path, with digits compared as numbers.
 */
#include "model/files/photo_names.h"

#include "ui/program_state.h"

#include <algorithm>
#include <QFileInfo>

QStringList photoSuffixes(int kinds)
{
    // What cameras and picture programs write.
    constexpr std::pair<PhotoKinds, const char*> table[] = {
        {JpegPhotos, "jpg jpeg jif"},
        {TiffPhotos, "tif tiff tif32"},
        {PngPhotos, "png"},
        {OtherPhotos, "jp2 bmp psd pcx tga pcd ppm koa iff lbm pict pct pic sgi"},
        {FloatPhotos, "exr hdr pfm"},
        {RawPhotos, "dng cr2 crw raf fff 3fr iiq kdc dcr mrw nef nrw nrf orf rw2 raw rwl pef x3f srw sr2 srf arw"}};
    QStringList suffixes;
    for (const auto& [kind, names] : table)
        if (kinds & kind)
            suffixes += QString(names).split(' ');
    return suffixes;
}

OrderByNumber::OrderByNumber() : m_Collator(shownLocale())
{
    m_Collator.setNumericMode(true);
}

bool OrderByNumber::operator()(const QString& path, const QString& other) const
{
    int order = m_Collator.compare(QFileInfo(path).path(), QFileInfo(other).path());
    if (!order)
        order = m_Collator.compare(path, other);
    // The collator may call two different paths equal. Plain comparison then decides, so that only
    // identical paths tie and the order doesn't depend on how the list came.
    return order ? order < 0 : path < other;
}

void sortByNumber(QStringList& files)
{
    files.removeDuplicates();
    const OrderByNumber order;
    // std::sort takes its comparison by value; the reference lets it work with this one collator.
    std::sort(files.begin(), files.end(), std::cref(order));
}
