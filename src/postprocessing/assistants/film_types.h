#pragma once

// The films that the program can imitate are described in a file beside it.

#include <array>
#include <QString>
#include <vector>

struct FilmType
{
    QString name;
    std::array<float, 17> values{}; // see film_look.cpp
    bool isSeparator = false;       // no film, but a line in their list

    float defaultGrain() const { return values[6]; }
};

QString filmTypesPath();
// The first film stands for none. Empty when the file is missing or damaged.
std::vector<FilmType> readFilmTypes(const QString& path);
