/*
 * Keeps the corrections of each optimizer as numbered records in an ini file and makes a weighted
 * mean of the latest ones. Recording appends behind the last number, and loading reads at most the
 * last 30. Both find the end through the stored amount, so this must stay in step with the
 * records.
 */
#include "postprocessing/assistants/learned_trends.h"

#include "ui/options/stored_options.h"
#include "ui/user_paths.h"

#include <algorithm>
#include <cmath>
#include <QFile>

static QString trendFile()
{
    return userDataPath() + "optimizer.ini";
}

static QString recordKey(const QString& optimizer, int record, const char* field)
{
    return QStringLiteral("%1/%2/%3").arg(optimizer).arg(record).arg(field);
}

// Bounded before the cast, so a damaged amount can become neither negative nor too large for an
// int.
static int recordCount(const QSettings& file, const QString& optimizer)
{
    return int(std::clamp(numberIn(file.value(optimizer + "/amount")).value_or(0), 0.0, 1e9));
}

// A mean in which the newest record weighs 1, and the oldest one that still counts 1 / e.
float loadOptimizerTrend(const QString& optimizer)
{
    constexpr int recordsThatCount = 30;
    const QSettings file(trendFile(), QSettings::IniFormat);
    const auto read = [&](int record, const char* field, double low, double high) {
        return std::clamp(numberIn(file.value(recordKey(optimizer, record, field))).value_or(0), low, high);
    };
    const auto timeOf = [&](int record) { return read(record, "timestamp", 0, UINT32_MAX); };

    // Without records newest is -1 and oldest 0, so the loop does not run and the result is 0.
    const int newest = recordCount(file, optimizer) - 1, oldest = std::max(newest - recordsThatCount + 1, 0);
    // At least 1, so that a single record does not divide by 0.
    const double now = timeOf(newest), span = std::max(now - timeOf(oldest), 1.0);
    double sum = 0, weights = 0;
    for (int record = oldest; record <= newest; ++record) {
        const double time = timeOf(record);
        if (time == 0)
            continue;
        const double age = std::max(now - time, 0.0); // the clock may have been set back
        // With two records, 0.5 for the oldest and -0.1 for the newest, the weights are 0.37 and
        // 1, and the mean is (0.185 - 0.1) / 1.37, about 0.06.
        const double weight = std::exp(-age / span);
        sum += weight * read(record, "trend", -100, 100) / 100;
        weights += weight;
    }
    return weights > 0 ? float(sum / weights) : 0;
}

void recordOptimizerTrend(const QString& optimizer, float trend, qint64 secondsSince1970)
{
    changeSettingsFile(trendFile(), [&](QSettings& file) {
        const int record = recordCount(file, optimizer);
        file.setValue(optimizer + "/amount", record + 1);
        // Stored as whole hundredths, cut off towards 0: 0.259 becomes 25 and is read as 0.25.
        file.setValue(recordKey(optimizer, record, "trend"), int(trend * 100));
        file.setValue(recordKey(optimizer, record, "timestamp"), uint(secondsSince1970));
    });
}

void forgetOptimizerTrends()
{
    QFile::remove(trendFile());
}
