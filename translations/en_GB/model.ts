<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Die maximale Anzahl ladbarer Bilddateien ist erreicht.</source>
        <translation>An image series can’t have more photos.</translation>
    </message>
    <message>
        <source>Bild wird vorbereitet</source>
        <translation>Preparing photo</translation>
    </message>
    <message>
        <source>Es konnten nicht alle Bilder geladen werden.</source>
        <translation>Not all photos could be loaded.</translation>
    </message>
    <message>
        <source>Berechne Bildausrichtung</source>
        <translation>Aligning photos</translation>
    </message>
    <message>
        <source>Unnötige Bereiche werden entfernt</source>
        <translation>Cropping the border</translation>
    </message>
    <message>
        <source>wird temporär umbelichtet</source>
        <translation>is brightened or darkened for the comparison</translation>
    </message>
    <message>
        <source>Erstelle Preview Belichtungsreihe</source>
        <translation>Creating the preview of the image series</translation>
    </message>
    <message>
        <source>Berechne Belichtungsreihen Optimierung</source>
        <translation>Matching the exposures</translation>
    </message>
    <message>
        <source>Belichtungsreihen Optimierung abgeschlossen</source>
        <translation>The exposures match</translation>
    </message>
    <message>
        <source>Ermittle Geisterbilder</source>
        <translation>Looking for ghosts</translation>
    </message>
    <message>
        <source>HDR-Berechnung abgeschlossen</source>
        <translation>The picture is ready</translation>
    </message>
    <message>
        <source>Speichere Projektdatei.</source>
        <translation>Saving the project</translation>
    </message>
    <message>
        <source>Bitte Geduld</source>
        <translation>Please wait</translation>
    </message>
    <message>
        <source>Dateifehler:</source>
        <translation>File error:</translation>
    </message>
    <message>
        <source>Eine Datei konnte nicht geschrieben werden</source>
        <translation>A file could not be written</translation>
    </message>
    <message>
        <source>Projekt gespeichert</source>
        <translation>Project saved</translation>
    </message>
    <message>
        <source>Lade Projektdatei.</source>
        <translation>Loading the project</translation>
    </message>
    <message>
        <source>Erzeuge Previewbilder</source>
        <translation>Creating previews</translation>
    </message>
    <message>
        <source>Erzeuge synthetische Bilder</source>
        <translation>Calculating additional exposures</translation>
    </message>
    <message>
        <source>Projekt geladen</source>
        <translation>Project loaded</translation>
    </message>
    <message>
        <source>Projekt could not be loaded</source>
        <translation>The project could not be loaded</translation>
    </message>
    <message>
        <source>Die Bildgröße des Projekts ist ungültig.</source>
        <translation>The picture size of the project is invalid.</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt</source>
        <translation>A file of the project is missing or damaged</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt:</source>
        <translation>A file of the project is missing or damaged:</translation>
    </message>
    <message>
        <source>Das Foto wurde auf das Seitenverhältnis des ersten verzerrt.</source>
        <translation>The photo was stretched to the aspect ratio of the first one.</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird komprimiert</source>
        <translation>Storing photo</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird dekomprimiert</source>
        <translation>Reading photo</translation>
    </message>
    <message>
        <source>Belichtungen werden ermittelt</source>
        <translation>Measuring the exposures</translation>
    </message>
    <message>
        <source>Glätte Geisterbildbereiche</source>
        <translation>Smoothing the edges of the ghosts</translation>
    </message>
    <message>
        <source>Megapixel/s</source>
        <translation>megapixels/s</translation>
    </message>
    <message>
        <source>Der Arbeitsspeicher reicht nicht. Alle Fotos bleiben, wie sie waren.</source>
        <translation>There is not enough memory. All photos stay as they were.</translation>
    </message>
    <message>
        <source>Für die Tiefenkarte reicht der Arbeitsspeicher nicht.</source>
        <translation>There is not enough memory for the depth map.</translation>
    </message>
