<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>ActiveStack</name>
    <message>
        <source>gewählte Filter</source>
        <translation>Chosen filters</translation>
    </message>
    <message>
        <source>m_pFilterAllActivateAct</source>
        <translation>Switch on all chosen filters</translation>
    </message>
    <message>
        <source>m_pFilterAllToggleAct</source>
        <translation>Switch on only down to this filter</translation>
    </message>
    <message>
        <source>m_pFilterAllSingleAct</source>
        <translation>Switch on this filter only</translation>
    </message>
    <message>
        <source>m_pFilterAllDeactivateAct</source>
        <translation>Switch off all chosen filters</translation>
    </message>
    <message>
        <source>aktivieren</source>
        <translation>Switch on</translation>
    </message>
    <message>
        <source>deaktivieren</source>
        <translation>Switch off</translation>
    </message>
    <message>
        <source>kopieren</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>Reset</translation>
    </message>
    <message>
        <source>zum Listenanfang</source>
        <translation>To the top</translation>
    </message>
    <message>
        <source>zum Listenende</source>
        <translation>To the bottom</translation>
    </message>
    <message>
        <source>entfernen</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>alle entfernen</source>
        <translation>Remove all</translation>
    </message>
    <message>
        <source>Operator entfernen</source>
        <translation>Remove filter</translation>
    </message>
    <message>
        <source>Soll der Operator &quot;%1&quot; aus der Liste entfernt werden?</source>
        <translation>Remove the filter “%1” from the list?</translation>
    </message>
    <message>
        <source>Alle Operatoren entfernen</source>
        <translation>Remove all filters</translation>
    </message>
    <message>
        <source>Sollen alle Operatoren aus der Liste entfernt werden?</source>
        <translation>Remove all filters from the list?</translation>
    </message>
    <message>
        <source>tooltip gewählte Filter groupBox</source>
        <translation>The filters of this picture, applied from top to bottom. The tick switches one off, dragging changes the order.</translation>
    </message>
    <message>
        <source>Filter oben doppelt anklicken</source>
        <translation>Double-click a filter above</translation>
    </message>
    <message>
        <source>Füllmethode</source>
        <translation>Blend mode</translation>
    </message>
</context>
<context>
    <name>CPostProcessing</name>
    <message>
        <source>%1 konnte nicht berechnet werden.</source>
        <translation>%1 could not be calculated.</translation>
    </message>
    <message>
        <source>Für die volle Größe reicht der Arbeitsspeicher nicht. Schließen Sie andere Programme. Zum Ansehen genügt der Vorschaumodus.</source>
        <translation>There is not enough memory for the full size. Close other programs. For viewing, preview mode is enough.</translation>
    </message>
</context>
<context>
    <name>CTextureSelector</name>
    <message>
        <source>Texture Selector</source>
        <translation>Choose a texture</translation>
    </message>
</context>
<context>
    <name>ColourSpaceGroup</name>
    <message>
        <source>angepasster Farbraum</source>
        <translation>Brightness of colours</translation>
    </message>
    <message>
        <source>tooltip angepasster Farbraum Groupbox</source>
        <translation>Decides how much red, green and blue add to the brightness that the filters work with.</translation>
    </message>
    <message>
        <source>Tooltip angepasster Farbraum ComboBox</source>
        <translation>Where the shares of red, green and blue in the brightness come from: the settings or the picture. Measuring them around each pixel takes longer.</translation>
    </message>
    <message>
        <source>inaktiv</source>
        <translation>as in the settings</translation>
    </message>
    <message>
        <source>Bildmittelwert</source>
        <translation>measured in the picture</translation>
    </message>
    <message>
        <source>Supersampling</source>
        <translation>measured at each pixel</translation>
    </message>
    <message>
        <source>tooltip angepassten Farbraum anzeigen an/aus</source>
        <translation>Shows the shares of the colours in the brightness instead of the picture.</translation>
    </message>
</context>
<context>
    <name>DockGroup</name>
    <message>
        <source>Farbton</source>
        <translation>Hue</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
</context>
<context>
    <name>EntryEditor</name>
    <message>
        <source>Geometrien einfügen</source>
        <translation>Paste shapes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien aus dem Zwischenspeicher eingefügt werden?</source>
        <translation>Replace the shapes of this filter with the copied ones?</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Delete all shapes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien für diesen Effekt entfernt werden?</source>
        <translation>Delete all shapes of this filter?</translation>
    </message>
    <message>
        <source>Titel Echtzeit-Wiedergabe</source>
        <translation>Real-time playback</translation>
    </message>
    <message>
        <source>Message Echtzeit-Wiedergabe nur im Preview Mode</source>
        <translation>Real-time playback needs preview mode. Switch it on?</translation>
    </message>
</context>
<context>
    <name>ExportButtons</name>
    <message>
        <source>Export -&gt; Lightroom</source>
        <translation>Back to Lightroom</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to LR</source>
        <translation>Returns the finished picture to Lightroom at full size and closes the project without saving it.</translation>
    </message>
    <message>
        <source>Export -&gt; Photoshop</source>
        <translation>Back to Photoshop</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to Photoshop</source>
        <translation>Returns the finished picture to Photoshop at full size and closes the project without saving it.</translation>
    </message>
    <message>
        <source>Export -&gt; Photoshop Elements</source>
        <translation>Back to Photoshop Elements</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to Photoshop Elements</source>
        <translation>Returns the finished picture to Photoshop Elements at full size and closes the project without saving it.</translation>
    </message>
</context>
<context>
    <name>FilmGroup</name>
    <message>
        <source>Tooltip FilmType Browser Button</source>
        <translation>Shows the picture on all films to choose from.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp ResetButton</source>
        <translation>Takes the film’s colours and grain out of the picture.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp</source>
        <translation>Gives the picture the colours, tones and grain of a film.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp PreButton</source>
        <translation>The film acts before the chosen filters.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp PostButton</source>
        <translation>The film acts after the chosen filters.</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensity</translation>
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
        <source>tooltip Filmtype Intensity Slider</source>
        <translation>How clearly the film’s colours and tones show.</translation>
    </message>
    <message>
        <source>Körnung</source>
        <translation>Grain</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>tooltip Filmtype Graining Slider</source>
        <translation>How much grain lies over the picture.</translation>
    </message>
