/*
 * Tries the entries of a list on the picture one after another and lets the user pick a result.
 * For each entry choose calls the caller's function, calculates, and has addShownPicture copy the
 * result into the browser, which opens after the last one. The browser's indexes are those of the
 * names, so its selection goes straight back to setVariant. The document counts as changed only
 * after a choice.
 */
#include "mainwindow/editing/variants.h"

#include "core/log.h"
#include "core/params.h"
#include "core/pictures/resampling.h"
#include "core/settings.h"
#include "core/stopwatch.h"
#include "mainwindow/calculation/quick_preview.h"
#include "mainwindow/document/documents.h"
#include "mainwindow/main_window.h"
#include "model/series/exposure_series.h"
#include "postprocessing/presets/presets_dock.h"
#include "ui/windows/variant_browser.h"
#include "views/preview/image_preview.h"

#include <algorithm>
#include <QLabel>
#include <vector>

Variants::Variants(HDRMainWindow& window) : QObject(&window), m_Window(window)
{
    // The browser's pictures come from the series that is now gone, so it closes without a choice.
    connect(window.m_pDocuments, &Documents::documentReset, this, [this] {
        if (m_pBrowser && m_pBrowser->isVisible())
            m_pBrowser->closeWithoutSelection();
    });
}

void Variants::choose(const QStringList& names, const IMainWindow::SetVariant& setVariant)
{
    if (!g_pExposureSeries || names.isEmpty())
        return;
    if (!m_pBrowser)
        m_pBrowser = new HDRAlgorithmBrowser(&m_Window);
    const int count = int(names.size());
    const PresetPreviewPause pause;
    QuickPreview preview(m_Window);
    {
        // The flag holds for the loop alone and falls back at the end of the block, before the
        // browser opens.
        const ScopedSetting browsing(MP_UI_GetTypeBrowserActive, MP_UI_SetTypeBrowserActive, 1);
        const double start = MP_getTime();
        for (int variant = 0; variant < count; ++variant) {
            // Counting from 1 lets the last entry reach the end: 4 entries give 0.25, 0.5, 0.75
            // and 1.
            MP_UI_SetTypeBrowserProgress(float(variant + 1) / float(count));
            setVariant(variant);
            preview.calculate();
            // repaint() draws at once, while update() would wait for the event loop, which this
            // loop holds up.
            m_Window.m_pPreview->label()->repaint(); // it tells the progress
            addShownPicture(variant);
        }
        logStep("Create Images: %g ms", MP_getElapsedSince(start));
    }
    setVariant({}); // the program may end while the user chooses
    m_Window.m_pPreview->label()->update();
    m_pBrowser->setVariantCount(count);
    m_pBrowser->setVariantNames(names);
    m_pBrowser->exec();

    const int chosen = m_pBrowser->selection();
    // A negative index means that nothing was chosen, so the document stays unmarked.
    if (chosen < 0)
        return;
    setVariant(chosen);
    m_Window.noteDocumentModified();
    m_Window.m_pPresets->renewPreviews();
}

// Half as large, with 8 bits.
void Variants::addShownPicture(int variant)
{
    int width, height;
    const quint16* const pixels = m_Window.getResultImage(&width, &height);
    // Odd sizes are rounded down: 1001 pixels give 500. A side of 1 gives 0, which leaves the
    // buffer empty and the variant without a new picture.
    const int halfWidth = width / 2, halfHeight = height / 2;
    std::vector<quint16> half(size_t(halfWidth) * size_t(halfHeight) * 3);
    if (half.empty() || resizePicture(width, height, pixels, halfWidth, halfHeight, half.data()) != MP_SUCCESS)
        return;
    std::vector<uchar> bytes(half.size());
    // The high byte is kept: 65535 becomes 255, 256 becomes 1 and 255 becomes 0.
    std::ranges::transform(half, bytes.begin(), [](quint16 value) { return uchar(value >> 8); });
    m_pBrowser->setVariant(bytes.data(), unsigned(variant), halfWidth, halfHeight);
}
