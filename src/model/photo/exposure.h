#pragma once

// A photo of a series, and what it has in common with the series itself: a picture in full size and a smaller one
// for work on the screen.

#include "decoder/answer.h"
#include "model/files/photo_pixels.h"
#include "model/photo/geometry_change.h"
#include "model/photo/picture_memory.h"
#include "model/photo/picture_view.h"
#include "model/series/series_settings.h"

#include <map>
#include <optional>
#include <QCoreApplication>
#include <QPixmap>
#include <QString>
#include <vector>

constexpr int smallestPhotoSide = 200; // pixels

class IExposure
{
    Q_DECLARE_TR_FUNCTIONS(IExposure)

public:
    IExposure() = default;
    virtual ~IExposure() = default;
    IExposure(const IExposure&) = delete;
    IExposure& operator=(const IExposure&) = delete;

    int m_iWidth = -1, m_iHeight = -1;
    PixelBuffer m_pImage;
    int m_iPreviewWidth = -1, m_iPreviewHeight = -1;
    PixelBuffer m_pPreview;

    PictureView full() const { return {m_pImage.get(), m_iWidth, m_iHeight}; }
    PictureView preview() const { return {m_pPreview.get(), m_iPreviewWidth, m_iPreviewHeight}; }
    PictureView current() const; // the one that the program works on, by the preview switch

    virtual bool allocateBuffers(); // what is missing, for these sizes; false without memory, which is reported
    void releaseFullBuffer();       // while the program works on previews

    // Pictures for the screen, from any thread. They fit into the requested size; without one (0) they have their
    // own, and the frame around them takes the colour of their border.
    bool fitToSize(int& width, int& height) const;
    QPixmap getPixmap(int width, int height) const;
    QPixmap getHistogramPixmap(int width, int height, const struct HistogramSwitches& shown) const;
    // Tinted in red, green and blue by the weights of three photos, of which each may be null.
    QPixmap getWeightOverlayPixmap(int width, int height, float opacity, const class CExposure* red,
                                   const CExposure* green, const CExposure* blue) const;

protected:
    void resamplePreview();                 // from the full size
    void fitPreviewSize(float megapixels);  // the preview's size follows from the full one
    bool isMemoryLeft(size_t values) const; // reports when there isn't
};

struct ExifSection
{
    QString title; // plain text
    QString table; // HTML
    bool operator==(const ExifSection&) const = default;
};

// What the camera wrote into a photo's file.
struct CameraData
{
    QString make = {}, model = {};
    int iso = -1;
    float exposureTime = 0;                                                     // seconds
    QString latitudeRef = {}, latitude = {}, longitudeRef = {}, longitude = {}; // "N" and "48:8:21.50"
    std::map<int, ExifSection> sections = {}; // all, to read; by number, as the image-file library counts them
};

class CExposure : public IExposure
{
public:
    QString m_sFilePath, m_sFileName;
    void setFilePath(const QString& path);
    QString getFilePath() const { return m_sFilePath; }
    QString getFileName() const { return m_sFileName; }

    // How the photo counts in the series
    bool m_bActive = true;
    bool m_bMaster = false; // the others are aligned with this one
    bool m_bDark = false, m_bFlat = false;
    float m_fGlobalWeight = 1;
    float m_fAvgLuminance = 0;     // 0..1
    float m_fExposureValue = 0.5f; // 0..1, 0.5 = as it was taken
    bool m_bSynthetic = false;     // made from the master, with another exposure
    bool m_bSyntheticInPreview = false;

    PixelBuffer m_pWeightMap, m_pPreviewWeightMap; // calculated, one value a pixel
    ManualWeightMap m_pManualWeightMap, m_pPreviewManualWeightMap;
    std::vector<uint8_t> m_LevelMap;    // of the preview, blurred: by it the photos of a batch find their series
    uint16_t* currentWeightMap() const; // by the preview switch
    const ManualWeightMap& currentManualWeightMap() const;

    bool allocateBuffers() override;
    void reallocatePreview(); // after a change of the preview size; its content is left to updatePreview
    void updatePreview();     // picture and manual weights, from the full size
    void updatePreviewManualWeights();

    // From a file to a photo: setImageFile takes path and size and refuses what can't be used, takeBitmap converts
    // and prepares the pixels. `targetLuminance` is the brightness that the camera gave a RAW file, or negative.
    virtual bool setImageFile(const QString& path, QSize size);
    virtual bool takeBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings& import,
                            const LuminanceSettings& luminance);
    virtual bool convertBitmap(PhotoPixels pixels, float targetLuminance, const ImportSettings& import,
                               const LuminanceSettings& luminance);
    bool reload(const ImportSettings& import, const LuminanceSettings& luminance,
                const SeriesGeometry& geometry = {});

    void reExpose(float exposureValue); // the picture looks as if taken with this exposure
    void matchLuminance(float targetLuminance);
    void extractHighlightDetails();
    bool makeSynthetic(const CExposure& source, float exposureValue); // negative: 0.5

    // Turns or mirrors in two steps: the picture is drawn elsewhere, and then takes the place of the old one. The
    // old one's memory is left in `picture`, with nothing of use in it.
    void drawTurned(GeometryChange::Kind kind, uint16_t* picture) const;
    void takeTurned(GeometryChange::Kind kind, PixelBuffer& picture);
    void crop(int left, int top, int right, int bottom, bool rebuildPreview);

    // What the camera wrote. It came with the photo, or with its project, as bytes into which nobody looks before
    // somebody asks. Only an older project, which doesn't hold them, or a photo of which they couldn't be read,
    // leads back to the photo's file. Throws an UnusablePhoto when they can't be read now either.
    const PhotoMetadata& metadata() const;
    const CameraData& camera() const; // of it, what there is to read; nothing when it can't be read
    mutable std::optional<QByteArray> m_CameraBytes;
    mutable std::optional<PhotoMetadata> m_Metadata;
    mutable std::optional<CameraData> m_Camera;
    const std::map<int, ExifSection>& getExifTags() const { return camera().sections; }
    QString getMake() const { return camera().make; }
    QString getModel() const { return camera().model; }
    QString getGPSLatitude() const; // "N48.13930511"
    QString getGPSLongitude() const;
    int64_t m_iCaptureTime = -1; // seconds since the start of 1980

    QPixmap getMapPixmap(int width, int height) const; // the weights in grey
};

int64_t secondsSince1980(const QString& time); // "2012:03:01 01:00:00", as cameras write it; -1: makes no sense
int64_t captureTimeOf(const PhotoMetadata& metadata);

QString fileNameOfPath(const QString& path); // behind the last slash or backslash
bool lessCaseInsensitive(const QString& a, const QString& b);
void reportPhoto(int phase, const QString& name, const QString& text, int type); // "name: text"
void reportShortMemory(int phase);
