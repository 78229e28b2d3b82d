#pragma once

// Finds the photos of a folder and reads each of them in a small size. Workers do that, and touch no setting of the
// core; the photos arrive in the scan's own thread, in the order of the list.

#include "model/files/image_decoding.h"
#include "model/files/photo_names.h"

#include <atomic>
#include <map>
#include <memory>
#include <QObject>
#include <QThreadPool>
#include <stop_token>

struct PhotoFilter
{
    QString folder;
    bool withSubfolders = true;
    int kinds = AllPhotos;
    QString text = {}; // that the name has to contain
};
// With them come the folders that can't be read: each may hold photos that the user believes to be included.
QStringList listPhotos(const PhotoFilter& filter, const std::stop_token& stop = {});

class FolderScan : public QObject
{
    Q_OBJECT

public:
    using Reader = std::function<SmallPhoto(const QString& path)>; // is called by the workers

    FolderScan();
    ~FolderScan() override;

    // Both in place of the one that runs.
    void start(const PhotoFilter& filter, const Reader& read);
    void readAll(const QStringList& photos, const Reader& read); // without looking for others
    void stop();                                                 // doesn't wait, and nothing more arrives
    bool isRunning() const { return m_bRunning; }

signals:
    void listed(int count);
    void photoRead(SmallPhoto& photo, float done); // also one without a bitmap
    void finished();

private:
    template <typename Work, typename Take> void inWorker(Work work, Take take);
    void advance();

    std::stop_source m_Stop;
    bool m_bRunning = false;
    Reader m_Read;
    QStringList m_Files;
    int m_iStarted = 0, m_iHandedOver = 0;
    std::map<int, SmallPhoto> m_Early;         // read before their turn
    std::shared_ptr<std::atomic<int>> m_pBusy; // workers of this scan, not of those before it
    std::unique_ptr<QThreadPool> m_pWorkers = std::make_unique<QThreadPool>();
};
