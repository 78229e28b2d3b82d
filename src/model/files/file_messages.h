#pragma once

#include <FreeImage.h>
#include <QStringList>

// While it exists, what the libraries for image files say in this thread belongs to one file. What is left at the
// end becomes a warning with the file's name.
class FileMessages
{
public:
    explicit FileMessages(const QString& path);
    ~FileMessages();

    void reportLoss(const QString& text); // the photo is lost, or a part of it: the library's messages say why
    void forget() { m_Texts.clear(); }

    static void receive(FREE_IMAGE_FORMAT format, const char* text);

private:
    QString joined() const;

    const QString m_sFile;
    QStringList m_Texts;
};
