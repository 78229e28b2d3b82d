<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>FileDialog</name>
    <message>
        <source>Unter diesem Namen kann hier nicht gespeichert werden:</source>
        <translation>Unter diesem Namen kann hier nicht gespeichert werden:</translation>
    </message>
    <message>
        <source>Die Datei %1 gibt es schon. Soll sie ersetzt werden?</source>
        <translation>Die Datei %1 gibt es schon. Soll sie ersetzt werden?</translation>
    </message>
    <message>
        <source>Dieser Ordner gehört zu einem Projekt und wird ersetzt, sobald es wieder gespeichert wird.</source>
        <translation>Dieser Ordner gehört zu einem Projekt und wird ersetzt, sobald es wieder gespeichert wird.</translation>
    </message>
</context>
<context>
    <name>HDRAboutWindow</name>
    <message>
        <source>Über Lumetra</source>
        <translation>Über Lumetra</translation>
    </message>
    <message>
        <source>LUMETRA About copyright text &amp; links</source>
        <translation>Focus-Stacking&lt;/H4&gt;&lt;p&gt;Macht aus einer Bildserie ein durchgehend scharfes Bild.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>About Groupbox Version</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>About Groupbox Credits</source>
        <translation>Mit Dank an</translation>
    </message>
    <message>
        <source>About credits Liste</source>
        <translation>&lt;p&gt;Lumetra baut auf der Arbeit anderer auf:&lt;/p&gt;&lt;ul&gt;&lt;li&gt;&lt;b&gt;Qt&lt;/b&gt; zeichnet die Fenster.&lt;/li&gt;&lt;li&gt;&lt;b&gt;libjpeg-turbo&lt;/b&gt;, &lt;b&gt;libtiff&lt;/b&gt; und &lt;b&gt;FreeImage&lt;/b&gt; lesen und schreiben Bilddateien.&lt;/li&gt;&lt;li&gt;&lt;b&gt;libdeflate&lt;/b&gt; macht Projekte klein.&lt;/li&gt;&lt;li&gt;&lt;b&gt;Breeze&lt;/b&gt; von KDE liefert die meisten Symbole.&lt;/li&gt;&lt;/ul&gt;</translation>
    </message>
    <message>
        <source>About Groupbox License</source>
        <translation>Lizenzen</translation>
    </message>
    <message>
        <source>About License Liste</source>
        <translation>&lt;p&gt;Qt 6: &lt;a href=&quot;https://www.gnu.org/licenses/lgpl-3.0.html&quot;&gt;LGPL 3&lt;/a&gt;&lt;br&gt;Breeze-Symbole: &lt;a href=&quot;https://www.gnu.org/licenses/lgpl-3.0.html&quot;&gt;LGPL 3&lt;/a&gt;&lt;br&gt;FreeImage: &lt;a href=&quot;https://freeimage.sourceforge.io/freeimage-license.txt&quot;&gt;FreeImage Public License&lt;/a&gt;&lt;br&gt;libjpeg-turbo: &lt;a href=&quot;https://spdx.org/licenses/IJG.html&quot;&gt;IJG&lt;/a&gt; und &lt;a href=&quot;https://spdx.org/licenses/BSD-3-Clause.html&quot;&gt;BSD&lt;/a&gt;; beruht zum Teil auf der Arbeit der Independent JPEG Group&lt;br&gt;libtiff: &lt;a href=&quot;https://spdx.org/licenses/libtiff.html&quot;&gt;libtiff-Lizenz&lt;/a&gt;&lt;br&gt;libdeflate: &lt;a href=&quot;https://spdx.org/licenses/MIT.html&quot;&gt;MIT&lt;/a&gt;&lt;br&gt;libseccomp: &lt;a href=&quot;https://www.gnu.org/licenses/old-licenses/lgpl-2.1.html&quot;&gt;LGPL 2.1&lt;/a&gt;&lt;/p&gt;</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>About verlassen</source>
        <translation>Fenster schließen</translation>
    </message>
</context>
<context>
    <name>HDRAlgorithmBrowser</name>
    <message>
        <source>Varianten-Browser</source>
        <translation>Varianten-Browser</translation>
    </message>
    <message>
        <source>Browser schließen</source>
        <translation>Browser schließen</translation>
    </message>
    <message>
        <source>tooltip VariantenBrowser schließen</source>
        <translation>Schließt den Browser; das Bild bleibt, wie es war. Ein Doppelklick auf eine Variante übernimmt sie.</translation>
    </message>
