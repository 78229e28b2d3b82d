<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>CCompareDockWidget</name>
    <message>
        <source>Compare Window</source>
        <translation>Vergleich</translation>
    </message>
    <message>
        <source>tooltip Compare Window Vertikal</source>
        <translation>Teilt das Bild senkrecht. Die gefüllte Seite des Symbols zeigt den Zustand vorher.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Horizontal</source>
        <translation>Teilt das Bild waagerecht. Die gefüllte Seite des Symbols zeigt den Zustand vorher.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Diagonal1</source>
        <translation>Teilt das Bild von links unten nach rechts oben. Die gefüllte Seite des Symbols zeigt den Zustand vorher.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Diagonal2</source>
        <translation>Teilt das Bild von links oben nach rechts unten. Die gefüllte Seite des Symbols zeigt den Zustand vorher.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Buffer Flip</source>
        <translation>Vertauscht die Seiten von vorher und nachher</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Toggle</source>
        <translation>Schraffiert im Vergleich die gewählten Helligkeiten, etwa zugelaufene Schatten und ausgefressene Lichter</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Mode</source>
        <translation>Wechselt, was schraffiert wird: Helligkeiten nahe den beiden Grenzen, zwischen ihnen oder außerhalb</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Thresholds</source>
        <translation>Die Grenzen der schraffierten Helligkeiten. Ein Doppelklick setzt eine Grenze zurück.</translation>
    </message>
</context>
<context>
    <name>CCropWindow</name>
    <message>
        <source>Crop Window Exposure Series Title</source>
        <translation>Bildserie zuschneiden</translation>
    </message>
    <message>
        <source>Crop Window Title</source>
        <translation>Zuschnitt und Untertitel</translation>
    </message>
    <message>
        <source>tooltip Crop Window Aspect Free</source>
        <translation>Freies Seitenverhältnis: Ziehen Sie Ecken und Seiten einzeln. Ein Doppelklick in den Ausschnitt zeigt wieder das ganze Bild. Die Pfeiltasten verschieben ihn, mit Umschalt ändern sie seine Größe.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Aspect Ratio</source>
        <translation>Der Ausschnitt behält dieses Verhältnis von Breite zu Höhe.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines None</source>
        <translation>Zeigt den Ausschnitt ohne Hilfslinien.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines GoldenerSchnitt</source>
        <translation>Hilfslinien im Goldenen Schnitt, um das Motiv daran auszurichten. Sie werden nicht gespeichert.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines Drittel</source>
        <translation>Hilfslinien, die den Ausschnitt dritteln, um das Motiv daran auszurichten. Sie werden nicht gespeichert.</translation>
    </message>
    <message>
        <source>Texteingabe</source>
        <translation>Untertitel</translation>
    </message>
    <message>
        <source>tooltip Crop Window SubTitle</source>
        <translation>Dieser Text wird weiß in das gespeicherte Bild geschrieben, etwa ein Titel oder Ihr Name.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Background</source>
        <translation>Legt ein dunkles Feld hinter den Text, damit er auch auf hellem Grund lesbar ist.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Small</source>
        <translation>Kleine Schrift, etwa für eine Signatur.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Normal</source>
        <translation>Mittlere Schrift, etwa für eine Bildunterschrift.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Large</source>
        <translation>Große Schrift, etwa für einen Titel.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Position Bottom</source>
        <translation>Der Text steht am unteren Rand des Ausschnitts.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Position Top</source>
        <translation>Der Text steht am oberen Rand des Ausschnitts.</translation>
    </message>
    <message>
        <source>Reset</source>
        <translation>Zurücksetzen</translation>
    </message>
    <message>
        <source>tooltip Crop Window Reset</source>
        <translation>Zurück zum ganzen Bild, ohne Text und Hilfslinien.</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Übernehmen</translation>
    </message>
    <message>
        <source>tooltip Crop Window Exposure Series Übernehmen</source>
        <translation>Schneidet alle geladenen Fotos zu und stackt sie neu. Ihre Dateien bleiben unverändert; zurück führt nur ein vorher gesetzter Undo-Punkt.</translation>
    </message>
    <message>
        <source>Speichern</source>
        <translation>Speichern</translation>
    </message>
    <message>
        <source>tooltip Crop Window Speichern</source>
        <translation>Speichert diesen Ausschnitt in voller Größe. Die Fotos und das Projekt bleiben ganz.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>tooltip Crop Window Exposure Series Abbrechen</source>
        <translation>Lässt die Fotos, wie sie sind.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Abbrechen</source>
        <translation>Schließt das Fenster, ohne das Bild zu speichern. Zuschnitt und Untertitel bleiben, wie sie vorher waren.</translation>
    </message>
    <message>
        <source>Ausschnitt</source>
        <translation>Ausschnitt</translation>
    </message>
    <message>
        <source>Die Pfeiltasten verschieben ihn, mit Umschalt ändern sie seine Größe.</source>
        <translation>Die Pfeiltasten verschieben ihn, mit Umschalt ändern sie seine Größe.</translation>
    </message>
