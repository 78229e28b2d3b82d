<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>HDRPositionPicker</name>
    <message><source>Pipette</source><translation>Pipette: Farbe aus dem Bild übernehmen</translation></message>
    <message><source>tooltip Position Picker Position Pick Button</source><translation>Position im Bild wählen</translation></message>
    <message><source>eSplGradation custom</source><translation>Eigene Kurve</translation></message>
    <message><source>eSplGradation linear</source><translation>Linear</translation></message>
    <message><source>eSplGradation over exposed</source><translation>Überbelichtet</translation></message>
    <message><source>eSplGradation under exposed</source><translation>Unterbelichtet</translation></message>
    <message><source>eSplGradation compress</source><translation>Komprimieren</translation></message>
    <message><source>eSplGradation expand</source><translation>Expandieren</translation></message>
    <message><source>eSplGradation compress intense</source><translation>Stark komprimieren</translation></message>
    <message><source>eSplGradation overexpand</source><translation>Überdehnen</translation></message>
    <message><source>eSplGradation bright light</source><translation>Helle Lichter</translation></message>
    <message><source>eSplGradation deep shadow</source><translation>Tiefe Schatten</translation></message>
    <message><source>eSplGradation Artwork</source><translation>Künstlerisch</translation></message>
    <message><source>eSplGradation inverted</source><translation>Umgekehrt</translation></message>
    <message><source>eSplEffect custom</source><translation>Eigene Kurve</translation></message>
    <message><source>eSplEffect flat</source><translation>Überall gleich</translation></message>
    <message><source>eSplEffect lights</source><translation>Lichter</translation></message>
    <message><source>eSplEffect midtones</source><translation>Mitteltöne</translation></message>
    <message><source>eSplEffect shadows</source><translation>Schatten</translation></message>
    <message><source>eSplEffect extremes</source><translation>Extreme</translation></message>
    <message><source>eSplEffect constant low</source><translation>Sanft steigend</translation></message>
    <message><source>eSplEffect cut extremes</source><translation>Sanft fallend</translation></message>
    <message><source>eSplEffect protect light</source><translation>Lichter schützen</translation></message>
    <message><source>eSplEffect protect shadow</source><translation>Schatten schützen</translation></message>
    <message><source>eSplEffect protect light&amp;shadow</source><translation>Beide schützen</translation></message>
    <message><source>eSplEffect centered</source><translation>Zentriert</translation></message>
