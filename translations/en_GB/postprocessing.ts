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
<context>
    <name>HDROperators.xml</name>
    <message><source>Durchschnitt</source><translation>Average</translation></message>
    <message><source>Focus Stacking Varianz</source><translation>Focus Stacking Variance</translation></message>
    <message><source>Halo-Ausgleich</source><translation>Halo reduction</translation></message>
    <message><source>Kontrastgrenze</source><translation>Contrast threshold</translation></message>
    <message><source>Focus Glättung</source><translation>Focus smoothing</translation></message>
    <message><source>niedrig</source><translation>low</translation></message>
    <message><source>hoch</source><translation>high</translation></message>
    <message><source>fein</source><translation>fine</translation></message>
    <message><source>grob</source><translation>coarse</translation></message>
    <message><source>gering</source><translation>low</translation></message>
    <message><source>hart</source><translation>hard</translation></message>
    <message><source>weich</source><translation>soft</translation></message>
    <message><source>tooltip Lumetra Radius</source><translation>The surroundings in which the sharpness of the photos is compared</translation></message>
    <message><source>tooltip Halo Ausgleich</source><translation>Reduces bright and dark fringes along edges</translation></message>
    <message><source>tooltip Lumetra Kontrastgrenze</source><translation>Weaker differences don't count as sharpness</translation></message>
    <message><source>tooltip Lumetra Glättung</source><translation>How softly the photos blend into each other</translation></message>
    <message><source>tooltip MP_calcPixelHDRaverage</source><translation>The mean of all photos</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackmce</source><translation>Sharpness from mean contrast: for most series</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackmse</source><translation>Sharpness from squared contrast: stresses fine detail</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackpyramidmse</source><translation>Squared contrast at several sizes: calm areas</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackpyramidmce</source><translation>Mean contrast at several sizes: calm areas</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackrgb</source><translation>Sharpness from all three colours: for colourful subjects</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstackvar</source><translation>Sharpness from the variance of brightness</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstacklin</source><translation>Sharpness from plain differences of brightness</translation></message>
    <message><source>tooltip MP_calcPixelHDRfocusstacklum</source><translation>Sharpness from luminance</translation></message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message><source>individuell</source><translation>custom</translation></message>
    <message><source>scharf</source><translation>sharp</translation></message>
    <message><source>weich</source><translation>soft</translation></message>
    <message><source>sehr weich</source><translation>very soft</translation></message>
    <message><source>Focus Glättung</source><translation>smoothing</translation></message>
    <message><source>zurücksetzen</source><translation>reset</translation></message>
    <message><source>Schwarz-Weißpunkt Methode</source><translation>Black and white point</translation></message>
    <message><source>gewogener Schwarz-Weißpunkt</source><translation>Weighed black and white point</translation></message>
    <message><source>Tiefenkarte</source><translation>Depth map</translation></message>
    <message><source>Tiefenkarte invertieren</source><translation>Invert depth map</translation></message>
    <message><source>Depthmap Glättung</source><translation>Smoothing</translation></message>
    <message><source>Tiefenkarte speichern</source><translation>Save depth map</translation></message>
    <message><source>tooltip HDRSmoothing Groupbox</source><translation>How softly the photos blend into each other</translation></message>
    <message><source>Tooltip HDR BW Groupbox</source><translation>How the brightness range of the stack is stretched</translation></message>
    <message><source>Tooltip HDR BW Checkbox</source><translation>Single very bright or dark spots hardly count</translation></message>
    <message><source>tooltip Tiefenkarte invertieren checkbox</source><translation>For series that begin at the back instead of the front</translation></message>
    <message><source>Tooltip Depthmap Smooth Slider</source><translation>Smooths the depth map for all effects that use it</translation></message>
    <message><source>tooltip Tiefenkarte speichern button</source><translation>Saves the depth map as a picture</translation></message>
    <message><source>HDROperatorDockWidget lumetra</source><translation>&lt;h3&gt;Focus stacking algorithms&lt;/h3&gt;&lt;p&gt;The algorithm decides which photo is the sharpest at each place. Start with “Focus Stacking MCE”; the two pyramids help with noisy photos and large, calm areas.&lt;/p&gt;&lt;p&gt;A double click on an algorithm resets its sliders.&lt;/p&gt;</translation></message>
    <message><source>HDR Preset custom</source><translation>Custom settings</translation></message>
    <message><source>HDR Preset Durchschintt</source><translation>Average</translation></message>
    <message><source>HDR Preset FocusStackMCE scharf</source><translation>Focus Stacking MCE, sharp</translation></message>
    <message><source>HDR Preset FocusStackMCE weich</source><translation>Focus Stacking MCE, soft</translation></message>
    <message><source>HDR Preset FocusStackMCE sehr weich</source><translation>Focus Stacking MCE, very soft</translation></message>
    <message><source>HDR Preset FocusStackMSE scharf</source><translation>Focus Stacking MSE, sharp</translation></message>
    <message><source>HDR Preset FocusStackMSE weich</source><translation>Focus Stacking MSE, soft</translation></message>
    <message><source>HDR Preset FocusStackMSE sehr weich</source><translation>Focus Stacking MSE, very soft</translation></message>
    <message><source>HDR Preset FocusStackPMSE scharf</source><translation>Focus Stacking Pyramid MSE, sharp</translation></message>
    <message><source>HDR Preset FocusStackPMSE weich</source><translation>Focus Stacking Pyramid MSE, soft</translation></message>
    <message><source>HDR Preset FocusStackPMSE sehr weich</source><translation>Focus Stacking Pyramid MSE, very soft</translation></message>
    <message><source>HDR Preset FocusStackPMCE scharf</source><translation>Focus Stacking Pyramid MCE, sharp</translation></message>
    <message><source>HDR Preset FocusStackPMCE weich</source><translation>Focus Stacking Pyramid MCE, soft</translation></message>
    <message><source>HDR Preset FocusStackPMCE sehr weich</source><translation>Focus Stacking Pyramid MCE, very soft</translation></message>
    <message><source>HDR Preset FocusStackRGB scharf</source><translation>Focus Stacking RGB, sharp</translation></message>
    <message><source>HDR Preset FocusStackRGB weich</source><translation>Focus Stacking RGB, soft</translation></message>
    <message><source>HDR Preset FocusStackRGB sehr weich</source><translation>Focus Stacking RGB, very soft</translation></message>
    <message><source>HDR Preset FocusStackVar scharf</source><translation>Focus Stacking Variance, sharp</translation></message>
    <message><source>HDR Preset FocusStackVar weich</source><translation>Focus Stacking Variance, soft</translation></message>
    <message><source>HDR Preset FocusStackVar sehr weich</source><translation>Focus Stacking Variance, very soft</translation></message>
    <message><source>HDR Preset FocusStackLin scharf</source><translation>Focus Stacking Lin, sharp</translation></message>
    <message><source>HDR Preset FocusStackLin weich</source><translation>Focus Stacking Lin, soft</translation></message>
    <message><source>HDR Preset FocusStackLin sehr weich</source><translation>Focus Stacking Lin, very soft</translation></message>
    <message><source>HDR Preset FocusStackLum scharf</source><translation>Focus Stacking Lum, sharp</translation></message>
    <message><source>HDR Preset FocusStackLum weich</source><translation>Focus Stacking Lum, soft</translation></message>
    <message><source>HDR Preset FocusStackLum sehr weich</source><translation>Focus Stacking Lum, very soft</translation></message>
