#pragma once

// What the export plug-in and the image editor that loads it, the host, know of each other. Plain C.
//
// The host loads the library and finds two names in it: PluginProperties, which says how to offer it, and
// PluginMain. For one export it fills a HostExport, sets a cell of its own to 0, and calls PluginMain with these
// two, from one thread:
//
//   SelectPrepare    the plug-in looks whether it can take the picture
//   SelectStart      it reads the whole picture through `advance`, writes it to a file and starts Lumetra on that
//   SelectContinue   as long as `request` is not empty. Start leaves it empty, so this is only ever an error
//   SelectFinish
//
// The host stops at the first result that is not PluginSuccess. Afterwards it releases the cell, if that is not 0:
// by `dispose`, or by free() when it has offered no HostMemory.

#include <stddef.h>
#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif

enum PluginSelector { SelectAbout = 0, SelectStart = 1, SelectContinue = 2, SelectFinish = 3, SelectPrepare = 4 };

enum PluginResult {
    PluginSuccess = 0,
    PluginWriteError = -20,
    PluginOpenError = -23,
    PluginParameterError = -50,
    PluginOutOfMemory = -108,
    PluginCancelled = -128,
    PluginInternalError = -1715,
    PluginUnsupportedMode = -30201,
    PluginProgramNotStarted = -30901 // Lumetra must have run once, so that the plug-in finds it
};

// The mode tells grey from colour. What a sample is, `depth` alone says.
enum HostMode { HostGrey8 = 1, HostGrey16 = 10, HostGrey32 = 17, HostRgb8 = 3, HostRgb16 = 11, HostRgb32 = 16 };

typedef struct
{
    int32_t top, left, bottom, right; // the last two lie outside
} HostRect;

// Memory that the host manages. The plug-in unlocks its one block at the end of every call.
typedef struct
{
    void* (*create)(size_t bytes); // a handle; null: no memory
    void* (*lock)(void* handle);   // the bytes; null: failed
    void (*unlock)(void* handle);
    void (*dispose)(void* handle);
} HostMemory;

// --- Windows: the plug-in describes them, the host shows them ---

enum PluginControlKind { PluginButton, PluginText };

typedef struct
{
    int id, kind;
    const char* text;        // UTF-8
    int x, y, width, height; // in quarters of a character's width and eighths of its height
    int isDefault, isShown;  // one that is not shown is disabled too
} PluginControl;

// A modal window with a caption and without a window menu.
typedef struct
{
    const char* caption;
    int width, height; // in the units of its controls
    const char* font;
    int fontSize;
    const PluginControl* controls;
    int controlCount;
    int (*isEndedBy)(int controlId); // asked for each click; Escape is a click on control 2
} PluginDialog;

// In pixels of the screen
typedef struct
{
    HostRect parent; // the inside of the parent window; without one, the desktop
    int screenWidth, screenHeight;
    int dialogWidth, dialogHeight;
    int captionButtonWidth;
} HostSizes;

typedef struct
{
    void (*warn)(const char* text);
    HostSizes (*measure)(void* parentWindow, const PluginDialog* dialog);
    void (*runDialog)(void* parentWindow, const PluginDialog* dialog, int x, int y); // returns when it has ended
} HostWindows;

// --- The records of the calls ---

typedef struct
{
    void* window; // the parent of dialogs, whatever the host takes for one; may be null
} HostPlatform;

// For SelectAbout
typedef struct
{
    const HostPlatform* platform;
    const HostWindows* windows;
} HostAbout;

// For all other selectors
typedef struct
{
    // The document
    int16_t mode;
    int16_t depth;  // bits of a sample. 8: bytes; 16: 0 to 32768; 32: floats
    int16_t planes; // samples of a pixel. Those behind grey, or behind red, green and blue, are ignored
    int32_t width, height;
    uint8_t name[256]; // its length, then its characters

    // Agreed on in SelectPrepare
    int16_t hostHasWideCoordinates;    // must be 1: the 32 bits of HostRect are meant
    int16_t pluginUsesWideCoordinates; // the plug-in sets it to 1
    int32_t mostBytes;                 // that the host offers for one request; the plug-in lowers it

    // The plug-in sets a request and calls `advance`; the host then sets the pixels, with their samples side by
    // side.
    HostRect request;
    int16_t firstPlane, lastPlane;
    const void* pixels;
    int32_t rowBytes;

    int16_t (*advance)(void);                    // not 0: an error, which becomes the plug-in's result
    void (*progress)(int32_t row, int32_t rows); // after each row, counted from 0
    int (*isCancelled)(void);
    const HostMemory* memory;   // may be null
    const HostWindows* windows; // may be null
} HostExport;

// --- What the library exports ---

typedef struct
{
    char vendor[5];
    const char* key; // "kind", "name", "version", "code", "modes", "enable"
    const void* value;
    size_t size; // of the value, in bytes
} PluginProperty;

enum { PluginPropertyCount = 6 };
extern const PluginProperty PluginProperties[PluginPropertyCount];

// `record`: a HostAbout or a HostExport. With a null among the three pointers nothing happens.
void PluginMain(int16_t selector, void* record, intptr_t* cell, int16_t* result);

#ifdef __cplusplus
}
#endif