</context>
<context>
    <name>GeometryRow</name>
    <message>
        <source>Tooltip GeometryButton Select</source>
        <translation>Limits the filter to parts of the picture with shapes</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonCopy Select</source>
        <translation>Copies the shapes, to limit another filter in the same way</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonPaste Select</source>
        <translation>Replaces the shapes of this filter with the copied ones</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonClear Select</source>
        <translation>Removes the shapes: the filter acts on the whole picture again</translation>
    </message>
</context>
<context>
    <name>GreyscaleGroup</name>
    <message>
        <source>Grauwandlung</source>
        <translation>Greyscale conversion</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter Reset</source>
        <translation>Removes the colour filter.</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter weiss</source>
        <translation>No colour filter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter rot</source>
        <translation>Red filter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter orange</source>
        <translation>Orange filter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter gelb</source>
        <translation>Yellow filter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter grun</source>
        <translation>Green filter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter cyan</source>
        <translation>Cyan filter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter blau</source>
        <translation>Blue filter</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter violett</source>
        <translation>Violet filter</translation>
    </message>
    <message>
        <source>tooltip Greyscale Farbton Slider</source>
        <translation>The colour of the filter.</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensity</translation>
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
        <source>tooltip Greyscale Intensity Slider</source>
        <translation>The density of the filter.</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>individuell</source>
        <translation>custom</translation>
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
        <source>sehr weich</source>
        <translation>very soft</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>Focus smoothing</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>Reset</translation>
    </message>
    <message>
        <source>Schwarz-Weißpunkt Methode</source>
        <translation>Black and white point</translation>
    </message>
    <message>
        <source>gewogener Schwarz-Weißpunkt</source>
        <translation>Ignore outliers</translation>
    </message>
    <message>
        <source>Tiefenkarte</source>
        <translation>Depth map</translation>
    </message>
    <message>
        <source>Tiefenkarte invertieren</source>
        <translation>Invert depth map</translation>
    </message>
    <message>
        <source>Depthmap Glättung</source>
        <translation>Smoothing</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Save depth map</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Checkbox</source>
        <translation>Changes brightness and saturation of the stack; isolated very bright or dark spots hardly count. Switched off, the stack keeps the colours of the photos.</translation>
    </message>
    <message>
        <source>tooltip Tiefenkarte invertieren checkbox</source>
        <translation>Swaps front and back in the depth map. For image series that begin at the back instead of the front.</translation>
    </message>
    <message>
        <source>Tooltip Depthmap Smooth Slider</source>
        <translation>Smooths the depth map for all filters that use it. Helps when 3D filters look patchy.</translation>
    </message>
    <message>
        <source>tooltip Tiefenkarte speichern button</source>
        <translation>Saves the depth map as a picture. For other programs that work with depth.</translation>
    </message>
    <message>
        <source>HDROperatorDockWidget lumetra</source>
        <translation>&lt;h3&gt;Stacking methods&lt;/h3&gt;&lt;p&gt;The method decides which photo is the sharpest at each place. Start with “Focus stacking MCE”; the two pyramids help with noisy photos and large, calm areas.&lt;/p&gt;&lt;p&gt;A double click on a method resets its sliders.&lt;/p&gt;&lt;p&gt;The button with the three layers above the picture shows the depth map, in which near things are white, and its controls below. If it is patchy on plain ground, set “Contrast limit” to 50.&lt;/p&gt;&lt;p&gt;Once the result is right, choose a preset next.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
</context>
<context>
    <name>HDRPositionPicker</name>
    <message>
        <source>Pipette</source>
        <translation>Takes a colour from the picture</translation>
    </message>
    <message>
        <source>tooltip Position Picker Position Pick Button</source>
        <translation>Chooses the place in the large picture</translation>
    </message>
    <message>
        <source>eSplGradation custom</source>
        <translation>Custom curve</translation>
    </message>
    <message>
        <source>eSplGradation linear</source>
        <translation>Linear</translation>
    </message>
    <message>
        <source>eSplGradation over exposed</source>
        <translation>Overexposed</translation>
    </message>
    <message>
        <source>eSplGradation under exposed</source>
        <translation>Underexposed</translation>
    </message>
    <message>
        <source>eSplGradation compress</source>
        <translation>Compress</translation>
    </message>
    <message>
        <source>eSplGradation expand</source>
        <translation>Expand</translation>
    </message>
    <message>
        <source>eSplGradation compress intense</source>
        <translation>Compress more</translation>
    </message>
    <message>
        <source>eSplGradation overexpand</source>
        <translation>Overexpand</translation>
    </message>
    <message>
        <source>eSplGradation bright light</source>
        <translation>Bright highlights</translation>
    </message>
    <message>
        <source>eSplGradation deep shadow</source>
        <translation>Deep shadows</translation>
    </message>
    <message>
        <source>eSplGradation Artwork</source>
        <translation>Artistic</translation>
    </message>
    <message>
        <source>eSplGradation inverted</source>
        <translation>Inverted</translation>
    </message>
    <message>
        <source>eSplEffect custom</source>
        <translation>Custom curve</translation>
    </message>
    <message>
        <source>eSplEffect flat</source>
        <translation>Everywhere</translation>
    </message>
    <message>
        <source>eSplEffect lights</source>
        <translation>Highlights</translation>
    </message>
    <message>
        <source>eSplEffect midtones</source>
        <translation>Midtones</translation>
    </message>
    <message>
        <source>eSplEffect shadows</source>
        <translation>Shadows</translation>
    </message>
    <message>
        <source>eSplEffect extremes</source>
        <translation>Extremes</translation>
    </message>
    <message>
        <source>eSplEffect constant low</source>
        <translation>Gentle rise</translation>
    </message>
    <message>
        <source>eSplEffect cut extremes</source>
        <translation>Gentle fall</translation>
    </message>
    <message>
        <source>eSplEffect protect light</source>
        <translation>Protect highlights</translation>
    </message>
    <message>
        <source>eSplEffect protect shadow</source>
        <translation>Protect shadows</translation>
    </message>
    <message>
        <source>eSplEffect protect light&amp;shadow</source>
        <translation>Protect both</translation>
    </message>
    <message>
        <source>eSplEffect centered</source>
        <translation>Centred</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Red</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Green</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Blue</translation>
    </message>
