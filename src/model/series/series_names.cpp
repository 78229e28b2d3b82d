// What a series is called: by its folder, its camera and its files.

#include "model/series/exposure_series.h"
#include "model/series/result_names.h"
#include "ui/user_paths.h"

#include <QDir>
#include <QFileInfo>
#include <QRegularExpression>

QString folderOfPhotos()
{
    const CExposure* const master = g_pExposureSeries ? g_pExposureSeries->m_pMaster : nullptr;
    const QString folder = master ? QFileInfo(master->m_sFilePath).path() : QString();
    if (QFileInfo(folder).fileName().startsWith("LumetraImport-"))
        return QDir::homePath(); // the plug-in's temporary folder is no place for work
    return QDir::cleanPath(folder) == programPath() + "samples" ? QString() : folder; // that is the program's own
}

static const char* const makers[] = {
    "Canon",           "Fujifilm", "Leica",    "Nikon", "Olympus",       "Panasonic", "Pentax",         "Ricoh",
    "Samsung",         "Sigma",    "Sony",     "Apple", "Asus",          "BenQ",      "Casio",          "Epson",
    "Hewlett Packard", "HTC",      "JVC",      "Kodak", "Konica",        "Kyocera",   "LG Electronics", "Maxell",
    "Medion",          "Minolta",  "Motorola", "Sanyo", "Sony Ericsson", "Toshiba"};

// "Nikon D800 - ISO 100": the maker is named once, and not in capitals.
QString CExposureSeries::getCameraDescription(bool sanitize) const
{
    QString description;
    if (m_pMaster) {
        QString model = m_pMaster->getModel().trimmed(), make = m_pMaster->getMake().trimmed();
        for (const char* maker : makers)
            if (make.contains(maker, Qt::CaseInsensitive))
                make = maker;
        for (const char* maker : makers)
            if (model.contains(maker, Qt::CaseInsensitive))
                make.clear();
        model.truncate(25);
        make.truncate(20);
        if (make.size() > 1)
            description += make + " ";
        if (model.size() > 1) {
            description += model;
            if (const int iso = m_pMaster->camera().iso; iso > 0)
                description += " - ISO " + QString::number(iso);
        }
        for (const char* maker : makers)
            description.replace(QString(maker).toUpper(), maker);
    }
    if (description.isEmpty())
        return unknownCamera;
    if (sanitize) {
        static const QRegularExpression unsafe("[^A-Za-z0-9\\-+()_ ]");
        description = description.replace(unsafe, "_").trimmed();
    }
    return description;
}

QString CExposureSeries::buildResultFileName(int maxLength) const
{
    QStringList photos;
    for (const auto& exposure : m_Exposures)
        if (!exposure->m_bSynthetic)
            photos << exposure->m_sFileName;
    return resultNameOf(photos, maxLength);
}
