<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Die geladene Bilddatei hat eine zu geringe Auflösung.</source>
        <translation>The photo is too small.</translation>
    </message>
    <message>
        <source>Die geladene Bilddatei hat nicht die passene Auflösung.</source>
        <translation>The photo is not the same size as the others.</translation>
    </message>
    <message>
        <source>Berechne Zoom-Bildausrichtung</source>
        <translation>Matching the size</translation>
    </message>
    <message>
        <source>Berechne Verschiebungs-Bildausrichtung</source>
        <translation>Matching the shift</translation>
    </message>
    <message>
        <source>Berechne Rotate-Bildausrichtung</source>
        <translation>Matching the rotation</translation>
    </message>
    <message>
        <source>Berechne Detail-Bildausrichtung</source>
        <translation>Aligning details</translation>
    </message>
    <message>
        <source>Berechne Mikrodetail-Bildausrichtung</source>
        <translation>Aligning fine details</translation>
    </message>
    <message>
        <source>wurde erfolgreich ausgerichtet</source>
        <translation>has been aligned</translation>
    </message>
    <message>
        <source>erreichte keine Verbesserung</source>
        <translation>was already in place</translation>
    </message>
    <message>
        <source>benötigt keine Ausrichtung</source>
        <translation>needs no alignment</translation>
    </message>
    <message>
        <source>enthält zu wenig Information</source>
        <translation>shows too little detail to be aligned</translation>
    </message>
    <message>
        <source>enthält einen Leerzeiger</source>
        <translation>contains no picture</translation>
    </message>
    <message>
        <source>nicht genug freier Speicher verfügbar</source>
        <translation>does not fit into memory</translation>
    </message>
    <message>
        <source>Berechne HDR-Bild</source>
        <translation>Calculating the picture</translation>
    </message>
    <message>
        <source>Erzeuge Gewichtungsmaps</source>
        <translation>Finding the weights</translation>
    </message>
    <message>
        <source>Normalisiere Gewichtungsmaps</source>
        <translation>Comparing the weights</translation>
    </message>
    <message>
        <source>Glätte Gewichtungsmaps</source>
        <translation>Smoothing the weights</translation>
    </message>
    <message>
        <source>Fusioniere Belichtungsreihe</source>
        <translation>Putting the picture together</translation>
    </message>
    <message>
        <source>Entrausche HDR-Bild</source>
        <translation>Denoising the picture</translation>
    </message>
    <message>
        <source>Automatischer Schwarz/Weißpunkt</source>
        <translation>Automatic black/white point</translation>
    </message>
    <message>
        <source>Erstelle Tiefenkarte</source>
        <translation>Creating the depth map</translation>
    </message>
    <message>
        <source>Erstelle Richtungsvektoren</source>
        <translation>Finding the slopes of the depth map</translation>
    </message>
