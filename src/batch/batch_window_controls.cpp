// The controls of the batch window, and which of them each mode shows.

#include "batch/batch_window.h"
#include "batch/series_list.h"
#include "postprocessing/stacking/fusion_operators.h"
#include "raw/import_window.h"
#include "ui/kit/dialog_buttons.h"
#include "ui/kit/icon_button.h"
#include "ui/options/form.h"
#include "ui/program_state.h"
#include "ui/theme.h"
#include "ui/windows/message_box.h"

#include <QCheckBox>
#include <QComboBox>
#include <QLineEdit>
#include <QProgressBar>
#include <QPushButton>
#include <QScreen>

static constexpr int labelWidth = 100, fieldWidth = 200;
static constexpr QSize smallButton(64, 24);

// --- Building ---

void HDRBatchWindow::addFolders(QBoxLayout* column)
{
    auto* const boxes = new QHBoxLayout;
    column->addLayout(boxes);
    // Returns the field so that the caller can name and connect it. The type of select is left
    // open, as selectSource() returns nothing and selectTarget() a bool, which the connection
    // drops.
    const auto addFolder = [this](QBoxLayout* box, const QString& text, const QString& tip, const auto select) {
        QHBoxLayout* const row = addRow(box);
        addLabel(row, text, labelWidth);
        auto* const field = new QLineEdit;
        field->setFixedWidth(fieldWidth);
        row->addWidget(field);
        connect(addControl(row, new QPushButton("..."), tip, smallButton), &QPushButton::clicked, this, select);
        return field;
    };
    const auto addIndented = [](QBoxLayout* box) {
        QHBoxLayout* const row = addRow(box);
        // The empty label is as wide as the real ones and puts the control in line with the
        // fields.
        addLabel(row, {}, labelWidth);
        return row;
    };

    QVBoxLayout* const source = addGroup(boxes, tr("Quelldaten"));
    source->setAlignment(Qt::AlignTop);
    m_pSource =
        addFolder(source, tr("Quellordner:"), tr("Tooltip Quellpfad auswählen"), &HDRBatchWindow::selectSource);
    m_pSource->setObjectName("source");
    // This signal also comes when the program sets the text, so the series of an old folder do not
    // stay beside a new one.
    connect(m_pSource, &QLineEdit::textChanged, this, &HDRBatchWindow::sourceEdited);
    m_pRecursive = addControl(addIndented(source), new QCheckBox(tr("Unterverzeichnisse einbeziehen")),
                              tr("Checkbox rekursiv"));
    m_pRecursive->setObjectName("recursive");
    // Reacts to the user's click only. defaultClicked() sets the box by code and causes no scan
    // with it.
    connect(m_pRecursive, &QCheckBox::clicked, this, &HDRBatchWindow::scanSourceFolder);

    QVBoxLayout* const output = addGroup(boxes, tr("Ausgabedaten"));
    m_pTarget =
        addFolder(output, tr("Zielordner:"), tr("Tooltip Ausgabepfad auswählen"), &HDRBatchWindow::selectTarget);
    m_pTarget->setObjectName("target");
    // Comes from typing only: a folder that selectTarget() fills in does not take back a waiting
    // start.
    connect(m_pTarget, &QLineEdit::textEdited, this, [this] { setStartRequested(false); });
    QHBoxLayout* const formatRow = addRow(output);
    addLabel(formatRow, tr("Zielformat:"), labelWidth);
    m_pFormat = addControl(formatRow, new QComboBox, tr("Speicherformat wählen"), {fieldWidth, 0});
    m_pFormat->setObjectName("format");
    QHBoxLayout* const resortRow = addIndented(output);
    m_pResort = addControl(resortRow, new QCheckBox(tr("Dateien auf Festplatte umsortieren")),
                           tr("tooltip Dateien auf Festplatte umsortieren"));
    m_pResort->setObjectName("resort");
    connect(m_pResort, &QCheckBox::clicked, this, &HDRBatchWindow::resortOnlyClicked);
    // The widget around the layout is the group box, so hiding it hides the whole output part.
    m_NotInBrowser << output->parentWidget();
    // The first item is the empty label of the row. It has to go with the check box, or it would
    // still take up space.
    m_NotWithFloats << resortRow->itemAt(0)->widget() << m_pResort;
}

