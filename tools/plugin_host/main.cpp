// plugin_host LIBRARY [OPTION=VALUE ...]: stands in for an image editor. It exports a pattern through the plug-in
// and reports what happened, a line "key=value" for each fact.
//
//   mode=3 depth=8 planes=3 width=600 height=400 name=pattern.tif
//   fault=WHAT row=0   at that row: advance (answers -36), cancel, short (rows), null (pixels), throw, exhaust
//                      from the start: narrow (coordinates), no-advance, no-handle, no-lock, continue (a call too
//                      many)
//   memory=0           the host offers no memory of its own
//   about=X            shows the about dialog over a window whose left edge is X; about=none: without platform data
//   properties=1       lists them
//
// The pattern gets redder to the right and greener downwards.

#include "plugin/host_interface.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <dlfcn.h>
#include <filesystem>
#include <map>
#include <stdexcept>
#include <string>
#include <sys/wait.h>
#include <vector>

namespace {

// The values from the command line replace these. A lookup with [] adds an option that is missing,
// with an empty text, so main() asks for "about" and "properties" with contains() before anything
// looks them up.
std::map<std::string, std::string> options = {{"mode", "3"},    {"depth", "8"},    {"planes", "3"},
                                              {"width", "600"}, {"height", "400"}, {"name", "pattern.tif"},
                                              {"memory", "1"}};
// Global because advance(), progress and isCancelled are plain function pointers that get no
// context from the plug-in.
HostExport document;
// The last two are balances: they rise when a handle is locked or allocated and fall when it is
// released. A plug-in that tidies up leaves both at 0.
int requests, progressCalls, locks, handles;

// An option that isn't given counts as 0, so a fault without row=... strikes at the first row.
int number(const char* option)
{
    return std::atoi(options[option].c_str());
}

bool hasFault(const char* fault)
{
    return options["fault"] == fault;
}

// Compares with the top of the current request. If the plug-in asks for several rows at a time,
// row has to be the first row of a request, or the fault never strikes.
bool failsNow(const char* fault)
{
    return hasFault(fault) && document.request.top == number("row");
}

// --- The picture ---

// 0..247. The lowest three bits tell each sample from its neighbours.
int level(int x, int y, int plane)
{
    // Steps of 0..30 across or down, constant in the other planes. At the last step all three low
    // bits may be set: 8 * 30 + 1 + 2 + 4 = 247. The max() avoids a division by zero for a picture
    // one pixel wide or high.
    const int ramp = plane == 0   ? 30 * x / std::max(document.width - 1, 1)
                     : plane == 1 ? 30 * y / std::max(document.height - 1, 1)
                                  : (plane == 2 ? 10 : 20);
    return 8 * ramp + x % 2 + 2 * (y % 2) + 4 * (plane % 2);
}

// Fills the requested rectangle and planes and points the document at them. The request is counted
// before a fault can strike, so a failed one counts too.
int16_t advance()
{
    ++requests;
    if (failsNow("advance"))
        return -36;
    if (failsNow("throw"))
        throw std::runtime_error("the host's own");
    if (failsNow("exhaust"))
        throw std::bad_alloc();
    // Static, since the document points into it after the return. The pixels are valid until the
    // next request, which overwrites them.
    static std::vector<char> bytes;
    bytes = {};
    const auto append = [](auto sample) {
        bytes.resize(bytes.size() + sizeof sample);
        // Copied byte by byte, as a sample of two or four bytes can't be stored through a char
        // pointer directly.
        std::memcpy(&bytes.back() + 1 - sizeof sample, &sample, sizeof sample);
    };
    // With 16 and 32 bits the pattern reaches beyond white.
    const HostRect& rect = document.request;
    // The planes of a pixel lie side by side. The largest level, 247, becomes 247 * 136 = 33592
    // with 16 bits and about 1.93 with 32.
    for (int y = rect.top; y < rect.bottom; ++y)
        for (int x = rect.left; x < rect.right; ++x)
            for (int plane = document.firstPlane; plane <= document.lastPlane; ++plane)
                if (const int value = level(x, y, plane); document.depth == 8)
                    append(uint8_t(value));
                else if (document.depth == 16)
                    append(uint16_t(value * 136));
                else
                    append(float(value) / 128);
    document.pixels = failsNow("null") ? nullptr : bytes.data();
    // For a request 600 pixels wide with three planes of 8 bits this is 1800. The fault "short"
    // makes it 1799, one byte less than a row has.
    document.rowBytes = int(bytes.size()) / (rect.bottom - rect.top) - failsNow("short");
    return 0;
}

// --- What else the host offers ---

const HostMemory memory = {
    [](size_t bytes) { return hasFault("no-handle") ? nullptr : (++handles, std::malloc(bytes)); },
    [](void* handle) { return hasFault("no-lock") ? nullptr : (++locks, handle); }, [](void*) { --locks; },
    [](void* handle) {
        // The handle is the address of the block itself. That is why locking can return it
        // unchanged and it can be freed here.
        --handles;
        std::free(handle);
    }};

// Prints the dialog instead of showing it. Line breaks in a text become "|", so that each fact
// stays on one line.
void runDialog(void*, const PluginDialog* dialog, int x, int y)
{
    std::printf("caption=%s\nplace=%d,%d\n", dialog->caption, x, y);
    for (int i = 0; i < dialog->controlCount; ++i) {
        const PluginControl& control = dialog->controls[i];
        std::string text = control.text;
        std::ranges::replace(text, '\n', '|');
        std::printf("control%d=%s%s\n", control.id, text.c_str(), dialog->isEndedBy(control.id) ? " (ends)" : "");
    }
}

const HostWindows windows = {
    [](const char* text) { std::printf("warning=%s\n", text); },
    [](void*, const PluginDialog*) {
        // The window has its left edge at X and its right edge at X + 800: about=200 gives 200 and
        // 1000.
        return HostSizes{{100, number("about"), 700, number("about") + 800}, 1920, 1080, 300, 180, 18};
    },
    runDialog};

// --- The calls ---

using Entry = decltype(&PluginMain);

// The listing itself opens a descriptor and counts it. As exportPicture() only uses the difference
// of two such counts, this cancels out.
long openFiles()
{
    return std::distance(std::filesystem::directory_iterator("/proc/self/fd"), {});
}

// Runs the selectors as prepare, start, continue while the plug-in asks for pixels, and finish,
// then prints what was counted and what was left over.
int16_t exportPicture(Entry entry)
{
    document.mode = int16_t(number("mode"));
    document.depth = int16_t(number("depth"));
    document.planes = int16_t(number("planes"));
    document.width = number("width");
    document.height = number("height");
    // The name has its length in the first byte, which limits it to 255 characters: "pattern.tif"
    // is stored as 11 and then the letters.
    document.name[0] = uint8_t(options["name"].copy(reinterpret_cast<char*>(document.name + 1), 255));
    document.hostHasWideCoordinates = !hasFault("narrow");
    document.mostBytes = 1 << 24;
    document.advance = hasFault("no-advance") ? nullptr : advance;
    document.progress = [](int32_t row, int32_t rows) {
        // Counts a call only if its row is the next one expected, starting from 0, and the total
        // is right. A skipped row holds the count back.
        progressCalls += row == progressCalls && rows == document.height;
    };
    document.isCancelled = []() -> int { return failsNow("cancel"); };
    document.memory = number("memory") ? &memory : nullptr;
    document.windows = &windows;

    const long files = openFiles();
    // The plug-in's own storage from one call to the next. It begins empty and is released below
    // by the host.
    intptr_t cell = 0;
    int16_t result = 1;
    const auto call = [&](int16_t selector) {
        entry(selector, &document, &cell, &result);
        return result == PluginSuccess;
    };
    const auto wantsMore = [] { return document.request.right > document.request.left; };
    // A failed step ends the sequence: start isn't called after a failed prepare, nor finish after
    // any failure.
    bool goesOn = call(SelectPrepare) && call(SelectStart);
    // An empty rectangle says that the plug-in wants no more. With the fault "continue" the calls
    // go on regardless, until the plug-in answers with an error.
    while (goesOn && (wantsMore() || hasFault("continue")))
        goesOn = call(SelectContinue);
    if (goesOn)
        call(SelectFinish);
    // Released in the way that fits where it came from: through the host's memory functions if
    // they were offered, else with free(). This has to come before the report, since dispose()
    // also lowers the count of handles.
    if (cell)
        (document.memory ? memory.dispose : std::free)(reinterpret_cast<void*>(cell));

    std::printf("requests=%d\nprogress=%d\nmostBytes=%d\n", requests, progressCalls, document.mostBytes);
    // waitpid() gives -1 if there is no child process, so the comparison is 1 if one is still
    // running or hasn't been waited for. The last number is 1 if the request wasn't emptied.
    std::printf("leftOver=%d locks, %d handles, %ld files, %d children, %d requests\n", locks, handles,
                openFiles() - files, waitpid(-1, nullptr, WNOHANG) >= 0, wantsMore());
    return result;
}

int16_t showAbout(Entry entry)
{
    const HostPlatform platform = {nullptr};
    HostAbout about = {options["about"] == "none" ? nullptr : &platform, &windows};
    intptr_t cell = 0;
    int16_t result = 1;
    entry(SelectAbout, &about, &cell, &result);
    return result;
}

int16_t listProperties(const PluginProperty* properties)
{
    for (const PluginProperty* property = properties; property < properties + PluginPropertyCount; ++property) {
        std::printf("%s.%s=", property->vendor, property->key);
        for (size_t i = 0; i < property->size; ++i) {
            // Unsigned, so that bytes from 128 up aren't taken for control characters. Those below
            // a space are printed as numbers: a length byte of 11 appears as <11>.
            const unsigned char byte = static_cast<const unsigned char*>(property->value)[i];
            std::printf(byte < ' ' ? "<%d>" : "%c", byte);
        }
        std::puts("");
    }
    return PluginSuccess;
}

} // namespace

int main(int argc, char** argv)
{
    void* const library = argc > 1 ? dlopen(argv[1], RTLD_NOW) : nullptr;
    const auto entry = library ? reinterpret_cast<Entry>(dlsym(library, "PluginMain")) : nullptr;
    const auto* const properties =
        entry ? static_cast<PluginProperty*>(dlsym(library, "PluginProperties")) : nullptr;
    // Null if any of the three steps failed; dlerror() then has the reason. The exit code 2 sets
    // this apart from 1, a plug-in that ran and reported an error.
    if (!properties) {
        std::fprintf(stderr, "%s\n", argc > 1 ? dlerror() : "usage: plugin_host LIBRARY [OPTION=VALUE ...]");
        return 2;
    }
    // Split at the first "=", so a value may contain more of them. An argument without one is
    // ignored.
    for (int i = 2; i < argc; ++i)
        if (const char* const sign = std::strchr(argv[i], '='))
            options[std::string(argv[i], size_t(sign - argv[i]))] = sign + 1;

    const int16_t result = options.contains("about")        ? showAbout(entry)
                           : options.contains("properties") ? listProperties(properties)
                                                            : exportPicture(entry);
    std::printf("result=%d\n", result);
    return result == PluginSuccess ? 0 : 1;
}