</context>
<context>
    <name>CRawModuleControls</name>
    <message>
        <source>Weißabgleich</source>
        <translation>White balance</translation>
    </message>
    <message>
        <source>Entrauschen / Schärfen</source>
        <translation>Denoise / Sharpen</translation>
    </message>
    <message>
        <source>Farbbalance</source>
        <translation>Colour balance</translation>
    </message>
    <message>
        <source>Belichtung</source>
        <translation>Exposure</translation>
    </message>
    <message>
        <source>Detail</source>
        <translation>Detail</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Colour</translation>
    </message>
    <message>
        <source>Palette</source>
        <translation>Palette</translation>
    </message>
    <message>
        <source>Verzeichnung</source>
        <translation>Distortion</translation>
    </message>
    <message>
        <source>Allgemein</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Temperatur</source>
        <translation>Temperature</translation>
    </message>
    <message>
        <source>kalt</source>
        <translation>cool</translation>
    </message>
    <message>
        <source>warm</source>
        <translation>warm</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Temperatur</source>
        <translation>Makes the picture cooler or warmer. At 5700 K it stays as it is.</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Quality</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>hoch </source>
        <translation>high </translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Qualität</source>
        <translation>How thoroughly the picture is denoised and sharpened. Higher values take much more time.</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Denoise</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>low</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Entrauschen</source>
        <translation>Reduces brightness noise and spares edges</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Smoothing</translation>
    </message>
    <message>
        <source>rau</source>
        <translation>rough</translation>
    </message>
    <message>
        <source>glatt</source>
        <translation>smooth</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Glätten</source>
        <translation>Smooths fine texture such as grain or skin</translation>
    </message>
    <message>
        <source>Hotpixel</source>
        <translation>Hot pixels</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>sharp</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>soft</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Hotpixel</source>
        <translation>Removes single faulty pixels of the sensor. High values soften the picture.</translation>
    </message>
    <message>
        <source>Schärfen</source>
        <translation>Sharpen</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Schärfen</source>
        <translation>Sharpens edges and fine detail, after all other steps</translation>
    </message>
    <message>
        <source>Magenta/Grün</source>
        <translation>Magenta/Green</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Green</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance MagentaGrün</source>
        <translation>Shifts all colours towards magenta or green</translation>
    </message>
    <message>
        <source>Cyan/Rot</source>
        <translation>Cyan/Red</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Red</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance CyanRot</source>
        <translation>Shifts all colours towards cyan or red</translation>
    </message>
    <message>
        <source>Gelb/Blau</source>
        <translation>Yellow/Blue</translation>
    </message>
    <message>
        <source>Gelb</source>
        <translation>Yellow</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Blue</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance GelbBlau</source>
        <translation>Shifts all colours towards yellow or blue</translation>
    </message>
    <message>
        <source>Brillianz</source>
        <translation>Brilliance</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>brilliant</source>
        <translation>brilliant</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Brillianz</source>
        <translation>Lifts the grey veil from dull pictures</translation>
    </message>
    <message>
        <source>Helligkeit</source>
        <translation>Brightness</translation>
    </message>
    <message>
        <source>dunkel</source>
        <translation>dark</translation>
    </message>
    <message>
        <source>hell</source>
        <translation>bright</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Helligkeit</source>
        <translation>Makes the whole picture darker or brighter. The stack shows little of that as long as “Ignore outliers” is on among the stacking methods.</translation>
    </message>
    <message>
        <source>Kontrast</source>
        <translation>Contrast</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Kontrast</source>
        <translation>Reduces or increases the difference between light and dark</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Shadows</translation>
    </message>
    <message>
        <source>dunkler</source>
        <translation>darker</translation>
    </message>
    <message>
        <source>heller</source>
        <translation>brighter</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Schatten</source>
        <translation>Darkens or brightens only the dark areas</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Highlights</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Lichter</source>
        <translation>Darkens or brightens only the bright areas</translation>
    </message>
    <message>
        <source>Schwarzpunkt</source>
        <translation>Black point</translation>
    </message>
    <message>
        <source>schwarz</source>
        <translation>black</translation>
    </message>
    <message>
        <source>grau</source>
        <translation>grey</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Schwarzpunkt</source>
        <translation>Everything darker than this tone becomes black</translation>
    </message>
    <message>
        <source>Weißpunkt</source>
        <translation>White point</translation>
    </message>
    <message>
        <source>weiß</source>
        <translation>white</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Weißpunkt</source>
        <translation>Everything brighter than this tone becomes white</translation>
    </message>
    <message>
        <source>Klarheit</source>
        <translation>Clarity</translation>
    </message>
    <message>
        <source>klar</source>
        <translation>clear</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit</source>
        <translation>Weakens or emphasises the contrast of larger shapes</translation>
    </message>
    <message>
        <source>schwach</source>
        <translation>weak</translation>
    </message>
    <message>
        <source>stark</source>
        <translation>strong</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit Schatten</source>
        <translation>How strongly clarity acts in the dark areas</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Midtones</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit Mitteltöne</source>
        <translation>How strongly clarity acts in the midtones</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit Lichter</source>
        <translation>How strongly clarity acts in the bright areas</translation>
    </message>
    <message>
        <source>Mikrodetails</source>
        <translation>Micro detail</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails</source>
        <translation>Weakens or emphasises the contrast of the finest texture</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Schatten</source>
        <translation>How strongly “Micro detail” acts in the dark areas</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Mitteltöne</source>
        <translation>How strongly “Micro detail” acts in the midtones</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Lichter</source>
        <translation>How strongly “Micro detail” acts in the bright areas</translation>
    </message>
    <message>
        <source>Aberrationsk.</source>
        <translation>Colour fringes</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Aberrationskorrektur</source>
        <translation>Reduces coloured fringes at edges (chromatic aberration)</translation>
    </message>
    <message>
        <source>Leuchtkraft</source>
        <translation>Colour intensity</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Leuchtkraft</source>
        <translation>Makes all colours paler or stronger</translation>
    </message>
    <message>
        <source>farblos</source>
        <translation>pale</translation>
    </message>
    <message>
        <source>farbig</source>
        <translation>vivid</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Schatten</source>
        <translation>Makes the colours of dark areas paler or stronger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Lichter</source>
        <translation>Makes the colours of bright areas paler or stronger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Rot</source>
        <translation>Makes only the red tones paler or stronger</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Orange</source>
        <translation>Makes only the orange tones paler or stronger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Gelb</source>
        <translation>Makes only the yellow tones paler or stronger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Grün</source>
        <translation>Makes only the green tones paler or stronger</translation>
    </message>
    <message>
        <source>Himmelblau</source>
        <translation>Sky blue</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Himmelblau</source>
        <translation>Makes only the sky-blue tones paler or stronger</translation>
    </message>
    <message>
        <source>Königsblau</source>
        <translation>Royal blue</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Königsblau</source>
        <translation>Makes only the royal-blue tones paler or stronger</translation>
    </message>
    <message>
        <source>Violett</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Violett</source>
        <translation>Makes only the violet tones paler or stronger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Magenta</source>
        <translation>Makes only the magenta tones paler or stronger</translation>
    </message>
    <message>
        <source>Randlicht</source>
        <translation>Vignetting</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Randlicht</source>
        <translation>Darkens or brightens the edges, for instance to correct the vignetting of the lens</translation>
    </message>
    <message>
        <source>Linsenkorrektur</source>
        <translation>Lens correction</translation>
    </message>
    <message>
        <source>Tonne</source>
        <translation>barrel</translation>
    </message>
    <message>
        <source>Kissen</source>
        <translation>pincushion</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Linsenkorrektur</source>
        <translation>Straightens lines that the lens has bent into a barrel or pincushion shape</translation>
    </message>
    <message>
        <source>Drehung</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>links</source>
        <translation>left</translation>
    </message>
    <message>
        <source>rechts</source>
        <translation>right</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Drehung</source>
        <translation>Turns the picture, for instance to level the horizon. 60 minutes of arc are one degree.</translation>
    </message>
    <message>
        <source>Vertikal</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>vorn</source>
        <translation>front</translation>
    </message>
    <message>
        <source>hinten</source>
        <translation>back</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Vertikal</source>
        <translation>Tilts the picture forwards or backwards, which straightens converging verticals</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Horizontal</source>
        <translation>Swings the picture left or right when the subject was photographed from one side</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>kleiner</source>
        <translation>smaller</translation>
    </message>
    <message>
        <source>größer</source>
        <translation>larger</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Zoom</source>
        <translation>Shrinks or enlarges the subject within the picture</translation>
    </message>
    <message>
        <source>Aspekt</source>
        <translation>Aspect ratio</translation>
    </message>
    <message>
        <source>schmal</source>
        <translation>narrow</translation>
    </message>
    <message>
        <source>breit</source>
        <translation>wide</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Aspekt</source>
        <translation>Makes the subject narrower or wider</translation>
    </message>
    <message>
        <source>Verschiebung L-R</source>
        <translation>Left/Right</translation>
    </message>
    <message>
        <source>rechts </source>
        <translation>right </translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Verschiebung L-R</source>
        <translation>Moves the subject left or right</translation>
    </message>
    <message>
        <source>Verschiebung O-U</source>
        <translation>Up/Down</translation>
    </message>
    <message>
        <source>oben</source>
        <translation>up</translation>
    </message>
    <message>
        <source>unten</source>
        <translation>down</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Verschiebung O-U</source>
        <translation>Moves the subject up or down</translation>
    </message>
