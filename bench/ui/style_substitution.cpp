// Every window substitutes its style texts while it is built: the whole style sheet in one scan, against one
// replacement for each name.

#include "ui/theme.h"

#include <benchmark/benchmark.h>
#include <QFile>
#include <QRegularExpression>

namespace {

QString styleSheetText()
{
    Theme::instance();
    QFile file(":/styles/style.css");
    return file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
}

void oneScan(benchmark::State& state)
{
    const QString text = styleSheetText();
    for (auto _ : state)
        benchmark::DoNotOptimize(applyStyleCode(text));
}

void oneReplacementPerName(benchmark::State& state)
{
    const QString text = styleSheetText();
    QStringList names; // longest first
    static const QRegularExpression pattern("STYLE_[A-Z]+([+-][0-9])?");
    for (auto match = pattern.globalMatch(text); match.hasNext();)
        names << match.next().captured();
    names.removeDuplicates();
    std::sort(names.begin(), names.end(), [](const QString& a, const QString& b) { return a.size() > b.size(); });
    for (auto _ : state) {
        QString result = text;
        for (const QString& name : names)
            result.replace(name, "5f5f5f");
        benchmark::DoNotOptimize(result);
    }
}

} // namespace

BENCHMARK(oneScan)->Name("one scan")->Unit(benchmark::kMicrosecond);
BENCHMARK(oneReplacementPerName)->Name("one replacement per name")->Unit(benchmark::kMicrosecond);
BENCHMARK_MAIN();