void HDRBatchWindow::addFilters(QBoxLayout* column)
{
    QHBoxLayout* const row = addRow(addGroup(column, tr("Dateifilter")));
    addLabel(row, tr("Dateityp:"), labelWidth);
    m_pFileType = addControl(row, new QComboBox, tr("tooltip Dateiextension Filter wählen"), {fieldWidth, 22});
    m_pFileType->setObjectName("fileType");
    const std::pair<QString, int> types[] = {{tr("alle Bilder"), AllPhotos}, {tr("Kamera RAW"), RawPhotos},
                                             {tr("Jpeg"), JpegPhotos},       {tr("Tif"), TiffPhotos},
                                             {tr("Png"), PngPhotos},         {tr("HDR-Formate"), FloatPhotos}};
    for (const auto& [text, kinds] : types)
        m_pFileType->addItem(text, kinds);
    // Connected after the list is filled: the first entry becomes current by itself, and the scan
    // this would cause reads the text filter, which is made further down.
    connect(m_pFileType, &QComboBox::currentIndexChanged, this, &HDRBatchWindow::scanSourceFolder);

    addLabel(row, {}, 97);
    addLabel(row, tr("Textfilter:"), labelWidth);
    m_pTextFilter = addControl(row, new QLineEdit, tr("tooltip Textfilter eingeben"), {fieldWidth, 22});
    m_pTextFilter->setObjectName("textFilter");
    // From the first key on, the series no longer fit the text, so a waiting start is taken back.
    connect(m_pTextFilter, &QLineEdit::textEdited, this, [this] { setStartRequested(false); });
    connect(m_pTextFilter, &QLineEdit::editingFinished, this, [this] {
        if (m_pTextFilter->text() != m_sScannedText) // a scan would undo the user's grouping
            m_Rescan.request();
    });
    QPushButton* const reset = iconButton("ResetTextFilter", tr("Tooltip Textfilter zurücksetzen"), false, 22);
    reset->setObjectName("resetFilter");
    row->addWidget(reset);
    // Clearing by code does not count as finished editing, so the scan is called directly. It also
    // notes the empty text as scanned.
    connect(reset, &QPushButton::clicked, this, [this] {
        m_pTextFilter->clear();
        scanSourceFolder();
    });
}

void HDRBatchWindow::addProcessing(QBoxLayout* column)
{
    QVBoxLayout* const box = addGroup(column, tr("Verarbeitung"));
    QHBoxLayout* const row = addRow(box);
    addLabel(row, tr("HDR Vorbereitung lumetra:"), labelWidth);
    QPushButton* const options = addControl(row, new QPushButton(themeIcon("rawdevelopmentSmall"), {}),
                                            tr("Tooltip HDR Vorbereiten lumetra"), smallButton);
    options->setObjectName("prepare");
    connect(options, &QPushButton::clicked, this, &HDRBatchWindow::prepare);

    // Makes a label with its list and ties the list to the previews. Both are returned, since the
    // float mode has to hide the preset's label too.
    const auto addChoice = [&](const QString& text, const QString& tip, BatchSeries::Outdated changes) {
        row->addSpacing(10);
        QLabel* const label = addLabel(row, text);
        QComboBox* const list = addControl(row, new QComboBox, tip, {232, 0});
        list->setMaxVisibleItems(15);
        // The handler keeps copies, as it outlives this function. Entries added later already
        // trigger it, but renewPreviews() returns while there are no series.
        connect(list, &QComboBox::currentIndexChanged, this, [=, this] { renewPreviews(changes); });
        return std::pair(label, list);
    };
    // Another algorithm outdates the stacked pictures, while a preset further down is passed as a
    // change of the look only.
    m_pOperator = addChoice(tr("Algorithmus:"), tr("Batch HDR Preset lumetra"), BatchSeries::Stack).second;
    m_pOperator->setObjectName("operator");
    const QStringList names = fusionPresetNames();
    // Begins after the custom preset. The data keeps the number in the full list, which recipe()
    // uses as its index.
    for (int i = customFusionPreset + 1; i < names.size(); ++i)
        m_pOperator->addItem(names[i], i);
    const auto [presetLabel, presets] =
        addChoice(tr("PP Voreinstellung:"), tr("Batch PostProcessing Preset"), BatchSeries::Look);
    m_pPreset = presets;
    m_pPreset->setObjectName("preset");

    m_pOptimize = addControl(addRow(box), new QCheckBox(tr("automatische Bildoptimierung")),
                             tr("tooltip automatische Bildoptimierung"));
    m_pOptimize->setObjectName("optimize");
    box->addSpacing(6);
    m_NotInBrowser << box->parentWidget();
    m_NotWithFloats << presetLabel << m_pPreset << m_pOptimize;
}

