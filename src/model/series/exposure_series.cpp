#include "model/series/exposure_series.h"

#include "core/machine_room.h"
#include "core/optional_result.h"
#include "core/progress.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "model/photo/operator_calls.h"
#include "model/progress_phases.h"
#include "model/series/image_jobs.h"
#include "model/timing_log.h"
#include "ui/main_window_interface.h"

#include <algorithm>
#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QRegularExpression>
#include <ranges>

CExposureSeries* g_pExposureSeries = nullptr;

CExposureSeries::CExposureSeries(Role role) : IProject(role == Document), m_bDocument(role == Document)
{
    if (m_bDocument)
        g_pExposureSeries = this;
}

CExposureSeries::~CExposureSeries()
{
    if (g_pExposureSeries == this)
        g_pExposureSeries = nullptr;
}

CExposure& CExposureSeries::at(int i) const
{
    return *m_Exposures[std::clamp(i, 0, int(m_Exposures.size()) - 1)];
}

int CExposureSeries::getActiveCount() const
{
    return int(std::ranges::count_if(m_Exposures, [](const auto& e) { return e->m_bActive; }));
}

// --- Adding ---

bool CExposureSeries::addExposure(SExposureFile file)
{
    if (isFull()) {
        progressText(PhaseNone, tr("Die maximale Anzahl ladbarer Bilddateien ist erreicht."), ProgressWarning);
        return true;
    }
    auto exposure = std::make_unique<CExposure>();
    if (!exposure->setImageFile(file.path, file.bitmap.get()))
        return false;

    const auto refuse = [&](const char* reason) {
        reportPhoto(PhaseLoad, exposure->m_sFileName, tr(reason), ProgressError);
        return false;
    };
    if (m_Exposures.empty()) {
        if (std::min(exposure->m_iWidth, exposure->m_iHeight) < smallestPhotoSide)
            return refuse("Die geladene Bilddatei hat eine zu geringe Auflösung.");
    } else {
        logLine("Size Match (Series - New Image): %d,%d - %d,%d", m_iWidth, m_iHeight, exposure->m_iWidth,
                exposure->m_iHeight);
        if (exposure->m_iWidth != m_iWidth || exposure->m_iHeight != m_iHeight)
            return refuse("Die geladene Bilddatei hat nicht die passene Auflösung.");
    }

    if (!exposure->takeBitmap(std::move(file.bitmap), file.targetLuminance, m_Import, m_Luminance))
        return false;
    return appendExposure(exposure), isFull();
}

bool CExposureSeries::appendExposure(std::unique_ptr<CExposure>& exposure)
{
    if (isFull())
        return false;
    if (m_Exposures.empty()) {
        m_iWidth = exposure->m_iWidth;
        m_iHeight = exposure->m_iHeight;
        m_iPreviewWidth = exposure->m_iPreviewWidth;
        m_iPreviewHeight = exposure->m_iPreviewHeight;
        m_Geometry = {m_iWidth, m_iHeight, {}};
    }
    m_Exposures.push_back(std::move(exposure));
    return true;
}

void CExposureSeries::swapExposures(int i, int j)
{
    std::swap(m_Exposures[i], m_Exposures[j]);
}

// --- Previews, luminance and synthetic photos ---

// The preview fills the window in which it is shown.
static void fitPreviewSizeTo(QSize area, int mode, float width, float height)
{
    while (int(width) >= area.width() - 10 || int(height) >= area.height() - 10) {
        width *= 0.999f;
        height *= 0.999f;
    }
    const float megapixels = float(int(width) / mode) * float(int(height) / mode) / 1'000'000;
    MP_UI_SetPreviewSize(std::clamp(megapixels, 0.3f, 2.5f));
    logLine("%d,%d -> %d,%d", area.width(), area.height(), int(width), int(height));
}

void CExposureSeries::updatePreviews()
{
    if (std::ranges::any_of(m_Exposures, [](const auto& e) { return !e->m_pImage; }))
        return;
    const QSize area = m_Stacking.previewArea;
    if (const int mode = MP_UI_GetPreviewMode(); mode >= 1 && area.width() > 150 && area.height() > 150)
        fitPreviewSizeTo(area, mode, float(m_iWidth), float(m_iHeight));

    const int formerWidth = m_iPreviewWidth, formerHeight = m_iPreviewHeight;
    fitPreviewSize(MP_UI_GetPreviewSize());
    if (m_iPreviewWidth != formerWidth || m_iPreviewHeight != formerHeight) {
        logSection("Previews neu erzeugen: %d,%d -> %d,%d", formerWidth, formerHeight, m_iPreviewWidth,
                   m_iPreviewHeight);
        m_pPreview.reset();
        for (const auto& exposure : m_Exposures)
            exposure->reallocatePreview();
        rebuildPreviews();
    }
}