</context>
<context>
    <name>HDRInfoDialog</name>
    <message>
        <source>Informationen</source>
        <translation>Informationen</translation>
    </message>
</context>
<context>
    <name>HDRMessageBox</name>
    <message>
        <source>Ja</source>
        <translation>Ja</translation>
    </message>
    <message>
        <source>Nein</source>
        <translation>Nein</translation>
    </message>
</context>
<context>
    <name>HDROptionsWindow</name>
    <message>
        <source>Einstellungen</source>
        <translation>Einstellungen</translation>
    </message>
    <message>
        <source>Programm</source>
        <translation>Programm</translation>
    </message>
    <message>
        <source>Export</source>
        <translation>Export</translation>
    </message>
    <message>
        <source>Berechnung</source>
        <translation>Berechnung</translation>
    </message>
    <message>
        <source>Speicherformate</source>
        <translation>Speicherformate</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Übernehmen</translation>
    </message>
    <message>
        <source>Einstellungen auf Standardwerte zurücksetzen</source>
        <translation>Setzt die sichtbare Seite auf ihre Standardwerte zurück. Andere Seiten bleiben, wie sie sind.</translation>
    </message>
    <message>
        <source>Einstellungen Bestätigen</source>
        <translation>Übernimmt alle Einstellungen und schließt das Fenster</translation>
    </message>
    <message>
        <source>Einstellungen Abbrechen</source>
        <translation>Schließt das Fenster und verwirft alle Änderungen seit dem letzten Übernehmen</translation>
    </message>
    <message>
        <source>Einstellungen Übernehmen</source>
        <translation>Übernimmt alle Einstellungen, das Fenster bleibt offen</translation>
    </message>
    <message>
        <source>Standardpfade</source>
        <translation>Standardordner</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projekte</translation>
    </message>
    <message>
        <source>Belichtungsreihen</source>
        <translation>Bildserien</translation>
    </message>
    <message>
        <source>Ergebnisbilder</source>
        <translation>Ergebnisbilder</translation>
    </message>
    <message>
        <source>Voreinstellungen</source>
        <translation>Voreinstellungen</translation>
    </message>
    <message>
        <source>PATH_PROJECTS</source>
        <translation>Hier beginnt die Suche beim Öffnen und Speichern von Projekten. Leer: der zuletzt benutzte Ordner, beim Speichern der Ordner der Fotos.</translation>
    </message>
    <message>
        <source>PATH_SERIES</source>
        <translation>Hier beginnt die Suche beim Laden von Fotos. Leer: der zuletzt benutzte Ordner.</translation>
    </message>
    <message>
        <source>PATH_RESULTS</source>
        <translation>Hier werden fertige Bilder gespeichert. Leer: der Ordner der Fotos.</translation>
    </message>
    <message>
        <source>PATH_PRESETS</source>
        <translation>Hier werden eigene Voreinstellungen importiert und exportiert. Leer: der zuletzt benutzte Ordner.</translation>
    </message>
    <message>
        <source>Pfad auswählen</source>
        <translation>Ordner auswählen</translation>
    </message>
    <message>
        <source>Sprache</source>
        <translation>Sprache</translation>
    </message>
    <message>
        <source>Anzeigesprache</source>
        <translation>Anzeigesprache</translation>
    </message>
    <message>
        <source>Deutsch</source>
        <translation>Deutsch</translation>
    </message>
    <message>
        <source>English GB</source>
        <translation>English (GB)</translation>
    </message>
    <message>
        <source>English US</source>
        <translation>English (US)</translation>
    </message>
    <message>
        <source>French</source>
        <translation>Français</translation>
    </message>
    <message>
        <source>Italian</source>
        <translation>Italiano</translation>
    </message>
    <message>
        <source>Espanol</source>
        <translation>Español</translation>
    </message>
    <message>
        <source>Erfordert einen Neustart des Programms.</source>
        <translation>Erfordert einen Neustart des Programms.</translation>
    </message>
    <message>
        <source>Kompression</source>
        <translation>Kompression</translation>
    </message>
    <message>
        <source>Stufe</source>
        <translation>Stufe</translation>
    </message>
    <message>
        <source>aus</source>
        <translation>aus</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>Tooltip Projektkompression</source>
        <translation>Wie stark die Fotos in Undo-Punkten gepackt werden. Höhere Stufen sparen Platz und brauchen mehr Zeit; die Bilder bleiben unverändert.</translation>
    </message>
    <message>
        <source>Undo</source>
        <translation>Undo-Punkte</translation>
    </message>
    <message>
        <source>Undo-Speicherung</source>
        <translation>Speicherung</translation>
    </message>
    <message>
        <source>Undo Stufen in Projekten speichern</source>
        <translation>Undo-Punkte in Projekten speichern</translation>
    </message>
    <message>
        <source>Tooltip Undo in Projekten speichern</source>
        <translation>Frühere Bearbeitungsstände sind auch nach dem nächsten Öffnen des Projekts noch da. Ausschalten, wenn Projekte zu groß werden.</translation>
    </message>
    <message>
        <source>maximale Undo-Stufen</source>
        <translation>Höchstens behalten</translation>
    </message>
    <message>
        <source>beliebig</source>
        <translation>beliebig</translation>
    </message>
    <message>
        <source>tooltip m_pUndoMaxAmount</source>
        <translation>So viele Undo-Punkte werden behalten. Danach fallen die ältesten weg.</translation>
    </message>
    <message>
        <source>minimal freier Speicherplatz</source>
        <translation>Freier Speicherplatz</translation>
    </message>
    <message>
        <source>Tooltip UndoSafetySpeicherplatz</source>
        <translation>So viel Platz soll auf dem Laufwerk frei bleiben. Ist weniger da, werden nach einer Rückfrage die ältesten Undo-Punkte gelöscht.</translation>
    </message>
    <message>
        <source> GB</source>
        <translation> GB</translation>
    </message>
    <message>
        <source>Groupbox Previewgröße</source>
        <translation>Vorschau</translation>
    </message>
    <message>
        <source>Previewgröße</source>
        <translation>Größe der Vorschau</translation>
    </message>
    <message>
        <source>1:1 Pixel</source>
        <translation>wie die Ansicht</translation>
    </message>
    <message>
        <source>schnell</source>
        <translation>schnell</translation>
    </message>
    <message>
        <source>Tooltip 1:1 Pixel</source>
        <translation>Die Vorschau bekommt so viele Pixel, wie die Ansicht auf dem Bildschirm hat.</translation>
    </message>
    <message>
        <source>Tooltip Schnell</source>
        <translation>Eine kleine Vorschau, die auch langsame Rechner sofort zeigen</translation>
    </message>
    <message>
        <source>Tooltip HDR Preview Size</source>
        <translation>Die Größe, in der Änderungen berechnet werden. Größer zeigt feinere Details, kleiner reagiert schneller.</translation>
    </message>
    <message>
        <source>Megapixel</source>
        <translation>Megapixel</translation>
    </message>
    <message>
        <source>Externe Programme</source>
        <translation>Externe Programme</translation>
    </message>
    <message>
        <source>Exportformat:</source>
        <translation>Dateiformat:</translation>
    </message>
    <message>
        <source>TIF 8-Bit (*.tif)</source>
        <translation>TIFF 8 Bit (*.tif)</translation>
    </message>
    <message>
        <source>Jpeg 8-Bit (*.jpg)</source>
        <translation>JPEG 8 Bit (*.jpg)</translation>
    </message>
    <message>
        <source>TIFF 16-Bit (*.tiff)</source>
        <translation>TIFF 16 Bit (*.tiff)</translation>
    </message>
    <message>
        <source>tooltip Exportformat</source>
        <translation>In diesem Format erhält ein anderes Programm das Bild. 16 Bit bewahren alle Tonwerte, 8 Bit versteht jedes Programm.</translation>
    </message>
    <message>
        <source>Exportdateien im Originalpfad speichern</source>
        <translation>Neben den Fotos speichern</translation>
    </message>
    <message>
        <source>Tooltip im Originalpfad speichern</source>
        <translation>Das Bild kommt in den Ordner der Fotos. Sonst kommt es in den Ordner für Ergebnisbilder oder, wenn keiner gewählt ist, zu Ihren Bildern.</translation>
    </message>
    <message>
        <source>Datei-Prefix:</source>
        <translation>Präfix:</translation>
    </message>
    <message>
        <source>Datei-Suffix:</source>
        <translation>Suffix:</translation>
    </message>
    <message>
        <source>Prefix eingeben</source>
        <translation>Steht vor dem Namen des Fotos</translation>
    </message>
    <message>
        <source>Suffix eingeben</source>
        <translation>Steht hinter dem Namen des Fotos</translation>
    </message>
    <message>
        <source>Dateiname</source>
        <translation>Dateiname</translation>
    </message>
    <message>
        <source>Bildbearbeiter</source>
        <translation>Bildbearbeitung</translation>
    </message>
    <message>
        <source>Bildbearbeiter CS6</source>
        <translation>Bildbearbeitung 2</translation>
    </message>
    <message>
        <source>Bildbearbeiter LR4</source>
        <translation>Bildbearbeitung 3</translation>
    </message>
    <message>
        <source>Bildbearbeiter ELE11</source>
        <translation>Bildbearbeitung 4</translation>
    </message>
    <message>
        <source>EXTERNAL_EDITOR</source>
        <translation>Ein Programm, das fertige Bilder weiterbearbeitet. „Datei › Senden an“ öffnet das Bild darin.</translation>
    </message>
    <message>
        <source>Programm auswählen</source>
        <translation>Programm auswählen</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualität</translation>
    </message>
    <message>
        <source>Warnung CalcOptions</source>
        <translation>Diese Werte wirken auf jede Berechnung. Höhere Qualität kann ein Vielfaches der Zeit kosten.</translation>
    </message>
    <message>
        <source>Berechnungsqualität</source>
        <translation>Berechnungsqualität</translation>
    </message>
    <message>
        <source>minimal</source>
        <translation>minimal</translation>
    </message>
    <message>
        <source>maximal</source>
        <translation>maximal</translation>
    </message>
    <message>
        <source>m_pQualitySlider</source>
        <translation>Wie weit Filter um jedes Pixel herum schauen. Mehr gibt weichere Übergänge und kostet Zeit; weniger genügt für einen ersten Eindruck.</translation>
    </message>
    <message>
        <source>Superquadrik</source>
        <translation>Form der Umgebung</translation>
    </message>
    <message>
        <source>klein</source>
        <translation>klein</translation>
    </message>
    <message>
        <source>groß</source>
        <translation>groß</translation>
    </message>
    <message>
        <source>m_pSuperquadricSlider</source>
        <translation>Die Form der Umgebung, die Filter um jedes Pixel herum betrachten: vom schmalen Stern bis zum vollen Rechteck. Größer glättet gleichmäßiger, kleiner betont feine Strukturen.</translation>
    </message>
    <message>
        <source>m_pQualityLabel</source>
        <translation>Die Umgebung, die Filter um jedes Pixel herum betrachten</translation>
    </message>
    <message>
        <source>Abtastrate</source>
        <translation>Abtastrate</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>niedrig</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>ultra</source>
        <translation>ultra</translation>
    </message>
    <message>
        <source>Tooltip Abtastrate low</source>
        <translation>Wie viele Pixel der Umgebung gezählt werden. Höhere Raten vermeiden Muster in glatten Flächen und brauchen entsprechend länger.</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>Stacking Optionen</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Glättungsmodus</source>
        <translation>Glättung</translation>
    </message>
    <message>
        <source>Linear</source>
        <translation>Linear</translation>
    </message>
    <message>
        <source>Bilinear</source>
        <translation>Bilinear</translation>
    </message>
    <message>
        <source>Trilinear</source>
        <translation>Trilinear</translation>
    </message>
    <message>
        <source>Quadlinear</source>
        <translation>Quadlinear</translation>
    </message>
    <message>
        <source>m_pBlurModeComboBox</source>
        <translation>Wie sanft die Fotos einer Bildserie ineinander übergehen. Höhere Stufen vermeiden sichtbare Grenzen und brauchen etwas länger.</translation>
    </message>
    <message>
        <source>Luminanzkonvertierung</source>
        <translation>Helligkeit der Farben</translation>
    </message>
    <message>
        <source>Luminanzgewichte automatisch bestimmen</source>
        <translation>Gewichte automatisch bestimmen</translation>
    </message>
    <message>
        <source>Tooltip Luminanzgewichte automatisch bestimmen</source>
        <translation>Misst in jedem Bild, wie viel Rot, Grün und Blau zur Helligkeit beitragen. Ausschalten, um die Anteile selbst zu wählen.</translation>
    </message>
    <message>
        <source>Benutzer</source>
        <translation>Eigene</translation>
    </message>
    <message>
        <source>SDTV</source>
        <translation>SDTV</translation>
    </message>
    <message>
        <source>HDTV</source>
        <translation>HDTV</translation>
    </message>
    <message>
        <source>m_pLuminancePresetsComboBox</source>
        <translation>Übliche Anteile der Farben an der Helligkeit. Gleich verteilt oder wie im älteren und im hochauflösenden Fernsehen. Wählbar, wenn unter „Finalisieren“ die „Helligkeit der Farben“ auf „wie eingestellt“ steht.</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Rot</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Grün</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Blau</translation>
    </message>
    <message>
        <source>m_pLuminanceRSlider</source>
        <translation>Anteil von Rot an der Helligkeit. Mehr hellt rote Bildteile in Masken und Graustufen auf. Wählbar, wenn unter „Finalisieren“ die „Helligkeit der Farben“ auf „wie eingestellt“ steht.</translation>
    </message>
    <message>
        <source>m_pLuminanceGSlider</source>
        <translation>Anteil von Grün an der Helligkeit. Mehr hellt grüne Bildteile in Masken und Graustufen auf. Wählbar, wenn unter „Finalisieren“ die „Helligkeit der Farben“ auf „wie eingestellt“ steht.</translation>
    </message>
    <message>
        <source>m_pLuminanceBSlider</source>
        <translation>Anteil von Blau an der Helligkeit. Mehr hellt blaue Bildteile in Masken und Graustufen auf. Wählbar, wenn unter „Finalisieren“ die „Helligkeit der Farben“ auf „wie eingestellt“ steht.</translation>
    </message>
    <message>
        <source>m_pLuminanceColorLabel</source>
        <translation>Alle Farben ...</translation>
    </message>
    <message>
        <source>m_pLuminanceGrayLabel</source>
        <translation>... und ihre Helligkeit mit diesen Anteilen</translation>
    </message>
    <message>
        <source>Jpeg</source>
        <translation>JPEG</translation>
    </message>
    <message>
        <source>kleine Datei</source>
        <translation>kleine Datei</translation>
    </message>
    <message>
        <source>Tooltip jpg qualität</source>
        <translation>Höhere Qualität bewahrt feine Details, die Datei wird größer. Ab 90 % sind Verluste kaum zu sehen.</translation>
    </message>
    <message>
        <source>Optimiertes Jpeg</source>
        <translation>Kleinere Datei</translation>
    </message>
    <message>
        <source>Tooltip Jpeg optimize</source>
        <translation>Macht die Datei ohne Verlust etwas kleiner. Das Speichern dauert länger.</translation>
    </message>
    <message>
        <source>Progressive Jpeg speichern</source>
        <translation>Stufenweiser Aufbau</translation>
    </message>
    <message>
        <source>Tooltip Jpeg progressive</source>
        <translation>Im Netz erscheint das Bild erst grob und wird dann schärfer</translation>
    </message>
    <message>
        <source>Tiff</source>
        <translation>TIFF</translation>
    </message>
    <message>
        <source>nicht komprimiert</source>
        <translation>nicht komprimiert</translation>
    </message>
    <message>
        <source>Packbits</source>
        <translation>PackBits</translation>
    </message>
    <message>
        <source>Deflate</source>
        <translation>Deflate</translation>
    </message>
    <message>
        <source>LZW</source>
        <translation>LZW</translation>
    </message>
    <message>
        <source>Tooltip Fileformat Tif Compression Type</source>
        <translation>Alle Verfahren bewahren jedes Pixel. Deflate ergibt die kleinsten Dateien, LZW versteht fast jedes Programm.</translation>
    </message>
    <message>
        <source>Png</source>
        <translation>PNG</translation>
    </message>
    <message>
        <source>png compress schnell</source>
        <translation>schnell</translation>
    </message>
    <message>
        <source>png compress normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>png compress maximal</source>
        <translation>maximal</translation>
    </message>
    <message>
        <source>Tooltip Fileformat Png Compression Type</source>
        <translation>Alle Stufen bewahren jedes Pixel. Höhere machen kleinere Dateien und brauchen mehr Zeit.</translation>
    </message>
    <message>
        <source>Interlaced</source>
        <translation>Stufenweiser Aufbau</translation>
    </message>
    <message>
        <source>Tooltip png interlace</source>
        <translation>Im Netz erscheint das Bild erst grob und wird dann schärfer. Die Datei wird etwas größer.</translation>
    </message>
    <message>
        <source>HDROptionsWindow Programm lumetra</source>
        <translation>&lt;h3&gt;Programm und Export&lt;/h3&gt;&lt;p&gt;Hier legen Sie fest, wo das Programm Fotos, Projekte und Ergebnisse sucht und in welcher Sprache es mit Ihnen spricht. Ein leerer Ordner bedeutet: dort weitermachen, wo Sie zuletzt waren.&lt;/p&gt;&lt;p&gt;Unter &lt;b&gt;Export&lt;/b&gt; wählen Sie Programme, die fertige Bilder weiterbearbeiten, und das Format, in dem sie die Bilder bekommen.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Compression</source>
        <translation>&lt;p&gt;Die Kompression packt die Fotos der Undo-Punkte ohne Verlust; die des Projekts selbst werden nie gepackt. Ein unverändertes Foto wird für alle Punkte nur einmal gespeichert.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Undo</source>
        <translation>&lt;h3&gt;Undo-Punkte&lt;/h3&gt;&lt;p&gt;Mit „Undo-Punkt setzen“ (Strg+U) halten Sie einen Bearbeitungsstand fest; von selbst entstehen keine. Sind es zu viele oder wird das Laufwerk voll, fallen die ältesten weg.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Previewsize</source>
        <translation>&lt;h3&gt;Vorschau&lt;/h3&gt;&lt;p&gt;Während Sie arbeiten, rechnet das Programm mit einer verkleinerten Vorschau. Eine größere zeigt feine Strukturen besser, eine kleinere reagiert schneller. Gespeichert wird immer in voller Größe.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Berechnung lumetra</source>
        <translation>&lt;h3&gt;Berechnung&lt;/h3&gt;&lt;p&gt;Diese Werte gelten für das Stacking und für alle Filter. Die Standardwerte passen für die meisten Fotos.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Qualität:&lt;/b&gt; Erhöhen Sie zuerst die Abtastrate, wenn glatte Flächen Muster zeigen, und erst dann die Berechnungsqualität.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Helligkeit der Farben:&lt;/b&gt; Filter und Masken arbeiten mit der Helligkeit eines Pixels. Wie viel jede Farbe dazu beiträgt, misst das Programm selbst, oder Sie bestimmen es mit den drei Reglern.&lt;/p&gt;&lt;p&gt;Nach einer Änderung wird das geöffnete Bild neu berechnet.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Fileformat</source>
        <translation>&lt;h3&gt;Speicherformate&lt;/h3&gt;&lt;p&gt;So werden Ergebnisbilder geschrieben.&lt;/p&gt;&lt;p&gt;&lt;b&gt;JPEG&lt;/b&gt; ergibt kleine Dateien zum Zeigen. &lt;b&gt;TIFF&lt;/b&gt; und &lt;b&gt;PNG&lt;/b&gt; bewahren jedes Pixel und eignen sich zum Weiterbearbeiten und Aufheben.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>HDRProgressThread</name>
    <message>
        <source>Fortschritt</source>
        <translation>Fortschritt:</translation>
    </message>
