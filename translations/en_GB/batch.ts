<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>BatchRun</name>
    <message>
        <source>abgeschlossen</source>
        <translation>done</translation>
    </message>
    <message>
        <source>geschätze Restzeit</source>
        <translation>estimated time left</translation>
    </message>
    <message>
        <source>Minute</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>Minuten</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>Sekunde</source>
        <translation>second</translation>
    </message>
    <message>
        <source>Sekunden</source>
        <translation>seconds</translation>
    </message>
    <message>
        <source>Zu wenig Arbeitsspeicher</source>
        <translation>Not enough memory</translation>
    </message>
    <message>
        <source>Unerwarteter Fehler</source>
        <translation>Unexpected error</translation>
    </message>
    <message>
        <source>Focus Berechnung</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Belichtungsreihe konnte nicht geladen werden.</source>
        <translation>The series could not be loaded.</translation>
    </message>
    <message>
        <source>Der Stack konnte nicht berechnet werden.</source>
        <translation>The stack could not be calculated.</translation>
    </message>
    <message>
        <source>Post Processing</source>
        <translation>Post-processing</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht berechnet werden.</source>
        <translation>The preset could not be calculated.</translation>
    </message>
    <message>
        <source>Speichere</source>
        <translation>Saving</translation>
    </message>
    <message>
        <source>Die Datei konnte nicht geschrieben werden:</source>
        <translation>The file could not be written:</translation>
    </message>
    <message>
        <source>Der Arbeitsspeicher reichte nur für %1 x %2 Pixel.</source>
        <translation>There was only enough memory for %1 × %2 pixels.</translation>
    </message>
    <message>
        <source>%1 wurde nicht verschoben.</source>
        <translation>%1 was not moved.</translation>
    </message>
    <message>
        <source>Die Kopie ist unvollständig.</source>
        <translation>The copy is incomplete.</translation>
    </message>
    <message>
        <source>Im Ordner der Reihe gibt es schon eine Datei mit diesem Namen.</source>
        <translation>The folder of the series already contains a file of this name.</translation>
    </message>
</context>
<context>
    <name>Benchmark</name>
    <message>
        <source>Benchmark</source>
        <translation>Benchmark</translation>
    </message>
    <message>
        <source>Zeichnung</source>
        <translation>Drawing</translation>
    </message>
    <message>
        <source>Geometrie</source>
        <translation>Geometry</translation>
    </message>
    <message>
        <source>Details extrahieren</source>
        <translation>Extracting details</translation>
    </message>
    <message>
        <source>Farbtöne</source>
        <translation>Hues</translation>
    </message>
    <message>
        <source>Licht-Tuner</source>
        <translation>Light tuner</translation>
    </message>
    <message>
        <source>Ihr Ergebnis</source>
        <translation>Your result</translation>
    </message>
    <message>
        <source>Marks</source>
        <translation>Marks</translation>
    </message>
</context>
<context>
    <name>FolderScan</name>
    <message>
        <source>Der Ordner kann nicht gelesen werden.</source>
        <translation>The folder can’t be read.</translation>
    </message>
</context>
<context>
    <name>HDRBatchExposureWidget</name>
    <message>
        <source>gefundene Belichtungsreihe lumetra Browser</source>
        <translation>A double click on the preview opens these photos as a project. The right mouse button changes which of them belong here.</translation>
    </message>
    <message>
        <source>gefundene Belichtungsreihe lumetra</source>
        <translation>These photos become one picture if the box is ticked. The right mouse button changes which of them belong here.</translation>
    </message>
    <message>
        <source>Als Projekt öffnen</source>
        <translation>Open as project</translation>
    </message>
    <message>
        <source>Belichtungsreihe deaktivieren</source>
        <translation>Switch off series</translation>
    </message>
    <message>
        <source>Belichtungsreihe entfernen</source>
        <translation>Remove series</translation>
    </message>
    <message>
        <source>Bild in neue Reihe verschieben</source>
        <translation>Move photo to a new series</translation>
    </message>
    <message>
        <source>Bild ausschneiden</source>
        <translation>Cut photo</translation>
    </message>
    <message>
        <source>Bild einfügen</source>
        <translation>Paste photo</translation>
    </message>
    <message>
        <source>Bild entfernen</source>
        <translation>Remove photo</translation>
    </message>