</context>
<context>
    <name>CGeometryPainter</name>
    <message>
        <source>Geometry Painter</source>
        <translation>Wirkung begrenzen</translation>
    </message>
    <message>
        <source>Rundung</source>
        <translation>Rundung</translation>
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
        <source>tooltip Geometry Window Exponent</source>
        <translation>Macht die gewählte Form zur Raute, zur Ellipse oder zum Rechteck</translation>
    </message>
    <message>
        <source>Schärfe</source>
        <translation>Schärfe</translation>
    </message>
    <message>
        <source>Weich</source>
        <translation>weich</translation>
    </message>
    <message>
        <source>Scharf</source>
        <translation>scharf</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Sharpness</source>
        <translation>Lässt die Wirkung zum Rand der Form weich auslaufen oder scharf enden</translation>
    </message>
    <message>
        <source>Stärke</source>
        <translation>Stärke</translation>
    </message>
    <message>
        <source>Gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>Hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Intensity</source>
        <translation>Wie stark der Filter in der gewählten Form wirkt oder von ihr ferngehalten wird</translation>
    </message>
    <message>
        <source>Reset</source>
        <translation>Zurücksetzen</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Reset</source>
        <translation>Löscht alle Formen: Der Filter wirkt wieder im ganzen Bild</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Alle Formen löschen</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien wirklich gelöscht werden?</source>
        <translation>Sollen alle Formen gelöscht werden?</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Positive</source>
        <translation>Fügt eine Form hinzu, in der der Filter wirkt. Maus oder Pfeiltasten verschieben sie.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Negative</source>
        <translation>Fügt eine Form hinzu, die vom Filter verschont bleibt. Maus oder Pfeiltasten verschieben sie.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Invert Selected</source>
        <translation>Kehrt die gewählte Form um: Sie hält den Filter fern, statt ihn zuzulassen, oder umgekehrt</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Duplicate Selected</source>
        <translation>Legt eine Kopie der gewählten Form in die Bildmitte</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Delete Selected</source>
        <translation>Löscht die gewählte Form</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Invert All</source>
        <translation>Kehrt alle Formen um</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Select Next Geometry</source>
        <translation>Wählt die nächste Form</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Select Previous Geometry</source>
        <translation>Wählt die vorige Form</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Fertig</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Beenden</source>
        <translation>Schließt das Fenster; die Formen bleiben</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries None</source>
        <translation>Zeigt das Bild so, wie es wird</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries Single</source>
        <translation>Hellt auf, wo die gewählte Form den Filter wirken lässt. Rechtsklick: wie stark</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries All</source>
        <translation>Hellt auf, wo alle Formen zusammen den Filter wirken lassen. Rechtsklick: wie stark</translation>
    </message>
    <message>
        <source>Darstellung stark</source>
        <translation>Stark aufhellen</translation>
    </message>
    <message>
        <source>Darstellung normal</source>
        <translation>Normal aufhellen</translation>
    </message>
    <message>
        <source>Darstellung schwach</source>
        <translation>Schwach aufhellen</translation>
    </message>
</context>
<context>
    <name>CSequencePlayer</name>
    <message>
        <source>Sequence Player</source>
        <translation>Bildserien-Player</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Enable Image Blend</source>
        <translation>Blendet von Foto zu Foto weich über</translation>
    </message>
    <message>
        <source>Gewichtung</source>
        <translation>Gewichtung</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Weight Blend</source>
        <translation>Dunkelt jedes Foto dort ab, wo es nichts zum Ergebnis beiträgt</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode PingPong</source>
        <translation>Spielt die Fotos abwechselnd vorwärts und rückwärts</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode Forward</source>
        <translation>Spielt die Fotos vorwärts und beginnt dann von vorn</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode Backward</source>
        <translation>Spielt die Fotos rückwärts und beginnt dann von hinten</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Play Pause</source>
        <translation>Spielt die Fotos ab oder hält sie an</translation>
    </message>
    <message>
        <source>Geschwindigkeit</source>
        <translation>Geschwindigkeit</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Speed</source>
        <translation>Wie schnell die Fotos aufeinander folgen</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Defaults</source>
        <translation>Setzt Überblendung, Gewichtung, Richtung und Geschwindigkeit zurück</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Close</source>
        <translation>Schließt den Player. Das Bild bleibt, wie es ist.</translation>
    </message>