</context>
<context>
    <name>HDRPresetGroupBox</name>
    <message><source>Voreinstellungen</source><translation>Presets</translation></message>
    <message><source>OK</source><translation>OK</translation></message>
    <message><source>Favourit</source><translation>Favourite</translation></message>
    <message><source>Duplizieren</source><translation>Duplicate</translation></message>
    <message><source>Zurücksetzen</source><translation>Reset</translation></message>
    <message><source>Einstellungen speichern</source><translation>Save settings</translation></message>
    <message><source>Umbenennen</source><translation>Rename</translation></message>
    <message><source>Löschen</source><translation>Delete</translation></message>
    <message><source>tooltip Preset Groupbox</source><translation>A click on the picture applies the preset</translation></message>
    <message><source>Ja</source><translation>Yes</translation></message>
    <message><source>Nein</source><translation>No</translation></message>
    <message><source>Abbrechen</source><translation>Cancel</translation></message>
    <message><source>Die Favoriten konnten nicht gespeichert werden.</source><translation>The favourites could not be saved.</translation></message>
    <message><source>Voreinstellung kopieren</source><translation>Copy preset</translation></message>
    <message><source>Vergeben sie einen Namen:</source><translation>Enter a name:</translation></message>
    <message><source>Kopie</source><translation>copy</translation></message>
    <message><source>Voreinstellung zurücksetzen</source><translation>Reset preset</translation></message>
    <message><source>Soll die Voreinstellung &quot;%1&quot; wirklich zurückgesetzt werden?</source><translation>Do you really want to reset the preset &quot;%1&quot;?</translation></message>
    <message><source>Die Voreinstellung konnte nicht gelesen werden.</source><translation>The preset could not be read.</translation></message>
    <message><source>Die Voreinstellung konnte nicht gespeichert werden.</source><translation>The preset could not be saved.</translation></message>
    <message><source>Voreinstellung umbenennen</source><translation>Rename preset</translation></message>
    <message><source>Vergeben sie einen neuen Namen:</source><translation>Enter a new name:</translation></message>
    <message><source>Voreinstellung löschen</source><translation>Delete preset</translation></message>
    <message><source>Soll die Voreinstellung &quot;%1&quot; wirklich gelöscht werden?</source><translation>Do you really want to delete the preset &quot;%1&quot;?</translation></message>
