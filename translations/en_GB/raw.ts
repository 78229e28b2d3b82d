<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>CRawModule</name>
    <message>
        <source>Unbearbeitet</source>
        <translation>Unedited</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Reset To Defaults</source>
        <translation>Sets all sliders so that they don’t change the photos.</translation>
    </message>
    <message>
        <source>Anwenden</source>
        <translation>Apply</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Anwenden</source>
        <translation>Develops all loaded photos and stacks them again. Their files stay unchanged. A second development acts on top of the first; only an undo point set beforehand leads back. Painted weights and dust corrections don’t follow a correction of distortion.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Schließen</source>
        <translation>Leaves the photos as they are.</translation>
    </message>
    <message>
        <source>Raw Adjust Window</source>
        <translation>RAW development</translation>
    </message>
    <message>
        <source>Für die Vorschau reicht der Arbeitsspeicher nicht. Das Foto wird unbearbeitet gezeigt.</source>
        <translation>There is not enough memory for the preview. The photo is shown unedited.</translation>
    </message>
</context>
<context>
    <name>CRawModuleControls</name>
    <message>
        <source>Automatisch einpassen</source>
        <translation>Fit automatically</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window DistortionAutofit</source>
        <translation>Enlarges the corrected picture until no empty corner is left</translation>
    </message>
    <message>
        <source>360-Grad Panorama-Modus</source>
        <translation>360-degree panorama</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window PanoramaMode</source>
        <translation>Treats the left and right edges as neighbours, so that a full panorama gets no seam</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe Zurücksetzen</source>
        <translation>Undoes the change to this colour</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe Pipette</source>
        <translation>Then click on something white or grey in the picture to remove the colour cast. A click on any other control cancels.</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Colour</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe</source>
        <translation>Red, green and blue of the colour that is to become neutral in the picture</translation>
    </message>
</context>
<context>
    <name>CRawModuleExposure</name>
    <message>
        <source>Masterbild</source>
        <translation>Reference photo</translation>
    </message>
</context>
<context>
    <name>CRawModuleOptions</name>
    <message>
        <source>tooltip Raw Adjust Window Smooth Transform</source>
        <translation>Smooths the pixels of the display. This doesn’t change the photos.</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Zoom</source>
        <translation>Enlarges the display. Dragging moves the picture; the right mouse button shows it unedited.</translation>
    </message>
</context>
<context>
    <name>CRawModuleProfileControls</name>
    <message>
        <source>tooltip Raw Adjust Window Reset To Profile</source>
        <translation>Returns all sliders to the values of the selected profile</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Save Profile</source>
        <translation>Stores the current values in the selected profile</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Set Auto Profile</source>
        <translation>Selects the profile of the camera that took these photos</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window List Of Profiles</source>
        <translation>Develops with the values that are stored for a camera</translation>
    </message>
    <message>
        <source>Profile (%1):</source>
        <translation>Profiles (%1):</translation>
    </message>
    <message>
        <source>Profil speichern</source>
        <translation>Save profile</translation>
    </message>
    <message>
        <source>Das Profil konnte nicht gespeichert werden:
%1</source>
        <translation>The profile could not be saved:
%1</translation>
    </message>
    <message>
        <source>Soll das Profil gespeichert werden?</source>
        <translation>Do you want to save the profile?</translation>
    </message>
    <message>
        <source>Unbekannte Kamera</source>
        <translation>Unknown camera</translation>
    </message>
    <message>
        <source>Schon entwickelt</source>
        <translation>Already developed</translation>
    </message>
</context>
<context>
    <name>CRawModuleSelector</name>
    <message>
        <source>tooltip Raw Adjust Window Category Selector All</source>
        <translation>Show all groups</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Category Selector %1</source>
        <translation>Show only the group “%1”</translation>
    </message>
</context>
<context>
    <name>CRawModuleTopControls</name>
    <message>
        <source>tooltip Raw Adjust Window Grid</source>
        <translation>Lays a grid over the display to align lines with</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Grid Size</source>
        <translation>The spacing of the grid lines</translation>
    </message>
