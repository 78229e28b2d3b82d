// The operators that users are offered, as their definitions describe them.

#include "core/dispatcher.h"
#include "core/operator_registry.h"
#include "core/scratch.h"
#include "core/settings.h"
#include "core/start_up.h"
#include "support/test_pictures.h"

#include <gtest/gtest.h>
#include <limits>
#include <QFile>
#include <QXmlStreamReader>

namespace {

// One operator as its definition lists it. The three indices count rows in defaults, and -1 means
// that there is no such row.
struct Definition
{
    std::string name; // without MP_calcPixel
    Rows defaults;    // as the program fills the operator's rows
    int curve = -1, layer = -1, geometry = -1;
    std::vector<int> shown{}; // the rows whose controls the user sees
};

// Gives the starting values of one control, in the layout of its parameter row. The number of
// values matters later: strongerThan tells a slider by its single value and a curve by its twelve.
std::vector<float> defaultValues(const QString& kind, const QXmlStreamAttributes& attributes)
{
    const auto number = [&](const char* name) { return attributes.value(name).toFloat(); };
    if (kind == "slider")
        return {number("default")};
    if (kind == "position")
        return {number("x"), number("y")};
    if (kind == "line")
        return {number("x1"), number("y1"), number("x2"), number("y2")};
    // A colour starts at the third place of its row; the two places before it stay 0.
    if (kind == "color")
        return {0, 0, number("r"), number("g"), number("b")};
    // The second number is the opacity in percent, which a later test sets to 0.
    if (kind == "combo")
        return {0, 100};
    // Six points as pairs of x and y on the diagonal, a curve that changes nothing.
    if (kind == "spline" && attributes.value("category") == u"0")
        return {0, 0, 0.2f, 0.2f, 0.4f, 0.4f, 0.6f, 0.6f, 0.8f, 0.8f, 1, 1};
    // A geometry has no values of its own, yet its empty row still takes up an index.
    return kind == "spline" ? evenCurve : std::vector<float>();
}

// Reads the operators in the order of the file, but numbers the rows of each by the kind of
// control. The indices found here are what the tests compare with the operator records.
std::vector<Definition> readDefinitions()
{
    QFile file(":/operators/PPOperators.xml");
    EXPECT_TRUE(file.open(QIODevice::ReadOnly));
    QXmlStreamReader xml(&file);
    xml.readNextStartElement();
    std::vector<Definition> definitions;
    while (xml.readNextStartElement()) {
        // The prefix MP_calcPixel has 12 characters.
        Definition definition{xml.attributes().value("kernel").mid(12).toString().toStdString(), {}};
        // The controls are gathered first because their rows do not follow the order of the file.
        std::vector<std::pair<QString, QXmlStreamAttributes>> controls;
        while (xml.readNextStartElement()) {
            controls.emplace_back(xml.name().toString(), xml.attributes());
            // Moves past the end of this control. Otherwise the next readNextStartElement would
            // meet that end, return false and close the list after one control.
            xml.skipCurrentElement();
        }
        // Rows are handed out kind by kind. Controls listed as spline, slider, combo thus become
        // slider in row 0, spline in row 1 and combo in row 2. Within a kind the order of the file
        // holds.
        for (const char* kind : {"slider", "line", "position", "spline", "color", "combo", "geometry"})
            for (const auto& [element, attributes] : controls) {
                if (element != kind)
                    continue;
                const int row = int(definition.defaults.size());
                // Of several curves the first one counts.
                if (element == "spline" && definition.curve < 0)
                    definition.curve = row;
                if (element == "combo")
                    definition.layer = row;
                if (element == "geometry")
                    definition.geometry = row;
                if (attributes.value("visible") == u"1")
                    definition.shown.push_back(row);
                definition.defaults.push_back(defaultValues(element, attributes));
            }
        definitions.push_back(definition);
    }
    // The loops also end when the text is malformed, so a broken file would otherwise look like a
    // short list.
    EXPECT_FALSE(xml.hasError()) << xml.errorString().toStdString();
    return definitions;
}

// The defaults with all sliders further to the right and all curves bent, where hardly an operator is neutral.
Rows strongerThan(const Rows& defaults)
{
    // A slider goes 0.4 of its remaining way to 1: 0.5 becomes 0.7, and 1 stays. In a curve,
    // row[5] is the height of the third point, so 0.4 sinks to 0.28. Positions, lines, colours and
    // layers keep their values.
    Rows rows = defaults;
    for (std::vector<float>& row : rows)
        if (row.size() == 1)
            row[0] += (1 - row[0]) * 0.4f;
        else if (row.size() == 12)
            row[5] *= 0.7f;
    return rows;
}

} // namespace

