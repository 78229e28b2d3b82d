<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>CCompareDockWidget</name>
    <message>
        <source>Compare Window</source>
        <translation>Comparison</translation>
    </message>
    <message>
        <source>tooltip Compare Window Vertikal</source>
        <translation>Splits the picture vertically. The filled side of the icon shows the state before.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Horizontal</source>
        <translation>Splits the picture horizontally. The filled side of the icon shows the state before.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Diagonal1</source>
        <translation>Splits the picture from bottom left to top right. The filled side of the icon shows the state before.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Diagonal2</source>
        <translation>Splits the picture from top left to bottom right. The filled side of the icon shows the state before.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Buffer Flip</source>
        <translation>Swaps the sides of before and after</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Toggle</source>
        <translation>Hatches the chosen brightnesses in the comparison, such as blocked shadows and blown highlights</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Mode</source>
        <translation>Changes what is hatched: brightnesses near the two limits, between them or outside them</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Thresholds</source>
        <translation>The limits of the hatched brightnesses. A double click resets a limit.</translation>
    </message>
</context>
<context>
    <name>CCropWindow</name>
    <message>
        <source>Crop Window Exposure Series Title</source>
        <translation>Crop series</translation>
    </message>
    <message>
        <source>Crop Window Title</source>
        <translation>Crop and caption</translation>
    </message>
    <message>
        <source>tooltip Crop Window Aspect Free</source>
        <translation>Free aspect ratio: drag corners and sides one by one. A double click into the crop brings back the whole picture. The arrow keys move the crop; with Shift they change its size.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Aspect Ratio</source>
        <translation>The crop keeps this ratio of width to height.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines None</source>
        <translation>Shows the crop without guides.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines GoldenerSchnitt</source>
        <translation>Guides at the golden section, to place the subject by. They are not saved.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines Drittel</source>
        <translation>Guides that divide the crop into thirds, to place the subject by. They are not saved.</translation>
    </message>
    <message>
        <source>Texteingabe</source>
        <translation>Caption</translation>
    </message>
    <message>
        <source>tooltip Crop Window SubTitle</source>
        <translation>This text is written in white into the saved picture: a title, for instance, or your name.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Background</source>
        <translation>Puts a dark box behind the text, so that it can also be read on a bright ground.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Small</source>
        <translation>Small type, for a signature for instance.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Normal</source>
        <translation>Medium type, for a caption for instance.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Large</source>
        <translation>Large type, for a title for instance.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Position Bottom</source>
        <translation>The text is at the bottom of the crop.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Position Top</source>
        <translation>The text is at the top of the crop.</translation>
    </message>
    <message>
        <source>Reset</source>
        <translation>Reset</translation>
    </message>
    <message>
        <source>tooltip Crop Window Reset</source>
        <translation>Back to the whole picture, without text or guides.</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Apply</translation>
    </message>
    <message>
        <source>tooltip Crop Window Exposure Series Übernehmen</source>
        <translation>Crops all loaded photos and stacks them again. Their files stay unchanged; only an undo point set beforehand leads back.</translation>
    </message>
    <message>
        <source>Speichern</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>tooltip Crop Window Speichern</source>
        <translation>Saves this crop at full size. The photos and the project stay whole.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>tooltip Crop Window Exposure Series Abbrechen</source>
        <translation>Leaves the photos as they are.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Abbrechen</source>
        <translation>Closes the window without saving the picture. Crop and caption stay as they were before.</translation>
    </message>
    <message>
        <source>Ausschnitt</source>
        <translation>Crop</translation>
    </message>
    <message>
        <source>Die Pfeiltasten verschieben ihn, mit Umschalt ändern sie seine Größe.</source>
        <translation>The arrow keys move it; with Shift they change its size.</translation>
    </message>