</context>
<context>
    <name>CStencilPainter</name>
    <message>
        <source>Stencil Painter</source>
        <translation>Staub und Kratzer entfernen</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Zoom</source>
        <translation>Vergrößert die Ansicht. Ist sie zu klein, lassen sich die Korrekturen nicht bearbeiten.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Show Variation</source>
        <translation>Zeigt nur die Helligkeitsunterschiede: Staub im Himmel tritt als Ring hervor</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Variation Intensity</source>
        <translation>Macht auch schwache Helligkeitsunterschiede sichtbar</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Stencil Active</source>
        <translation>Zeigt das Bild mit oder ohne Korrekturen</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Show Sources</source>
        <translation>Zeigt für alle Korrekturen, woher sie ihr Bildstück nehmen</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Recalc All</source>
        <translation>Sucht alle Quellen neu, die nicht von Hand gesetzt sind. Hilft, wenn eine Korrektur zu sehen ist, nachdem Filter geändert wurden.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Delete All</source>
        <translation>Löscht alle Korrekturen</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Größe</translation>
    </message>
    <message>
        <source>tooltip Stencil Window New Stencil</source>
        <translation>Der nächste Klick ins Bild deckt die Stelle mit einem passenden Bildstück ab. Maus oder Pfeiltasten verschieben die Korrektur.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window New Stencil Size</source>
        <translation>Wie groß die Stelle ist, die eine neue Korrektur abdeckt</translation>
    </message>
    <message>
        <source>Selektierter Bereich</source>
        <translation>Gewählte Korrektur</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Stencil Size</source>
        <translation>Ändert die Größe der gewählten Korrektur und sucht ihre Quelle neu</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Best Match</source>
        <translation>Sucht für die gewählte Korrektur wieder selbst das passendste Bildstück</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Delete</source>
        <translation>Löscht die gewählte Korrektur</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Fertig</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Finish</source>
        <translation>Schließt das Fenster und malt die Korrekturen ins Ergebnis</translation>
    </message>
    <message>
        <source>Es steht nicht genug Arbeitsspeicher zur Verfügung.</source>
        <translation>Der Arbeitsspeicher reicht nicht.</translation>
    </message>
    <message>
        <source>Alle Korrekturen löschen</source>
        <translation>Alle Korrekturen löschen</translation>
    </message>
    <message>
        <source>Sollen alle Korrekturen wirklich gelöscht werden?</source>
        <translation>Sollen alle Korrekturen gelöscht werden?</translation>
    </message>
    <message>
        <source>Korrektureinheiten</source>
        <translation>Korrekturen</translation>
    </message>
</context>
<context>
    <name>HDRExifDockwidget</name>
    <message>
        <source>GPS auf Google Maps öffnen</source>
        <translation>GPS auf Google Maps öffnen</translation>
    </message>
    <message>
        <source>tooltip GPS auf Google Maps öffnen</source>
        <translation>Zeigt im Browser, wo das Foto aufgenommen wurde</translation>
    </message>
    <message>
        <source>Exif</source>
        <translation>Exif</translation>
    </message>