TEST(Definitions, FillTheRowsThatTheOperatorsRead)
{
    const std::vector<Definition> definitions = readDefinitions();
    EXPECT_FALSE(definitions.empty());
    for (const Definition& definition : definitions) {
        const OperatorRecord* record = findOperator("MP_calcPixel" + definition.name);
        EXPECT_NE(nullptr, record) << definition.name;
        // The check above does not end the test, so the record must not be used when it is null.
        if (!record)
            continue;
        EXPECT_EQ(record->curve, definition.curve) << definition.name;
        EXPECT_EQ(record->geometry, definition.geometry) << definition.name;
        // The layer lies directly before the geometry. With the geometry in row 0 there is no room
        // for one, and both sides are -1.
        EXPECT_EQ(record->geometry - 1, definition.layer) << definition.name;
        EXPECT_LE(definition.defaults.size(), size_t(MP_MAX_PARAMETER)) << definition.name;
    }
}

// A missing attribute would read as 0 or as an empty text.
TEST(Definitions, GiveAllControlsOfAKindTheSameAttributes)
{
    QFile file(":/operators/PPOperators.xml");
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    QXmlStreamReader xml(&file);
    std::map<QString, QStringList> attributes;
    while (!xml.atEnd()) {
        if (xml.readNext() != QXmlStreamReader::StartElement)
            continue;
        // Names are kept in the order in which they are written, so the same attributes in another
        // order count as different too.
        QStringList names;
        for (const QXmlStreamAttribute& attribute : xml.attributes())
            if (attribute.name() != u"hastexture" && !attribute.isDefault()) // only pages of a texture have one
                names += attribute.name().toString();
        // try_emplace stores the names only for the first element of a kind and returns that entry
        // from then on, so later elements are compared with the first.
        EXPECT_EQ(attributes.try_emplace(xml.name().toString(), names).first->second.join(' ').toStdString(),
                  names.join(' ').toStdString())
            << xml.name().toString().toStdString() << " in line " << xml.lineNumber();
    }
}

// To look at: every operator with its defaults, and with all sliders further to the right.
TEST(Definitions, RunOnAPhoto)
{
    const Picture photo = testPhoto(240, 180), depthMap = testDepthMap(200, 150);
    std::vector<SheetEntry> sheet{{"Photo", photo}};
    for (const Definition& definition : readDefinitions()) {
        const Rows further = strongerThan(definition.defaults);
        int result = 0;
        sheet.push_back(
            {definition.name, runOperator(definition.name, photo, definition.defaults, &result, &depthMap)});
        EXPECT_EQ(0, result) << definition.name;
        // Operators without sliders or curves to move would only show the same picture twice.
        if (further != definition.defaults)
            sheet.push_back(
                {definition.name + " +", runOperator(definition.name, photo, further, &result, &depthMap)});
        EXPECT_EQ(0, result) << definition.name << " further to the right";
    }
    savePictureSheet("operators", sheet, 7);
}

TEST(Definitions, PictureStaysWithoutMemoryAndWhenStopped)
{
    // The random picture serves as a destination whose old content is easy to recognise: one stray
    // write makes it differ.
    const Picture photo = testPhoto(40, 30), other = randomPicture(40, 30), depthMap = testDepthMap(30, 20);
    MP_UI_SetLuminanceFlags(0x1221); // per pixel, which takes more memory
    for (const Definition& definition : readDefinitions()) {
        const std::string name = "MP_calcPixel" + definition.name;
        // Builds the parameters anew for each run, so that nothing an operator leaves in them can
        // reach the next run. Passing one picture twice runs it in place.
        const auto run = [&](const Picture& source, Picture& destination) {
            MP_Params params = operatorParams(strongerThan(definition.defaults), &depthMap);
            return OpenCLManager::instance()->executeKernel(
                {name.c_str(), photo.width, photo.height, source.pixels.data(), destination.pixels.data(), params});
        };
        Picture complete = photo;
        EXPECT_EQ(0, run(complete, complete)) << name;

        Picture elsewhere = other;
        // Source and destination differ here. An operator may manage without the first piece of
        // memory, but if it reports failure its destination must be as before.
        failScratchRequest(1);
        const bool failed = run(photo, elsewhere) != 0;
        failScratchRequest(0);
        EXPECT_TRUE(!failed || elsewhere.pixels == other.pixels) << name << " wrote its destination and failed";

        int result = -1;
        // Lets request 1 fail, then request 2, and so on, until a run succeeds, at the latest with
        // request 99. This walks through the points at which memory can run out: a failed run has
        // to leave the photo, a successful one has to match the complete result.
        for (int request = 1; result != 0 && request < 100; ++request) {
            Picture picture = photo;
            failScratchRequest(request);
            result = run(picture, picture);
            // Switched off before the comparisons, so that the failure hits nothing but the
            // operator.
            failScratchRequest(0);
            EXPECT_TRUE(result == 0 || result == MP_OUTOFMEMORY) << name << " gives " << result;
            EXPECT_EQ(0, largestDifference(picture, result == 0 ? complete : photo))
                << name << " when request " << request << " for memory fails";
        }

        // The user stops just when the operator has been let in.
        observeOperators([](const OperatorRun&) {
            MP_UI_SetAbort(1);
            return std::nullopt;
        });
        Picture stopped = photo;
        // Being stopped is no error: the answer is 0 although the picture is unchanged.
        EXPECT_EQ(0, run(stopped, stopped)) << name;
        EXPECT_EQ(0, largestDifference(stopped, photo)) << name << " when stopped";
        // The observer and the stop flag outlive the run. Left in place, they would stop the next
        // operator as well.
        observeOperators(nullptr);
        MP_UI_SetAbort(0);
    }
    MP_UI_SetLuminanceFlags(0);
}