</context>
<context>
    <name>HDRPostProcessingDockWidget</name>
    <message>
        <source>Expertenmodus</source>
        <translation>Expert mode</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget lumetra VERSION_PRO</source>
        <translation>&lt;h3&gt;Finalise&lt;/h3&gt;&lt;p&gt;The &lt;b&gt;optimisation assistant&lt;/b&gt; measures the picture and improves noise, tones, clarity, colours and sharpness. When you save a picture, it remembers what you have corrected on its sliders, and suggests it from then on. The list above gives the result a different character. The small pictures of the presets don’t show its effect.&lt;/p&gt;&lt;p&gt;The &lt;b&gt;magnifier&lt;/b&gt; shows the place under the pointer before and after. Judge sharpness and noise, in the magnifier too, with preview mode off.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Colour toning&lt;/b&gt; tints the finished picture. “File › Send to” passes it to another program.&lt;/p&gt;&lt;h3&gt;Expert mode&lt;/h3&gt;&lt;p&gt;Here you refine the chosen preset or build a look of your own. A double click on a filter adds it to the list of chosen ones; its sliders are below.&lt;/p&gt;&lt;p&gt;This order works well: exposure and colour first, then contrast and details, sharpening and frame last.&lt;/p&gt;&lt;p&gt;When you like the result, save it as a preset or as a picture.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget RealtimeAnimMode</source>
        <translation>&lt;p&gt;The small button beside a slider moves it slowly through all values. Press Escape as soon as you like the picture.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget 3D-Export</source>
        <translation>&lt;h3&gt;Animation and 3D model&lt;/h3&gt;&lt;p&gt;Under “Finalise”, &lt;b&gt;Web animations&lt;/b&gt; and &lt;b&gt;VRML export&lt;/b&gt; turn the picture and its depth map into a web page, a video or a relief.&lt;/p&gt;&lt;p&gt;If you shot the series from back to front, switch on “Invert depth map” first: under &lt;i&gt;View › Stacking&lt;/i&gt;, the button with the three layers shows the depth map, and this switch on the right. What is near has to be white in it.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>HDRPresetCombineWindow</name>
    <message>
        <source>Voreinstellungen kombinieren</source>
        <translation>Combine presets</translation>
    </message>
    <message>
        <source>Addieren</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Kombinieren</source>
        <translation>Combine</translation>
    </message>
    <message>
        <source>Kombinieren ausführen</source>
        <translation>Asks for a name, saves the combination as a preset of your own and applies it to the picture.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Kombinieren abbrechen</source>
        <translation>Closes the window; picture and presets stay as they are.</translation>
    </message>
    <message>
        <source>PostProcessing Preset A</source>
        <translation>The preset that acts on the picture first.</translation>
    </message>
    <message>
        <source>PostProcessing Preset B</source>
        <translation>The preset that acts on the result of the first.</translation>
    </message>
    <message>
        <source>HDRPresetCombineWindow Addition</source>
        <translation>&lt;h3&gt;Combine presets&lt;/h3&gt;&lt;p&gt;Choose two presets at the top. The filters of the left one act on the picture first, then those of the right one; the large picture shows what comes of it. The other way round it often looks different.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Combine&lt;/b&gt; saves the result as a preset of your own. The two that you chose stay as they are.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox A</source>
        <translation>The picture with the first preset alone.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox B</source>
        <translation>The picture with the second preset alone.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox Result</source>
        <translation>The picture with both presets, one after the other.</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Enter a name:</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
</context>
<context>
    <name>HDRPresetGroupBox</name>
    <message>
        <source>Voreinstellungen</source>
        <translation>Presets</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Favourit</source>
        <translation>Favourite</translation>
    </message>
    <message>
        <source>Duplizieren</source>
        <translation>Duplicate</translation>
    </message>
    <message>
        <source>Zurücksetzen</source>
        <translation>Reset</translation>
    </message>
    <message>
        <source>Einstellungen speichern</source>
        <translation>Save settings</translation>
    </message>
    <message>
        <source>Umbenennen</source>
        <translation>Rename</translation>
    </message>
    <message>
        <source>Löschen</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox</source>
        <translation>A click on the picture applies the preset. You can then refine it in expert mode.</translation>
    </message>
    <message>
        <source>Ja</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>Nein</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Die Favoriten konnten nicht gespeichert werden.</source>
        <translation>The favourites could not be saved.</translation>
    </message>
    <message>
        <source>Voreinstellung kopieren</source>
        <translation>Copy preset</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Enter a name:</translation>
    </message>
    <message>
        <source>Kopie</source>
        <translation>copy</translation>
    </message>
    <message>
        <source>Voreinstellung zurücksetzen</source>
        <translation>Reset preset</translation>
    </message>
    <message>
        <source>Soll die Voreinstellung &quot;%1&quot; wirklich zurückgesetzt werden?</source>
        <translation>Do you really want to reset the preset “%1”?</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>The preset could not be read.</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gespeichert werden.</source>
        <translation>The preset could not be saved.</translation>
    </message>
    <message>
        <source>Voreinstellung umbenennen</source>
        <translation>Rename preset</translation>
    </message>
    <message>
        <source>Vergeben sie einen neuen Namen:</source>
        <translation>Enter a new name:</translation>
    </message>
    <message>
        <source>Voreinstellung löschen</source>
        <translation>Delete preset</translation>
    </message>
    <message>
        <source>Soll die Voreinstellung &quot;%1&quot; wirklich gelöscht werden?</source>
        <translation>Do you really want to delete the preset “%1”?</translation>
    </message>
    <message>
        <source>Ausgewählt</source>
        <translation>Selected</translation>
    </message>
