/*
 * Runs a chain of image operators on small pictures and checks which operators are called, in what
 * order, with which parameters and with what result. A Recorder hooks into the operator calls,
 * notes each one and can answer in the operator's place, so that a test can compare calls without
 * computing pixels. ChainRunTest holds the chain, its settings and the FinishedPicture, and its
 * run() sends them all through renew(). The FinishedPicture carries state from one run to the next
 * within a test; the tests of resumed runs depend on that. Observer, progress listener and memory
 * budget live outside the fixture, so each test that sets them has to put them back.
 */
#include "core/dispatcher.h"
#include "core/machine_room.h"
#include "core/settings.h"
#include "postprocessing/chain/chain.h"
#include "postprocessing/chain/finishing_settings.h"
#include "postprocessing/chain/operator_catalogue.h"
#include "postprocessing/run/finished_picture.h"
#include "support/series_of_pictures.h"
#include "support/test_pictures.h"
#include "ui/program_state.h"
#include "ui/usage_statistics.h"

#include <gtest/gtest.h>
#include <QElapsedTimer>
#include <QScopedValueRollback>
#include <QTemporaryDir>
#include <QThread>

namespace {

// Notes what a run calls. With `answer` it answers in place of the operators.
class Recorder
{
public:
    explicit Recorder(std::function<std::optional<int>(const OperatorRun&)> answer)
    {
        // The lambda holds `this`, so a Recorder must stay where it was built until its destructor
        // replaces the observer with an empty one.
        observeOperators([this, answer](const OperatorRun& run) {
            // Adding the length of the prefix moves the pointer past it, so "MP_calcPixelSharpen"
            // is noted as "Sharpen"; each observed name has to begin with those 12 characters. The
            // call is noted before it is answered, which puts failing operators on the list as
            // well.
            calls.push_back({run.name + strlen("MP_calcPixel"), run.params});
            return answer(run);
        });
    }
    ~Recorder() { observeOperators({}); }

    struct Call
    {
        std::string name;
        MP_Params params;
    };
    std::vector<Call> calls;
};
// Reports success without writing to the destination. Since a value is returned, it counts as the
// operator's answer.
std::optional<int> changeNothing(const OperatorRun&)
{
    return MP_SUCCESS;
}
// An empty optional is no answer, so the real operator does its work and the Recorder merely takes
// notes.
std::optional<int> runReally(const OperatorRun&)
{
    return std::nullopt;
}

struct ExpectedCall
{
    const char* name;
    // May be shorter than the list of parameter rows or empty; rows that are not listed are not
    // compared.
    std::vector<float> rows; // the first value of each
};

void expectCalls(const Recorder& recorder, const std::vector<ExpectedCall>& expected)
{
    std::string names, expectedNames;
    for (const Recorder::Call& call : recorder.calls)
        names += call.name + ' ';
    for (const ExpectedCall& call : expected)
        expectedNames += std::string(call.name) + ' ';
    // Joining the names shows both sequences whole when they differ. ASSERT_EQ then leaves this
    // function, so the loops below index the recorded calls only when both lists match in length.
    ASSERT_EQ(names, expectedNames);
    for (size_t i = 0; i < expected.size(); ++i)
        for (size_t row = 0; row < expected[i].rows.size(); ++row)
            EXPECT_NEAR(recorder.calls[i].params.p[row][0], expected[i].rows[row], 0.0006)
                << expected[i].name << " row " << row;
}

// An entry as a catalogue would give it, for operators that it doesn't offer.
SPPOperator entry(const char* name, std::vector<float> sliders, bool withCurve = true)
{
    SPPOperator entry;
    entry.sKernel = entry.sName = QStringLiteral("MP_calcPixel") + name;
    for (const float slider : sliders)
        entry.vParameters.push_back({SliderParameter, {slider}});
    // Six points as pairs of x and y, with y at 1 throughout, so the curve is level.
    if (withCurve)
        entry.vParameters.push_back({CurveParameter, {0, 1, 0.2f, 1, 0.4f, 1, 0.6f, 1, 0.8f, 1, 1, 1}});
    // The rows come in the order sliders, curve, blend, geometry. Tests rely on the geometry being
    // last when they reach it with back().
    entry.vParameters.push_back({BlendParameter, {0, 70}});
    entry.vParameters.push_back({GeometryParameter, {}});
    return entry;
}

class ChainRunTest : public testing::Test
{
protected:
    ChainRunTest() { series.m_iWidth = series.m_iHeight = 3000; } // 9 megapixels
    // The stack is a copy that ends with this call, so whatever a test later reads from `finished`
    // must not point into it. Any outcome other than Complete counts as false.
    bool run(Picture stack)
    {
        return finished.renew(chain, viewOf(stack), &series, settings) == FinishedPicture::Renewal::Complete;
    }

