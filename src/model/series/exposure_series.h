#pragma once

// The document: a list of photos of one scene that is also its own stacked picture. Its own buffers (IExposure)
// hold the result, in the size that all photos have.
//
// Everything runs in the GUI thread, under a progress window that the caller has opened. Before loading or
// calculating, the caller copies the user's choices into m_Import, m_Stacking, m_Luminance, m_sKernel and
// m_fParameters.

#include "core/progress.h"
#include "model/files/image_loader.h"
#include "model/files/project_participants.h"
#include "model/series/last_stack.h"

#include <algorithm>
#include <functional>
#include <limits>
#include <QStringList>

struct SeriesFusionData;

// How a series gets smaller that won't fit into memory: a share of the photos is left out, at even distances, or
// their sides get another scale than the user has chosen, or only the first ones are taken.
struct SeriesReduction
{
    float leftOut = 0, scale = -1;
    int most = std::numeric_limits<int>::max();
};

// Whether photos fit into memory in the size in which the user wants to load them.
struct SeriesRoom
{
    int photos = 0, fitting = 0;
    QSize shrunkSize = {}; // in which all would fit
    SeriesReduction shrunk = {}, fewer = {};
};
// `freed`: bytes that the program will give back before it loads them.
SeriesRoom roomFor(const QStringList& paths, const ImportSettings& import, double freed = 0);

// What became of photos that were to be loaded.
struct SeriesLoading
{
    bool isStacked = false;
    bool isShrunk = false;      // to fit into memory
    QStringList stretched = {}; // the names of those that had to take the shape of the first
};

class CExposureSeries : public IExposure, public IProject
{
    Q_DECLARE_TR_FUNCTIONS(CExposureSeries)

public:
    static constexpr size_t maxExposures = 500;

    enum Role { Document, Temporary }; // the document is saved with the project and becomes g_pExposureSeries
    explicit CExposureSeries(Role role = Temporary);
    ~CExposureSeries() override;

    std::vector<std::unique_ptr<CExposure>> m_Exposures; // in the order in which they are shown
    CExposure* m_pMaster = nullptr;                      // the one with the master flag

    // What the user has chosen
    ImportSettings m_Import;
    StackingSettings m_Stacking;
    LuminanceSettings m_Luminance;
    QString m_sKernel; // the fusion operator
    FusionParameters m_fParameters{};

    // The depth of each pixel, and after PrepareDepthMap also its slope, as a picture
    int m_iDepthMapWidth = 0, m_iDepthMapHeight = 0;
    size_t m_iDepthMapPixels = 0; // for which there is memory
    PixelBuffer m_pDepthMap;

    float m_fDynamicRangeRatio = 1;
    SeriesGeometry m_Geometry; // what became of the photos since they were loaded

    // --- Photos ---
    // Both answer whether the photo is in the series now. A full one takes none.
    bool addExposure(SExposureFile file);
    bool appendExposure(std::unique_ptr<CExposure>& exposure); // which otherwise stays with the caller
    bool isFull() const { return m_Exposures.size() >= maxExposures; }
    void swapExposures(int i, int j);
    void removeExposure(CExposure* exposure, bool force);               // the master only with `force`
    std::unique_ptr<CExposure> takeExposure(const CExposure* exposure); // chooses no master, calculates nothing
    // Makes a photo synthetic or back; without one, adds a synthetic one at the end or the start.
    void createSyntheticExposure(CExposure* exposure, float value, bool append, bool recalculate);
    void updateSyntheticExposures();
    void chooseMaster(); // the photo in the middle

    // --- Loading ---
    // After a StopOffer was taken, what is in the series is of no use.
    SeriesLoading loadImages(const QStringList& paths, const SeriesReduction& reduction);
    SeriesLoading loadImages(const QStringList& paths); // smaller when memory is short
    // Scales a decoded file as the import settings say, or by `scale`, or to exactly the given size.
    static PhotoPixels rescaleBitmap(PhotoPixels pixels, const ImportSettings& import, float scale = -1,
                                     int width = -1, int height = -1);
    void prepareSeries(CExposure* onlyExposure, bool atLoad); // align, even out exposures, remove ghosts

    // --- The result ---
    // False: nothing has changed since storeCalcState and it isn't forced, or there was an error or nothing to
    // stack. With previews off, `fullOnly` leaves out the small picture.
    bool calculateResult(bool force, bool fullOnly);
    // False: the result lacks one that found no memory, and the user knows. (Without memory for the depth there is
    // no map.)
    bool hasAllSteps() const { return m_bHasAllSteps; }
    // The calculated ones can be calculated again, and take no memory before that.
    void releaseFullWeights();
    bool m_bKeepsFullWeights = true; // else they go as soon as the depth is known
    bool hasFullWeights() const { return m_LastStack.isFullSize(); }
    // While the user paints weights, a stack keeps what the next stroke needs. While a stroke is calculated, the
    // rows say where it has changed the weights; empty when anything else may have changed since the last result.
    bool m_bPainting = false;
    RowRange m_PaintedRows;
    void storeCalcState() { m_CalcSnapshot.store(*this); }
    bool checkChanged(bool clearSnapshot);
    void updatePreviews(); // after a change of their size
    float previewScalingFactor() const { return float(m_iPreviewWidth) / float(std::max(m_iWidth, 1)); }
    void CreateLuminanceRGBFromMaster();

