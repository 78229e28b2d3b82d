#pragma once

#include "postprocessing/assistants/film_types.h"
#include "postprocessing/dock/dock_group.h"

class HDRSlider;
class QComboBox;
class QPushButton;

// Gives the picture the look of a film, before or after the operators of the chain.
class FilmGroup : public DockGroup
{
    Q_OBJECT

public:
    explicit FilmGroup(const std::vector<FilmType>& entries = readFilmTypes(filmTypesPath()));

    int getFilmTypeId() const; // 0: none
    void removeFilm();         // as the user does

    void save(QSettings& project) const override;
    void load(const QSettings& project) override;

private:
    void select(int row); // silently, with the film's own grain
    void chooseFilm(int row);
    void setPlace(bool isAfterChain);
    void browseFilms();
    void apply();

    std::vector<FilmType> m_Films; // by id
    QComboBox* m_pList;
    QPushButton *m_pReset, *m_pBefore, *m_pAfter;
    HDRSlider *m_pIntensity, *m_pGrain;
};
