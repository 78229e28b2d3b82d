/*
 * Formats a message and hands it to one local writer, which prints and flushes it at once. The two
 * timing forms ask the setting at each call, so it can be switched while the program runs.
 */
#include "core/log.h"

#include "core/settings.h"
#include "core/stopwatch.h"

#include <cstdarg>
#include <cstdio>
#include <exception>
#include <QString>

static void write(const QString& before, const char* format, va_list values)
{
    std::puts(qUtf8Printable(before + QString::vasprintf(format, values)));
    std::fflush(stdout);
}

void logLine(const char* format, ...)
{
    va_list values;
    va_start(values, format);
    write({}, format, values);
    va_end(values);
}

void logException(const char* during)
{
    try {
        // Throws the current exception again to learn its type. Outside a handler there is none,
        // and the program would terminate.
        throw;
    } catch (const std::exception& error) {
        logLine("%s: %s", during, error.what());
    } catch (...) {
        logLine("%s: unknown exception", during);
    }
}

void logStep(const char* format, ...)
{
    va_list values;
    va_start(values, format);
    if (MP_UI_GetTimingLog())
        write({}, format, values);
    va_end(values);
}

void logSection(const char* format, ...)
{
    va_list values;
    va_start(values, format);
    if (MP_UI_GetTimingLog())
        write(QString(61, '_') + '\n', format, values);
    va_end(values);
}

double logTime(double mark, const char* step)
{
    logStep("%11.4f ms %s", MP_getElapsedSince(mark), step);
    return MP_getTime();
}
