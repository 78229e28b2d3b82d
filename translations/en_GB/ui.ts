<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>FileDialog</name>
    <message>
        <source>Unter diesem Namen kann hier nicht gespeichert werden:</source>
        <translation>A file of this name can’t be saved here:</translation>
    </message>
    <message>
        <source>Die Datei %1 gibt es schon. Soll sie ersetzt werden?</source>
        <translation>The file %1 already exists. Replace it?</translation>
    </message>
    <message>
        <source>Dieser Ordner gehört zu einem Projekt und wird ersetzt, sobald es wieder gespeichert wird.</source>
        <translation>This folder belongs to a project and is replaced as soon as that project is saved again.</translation>
    </message>
</context>
<context>
    <name>HDRAboutWindow</name>
    <message>
        <source>Über Lumetra</source>
        <translation>About Lumetra</translation>
    </message>
    <message>
        <source>LUMETRA About copyright text &amp; links</source>
        <translation>focus stacking&lt;/H4&gt;&lt;p&gt;Turns an image series into one picture that is sharp throughout.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>About Groupbox Version</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>About Groupbox Credits</source>
        <translation>Thanks to</translation>
    </message>
    <message>
        <source>About credits Liste</source>
        <translation>&lt;p&gt;Lumetra is built on the work of others:&lt;/p&gt;&lt;ul&gt;&lt;li&gt;&lt;b&gt;Qt&lt;/b&gt; draws the windows.&lt;/li&gt;&lt;li&gt;&lt;b&gt;libjpeg-turbo&lt;/b&gt;, &lt;b&gt;libtiff&lt;/b&gt; and &lt;b&gt;FreeImage&lt;/b&gt; read and write picture files.&lt;/li&gt;&lt;li&gt;&lt;b&gt;libdeflate&lt;/b&gt; makes projects small.&lt;/li&gt;&lt;li&gt;&lt;b&gt;Breeze&lt;/b&gt; by KDE provides most of the icons.&lt;/li&gt;&lt;/ul&gt;</translation>
    </message>
    <message>
        <source>About Groupbox License</source>
        <translation>Licences</translation>
    </message>
    <message>
        <source>About License Liste</source>
        <translation>&lt;p&gt;Qt 6: &lt;a href=&quot;https://www.gnu.org/licenses/lgpl-3.0.html&quot;&gt;LGPL 3&lt;/a&gt;&lt;br&gt;Breeze icons: &lt;a href=&quot;https://www.gnu.org/licenses/lgpl-3.0.html&quot;&gt;LGPL 3&lt;/a&gt;&lt;br&gt;FreeImage: &lt;a href=&quot;https://freeimage.sourceforge.io/freeimage-license.txt&quot;&gt;FreeImage Public License&lt;/a&gt;&lt;br&gt;libjpeg-turbo: &lt;a href=&quot;https://spdx.org/licenses/IJG.html&quot;&gt;IJG&lt;/a&gt; and &lt;a href=&quot;https://spdx.org/licenses/BSD-3-Clause.html&quot;&gt;BSD&lt;/a&gt;; based in part on the work of the Independent JPEG Group&lt;br&gt;libtiff: &lt;a href=&quot;https://spdx.org/licenses/libtiff.html&quot;&gt;libtiff licence&lt;/a&gt;&lt;br&gt;libdeflate: &lt;a href=&quot;https://spdx.org/licenses/MIT.html&quot;&gt;MIT&lt;/a&gt;&lt;br&gt;libseccomp: &lt;a href=&quot;https://www.gnu.org/licenses/old-licenses/lgpl-2.1.html&quot;&gt;LGPL 2.1&lt;/a&gt;&lt;/p&gt;</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>About verlassen</source>
        <translation>Close the window</translation>
    </message>
</context>
<context>
    <name>HDRAlgorithmBrowser</name>
    <message>
        <source>Varianten-Browser</source>
        <translation>Variant browser</translation>
    </message>
    <message>
        <source>Browser schließen</source>
        <translation>Close browser</translation>
    </message>
    <message>
        <source>tooltip VariantenBrowser schließen</source>
        <translation>Closes the browser; the picture stays as it was. A double click on a variant applies it.</translation>
    </message>
