<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>ActiveStack</name>
    <message>
        <source>m_pFilterAllActivateAct</source>
        <translation>Alle gewählten Filter einschalten</translation>
    </message>
    <message>
        <source>m_pFilterAllToggleAct</source>
        <translation>Nur bis zu diesem Filter einschalten</translation>
    </message>
    <message>
        <source>m_pFilterAllSingleAct</source>
        <translation>Nur diesen Filter einschalten</translation>
    </message>
    <message>
        <source>m_pFilterAllDeactivateAct</source>
        <translation>Alle gewählten Filter ausschalten</translation>
    </message>
    <message>
        <source>tooltip gewählte Filter groupBox</source>
        <translation>Die Filter dieses Bildes, von oben nach unten angewandt. Das Häkchen schaltet einen ab, Ziehen ändert die Reihenfolge.</translation>
    </message>
    <message>
        <source>Operator entfernen</source>
        <translation>Filter entfernen</translation>
    </message>
    <message>
        <source>Soll der Operator &quot;%1&quot; aus der Liste entfernt werden?</source>
        <translation>Soll der Filter „%1“ aus der Liste entfernt werden?</translation>
    </message>
    <message>
        <source>Alle Operatoren entfernen</source>
        <translation>Alle Filter entfernen</translation>
    </message>
    <message>
        <source>Sollen alle Operatoren aus der Liste entfernt werden?</source>
        <translation>Sollen alle Filter aus der Liste entfernt werden?</translation>
    </message>
    <message>
        <source>deaktivieren</source>
        <translation>Ausschalten</translation>
    </message>
    <message>
        <source>aktivieren</source>
        <translation>Einschalten</translation>
    </message>
    <message>
        <source>kopieren</source>
        <translation>Kopieren</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>Zurücksetzen</translation>
    </message>
    <message>
        <source>zum Listenanfang</source>
        <translation>Zum Listenanfang</translation>
    </message>
    <message>
        <source>zum Listenende</source>
        <translation>Zum Listenende</translation>
    </message>
    <message>
        <source>entfernen</source>
        <translation>Entfernen</translation>
    </message>
    <message>
        <source>alle entfernen</source>
        <translation>Alle entfernen</translation>
    </message>
    <message>
        <source>gewählte Filter</source>
        <translation>Gewählte Filter</translation>
    </message>
    <message>
        <source>Filter oben doppelt anklicken</source>
        <translation>Filter oben doppelt anklicken</translation>
    </message>
    <message>
        <source>Füllmethode</source>
        <translation>Füllmethode</translation>
    </message>
</context>
<context>
    <name>CPostProcessing</name>
    <message>
        <source>%1 konnte nicht berechnet werden.</source>
        <translation>%1 konnte nicht berechnet werden.</translation>
    </message>
    <message>
        <source>Für die volle Größe reicht der Arbeitsspeicher nicht. Schließen Sie andere Programme. Zum Ansehen genügt der Vorschaumodus.</source>
        <translation>Für die volle Größe reicht der Arbeitsspeicher nicht. Schließen Sie andere Programme. Zum Ansehen genügt der Vorschaumodus.</translation>
    </message>
</context>
<context>
    <name>CTextureSelector</name>
    <message>
        <source>Texture Selector</source>
        <translation>Textur wählen</translation>
    </message>
</context>
<context>
    <name>ColourSpaceGroup</name>
    <message>
        <source>angepasster Farbraum</source>
        <translation>Helligkeit der Farben</translation>
    </message>
    <message>
        <source>tooltip angepasster Farbraum Groupbox</source>
        <translation>Bestimmt, wie viel Rot, Grün und Blau für die Filter zur Helligkeit beitragen.</translation>
    </message>
    <message>
        <source>Tooltip angepasster Farbraum ComboBox</source>
        <translation>Woher die Anteile von Rot, Grün und Blau an der Helligkeit kommen: aus den Einstellungen oder aus dem Bild. Sie um jedes Pixel zu messen dauert länger.</translation>
    </message>
    <message>
        <source>inaktiv</source>
        <translation>wie eingestellt</translation>
    </message>
    <message>
        <source>Bildmittelwert</source>
        <translation>im ganzen Bild gemessen</translation>
    </message>
    <message>
        <source>Supersampling</source>
        <translation>um jedes Pixel gemessen</translation>
    </message>
    <message>
        <source>tooltip angepassten Farbraum anzeigen an/aus</source>
        <translation>Zeigt statt des Bildes die Anteile der Farben an der Helligkeit.</translation>
    </message>
</context>
<context>
    <name>DockGroup</name>
    <message>
        <source>Farbton</source>
        <translation>Farbton</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
</context>
<context>
    <name>EntryEditor</name>
    <message>
        <source>Geometrien einfügen</source>
        <translation>Formen einfügen</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien aus dem Zwischenspeicher eingefügt werden?</source>
        <translation>Sollen die kopierten Formen die dieses Filters ersetzen?</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Alle Formen löschen</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien für diesen Effekt entfernt werden?</source>
        <translation>Sollen alle Formen dieses Filters gelöscht werden?</translation>
    </message>
    <message>
        <source>Titel Echtzeit-Wiedergabe</source>
        <translation>Echtzeit-Wiedergabe</translation>
    </message>
    <message>
        <source>Message Echtzeit-Wiedergabe nur im Preview Mode</source>
        <translation>Die Echtzeit-Wiedergabe braucht die Vorschau. Soll sie eingeschaltet werden?</translation>
    </message>
</context>
<context>
    <name>ExportButtons</name>
    <message>
        <source>Export -&gt; Lightroom</source>
        <translation>Zurück an Lightroom</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to LR</source>
        <translation>Gibt das fertige Bild in voller Größe an Lightroom zurück und schließt das Projekt, ohne es zu speichern.</translation>
    </message>
    <message>
        <source>Export -&gt; Photoshop</source>
        <translation>Zurück an Photoshop</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to Photoshop</source>
        <translation>Gibt das fertige Bild in voller Größe an Photoshop zurück und schließt das Projekt, ohne es zu speichern.</translation>
    </message>
    <message>
        <source>Export -&gt; Photoshop Elements</source>
        <translation>Zurück an Photoshop Elements</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to Photoshop Elements</source>
        <translation>Gibt das fertige Bild in voller Größe an Photoshop Elements zurück und schließt das Projekt, ohne es zu speichern.</translation>
    </message>
</context>
<context>
    <name>FilmGroup</name>
    <message>
        <source>Tooltip FilmType Browser Button</source>
        <translation>Zeigt das Bild auf allen Filmen zur Auswahl.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp ResetButton</source>
        <translation>Nimmt Farben und Korn des Films aus dem Bild.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp</source>
        <translation>Gibt dem Bild Farben, Gradation und Korn eines Films.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp PreButton</source>
        <translation>Der Film wirkt vor den gewählten Filtern.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp PostButton</source>
        <translation>Der Film wirkt nach den gewählten Filtern.</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensität</translation>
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
        <source>tooltip Filmtype Intensity Slider</source>
        <translation>Wie deutlich Farben und Gradation des Films hervortreten.</translation>
    </message>
    <message>
        <source>Körnung</source>
        <translation>Körnung</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>tooltip Filmtype Graining Slider</source>
        <translation>Wie viel Korn über dem Bild liegt.</translation>
    </message>
