<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>Program</name>
    <message><source>VERSION_NAME LUMETRA</source><translation>Lumetra</translation></message>
    <message><source>LUMETRA VERSION_PRO</source><translation>Pro</translation></message>
</context>
<context>
    <name>HDRStatisticWindow</name>
    <message><source>Statistic Exit</source><translation>Schließen</translation></message>
    <message><source>Statistic Window Title</source><translation>Statistik</translation></message>
    <message><source>tooltip StatistikWindow verlassen</source><translation>Schließt die Statistik</translation></message>
</context>
<context>
    <name>HDRInfoDialog</name>
    <message><source>Informationen</source><translation>Informationen</translation></message>
</context>
</TS>
