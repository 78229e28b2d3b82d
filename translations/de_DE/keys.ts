<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Die geladene Bilddatei hat eine zu geringe Auflösung.</source>
        <translation>Das Foto ist zu klein.</translation>
    </message>
    <message>
        <source>Die geladene Bilddatei hat nicht die passene Auflösung.</source>
        <translation>Das Foto ist nicht so groß wie die anderen.</translation>
    </message>
    <message>
        <source>Berechne Zoom-Bildausrichtung</source>
        <translation>Gleiche die Größe an</translation>
    </message>
    <message>
        <source>Berechne Verschiebungs-Bildausrichtung</source>
        <translation>Gleiche die Verschiebung an</translation>
    </message>
    <message>
        <source>Berechne Rotate-Bildausrichtung</source>
        <translation>Gleiche die Drehung an</translation>
    </message>
    <message>
        <source>Berechne Detail-Bildausrichtung</source>
        <translation>Gleiche Details an</translation>
    </message>
    <message>
        <source>Berechne Mikrodetail-Bildausrichtung</source>
        <translation>Gleiche feinste Details an</translation>
    </message>
    <message>
        <source>wurde erfolgreich ausgerichtet</source>
        <translation>wurde ausgerichtet</translation>
    </message>
    <message>
        <source>erreichte keine Verbesserung</source>
        <translation>lag schon richtig</translation>
    </message>
    <message>
        <source>benötigt keine Ausrichtung</source>
        <translation>braucht keine Ausrichtung</translation>
    </message>
    <message>
        <source>enthält zu wenig Information</source>
        <translation>zeigt zu wenig, um es auszurichten</translation>
    </message>
    <message>
        <source>enthält einen Leerzeiger</source>
        <translation>enthält kein Bild</translation>
    </message>
    <message>
        <source>nicht genug freier Speicher verfügbar</source>
        <translation>der Arbeitsspeicher reicht nicht</translation>
    </message>
    <message>
        <source>Berechne HDR-Bild</source>
        <translation>Berechne das Bild</translation>
    </message>
    <message>
        <source>Erzeuge Gewichtungsmaps</source>
        <translation>Bestimme die Gewichte</translation>
    </message>
    <message>
        <source>Normalisiere Gewichtungsmaps</source>
        <translation>Vergleiche die Gewichte</translation>
    </message>
    <message>
        <source>Glätte Gewichtungsmaps</source>
        <translation>Glätte die Gewichte</translation>
    </message>
    <message>
        <source>Fusioniere Belichtungsreihe</source>
        <translation>Setze das Bild zusammen</translation>
    </message>
    <message>
        <source>Entrausche HDR-Bild</source>
        <translation>Entrausche das Bild</translation>
    </message>
    <message>
        <source>Automatischer Schwarz/Weißpunkt</source>
        <translation>Automatischer Schwarz-/Weißpunkt</translation>
    </message>
    <message>
        <source>Erstelle Tiefenkarte</source>
        <translation>Berechne die Tiefenkarte</translation>
    </message>
    <message>
        <source>Erstelle Richtungsvektoren</source>
        <translation>Bestimme die Neigung der Tiefenkarte</translation>
    </message>