</context>
<context>
    <name>HDRPresetsDockWidget</name>
    <message>
        <source>HDRPresetsDockWidget lumetra</source>
        <translation>&lt;h3&gt;Presets&lt;/h3&gt;&lt;p&gt;Each preset shows the result in a look of its own. A click on the picture applies it.&lt;/p&gt;&lt;p&gt;Then refine the picture in expert mode, or save it right away.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPresetsDockWidget PresetImportExport</source>
        <translation>&lt;p&gt;Your own presets can be exported to files and imported from them.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Preset Import</source>
        <translation>Import</translation>
    </message>
    <message>
        <source>Tooltip Preset Import</source>
        <translation>Take presets from files</translation>
    </message>
    <message>
        <source>Tooltip Shop</source>
        <translation>More presets on the web</translation>
    </message>
    <message>
        <source>Preset Export</source>
        <translation>Export</translation>
    </message>
    <message>
        <source>Tooltip Preset Export</source>
        <translation>Write the selected preset to a file</translation>
    </message>
    <message>
        <source>Tooltip PP Preset Suchfilter</source>
        <translation>Search by name and keyword</translation>
    </message>
    <message>
        <source>Tooltip PP Preset SearchTag Combobox</source>
        <translation>Search by a keyword</translation>
    </message>
    <message>
        <source>Alle</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Benutzer</source>
        <translation>User</translation>
    </message>
    <message>
        <source>Natürlich</source>
        <translation>Natural</translation>
    </message>
    <message>
        <source>Farben</source>
        <translation>Colours</translation>
    </message>
    <message>
        <source>Monochrome</source>
        <translation>Monochrome</translation>
    </message>
    <message>
        <source>3D</source>
        <translation>3D</translation>
    </message>
    <message>
        <source>Favouriten</source>
        <translation>Favourites</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelöscht werden.</source>
        <translation>The preset could not be deleted.</translation>
    </message>
    <message>
        <source>Presets importieren</source>
        <translation>Import presets</translation>
    </message>
    <message>
        <source>Preset Import Messagetitle</source>
        <translation>Preset import</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Importierte Presets:</source>
        <translation>Imported presets:</translation>
    </message>
    <message>
        <source>Bereits vorhandene Presets:</source>
        <translation>Presets already present:</translation>
    </message>
    <message>
        <source>Inkompatible Presets:</source>
        <translation>Incompatible presets:</translation>
    </message>
    <message>
        <source>Fehlerhafte Presets:</source>
        <translation>Damaged presets:</translation>
    </message>
    <message>
        <source>Zu Addons gehörende Presets:</source>
        <translation>Presets of add-ons:</translation>
    </message>
    <message>
        <source>Nicht gespeicherte Presets:</source>
        <translation>Presets that could not be saved:</translation>
    </message>
    <message>
        <source>Preset exportieren</source>
        <translation>Export preset</translation>
    </message>
    <message>
        <source>MyPreset</source>
        <translation>My preset</translation>
    </message>
    <message>
        <source>SearchTag Benutzer</source>
        <translation>Custom search</translation>
    </message>
    <message>
        <source>SearchTag leer</source>
        <translation>Keywords</translation>
    </message>
    <message>
        <source>Die Voreinstellungen des Projekts konnten nicht gespeichert werden.</source>
        <translation>The presets of the project could not be saved.</translation>
    </message>
    <message>
        <source>Das Projekt verwendet einen unbekannten Effekt: %1</source>
        <translation>The project uses an unknown filter: %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung des Projekts fehlt: %1</source>
        <translation>The preset of the project is missing: %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>The preset could not be read.</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt: %1</source>
        <translation>A file of the project is missing or damaged: %1</translation>
    </message>
    <message>
        <source>Zwei Voreinstellungen zu einer neuen kombinieren</source>
        <translation>Combine two presets into a new one</translation>
    </message>
    <message>
        <source>ini (*.ini)</source>
        <translation>Presets (*.ini)</translation>
    </message>
</context>
<context>
    <name>InfoAssistant</name>
    <message>
        <source>Informations-Assistent</source>
        <translation>Active assistants</translation>
    </message>
    <message>
        <source>tooltip Informations-Assistent</source>
        <translation>Names the assistants that change the picture in addition to the chosen filters.</translation>
    </message>
    <message>
        <source>Farbfilter aktiv</source>
        <translation>Colour filter active</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorFilter Button</source>
        <translation>A colour filter is chosen. Switches to “Finalise”.</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorFilter Clear Button</source>
        <translation>Removes the colour filter.</translation>
    </message>
    <message>
        <source>Fotofilm aktiv</source>
        <translation>Film look active</translation>
    </message>
    <message>
        <source>tooltip InfoArea FilmType Button</source>
        <translation>The picture has the colours and grain of a film. Switches to “Finalise”.</translation>
    </message>
    <message>
        <source>tooltip InfoArea FilmType Clear Button</source>
        <translation>Takes the film’s colours and grain out of the picture.</translation>
    </message>
    <message>
        <source>Optimierungs-Assistent aktiv</source>
        <translation>Optimisation assistant active</translation>
    </message>
    <message>
        <source>tooltip InfoArea Optimizer Button</source>
        <translation>The picture is improved automatically. Switches to “Finalise”, where you adjust that.</translation>
    </message>
    <message>
        <source>tooltip InfoArea Optimizer Clear Button</source>
        <translation>Switches all automatic improvements off.</translation>
    </message>
    <message>
        <source>X Color aktiv</source>
        <translation>X Color active</translation>
    </message>
    <message>
        <source>tooltip InfoArea HSLBlend Button</source>
        <translation>Colours are blended. Switches to “Finalise”.</translation>
    </message>
    <message>
        <source>tooltip InfoArea HSLBlend Clear Button</source>
        <translation>Ends the blending of colours.</translation>
    </message>
    <message>
        <source>Farbtonung aktiv</source>
        <translation>Colour toning active</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorTone Button</source>
        <translation>The picture is toned. Switches to “Finalise”, where you adjust the toning.</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorTone Clear Button</source>
        <translation>Takes the toning out of the picture.</translation>
    </message>
    <message>
        <source>keine Sonderfunktionen aktiv</source>
        <translation>No assistant is active</translation>
    </message>
