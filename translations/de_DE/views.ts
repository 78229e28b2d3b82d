<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>HDRExposureDockWidget</name>
    <message>
        <source>HDRExposureDockWidget lumetra</source>
        <translation>&lt;h3&gt;Bildserie&lt;/h3&gt;&lt;p&gt;Die Fotos der Bildserie, jedes mit seinem Bild und seinen Gewichten: Was darin hell ist, kommt aus diesem Foto. Ein Klick zeigt das Bild groß und weitere Regler; ein zweiter führt zum Ergebnis zurück. Der Haken schaltet ein Foto ab.&lt;/p&gt;&lt;p&gt;Wo das Ergebnis das falsche Foto zeigt, hilft Malen: Das Farbfeld markiert bis zu drei Fotos in Rot, Grün und Blau.&lt;/p&gt;&lt;p&gt;Ist das Bild überall scharf, wählen Sie eine Voreinstellung.&lt;/p&gt;</translation>
    </message>
    <message numerus="yes">
        <source>Bildsequenz mit %n Bild(ern)</source>
        <translation>
            <numerusform>Bildserie mit %n Foto</numerusform>
            <numerusform>Bildserie mit %n Fotos</numerusform>
        </translation>
    </message>
    <message>
        <source>Bildsequenz</source>
        <translation>Bildserie</translation>
    </message>
</context>
<context>
    <name>HDRExposureGroupBox</name>
    <message>
        <source>tooltip Belichtungsreihenbild an/aus</source>
        <translation>Schaltet das Foto ein oder aus. Ausgeschaltet zählt es nicht im Ergebnis.</translation>
    </message>
    <message>
        <source>tooltip Belichtungsreihenbild Lumetra</source>
        <translation>Das Foto groß zeigen</translation>
    </message>
    <message>
        <source>tooltip Gewichtungsbild Lumetra</source>
        <translation>Zeigt, wo dieses Foto im Ergebnis zählt. Je heller, desto mehr.</translation>
    </message>
    <message>
        <source>tooltip Gewichtungsfarbe Lumetra</source>
        <translation>Das Foto zum Malen von Gewichten markieren</translation>
    </message>
    <message>
        <source>Tooltip Bild nach oben</source>
        <translation>Foto nach oben</translation>
    </message>
    <message>
        <source>Tooltip Bild nach unten</source>
        <translation>Foto nach unten</translation>
    </message>
    <message>
        <source>tooltip Synthetisch checkbox</source>
        <translation>Fügt ein Bild hinzu, das aus dem Master mit anderer Belichtung entsteht. Für Motive mit hellen und dunklen Stellen.</translation>
    </message>
    <message>
        <source>Bild entfernen</source>
        <translation>Foto aus der Bildserie entfernen</translation>
    </message>
    <message>
        <source>tooltip Global weight lumetra slider</source>
        <translation>Wie viel das ganze Foto zählt. Mehr, wenn es das Motiv am besten zeigt.</translation>
    </message>
    <message>
        <source>tooltip EV Lumetra slider</source>
        <translation>Macht das Foto dunkler oder heller. Gleicht es an die anderen an.</translation>
    </message>
    <message>
        <source>Master</source>
        <translation>Master</translation>
    </message>
    <message>
        <source>Bildebene hinzufügen</source>
        <translation>Bildebene hinzufügen</translation>
    </message>
    <message>
        <source>Globales Gewicht</source>
        <translation>Globales Gewicht</translation>
    </message>
    <message>
        <source>schwach</source>
        <translation>schwach</translation>
    </message>
    <message>
        <source>stark</source>
        <translation>stark</translation>
    </message>
    <message>
        <source>Belichtungswert</source>
        <translation>Belichtungswert</translation>
    </message>
    <message>
        <source>dunkel</source>
        <translation>dunkel</translation>
    </message>
    <message>
        <source>hell</source>
        <translation>hell</translation>
    </message>
