#pragma once

#include "postprocessing/dock/dock_group.h"

class QComboBox;

// How much each colour counts in the luminance: as the options say, as the whole picture suggests, or as the
// surroundings of each pixel do.
class ColourSpaceGroup : public DockGroup
{
    Q_OBJECT

public:
    ColourSpaceGroup();

    void followOptions(); // silently, after the options have changed

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;

private:
    enum Choice { Inactive, PictureMean, Supersampling, ChoiceCount };
    void choose(int choice);

    QComboBox* m_pChoice;
};
