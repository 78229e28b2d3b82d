/*
 * Checks operators on single known colours. For each rule it fills a small picture, runs the
 * kernel through the dispatcher in three ways and compares the largest channel error with the
 * rule's tolerance. The record found by name tells where the shapes lie in the parameters.
 */
#include "pixel_rule.h"

#include "core/dispatcher.h"
#include "core/operator_registry.h"

#include <gtest/gtest.h>

static const std::vector<float> wholePicture{1, 1, 1, 1, 1, 1, 0.5f, 0.5f}; // one hard-edged shape

void checkPixelRules(const std::vector<PixelRule>& rules)
{
    constexpr int width = 19, height = 3;
    for (const PixelRule& rule : rules) {
        const std::string name = "MP_calcPixel" + std::string(rule.name);
        const OperatorRecord* record = findOperator(name);
        // Returns from the whole function, so an unknown operator also skips the rules after it.
        ASSERT_NE(nullptr, record) << name;
        const Picture before = uniformPicture(width, height, rule.before[0], rule.before[1], rule.before[2]);
        for (const std::string way : {"plain", "in place", "under a mask"}) {
            MP_Params params = operatorParams(rule.controls);
            // The row before the shapes holds the opacity as its second value. An operator whose
            // shapes come first has no such row.
            if (record->geometry > 0)
                params.p[record->geometry - 1][1] = 100;
            if (way == "under a mask" && record->geometry >= 0)
                std::copy_n(wholePicture.begin(), wholePicture.size(), params.p[record->geometry]);
            // A fresh copy each time, since the run in place overwrites its own source.
            Picture after = before;
            const uint16_t* source = way == "in place" ? after.pixels.data() : before.pixels.data();
            EXPECT_EQ(0, OpenCLManager::instance()->executeKernel(
                             {name.c_str(), width, height, source, after.pixels.data(), params}));
            int largest = 0;
            for (size_t i = 0; i < after.pixels.size(); ++i)
                largest = std::max(largest, std::abs(after.pixels[i] - rule.after[i % 3]));
            EXPECT_LE(largest, rule.tolerance)
                << rule.name << " " << way << ": (" << before.pixels[0] << ", " << before.pixels[1] << ", "
                << before.pixels[2] << ") became (" << after.pixels[0] << ", " << after.pixels[1] << ", "
                << after.pixels[2] << "), not (" << rule.after[0] << ", " << rule.after[1] << ", " << rule.after[2]
                << ")";
        }
    }
}
