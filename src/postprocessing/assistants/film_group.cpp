/*
 * A list of films, two buttons for the place and two sliders are turned into finishing settings.
 * User actions change the controls first, then apply() copies film, intensity and grain into the
 * settings, and settingsChanged asks for new tiles. The place takes another way: it lives in the
 * core settings, where setPlace() writes it and save() reads it. Rows of the list and ids of films
 * differ, because separators take a row but no id.
 */
#include "postprocessing/assistants/film_group.h"

#include "core/settings.h"
#include "postprocessing/assistants/group_controls.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/dock/project_values.h"
#include "postprocessing/run/chain_step.h"
#include "ui/kit/parameter_slider.h"
#include "ui/main_window_interface.h"

#include <QComboBox>

FilmGroup::FilmGroup(const std::vector<FilmType>& entries) : DockGroup(Never)
{
    QVBoxLayout* const box = addGroupBox(*this, dockText("Filmtyp"));
    box->setContentsMargins(11, 5, 11, 11);
    QHBoxLayout* const row = addFullRow(box);
    QPushButton* const browse = addIconButton(row, "HDRBrowser", tr("Tooltip FilmType Browser Button"), {32, 26});
    m_pReset = addIconButton(row, "FilmTypeToDefault", tr("Tooltip Filmtyp ResetButton"), {20, 20});
    m_pList = addControl(row, new QComboBox, tr("Tooltip Filmtyp"), {0, 26});
    m_pBefore = checkable(addIconButton(row, "FilmTypPre", tr("Tooltip Filmtyp PreButton"), {18, 20}));
    m_pAfter = checkable(addIconButton(row, "FilmTypPost", tr("Tooltip Filmtyp PostButton"), {18, 20}));
    m_pIntensity = addSlider(box, {tr("Intensität"), tr("schwach"), tr("stark"),
                                   tr("tooltip Filmtype Intensity Slider"), "stop:0 #1f1f1f, stop:1 #dfdfdf"});
    m_pGrain = addSlider(box, {tr("Körnung"), tr("gering"), tr("hoch"), tr("tooltip Filmtype Graining Slider"),
                               "stop:0 #6f6f6f, stop:0.1 #8f8f8f, stop:0.2 #5f5f5f, stop:0.3 #9f9f9f, "
                               "stop:0.4 #5f5f5f, stop:0.5 #afafaf, stop:0.6 #4f4f4f, stop:0.7 #bfbfbf, "
                               "stop:0.8 #3f3f3f, stop:0.9 #cfcfcf, stop:1 #2f2f2f"});
    browse->hide();

    m_pList->setMaxVisibleItems(30);
    for (const FilmType& entry : entries)
        if (entry.isSeparator)
            m_pList->insertSeparator(m_pList->count());
        else {
            // The id is the film's index in m_Films and travels as the item's data. With a film, a
            // separator and two more films, the last one has row 3 but id 2.
            m_pList->addItem(entry.name, int(m_Films.size()));
            m_Films.push_back(entry);
        }

    connect(browse, &QPushButton::clicked, this, &FilmGroup::browseFilms);
    connect(m_pReset, &QPushButton::clicked, this, &FilmGroup::removeFilm);
    connect(m_pList, &QComboBox::currentIndexChanged, this, [this](int row) {
        chooseFilm(row);
        emit settingsChanged(RenewsTiles);
    });
    // A click toggles a checkable button, so a click on the one already checked arrives with isNew
    // false; setPlace() then checks it again. Without a film the place makes no difference to the
    // picture, so nothing is emitted.
    for (QPushButton* const place : {m_pBefore, m_pAfter})
        connect(place, &QPushButton::clicked, this, [this, place](bool isNew) {
            setPlace(place == m_pAfter);
            if (isNew && getFilmTypeId() != 0)
                emit settingsChanged(RenewsTiles);
        });
    // The start values are set before connecting, so they call neither apply() nor
    // settingsChanged.
    for (const auto& [slider, initial] : {std::pair(m_pIntensity, 100), std::pair(m_pGrain, 20)}) {
        slider->setDefaultValue(initial);
        slider->resetToDefault();
        slider->hide();
        connect(slider, &HDRSlider::valueUpdated, this, [this] {
            apply();
            emit settingsChanged(RenewsTiles);
        });
    }
    setPlace(MP_UI_GetFilmTypePrePost());
    apply();
}

int FilmGroup::getFilmTypeId() const
{
    return m_pList->currentData().toInt();
}

// Goes through the list's own signal, so chooseFilm() and settingsChanged follow. When row 0 is
// already current, nothing happens.
void FilmGroup::removeFilm()
{
    m_pList->setCurrentIndex(0);
}

// The row must be current before the grain is set, since the id comes from the current item.
void FilmGroup::select(int row)
{
    const QSignalBlocker silent(m_pList);
    m_pList->setCurrentIndex(row);
    // Without a readable film file there is no film to index; the grain then keeps its former
    // default.
    if (!m_Films.empty())
        m_pGrain->setDefaultRelative(m_Films[size_t(getFilmTypeId())].defaultGrain());
    m_pGrain->resetToDefault();
}

void FilmGroup::chooseFilm(int row)
{
    select(row);
    m_pIntensity->resetToDefault();
    apply();
}

void FilmGroup::setPlace(bool isAfterChain)
{
    MP_UI_SetFilmTypePrePost(isAfterChain);
    m_pBefore->setChecked(!isAfterChain);
    m_pAfter->setChecked(isAfterChain);
}

// Must follow each change of film, intensity or grain, or the finishing settings keep the old
// values.
void FilmGroup::apply()
{
    const int id = getFilmTypeId();
    m_pReset->setEnabled(id != 0);
    editFinishingSettings([&](FinishingSettings& settings) {
        settings.filmType = id;
        // Id 0 takes an empty FilmType, whose values are all 0, instead of looking into m_Films.
        // This also covers an empty list, whose missing data reads as 0.
        settings.film = (id != 0 ? m_Films[size_t(id)] : FilmType()).values;
        settings.filmIntensity = m_pIntensity->relativeValue();
        settings.filmGrain = m_pGrain->relativeValue();
    });
}

void FilmGroup::browseFilms()
{
    QStringList names;
    for (const FilmType& film : m_Films)
        names << film.name;
    // Noted first, because select() and chooseFilm() overwrite the sliders.
    const int formerRow = m_pList->currentIndex();
    const float intensity = m_pIntensity->relativeValue(), grain = m_pGrain->relativeValue();
    // The callback refers to the local variables, so it must not run after chooseVariant() has
    // returned. It gets an id, which findData() turns into a row, or nothing, which brings back
    // the former film.
    g_pMainWindow->chooseVariant(names, [&](std::optional<int> id) {
        if (id)
            return chooseFilm(m_pList->findData(*id));
        // Comes before the two sliders, because it resets the grain to the film's default.
        select(formerRow);
        m_pIntensity->setRelativeValueAndMark(intensity);
        m_pGrain->setRelativeValueAndMark(grain);
        apply();
    });
}

void FilmGroup::save(QSettings& project) const
{
    store(project, "FilmTyp", m_pList->currentIndex());
    store(project, "FilmTypPrePost", MP_UI_GetFilmTypePrePost());
    store(project, "FilmTypIntensitySlider", m_pIntensity->relativeValue());
    store(project, "FilmTypGrainingSlider", m_pGrain->relativeValue());
}

// A project starts without a film.
void FilmGroup::load(const QSettings& project)
{
    select(0);
    // Without a stored place the film goes after the chain.
    setPlace(storedIndex(project, "FilmTypPrePost", 2).value_or(1));
    apply();
}
