#pragma once

#include <QLineEdit>

// A line for words to search, with a magnifying glass.
class SearchField : public QLineEdit
{
public:
    SearchField();

private:
    void followStyle();
};