</context>
<context>
    <name>HDRProgressWindow</name>
    <message>
        <source>Fortfahren</source>
        <translation>Fortfahren</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Es ist ein Fehler aufgetreten, Protokoll oder fortfahren</source>
        <translation>Es ist ein Fehler aufgetreten: Protokoll lesen oder fortfahren</translation>
    </message>
    <message>
        <source>Es ist ein Fehler aufgetreten</source>
        <translation>Es ist ein Fehler aufgetreten</translation>
    </message>
    <message>
        <source>Wird abgebrochen</source>
        <translation>Wird abgebrochen ...</translation>
    </message>
</context>
<context>
    <name>HDRSlider</name>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
</context>
<context>
    <name>HDRStatisticWindow</name>
    <message>
        <source>Statistic Exit</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>Statistic Window Title</source>
        <translation>Statistik</translation>
    </message>
    <message>
        <source>tooltip StatistikWindow verlassen</source>
        <translation>Schließt die Statistik</translation>
    </message>
</context>
<context>
    <name>HDRStyleSelectWindow</name>
    <message>
        <source>Interface Stil anpassen</source>
        <translation>Stil der Oberfläche anpassen</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Übernehmen</translation>
    </message>
    <message>
        <source>tooltip Übernehmen</source>
        <translation>Gibt dem Programm diese Farbe und diese Ecken. Ihr Bild ändert sich dadurch nicht.</translation>
    </message>
    <message>
        <source>Verwerfen</source>
        <translation>Verwerfen</translation>
    </message>
    <message>
        <source>tooltip Verwerfen</source>
        <translation>Schließt das Fenster; der bisherige Stil bleibt.</translation>
    </message>
    <message>
        <source>Stil anpassen</source>
        <translation>Stil anpassen</translation>
    </message>
    <message>
        <source>Tooltip ColorSelectLabel</source>
        <translation>Klicken oder ziehen Sie, um die Farbe des Programms zu wählen. Vor einem Grau, ganz unten, lassen sich die Farben eines Bildes am besten beurteilen.</translation>
    </message>
    <message>
        <source>Tooltip ColorLabel</source>
        <translation>Die gewählte Farbe, aus der alle Farben des Programms abgeleitet werden.</translation>
    </message>
    <message>
        <source>helles Design</source>
        <translation>Hell</translation>
    </message>
    <message>
        <source>Tooltip helles Design</source>
        <translation>Helle Flächen mit dunkler Schrift statt dunkler Flächen mit heller Schrift.</translation>
    </message>
    <message>
        <source>rundes Design</source>
        <translation>Runde Ecken</translation>
    </message>
    <message>
        <source>Tooltip rundes Design</source>
        <translation>Rundet die Ecken von Knöpfen und Rahmen ab.</translation>
    </message>