</context>
<context>
    <name>HDRInfoDialog</name>
    <message>
        <source>Informationen</source>
        <translation>Information</translation>
    </message>
</context>
<context>
    <name>HDRMessageBox</name>
    <message>
        <source>Ja</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>Nein</source>
        <translation>No</translation>
    </message>
</context>
<context>
    <name>HDROptionsWindow</name>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Quality</translation>
    </message>
    <message>
        <source>Warnung CalcOptions</source>
        <translation>These values affect every calculation. Higher quality can take many times as long.</translation>
    </message>
    <message>
        <source>Berechnungsqualität</source>
        <translation>Calculation quality</translation>
    </message>
    <message>
        <source>minimal</source>
        <translation>minimum</translation>
    </message>
    <message>
        <source>maximal</source>
        <translation>maximum</translation>
    </message>
    <message>
        <source>m_pQualitySlider</source>
        <translation>How far filters look around each pixel. More gives softer transitions and takes time; less is enough for a first impression.</translation>
    </message>
    <message>
        <source>Superquadrik</source>
        <translation>Shape of the area</translation>
    </message>
    <message>
        <source>klein</source>
        <translation>small</translation>
    </message>
    <message>
        <source>groß</source>
        <translation>large</translation>
    </message>
    <message>
        <source>m_pSuperquadricSlider</source>
        <translation>The shape of the area that filters look at around each pixel: from a narrow star to a full rectangle. Larger smooths more evenly, smaller brings out fine texture.</translation>
    </message>
    <message>
        <source>m_pQualityLabel</source>
        <translation>The area that filters look at around each pixel</translation>
    </message>
    <message>
        <source>Abtastrate</source>
        <translation>Sampling rate</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>low</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>ultra</source>
        <translation>ultra</translation>
    </message>
    <message>
        <source>Tooltip Abtastrate low</source>
        <translation>How many pixels of this area are counted. Higher rates avoid patterns in smooth areas and take correspondingly longer.</translation>
    </message>
    <message>
        <source>Stacking Optionen</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Glättungsmodus</source>
        <translation>Smoothing</translation>
    </message>
    <message>
        <source>m_pBlurModeComboBox</source>
        <translation>How gently the photos of an image series blend into each other. Higher levels avoid visible borders and take a little longer.</translation>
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
        <source>Luminanzkonvertierung</source>
        <translation>Brightness of colours</translation>
    </message>
    <message>
        <source>Luminanzgewichte automatisch bestimmen</source>
        <translation>Find the weights automatically</translation>
    </message>
    <message>
        <source>Tooltip Luminanzgewichte automatisch bestimmen</source>
        <translation>Measures in each picture how much red, green and blue add to the brightness. Switch off to choose the shares yourself.</translation>
    </message>
    <message>
        <source>Voreinstellungen</source>
        <translation>Presets</translation>
    </message>
    <message>
        <source>m_pLuminancePresetsComboBox</source>
        <translation>Usual shares of the colours in the brightness: equal, or as in older and in high-definition television. Available when “Brightness of colours” under “Finalise” is “as in the settings”.</translation>
    </message>
    <message>
        <source>Benutzer</source>
        <translation>Custom</translation>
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
        <source>Rot</source>
        <translation>Red</translation>
    </message>
    <message>
        <source>m_pLuminanceRSlider</source>
        <translation>The share of red in the brightness. More brightens red areas in masks and greyscale. Available when “Brightness of colours” under “Finalise” is “as in the settings”.</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Green</translation>
    </message>
    <message>
        <source>m_pLuminanceGSlider</source>
        <translation>The share of green in the brightness. More brightens green areas in masks and greyscale. Available when “Brightness of colours” under “Finalise” is “as in the settings”.</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Blue</translation>
    </message>
    <message>
        <source>m_pLuminanceBSlider</source>
        <translation>The share of blue in the brightness. More brightens blue areas in masks and greyscale. Available when “Brightness of colours” under “Finalise” is “as in the settings”.</translation>
    </message>
    <message>
        <source>m_pLuminanceColorLabel</source>
        <translation>All colours ...</translation>
    </message>
    <message>
        <source>m_pLuminanceGrayLabel</source>
        <translation>... and their brightness with these shares</translation>
    </message>
    <message>
        <source>Externe Programme</source>
        <translation>External programs</translation>
    </message>
    <message>
        <source>Exportformat:</source>
        <translation>File format:</translation>
    </message>
    <message>
        <source>tooltip Exportformat</source>
        <translation>The format in which another program gets the picture. 16-bit keeps all tones, 8-bit is understood by every program.</translation>
    </message>
    <message>
        <source>TIF 8-Bit (*.tif)</source>
        <translation>TIFF 8-bit (*.tif)</translation>
    </message>
    <message>
        <source>Jpeg 8-Bit (*.jpg)</source>
        <translation>JPEG 8-bit (*.jpg)</translation>
    </message>
    <message>
        <source>TIFF 16-Bit (*.tiff)</source>
        <translation>TIFF 16-bit (*.tiff)</translation>
    </message>
    <message>
        <source>Exportdateien im Originalpfad speichern</source>
        <translation>Save beside the photos</translation>
    </message>
    <message>
        <source>Tooltip im Originalpfad speichern</source>
        <translation>The picture goes into the folder of the photos. Otherwise it goes into the folder for result pictures or, if none is chosen, among your pictures.</translation>
    </message>
    <message>
        <source>Datei-Prefix:</source>
        <translation>Prefix:</translation>
    </message>
    <message>
        <source>Prefix eingeben</source>
        <translation>Comes before the name of the photo</translation>
    </message>
    <message>
        <source>Datei-Suffix:</source>
        <translation>Suffix:</translation>
    </message>
    <message>
        <source>Suffix eingeben</source>
        <translation>Comes after the name of the photo</translation>
    </message>
    <message>
        <source>Dateiname</source>
        <translation>File name</translation>
    </message>
    <message>
        <source>EXTERNAL_EDITOR</source>
        <translation>A program for further work on finished pictures. “File › Send to” opens the picture in it.</translation>
    </message>
    <message>
        <source>Programm auswählen</source>
        <translation>Choose a program</translation>
    </message>
    <message>
        <source>Jpeg</source>
        <translation>JPEG</translation>
    </message>
    <message>
        <source>kleine Datei</source>
        <translation>small file</translation>
    </message>
    <message>
        <source>Tooltip jpg qualität</source>
        <translation>Higher quality keeps fine detail, but the file gets larger. From 90% up, losses can hardly be seen.</translation>
    </message>
    <message>
        <source>Optimiertes Jpeg</source>
        <translation>Smaller file</translation>
    </message>
    <message>
        <source>Tooltip Jpeg optimize</source>
        <translation>Makes the file a little smaller without loss. Saving takes longer.</translation>
    </message>
    <message>
        <source>Progressive Jpeg speichern</source>
        <translation>Gradual display</translation>
    </message>
    <message>
        <source>Tooltip Jpeg progressive</source>
        <translation>On the web the picture appears coarse at first and then gets sharper</translation>
    </message>
    <message>
        <source>Kompression</source>
        <translation>Compression</translation>
    </message>
    <message>
        <source>Tiff</source>
        <translation>TIFF</translation>
    </message>
    <message>
        <source>Tooltip Fileformat Tif Compression Type</source>
        <translation>All methods keep every pixel. Deflate gives the smallest files, LZW is understood by nearly every program.</translation>
    </message>
    <message>
        <source>nicht komprimiert</source>
        <translation>uncompressed</translation>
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
        <source>Png</source>
        <translation>PNG</translation>
    </message>
    <message>
        <source>Tooltip Fileformat Png Compression Type</source>
        <translation>All levels keep every pixel. Higher ones make smaller files and take more time.</translation>
    </message>
    <message>
        <source>png compress schnell</source>
        <translation>fast</translation>
    </message>
    <message>
        <source>png compress normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>png compress maximal</source>
        <translation>maximum</translation>
    </message>
    <message>
        <source>Interlaced</source>
        <translation>Gradual display</translation>
    </message>
    <message>
        <source>Tooltip png interlace</source>
        <translation>On the web the picture appears coarse at first and then gets sharper. The file gets a little larger.</translation>
    </message>
    <message>
        <source>Einstellungen</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Programm</source>
        <translation>Program</translation>
    </message>
    <message>
        <source>Export</source>
        <translation>Export</translation>
    </message>
    <message>
        <source>Berechnung</source>
        <translation>Calculation</translation>
    </message>
    <message>
        <source>Speicherformate</source>
        <translation>File formats</translation>
    </message>
    <message>
        <source>Einstellungen auf Standardwerte zurücksetzen</source>
        <translation>Resets this page to its default values. Other pages stay as they are.</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Einstellungen Bestätigen</source>
        <translation>Applies all settings and closes the window</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Einstellungen Abbrechen</source>
        <translation>Closes the window and discards all changes since they were last applied</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Apply</translation>
    </message>
    <message>
        <source>Einstellungen Übernehmen</source>
        <translation>Applies all settings; the window stays open</translation>
    </message>
    <message>
        <source>HDROptionsWindow Berechnung lumetra</source>
        <translation>&lt;h3&gt;Calculation&lt;/h3&gt;&lt;p&gt;These values apply to stacking and to all filters. The default values suit most photos.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Quality:&lt;/b&gt; If smooth areas show patterns, raise the sampling rate first and only then the calculation quality.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Brightness of colours:&lt;/b&gt; Filters and masks work with the brightness of a pixel. The program measures how much each colour adds to it, or you set it with the three sliders.&lt;/p&gt;&lt;p&gt;After a change the open picture is calculated again.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Fileformat</source>
        <translation>&lt;h3&gt;File formats&lt;/h3&gt;&lt;p&gt;This is how result pictures are written.&lt;/p&gt;&lt;p&gt;&lt;b&gt;JPEG&lt;/b&gt; makes small files for showing. &lt;b&gt;TIFF&lt;/b&gt; and &lt;b&gt;PNG&lt;/b&gt; keep every pixel and suit further editing and archiving.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Programm lumetra</source>
        <translation>&lt;h3&gt;Program and export&lt;/h3&gt;&lt;p&gt;Here you set where the program looks for photos, projects and results, and in which language it speaks to you. An empty folder means: carry on where you last were.&lt;/p&gt;&lt;p&gt;Under &lt;b&gt;Export&lt;/b&gt; you choose programs for further work on finished pictures, and the format in which they get them.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Compression</source>
        <translation>&lt;p&gt;Compression packs the photos of undo points without loss; those of the project itself are never packed. An unchanged photo is stored only once for all points.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Undo</source>
        <translation>&lt;h3&gt;Undo points&lt;/h3&gt;&lt;p&gt;“Set undo point” (Ctrl+U) keeps a state of your work; none are set by themselves. When there are too many or the drive gets full, the oldest ones are dropped.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Previewsize</source>
        <translation>&lt;h3&gt;Preview&lt;/h3&gt;&lt;p&gt;While you work, the program calculates with a smaller preview. A larger one shows fine texture better, a smaller one reacts faster. Pictures are always saved at full size.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Bildbearbeiter</source>
        <translation>Image editor</translation>
    </message>
    <message>
        <source>Bildbearbeiter CS6</source>
        <translation>Image editor 2</translation>
    </message>
    <message>
        <source>Bildbearbeiter LR4</source>
        <translation>Image editor 3</translation>
    </message>
    <message>
        <source>Bildbearbeiter ELE11</source>
        <translation>Image editor 4</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projects</translation>
    </message>
    <message>
        <source>PATH_PROJECTS</source>
        <translation>Opening and saving projects begins in this folder. Empty: the folder used last, and for saving that of the photos.</translation>
    </message>
    <message>
        <source>Belichtungsreihen</source>
        <translation>Image series</translation>
    </message>
    <message>
        <source>PATH_SERIES</source>
        <translation>Loading photos begins in this folder. Empty: the folder used last.</translation>
    </message>
    <message>
        <source>Ergebnisbilder</source>
        <translation>Result pictures</translation>
    </message>
    <message>
        <source>PATH_RESULTS</source>
        <translation>Finished pictures are saved here. Empty: the folder of the photos.</translation>
    </message>
    <message>
        <source>PATH_PRESETS</source>
        <translation>Your own presets are imported from here and exported to here. Empty: the folder used last.</translation>
    </message>
    <message>
        <source>Standardpfade</source>
        <translation>Default folders</translation>
    </message>
    <message>
        <source>Pfad auswählen</source>
        <translation>Choose a folder</translation>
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
        <source>Sprache</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>Anzeigesprache</source>
        <translation>Display language</translation>
    </message>
    <message>
        <source>Erfordert einen Neustart des Programms.</source>
        <translation>Takes effect at the next start of the program.</translation>
    </message>
    <message>
        <source>Stufe</source>
        <translation>Level</translation>
    </message>
    <message>
        <source>aus</source>
        <translation>off</translation>
    </message>
    <message>
        <source>Tooltip Projektkompression</source>
        <translation>How much the photos in undo points are packed. Higher levels save space and take more time; the pictures stay unchanged.</translation>
    </message>
    <message>
        <source>Undo</source>
        <translation>Undo points</translation>
    </message>
    <message>
        <source>Undo-Speicherung</source>
        <translation>Storage</translation>
    </message>
    <message>
        <source>Undo Stufen in Projekten speichern</source>
        <translation>Save undo points in projects</translation>
    </message>
    <message>
        <source>Tooltip Undo in Projekten speichern</source>
        <translation>Earlier states of your work are still there when the project is opened again. Switch off if projects get too large.</translation>
    </message>
    <message>
        <source>maximale Undo-Stufen</source>
        <translation>Keep at most</translation>
    </message>
    <message>
        <source>tooltip m_pUndoMaxAmount</source>
        <translation>This many undo points are kept. After that the oldest ones are dropped.</translation>
    </message>
    <message>
        <source>beliebig</source>
        <translation>unlimited</translation>
    </message>
    <message>
        <source>minimal freier Speicherplatz</source>
        <translation>Free disk space</translation>
    </message>
    <message>
        <source>Tooltip UndoSafetySpeicherplatz</source>
        <translation>This much space is to stay free on the drive. When there is less, the program asks whether to delete the oldest undo points.</translation>
    </message>
    <message>
        <source> GB</source>
        <translation> GB</translation>
    </message>
    <message>
        <source>Groupbox Previewgröße</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>Previewgröße</source>
        <translation>Preview size</translation>
    </message>
    <message>
        <source>1:1 Pixel</source>
        <translation>Same as view</translation>
    </message>
    <message>
        <source>Tooltip 1:1 Pixel</source>
        <translation>The preview gets as many pixels as the view has on the screen.</translation>
    </message>
    <message>
        <source>schnell</source>
        <translation>Fast</translation>
    </message>
    <message>
        <source>Tooltip Schnell</source>
        <translation>A small preview that even slow computers show at once</translation>
    </message>
    <message>
        <source>Tooltip HDR Preview Size</source>
        <translation>The size at which changes are calculated. Larger shows finer detail, smaller reacts faster.</translation>
    </message>
    <message>
        <source>Megapixel</source>
        <translation>megapixels</translation>
    </message>
