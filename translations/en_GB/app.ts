<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>HDRApplication</name>
    <message>
        <source>Ein schwerwiegender Speicherfehler ist aufgetreten</source>
        <translation>A serious memory error has occurred</translation>
    </message>
    <message>
        <source>Ein schwerwiegender Fehler ist aufgetreten</source>
        <translation>A serious error has occurred</translation>
    </message>
    <message>
        <source>Client Version</source>
        <translation>Program version</translation>
    </message>
    <message>
        <source>Betriebssystem</source>
        <translation>Operating system</translation>
    </message>
    <message>
        <source>Eine Projektdatei wurde gespeichert - dieses Projekt wird mit dem nächsten regulären Programmstart automatisch geladen.</source>
        <translation>Your project was saved. You can open it again the next time the program starts.</translation>
    </message>
</context>
<context>
    <name>Program</name>
    <message>
        <source>Lumetra läuft schon, antwortet aber gerade nicht. Sobald es wieder antwortet oder endet, geht es von selbst weiter.</source>
        <translation>Lumetra is already running, but isn’t answering at the moment. As soon as it answers or ends, this start goes on by itself.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>SplashScreen</name>
    <message>
        <source>Initialisiere System</source>
        <translation>Starting the program</translation>
    </message>
</context>
</TS>
