/*
 * Builds the page on which the user chooses how JPEG, TIFF and PNG files are written. The
 * constructor stacks a titled group for each format, and small helpers fill its single row with a
 * slider, check boxes or a list. Each of these controls is tied through m_Controls to a member of
 * the shared options, so the page needs no slots and keeps no values itself.
 */
#include "ui/options/file_format_page.h"

#include "ui/kit/parameter_slider.h"
#include "ui/options/form.h"

#include <QCheckBox>
#include <QComboBox>

HDRFileFormatPage::HDRFileFormatPage(ProgramOptions& options, OptionControls& controls)
    : OptionPage("properties_fileformat", options, controls)
{
    addJpeg();
    addTiff();
    addPng();
    m_pColumn->addStretch();
}

void HDRFileFormatPage::addJpeg()
{
    QBoxLayout* row = addFormat(tr("Jpeg"));
    const SliderRange range = OptionRange::jpegQuality;
    auto* quality = new HDRSlider(this, {.name = tr("Qualität"),
                                         .low = tr("kleine Datei"),
                                         .high = tr("hoch"),
                                         .unit = tr("%"),
                                         .minimum = range.low,
                                         .maximum = range.high,
                                         .step = 1,
                                         .groove = "stop:0 #bf3f3f, stop:1 #3fbf3f"});
    // The default comes from a fresh record, here 95, and not from m_Options, which holds the
    // user's present choice.
    quality->setDefaultValue(ProgramOptions().jpegQuality);
    m_Controls.tie(addControl(row, quality, tr("Tooltip jpg qualität"), {250, 0}), m_Options.jpegQuality);
    addSwitch(row, tr("Optimiertes Jpeg"), tr("Tooltip Jpeg optimize"), m_Options.jpegOptimize);
    addSwitch(row, tr("Progressive Jpeg speichern"), tr("Tooltip Jpeg progressive"), m_Options.jpegProgressive);
    row->addStretch();
}

void HDRFileFormatPage::addTiff()
{
    // The position of a kind is the number kept in tiffCompression, so LZW is 3. Reordering the
    // list would change the meaning of stored files, and a further kind also needs a higher count
    // in storedOptions().
    addCompression(addFormat(tr("Tiff")), tr("Tooltip Fileformat Tif Compression Type"),
                   {tr("nicht komprimiert"), tr("Packbits"), tr("Deflate"), tr("LZW")}, m_Options.tiffCompression);
}

void HDRFileFormatPage::addPng()
{
    QBoxLayout* row = addFormat(tr("Png"));
    addCompression(row, tr("Tooltip Fileformat Png Compression Type"),
                   {tr("nicht komprimiert"), tr("png compress schnell"), tr("png compress normal"),
                    tr("png compress maximal")},
                   m_Options.pngCompression);
    addSwitch(row, tr("Interlaced"), tr("Tooltip png interlace"), m_Options.pngInterlace);
}

QBoxLayout* HDRFileFormatPage::addFormat(const QString& title)
{
    return addRow(addGroup(m_pColumn, title, 689));
}

void HDRFileFormatPage::addSwitch(QBoxLayout* row, const QString& name, const QString& tip, bool& option)
{
    row->addSpacing(10);
    m_Controls.tie(addControl(row, new QCheckBox(name), tip), option);
}

void HDRFileFormatPage::addCompression(QBoxLayout* row, const QString& tip, const QStringList& kinds, int& option)
{
    // The label must come directly before the list, because addControl() makes it the list's
    // buddy.
    addLabel(row, tr("Kompression"), 120);
    auto* list = addControl(row, new QComboBox, tip, {200, 0});
    // The first entry added becomes the current one, but this doesn't touch the option: the tie
    // listens to activated(), which needs a choice by the user.
    list->addItems(kinds);
    m_Controls.tie(list, option);
}