</context>
<context>
    <name>HDRPresetsDockWidget</name>
    <message><source>HDRPresetsDockWidget lumetra</source><translation>Each preset shows the result in a look of its own. A click on the picture applies it.</translation></message>
    <message><source>HDRPresetsDockWidget PresetImportExport</source><translation> Your own presets can be exported to files and imported from them.</translation></message>
    <message><source>Preset Import</source><translation>Import</translation></message>
    <message><source>Tooltip Preset Import</source><translation>Take presets from files</translation></message>
    <message><source>Tooltip Shop</source><translation>More presets on the web</translation></message>
    <message><source>Preset Export</source><translation>Export</translation></message>
    <message><source>Tooltip Preset Export</source><translation>Write the selected preset to a file</translation></message>
    <message><source>Tooltip PP Preset Suchfilter</source><translation>Search by name and keyword</translation></message>
    <message><source>Tooltip PP Preset SearchTag Combobox</source><translation>Search by a keyword</translation></message>
    <message><source>Alle</source><translation>All</translation></message>
    <message><source>Benutzer</source><translation>User</translation></message>
    <message><source>Natürlich</source><translation>Natural</translation></message>
    <message><source>Farben</source><translation>Colours</translation></message>
    <message><source>Monochrome</source><translation>Monochrome</translation></message>
    <message><source>3D</source><translation>3D</translation></message>
    <message><source>Favouriten</source><translation>Favourites</translation></message>
    <message><source>Die Voreinstellung konnte nicht gespeichert werden.</source><translation>The preset could not be saved.</translation></message>
    <message><source>Die Voreinstellung konnte nicht gelöscht werden.</source><translation>The preset could not be deleted.</translation></message>
    <message><source>Presets importieren</source><translation>Import presets</translation></message>
    <message><source>Preset Import Messagetitle</source><translation>Import of presets</translation></message>
    <message><source>Ok</source><translation>OK</translation></message>
    <message><source>Importierte Presets:</source><translation>Imported presets:</translation></message>
    <message><source>Bereits vorhandene Presets:</source><translation>Presets already present:</translation></message>
    <message><source>Inkompatible Presets:</source><translation>Incompatible presets:</translation></message>
    <message><source>Fehlerhafte Presets:</source><translation>Damaged presets:</translation></message>
    <message><source>Zu Addons gehörende Presets:</source><translation>Presets of add-ons:</translation></message>
    <message><source>Nicht gespeicherte Presets:</source><translation>Presets that could not be saved:</translation></message>
    <message><source>Preset exportieren</source><translation>Export preset</translation></message>
    <message><source>MyPreset</source><translation>My preset</translation></message>
    <message><source>SearchTag Benutzer</source><translation>Own search</translation></message>
    <message><source>SearchTag leer</source><translation>Keywords</translation></message>
    <message><source>Die Voreinstellungen des Projekts konnten nicht gespeichert werden.</source><translation>The presets of the project could not be saved.</translation></message>
    <message><source>Das Projekt verwendet einen unbekannten Effekt: %1</source><translation>The project uses an unknown effect: %1</translation></message>
    <message><source>Die Voreinstellung des Projekts fehlt: %1</source><translation>The preset of the project is missing: %1</translation></message>
    <message><source>Die Voreinstellung konnte nicht gelesen werden.</source><translation>The preset could not be read.</translation></message>
