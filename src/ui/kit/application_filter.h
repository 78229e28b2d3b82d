#pragma once

#include <QApplication>
#include <QPointer>

// From the first call on, the application has one such event filter.
template <typename Filter> void filterApplication()
{
    static QPointer<Filter> filter;
    if (filter)
        return;
    filter = new Filter;
    filter->setParent(qApp);
    qApp->installEventFilter(filter);
}
