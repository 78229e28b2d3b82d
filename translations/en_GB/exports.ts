<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>Exports</name>
    <message>
        <source>Zu wenig Speicher für die Animation verfügbar.</source>
        <translation>There is not enough memory for the animation.</translation>
    </message>
    <message>
        <source>Die Animation kann nicht berechnet werden (Fehler %1).</source>
        <translation>The animation could not be calculated (error %1).</translation>
    </message>
    <message>
        <source>„%1“ kann nicht geschrieben werden. Der Datenträger ist voll oder der Ordner ist geschützt.</source>
        <translation>“%1” can’t be written. The drive is full, or the folder is read-only.</translation>
    </message>
    <message>
        <source>ffmpeg konnte das Video nicht schreiben.</source>
        <translation>ffmpeg could not write the video.</translation>
    </message>
    <message>
        <source>Für Videos fehlt das Programm ffmpeg. Installieren Sie das Paket „ffmpeg“.</source>
        <translation>Videos need the program ffmpeg. Install the package “ffmpeg”.</translation>
    </message>
    <message>
        <source>Von vorn</source>
        <translation>From the front</translation>
    </message>
    <message>
        <source>Schräg</source>
        <translation>From an angle</translation>
    </message>
    <message>
        <source>Zu wenig Speicher für den VRML-Export verfügbar.</source>
        <translation>There is not enough memory for the VRML export.</translation>
    </message>
</context>
<context>
    <name>Program</name>
    <message>
        <source>VERSION_NAME LUMETRA</source>
        <translation>Lumetra</translation>
    </message>
</context>
</TS>