</context>
<context>
    <name>ActiveStack</name>
    <message><source>gewählte Filter</source><translation>Chosen filters</translation></message>
    <message><source>m_pFilterAllActivateAct</source><translation>activate all chosen filters</translation></message>
    <message><source>m_pFilterAllToggleAct</source><translation>switch on all up to the selected filter</translation></message>
    <message><source>m_pFilterAllSingleAct</source><translation>switch on the selected filter only</translation></message>
    <message><source>m_pFilterAllDeactivateAct</source><translation>deactivate all chosen filters</translation></message>
    <message><source>aktivieren</source><translation>activate</translation></message>
    <message><source>deaktivieren</source><translation>deactivate</translation></message>
    <message><source>kopieren</source><translation>copy</translation></message>
    <message><source>zurücksetzen</source><translation>reset</translation></message>
    <message><source>zum Listenanfang</source><translation>to the top</translation></message>
    <message><source>zum Listenende</source><translation>to the bottom</translation></message>
    <message><source>entfernen</source><translation>remove</translation></message>
    <message><source>alle entfernen</source><translation>remove all</translation></message>
    <message><source>Operator entfernen</source><translation>Remove operator</translation></message>
    <message><source>Soll der Operator "%1" aus der Liste entfernt werden?</source><translation>Remove the operator "%1" from the list?</translation></message>
    <message><source>Alle Operatoren entfernen</source><translation>Remove all operators</translation></message>
    <message><source>Sollen alle Operatoren aus der Liste entfernt werden?</source><translation>Remove all operators from the list?</translation></message>
    <message><source>Titel Echtzeit-Wiedergabe</source><translation>Real-time preview</translation></message>
    <message><source>Message Echtzeit-Wiedergabe nur im Preview Mode</source><translation>The real-time preview needs the preview mode. Switch it on?</translation></message>
    <message><source>Layer Effekt: </source><translation>Layer effect: </translation></message>
</context>
<context>
    <name>DockGroup</name>
    <message><source>Ja</source><translation>Yes</translation></message>
    <message><source>Nein</source><translation>No</translation></message>
</context>
<context>
    <name>HDRPostProcessingDockWidget</name>
    <message><source>Expertenmodus</source><translation>Expert mode</translation></message>
</context>
<context>
    <name>OperatorLibrary</name>
    <message><source>Post-Processing Filter</source><translation>Post-processing filters</translation></message>
    <message><source>hinzufügen</source><translation>add</translation></message>
    <message><source>m_pFilterAllAct</source><translation>show all</translation></message>
    <message><source>m_pFilterNoneAct</source><translation>hide all</translation></message>
    <message><source>m_pFilterEnhanceAct</source><translation>Edge filters</translation></message>
    <message><source>m_pFilterGeometryAct</source><translation>Geometry filters</translation></message>
    <message><source>m_pFilterExposureAct</source><translation>Exposure filters</translation></message>
    <message><source>m_pFilterColorizeAct</source><translation>Colour filters</translation></message>
    <message><source>m_pFilterSmoothAct</source><translation>Smoothing filters</translation></message>
    <message><source>m_pFilterArtisticAct</source><translation>Artistic filters</translation></message>
</context>
<context>
    <name>PPOperators.xml</name>
    <message><source>Lichter abschneiden</source><translation>Clip highlights</translation></message>
    <message><source>Schatten abschneiden</source><translation>Clip shadows</translation></message>
