<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>CRawModule</name>
    <message>
        <source>Unbearbeitet</source>
        <translation>Unbearbeitet</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Reset To Defaults</source>
        <translation>Stellt alle Regler so, dass sie die Fotos nicht verändern.</translation>
    </message>
    <message>
        <source>Anwenden</source>
        <translation>Anwenden</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Anwenden</source>
        <translation>Entwickelt alle geladenen Fotos und stackt sie neu. Ihre Dateien bleiben unverändert. Eine zweite Entwicklung wirkt zusätzlich zur ersten; zurück führt nur ein vorher gesetzter Undo-Punkt. Gemalte Gewichte und die Korrekturen von Staub folgen einer Korrektur der Verzeichnung nicht.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Schließen</source>
        <translation>Lässt die Fotos, wie sie sind.</translation>
    </message>
    <message>
        <source>Raw Adjust Window</source>
        <translation>RAW-Entwicklung</translation>
    </message>
    <message>
        <source>Für die Vorschau reicht der Arbeitsspeicher nicht. Das Foto wird unbearbeitet gezeigt.</source>
        <translation>Für die Vorschau reicht der Arbeitsspeicher nicht. Das Foto wird unbearbeitet gezeigt.</translation>
    </message>
</context>
<context>
    <name>CRawModuleControls</name>
    <message>
        <source>Automatisch einpassen</source>
        <translation>Automatisch einpassen</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window DistortionAutofit</source>
        <translation>Vergrößert das entzerrte Bild so weit, dass keine leere Ecke bleibt</translation>
    </message>
    <message>
        <source>360-Grad Panorama-Modus</source>
        <translation>360-Grad-Panorama</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window PanoramaMode</source>
        <translation>Behandelt den linken und den rechten Rand als Nachbarn, damit in einem Rundum-Panorama keine Naht entsteht</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe Zurücksetzen</source>
        <translation>Nimmt die Änderung dieser Farbe zurück</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe Pipette</source>
        <translation>Klicken Sie danach im Bild auf etwas Weißes oder Graues, um den Farbstich zu entfernen. Ein Klick auf ein anderes Element bricht ab.</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Farbe</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe</source>
        <translation>Rot, Grün und Blau der Farbe, die im Bild neutral werden soll</translation>
    </message>
</context>
<context>
    <name>CRawModuleExposure</name>
    <message>
        <source>Masterbild</source>
        <translation>Referenzfoto</translation>
    </message>
</context>
<context>
    <name>CRawModuleOptions</name>
    <message>
        <source>tooltip Raw Adjust Window Smooth Transform</source>
        <translation>Glättet die Pixel der Anzeige. Die Fotos ändert das nicht.</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Zoom</source>
        <translation>Vergrößert die Anzeige. Ziehen verschiebt das Bild; die rechte Maustaste zeigt es unbearbeitet.</translation>
    </message>
</context>
<context>
    <name>CRawModuleProfileControls</name>
    <message>
        <source>tooltip Raw Adjust Window Reset To Profile</source>
        <translation>Setzt alle Regler auf die Werte des gewählten Profils zurück</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Save Profile</source>
        <translation>Speichert die jetzigen Werte im gewählten Profil</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Set Auto Profile</source>
        <translation>Wählt das Profil der Kamera, mit der diese Fotos aufgenommen wurden</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window List Of Profiles</source>
        <translation>Entwickelt mit den Werten, die für eine Kamera gespeichert sind</translation>
    </message>
    <message>
        <source>Profile (%1):</source>
        <translation>Profile (%1):</translation>
    </message>
    <message>
        <source>Profil speichern</source>
        <translation>Profil speichern</translation>
    </message>
    <message>
        <source>Das Profil konnte nicht gespeichert werden:
%1</source>
        <translation>Das Profil konnte nicht gespeichert werden:
%1</translation>
    </message>
    <message>
        <source>Soll das Profil gespeichert werden?</source>
        <translation>Soll das Profil gespeichert werden?</translation>
    </message>
    <message>
        <source>Unbekannte Kamera</source>
        <translation>Unbekannte Kamera</translation>
    </message>
    <message>
        <source>Schon entwickelt</source>
        <translation>Schon entwickelt</translation>
    </message>
</context>
<context>
    <name>CRawModuleSelector</name>
    <message>
        <source>tooltip Raw Adjust Window Category Selector All</source>
        <translation>Alle Gruppen zeigen</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Category Selector %1</source>
        <translation>Nur die Gruppe „%1“ zeigen</translation>
    </message>
