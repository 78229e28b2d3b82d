<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>HDRPositionPicker</name>
    <message><source>Pipette</source><translation>Pipette: take a colour from the picture</translation></message>
    <message><source>tooltip Position Picker Position Pick Button</source><translation>Choose the position in the picture</translation></message>
    <message><source>eSplGradation custom</source><translation>Your own</translation></message>
    <message><source>eSplGradation linear</source><translation>Linear</translation></message>
    <message><source>eSplGradation over exposed</source><translation>Overexposed</translation></message>
    <message><source>eSplGradation under exposed</source><translation>Underexposed</translation></message>
    <message><source>eSplGradation compress</source><translation>Compress</translation></message>
    <message><source>eSplGradation expand</source><translation>Expand</translation></message>
    <message><source>eSplGradation compress intense</source><translation>Compress more</translation></message>
    <message><source>eSplGradation overexpand</source><translation>Overexpand</translation></message>
    <message><source>eSplGradation bright light</source><translation>Bright light</translation></message>
    <message><source>eSplGradation deep shadow</source><translation>Deep shadow</translation></message>
    <message><source>eSplGradation Artwork</source><translation>Artwork</translation></message>
    <message><source>eSplGradation inverted</source><translation>Inverted</translation></message>
    <message><source>eSplEffect custom</source><translation>Your own</translation></message>
    <message><source>eSplEffect flat</source><translation>Everywhere</translation></message>
    <message><source>eSplEffect lights</source><translation>Highlights</translation></message>
    <message><source>eSplEffect midtones</source><translation>Mid-tones</translation></message>
    <message><source>eSplEffect shadows</source><translation>Shadows</translation></message>
    <message><source>eSplEffect extremes</source><translation>Extremes</translation></message>
    <message><source>eSplEffect constant low</source><translation>Gentle rise</translation></message>
    <message><source>eSplEffect cut extremes</source><translation>Gentle fall</translation></message>
    <message><source>eSplEffect protect light</source><translation>Protect highlights</translation></message>
    <message><source>eSplEffect protect shadow</source><translation>Protect shadows</translation></message>
    <message><source>eSplEffect protect light&amp;shadow</source><translation>Protect both</translation></message>
    <message><source>eSplEffect centered</source><translation>Centred</translation></message>
</context>
</TS>
