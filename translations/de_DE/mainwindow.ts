<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>HDRMainWindow</name>
    <message><source>Bearbeiten</source><translation>Bearbeiten</translation></message>
    <message><source>Einstellungen</source><translation>Einstellungen ...</translation></message>
    <message><source>RAW-Entwicklung lumetra...</source><translation>Fotos vorbereiten ...</translation></message>
    <message><source>Ansicht</source><translation>Ansicht</translation></message>
    <message><source>Informationen</source><translation>Informationen</translation></message>
    <message><source>Styles...</source><translation>Styles...</translation></message>
    <message><source>StyleSheet free</source><translation>Eigene Farbe</translation></message>
    <message><source>StyleSheet 1</source><translation>StyleSheet 1</translation></message>
    <message><source>StyleSheet 2</source><translation>StyleSheet 2</translation></message>
    <message><source>StyleSheet 3</source><translation>StyleSheet 3</translation></message>
    <message><source>StyleSheet 4</source><translation>StyleSheet 4</translation></message>
    <message><source>StyleSheet 5</source><translation>StyleSheet 5</translation></message>
    <message><source>StyleSheet 6</source><translation>StyleSheet 6</translation></message>
    <message><source>StyleSheet 7</source><translation>StyleSheet 7</translation></message>
    <message><source>Extras</source><translation>Extras</translation></message>
    <message><source>Statistik</source><translation>Statistik</translation></message>
</context>
</TS>