</context>
<context>
    <name>HDRWelcomeWindow</name>
    <message>
        <source>Willkommen</source>
        <translation>Willkommen</translation>
    </message>
    <message>
        <source>Fenster immer anzeigen</source>
        <translation>Fenster immer anzeigen</translation>
    </message>
    <message>
        <source>tooltip Checkbox immer anzeigen</source>
        <translation>Zeigt diese Seite bei jedem Start ohne Dateien. „Ansicht › Fenster zurücksetzen“ schaltet das wieder ein.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>Welcome verlassen</source>
        <translation>Schließt diese Seite.</translation>
    </message>
</context>
<context>
    <name>Program</name>
    <message>
        <source>VERSION_NAME LUMETRA</source>
        <translation>Lumetra</translation>
    </message>
    <message>
        <source>LUMETRA VERSION_PRO</source>
        <translation>Pro</translation>
    </message>
    <message>
        <source>Einstellungen gelten nur bis zum Ende des Programms. Sie können nicht gespeichert werden:</source>
        <translation>Einstellungen gelten nur bis zum Ende des Programms. Sie können nicht gespeichert werden:</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Statistik</source>
        <translation>Statistik</translation>
    </message>
</context>
<context>
    <name>SystemReason</name>
    <message>
        <source>Der Zugriff ist nicht erlaubt.</source>
        <translation>Der Zugriff ist nicht erlaubt.</translation>
    </message>
    <message>
        <source>Das Laufwerk ist schreibgeschützt.</source>
        <translation>Das Laufwerk ist schreibgeschützt.</translation>
    </message>
    <message>
        <source>Das Laufwerk ist voll.</source>
        <translation>Das Laufwerk ist voll.</translation>
    </message>
    <message>
        <source>Die Datei oder ihr Ordner fehlt.</source>
        <translation>Die Datei oder ihr Ordner fehlt.</translation>
    </message>
    <message>
        <source>Der Name ist zu lang.</source>
        <translation>Der Name ist zu lang.</translation>
    </message>
    <message>
        <source>Der Name enthält Zeichen, die hier nicht erlaubt sind.</source>
        <translation>Der Name enthält Zeichen, die hier nicht erlaubt sind.</translation>
    </message>
    <message>
        <source>Das Laufwerk antwortet nicht.</source>
        <translation>Das Laufwerk antwortet nicht.</translation>
    </message>
</context>
<context>
    <name>UserPaths</name>
    <message>
        <source>Warten auf das Laufwerk</source>
        <translation>Warten auf das Laufwerk</translation>
    </message>
</context>
</TS>
