#include "model/files/jpeg_file.h"

#include "core/drive_reading.h"
#include "core/vectorised.h"
#include "decoder/exif_block.h"
#include "decoder/metadata_bytes.h"
#include "decoder/orientation.h"
#include "model/files/file_messages.h"
#include "model/files/unusable_photo.h"

#include <algorithm>
#include <array>
#include <bit>
#include <cstdio> // before the next ones, which need it
#include <jconfig.h>
#include <jerror.h>
#include <jpeglib.h>
#include <QFile>
#include <QFileInfo>
#include <vector>

namespace {

// --- The file, in pieces that are large enough for the library's fast way ---

class Source : public jpeg_source_mgr
{
public:
    explicit Source(const QString& path) : jpeg_source_mgr(), m_File(path), m_Piece(1 << 18)
    {
        init_source = term_source = [](j_decompress_ptr) {};
        fill_input_buffer = [](j_decompress_ptr jpeg) { return static_cast<Source*>(jpeg->src)->fill(jpeg); };
        skip_input_data = [](j_decompress_ptr jpeg, long count) {
            static_cast<Source*>(jpeg->src)->skip(jpeg, count);
        };
        resync_to_restart = jpeg_resync_to_restart;
        if (!QFileInfo(path).isFile() || !m_File.open(QIODevice::ReadOnly | QIODevice::Unbuffered))
            throw UnusablePhoto{unreadableText()};
    }

    // What the library has taken so far.
    QByteArray start()
    {
        const qint64 here = m_File.pos(), size = here - qint64(bytes_in_buffer);
        const QByteArray bytes = size <= mostMetadata && m_File.seek(0) ? m_File.read(size) : QByteArray();
        m_File.seek(here);
        return bytes;
    }

private:
    // A file that ends too early gets an end mark.
    boolean fill(j_decompress_ptr jpeg)
    {
        qint64 size = m_File.read(reinterpret_cast<char*>(m_Piece.data()), qint64(m_Piece.size()));
        if (size <= 0) {
            WARNMS(jpeg, JWRN_JPEG_EOF);
            m_Piece[0] = 0xff;
            m_Piece[1] = JPEG_EOI;
            size = 2;
        }
        next_input_byte = m_Piece.data();
        bytes_in_buffer = size_t(size);
        return TRUE;
    }

    void skip(j_decompress_ptr jpeg, long count)
    {
        for (; count > long(bytes_in_buffer); fill(jpeg))
            count -= long(bytes_in_buffer);
        if (count > 0) {
            next_input_byte += count;
            bytes_in_buffer -= size_t(count);
        }
    }

    QFile m_File;
    std::vector<JOCTET> m_Piece;
};

// --- The library's record. Its errors leave by an exception, and what costs pixels is an error ---
// The exception passes through C code. That works where C is built with unwind tables, as on Debian's usual
// processors; elsewhere the program would end.

class Decompression : public jpeg_decompress_struct
{
public:
    explicit Decompression(const QString& path) : jpeg_decompress_struct(), m_Source(path)
    {
        err = jpeg_std_error(&m_Errors);
        m_Errors.error_exit = [](j_common_ptr jpeg) {
            jpeg->err->output_message(jpeg);
            throw UnusablePhoto{unreadableText()};
        };
        m_Errors.output_message = [](j_common_ptr jpeg) {
            std::array<char, JMSG_LENGTH_MAX> text;
            jpeg->err->format_message(jpeg, text.data());
            FileMessages::receive(FIF_JPEG, text.data());
        };
        m_Errors.emit_message = warn;
        m_Progress.progress_monitor = checkProgress;
        jpeg_create_decompress(this);
        src = &m_Source;
        progress = &m_Progress;
    }
    ~Decompression() { jpeg_destroy_decompress(this); }
    Decompression(const Decompression&) = delete;
    Decompression& operator=(const Decompression&) = delete;