</context>
<context>
    <name>CRawModuleControls</name>
    <message>
        <source>Weißabgleich</source>
        <translation>Weißabgleich</translation>
    </message>
    <message>
        <source>Entrauschen / Schärfen</source>
        <translation>Entrauschen / Schärfen</translation>
    </message>
    <message>
        <source>Farbbalance</source>
        <translation>Farbbalance</translation>
    </message>
    <message>
        <source>Belichtung</source>
        <translation>Belichtung</translation>
    </message>
    <message>
        <source>Detail</source>
        <translation>Detail</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Farbe</translation>
    </message>
    <message>
        <source>Palette</source>
        <translation>Palette</translation>
    </message>
    <message>
        <source>Verzeichnung</source>
        <translation>Verzeichnung</translation>
    </message>
    <message>
        <source>Allgemein</source>
        <translation>Allgemein</translation>
    </message>
    <message>
        <source>Temperatur</source>
        <translation>Temperatur</translation>
    </message>
    <message>
        <source>kalt</source>
        <translation>kalt</translation>
    </message>
    <message>
        <source>warm</source>
        <translation>warm</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Temperatur</source>
        <translation>Färbt das Bild kühler oder wärmer. Bei 5700 K bleibt es, wie es ist.</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualität</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>hoch </source>
        <translation>hoch </translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Qualität</source>
        <translation>Wie gründlich entrauscht und geschärft wird. Höhere Werte brauchen deutlich mehr Zeit.</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Entrauschen</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>niedrig</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Entrauschen</source>
        <translation>Mindert das Helligkeitsrauschen und schont dabei Kanten</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Glätten</translation>
    </message>
    <message>
        <source>rau</source>
        <translation>rau</translation>
    </message>
    <message>
        <source>glatt</source>
        <translation>glatt</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Glätten</source>
        <translation>Glättet feine Strukturen wie Korn oder Haut</translation>
    </message>
    <message>
        <source>Hotpixel</source>
        <translation>Hotpixel</translation>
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
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Hotpixel</source>
        <translation>Entfernt einzelne falsche Pixel des Sensors. Hohe Werte machen das Bild weicher.</translation>
    </message>
    <message>
        <source>Schärfen</source>
        <translation>Schärfen</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Schärfen</source>
        <translation>Schärft Kanten und feine Details, nach allen anderen Schritten</translation>
    </message>
    <message>
        <source>Magenta/Grün</source>
        <translation>Magenta/Grün</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Grün</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance MagentaGrün</source>
        <translation>Verschiebt alle Farben nach Magenta oder Grün</translation>
    </message>
    <message>
        <source>Cyan/Rot</source>
        <translation>Cyan/Rot</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Rot</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance CyanRot</source>
        <translation>Verschiebt alle Farben nach Cyan oder Rot</translation>
    </message>
    <message>
        <source>Gelb/Blau</source>
        <translation>Gelb/Blau</translation>
    </message>
    <message>
        <source>Gelb</source>
        <translation>Gelb</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Blau</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance GelbBlau</source>
        <translation>Verschiebt alle Farben nach Gelb oder Blau</translation>
    </message>
    <message>
        <source>Brillianz</source>
        <translation>Brillanz</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>brilliant</source>
        <translation>brillant</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Brillianz</source>
        <translation>Nimmt flauen Bildern den Grauschleier</translation>
    </message>
    <message>
        <source>Helligkeit</source>
        <translation>Helligkeit</translation>
    </message>
    <message>
        <source>dunkel</source>
        <translation>dunkel</translation>
    </message>
    <message>
        <source>hell</source>
        <translation>hell</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Helligkeit</source>
        <translation>Macht das ganze Bild dunkler oder heller. Im Stack ist davon wenig zu sehen, solange in den Stacking-Verfahren „Ausreißer übergehen“ eingeschaltet ist.</translation>
    </message>
    <message>
        <source>Kontrast</source>
        <translation>Kontrast</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Kontrast</source>
        <translation>Verringert oder verstärkt den Unterschied zwischen Hell und Dunkel</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Schatten</translation>
    </message>
    <message>
        <source>dunkler</source>
        <translation>dunkler</translation>
    </message>
    <message>
        <source>heller</source>
        <translation>heller</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Schatten</source>
        <translation>Macht nur die dunklen Bereiche dunkler oder heller</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Lichter</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Lichter</source>
        <translation>Macht nur die hellen Bereiche dunkler oder heller</translation>
    </message>
    <message>
        <source>Schwarzpunkt</source>
        <translation>Schwarzpunkt</translation>
    </message>
    <message>
        <source>schwarz</source>
        <translation>schwarz</translation>
    </message>
    <message>
        <source>grau</source>
        <translation>grau</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Schwarzpunkt</source>
        <translation>Alles, was dunkler ist als dieser Ton, wird schwarz</translation>
    </message>
    <message>
        <source>Weißpunkt</source>
        <translation>Weißpunkt</translation>
    </message>
    <message>
        <source>weiß</source>
        <translation>weiß</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Weißpunkt</source>
        <translation>Alles, was heller ist als dieser Ton, wird weiß</translation>
    </message>
    <message>
        <source>Klarheit</source>
        <translation>Klarheit</translation>
    </message>
    <message>
        <source>klar</source>
        <translation>klar</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit</source>
        <translation>Schwächt oder betont den Kontrast größerer Strukturen</translation>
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
        <source>tooltip Raw Adjust Window Detail Klarheit Schatten</source>
        <translation>Wie stark die Klarheit in den dunklen Bereichen wirkt</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Mitteltöne</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit Mitteltöne</source>
        <translation>Wie stark die Klarheit in den mittleren Tönen wirkt</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit Lichter</source>
        <translation>Wie stark die Klarheit in den hellen Bereichen wirkt</translation>
    </message>
    <message>
        <source>Mikrodetails</source>
        <translation>Mikrodetails</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails</source>
        <translation>Schwächt oder betont den Kontrast feinster Strukturen</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Schatten</source>
        <translation>Wie stark der Regler „Mikrodetails“ in den dunklen Bereichen wirkt</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Mitteltöne</source>
        <translation>Wie stark der Regler „Mikrodetails“ in den mittleren Tönen wirkt</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Lichter</source>
        <translation>Wie stark der Regler „Mikrodetails“ in den hellen Bereichen wirkt</translation>
    </message>
    <message>
        <source>Aberrationsk.</source>
        <translation>Farbsäume</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Aberrationskorrektur</source>
        <translation>Mindert farbige Säume an Kanten (chromatische Aberration)</translation>
    </message>
    <message>
        <source>Leuchtkraft</source>
        <translation>Leuchtkraft</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Leuchtkraft</source>
        <translation>Macht alle Farben blasser oder kräftiger</translation>
    </message>
    <message>
        <source>farblos</source>
        <translation>farblos</translation>
    </message>
    <message>
        <source>farbig</source>
        <translation>farbig</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Schatten</source>
        <translation>Macht die Farben der dunklen Bereiche blasser oder kräftiger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Lichter</source>
        <translation>Macht die Farben der hellen Bereiche blasser oder kräftiger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Rot</source>
        <translation>Macht nur die roten Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Orange</source>
        <translation>Macht nur die orangen Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Gelb</source>
        <translation>Macht nur die gelben Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Grün</source>
        <translation>Macht nur die grünen Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>Himmelblau</source>
        <translation>Himmelblau</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Himmelblau</source>
        <translation>Macht nur die himmelblauen Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>Königsblau</source>
        <translation>Königsblau</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Königsblau</source>
        <translation>Macht nur die königsblauen Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>Violett</source>
        <translation>Violett</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Violett</source>
        <translation>Macht nur die violetten Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Magenta</source>
        <translation>Macht nur die magentafarbenen Töne blasser oder kräftiger</translation>
    </message>
    <message>
        <source>Randlicht</source>
        <translation>Randlicht</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Randlicht</source>
        <translation>Dunkelt die Ränder ab oder hellt sie auf, etwa gegen die Vignettierung des Objektivs</translation>
    </message>
    <message>
        <source>Linsenkorrektur</source>
        <translation>Linsenkorrektur</translation>
    </message>
    <message>
        <source>Tonne</source>
        <translation>Tonne</translation>
    </message>
    <message>
        <source>Kissen</source>
        <translation>Kissen</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Linsenkorrektur</source>
        <translation>Biegt Linien gerade, die das Objektiv tonnen- oder kissenförmig verzeichnet hat</translation>
    </message>
    <message>
        <source>Drehung</source>
        <translation>Drehung</translation>
    </message>
    <message>
        <source>links</source>
        <translation>links</translation>
    </message>
    <message>
        <source>rechts</source>
        <translation>rechts</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Drehung</source>
        <translation>Dreht das Bild, etwa für einen geraden Horizont. 60 Bogenminuten sind ein Grad.</translation>
    </message>
    <message>
        <source>Vertikal</source>
        <translation>Vertikal</translation>
    </message>
    <message>
        <source>vorn</source>
        <translation>vorn</translation>
    </message>
    <message>
        <source>hinten</source>
        <translation>hinten</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Vertikal</source>
        <translation>Kippt das Bild nach vorn oder hinten und richtet so stürzende Linien auf</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Horizontal</source>
        <translation>Schwenkt das Bild nach links oder rechts, wenn das Motiv schräg von der Seite aufgenommen wurde</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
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
        <source>tooltip Raw Adjust Window Verzeichnung Zoom</source>
        <translation>Verkleinert oder vergrößert das Motiv im Bild</translation>
    </message>
    <message>
        <source>Aspekt</source>
        <translation>Seitenverhältnis</translation>
    </message>
    <message>
        <source>schmal</source>
        <translation>schmal</translation>
    </message>
    <message>
        <source>breit</source>
        <translation>breit</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Aspekt</source>
        <translation>Macht das Motiv schmaler oder breiter</translation>
    </message>
    <message>
        <source>Verschiebung L-R</source>
        <translation>Links/Rechts</translation>
    </message>
    <message>
        <source>rechts </source>
        <translation>rechts </translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Verschiebung L-R</source>
        <translation>Schiebt das Motiv nach links oder rechts</translation>
    </message>
    <message>
        <source>Verschiebung O-U</source>
        <translation>Oben/Unten</translation>
    </message>
    <message>
        <source>oben</source>
        <translation>oben</translation>
    </message>
    <message>
        <source>unten</source>
        <translation>unten</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Verschiebung O-U</source>
        <translation>Schiebt das Motiv nach oben oder unten</translation>
    </message>
