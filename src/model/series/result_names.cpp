#include "model/series/result_names.h"

#include "ui/main_window_interface.h"
#include "ui/options/program_options.h"

#include <algorithm>
#include <QFileInfo>
#include <QRegularExpression>
#include <QSet>
#include <ranges>

QString resultNameOf(QStringList photos, int maxLength)
{
    if (photos.isEmpty())
        return {};
    QStringList& names = photos;
    for (QString& name : names)
        name = QFileInfo(name).completeBaseName();
    names.sort(Qt::CaseInsensitive);
    if (g_pMainWindow && g_pMainWindow->getSourceApplication() == "Lightroom")
        std::ranges::reverse(names);

    qsizetype common = names[0].size();
    for (const QString& name : names)
        common = std::min<qsizetype>(common, std::ranges::mismatch(names[0], name).in2 - name.begin());
    for (QString& name : names | std::views::drop(1))
        name.remove(0, common);
    if (const QString all = names.join('_'); all.size() <= maxLength)
        return all;
    QString result = names[0];
    if (names.size() > 1)
        result += "_" + names[1];
    if (names.size() > 2)
        result += "___" + names.last();
    return result;
}

static QString plainName(const QString& path)
{
    return QFileInfo(path).completeBaseName().replace('.', '_');
}

// As the save dialogs, the batch and the hand-over to an editor propose it, with the counter of a further one.
static QRegularExpression resultsOf(const QStringList& photos)
{
    const QString name = resultNameOf(photos, 30).replace('.', '_');
    const QString ofBatch = resultNameOf(photos, 80).replace('.', '_') + '_' + QFileInfo(photos[0]).suffix();
    QStringList names = {name, programOptions().exportName(name), ofBatch};
    for (QString& each : names)
        each = QRegularExpression::escape(each);
    return QRegularExpression(
        QRegularExpression::anchoredPattern("(" + names.join('|') + ")(" + depthMapEnding + ")?(_\\d+)?"));
}

static QStringList plainNames(const QStringList& paths)
{
    QStringList names;
    for (const QString& path : paths)
        names << plainName(path);
    return names;
}

// The photos that a result's name tells if they have their first `common` letters in common: of all but the first,
// it has only the rest. In a shortened name, "_2___9" also stands for those between.
static QStringList photosIn(const QString& name, const QString& first, qsizetype common, const QStringList& photos,
                            const QStringList& names)
{
    const QString behindFirst = name.mid(name.indexOf(first + '_') + first.size());
    const QStringList rests = behindFirst.split('_', Qt::SkipEmptyParts);
    const bool isShortened = rests.size() > 1 && behindFirst.contains("___");
    const QString start = first.left(common);
    QStringList named;
    for (qsizetype i = 0; i < photos.size(); ++i) {
        const QStringView rest = QStringView(names[i]).mid(common);
        const bool isBetween = isShortened && rests[0] < rest && rest < rests[1];
        if (names[i] == first || (names[i].startsWith(start) && (rests.contains(rest) || isBetween)))
            named << photos[i];
    }
    return named;
}

// Of some of the photos: the others were left out then, or could not be read.
static bool isResultOfPart(const QStringList& photos, const QString& first, const QString& name)
{
    const QStringList names = plainNames(photos);
    for (qsizetype common = 0; common < first.size(); ++common) {
        const QStringList named = photosIn(name, first, common, photos, names);
        if (named.size() > 2 && resultsOf(named).match(name).hasMatch()) // "a1_2" can be a copy of "a1"
            return true;
    }
    return false;
}

static void removeShots(QStringList& results, const QStringList& photos, const ShotOf& shotOf)
{
    QSet<QByteArray> shots;
    results.removeIf([&](const QString& path) {
        const QByteArray shot = shotOf(path);
        if (shot.isEmpty())
            return false;
        if (shots.isEmpty())
            for (const QString& photo : photos)
                shots << shotOf(photo);
        return !shots.contains(shot) && !shots.contains(QByteArray()); // one that may be any
    });
}

QStringList takeOldResults(QStringList& photos, const ShotOf& shotOf)
{
    QStringList names = plainNames(photos), taken;
    // Which are the others? A result has the whole name of its first photo in its own, and more behind it. So
    // photos have the shorter names, and come first: results can be part of each other's names too.
    QStringList firsts = names;
    const QString all = names.join('/'); // most names are in no other, and one search tells that
    firsts.removeIf([&](const QString& name) { return !all.contains(name + '_'); });
    std::ranges::stable_sort(firsts, {}, &QString::size);
    for (const QString& first : firsts) {
        QStringList results, others;
        for (qsizetype i = 0; i < photos.size(); ++i)
            (names[i].contains(first + '_') ? results : others) << photos[i];
        if (results.isEmpty() || others.size() < 2)
            continue;
        const QRegularExpression ofAll = resultsOf(others);
        results.removeIf([&](const QString& path) {
            const QString name = plainName(path);
            return !ofAll.match(name).hasMatch() && !isResultOfPart(others, first, name);
        });
        removeShots(results, others, shotOf);
        if (results.isEmpty())
            continue;
        photos.removeIf([&](const QString& path) { return results.contains(path); });
        names = plainNames(photos);
        taken += results;
    }
    return taken;
}

QStringList oldResultsAmong(const QList<QStringList>& series, const ShotOf& shotOf)
{
    QStringList all, results;
    for (const QStringList& photos : series)
        all += photos;
    const QStringList names = plainNames(all);
    const QString allNames = names.join('/');
    const auto isResultOf = [&](QStringList photos, const QString& file) {
        photos << file;
        return takeOldResults(photos, shotOf).contains(file);
    };
    for (QStringList photos : series) {
        results += takeOldResults(photos, shotOf);
        for (const QString& first : plainNames(photos))
            if (allNames.contains(first + '_'))
                for (qsizetype i = 0; i < all.size(); ++i)
                    if (names[i].contains(first + '_') && isResultOf(photos, all[i]))
                        results << all[i];
    }
    results.removeDuplicates();
    return results;
}