</context>
<context>
    <name>GeometryRow</name>
    <message>
        <source>Tooltip GeometryButton Select</source>
        <translation>Begrenzt den Filter mit Formen auf Teile des Bildes</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonCopy Select</source>
        <translation>Kopiert die Formen, um einen anderen Filter ebenso zu begrenzen</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonPaste Select</source>
        <translation>Ersetzt die Formen dieses Filters durch die kopierten</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonClear Select</source>
        <translation>Entfernt die Formen: Der Filter wirkt wieder im ganzen Bild</translation>
    </message>
</context>
<context>
    <name>GreyscaleGroup</name>
    <message>
        <source>Grauwandlung</source>
        <translation>Grauwandlung</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter Reset</source>
        <translation>Nimmt den Farbfilter weg.</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter weiss</source>
        <translation>Kein Farbfilter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter rot</source>
        <translation>Rotfilter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter orange</source>
        <translation>Orangefilter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter gelb</source>
        <translation>Gelbfilter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter grun</source>
        <translation>Grünfilter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter cyan</source>
        <translation>Cyanfilter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter blau</source>
        <translation>Blaufilter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter violett</source>
        <translation>Violettfilter</translation>
    </message>
    <message>
        <source>tooltip Greyscale Farbton Slider</source>
        <translation>Die Farbe des Filters.</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensität</translation>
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
        <source>tooltip Greyscale Intensity Slider</source>
        <translation>Die Dichte des Filters.</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>Depthmap Glättung</source>
        <translation>Glättung</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Checkbox</source>
        <translation>Ändert Helligkeit und Sättigung des Stacks; einzelne sehr helle oder dunkle Pixel zählen dabei kaum. Ausgeschaltet behält der Stack die Farben der Fotos.</translation>
    </message>
    <message>
        <source>tooltip Tiefenkarte invertieren checkbox</source>
        <translation>Vertauscht vorn und hinten in der Tiefenkarte. Für Bildserien, die hinten statt vorne beginnen.</translation>
    </message>
    <message>
        <source>Tooltip Depthmap Smooth Slider</source>
        <translation>Glättet die Tiefenkarte für alle Filter, die sie nutzen. Hilft, wenn 3D-Filter fleckig wirken.</translation>
    </message>
    <message>
        <source>tooltip Tiefenkarte speichern button</source>
        <translation>Speichert die Tiefenkarte als Bild. Für andere Programme, die mit Tiefe arbeiten.</translation>
    </message>
    <message>
        <source>HDROperatorDockWidget lumetra</source>
        <translation>&lt;h3&gt;Stacking-Verfahren&lt;/h3&gt;&lt;p&gt;Das Verfahren entscheidet, welches Foto an welcher Stelle das schärfste ist. Beginnen Sie mit „Focus-Stacking MCE“; bei rauschenden Fotos und großen, ruhigen Flächen helfen die beiden Pyramiden.&lt;/p&gt;&lt;p&gt;Ein Doppelklick auf ein Verfahren setzt seine Regler zurück.&lt;/p&gt;&lt;p&gt;Der Knopf mit den drei Ebenen über dem Bild zeigt die Tiefenkarte, in der Nahes weiß ist, und darunter ihre Regler. Ist sie auf glattem Grund fleckig, hilft „Kontrastgrenze“ 50.&lt;/p&gt;&lt;p&gt;Passt das Ergebnis, wählen Sie als Nächstes eine Voreinstellung.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>scharf</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>weich</translation>
    </message>
    <message>
        <source>sehr weich</source>
        <translation>sehr weich</translation>
    </message>
    <message>
        <source>Schwarz-Weißpunkt Methode</source>
        <translation>Schwarz- und Weißpunkt</translation>
    </message>
    <message>
        <source>gewogener Schwarz-Weißpunkt</source>
        <translation>Ausreißer übergehen</translation>
    </message>
    <message>
        <source>Tiefenkarte</source>
        <translation>Tiefenkarte</translation>
    </message>
    <message>
        <source>Tiefenkarte invertieren</source>
        <translation>Tiefenkarte invertieren</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Tiefenkarte speichern</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>Fokusglättung</translation>
    </message>
    <message>
        <source>individuell</source>
        <translation>eigene</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>Zurücksetzen</translation>
    </message>