    QByteArrayView readHeader() // what the camera wrote
    {
        constexpr int cameraData = JPEG_APP0 + 1, longest = 0xffff;
        jpeg_save_markers(this, cameraData, longest);
        jpeg_read_header(this, TRUE);
        for (const auto* block = marker_list; block; block = block->next)
            if (const QByteArrayView bytes(block->data, qsizetype(block->data_length)); bytes.startsWith("Exif"))
                return bytes;
        return {};
    }

    // Once all rows are there, it does no harm when the end mark is missing. But then no scan may be missing
    // either, which would have brought finer detail, and the file must not go on with something else: some copies
    // that were broken off are filled up with zeros.
    void checkEnd()
    {
        bool isCut = false; // found out first, since the library forgets all at the end
        for (int i = 0; i < num_components; ++i)
            isCut =
                isCut || !comp_info[i].quant_table || (coef_bits && std::ranges::count(coef_bits[i], 0) < DCTSIZE2);
        try {
            jpeg_finish_decompress(this);
        } catch (const UnusablePhoto&) { // by what follows the photo
        }
        if (m_bEndMissing && (isCut || m_bGoesOn))
            throw UnusablePhoto{incompleteText()};
    }

    QByteArray head() { return m_Source.start(); } // after readHeader()

private:
    static void warn(j_common_ptr jpeg, int level)
    {
        if (level >= 0) // a remark
            return;
        auto& self = static_cast<Decompression&>(*reinterpret_cast<j_decompress_ptr>(jpeg));
        const int code = jpeg->err->msg_code;
        self.m_bEndMissing |= code == JWRN_JPEG_EOF;
        self.m_bGoesOn |= code == JWRN_EXTRANEOUS_DATA;
        if (code != JWRN_JPEG_EOF && jpeg->err->num_warnings++ == 0) // whether the end matters is found out later
            jpeg->err->output_message(jpeg);
        constexpr int losses[] = {JWRN_HIT_MARKER, JWRN_HUFF_BAD_CODE, JWRN_ARITH_BAD_CODE, JWRN_MUST_RESYNC};
        if (std::ranges::count(losses, code) > 0)
            throw UnusablePhoto{incompleteText()};
    }

    // Every few rows, in each scan. A few bytes can ask for another run through the whole picture; programs write
    // about ten.
    static void checkProgress(j_common_ptr jpeg)
    {
        constexpr int mostScans = 100;
        if (reinterpret_cast<j_decompress_ptr>(jpeg)->input_scan_number > mostScans || isReadingStopped())
            throw UnusablePhoto{unreadableText()};
    }

    Source m_Source;
    jpeg_error_mgr m_Errors;
    jpeg_progress_mgr m_Progress{};
    bool m_bEndMissing = false, m_bGoesOn = false;
};

// --- Rows ---

VECTORISED
void widen(const uint8_t* __restrict in, int count, uint16_t* __restrict out)
{
    for (int i = 0; i < count; ++i)
        out[i] = uint16_t(in[i] << 8);
}

// Printing colours. They are stored as the light that each ink leaves.
void cmykToRgb(uint8_t* row, int width)
{
    for (int x = 0; x < width; ++x)
        for (int c = 0; c < 3; ++c)
            row[x * 3 + c] = uint8_t(row[x * 4 + c] * row[x * 4 + 3] / 255);
}

// Where the pixels of the file lie in the upright picture.
class Placement
{
public:
    Placement(QSize size, int orientation) : m_iWidth(size.width())
    {
        const auto isOneOf = [=](auto... each) { return ((orientation == each) || ...); };
        const bool isTurned = isOneOf(5, 6, 7, 8);
        m_Right = isTurned ? size.height() : 1;
        m_Down = isTurned ? 1 : size.width();
        if (isOneOf(2, 3, 7, 8)) { // from the other side
            m_First += (size.width() - 1) * m_Right;
            m_Right = -m_Right;
        }
        if (isOneOf(3, 4, 6, 7)) {
            m_First += (size.height() - 1) * m_Down;
            m_Down = -m_Down;
        }
    }

