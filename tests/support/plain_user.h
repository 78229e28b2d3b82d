#pragma once

#include <QFile>
#include <QStringList>
#include <unistd.h>

// Root may write everywhere. While this exists, the test acts as a user who may not, and to whom the folders
// belong.
class PlainUser
{
public:
    explicit PlainUser(const QStringList& folders)
    {
        constexpr uid_t nobody = 65534;
        if (m_Before != 0)
            return;
        for (const QString& folder : folders)
            if (chown(QFile::encodeName(folder), nobody, gid_t(-1)) != 0)
                return;
        m_bChanged = seteuid(nobody) == 0;
    }
    ~PlainUser()
    {
        if (m_bChanged && seteuid(m_Before) != 0)
            std::abort();
    }
    PlainUser(const PlainUser&) = delete;
    PlainUser& operator=(const PlainUser&) = delete;

private:
    const uid_t m_Before = geteuid();
    bool m_bChanged = false;
};