</context>
<context>
    <name>HDRExposureDockWidget</name>
    <message>
        <source>HDRExposureDockWidget lumetra</source>
        <translation>&lt;h3&gt;Bildserie&lt;/h3&gt;&lt;p&gt;Die Fotos der Bildserie, jedes mit seinem Bild und seinen Gewichten: Was darin hell ist, kommt aus diesem Foto. Ein Klick zeigt das Bild groß und weitere Regler; ein zweiter führt zum Ergebnis zurück. Das Häkchen schaltet ein Foto ab.&lt;/p&gt;&lt;p&gt;Wo das Ergebnis das falsche Foto zeigt, hilft Malen: Klicken Sie auf das Farbfeld des richtigen Fotos, bis es Rot, Grün oder Blau zeigt. Der Pinsel malt mit dem Foto, das seine Farbe trägt.&lt;/p&gt;&lt;p&gt;Ist das Bild überall scharf, wählen Sie eine Voreinstellung.&lt;/p&gt;</translation>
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
        <translation>Klicken Sie, bis das Feld eine Farbe hat. Der Pinsel nimmt dieselbe und malt dann dieses Foto ins Bild.</translation>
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
        <translation>Fügt ein Foto hinzu, das aus dem Referenzfoto mit anderer Belichtung entsteht. Für Motive mit hellen und dunklen Stellen.</translation>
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
        <translation>Referenzfoto</translation>
    </message>
    <message>
        <source>Bildebene hinzufügen</source>
        <translation>Belichtung hinzufügen</translation>
    </message>
    <message>
        <source>Globales Gewicht</source>
        <translation>Gewicht</translation>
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
        <translation>Belichtung</translation>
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
    <name>HDRHistogramDockWidget</name>
    <message>
        <source>Luminanz</source>
        <translation>Helligkeit</translation>
    </message>
    <message>
        <source>tooltip Histogramm Luminanz</source>
        <translation>Zeigt, wie sich die Helligkeit im Bild verteilt</translation>
    </message>
    <message>
        <source>R</source>
        <translation>R</translation>
    </message>
    <message>
        <source>tooltip Histogramm Rotanteil</source>
        <translation>Zeigt, wie sich Rot im Bild verteilt</translation>
    </message>
    <message>
        <source>G</source>
        <translation>G</translation>
    </message>
    <message>
        <source>tooltip Histogramm Grünanteil</source>
        <translation>Zeigt, wie sich Grün im Bild verteilt</translation>
    </message>
    <message>
        <source>B</source>
        <translation>B</translation>
    </message>
    <message>
        <source>tooltip Histogramm Blauanteil</source>
        <translation>Zeigt, wie sich Blau im Bild verteilt</translation>
    </message>
    <message>
        <source>kumulativ</source>
        <translation>Kumulativ</translation>
    </message>
    <message>
        <source>tooltip Histogramm kumulativ</source>
        <translation>Zeigt zu jeder Helligkeit, wie viel vom Bild höchstens so hell ist</translation>
    </message>
    <message>
        <source>tooltip Histogramm groß</source>
        <translation>Ein Klick zeigt das Histogramm groß anstelle des Bildes, ein zweiter wieder das Bild</translation>
    </message>
</context>
<context>
    <name>HDRHistoryView</name>
    <message>
        <source>keine Einträge gefunden</source>
        <translation>Keine Einträge</translation>
    </message>
    <message>
        <source>Eintrag</source>
        <translation>Eintrag</translation>
    </message>
    <message>
        <source>Megapixel</source>
        <translation>Megapixel</translation>
    </message>
    <message>
        <source>Auflösung</source>
        <translation>Auflösung</translation>
    </message>
    <message>
        <source>Kameradaten</source>
        <translation>Kameradaten</translation>
    </message>
    <message>
        <source>Hinzugefügt</source>
        <translation>Hinzugefügt</translation>
    </message>
    <message>
        <source>History</source>
        <translation>Verlauf</translation>
    </message>
    <message>
        <source>tooltip History Bilder</source>
        <translation>Zeigt die Bildserien, die geladen wurden</translation>
    </message>
    <message>
        <source>tooltip History Projekte</source>
        <translation>Zeigt die Projekte, an denen gearbeitet wurde</translation>
    </message>
    <message>
        <source>Heute</source>
        <translation>Heute</translation>
    </message>
    <message>
        <source>Letzte %1 Tage</source>
        <translation>Letzte %1 Tage</translation>
    </message>
    <message>
        <source>tooltip History Zeitraum</source>
        <translation>Zeigt nur Einträge aus dieser Zeit</translation>
    </message>
    <message>
        <source>tooltip History abspielen</source>
        <translation>Blättert von selbst durch die Einträge</translation>
    </message>
    <message>
        <source>tooltip History löschen</source>
        <translation>Löscht alle Einträge. Fotos und Projekte bleiben erhalten.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>tooltip History verlassen</source>
        <translation>Schließt das Fenster, ohne einen Eintrag zu wählen</translation>
    </message>
    <message>
        <source>Zum ersten Eintrag</source>
        <translation>Zum ersten Eintrag</translation>
    </message>
    <message>
        <source>Eine Seite zurück</source>
        <translation>Eine Seite zurück</translation>
    </message>
    <message>
        <source>Einen Eintrag zurück</source>
        <translation>Einen Eintrag zurück</translation>
    </message>
    <message>
        <source>Einen Eintrag weiter</source>
        <translation>Einen Eintrag weiter</translation>
    </message>
    <message>
        <source>Eine Seite weiter</source>
        <translation>Eine Seite weiter</translation>
    </message>
    <message>
        <source>Zum letzten Eintrag</source>
        <translation>Zum letzten Eintrag</translation>
    </message>
    <message>
        <source>Bilder</source>
        <translation>Bildserien</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projekte</translation>
    </message>
    <message>
        <source>History löschen?</source>
        <translation>Verlauf löschen</translation>
    </message>
    <message>
        <source>Wollen Sie alle History Einträge endgültig löschen?</source>
        <translation>Sollen alle Einträge gelöscht werden?</translation>
    </message>
    <message>
        <source>Nicht alle Einträge konnten gelöscht werden.</source>
        <translation>Nicht alle Einträge konnten gelöscht werden.</translation>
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
        <translation>Originalgröße, 100 %. Im Vorschaumodus ist das die Größe der Vorschau: Schalten Sie ihn aus, um jedes Pixel der Fotos zu sehen.</translation>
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
    <message>
        <source>Bild</source>
        <translation>Bild</translation>
    </message>
