#pragma once

#include "ui/user_paths.h"

#include "support/whole_files.h"

#include <gtest/gtest.h>
#include <QDir>
#include <QFile>
#include <QRegularExpression>

inline QString addonFolder()
{
    return userDataPath() + "Addons/";
}

inline void writeAddonFile(const QString& name, const QString& text)
{
    writeFile(addonFolder() + name, text.toUtf8());
}

// The program's own definitions, as an add-on that offers all of them.
inline QString allDefinitions()
{
    QFile file(":/operators/PPOperators.xml");
    EXPECT_TRUE(file.open(QIODevice::ReadOnly));
    return QString(file.readAll()).replace(QRegularExpression(R"( version="\d+")"), R"( version="0")");
}
