#pragma once

#include "model/files/project_participants.h"
#include "ui/windows/dock_base.h"

#include <vector>

class CExposure;
class CExposureSeries;
class HDRExposureGroupBox;

// The list of the photos of a series. The user switches them on and off, orders and weights them, and marks up to
// three with a colour, to correct by hand where each of them is used. The dock changes no photo: whoever is
// connected to its signals does, and calls setSeries.
class HDRExposureDockWidget : public HDRDockWidget, public IProject
{
    Q_OBJECT

public:
    explicit HDRExposureDockWidget(const QString& title, QWidget* parent = nullptr, Qt::WindowFlags flags = {});

    // With `refreshOnly` only the thumbnails are made anew, unless photos have come, gone or changed places.
    // Without a series the list is empty: call this before the series is deleted.
    void setSeries(CExposureSeries* series, bool refreshOnly);
    void releaseExposure(CExposure* exposure); // which is about to be deleted
    void dropSpareBoxes();                     // of a long series that has gone: each takes a third of a megabyte
    void clearGroupBoxes();                    // from the next setSeries on no photo shows additional controls
    void scrollToTop();
    int scrollPosition() const;
    void scrollTo(int position);

    // --- Colours: 0 red, 1 green, 2 blue ---
    void resetFrames();                              // no photo has one
    void highlightNearestExposure();                 // green for the master, red and blue for its active neighbours
    CExposure* exposureForId(int colour) const;      // null when there is none
    void markPhoto(int colour, const QString& path); // when the series has it

    void getHelpText(QString& html) override;
    bool saveToProject(QSettings* settings, const QString& dataFolder) override;
    bool loadFromProject(QSettings* settings, const QString& dataFolder) override;

public slots:
    void resetLabelHighlights();      // no thumbnail is chosen
    void ResetPresetToIndex(int idx); // how the weights were chosen, see CExposureSeries::applyWeightPreset

signals:
    void activateExposure(CExposure* pExposure, bool bActive);
    void syntheticExposure(CExposure* pExposure); // null: add one
    void deleteExposure(CExposure* pExposure);
    void displayExposureColour(CExposure* pExposure);
    void displayExposureWeightmap(CExposure* pExposure);
    void globalWeightChanged(CExposure* pExposure, float fGlobalWeight);      // 0..1
    void synExposureValueChanged(CExposure* pExposure, float fExposureValue); // 0..1
    void exposureMoved(int from, int to);
    void weightColorSelected();

private:
    friend class HDRExposureGroupBox;
    void updateMoveButtons();
    void moveBox(HDRExposureGroupBox* box, int by);
    HDRExposureGroupBox* scrollToNeighbour(const HDRExposureGroupBox& box, int by); // null: there is none
    void selectWeightColor(HDRExposureGroupBox* box);
    bool isLastActive(const CExposure* exposure) const;

    HDRExposureGroupBox* boxOfColour(int colour) const;
    bool showsPhotosOf(const CExposureSeries& series) const;
    void makeBoxes(size_t count);

    CExposureSeries* m_pSeries = nullptr;
    std::vector<HDRExposureGroupBox*> m_GroupBoxes; // made when a series needs them, and kept for the next
    int m_iPreset = 1;                              // equal weights
};
