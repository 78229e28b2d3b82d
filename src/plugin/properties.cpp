// How the host offers the plug-in in its menu.

#include "plugin/host_interface.h"

namespace {

// Texts count without the zero at their end.
template <size_t Size> constexpr PluginProperty property(const char* key, const char (&text)[Size])
{
    return {"8BIM", key, text, Size - 1};
}

constexpr uint32_t version = 0x00040000;

} // namespace

const PluginProperty PluginProperties[PluginPropertyCount] = {
    property("kind", "8BEM"), // an export module
    property("name", "\x19"
                     "Lumetra 3 professional..."), // after its length
    {"8BIM", "version", &version, sizeof version},
    property("code", sizeof(void*) == 8 ? "8664PluginMain" : "wx86PluginMain"), // processor, then entry point
    property("modes", "\x50\0\0\0"),                                            // grey and RGB
    property("enable", "in (PSHOP_ImageMode,GrayScaleMode,Gray16Mode,Gray32Mode,RGBMode,RGB48Mode,RGB96Mode)"),
};