</context>
<context>
    <name>HDROperators.xml</name>
    <message><source>tooltip Lumetra Radius</source><translation>Umkreis, in dem die Schärfe der Fotos verglichen wird</translation></message>
    <message><source>tooltip Halo Ausgleich</source><translation>Mindert helle und dunkle Säume an Kanten</translation></message>
    <message><source>tooltip Lumetra Kontrastgrenze</source><translation>Schwächere Unterschiede zählen nicht als Schärfe</translation></message>
    <message><source>tooltip Lumetra Glättung</source><translation>Wie weich die Fotos ineinander übergehen</translation></message>
    <message><source>tooltip MP_calcPixelHDRaverage</source><translation>Mittelwert aller Fotos</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackmce</source><translation>Schärfe aus dem mittleren Kontrast: für die meisten Serien</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackmse</source><translation>Schärfe aus dem quadrierten Kontrast: betont feine Einzelheiten</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackpyramidmse</source><translation>Quadrierter Kontrast in mehreren Bildgrößen: ruhige Flächen</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackpyramidmce</source><translation>Mittlerer Kontrast in mehreren Bildgrößen: ruhige Flächen</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackrgb</source><translation>Schärfe aus allen drei Farben: für bunte Motive</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackvar</source><translation>Schärfe aus der Streuung der Helligkeit</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstacklin</source><translation>Schärfe aus einfachen Helligkeitsunterschieden</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstacklum</source><translation>Schärfe aus der Leuchtkraft</translation></message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message><source>Depthmap Glättung</source><translation>Glättung</translation></message>
    <message><source>tooltip HDRSmoothing Groupbox</source><translation>Wie weich die Fotos ineinander übergehen</translation></message>
    <message><source>Tooltip HDR BW Groupbox</source><translation>Wie der gestapelte Helligkeitsbereich gestreckt wird</translation></message>
    <message><source>Tooltip HDR BW Checkbox</source><translation>Einzelne sehr helle oder dunkle Punkte zählen dabei kaum</translation></message>
    <message><source>tooltip Tiefenkarte invertieren checkbox</source><translation>Für Serien, die hinten statt vorne beginnen</translation></message>
    <message><source>Tooltip Depthmap Smooth Slider</source><translation>Glättet die Tiefenkarte für alle Effekte, die sie nutzen</translation></message>
    <message><source>tooltip Tiefenkarte speichern button</source><translation>Speichert die Tiefenkarte als Bild</translation></message>
    <message><source>HDROperatorDockWidget lumetra</source><translation>&lt;h3&gt;Focus-Stacking Algorithmen&lt;/h3&gt;&lt;p&gt;Der Algorithmus entscheidet, welches Foto an welcher Stelle das schärfste ist. Beginnen Sie mit „Focus Stacking MCE“; bei rauschenden Fotos und großen, ruhigen Flächen helfen die beiden Pyramiden.&lt;/p&gt;&lt;p&gt;Ein Doppelklick auf einen Algorithmus setzt seine Regler zurück.&lt;/p&gt;</translation></message>
    <message><source>HDR Preset custom</source><translation>Eigene Einstellung</translation></message>
    <message><source>HDR Preset Durchschintt</source><translation>Durchschnitt</translation></message>
    <message><source>HDR Preset FocusStackMCE scharf</source><translation>Focus Stacking MCE, scharf</translation></message>
    <message><source>HDR Preset FocusStackMCE weich</source><translation>Focus Stacking MCE, weich</translation></message>
    <message><source>HDR Preset FocusStackMCE sehr weich</source><translation>Focus Stacking MCE, sehr weich</translation></message>
    <message><source>HDR Preset FocusStackMSE scharf</source><translation>Focus Stacking MSE, scharf</translation></message>
    <message><source>HDR Preset FocusStackMSE weich</source><translation>Focus Stacking MSE, weich</translation></message>
    <message><source>HDR Preset FocusStackMSE sehr weich</source><translation>Focus Stacking MSE, sehr weich</translation></message>
    <message><source>HDR Preset FocusStackPMSE scharf</source><translation>Focus Stacking Pyramid MSE, scharf</translation></message>
    <message><source>HDR Preset FocusStackPMSE weich</source><translation>Focus Stacking Pyramid MSE, weich</translation></message>
    <message><source>HDR Preset FocusStackPMSE sehr weich</source><translation>Focus Stacking Pyramid MSE, sehr weich</translation></message>
    <message><source>HDR Preset FocusStackPMCE scharf</source><translation>Focus Stacking Pyramid MCE, scharf</translation></message>
    <message><source>HDR Preset FocusStackPMCE weich</source><translation>Focus Stacking Pyramid MCE, weich</translation></message>
    <message><source>HDR Preset FocusStackPMCE sehr weich</source><translation>Focus Stacking Pyramid MCE, sehr weich</translation></message>
    <message><source>HDR Preset FocusStackRGB scharf</source><translation>Focus Stacking RGB, scharf</translation></message>
    <message><source>HDR Preset FocusStackRGB weich</source><translation>Focus Stacking RGB, weich</translation></message>
    <message><source>HDR Preset FocusStackRGB sehr weich</source><translation>Focus Stacking RGB, sehr weich</translation></message>
    <message><source>HDR Preset FocusStackVar scharf</source><translation>Focus Stacking Varianz, scharf</translation></message>
    <message><source>HDR Preset FocusStackVar weich</source><translation>Focus Stacking Varianz, weich</translation></message>
    <message><source>HDR Preset FocusStackVar sehr weich</source><translation>Focus Stacking Varianz, sehr weich</translation></message>
    <message><source>HDR Preset FocusStackLin scharf</source><translation>Focus Stacking Lin, scharf</translation></message>
    <message><source>HDR Preset FocusStackLin weich</source><translation>Focus Stacking Lin, weich</translation></message>
    <message><source>HDR Preset FocusStackLin sehr weich</source><translation>Focus Stacking Lin, sehr weich</translation></message>
    <message><source>HDR Preset FocusStackLum scharf</source><translation>Focus Stacking Lum, scharf</translation></message>
    <message><source>HDR Preset FocusStackLum weich</source><translation>Focus Stacking Lum, weich</translation></message>
    <message><source>HDR Preset FocusStackLum sehr weich</source><translation>Focus Stacking Lum, sehr weich</translation></message>
