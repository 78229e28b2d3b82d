#include "model/files/project_participants.h"

#include <algorithm>
#include <QScopedValueRollback>
#include <vector>

bool g_bProjectLoading = false;

namespace {

// A participant that goes frees its place for the one that follows it, so a new series stays behind the docks.
std::vector<IProject*> participants;

template <typename Ask> bool askAll(const Ask& ask)
{
    bool succeeded = true;
    for (size_t i = 0; i < participants.size(); ++i) // one that is made meanwhile is asked too
        if (participants[i] && !ask(participants[i]))
            succeeded = false;
    return succeeded;
}

} // namespace

IProject::IProject(bool participates)
{
    if (!participates)
        return;
    if (const auto free = std::ranges::find(participants, nullptr); free != participants.end())
        *free = this;
    else
        participants.push_back(this);
}

IProject::~IProject()
{
    std::ranges::replace(participants, this, nullptr);
}

bool saveProjectListeners(QSettings* settings, const QString& dataFolder)
{
    return askAll([&](IProject* participant) { return participant->saveToProject(settings, dataFolder); });
}

bool loadProjectListeners(QSettings* settings, const QString& dataFolder)
{
    const QScopedValueRollback loading(g_bProjectLoading, true);
    return askAll([&](IProject* participant) { return participant->loadFromProject(settings, dataFolder); });
}