    // --- Alignment and geometry. After a result other than MP_SUCCESS all photos are as they were ---
    void alignSeries(CExposure* onlyExposure, bool atLoad);
    int Resize(int left, int top, int right, int bottom, bool rebuildPreviews);
    int Mirror() { return turnAll(GeometryChange::Mirror); }
    int Flip() { return turnAll(GeometryChange::Flip); }
    int RotateLeft() { return turnAll(GeometryChange::RotateLeft); }
    int RotateRight() { return turnAll(GeometryChange::RotateRight); }
    std::function<void(const GeometryChange&, QSize before)> m_GeometryListener; // hears of each crop and turn

    // --- Weights of whole photos, and of what moves ---
    enum WeightPreset {
        OwnWeights, // stay as the user has set them
        EqualWeights,
        ByLuminance,
        ByCongruence, // with the master
        ByLuminanceAndCongruence,
        MasterDominant,
        BrightDominant,
        DarkDominant
    };
    void applyWeightPreset(int preset);
    void clearManualWeightMaps();
    void OptimizeLatitude(const CExposure* onlyExposure = nullptr); // photos as bright as the master
    void automaticDeGhosting(float strength);

    // --- RAW development ---
    // One picture, also in place; false when a step had to be left out.
    bool CalcRAWAdjustOnBuffer(const RawDevelopment& development, int width, int height, const uint16_t* source,
                               uint16_t* picture, ProgressShare progress = {}) const;
    bool hasRoomToDevelop() const;                         // nothing else takes as much memory
    bool developAllRaw(const RawDevelopment& development); // false: stopped, or no memory. No photo has changed
    bool isDeveloped() const;                              // by the one above

    // --- Batch processing ---
    float matchBatchSequence(const CExposure& candidate) const; // 0..1: how well a photo continues the series

    // --- Project ---
    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;
    const class LevelWriter* m_pLevelWriter = nullptr; // while the project is an undo level
    class LevelReader* m_pLevelReader = nullptr;
    // While photos change one after the other: makes them what they were before. The program may end in the middle,
    // and what is saved then must not be half of it.
    std::function<void()> m_PutBack;

    // --- What others ask. An index beyond the list means the nearest photo ---
    int getActiveCount() const;
    uint16_t* getExposureBuffer(int i) const { return at(i).current().pixels; }
    uint16_t* getExposureWeightMap(int i) const { return at(i).currentWeightMap(); }
    const int16_t* getExposureManualWeightMap(int i) const { return at(i).currentManualWeightMap().get(); }
    QString getExposureFileName(int i) const { return at(i).m_sFileName; }
    QString getOperatorKernel() const { return m_sKernel; }
    static constexpr char unknownCamera[] = "Unknown";
    QString getCameraDescription(bool sanitize) const; // `sanitize`: fit for a file name
    QString buildResultFileName(int maxLength) const;

private:
    CExposure& at(int i) const;
    void setMaster(CExposure* exposure);
    void rebuildPreviews();
    int turnAll(GeometryChange::Kind kind);
    void noteChange(const GeometryChange& change, QSize before);
    struct Borders findUnusedAreas() const; // what may be cut off, in percent
    bool calculatePass(bool isLast);
    void CreateDepthMap(SeriesFusionData& data, bool isLast);
    void PrepareDepthMap(float smoothing);
    void showDepth();

    SCalcSnapshot m_CalcSnapshot;
    LastStack m_LastStack;
    bool m_bHasAllSteps = true;
    const bool m_bDocument;
};

extern CExposureSeries* g_pExposureSeries; // the document; null without one

QString folderOfPhotos(); // from which the document was loaded, whether or not it is there now; empty without one

// A text for whoever gives up the open document for a stored one; empty when it can be loaded.
QString checkStoredSeries(const QSettings& settings, const QString& dataFolder);
double storedSeriesBytes(const QSettings& settings); // the memory that its photos will take
double photoBytes(QSize size);                       // that one photo takes with its weights, in both sizes
double memoryOf(const CExposureSeries& series);      // what closing the document gives back at least

// The size of a thumbnail.
void fitThumbnailSize(int width, int height, int* newWidth, int* newHeight);
