<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>HDROperators.xml</name>
    <message>
        <source>Durchschnitt</source>
        <translation>Durchschnitt</translation>
    </message>
    <message>
        <source>Entrauschung</source>
        <translation>Entrauschung</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>Fokusglättung</translation>
    </message>
    <message>
        <source>Focus Stacking Lin</source>
        <translation>Focus-Stacking Linear</translation>
    </message>
    <message>
        <source>Focus Stacking Lum</source>
        <translation>Focus-Stacking Luminanz</translation>
    </message>
    <message>
        <source>Focus Stacking MCE</source>
        <translation>Focus-Stacking MCE</translation>
    </message>
    <message>
        <source>Focus Stacking MSE</source>
        <translation>Focus-Stacking MSE</translation>
    </message>
    <message>
        <source>Focus Stacking Pyramid MCE</source>
        <translation>Focus-Stacking Pyramid MCE</translation>
    </message>
    <message>
        <source>Focus Stacking Pyramid MSE</source>
        <translation>Focus-Stacking Pyramid MSE</translation>
    </message>
    <message>
        <source>Focus Stacking RGB</source>
        <translation>Focus-Stacking RGB</translation>
    </message>
    <message>
        <source>Focus Stacking Varianz</source>
        <translation>Focus-Stacking Varianz</translation>
    </message>
    <message>
        <source>Halo-Anpassung</source>
        <translation>Halo-Anpassung</translation>
    </message>
    <message>
        <source>Halo-Ausgleich</source>
        <translation>Halo-Ausgleich</translation>
    </message>
    <message>
        <source>Kontrastgrenze</source>
        <translation>Kontrastgrenze</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radius</translation>
    </message>
    <message>
        <source>fein</source>
        <translation>fein</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>grob</source>
        <translation>grob</translation>
    </message>
    <message>
        <source>hart</source>
        <translation>hart</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>niedrig</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>scharf</translation>
    </message>
    <message>
        <source>tooltip Entrauschung</source>
        <translation>Mindert das Rauschen, bevor die Schärfe verglichen wird. Hilft bei Fotos mit hoher Empfindlichkeit.</translation>
    </message>
    <message>
        <source>tooltip Halo Anpassung</source>
        <translation>Verschiebt das Gewicht zwischen hellen und dunklen Fotos. Gegen Säume an starken Kontrasten.</translation>
    </message>
    <message>
        <source>tooltip Halo Ausgleich</source>
        <translation>Bei 0 wird die Schärfe an verkleinerten Fotos gemessen, bei 100 an jedem Pixel. Ränder von Nahem leuchten dann meist stärker; gegen sie hilft „Fokusglättung“ 5.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Glättung</source>
        <translation>Lässt die Fotos weicher ineinander übergehen. Höhere Werte beruhigen Flecken, niedrige bewahren feine Kanten wie Haare und Fühler. Leuchtet der Rand von etwas Nahem, hilft 5.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Kontrastgrenze</source>
        <translation>Schwächere Unterschiede zählen nicht als Schärfe. Erhöhen Sie den Wert, wenn Rauschen für Schärfe gehalten wird.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Radius</source>
        <translation>Der Umkreis, in dem die Schärfe der Fotos verglichen wird. Kleine Werte für feine Strukturen, große für ruhige Flächen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRaverage</source>
        <translation>Mittelt alle Fotos. Für Serien mit gleicher Schärfe, um Rauschen zu mindern.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstacklin</source>
        <translation>Findet Schärfe an einfachen Helligkeitsunterschieden. Für Motive mit klaren Kanten; das Ergebnis wird weicher als mit den anderen Verfahren.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstacklum</source>
        <translation>Findet Schärfe am Helligkeitsunterschied zur Umgebung. Für Motive, die sich hell oder dunkel vom Hintergrund abheben.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackmce</source>
        <translation>Findet Schärfe am mittleren Kontrast. Der beste Anfang für die meisten Serien.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackmse</source>
        <translation>Findet Schärfe am quadrierten Kontrast. Betont feine Einzelheiten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackpyramidmce</source>
        <translation>Vergleicht den mittleren Kontrast in mehreren Bildgrößen. Für rauschende Fotos und große, ruhige Flächen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackpyramidmse</source>
        <translation>Vergleicht den quadrierten Kontrast in mehreren Bildgrößen. Für rauschende Fotos mit feinen Einzelheiten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackrgb</source>
        <translation>Findet Schärfe in allen drei Farben. Für bunte Motive mit gleichmäßiger Helligkeit.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackvar</source>
        <translation>Findet Schärfe an der Streuung der Helligkeit. Für Motive mit dichter, gleichmäßiger Struktur.</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>weich</translation>
    </message>
