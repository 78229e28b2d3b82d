<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Projekt could not be loaded</source>
        <translation>Das Projekt konnte nicht geladen werden</translation>
    </message>
    <message>
        <source>Die maximale Anzahl ladbarer Bilddateien ist erreicht.</source>
        <translation>Mehr Fotos kann eine Bildserie nicht haben.</translation>
    </message>
    <message>
        <source>Unnötige Bereiche werden entfernt</source>
        <translation>Der Rand wird abgeschnitten</translation>
    </message>
    <message>
        <source>wird temporär umbelichtet</source>
        <translation>wird für den Vergleich aufgehellt oder abgedunkelt</translation>
    </message>
    <message>
        <source>Berechne Bildausrichtung</source>
        <translation>Richte die Fotos aus</translation>
    </message>
    <message>
        <source>Erstelle Preview Belichtungsreihe</source>
        <translation>Erstelle die Vorschau der Bildserie</translation>
    </message>
    <message>
        <source>Ermittle Geisterbilder</source>
        <translation>Suche Geisterbilder</translation>
    </message>
    <message>
        <source>Bild wird vorbereitet</source>
        <translation>Foto wird vorbereitet</translation>
    </message>
    <message>
        <source>Es konnten nicht alle Bilder geladen werden.</source>
        <translation>Es konnten nicht alle Fotos geladen werden.</translation>
    </message>
    <message>
        <source>HDR-Berechnung abgeschlossen</source>
        <translation>Das Bild ist fertig</translation>
    </message>
    <message>
        <source>Speichere Projektdatei.</source>
        <translation>Speichere das Projekt</translation>
    </message>
    <message>
        <source>Bitte Geduld</source>
        <translation>Bitte Geduld</translation>
    </message>
    <message>
        <source>Dateifehler:</source>
        <translation>Dateifehler:</translation>
    </message>
    <message>
        <source>Eine Datei konnte nicht geschrieben werden</source>
        <translation>Eine Datei konnte nicht geschrieben werden</translation>
    </message>
    <message>
        <source>Projekt gespeichert</source>
        <translation>Projekt gespeichert</translation>
    </message>
    <message>
        <source>Die Bildgröße des Projekts ist ungültig.</source>
        <translation>Die Bildgröße des Projekts ist ungültig.</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt:</source>
        <translation>Eine Datei des Projekts fehlt oder ist beschädigt:</translation>
    </message>
    <message>
        <source>Lade Projektdatei.</source>
        <translation>Lade das Projekt</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt</source>
        <translation>Eine Datei des Projekts fehlt oder ist beschädigt</translation>
    </message>
    <message>
        <source>Erzeuge Previewbilder</source>
        <translation>Erzeuge Vorschaubilder</translation>
    </message>
    <message>
        <source>Erzeuge synthetische Bilder</source>
        <translation>Berechne zusätzliche Belichtungen</translation>
    </message>
    <message>
        <source>Projekt geladen</source>
        <translation>Projekt geladen</translation>
    </message>
    <message>
        <source>Berechne Belichtungsreihen Optimierung</source>
        <translation>Gleiche die Belichtung an</translation>
    </message>
    <message>
        <source>Belichtungsreihen Optimierung abgeschlossen</source>
        <translation>Die Belichtung ist angeglichen</translation>
    </message>
    <message>
        <source>Das Foto wurde auf das Seitenverhältnis des ersten verzerrt.</source>
        <translation>Das Foto wurde auf das Seitenverhältnis des ersten verzerrt.</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird komprimiert</source>
        <translation>Foto wird gespeichert</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird dekomprimiert</source>
        <translation>Foto wird gelesen</translation>
    </message>
    <message>
        <source>Belichtungen werden ermittelt</source>
        <translation>Messe die Belichtung</translation>
    </message>
    <message>
        <source>Glätte Geisterbildbereiche</source>
        <translation>Glätte die Ränder der Geisterbilder</translation>
    </message>
    <message>
        <source>Megapixel/s</source>
        <translation>Megapixel/s</translation>
    </message>
    <message>
        <source>Der Arbeitsspeicher reicht nicht. Alle Fotos bleiben, wie sie waren.</source>
        <translation>Der Arbeitsspeicher reicht nicht. Alle Fotos bleiben, wie sie waren.</translation>
    </message>
    <message>
        <source>Für die Tiefenkarte reicht der Arbeitsspeicher nicht.</source>
        <translation>Für die Tiefenkarte reicht der Arbeitsspeicher nicht.</translation>
    </message>
</context>
<context>
    <name>CImageLoader</name>
    <message>
        <source>Ladevorgang</source>
        <translation>Laden</translation>
    </message>
    <message>
        <source>Lade Bild</source>
        <translation>Lade Foto</translation>
    </message>
    <message>
        <source>Prüfe Datei</source>
        <translation>Prüfe Datei</translation>
    </message>