</context>
<context>
    <name>ExifSection</name>
    <message>
        <source>Comments</source>
        <translation>Kommentare</translation>
    </message>
    <message>
        <source>Exif - main info</source>
        <translation>Exif: Kamera und Bild</translation>
    </message>
    <message>
        <source>Exif - advanced info</source>
        <translation>Exif: Aufnahme</translation>
    </message>
    <message>
        <source>Exif GPS</source>
        <translation>Exif: GPS</translation>
    </message>
    <message>
        <source>Exif interoperability</source>
        <translation>Exif: Interoperabilität</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>StyleSheet free</source>
        <translation>Eigene Farbe</translation>
    </message>
    <message>
        <source>StyleSheet 1</source>
        <translation>Violett</translation>
    </message>
    <message>
        <source>StyleSheet 2</source>
        <translation>Oliv</translation>
    </message>
    <message>
        <source>StyleSheet 3</source>
        <translation>Grau</translation>
    </message>
    <message>
        <source>StyleSheet 4</source>
        <translation>Hell</translation>
    </message>
    <message>
        <source>StyleSheet 5</source>
        <translation>Blau</translation>
    </message>
    <message>
        <source>StyleSheet 6</source>
        <translation>Rot</translation>
    </message>
    <message>
        <source>StyleSheet 7</source>
        <translation>Braun</translation>
    </message>
    <message>
        <source>Statistik</source>
        <translation>Statistik</translation>
    </message>
    <message>
        <source>Neues Projekt</source>
        <translation>Neues Projekt</translation>
    </message>
    <message>
        <source>Projekt öffnen</source>
        <translation>Projekt öffnen ...</translation>
    </message>
    <message>
        <source>Projekt speichern</source>
        <translation>Projekt speichern</translation>
    </message>
    <message>
        <source>Projekt speichern unter</source>
        <translation>Projekt speichern unter ...</translation>
    </message>
    <message>
        <source>Fotos laden</source>
        <translation>Fotos laden ...</translation>
    </message>
    <message>
        <source>Ergebnisbild speichern</source>
        <translation>Ergebnisbild speichern ...</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Tiefenkarte speichern ...</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Beenden</translation>
    </message>
    <message>
        <source>Aktualisieren</source>
        <translation>Aktualisieren</translation>
    </message>
    <message>
        <source>Echtzeit</source>
        <translation>Echtzeit</translation>
    </message>
    <message>
        <source>Einstellungen</source>
        <translation>Einstellungen ...</translation>
    </message>
    <message>
        <source>RAW-Entwicklung lumetra...</source>
        <translation>Fotos vorbereiten ...</translation>
    </message>
    <message>
        <source>Stacking</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Post-Processing</source>
        <translation>Post-Processing</translation>
    </message>
    <message>
        <source>Rahmenfarbe</source>
        <translation>Rahmenfarbe</translation>
    </message>
    <message>
        <source>Fenster zurücksetzen</source>
        <translation>Fenster zurücksetzen</translation>
    </message>
    <message>
        <source>Gewichte malen</source>
        <translation>Gewichte malen</translation>
    </message>
    <message>
        <source>Über Lumetra</source>
        <translation>Über Lumetra</translation>
    </message>
    <message>
        <source>RAW-Entwicklung ...</source>
        <translation>RAW-Entwicklung ...</translation>
    </message>
    <message>
        <source>Exif-Informationen</source>
        <translation>Exif-Informationen</translation>
    </message>
    <message>
        <source>Histogramm</source>
        <translation>Histogramm</translation>
    </message>
    <message>
        <source>Vergleich</source>
        <translation>Vergleich</translation>
    </message>
    <message>
        <source>Panorama</source>
        <translation>Panorama</translation>
    </message>
    <message>
        <source>Sequenz-Player</source>
        <translation>Bildserien-Player</translation>
    </message>
    <message>
        <source>Bildsequenz-Browser</source>
        <translation>Bildserien-Browser ...</translation>
    </message>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Stapelverarbeitung ...</translation>
    </message>
    <message>
        <source>32-Bit-Stapelverarbeitung</source>
        <translation>32-Bit-Stapelverarbeitung ...</translation>
    </message>
    <message>
        <source>Benchmark</source>
        <translation>Benchmark</translation>
    </message>
    <message>
        <source>Undo-Punkt setzen</source>
        <translation>Undo-Punkt setzen</translation>
    </message>
    <message>
        <source>Rückgängig</source>
        <translation>Rückgängig</translation>
    </message>
    <message>
        <source>Sequenz zuschneiden</source>
        <translation>Bildserie zuschneiden ...</translation>
    </message>
    <message>
        <source>Timeline</source>
        <translation>Zeitleiste</translation>
    </message>
    <message>
        <source>Voreinstellungen kombinieren</source>
        <translation>Voreinstellungen kombinieren ...</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>tooltip HDRSmoothing Groupbox</source>
        <translation>Wie weich die Fotos ineinander übergehen. Mehr Glättung beruhigt Flecken, weniger bewahrt feine Kanten wie Haare und Fühler.</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Groupbox</source>
        <translation>Streckt die Töne des Stacks von Schwarz bis Weiß. Gibt flauen Bildern mehr Kontrast.</translation>
    </message>
    <message>
        <source>HDR Preset custom</source>
        <translation>Eigene Einstellung</translation>
    </message>
    <message>
        <source>HDR Preset Durchschintt</source>
        <translation>Durchschnitt</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE scharf</source>
        <translation>Focus-Stacking MCE, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE weich</source>
        <translation>Focus-Stacking MCE, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE sehr weich</source>
        <translation>Focus-Stacking MCE, sehr weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE scharf</source>
        <translation>Focus-Stacking MSE, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE weich</source>
        <translation>Focus-Stacking MSE, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE sehr weich</source>
        <translation>Focus-Stacking MSE, sehr weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE scharf</source>
        <translation>Focus-Stacking Pyramid MSE, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE weich</source>
        <translation>Focus-Stacking Pyramid MSE, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE sehr weich</source>
        <translation>Focus-Stacking Pyramid MSE, sehr weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE scharf</source>
        <translation>Focus-Stacking Pyramid MCE, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE weich</source>
        <translation>Focus-Stacking Pyramid MCE, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE sehr weich</source>
        <translation>Focus-Stacking Pyramid MCE, sehr weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB scharf</source>
        <translation>Focus-Stacking RGB, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB weich</source>
        <translation>Focus-Stacking RGB, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB sehr weich</source>
        <translation>Focus-Stacking RGB, sehr weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar scharf</source>
        <translation>Focus-Stacking Varianz, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar weich</source>
        <translation>Focus-Stacking Varianz, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar sehr weich</source>
        <translation>Focus-Stacking Varianz, sehr weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin scharf</source>
        <translation>Focus-Stacking Linear, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin weich</source>
        <translation>Focus-Stacking Linear, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin sehr weich</source>
        <translation>Focus-Stacking Linear, sehr weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum scharf</source>
        <translation>Focus-Stacking Luminanz, scharf</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum weich</source>
        <translation>Focus-Stacking Luminanz, weich</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum sehr weich</source>
        <translation>Focus-Stacking Luminanz, sehr weich</translation>
    </message>
