<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>IExposure</name>
    <message><source>Die neu geladene Bilddatei hat nicht die passene Auflösung</source><translation>Die neu geladene Bilddatei hat nicht die passende Auflösung</translation></message>
</context>
<context>
    <name>CExposureSeries</name>
    <message><source>Die geladene Bilddatei hat nicht die passene Auflösung.</source><translation>Die geladene Bilddatei hat nicht die passende Auflösung.</translation></message>
    <message><source>Projekt could not be loaded</source><translation>Das Projekt konnte nicht geladen werden</translation></message>
</context>
</TS>
