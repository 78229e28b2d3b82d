#pragma once

// Options live in a plain record; a settings file keeps them from one start to the next. The record has one table,
// with a line for each key: reading, writing, comparing and going back to the defaults all follow it.

#include "ui/settings_file.h"

#include <functional>
#include <QString>
#include <QVariant>
#include <vector>

// The member of a record behind a key, as the file knows it.
struct StoredValue
{
    std::function<QVariant()> get;
    std::function<void(const QVariant&)> set; // leaves the member as it is when the value makes no sense
};

struct StoredOption
{
    const char* key;
    StoredValue value;
    int page = 0; // of the window that shows it
};
using StoredOptions = std::vector<StoredOption>;

struct SliderRange
{
    int low, high;
};

// Kinds of members
StoredValue text(QString& member);
StoredValue onOff(bool& member);
StoredValue checkState(bool& member);                        // 0 or 2
StoredValue choice(int& member, int count);                  // an entry of a list
StoredValue oneOf(int& member, std::vector<float> values);   // an entry too; the file holds its value
StoredValue number(double& member, double low, double high); // brought into its range
StoredValue number(int& member, int low, int high);
StoredValue slider(int& member, SliderRange range); // the file holds its position, 0 to 1
StoredValue button(int& member, int number);        // the one that is pressed in a row. The last line wins.

void readOptions(const QString& path, const StoredOptions& options);
// False when the file could not be written. It is left alone when it holds these values already.
bool writeOptions(const QString& path, const StoredOptions& options);
