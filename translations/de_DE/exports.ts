<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>Exports</name>
    <message>
        <source>Zu wenig Speicher für die Animation verfügbar.</source>
        <translation>Der Arbeitsspeicher reicht nicht für die Animation.</translation>
    </message>
    <message>
        <source>Die Animation kann nicht berechnet werden (Fehler %1).</source>
        <translation>Die Animation konnte nicht berechnet werden (Fehler %1).</translation>
    </message>
    <message>
        <source>„%1“ kann nicht geschrieben werden. Der Datenträger ist voll oder der Ordner ist geschützt.</source>
        <translation>„%1“ kann nicht geschrieben werden. Das Laufwerk ist voll, oder der Ordner ist schreibgeschützt.</translation>
    </message>
    <message>
        <source>ffmpeg konnte das Video nicht schreiben.</source>
        <translation>ffmpeg konnte das Video nicht schreiben.</translation>
    </message>
    <message>
        <source>Für Videos fehlt das Programm ffmpeg. Installieren Sie das Paket „ffmpeg“.</source>
        <translation>Für Videos fehlt das Programm ffmpeg. Installieren Sie das Paket „ffmpeg“.</translation>
    </message>
    <message>
        <source>Von vorn</source>
        <translation>Von vorn</translation>
    </message>
    <message>
        <source>Schräg</source>
        <translation>Schräg</translation>
    </message>
    <message>
        <source>Zu wenig Speicher für den VRML-Export verfügbar.</source>
        <translation>Der Arbeitsspeicher reicht nicht für den VRML-Export.</translation>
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
