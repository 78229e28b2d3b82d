/*
 * Reads the machine's memory from /proc/meminfo and narrows it by the limits set for this process:
 * first those of its control groups, then that of its address space. Each step can only lower the
 * figures. A file that can't be opened reads as empty, and a group limit of 0 is passed over.
 */
#include "core/machine_memory.h"

#include <algorithm>
#include <QFile>
#include <sys/resource.h>

namespace {

QByteArray contentOf(const QString& path)
{
    QFile file(path);
    return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
}

// The number in the line that begins with this word; 0 without one.
double numberAfter(const QByteArray& word, const QByteArray& text)
{
    // simplified() joins runs of blanks, so "MemTotal:   16384 kB" splits into name, number and
    // unit.
    for (const QByteArray& line : text.split('\n'))
        if (line.startsWith(word))
            return line.simplified().split(' ').value(1).toDouble();
    return 0;
}

void limitTo(MachineMemory& memory, double limit, double used)
{
    memory.total = std::min(memory.total, limit);
    // With limit 8, used 5 and available 6, 3 remain; use above the limit gives 0.
    memory.available = std::clamp(limit - used, 0.0, memory.available);
}

// The two generations of control groups name their files differently.
struct Groups
{
    const char *controller, *folder, *limit, *usage, *activeFiles, *inactiveFiles;
};
// Version 2 has no controller name in its line, as in "0::/a/b"; version 1 has one, as in
// "4:memory:/a/b".
constexpr Groups generations[] = {
    {"", "/sys/fs/cgroup", "/memory.max", "/memory.current", "active_file ", "inactive_file "},
    {"memory", "/sys/fs/cgroup/memory", "/memory.limit_in_bytes", "/memory.usage_in_bytes", "total_active_file ",
     "total_inactive_file "}};

void limitToGroup(MachineMemory& memory, const Groups& names, const QString& folder)
{
    const double limit = contentOf(folder + names.limit).trimmed().toDouble(); // "max" gives 0
    if (limit <= 0 || limit > memory.total)
        return;
    const QByteArray kinds = contentOf(folder + "/memory.stat");
    // The usage includes cached files: 5 used with 2 cached count as 3.
    const double cached =
        numberAfter(names.activeFiles, kinds) + numberAfter(names.inactiveFiles, kinds); // gives way
    limitTo(memory, limit, contentOf(folder + names.usage).trimmed().toDouble() - cached);
}

} // namespace

MachineMemory machineMemory(const QString& root)
{
    const QByteArray machine = contentOf(root + "/proc/meminfo");
    MachineMemory memory{numberAfter("MemTotal:", machine) * 1024, numberAfter("MemAvailable:", machine) * 1024};

    for (const QString& line :
         QString::fromUtf8(contentOf(root + "/proc/self/cgroup")).split('\n', Qt::SkipEmptyParts))
        for (const Groups& names : generations) {
            if (line.section(':', 1, 1) != names.controller)
                continue;
            // For /a/b this visits the root, /a and /a/b, since a limit further up binds the
            // groups below it.
            QString folder = root + names.folder; // from the top down to our own
            limitToGroup(memory, names, folder);
            for (const QString& group : line.section(':', 2).split('/', Qt::SkipEmptyParts))
                limitToGroup(memory, names, folder += '/' + group);
        }

    if (rlimit space; getrlimit(RLIMIT_AS, &space) == 0 && space.rlim_cur != RLIM_INFINITY)
        limitTo(memory, double(space.rlim_cur),
                numberAfter("VmSize:", contentOf(root + "/proc/self/status")) * 1024);
    return memory;
}
