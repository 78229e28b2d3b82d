/*
 * Sends one GET request on construction and stores the reply's bytes before it emits downloaded(),
 * so a slot can read them at once. A closed reply leaves them empty.
 */
#include "ui/file_downloader.h"

#include <QNetworkReply>

FileDownloader::FileDownloader(const QUrl& url, QObject* parent) : QObject(parent)
{
    auto* const manager = new QNetworkAccessManager(this);
    connect(manager, &QNetworkAccessManager::finished, this, &FileDownloader::fileDownloaded);
    manager->setTransferTimeout(5000);
    manager->get(QNetworkRequest(url));
}

void FileDownloader::fileDownloaded(QNetworkReply* reply)
{
    if (reply->isOpen()) // not after the time is up
        m_Data = reply->readAll();
    reply->deleteLater();
    emit downloaded();
}