</context>
<context>
    <name>LightEffectGroup</name>
    <message>
        <source>Lichtwirkung</source>
        <translation>Light effect</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung im Tonemapping</source>
        <translation>Adapts the tone mapping to the light of the scene.</translation>
    </message>
    <message>
        <source>Tageslicht</source>
        <translation>Daylight</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Tageslicht</source>
        <translation>The tone mapping acts once.</translation>
    </message>
    <message>
        <source>Dämmerung</source>
        <translation>Dusk</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Dämmerung</source>
        <translation>The tone mapping acts twice, for darker scenes.</translation>
    </message>
    <message>
        <source>Nacht</source>
        <translation>Night</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Nacht</source>
        <translation>The tone mapping acts three times, for very dark scenes.</translation>
    </message>
    <message>
        <source>Detailschutz</source>
        <translation>Detail protection</translation>
    </message>
    <message>
        <source>tooltip TM Detailschutz Slider</source>
        <translation>Spares edges and fine details in the tone mapping.</translation>
    </message>
</context>
<context>
    <name>Magnifier</name>
    <message>
        <source>Lupe</source>
        <translation>Magnifier</translation>
    </message>
    <message>
        <source>tooltip Radar groupBox</source>
        <translation>Shows the place under the pointer pixel by pixel: on the left before processing, on the right after it. The key CODE_KEY holds the place and releases it again.</translation>
    </message>
</context>
<context>
    <name>ModeButtons</name>
    <message>
        <source>Finalisieren</source>
        <translation>Finalise</translation>
    </message>
    <message>
        <source>tooltip Finalisieren Button</source>
        <translation>Shows the assistants that finish the picture with a few clicks.</translation>
    </message>
    <message>
        <source>Experte</source>
        <translation>Expert</translation>
    </message>
    <message>
        <source>tooltip Expertenmodus Button</source>
        <translation>Shows the filters of the chosen preset and their sliders.</translation>
    </message>
</context>
<context>
    <name>OperatorLibrary</name>
    <message>
        <source>Post-Processing Filter</source>
        <translation>Post-processing filters</translation>
    </message>
    <message>
        <source>hinzufügen</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>m_pFilterAllAct</source>
        <translation>Show all</translation>
    </message>
    <message>
        <source>m_pFilterNoneAct</source>
        <translation>Show none</translation>
    </message>
    <message>
        <source>m_pFilterEnhanceAct</source>
        <translation>Edge filters</translation>
    </message>
    <message>
        <source>m_pFilterGeometryAct</source>
        <translation>Geometry filters</translation>
    </message>
    <message>
        <source>m_pFilterExposureAct</source>
        <translation>Exposure filters</translation>
    </message>
    <message>
        <source>m_pFilterColorizeAct</source>
        <translation>Colour filters</translation>
    </message>
    <message>
        <source>m_pFilterSmoothAct</source>
        <translation>Smoothing filters</translation>
    </message>
    <message>
        <source>m_pFilterArtisticAct</source>
        <translation>Artistic filters</translation>
    </message>
    <message>
        <source>tooltip Post-Processing Filter groupBox</source>
        <translation>All filters to choose from. A double click applies one to the picture.</translation>
    </message>
    <message>
        <source>Tooltip PP Effekt Suchfilter</source>
        <translation>Shows only filters whose name contains this text</translation>
    </message>
