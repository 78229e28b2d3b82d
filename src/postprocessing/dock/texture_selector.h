#pragma once

#include <QDialog>
#include <vector>

class QAbstractSlider;
class QButtonGroup;
class QPushButton;

// Shows the textures that a slider stands for side by side, to choose one by sight.
class CTextureSelector : public QDialog
{
    Q_OBJECT

public:
    explicit CTextureSelector(QWidget* parent);

    // Waits for the user. The slot of the chosen texture; without a choice the slider's value.
    int selectForSlider(const QAbstractSlider* slider);

    struct Grid
    {
        int columns = 0, rows = 0, cellSize = 0; // all 0 when there is no room

        bool operator==(const Grid&) const = default;
    };
    // The smallest that holds so many textures, or else the largest.
    static Grid gridFor(int count, QSize room);

private:
    void showTextures(const Grid& grid, int firstSlot, int count);

    std::vector<QPushButton*> m_Buttons; // row by row
    QButtonGroup* const m_pGroup;        // a button's id is its slot
    int m_iValue = -1;
};
