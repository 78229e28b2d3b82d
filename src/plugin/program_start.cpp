#include "plugin/program_start.h"

#include "plugin/descriptor.h"
#include "plugin/host_interface.h"
#include "plugin/ini_reader.h"

#include <cerrno>
#include <cstdlib>
#include <fcntl.h>
#include <sys/wait.h>

// The program notes its folder at every start.
static std::optional<std::string> findApplicationPath()
{
    const char* const home = std::getenv("HOME");
    IniReader reader;
    if (!home || !reader.load(std::string(home) + "/Lumetra 3 Pro/plugin.ini"))
        return {};
    return reader.find("General", "ApplicationPath");
}

// As a grandchild, so that the host has no child to wait for. The pipe closes when the program runs; else a byte
// comes through it.
static bool startDetached(const std::string& program, const std::string& argument)
{
    int ends[2];
    if (pipe2(ends, O_CLOEXEC) != 0)
        return false;
    Descriptor fromChild(ends[0]), toParent(ends[1]);
    const pid_t child = fork();
    if (child == 0) {
        const pid_t grandchild = fork();
        if (grandchild > 0)
            _exit(0);
        if (grandchild == 0)
            execl(program.c_str(), program.c_str(), argument.c_str(), nullptr);
        _exit(write(toParent.number(), "!", 1) == 1 ? 1 : 2);
    }
    toParent.close();
    if (child < 0)
        return false;
    TEMP_FAILURE_RETRY(waitpid(child, nullptr, 0));
    char failure;
    return TEMP_FAILURE_RETRY(read(fromChild.number(), &failure, 1)) == 0;
}

int16_t launchMainProgram(const std::string& file)
{
    const std::optional<std::string> folder = findApplicationPath();
    const bool isStarted = folder && startDetached(*folder + (folder->ends_with('/') ? "" : "/") + "lumetra", file);
    return isStarted ? PluginSuccess : PluginProgramNotStarted;
}