</context>
<context>
    <name>OptimizerGroup</name>
    <message>
        <source>Optimierungs-Assistent</source>
        <translation>Optimisation assistant</translation>
    </message>
    <message>
        <source>tooltip Optimierungs-Assistent</source>
        <translation>Measures the picture and improves it by itself. The program remembers your corrections on the sliders when you save a picture.</translation>
    </message>
    <message>
        <source>Tooltip OptimizerVarianten Browser Button</source>
        <translation>Shows the picture in all eight characters. A double click takes one.</translation>
    </message>
    <message>
        <source>Tooltip OptimizeType Combobox</source>
        <translation>The character that the optimisation gives the picture. It shows in tones, clarity and vividness; one of them must be on.</translation>
    </message>
    <message>
        <source>Optimierungstyp: natürlich</source>
        <translation>Character: natural</translation>
    </message>
    <message>
        <source>Optimierungstyp: brillant</source>
        <translation>Character: brilliant</translation>
    </message>
    <message>
        <source>Optimierungstyp: fein</source>
        <translation>Character: fine</translation>
    </message>
    <message>
        <source>Optimierungstyp: weich</source>
        <translation>Character: soft</translation>
    </message>
    <message>
        <source>Optimierungstyp: intensiv</source>
        <translation>Character: intense</translation>
    </message>
    <message>
        <source>Optimierungstyp: gedeckte Farben</source>
        <translation>Character: muted colours</translation>
    </message>
    <message>
        <source>Optimierungstyp: High Key</source>
        <translation>Character: high key</translation>
    </message>
    <message>
        <source>Optimierungstyp: Low Key</source>
        <translation>Character: low key</translation>
    </message>
    <message>
        <source>Tooltip Optimizer Reset</source>
        <translation>Forgets all your corrections, the learned ones too. The sliders return to what the program suggests.</translation>
    </message>
    <message>
        <source>Alle aktivieren</source>
        <translation>All on</translation>
    </message>
    <message>
        <source>tooltip Optimize Alle aktivieren</source>
        <translation>Switches all five improvements on, with the learned corrections.</translation>
    </message>
    <message>
        <source>Alle abschalten</source>
        <translation>All off</translation>
    </message>
    <message>
        <source>tooltip Optimize Alles abschalten</source>
        <translation>Switches all five improvements off.</translation>
    </message>
    <message>
        <source>tooltip Entrauschen Optimal</source>
        <translation>Measures the noise and smooths it. Judge the result with preview mode off.</translation>
    </message>
    <message>
        <source>schwächer</source>
        <translation>weaker</translation>
    </message>
    <message>
        <source>stärker</source>
        <translation>stronger</translation>
    </message>
    <message>
        <source>tooltip Entrauschen Slider</source>
        <translation>Stronger smooths more noise, but fine details too.</translation>
    </message>
    <message>
        <source>tooltip Gamma Optimal</source>
        <translation>Brightens dark pictures and darkens those that are too bright.</translation>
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
        <source>tooltip Gamma Slider</source>
        <translation>Makes the midtones darker or brighter.</translation>
    </message>
    <message>
        <source>tooltip Klarheit Optimal</source>
        <translation>Raises the local contrast of flat pictures.</translation>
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
        <source>tooltip Klarheit Slider</source>
        <translation>Stronger makes shapes and texture stand out more.</translation>
    </message>
    <message>
        <source>tooltip Farbdynamik Optimal</source>
        <translation>Strengthens pale colours and tames garish ones.</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>tooltip Farbdynamik Slider</source>
        <translation>Makes the colours paler or stronger.</translation>
    </message>
    <message>
        <source>tooltip Schärfen Optimal</source>
        <translation>Measures the sharpness and sharpens. Judge the result with preview mode off.</translation>
    </message>
    <message>
        <source>tooltip Schärfen Slider</source>
        <translation>Higher emphasises fine edges, but the noise too.</translation>
    </message>
    <message>
        <source>Alle Trends löschen?</source>
        <translation>Forget learned corrections</translation>
    </message>
    <message>
        <source>Sollen alle Trends gelöscht werden?</source>
        <translation>Should the program forget all corrections made on the sliders?</translation>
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
        <translation>Lighten</translation>
    </message>
    <message>
        <source>Blendmode Abdunkeln</source>
        <translation>Darken</translation>
    </message>
    <message>
        <source>Blendmode Durchschnitt</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>Blendmode Multiplizieren</source>
        <translation>Multiply</translation>
    </message>
    <message>
        <source>Blendmode Länge</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Blendmode Doppelte Stärke</source>
        <translation>Double strength</translation>
    </message>
    <message>
        <source>Blendmode Kubisch</source>
        <translation>Cubic</translation>
    </message>
    <message>
        <source>Blendmode Euklidisch</source>
        <translation>Euclidean</translation>
    </message>
    <message>
        <source>Blendmode Überblenden</source>
        <translation>Overlay</translation>
    </message>
    <message>
        <source>Blendmode Differenz</source>
        <translation>Difference</translation>
    </message>
    <message>
        <source>Blendmode Negation</source>
        <translation>Negation</translation>
    </message>
    <message>
        <source>Blendmode Ausschluss</source>
        <translation>Exclusion</translation>
    </message>
    <message>
        <source>Blendmode Invers Addieren</source>
        <translation>Add inversely</translation>
    </message>
    <message>
        <source>Blendmode Negativ Multiplizieren</source>
        <translation>Screen</translation>
    </message>
    <message>
        <source>Blendmode Weiches Licht</source>
        <translation>Soft light</translation>
    </message>
    <message>
        <source>Blendmode Hartes Licht</source>
        <translation>Hard light</translation>
    </message>
    <message>
        <source>Blendmode Lineares Licht</source>
        <translation>Linear light</translation>
    </message>
    <message>
        <source>Blendmode Strahlendes Licht</source>
        <translation>Vivid light</translation>
    </message>
    <message>
        <source>Blendmode Lichtpunkt</source>
        <translation>Pin light</translation>
    </message>
    <message>
        <source>Blendmode Farbig abwedeln</source>
        <translation>Colour dodge</translation>
    </message>
    <message>
        <source>Blendmode Farbig nachbelichten</source>
        <translation>Colour burn</translation>
    </message>
    <message>
        <source>Blendmode Linear abwedeln</source>
        <translation>Linear dodge</translation>
    </message>
    <message>
        <source>Blendmode Linear nachbelichten</source>
        <translation>Linear burn</translation>
    </message>
    <message>
        <source>Blendmode Reflektieren</source>
        <translation>Reflect</translation>
    </message>
    <message>
        <source>Blendmode Leuchten</source>
        <translation>Glow</translation>
    </message>
    <message>
        <source>Blendmode Farbe expandieren</source>
        <translation>Expand colour</translation>
    </message>
    <message>
        <source>Blendmode Farbe komprimieren</source>
        <translation>Compress colour</translation>
    </message>
    <message>
        <source>Blendmode Harte Mischung</source>
        <translation>Hard mix</translation>
    </message>
    <message>
        <source>Blendmode Quadratische Division</source>
        <translation>Square division</translation>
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
        <translation>Mainly in shadows</translation>
    </message>
    <message>
        <source>Blendmode Mitteltöne dominieren</source>
        <translation>Mainly in midtones</translation>
    </message>
    <message>
        <source>Blendmode Lichter dominieren</source>
        <translation>Mainly in highlights</translation>
    </message>
    <message>
        <source>Blendmode Graustufen dominieren</source>
        <translation>Mainly in greys</translation>
    </message>
    <message>
        <source>Blendmode Farben dominieren</source>
        <translation>Mainly in colours</translation>
    </message>
    <message>
        <source>Blendmode Rotkanal</source>
        <translation>Red channel only</translation>
    </message>
    <message>
        <source>Blendmode Grünkanal</source>
        <translation>Green channel only</translation>
    </message>
    <message>
        <source>Blendmode Blaukanal</source>
        <translation>Blue channel only</translation>
    </message>
    <message>
        <source>Blendmode kein Rotkanal</source>
        <translation>All but red channel</translation>
    </message>
    <message>
        <source>Blendmode kein Grünkanal</source>
        <translation>All but green channel</translation>
    </message>
    <message>
        <source>Blendmode kein Blaukanal</source>
        <translation>All but blue channel</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacity</translation>
    </message>
    <message>
        <source>keine Parameter verfügbar</source>
        <translation>This filter has no sliders.</translation>
    </message>
    <message>
        <source>Tooltip LayerEffekt SpinBox</source>
        <translation>How clearly the filter shows in the picture. Less opacity softens it.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Realtime Preview</source>
        <translation>Moves the slider through all values. Escape stops it when you like the picture.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Texture Select</source>
        <translation>Shows all shapes or textures of this filter side by side. A click chooses the one with which it acts on the picture.</translation>
    </message>
</context>
<context>
    <name>RetouchGroup</name>
    <message>
        <source>Kratzer/Sensorverunreinigungen</source>
        <translation>Dust and scratches</translation>
    </message>
    <message>
        <source>tooltip Kratzer &amp; Sensorfehler</source>
        <translation>Covers scratches and dust spots with clean parts of the picture.</translation>
    </message>
    <message>
        <source>Korrekturfenster Öffnen</source>
        <translation>Open correction window</translation>
    </message>
    <message>
        <source>tooltip Korrekturfenster Öffnen</source>
        <translation>Opens the window in which you mark the spots.</translation>
    </message>
    <message>
        <source>tooltip Stencil an/aus</source>
        <translation>Shows the picture with or without the corrections. It is saved that way too.</translation>
    </message>