void HDRBatchWindow::addSeriesList(QBoxLayout* column)
{
    QVBoxLayout* const box = addGroup(column, tr("Bildsequenzen"));
    // The cast relies on addGroup() placing its layout directly in a QGroupBox.
    m_pSeriesBox = static_cast<QGroupBox*>(box->parentWidget());
    m_pSeriesBox->setToolTip(::toolTip(tr("Batch Belichtungsreihenbereich")));
    QHBoxLayout* const row = addRow(box);
    row->setAlignment(Qt::AlignHCenter);
    row->setSpacing(40);
    const auto addButton = [&](const char* name, const QString& text, const QString& tip, const auto& act) {
        QPushButton* const button = addControl(row, new QPushButton(text), tip, {200, 18});
        button->setObjectName(name);
        connect(button, &QPushButton::clicked, this, act);
        m_SeriesButtons << button;
    };
    // The button is made before the list. This works because the function reads m_pSeriesList only
    // when it is clicked.
    addButton("checkAll", tr("Button alle Reihen aktivieren"), tr("alle Reihen aktivieren"),
              [this] { m_pSeriesList->checkAll(true); });
    addButton("checkNone", tr("Button alle Reihen deaktivieren"), tr("alle Reihen deaktivieren"),
              [this] { m_pSeriesList->checkAll(false); });
    addButton("removeSingles", tr("Button 1-Bild Reihen entfernen"), tr("1-Bild Reihen entfernen"),
              [this] { m_Grouping.removeSinglePhotos(); });
    // Must follow the last addButton(), as the buttons are copied into the other list here.
    m_NotInBrowser << m_SeriesButtons;
    box->addWidget(m_pSeriesList = new SeriesList(m_Grouping));

    column->addSpacing(4);
    m_pInfo = addLabel(column, {});
    m_pInfo->setObjectName("info");
    // The line shows file names, which must not be read as markup.
    m_pInfo->setTextFormat(Qt::PlainText);
    column->addWidget(m_pProgress = new QProgressBar);
    // The progress bar itself replaces %p with the percentage.
    m_pProgress->setFormat("%p" + shownPercents());
}

void HDRBatchWindow::addButtons(QBoxLayout* column)
{
    QPushButton* const defaults = iconButton("SetDefault", tr("Stapelverarbeitung auf Standardwerte zurücksetzen"));
    QPushButton* const cancel = dialogButton(tr("Abbrechen"), tr("Stapelverarbeitung Abbrechen"));
    m_pStart = dialogButton(tr("Starten"), tr("Stapelverarbeitung starten"));
    m_pClose = dialogButton(tr("Batchbutton Beenden"), tr("Browser beenden"));
    defaults->setObjectName("defaults");
    m_pStart->setObjectName("start");
    connect(defaults, &QPushButton::clicked, this, &HDRBatchWindow::defaultClicked);
    connect(m_pStart, &QPushButton::clicked, this, &HDRBatchWindow::startClicked);
    // QDialog turns close() into done(), so both buttons meet the same checks: a run, a preview or
    // a leftover series can hold the window open.
    for (const QPushButton* const button : {cancel, m_pClose})
        connect(button, &QPushButton::clicked, this, &QWidget::close);

    QHBoxLayout* const row = buttonRow({cancel, m_pStart, m_pClose});
    row->insertWidget(0, defaults, 0, Qt::AlignBottom);
    column->addLayout(row);
    // m_pClose is not in this list, because it is the one button that only the browser shows.
    // setMode() handles it separately.
    m_NotInBrowser << defaults << cancel << m_pStart;
}

// --- Modes ---

