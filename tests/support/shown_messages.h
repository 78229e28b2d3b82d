#pragma once

#include "core/progress.h"

#include <QStringList>

// The warnings and errors that the user would read in the progress window while this object exists.
class ShownMessages : public ProgressReceiver
{
public:
    ShownMessages() { listenToProgress(this, 1); }

    int count(const QString& part) const { return int(texts.filter(part).size()); }
    std::string all() const { return texts.join('\n').toStdString(); }

    void receive(const SMessage& message, float) override
    {
        if (message.type > 0)
            texts << message.text;
    }
    void setTitle(const QString&) override {}
    void finish() override {}

    QStringList texts;
};