// Every operator there is, with windows much wider than the picture. The address sanitiser watches the edges.
TEST(Operators, RunOnTheSmallestPictures)
{
    for (const int panorama : {0, 1}) {
        const ScopedSetting wraps(MP_UI_GetPanoramaMode, MP_UI_SetPanoramaMode, panorama);
        for (const auto& [width, height] : {std::pair{1, 1}, {1, 9}, {9, 1}, {2, 2}, {7, 5}}) {
            const Picture photo = testPhoto(width, height), depthMap = testDepthMap(width, height);
            for (const OperatorRecord* record : allOperators()) {
                // Records without a routine have nothing to run.
                if (!record->routine)
                    continue;
                // Fills all rows with plain numbers, as no definition says which of them an
                // operator reads. The curve, geometry and layer rows need a form of their own and
                // are overwritten below.
                MP_Params params =
                    operatorParams(Rows(MP_MAX_PARAMETER, {0.7f, 0.4f, 0.3f, 0.5f, 0.2f}), &depthMap);
                if (record->curve >= 0)
                    std::copy(evenCurve.begin(), evenCurve.end(), params.p[record->curve]);
                if (record->geometry >= 0)
                    std::fill_n(params.p[record->geometry], MP_MAX_PARAMETERSETS, 0.0f);
                // The layer is in the row before the geometry, at full opacity. A geometry in row
                // 0 has no row before it.
                if (record->geometry > 0)
                    params.p[record->geometry - 1][0] = 0, params.p[record->geometry - 1][1] = 100;
                Picture result = photo;
                const int answer = OpenCLManager::instance()->executeKernel(
                    {record->name, width, height, photo.pixels.data(), result.pixels.data(), params});
                EXPECT_EQ(0, answer) << record->name << " on " << width << " x " << height;
            }
        }
    }
}

// Also those that users are not offered.
TEST(Operators, TakePicturesAndDepthMapsOfAnySize)
{
    for (const OperatorRecord* record : allOperators()) {
        if (!record->routine)
            continue;
        for (const auto& [width, height] : {std::pair{1, 1}, {1, 9}, {9, 1}, {5, 4}})
            for (const auto& [mapWidth, mapHeight] : {std::pair{1, 1}, {40, 2}}) {
                // One map is a single cell, the other is wider than any of the pictures but hardly
                // has height, so columns and rows are scaled differently.
                const Picture map = randomPicture(mapWidth, mapHeight);
                int result = -1;
                // runOperator wants the name without its 12 characters of prefix.
                runOperator(record->name + 12, randomPicture(width, height), Rows(8, {0.9f, 1}), &result, &map);
                EXPECT_EQ(0, result) << record->name << " on " << width << " x " << height;
            }
    }
}

// As a damaged file could hold them.
TEST(Operators, TakeControlsThatAreNotNumbers)
{
    const Picture photo = randomPicture(61, 47), map = randomPicture(9, 7);
    const std::vector<float> none(5, std::numeric_limits<float>::quiet_NaN());
    for (const OperatorRecord* record : allOperators()) {
        if (!record->routine)
            continue;
        Rows rows(MP_MAX_PARAMETER, none);
        // Geometry and layer keep usable values, so the operator gets to work with full opacity
        // and meets the numbers in its own controls.
        if (record->geometry >= 0)
            rows[record->geometry] = {};
        if (record->layer && record->geometry > 0)
            rows[record->geometry - 1] = {0, 100};
        // Starts as a failure, so a run that reports nothing does not pass. The pixels are not
        // checked, just that the operator finishes.
        int result = -1;
        EXPECT_NO_THROW(runOperator(record->name + 12, photo, rows, &result, &map)) << record->name;
        EXPECT_EQ(0, result) << record->name;
    }
}