</context>
<context>
    <name>StructureGroup</name>
    <message>
        <source>organisch</source>
        <translation>Organic</translation>
    </message>
    <message>
        <source>Himmel</source>
        <translation>Sky</translation>
    </message>
    <message>
        <source>blauer Himmel</source>
        <translation>Blue sky</translation>
    </message>
    <message>
        <source>Himmel/Wolken</source>
        <translation>Sky/clouds</translation>
    </message>
    <message>
        <source>andere</source>
        <translation>Other</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ keiner</source>
        <translation>No particular scene</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Landschaft</source>
        <translation>Landscape with a meadow</translation>
    </message>
    <message>
        <source>Wolken/Nebel</source>
        <translation>Clouds/fog</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Altstadt</source>
        <translation>Old town</translation>
    </message>
    <message>
        <source>Holz/Steine</source>
        <translation>Wood/stones</translation>
    </message>
    <message>
        <source>Beton/Wolken</source>
        <translation>Concrete/clouds</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Strand</source>
        <translation>Beach</translation>
    </message>
    <message>
        <source>Sand</source>
        <translation>Sand</translation>
    </message>
    <message>
        <source>Wasser/Himmel</source>
        <translation>Water/sky</translation>
    </message>
    <message>
        <source>Wolken/Gischt</source>
        <translation>Clouds/spray</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Blumen</source>
        <translation>Flowers</translation>
    </message>
    <message>
        <source>Blüten</source>
        <translation>Blossoms</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Wald</source>
        <translation>Forest</translation>
    </message>
    <message>
        <source>grünes Laub</source>
        <translation>Green foliage</translation>
    </message>
    <message>
        <source>Herbstlaub</source>
        <translation>Autumn foliage</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Wüste</source>
        <translation>Desert</translation>
    </message>
    <message>
        <source>Sand/Steine</source>
        <translation>Sand/stones</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Schneeberge</source>
        <translation>Snowy mountains</translation>
    </message>
    <message>
        <source>Schnee/Wolken</source>
        <translation>Snow/clouds</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Schärfe</source>
        <translation>By sharpness</translation>
    </message>
    <message>
        <source>hohe Schärfe</source>
        <translation>High sharpness</translation>
    </message>
    <message>
        <source>mittlere Schärfe</source>
        <translation>Medium sharpness</translation>
    </message>
    <message>
        <source>geringe Schärfe</source>
        <translation>Low sharpness</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Helligkeit</source>
        <translation>By brightness</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Highlights</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Midtones</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Shadows</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Farbe</source>
        <translation>By the strength of colours</translation>
    </message>
    <message>
        <source>kräftige Farbe</source>
        <translation>Strong colour</translation>
    </message>
    <message>
        <source>normale Farbe</source>
        <translation>Normal colour</translation>
    </message>
    <message>
        <source>gringe Farbe</source>
        <translation>Faint colour</translation>
    </message>
    <message>
        <source>Struktur-Assistent</source>
        <translation>Structure assistant</translation>
    </message>
    <message>
        <source>tooltip Struktur-Assistent</source>
        <translation>Notes in the project which structures the scene has and how much they matter.</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Zero</source>
        <translation>Sets all strengths to 0%.</translation>
    </message>
    <message>
        <source>tooltip Struktur anzeigen</source>
        <translation>Shows the picture’s structures without the automatic improvements.</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Full</source>
        <translation>Sets all strengths to 100%.</translation>
    </message>
    <message>
        <source>tooltip Struktur Slider</source>
        <translation>The strength of this kind of structure.</translation>
    </message>
    <message>
        <source>Glättung</source>
        <translation>Smoothing</translation>
    </message>
    <message>
        <source>tooltip Struktur Glättung Slider</source>
        <translation>How softly the kinds of structures pass into each other.</translation>
    </message>
    <message>
        <source>leer</source>
        <translation>Empty</translation>
    </message>
</context>
<context>
    <name>ToningGroup</name>
    <message>
        <source>tooltip Farbtonungen Groupbox</source>
        <translation>Tints the finished picture like a toned print.</translation>
    </message>
    <message>
        <source>Tooltip ColorTones Reset</source>
        <translation>Takes the toning out of the picture.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 1</source>
        <translation>Tones the whole picture evenly, in sepia at first.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 2</source>
        <translation>Tones the shadows, blue at first.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 3</source>
        <translation>Tones the highlights, green at first.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 4</source>
        <translation>Tones the midtones, turquoise at first.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 5</source>
        <translation>Tones highlights and midtones, green at first, and the shadows in the opposite colour.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 6</source>
        <translation>Tones only the brightest highlights, violet at first, and the deepest shadows in the opposite colour.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 7</source>
        <translation>Passes softly from toned highlights, yellow at first, to shadows in the opposite colour.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 8</source>
        <translation>Tones the midtones, red at first, and highlights and shadows in the opposite colour.</translation>
    </message>
    <message>
        <source>tooltip ColorTones Angle Slider</source>
        <translation>The colour of the toning.</translation>
    </message>
    <message>
        <source>Sättigung</source>
        <translation>Saturation</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>tooltip ColorTones Saturation Slider</source>
        <translation>Takes the toning from grey to its full colour.</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacity</translation>
    </message>
    <message>
        <source>tooltip ColorTones Deckkraft Slider</source>
        <translation>How strongly the toning covers the picture’s own colours.</translation>
    </message>