</context>
<context>
    <name>HDRPostProcessingDockWidget</name>
    <message>
        <source>optimaler Tonwert</source>
        <translation>Optimaler Tonwert</translation>
    </message>
    <message>
        <source>optimale Klarheit</source>
        <translation>Optimale Klarheit</translation>
    </message>
    <message>
        <source>optimale Dynamik</source>
        <translation>Optimale Dynamik</translation>
    </message>
    <message>
        <source>optimale Schärfe</source>
        <translation>Optimale Schärfe</translation>
    </message>
    <message>
        <source>optimale Entrauschung</source>
        <translation>Optimale Entrauschung</translation>
    </message>
    <message>
        <source>Farbtonungen</source>
        <translation>Farbtonung</translation>
    </message>
    <message>
        <source>Filmtyp</source>
        <translation>Filmtyp</translation>
    </message>
</context>
<context>
    <name>IExposure</name>
    <message>
        <source>Die Bilddatei konnte nicht neu geladen werden</source>
        <translation>Das Foto konnte nicht neu geladen werden</translation>
    </message>
    <message>
        <source>Die neu geladene Bilddatei hat nicht die passene Auflösung</source>
        <translation>Das neu geladene Foto hat eine andere Größe</translation>
    </message>
    <message>
        <source>Hotpixel werden entfernt</source>
        <translation>Hotpixel werden entfernt</translation>
    </message>
    <message>
        <source>dunkle Bereiche werden optimiert</source>
        <translation>dunkle Bereiche werden optimiert</translation>
    </message>
    <message>
        <source>Weißabgleich wird berechnet</source>
        <translation>Weißabgleich wird berechnet</translation>
    </message>
    <message>
        <source>Entrauschen wird berechnet</source>
        <translation>wird entrauscht</translation>
    </message>
    <message>
        <source>Die RAW-Entwicklung konnte nicht wiederholt werden.</source>
        <translation>Die RAW-Entwicklung konnte nicht wiederholt werden.</translation>
    </message>