    Picture picture = uniformPicture(8, 8, 20000, 30000, 25000);
    CExposureSeries series;
    FinishingSettings settings;
    CPostProcessing chain;
    FinishedPicture finished;
};

TEST_F(ChainRunTest, TheStatisticsKeepTheLongestRun)
{
    const QTemporaryDir folder;
    const HDRStatistic counts(folder.path() + '/');
    // The comma operator sleeps first and then yields MP_SUCCESS, so the single operator of this
    // chain takes at least 30 ms.
    const Recorder slow([](const OperatorRun&) { return QThread::msleep(30), MP_SUCCESS; });
    chain.m_vOperators = {entry("Sharpen", {0.5f})};
    // Started before the run and read after it, the clock encloses the time that the run measures
    // and so gives its upper bound.
    QElapsedTimer clock;
    clock.start();
    ASSERT_TRUE(run(picture));
    EXPECT_GE(counts.value("m_iHighestPPCalcTime"), 30);
    EXPECT_LE(counts.value("m_iHighestPPCalcTime"), clock.elapsed());
}

TEST_F(ChainRunTest, OperatorsRunInTheirPasses)
{
    const struct
    {
        const char* what;
        SPPOperator entry;
        bool preview;
        // The repetitions come on top of the first call: 2 gives three calls of TMfattal. Each
        // level of depth adds a SubSharpen and a SubDeNoiseAverage, and one more SubSharpen closes
        // the series, so 2 levels add five calls.
        int repetitions, levels;
        // Later passes are weaker. The second DeNoiseLumHD takes a third of the first slider and
        // half of the second: 0.6 and 0.4 become 0.2 and 0.2. For the repeated TMfattal the
        // distance of the second slider from its set 0.5 halves with each call: 0.1736, 0.0868,
        // 0.0434. With depth, the fifth slider, 0.6, becomes the first of the added calls, and
        // their second value doubles from 0.29412 to 0.58824 at the second level.
        std::vector<ExpectedCall> calls;
    } cases[] = {
        {"one pass", entry("Sharpen", {0.3f}), false, 0, 0, {{"Sharpen", {0.3f}}}},
        {"denoising",
         entry("DeNoiseLumHD", {0.6f, 0.4f}),
         false,
         0,
         0,
         {{"DeNoiseLumHD", {0.6f, 0.4f}}, {"DeNoiseLumHD", {0.2f, 0.2f}}}},
        {"its preview", entry("DeNoiseLumHD", {0.6f, 0.4f}), true, 0, 0, {{"DeNoiseLumHD", {0.6f, 0.4f}}}},
        {"ultra",
         entry("DeNoiseLumUHD", {0.6f, 0.4f}),
         false,
         0,
         0,
         {{"DeNoiseLumUHD", {0.6f, 0.4f}}, {"DeNoiseLumHD", {0.2f, 0.55f}}}},
        {"fading, at once",
         entry("DeNoiseLumIterHD", {0.0005f, 0.4f, 0}),
         false,
         0,
         0,
         {{"DeNoiseLumIterHD", {0.0005f}}}},
        {"fading",
         entry("DeNoiseLumIterHD", {0.5f, 0.4f, 0.01f}),
         false,
         0,
         0,
         {{"DeNoiseLumIterHD", {0.5f, 0.4f}}, {"DeNoiseLumIterHD", {0.48295f, 0.2f}}}},
        {"tone mapping",
         entry("TMfattal", {0.1f, 0.5f, 0.3f, 0.2f, 0.6f}),
         false,
         0,
         0,
         {{"TMfattal", {0.1f, 0.5f, 0.3f, 0.2f, 0.6f}}}},
        {"repeated, also in previews",
         entry("TMfattal", {0.1f, 0.5f, 0.3f, 0.2f, 0.6f}),
         true,
         2,
         0,
         {{"TMfattal", {0.1f, 0.32640f, 0.3f, 0.2f, 0.6f}},
          {"TMfattal", {0, 0.41320f, 0.3f, 0, 0}},
          {"TMfattal", {0, 0.45660f, 0.3f, 0, 0}}}},
        {"with depth",
         entry("TMfattal", {0.1f, 0.5f, 0.3f, 0.2f, 0.6f}),
         false,
         0,
         2,
         {{"TMfattal", {0.1f, 0.5f}},
          {"SubSharpen", {0.6f, 0.29412f, 0}},
          {"SubDeNoiseAverage", {0.6f, 0.29412f, 0}},
          {"SubSharpen", {0.6f, 0.58824f, 0}},
          {"SubDeNoiseAverage", {0.6f, 0.58824f, 0}},
          {"SubSharpen", {0.6f, 0.58824f, 0}}}},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        const ScopedSetting repetitions(MP_UI_GetTonemappingMultipleMode, MP_UI_SetTonemappingMultipleMode,
                                        test.repetitions);
        const ScopedSetting levels(MP_UI_GetTM3d, MP_UI_SetTM3d, test.levels);
        chain.m_vOperators = {test.entry, entry("Negative", {})};
        // The switched-off entry appears in none of the expected lists, so running it would fail
        // every case.
        chain.m_vOperators[1].bActive = false;
        const Recorder recorder(changeNothing);
        if (test.preview)
            EXPECT_FALSE(chain.preview(viewOf(picture), &series, settings).isNull());
        else
            EXPECT_TRUE(run(picture));
        expectCalls(recorder, test.calls);
    }
}

TEST_F(ChainRunTest, ContrastComesBeforeAndBlackAndWhiteAfterwards)
{
    // One black pixel fixes the lower end of the brightness range, which is why lummin is expected
    // to be 0 below.
    picture.pixels[0] = picture.pixels[1] = picture.pixels[2] = 0;
    SPPOperator sharpen = entry("Sharpen", {0.3f});
    sharpen.iprecalcSmooth = sharpen.bReadBWPoint = sharpen.bCalcBW = true;
    // This 1 is expected again in row 4 of the LocalContrast call that the run puts before the
    // operator; row 3 there holds the 70 that entry() gives as a blend value.
    sharpen.vParameters.back().pfValues[0] = 1;
    chain.m_vOperators = {sharpen};
    // While Sharpen runs, the second pixel turns white. The range measured afterwards must
    // therefore reach higher than the one Sharpen was given, which shows that bwpoint gets a fresh
    // measurement.
    const Recorder recorder([&](const OperatorRun& run) {
        if (QString(run.name).endsWith("Sharpen"))
            run.dst[5] = run.dst[4] = run.dst[3] = 65535;
        return MP_SUCCESS;
    });
    EXPECT_TRUE(chain.Process(viewOf(picture), nullptr, settings));
    expectCalls(recorder, {{"LocalContrast", {0.4f, 0, 0, 0, 1}}, {"Sharpen", {0.3f}}, {"bwpoint", {0, 0, 0, 0}}});
    const auto& [before, own, after] =
        std::tie(recorder.calls[0].params, recorder.calls[1].params, recorder.calls[2].params);
    EXPECT_EQ(before.p[3][1], 70);
    EXPECT_EQ(own.lummin, 0);
    EXPECT_LT(own.lummax, after.lummax);
    // No series: an even plane, which is no slope for any light.
    ASSERT_EQ(own.depthmapwidth * own.depthmapheight, 1);
    EXPECT_EQ(std::vector(own.depthmap, own.depthmap + 3), (std::vector<uint16_t>{32767, 0, 32767}));
}

TEST_F(ChainRunTest, PreviewsKnowTheSizeOfThePhotosAndTheirDepth)
{
    // Six values make a map of 2 by 1 pixels with three channels each. The test expects this very
    // buffer in the parameters, not a copy.
    series.m_pDepthMap = newPixels(6);
    series.m_iDepthMapWidth = 2;
    series.m_iDepthMapHeight = 1;
    chain.m_vOperators = {entry("Sharpen", {0.3f})};
    const Recorder recorder(changeNothing);
    EXPECT_FALSE(chain.preview(viewOf(picture), &series, settings).isNull());
    ASSERT_EQ(recorder.calls.size(), 1);
    const MP_Params& params = recorder.calls[0].params;
    EXPECT_EQ(params.depthmap, series.m_pDepthMap.get());
    EXPECT_FLOAT_EQ(params.previewscalingfactor, 8 / 3000.f);
}

TEST_F(ChainRunTest, EachOptimizerActsInEachStyle)
{
    const struct
    {
        // The index in this table is the optimizeType, so the order of the entries matters.
        // Denoising and sharpening are absent because their calls are the same for all eight
        // types; the loop adds them around these three groups.
        std::vector<ExpectedCall> gamma, contrast, colour;
    } styles[] = {
        // at full strength
        {{{"BasicTools", {0.5f, 0.5f, 0.7f}}}, {{"LocalContrast", {0.6f, 1}}}, {{"ColorIntensity", {0.8f}}}},
        {{{"BasicTools", {0.5f, 0.5f, 0.6518f}}}, {{"SoftDetail", {0.5f, 1}}}, {{"ColorIntensity", {0.8181f}}}},
        {{{"BasicTools", {0.5f, 0.5f, 0.7653f}}, {"LightShadow", {1, 0, 0.1f, 0.4f}}},
         {{"LocalContrast", {0.45f, 1}}, {"SoftDetail", {0.5f, 0.75f}}},
         {{"ColorIntensity", {0.7823f}}}},
        {{{"BasicTools", {0.5f, 0.5f, 0.7f}}},
         {{"LocalContrast", {0.15f, 0.25f}}},
         {{"ColorIntensity", {0.7651f}}}},
        {{{"BasicTools", {0.5f, 0.5f, 0.7f}}, {"LightShadow", {1, 0, 0.6f, 0.4f}}},
         {{"LocalContrast", {0.6f, 1}}, {"SoftDetail", {0.5f, 1}}},
         {{"ColorIntensity", {0.8181f}}}},
        {{{"BasicTools", {0.5f, 0.5f, 0.7254f}}}, {{"LocalContrast", {0.5f, 0.4f}}}, {{"ColorIntensity", {0.64f}}}},
        {{{"BasicTools", {0.5f, 0.5f, 0.8670f}}, {"LightShadow", {1, 0, 0.75f, 0.5f}}},
         {{"LocalContrast", {0.2f, 0.4f}}},
         {{"ColorIntensity", {0.2862f}}}},
        {{{"DynamicLuminance", {0.48f, 0}}, {"LightShadow", {1, 0, 0.5f, 0.1f}}},
         {{"LocalContrast", {0.6f, 0.4f}}},
         {{"ColorIntensity", {0.7155f}}}},
    };
    // The second value is the trend. At 1 the expected amounts are the full ones, so they don't
    // hang on what is measured in the even picture.
    settings.denoise = settings.gamma = settings.contrast = settings.color = settings.sharpen = {true, 1};
    std::vector<int> proposals;
    settings.proposal = [&](int optimizer, float) { proposals.push_back(optimizer); };
    for (int type = 0; type < 8; ++type) {
        SCOPED_TRACE(type);
        settings.optimizeType = type;
        finished.clear(); // and all that is kept of the last run
        const Recorder recorder(changeNothing);
        EXPECT_TRUE(run(picture));
        std::vector<ExpectedCall> expected = {{"DeNoiseLumHD", {1, 0.112f}}, {"DeNoiseLumHD", {0.3333f, 0.056f}}};
        for (const auto* calls : {&styles[type].gamma, &styles[type].contrast, &styles[type].colour})
            expected.insert(expected.end(), calls->begin(), calls->end());
        expected.push_back({"HDLumSharpen", {1, 0.112f}});
        expectCalls(recorder, expected);
    }
    // Five optimizers report once in each of the eight runs. Cutting the list to five leaves the
    // first run, whose order is also the order of the operator calls.
    EXPECT_EQ(proposals.size(), 8 * 5u);
    proposals.resize(5);
    EXPECT_EQ(proposals, (std::vector<int>{DenoiseOptimizer, GammaOptimizer, ContrastOptimizer, ColourOptimizer,
                                           SharpenOptimizer}));

    // With the structure shown, the run still completes but calls no operator, although all five
    // optimizers stay switched on.
    settings.showStructure = true;
    const Recorder recorder(changeNothing);
    EXPECT_TRUE(run(picture));
    EXPECT_TRUE(recorder.calls.empty());
}

// A colour with a faint chequer of 40 on it has a mean of 0.3821, a colourfulness of 0.1338, a noise of 0.02067, a
// contrast of 0.002054 and a sharpness of 0.001041. None of the amounts that follow lies at a limit.
TEST_F(ChainRunTest, OptimizersProposeWhatTheyMeasureAlsoWhenTheRunIsResumed)
{
    series.m_iWidth = series.m_iHeight = 1204;
    const auto chequer = [](int depth) {
        Picture picture = uniformPicture(602, 602, 20000, 30000, 25000);
        // Dividing by 3 gives the pixel, so its three channels move together, and column plus row
        // decides the sign. A negative depth wraps around in 16 bits and still subtracts: 20000 +
        // 65496 is 19960 modulo 65536.
        for (size_t i = 0; i < picture.pixels.size(); ++i)
            picture.pixels[i] += uint16_t((i / 3 % 602 + i / 3 / 602) % 2 ? -depth : depth);
        return picture;
    };
    std::map<int, float> proposals;
    settings.denoise = settings.gamma = settings.contrast = settings.color = settings.sharpen = {true, 0};
    settings.proposal = [&](int optimizer, float amount) { proposals[optimizer] = amount; };
    const auto expectProposals = [&] {
        // The amounts stand in the order of the optimizer numbers, counted from 0. A proposal that
        // was not made reads as 0 from the map, which is too far from all five amounts to pass.
        for (int optimizer = 0; const float amount : {0.01034f, 0.55896f, 0.31438f, 0.50271f, 0.98049f})
            EXPECT_NEAR(amount, proposals[optimizer++], 0.0001) << optimizer;
    };

    Recorder recorder(changeNothing);
    ASSERT_TRUE(run(chequer(40)));
    expectProposals();
    expectCalls(recorder, {{"DeNoiseLumHD", {0.0103f, 0.112f}},
                           {"DeNoiseLumHD", {0.0034f, 0.056f}},
                           {"BasicTools", {0.5f, 0.5f, 0.5236f}},
                           {"LocalContrast", {0.2644f, 0.1979f}},
                           {"ColorIntensity", {0.5016f}},
                           {"HDLumSharpen", {0.9805f, 0.112f}}});

    // Emptying both lists proves that the second run reports the proposals again by itself, though
    // an equal stack makes it call no operator.
    proposals.clear();
    recorder.calls.clear();
    ASSERT_TRUE(run(chequer(40)));
    expectCalls(recorder, {});
    expectProposals();
}

TEST_F(ChainRunTest, FilmComesBeforeOrAfterAndTonesLast)
{
    settings.filmType = 7;
    settings.filmIntensity = 0.5f;
    settings.filmGrain = 0.2f;
    settings.film = {0.1f, 0.7f, 0.5f, -0.2f, 0.5f, 0.36f, 0.9f, 0.3f, 0.5f,
                     0.5f, 1,    0.5f, 0.5f,  0.5f, 0.5f,  0.5f, 0};
    settings.gamma = {true, -1};
    settings.toneType = 8;
    settings.toneOpacity = 0.5f;
    settings.toneSaturation = 1;
    chain.m_vOperators = {entry("Sharpen", {0.3f})};

    // Sepia is listed twice because one tone setting leads to two calls, one for each of two
    // complementary colours.
    const std::vector<ExpectedCall> gamma = {{"DynamicLuminance", {0.1f}}}, sharpen = {{"Sharpen", {0.3f}}},
                                    tone = {{"Sepia", {0, 0}}, {"Sepia", {0, 0}}},
                                    film = {{"ColorPalette", {0.5f, 0.5f, 0.85355f, 0.5f}},
                                            {"GradationLagrange", {}},
                                            {"BasicTools", {0.6f, 0.5f, 0.5f}},
                                            {"DeNoiseAverage", {0.1f}},
                                            {"AddGrain", {0.2f, 0.3f}}};
    const auto joined = [](std::initializer_list<std::vector<ExpectedCall>> parts) {
        std::vector<ExpectedCall> calls;
        for (const auto& part : parts)
            calls.insert(calls.end(), part.begin(), part.end());
        return calls;
    };
    // `finished` is kept between the rounds. In the second one the film moves to the front, so
    // everything behind it gets a new input and the whole list is expected again.
    for (const bool after : {true, false}) {
        SCOPED_TRACE(after);
        const ScopedSetting place(MP_UI_GetFilmTypePrePost, MP_UI_SetFilmTypePrePost, after);
        const Recorder recorder(changeNothing);
        EXPECT_TRUE(run(picture));
        expectCalls(recorder, after ? joined({gamma, sharpen, film, tone}) : joined({film, gamma, sharpen, tone}));

        // The tones come last in both orders, so the two Sepia calls are found from the end,
        // wherever the film stands.
        const auto& first = recorder.calls[recorder.calls.size() - 2].params.p;
        // Row 0 holds the curve as pairs of x and y, so the odd places 1 to 11 are its heights:
        // high at both ends and 0.05 in the middle.
        for (size_t point = 0; point < 6; ++point)
            EXPECT_NEAR(first[0][2 * point + 1], (std::array{0.5f, 0.4f, 0.05f, 0.05f, 0.4f, 0.5f})[point], 1e-5);
        const auto& last = recorder.calls.back().params.p;
        EXPECT_GT(last[1][2], 0.95f); // hue 0 is red, its complement cyan
        EXPECT_LT(first[1][2], 0.1f);
    }
}

class ErrorLog : public ProgressReceiver
{
public:
    // Registers itself as the receiver and signs off in the destructor, so it has to be built
    // before the runs whose errors it should catch.
    ErrorLog() { listenToProgress(this, 3); }
    ~ErrorLog() override { listenToProgress(nullptr, 0); }
    void receive(const SMessage& message, float) override
    {
        // Messages of other types are dropped, so the counts in the tests are counts of errors
        // alone.
        if (message.type == 2)
            errors << message.text;
    }
    void setTitle(const QString&) override {}
    void finish() override {}
    QStringList errors;
};

TEST_F(ChainRunTest, AFailedOperatorIsNamedAndTheOthersRun)
{
    chain.m_vOperators = {entry("Sharpen", {0.3f}), entry("SoftDetail", {0.3f, 0.2f}),
                          entry("Negative", {}, false)};
    ErrorLog log;
    for (const bool preview : {false, true}) {
        // Set anew in each round, because the full run clears the mark even when an operator
        // fails, while a preview leaves it as it is.
        chain.m_bDirty = true;
        const Recorder recorder([](const OperatorRun& run) {
            return QString(run.name).endsWith("Detail") ? MP_OUTOFMEMORY : MP_SUCCESS;
        });
        if (preview)
            EXPECT_FALSE(chain.preview(viewOf(picture), &series, settings).isNull());
        else
            EXPECT_FALSE(run(picture));
        // Negative follows the failed SoftDetail, so its presence shows that a failure doesn't
        // break off the chain. The empty rows limit the comparison to names.
        expectCalls(recorder, {{"Sharpen", {}}, {"SoftDetail", {}}, {"Negative", {}}});
        EXPECT_EQ(chain.m_bDirty, preview);
    }
    // Two errors for both rounds together: the first names the operator, the second gives the
    // reason, with the German word for main memory.
    ASSERT_EQ(log.errors.size(), 2);
    EXPECT_TRUE(log.errors[0].contains("SoftDetail"));
    EXPECT_TRUE(log.errors[1].contains("Arbeitsspeicher")) << log.errors[1].toStdString();
}

TEST_F(ChainRunTest, WithoutMemoryTheFormerResultStays)
{
    const Recorder recorder(changeNothing);
    ASSERT_TRUE(run(picture));
    // The view keeps the address of the result, so the comparison below can tell an untouched
    // buffer from a new one with equal content.
    const PictureView former = finished.view();
    const Picture larger = uniformPicture(64, 64, 1, 2, 3);
    ErrorLog log;
    setMemoryBudget(1000, 50);
    EXPECT_FALSE(run(larger));
    setMemoryBudget(0, 0);
    // With three channels of 16 bits this would take 2^46 * 6 bytes, or 384 TiB. The pointer leads
    // to just 8 by 8 pixels, so the run has to fail before it reads from the view.
    const PictureView endless{picture.pixels.data(), 1 << 23, 1 << 23}; // no address space has room for it
    // Set far above what the picture needs, the budget lets it pass, and the failure has to come
    // from the allocation itself.
    setMemoryBudget(1e10, 1e10);
    EXPECT_EQ(finished.renew(chain, endless, &series, settings), FinishedPicture::Renewal::Failed);
    setMemoryBudget(0, 0);
    EXPECT_EQ(finished.view().pixels, former.pixels);
    EXPECT_EQ(toPicture(finished.view()).pixels, picture.pixels);
    EXPECT_EQ(log.errors.size(), 2);
}

// The next steps need the memory more than the next edit does.
TEST_F(ChainRunTest, PicturesForTheNextEditAreKeptOnlyWhereThereIsRoom)
{
    chain.m_vOperators = {entry("Sharpen", {0.4f})};
    const Picture photo = testPhoto(400, 400);
    const double bytes = double(photo.pixels.size()) * sizeof(uint16_t);
    const auto keepsAny = [&](double pictures) {
        // The room is stated in pictures of this size, on top of the reserve, and converted to
        // megabytes.
        setMemoryBudget(8000, float((memoryReserve + pictures * bytes) / bytesPerMegabyte));
        EXPECT_TRUE(run(photo));
        setMemoryBudget(0, 0);
        return finished.spareBytes() > 0;
    };
    // The order of these four calls matters, since each starts with what the last one left. With
    // nothing kept, the limit lies between 4.8 and 5.2 pictures; once some are kept, 4.2 is
    // enough, and at 3.8 even those are given up.
    EXPECT_FALSE(keepsAny(4.8));
    EXPECT_TRUE(keepsAny(5.2));
    EXPECT_TRUE(keepsAny(4.2)); // beside those that are kept already
    EXPECT_FALSE(keepsAny(3.8));
}

// Edits in a row give what a run from the start gives, and repeat only what they change.
TEST_F(ChainRunTest, AnEditRepeatsWhatFollowsFromIt)
{
    // Only in preview size is the picture before the stencils kept.
    bool& isPreviewSize = getProgramState()->m_bPreviewMode;
    const QScopedValueRollback previewSize(isPreviewSize, true);
    settings.gamma = settings.color = {true, 0};
    Picture photo = testPhoto(240, 210);
    series.m_pDepthMap = newPixels(6);
    series.m_iDepthMapWidth = 2;
    series.m_iDepthMapHeight = 1;
    chain.m_vOperators = {entry("Sharpen", {0.4f}), entry("LocalContrast", {0.2f, 0.6f}),
                          entry("SoftDetail", {0.5f, 0.5f}), entry("ColorIntensity", {0.7f})};
    // Each call moves the slider further, so no edit returns to an earlier value: entry 2 goes
    // from 0.5 to 0.55, 0.6 and at last 0.65.
    const auto slider = [&](size_t i) { chain.m_vOperators[i].vParameters[0].pfValues[0] += 0.05f; };

    const struct
    {
        const char* what;
        std::function<void()> edit;
        // The edits build on one another, so moving one changes the counts after it. The first run
        // has 6 calls, two optimizers and four entries; once one entry is switched off, a run from
        // the start has 5. A first edit of entry 2 repeats all four entries, a second one just
        // entries 2 and 3, as the run can then resume right before the edited entry.
        size_t operators; // that run
    } edits[] = {
        {"first run", [] {}, 6},
        {"slider", [&] { slider(2); }, 4},
        {"the same slider", [&] { slider(2); }, 2},
        {"a later slider", [&] { slider(3); }, 2},
        {"and again", [&] { slider(3); }, 1},
        {"nothing", [] {}, 0},
        {"order", [&] { std::swap(chain.m_vOperators[0], chain.m_vOperators[1]); }, 4},
        {"switch", [&] { chain.m_vOperators[3].bActive = false; }, 3},
        {"quality", [] { MP_UI_SetQuality(0.7f); }, 5},
        {"depth turned round", [&] { series.m_pDepthMap[0] = 65535; }, 3},
        {"optimizer", [&] { settings.gamma.trend = 0.2f; }, 5},
        {"new stack", [&] { photo.pixels[30000] ^= 1; }, 5},
        {"full size", [&] { isPreviewSize = false, slider(2); }, 3},
        {"nothing in full size", [] {}, 1},
    };
    const float quality = MP_UI_GetQuality();
    for (const auto& test : edits) {
        SCOPED_TRACE(test.what);
        test.edit();
        // Counted before chain.Process below, because that run is observed too and adds its calls
        // to the same list.
        const Recorder recorder(runReally);
        ASSERT_TRUE(run(photo));
        EXPECT_EQ(recorder.calls.size(), test.operators);

        // Process works in place, so it gets a copy, and `photo` remains the unprocessed stack for
        // the next edit.
        Picture fromTheStart = photo;
        ASSERT_TRUE(chain.Process(viewOf(fromTheStart), &series, settings));
        EXPECT_EQ(toPicture(finished.view()).pixels, fromTheStart.pixels);
    }
    MP_UI_SetQuality(quality);
}

} // namespace
