<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>HDRApplication</name>
    <message>
        <source>Ein schwerwiegender Speicherfehler ist aufgetreten</source>
        <translation>Une erreur de mémoire grave est survenue</translation>
    </message>
    <message>
        <source>Ein schwerwiegender Fehler ist aufgetreten</source>
        <translation>Une erreur grave est survenue</translation>
    </message>
    <message>
        <source>Client Version</source>
        <translation>Version du programme</translation>
    </message>
    <message>
        <source>Betriebssystem</source>
        <translation>Système d’exploitation</translation>
    </message>
    <message>
        <source>Eine Projektdatei wurde gespeichert - dieses Projekt wird mit dem nächsten regulären Programmstart automatisch geladen.</source>
        <translation>Votre projet a été enregistré. Vous pourrez l’ouvrir de nouveau au prochain démarrage.</translation>
    </message>
</context>
<context>
    <name>Program</name>
    <message>
        <source>Lumetra läuft schon, antwortet aber gerade nicht. Sobald es wieder antwortet oder endet, geht es von selbst weiter.</source>
        <translation>Lumetra est déjà ouvert, mais ne répond pas pour l’instant. Dès qu’il répondra ou se fermera, ce démarrage se poursuivra tout seul.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
</context>
<context>
    <name>SplashScreen</name>
    <message>
        <source>Initialisiere System</source>
        <translation>Démarrage du programme</translation>
    </message>
</context>
</TS>