</context>
<context>
    <name>HDRPositionPicker</name>
    <message>
        <source>Pipette</source>
        <translation>Nimmt eine Farbe aus dem Bild</translation>
    </message>
    <message>
        <source>tooltip Position Picker Position Pick Button</source>
        <translation>Wählt die Stelle direkt im großen Bild</translation>
    </message>
    <message>
        <source>eSplGradation custom</source>
        <translation>Eigene Kurve</translation>
    </message>
    <message>
        <source>eSplGradation linear</source>
        <translation>Linear</translation>
    </message>
    <message>
        <source>eSplGradation over exposed</source>
        <translation>Überbelichtet</translation>
    </message>
    <message>
        <source>eSplGradation under exposed</source>
        <translation>Unterbelichtet</translation>
    </message>
    <message>
        <source>eSplGradation compress</source>
        <translation>Komprimieren</translation>
    </message>
    <message>
        <source>eSplGradation expand</source>
        <translation>Expandieren</translation>
    </message>
    <message>
        <source>eSplGradation compress intense</source>
        <translation>Stark komprimieren</translation>
    </message>
    <message>
        <source>eSplGradation overexpand</source>
        <translation>Überdehnen</translation>
    </message>
    <message>
        <source>eSplGradation bright light</source>
        <translation>Helle Lichter</translation>
    </message>
    <message>
        <source>eSplGradation deep shadow</source>
        <translation>Tiefe Schatten</translation>
    </message>
    <message>
        <source>eSplGradation Artwork</source>
        <translation>Künstlerisch</translation>
    </message>
    <message>
        <source>eSplGradation inverted</source>
        <translation>Umgekehrt</translation>
    </message>
    <message>
        <source>eSplEffect custom</source>
        <translation>Eigene Kurve</translation>
    </message>
    <message>
        <source>eSplEffect flat</source>
        <translation>Überall gleich</translation>
    </message>
    <message>
        <source>eSplEffect lights</source>
        <translation>Lichter</translation>
    </message>
    <message>
        <source>eSplEffect midtones</source>
        <translation>Mitteltöne</translation>
    </message>
    <message>
        <source>eSplEffect shadows</source>
        <translation>Schatten</translation>
    </message>
    <message>
        <source>eSplEffect extremes</source>
        <translation>Extreme</translation>
    </message>
    <message>
        <source>eSplEffect constant low</source>
        <translation>Sanft steigend</translation>
    </message>
    <message>
        <source>eSplEffect cut extremes</source>
        <translation>Sanft fallend</translation>
    </message>
    <message>
        <source>eSplEffect protect light</source>
        <translation>Lichter schützen</translation>
    </message>
    <message>
        <source>eSplEffect protect shadow</source>
        <translation>Schatten schützen</translation>
    </message>
    <message>
        <source>eSplEffect protect light&amp;shadow</source>
        <translation>Beide schützen</translation>
    </message>
    <message>
        <source>eSplEffect centered</source>
        <translation>Zentriert</translation>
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
</context>
<context>
    <name>HDRPostProcessingDockWidget</name>
    <message>
        <source>Expertenmodus</source>
        <translation>Expertenmodus</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget lumetra VERSION_PRO</source>
        <translation>&lt;h3&gt;Finalisieren&lt;/h3&gt;&lt;p&gt;Der &lt;b&gt;Optimierungs-Assistent&lt;/b&gt; misst das Bild und verbessert Rauschen, Tonwert, Klarheit, Farben und Schärfe. Was Sie an seinen Reglern korrigieren, merkt er sich, sobald Sie ein Bild speichern, und schlägt es künftig vor. Die Liste darüber gibt dem Ergebnis einen anderen Charakter. Die kleinen Bilder der Voreinstellungen zeigen seine Wirkung nicht.&lt;/p&gt;&lt;p&gt;Die &lt;b&gt;Lupe&lt;/b&gt; zeigt die Stelle unter dem Mauszeiger vorher und nachher. Beurteilen Sie Schärfe und Rauschen, auch in der Lupe, bei ausgeschaltetem Vorschaumodus.&lt;/p&gt;&lt;p&gt;Die &lt;b&gt;Farbtonung&lt;/b&gt; färbt das fertige Bild. Mit „Datei“, „Senden an“ geben Sie es an ein anderes Programm.&lt;/p&gt;&lt;h3&gt;Expertenmodus&lt;/h3&gt;&lt;p&gt;Hier verfeinern Sie die gewählte Voreinstellung oder bauen einen eigenen Look. Ein Doppelklick auf einen Filter nimmt ihn in die Liste der gewählten auf; darunter stehen seine Regler.&lt;/p&gt;&lt;p&gt;Bewährt hat sich diese Reihenfolge: erst Belichtung und Farbe, dann Kontrast und Details, zuletzt Schärfen und Rahmen.&lt;/p&gt;&lt;p&gt;Gefällt Ihnen das Ergebnis, speichern Sie es als Voreinstellung oder als Bild.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget RealtimeAnimMode</source>
        <translation>&lt;p&gt;Der kleine Knopf neben einem Regler fährt ihn langsam durch alle Werte. Drücken Sie die Escape-Taste, sobald das Bild gefällt.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget 3D-Export</source>
        <translation>&lt;h3&gt;Animation und 3D-Modell&lt;/h3&gt;&lt;p&gt;Unter „Finalisieren“ machen &lt;b&gt;Web-Animationen&lt;/b&gt; und &lt;b&gt;VRML-Export&lt;/b&gt; aus Bild und Tiefenkarte eine Webseite, ein Video oder ein Relief.&lt;/p&gt;&lt;p&gt;Haben Sie die Bildserie von hinten nach vorn aufgenommen, schalten Sie zuerst „Tiefenkarte invertieren“ ein: Unter &lt;i&gt;Ansicht › Stacking&lt;/i&gt; zeigt der Knopf mit den drei Ebenen die Tiefenkarte und rechts diesen Schalter. Was nah ist, muss in ihr weiß sein.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>HDRPresetCombineWindow</name>
    <message>
        <source>Voreinstellungen kombinieren</source>
        <translation>Voreinstellungen kombinieren</translation>
    </message>
    <message>
        <source>Addieren</source>
        <translation>Addieren</translation>
    </message>
    <message>
        <source>Kombinieren</source>
        <translation>Kombinieren</translation>
    </message>
    <message>
        <source>Kombinieren ausführen</source>
        <translation>Fragt nach einem Namen, speichert die Kombination als eigene Voreinstellung und wendet sie auf das Bild an.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Kombinieren abbrechen</source>
        <translation>Schließt das Fenster; Bild und Voreinstellungen bleiben, wie sie sind.</translation>
    </message>
    <message>
        <source>PostProcessing Preset A</source>
        <translation>Die Voreinstellung, die zuerst auf das Bild wirkt.</translation>
    </message>
    <message>
        <source>PostProcessing Preset B</source>
        <translation>Die Voreinstellung, die auf das Ergebnis der ersten wirkt.</translation>
    </message>
    <message>
        <source>HDRPresetCombineWindow Addition</source>
        <translation>&lt;h3&gt;Voreinstellungen kombinieren&lt;/h3&gt;&lt;p&gt;Wählen Sie oben zwei Voreinstellungen. Auf das Bild wirken zuerst die Filter der linken, dann die der rechten; das große Bild zeigt, was dabei herauskommt. In umgekehrter Reihenfolge sieht es oft anders aus.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Kombinieren&lt;/b&gt; speichert das Ergebnis als eigene Voreinstellung. Die beiden gewählten bleiben, wie sie sind.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox A</source>
        <translation>Das Bild mit der ersten Voreinstellung allein.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox B</source>
        <translation>Das Bild mit der zweiten Voreinstellung allein.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox Result</source>
        <translation>Das Bild mit beiden Voreinstellungen nacheinander.</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Vergeben Sie einen Namen:</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
</context>
<context>
    <name>HDRPresetGroupBox</name>
    <message>
        <source>Favourit</source>
        <translation>Favorit</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox</source>
        <translation>Ein Klick auf das Bild wendet die Voreinstellung an. Danach lässt sie sich im Expertenmodus verfeinern.</translation>
    </message>
    <message>
        <source>Voreinstellungen</source>
        <translation>Voreinstellungen</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Duplizieren</source>
        <translation>Duplizieren</translation>
    </message>
    <message>
        <source>Zurücksetzen</source>
        <translation>Zurücksetzen</translation>
    </message>
    <message>
        <source>Einstellungen speichern</source>
        <translation>Einstellungen speichern</translation>
    </message>
    <message>
        <source>Umbenennen</source>
        <translation>Umbenennen</translation>
    </message>
    <message>
        <source>Löschen</source>
        <translation>Löschen</translation>
    </message>
    <message>
        <source>Ja</source>
        <translation>Ja</translation>
    </message>
    <message>
        <source>Nein</source>
        <translation>Nein</translation>
    </message>
    <message>
        <source>Die Favoriten konnten nicht gespeichert werden.</source>
        <translation>Die Favoriten konnten nicht gespeichert werden.</translation>
    </message>
    <message>
        <source>Voreinstellung kopieren</source>
        <translation>Voreinstellung kopieren</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Vergeben Sie einen Namen:</translation>
    </message>
    <message>
        <source>Kopie</source>
        <translation>Kopie</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Voreinstellung zurücksetzen</source>
        <translation>Voreinstellung zurücksetzen</translation>
    </message>
    <message>
        <source>Soll die Voreinstellung &quot;%1&quot; wirklich zurückgesetzt werden?</source>
        <translation>Soll die Voreinstellung „%1“ zurückgesetzt werden?</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>Die Voreinstellung konnte nicht gelesen werden.</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gespeichert werden.</source>
        <translation>Die Voreinstellung konnte nicht gespeichert werden.</translation>
    </message>
    <message>
        <source>Voreinstellung umbenennen</source>
        <translation>Voreinstellung umbenennen</translation>
    </message>
    <message>
        <source>Vergeben sie einen neuen Namen:</source>
        <translation>Vergeben Sie einen neuen Namen:</translation>
    </message>
    <message>
        <source>Voreinstellung löschen</source>
        <translation>Voreinstellung löschen</translation>
    </message>
    <message>
        <source>Soll die Voreinstellung &quot;%1&quot; wirklich gelöscht werden?</source>
        <translation>Soll die Voreinstellung „%1“ gelöscht werden?</translation>
    </message>
    <message>
        <source>Ausgewählt</source>
        <translation>Ausgewählt</translation>
    </message>
