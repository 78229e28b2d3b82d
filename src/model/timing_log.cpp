/*
 * Formats log lines and prints them through one function, which also asks the switch, so that
 * nothing is formatted while it is off.
 */
#include "model/timing_log.h"

#include "core/settings.h"
#include "core/stopwatch.h"

#include <cstdarg>
#include <cstdio>
#include <QString>

static void write(const QString& before, const char* format, va_list values)
{
    // The whole line goes out in one call, so lines of several threads don't mix.
    if (MP_UI_GetTimingLog())
        std::puts(qUtf8Printable(before + QString::vasprintf(format, values)));
}

void logLine(const char* format, ...)
{
    va_list values;
    va_start(values, format);
    write({}, format, values);
    va_end(values);
}

void logSection(const char* format, ...)
{
    va_list values;
    va_start(values, format);
    write(QString(61, '_') + '\n', format, values);
    va_end(values);
}

double logTime(double mark, const char* step)
{
    logLine("%11.4f ms %s", MP_getElapsedSince(mark), step);
    // Taken after printing, so the next step isn't charged for it.
    return MP_getTime();
}
