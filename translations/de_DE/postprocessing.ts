<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>HDRPositionPicker</name>
    <message><source>Pipette</source><translation>Pipette: Farbe aus dem Bild übernehmen</translation></message>
    <message><source>tooltip Position Picker Position Pick Button</source><translation>Position im Bild wählen</translation></message>
    <message><source>eSplGradation custom</source><translation>Eigene Kurve</translation></message>
    <message><source>eSplGradation linear</source><translation>Linear</translation></message>
    <message><source>eSplGradation over exposed</source><translation>Überbelichtet</translation></message>
    <message><source>eSplGradation under exposed</source><translation>Unterbelichtet</translation></message>
    <message><source>eSplGradation compress</source><translation>Komprimieren</translation></message>
    <message><source>eSplGradation expand</source><translation>Expandieren</translation></message>
    <message><source>eSplGradation compress intense</source><translation>Stark komprimieren</translation></message>
    <message><source>eSplGradation overexpand</source><translation>Überdehnen</translation></message>
    <message><source>eSplGradation bright light</source><translation>Helle Lichter</translation></message>
    <message><source>eSplGradation deep shadow</source><translation>Tiefe Schatten</translation></message>
    <message><source>eSplGradation Artwork</source><translation>Künstlerisch</translation></message>
    <message><source>eSplGradation inverted</source><translation>Umgekehrt</translation></message>
    <message><source>eSplEffect custom</source><translation>Eigene Kurve</translation></message>
    <message><source>eSplEffect flat</source><translation>Überall gleich</translation></message>
    <message><source>eSplEffect lights</source><translation>Lichter</translation></message>
    <message><source>eSplEffect midtones</source><translation>Mitteltöne</translation></message>
    <message><source>eSplEffect shadows</source><translation>Schatten</translation></message>
    <message><source>eSplEffect extremes</source><translation>Extreme</translation></message>
    <message><source>eSplEffect constant low</source><translation>Sanft steigend</translation></message>
    <message><source>eSplEffect cut extremes</source><translation>Sanft fallend</translation></message>
    <message><source>eSplEffect protect light</source><translation>Lichter schützen</translation></message>
    <message><source>eSplEffect protect shadow</source><translation>Schatten schützen</translation></message>
    <message><source>eSplEffect protect light&amp;shadow</source><translation>Beide schützen</translation></message>
    <message><source>eSplEffect centered</source><translation>Zentriert</translation></message>
</context>
</TS>