</context>
<context>
    <name>HDRPresetsDockWidget</name>
    <message>
        <source>HDRPresetsDockWidget lumetra</source>
        <translation>&lt;h3&gt;Voreinstellungen&lt;/h3&gt;&lt;p&gt;Jede Voreinstellung zeigt das Ergebnis in einem eigenen Look. Ein Klick auf das Bild wendet sie an.&lt;/p&gt;&lt;p&gt;Verfeinern Sie das Bild danach im Expertenmodus, oder speichern Sie es gleich.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPresetsDockWidget PresetImportExport</source>
        <translation>&lt;p&gt;Eigene Voreinstellungen lassen sich als Datei exportieren und importieren.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Preset Import</source>
        <translation>Importieren</translation>
    </message>
    <message>
        <source>Tooltip Preset Import</source>
        <translation>Voreinstellungen aus Dateien übernehmen</translation>
    </message>
    <message>
        <source>Tooltip Shop</source>
        <translation>Weitere Voreinstellungen im Internet</translation>
    </message>
    <message>
        <source>Preset Export</source>
        <translation>Exportieren</translation>
    </message>
    <message>
        <source>Tooltip Preset Export</source>
        <translation>Die gewählte Voreinstellung in eine Datei schreiben</translation>
    </message>
    <message>
        <source>Tooltip PP Preset Suchfilter</source>
        <translation>Nach Namen und Stichwörtern suchen</translation>
    </message>
    <message>
        <source>Tooltip PP Preset SearchTag Combobox</source>
        <translation>Nach einem Stichwort suchen</translation>
    </message>
    <message>
        <source>Favouriten</source>
        <translation>Favoriten</translation>
    </message>
    <message>
        <source>Preset Import Messagetitle</source>
        <translation>Import von Voreinstellungen</translation>
    </message>
    <message>
        <source>MyPreset</source>
        <translation>Meine Voreinstellung</translation>
    </message>
    <message>
        <source>SearchTag Benutzer</source>
        <translation>Eigene Suche</translation>
    </message>
    <message>
        <source>SearchTag leer</source>
        <translation>Stichwörter</translation>
    </message>
    <message>
        <source>Alle</source>
        <translation>Alle</translation>
    </message>
    <message>
        <source>Benutzer</source>
        <translation>Benutzer</translation>
    </message>
    <message>
        <source>Natürlich</source>
        <translation>Natürlich</translation>
    </message>
    <message>
        <source>Farben</source>
        <translation>Farben</translation>
    </message>
    <message>
        <source>Monochrome</source>
        <translation>Monochrom</translation>
    </message>
    <message>
        <source>3D</source>
        <translation>3D</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelöscht werden.</source>
        <translation>Die Voreinstellung konnte nicht gelöscht werden.</translation>
    </message>
    <message>
        <source>Presets importieren</source>
        <translation>Voreinstellungen importieren</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Importierte Presets:</source>
        <translation>Importierte Voreinstellungen:</translation>
    </message>
    <message>
        <source>Bereits vorhandene Presets:</source>
        <translation>Bereits vorhandene Voreinstellungen:</translation>
    </message>
    <message>
        <source>Inkompatible Presets:</source>
        <translation>Inkompatible Voreinstellungen:</translation>
    </message>
    <message>
        <source>Fehlerhafte Presets:</source>
        <translation>Fehlerhafte Voreinstellungen:</translation>
    </message>
    <message>
        <source>Zu Addons gehörende Presets:</source>
        <translation>Zu Add-ons gehörende Voreinstellungen:</translation>
    </message>
    <message>
        <source>Nicht gespeicherte Presets:</source>
        <translation>Nicht gespeicherte Voreinstellungen:</translation>
    </message>
    <message>
        <source>Preset exportieren</source>
        <translation>Voreinstellung exportieren</translation>
    </message>
    <message>
        <source>Die Voreinstellungen des Projekts konnten nicht gespeichert werden.</source>
        <translation>Die Voreinstellungen des Projekts konnten nicht gespeichert werden.</translation>
    </message>
    <message>
        <source>Das Projekt verwendet einen unbekannten Effekt: %1</source>
        <translation>Das Projekt verwendet einen unbekannten Filter: %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung des Projekts fehlt: %1</source>
        <translation>Die Voreinstellung des Projekts fehlt: %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>Die Voreinstellung konnte nicht gelesen werden.</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt: %1</source>
        <translation>Eine Datei des Projekts fehlt oder ist beschädigt: %1</translation>
    </message>
    <message>
        <source>Zwei Voreinstellungen zu einer neuen kombinieren</source>
        <translation>Zwei Voreinstellungen zu einer neuen kombinieren</translation>
    </message>
    <message>
        <source>ini (*.ini)</source>
        <translation>Voreinstellungen (*.ini)</translation>
    </message>
</context>
<context>
    <name>InfoAssistant</name>
    <message>
        <source>Informations-Assistent</source>
        <translation>Aktive Assistenten</translation>
    </message>
    <message>
        <source>tooltip Informations-Assistent</source>
        <translation>Nennt die Assistenten, die das Bild zusätzlich zu den gewählten Filtern verändern.</translation>
    </message>
    <message>
        <source>Farbfilter aktiv</source>
        <translation>Farbfilter aktiv</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorFilter Button</source>
        <translation>Ein Farbfilter ist gewählt. Wechselt zu „Finalisieren“.</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorFilter Clear Button</source>
        <translation>Nimmt den Farbfilter weg.</translation>
    </message>
    <message>
        <source>Fotofilm aktiv</source>
        <translation>Fotofilm aktiv</translation>
    </message>
    <message>
        <source>tooltip InfoArea FilmType Button</source>
        <translation>Das Bild trägt Farben und Korn eines Films. Wechselt zu „Finalisieren“.</translation>
    </message>
    <message>
        <source>tooltip InfoArea FilmType Clear Button</source>
        <translation>Nimmt Farben und Korn des Films aus dem Bild.</translation>
    </message>
    <message>
        <source>Optimierungs-Assistent aktiv</source>
        <translation>Optimierungs-Assistent aktiv</translation>
    </message>
    <message>
        <source>tooltip InfoArea Optimizer Button</source>
        <translation>Das Bild wird automatisch verbessert. Wechselt zu „Finalisieren“, wo Sie das einstellen.</translation>
    </message>
    <message>
        <source>tooltip InfoArea Optimizer Clear Button</source>
        <translation>Schaltet alle automatischen Verbesserungen ab.</translation>
    </message>
    <message>
        <source>X Color aktiv</source>
        <translation>X Color aktiv</translation>
    </message>
    <message>
        <source>tooltip InfoArea HSLBlend Button</source>
        <translation>Farben werden gemischt. Wechselt zu „Finalisieren“.</translation>
    </message>
    <message>
        <source>tooltip InfoArea HSLBlend Clear Button</source>
        <translation>Beendet das Mischen der Farben.</translation>
    </message>
    <message>
        <source>Farbtonung aktiv</source>
        <translation>Farbtonung aktiv</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorTone Button</source>
        <translation>Das Bild ist getont. Wechselt zu „Finalisieren“, wo Sie die Tonung einstellen.</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorTone Clear Button</source>
        <translation>Nimmt die Tonung aus dem Bild.</translation>
    </message>
    <message>
        <source>keine Sonderfunktionen aktiv</source>
        <translation>Kein Assistent ist aktiv</translation>
    </message>