</context>
<context>
    <name>CImageLoader</name>
    <message>
        <source>Ladevorgang</source>
        <translation>Loading</translation>
    </message>
    <message>
        <source>Lade Bild</source>
        <translation>Loading photo</translation>
    </message>
    <message>
        <source>Prüfe Datei</source>
        <translation>Checking file</translation>
    </message>
</context>
<context>
    <name>CLoadThread</name>
    <message>
        <source>Datei ist kein Bild</source>
        <translation>The file is not a photo</translation>
    </message>
</context>
<context>
    <name>IExposure</name>
    <message>
        <source>Datei konnte nicht geladen werden.</source>
        <translation>The file could not be loaded.</translation>
    </message>
    <message>
        <source>Bilddatei übersteigt die Maximalgröße der 32-Bit Version.</source>
        <translation>The photo is too large.</translation>
    </message>
    <message>
        <source>Es steht nicht genug Arbeitsspeicher zur Verfügung.</source>
        <translation>There is not enough memory.</translation>
    </message>
    <message>
        <source>Es steht nicht genügend Arbeitsspeicher zur Verfügung.</source>
        <translation>There is not enough memory.</translation>
    </message>
    <message>
        <source>Ein Schritt der Bildvorbereitung konnte nicht ausgeführt werden.</source>
        <translation>One step of the preparation could not be carried out.</translation>
    </message>
    <message>
        <source>Die Datei ist unvollständig, ein Teil des Fotos fehlt.</source>
        <translation>The file is incomplete, part of the photo is missing.</translation>
    </message>
    <message>
        <source>wird als HDR .%1 gespeichert.</source>
        <translation>is being saved as .%1.</translation>
    </message>
    <message>
        <source>Eine TIFF-Datei kann nicht größer als 4 GB werden.</source>
        <translation>A TIFF file can&apos;t be larger than 4 GB.</translation>
    </message>
    <message>
        <source>Farbprofil und Kameradaten konnten nicht gelesen werden. Im gespeicherten Bild fehlen sie.</source>
        <translation>The colour profile and camera data could not be read. They are missing from the saved picture.</translation>
    </message>
    <message>
        <source>Diese Art von TIFF, zum Beispiel mit Lab- oder CMYK-Farben, kann nicht gelesen werden. Speichern Sie das Foto als RGB ohne weitere Kanäle.</source>
        <translation>This kind of TIFF, for example with Lab or CMYK colours, cannot be read. Save the photo as RGB without further channels.</translation>
    </message>
</context>
<context>
    <name>LevelReader</name>
    <message>
        <source>Eine seiner Dateien ist beschädigt.</source>
        <translation>One of its files is damaged.</translation>
    </message>
</context>
<context>
    <name>PictureFormat</name>
    <message>
        <source>TIF 8-Bit (*.tif)</source>
        <translation>TIFF 8-bit (*.tif)</translation>
    </message>
    <message>
        <source>Jpeg 8-Bit (*.jpg)</source>
        <translation>JPEG 8-bit (*.jpg)</translation>
    </message>
    <message>
        <source>TIFF 16-Bit (*.tiff)</source>
        <translation>TIFF 16-bit (*.tiff)</translation>
    </message>
    <message>
        <source>PNG 16-Bit (*.png)</source>
        <translation>PNG 16-bit (*.png)</translation>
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
        <translation>TIFF 32-bit (*.tif32)</translation>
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
        <translation>Loading photos</translation>
    </message>
    <message>
        <source>Ladevorgang</source>
        <translation>Loading</translation>
    </message>
    <message>
        <source>Bildausrichtung</source>
        <translation>Aligning photos</translation>
    </message>
    <message>
        <source>Geisterbildkorrektur</source>
        <translation>Removing ghosts</translation>
    </message>
    <message>
        <source>Belichtungsoptimierung</source>
        <translation>Matching exposures</translation>
    </message>
    <message>
        <source>Focus-Stack Erzeugung</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>RAW-Entwicklung</source>
        <translation>RAW development</translation>
    </message>
    <message>
        <source>Bildvorbereitung</source>
        <translation>Preparing the photos</translation>
    </message>
</context>
</TS>