</context>
<context>
    <name>HDRBatchWindow</name>
    <message>
        <source>HDRBatchWindowBrowser Infotext lumetra</source>
        <translation>&lt;h3&gt;Series browser&lt;/h3&gt;&lt;p&gt;Choose a &lt;b&gt;source folder&lt;/b&gt;. Its photos are sorted into series by how they look and when they were taken. A &lt;b&gt;double click&lt;/b&gt; on the preview of a series opens it as a project.&lt;/p&gt;&lt;p&gt;With the right mouse button you move or remove photos. That leaves the files as they are.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRBatchWindow Infotext lumetra</source>
        <translation>&lt;h3&gt;Batch processing&lt;/h3&gt;&lt;p&gt;Choose a &lt;b&gt;source folder&lt;/b&gt;. Its photos are sorted into series by how they look and when they were taken; on the right you see what becomes of each. With the right mouse button you move or remove photos and series. That leaves the files as they are.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Start&lt;/b&gt; saves one picture of every ticked series in the &lt;b&gt;target folder&lt;/b&gt;. No file is replaced. If a series fails, the next one follows, and the log stays open at the end.&lt;/p&gt;&lt;p&gt;32-bit batch processing saves the stacks without a preset. &lt;b&gt;Sorting into folders&lt;/b&gt; calculates nothing: the photos of each series go into a folder of their own.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Order wird nach Bildsequenzen durchsucht...</source>
        <translation>Searching the folder for series ...</translation>
    </message>
    <message>
        <source>Der Quellordner enthält keine Bilddateien.</source>
        <translation>The source folder contains no photos.</translation>
    </message>
    <message>
        <source>Quellpfad auswählen</source>
        <translation>Choose the source folder</translation>
    </message>
    <message>
        <source>Der Quellordner wird nach Dateien durchsucht.</source>
        <translation>Searching the source folder for photos.</translation>
    </message>
    <message>
        <source>Bitte gültigen Quellordner wählen...</source>
        <translation>Please choose a source folder.</translation>
    </message>
    <message>
        <source>Bitte gültigen Quell &amp; Zielordner wählen...</source>
        <translation>Please choose a source and a target folder.</translation>
    </message>
    <message>
        <source>Bildsequenzen</source>
        <translation>Image series</translation>
    </message>
    <message>
        <source>Previews der gefundenen Bildsequenzen werden erzeugt...</source>
        <translation>Calculating the previews of the series ...</translation>
    </message>
    <message>
        <source>Bildersuche abgeschlossen</source>
        <translation>Search complete</translation>
    </message>
    <message>
        <source>Bildsequenzen anpassen oder Berechnung starten</source>
        <translation>Change the series, or start processing.</translation>
    </message>
    <message>
        <source>Zielpfad auswählen</source>
        <translation>Choose the target folder</translation>
    </message>
    <message>
        <source>Warnung</source>
        <translation>Warning</translation>
    </message>
    <message>
        <source>In diesen Ordner kann nicht geschrieben werden:</source>
        <translation>This folder can’t be written to:</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>starte...</source>
        <translation>waiting ...</translation>
    </message>
    <message>
        <source>Starten</source>
        <translation>Start</translation>
    </message>
    <message>
        <source>Progress Stapelverarbeitung starten</source>
        <translation>Batch processing begins.</translation>
    </message>
    <message>
        <source>Wird abgebrochen</source>
        <translation>Stopping. The work under way is finished first.</translation>
    </message>
    <message>
        <source>Quelldaten</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Quellordner:</source>
        <translation>Source folder:</translation>
    </message>
    <message>
        <source>Tooltip Quellpfad auswählen</source>
        <translation>Chooses the folder with the photos</translation>
    </message>
    <message>
        <source>Unterverzeichnisse einbeziehen</source>
        <translation>Include subfolders</translation>
    </message>
    <message>
        <source>Checkbox rekursiv</source>
        <translation>Also searches all folders inside the source folder</translation>
    </message>
    <message>
        <source>Ausgabedaten</source>
        <translation>Output</translation>
    </message>
    <message>
        <source>Zielordner:</source>
        <translation>Target folder:</translation>
    </message>
    <message>
        <source>Tooltip Ausgabepfad auswählen</source>
        <translation>Chooses the folder in which the pictures are saved</translation>
    </message>
    <message>
        <source>Zielformat:</source>
        <translation>File format:</translation>
    </message>
    <message>
        <source>Speicherformat wählen</source>
        <translation>The file format of the pictures; more bits keep finer tones</translation>
    </message>
    <message>
        <source>Dateien auf Festplatte umsortieren</source>
        <translation>Sort the photos into folders</translation>
    </message>
    <message>
        <source>tooltip Dateien auf Festplatte umsortieren</source>
        <translation>Calculates nothing, but moves the photos of each series into a folder of their own in the target folder</translation>
    </message>
    <message>
        <source>Dateifilter</source>
        <translation>File filter</translation>
    </message>
    <message>
        <source>Dateityp:</source>
        <translation>File type:</translation>
    </message>
    <message>
        <source>tooltip Dateiextension Filter wählen</source>
        <translation>Takes only photos of this kind</translation>
    </message>
    <message>
        <source>alle Bilder</source>
        <translation>All photos</translation>
    </message>
    <message>
        <source>Kamera RAW</source>
        <translation>Camera RAW</translation>
    </message>
    <message>
        <source>Jpeg</source>
        <translation>JPEG</translation>
    </message>
    <message>
        <source>Tif</source>
        <translation>TIFF</translation>
    </message>
    <message>
        <source>Png</source>
        <translation>PNG</translation>
    </message>
    <message>
        <source>HDR-Formate</source>
        <translation>HDR formats</translation>
    </message>
    <message>
        <source>Textfilter:</source>
        <translation>Text filter:</translation>
    </message>
    <message>
        <source>tooltip Textfilter eingeben</source>
        <translation>Takes only photos whose file name contains this text</translation>
    </message>
    <message>
        <source>Tooltip Textfilter zurücksetzen</source>
        <translation>Clears the text filter and searches again</translation>
    </message>
    <message>
        <source>Verarbeitung</source>
        <translation>Processing</translation>
    </message>
    <message>
        <source>HDR Vorbereitung lumetra:</source>
        <translation>Preparation:</translation>
    </message>
    <message>
        <source>Tooltip HDR Vorbereiten lumetra</source>
        <translation>How the photos are denoised, matched in brightness and aligned while they load</translation>
    </message>
    <message>
        <source>Algorithmus:</source>
        <translation>Method:</translation>
    </message>
    <message>
        <source>Batch HDR Preset lumetra</source>
        <translation>How the sharp parts of each series are found and joined</translation>
    </message>
    <message>
        <source>PP Voreinstellung:</source>
        <translation>Preset:</translation>
    </message>
    <message>
        <source>Batch PostProcessing Preset</source>
        <translation>The look that every picture gets</translation>
    </message>
    <message>
        <source>automatische Bildoptimierung</source>
        <translation>Automatic optimisation</translation>
    </message>
    <message>
        <source>tooltip automatische Bildoptimierung</source>
        <translation>Improves noise, brightness, clarity, colour and sharpness of every saved picture</translation>
    </message>
    <message>
        <source>Batch Belichtungsreihenbereich</source>
        <translation>The series found in the source folder</translation>
    </message>
    <message>
        <source>Button alle Reihen aktivieren</source>
        <translation>Switch on all series</translation>
    </message>
    <message>
        <source>alle Reihen aktivieren</source>
        <translation>Ticks every series</translation>
    </message>
    <message>
        <source>Button alle Reihen deaktivieren</source>
        <translation>Switch off all series</translation>
    </message>
    <message>
        <source>alle Reihen deaktivieren</source>
        <translation>Unticks every series</translation>
    </message>
    <message>
        <source>Button 1-Bild Reihen entfernen</source>
        <translation>Remove single photos</translation>
    </message>
    <message>
        <source>1-Bild Reihen entfernen</source>
        <translation>Removes the series that have only one photo from the list</translation>
    </message>
    <message>
        <source>Stapelverarbeitung auf Standardwerte zurücksetzen</source>
        <translation>Clears the list and resets folders, format, method and preset</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Stapelverarbeitung Abbrechen</source>
        <translation>Closes the window without saving anything</translation>
    </message>
    <message>
        <source>Stapelverarbeitung starten</source>
        <translation>Works through all ticked series</translation>
    </message>
    <message>
        <source>Batchbutton Beenden</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Browser beenden</source>
        <translation>Closes the window without opening a series</translation>
    </message>
    <message>
        <source>Bildsequenz-Browser</source>
        <translation>Series browser</translation>
    </message>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Batch processing</translation>
    </message>
    <message>
        <source>Batch Dateisortierung wurde aktiviert.</source>
        <translation>The photos will not be stacked but moved: each series into a folder of its own in the target folder. They will no longer be in the source folder.</translation>
    </message>
    <message numerus="yes">
        <source>%1 von %n Bildsequenz(en) einsortiert in %2</source>
        <translation>
            <numerusform>%1 of %n series sorted into %2</numerusform>
            <numerusform>%1 of %n series sorted into %2</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 von %n Bildsequenz(en) gespeichert in %2</source>
        <translation>
            <numerusform>%1 of %n series saved in %2</numerusform>
            <numerusform>%1 of %n series saved in %2</numerusform>
        </translation>
    </message>
    <message>
        <source>Die Datei ist ein früheres Ergebnis der anderen Fotos.</source>
        <translation>The file is an earlier result of the other photos.</translation>
    </message>
    <message numerus="yes">
        <source>%n ausgelassen</source>
        <translation>
            <numerusform>%n left out</numerusform>
            <numerusform>%n left out</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n Bildsequenz(en) sind nach dem Abbruch übrig. Soll das Fenster trotzdem geschlossen werden? Die Liste geht dabei verloren.</source>
        <translation>
            <numerusform>%n series is left after you stopped. Close the window all the same? Its list will be lost.</numerusform>
            <numerusform>%n series are left after you stopped. Close the window all the same? Their list will be lost.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>HDRBenchmarkWindow</name>
    <message>
        <source>Benchmark Window Title</source>
        <translation>Benchmark</translation>
    </message>
    <message>
        <source>Benchmark Exit</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>tooltip BenchnarkWindow verlassen</source>
        <translation>Ends the benchmark</translation>
    </message>
</context>
<context>
    <name>Program</name>
    <message>
        <source>VERSION_NAME LUMETRA</source>
        <translation>Lumetra</translation>
    </message>
    <message>
        <source>LUMETRA VERSION_PRO</source>
        <translation>Pro</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Batch processing</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Megapixel/Sekunde</source>
        <translation>megapixels/second</translation>
    </message>
</context>
</TS>