</context>
<context>
    <name>LightEffectGroup</name>
    <message>
        <source>Lichtwirkung</source>
        <translation>Lichtwirkung</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung im Tonemapping</source>
        <translation>Stimmt das Tonemapping auf das Licht der Szene ab.</translation>
    </message>
    <message>
        <source>Tageslicht</source>
        <translation>Tageslicht</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Tageslicht</source>
        <translation>Das Tonemapping wirkt einmal.</translation>
    </message>
    <message>
        <source>Dämmerung</source>
        <translation>Dämmerung</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Dämmerung</source>
        <translation>Das Tonemapping wirkt zweimal, für dunklere Szenen.</translation>
    </message>
    <message>
        <source>Nacht</source>
        <translation>Nacht</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Nacht</source>
        <translation>Das Tonemapping wirkt dreimal, für sehr dunkle Szenen.</translation>
    </message>
    <message>
        <source>Detailschutz</source>
        <translation>Detailschutz</translation>
    </message>
    <message>
        <source>tooltip TM Detailschutz Slider</source>
        <translation>Schont Kanten und feine Details beim Tonemapping.</translation>
    </message>
</context>
<context>
    <name>Magnifier</name>
    <message>
        <source>Lupe</source>
        <translation>Lupe</translation>
    </message>
    <message>
        <source>tooltip Radar groupBox</source>
        <translation>Zeigt die Stelle unter dem Mauszeiger Pixel für Pixel: links vor, rechts nach der Bearbeitung. Die Taste CODE_KEY hält die Stelle fest und gibt sie wieder frei.</translation>
    </message>
</context>
<context>
    <name>ModeButtons</name>
    <message>
        <source>Finalisieren</source>
        <translation>Finalisieren</translation>
    </message>
    <message>
        <source>tooltip Finalisieren Button</source>
        <translation>Zeigt die Assistenten, die das Bild mit wenigen Klicks fertigstellen.</translation>
    </message>
    <message>
        <source>Experte</source>
        <translation>Experte</translation>
    </message>
    <message>
        <source>tooltip Expertenmodus Button</source>
        <translation>Zeigt die Filter der gewählten Voreinstellung und ihre Regler.</translation>
    </message>
</context>
<context>
    <name>OperatorLibrary</name>
    <message>
        <source>m_pFilterAllAct</source>
        <translation>Alle zeigen</translation>
    </message>
    <message>
        <source>m_pFilterNoneAct</source>
        <translation>Keine zeigen</translation>
    </message>
    <message>
        <source>m_pFilterEnhanceAct</source>
        <translation>Kantenfilter</translation>
    </message>
    <message>
        <source>m_pFilterGeometryAct</source>
        <translation>Geometriefilter</translation>
    </message>
    <message>
        <source>m_pFilterExposureAct</source>
        <translation>Belichtungsfilter</translation>
    </message>
    <message>
        <source>m_pFilterColorizeAct</source>
        <translation>Farbfilter</translation>
    </message>
    <message>
        <source>m_pFilterSmoothAct</source>
        <translation>Glättungsfilter</translation>
    </message>
    <message>
        <source>m_pFilterArtisticAct</source>
        <translation>Künstlerische Filter</translation>
    </message>
    <message>
        <source>tooltip Post-Processing Filter groupBox</source>
        <translation>Alle Filter zum Auswählen. Ein Doppelklick wendet einen auf das Bild an.</translation>
    </message>
    <message>
        <source>Tooltip PP Effekt Suchfilter</source>
        <translation>Zeigt nur Filter, deren Name diesen Text enthält</translation>
    </message>
    <message>
        <source>hinzufügen</source>
        <translation>Hinzufügen</translation>
    </message>
    <message>
        <source>Post-Processing Filter</source>
        <translation>Post-Processing-Filter</translation>
    </message>
</context>
<context>
    <name>OptimizerGroup</name>
    <message>
        <source>Optimierungs-Assistent</source>
        <translation>Optimierungs-Assistent</translation>
    </message>
    <message>
        <source>tooltip Optimierungs-Assistent</source>
        <translation>Misst das Bild und verbessert es von selbst. Ihre Korrekturen an den Reglern merkt sich das Programm, wenn Sie ein Bild speichern.</translation>
    </message>
    <message>
        <source>Tooltip OptimizerVarianten Browser Button</source>
        <translation>Zeigt das Bild in allen acht Charakteren. Ein Doppelklick wählt einen aus.</translation>
    </message>
    <message>
        <source>Tooltip OptimizeType Combobox</source>
        <translation>Der Charakter, den die Optimierung dem Bild gibt. Er zeigt sich in Tonwert, Klarheit und Dynamik; eines davon muss an sein.</translation>
    </message>
    <message>
        <source>Optimierungstyp: natürlich</source>
        <translation>Charakter: natürlich</translation>
    </message>
    <message>
        <source>Optimierungstyp: brillant</source>
        <translation>Charakter: brillant</translation>
    </message>
    <message>
        <source>Optimierungstyp: fein</source>
        <translation>Charakter: fein</translation>
    </message>
    <message>
        <source>Optimierungstyp: weich</source>
        <translation>Charakter: weich</translation>
    </message>
    <message>
        <source>Optimierungstyp: intensiv</source>
        <translation>Charakter: intensiv</translation>
    </message>
    <message>
        <source>Optimierungstyp: gedeckte Farben</source>
        <translation>Charakter: gedeckte Farben</translation>
    </message>
    <message>
        <source>Optimierungstyp: High Key</source>
        <translation>Charakter: High Key</translation>
    </message>
    <message>
        <source>Optimierungstyp: Low Key</source>
        <translation>Charakter: Low Key</translation>
    </message>
    <message>
        <source>Tooltip Optimizer Reset</source>
        <translation>Vergisst alle Ihre Korrekturen, auch die gelernten. Die Regler gehen auf die Vorschläge des Programms zurück.</translation>
    </message>
    <message>
        <source>Alle aktivieren</source>
        <translation>Alle einschalten</translation>
    </message>
    <message>
        <source>tooltip Optimize Alle aktivieren</source>
        <translation>Schaltet alle fünf Verbesserungen ein, mit den gelernten Korrekturen.</translation>
    </message>
    <message>
        <source>Alle abschalten</source>
        <translation>Alle ausschalten</translation>
    </message>
    <message>
        <source>tooltip Optimize Alles abschalten</source>
        <translation>Schaltet alle fünf Verbesserungen ab.</translation>
    </message>
    <message>
        <source>tooltip Entrauschen Optimal</source>
        <translation>Misst das Rauschen und glättet es. Beurteilen Sie das Ergebnis ohne Vorschaumodus.</translation>
    </message>
    <message>
        <source>schwächer</source>
        <translation>schwächer</translation>
    </message>
    <message>
        <source>stärker</source>
        <translation>stärker</translation>
    </message>
    <message>
        <source>tooltip Entrauschen Slider</source>
        <translation>Stärker glättet mehr Rauschen, aber auch feine Details.</translation>
    </message>
    <message>
        <source>tooltip Gamma Optimal</source>
        <translation>Hellt dunkle Bilder auf und dunkelt zu helle ab.</translation>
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
        <source>tooltip Gamma Slider</source>
        <translation>Macht die Mitteltöne dunkler oder heller.</translation>
    </message>
    <message>
        <source>tooltip Klarheit Optimal</source>
        <translation>Hebt in flauen Bildern den örtlichen Kontrast an.</translation>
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
        <source>tooltip Klarheit Slider</source>
        <translation>Stärker lässt Formen und Strukturen plastischer hervortreten.</translation>
    </message>
    <message>
        <source>tooltip Farbdynamik Optimal</source>
        <translation>Kräftigt blasse Farben und zügelt grelle.</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>tooltip Farbdynamik Slider</source>
        <translation>Macht die Farben blasser oder kräftiger.</translation>
    </message>
    <message>
        <source>tooltip Schärfen Optimal</source>
        <translation>Misst die Schärfe und schärft nach. Beurteilen Sie das Ergebnis ohne Vorschaumodus.</translation>
    </message>
    <message>
        <source>tooltip Schärfen Slider</source>
        <translation>Höher betont feine Kanten, aber auch das Rauschen.</translation>
    </message>
    <message>
        <source>Alle Trends löschen?</source>
        <translation>Gelernte Korrekturen vergessen</translation>
    </message>
    <message>
        <source>Sollen alle Trends gelöscht werden?</source>
        <translation>Soll das Programm alle Korrekturen an den Reglern vergessen?</translation>
    </message>