</context>
<context>
    <name>VrmlGroup</name>
    <message>
        <source>VRML Export</source>
        <translation>VRML export</translation>
    </message>
    <message>
        <source>tooltip VRML Export</source>
        <translation>Turns the picture and its depth map into a coloured relief for 3D programs and 3D printing.</translation>
    </message>
    <message>
        <source>Tooltip VRML 3D Type</source>
        <translation>The surface has no thickness and is for viewing. The sculpture is a shell with walls, the solid sculpture a block with a flat floor; both can be printed.</translation>
    </message>
    <message>
        <source>Vrml-Typ Oberfläche</source>
        <translation>Surface</translation>
    </message>
    <message>
        <source>Vrml-Typ Skulptur</source>
        <translation>Sculpture</translation>
    </message>
    <message>
        <source>Vrml-Typ solide Skulptur</source>
        <translation>Solid sculpture</translation>
    </message>
    <message>
        <source>Tooltip Vrml Reset</source>
        <translation>Resets the type, dimensions and quality of the model.</translation>
    </message>
    <message>
        <source>Breite:</source>
        <translation>Width:</translation>
    </message>
    <message>
        <source>Tooltip VRML Breite</source>
        <translation>The width of the model. Its other side follows the picture.</translation>
    </message>
    <message>
        <source> cm</source>
        <translation> cm</translation>
    </message>
    <message>
        <source>Höhe:</source>
        <translation>Height:</translation>
    </message>
    <message>
        <source>Tooltip VRML Höhe</source>
        <translation>How far the nearest place of the picture stands out from the farthest.</translation>
    </message>
    <message>
        <source>Wände:</source>
        <translation>Walls:</translation>
    </message>
    <message>
        <source>Tooltip VRML Thickness</source>
        <translation>The thickness of the sculpture’s walls, or of the solid sculpture’s floor.</translation>
    </message>
    <message>
        <source>VRML Kantenschutz</source>
        <translation>Edge protection</translation>
    </message>
    <message>
        <source>Tooltip Vrml Kantenschutz aktivieren</source>
        <translation>Lowers the relief towards its border, so that it rests on all sides.</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Quality</translation>
    </message>
    <message>
        <source>tooltip Vrml-Qualität</source>
        <translation>Higher quality shapes finer detail and gives a larger file.</translation>
    </message>
    <message>
        <source>VRML-Datei (.wrl) speichern</source>
        <translation>Save VRML file (.wrl)</translation>
    </message>
    <message>
        <source>tooltip VRML speichern</source>
        <translation>Creates a folder with the model “vrml.wrl” and the picture as its texture.</translation>
    </message>
</context>
<context>
    <name>WebAnimationGroup</name>
    <message>
        <source>Web-Animationen</source>
        <translation>Web animations</translation>
    </message>
    <message>
        <source>tooltip Web-Animationen</source>
        <translation>Turns the picture and its depth map into a short 3D animation, as a web page or a video.</translation>
    </message>
    <message>
        <source>Titel:</source>
        <translation>Title:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Title</source>
        <translation>Appears below the animation on the web page, and in the video’s details.</translation>
    </message>
    <message>
        <source>Autor:</source>
        <translation>Author:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Autor</source>
        <translation>Your name, for the web page and the video’s details.</translation>
    </message>
    <message>
        <source>Animation konfigurieren</source>
        <translation>Configure animation</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Details</source>
        <translation>Shows the length, size and movements of the animation.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Details Reset</source>
        <translation>Resets length, size and movements: the lit relief swings left and right.</translation>
    </message>
    <message>
        <source>Jpg-Qualität</source>
        <translation>JPEG quality</translation>
    </message>
    <message>
        <source>tooltip Jpg-Qualität</source>
        <translation>Higher quality keeps fine detail and gives larger files. It also applies to the video.</translation>
    </message>
    <message>
        <source>Web-Animation speichern</source>
        <translation>Save web animation</translation>
    </message>
    <message>
        <source>tooltip Web-Animation speichern</source>
        <translation>Creates a folder with the frames and the page “Web.html”, which plays them in any browser.</translation>
    </message>
    <message>
        <source>Video speichern</source>
        <translation>Save video</translation>
    </message>
    <message>
        <source>tooltip Video speichern</source>
        <translation>Saves the animation as a video of at most 200 frames.</translation>
    </message>
    <message>
        <source>Bilder:</source>
        <translation>Frames:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Images</source>
        <translation>The frames of one loop; 25 make a second. More frames slow the movement down.</translation>
    </message>
    <message>
        <source>Breite:</source>
        <translation>Width:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Breite</source>
        <translation>The width of the animation. Its height follows the picture.</translation>
    </message>
    <message>
        <source> px</source>
        <translation> px</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus aus</source>
        <translation>The camera keeps still.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus LR</source>
        <translation>The camera moves left and right: near and far things shift against each other.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus UD</source>
        <translation>The camera moves up and down: near and far things shift against each other.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus Tiefe</source>
        <translation>The camera moves in and out: near and far things grow and shrink against each other.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light aus</source>
        <translation>The picture keeps its own light.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light LR</source>
        <translation>A light travels left and right across the subject.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light UD</source>
        <translation>A light travels up and down across the subject.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light Tiefe</source>
        <translation>A light dives into the subject and comes out again.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light Schatten</source>
        <translation>The light casts shadows. This takes longer to calculate.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D aus</source>
        <translation>The picture stays flat and doesn’t turn.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Xachse</source>
        <translation>The relief tilts up and down.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Yachse</source>
        <translation>The relief swings left and right.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Zachse</source>
        <translation>The relief turns to and fro like a steering wheel.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Perspektive</source>
        <translation>The perspective changes between telephoto and wide angle.</translation>
    </message>
    <message>
        <source>Tooltip Webanim 3D Type</source>
        <translation>What turns: a thin surface, a block, or the relief with its mirror image as its back. Lit, it gets highlights.</translation>
    </message>
    <message>
        <source>Oberfläche</source>
        <translation>Surface</translation>
    </message>
    <message>
        <source>aus einem Block geschnitten</source>
        <translation>Block</translation>
    </message>
    <message>
        <source>Dupliziert</source>
        <translation>With a back</translation>
    </message>
    <message>
        <source>beleuchtete Oberfläche</source>
        <translation>Surface, lit</translation>
    </message>
    <message>
        <source>beleuchtet aus einem Block geschnitten</source>
        <translation>Block, lit</translation>
    </message>
    <message>
        <source>beleuchtet Dupliziert</source>
        <translation>With a back, lit</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-cyan</source>
        <translation>3D for red-cyan glasses, in colour.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-blau</source>
        <translation>3D for red-blue glasses, without the picture’s colours.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-grün</source>
        <translation>3D for red-green glasses, without the picture’s colours.</translation>
    </message>
</context>
</TS>