</context>
<context>
    <name>HDRImagePreview</name>
    <message>
        <source>Vorschaumodus an/aus</source>
        <translation>Rechnet mit einer kleinen Vorschau, das geht schneller. Für die letzte Prüfung ausschalten.</translation>
    </message>
    <message>
        <source>Tooltip DisplayQuality</source>
        <translation>Bild beim Zoomen glätten</translation>
    </message>
    <message>
        <source>Tooltip Depthmap anzeigen</source>
        <translation>Tiefenkarte anzeigen</translation>
    </message>
    <message>
        <source>passende Größe</source>
        <translation>An das Fenster anpassen</translation>
    </message>
    <message>
        <source>Zusatzfunktionen ein-/ausblenden</source>
        <translation>Knöpfe zum Spiegeln und Drehen ein- und ausblenden</translation>
    </message>
    <message>
        <source>horizontal spiegeln</source>
        <translation>Alle Fotos horizontal spiegeln</translation>
    </message>
    <message>
        <source>vertikal spiegeln</source>
        <translation>Alle Fotos vertikal spiegeln</translation>
    </message>
    <message>
        <source>90 Grad nach links drehen</source>
        <translation>Alle Fotos um 90 Grad nach links drehen</translation>
    </message>
    <message>
        <source>90 Grad nach rechts drehen</source>
        <translation>Alle Fotos um 90 Grad nach rechts drehen</translation>
    </message>
    <message>
        <source>Tooltip Brushtype</source>
        <translation>Form des Pinsels</translation>
    </message>
    <message>
        <source>tooltip m_pBrushOpacitySlider</source>
        <translation>Wie stark jeder Strich wirkt</translation>
    </message>
    <message>
        <source>Brushsize</source>
        <translation>Pinselgröße</translation>
    </message>
    <message>
        <source>tooltip m_pBrushSlider</source>
        <translation>Größe des Pinsels, bezogen auf das Foto</translation>
    </message>
    <message>
        <source>m_pWeightZeroButton</source>
        <translation>Nur das Bild zeigen</translation>
    </message>
    <message>
        <source>Weight blending</source>
        <translation>Gewichte einblenden</translation>
    </message>
    <message>
        <source>zero</source>
        <translation>Bild</translation>
    </message>
    <message>
        <source>full</source>
        <translation>Gewichte</translation>
    </message>
    <message>
        <source>m_pWeightSlider</source>
        <translation>Zeigt über dem Bild in Rot, Grün und Blau, wo die markierten Fotos zählen. Zur Kontrolle beim Malen.</translation>
    </message>
    <message>
        <source>m_pWeightFullButton</source>
        <translation>Nur die Gewichte zeigen</translation>
    </message>
    <message>
        <source>Abkürzung Megapixel</source>
        <translation>MP</translation>
    </message>
    <message>
        <source>Originalgröße</source>
        <translation>Originalgröße</translation>
    </message>
    <message>
        <source>Zoomfaktor</source>
        <translation>Zoomfaktor</translation>
    </message>
    <message>
        <source>kleiner</source>
        <translation>kleiner</translation>
    </message>
    <message>
        <source>größer</source>
        <translation>größer</translation>
    </message>
    <message>
        <source>Kreis</source>
        <translation>Kreis</translation>
    </message>
    <message>
        <source>Quadrat</source>
        <translation>Quadrat</translation>
    </message>
    <message>
        <source>Raute</source>
        <translation>Raute</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>Rechteck</translation>
    </message>
    <message>
        <source>Stab</source>
        <translation>Stab</translation>
    </message>
    <message>
        <source>Dreieck</source>
        <translation>Dreieck</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Deckkraft</translation>
    </message>
    <message>
        <source>Pinsel kleiner</source>
        <translation>Pinsel kleiner</translation>
    </message>
    <message>
        <source>Pinsel größer</source>
        <translation>Pinsel größer</translation>
    </message>
    <message>
        <source>Pixel</source>
        <translation>Pixel</translation>
    </message>
    <message>
        <source>ISO</source>
        <translation>ISO</translation>
    </message>
    <message>
        <source>Position</source>
        <translation>Position</translation>
    </message>
</context>
<context>
    <name>PreviewLabel</name>
    <message>
        <source>Leertaste zum stoppen</source>
        <translation>Escape-Taste zum Anhalten</translation>
    </message>
    <message>
        <source>Vorschaubilder werden erzeugt</source>
        <translation>Vorschaubilder werden erzeugt</translation>
    </message>
    <message>
        <source>Bitte einen Moment Geduld</source>
        <translation>Bitte einen Moment Geduld</translation>
    </message>
</context>
</TS>