</context>
<context>
    <name>CRawModuleTopControls</name>
    <message>
        <source>tooltip Raw Adjust Window Grid</source>
        <translation>Legt ein Gitter über die Anzeige, an dem sich Linien ausrichten lassen</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Größe</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Grid Size</source>
        <translation>Abstand der Gitterlinien</translation>
    </message>
</context>
<context>
    <name>HDRRAWDevelopmentWindow</name>
    <message>
        <source>RAW-Entwicklung lumetra</source>
        <translation>Fotos vorbereiten</translation>
    </message>
    <message>
        <source>Farbraum</source>
        <translation>Farbraum</translation>
    </message>
    <message>
        <source>RAW Farbraum Groupbox</source>
        <translation>Rechnet die Fotos beim Laden von sRGB in einen anderen Farbraum um. Lassen Sie das ausgeschaltet, wenn Sie diesen Farbraum nicht brauchen.</translation>
    </message>
    <message>
        <source>RAW Farbraum</source>
        <translation>Der Farbraum, in den die Fotos umgerechnet werden</translation>
    </message>
    <message>
        <source>Colorspace sRGB</source>
        <translation>sRGB (keine Umrechnung)</translation>
    </message>
    <message>
        <source>Colorspace Adobe RGB</source>
        <translation>Adobe RGB</translation>
    </message>
    <message>
        <source>Colorspace ProPhoto RGB</source>
        <translation>ProPhoto RGB</translation>
    </message>
    <message>
        <source>Colorspace Apple RGB</source>
        <translation>Apple RGB</translation>
    </message>
    <message>
        <source>Colorspace Best RGB</source>
        <translation>Best RGB</translation>
    </message>
    <message>
        <source>Colorspace Wide Gamut RGB</source>
        <translation>Wide Gamut RGB</translation>
    </message>
    <message>
        <source>Colorspace Colormatch RGB</source>
        <translation>ColorMatch RGB</translation>
    </message>
    <message>
        <source>Colorspace NTSC RGB</source>
        <translation>NTSC RGB</translation>
    </message>
    <message>
        <source>Colorspace PAL/SECAM RGB</source>
        <translation>PAL/SECAM RGB</translation>
    </message>
    <message>
        <source>Colorspace Beta RGB</source>
        <translation>Beta RGB</translation>
    </message>
    <message>
        <source>Colorspace Bruce RGB</source>
        <translation>Bruce RGB</translation>
    </message>
    <message>
        <source>Colorspace CIE RGB</source>
        <translation>CIE RGB</translation>
    </message>
    <message>
        <source>Colorspace Don RGB 4</source>
        <translation>Don RGB 4</translation>
    </message>
    <message>
        <source>Colorspace ECI RGB</source>
        <translation>ECI RGB</translation>
    </message>
    <message>
        <source>Colorspace Ekta Space PS5</source>
        <translation>Ekta Space PS5</translation>
    </message>
    <message>
        <source>Colorspace SMPTE-C RGB</source>
        <translation>SMPTE-C RGB</translation>
    </message>
    <message>
        <source>Weißabgleich</source>
        <translation>Weißabgleich</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Groupbox</source>
        <translation>Nimmt den Fotos einen Farbstich. Einschalten, wenn weiße Flächen gelb oder blau wirken.</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Listbox</source>
        <translation>Das Licht, in dem fotografiert wurde. Automatisch misst es in jedem Foto.</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Temperatur Slider</source>
        <translation>Die Farbtemperatur des Lichts in Kelvin. Niedrig für warmes, hoch für kaltes Licht.</translation>
    </message>
    <message>
        <source>Farbtemperatur</source>
        <translation>Farbtemperatur</translation>
    </message>
    <message>
        <source>automatisch</source>
        <translation>Automatisch</translation>
    </message>
    <message>
        <source>Kerzenschein</source>
        <translation>Kerzenschein</translation>
    </message>
    <message>
        <source>Glühbirne 60 Watt</source>
        <translation>Glühbirne 60 Watt</translation>
    </message>
    <message>
        <source>Glühbirne 100 Watt</source>
        <translation>Glühbirne 100 Watt</translation>
    </message>
    <message>
        <source>Glühbirne 200 Watt</source>
        <translation>Glühbirne 200 Watt</translation>
    </message>
    <message>
        <source>Halogenlampe</source>
        <translation>Halogenlampe</translation>
    </message>
    <message>
        <source>Leuchtstofflampe</source>
        <translation>Leuchtstofflampe</translation>
    </message>
    <message>
        <source>Morgen-/Abendsonne</source>
        <translation>Morgen-/Abendsonne</translation>
    </message>
    <message>
        <source>Vor-/Nachmittagssonne</source>
        <translation>Vor-/Nachmittagssonne</translation>
    </message>
    <message>
        <source>Mittagssonne</source>
        <translation>Mittagssonne</translation>
    </message>
    <message>
        <source>bedeckter Himmel</source>
        <translation>Bedeckter Himmel</translation>
    </message>
    <message>
        <source>Nebel</source>
        <translation>Nebel</translation>
    </message>
    <message>
        <source>Blauer Himmel (Schatten)</source>
        <translation>Blauer Himmel (Schatten)</translation>
    </message>
    <message>
        <source>nördliches Himmelslicht</source>
        <translation>Nördliches Himmelslicht</translation>
    </message>
    <message>
        <source>Exif Orientierung in RAW-Dateien</source>
        <translation>Ausrichtung der Kamera</translation>
    </message>
    <message>
        <source>RAW Exif Orientation Groupbox</source>
        <translation>Hochkant aufgenommene Fotos liegen auf der Seite, wenn das Programm die Haltung der Kamera nicht beachtet</translation>
    </message>
    <message>
        <source>automatische Drehung</source>
        <translation>Fotos automatisch drehen</translation>
    </message>
    <message>
        <source>RAW Exif Orientation Automatic Rotate</source>
        <translation>Richtet hochkant aufgenommene Fotos aus TIFF-Dateien beim Laden auf. JPEG- und RAW-Dateien stehen immer richtig.</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Entrauschen</translation>
    </message>
    <message>
        <source>RAW DeNoise Groupbox</source>
        <translation>Glättet Bildrauschen vor dem Stacking. Sinnvoll ab etwa ISO 800; das Laden dauert länger.</translation>
    </message>
    <message>
        <source>Qualität normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>Qualität hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>Qualität ultra</source>
        <translation>ultra</translation>
    </message>
    <message>
        <source>Qualität schnell</source>
        <translation>schnell</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality normal</source>
        <translation>Schnell, für schwaches Rauschen</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality hoch</source>
        <translation>Bewahrt feine Strukturen besser und braucht etwas länger</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality ultra</source>
        <translation>Für starkes Rauschen in feinen Strukturen. Das Laden dauert deutlich länger.</translation>
    </message>
    <message>
        <source>Schärfe</source>
        <translation>Schärfe</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>scharf</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>weich</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>RAW DeNoise Slider Schärfe</source>
        <translation>Wie stark geglättet wird. Weiter rechts verschwindet mehr Rauschen, aber auch feine Struktur.</translation>
    </message>
    <message>
        <source>Hotpixel korrigieren</source>
        <translation>Hotpixel korrigieren</translation>
    </message>
    <message>
        <source>RAW DeNoise HotPixel</source>
        <translation>Entfernt einzelne leuchtende Pixel, wie sie bei langer Belichtung entstehen</translation>
    </message>
    <message>
        <source>Optimierung der Belichtung</source>
        <translation>Belichtung</translation>
    </message>
    <message>
        <source>RAW Optimize Groupbox</source>
        <translation>Gleicht Helligkeitsunterschiede zwischen den Fotos einer Bildserie aus. Nur ausschalten, wenn die Unterschiede gewollt sind.</translation>
    </message>
    <message>
        <source>dunkle Bereiche farblich optimieren</source>
        <translation>Farben in dunklen Bereichen</translation>
    </message>
    <message>
        <source>RAW Optimize Darkgrey</source>
        <translation>Nimmt dunklen Bildteilen Farbflecken. Einschalten, wenn Schatten bunt erscheinen.</translation>
    </message>
    <message>
        <source>Details in Lichtern extrahieren</source>
        <translation>Details in Lichtern</translation>
    </message>
    <message>
        <source>RAW Optimize Lights</source>
        <translation>Holt Zeichnung in sehr helle Bildteile zurück, zum Beispiel in Wolken</translation>
    </message>
    <message>
        <source>Ausrichtung</source>
        <translation>Ausrichten</translation>
    </message>
    <message>
        <source>RAW Alignment Groupbox</source>
        <translation>Legt die Fotos genau übereinander. Nur ausschalten, wenn sie schon genau passen: Das spart Ladezeit.</translation>
    </message>
    <message>
        <source>Tooltip Align Quality low</source>
        <translation>Für Bildserien vom Stativ</translation>
    </message>
    <message>
        <source>Tooltip Align Quality normal</source>
        <translation>Für die meisten Bildserien</translation>
    </message>
    <message>
        <source>Tooltip Align Quality high</source>
        <translation>Für Bildserien aus der Hand. Das Laden dauert länger.</translation>
    </message>
    <message>
        <source>Tooltip Align Quality Ultra</source>
        <translation>Für schwierige Bildserien mit großen Verschiebungen. Das Laden dauert deutlich länger.</translation>
    </message>
    <message>
        <source>automatischer Zuschnitt</source>
        <translation>Automatischer Zuschnitt</translation>
    </message>
    <message>
        <source>RAW automatischer Zuschnitt</source>
        <translation>Schneidet den Rand ab, den nach dem Ausrichten nicht alle Fotos zeigen</translation>
    </message>
    <message>
        <source>Interpolation:</source>
        <translation>Interpolation:</translation>
    </message>
    <message>
        <source>RAW tooltip Ausrichtungsartefakte reduzieren</source>
        <translation>Wie Pixel beim Verschieben berechnet werden. S-Kurve kubisch bleibt am schärfsten, linear ist am glattesten.</translation>
    </message>
    <message>
        <source>Interpolation keine</source>
        <translation>keine</translation>
    </message>
    <message>
        <source>Interpolation linear</source>
        <translation>linear</translation>
    </message>
    <message>
        <source>Interpolation quadratisch</source>
        <translation>quadratisch</translation>
    </message>
    <message>
        <source>Interpolation kubisch</source>
        <translation>kubisch</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve</source>
        <translation>S-Kurve</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve quadratisch</source>
        <translation>S-Kurve quadratisch</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve kubisch</source>
        <translation>S-Kurve kubisch</translation>
    </message>
    <message>
        <source>Verschiebung korrigieren</source>
        <translation>Verschiebung korrigieren</translation>
    </message>
    <message>
        <source>RAW Align Verschiebung</source>
        <translation>Gleicht aus, dass sich die Kamera zwischen den Fotos bewegt hat</translation>
    </message>
    <message>
        <source>Kamerarotation korrigieren</source>
        <translation>Drehung korrigieren</translation>
    </message>
    <message>
        <source>Kamerazoom korrigieren</source>
        <translation>Größe korrigieren</translation>
    </message>
    <message>
        <source>RAW Align Rotate</source>
        <translation>Drehung: die Kamera wurde zwischen den Fotos verkantet, etwa bei Serien aus der Hand. Größe: der Bildausschnitt ändert sich mit der Schärfe, wie bei fast jedem Objektiv.</translation>
    </message>
    <message>
        <source>RAW auf Standardwerte zurücksetzen</source>
        <translation>Setzt alle Einstellungen dieses Fensters auf ihre Standardwerte zurück</translation>
    </message>
    <message>
        <source>Fenster immer anzeigen</source>
        <translation>Fenster immer anzeigen</translation>
    </message>
    <message>
        <source>Tooltip Fenster immer anzeigen</source>
        <translation>Zeigt dieses Fenster vor jedem Laden. Ausgeschaltet gelten die zuletzt gewählten Einstellungen.</translation>
    </message>
    <message>
        <source>RAW Bestätigen</source>
        <translation>Weiter mit diesen Einstellungen</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow lumetra Topic</source>
        <translation>&lt;h3&gt;Fotos vorbereiten&lt;/h3&gt;</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow lumetra</source>
        <translation>&lt;p&gt;So bereitet das Programm Ihre Fotos vor, bevor es sie zu einem Bild zusammensetzt. Für eine Bildserie vom Stativ passen die Standardwerte: einfach weiter.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Ausrichten&lt;/b&gt; ist das Wichtigste. Wurde aus der Hand fotografiert, schalten Sie auch die Drehung ein und wählen eine höhere Qualität.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Entrauschen&lt;/b&gt; lohnt sich bei hohen ISO-Werten: Rauschen sieht sonst wie Schärfe aus und stört das Stacking.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Weißabgleich&lt;/b&gt; gilt für alle Fotos der Bildserie.&lt;/p&gt;&lt;p&gt;Wenn das Bild fertig ist, wählen Sie eine Voreinstellung und verfeinern es.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow Exif-Orientation</source>
        <translation>&lt;p&gt;&lt;b&gt;Ausrichtung der Kamera:&lt;/b&gt; Liegen Fotos aus TIFF-Dateien auf der Seite, schalten Sie die automatische Drehung ein.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Diese Einstellungen gelten für die Fotos, die Sie als Nächstes laden. Die geöffnete Bildserie bleibt, wie sie ist.</source>
        <translation>Diese Einstellungen gelten für die Fotos, die Sie als Nächstes laden. Die geöffnete Bildserie bleibt, wie sie ist.</translation>
    </message>
</context>
</TS>