</context>
<context>
    <name>CGeometryPainter</name>
    <message>
        <source>Geometry Painter</source>
        <translation>Limit the filter</translation>
    </message>
    <message>
        <source>Rundung</source>
        <translation>Shape</translation>
    </message>
    <message>
        <source>Raute</source>
        <translation>diamond</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>rectangle</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Exponent</source>
        <translation>Makes the selected shape a diamond, an ellipse or a rectangle</translation>
    </message>
    <message>
        <source>Schärfe</source>
        <translation>Edge</translation>
    </message>
    <message>
        <source>Weich</source>
        <translation>soft</translation>
    </message>
    <message>
        <source>Scharf</source>
        <translation>hard</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Sharpness</source>
        <translation>Lets the filter fade softly towards the edge of the shape, or end sharply there</translation>
    </message>
    <message>
        <source>Stärke</source>
        <translation>Strength</translation>
    </message>
    <message>
        <source>Gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>Hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Intensity</source>
        <translation>How strongly the filter acts in the selected shape, or is kept out of it</translation>
    </message>
    <message>
        <source>Reset</source>
        <translation>Reset</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Reset</source>
        <translation>Deletes all shapes: the filter acts on the whole picture again</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Delete all shapes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien wirklich gelöscht werden?</source>
        <translation>Do you really want to delete all shapes?</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Positive</source>
        <translation>Adds a shape inside which the filter acts. The mouse or the arrow keys move it.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Negative</source>
        <translation>Adds a shape that the filter spares. The mouse or the arrow keys move it.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Invert Selected</source>
        <translation>Inverts the selected shape: it keeps the filter out instead of letting it in, or the other way round</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Duplicate Selected</source>
        <translation>Puts a copy of the selected shape in the middle of the picture</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Delete Selected</source>
        <translation>Deletes the selected shape</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Invert All</source>
        <translation>Inverts all shapes</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Select Next Geometry</source>
        <translation>Selects the next shape</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Select Previous Geometry</source>
        <translation>Selects the previous shape</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Done</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Beenden</source>
        <translation>Closes the window; the shapes stay</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries None</source>
        <translation>Shows the picture as it will be</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries Single</source>
        <translation>Brightens where the selected shape lets the filter act. Right click: how strongly</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries All</source>
        <translation>Brightens where all shapes together let the filter act. Right click: how strongly</translation>
    </message>
    <message>
        <source>Darstellung stark</source>
        <translation>Brighten strongly</translation>
    </message>
    <message>
        <source>Darstellung normal</source>
        <translation>Brighten normally</translation>
    </message>
    <message>
        <source>Darstellung schwach</source>
        <translation>Brighten slightly</translation>
    </message>
</context>
<context>
    <name>CSequencePlayer</name>
    <message>
        <source>Sequence Player</source>
        <translation>Series player</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Enable Image Blend</source>
        <translation>Fades softly from photo to photo</translation>
    </message>
    <message>
        <source>Gewichtung</source>
        <translation>Weights</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Weight Blend</source>
        <translation>Darkens each photo where it adds nothing to the result</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode PingPong</source>
        <translation>Plays the photos forwards and backwards in turn</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode Forward</source>
        <translation>Plays the photos forwards and then starts again</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode Backward</source>
        <translation>Plays the photos backwards and then starts again</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Play Pause</source>
        <translation>Plays or pauses the photos</translation>
    </message>
    <message>
        <source>Geschwindigkeit</source>
        <translation>Speed</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Speed</source>
        <translation>How fast the photos follow one another</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Defaults</source>
        <translation>Resets fading, weights, direction and speed</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Close</source>
        <translation>Closes the player. The picture stays as it is.</translation>
    </message>
</context>
<context>
    <name>CStencilPainter</name>
    <message>
        <source>Stencil Painter</source>
        <translation>Remove dust and scratches</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Zoom</source>
        <translation>Enlarges the view. While it is too small, corrections can’t be edited.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Show Variation</source>
        <translation>Shows only differences in brightness: dust in a sky stands out as a ring</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Variation Intensity</source>
        <translation>Makes even faint differences in brightness visible</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Stencil Active</source>
        <translation>Shows the picture with or without the corrections</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Show Sources</source>
        <translation>Shows where each correction takes its piece of the picture from</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Recalc All</source>
        <translation>Finds a new source for every correction whose source was not placed by hand. Helps if a correction shows after filters were changed.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Delete All</source>
        <translation>Deletes all corrections</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>tooltip Stencil Window New Stencil</source>
        <translation>The next click on the picture covers that spot with a matching piece. The mouse or the arrow keys move the correction.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window New Stencil Size</source>
        <translation>How large a spot a new correction covers</translation>
    </message>
    <message>
        <source>Selektierter Bereich</source>
        <translation>Selected correction</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Stencil Size</source>
        <translation>Resizes the selected correction and finds a new source for it</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Best Match</source>
        <translation>Lets the program find the best source for the selected correction again</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Delete</source>
        <translation>Deletes the selected correction</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Done</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Finish</source>
        <translation>Closes the window and paints the corrections into the result</translation>
    </message>
    <message>
        <source>Es steht nicht genug Arbeitsspeicher zur Verfügung.</source>
        <translation>There is not enough memory.</translation>
    </message>
    <message>
        <source>Alle Korrekturen löschen</source>
        <translation>Delete all corrections</translation>
    </message>
    <message>
        <source>Sollen alle Korrekturen wirklich gelöscht werden?</source>
        <translation>Do you really want to delete all corrections?</translation>
    </message>
    <message>
        <source>Korrektureinheiten</source>
        <translation>Corrections</translation>
    </message>