</context>
<context>
    <name>PPPreset</name>
    <message>
        <source>Neutral</source>
        <translation>Neutral</translation>
    </message>
    <message>
        <source>Klare Details</source>
        <translation>Klare Details</translation>
    </message>
    <message>
        <source>Weiches Licht</source>
        <translation>Weiches Licht</translation>
    </message>
    <message>
        <source>Studio</source>
        <translation>Studio</translation>
    </message>
    <message>
        <source>Kräftige Farben</source>
        <translation>Kräftige Farben</translation>
    </message>
    <message>
        <source>Abendlicht</source>
        <translation>Abendlicht</translation>
    </message>
    <message>
        <source>Kühler Morgen</source>
        <translation>Kühler Morgen</translation>
    </message>
    <message>
        <source>Schwarzweiß</source>
        <translation>Klassisch</translation>
    </message>
    <message>
        <source>Sepia</source>
        <translation>Sepia</translation>
    </message>
    <message>
        <source>Streiflicht</source>
        <translation>Streiflicht</translation>
    </message>
    <message>
        <source>Tiefennebel</source>
        <translation>Tiefennebel</translation>
    </message>
    <message>
        <source>Offene Blende</source>
        <translation>Offene Blende</translation>
    </message>
    <message>
        <source>Anaglyphe</source>
        <translation>Anaglyphe</translation>
    </message>
