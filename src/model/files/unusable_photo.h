#pragma once

// Why a file gives no photo, as the user reads it.

#include <QString>

struct UnusablePhoto // thrown
{
    QString reason;
};

QString notAPictureText();
QString unreadableText();
QString incompleteText();

// A small file can announce a picture that no machine holds. Throws when this one can't: `bytes` is what the pixels
// take while they are decoded.
void checkRoomFor(double pixels, double bytes);
