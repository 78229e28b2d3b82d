#pragma once

// A chain of operators that gives a stacked picture its look. The current look, every preset and every project
// holds one; a preset file stores it.

#include "postprocessing/chain/chain_entry.h"

#include <QPixmap>
#include <QStringList>

class CExposureSeries;
class RunMemory;
struct FinishingSettings;
struct PictureView;

// What became of a preset file that was to be read.
struct PresetReading
{
    bool readable = false;      // false: missing or damaged, and the chain is as it was
    QStringList missingEffects; // operators that this program doesn't have; the others were read

    bool isComplete() const { return readable && missingEffects.isEmpty(); }
};

class CPostProcessing
{
public:
    std::vector<SPPOperator> m_vOperators; // in the order in which they run
    std::vector<SPPOperator> m_vLastRun;   // as they made the shown picture

    bool m_bForceUpdate = false; // calculate again even when it is the chain already shown
    bool m_bDirty = false;       // changed since the last full calculation
    bool m_bEdited = false;      // by the user, in the post-processing dock
    int m_iTimeStamp = 0;        // seconds since 1970

    // --- Names ---
    void setDisplayName(const QString& name) { m_sDisplayName = name; }
    QString getDisplayName() const; // translated, but for names that the user gave
    QString getFullDisplayName() const;
    void setCategory(const QString& category) { m_sCategory = category; }
    QString getCategory() const { return m_sCategory; }
    static constexpr char userCategory[] = "user"; // of the user's own
    void setSearchTag(const QString& tag) { m_sSearchTag = tag; }
    QString getSearchTagText() const;
    void setTimeStampNow() { m_iTimeStamp = currentTimeStamp(); }
    static int currentTimeStamp();

    // --- Preset files ---
    static constexpr int fileFamily = 3; // of the programs that read one another's
    void setFilePath(const QString& path) { m_sFilePath = path; }
    QString getFilePath() const { return m_sFilePath; }
    PresetReading readPreset();                        // from its own file
    PresetReading appendFromFile(const QString& path); // adds the entries of another one
    // False: not written, and the former file is as it was. `newStamp` makes it a preset of the user.
    [[nodiscard]] bool writePreset(bool newStamp) const;
    [[nodiscard]] bool writeToFile(const QString& path, bool newStamp) const;

    // --- Entries ---
    // What is special about an entry's effect: a blend mode, shapes that limit it, or both. Or it has no such
    // controls.
    enum BlendState { Plain = 0, Blended = 1, Limited = 2, WithoutBlending = 4 };
    int getOperatorBlendState(int i) const;
    static bool isOperatorEffective(const SPPOperator& entry); // false: with these values it changes nothing
    // Entry i as it was in the last full run; null if it took no part.
    const SPPOperator* entryOfLastRun(int i) const;

    // --- Running it (see ../run/), one chain at a time ---
    // Turns a stacked picture into the finished one, in its place. Its series knows how large the photos are and
    // how far away everything in them is; without one (null) the picture is a whole photo of a level scene. False:
    // a step failed or the run was aborted, and the picture lacks what didn't run.
    bool Process(const PictureView& picture, const CExposureSeries* series, const FinishingSettings& settings,
                 RunMemory* memory = nullptr) const;
    // How a small picture would look: quickly, without the optimizers, and the user is told nothing. Null without
    // memory.
    QPixmap preview(const PictureView& stack, const CExposureSeries* series,
                    const FinishingSettings& settings) const;

private:
    PresetReading read(const QString& path, bool append);

    QString m_sDisplayName, m_sCategory, m_sFilePath, m_sSearchTag;
};