</context>
<context>
    <name>PPPresetCategory</name>
    <message>
        <source>user</source>
        <translation>Benutzer –</translation>
    </message>
    <message>
        <source>natural</source>
        <translation>Natürlich –</translation>
    </message>
    <message>
        <source>color</source>
        <translation>Farbe –</translation>
    </message>
    <message>
        <source>monochrome</source>
        <translation>Monochrom –</translation>
    </message>
    <message>
        <source>3d</source>
        <translation>3D –</translation>
    </message>
    <message>
        <source>Dokumentation</source>
        <translation>Dokumentation</translation>
    </message>
    <message>
        <source>Struktur</source>
        <translation>Struktur</translation>
    </message>
    <message>
        <source>Licht</source>
        <translation>Licht</translation>
    </message>
    <message>
        <source>Produkt</source>
        <translation>Produkt</translation>
    </message>
    <message>
        <source>Blüten</source>
        <translation>Blüten</translation>
    </message>
    <message>
        <source>Stimmung</source>
        <translation>Stimmung</translation>
    </message>
    <message>
        <source>Nostalgie</source>
        <translation>Nostalgie</translation>
    </message>
    <message>
        <source>Unschärfe</source>
        <translation>Unschärfe</translation>
    </message>
    <message>
        <source>Brille</source>
        <translation>Brille</translation>
    </message>
