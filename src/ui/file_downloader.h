#pragma once

#include <QObject>

class QNetworkReply;

// Fetches what one address has to say, without waiting for it. A failure, or five seconds of silence, end in
// downloaded() too: whoever asked judges the bytes.
class FileDownloader : public QObject
{
    Q_OBJECT

public:
    FileDownloader(const QUrl& url, QObject* parent);

    QByteArray downloadedData() const { return m_Data; } // empty until it has arrived

signals:
    void downloaded();

private:
    void fileDownloaded(QNetworkReply* reply);

    QByteArray m_Data;
};