</context>
<context>
    <name>ExifSection</name>
    <message>
        <source>Comments</source>
        <translation>Comments</translation>
    </message>
    <message>
        <source>Exif - main info</source>
        <translation>Exif: camera and picture</translation>
    </message>
    <message>
        <source>Exif - advanced info</source>
        <translation>Exif: exposure</translation>
    </message>
    <message>
        <source>Exif GPS</source>
        <translation>Exif: GPS</translation>
    </message>
    <message>
        <source>Exif interoperability</source>
        <translation>Exif: interoperability</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>StyleSheet free</source>
        <translation>Custom colour</translation>
    </message>
    <message>
        <source>StyleSheet 1</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>StyleSheet 2</source>
        <translation>Olive</translation>
    </message>
    <message>
        <source>StyleSheet 3</source>
        <translation>Grey</translation>
    </message>
    <message>
        <source>StyleSheet 4</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>StyleSheet 5</source>
        <translation>Blue</translation>
    </message>
    <message>
        <source>StyleSheet 6</source>
        <translation>Red</translation>
    </message>
    <message>
        <source>StyleSheet 7</source>
        <translation>Brown</translation>
    </message>
    <message>
        <source>Statistik</source>
        <translation>Statistics</translation>
    </message>
    <message>
        <source>Neues Projekt</source>
        <translation>New project</translation>
    </message>
    <message>
        <source>Projekt öffnen</source>
        <translation>Open project ...</translation>
    </message>
    <message>
        <source>Projekt speichern</source>
        <translation>Save project</translation>
    </message>
    <message>
        <source>Projekt speichern unter</source>
        <translation>Save project as ...</translation>
    </message>
    <message>
        <source>Fotos laden</source>
        <translation>Load photos ...</translation>
    </message>
    <message>
        <source>Ergebnisbild speichern</source>
        <translation>Save result picture ...</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Save depth map ...</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Quit</translation>
    </message>
    <message>
        <source>Aktualisieren</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>Echtzeit</source>
        <translation>Real time</translation>
    </message>
    <message>
        <source>Einstellungen</source>
        <translation>Settings ...</translation>
    </message>
    <message>
        <source>RAW-Entwicklung lumetra...</source>
        <translation>Prepare photos ...</translation>
    </message>
    <message>
        <source>Stacking</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Post-Processing</source>
        <translation>Post-processing</translation>
    </message>
    <message>
        <source>Rahmenfarbe</source>
        <translation>Frame colour</translation>
    </message>
    <message>
        <source>Fenster zurücksetzen</source>
        <translation>Reset window layout</translation>
    </message>
    <message>
        <source>Gewichte malen</source>
        <translation>Paint weights</translation>
    </message>
    <message>
        <source>Über Lumetra</source>
        <translation>About Lumetra</translation>
    </message>
    <message>
        <source>RAW-Entwicklung ...</source>
        <translation>RAW development ...</translation>
    </message>
    <message>
        <source>Exif-Informationen</source>
        <translation>Exif information</translation>
    </message>
    <message>
        <source>Histogramm</source>
        <translation>Histogram</translation>
    </message>
    <message>
        <source>Vergleich</source>
        <translation>Comparison</translation>
    </message>
    <message>
        <source>Panorama</source>
        <translation>Panorama</translation>
    </message>
    <message>
        <source>Sequenz-Player</source>
        <translation>Series player</translation>
    </message>
    <message>
        <source>Bildsequenz-Browser</source>
        <translation>Series browser ...</translation>
    </message>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Batch processing ...</translation>
    </message>
    <message>
        <source>32-Bit-Stapelverarbeitung</source>
        <translation>32-bit batch processing ...</translation>
    </message>
    <message>
        <source>Benchmark</source>
        <translation>Benchmark</translation>
    </message>
    <message>
        <source>Undo-Punkt setzen</source>
        <translation>Set undo point</translation>
    </message>
    <message>
        <source>Rückgängig</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Sequenz zuschneiden</source>
        <translation>Crop series ...</translation>
    </message>
    <message>
        <source>Timeline</source>
        <translation>Timeline</translation>
    </message>
    <message>
        <source>Voreinstellungen kombinieren</source>
        <translation>Combine presets ...</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>tooltip HDRSmoothing Groupbox</source>
        <translation>How softly the photos blend into each other. More smoothing calms patches, less keeps fine edges such as hairs and antennae.</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Groupbox</source>
        <translation>Stretches the tones of the stack from black to white. Gives flat pictures more contrast.</translation>
    </message>
    <message>
        <source>HDR Preset custom</source>
        <translation>Custom settings</translation>
    </message>
    <message>
        <source>HDR Preset Durchschintt</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE scharf</source>
        <translation>Focus stacking MCE, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE weich</source>
        <translation>Focus stacking MCE, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE sehr weich</source>
        <translation>Focus stacking MCE, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE scharf</source>
        <translation>Focus stacking MSE, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE weich</source>
        <translation>Focus stacking MSE, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE sehr weich</source>
        <translation>Focus stacking MSE, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE scharf</source>
        <translation>Focus stacking pyramid MSE, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE weich</source>
        <translation>Focus stacking pyramid MSE, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE sehr weich</source>
        <translation>Focus stacking pyramid MSE, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE scharf</source>
        <translation>Focus stacking pyramid MCE, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE weich</source>
        <translation>Focus stacking pyramid MCE, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE sehr weich</source>
        <translation>Focus stacking pyramid MCE, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB scharf</source>
        <translation>Focus stacking RGB, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB weich</source>
        <translation>Focus stacking RGB, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB sehr weich</source>
        <translation>Focus stacking RGB, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar scharf</source>
        <translation>Focus stacking variance, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar weich</source>
        <translation>Focus stacking variance, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar sehr weich</source>
        <translation>Focus stacking variance, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin scharf</source>
        <translation>Focus stacking linear, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin weich</source>
        <translation>Focus stacking linear, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin sehr weich</source>
        <translation>Focus stacking linear, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum scharf</source>
        <translation>Focus stacking luminance, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum weich</source>
        <translation>Focus stacking luminance, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum sehr weich</source>
        <translation>Focus stacking luminance, very soft</translation>
    </message>