</context>
<context>
    <name>ParameterPage</name>
    <message>
        <source>Blendmode Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Blendmode Aufhellen</source>
        <translation>Aufhellen</translation>
    </message>
    <message>
        <source>Blendmode Abdunkeln</source>
        <translation>Abdunkeln</translation>
    </message>
    <message>
        <source>Blendmode Durchschnitt</source>
        <translation>Durchschnitt</translation>
    </message>
    <message>
        <source>Blendmode Multiplizieren</source>
        <translation>Multiplizieren</translation>
    </message>
    <message>
        <source>Blendmode Länge</source>
        <translation>Länge</translation>
    </message>
    <message>
        <source>Blendmode Doppelte Stärke</source>
        <translation>Doppelte Stärke</translation>
    </message>
    <message>
        <source>Blendmode Kubisch</source>
        <translation>Kubisch</translation>
    </message>
    <message>
        <source>Blendmode Euklidisch</source>
        <translation>Euklidisch</translation>
    </message>
    <message>
        <source>Blendmode Überblenden</source>
        <translation>Überblenden</translation>
    </message>
    <message>
        <source>Blendmode Differenz</source>
        <translation>Differenz</translation>
    </message>
    <message>
        <source>Blendmode Negation</source>
        <translation>Negation</translation>
    </message>
    <message>
        <source>Blendmode Ausschluss</source>
        <translation>Ausschluss</translation>
    </message>
    <message>
        <source>Blendmode Invers Addieren</source>
        <translation>Invers addieren</translation>
    </message>
    <message>
        <source>Blendmode Negativ Multiplizieren</source>
        <translation>Negativ multiplizieren</translation>
    </message>
    <message>
        <source>Blendmode Weiches Licht</source>
        <translation>Weiches Licht</translation>
    </message>
    <message>
        <source>Blendmode Hartes Licht</source>
        <translation>Hartes Licht</translation>
    </message>
    <message>
        <source>Blendmode Lineares Licht</source>
        <translation>Lineares Licht</translation>
    </message>
    <message>
        <source>Blendmode Strahlendes Licht</source>
        <translation>Strahlendes Licht</translation>
    </message>
    <message>
        <source>Blendmode Lichtpunkt</source>
        <translation>Lichtpunkt</translation>
    </message>
    <message>
        <source>Blendmode Farbig abwedeln</source>
        <translation>Farbig abwedeln</translation>
    </message>
    <message>
        <source>Blendmode Farbig nachbelichten</source>
        <translation>Farbig nachbelichten</translation>
    </message>
    <message>
        <source>Blendmode Linear abwedeln</source>
        <translation>Linear abwedeln</translation>
    </message>
    <message>
        <source>Blendmode Linear nachbelichten</source>
        <translation>Linear nachbelichten</translation>
    </message>
    <message>
        <source>Blendmode Reflektieren</source>
        <translation>Reflektieren</translation>
    </message>
    <message>
        <source>Blendmode Leuchten</source>
        <translation>Leuchten</translation>
    </message>
    <message>
        <source>Blendmode Farbe expandieren</source>
        <translation>Farbe expandieren</translation>
    </message>
    <message>
        <source>Blendmode Farbe komprimieren</source>
        <translation>Farbe komprimieren</translation>
    </message>
    <message>
        <source>Blendmode Harte Mischung</source>
        <translation>Harte Mischung</translation>
    </message>
    <message>
        <source>Blendmode Quadratische Division</source>
        <translation>Quadratisch teilen</translation>
    </message>
    <message>
        <source>Blendmode Phoenix</source>
        <translation>Phoenix</translation>
    </message>
    <message>
        <source>Blendmode Division</source>
        <translation>Division</translation>
    </message>
    <message>
        <source>Blendmode Schatten dominieren</source>
        <translation>Schatten zuerst</translation>
    </message>
    <message>
        <source>Blendmode Mitteltöne dominieren</source>
        <translation>Mitteltöne zuerst</translation>
    </message>
    <message>
        <source>Blendmode Lichter dominieren</source>
        <translation>Lichter zuerst</translation>
    </message>
    <message>
        <source>Blendmode Graustufen dominieren</source>
        <translation>Graustufen zuerst</translation>
    </message>
    <message>
        <source>Blendmode Farben dominieren</source>
        <translation>Farben zuerst</translation>
    </message>
    <message>
        <source>Blendmode Rotkanal</source>
        <translation>Rotkanal</translation>
    </message>
    <message>
        <source>Blendmode Grünkanal</source>
        <translation>Grünkanal</translation>
    </message>
    <message>
        <source>Blendmode Blaukanal</source>
        <translation>Blaukanal</translation>
    </message>
    <message>
        <source>Blendmode kein Rotkanal</source>
        <translation>Kein Rotkanal</translation>
    </message>
    <message>
        <source>Blendmode kein Grünkanal</source>
        <translation>Kein Grünkanal</translation>
    </message>
    <message>
        <source>Blendmode kein Blaukanal</source>
        <translation>Kein Blaukanal</translation>
    </message>
    <message>
        <source>keine Parameter verfügbar</source>
        <translation>Dieser Filter hat keine Regler.</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Deckkraft</translation>
    </message>
    <message>
        <source>Tooltip LayerEffekt SpinBox</source>
        <translation>Wie deutlich der Filter im Bild zu sehen ist. Weniger Deckkraft mildert ihn.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Realtime Preview</source>
        <translation>Fährt den Regler durch alle Werte. Die Escape-Taste hält an, wenn das Bild gefällt.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Texture Select</source>
        <translation>Zeigt alle Formen oder Texturen dieses Filters nebeneinander. Ein Klick wählt die, mit der er auf das Bild wirkt.</translation>
    </message>