</context>
<context>
    <name>HDRPresetGroupBox</name>
    <message><source>Favourit</source><translation>Favorit</translation></message>
    <message><source>tooltip Preset Groupbox</source><translation>Ein Klick auf das Bild wendet die Voreinstellung an</translation></message>
</context>
<context>
    <name>HDRPresetsDockWidget</name>
    <message><source>HDRPresetsDockWidget lumetra</source><translation>Jede Voreinstellung zeigt das Ergebnis in einem eigenen Stil. Ein Klick auf das Bild wendet sie an.</translation></message>
    <message><source>HDRPresetsDockWidget PresetImportExport</source><translation> Eigene Voreinstellungen lassen sich als Datei exportieren und importieren.</translation></message>
    <message><source>Preset Import</source><translation>Importieren</translation></message>
    <message><source>Tooltip Preset Import</source><translation>Voreinstellungen aus Dateien übernehmen</translation></message>
    <message><source>Tooltip Shop</source><translation>Weitere Voreinstellungen im Internet</translation></message>
    <message><source>Preset Export</source><translation>Exportieren</translation></message>
    <message><source>Tooltip Preset Export</source><translation>Die gewählte Voreinstellung in eine Datei schreiben</translation></message>
    <message><source>Tooltip PP Preset Suchfilter</source><translation>Nach Namen und Stichwörtern suchen</translation></message>
    <message><source>Tooltip PP Preset SearchTag Combobox</source><translation>Nach einem Stichwort suchen</translation></message>
    <message><source>Favouriten</source><translation>Favoriten</translation></message>
    <message><source>Preset Import Messagetitle</source><translation>Import von Voreinstellungen</translation></message>
    <message><source>MyPreset</source><translation>Meine Voreinstellung</translation></message>
    <message><source>SearchTag Benutzer</source><translation>Eigene Suche</translation></message>
    <message><source>SearchTag leer</source><translation>Stichwörter</translation></message>
</context>
<context>
    <name>ActiveStack</name>
    <message><source>m_pFilterAllActivateAct</source><translation>alle gewählten Filter aktivieren</translation></message>
    <message><source>m_pFilterAllToggleAct</source><translation>alle bis zum selektierten Filter einschalten</translation></message>
    <message><source>m_pFilterAllSingleAct</source><translation>nur selektierten Filter einschalten</translation></message>
    <message><source>m_pFilterAllDeactivateAct</source><translation>alle gewählten Filter deaktivieren</translation></message>
    <message><source>Titel Echtzeit-Wiedergabe</source><translation>Echtzeit-Wiedergabe</translation></message>
    <message><source>Message Echtzeit-Wiedergabe nur im Preview Mode</source><translation>Die Echtzeit-Wiedergabe braucht die Vorschau. Soll sie eingeschaltet werden?</translation></message>
</context>
<context>
    <name>OperatorLibrary</name>
    <message><source>m_pFilterAllAct</source><translation>alle aktivieren</translation></message>
    <message><source>m_pFilterNoneAct</source><translation>alle deaktivieren</translation></message>
    <message><source>m_pFilterEnhanceAct</source><translation>Kantenfilter</translation></message>
    <message><source>m_pFilterGeometryAct</source><translation>Geometriefilter</translation></message>
    <message><source>m_pFilterExposureAct</source><translation>Belichtungsfilter</translation></message>
    <message><source>m_pFilterColorizeAct</source><translation>Farbfilter</translation></message>
    <message><source>m_pFilterSmoothAct</source><translation>Glättungsfilter</translation></message>
    <message><source>m_pFilterArtisticAct</source><translation>künstlerische Filter</translation></message>
</context>
<context>
    <name>PPOperators.xml</name>
    <message><source>Lichter abschneiden</source><translation>Lichter kappen</translation></message>
    <message><source>Schatten abschneiden</source><translation>Schatten kappen</translation></message>
