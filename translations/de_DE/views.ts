<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>HDRImagePreview</name>
    <message><source>Vorschaumodus an/aus</source><translation>Vorschaumodus: in kleiner Größe rechnen, das geht schneller</translation></message>
    <message><source>Tooltip DisplayQuality</source><translation>Bild beim Zoomen glätten</translation></message>
    <message><source>Tooltip Depthmap anzeigen</source><translation>Tiefenkarte anzeigen</translation></message>
    <message><source>passende Größe</source><translation>An das Fenster anpassen</translation></message>
    <message><source>Zusatzfunktionen ein-/ausblenden</source><translation>Knöpfe zum Spiegeln und Drehen ein- und ausblenden</translation></message>
    <message><source>horizontal spiegeln</source><translation>Alle Fotos horizontal spiegeln</translation></message>
    <message><source>vertikal spiegeln</source><translation>Alle Fotos vertikal spiegeln</translation></message>
    <message><source>90 Grad nach links drehen</source><translation>Alle Fotos um 90 Grad nach links drehen</translation></message>
    <message><source>90 Grad nach rechts drehen</source><translation>Alle Fotos um 90 Grad nach rechts drehen</translation></message>
    <message><source>Tooltip Brushtype</source><translation>Form des Pinsels</translation></message>
    <message><source>tooltip m_pBrushOpacitySlider</source><translation>Wie stark jeder Strich wirkt</translation></message>
    <message><source>Brushsize</source><translation>Pinselgröße</translation></message>
    <message><source>tooltip m_pBrushSlider</source><translation>Größe des Pinsels, bezogen auf das Foto</translation></message>
    <message><source>m_pWeightZeroButton</source><translation>Nur das Bild zeigen</translation></message>
    <message><source>Weight blending</source><translation>Gewichte einblenden</translation></message>
    <message><source>zero</source><translation>Bild</translation></message>
    <message><source>full</source><translation>Gewichte</translation></message>
    <message><source>m_pWeightSlider</source><translation>Zeigt über dem Bild in Rot, Grün und Blau, wo die markierten Fotos zählen</translation></message>
    <message><source>m_pWeightFullButton</source><translation>Nur die Gewichte zeigen</translation></message>
    <message><source>Abkürzung Megapixel</source><translation>MP</translation></message>
</context>
<context>
    <name>PreviewLabel</name>
    <message><source>Leertaste zum stoppen</source><translation>Escape-Taste zum Anhalten</translation></message>
</context>
<context>
    <name>HDRExposureDockWidget</name>
    <message><source>HDRExposureDockWidget lumetra</source><translation>Die Fotos der Serie, jedes mit seinem Bild und seinen Gewichten: Was darin hell ist, kommt aus diesem Foto. Ein Klick zeigt das Bild groß und weitere Regler; ein zweiter führt zum Ergebnis zurück. Der Haken schaltet ein Foto ab.&lt;br/&gt;&lt;br/&gt;Wo das Ergebnis das falsche Foto zeigt, hilft Malen: Das Farbfeld markiert bis zu drei Fotos in Rot, Grün und Blau.</translation></message>
    <message numerus="yes"><source>Bildsequenz mit %n Bild(ern)</source><translation><numerusform>Bildsequenz mit %n Bild</numerusform><numerusform>Bildsequenz mit %n Bildern</numerusform></translation></message>
</context>
<context>
    <name>HDRExposureGroupBox</name>
    <message><source>tooltip Belichtungsreihenbild an/aus</source><translation>Foto der Serie: der Haken schaltet es ab</translation></message>
    <message><source>tooltip Belichtungsreihenbild Lumetra</source><translation>Das Foto groß zeigen</translation></message>
    <message><source>tooltip Gewichtungsbild Lumetra</source><translation>Zeigen, wo dieses Foto im Ergebnis zählt: je heller, desto mehr</translation></message>
    <message><source>tooltip Gewichtungsfarbe Lumetra</source><translation>Das Foto zum Malen von Gewichten markieren</translation></message>
    <message><source>Tooltip Bild nach oben</source><translation>Foto nach oben</translation></message>
    <message><source>Tooltip Bild nach unten</source><translation>Foto nach unten</translation></message>
    <message><source>tooltip Synthetisch checkbox</source><translation>Fügt ein Bild hinzu, das aus dem Master mit anderer Belichtung entsteht</translation></message>
    <message><source>Bild entfernen</source><translation>Foto aus der Serie entfernen</translation></message>
    <message><source>tooltip Global weight lumetra slider</source><translation>Wie viel das ganze Foto zählt</translation></message>
    <message><source>tooltip EV Lumetra slider</source><translation>Das Foto dunkler oder heller machen</translation></message>
</context>
</TS>