void CExposureSeries::rebuildPreviews()
{
    const double start = MP_getTime();
    for (const auto& exposure : m_Exposures)
        if (exposure->m_bSynthetic && m_pMaster)
            reExposePicture(m_pMaster->full(), exposure->full(), 0.5f, exposure->m_fExposureValue);
    CThreadGroup group(m_iWidth, m_iHeight, 0);
    for (const auto& exposure : m_Exposures)
        group.addJob([&] { exposure->updatePreview(); });
    group.runAll();
    logTime(start, "build Preview exposure");
}

void CExposureSeries::CreateLuminanceRGBFromMaster()
{
    const double start = MP_getTime();
    applyLuminance(m_Luminance, m_pMaster ? m_pMaster->m_pImage.get() : nullptr, m_iWidth, m_iHeight);
    logTime(start, "CreateLuminanceRGBFromMaster");
}

void CExposureSeries::updateSyntheticExposures()
{
    if (!m_pMaster)
        return;
    for (const auto& exposure : m_Exposures)
        if (exposure->m_bSynthetic)
            exposure->makeSynthetic(*m_pMaster, exposure->m_fExposureValue);
}

// --- Names ---

QString folderOfPhotos()
{
    const CExposure* const master = g_pExposureSeries ? g_pExposureSeries->m_pMaster : nullptr;
    const QString folder = master ? QFileInfo(master->m_sFilePath).path() : QString();
    if (QFileInfo(folder).fileName().startsWith("LumetraImport-"))
        return QDir::homePath(); // the plug-in's temporary folder is no place for work
    if (QDir(folder) == QDir(QCoreApplication::applicationDirPath() + "/samples"))
        return {}; // nor is the program's own
    return QFileInfo(folder).isDir() ? folder : QString();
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
        m_pMaster->getExifTags(); // reads them, if nobody has yet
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
            if (m_pMaster->m_iISO > 0)
                description += " - ISO " + QString::number(m_pMaster->m_iISO);
        }
        for (const char* maker : makers)
            description.replace(QString(maker).toUpper(), maker);
    }
    if (description.isEmpty())
        return "Unknown";
    if (sanitize) {
        static const QRegularExpression unsafe("[^A-Za-z0-9\\-+()_ ]");
        description = description.replace(unsafe, "_").trimmed();
    }
    return description;
}

// IMG_0012, IMG_0013 and IMG_0014 become IMG_0012_3_4, or IMG_0012_3___4 when that gets too long.
QString CExposureSeries::buildResultFileName(int maxLength) const
{
    QStringList names;
    for (const auto& exposure : m_Exposures)
        if (!exposure->m_bSynthetic) {
            const QString& name = exposure->m_sFileName;
            const qsizetype dot = name.lastIndexOf('.');
            names << (dot < 0 ? name : name.first(dot));
        }
    if (names.isEmpty())
        return {};
    names.sort(Qt::CaseInsensitive);
    if (g_pMainWindow && g_pMainWindow->getSourceApplication() == "Lightroom")
        std::ranges::reverse(names);

    qsizetype common = names[0].size();
    for (const QString& name : names)
        common = std::min<qsizetype>(common, std::ranges::mismatch(names[0], name).in2 - name.begin());
    for (QString& name : names | std::views::drop(1))
        name.remove(0, common);
    if (const QString all = names.join('_'); all.size() <= maxLength)
        return all;
    QString result = names[0];
    if (names.size() > 1)
        result += "_" + names[1];
    if (names.size() > 2)
        result += "___" + names.last();
    return result;
}

void fitThumbnailSize(int width, int height, int* newWidth, int* newHeight)
{
    float w = float(width), h = float(height);
    if (width > 160) {
        int steps = 0;
        for (; h > 120 && w > 160 && steps < 1'000'000; ++steps) {
            w *= 0.999f;
            h *= 0.999f;
        }
        if (steps > 0) {
            w /= 0.999f;
            h /= 0.999f;
        }
    }
    tell(newWidth, int(w));
    tell(newHeight, int(h));
}
