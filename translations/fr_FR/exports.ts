<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>Exports</name>
    <message>
        <source>Zu wenig Speicher für die Animation verfügbar.</source>
        <translation>La mémoire est insuffisante pour l&apos;animation.</translation>
    </message>
    <message>
        <source>Die Animation kann nicht berechnet werden (Fehler %1).</source>
        <translation>Impossible de calculer l&apos;animation (erreur %1).</translation>
    </message>
    <message>
        <source>„%1“ kann nicht geschrieben werden. Der Datenträger ist voll oder der Ordner ist geschützt.</source>
        <translation>Impossible d&apos;écrire « %1 ». Le disque est plein ou le dossier est protégé.</translation>
    </message>
    <message>
        <source>ffmpeg konnte das Video nicht schreiben.</source>
        <translation>ffmpeg n&apos;a pas pu écrire la vidéo.</translation>
    </message>
    <message>
        <source>Für Videos fehlt das Programm ffmpeg. Installieren Sie das Paket „ffmpeg“.</source>
        <translation>Les vidéos nécessitent le programme ffmpeg. Installez le paquet « ffmpeg ».</translation>
    </message>
    <message>
        <source>Von vorn</source>
        <translation>De face</translation>
    </message>
    <message>
        <source>Schräg</source>
        <translation>De biais</translation>
    </message>
    <message>
        <source>Zu wenig Speicher für den VRML-Export verfügbar.</source>
        <translation>La mémoire est insuffisante pour l&apos;export VRML.</translation>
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
