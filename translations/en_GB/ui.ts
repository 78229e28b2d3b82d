<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>Program</name>
    <message><source>VERSION_NAME LUMETRA</source><translation>Lumetra</translation></message>
    <message><source>LUMETRA VERSION_PRO</source><translation>Pro</translation></message>
</context>
<context>
    <name>HDRProgressThread</name>
    <message><source>Fortschritt</source><translation>Progress</translation></message>
</context>
<context>
    <name>HDRProgressWindow</name>
    <message><source>Fortfahren</source><translation>Continue</translation></message>
    <message><source>Abbrechen</source><translation>Cancel</translation></message>
    <message><source>Es ist ein Fehler aufgetreten, Protokoll oder fortfahren</source><translation>An error has occurred: read the log or continue</translation></message>
</context>
<context>
    <name>HDRStatisticWindow</name>
    <message><source>Statistic Exit</source><translation>Close</translation></message>
    <message><source>Statistic Window Title</source><translation>Statistics</translation></message>
    <message><source>tooltip StatistikWindow verlassen</source><translation>Closes the statistics</translation></message>
</context>
<context>
    <name>Statistic</name>
    <message><source>Statistik</source><translation>Statistics</translation></message>
    <message><source>Programmstarts</source><translation>Program starts</translation></message>
    <message><source>Laden &amp; Speichern</source><translation>Loading &amp; saving</translation></message>
    <message><source>Belichtungsreihen eingeladen</source><translation>Exposure series loaded</translation></message>
    <message><source>Ergebnisbilder gespeichert</source><translation>Result images saved</translation></message>
    <message><source>Bestehende Projekte eingeladen</source><translation>Existing projects loaded</translation></message>
    <message><source>Neue Projekte angelegt</source><translation>New projects created</translation></message>
    <message><source>In Belichtungsreihen geladene Bilddateien</source><translation>Image files loaded in exposure series</translation></message>
    <message><source>Durchschnittliche Anzahl Bilddateien pro Belichtungsreihe</source><translation>Average number of image files per exposure series</translation></message>
    <message><source>Höchste Anzahl von Bilddateien in einer Belichtungsreihe</source><translation>Highest number of image files in an exposure series</translation></message>
    <message><source>Größte geladene Bilddatei (in Megapixel)</source><translation>Largest image file loaded (in megapixels)</translation></message>
    <message><source>An Externe Programme übertragene Bilddateien</source><translation>Image files sent to external programs</translation></message>
    <message><source>An Externe Programme übertragene Belichtungsreihen</source><translation>Exposure series sent to external programs</translation></message>
    <message><source>Vom Plugin importierte Bilddateien</source><translation>Image files imported from the plug-in</translation></message>
    <message><source>Gesicherte Wiederherstellungspunkte</source><translation>Restore points saved</translation></message>
    <message><source>Geladene Wiederherstellungspunkte</source><translation>Restore points loaded</translation></message>
    <message><source>Einzelbilder per Drag &amp; Drop geladen</source><translation>Single images loaded by drag &amp; drop</translation></message>
    <message><source>Belichtungsreihen per Drag &amp; Drop geladen</source><translation>Exposure series loaded by drag &amp; drop</translation></message>
    <message><source>Projekte per Drag &amp; Drop geladen</source><translation>Projects loaded by drag &amp; drop</translation></message>
    <message><source>Ordner per Drag &amp; Drop geladen</source><translation>Folders loaded by drag &amp; drop</translation></message>
    <message><source>Post-Processing &amp; Voreinstellungen</source><translation>Post-processing &amp; presets</translation></message>
    <message><source>Aufwendigste Berechnung (in Sekunden)</source><translation>Longest calculation (in seconds)</translation></message>
    <message><source>Echtzeit Animationsmodus</source><translation>Real-time animation mode</translation></message>
    <message><source>Voreinstellungen erzeugt</source><translation>Presets created</translation></message>
    <message><source>Voreinstellungen gelöscht</source><translation>Presets deleted</translation></message>
    <message><source>Voreinstellungen importiert</source><translation>Presets imported</translation></message>
    <message><source>Voreinstellungen exportiert</source><translation>Presets exported</translation></message>
    <message><source>Voreinstellungen umbenannt</source><translation>Presets renamed</translation></message>
    <message><source>Modulnutzung</source><translation>Use of modules</translation></message>
    <message><source>Bilddaten-Browser geöffnet</source><translation>Image data browser opened</translation></message>
    <message><source>Stapelverarbeitung geöffnet</source><translation>Batch processing opened</translation></message>
    <message><source>HDR-Painter aktiviert</source><translation>HDR painter activated</translation></message>
    <message><source>EXIF-Informationen geöffnet</source><translation>EXIF information opened</translation></message>
    <message><source>RAW-Entwicklung geöffnet</source><translation>RAW development opened</translation></message>
    <message><source>Kratzer &amp; Sensorfehlerkorrektur geöffnet</source><translation>Scratch &amp; sensor defect correction opened</translation></message>
    <message><source>Tiefekarte angesehen</source><translation>Depth map viewed</translation></message>
    <message><source>Web-Präsentationen erzeugt</source><translation>Web presentations created</translation></message>
    <message><source>Videos erzeugt</source><translation>Videos created</translation></message>
    <message><source>3D-Objekte nach VRML exportiert</source><translation>3D objects exported to VRML</translation></message>
    <message><source>Einstellungen geöffnet</source><translation>Settings opened</translation></message>
    <message><source>Hilfe geöffnet</source><translation>Help opened</translation></message>
    <message><source>Homepage aufgerufen</source><translation>Home page visited</translation></message>
    <message><source>Updatepage aufgerufen</source><translation>Update page visited</translation></message>
    <message><source>About Fenster angezeigt</source><translation>About window shown</translation></message>
    <message><source>Fenster zurückgesetzt</source><translation>Windows reset</translation></message>
    <message><source>Zusatzfunktionen</source><translation>Additional functions</translation></message>
    <message><source>Belichtungsreihe horizontal gespiegelt</source><translation>Exposure series mirrored horizontally</translation></message>
    <message><source>Belichtungsreihe vertikal gespiegelt</source><translation>Exposure series mirrored vertically</translation></message>
    <message><source>Belichtungsreihe nach links rotiert</source><translation>Exposure series rotated left</translation></message>
    <message><source>Belichtungsreihe nach rechts rotiert</source><translation>Exposure series rotated right</translation></message>
</context>
<context>
    <name>HDRInfoDialog</name>
    <message><source>Informationen</source><translation>Information</translation></message>
</context>
</TS>