</context>
<context>
    <name>QAbstractFileIconProvider</name>
    <message>
        <source>Folder</source>
        <translation>Ordner</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Programmstarts</source>
        <translation>Programmstarts</translation>
    </message>
    <message>
        <source>Laden &amp; Speichern</source>
        <translation>Laden und Speichern</translation>
    </message>
    <message>
        <source>Belichtungsreihen eingeladen</source>
        <translation>Bildserien geladen</translation>
    </message>
    <message>
        <source>Ergebnisbilder gespeichert</source>
        <translation>Ergebnisbilder gespeichert</translation>
    </message>
    <message>
        <source>Bestehende Projekte eingeladen</source>
        <translation>Projekte geöffnet</translation>
    </message>
    <message>
        <source>Neue Projekte angelegt</source>
        <translation>Neue Projekte angelegt</translation>
    </message>
    <message>
        <source>In Belichtungsreihen geladene Bilddateien</source>
        <translation>In Bildserien geladene Fotos</translation>
    </message>
    <message>
        <source>Durchschnittliche Anzahl Bilddateien pro Belichtungsreihe</source>
        <translation>Durchschnittliche Anzahl Fotos pro Bildserie</translation>
    </message>
    <message>
        <source>Höchste Anzahl von Bilddateien in einer Belichtungsreihe</source>
        <translation>Höchste Anzahl Fotos in einer Bildserie</translation>
    </message>
    <message>
        <source>Größte geladene Bilddatei (in Megapixel)</source>
        <translation>Größtes geladenes Foto (in Megapixel)</translation>
    </message>
    <message>
        <source>An Externe Programme übertragene Bilddateien</source>
        <translation>An externe Programme übertragene Bilder</translation>
    </message>
    <message>
        <source>An Externe Programme übertragene Belichtungsreihen</source>
        <translation>An externe Programme übertragene Bildserien</translation>
    </message>
    <message>
        <source>Vom Plugin importierte Bilddateien</source>
        <translation>Vom Plug-in übernommene Bilder</translation>
    </message>
    <message>
        <source>Gesicherte Wiederherstellungspunkte</source>
        <translation>Gesetzte Undo-Punkte</translation>
    </message>
    <message>
        <source>Geladene Wiederherstellungspunkte</source>
        <translation>Geladene Undo-Punkte</translation>
    </message>
    <message>
        <source>Einzelbilder per Drag &amp; Drop geladen</source>
        <translation>Einzelne Fotos per Drag &amp; Drop geladen</translation>
    </message>
    <message>
        <source>Belichtungsreihen per Drag &amp; Drop geladen</source>
        <translation>Bildserien per Drag &amp; Drop geladen</translation>
    </message>
    <message>
        <source>Projekte per Drag &amp; Drop geladen</source>
        <translation>Projekte per Drag &amp; Drop geladen</translation>
    </message>
    <message>
        <source>Ordner per Drag &amp; Drop geladen</source>
        <translation>Ordner per Drag &amp; Drop geladen</translation>
    </message>
    <message>
        <source>Post-Processing &amp; Voreinstellungen</source>
        <translation>Post-Processing und Voreinstellungen</translation>
    </message>
    <message>
        <source>Aufwendigste Berechnung (in Sekunden)</source>
        <translation>Längste Berechnung (in Sekunden)</translation>
    </message>
    <message>
        <source>Echtzeit Animationsmodus</source>
        <translation>Echtzeit-Wiedergabe</translation>
    </message>
    <message>
        <source>Voreinstellungen erzeugt</source>
        <translation>Voreinstellungen erzeugt</translation>
    </message>
    <message>
        <source>Voreinstellungen gelöscht</source>
        <translation>Voreinstellungen gelöscht</translation>
    </message>
    <message>
        <source>Voreinstellungen importiert</source>
        <translation>Voreinstellungen importiert</translation>
    </message>
    <message>
        <source>Voreinstellungen exportiert</source>
        <translation>Voreinstellungen exportiert</translation>
    </message>
    <message>
        <source>Voreinstellungen umbenannt</source>
        <translation>Voreinstellungen umbenannt</translation>
    </message>
    <message>
        <source>Modulnutzung</source>
        <translation>Benutzte Fenster</translation>
    </message>
    <message>
        <source>Bilddaten-Browser geöffnet</source>
        <translation>Bildserien-Browser geöffnet</translation>
    </message>
    <message>
        <source>Stapelverarbeitung geöffnet</source>
        <translation>Stapelverarbeitung geöffnet</translation>
    </message>
    <message>
        <source>HDR-Painter aktiviert</source>
        <translation>Gewichte gemalt</translation>
    </message>
    <message>
        <source>EXIF-Informationen geöffnet</source>
        <translation>Exif-Informationen geöffnet</translation>
    </message>
    <message>
        <source>RAW-Entwicklung geöffnet</source>
        <translation>RAW-Entwicklung geöffnet</translation>
    </message>
    <message>
        <source>Kratzer &amp; Sensorfehlerkorrektur geöffnet</source>
        <translation>„Staub und Kratzer entfernen“ geöffnet</translation>
    </message>
    <message>
        <source>Tiefekarte angesehen</source>
        <translation>Tiefenkarte angesehen</translation>
    </message>
    <message>
        <source>Web-Präsentationen erzeugt</source>
        <translation>Web-Animationen erzeugt</translation>
    </message>
    <message>
        <source>Videos erzeugt</source>
        <translation>Videos erzeugt</translation>
    </message>
    <message>
        <source>3D-Objekte nach VRML exportiert</source>
        <translation>VRML-Modelle exportiert</translation>
    </message>
    <message>
        <source>Einstellungen geöffnet</source>
        <translation>Einstellungen geöffnet</translation>
    </message>
    <message>
        <source>Hilfe geöffnet</source>
        <translation>Hilfe geöffnet</translation>
    </message>
    <message>
        <source>Homepage aufgerufen</source>
        <translation>Homepage aufgerufen</translation>
    </message>
    <message>
        <source>Updatepage aufgerufen</source>
        <translation>Update-Seite aufgerufen</translation>
    </message>
    <message>
        <source>About Fenster angezeigt</source>
        <translation>„Über Lumetra“ angezeigt</translation>
    </message>
    <message>
        <source>Fenster zurückgesetzt</source>
        <translation>Fenster zurückgesetzt</translation>
    </message>
    <message>
        <source>Zusatzfunktionen</source>
        <translation>Zusatzfunktionen</translation>
    </message>
    <message>
        <source>Belichtungsreihe horizontal gespiegelt</source>
        <translation>Bildserie horizontal gespiegelt</translation>
    </message>
    <message>
        <source>Belichtungsreihe vertikal gespiegelt</source>
        <translation>Bildserie vertikal gespiegelt</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach links rotiert</source>
        <translation>Bildserie nach links gedreht</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach rechts rotiert</source>
        <translation>Bildserie nach rechts gedreht</translation>
    </message>
</context>
</TS>