    // Several rows at once, since they may become columns.
    void write(const uint8_t* const* rows, int first, int count, uint16_t* picture) const
    {
        picture += (m_First + first * m_Down) * 3;
        if (m_Right == 1) {
            for (int y = 0; y < count; ++y)
                widen(rows[y], m_iWidth * 3, picture + y * m_Down * 3);
            return;
        }
        for (int x = 0; x < m_iWidth; ++x)
            for (int y = 0; y < count; ++y)
                for (int c = 0; c < 3; ++c)
                    picture[(x * m_Right + y * m_Down) * 3 + c] = uint16_t(rows[y][x * 3 + c] << 8);
    }

private:
    const int m_iWidth;
    ptrdiff_t m_First = 0, m_Right, m_Down; // steps through the picture, in pixels
};

void readRows(Decompression& jpeg, const Placement& placement, uint16_t* picture)
{
    constexpr int together = 16;
    const size_t length = size_t(jpeg.output_width) * jpeg.output_components;
    std::vector<uint8_t> bytes(length * together);
    std::array<uint8_t*, together> rows;
    for (size_t i = 0; i < together; ++i)
        rows[i] = bytes.data() + i * length;
    while (jpeg.output_scanline < jpeg.output_height) {
        const int first = int(jpeg.output_scanline);
        int count = 0;
        while (count < together && jpeg.output_scanline < jpeg.output_height)
            count += int(jpeg_read_scanlines(&jpeg, &rows[size_t(count)], JDIMENSION(together - count)));
        for (int y = 0; y < count && jpeg.out_color_space == JCS_CMYK; ++y)
            cmykToRgb(rows[size_t(y)], int(jpeg.output_width));
        placement.write(rows.data(), first, count, picture);
    }
}

} // namespace

bool isJpeg(const QString& path)
{
    QFile file(path);
    return QFileInfo(path).isFile() && file.open(QIODevice::ReadOnly) && file.read(2) == "\xff\xd8";
}

JpegHeader readJpegHeader(const QString& path)
{
    Decompression jpeg(path);
    const QByteArrayView exif = jpeg.readHeader();
    const QSize size(int(jpeg.image_width), int(jpeg.image_height));
    return {upright(size, orientationOfExif(exif)), captureTimeOfExif(exif), shotOfExif(exif)};
}

PhotoPixels readJpeg(const QString& path, int smallSide, QByteArray* head)
{
    Decompression jpeg(path);
    const int orientation = orientationOfExif(jpeg.readHeader());
    if (head)
        *head = jpeg.head();
    jpeg.out_color_space = jpeg.num_components == 4 ? JCS_CMYK : JCS_RGB;
    if (smallSide > 0) {
        const unsigned times = std::max(jpeg.image_width, jpeg.image_height) / unsigned(smallSide);
        jpeg.scale_denom = std::bit_floor(std::clamp(times, 1u, 8u));
        jpeg.dct_method = JDCT_IFAST;
        jpeg.do_fancy_upsampling = FALSE;
    }
    jpeg_calc_output_dimensions(&jpeg);
    const QSize size(int(jpeg.output_width), int(jpeg.output_height));
    const double pixels = double(jpeg.image_width) * jpeg.image_height,
                 result = double(size.width()) * size.height();
    const double scans = jpeg_has_multiple_scans(&jpeg) ? 2 * pixels * jpeg.num_components : 0;
    checkRoomFor(pixels, 6 * result + scans);

    PixelBuffer picture = newPixels(size_t(result) * 3);
    if (!picture)
        throw std::bad_alloc();
    jpeg_start_decompress(&jpeg);
    readRows(jpeg, Placement(size, orientation), picture.get());
    jpeg.checkEnd();
    return {std::move(picture), upright(size, orientation)};
}