</context>
<context>
    <name>RetouchGroup</name>
    <message>
        <source>Kratzer/Sensorverunreinigungen</source>
        <translation>Staub und Kratzer</translation>
    </message>
    <message>
        <source>tooltip Kratzer &amp; Sensorfehler</source>
        <translation>Überdeckt Kratzer und Staubflecken mit sauberen Stellen des Bildes.</translation>
    </message>
    <message>
        <source>Korrekturfenster Öffnen</source>
        <translation>Korrekturfenster öffnen</translation>
    </message>
    <message>
        <source>tooltip Korrekturfenster Öffnen</source>
        <translation>Öffnet das Fenster, in dem Sie die Flecken markieren.</translation>
    </message>
    <message>
        <source>tooltip Stencil an/aus</source>
        <translation>Zeigt das Bild mit oder ohne die Korrekturen. So wird es auch gespeichert.</translation>
    </message>
</context>
<context>
    <name>StructureGroup</name>
    <message>
        <source>organisch</source>
        <translation>organisch</translation>
    </message>
    <message>
        <source>Himmel</source>
        <translation>Himmel</translation>
    </message>
    <message>
        <source>blauer Himmel</source>
        <translation>blauer Himmel</translation>
    </message>
    <message>
        <source>Himmel/Wolken</source>
        <translation>Himmel/Wolken</translation>
    </message>
    <message>
        <source>andere</source>
        <translation>andere</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ keiner</source>
        <translation>Keine bestimmte Szene</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Landschaft</source>
        <translation>Landschaft mit Wiese</translation>
    </message>
    <message>
        <source>Wolken/Nebel</source>
        <translation>Wolken/Nebel</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Altstadt</source>
        <translation>Altstadt</translation>
    </message>
    <message>
        <source>Holz/Steine</source>
        <translation>Holz/Steine</translation>
    </message>
    <message>
        <source>Beton/Wolken</source>
        <translation>Beton/Wolken</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Strand</source>
        <translation>Strand</translation>
    </message>
    <message>
        <source>Sand</source>
        <translation>Sand</translation>
    </message>
    <message>
        <source>Wasser/Himmel</source>
        <translation>Wasser/Himmel</translation>
    </message>
    <message>
        <source>Wolken/Gischt</source>
        <translation>Wolken/Gischt</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Blumen</source>
        <translation>Blumen</translation>
    </message>
    <message>
        <source>Blüten</source>
        <translation>Blüten</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Wald</source>
        <translation>Wald</translation>
    </message>
    <message>
        <source>grünes Laub</source>
        <translation>grünes Laub</translation>
    </message>
    <message>
        <source>Herbstlaub</source>
        <translation>Herbstlaub</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Wüste</source>
        <translation>Wüste</translation>
    </message>
    <message>
        <source>Sand/Steine</source>
        <translation>Sand/Steine</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Schneeberge</source>
        <translation>Verschneite Berge</translation>
    </message>
    <message>
        <source>Schnee/Wolken</source>
        <translation>Schnee/Wolken</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Schärfe</source>
        <translation>Nach der Schärfe</translation>
    </message>
    <message>
        <source>hohe Schärfe</source>
        <translation>hohe Schärfe</translation>
    </message>
    <message>
        <source>mittlere Schärfe</source>
        <translation>mittlere Schärfe</translation>
    </message>
    <message>
        <source>geringe Schärfe</source>
        <translation>geringe Schärfe</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Helligkeit</source>
        <translation>Nach der Helligkeit</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Lichter</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Mitteltöne</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Schatten</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Farbe</source>
        <translation>Nach der Kraft der Farben</translation>
    </message>
    <message>
        <source>kräftige Farbe</source>
        <translation>kräftige Farbe</translation>
    </message>
    <message>
        <source>normale Farbe</source>
        <translation>normale Farbe</translation>
    </message>
    <message>
        <source>gringe Farbe</source>
        <translation>geringe Farbe</translation>
    </message>
    <message>
        <source>Struktur-Assistent</source>
        <translation>Struktur-Assistent</translation>
    </message>
    <message>
        <source>tooltip Struktur-Assistent</source>
        <translation>Hält im Projekt fest, welche Strukturen die Szene hat und wie wichtig sie sind.</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Zero</source>
        <translation>Stellt alle Stärken auf 0 %.</translation>
    </message>
    <message>
        <source>tooltip Struktur anzeigen</source>
        <translation>Zeigt die Strukturen des Bildes ohne die automatischen Verbesserungen.</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Full</source>
        <translation>Stellt alle Stärken auf 100 %.</translation>
    </message>
    <message>
        <source>tooltip Struktur Slider</source>
        <translation>Die Stärke dieser Art von Struktur.</translation>
    </message>
    <message>
        <source>Glättung</source>
        <translation>Glättung</translation>
    </message>
    <message>
        <source>tooltip Struktur Glättung Slider</source>
        <translation>Wie weich die Arten von Strukturen ineinander übergehen.</translation>
    </message>
    <message>
        <source>leer</source>
        <translation>leer</translation>
    </message>
</context>
<context>
    <name>ToningGroup</name>
    <message>
        <source>tooltip Farbtonungen Groupbox</source>
        <translation>Färbt das fertige Bild wie einen getonten Abzug.</translation>
    </message>
    <message>
        <source>Tooltip ColorTones Reset</source>
        <translation>Nimmt die Tonung aus dem Bild.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 1</source>
        <translation>Tont das ganze Bild gleichmäßig, anfangs in Sepia.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 2</source>
        <translation>Tont die Schatten, anfangs blau.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 3</source>
        <translation>Tont die Lichter, anfangs grün.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 4</source>
        <translation>Tont die Mitteltöne, anfangs türkis.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 5</source>
        <translation>Tont Lichter und Mitteltöne, anfangs grün, und die Schatten in der Gegenfarbe.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 6</source>
        <translation>Tont nur die hellsten Lichter, anfangs violett, und die tiefsten Schatten in der Gegenfarbe.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 7</source>
        <translation>Geht weich von getonten Lichtern, anfangs gelb, zu Schatten in der Gegenfarbe über.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 8</source>
        <translation>Tont die Mitteltöne, anfangs rot, und Lichter und Schatten in der Gegenfarbe.</translation>
    </message>
    <message>
        <source>tooltip ColorTones Angle Slider</source>
        <translation>Die Farbe der Tonung.</translation>
    </message>
    <message>
        <source>Sättigung</source>
        <translation>Sättigung</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>gering</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>hoch</translation>
    </message>
    <message>
        <source>tooltip ColorTones Saturation Slider</source>
        <translation>Führt die Tonung von Grau bis zur vollen Farbe.</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Deckkraft</translation>
    </message>
    <message>
        <source>tooltip ColorTones Deckkraft Slider</source>
        <translation>Wie stark die Tonung die eigenen Farben des Bildes überdeckt.</translation>
    </message>
