/*
 * Supplies the translated reasons for refusing a file, and throws one of them when a picture is
 * too large to decode.
 */
#include "model/files/unusable_photo.h"

#include "core/params.h"
#include "model/photo/exposure.h"

QString notAPictureText()
{
    // Qt finds a translation by context and source text, so changing either loses it.
    return QCoreApplication::translate("CLoadThread", "Datei ist kein Bild");
}

QString unreadableText()
{
    return IExposure::tr("Datei konnte nicht geladen werden.");
}

QString incompleteText()
{
    return IExposure::tr("Die Datei ist unvollständig, ein Teil des Fotos fehlt.");
}

void checkRoomFor(double pixels, double bytes)
{
    if (pixels > double(maxImagePixels))
        throw UnusablePhoto{IExposure::tr("Bilddatei übersteigt die Maximalgröße der 32-Bit Version.")};
    if (!isMemoryAvailable(bytes))
        throw UnusablePhoto{IExposure::tr("Es steht nicht genug Arbeitsspeicher zur Verfügung.")};
}
