#pragma once

// Runs tools/plugin_host with the plug-in of 64 or of 32 bits.

#include <gtest/gtest.h>
#include <QCoreApplication>
#include <QMap>
#include <QProcess>
#include <QTemporaryFile>

#ifdef WITH_32_BIT_PLUGIN
inline constexpr int pluginBuilds[] = {64, 32};
#else
inline constexpr int pluginBuilds[] = {64};
#endif

using HostReport = QMap<QString, QString>;

inline QString pluginPath(int bits)
{
    return QCoreApplication::applicationDirPath() +
           (bits == 64 ? "/plugins/Lumetra3_PH7_x64.8be" : "/plugins/Lumetra3_PH5_x86.8be");
}

inline HostReport runHost(int bits, const QString& temporaryFolder, const QStringList& options)
{
    const QString host = QCoreApplication::applicationDirPath() + (bits == 64 ? "/plugin_host" : "/plugin_host32");
    QStringList command = QStringList{host, pluginPath(bits)} + options;
    if (bits == 32)
        command.prepend("qemu-i386"); // not every kernel starts such a program
    QTemporaryFile output;            // unlike a pipe it outlives the host, for the program that was started
    output.open();
    QProcess process;
    process.setStandardOutputFile(output.fileName(), QIODevice::Append);
    process.setProcessChannelMode(QProcess::MergedChannels);
    process.start("env", QStringList("TMPDIR=" + temporaryFolder) + command);
    EXPECT_TRUE(process.waitForFinished(120'000));
    HostReport report;
    for (const QString& line : QString(output.readAll()).split('\n'))
        report[line.section('=', 0, 0)] = line.section('=', 1);
    return report;
}
