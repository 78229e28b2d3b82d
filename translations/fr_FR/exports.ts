<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>Exports</name>
    <message>
        <source>Zu wenig Speicher für die Animation verfügbar.</source>
        <translation>La mémoire ne suffit pas pour l’animation.</translation>
    </message>
    <message>
        <source>Die Animation kann nicht berechnet werden (Fehler %1).</source>
        <translation>L’animation n’a pas pu être calculée (erreur %1).</translation>
    </message>
    <message>
        <source>„%1“ kann nicht geschrieben werden. Der Datenträger ist voll oder der Ordner ist geschützt.</source>
        <translation>Impossible d’écrire «&#xa0;%1&#xa0;». Le disque est plein ou le dossier est protégé en écriture.</translation>
    </message>
    <message>
        <source>ffmpeg konnte das Video nicht schreiben.</source>
        <translation>ffmpeg n’a pas pu écrire la vidéo.</translation>
    </message>
    <message>
        <source>Für Videos fehlt das Programm ffmpeg. Installieren Sie das Paket „ffmpeg“.</source>
        <translation>Les vidéos nécessitent le programme ffmpeg. Installez le paquet «&#xa0;ffmpeg&#xa0;».</translation>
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
        <translation>La mémoire ne suffit pas pour l’export VRML.</translation>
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