</context>
<context>
    <name>HDRPostProcessingDockWidget</name>
    <message>
        <source>optimaler Tonwert</source>
        <translation>Optimal tones</translation>
    </message>
    <message>
        <source>optimale Klarheit</source>
        <translation>Optimal clarity</translation>
    </message>
    <message>
        <source>optimale Dynamik</source>
        <translation>Optimal vividness</translation>
    </message>
    <message>
        <source>optimale Schärfe</source>
        <translation>Optimal sharpness</translation>
    </message>
    <message>
        <source>optimale Entrauschung</source>
        <translation>Optimal denoising</translation>
    </message>
    <message>
        <source>Farbtonungen</source>
        <translation>Colour toning</translation>
    </message>
    <message>
        <source>Filmtyp</source>
        <translation>Film type</translation>
    </message>
</context>
<context>
    <name>IExposure</name>
    <message>
        <source>Die Bilddatei konnte nicht neu geladen werden</source>
        <translation>The photo could not be loaded again</translation>
    </message>
    <message>
        <source>Die neu geladene Bilddatei hat nicht die passene Auflösung</source>
        <translation>The reloaded photo has a different size</translation>
    </message>
    <message>
        <source>Hotpixel werden entfernt</source>
        <translation>Removing hot pixels</translation>
    </message>
    <message>
        <source>dunkle Bereiche werden optimiert</source>
        <translation>Improving dark areas</translation>
    </message>
    <message>
        <source>Weißabgleich wird berechnet</source>
        <translation>Balancing white</translation>
    </message>
    <message>
        <source>Entrauschen wird berechnet</source>
        <translation>Denoising</translation>
    </message>
    <message>
        <source>Die RAW-Entwicklung konnte nicht wiederholt werden.</source>
        <translation>The RAW development could not be repeated.</translation>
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
        <translation>Clear details</translation>
    </message>
    <message>
        <source>Weiches Licht</source>
        <translation>Soft light</translation>
    </message>
    <message>
        <source>Studio</source>
        <translation>Studio</translation>
    </message>
    <message>
        <source>Kräftige Farben</source>
        <translation>Strong colours</translation>
    </message>
    <message>
        <source>Abendlicht</source>
        <translation>Evening light</translation>
    </message>
    <message>
        <source>Kühler Morgen</source>
        <translation>Cool morning</translation>
    </message>
    <message>
        <source>Schwarzweiß</source>
        <translation>Classic</translation>
    </message>
    <message>
        <source>Sepia</source>
        <translation>Sepia</translation>
    </message>
    <message>
        <source>Streiflicht</source>
        <translation>Raking light</translation>
    </message>
    <message>
        <source>Tiefennebel</source>
        <translation>Depth fog</translation>
    </message>
    <message>
        <source>Offene Blende</source>
        <translation>Wide aperture</translation>
    </message>
    <message>
        <source>Anaglyphe</source>
        <translation>Anaglyph</translation>
    </message>