</context>
<context>
    <name>HDRProgressThread</name>
    <message>
        <source>Fortschritt</source>
        <translation>In progress:</translation>
    </message>
</context>
<context>
    <name>HDRProgressWindow</name>
    <message>
        <source>Fortfahren</source>
        <translation>Continue</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Es ist ein Fehler aufgetreten, Protokoll oder fortfahren</source>
        <translation>An error has occurred: read the log or continue</translation>
    </message>
    <message>
        <source>Es ist ein Fehler aufgetreten</source>
        <translation>An error has occurred</translation>
    </message>
    <message>
        <source>Wird abgebrochen</source>
        <translation>Stopping ...</translation>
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
        <translation>Close</translation>
    </message>
    <message>
        <source>Statistic Window Title</source>
        <translation>Statistics</translation>
    </message>
    <message>
        <source>tooltip StatistikWindow verlassen</source>
        <translation>Closes the statistics</translation>
    </message>
</context>
<context>
    <name>HDRStyleSelectWindow</name>
    <message>
        <source>Interface Stil anpassen</source>
        <translation>Customise the program’s style</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Apply</translation>
    </message>
    <message>
        <source>tooltip Übernehmen</source>
        <translation>Gives the program this colour and these corners. Your picture doesn’t change.</translation>
    </message>
    <message>
        <source>Verwerfen</source>
        <translation>Discard</translation>
    </message>
    <message>
        <source>tooltip Verwerfen</source>
        <translation>Closes the window; the current style stays.</translation>
    </message>
    <message>
        <source>Stil anpassen</source>
        <translation>Customise the style</translation>
    </message>
    <message>
        <source>Tooltip ColorSelectLabel</source>
        <translation>Click or drag to choose the program’s colour. The colours of a picture are best judged against a grey, at the very bottom.</translation>
    </message>
    <message>
        <source>Tooltip ColorLabel</source>
        <translation>The chosen colour, from which all colours of the program are derived.</translation>
    </message>
    <message>
        <source>helles Design</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Tooltip helles Design</source>
        <translation>Light surfaces with dark text instead of dark surfaces with light text.</translation>
    </message>
    <message>
        <source>rundes Design</source>
        <translation>Round corners</translation>
    </message>
    <message>
        <source>Tooltip rundes Design</source>
        <translation>Rounds the corners of buttons and frames.</translation>
    </message>
