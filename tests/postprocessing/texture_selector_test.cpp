/*
 * Checks the choice of a texture for a slider, from the layout of the grid to the thumbnails, and
 * which texture slots the operator definitions ask for. The textures are shared by the whole
 * program, so the dialog test empties them first. The dialog blocks its caller until a choice is
 * made; the test therefore acts from a timer that fires while it is open.
 */
#include "core/drawing/fitted_views.h"
#include "core/texture_table.h"
#include "operators/textures/library.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/dock/texture_selector.h"

#include <gtest/gtest.h>
#include <QPushButton>
#include <QSlider>
#include <QTest>
#include <QTimer>

using Grid = CTextureSelector::Grid;

TEST(TextureSelector, TakesTheSmallestGridThatHoldsAll)
{
    // Twelve fill 4 x 3, and the thirteenth needs a fifth column. In this area 51 get the same 10
    // x 5 as 50, and a width of 109 yields an empty grid.
    EXPECT_EQ((Grid{4, 3, 170}), CTextureSelector::gridFor(12, {960, 540}));
    EXPECT_EQ((Grid{5, 3, 170}), CTextureSelector::gridFor(13, {960, 540}));
    EXPECT_EQ((Grid{10, 5, 86}), CTextureSelector::gridFor(50, {960, 540}));
    EXPECT_EQ((Grid{10, 5, 86}), CTextureSelector::gridFor(51, {960, 540}));
    EXPECT_EQ(Grid{}, CTextureSelector::gridFor(50, {109, 540}));
}

TEST(TextureSelector, ShowsWhatThereIsAndKeepsOnlyWhatIsNeeded)
{
    FreeAllTextures();
    texture(670);
    QSlider slider;
    slider.setRange(657, 670); // the first three belong to no family
    slider.setValue(661);
    CTextureSelector selector(nullptr);
    QTimer::singleShot(0, [&] {
        QString shown;
        QList<QPushButton*> buttons;
        for (QPushButton* const button : selector.findChildren<QPushButton*>())
            if (button->isVisible()) {
                buttons << button;
                shown += !button->isEnabled()                                                              ? '-'
                         : button->icon().pixmap(button->iconSize()).toImage().pixelColor(1, 1) == Qt::red ? 'X'
                                                                                                           : 'o';
            }
        // The 14 values from 657 to 670 lie in a grid of 15 places, so the last one is empty. The
        // red corner marks 661, the slider's value, and button 7 stands for 657 + 7 = 664.
        EXPECT_EQ("---oXooooooooo-", shown.toStdString());
        QTest::mouseClick(buttons[7], Qt::LeftButton);
    });
    EXPECT_EQ(664, selector.selectForSlider(&slider));
    // 664 was chosen and 670 existed before the dialog opened; 665 was only on show and is freed
    // again.
    EXPECT_TRUE(isTextureMade(664) && isTextureMade(670));
    EXPECT_FALSE(isTextureMade(665));

    slider.setRange(-1, 5); // opens nothing
    EXPECT_EQ(5, selector.selectForSlider(&slider));
}

TEST(TextureSelector, ThumbnailsShowWhatTheKindSays)
{
    const struct
    {
        TextureKind kind;
        std::array<uint8_t, 3> texel;
        // Green shows the second byte as grey, pale halves each byte and adds 0x40 (0x21 becomes
        // 0x10 + 0x40 = 0x50), slope averages the first two: (0x20 + 0x40) / 2 = 0x30.
        uint32_t shown;
    } cases[]{
        {GreenTexture, {0x20, 0x40, 0x80}, 0xff404040},
        {ColourTexture, {0x20, 0x40, 0x80}, 0xff204080},
        {PaleTexture, {0x21, 0x41, 0x81}, 0xff506080},
        {SlopeTexture, {0x20, 0x40, 0x80}, 0xff303030},
    };
    uint32_t pixels[16 * 16];
    for (const auto& [kind, texel, shown] : cases) {
        MP_UI_AllocTexture(1000, 1, 1, 3, kind);
        std::ranges::copy(texel, static_cast<uint8_t*>(MP_getTextureData(1000)));
        EXPECT_EQ(1, MP_UI_renderTextureThumbnail(16, 16, pixels, 1000));
        EXPECT_EQ(shown, pixels[255]) << kind;
    }
    MP_UI_AllocTexture(1000, 1, 1, 6, ColourTexture);
    std::ranges::copy(std::array{65535, 0, 65535}, static_cast<uint16_t*>(MP_getTextureData(1000)));
    MP_UI_renderTextureThumbnail(16, 16, pixels, 1000);
    // With six bytes a texel both pixels are grey although the texel is not: a pattern appears in
    // place of its colours.
    EXPECT_EQ(std::pair(0xff2f2f2f, 0xff4f4f4f), std::pair(pixels[0], pixels[8]));
    freeTexture(1000);
    EXPECT_EQ(0, MP_UI_renderTextureThumbnail(16, 16, pixels, 1000));
}

TEST(TextureSelector, DefinitionsSayWhichSlotsAreWanted)
{
    // Called for its effect: the checks below need the definitions to be read.
    OperatorCatalogue::instance();
    EXPECT_TRUE(MP_UI_GetTextureRequested(550) && MP_UI_GetTextureRequested(581));
    EXPECT_FALSE(MP_UI_GetTextureRequested(549) || MP_UI_GetTextureRequested(582));
}
