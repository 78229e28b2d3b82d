<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Die geladene Bilddatei hat eine zu geringe Auflösung.</source>
        <translation>The picture is too small.</translation>
    </message>
    <message>
        <source>Die geladene Bilddatei hat nicht die passene Auflösung.</source>
        <translation>The picture has another size than the image series.</translation>
    </message>
    <message>
        <source>Berechne Zoom-Bildausrichtung</source>
        <translation>Aligning by zoom</translation>
    </message>
    <message>
        <source>Berechne Verschiebungs-Bildausrichtung</source>
        <translation>Aligning by shift</translation>
    </message>
    <message>
        <source>Berechne Rotate-Bildausrichtung</source>
        <translation>Aligning by rotation</translation>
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
        <translation>could not be improved</translation>
    </message>
    <message>
        <source>benötigt keine Ausrichtung</source>
        <translation>is aligned already</translation>
    </message>
    <message>
        <source>enthält zu wenig Information</source>
        <translation>holds too little detail</translation>
    </message>
    <message>
        <source>enthält einen Leerzeiger</source>
        <translation>holds no picture</translation>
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
        <translation>Fusing the image series</translation>
    </message>
    <message>
        <source>Entrausche HDR-Bild</source>
        <translation>Denoising the picture</translation>
    </message>
    <message>
        <source>Automatischer Schwarz/Weißpunkt</source>
        <translation>Finding black and white point</translation>
    </message>
    <message>
        <source>Erstelle Tiefenkarte</source>
        <translation>Creating the depth map</translation>
    </message>
    <message>
        <source>Erstelle Richtungsvektoren</source>
        <translation>Finding the slopes of the depth map</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird komprimiert</source>
        <translation>Storing photo</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird dekomprimiert</source>
        <translation>Reading photo</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>StyleSheet free</source>
        <translation>Own colour</translation>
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
        <translation>Open project</translation>
    </message>
    <message>
        <source>Projekt speichern</source>
        <translation>Save project</translation>
    </message>
    <message>
        <source>Projekt speichern unter</source>
        <translation>Save project as</translation>
    </message>
    <message>
        <source>Fotos laden</source>
        <translation>Load photos</translation>
    </message>
    <message>
        <source>Ergebnisbild speichern</source>
        <translation>Save result picture</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Save depth map</translation>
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
        <translation>Reset window</translation>
    </message>
    <message>
        <source>Gewichte malen</source>
        <translation>Paint weights</translation>
    </message>
    <message>
        <source>Über Lumetra</source>
        <translation>About Lumetra</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>tooltip HDRSmoothing Groupbox</source>
        <translation>How softly the photos blend into each other. Softer calms patches, sharper keeps fine detail.</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Groupbox</source>
        <translation>How the range of brightness is stretched after stacking. Gives flat pictures more contrast.</translation>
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
        <translation>Focus stacking Lin, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin weich</source>
        <translation>Focus stacking Lin, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin sehr weich</source>
        <translation>Focus stacking Lin, very soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum scharf</source>
        <translation>Focus stacking Lum, sharp</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum weich</source>
        <translation>Focus stacking Lum, soft</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum sehr weich</source>
        <translation>Focus stacking Lum, very soft</translation>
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
        <translation>The picture could not be loaded again</translation>
    </message>
    <message>
        <source>Die neu geladene Bilddatei hat nicht die passene Auflösung</source>
        <translation>The picture loaded again has another size than the image series</translation>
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
        <translation>Black and white</translation>
    </message>
    <message>
        <source>Sepia</source>
        <translation>Sepia</translation>
    </message>
    <message>
        <source>Streiflicht</source>
        <translation>Grazing light</translation>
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
        <translation>User</translation>
    </message>
    <message>
        <source>natural</source>
        <translation>Natural</translation>
    </message>
    <message>
        <source>color</source>
        <translation>Colour</translation>
    </message>
    <message>
        <source>monochrome</source>
        <translation>Monochrome</translation>
    </message>
    <message>
        <source>3d</source>
        <translation>3D</translation>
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
        <translation>Loading &amp; saving</translation>
    </message>
    <message>
        <source>Belichtungsreihen eingeladen</source>
        <translation>Image series loaded</translation>
    </message>
    <message>
        <source>Ergebnisbilder gespeichert</source>
        <translation>Result images saved</translation>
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
        <translation>Average number of photos per image series:</translation>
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
        <translation>Restore points saved</translation>
    </message>
    <message>
        <source>Geladene Wiederherstellungspunkte</source>
        <translation>Restore points loaded</translation>
    </message>
    <message>
        <source>Einzelbilder per Drag &amp; Drop geladen</source>
        <translation>Single pictures loaded by drag &amp; drop</translation>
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
        <translation>Post-processing &amp; presets</translation>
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
        <translation>Image data browser opened</translation>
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
        <translation>EXIF information opened</translation>
    </message>
    <message>
        <source>RAW-Entwicklung geöffnet</source>
        <translation>RAW development opened</translation>
    </message>
    <message>
        <source>Kratzer &amp; Sensorfehlerkorrektur geöffnet</source>
        <translation>Scratch &amp; sensor defect correction opened</translation>
    </message>
    <message>
        <source>Tiefekarte angesehen</source>
        <translation>Depth map viewed</translation>
    </message>
    <message>
        <source>Web-Präsentationen erzeugt</source>
        <translation>Web presentations created</translation>
    </message>
    <message>
        <source>Videos erzeugt</source>
        <translation>Videos created</translation>
    </message>
    <message>
        <source>3D-Objekte nach VRML exportiert</source>
        <translation>3D objects exported to VRML</translation>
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
        <translation>Home page visited</translation>
    </message>
    <message>
        <source>Updatepage aufgerufen</source>
        <translation>Update page visited</translation>
    </message>
    <message>
        <source>About Fenster angezeigt</source>
        <translation>&quot;About Lumetra&quot; shown</translation>
    </message>
    <message>
        <source>Fenster zurückgesetzt</source>
        <translation>Windows reset</translation>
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
        <translation>Image series turned left</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach rechts rotiert</source>
        <translation>Image series turned right</translation>
    </message>
</context>
</TS>