</context>
<context>
    <name>CLoadThread</name>
    <message>
        <source>Datei ist kein Bild</source>
        <translation>Die Datei ist kein Foto</translation>
    </message>
</context>
<context>
    <name>IExposure</name>
    <message>
        <source>Es steht nicht genügend Arbeitsspeicher zur Verfügung.</source>
        <translation>Der Arbeitsspeicher reicht nicht.</translation>
    </message>
    <message>
        <source>Ein Schritt der Bildvorbereitung konnte nicht ausgeführt werden.</source>
        <translation>Ein Schritt der Bildvorbereitung konnte nicht ausgeführt werden.</translation>
    </message>
    <message>
        <source>Datei konnte nicht geladen werden.</source>
        <translation>Die Datei konnte nicht geladen werden.</translation>
    </message>
    <message>
        <source>Bilddatei übersteigt die Maximalgröße der 32-Bit Version.</source>
        <translation>Das Foto ist zu groß.</translation>
    </message>
    <message>
        <source>Es steht nicht genug Arbeitsspeicher zur Verfügung.</source>
        <translation>Der Arbeitsspeicher reicht nicht.</translation>
    </message>
    <message>
        <source>Die Datei ist unvollständig, ein Teil des Fotos fehlt.</source>
        <translation>Die Datei ist unvollständig, ein Teil des Fotos fehlt.</translation>
    </message>
    <message>
        <source>wird als HDR .%1 gespeichert.</source>
        <translation>wird als .%1 gespeichert.</translation>
    </message>
    <message>
        <source>Eine TIFF-Datei kann nicht größer als 4 GB werden.</source>
        <translation>Eine TIFF-Datei kann nicht größer als 4 GB werden.</translation>
    </message>
    <message>
        <source>Farbprofil und Kameradaten konnten nicht gelesen werden. Im gespeicherten Bild fehlen sie.</source>
        <translation>Farbprofil und Kameradaten konnten nicht gelesen werden. Im gespeicherten Bild fehlen sie.</translation>
    </message>
    <message>
        <source>Diese Art von TIFF, zum Beispiel mit Lab- oder CMYK-Farben, kann nicht gelesen werden. Speichern Sie das Foto als RGB ohne weitere Kanäle.</source>
        <translation>Diese Art von TIFF, zum Beispiel mit Lab- oder CMYK-Farben, kann nicht gelesen werden. Speichern Sie das Foto als RGB ohne weitere Kanäle.</translation>
    </message>
</context>
<context>
    <name>LevelReader</name>
    <message>
        <source>Eine seiner Dateien ist beschädigt.</source>
        <translation>Eine seiner Dateien ist beschädigt.</translation>
    </message>
</context>
<context>
    <name>PictureFormat</name>
    <message>
        <source>TIF 8-Bit (*.tif)</source>
        <translation>TIFF 8 Bit (*.tif)</translation>
    </message>
    <message>
        <source>Jpeg 8-Bit (*.jpg)</source>
        <translation>JPEG 8 Bit (*.jpg)</translation>
    </message>
    <message>
        <source>TIFF 16-Bit (*.tiff)</source>
        <translation>TIFF 16 Bit (*.tiff)</translation>
    </message>
    <message>
        <source>PNG 16-Bit (*.png)</source>
        <translation>PNG 16 Bit (*.png)</translation>
    </message>
    <message>
        <source>Jpeg 16-Bit (*.jp2)</source>
        <translation>JPEG 2000 (*.jp2)</translation>
    </message>
    <message>
        <source>Radiance RGBE (*.hdr)</source>
        <translation>Radiance HDR (*.hdr)</translation>
    </message>
    <message>
        <source>Open EXR (*.exr)</source>
        <translation>OpenEXR (*.exr)</translation>
    </message>
    <message>
        <source>TIFF 32-Bit (*.tif32)</source>
        <translation>TIFF 32 Bit (*.tif32)</translation>
    </message>
    <message>
        <source>Portable Floatmap 32-Bit (*.pfm)</source>
        <translation>Portable Float Map (*.pfm)</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Bilder laden</source>
        <translation>Fotos laden</translation>
    </message>
    <message>
        <source>RAW-Entwicklung</source>
        <translation>RAW-Entwicklung</translation>
    </message>
    <message>
        <source>Bildausrichtung</source>
        <translation>Ausrichten</translation>
    </message>
    <message>
        <source>Geisterbildkorrektur</source>
        <translation>Geisterbilder entfernen</translation>
    </message>
    <message>
        <source>Ladevorgang</source>
        <translation>Laden</translation>
    </message>
    <message>
        <source>Focus-Stack Erzeugung</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Belichtungsoptimierung</source>
        <translation>Belichtung angleichen</translation>
    </message>
    <message>
        <source>Bildvorbereitung</source>
        <translation>Fotos vorbereiten</translation>
    </message>
</context>
</TS>
