#pragma once

#include <QByteArray>

// What a settings file holds for a list in a list in a list ...: deeper than any stack reaches.
inline QByteArray nestedValue()
{
    return "Variant(" + QByteArray(R"(\0\0\0\x9\0\0\0\x1)").repeated(100'000) + ")";
}