void HDRBatchWindow::setMode(Mode mode)
{
    m_Mode = mode;
    // The list is told the mode as well, in the same assignment.
    const bool isBrowser = m_pSeriesList->m_bBrowser = mode == Browser;
    setWindowTitle(isBrowser ? tr("Bildsequenz-Browser") : tr("Stapelverarbeitung"));
    m_pSource->setFixedWidth(isBrowser ? 627 : fieldWidth);
    for (QWidget* const widget : m_NotInBrowser)
        widget->setVisible(!isBrowser);
    // In the browser this loop makes its widgets visible again, but they stay unseen because the
    // group boxes around them are hidden.
    for (QWidget* const widget : m_NotWithFloats)
        widget->setVisible(mode != FloatBatch);
    m_pClose->setVisible(isBrowser);
}

// As high as the main window suggests, and no higher than the screen allows.
void HDRBatchWindow::fitHeight()
{
    const int around = parentWidget() ? parentWidget()->height() : 0;
    // With a main window 1000 high, the list gets 630 in the browser and 510 otherwise. With 700
    // the lower limits of 415 and 315 apply.
    const int wanted = m_Mode == Browser ? std::max(around - 370, 415) : std::max(around - 490, 315);
    const auto setListHeight = [this](int height) {
        m_pSeriesList->setFixedHeight(height);
        // Both layouts are worked out at once, or sizeHint() below would still answer for the old
        // height.
        m_pSeriesBox->layout()->activate();
        layout()->activate();
    };
    setListHeight(wanted);
    constexpr int frame = 60, leastHeight = 100;
    const QScreen* const place = parentWidget() ? parentWidget()->screen() : screen();
    // If the window would need 1050 and the screen has 1040, the excess is 1050 + 60 - 1040 = 70,
    // and a list of 510 shrinks to 440. It does not go below 100, even if the window is then still
    // too high.
    if (const int excess = sizeHint().height() + frame - place->availableSize().height(); excess > 0)
        setListHeight(std::max(wanted - excess, leastHeight));
}

void HDRBatchWindow::fillOutputFormats()
{
    // After clearing, the first entry added becomes the current one, whatever was chosen before.
    m_pFormat->clear();
    for (int i = 0; const PictureFormat& format : pictureFormats()) {
        // The data is the index into pictureFormats(), because the place in the list differs once
        // formats are skipped. job() finds the format by it.
        if (m_Mode != FloatBatch || format.depth == PictureFormat::Float)
            m_pFormat->addItem(format.shownFilter(), i);
        ++i;
    }
}

// --- Buttons ---

void HDRBatchWindow::defaultClicked()
{
    // Comes first: it drops the series, so the changed lists below cause no new previews.
    setSource({});
    m_pRecursive->setChecked(true);
    m_pTarget->clear();
    m_pFormat->setCurrentIndex(1);
    // Searched by its data, as the number of a preset is not its place in the list.
    m_pOperator->setCurrentIndex(m_pOperator->findData(defaultFusionPreset));
    m_pPreset->setCurrentIndex(0);
    // The warning of resortOnlyClicked() hangs on a click, so it does not appear here.
    m_pResort->setChecked(false);
}

void HDRBatchWindow::resortOnlyClicked(bool on)
{
    // Only switching on is announced. The message asks nothing, and the box stays checked after
    // it.
    if (!on)
        return;
    HDRMessageBox(this, QMessageBox::Warning, tr("Warnung"), tr("Batch Dateisortierung wurde aktiviert."), {},
                  tr("Ok"))
        .exec();
}

// The main window's own would get no input while this one is open.
void HDRBatchWindow::prepare()
{
    // Made and connected once. A connection for each click would run its handler several times
    // when the window closes.
    if (!m_pImportWindow) {
        m_pImportWindow = new HDRRAWDevelopmentWindow(this);
        // The batch window stays usable beside it, which is why startProcessing() and done() have
        // to close it.
        m_pImportWindow->setWindowModality(Qt::NonModal);
        connect(m_pImportWindow, &HDRRAWDevelopmentWindow::closed, this, [this] {
            takeOverInfoPanel();
            centerOnMainWindow(false);
        });
    }
    // If it is already open, the click brings it to the front and gives it the keyboard.
    m_pImportWindow->show();
    m_pImportWindow->raise();
    m_pImportWindow->activateWindow();
}