</context>
<context>
    <name>HDRExifDockwidget</name>
    <message>
        <source>GPS auf Google Maps öffnen</source>
        <translation>Open GPS position in Google Maps</translation>
    </message>
    <message>
        <source>tooltip GPS auf Google Maps öffnen</source>
        <translation>Shows in the browser where the photo was taken</translation>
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
        <translation>&lt;h3&gt;Image series&lt;/h3&gt;&lt;p&gt;The photos of the image series, each with its picture and its weights: what is bright there comes from this photo. A click shows the picture large, with more controls; a second one leads back to the result. The tick switches a photo off.&lt;/p&gt;&lt;p&gt;Where the result shows the wrong photo, paint: click the colour field of the right photo until it is red, green or blue. The brush paints with the photo that has its colour.&lt;/p&gt;&lt;p&gt;Once the picture is sharp everywhere, choose a preset.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Bildsequenz</source>
        <translation>Image series</translation>
    </message>
    <message numerus="yes">
        <source>Bildsequenz mit %n Bild(ern)</source>
        <translation>
            <numerusform>Image series with %n photo</numerusform>
            <numerusform>Image series with %n photos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>HDRExposureGroupBox</name>
    <message>
        <source>tooltip Belichtungsreihenbild an/aus</source>
        <translation>Switches the photo on or off. When off, it does not count in the result.</translation>
    </message>
    <message>
        <source>tooltip Belichtungsreihenbild Lumetra</source>
        <translation>Show the photo large</translation>
    </message>
    <message>
        <source>tooltip Gewichtungsbild Lumetra</source>
        <translation>Shows where this photo counts in the result. The brighter, the more.</translation>
    </message>
    <message>
        <source>tooltip Gewichtungsfarbe Lumetra</source>
        <translation>Click until this field has a colour. The brush takes the same one, and then paints this photo into the picture.</translation>
    </message>
    <message>
        <source>Tooltip Bild nach oben</source>
        <translation>Move the photo up</translation>
    </message>
    <message>
        <source>Tooltip Bild nach unten</source>
        <translation>Move the photo down</translation>
    </message>
    <message>
        <source>Bildebene hinzufügen</source>
        <translation>Add an exposure</translation>
    </message>
    <message>
        <source>tooltip Synthetisch checkbox</source>
        <translation>Adds a photo made from the reference photo with a different exposure. For subjects with bright and dark areas.</translation>
    </message>
    <message>
        <source>Bild entfernen</source>
        <translation>Remove the photo from the image series</translation>
    </message>
    <message>
        <source>Globales Gewicht</source>
        <translation>Weight</translation>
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
        <source>tooltip Global weight lumetra slider</source>
        <translation>How much the whole photo counts. More if it shows the subject best.</translation>
    </message>
    <message>
        <source>Belichtungswert</source>
        <translation>Exposure</translation>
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
        <source>tooltip EV Lumetra slider</source>
        <translation>Makes the photo darker or brighter. Matches it to the others.</translation>
    </message>
    <message>
        <source>Master</source>
        <translation>Reference photo</translation>
    </message>
</context>
<context>
    <name>HDRHistogramDockWidget</name>
    <message>
        <source>Luminanz</source>
        <translation>Brightness</translation>
    </message>
    <message>
        <source>tooltip Histogramm Luminanz</source>
        <translation>Shows how brightness is distributed in the picture</translation>
    </message>
    <message>
        <source>R</source>
        <translation>R</translation>
    </message>
    <message>
        <source>tooltip Histogramm Rotanteil</source>
        <translation>Shows how red is distributed in the picture</translation>
    </message>
    <message>
        <source>G</source>
        <translation>G</translation>
    </message>
    <message>
        <source>tooltip Histogramm Grünanteil</source>
        <translation>Shows how green is distributed in the picture</translation>
    </message>
    <message>
        <source>B</source>
        <translation>B</translation>
    </message>
    <message>
        <source>tooltip Histogramm Blauanteil</source>
        <translation>Shows how blue is distributed in the picture</translation>
    </message>
    <message>
        <source>kumulativ</source>
        <translation>Cumulative</translation>
    </message>
    <message>
        <source>tooltip Histogramm kumulativ</source>
        <translation>Shows for each brightness how much of the picture is at most that bright</translation>
    </message>
    <message>
        <source>tooltip Histogramm groß</source>
        <translation>A click shows the histogram large in place of the picture, a second one the picture again</translation>
    </message>