</context>
<context>
    <name>PPPresetCategory</name>
    <message>
        <source>user</source>
        <translation>User –</translation>
    </message>
    <message>
        <source>natural</source>
        <translation>Natural –</translation>
    </message>
    <message>
        <source>color</source>
        <translation>Colour –</translation>
    </message>
    <message>
        <source>monochrome</source>
        <translation>Monochrome –</translation>
    </message>
    <message>
        <source>3d</source>
        <translation>3D –</translation>
    </message>
    <message>
        <source>Dokumentation</source>
        <translation>Documentation</translation>
    </message>
    <message>
        <source>Struktur</source>
        <translation>Texture</translation>
    </message>
    <message>
        <source>Licht</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Produkt</source>
        <translation>Product</translation>
    </message>
    <message>
        <source>Blüten</source>
        <translation>Flowers</translation>
    </message>
    <message>
        <source>Stimmung</source>
        <translation>Mood</translation>
    </message>
    <message>
        <source>Nostalgie</source>
        <translation>Nostalgia</translation>
    </message>
    <message>
        <source>Unschärfe</source>
        <translation>Blur</translation>
    </message>
    <message>
        <source>Brille</source>
        <translation>Glasses</translation>
    </message>
</context>
<context>
    <name>QAbstractFileIconProvider</name>
    <message>
        <source>Folder</source>
        <translation>Folder</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Programmstarts</source>
        <translation>Program starts</translation>
    </message>
    <message>
        <source>Laden &amp; Speichern</source>
        <translation>Loading and saving</translation>
    </message>
    <message>
        <source>Belichtungsreihen eingeladen</source>
        <translation>Image series loaded</translation>
    </message>
    <message>
        <source>Ergebnisbilder gespeichert</source>
        <translation>Result pictures saved</translation>
    </message>
    <message>
        <source>Bestehende Projekte eingeladen</source>
        <translation>Projects opened</translation>
    </message>
    <message>
        <source>Neue Projekte angelegt</source>
        <translation>New projects created</translation>
    </message>
    <message>
        <source>In Belichtungsreihen geladene Bilddateien</source>
        <translation>Photos loaded in image series</translation>
    </message>
    <message>
        <source>Durchschnittliche Anzahl Bilddateien pro Belichtungsreihe</source>
        <translation>Average number of photos per image series</translation>
    </message>
    <message>
        <source>Höchste Anzahl von Bilddateien in einer Belichtungsreihe</source>
        <translation>Highest number of photos in an image series</translation>
    </message>
    <message>
        <source>Größte geladene Bilddatei (in Megapixel)</source>
        <translation>Largest photo loaded (in megapixels)</translation>
    </message>
    <message>
        <source>An Externe Programme übertragene Bilddateien</source>
        <translation>Pictures sent to external programs</translation>
    </message>
    <message>
        <source>An Externe Programme übertragene Belichtungsreihen</source>
        <translation>Image series sent to external programs</translation>
    </message>
    <message>
        <source>Vom Plugin importierte Bilddateien</source>
        <translation>Pictures received from the plug-in</translation>
    </message>
    <message>
        <source>Gesicherte Wiederherstellungspunkte</source>
        <translation>Undo points set</translation>
    </message>
    <message>
        <source>Geladene Wiederherstellungspunkte</source>
        <translation>Undo points loaded</translation>
    </message>
    <message>
        <source>Einzelbilder per Drag &amp; Drop geladen</source>
        <translation>Single photos loaded by drag &amp; drop</translation>
    </message>
    <message>
        <source>Belichtungsreihen per Drag &amp; Drop geladen</source>
        <translation>Image series loaded by drag &amp; drop</translation>
    </message>
    <message>
        <source>Projekte per Drag &amp; Drop geladen</source>
        <translation>Projects loaded by drag &amp; drop</translation>
    </message>
    <message>
        <source>Ordner per Drag &amp; Drop geladen</source>
        <translation>Folders loaded by drag &amp; drop</translation>
    </message>
    <message>
        <source>Post-Processing &amp; Voreinstellungen</source>
        <translation>Post-processing and presets</translation>
    </message>
    <message>
        <source>Aufwendigste Berechnung (in Sekunden)</source>
        <translation>Longest calculation (in seconds)</translation>
    </message>
    <message>
        <source>Echtzeit Animationsmodus</source>
        <translation>Real-time playback</translation>
    </message>
    <message>
        <source>Voreinstellungen erzeugt</source>
        <translation>Presets created</translation>
    </message>
    <message>
        <source>Voreinstellungen gelöscht</source>
        <translation>Presets deleted</translation>
    </message>
    <message>
        <source>Voreinstellungen importiert</source>
        <translation>Presets imported</translation>
    </message>
    <message>
        <source>Voreinstellungen exportiert</source>
        <translation>Presets exported</translation>
    </message>
    <message>
        <source>Voreinstellungen umbenannt</source>
        <translation>Presets renamed</translation>
    </message>
    <message>
        <source>Modulnutzung</source>
        <translation>Windows used</translation>
    </message>
    <message>
        <source>Bilddaten-Browser geöffnet</source>
        <translation>Series browser opened</translation>
    </message>
    <message>
        <source>Stapelverarbeitung geöffnet</source>
        <translation>Batch processing opened</translation>
    </message>
    <message>
        <source>HDR-Painter aktiviert</source>
        <translation>Weights painted</translation>
    </message>
    <message>
        <source>EXIF-Informationen geöffnet</source>
        <translation>Exif information opened</translation>
    </message>
    <message>
        <source>RAW-Entwicklung geöffnet</source>
        <translation>RAW development opened</translation>
    </message>
    <message>
        <source>Kratzer &amp; Sensorfehlerkorrektur geöffnet</source>
        <translation>“Remove dust and scratches” opened</translation>
    </message>
    <message>
        <source>Tiefekarte angesehen</source>
        <translation>Depth map viewed</translation>
    </message>
    <message>
        <source>Web-Präsentationen erzeugt</source>
        <translation>Web animations created</translation>
    </message>
    <message>
        <source>Videos erzeugt</source>
        <translation>Videos created</translation>
    </message>
    <message>
        <source>3D-Objekte nach VRML exportiert</source>
        <translation>VRML models exported</translation>
    </message>
    <message>
        <source>Einstellungen geöffnet</source>
        <translation>Settings opened</translation>
    </message>
    <message>
        <source>Hilfe geöffnet</source>
        <translation>Help opened</translation>
    </message>
    <message>
        <source>Homepage aufgerufen</source>
        <translation>Website visited</translation>
    </message>
    <message>
        <source>Updatepage aufgerufen</source>
        <translation>Update page visited</translation>
    </message>
    <message>
        <source>About Fenster angezeigt</source>
        <translation>“About Lumetra” opened</translation>
    </message>
    <message>
        <source>Fenster zurückgesetzt</source>
        <translation>Window layout reset</translation>
    </message>
    <message>
        <source>Zusatzfunktionen</source>
        <translation>Additional functions</translation>
    </message>
    <message>
        <source>Belichtungsreihe horizontal gespiegelt</source>
        <translation>Image series mirrored horizontally</translation>
    </message>
    <message>
        <source>Belichtungsreihe vertikal gespiegelt</source>
        <translation>Image series mirrored vertically</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach links rotiert</source>
        <translation>Image series rotated left</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach rechts rotiert</source>
        <translation>Image series rotated right</translation>
    </message>
</context>
</TS>
