#pragma once

// The films that the program can imitate are described in a file beside it.

#include "postprocessing/chain/film_values.h"

#include <QString>
#include <vector>

struct FilmType
{
    QString name;
    FilmValues values{};
    bool isSeparator = false; // no film, but a line in their list

    float defaultGrain() const { return values[FilmValue::DefaultGrain]; }
};

QString filmTypesPath();
// The first film stands for none. Empty when the file is missing or damaged.
std::vector<FilmType> readFilmTypes(const QString& path);