</context>
<context>
    <name>HDRRAWDevelopmentWindow</name>
    <message>
        <source>RAW-Entwicklung lumetra</source>
        <translation>Prepare photos</translation>
    </message>
    <message>
        <source>Farbraum</source>
        <translation>Colour space</translation>
    </message>
    <message>
        <source>RAW Farbraum Groupbox</source>
        <translation>Converts the photos from sRGB to another colour space while loading. Leave it off unless you need that space.</translation>
    </message>
    <message>
        <source>RAW Farbraum</source>
        <translation>The colour space that the photos are converted to</translation>
    </message>
    <message>
        <source>Colorspace sRGB</source>
        <translation>sRGB (no conversion)</translation>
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
        <translation>White balance</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Groupbox</source>
        <translation>Removes a colour cast from the photos. Switch on when white areas look yellow or blue.</translation>
    </message>
    <message>
        <source>Exif Orientierung in RAW-Dateien</source>
        <translation>Camera orientation</translation>
    </message>
    <message>
        <source>RAW Exif Orientation Groupbox</source>
        <translation>Photos taken with the camera upright lie on their side when the program ignores how it was held</translation>
    </message>
    <message>
        <source>automatische Drehung</source>
        <translation>Rotate photos automatically</translation>
    </message>
    <message>
        <source>RAW Exif Orientation Automatic Rotate</source>
        <translation>Turns portrait photos from TIFF files upright while loading. JPEG and RAW files always come upright.</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Denoise</translation>
    </message>
    <message>
        <source>RAW DeNoise Groupbox</source>
        <translation>Smooths noise before the photos are stacked. Worthwhile from about ISO 800; loading takes longer.</translation>
    </message>
    <message>
        <source>Qualität normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality normal</source>
        <translation>Fast, for weak noise</translation>
    </message>
    <message>
        <source>Qualität hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality hoch</source>
        <translation>Keeps fine texture better and takes a little longer</translation>
    </message>
    <message>
        <source>Qualität ultra</source>
        <translation>ultra</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality ultra</source>
        <translation>For strong noise in fine texture. Loading takes much longer.</translation>
    </message>
    <message>
        <source>Schärfe</source>
        <translation>Sharpness</translation>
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
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>RAW DeNoise Slider Schärfe</source>
        <translation>How much is smoothed. Further right more noise vanishes, but fine texture too.</translation>
    </message>
    <message>
        <source>Hotpixel korrigieren</source>
        <translation>Correct hot pixels</translation>
    </message>
    <message>
        <source>RAW DeNoise HotPixel</source>
        <translation>Removes isolated glowing pixels, as they appear in long exposures</translation>
    </message>
    <message>
        <source>Optimierung der Belichtung</source>
        <translation>Exposure</translation>
    </message>
    <message>
        <source>RAW Optimize Groupbox</source>
        <translation>Evens out differences in brightness between the photos of an image series. Switch off only if the differences are intended.</translation>
    </message>
    <message>
        <source>dunkle Bereiche farblich optimieren</source>
        <translation>Colours in dark areas</translation>
    </message>
    <message>
        <source>RAW Optimize Darkgrey</source>
        <translation>Removes colour patches from dark areas. Switch on when shadows look colourful.</translation>
    </message>
    <message>
        <source>Details in Lichtern extrahieren</source>
        <translation>Details in highlights</translation>
    </message>
    <message>
        <source>RAW Optimize Lights</source>
        <translation>Brings detail back into very bright areas, such as clouds</translation>
    </message>
    <message>
        <source>Ausrichtung</source>
        <translation>Align</translation>
    </message>
    <message>
        <source>RAW Alignment Groupbox</source>
        <translation>Places the photos exactly on top of each other. Switch off only if they already match: this saves loading time.</translation>
    </message>
    <message>
        <source>Qualität schnell</source>
        <translation>fast</translation>
    </message>
    <message>
        <source>Tooltip Align Quality low</source>
        <translation>For image series from a tripod</translation>
    </message>
    <message>
        <source>Tooltip Align Quality normal</source>
        <translation>For most image series</translation>
    </message>
    <message>
        <source>Tooltip Align Quality high</source>
        <translation>For hand-held image series. Loading takes longer.</translation>
    </message>
    <message>
        <source>Tooltip Align Quality Ultra</source>
        <translation>For difficult image series with large shifts. Loading takes much longer.</translation>
    </message>
    <message>
        <source>automatischer Zuschnitt</source>
        <translation>Automatic crop</translation>
    </message>
    <message>
        <source>RAW automatischer Zuschnitt</source>
        <translation>Cuts off the border that not all photos show after aligning</translation>
    </message>
    <message>
        <source>Interpolation:</source>
        <translation>Interpolation:</translation>
    </message>
    <message>
        <source>RAW tooltip Ausrichtungsartefakte reduzieren</source>
        <translation>How pixels are calculated when photos are moved. The cubic S-curve stays sharpest, linear is smoothest.</translation>
    </message>
    <message>
        <source>Interpolation keine</source>
        <translation>none</translation>
    </message>
    <message>
        <source>Interpolation linear</source>
        <translation>linear</translation>
    </message>
    <message>
        <source>Interpolation quadratisch</source>
        <translation>quadratic</translation>
    </message>
    <message>
        <source>Interpolation kubisch</source>
        <translation>cubic</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve</source>
        <translation>S-curve</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve quadratisch</source>
        <translation>quadratic S-curve</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve kubisch</source>
        <translation>cubic S-curve</translation>
    </message>
    <message>
        <source>Verschiebung korrigieren</source>
        <translation>Correct shift</translation>
    </message>
    <message>
        <source>RAW Align Verschiebung</source>
        <translation>Makes up for movements of the camera between the photos</translation>
    </message>
    <message>
        <source>Kamerarotation korrigieren</source>
        <translation>Correct rotation</translation>
    </message>
    <message>
        <source>RAW Align Rotate</source>
        <translation>Rotation: the camera was tilted between the photos, as in hand-held series. Size: the field of view changes with the focus, as with nearly every lens.</translation>
    </message>
    <message>
        <source>Kamerazoom korrigieren</source>
        <translation>Correct size</translation>
    </message>
    <message>
        <source>RAW auf Standardwerte zurücksetzen</source>
        <translation>Resets all settings of this window to their default values</translation>
    </message>
    <message>
        <source>Fenster immer anzeigen</source>
        <translation>Always show this window</translation>
    </message>
    <message>
        <source>Tooltip Fenster immer anzeigen</source>
        <translation>Shows this window each time before loading. When off, the last settings apply.</translation>
    </message>
    <message>
        <source>RAW Bestätigen</source>
        <translation>Continue with these settings</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow lumetra Topic</source>
        <translation>&lt;h3&gt;Prepare photos&lt;/h3&gt;</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow lumetra</source>
        <translation>&lt;p&gt;This is how the program prepares your photos before it combines them into one picture. For an image series from a tripod the default values are fine: just continue.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Align&lt;/b&gt; matters most. For hand-held photos, also switch on the rotation and choose a higher quality.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Denoise&lt;/b&gt; pays off at high ISO values: otherwise noise looks like sharpness and disturbs the stacking.&lt;/p&gt;&lt;p&gt;&lt;b&gt;White balance&lt;/b&gt; applies to all photos of the image series.&lt;/p&gt;&lt;p&gt;When the picture is ready, choose a preset and refine it.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow Exif-Orientation</source>
        <translation>&lt;p&gt;&lt;b&gt;Camera orientation:&lt;/b&gt; If photos from TIFF files lie on their side, switch on automatic rotation.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>automatisch</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>Kerzenschein</source>
        <translation>Candlelight</translation>
    </message>
    <message>
        <source>Glühbirne 60 Watt</source>
        <translation>60-watt light bulb</translation>
    </message>
    <message>
        <source>Glühbirne 100 Watt</source>
        <translation>100-watt light bulb</translation>
    </message>
    <message>
        <source>Glühbirne 200 Watt</source>
        <translation>200-watt light bulb</translation>
    </message>
    <message>
        <source>Halogenlampe</source>
        <translation>Halogen lamp</translation>
    </message>
    <message>
        <source>Leuchtstofflampe</source>
        <translation>Fluorescent lamp</translation>
    </message>
    <message>
        <source>Morgen-/Abendsonne</source>
        <translation>Sunrise/sunset</translation>
    </message>
    <message>
        <source>Vor-/Nachmittagssonne</source>
        <translation>Morning/afternoon sun</translation>
    </message>
    <message>
        <source>Mittagssonne</source>
        <translation>Midday sun</translation>
    </message>
    <message>
        <source>bedeckter Himmel</source>
        <translation>Overcast sky</translation>
    </message>
    <message>
        <source>Nebel</source>
        <translation>Fog</translation>
    </message>
    <message>
        <source>Blauer Himmel (Schatten)</source>
        <translation>Blue sky (shade)</translation>
    </message>
    <message>
        <source>nördliches Himmelslicht</source>
        <translation>North skylight</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Listbox</source>
        <translation>The light in which the photos were taken. Automatic measures it in each photo.</translation>
    </message>
    <message>
        <source>Farbtemperatur</source>
        <translation>Colour temperature</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Temperatur Slider</source>
        <translation>The colour temperature of the light in kelvin. Low for warm, high for cold light.</translation>
    </message>
    <message>
        <source>Diese Einstellungen gelten für die Fotos, die Sie als Nächstes laden. Die geöffnete Bildserie bleibt, wie sie ist.</source>
        <translation>These settings apply to the photos that you load next. The open series stays as it is.</translation>
    </message>
</context>
</TS>