</context>
<context>
    <name>VrmlGroup</name>
    <message>
        <source>VRML Export</source>
        <translation>VRML-Export</translation>
    </message>
    <message>
        <source>tooltip VRML Export</source>
        <translation>Macht aus Bild und Tiefenkarte ein farbiges Relief für 3D-Programme und den 3D-Druck.</translation>
    </message>
    <message>
        <source>Tooltip VRML 3D Type</source>
        <translation>Die Oberfläche hat keine Dicke und dient zum Ansehen. Die Skulptur ist eine Schale mit Wandstärke, die solide Skulptur ein Block mit ebenem Boden; beide lassen sich drucken.</translation>
    </message>
    <message>
        <source>Vrml-Typ Oberfläche</source>
        <translation>Oberfläche</translation>
    </message>
    <message>
        <source>Vrml-Typ Skulptur</source>
        <translation>Skulptur</translation>
    </message>
    <message>
        <source>Vrml-Typ solide Skulptur</source>
        <translation>Solide Skulptur</translation>
    </message>
    <message>
        <source>Tooltip Vrml Reset</source>
        <translation>Stellt Art, Maße und Qualität des Modells zurück.</translation>
    </message>
    <message>
        <source>Breite:</source>
        <translation>Breite:</translation>
    </message>
    <message>
        <source>Tooltip VRML Breite</source>
        <translation>Die Breite des Modells. Die andere Seite folgt dem Bild.</translation>
    </message>
    <message>
        <source> cm</source>
        <translation> cm</translation>
    </message>
    <message>
        <source>Höhe:</source>
        <translation>Höhe:</translation>
    </message>
    <message>
        <source>Tooltip VRML Höhe</source>
        <translation>So weit ragt die nächste Stelle des Bildes über die fernste hinaus.</translation>
    </message>
    <message>
        <source>Wände:</source>
        <translation>Wände:</translation>
    </message>
    <message>
        <source>Tooltip VRML Thickness</source>
        <translation>Die Wandstärke der Skulptur oder die Dicke des Bodens der soliden Skulptur.</translation>
    </message>
    <message>
        <source>VRML Kantenschutz</source>
        <translation>Kantenschutz</translation>
    </message>
    <message>
        <source>Tooltip Vrml Kantenschutz aktivieren</source>
        <translation>Senkt das Relief zum Rand hin ab, sodass es ringsum aufliegt.</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualität</translation>
    </message>
    <message>
        <source>tooltip Vrml-Qualität</source>
        <translation>Höhere Qualität formt feinere Einzelheiten und ergibt eine größere Datei.</translation>
    </message>
    <message>
        <source>VRML-Datei (.wrl) speichern</source>
        <translation>VRML-Datei (.wrl) speichern</translation>
    </message>
    <message>
        <source>tooltip VRML speichern</source>
        <translation>Legt einen Ordner mit dem Modell „vrml.wrl“ und dem Bild als seiner Textur an.</translation>
    </message>
</context>
<context>
    <name>WebAnimationGroup</name>
    <message>
        <source>Web-Animationen</source>
        <translation>Web-Animationen</translation>
    </message>
    <message>
        <source>tooltip Web-Animationen</source>
        <translation>Macht aus Bild und Tiefenkarte eine kurze räumliche Animation, als Webseite oder als Video.</translation>
    </message>
    <message>
        <source>Titel:</source>
        <translation>Titel:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Title</source>
        <translation>Steht auf der Webseite unter der Animation und in den Angaben des Videos.</translation>
    </message>
    <message>
        <source>Autor:</source>
        <translation>Autor:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Autor</source>
        <translation>Ihr Name, für die Webseite und die Angaben des Videos.</translation>
    </message>
    <message>
        <source>Animation konfigurieren</source>
        <translation>Animation konfigurieren</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Details</source>
        <translation>Zeigt Länge, Größe und Bewegungen der Animation.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Details Reset</source>
        <translation>Stellt Länge, Größe und Bewegungen zurück: Das beleuchtete Relief schwenkt nach links und rechts.</translation>
    </message>
    <message>
        <source>Jpg-Qualität</source>
        <translation>JPEG-Qualität</translation>
    </message>
    <message>
        <source>tooltip Jpg-Qualität</source>
        <translation>Höhere Qualität erhält feine Details und ergibt größere Dateien. Gilt auch für das Video.</translation>
    </message>
    <message>
        <source>Web-Animation speichern</source>
        <translation>Web-Animation speichern</translation>
    </message>
    <message>
        <source>tooltip Web-Animation speichern</source>
        <translation>Legt einen Ordner mit den Einzelbildern und der Seite „Web.html“ an, die sie in jedem Browser abspielt.</translation>
    </message>
    <message>
        <source>Video speichern</source>
        <translation>Video speichern</translation>
    </message>
    <message>
        <source>tooltip Video speichern</source>
        <translation>Speichert die Animation als Video mit höchstens 200 Bildern.</translation>
    </message>
    <message>
        <source>Bilder:</source>
        <translation>Bilder:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Images</source>
        <translation>So viele Bilder hat ein Durchlauf; 25 ergeben eine Sekunde. Mehr Bilder machen die Bewegung langsamer.</translation>
    </message>
    <message>
        <source>Breite:</source>
        <translation>Breite:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Breite</source>
        <translation>Die Breite der Animation. Die Höhe folgt dem Bild.</translation>
    </message>
    <message>
        <source> px</source>
        <translation> px</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus aus</source>
        <translation>Die Kamera steht still.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus LR</source>
        <translation>Die Kamera fährt nach links und rechts: Nahes und Fernes verschieben sich gegeneinander.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus UD</source>
        <translation>Die Kamera fährt auf und ab: Nahes und Fernes verschieben sich gegeneinander.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus Tiefe</source>
        <translation>Die Kamera fährt vor und zurück: Nahes und Fernes wachsen und schrumpfen gegeneinander.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light aus</source>
        <translation>Das Bild behält sein eigenes Licht.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light LR</source>
        <translation>Ein Licht wandert nach links und rechts über das Motiv.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light UD</source>
        <translation>Ein Licht wandert auf und ab über das Motiv.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light Tiefe</source>
        <translation>Ein Licht taucht in das Motiv ein und kommt wieder hervor.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light Schatten</source>
        <translation>Das Licht wirft Schatten. Die Berechnung dauert länger.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D aus</source>
        <translation>Das Bild bleibt flach und dreht sich nicht.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Xachse</source>
        <translation>Das Relief kippt nach oben und unten.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Yachse</source>
        <translation>Das Relief schwenkt nach links und rechts.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Zachse</source>
        <translation>Das Relief dreht sich wie ein Lenkrad hin und her.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Perspektive</source>
        <translation>Die Perspektive wechselt zwischen Tele und Weitwinkel.</translation>
    </message>
    <message>
        <source>Tooltip Webanim 3D Type</source>
        <translation>Was sich dreht: eine dünne Oberfläche, ein Block oder das Relief mit seinem Spiegelbild als Rückseite. Beleuchtet bekommt es Glanzlichter.</translation>
    </message>
    <message>
        <source>Oberfläche</source>
        <translation>Oberfläche</translation>
    </message>
    <message>
        <source>aus einem Block geschnitten</source>
        <translation>Block</translation>
    </message>
    <message>
        <source>Dupliziert</source>
        <translation>Mit Rückseite</translation>
    </message>
    <message>
        <source>beleuchtete Oberfläche</source>
        <translation>Oberfläche, beleuchtet</translation>
    </message>
    <message>
        <source>beleuchtet aus einem Block geschnitten</source>
        <translation>Block, beleuchtet</translation>
    </message>
    <message>
        <source>beleuchtet Dupliziert</source>
        <translation>Mit Rückseite, beleuchtet</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-cyan</source>
        <translation>Räumlich für eine Rot-Cyan-Brille, in Farbe.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-blau</source>
        <translation>Räumlich für eine Rot-Blau-Brille, ohne die Farben des Bildes.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-grün</source>
        <translation>Räumlich für eine Rot-Grün-Brille, ohne die Farben des Bildes.</translation>
    </message>
</context>
</TS>