</context>
<context>
    <name>ParameterPage</name>
    <message><source>Blendmode Normal</source><translation>Normal</translation></message>
    <message><source>Blendmode Aufhellen</source><translation>Lighten</translation></message>
    <message><source>Blendmode Abdunkeln</source><translation>Darken</translation></message>
    <message><source>Blendmode Durchschnitt</source><translation>Average</translation></message>
    <message><source>Blendmode Multiplizieren</source><translation>Multiply</translation></message>
    <message><source>Blendmode Länge</source><translation>Length</translation></message>
    <message><source>Blendmode Doppelte Stärke</source><translation>Double strength</translation></message>
    <message><source>Blendmode Kubisch</source><translation>Cubic</translation></message>
    <message><source>Blendmode Euklidisch</source><translation>Euclidean</translation></message>
    <message><source>Blendmode Überblenden</source><translation>Cross-fade</translation></message>
    <message><source>Blendmode Differenz</source><translation>Difference</translation></message>
    <message><source>Blendmode Negation</source><translation>Negation</translation></message>
    <message><source>Blendmode Ausschluss</source><translation>Exclusion</translation></message>
    <message><source>Blendmode Invers Addieren</source><translation>Add inversely</translation></message>
    <message><source>Blendmode Negativ Multiplizieren</source><translation>Screen</translation></message>
    <message><source>Blendmode Weiches Licht</source><translation>Soft light</translation></message>
    <message><source>Blendmode Hartes Licht</source><translation>Hard light</translation></message>
    <message><source>Blendmode Lineares Licht</source><translation>Linear light</translation></message>
    <message><source>Blendmode Strahlendes Licht</source><translation>Vivid light</translation></message>
    <message><source>Blendmode Lichtpunkt</source><translation>Pin light</translation></message>
    <message><source>Blendmode Farbig abwedeln</source><translation>Colour dodge</translation></message>
    <message><source>Blendmode Farbig nachbelichten</source><translation>Colour burn</translation></message>
    <message><source>Blendmode Linear abwedeln</source><translation>Linear dodge</translation></message>
    <message><source>Blendmode Linear nachbelichten</source><translation>Linear burn</translation></message>
    <message><source>Blendmode Reflektieren</source><translation>Reflect</translation></message>
    <message><source>Blendmode Leuchten</source><translation>Glow</translation></message>
    <message><source>Blendmode Farbe expandieren</source><translation>Expand colour</translation></message>
    <message><source>Blendmode Farbe komprimieren</source><translation>Compress colour</translation></message>
    <message><source>Blendmode Harte Mischung</source><translation>Hard mix</translation></message>
    <message><source>Blendmode Quadratische Division</source><translation>Square division</translation></message>
    <message><source>Blendmode Phoenix</source><translation>Phoenix</translation></message>
    <message><source>Blendmode Division</source><translation>Division</translation></message>
    <message><source>Blendmode Schatten dominieren</source><translation>Shadows dominate</translation></message>
    <message><source>Blendmode Mitteltöne dominieren</source><translation>Mid-tones dominate</translation></message>
    <message><source>Blendmode Lichter dominieren</source><translation>Highlights dominate</translation></message>
    <message><source>Blendmode Graustufen dominieren</source><translation>Greys dominate</translation></message>
    <message><source>Blendmode Farben dominieren</source><translation>Colours dominate</translation></message>
    <message><source>Blendmode Rotkanal</source><translation>Red channel</translation></message>
    <message><source>Blendmode Grünkanal</source><translation>Green channel</translation></message>
    <message><source>Blendmode Blaukanal</source><translation>Blue channel</translation></message>
    <message><source>Blendmode kein Rotkanal</source><translation>No red channel</translation></message>
    <message><source>Blendmode kein Grünkanal</source><translation>No green channel</translation></message>
    <message><source>Blendmode kein Blaukanal</source><translation>No blue channel</translation></message>
    <message><source>Deckkraft</source><translation>Opacity</translation></message>
    <message><source>keine Parameter verfügbar</source><translation>no parameters</translation></message>
</context>
<context>
    <name>PPPreset</name>
    <message><source>Neutral</source><translation>Neutral</translation></message>
</context>
<context>
    <name>PPPresetCategory</name>
    <message><source>user</source><translation>User</translation></message>
    <message><source>natural</source><translation>Natural</translation></message>
    <message><source>color</source><translation>Colour</translation></message>
    <message><source>monochrome</source><translation>Monochrome</translation></message>
    <message><source>3d</source><translation>3D</translation></message>
</context>
</TS>