// Large enough for eight threads to take part.
TEST(Definitions, DependOnNeitherThreadsNorBuffers)
{
    const Picture photo = testPhoto(512, 384), depthMap = testDepthMap(200, 150);
    for (const Definition& definition : readDefinitions()) {
        const std::string name = "MP_calcPixel" + definition.name;
        MP_Params params = operatorParams(strongerThan(definition.defaults), &depthMap);
        // With settings that do nothing there would be no work to compare.
        if (!MP_isKernelEffective(name.c_str(), &params))
            continue;
        // The second argument is the number of threads: the first run uses one thread and one
        // buffer, the second eight threads and two buffers.
        MP_UI_Init("", 1);
        Picture inPlace = photo;
        EXPECT_EQ(0, runOperatorInPlace(definition.name, inPlace, strongerThan(definition.defaults), &depthMap));

        MP_UI_Init("", 8);
        MP_UI_SetTimingLog(0);
        // Operators that need the original also read the picture in the destination, so it has to
        // start as the photo. For the others it holds noise, which must not show in the result.
        Picture source = photo, destination = MP_needsOriginal(name.c_str()) ? photo : randomPicture(512, 384);
        EXPECT_EQ(0, OpenCLManager::instance()->executeKernel(
                         {name.c_str(), 512, 384, source.pixels.data(), destination.pixels.data(), params}));
        EXPECT_EQ(0, largestDifference(inPlace, destination)) << name;
        EXPECT_EQ(0, largestDifference(source, photo)) << name << " wrote into its source";
    }
}

TEST(Definitions, ReturnThePhotoAtOpacity0)
{
    const Picture photo = testPhoto(96, 72), depthMap = testDepthMap(30, 20);
    for (const Definition& definition : readDefinitions()) {
        // The aura stretches the tones of whatever its layer has left.
        if (definition.layer < 0 || definition.name == "GaussAura")
            continue;
        // Strong settings make sure that the opacity, not a neutral default, keeps the photo. An
        // operator without a layer was left out above, as its index of -1 names no row.
        Rows rows = strongerThan(definition.defaults);
        rows[definition.layer] = {0, 0};
        EXPECT_EQ(0, largestDifference(runOperator(definition.name, photo, rows, nullptr, &depthMap), photo))
            << definition.name;
    }
}

TEST(Definitions, EveryShownControlChangesThePicture)
{
    const Picture photo = testPhoto(288, 112), original = randomPicture(288, 112), depthMap = testDepthMap(80, 30);
    for (const Definition& definition : readDefinitions()) {
        const OperatorRecord& record = *findOperator("MP_calcPixel" + definition.name);
        // Where an operator needs the original, the source is a different picture from the one
        // worked on, so that controls which weigh the two against each other have an effect.
        const auto result = [&](const Rows& rows) {
            Picture picture = photo;
            MP_Params params = operatorParams(rows, &depthMap);
            OpenCLManager::instance()->executeKernel({record.name, photo.width, photo.height,
                                                      (record.needsOriginal ? original : photo).pixels.data(),
                                                      picture.pixels.data(), params});
            return picture.pixels;
        };
        // These say how often the chain runs an operator, and what it does after a tone mapper.
        std::vector<int> idle = definition.shown;
        // What remains are the rows still to be shown to work. Rows from the layer on are exempt,
        // which with a layer of -1 means all of them.
        std::erase_if(idle, [&](int row) {
            return row >= definition.layer || (definition.name == "DeNoiseLumIterHD" && row == 2) ||
                   (record.toneMapping && (row == 3 || row == 4));
        });

        // Much snow, or many bubbles, leave nothing but white of so small a picture.
        Rows sparse = definition.defaults;
        sparse[0][0] *= 0.01f;
        // A control has to act in one of the two settings. Those that did so in the first are no
        // longer in the list for the second.
        for (const Rows& rows : {strongerThan(definition.defaults), sparse}) {
            if (idle.empty())
                break;
            const std::vector<uint16_t> before = result(rows);
            const auto changes = [&](int row, float factor) {
                Rows moved = rows; // every other number: a colour changes its hue, a curve its heights
                // A slider at 0.7 moves to 0.26 with factor 0.3 and to 1 with factor 20. The added
                // 0.05 also moves a value of 0, which no factor could.
                for (size_t i = moved[row].size() == 1 ? 0 : 1; i < moved[row].size(); i += 2)
                    moved[row][i] = std::min(moved[row][i] * factor + 0.05f, 1.0f);
                return result(moved) != before;
            };
            // The larger factor is tried when the smaller one changed nothing, for instance
            // because the control was near its lower end.
            std::erase_if(idle, [&](int row) { return changes(row, 0.3f) || changes(row, 20); });
        }
        EXPECT_EQ(std::vector<int>(), idle) << definition.name;
    }
}