</context>
<context>
    <name>ParameterPage</name>
    <message><source>Blendmode Normal</source><translation>Normal</translation></message>
    <message><source>Blendmode Aufhellen</source><translation>Aufhellen</translation></message>
    <message><source>Blendmode Abdunkeln</source><translation>Abdunkeln</translation></message>
    <message><source>Blendmode Durchschnitt</source><translation>Durchschnitt</translation></message>
    <message><source>Blendmode Multiplizieren</source><translation>Multiplizieren</translation></message>
    <message><source>Blendmode Länge</source><translation>Länge</translation></message>
    <message><source>Blendmode Doppelte Stärke</source><translation>Doppelte Stärke</translation></message>
    <message><source>Blendmode Kubisch</source><translation>Kubisch</translation></message>
    <message><source>Blendmode Euklidisch</source><translation>Euklidisch</translation></message>
    <message><source>Blendmode Überblenden</source><translation>Überblenden</translation></message>
    <message><source>Blendmode Differenz</source><translation>Differenz</translation></message>
    <message><source>Blendmode Negation</source><translation>Negation</translation></message>
    <message><source>Blendmode Ausschluss</source><translation>Ausschluss</translation></message>
    <message><source>Blendmode Invers Addieren</source><translation>Invers addieren</translation></message>
    <message><source>Blendmode Negativ Multiplizieren</source><translation>Negativ multiplizieren</translation></message>
    <message><source>Blendmode Weiches Licht</source><translation>Weiches Licht</translation></message>
    <message><source>Blendmode Hartes Licht</source><translation>Hartes Licht</translation></message>
    <message><source>Blendmode Lineares Licht</source><translation>Lineares Licht</translation></message>
    <message><source>Blendmode Strahlendes Licht</source><translation>Strahlendes Licht</translation></message>
    <message><source>Blendmode Lichtpunkt</source><translation>Lichtpunkt</translation></message>
    <message><source>Blendmode Farbig abwedeln</source><translation>Farbig abwedeln</translation></message>
    <message><source>Blendmode Farbig nachbelichten</source><translation>Farbig nachbelichten</translation></message>
    <message><source>Blendmode Linear abwedeln</source><translation>Linear abwedeln</translation></message>
    <message><source>Blendmode Linear nachbelichten</source><translation>Linear nachbelichten</translation></message>
    <message><source>Blendmode Reflektieren</source><translation>Reflektieren</translation></message>
    <message><source>Blendmode Leuchten</source><translation>Leuchten</translation></message>
    <message><source>Blendmode Farbe expandieren</source><translation>Farbe expandieren</translation></message>
    <message><source>Blendmode Farbe komprimieren</source><translation>Farbe komprimieren</translation></message>
    <message><source>Blendmode Harte Mischung</source><translation>Harte Mischung</translation></message>
    <message><source>Blendmode Quadratische Division</source><translation>Quadratische Division</translation></message>
    <message><source>Blendmode Phoenix</source><translation>Phoenix</translation></message>
    <message><source>Blendmode Division</source><translation>Division</translation></message>
    <message><source>Blendmode Schatten dominieren</source><translation>Schatten dominieren</translation></message>
    <message><source>Blendmode Mitteltöne dominieren</source><translation>Mitteltöne dominieren</translation></message>
    <message><source>Blendmode Lichter dominieren</source><translation>Lichter dominieren</translation></message>
    <message><source>Blendmode Graustufen dominieren</source><translation>Graustufen dominieren</translation></message>
    <message><source>Blendmode Farben dominieren</source><translation>Farben dominieren</translation></message>
    <message><source>Blendmode Rotkanal</source><translation>Rotkanal</translation></message>
    <message><source>Blendmode Grünkanal</source><translation>Grünkanal</translation></message>
    <message><source>Blendmode Blaukanal</source><translation>Blaukanal</translation></message>
    <message><source>Blendmode kein Rotkanal</source><translation>Kein Rotkanal</translation></message>
    <message><source>Blendmode kein Grünkanal</source><translation>Kein Grünkanal</translation></message>
    <message><source>Blendmode kein Blaukanal</source><translation>Kein Blaukanal</translation></message>
</context>
<context>
    <name>PPPreset</name>
</context>
<context>
    <name>PPPresetCategory</name>
    <message><source>user</source><translation>Benutzer</translation></message>
    <message><source>natural</source><translation>Natürlich</translation></message>
    <message><source>color</source><translation>Farbe</translation></message>
    <message><source>monochrome</source><translation>Monochrom</translation></message>
    <message><source>3d</source><translation>3D</translation></message>
</context>
</TS>