</context>
<context>
    <name>PPOperators.xml</name>
    <message>
        <source>3D-DepthOfField</source>
        <translation>3D-Schärfentiefe</translation>
    </message>
    <message>
        <source>Bereich</source>
        <translation>Bereich</translation>
    </message>
    <message>
        <source>Leuchten</source>
        <translation>Leuchten</translation>
    </message>
    <message>
        <source>Präzision</source>
        <translation>Präzision</translation>
    </message>
    <message>
        <source>Sättigung</source>
        <translation>Sättigung</translation>
    </message>
    <message>
        <source>Tiefe</source>
        <translation>Tiefe</translation>
    </message>
    <message>
        <source>Typ</source>
        <translation>Typ</translation>
    </message>
    <message>
        <source>Unschärfe</source>
        <translation>Unschärfe</translation>
    </message>
    <message>
        <source>Winkel</source>
        <translation>Winkel</translation>
    </message>
    <message>
        <source>breit</source>
        <translation>breit</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>hinten</source>
        <translation>hinten</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>idx1</source>
        <translation>rund</translation>
    </message>
    <message>
        <source>idx7</source>
        <translation>Tropfen</translation>
    </message>
    <message>
        <source>links</source>
        <translation>links</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>niedrig</translation>
    </message>
    <message>
        <source>rechts</source>
        <translation>rechts</translation>
    </message>
    <message>
        <source>schmal</source>
        <translation>schmal</translation>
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
        <source>tooltip AR 3ddof Bereich</source>
        <translation>Wie tief der scharfe Bereich ist. Breit zeigt das ganze Motiv, schmal löst es aus der Umgebung.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Leuchten</source>
        <translation>Lässt helle Punkte in der Unschärfe leuchten. Schön bei Lichtern und Reflexen im Hintergrund.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Präzision</source>
        <translation>Wie genau die Unschärfe berechnet wird. Niedrig ist schnell zum Ausprobieren, hoch für das fertige Bild.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Sättigung</source>
        <translation>Die Farbkraft der unscharfen Bereiche. Weniger lenkt den Blick auf das Motiv.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Tiefe</source>
        <translation>Die Tiefe, die scharf bleibt. Stellen Sie sie auf Ihr Motiv ein.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Typ</source>
        <translation>Die Form der Blende, die Lichtpunkte annehmen. Rund wirkt natürlich, andere Formen verspielt.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Unschärfe</source>
        <translation>Wie stark der Rest des Bildes verschwimmt. Viel wirkt wie eine offene Blende.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Winkel</source>
        <translation>Dreht die Form der Blende. Bei runden Lichtpunkten ändert sich nichts.</translation>
    </message>
    <message>
        <source>tooltip Geometry</source>
        <translation>Begrenzt den Filter auf eine Fläche im Bild. Nützlich, wenn nur ein Teil des Motivs ihn braucht.</translation>
    </message>
    <message>
        <source>tooltip LayerEffekt Combo</source>
        <translation>Wie sich das Ergebnis des Filters mit dem Bild mischt. „Normal“ ersetzt es; andere Arten hellen auf, dunkeln ab oder betonen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3ddof</source>
        <translation>Macht alles unscharf, was vor oder hinter dem Motiv liegt. Wie eine offene Blende, nachträglich gewählt.</translation>
    </message>
    <message>
        <source>vorn</source>
        <translation>vorn</translation>
    </message>
    <message>
        <source>Blauanteil</source>
        <translation>Blauanteil</translation>
    </message>
    <message>
        <source>Cyananteil</source>
        <translation>Cyananteil</translation>
    </message>
    <message>
        <source>Entfärbung</source>
        <translation>Entfärbung</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Farbe</translation>
    </message>
    <message>
        <source>Farbfilter</source>
        <translation>Farbfilter</translation>
    </message>
    <message>
        <source>Farbleuchtkraft</source>
        <translation>Farbleuchtkraft</translation>
    </message>
    <message>
        <source>Farbtemperatur</source>
        <translation>Farbtemperatur</translation>
    </message>
    <message>
        <source>Farbton</source>
        <translation>Farbton</translation>
    </message>
    <message>
        <source>Farbton hinzumischen</source>
        <translation>Farbton hinzumischen</translation>
    </message>
    <message>
        <source>Gelbanteil</source>
        <translation>Gelbanteil</translation>
    </message>
    <message>
        <source>Graustufenumwandlung</source>
        <translation>Graustufenumwandlung</translation>
    </message>
    <message>
        <source>Grünanteil</source>
        <translation>Grünanteil</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensität</translation>
    </message>
    <message>
        <source>Maskierung</source>
        <translation>Maskierung</translation>
    </message>
    <message>
        <source>Rotanteil</source>
        <translation>Rotanteil</translation>
    </message>
    <message>
        <source>Stärke</source>
        <translation>Stärke</translation>
    </message>
    <message>
        <source>Temperatur</source>
        <translation>Temperatur</translation>
    </message>
    <message>
        <source>Violettanteil</source>
        <translation>Violettanteil</translation>
    </message>
    <message>
        <source>farbig</source>
        <translation>farbig</translation>
    </message>
    <message>
        <source>farblos</source>
        <translation>farblos</translation>
    </message>
    <message>
        <source>kalt</source>
        <translation>kalt</translation>
    </message>
    <message>
        <source>links drehen</source>
        <translation>links</translation>
    </message>
    <message>
        <source>manueller Weißabgleich</source>
        <translation>Weißabgleich (Hand)</translation>
    </message>
    <message>
        <source>rechts drehen</source>
        <translation>rechts</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Entfärbung</source>
        <translation>Nimmt dem Bild seine Farben. Ganz rechts entsteht ein Schwarzweißbild wie durch ein Farbglas.</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Farbton</source>
        <translation>Die Farbe des Filters vor dem Objektiv. Rot dunkelt blauen Himmel ab, Grün hellt Laub auf.</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Intensität</source>
        <translation>Wie kräftig das Filterglas gefärbt ist. Mehr trennt verschiedene Farben deutlicher.</translation>
    </message>
    <message>
        <source>tooltip CO ColorIntensity Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO ColorIntensity Stärke</source>
        <translation>Macht Farben kräftiger oder blasser. Für matte Aufnahmen nach rechts, für ruhige Bilder nach links.</translation>
    </message>
    <message>
        <source>tooltip CO ColorMix Farbton</source>
        <translation>Der Farbton, der ins Bild gemischt wird. Mit der Pipette lässt er sich aus dem Bild nehmen.</translation>
    </message>
    <message>
        <source>tooltip CO ColorMix Stärke</source>
        <translation>Wie weit alle Farben zu diesem Ton hin rücken. Wenig verbindet sie, viel taucht das Bild in einen Ton.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Temperatur</source>
        <translation>Macht das Licht im Bild kälter oder wärmer. Korrigiert Kunstlicht oder schafft Abendstimmung.</translation>
    </message>
    <message>
        <source>tooltip CO Whitebalance Farbe</source>
        <translation>Diese Farbe wird neutral grau. Wählen Sie mit der Pipette etwas, das weiß oder grau sein soll.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Blauanteil</source>
        <translation>Wie hell blaue Farben im Graubild werden. Wichtig für Himmel und Schatten.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Cyananteil</source>
        <translation>Wie hell türkise Farben im Graubild werden. Wichtig für Wasser und Eis.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Gelbanteil</source>
        <translation>Wie hell gelbe Farben im Graubild werden. Wichtig für Sand, Stroh und Blüten.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Grünanteil</source>
        <translation>Wie hell grüne Farben im Graubild werden. Wichtig für Laub und Wiesen.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Rotanteil</source>
        <translation>Wie hell rote Farben im Graubild werden. Wichtig für Haut, Ziegel und Herbstlaub.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Violettanteil</source>
        <translation>Wie hell violette Farben im Graubild werden. Wichtig für Blüten und Abendhimmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorFilter</source>
        <translation>Wirkt wie ein farbiges Glas vor dem Objektiv. Vor allem für Schwarzweißbilder.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorIntensity</source>
        <translation>Macht alle Farben kräftiger oder blasser. Belebt Aufnahmen bei trübem Licht.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorMix</source>
        <translation>Zieht alle Farben zu einem gemeinsamen Ton. Gibt einer Serie einen einheitlichen Stil.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorTemperature</source>
        <translation>Macht das Licht kälter oder wärmer. Gegen Farbstiche oder für eine Stimmung.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGreyscale</source>
        <translation>Macht ein Schwarzweißbild und wägt dabei jede Farbe. So trennen sich Töne, die sonst gleich grau würden.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWhitebalance</source>
        <translation>Macht eine gewählte Farbe neutral. Wenn das Bild einen Farbstich hat.</translation>
    </message>
    <message>
        <source>warm</source>
        <translation>warm</translation>
    </message>
    <message>
        <source>Dynamische Helligkeit</source>
        <translation>Dynamische Helligkeit</translation>
    </message>
    <message>
        <source>Kompression</source>
        <translation>Kompression</translation>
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
        <source>tooltip LI DynamicLuminance Intensität</source>
        <translation>Macht das Bild heller oder dunkler, ohne Weiß und Schwarz zu verlieren. Für Aufnahmen, die im Ganzen falsch belichtet sind.</translation>
    </message>
    <message>
        <source>tooltip LI DynamicLuminance Kompression</source>
        <translation>Hebt Schatten an und hält Lichter zurück. Für Motive mit großem Kontrast.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDynamicLuminance</source>
        <translation>Hellt das Bild auf oder dunkelt es ab und nutzt danach den ganzen Tonumfang. Für Aufnahmen mit falscher Belichtung.</translation>
    </message>
    <message>
        <source>Bildleuchten</source>
        <translation>Bildleuchten</translation>
    </message>
    <message>
        <source>Color Contrast</source>
        <translation>Farbkontrast</translation>
    </message>
    <message>
        <source>Local Contrast</source>
        <translation>Lokaler Kontrast</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radius</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Radius</source>
        <translation>Wie weit das Leuchten um helle Stellen reicht. Klein für Glanzpunkte, groß für weiches Licht.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Stärke</source>
        <translation>Wie kräftig das Leuchten ist. Wenig macht Licht weich, viel wirkt verträumt.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Temperatur</source>
        <translation>Die Farbe des Leuchtens. Warm wie Abendsonne, kalt wie Mondlicht.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Radius</source>
        <translation>Der Umkreis, in dem Farben verglichen werden. Klein betont Einzelheiten, groß ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Stärke</source>
        <translation>Trennt benachbarte Farben stärker oder gleicht sie an. Belebt Bilder mit ähnlichen Farbtönen.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Radius</source>
        <translation>Der Umkreis, in dem Helligkeit verglichen wird. Klein betont feine Strukturen, groß die Formen.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Stärke</source>
        <translation>Hebt Strukturen hervor, links glättet es sie. Macht flache Aufnahmen plastisch.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorContrast</source>
        <translation>Trennt Farben, die nebeneinander liegen. Für Laub, Steine und andere Motive mit ähnlichen Tönen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelImageBloom</source>
        <translation>Legt ein warmes oder kaltes Leuchten um helle Stellen. Für Gegenlicht und Abendstimmung.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalContrast</source>
        <translation>Hebt Strukturen gegen ihre Umgebung hervor. Macht Oberflächen greifbar.</translation>
    </message>
    <message>
        <source>Entrauschen (Min-Max)</source>
        <translation>Entrauschen (Min-Max)</translation>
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
        <source>tooltip EH DeNoiseMinMax Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseMinMax Schärfe</source>
        <translation>Glättet ruhige Flächen und lässt Kanten stehen. Nur so weit nach rechts, bis das Rauschen verschwindet.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseMinMax</source>
        <translation>Mindert feines Rauschen in ruhigen Flächen. Ein guter erster Schritt vor dem Schärfen.</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>weich</translation>
    </message>
    <message>
        <source>-180°</source>
        <translation>-180°</translation>
    </message>
    <message>
        <source>180°</source>
        <translation>180°</translation>
    </message>
    <message>
        <source>3D-Anaglyph</source>
        <translation>3D-Anaglyphe</translation>
    </message>
    <message>
        <source>3D-Brennweite/Drehung</source>
        <translation>3D-Brennweite/Drehung</translation>
    </message>
    <message>
        <source>3D-Licht</source>
        <translation>3D-Licht</translation>
    </message>
    <message>
        <source>3D-Rotation</source>
        <translation>3D-Rotation</translation>
    </message>
    <message>
        <source>3D-Tiefennebel</source>
        <translation>3D-Tiefennebel</translation>
    </message>
    <message>
        <source>Anaglyph</source>
        <translation>Anaglyphe</translation>
    </message>
    <message>
        <source>Beleuchtung</source>
        <translation>Beleuchtung</translation>
    </message>
    <message>
        <source>Brennweite</source>
        <translation>Brennweite</translation>
    </message>
    <message>
        <source>Drehpunkt</source>
        <translation>Drehpunkt</translation>
    </message>
    <message>
        <source>Fokuspunkt</source>
        <translation>Fokuspunkt</translation>
    </message>
    <message>
        <source>Glanzlicht</source>
        <translation>Glanzlicht</translation>
    </message>
    <message>
        <source>Graustufen</source>
        <translation>Graustufen</translation>
    </message>
    <message>
        <source>Halbton</source>
        <translation>Halbton</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Lichtfarbe</source>
        <translation>Lichtfarbe</translation>
    </message>
    <message>
        <source>Nebelfarbe</source>
        <translation>Nebelfarbe</translation>
    </message>
    <message>
        <source>Perspektive</source>
        <translation>Perspektive</translation>
    </message>
    <message>
        <source>Position</source>
        <translation>Position</translation>
    </message>
    <message>
        <source>Typus</source>
        <translation>Typ</translation>
    </message>
    <message>
        <source>Vertikal</source>
        <translation>Vertikal</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>an</source>
        <translation>an</translation>
    </message>
    <message>
        <source>aus</source>
        <translation>aus</translation>
    </message>
    <message>
        <source>grau</source>
        <translation>grau</translation>
    </message>
    <message>
        <source>groß</source>
        <translation>groß</translation>
    </message>
    <message>
        <source>klein</source>
        <translation>klein</translation>
    </message>
    <message>
        <source>kurz</source>
        <translation>kurz</translation>
    </message>
    <message>
        <source>lang</source>
        <translation>lang</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Intensität</source>
        <translation>Wie dicht der Nebel ist. Wenig gibt Tiefe, viel verbirgt den Hintergrund.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Nebelfarbe</source>
        <translation>Die Farbe des Nebels. Hellgrau oder ein Ton aus dem Hintergrund wirkt natürlich.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Tiefe</source>
        <translation>Wo der Nebel dicht wird. Weiter hinten bleibt das Motiv frei.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Brennweite</source>
        <translation>Lässt Vorder- und Hintergrund auseinander- oder zusammenrücken. Wie ein Weitwinkel oder ein Teleobjektiv.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Drehpunkt</source>
        <translation>Der Punkt, um den sich die Szene dreht. Neben der Mitte scheint die Kamera seitlich zu stehen.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Fokuspunkt</source>
        <translation>Die Tiefe, die ihre Größe behält. Stellen Sie sie auf Ihr Motiv ein.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Glanzlicht</source>
        <translation>Wie stark Flächen glänzen, die zur Lampe zeigen. Mehr betont das Relief.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Lichtfarbe</source>
        <translation>Die Farbe der Lampe. Warme Töne wirken wie Kerzenschein.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Position</source>
        <translation>Wo die Lampe im Bild steht. Licht von der Seite zeigt Strukturen am besten.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Radius</source>
        <translation>Wie weit das Licht reicht. Was außerhalb liegt, wird dunkel.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Tiefe</source>
        <translation>Wie weit vorn oder hinten die Lampe steht. Hinten streift das Licht die Oberfläche.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Anaglyph</source>
        <translation>Zeigt zwei Ansichten für eine Rot-Cyan-Brille. Mit Brille wird das Motiv räumlich.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Beleuchtung</source>
        <translation>Beleuchtet das gedrehte Relief. So bleiben seine Formen erkennbar.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Horizontal</source>
        <translation>Dreht das Relief um die waagerechte Achse. Zeigt das Motiv von oben oder unten.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Perspektive</source>
        <translation>Wie nah die Kamera steht. Stark macht Vorderes größer und den Raum tiefer.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Tiefe</source>
        <translation>Dreht das Relief in der Bildebene. Gleicht eine schräge Lage aus.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Typus</source>
        <translation>Wie das Relief gezeichnet wird. Der Anfangswert passt für Fotos.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Vertikal</source>
        <translation>Dreht das Relief um die senkrechte Achse. Zeigt das Motiv von links oder rechts.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Zoom</source>
        <translation>Vergrößert oder verkleinert die Ansicht. Verkleinern Sie, wenn Ecken abgeschnitten sind.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Fokuspunkt</source>
        <translation>Die Tiefe, in der beide Ansichten zusammenfallen. Was dort liegt, scheint auf der Bildfläche zu stehen.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Graustufen</source>
        <translation>Nimmt beiden Ansichten ihre Farben. Hilft, wenn kräftige Farben durch die Brille flimmern.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Halbton</source>
        <translation>Gibt dem roten Auge die Helligkeit aller Farben. Rote Motive sind so ruhiger anzusehen.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Stärke</source>
        <translation>Wie weit Vorder- und Hintergrund auseinanderliegen. Zu viel strengt die Augen an.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3ddepthfog</source>
        <translation>Lässt den Hintergrund im Nebel verschwinden. Trennt das Motiv von einer unruhigen Umgebung.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dfocallength</source>
        <translation>Zeigt die Szene wie mit einem anderen Objektiv oder von der Seite. Nutzt die Tiefenkarte.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dlight</source>
        <translation>Stellt eine Lampe in die Szene, die dem Relief der Tiefenkarte folgt. Für Streiflicht auf Oberflächen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3drotation</source>
        <translation>Dreht das Motiv als Relief im Raum. Zeigt, wie tief es ist.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dstereo</source>
        <translation>Macht aus der Tiefenkarte ein Bild für Rot-Cyan-Brillen. Für Serien mit deutlicher Tiefe.</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Blau</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Farbpalette</source>
        <translation>Farbpalette</translation>
    </message>
    <message>
        <source>Farbtöne belichten</source>
        <translation>Farbtöne belichten</translation>
    </message>
    <message>
        <source>Gelb</source>
        <translation>Gelb</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Grün</translation>
    </message>
    <message>
        <source>Himmelblau</source>
        <translation>Himmelblau</translation>
    </message>
    <message>
        <source>Königsblau</source>
        <translation>Königsblau</translation>
    </message>
    <message>
        <source>Lila</source>
        <translation>Lila</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Negativ</source>
        <translation>Negativ</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Rot</translation>
    </message>
    <message>
        <source>Sepia Tönung</source>
        <translation>Sepiatönung</translation>
    </message>
    <message>
        <source>Violett</source>
        <translation>Violett</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Gelb</source>
        <translation>Gelbe Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Grün</source>
        <translation>Grüne Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Himmelblau</source>
        <translation>Himmelblaue Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Königsblau</source>
        <translation>Tiefblaue Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Lila</source>
        <translation>Lila Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Magenta</source>
        <translation>Magentarote Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Orange</source>
        <translation>Orange Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Rot</source>
        <translation>Rote Farben werden kräftiger oder blasser. Ganz links verschwinden sie.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Blau</source>
        <translation>Hellt blaue Farben auf oder dunkelt sie ab. Wichtig für Himmel und Schatten.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Cyan</source>
        <translation>Hellt türkise Farben auf oder dunkelt sie ab. Wichtig für Wasser und Eis.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Gelb</source>
        <translation>Hellt gelbe Farben auf oder dunkelt sie ab. Wichtig für Sand, Stroh und Blüten.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Grün</source>
        <translation>Hellt grüne Farben auf oder dunkelt sie ab. Wichtig für Laub und Wiesen.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Rot</source>
        <translation>Hellt rote Farben auf oder dunkelt sie ab. Wichtig für Haut, Ziegel und Herbstlaub.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Violett</source>
        <translation>Hellt violette Farben auf oder dunkelt sie ab. Wichtig für Blüten und Abendhimmel.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Farbton</source>
        <translation>Der Ton, in dem das Bild gefärbt wird. Braun wirkt wie ein altes Foto.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Maskierung</source>
        <translation>Wie stark jede Helligkeit getönt wird. Lassen Sie die Lichter frei, damit Weiß weiß bleibt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorPalette</source>
        <translation>Macht einzelne Farben kräftiger oder blasser. So bleibt etwa nur das Rot einer Blüte.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHueExpose</source>
        <translation>Hellt einzelne Farben auf oder dunkelt sie ab. Zum Beispiel für einen tieferen Himmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelNegative</source>
        <translation>Kehrt alle Farben um. Macht aus abfotografierten Negativen ein Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSepia</source>
        <translation>Färbt das Bild in einem einzigen Ton. Für den Eindruck alter Abzüge.</translation>
    </message>
    <message>
        <source>50% grau</source>
        <translation>grau</translation>
    </message>
    <message>
        <source>Gamma Korrektur</source>
        <translation>Gammakorrektur</translation>
    </message>
    <message>
        <source>Gradationskurve</source>
        <translation>Gradationskurve</translation>
    </message>
    <message>
        <source>Helligkeit</source>
        <translation>Helligkeit</translation>
    </message>
    <message>
        <source>Helligkeit Kontrast Gamma</source>
        <translation>Helligkeit, Kontrast, Gamma</translation>
    </message>
    <message>
        <source>Kontrast</source>
        <translation>Kontrast</translation>
    </message>
    <message>
        <source>Licht/Schatten anpassen</source>
        <translation>Licht/Schatten anpassen</translation>
    </message>
    <message>
        <source>Lichter abschneiden</source>
        <translation>Lichter kappen</translation>
    </message>
    <message>
        <source>Lichter anpassen</source>
        <translation>Lichter anpassen</translation>
    </message>
    <message>
        <source>Schatten abschneiden</source>
        <translation>Schatten kappen</translation>
    </message>
    <message>
        <source>Schatten anpassen</source>
        <translation>Schatten anpassen</translation>
    </message>
    <message>
        <source>Schwarzpunkt</source>
        <translation>Schwarzpunkt</translation>
    </message>
    <message>
        <source>Weißpunkt</source>
        <translation>Weißpunkt</translation>
    </message>
    <message>
        <source>automatischer Schwarz/Weißpunkt</source>
        <translation>Schwarz-/Weißpunkt (Auto)</translation>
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
        <source>manueller Schwarz/Weißpunkt</source>
        <translation>Schwarz-/Weißpunkt (Hand)</translation>
    </message>
    <message>
        <source>schwarz</source>
        <translation>schwarz</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Gamma Korrektur</source>
        <translation>Hellt die Mitteltöne auf oder dunkelt sie ab. Schwarz und Weiß bleiben, wie sie sind.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Helligkeit</source>
        <translation>Macht das ganze Bild heller oder dunkler. Für kleine Korrekturen der Belichtung.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Kontrast</source>
        <translation>Vergrößert oder verkleinert den Abstand von hell und dunkel. Gegen flaue oder harte Bilder.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI GradationLagrange Gradationskurve</source>
        <translation>Bestimmt für jede Helligkeit, wie hell sie wird. Eine leichte S-Form gibt mehr Kontrast.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Lichter abschneiden</source>
        <translation>Was heller ist als dieser Wert, wird auf ihn begrenzt. Nimmt überstrahlten Stellen die Schärfe.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Lichter anpassen</source>
        <translation>Macht nur helle Bereiche heller oder dunkler. Nach links bekommt ein blasser Himmel Zeichnung.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten abschneiden</source>
        <translation>Was dunkler ist als dieser Wert, wird schwarz. Verbirgt Rauschen in tiefen Schatten.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten anpassen</source>
        <translation>Macht nur dunkle Bereiche heller oder dunkler. Nach rechts zeigen Schatten mehr Details.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Schwarzpunkt</source>
        <translation>Was dunkler ist, wird schwarz, der Rest gestreckt. Gegen graue Schleier.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Weißpunkt</source>
        <translation>Was heller ist, wird weiß, der Rest gestreckt. Gibt dunklen Aufnahmen Glanz.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBasicTools</source>
        <translation>Die drei Grundregler für die Belichtung. Für rasche Korrekturen am ganzen Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradationLagrange</source>
        <translation>Formt die Helligkeit mit einer Kurve. Für feine Arbeit am Kontrast.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightShadow</source>
        <translation>Verändert Lichter und Schatten getrennt. Holt Zeichnung zurück, wo es zu hell oder zu dunkel ist.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelautomaticbwpoint</source>
        <translation>Streckt die Töne von Schwarz bis Weiß. Gegen flaue Bilder, ohne einen Regler.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelmanualbwpoint</source>
        <translation>Sie bestimmen, was schwarz und was weiß wird. Wenn die Automatik zu viel oder zu wenig streckt.</translation>
    </message>
    <message>
        <source>weiß</source>
        <translation>weiß</translation>
    </message>
    <message>
        <source>Breite</source>
        <translation>Breite</translation>
    </message>
    <message>
        <source>Details</source>
        <translation>Details</translation>
    </message>
    <message>
        <source>Glättung</source>
        <translation>Glättung</translation>
    </message>
    <message>
        <source>Intensives Leuchten</source>
        <translation>Intensives Leuchten</translation>
    </message>
    <message>
        <source>Kissen</source>
        <translation>Kissen</translation>
    </message>
    <message>
        <source>Kreis</source>
        <translation>Kreis</translation>
    </message>
    <message>
        <source>Körnung</source>
        <translation>Körnung</translation>
    </message>
    <message>
        <source>Körnung hinzufügen</source>
        <translation>Körnung hinzufügen</translation>
    </message>
    <message>
        <source>Links</source>
        <translation>Links</translation>
    </message>
    <message>
        <source>Linsenkorrektur</source>
        <translation>Linsenkorrektur</translation>
    </message>
    <message>
        <source>Motiv</source>
        <translation>Motiv</translation>
    </message>
    <message>
        <source>Oben</source>
        <translation>Oben</translation>
    </message>
    <message>
        <source>Rahmen</source>
        <translation>Rahmen</translation>
    </message>
    <message>
        <source>Randfarbe</source>
        <translation>Randfarbe</translation>
    </message>
    <message>
        <source>Randlicht-Verteilung</source>
        <translation>Randlicht-Verteilung</translation>
    </message>
    <message>
        <source>Rechts</source>
        <translation>Rechts</translation>
    </message>
    <message>
        <source>Rundung</source>
        <translation>Rundung</translation>
    </message>
    <message>
        <source>Seitenverhältnis</source>
        <translation>Seitenverhältnis</translation>
    </message>
    <message>
        <source>Tonne</source>
        <translation>Tonne</translation>
    </message>
    <message>
        <source>Unten</source>
        <translation>Unten</translation>
    </message>
    <message>
        <source>Vignettierung</source>
        <translation>Vignettierung</translation>
    </message>
    <message>
        <source>Weiche Details</source>
        <translation>Weiche Details</translation>
    </message>
    <message>
        <source>Weicher Kontrast</source>
        <translation>Weicher Kontrast</translation>
    </message>
    <message>
        <source>tooltip AR Border Breite</source>
        <translation>Wie breit der Rahmen ist. Schmal fasst das Bild ein, breit wirkt wie ein Passepartout.</translation>
    </message>
    <message>
        <source>tooltip AR Border Randfarbe</source>
        <translation>Die Farbe des Rahmens. Weiß und Schwarz passen fast immer.</translation>
    </message>
    <message>
        <source>tooltip AR Border Rundung</source>
        <translation>Rundet die Ecken und macht den inneren Rand weicher. Ganz links bleibt er gerade und hart.</translation>
    </message>
    <message>
        <source>tooltip GE LensCorrection Position</source>
        <translation>Die Mitte der Verzeichnung. Nur für beschnittene Fotos verschieben.</translation>
    </message>
    <message>
        <source>tooltip GE LensCorrection Stärke</source>
        <translation>Biegt gerade Linien nach außen oder innen. Richten Sie sich nach einer Kante am Bildrand.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Glättung</source>
        <translation>Macht das Korn gröber und weicher. Für den Eindruck empfindlicher Filme.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Körnung</source>
        <translation>Legt ein Korn wie von Film über das Bild. Belebt glatte Flächen und Schwarzweißbilder.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Glättung</source>
        <translation>Wie weit das Licht der Ränder ins Bild reicht. Hoch gibt einen sanften Verlauf.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Links</source>
        <translation>Der linke Rand leuchtet ins Bild oder dunkelt es ab. Wie eine Lampe oder ein Schatten von dort.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Oben</source>
        <translation>Der obere Rand leuchtet ins Bild oder dunkelt es ab. Wie eine Lampe oder ein Schatten von dort.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Rechts</source>
        <translation>Der rechte Rand leuchtet ins Bild oder dunkelt es ab. Wie eine Lampe oder ein Schatten von dort.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Stärke</source>
        <translation>Wie kräftig die Ränder leuchten oder abdunkeln. Links von der Mitte kehrt sich die Wirkung um.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Unten</source>
        <translation>Der untere Rand leuchtet ins Bild oder dunkelt es ab. Wie eine Lampe oder ein Schatten von dort.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Glättung</source>
        <translation>Der Umkreis, dessen Helligkeit zählt. Hoch formt das Licht im ganzen Bild, gering einzelne Motive.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Stärke</source>
        <translation>Verstärkt weiches Licht und Schatten, links gleicht es sie aus. Für ruhige Bilder ohne harte Kanten.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Details</source>
        <translation>Hebt Details gegen ihre Umgebung hervor oder nimmt sie zurück. Negativ gibt Porträts weiche Haut.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Glättung</source>
        <translation>Der Umkreis, mit dem verglichen wird. Gering betrifft feine Details, hoch auch große Formen.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette Aspekt</source>
        <translation>Die Form des Verlaufs. Vom Kreis bis zum Seitenverhältnis des Bildes.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette Farbton</source>
        <translation>Die Farbe, in der die Ränder auslaufen. Weiß lässt sie neutral.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette position</source>
        <translation>Die Mitte des Verlaufs. Setzen Sie sie auf Ihr Motiv.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette schärfe</source>
        <translation>Wie rasch der Verlauf einsetzt. Niedrig bleibt er unauffällig.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette vignette</source>
        <translation>Dunkelt die Ränder ab oder hellt sie auf. Dunkle Ränder lenken den Blick in die Mitte.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddGrain</source>
        <translation>Gibt dem Bild das Korn von Film. Passt zu Schwarzweiß und alten Farben.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBorder</source>
        <translation>Fasst das Bild in einen farbigen Rahmen. Als letzter Schritt vor dem Druck.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensCorrection</source>
        <translation>Biegt Linien gerade, die das Objektiv krümmt. Für Gebäude und Horizonte.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftBorderlight</source>
        <translation>Lässt jeden Bildrand leuchten oder dunkler werden. Gleicht einseitiges Licht aus.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftContrast</source>
        <translation>Formt das Licht über große Flächen. Für mehr Stimmung ohne harte Kanten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftDetail</source>
        <translation>Betont Details auf weiche Art oder nimmt sie zurück. Für Porträts und ruhige Landschaften.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRGBContrast</source>
        <translation>Lässt Farben von innen leuchten. Für Blüten, Glas und Lichter.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelVignette</source>
        <translation>Dunkelt die Ränder ab oder hellt sie auf. Lenkt den Blick auf das Motiv.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Glättung</source>
        <translation>Wie weit das Leuchten reicht. Gering betont Kanten, hoch ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Leuchten</source>
        <translation>Lässt helle Farben strahlen und dunkle tiefer werden. Für Blüten, Glas und Abendlicht.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>1</source>
        <translation>1</translation>
    </message>
    <message>
        <source>10</source>
        <translation>10</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualität</translation>
    </message>
    <message>
        <source>Schärfen</source>
        <translation>Schärfen</translation>
    </message>
    <message>
        <source>Schärfen Luminance (HD)</source>
        <translation>Luminanz schärfen (HD)</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Qualität</source>
        <translation>Wie gründlich nach ähnlichen Stellen gesucht wird. Höher ist sauberer und dauert länger.</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Stärke</source>
        <translation>Wie deutlich feine Strukturen hervortreten. Prüfen Sie die Wirkung bei 100 %.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDLumSharpen</source>
        <translation>Schärft Strukturen und lässt Rauschen in Ruhe. Gründlicher und langsamer als „Schärfen“.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSharpen</source>
        <translation>Schärft feine Kanten, ohne Farben zu verändern. Am besten als letzter Filter.</translation>
    </message>
    <message>
        <source>Abdunkeln</source>
        <translation>Abdunkeln</translation>
    </message>
    <message>
        <source>Aura</source>
        <translation>Aura</translation>
    </message>
    <message>
        <source>Himmel entrauschen</source>
        <translation>Himmel entrauschen</translation>
    </message>
    <message>
        <source>Himmelfarbe</source>
        <translation>Himmelfarbe</translation>
    </message>
    <message>
        <source>chromatische Aberrationen korrigieren</source>
        <translation>Farbsäume korrigieren</translation>
    </message>
    <message>
        <source>kantenerhaltende Weichzeichnung</source>
        <translation>Kantentreu weichzeichnen</translation>
    </message>
    <message>
        <source>tooltip CO CA Radius</source>
        <translation>Der Umkreis, in dem nach Farbsäumen gesucht wird. Größer für breite Säume.</translation>
    </message>
    <message>
        <source>tooltip CO CA Schärfe</source>
        <translation>Entfärbt farbige Säume an Kanten. Nur so stark, dass echte Farben bleiben.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Abdunkeln</source>
        <translation>Dunkelt das Bild unter dem Leuchten ab. So tritt die Aura stärker hervor.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Intensität</source>
        <translation>Wie hell die Aura leuchtet. Wenig wirkt wie ein Weichzeichner, viel wie ein Traumbild.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Radius</source>
        <translation>Wie weit die Aura reicht. Größer macht das Licht gleichmäßiger.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Radius</source>
        <translation>Der Umkreis, der geglättet wird. Größer beruhigt auch breite Flecken.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Schärfe</source>
        <translation>Wie viel Struktur erhalten bleibt. Weiter rechts wird das Bild weicher.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Color</source>
        <translation>Nur diese Farbe wird geglättet. Nehmen Sie sie mit der Pipette vom Himmel.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Radius</source>
        <translation>Der Umkreis, der geglättet wird. Größer beruhigt auch breite Flecken.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Schärfe</source>
        <translation>Wie stark der Himmel geglättet wird. Wolken bleiben bei niedrigen Werten erhalten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChromaticAberration</source>
        <translation>Entfernt farbige Säume, die Objektive an Kanten erzeugen. Am besten als erster Filter.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGaussAura</source>
        <translation>Legt einen weichen Schein über das Bild. Für verträumte Porträts und Blüten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelImageSmooth</source>
        <translation>Glättet Flächen und hält an Kanten an. Für Haut, Hintergründe und starkes Rauschen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSkySmooth</source>
        <translation>Glättet nur Flächen in der Farbe des Himmels. Wenn dort Rauschen oder Flecken stören.</translation>
    </message>
    <message>
        <source>Lichtkompression</source>
        <translation>Lichtkompression</translation>
    </message>
    <message>
        <source>Makrodetail</source>
        <translation>Makrodetail</translation>
    </message>
    <message>
        <source>Mikrodetail</source>
        <translation>Mikrodetail</translation>
    </message>
    <message>
        <source>Tonemapping Fattal</source>
        <translation>Tonemapping Fattal</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMfattal</source>
        <translation>Bringt große Helligkeitsunterschiede in einen Bereich, den der Bildschirm zeigt. Für Motive mit hellem Himmel und tiefen Schatten.</translation>
    </message>
    <message>
        <source>tooltip TM Intensität</source>
        <translation>Wie stark Helligkeit und Umgebung angeglichen werden. Viel zeigt mehr Zeichnung in Licht und Schatten.</translation>
    </message>
    <message>
        <source>tooltip TM Lichtkompression</source>
        <translation>Hält sehr helle Bereiche zurück. Gegen überstrahlten Himmel.</translation>
    </message>
    <message>
        <source>tooltip TM Makrodetail</source>
        <translation>Ohne Wirkung auf das Bild. Der Wert bleibt in der Voreinstellung erhalten.</translation>
    </message>
    <message>
        <source>tooltip TM Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip TM Mikrodetail</source>
        <translation>Ohne Wirkung auf das Bild. Der Wert bleibt in der Voreinstellung erhalten.</translation>
    </message>
    <message>
        <source>tooltip TM Radius</source>
        <translation>Der Umkreis, in dem Helligkeit verglichen wird. Klein betont Details, groß wirkt natürlicher.</translation>
    </message>
    <message>
        <source>Bogenminuten</source>
        <translation>Bogenminuten</translation>
    </message>
    <message>
        <source>Drehung</source>
        <translation>Drehung</translation>
    </message>
    <message>
        <source>Horizont ausrichten</source>
        <translation>Horizont ausrichten</translation>
    </message>
    <message>
        <source>Motiv verkleinern</source>
        <translation>Motiv verkleinern</translation>
    </message>
    <message>
        <source>Twist</source>
        <translation>Verdrehung</translation>
    </message>
    <message>
        <source>Zentrum</source>
        <translation>Zentrum</translation>
    </message>
    <message>
        <source>tooltip GE AddFrame Zentrum</source>
        <translation>Der Punkt, der beim Verkleinern stehen bleibt. So rückt das Motiv aus der Mitte.</translation>
    </message>
    <message>
        <source>tooltip GE AddFrame Zoom</source>
        <translation>Verkleinert das Bild und lässt ringsum Platz. Für einen Rahmen oder Text am Rand.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Bogenminuten</source>
        <translation>Dreht das Bild in feinen Schritten. Richten Sie Horizont oder Hauswände gerade.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zentrum</source>
        <translation>Der Punkt, um den sich das Bild dreht. Setzen Sie ihn auf die Horizontlinie.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zoom</source>
        <translation>Vergrößert das Bild. Blendet die leeren Ecken nach dem Drehen aus.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Twist</source>
        <translation>Dreht die Mitte anders als den Rand. Gibt dem Bild einen Strudel.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Winkel</source>
        <translation>Dreht das Bild um einen Punkt. Für schräge Ausschnitte und gekippte Aufnahmen.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zentrum</source>
        <translation>Der Punkt, um den sich das Bild dreht. Er bleibt an seinem Platz.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zoom</source>
        <translation>Vergrößert das Bild. Blendet die leeren Ecken nach dem Drehen aus.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddFrame</source>
        <translation>Verkleinert das Bild in seiner Fläche. Schafft Platz für einen Rahmen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHorizon</source>
        <translation>Dreht das Bild um bis zu zehn Grad. Für Fotos, die leicht gekippt sind.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRotate</source>
        <translation>Dreht das Bild frei um einen Punkt. Auf Wunsch mit einem Strudel.</translation>
    </message>
    <message>
        <source>Dichte</source>
        <translation>Dichte</translation>
    </message>
    <message>
        <source>Farbverlauf</source>
        <translation>Farbverlauf</translation>
    </message>
    <message>
        <source>Helligkeitsverlauf</source>
        <translation>Helligkeitsverlauf</translation>
    </message>
    <message>
        <source>Nebel</source>
        <translation>Nebel</translation>
    </message>
    <message>
        <source>Schärfegrenze</source>
        <translation>Schärfegrenze</translation>
    </message>
    <message>
        <source>Struktur</source>
        <translation>Struktur</translation>
    </message>
    <message>
        <source>Tilt Shift</source>
        <translation>Tilt-Shift</translation>
    </message>
    <message>
        <source>Weichheit</source>
        <translation>Weichheit</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Breite</source>
        <translation>Wie weit der Nebel von der Linie aus reicht.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Dichte</source>
        <translation>Wie stark der Nebel das Bild verhüllt.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Farbton</source>
        <translation>Die Farbe des Nebels.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Position</source>
        <translation>Entlang dieser Linie ist der Nebel am dichtesten.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Struktur</source>
        <translation>Hoch scheinen helle Stellen durch den Nebel.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Typ</source>
        <translation>Die Form der Schwaden.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Breite</source>
        <translation>Wie breit der scharfe Streifen ist.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Farbe</source>
        <translation>Macht die Farben blasser oder so kräftig wie die von Spielzeug.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Radius</source>
        <translation>Wie unscharf das Bild fern der Linie wird.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Schärfegrenze</source>
        <translation>Entlang dieser Linie bleibt das Bild scharf.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Breite</source>
        <translation>Hoch rückt die Färbung näher an die Linie heran.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Farbton</source>
        <translation>Die Farbe des Filters.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Intensität</source>
        <translation>Hoch behält das Gefärbte seine Helligkeit, gering dunkelt der Filter es ab.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Position</source>
        <translation>Entlang dieser Linie bleibt das Bild, wie es ist.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Helligkeit</source>
        <translation>Wie dunkel oder hell das Bild fern der Linie wird.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Weichheit</source>
        <translation>Hoch setzt der Verlauf später und sanfter ein.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltColor</source>
        <translation>Färbt das Bild wie ein Verlaufsfilter, je weiter von einer Linie, desto mehr.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltFog</source>
        <translation>Legt Nebelschwaden entlang einer Linie über das Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltGamma</source>
        <translation>Dunkelt das Bild wie ein Grauverlaufsfilter ab oder hellt es auf, etwa für den Himmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltShift</source>
        <translation>Lässt nur einen Streifen scharf, sodass die Szene wie ein Modell wirkt.</translation>
    </message>
    <message>
        <source>Farbtonung</source>
        <translation>Farbtonung</translation>
    </message>
    <message>
        <source>Folie</source>
        <translation>Folie</translation>
    </message>
    <message>
        <source>Foto-Reflektor</source>
        <translation>Foto-Reflektor</translation>
    </message>
    <message>
        <source>Lichtquelle</source>
        <translation>Lichtquelle</translation>
    </message>
    <message>
        <source>Lichtschärfe</source>
        <translation>Lichtschärfe</translation>
    </message>
    <message>
        <source>Lichttuner</source>
        <translation>Lichttuner</translation>
    </message>
    <message>
        <source>Transparenz</source>
        <translation>Transparenz</translation>
    </message>
    <message>
        <source>Wachsbild</source>
        <translation>Wachsbild</translation>
    </message>
    <message>
        <source>Weiches Relief</source>
        <translation>Weiches Relief</translation>
    </message>
    <message>
        <source>fein</source>
        <translation>fein</translation>
    </message>
    <message>
        <source>grob</source>
        <translation>grob</translation>
    </message>
    <message>
        <source>solide</source>
        <translation>solide</translation>
    </message>
    <message>
        <source>tooltip AR Plastics Details</source>
        <translation>Wie breit die Falten der Folie sind.</translation>
    </message>
    <message>
        <source>tooltip AR Plastics Transparenz</source>
        <translation>Von einem milchigen Überzug bis zur klaren Folie, die nur an den Falten glänzt.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbton</source>
        <translation>Die Farbe des Materials, aus dem das Relief zu sein scheint.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbtonung</source>
        <translation>Wie sehr der Farbton die eigenen Farben des Bildes ersetzt.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Glättung</source>
        <translation>Hoch bleiben vom Relief nur die großen Formen.</translation>
    </message>
    <message>
        <source>tooltip CO AddReflector Farbe</source>
        <translation>Die Farbe des Reflektors. Gold wärmt, Weiß bleibt neutral.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Lichtschärfe</source>
        <translation>Hoch werden die Lichter enger und heller, die Schatten tiefer.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Position</source>
        <translation>Woher das Licht kommt. Je weiter von der Mitte, desto flacher fällt es ein.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Radius</source>
        <translation>Wie breit Licht und Schatten an den Konturen werden.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddReflector</source>
        <translation>Hellt das Motiv von einer Seite farbig auf, wie ein Reflektor im Studio.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightTuner</source>
        <translation>Setzt das Licht neu: Was ihm zugewandt ist, wird heller, das Abgewandte dunkler.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPlastics</source>
        <translation>Legt eine glänzende Folie über das Bild, die an den Konturen Falten wirft.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRelief</source>
        <translation>Macht aus dem Bild ein weiches, getontes Relief wie aus Bronze oder Ton.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWaxPaint</source>
        <translation>Lässt das Bild aussehen wie in Wachs modelliert.</translation>
    </message>
    <message>
        <source>50</source>
        <translation>50</translation>
    </message>
    <message>
        <source>Blitz</source>
        <translation>Blitz</translation>
    </message>
    <message>
        <source>Bogen links</source>
        <translation>Bogen links</translation>
    </message>
    <message>
        <source>Bogen rechts</source>
        <translation>Bogen rechts</translation>
    </message>
    <message>
        <source>Dynamik</source>
        <translation>Dynamik</translation>
    </message>
    <message>
        <source>Energie</source>
        <translation>Energie</translation>
    </message>
    <message>
        <source>Fluktuation</source>
        <translation>Fluktuation</translation>
    </message>
    <message>
        <source>Form</source>
        <translation>Form</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Größe</translation>
    </message>
    <message>
        <source>Himmelschärfe</source>
        <translation>Himmelschärfe</translation>
    </message>
    <message>
        <source>Horizont</source>
        <translation>Horizont</translation>
    </message>
    <message>
        <source>Höhe</source>
        <translation>Höhe</translation>
    </message>
    <message>
        <source>Lichtschein</source>
        <translation>Lichtschein</translation>
    </message>
    <message>
        <source>Linsenreflexion</source>
        <translation>Linsenreflexion</translation>
    </message>
    <message>
        <source>Mond</source>
        <translation>Mond</translation>
    </message>
    <message>
        <source>Neumond</source>
        <translation>Neumond</translation>
    </message>
    <message>
        <source>Phase</source>
        <translation>Phase</translation>
    </message>
    <message>
        <source>Polarlicht</source>
        <translation>Polarlicht</translation>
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
        <source>Regenbogen</source>
        <translation>Regenbogen</translation>
    </message>
    <message>
        <source>Sternenhimmel</source>
        <translation>Sternenhimmel</translation>
    </message>
    <message>
        <source>Strahlen</source>
        <translation>Strahlen</translation>
    </message>
    <message>
        <source>Teilung</source>
        <translation>Teilung</translation>
    </message>
    <message>
        <source>Variante</source>
        <translation>Variante</translation>
    </message>
    <message>
        <source>Variation</source>
        <translation>Variation</translation>
    </message>
    <message>
        <source>Weiß</source>
        <translation>Weiß</translation>
    </message>
    <message>
        <source>tooltip AR Flash Aura</source>
        <translation>Wie weit und hell der Blitz seine Umgebung erleuchtet.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Breite</source>
        <translation>Wie dick der Blitz ist.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Dynamik</source>
        <translation>Wie wild der Blitz im Zickzack läuft.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Energie</source>
        <translation>Mit mehr Energie wird der Blitz heller und reicht weiter.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Farbton</source>
        <translation>Die Farbe des Lichts.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Position</source>
        <translation>Der Blitz beginnt am ersten Punkt und zielt auf den zweiten.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Teilung</source>
        <translation>Wie oft sich der Blitz verästelt.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Variation</source>
        <translation>Jede Stellung gibt einen anderen Blitz.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Form</source>
        <translation>Von Stern und Raute über den Kreis in der Mitte bis fast zum Quadrat.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Größe</source>
        <translation>Wie weit das Licht ins Bild strahlt.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Intensität</source>
        <translation>Wie hell das Licht ist.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Lichtquelle</source>
        <translation>Wo das Licht im Bild steht.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Strahlen</source>
        <translation>Wie viele Strahlen vom Licht ausgehen.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Stärke</source>
        <translation>Wie deutlich die Strahlen hervortreten.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Farbe</source>
        <translation>Von Weiß über Gelb bis zum Rot eines tief stehenden Mondes.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Größe</source>
        <translation>Wie groß der Mond ist.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Intensität</source>
        <translation>Wie hell der Mond scheint.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Leuchten</source>
        <translation>Wie weit und hell der Hof um den Mond ist.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Phase</source>
        <translation>In der Mitte ist Vollmond. Zu beiden Seiten wird er zur Sichel und verschwindet.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Position</source>
        <translation>Die Mitte des Mondes.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Fluktuation</source>
        <translation>Wie viele Falten und Wellen der Vorhang wirft.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Höhe</source>
        <translation>Wie hoch der Vorhang ist.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Intensität</source>
        <translation>Wie hell der Vorhang leuchtet.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Position</source>
        <translation>Der Vorhang folgt dieser Linie.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Variante</source>
        <translation>Jede Stellung gibt einen anderen Vorhang.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Bogen links</source>
        <translation>Wo der Bogen links beginnt.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Bogen rechts</source>
        <translation>Wo der Bogen rechts endet.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Breite</source>
        <translation>Wie breit das Band der Farben ist.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Intensität</source>
        <translation>Wie hell der Bogen leuchtet.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Position</source>
        <translation>Verschiebt den Bogen. Sein Mittelpunkt liegt ein Stück unter diesem Punkt.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Radius</source>
        <translation>Wie weit sich der Bogen spannt.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Dichte</source>
        <translation>Wie viele Sterne erscheinen.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Größe</source>
        <translation>Wie groß die hellsten Sterne werden.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelfarbe</source>
        <translation>Die Farbe des Himmels in Ihrem Bild. Nur auf ihr erscheinen Sterne.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelschärfe</source>
        <translation>Hoch gilt nur als Himmel, was der Himmelfarbe sehr nahe kommt.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Horizont</source>
        <translation>Sterne stehen nur über dieser Höhe und verblassen zu ihr hin.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlash</source>
        <translation>Zeichnet einen verästelten Blitz mit seinem Schein ins Bild. In großen Fotos wirkt das anders als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensFlare</source>
        <translation>Fügt ein Gegenlicht mit der Kette seiner Reflexe im Objektiv hinzu.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensGlow</source>
        <translation>Setzt einen strahlenden Lichtschein ins Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMoon</source>
        <translation>Setzt einen Mond in beliebiger Phase an den Himmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolarLight</source>
        <translation>Hängt den wehenden Vorhang eines Polarlichts in den Himmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRegenbogen</source>
        <translation>Spannt einen Regenbogen über das Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStars</source>
        <translation>Dunkelt den Himmel ab und streut Sterne hinein.</translation>
    </message>
    <message>
        <source>wenige</source>
        <translation>wenige</translation>
    </message>
    <message>
        <source>zunehmend</source>
        <translation>zunehmend</translation>
    </message>
    <message>
        <source>Basis</source>
        <translation>Basis</translation>
    </message>
    <message>
        <source>Feuer</source>
        <translation>Feuer</translation>
    </message>
    <message>
        <source>Flammen</source>
        <translation>Flammen</translation>
    </message>
    <message>
        <source>Hitze</source>
        <translation>Hitze</translation>
    </message>
    <message>
        <source>Kirlian Leuchten</source>
        <translation>Kirlian-Leuchten</translation>
    </message>
    <message>
        <source>Kirlian Weichzeichnung</source>
        <translation>Kirlian-Weichzeichnung</translation>
    </message>
    <message>
        <source>Kohäsion</source>
        <translation>Kohäsion</translation>
    </message>
    <message>
        <source>LEER</source>
        <translation>ohne Wirkung</translation>
    </message>
    <message>
        <source>Länge</source>
        <translation>Länge</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>Original</translation>
    </message>
    <message>
        <source>Rauch</source>
        <translation>Rauch</translation>
    </message>
    <message>
        <source>Unruhe</source>
        <translation>Unruhe</translation>
    </message>
    <message>
        <source>Verflüssigen</source>
        <translation>Verflüssigen</translation>
    </message>
    <message>
        <source>Wind</source>
        <translation>Wind</translation>
    </message>
    <message>
        <source>Wirbel</source>
        <translation>Wirbel</translation>
    </message>
    <message>
        <source>tooltip AR Fire Aura</source>
        <translation>Wie stark der Feuerschein die Umgebung erleuchtet.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Farbton</source>
        <translation>Die Farbe der Flammen.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Flammen</source>
        <translation>Von vielen kleinen Zungen bis zu großen, ruhigen Flammen.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Hitze</source>
        <translation>Wie hell das Feuer brennt.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Kohäsion</source>
        <translation>Wie sehr die Formen des Bildes die Flammen ablenken.</translation>
    </message>
    <message>
        <source>tooltip AR Fire LEER</source>
        <translation>Ohne Wirkung auf das Bild.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Länge</source>
        <translation>Wie hoch die Flammen schlagen.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Wind</source>
        <translation>Treibt die Flammen nach links oder rechts.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Dichte</source>
        <translation>Wie stark der Rauch das Bild verhüllt.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Farbton</source>
        <translation>Die Farbe des Rauchs.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Glättung</source>
        <translation>Von feinen Fäden bis zu weichen Schwaden.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Kohäsion</source>
        <translation>Wie sehr die Formen des Bildes den Rauch ablenken.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke LEER</source>
        <translation>Ohne Wirkung auf das Bild.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Variation</source>
        <translation>Jede Stellung gibt andere Wirbel.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Wind</source>
        <translation>Treibt den Rauch nach links oder rechts.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Wirbel</source>
        <translation>Wie stark der Rauch beim Aufsteigen verwirbelt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFire</source>
        <translation>Lässt Flammen aus den Konturen schlagen. Mit Formen bestimmen Sie, was brennt. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFluidKirlian</source>
        <translation>Lässt das Bild zerfließen wie nasse Farbe. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelKirlian</source>
        <translation>Lässt aus allen Konturen Licht strömen wie eine elektrische Entladung. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSmoke</source>
        <translation>Lässt Rauch von den Konturen aufsteigen. Mit Formen bestimmen Sie, was qualmt. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftKirlian</source>
        <translation>Verwischt das Bild entlang seiner Helligkeitsverläufe wie mit einem weichen Pinsel. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Glättung</source>
        <translation>Hoch folgen die Bahnen nur den großen Formen und werden ruhiger.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Kohäsion</source>
        <translation>Links breitet sich das Helle aus, rechts das Dunkle.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Länge</source>
        <translation>Wie weit die Farben verlaufen.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Basis</source>
        <translation>Ob die Strahlen zur dunklen oder zur hellen Seite einer Kontur laufen.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Farbton</source>
        <translation>Die Farbe, in der die Strahlen auslaufen.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Glättung</source>
        <translation>Hoch folgen die Bahnen nur den großen Formen und werden ruhiger.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Kohäsion</source>
        <translation>In der Mitte sind die Strahlen gerade, zu beiden Seiten biegen die Formen des Bildes sie.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Leuchten</source>
        <translation>Wie hell die Strahlen leuchten.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Länge</source>
        <translation>Wie weit die Strahlen reichen.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Original</source>
        <translation>Wie viel vom Bild unter dem Leuchten bleibt. Bei 0 steht es auf Schwarz.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Unruhe</source>
        <translation>Lässt die Strahlen zufällig zittern und ausfransen.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Glättung</source>
        <translation>Hoch folgen die Bahnen nur den großen Formen und werden ruhiger.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Kohäsion</source>
        <translation>Links breitet sich das Helle aus, rechts das Dunkle.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Länge</source>
        <translation>Wie weit die Farben verlaufen.</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>-</source>
        <translation>-</translation>
    </message>
    <message>
        <source>1:1</source>
        <translation>1:1</translation>
    </message>
    <message>
        <source>Brechung</source>
        <translation>Brechung</translation>
    </message>
    <message>
        <source>Emitter</source>
        <translation>Streuung</translation>
    </message>
    <message>
        <source>Glasscheibe</source>
        <translation>Glasscheibe</translation>
    </message>
    <message>
        <source>Luftblasen</source>
        <translation>Luftblasen</translation>
    </message>
    <message>
        <source>Regen</source>
        <translation>Regen</translation>
    </message>
    <message>
        <source>Richtung</source>
        <translation>Richtung</translation>
    </message>
    <message>
        <source>Schnee</source>
        <translation>Schnee</translation>
    </message>
    <message>
        <source>Schraffur</source>
        <translation>Schraffur</translation>
    </message>
    <message>
        <source>Seifenblasen</source>
        <translation>Seifenblasen</translation>
    </message>
    <message>
        <source>Spiegelung</source>
        <translation>Spiegelung</translation>
    </message>
    <message>
        <source>flach</source>
        <translation>flach</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Dichte</source>
        <translation>Wie viele Blasen es sind.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Emitter</source>
        <translation>Wie weit die Blasen um ihre Quelle streuen.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Größe</source>
        <translation>Wie groß die größten Blasen werden.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Intensität</source>
        <translation>Wie hell die Blasen glänzen.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Position</source>
        <translation>Die Quelle, aus der die Blasen kommen.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Dichte</source>
        <translation>Wie dicht die Striche liegen.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Intensität</source>
        <translation>Wie stark jeder Strich deckt.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Länge</source>
        <translation>Wie lang die Striche sind.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Richtung</source>
        <translation>Nach welcher Seite die Striche laufen.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Dichte</source>
        <translation>Vom Nieseln bis zum Wolkenbruch.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Länge</source>
        <translation>Wie lang die Spuren der Tropfen sind.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Richtung</source>
        <translation>Nach welcher Seite der Wind den Regen treibt.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Transparenz</source>
        <translation>Hoch ist der Regen kaum noch zu sehen.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Brechung</source>
        <translation>Vom stillen Wasser bis zu kräftigen Wellen.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Horizont</source>
        <translation>Auf dieser Höhe beginnt das Wasser.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Intensität</source>
        <translation>Wie sehr das Spiegelbild den Grund verdeckt.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Winkel</source>
        <translation>Je flacher der Blick aufs Wasser, desto gestauchter das Spiegelbild.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Dichte</source>
        <translation>Von einzelnen Flocken bis zum Schneetreiben.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Größe</source>
        <translation>Wie groß die vordersten Flocken sind.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Intensität</source>
        <translation>Wie hell die Flocken sind.</translation>
    </message>
    <message>
        <source>tooltip GE GlasStruct Brechung</source>
        <translation>Wie stark das Glas das Bild verzerrt und schattiert.</translation>
    </message>
    <message>
        <source>tooltip GE GlasStruct Struktur</source>
        <translation>Wie groß die Dellen im Glas sind.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAirBubbles</source>
        <translation>Lässt Luftblasen aufsteigen wie unter Wasser.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGlasStruct</source>
        <translation>Zeigt das Bild wie durch eine Scheibe aus Strukturglas.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHatching</source>
        <translation>Zeichnet das Bild mit schrägen Strichen in seinen eigenen Farben nach. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRain</source>
        <translation>Lässt es im Bild regnen. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelReflection</source>
        <translation>Macht den unteren Teil des Bildes zu Wasser, in dem sich der obere spiegelt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSnow</source>
        <translation>Lässt es im Bild schneien.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoapBubbles</source>
        <translation>Lässt schillernde Seifenblasen durchs Bild schweben.</translation>
    </message>
    <message>
        <source>3D-Schneedecke</source>
        <translation>3D-Schneedecke</translation>
    </message>
    <message>
        <source>3D-Struktur</source>
        <translation>3D-Struktur</translation>
    </message>
    <message>
        <source>Belichtung</source>
        <translation>Belichtung</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dsnowcover</source>
        <translation>Lässt Schnee fallen, der auf dem Relief der Tiefenkarte liegen bleibt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dstructure</source>
        <translation>Bestreut einen Tiefenbereich mit Blättern, Steinen, Blüten oder Funken. Nahe sind größer.</translation>
    </message>
    <message>
        <source>0</source>
        <translation>0</translation>
    </message>
    <message>
        <source>1000</source>
        <translation>1000</translation>
    </message>
    <message>
        <source>Belichtungsfehler</source>
        <translation>Belichtungsfehler</translation>
    </message>
    <message>
        <source>Feinheit</source>
        <translation>Feinheit</translation>
    </message>
    <message>
        <source>Flaggen</source>
        <translation>Flaggen</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Lichter</translation>
    </message>
    <message>
        <source>Lichtrahmen</source>
        <translation>Lichtrahmen</translation>
    </message>
    <message>
        <source>Motive (Fußball)</source>
        <translation>Motive (Fußball)</translation>
    </message>
    <message>
        <source>Motive (Halloween)</source>
        <translation>Motive (Halloween)</translation>
    </message>
    <message>
        <source>Prägung</source>
        <translation>Prägung</translation>
    </message>
    <message>
        <source>Rand</source>
        <translation>Rand</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Schatten</translation>
    </message>
    <message>
        <source>Struktur (Doppelbelichtung)</source>
        <translation>Struktur (Doppelbelichtung)</translation>
    </message>
    <message>
        <source>Struktur (Feuerwerk)</source>
        <translation>Struktur (Feuerwerk)</translation>
    </message>
    <message>
        <source>Struktur (Filmrahmen)</source>
        <translation>Struktur (Filmrahmen)</translation>
    </message>
    <message>
        <source>Struktur (Glow)</source>
        <translation>Struktur (Glow)</translation>
    </message>
    <message>
        <source>Struktur (Leinen)</source>
        <translation>Struktur (Leinen)</translation>
    </message>
    <message>
        <source>Struktur (Licht)</source>
        <translation>Struktur (Licht)</translation>
    </message>
    <message>
        <source>Struktur (Metalle)</source>
        <translation>Struktur (Metalle)</translation>
    </message>
    <message>
        <source>Struktur (Papier)</source>
        <translation>Struktur (Papier)</translation>
    </message>
    <message>
        <source>Struktur (Projektion)</source>
        <translation>Struktur (Projektion)</translation>
    </message>
    <message>
        <source>Struktur (Puzzle)</source>
        <translation>Struktur (Puzzle)</translation>
    </message>
    <message>
        <source>Struktur (Risse)</source>
        <translation>Struktur (Risse)</translation>
    </message>
    <message>
        <source>Struktur (Spot)</source>
        <translation>Struktur (Spot)</translation>
    </message>
    <message>
        <source>Struktur (Staub)</source>
        <translation>Struktur (Staub)</translation>
    </message>
    <message>
        <source>Struktur (Stein)</source>
        <translation>Struktur (Stein)</translation>
    </message>
    <message>
        <source>Struktur (Stoffe)</source>
        <translation>Struktur (Stoffe)</translation>
    </message>
    <message>
        <source>Struktur (Tonung)</source>
        <translation>Struktur (Tonung)</translation>
    </message>
    <message>
        <source>Struktur (Vignette)</source>
        <translation>Struktur (Vignette)</translation>
    </message>
    <message>
        <source>Struktur (Wellen)</source>
        <translation>Struktur (Wellen)</translation>
    </message>
    <message>
        <source>Vignette</source>
        <translation>Vignette</translation>
    </message>
    <message>
        <source>Würfel</source>
        <translation>Würfel</translation>
    </message>
    <message>
        <source>Zufall</source>
        <translation>Zufall</translation>
    </message>
    <message>
        <source>bleichen</source>
        <translation>bleichen</translation>
    </message>
    <message>
        <source>tief</source>
        <translation>tief</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelCubify</source>
        <translation>Setzt das Bild aus kleinen, schattierten Würfeln zusammen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFaultExposure</source>
        <translation>Fügt Brandstellen und Streifen hinzu, wie auf einem Film, der Licht bekommen hat.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlags</source>
        <translation>Legt die Flagge eines Landes über das Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHWMotiv</source>
        <translation>Legt Kürbisse, Fledermäuse, Geister und andere Gruselfiguren über das Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightBorder</source>
        <translation>Lässt die Ränder des Bildes leuchten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMotiv</source>
        <translation>Legt Ball, Schuh, Pokal, Trikot oder Spielfeld über das Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCloth</source>
        <translation>Lässt das Bild wie auf Stoff gedruckt aussehen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCrack</source>
        <translation>Überzieht das Bild mit Rissen, wie alten Lack oder trockene Erde.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDouble</source>
        <translation>Belichtet das Bild ein zweites Mal: mit sich selbst, mit Wolken, Bäumen, Bergen oder einer Stadt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDust</source>
        <translation>Streut Staub, Haare und Fusseln über das Bild, wie auf einem alten Film.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFilmframe</source>
        <translation>Gibt dem Bild den Rand eines Films, auf Wunsch mit Kratzern und Flecken.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFirework</source>
        <translation>Setzt ein leuchtendes Feuerwerk an den Himmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureGlow</source>
        <translation>Setzt ein farbiges Leuchten mit weitem Schein ins Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLight</source>
        <translation>Lässt farbiges Licht ins Bild fallen, wie durch ein undichtes Gehäuse.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLinen</source>
        <translation>Lässt das Bild wie auf Leinwand gemalt aussehen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureMetal</source>
        <translation>Legt das Bild auf ein glänzendes Blech im Seitenlicht.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePaper</source>
        <translation>Lässt das Bild wie auf raues, geripptes oder zerknittertes Papier gedruckt aussehen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureProjection</source>
        <translation>Zeigt das Bild wie ein Dia, das auf eine Wand oder ein Tuch geworfen wird.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePuzzle</source>
        <translation>Teilt das Bild in Puzzleteile.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureSpot</source>
        <translation>Fügt den Lichtkegel eines Scheinwerfers hinzu.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureStone</source>
        <translation>Lässt das Bild wie auf Fels, Mauer oder Pflaster gemalt aussehen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureTone</source>
        <translation>Färbt das Bild mit Farbwolken oder Verläufen. Seine Helligkeit bleibt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureVignette</source>
        <translation>Macht den Rand des Bildes in einer gewählten Form dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureWave</source>
        <translation>Zeigt das Bild wie unter bewegtem Wasser.</translation>
    </message>
    <message>
        <source>tooltip TX 3dsnowcover Belichtung</source>
        <translation>Hellt den Schnee auch dort auf, wo das Bild dunkel ist.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Radius</source>
        <translation>Wie weit davor und dahinter noch gestreut wird.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Tiefe</source>
        <translation>In welcher Entfernung am dichtesten gestreut wird.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Dichte</source>
        <translation>Wie viele Teilchen über das Bild gestreut werden.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Intensität</source>
        <translation>Wie deutlich die Textur im Bild zu sehen ist.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Typ</source>
        <translation>Die Textur, die auf das Bild wirkt.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Größe</source>
        <translation>Wie groß die einzelnen Teilchen sind.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Größe</source>
        <translation>Wie groß die Würfel sind. Im fertigen Bild wirken sie kleiner als in der Vorschau.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Rand</source>
        <translation>Die Breite der schwarzen Fugen zwischen den Würfeln.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Transparenz</source>
        <translation>Lässt die Einzelheiten des Bildes durch die Würfel scheinen.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Aura</source>
        <translation>Wie weit und hell das Licht ins Bild hineinscheint.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Größe</source>
        <translation>Schiebt das Licht über die Bildränder hinaus, sodass weniger davon zu sehen ist.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Farbton</source>
        <translation>Dreht die Farben der Textur im Farbkreis.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Feinheit</source>
        <translation>Wie oft sich das Muster im Bild wiederholt. Höhere Werte machen es feiner.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Größe</source>
        <translation>Wie groß die Textur im Bild erscheint.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Lichtquelle</source>
        <translation>Woher das Licht auf die Oberfläche fällt.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Position</source>
        <translation>Verschiebt die Textur über dem Bild.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Prägung</source>
        <translation>Wie stark die Höhen und Tiefen der Oberfläche hervortreten.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Sättigung</source>
        <translation>Macht die Farben der Textur blasser oder kräftiger.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Unschärfe</source>
        <translation>Wie weit die unebene Oberfläche das Bild verzieht.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Winkel</source>
        <translation>Dreht die Textur über dem Bild.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDouble Kontrast</source>
        <translation>Der Kontrast der zweiten Belichtung. Ganz links bleibt von ihr ein grauer Schleier.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Intensität</source>
        <translation>Nach links wird der Staub weiß wie auf einem Abzug, nach rechts schwarz wie auf einem Dia. In der Mitte verschwindet er.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Zufall</source>
        <translation>Jeder Wert verteilt den Staub anders.</translation>
    </message>
    <message>
        <source>tooltip TX StructureFirework Zufall</source>
        <translation>Lässt die Funken zittern: je höher, desto körniger ihre Spuren.</translation>
    </message>
    <message>
        <source>tooltip TX StructureLight Intensität</source>
        <translation>Wie hell das hinzugefügte Licht ist.</translation>
    </message>
    <message>
        <source>tooltip TX StructurePaper Farbton</source>
        <translation>Die Farbe des Papiers, die das Bild annimmt.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Belichtung</source>
        <translation>Je länger, desto mehr überstrahlt das Bild die Wand.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Perspektive</source>
        <translation>Nach links wird die Mitte des Bildes vergrößert, nach rechts ist mehr vom Ganzen zu sehen.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Spiegelung</source>
        <translation>Stellt das Bild auf den Kopf, wie in einer Lochkamera.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Farbton</source>
        <translation>Die Farbe des Lichtkegels.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Sättigung</source>
        <translation>Nach rechts verschwindet der schwache Schein, und nur der Kern des Kegels bleibt.</translation>
    </message>
    <message>
        <source>tooltip TX StructureTone Lichter</source>
        <translation>Dämpft die Lichter zum Grau hin, wie bei einem verblichenen Abzug.</translation>
    </message>
    <message>
        <source>tooltip TX StructureTone Schatten</source>
        <translation>Hellt die Schatten zum Grau hin auf, wie bei einem verblichenen Abzug.</translation>
    </message>
    <message>
        <source>tooltip TX StructureVignette Rundung</source>
        <translation>Weitet die freie Mitte und drängt die Vignette an den Rand.</translation>
    </message>
    <message>
        <source>tooltip TX StructureVignette Vignette</source>
        <translation>Nach links wird der Rand heller, nach rechts dunkler.</translation>
    </message>
    <message>
        <source>Bokeh</source>
        <translation>Bokeh</translation>
    </message>
    <message>
        <source>Fokus</source>
        <translation>Fokus</translation>
    </message>
    <message>
        <source>Licht-Bokeh</source>
        <translation>Licht-Bokeh</translation>
    </message>
    <message>
        <source>Weichzeichnung</source>
        <translation>Weichzeichnung</translation>
    </message>
    <message>
        <source>tooltip CO Sättigung</source>
        <translation>Macht die Farben blasser oder kräftiger.</translation>
    </message>
    <message>
        <source>tooltip GE Zentrum</source>
        <translation>Die Mitte der Wirkung im Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBokehBlur</source>
        <translation>Unschärfe wie von einem Objektiv: Lichter nehmen die Form der Blende an.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBokehLight</source>
        <translation>Legt leuchtende Formen um die Lichter; das Bild bleibt scharf.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFocus</source>
        <translation>Hält eine Stelle scharf und lässt den Rest verschwimmen.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Leuchten</source>
        <translation>Wie sehr die Lichter hervorstrahlen.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Präzision</source>
        <translation>Höher zeichnet die Formen feiner und dauert länger.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Typ</source>
        <translation>Die Form, die unscharfe Lichter annehmen.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Unschärfe</source>
        <translation>Wie groß die Formen werden.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Winkel</source>
        <translation>Dreht die Formen.</translation>
    </message>
    <message>
        <source>tooltip SM Focus Radius</source>
        <translation>Die Größe des scharfen Bereichs.</translation>
    </message>
    <message>
        <source>tooltip SM Focus Weichzeichnung</source>
        <translation>Wie unscharf das Bild wird.</translation>
    </message>
    <message>
        <source>0 Uhr</source>
        <translation>0 Uhr</translation>
    </message>
    <message>
        <source>0m</source>
        <translation>0 m</translation>
    </message>
    <message>
        <source>24 Uhr</source>
        <translation>24 Uhr</translation>
    </message>
    <message>
        <source>50m</source>
        <translation>50 m</translation>
    </message>
    <message>
        <source>Bleach Bypass</source>
        <translation>Bleach Bypass</translation>
    </message>
    <message>
        <source>Bleichung</source>
        <translation>Bleichung</translation>
    </message>
    <message>
        <source>Cyan-Rot</source>
        <translation>Cyan-Rot</translation>
    </message>
    <message>
        <source>Farbbalance</source>
        <translation>Farbbalance</translation>
    </message>
    <message>
        <source>Farbkanäle mischen</source>
        <translation>Farbkanäle mischen</translation>
    </message>
    <message>
        <source>Gelb-Blau</source>
        <translation>Gelb-Blau</translation>
    </message>
    <message>
        <source>Grün-Blau</source>
        <translation>Grün-Blau</translation>
    </message>
    <message>
        <source>Korrektur</source>
        <translation>Korrektur</translation>
    </message>
    <message>
        <source>Magenta-Grün</source>
        <translation>Magenta-Grün</translation>
    </message>
    <message>
        <source>Originalbild einblenden</source>
        <translation>Originalbild einblenden</translation>
    </message>
    <message>
        <source>Rot-Blau</source>
        <translation>Rot-Blau</translation>
    </message>
    <message>
        <source>Rot-Grün</source>
        <translation>Rot-Grün</translation>
    </message>
    <message>
        <source>Rote Augen</source>
        <translation>Rote Augen</translation>
    </message>
    <message>
        <source>Solarize</source>
        <translation>Solarisieren</translation>
    </message>
    <message>
        <source>Tageszeit</source>
        <translation>Tageszeit</translation>
    </message>
    <message>
        <source>Uhrzeit</source>
        <translation>Uhrzeit</translation>
    </message>
    <message>
        <source>Unter Wasser</source>
        <translation>Unter Wasser</translation>
    </message>
    <message>
        <source>Wassertiefe</source>
        <translation>Wassertiefe</translation>
    </message>
    <message>
        <source>graue Tinte</source>
        <translation>graue Tinte</translation>
    </message>
    <message>
        <source>invers</source>
        <translation>invers</translation>
    </message>
    <message>
        <source>tooltip AR ColorSolarize Stärke</source>
        <translation>Wie oft sich die Töne umkehren.</translation>
    </message>
    <message>
        <source>tooltip AR UnderWater Wassertiefe</source>
        <translation>Je tiefer, desto mehr Farben schluckt das Wasser.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange GB</source>
        <translation>Mischt die beiden Kanäle; ganz rechts sind sie vertauscht.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange RB</source>
        <translation>Mischt die beiden Kanäle; ganz rechts sind sie vertauscht.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange RG</source>
        <translation>Mischt die beiden Kanäle; ganz rechts sind sie vertauscht.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTint Bleichung</source>
        <translation>Wie weit die Farben verblassen.</translation>
    </message>
    <message>
        <source>tooltip CO Daytime Uhrzeit</source>
        <translation>Die Stunde, deren Helligkeit und Lichtfarbe das Bild bekommt.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Blau</source>
        <translation>Verschiebt alle Farben zur einen oder zur anderen Seite.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Grün</source>
        <translation>Verschiebt alle Farben zur einen oder zur anderen Seite.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Rot</source>
        <translation>Verschiebt alle Farben zur einen oder zur anderen Seite.</translation>
    </message>
    <message>
        <source>tooltip CO OriginalBlend Intensität</source>
        <translation>Nach rechts kommt das Original zurück, nach links wirken die Filter davor stärker.</translation>
    </message>
    <message>
        <source>tooltip CO RedEyes Korrektur</source>
        <translation>Je stärker, desto blassere Rottöne werden erfasst.</translation>
    </message>
    <message>
        <source>tooltip LI BleachBypass Stärke</source>
        <translation>Wie hart der Kontrast wird.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBleachBypass</source>
        <translation>Harter Kontrast und blasse Farben, wie im Kinofilm.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorBalance</source>
        <translation>Verschiebt die Farben zwischen drei Paaren von Gegenfarben.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorExchange</source>
        <translation>Blendet Farbkanäle ineinander, bis sie vertauscht sind.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorSolarize</source>
        <translation>Kehrt die hellen Töne um, wie bei stark überbelichtetem Film.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorTint</source>
        <translation>Bleicht das Bild aus, wie einen Druck mit grauer statt schwarzer Tinte.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDaytime</source>
        <translation>Gibt dem Bild das Licht einer Tageszeit.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOriginalBlend</source>
        <translation>Mischt das Bild, wie es vor allen Filtern war, wieder hinzu.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRedEyes</source>
        <translation>Entfärbt kräftiges Rot. Am besten mit einer Form auf die Augen begrenzen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelUnderWater</source>
        <translation>Taucht das Bild in das blaugrüne Licht der Tiefe.</translation>
    </message>
    <message>
        <source>Dezember</source>
        <translation>Dezember</translation>
    </message>
    <message>
        <source>Histogramm Abgleich</source>
        <translation>Histogrammabgleich</translation>
    </message>
    <message>
        <source>Jahreszeit</source>
        <translation>Jahreszeit</translation>
    </message>
    <message>
        <source>Januar</source>
        <translation>Januar</translation>
    </message>
    <message>
        <source>Polfilter</source>
        <translation>Polfilter</translation>
    </message>
    <message>
        <source>Schwarz</source>
        <translation>Schwarz</translation>
    </message>
    <message>
        <source>Spreizung</source>
        <translation>Spreizung</translation>
    </message>
    <message>
        <source>Tag</source>
        <translation>Tag</translation>
    </message>
    <message>
        <source>Weißkorrektur</source>
        <translation>Weißkorrektur</translation>
    </message>
    <message>
        <source>gewogener Schwarz/Weißpunkt</source>
        <translation>Schwarz-/Weißpunkt (robust)</translation>
    </message>
    <message>
        <source>tooltip CO Polfilter Lichter</source>
        <translation>Wie sehr sich die Lichter von den abgedunkelten Tönen abheben.</translation>
    </message>
    <message>
        <source>tooltip CO Style Details</source>
        <translation>Wie stark feine Strukturen hervortreten.</translation>
    </message>
    <message>
        <source>tooltip CO Yeartime Tag</source>
        <translation>Der Tag im Jahr, dessen Stimmung das Bild bekommt.</translation>
    </message>
    <message>
        <source>tooltip LI AdjustLuminance Tonwert</source>
        <translation>Macht diesen Bereich der Töne dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip LI BWcorrection Schwarz</source>
        <translation>Weniger oder mehr von dieser Farbe in den Schatten.</translation>
    </message>
    <message>
        <source>tooltip LI BWcorrection Weiß</source>
        <translation>Weniger oder mehr von dieser Farbe in den Lichtern.</translation>
    </message>
    <message>
        <source>tooltip LI HistogramEqualize Stärke</source>
        <translation>Wie stark der Filter das Bild verändert.</translation>
    </message>
    <message>
        <source>tooltip LI WeighedBW Spreizung</source>
        <translation>Je höher, desto mehr vom Bild wird ganz schwarz und ganz weiß.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBWcorrection</source>
        <translation>Regelt Helligkeit und Farbstich der Lichter und der Schatten getrennt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHistogramEqualize</source>
        <translation>Verteilt die Töne gleichmäßig von Schwarz bis Weiß.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolfilter</source>
        <translation>Klare Details, satte Farben und ein dunkler Himmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWeighedBW</source>
        <translation>Spreizt die Töne von Schwarz bis Weiß und übergeht dabei Ausreißer.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelYeartime</source>
        <translation>Gibt dem Bild die Farben und das Licht einer Jahreszeit.</translation>
    </message>
    <message>
        <source>20</source>
        <translation>20</translation>
    </message>
    <message>
        <source>Chrominanz ausgleichen</source>
        <translation>Chrominanz ausgleichen</translation>
    </message>
    <message>
        <source>Entrauschen (soften)</source>
        <translation>Entrauschen (weich)</translation>
    </message>
    <message>
        <source>Iterationen</source>
        <translation>Iterationen</translation>
    </message>
    <message>
        <source>Konturen</source>
        <translation>Konturen</translation>
    </message>
    <message>
        <source>Local Contour</source>
        <translation>Lokale Konturen</translation>
    </message>
    <message>
        <source>Neon Leuchten</source>
        <translation>Neonleuchten</translation>
    </message>
    <message>
        <source>Schärfen HD Gradient</source>
        <translation>Konturen schärfen (HD)</translation>
    </message>
    <message>
        <source>Veiling Glare</source>
        <translation>Streulicht entfernen</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Iteration</source>
        <translation>Wie oft der Filter wiederholt wird. Mehr Durchgänge wirken stärker und dauern länger.</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Stärke</source>
        <translation>Wie stark der Filter das Bild verändert.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Konturen</source>
        <translation>Je höher, desto schwächere Konturen werden mitgeschärft.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Qualität</source>
        <translation>Wie weit nach ähnlichen Stellen gesucht wird. Höher ist sauberer und dauert länger.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Stärke</source>
        <translation>Wie stark der Filter das Bild verändert.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Konturen</source>
        <translation>Je höher, desto schwächere Konturen bleiben erhalten.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Qualität</source>
        <translation>Wie weit nach ähnlichen Stellen gesucht wird. Höher ist sauberer und dauert länger.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Stärke</source>
        <translation>Wie stark der Filter das Bild verändert.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Stärke</source>
        <translation>Zeichnet die Konturen dunkel oder hell nach.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Stärke</source>
        <translation>Wie viel vom Schleier entfernt wird.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBalanceChroma</source>
        <translation>Bändigt grelle Farben, ohne ihre Helligkeit zu ändern.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradientHDSharpen</source>
        <translation>Schärft Konturen und lässt ruhige Flächen, wie sie sind.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradientSoften</source>
        <translation>Glättet ruhige Flächen und lässt Konturen, wie sie sind.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalContour</source>
        <translation>Zieht helle oder dunkle Konturen entlang der Kanten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelNeonLight</source>
        <translation>Lässt einen Farbton wie eine Neonröhre leuchten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelVeilingGlare</source>
        <translation>Entfernt den Schleier von Streulicht und Dunst.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Abdunkeln</source>
        <translation>Dunkelt das Bild hinter dem Leuchten ab.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Farbton</source>
        <translation>Der Farbton, auf den der Filter wirkt.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Intensity</source>
        <translation>Wie hell der Farbton leuchtet.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Softness</source>
        <translation>Wie weich sich der Schein ausbreitet.</translation>
    </message>
    <message>
        <source>11</source>
        <translation>11</translation>
    </message>
    <message>
        <source>200</source>
        <translation>200</translation>
    </message>
    <message>
        <source>Details restaurieren</source>
        <translation>Details restaurieren</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Entrauschen</translation>
    </message>
    <message>
        <source>Entrauschen (Banding)</source>
        <translation>Entrauschen (Verläufe)</translation>
    </message>
    <message>
        <source>Entrauschen (Farbe)</source>
        <translation>Entrauschen (Farbe)</translation>
    </message>
    <message>
        <source>Entrauschen (Flächen glätten)</source>
        <translation>Entrauschen (Flächen glätten)</translation>
    </message>
    <message>
        <source>Entrauschen (Gap Fill)</source>
        <translation>Entrauschen (Lücken füllen)</translation>
    </message>
    <message>
        <source>Entrauschen (Iterativ)</source>
        <translation>Entrauschen (schrittweise)</translation>
    </message>
    <message>
        <source>Entrauschen (Median)</source>
        <translation>Entrauschen (Median)</translation>
    </message>
    <message>
        <source>Entrauschen (Varianz)</source>
        <translation>Entrauschen (Varianz)</translation>
    </message>
    <message>
        <source>Entrauschen Chrominance (HD)</source>
        <translation>Entrauschen (HD)</translation>
    </message>
    <message>
        <source>Entrauschen Farbwolken</source>
        <translation>Farbwolken entfernen</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (HD iter)</source>
        <translation>Luminanz entrauschen (sanft)</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (HD)</source>
        <translation>Luminanz entrauschen (HD)</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (UHD)</source>
        <translation>Luminanz entrauschen (UHD)</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Glätten</translation>
    </message>
    <message>
        <source>Grenzwert</source>
        <translation>Grenzwert</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Intensität</source>
        <translation>Wie stark das Rauschen geglättet wird. Zu weit rechts gehen auch feine Details verloren.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Intensität</source>
        <translation>Wie stark das Rauschen geglättet wird. Zu weit rechts gehen auch feine Details verloren.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Intensität</source>
        <translation>Wie stark das Rauschen geglättet wird. Zu weit rechts gehen auch feine Details verloren.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Intensität</source>
        <translation>Wie viel der ursprünglichen Details zurückkommt.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Stärke</source>
        <translation>Wie stark das Rauschen geglättet wird. Zu weit rechts gehen auch feine Details verloren.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Iterationen</source>
        <translation>Wie oft der Filter wiederholt wird. Mehr Durchgänge wirken stärker und dauern länger.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Qualität</source>
        <translation>Wie weit nach ähnlichen Stellen gesucht wird. Höher ist sauberer und dauert länger.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Schärfe</source>
        <translation>Wie stark das Rauschen geglättet wird. Zu weit rechts gehen auch feine Details verloren.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseGapfill Glätten</source>
        <translation>Macht die aufgefüllten Stellen weicher.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseGapfill Grenzwert</source>
        <translation>Bis zu welchem Kontrast etwas als Störung gilt.</translation>
    </message>
    <message>
        <source>tooltip EH Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorClouds</source>
        <translation>Entfernt großflächige Farbflecken in ruhigen Bereichen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseAverage</source>
        <translation>Glättet feines Rauschen und schont Kanten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseBanding</source>
        <translation>Glättet Stufen in sanften Verläufen, etwa im Himmel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseColor</source>
        <translation>Entfernt bunte Sprenkel und lässt die Helligkeit, wie sie ist.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseFlatten</source>
        <translation>Ebnet die Helligkeit ruhiger Flächen ein.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseGapfill</source>
        <translation>Füllt kleine Störungen mit ihrer Umgebung auf.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseHD</source>
        <translation>Entfernt Farb- und Helligkeitsrauschen, indem es ähnliche Stellen mittelt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseIterative</source>
        <translation>Glättet erst grob und dann in immer feineren Durchgängen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumHD</source>
        <translation>Entfernt Rauschen, indem es Stellen ähnlicher Helligkeit mittelt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumIterHD</source>
        <translation>Entfernt Rauschen in vielen sanften Durchgängen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumUHD</source>
        <translation>Sucht besonders weit nach ähnlichen Stellen: sehr sauber, aber langsam.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseMedian</source>
        <translation>Entfernt einzelne Ausreißer wie Hotpixel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseRecover</source>
        <translation>Holt Details zurück, die frühere Filter weggeglättet haben.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseVariance</source>
        <translation>Glättet ruhige Flächen und erhält strukturierte.</translation>
    </message>
    <message>
        <source>3D-Depthmap</source>
        <translation>3D-Tiefenkarte</translation>
    </message>
    <message>
        <source>3D-Raytrace</source>
        <translation>3D-Licht mit Schatten</translation>
    </message>
    <message>
        <source>Precision</source>
        <translation>Genauigkeit</translation>
    </message>
    <message>
        <source>Shadow</source>
        <translation>Schatten</translation>
    </message>
    <message>
        <source>Shadowdepth</source>
        <translation>Schattentiefe</translation>
    </message>
    <message>
        <source>Specularity</source>
        <translation>Glanz</translation>
    </message>
    <message>
        <source>UV</source>
        <translation>Neigung</translation>
    </message>
    <message>
        <source>Z</source>
        <translation>Höhe</translation>
    </message>
    <message>
        <source>Z-UV</source>
        <translation>Anzeige</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Lichtfarbe</source>
        <translation>Die Farbe der Lampe.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Position</source>
        <translation>Wo die Lampe steht.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Precision</source>
        <translation>Höher zeichnet die Schatten genauer und dauert länger.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Radius</source>
        <translation>Wie weit das Licht reicht.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Shadow</source>
        <translation>Wie hart die Schatten einsetzen.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Shadowdepth</source>
        <translation>Wie dunkel die Schatten sind.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Specularity</source>
        <translation>Wie sehr die Oberflächen glänzen.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Tiefe</source>
        <translation>Wie tief die Lampe in der Szene steht.</translation>
    </message>
    <message>
        <source>tooltip AR 3dshowz Z-UV</source>
        <translation>Von der Höhe in Grau bis zur Neigung in Farbe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3draytrace</source>
        <translation>Stellt eine Lampe in die Szene, die Schatten wirft.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dshowz</source>
        <translation>Zeigt die Tiefenkarte anstelle des Bildes.</translation>
    </message>
    <message>
        <source>Artefakte reduzieren</source>
        <translation>Artefakte reduzieren</translation>
    </message>
    <message>
        <source>Dilatation</source>
        <translation>Dilatation</translation>
    </message>
    <message>
        <source>Dither</source>
        <translation>Dither</translation>
    </message>
    <message>
        <source>Dither (Floyd Steinberg)</source>
        <translation>Dither (Floyd Steinberg)</translation>
    </message>
    <message>
        <source>Doppler</source>
        <translation>Doppler</translation>
    </message>
    <message>
        <source>Erosion</source>
        <translation>Erosion</translation>
    </message>
    <message>
        <source>Schwarz-Weiß</source>
        <translation>Schwarz-Weiß</translation>
    </message>
    <message>
        <source>Streuung</source>
        <translation>Streuung</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Qualität</source>
        <translation>Wie oft der Filter wiederholt wird. Mehr Durchgänge wirken stärker und dauern länger.</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Schärfe</source>
        <translation>Je höher, desto mehr zählen nur die nächsten Nachbarn eines Pixels.</translation>
    </message>
    <message>
        <source>tooltip EH DitherFS Intensität</source>
        <translation>Je stärker, desto weniger Tonstufen bleiben und desto gröber wird das Korn.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Qualität</source>
        <translation>Wie weit die Geisterkonturen reichen.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Schärfe</source>
        <translation>Ob die Geisterkonturen hart enden oder weich auslaufen.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Qualität</source>
        <translation>Wie oft der Filter wiederholt wird. Mehr Durchgänge wirken stärker und dauern länger.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Schärfe</source>
        <translation>Je höher, desto mehr zählen nur die nächsten Nachbarn eines Pixels.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Dither</source>
        <translation>Je stärker, desto weniger Tonstufen bleiben und desto gröber wird das Korn.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Korrektur</source>
        <translation>Wie stark ruhige Flächen geglättet werden.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Streuung</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip LI BlackWhite Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip LI BlackWhite Weißpunkt</source>
        <translation>Welchen Anteil seiner Umgebung ein Pixel übertreffen muss, um weiß zu werden.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBlackWhite</source>
        <translation>Macht weiß, was heller ist als seine Umgebung, und alles andere schwarz.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDilate</source>
        <translation>Lässt helle Details wachsen und dunkle schrumpfen. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDitherFS</source>
        <translation>Verringert die Tonstufen und verbirgt die Sprünge in feinem Korn.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDoppler</source>
        <translation>Verdoppelt Kanten zu weichen Geisterkonturen. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelErode</source>
        <translation>Lässt dunkle Details wachsen und helle schrumpfen. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRemoveArtifacts</source>
        <translation>Glättet die Blöcke und Streifen stark komprimierter Bilder.</translation>
    </message>
    <message>
        <source>10000</source>
        <translation>10000</translation>
    </message>
    <message>
        <source>16</source>
        <translation>16</translation>
    </message>
    <message>
        <source>Abstufungen</source>
        <translation>Abstufungen</translation>
    </message>
    <message>
        <source>Anzahl</source>
        <translation>Anzahl</translation>
    </message>
    <message>
        <source>FarbOffset</source>
        <translation>Farbversatz</translation>
    </message>
    <message>
        <source>Farbabstand</source>
        <translation>Farbabstand</translation>
    </message>
    <message>
        <source>Farbkanal Gamma</source>
        <translation>Gamma der Farbkanäle</translation>
    </message>
    <message>
        <source>Farbton Sättigung Belichtung</source>
        <translation>Farbton, Sättigung, Helligkeit</translation>
    </message>
    <message>
        <source>Farbtöne anpassen</source>
        <translation>Farbtöne anpassen</translation>
    </message>
    <message>
        <source>Gamma Blauanteil</source>
        <translation>Gamma Blauanteil</translation>
    </message>
    <message>
        <source>Gamma Grünanteil</source>
        <translation>Gamma Grünanteil</translation>
    </message>
    <message>
        <source>Gamma Rotanteil</source>
        <translation>Gamma Rotanteil</translation>
    </message>
    <message>
        <source>Mandelbrot</source>
        <translation>Mandelbrot</translation>
    </message>
    <message>
        <source>Pop-Art</source>
        <translation>Pop-Art</translation>
    </message>
    <message>
        <source>Psychedelic</source>
        <translation>Psychedelisch</translation>
    </message>
    <message>
        <source>Sin City</source>
        <translation>Sin City</translation>
    </message>
    <message>
        <source>Sin City Invers</source>
        <translation>Sin City Invers</translation>
    </message>
    <message>
        <source>alle</source>
        <translation>alle</translation>
    </message>
    <message>
        <source>tooltip AR Comic Abstufungen</source>
        <translation>In wie viele Stufen die Helligkeit zerfällt. Wenige wirken plakativ.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot FarbOffset</source>
        <translation>Verschiebt die Farbbänder.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Farbton</source>
        <translation>Die Grundfarbe der Figur.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Iterationen</source>
        <translation>Je mehr, desto feiner wird der Rand der Figur.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Position</source>
        <translation>Die Stelle der Figur, die in der Mitte steht.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Zoom</source>
        <translation>Vergrößert die Figur.</translation>
    </message>
    <message>
        <source>tooltip AR Popart Anzahl</source>
        <translation>Wie viele Kacheln nebeneinander liegen.</translation>
    </message>
    <message>
        <source>tooltip AR Popart Farbabstand</source>
        <translation>Wie die Farbe von Kachel zu Kachel springt.</translation>
    </message>
    <message>
        <source>tooltip AR Psycho Farbabstand</source>
        <translation>Wie schnell die Farbe mit der Helligkeit wechselt.</translation>
    </message>
    <message>
        <source>tooltip AR SinCity Farbton</source>
        <translation>Der Farbton, der sich vom übrigen Bild abhebt.</translation>
    </message>
    <message>
        <source>tooltip CO Farbton</source>
        <translation>Dreht alle Farben im Farbkreis.</translation>
    </message>
    <message>
        <source>tooltip CO GammaColor Gamma</source>
        <translation>Nimmt diese Farbe aus den Mitteltönen oder gibt mehr hinein.</translation>
    </message>
    <message>
        <source>tooltip CO HueShift Farbton</source>
        <translation>Dreht nur diesen Farbton zu seinen Nachbarn im Farbkreis.</translation>
    </message>
    <message>
        <source>tooltip CO Style Helligkeit</source>
        <translation>Macht das Ergebnis dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGammaColor</source>
        <translation>Färbt die Mitteltöne; Schwarz und Weiß bleiben.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHSL</source>
        <translation>Ändert Farbton, Sättigung und Helligkeit aller Farben.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHueShift</source>
        <translation>Dreht sechs Farbtöne einzeln im Farbkreis.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelInvSinCity</source>
        <translation>Macht einen Farbton grau und alle anderen kräftiger.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMandelbrot</source>
        <translation>Zeichnet die Mandelbrot-Menge, zum Überblenden mit dem Foto.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPopart</source>
        <translation>Wiederholt das Bild in Kacheln, jede in anderen Farben.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPsycho</source>
        <translation>Verwandelt Helligkeitsstufen in bunte Bänder.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSinCity</source>
        <translation>Ein graues Bild, in dem nur ein Farbton leuchtet.</translation>
    </message>
    <message>
        <source>0%</source>
        <translation>0 %</translation>
    </message>
    <message>
        <source>100%</source>
        <translation>100 %</translation>
    </message>
    <message>
        <source>33%</source>
        <translation>33 %</translation>
    </message>
    <message>
        <source>50%</source>
        <translation>50 %</translation>
    </message>
    <message>
        <source>67%</source>
        <translation>67 %</translation>
    </message>
    <message>
        <source>Dunkelblau</source>
        <translation>Dunkelblau</translation>
    </message>
    <message>
        <source>Dunkelgrün</source>
        <translation>Dunkelgrün</translation>
    </message>
    <message>
        <source>Dunkelrot</source>
        <translation>Dunkelrot</translation>
    </message>
    <message>
        <source>Farbkanal Gradation</source>
        <translation>Gradation der Farbkanäle</translation>
    </message>
    <message>
        <source>Hellblau</source>
        <translation>Hellblau</translation>
    </message>
    <message>
        <source>Hellgrün</source>
        <translation>Hellgrün</translation>
    </message>
    <message>
        <source>Hellrot</source>
        <translation>Hellrot</translation>
    </message>
    <message>
        <source>Licht/Schatten färben</source>
        <translation>Licht/Schatten färben</translation>
    </message>
    <message>
        <source>Lichter färben</source>
        <translation>Lichter färben</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Mitteltöne</translation>
    </message>
    <message>
        <source>Percentile justieren</source>
        <translation>Tonwerte nach Anteilen</translation>
    </message>
    <message>
        <source>Posterize</source>
        <translation>Tontrennung</translation>
    </message>
    <message>
        <source>Schatten färben</source>
        <translation>Schatten färben</translation>
    </message>
    <message>
        <source>Tonwerte justieren</source>
        <translation>Tonwerte justieren</translation>
    </message>
    <message>
        <source>dunkle Lichter</source>
        <translation>dunkle Lichter</translation>
    </message>
    <message>
        <source>dunkle Mitteltöne</source>
        <translation>dunkle Mitteltöne</translation>
    </message>
    <message>
        <source>gewogene Farbkanäle</source>
        <translation>Farbkanäle spreizen</translation>
    </message>
    <message>
        <source>helle Lichter</source>
        <translation>helle Lichter</translation>
    </message>
    <message>
        <source>helle Mitteltöne</source>
        <translation>helle Mitteltöne</translation>
    </message>
    <message>
        <source>helle Schatten</source>
        <translation>helle Schatten</translation>
    </message>
    <message>
        <source>manueller RGB-Punkt</source>
        <translation>Schwarz-/Weißpunkt (RGB)</translation>
    </message>
    <message>
        <source>tiefe Schatten</source>
        <translation>tiefe Schatten</translation>
    </message>
    <message>
        <source>tooltip CO ColorGradation Kurve</source>
        <translation>Über der Diagonale kommt in diesen Tönen mehr von der Farbe hinzu, darunter weniger.</translation>
    </message>
    <message>
        <source>tooltip CO ColorLightShadow Lichter färben</source>
        <translation>Macht die hellen Töne blasser oder farbiger.</translation>
    </message>
    <message>
        <source>tooltip CO ColorLightShadow Schatten färben</source>
        <translation>Macht die dunklen Töne blasser oder farbiger.</translation>
    </message>
    <message>
        <source>tooltip CO ManualRGBpoint Dunkel</source>
        <translation>Nimmt diese Farbe aus den Schatten.</translation>
    </message>
    <message>
        <source>tooltip CO ManualRGBpoint Hell</source>
        <translation>Nach links kommt mehr von dieser Farbe in die Lichter.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Blau</source>
        <translation>Wie weit der blaue Kanal gespreizt wird.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Grün</source>
        <translation>Wie weit der grüne Kanal gespreizt wird.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Rot</source>
        <translation>Wie weit der rote Kanal gespreizt wird.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Lichter</source>
        <translation>Je niedriger, desto mehr vom Bild wird weiß.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Mitteltöne</source>
        <translation>Macht diesen Bereich der Töne dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Schatten</source>
        <translation>Je höher, desto mehr vom Bild wird schwarz.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAdjustLuminance</source>
        <translation>Regelt die Helligkeit in acht Bereichen von den Schatten bis zu den Lichtern.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorGradation</source>
        <translation>Eine Gradationskurve für jeden Farbkanal.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorLightShadow</source>
        <translation>Regelt die Farbigkeit von Lichtern und Schatten getrennt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelManualRGBpoint</source>
        <translation>Setzt Schwarz- und Weißpunkt für jeden Farbkanal einzeln.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPosterize</source>
        <translation>Teilt die Helligkeit in Stufen, wie auf einem Plakat.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWeighedRGB</source>
        <translation>Spreizt jeden Farbkanal für sich und nimmt so Farbstiche heraus.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelpercentbwpoint</source>
        <translation>Setzt Schwarz, Mittelgrau und Weiß nach Anteilen der Pixel.</translation>
    </message>
    <message>
        <source>Aspekt</source>
        <translation>Seitenverhältnis</translation>
    </message>
    <message>
        <source>Beugung</source>
        <translation>Beugung</translation>
    </message>
    <message>
        <source>Bubble-Tea</source>
        <translation>Bubble-Tea</translation>
    </message>
    <message>
        <source>Chromatische Verschiebung</source>
        <translation>Chromatische Verschiebung</translation>
    </message>
    <message>
        <source>Mitte</source>
        <translation>Mitte</translation>
    </message>
    <message>
        <source>Raster</source>
        <translation>Raster</translation>
    </message>
    <message>
        <source>Ränder</source>
        <translation>Ränder</translation>
    </message>
    <message>
        <source>Weiche Kontur</source>
        <translation>Weiche Kontur</translation>
    </message>
    <message>
        <source>Zentrum belichten</source>
        <translation>Zentrum belichten</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Lichtquelle</source>
        <translation>Von wo das Licht auf die Kugeln fällt.</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Raster</source>
        <translation>Die Größe der Kugeln.</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Struktur</source>
        <translation>Wie viel vom Foto in jeder Kugel zu sehen ist.</translation>
    </message>
    <message>
        <source>tooltip CO Style Vignette</source>
        <translation>Macht die Ränder dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip GE ChromaticMove Beugung</source>
        <translation>Je höher, desto mehr bleiben die Säume am Rand.</translation>
    </message>
    <message>
        <source>tooltip GE ChromaticMove Kanal</source>
        <translation>Wie weit dieser Farbkanal verschoben wird.</translation>
    </message>
    <message>
        <source>tooltip LI CenterLight Mitte</source>
        <translation>Macht die Mitte dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContour Glättung</source>
        <translation>Wie breit die Bänder verlaufen.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContour Stärke</source>
        <translation>Zeichnet die Konturen dunkel oder hell nach.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBubble</source>
        <translation>Baut das Bild aus glänzenden Kugeln.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelCenterLight</source>
        <translation>Belichtet Mitte und Ränder getrennt und lenkt so den Blick.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChromaticMove</source>
        <translation>Erzeugt Farbsäume, die zum Rand hin wachsen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftContour</source>
        <translation>Legt weiche helle oder dunkle Bänder entlang der Konturen.</translation>
    </message>
    <message>
        <source>Ausschnitte</source>
        <translation>Ausschnitte</translation>
    </message>
    <message>
        <source>Foto Mosaik</source>
        <translation>Fotomosaik</translation>
    </message>
    <message>
        <source>Foto Themen-Mosaik</source>
        <translation>Themenmosaik</translation>
    </message>
    <message>
        <source>Tonung</source>
        <translation>Tonung</translation>
    </message>
    <message>
        <source>original</source>
        <translation>original</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Ausschnitte</source>
        <translation>In wie viele Teile das Bild je Richtung für die Kacheln zerschnitten wird.</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Feinheit</source>
        <translation>Je feiner, desto mehr und kleinere Kacheln.</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Tonung</source>
        <translation>Färbt jede Kachel in der Farbe der Stelle, die sie bedeckt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFotoMosaik</source>
        <translation>Legt das Bild aus kleinen Ausschnitten seiner selbst.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelThemeMosaik</source>
        <translation>Legt das Bild aus kleinen Bildern eines Themas.</translation>
    </message>
    <message>
        <source>tooltip SM Mosaik Typ</source>
        <translation>Das Thema der Kacheln.</translation>
    </message>
    <message>
        <source>100</source>
        <translation>100</translation>
    </message>
    <message>
        <source>3</source>
        <translation>3</translation>
    </message>
    <message>
        <source>4</source>
        <translation>4</translation>
    </message>
    <message>
        <source>Auflösen</source>
        <translation>Auflösen</translation>
    </message>
    <message>
        <source>Barock Gemälde</source>
        <translation>Barockgemälde</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Deckkraft</translation>
    </message>
    <message>
        <source>Ecken</source>
        <translation>Ecken</translation>
    </message>
    <message>
        <source>Pinsel</source>
        <translation>Pinsel</translation>
    </message>
    <message>
        <source>Pinselstriche</source>
        <translation>Pinselstriche</translation>
    </message>
    <message>
        <source>Pinselzeichnung</source>
        <translation>Pinselzeichnung</translation>
    </message>
    <message>
        <source>Polygonize</source>
        <translation>Vielecke</translation>
    </message>
    <message>
        <source>Relief</source>
        <translation>Relief</translation>
    </message>
    <message>
        <source>Schichten</source>
        <translation>Schichten</translation>
    </message>
    <message>
        <source>Umranden</source>
        <translation>Umranden</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Pinsel</source>
        <translation>Wie groß die Farbflächen werden können.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Relief</source>
        <translation>Wie breit die Grate der Farbe sind.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Schärfe</source>
        <translation>Wie verschieden die Farben innerhalb einer Fläche sein dürfen. Höher fasst mehr zusammen.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild lichtquelle</source>
        <translation>Von wo das Licht auf das Relief fällt.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Deckkraft</source>
        <translation>Wie sehr ein Strich verdeckt, was unter ihm liegt.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Farbschichten</source>
        <translation>Wie viele Lagen immer feinerer Striche aufgetragen werden.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Größe</source>
        <translation>Die Größe der Striche.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Position</source>
        <translation>Von wo das Licht auf das Relief fällt.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Relief</source>
        <translation>Wie plastisch die Farbe aufgetragen ist.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Typ</source>
        <translation>Die Form des Pinsels.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Zufall</source>
        <translation>Jeder Wert verteilt die Striche anders.</translation>
    </message>
    <message>
        <source>tooltip AR Painting Pinsel</source>
        <translation>Wie groß die Farbflächen werden können.</translation>
    </message>
    <message>
        <source>tooltip AR Painting Schärfe</source>
        <translation>Wie verschieden die Farben innerhalb einer Fläche sein dürfen. Höher fasst mehr zusammen.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Auflösen</source>
        <translation>Verschmilzt Vielecke ähnlicher Farbe.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Ecken</source>
        <translation>Dreiecke oder Vierecke.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Feinheit</source>
        <translation>Je feiner, desto mehr und kleinere Vielecke.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Randfarbe</source>
        <translation>Die Farbe der Fugen.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Relief</source>
        <translation>Wie plastisch die Farbe aufgetragen ist.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Struktur</source>
        <translation>Bringt Licht und Schatten des Fotos in die Flächen zurück.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Umranden</source>
        <translation>Wie kräftig die Fugen gezeichnet werden.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOelbild</source>
        <translation>Malt das Bild in dicker Ölfarbe nach, auf die Licht fällt. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPaintbrush</source>
        <translation>Übermalt das Bild mit Schichten von Pinselstrichen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPainting</source>
        <translation>Malt das Bild in glatten Farbflächen nach. In großen Fotos wirkt das feiner als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolygonize</source>
        <translation>Zerlegt das Bild in einfarbige Drei- oder Vierecke, die seinen Kanten folgen.</translation>
    </message>
    <message>
        <source>Schärfen Chrominance (HD)</source>
        <translation>Farbkanäle schärfen (HD)</translation>
    </message>
    <message>
        <source>Schärfen Luminance (UHD)</source>
        <translation>Luminanz schärfen (UHD)</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDSharpen</source>
        <translation>Schärft feine Strukturen in jedem Farbkanal für sich.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelUHDLumSharpen</source>
        <translation>Schärft feinste Strukturen ohne Säume. Sehr gründlich, aber langsam.</translation>
    </message>
    <message>
        <source>Bleichen</source>
        <translation>Bleichen</translation>
    </message>
    <message>
        <source>Bleistiftzeichnung</source>
        <translation>Bleistiftzeichnung</translation>
    </message>
    <message>
        <source>Blenden</source>
        <translation>Blenden</translation>
    </message>
    <message>
        <source>Buntstiftzeichnung</source>
        <translation>Buntstiftzeichnung</translation>
    </message>
    <message>
        <source>C64 Farben</source>
        <translation>C64-Farben</translation>
    </message>
    <message>
        <source>Comic-Stil</source>
        <translation>Comic-Stil</translation>
    </message>
    <message>
        <source>Halftone</source>
        <translation>Punktraster</translation>
    </message>
    <message>
        <source>Kreidezeichnung</source>
        <translation>Kreidezeichnung</translation>
    </message>
    <message>
        <source>Lichtzeichnung</source>
        <translation>Lichtzeichnung</translation>
    </message>
    <message>
        <source>Linienhärte</source>
        <translation>Linienhärte</translation>
    </message>
    <message>
        <source>Linienstärke</source>
        <translation>Linienstärke</translation>
    </message>
    <message>
        <source>Solarisierung</source>
        <translation>Solarisierung</translation>
    </message>
    <message>
        <source>hart</source>
        <translation>hart</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Bleichen</source>
        <translation>Von Kreide in den Farben des Fotos bis zu weißer.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Blenden</source>
        <translation>Wie viel vom Foto durchscheint.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Details</source>
        <translation>Je höher, desto schwächere Kanten werden mitgezeichnet.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Feinheit</source>
        <translation>Macht Striche und Körnung feiner.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Typ</source>
        <translation>Die Körnung des Papiers, an der die Kreide haftet.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Color</source>
        <translation>Die Farbe der Konturen.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Linienstärke</source>
        <translation>Wie viele Konturen nachgezogen werden und wie kräftig.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Solarizing</source>
        <translation>Hellt die Farben auf; die hellsten kehren sich dabei um.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Blenden</source>
        <translation>Wie viel vom Foto durchscheint.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Glätten</source>
        <translation>Wie weit sich der Schein um die Kanten ausbreitet.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Intensität</source>
        <translation>Wie hell die Kanten leuchten.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Kontrast</source>
        <translation>Je höher, desto stärker muss eine Kante sein, um zu leuchten.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Linienhärte</source>
        <translation>Ein weicher Stift zeichnet zart, ein harter drückt kräftig auf.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Linienstärke</source>
        <translation>Wie viele Linien gezeichnet werden und wie breit.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Maskierung</source>
        <translation>Wo der Filter wirkt, nach Helligkeit. So lassen sich etwa Schatten oder Lichter schützen.</translation>
    </message>
    <message>
        <source>tooltip CO C64 Raster</source>
        <translation>Die Größe der Blöcke.</translation>
    </message>
    <message>
        <source>tooltip CO ChalkPaint Color</source>
        <translation>Die Farbe des Papiers.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Intensity</source>
        <translation>Wie dunkel die Punkte sind.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Schärfe</source>
        <translation>Je höher, desto mehr bleiben große Punkte den Schatten vorbehalten.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Size</source>
        <translation>Abstand und Größe der Punkte.</translation>
    </message>
    <message>
        <source>tooltip LI LightPaint Sättigung</source>
        <translation>Macht die Farben blasser oder kräftiger.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelC64</source>
        <translation>Grobe Blöcke in sechzehn Farben, wie auf einem alten Heimcomputer.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChalkPaint</source>
        <translation>Zeichnet die Konturen mit Kreide auf farbiges Papier. In großen Fotos wirkt das anders als in der Vorschau: Beurteilen Sie es in voller Größe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorPencilPaint</source>
        <translation>Zeichnet die Konturen in ihren eigenen Farben auf weißes Papier.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelComicPaint</source>
        <translation>Flache Farben in wenigen Stufen und Konturen aus Tusche, wie in einem Comic.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHalftone</source>
        <translation>Legt ein Punktraster über das Bild, wie im Zeitungsdruck.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightPaint</source>
        <translation>Lässt die Kanten im Dunkeln leuchten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPencilPaint</source>
        <translation>Zeichnet die Konturen mit Bleistift auf weißes Papier.</translation>
    </message>
    <message>
        <source>Farbkanal Weichzeichnung</source>
        <translation>Farbkanäle weichzeichnen</translation>
    </message>
    <message>
        <source>Farbton Weichzeichnung</source>
        <translation>Farbton weichzeichnen</translation>
    </message>
    <message>
        <source>Gauss-Weichzeichnung</source>
        <translation>Gauß-Weichzeichnung</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Blue</source>
        <translation>Wie weich dieser Farbkanal wird.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Green</source>
        <translation>Wie weich dieser Farbkanal wird.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Red</source>
        <translation>Wie weich dieser Farbkanal wird.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Color</source>
        <translation>Der Farbton, auf den der Filter wirkt.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Radius</source>
        <translation>Der Umkreis, den der Filter betrachtet. Klein wirkt auf feine Strukturen, groß auf ganze Flächen.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Schärfe</source>
        <translation>Wie weich die Flächen werden.</translation>
    </message>
    <message>
        <source>tooltip CO GaussSmooth Radius</source>
        <translation>Wie unscharf das Bild wird.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChannelSmooth</source>
        <translation>Zeichnet jeden Farbkanal für sich weich und schont Kanten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorSmooth</source>
        <translation>Glättet nur Flächen eines Farbtons, etwa Haut.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGaussSmooth</source>
        <translation>Zeichnet das ganze Bild gleichmäßig weich.</translation>
    </message>
    <message>
        <source>Detail</source>
        <translation>Detail</translation>
    </message>
    <message>
        <source>Fotostil: Buttercream</source>
        <translation>Fotostil: Buttercream</translation>
    </message>
    <message>
        <source>Fotostil: Cross-Entwicklung</source>
        <translation>Fotostil: Cross-Entwicklung</translation>
    </message>
    <message>
        <source>Fotostil: Dragan</source>
        <translation>Fotostil: Dragan</translation>
    </message>
    <message>
        <source>Fotostil: High-Key</source>
        <translation>Fotostil: High Key</translation>
    </message>
    <message>
        <source>Fotostil: Holga</source>
        <translation>Fotostil: Holga</translation>
    </message>
    <message>
        <source>Fotostil: Indian Summer</source>
        <translation>Fotostil: Indian Summer</translation>
    </message>
    <message>
        <source>Fotostil: Infrarot</source>
        <translation>Fotostil: Infrarot</translation>
    </message>
    <message>
        <source>Fotostil: Lith-Print</source>
        <translation>Fotostil: Lith-Print</translation>
    </message>
    <message>
        <source>Fotostil: Lomo</source>
        <translation>Fotostil: Lomo</translation>
    </message>
    <message>
        <source>Fotostil: Low-Key</source>
        <translation>Fotostil: Low Key</translation>
    </message>
    <message>
        <source>Fotostil: Orton</source>
        <translation>Fotostil: Orton</translation>
    </message>
    <message>
        <source>tooltip CO Style Bleichen</source>
        <translation>Lässt das Bild zu Weiß verblassen.</translation>
    </message>
    <message>
        <source>tooltip CO Style Farbe</source>
        <translation>Macht die Farben blasser oder kräftiger.</translation>
    </message>
    <message>
        <source>tooltip CO Style Farbton</source>
        <translation>Die Farbe, in der das Bild getont wird.</translation>
    </message>
    <message>
        <source>tooltip CO Style Glättung</source>
        <translation>Glättet Haut und andere ruhige Flächen.</translation>
    </message>
    <message>
        <source>tooltip CO Style Intensität</source>
        <translation>Wie ausgeprägt der Stil ist.</translation>
    </message>
    <message>
        <source>tooltip CO Style Kanal</source>
        <translation>Nach rechts färbt diese Farbe die Schatten, nach links die Lichter.</translation>
    </message>
    <message>
        <source>tooltip CO Style Körnung</source>
        <translation>Fügt das Korn eines Films hinzu.</translation>
    </message>
    <message>
        <source>tooltip CO Style Laub</source>
        <translation>Macht das Laub dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip CO Style Leuchten</source>
        <translation>Legt einen weichen Schein über das Bild.</translation>
    </message>
    <message>
        <source>tooltip CO Style Zentrum</source>
        <translation>Die Stelle, die hell und scharf bleibt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleButtercream</source>
        <translation>Weiche, cremige Töne mit blauen Schatten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleCross</source>
        <translation>Verschobene Farben, wie bei einem Film im falschen Entwickler.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleDragan</source>
        <translation>Dramatische Porträts: jede Falte tritt hervor, die Farben sind gedeckt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleHighKey</source>
        <translation>Ein helles, luftiges Bild fast ohne Schatten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleHolga</source>
        <translation>Wie durch eine Plastiklinse: Farbsäume, Unschärfe und dunkle Ecken.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleIndianSummer</source>
        <translation>Färbt grünes Laub herbstlich gelb und rot.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleInfrared</source>
        <translation>Wie auf Infrarotfilm: Laub leuchtet weiß, der Himmel wird dunkel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLithPrint</source>
        <translation>Ein körniger Abzug mit harten Schatten und weichen, getonten Lichtern.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLomo</source>
        <translation>Ein Schnappschuss in kräftigen, warmen Farben mit dunklen Ecken.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLowKey</source>
        <translation>Ein dunkles Bild, aus dem nur die Lichter hervortreten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleOrton</source>
        <translation>Ein verträumtes Leuchten, als läge ein scharfes Dia auf einem unscharfen.</translation>
    </message>
    <message>
        <source>Farbton Kantenverstärker</source>
        <translation>Kantenverstärker (Farbton)</translation>
    </message>
    <message>
        <source>Gemälde</source>
        <translation>Gemälde</translation>
    </message>
    <message>
        <source>Kantenverstärker</source>
        <translation>Kantenverstärker</translation>
    </message>
    <message>
        <source>Tonemapping Gradient-Luminanz</source>
        <translation>Tonemapping Gradient-Luminanz</translation>
    </message>
    <message>
        <source>Tonemapping Konstanter Gradient</source>
        <translation>Tonemapping Konstanter Gradient</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert</source>
        <translation>Tonemapping Mittelwert</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert-Exponent</source>
        <translation>Tonemapping Mittelwert-Exponent</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert-Gradient</source>
        <translation>Tonemapping Mittelwert-Gradient</translation>
    </message>
    <message>
        <source>Tonemapping Quotient</source>
        <translation>Tonemapping Quotient</translation>
    </message>
    <message>
        <source>Tonemapping Sigmoid</source>
        <translation>Tonemapping Sigmoid</translation>
    </message>
    <message>
        <source>Tonemapping Surreal</source>
        <translation>Tonemapping Surreal</translation>
    </message>
    <message>
        <source>automatischer lokaler Weißabgleich</source>
        <translation>Weißabgleich (lokal)</translation>
    </message>
    <message>
        <source>künstlerischer Kantenverstärker</source>
        <translation>Kantenverstärker (künstlerisch)</translation>
    </message>
    <message>
        <source>tooltip CO LocalWhitebalance Stärke</source>
        <translation>Wie viel vom Farbstich entfernt wird.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Farbton</source>
        <translation>Der Farbton, auf den der Filter wirkt.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Makrodetail</source>
        <translation>Wie stark größere Formen hervortreten.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Mikrodetail</source>
        <translation>Wie stark feine Strukturen hervortreten.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelArtworkEnhance</source>
        <translation>Übertreibt die Kanten, bis das Foto wie gemalt wirkt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorEnhance</source>
        <translation>Hebt Kanten nur in Flächen eines Farbtons hervor.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelEnhance</source>
        <translation>Hebt Kanten und Strukturen hervor, ohne Lichthöfe.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalWhitebalance</source>
        <translation>Nimmt Farbstiche heraus, auch wenn sie von Ort zu Ort wechseln.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOilpaint</source>
        <translation>Verwischt Flächen zu Farbflecken und lässt Kanten stehen.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMconstgradlum</source>
        <translation>Gleicht Licht und Schatten aus, zu überall ähnlichem Kontrast.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMgradlum</source>
        <translation>Gleicht Licht und Schatten aus, nach Kontrast und Helligkeit der Umgebung.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMlummeangrad</source>
        <translation>Gleicht Licht und Schatten aus und betont, was heller ist als seine Umgebung.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeandiff</source>
        <translation>Gleicht Licht und Schatten aus, mit übersteigerten Farben und Details.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanexp</source>
        <translation>Gleicht Licht und Schatten aus, mit einer Kurve, die der Umgebung folgt.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanlin</source>
        <translation>Gleicht Licht und Schatten aus, im Verhältnis zur Umgebung.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanlog</source>
        <translation>Gleicht Licht und Schatten aus, sanft nach dem Mittel der Umgebung.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMsigmoid</source>
        <translation>Gleicht Licht und Schatten aus, mit einer S-Kurve.</translation>
    </message>
    <message>
        <source>Airbag</source>
        <translation>Aufblähen</translation>
    </message>
    <message>
        <source>Bewegungsunschärfe reduzieren</source>
        <translation>Bewegungsunschärfe reduzieren</translation>
    </message>
    <message>
        <source>Kreis-Weichzeichnung</source>
        <translation>Kreis-Weichzeichnung</translation>
    </message>
    <message>
        <source>Magnet</source>
        <translation>Magnet</translation>
    </message>
    <message>
        <source>Perspektive korrigieren</source>
        <translation>Perspektive korrigieren</translation>
    </message>
    <message>
        <source>Verwirbeln</source>
        <translation>Verwirbeln</translation>
    </message>
    <message>
        <source>Verzerrung</source>
        <translation>Verzerrung</translation>
    </message>
    <message>
        <source>Warp</source>
        <translation>Zoomstrahlen</translation>
    </message>
    <message>
        <source>Wave Distort</source>
        <translation>Wellen</translation>
    </message>
    <message>
        <source>Wellenreflektion</source>
        <translation>Wellenreflexion</translation>
    </message>
    <message>
        <source>gerichtete Weichzeichnung</source>
        <translation>Gerichtete Weichzeichnung</translation>
    </message>
    <message>
        <source>horizontal Amplitude</source>
        <translation>Amplitude horizontal</translation>
    </message>
    <message>
        <source>horizontal Frequenz</source>
        <translation>Frequenz horizontal</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Amplitude</source>
        <translation>Wie weit die Wellen das Bild in dieser Richtung verschieben.</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Frequenz</source>
        <translation>Wie dicht die Wellen in dieser Richtung aufeinander folgen.</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Wellenreflektion</source>
        <translation>Wie stark die Wellen Licht spiegeln, nach Helligkeit.</translation>
    </message>
    <message>
        <source>tooltip GE Airbag Verzerrung</source>
        <translation>Wie stark sich das Bild wölbt.</translation>
    </message>
    <message>
        <source>tooltip GE Größe</source>
        <translation>Wie weit die Verformung reicht.</translation>
    </message>
    <message>
        <source>tooltip GE Magnet Stärke</source>
        <translation>Nach links zieht sich das Bild zusammen, nach rechts dehnt es sich.</translation>
    </message>
    <message>
        <source>tooltip GE Perspective Horizontal</source>
        <translation>Schwenkt das Bild nach links oder rechts.</translation>
    </message>
    <message>
        <source>tooltip GE Perspective Vertikal</source>
        <translation>Kippt das Bild nach vorn oder hinten.</translation>
    </message>
    <message>
        <source>tooltip GE Twirl Twist</source>
        <translation>Richtung und Stärke des Strudels.</translation>
    </message>
    <message>
        <source>tooltip GE Zoom</source>
        <translation>Vergrößert das Bild, bis keine schwarzen Ränder mehr zu sehen sind.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAirbag</source>
        <translation>Bläht das Bild um eine Stelle herum auf.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDirBlur</source>
        <translation>Verwischt das Bild in einer Richtung, wie bei einem Schwenk.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDirSharpen</source>
        <translation>Schärft entlang der Richtung, in der das Bild verwackelt ist.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMagnet</source>
        <translation>Zieht das Bild zu einer Stelle hin oder stößt es von ihr ab.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPerspective</source>
        <translation>Richtet stürzende Linien auf.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRadialBlur</source>
        <translation>Verwischt das Bild im Kreis, wie bei gedrehter Kamera.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTwirl</source>
        <translation>Dreht einen Strudel in das Bild.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWarp</source>
        <translation>Zieht Strahlen von einer Stelle nach außen, wie beim Zoomen während der Aufnahme.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWaveDistort</source>
        <translation>Wellt das Bild wie eine Wasserfläche.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Leuchten</source>
        <translation>Wie sehr helle Stellen Spuren ziehen.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Länge</source>
        <translation>Wie lang die Spuren werden.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Richtung</source>
        <translation>Richtung und Länge der Bewegung.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Winkel</source>
        <translation>Richtung und Weite der Drehung.</translation>
    </message>
    <message>
        <source>vertikal Amplitude</source>
        <translation>Amplitude vertikal</translation>
    </message>
    <message>
        <source>vertikal Frequenz</source>
        <translation>Frequenz vertikal</translation>
    </message>
</context>
</TS>
