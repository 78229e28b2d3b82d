/*
 * Checks the total and available memory against a made-up system: files under a temporary folder
 * take the place of those in /proc and /sys. The steps build on each other, each adding a tighter
 * limit to the files already there.
 */
#include "core/machine_memory.h"

#include "support/whole_files.h"

#include <gtest/gtest.h>
#include <QDir>
#include <QFileInfo>
#include <QTemporaryDir>
#include <sys/resource.h>

TEST(MachineMemory, KeepsWithinTheLimitsOfTheProcess)
{
    const QTemporaryDir root;
    const auto write = [&](const QString& name, const QByteArray& content) {
        writeFile(root.filePath(name), content);
    };
    const auto memory = [&] {
        const MachineMemory bytes = machineMemory(root.path());
        return std::pair(bytes.total, bytes.available);
    };
    write("proc/meminfo", "MemTotal:  8000 kB\nMemFree:  10 kB\nMemAvailable:  5000 kB\n");
    write("proc/self/cgroup", "0::/user/app\n");
    write("sys/fs/cgroup/user/app/memory.max", "max\n");
    // 8000 * 1024 and 5000 * 1024: MemAvailable counts, not MemFree, and "max" sets no limit.
    EXPECT_EQ(memory(), std::pair(8192000.0, 5120000.0));

    write("sys/fs/cgroup/user/memory.max", "3000000\n");
    write("sys/fs/cgroup/user/memory.current", "2500000\n");
    write("sys/fs/cgroup/user/memory.stat", "anon 1000000\ninactive_file 900000\nactive_file 600000\n");
    // The limit of the parent group holds too. File caches can be given back: 3000000 - 2500000 +
    // 900000 + 600000 = 2000000.
    EXPECT_EQ(memory(), std::pair(3000000.0, 2000000.0));

    // A limit that does this test no harm, of which all but a megabyte is said to be in use.
    rlimit former;
    getrlimit(RLIMIT_AS, &former);
    const rlimit space{std::min(rlim_t(1) << 46, former.rlim_max), former.rlim_max};
    write("proc/self/status", "VmSize:\t" + QByteArray::number(qulonglong(space.rlim_cur / 1024 - 1024)) + " kB\n");
    setrlimit(RLIMIT_AS, &space);
    EXPECT_EQ(memory().second, 1048576);
    // The limit applies to the whole test process, so it has to be lifted again.
    setrlimit(RLIMIT_AS, &former);
}