</context>
<context>
    <name>HDRHistoryView</name>
    <message>
        <source>keine Einträge gefunden</source>
        <translation>No entries</translation>
    </message>
    <message>
        <source>Eintrag</source>
        <translation>Entry</translation>
    </message>
    <message>
        <source>Megapixel</source>
        <translation>Megapixels</translation>
    </message>
    <message>
        <source>Auflösung</source>
        <translation>Resolution</translation>
    </message>
    <message>
        <source>Kameradaten</source>
        <translation>Camera data</translation>
    </message>
    <message>
        <source>Hinzugefügt</source>
        <translation>Added</translation>
    </message>
    <message>
        <source>History</source>
        <translation>History</translation>
    </message>
    <message>
        <source>tooltip History Bilder</source>
        <translation>Shows the image series that were loaded</translation>
    </message>
    <message>
        <source>tooltip History Projekte</source>
        <translation>Shows the projects that were worked on</translation>
    </message>
    <message>
        <source>Heute</source>
        <translation>Today</translation>
    </message>
    <message>
        <source>Letzte %1 Tage</source>
        <translation>Last %1 days</translation>
    </message>
    <message>
        <source>tooltip History Zeitraum</source>
        <translation>Shows only entries from this time</translation>
    </message>
    <message>
        <source>tooltip History abspielen</source>
        <translation>Leafs through the entries by itself</translation>
    </message>
    <message>
        <source>tooltip History löschen</source>
        <translation>Deletes all entries. Photos and projects are kept.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>tooltip History verlassen</source>
        <translation>Closes the window without choosing an entry</translation>
    </message>
    <message>
        <source>Zum ersten Eintrag</source>
        <translation>To the first entry</translation>
    </message>
    <message>
        <source>Eine Seite zurück</source>
        <translation>Back one page</translation>
    </message>
    <message>
        <source>Einen Eintrag zurück</source>
        <translation>Back one entry</translation>
    </message>
    <message>
        <source>Einen Eintrag weiter</source>
        <translation>Forward one entry</translation>
    </message>
    <message>
        <source>Eine Seite weiter</source>
        <translation>Forward one page</translation>
    </message>
    <message>
        <source>Zum letzten Eintrag</source>
        <translation>To the last entry</translation>
    </message>
    <message>
        <source>Bilder</source>
        <translation>Image series</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projects</translation>
    </message>
    <message>
        <source>History löschen?</source>
        <translation>Delete history</translation>
    </message>
    <message>
        <source>Wollen Sie alle History Einträge endgültig löschen?</source>
        <translation>Do you want to delete all entries?</translation>
    </message>
    <message>
        <source>Nicht alle Einträge konnten gelöscht werden.</source>
        <translation>Not all entries could be deleted.</translation>
    </message>
