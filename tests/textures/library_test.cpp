// Textures from files.

#include "core/texture_table.h"
#include "operators/textures/library.h"
#include "support/whole_files.h"

#include <gtest/gtest.h>
#include <QFile>
#include <QTemporaryDir>

namespace {

class TextureFiles : public testing::Test
{
protected:
    TextureFiles()
    {
        MP_UI_SetTexturePath(QFile::encodeName(own.path()).constData());
        addTextureFolder(addOn.path());
        for (const int slot : {520, 521, 550})
            MP_UI_SetTextureRequested(slot, 1);
    }
    ~TextureFiles() override
    {
        // The folders must be gone before the textures are loaded anew, so that the files of this
        // test don't reach the next one.
        own.remove();
        addOn.remove();
        loadTextures();
    }

    // Every channel is high * 256 + 0x34.
    static void write(const QTemporaryDir& folder, const char* name, int pixels, char high = 0x12)
    {
        // The low byte comes first, so a 16-bit channel reads 0x1234 by default.
        writeFile(folder.filePath(name), (QByteArray(1, 0x34) + high).repeated(3 * pixels));
    }

    QTemporaryDir own, addOn;
};

} // namespace

TEST_F(TextureFiles, ReplaceTheDrawnPictures)
{
    ASSERT_EQ(512, texture(520).width);
    write(own, "0520_3x2.rgb", 6);
    write(own, "0521_3x2.rgb", 6);
    write(addOn, "0521_2x4.rgb", 8, 0x56);
    write(own, "0522_3x2.rgb", 6);  // nobody wants it
    write(own, "0002_5x5.rgb", 25); // nobody needs to
    loadTextures();
    EXPECT_FALSE(isTextureMade(521));

    // The second round shows that the files still count after everything was freed, without
    // another loadTextures(). The indices 17 and 74 are the last values of 3 * 2 and 5 * 5 pixels
    // with three channels. For slot 521 the add-on folder wins over the own one.
    for (int round = 0; round < 2; ++round, FreeAllTextures()) {
        ASSERT_EQ(std::pair(3, 2), std::pair(texture(520).width, texture(520).height));
        EXPECT_EQ(0x12, texture(520).bytes()[17]);
        EXPECT_EQ(0x56, texture(521).bytes()[0]);
        EXPECT_EQ(512, texture(522).width);
        EXPECT_EQ(0x1234, texture(2).words()[74]);
    }
    EXPECT_EQ(0, MP_UI_GetTextureMemory());
}

TEST_F(TextureFiles, ThatAreBadLeaveTheDrawnPicture)
{
    // Too short, too long, too narrow, too wide, empty, and a size whose product wraps to 0 in 32
    // bits and would then match the empty file. The file for 550 holds as many pixels as its name
    // says and is still refused. The last one is good but goes after loading.
    const struct
    {
        const char* name;
        int pixels;
        bool vanishes = false;
    } files[]{
        {"0520_4x4.rgb", 15}, {"0520_4x4.rgb", 17},        {"0520_1x4.rgb", 4},      {"0520_4097x2.rgb", 8194},
        {"0520_0x0.rgb", 0},  {"0520_65536x65536.rgb", 0}, {"0550_32x32.rgb", 1024}, {"0520_4x4.rgb", 16, true},
    };
    for (const auto& [name, pixels, vanishes] : files) {
        write(own, name, pixels);
        loadTextures();
        if (vanishes)
            QFile::remove(own.filePath(name));
        const int slot = QByteArray(name, 4).toInt();
        // Capturing starts after loadTextures(), so the message that names the file has to come
        // when the texture is first used.
        testing::internal::CaptureStdout();
        EXPECT_EQ(slot == 520 ? 512 : 64, texture(slot).width) << name;
        EXPECT_NE(std::string::npos, testing::internal::GetCapturedStdout().find(name)) << name;
        QFile::remove(own.filePath(name));
    }
}

TEST(Textures, OfNoFamilyDontExist)
{
    for (const int slot : {-1, 0, 53, 1023, 1024})
        EXPECT_FALSE(texture(slot)) << slot;
}
