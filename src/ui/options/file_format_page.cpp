#include "ui/options/file_format_page.h"

#include "ui/kit/parameter_slider.h"
#include "ui/options/form.h"
#include "ui/options/option_controls.h"

#include <QCheckBox>
#include <QComboBox>

HDRFileFormatPage::HDRFileFormatPage(ProgramOptions& options, OptionControls& controls)
{
    constexpr int groupWidth = 689, labelWidth = 120, listWidth = 200;
    setObjectName("properties_fileformat");
    auto* page = new QVBoxLayout(this);
    page->setContentsMargins(1, 1, 1, 1);

    auto* row = addRow(addGroup(page, tr("Jpeg"), groupWidth));
    const SliderRange range = OptionRange::jpegQuality;
    auto* quality = new HDRSlider(this, {.name = tr("Qualität"),
                                         .low = tr("kleine Datei"),
                                         .high = tr("hoch"),
                                         .unit = tr("%"),
                                         .minimum = range.low,
                                         .maximum = range.high,
                                         .step = 1,
                                         .groove = "stop:0 #bf3f3f, stop:1 #3fbf3f"});
    quality->setDefaultValue(ProgramOptions().jpegQuality);
    controls.tie(addControl(row, quality, tr("Tooltip jpg qualität"), {250, 0}), options.jpegQuality);
    const auto addSwitch = [&](const char* name, const char* tip, bool& option) {
        row->addSpacing(10);
        controls.tie(addControl(row, new QCheckBox(tr(name)), tr(tip)), option);
    };
    addSwitch(QT_TR_NOOP("Optimiertes Jpeg"), QT_TR_NOOP("Tooltip Jpeg optimize"), options.jpegOptimize);
    addSwitch(QT_TR_NOOP("Progressive Jpeg speichern"), QT_TR_NOOP("Tooltip Jpeg progressive"),
              options.jpegProgressive);
    row->addStretch();

    const auto addCompression = [&](const char* group, const char* tip, const QStringList& kinds, int& option) {
        row = addRow(addGroup(page, tr(group), groupWidth));
        addLabel(row, tr("Kompression"), labelWidth);
        auto* list = addControl(row, new QComboBox, tr(tip), {listWidth, 0});
        list->addItems(kinds);
        controls.tie(list, option);
    };
    addCompression(QT_TR_NOOP("Tiff"), QT_TR_NOOP("Tooltip Fileformat Tif Compression Type"),
                   {tr("nicht komprimiert"), tr("Packbits"), tr("Deflate"), tr("LZW")}, options.tiffCompression);
    addCompression(QT_TR_NOOP("Png"), QT_TR_NOOP("Tooltip Fileformat Png Compression Type"),
                   {tr("nicht komprimiert"), tr("png compress schnell"), tr("png compress normal"),
                    tr("png compress maximal")},
                   options.pngCompression);
    addSwitch(QT_TR_NOOP("Interlaced"), QT_TR_NOOP("Tooltip png interlace"), options.pngInterlace);
    page->addStretch();
}