</context>
<context>
    <name>HDRImagePreview</name>
    <message>
        <source>Vorschaumodus an/aus</source>
        <translation>Calculates with a small preview, which is faster. Switch off for the final check.</translation>
    </message>
    <message>
        <source>Tooltip DisplayQuality</source>
        <translation>Smooth the picture when it is zoomed</translation>
    </message>
    <message>
        <source>Tooltip Depthmap anzeigen</source>
        <translation>Show the depth map</translation>
    </message>
    <message>
        <source>Originalgröße</source>
        <translation>Original size, 100%. In preview mode that is the size of the preview: switch it off to see every pixel of the photos.</translation>
    </message>
    <message>
        <source>Zoomfaktor</source>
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
        <source>passende Größe</source>
        <translation>Fit to the window</translation>
    </message>
    <message>
        <source>Zusatzfunktionen ein-/ausblenden</source>
        <translation>Show or hide the buttons that mirror and rotate</translation>
    </message>
    <message>
        <source>horizontal spiegeln</source>
        <translation>Mirror all photos horizontally</translation>
    </message>
    <message>
        <source>vertikal spiegeln</source>
        <translation>Mirror all photos vertically</translation>
    </message>
    <message>
        <source>90 Grad nach links drehen</source>
        <translation>Rotate all photos left by 90 degrees</translation>
    </message>
    <message>
        <source>90 Grad nach rechts drehen</source>
        <translation>Rotate all photos right by 90 degrees</translation>
    </message>
    <message>
        <source>Tooltip Brushtype</source>
        <translation>Shape of the brush</translation>
    </message>
    <message>
        <source>Kreis</source>
        <translation>Circle</translation>
    </message>
    <message>
        <source>Quadrat</source>
        <translation>Square</translation>
    </message>
    <message>
        <source>Raute</source>
        <translation>Diamond</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>Rectangle</translation>
    </message>
    <message>
        <source>Stab</source>
        <translation>Bar</translation>
    </message>
    <message>
        <source>Dreieck</source>
        <translation>Triangle</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacity</translation>
    </message>
    <message>
        <source>tooltip m_pBrushOpacitySlider</source>
        <translation>How strongly each stroke acts</translation>
    </message>
    <message>
        <source>Pinsel kleiner</source>
        <translation>Smaller brush</translation>
    </message>
    <message>
        <source>Pinsel größer</source>
        <translation>Larger brush</translation>
    </message>
    <message>
        <source>Brushsize</source>
        <translation>Brush size</translation>
    </message>
    <message>
        <source>tooltip m_pBrushSlider</source>
        <translation>Size of the brush in relation to the photo</translation>
    </message>
    <message>
        <source>m_pWeightZeroButton</source>
        <translation>Show the picture alone</translation>
    </message>
    <message>
        <source>Weight blending</source>
        <translation>Show weights</translation>
    </message>
    <message>
        <source>zero</source>
        <translation>picture</translation>
    </message>
    <message>
        <source>full</source>
        <translation>weights</translation>
    </message>
    <message>
        <source>m_pWeightSlider</source>
        <translation>Shows over the picture, in red, green and blue, where the marked photos count. To check while painting.</translation>
    </message>
    <message>
        <source>m_pWeightFullButton</source>
        <translation>Show the weights alone</translation>
    </message>
    <message>
        <source>Pixel</source>
        <translation>pixels</translation>
    </message>
    <message>
        <source>Abkürzung Megapixel</source>
        <translation>MP</translation>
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
        <translation>Picture</translation>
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
        <translation>Reset</translation>
    </message>
    <message>
        <source>tooltip Panoramaview reset</source>
        <translation>Looks at the middle of the picture again</translation>
    </message>
    <message>
        <source>tooltip Panoramaview MouseVertikalInvert</source>
        <translation>Reverses where the view turns when you drag up and down</translation>
    </message>
    <message>
        <source>tooltip Panoramaview MouseHorizontalInvert</source>
        <translation>Reverses where the view turns when you drag left and right</translation>
    </message>
    <message>
        <source>Panorama Automatic</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>tooltip Panoramaview automatic</source>
        <translation>Lets the view sweep through the panorama by itself</translation>
    </message>
    <message>
        <source>Panorama Exit</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>tooltip Panoramaview verlassen</source>
        <translation>Closes the panorama. The picture stays as it is.</translation>
    </message>
</context>
<context>
    <name>HDRTimelineDockWidget</name>
    <message>
        <source>tooltip Timeline-Punkt einladen</source>
        <translation>Goes back to this state. What you have changed since becomes an undo point of its own first.</translation>
    </message>
    <message>
        <source>tooltip Timeline-Punkt löschen</source>
        <translation>Deletes this undo point. The picture stays as it is.</translation>
    </message>
    <message>
        <source>Undo-Eintrag</source>
        <translation>undo point</translation>
    </message>
    <message>
        <source>Undo-Einträge</source>
        <translation>undo points</translation>
    </message>
    <message>
        <source>verfügbar</source>
        <translation>available</translation>
    </message>
    <message>
        <source>Löschen eines Undo-Punktes</source>
        <translation>Delete undo point</translation>
    </message>
    <message>
        <source>Soll dieser Undo-Punkt wirklich gelöscht werden?</source>
        <translation>Do you really want to delete this undo point?</translation>
    </message>
    <message>
        <source>Der Undo-Punkt konnte nicht gelöscht werden:</source>
        <translation>The undo point could not be deleted:</translation>
    </message>
    <message>
        <source>Noch kein Undo-Punkt. „Bearbeiten &gt; Undo-Punkt setzen“ hält den jetzigen Stand fest.</source>
        <translation>No undo point yet. “Edit › Set undo point” keeps the current state.</translation>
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
        <translation>Keyboard: %1</translation>
    </message>
</context>
<context>
    <name>PreviewLabel</name>
    <message>
        <source>Leertaste zum stoppen</source>
        <translation>Press Escape to stop</translation>
    </message>
    <message>
        <source>Vorschaubilder werden erzeugt</source>
        <translation>Creating previews</translation>
    </message>
    <message>
        <source>Bitte einen Moment Geduld</source>
        <translation>One moment, please</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Neuberechnung</source>
        <translation>Recalculation</translation>
    </message>
</context>
</TS>