</context>
<context>
    <name>HDRPanoramaView</name>
    <message>
        <source>Panorama Viewer</source>
        <translation>Panorama</translation>
    </message>
    <message>
        <source>Panorama Reset</source>
        <translation>Zurücksetzen</translation>
    </message>
    <message>
        <source>tooltip Panoramaview reset</source>
        <translation>Blickt wieder auf die Mitte des Bildes</translation>
    </message>
    <message>
        <source>tooltip Panoramaview MouseVertikalInvert</source>
        <translation>Kehrt um, wohin der Blick beim Ziehen nach oben und unten geht</translation>
    </message>
    <message>
        <source>tooltip Panoramaview MouseHorizontalInvert</source>
        <translation>Kehrt um, wohin der Blick beim Ziehen nach links und rechts geht</translation>
    </message>
    <message>
        <source>Panorama Automatic</source>
        <translation>Automatik</translation>
    </message>
    <message>
        <source>tooltip Panoramaview automatic</source>
        <translation>Lässt den Blick von selbst durch das Panorama schweifen</translation>
    </message>
    <message>
        <source>Panorama Exit</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>tooltip Panoramaview verlassen</source>
        <translation>Schließt das Panorama. Das Bild bleibt, wie es ist.</translation>
    </message>
</context>
<context>
    <name>HDRTimelineDockWidget</name>
    <message>
        <source>tooltip Timeline-Punkt einladen</source>
        <translation>Kehrt zu diesem Stand zurück. Was Sie seither geändert haben, wird vorher ein eigener Undo-Punkt.</translation>
    </message>
    <message>
        <source>tooltip Timeline-Punkt löschen</source>
        <translation>Löscht diesen Undo-Punkt. Das Bild bleibt, wie es ist.</translation>
    </message>
    <message>
        <source>Undo-Eintrag</source>
        <translation>Undo-Punkt</translation>
    </message>
    <message>
        <source>Undo-Einträge</source>
        <translation>Undo-Punkte</translation>
    </message>
    <message>
        <source>verfügbar</source>
        <translation>verfügbar</translation>
    </message>
    <message>
        <source>Löschen eines Undo-Punktes</source>
        <translation>Undo-Punkt löschen</translation>
    </message>
    <message>
        <source>Soll dieser Undo-Punkt wirklich gelöscht werden?</source>
        <translation>Soll dieser Undo-Punkt gelöscht werden?</translation>
    </message>
    <message>
        <source>Der Undo-Punkt konnte nicht gelöscht werden:</source>
        <translation>Der Undo-Punkt konnte nicht gelöscht werden:</translation>
    </message>
    <message>
        <source>Noch kein Undo-Punkt. „Bearbeiten &gt; Undo-Punkt setzen“ hält den jetzigen Stand fest.</source>
        <translation>Noch kein Undo-Punkt. „Bearbeiten › Undo-Punkt setzen“ hält den jetzigen Stand fest.</translation>
    </message>
    <message>
        <source>GB</source>
        <translation>GB</translation>
    </message>
</context>
<context>
    <name>PainterWindow</name>
    <message>
        <source>Tastatur: %1</source>
        <translation>Tastatur: %1</translation>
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
        <translation>Einen Moment, bitte</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Neuberechnung</source>
        <translation>Neuberechnung</translation>
    </message>
</context>
</TS>