</context>
<context>
    <name>HDRWelcomeWindow</name>
    <message>
        <source>Willkommen</source>
        <translation>Welcome</translation>
    </message>
    <message>
        <source>Fenster immer anzeigen</source>
        <translation>Always show this window</translation>
    </message>
    <message>
        <source>tooltip Checkbox immer anzeigen</source>
        <translation>Shows this page at every start without files. “View › Reset window layout” switches that on again.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Welcome verlassen</source>
        <translation>Closes this page.</translation>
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
        <translation>Settings apply only until the program ends. They cannot be saved:</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Statistik</source>
        <translation>Statistics</translation>
    </message>
</context>
<context>
    <name>SystemReason</name>
    <message>
        <source>Der Zugriff ist nicht erlaubt.</source>
        <translation>Access is not permitted.</translation>
    </message>
    <message>
        <source>Das Laufwerk ist schreibgeschützt.</source>
        <translation>The drive is read-only.</translation>
    </message>
    <message>
        <source>Das Laufwerk ist voll.</source>
        <translation>The drive is full.</translation>
    </message>
    <message>
        <source>Die Datei oder ihr Ordner fehlt.</source>
        <translation>The file or its folder is missing.</translation>
    </message>
    <message>
        <source>Der Name ist zu lang.</source>
        <translation>The name is too long.</translation>
    </message>
    <message>
        <source>Der Name enthält Zeichen, die hier nicht erlaubt sind.</source>
        <translation>The name has characters that are not allowed here.</translation>
    </message>
    <message>
        <source>Das Laufwerk antwortet nicht.</source>
        <translation>The drive does not answer.</translation>
    </message>
</context>
<context>
    <name>UserPaths</name>
    <message>
        <source>Warten auf das Laufwerk</source>
        <translation>Waiting for the drive</translation>
    </message>
</context>
</TS>
