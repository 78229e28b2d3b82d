<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>HDRApplication</name>
    <message>
        <source>Ein schwerwiegender Speicherfehler ist aufgetreten</source>
        <translation>Ein schwerwiegender Speicherfehler ist aufgetreten</translation>
    </message>
    <message>
        <source>Ein schwerwiegender Fehler ist aufgetreten</source>
        <translation>Ein schwerwiegender Fehler ist aufgetreten</translation>
    </message>
    <message>
        <source>Client Version</source>
        <translation>Programmversion</translation>
    </message>
    <message>
        <source>Betriebssystem</source>
        <translation>Betriebssystem</translation>
    </message>
    <message>
        <source>Eine Projektdatei wurde gespeichert - dieses Projekt wird mit dem nächsten regulären Programmstart automatisch geladen.</source>
        <translation>Ihr Projekt wurde gesichert. Beim nächsten Start können Sie es wieder öffnen.</translation>
    </message>
</context>
<context>
    <name>Program</name>
    <message>
        <source>Lumetra läuft schon, antwortet aber gerade nicht. Sobald es wieder antwortet oder endet, geht es von selbst weiter.</source>
        <translation>Lumetra läuft schon, antwortet aber gerade nicht. Sobald es wieder antwortet oder endet, geht es von selbst weiter.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
</context>
<context>
    <name>SplashScreen</name>
    <message>
        <source>Initialisiere System</source>
        <translation>Das Programm startet</translation>
    </message>
</context>
</TS>
