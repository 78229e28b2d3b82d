#pragma once

#include <mutex>
#include <QString>
#include <QStringList>
#include <vector>

// Counts how often the program's functions are used, and keeps the counts in "statistic.ini".
//
// While an instance exists, countUse reaches it from anywhere.
class HDRStatistic
{
public:
    explicit HDRStatistic(const QString& folder); // the folder's path ends with "/"
    virtual ~HDRStatistic();
    HDRStatistic(const HDRStatistic&) = delete;
    HDRStatistic& operator=(const HDRStatistic&) = delete;

    // Adds the amount to the counter; three counters keep the largest amount instead. Unknown keys count nowhere.
    void update(const QString& key, int amount);
    int value(const QString& key) const;
    QString getReport() const; // HTML

    static QStringList keys();

private:
    void load();
    void save() const;

    QString m_sPath;
    std::vector<int> m_Counters; // in the order of keys()
    mutable std::mutex m_Mutex;
};

// Reports an event to the counters, if there are any. Any thread may call it.
void countUse(const QString& key, int amount = 1);

// The report of the current counters; empty when there are none.
QString useReport();
