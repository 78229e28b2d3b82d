<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Warnung</source>
        <translation>Warning</translation>
    </message>
    <message>
        <source>Nicht genug physikalischer Speicher vorhanden</source>
        <translation>There is not enough memory for all photos at full size.</translation>
    </message>
    <message>
        <source>Bilder verkleinern?</source>
        <translation>Shrink photos (recommended)</translation>
    </message>
    <message>
        <source>Reduzieren (empfohlen)</source>
        <translation>Load fewer photos</translation>
    </message>
    <message>
        <source>Trotzdem laden?</source>
        <translation>Load anyway</translation>
    </message>
</context>
<context>
    <name>Calculation</name>
    <message>
        <source>Berechne Post Processing</source>
        <translation>Calculating the post-processing</translation>
    </message>
</context>
<context>
    <name>DepthExports</name>
    <message>
        <source>Web-Animation</source>
        <translation>Web animation</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>VRML Export</source>
        <translation>VRML export</translation>
    </message>
    <message>
        <source>Es gibt noch kein Bild. Laden Sie zuerst eine Bildserie.</source>
        <translation>There is no picture yet. Load an image series first.</translation>
    </message>
    <message>
        <source>Zu diesem Bild gibt es keine Tiefenkarte. Sie entsteht, wenn eine Bildserie verrechnet wird.</source>
        <translation>This picture has no depth map. It is made when an image series is stacked.</translation>
    </message>
    <message>
        <source>Speicherpfad auswählen</source>
        <translation>Choose the target folder</translation>
    </message>
    <message>
        <source>Video speichern</source>
        <translation>Save video</translation>
    </message>
    <message>
        <source>Warnung</source>
        <translation>Warning</translation>
    </message>
    <message>
        <source>Gespeichert in:</source>
        <translation>Saved in:</translation>
    </message>
</context>
<context>
    <name>Documents</name>
    <message>
        <source>Projekte</source>
        <translation>Projects</translation>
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
        <source>Das Projekt wurde geändert. Soll es gespeichert werden?</source>
        <translation>The project has been changed. Do you want to save it?</translation>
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
        <source>Das Projekt konnte nicht geöffnet werden:</source>
        <translation>The project could not be opened:</translation>
    </message>
    <message>
        <source>Die Datei fehlt oder enthält keine Fotos.</source>
        <translation>The file is missing or contains no photos.</translation>
    </message>
    <message>
        <source>Das Projekt konnte nicht gespeichert werden:</source>
        <translation>The project could not be saved:</translation>
    </message>
    <message>
        <source>Automatisch gespeichertes Projekt</source>
        <translation>Automatically saved project</translation>
    </message>
    <message>
        <source>Es wurde ein automatisch gespeichertes Projekt gefunden. Wollen Sie dieses einladen?</source>
        <translation>An automatically saved project was found. Do you want to load it?</translation>
    </message>
    <message>
        <source>Die Dateien, die Sie gerade öffnen wollten, werden dann nicht geladen. Mit „Abbrechen“ kommen sie zuerst, und der nächste Start fragt wieder.</source>
        <translation>The files that you were about to open will then not be loaded. With “Cancel” they come first, and the next start asks again.</translation>
    </message>
    <message numerus="yes">
        <source>%n Undo-Punkt(e) des Projekts sind beschädigt oder finden keinen Platz und fallen beim nächsten Speichern weg.</source>
        <translation>
            <numerusform>%n undo point of the project is damaged or does not fit. It is dropped at the next save.</numerusform>
            <numerusform>%n undo points of the project are damaged or do not fit. They are dropped at the next save.</numerusform>
        </translation>
    </message>
    <message>
        <source>Das Projekt wurde inzwischen auch von anderer Stelle gespeichert. Soll es ersetzt werden? Mit „Nein“ wählen Sie einen anderen Namen.</source>
        <translation>Meanwhile, the project has also been saved from elsewhere. Should it be replaced? With “No” you choose another name.</translation>
    </message>
    <message>
        <source>Das Projekt ist gespeichert. Sein früherer Ordner gehört jemand anderem und konnte nicht gelöscht werden:</source>
        <translation>The project is saved. Its former folder belongs to someone else and could not be deleted:</translation>
    </message>
    <message>
        <source>Bitte warten, bis alles auf dem Laufwerk ist.</source>
        <translation>Please wait until everything is on the drive.</translation>
    </message>
    <message>
        <source>Das Projekt ist gespeichert, aber seine Undo-Punkte konnten nicht geschrieben werden. Speichern Sie es auf einem anderen Laufwerk, um sie zu behalten, oder schließen Sie es, ohne zu speichern, um auf sie zu verzichten.</source>
        <translation>The project is saved, but its undo points could not be written. Save it on another drive to keep them, or close it without saving to do without them.</translation>
    </message>
    <message>
        <source>Die Datei des Projekts ist nicht zu erreichen. Vielleicht fehlt ihr Laufwerk, oder es antwortet nicht. Wählen Sie, wo das Projekt gespeichert werden soll.</source>
        <translation>The project’s file can’t be reached. Its drive may be missing, or it does not answer. Choose where to save the project.</translation>
    </message>
</context>
<context>
    <name>ExternalEditors</name>
    <message>
        <source>Senden an</source>
        <translation>Send to</translation>
    </message>
    <message>
        <source>Das Programm konnte nicht gestartet werden:</source>
        <translation>The program could not be started:</translation>
    </message>
    <message>
        <source>Das Bild liegt hier:</source>
        <translation>The picture is here:</translation>
    </message>
    <message>
        <source>Das Bild konnte nicht geschrieben werden:</source>
        <translation>The picture could not be written:</translation>
    </message>
    <message>
        <source>Schalten Sie in den Einstellungen „Exportdateien im Originalpfad speichern“ aus, dann kommt das Bild in diesen Ordner:</source>
        <translation>In the settings, switch off “Save beside the photos”, and the picture goes into this folder:</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>Ansicht</source>
        <translation>View</translation>
    </message>
    <message>
        <source>Styles...</source>
        <translation>Style</translation>
    </message>
    <message>
        <source>Extras</source>
        <translation>Tools</translation>
    </message>
    <message>
        <source>Datei</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Bearbeiten</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Informationen</source>
        <translation>Information</translation>
    </message>
    <message>
        <source>Hauptleiste</source>
        <translation>Main toolbar</translation>
    </message>
    <message>
        <source>Bildleiste</source>
        <translation>Picture toolbar</translation>
    </message>
    <message>
        <source>Malleiste</source>
        <translation>Painting toolbar</translation>
    </message>
    <message>
        <source>Bildsequenz</source>
        <translation>Image series</translation>
    </message>
    <message>
        <source>Focus-Stacking Algorithmen</source>
        <translation>Stacking methods</translation>
    </message>
    <message>
        <source>Expertenmodus</source>
        <translation>Expert mode</translation>
    </message>
    <message>
        <source>Voreinstellungen</source>
        <translation>Presets</translation>
    </message>
    <message>
        <source>Hilfe</source>
        <translation>Help</translation>
    </message>
    <message>
        <source>Ziehen Sie die Fotos einer Bildserie hierher oder wählen Sie „Fotos laden“.</source>
        <translation>Drop the photos of an image series here, or choose “Load photos”.</translation>
    </message>
</context>
<context>
    <name>IncomingFiles</name>
    <message>
        <source>Dateien öffnen</source>
        <translation>Open files</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>%1 (ein Pfad mit Komma muss in Anführungszeichen stehen)</source>
        <translation>%1 (a path with a comma must be in quotation marks)</translation>
    </message>
    <message>
        <source>Diese Liste kann nicht gelesen werden oder nennt kein Foto:</source>
        <translation>This list can’t be read or names no photo:</translation>
    </message>
    <message>
        <source>Diese Fotos der Liste wurden nicht gefunden:</source>
        <translation>These photos of the list were not found:</translation>
    </message>
    <message>
        <source>Lumetra öffnet Fotos, ein Projekt oder einen Ordner. Das konnte nicht geöffnet werden:</source>
        <translation>Lumetra opens photos, one project or one folder. This could not be opened:</translation>
    </message>
</context>
<context>
    <name>LevelReader</name>
    <message>
        <source>Eine seiner Dateien ist beschädigt.</source>
        <translation>One of its files is damaged.</translation>
    </message>
</context>
<context>
    <name>PhotoImport</name>
    <message>
        <source>Fotos laden</source>
        <translation>Load photos</translation>
    </message>
    <message>
        <source>Fotos</source>
        <translation>Photos</translation>
    </message>
    <message>
        <source>Alle Dateien</source>
        <translation>All files</translation>
    </message>
    <message numerus="yes">
        <source>Diese Fotos haben ein anderes Seitenverhältnis als das erste und wurden verzerrt:</source>
        <translation>
            <numerusform>This photo has a different aspect ratio from the first one and was stretched:</numerusform>
            <numerusform>These photos have a different aspect ratio from the first one and were stretched:</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Diese Dateien sind frühere Ergebnisse der anderen Fotos und wurden nicht geladen:</source>
        <translation>
            <numerusform>This file is an earlier result of the other photos and was not loaded:</numerusform>
            <numerusform>These files are earlier results of the other photos and were not loaded:</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Von den %1 Fotos passen %n in voller Größe in den Speicher. Verkleinert auf %2 x %3 Pixel passen alle.</source>
        <translation>
            <numerusform>Of the %1 photos, %n fits into memory at full size. Shrunk to %2 × %3 pixels, all of them fit.</numerusform>
            <numerusform>Of the %1 photos, %n fit into memory at full size. Shrunk to %2 × %3 pixels, all of them fit.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>PictureDocks</name>
    <message>
        <source>Exif-Informationen</source>
        <translation>Exif information</translation>
    </message>
    <message>
        <source>HDR-Histogramm</source>
        <translation>Histogram</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Tonemapping</source>
        <translation>Post-processing</translation>
    </message>
</context>
<context>
    <name>ResultSaving</name>
    <message>
        <source>Speichern erfolgreich</source>
        <translation>Saved</translation>
    </message>
    <message>
        <source>Dateifehler:</source>
        <translation>File error:</translation>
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
        <source>Das Bild ist unvollständig und wurde nicht gespeichert. Versuchen Sie es noch einmal, wenn mehr Arbeitsspeicher frei ist, oder schalten Sie aus, was nicht berechnet werden konnte.</source>
        <translation>The picture is incomplete and was not saved. Try again when more memory is free, or switch off what could not be calculated.</translation>
    </message>
</context>
<context>
    <name>Retouching</name>
    <message numerus="yes">
        <source>Der Zuschnitt hat %n Korrektur(en) entfernt.</source>
        <translation>
            <numerusform>Cropping has removed %n correction.</numerusform>
            <numerusform>Cropping has removed %n corrections.</numerusform>
        </translation>
    </message>
    <message>
        <source>Eine Korrektur entfällt, wenn ihr Ziel oder ihre Quelle abgeschnitten wird. Prüfen Sie, ob Flecken wieder zu sehen sind.</source>
        <translation>A correction is dropped when its target or its source is cut off. Check whether any spots show again.</translation>
    </message>
    <message>
        <source>Korrekturen entfernt</source>
        <translation>Corrections removed</translation>
    </message>
</context>
<context>
    <name>UndoStore</name>
    <message>
        <source>Timeline Window</source>
        <translation>Timeline</translation>
    </message>
    <message>
        <source>Rückgängig</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Die Änderungen seit dem letzten Undo-Punkt gehen verloren. Fortfahren?</source>
        <translation>The changes since the last undo point will be lost. Continue?</translation>
    </message>
    <message>
        <source>Undo-Punkt setzen</source>
        <translation>Set undo point</translation>
    </message>
    <message>
        <source>Der Undo-Punkt konnte nicht gespeichert werden.</source>
        <translation>The undo point could not be saved.</translation>
    </message>
    <message>
        <source>Undo-Punkt laden</source>
        <translation>Load undo point</translation>
    </message>
    <message>
        <source>Der Undo-Punkt %1 (%2) konnte nicht geladen werden.</source>
        <translation>Undo point %1 (%2) could not be loaded.</translation>
    </message>
    <message>
        <source>Undo-Daten bereinigen</source>
        <translation>Delete undo points</translation>
    </message>
    <message>
        <source>Auf dem Laufwerk sind weniger als %1 GB frei. Sollen die ältesten Undo-Punkte gelöscht werden?</source>
        <translation>Less than %1 GB is free on the drive. Delete the oldest undo points?</translation>
    </message>
</context>
<context>
    <name>WeightPainting</name>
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
    <message>
        <source>Malen</source>
        <translation>Paint</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Replace</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Smooth</translation>
    </message>
    <message>
        <source>Radieren</source>
        <translation>Erase</translation>
    </message>
    <message>
        <source>Mischt das gewählte Foto unter dem Pinsel stärker ins Bild.</source>
        <translation>Mixes more of the chosen photo into the picture under the brush.</translation>
    </message>
    <message>
        <source>Macht die Ränder dessen weicher, was für das gewählte Foto gemalt ist.</source>
        <translation>Softens the edges of what is painted for the chosen photo.</translation>
    </message>
    <message>
        <source>Entfernt unter dem Pinsel alles Gemalte, bei allen Fotos.</source>
        <translation>Removes all that is painted under the brush, for all photos.</translation>
    </message>
    <message>
        <source>Der Pinsel malt für das Foto %1, solange dieser Knopf gedrückt ist.</source>
        <translation>The brush paints for the photo %1 while this button is pressed in.</translation>
    </message>
    <message>
        <source>Markieren Sie in der Bildsequenz ein Foto mit dieser Farbe.</source>
        <translation>Mark a photo with this colour in the image series.</translation>
    </message>
    <message>
        <source>Setzt unter dem Pinsel das gewählte Foto an die Stelle aller anderen. Ein Klick wirkt wenig: Malen Sie mehrmals über dieselbe Stelle.</source>
        <translation>Puts the chosen photo in the place of all others under the brush. One click does little: paint over the same place several times.</translation>
    </message>
</context>
<context>
    <name>Welcome</name>
    <message>
        <source>Homepage</source>
        <translation>Website</translation>
    </message>
    <message>
        <source>Updates</source>
        <translation>Updates</translation>
    </message>
    <message>
        <source>Welcome page</source>
        <translation>&lt;table&gt;&lt;tr&gt;&lt;td valign=&quot;middle&quot;&gt;&lt;img src=&quot;images/lumetrabackpro.png&quot; width=&quot;130&quot; height=&quot;130&quot;&gt;&lt;/td&gt;&lt;td width=&quot;12&quot;&gt;&lt;/td&gt;&lt;td valign=&quot;middle&quot;&gt;&lt;h2&gt;Welcome to Lumetra&lt;/h2&gt;&lt;p&gt;Close up, only a thin slice of a subject is ever sharp. With focus stacking you photograph it several times, each time with the focus in a different place. Lumetra takes what is sharp from each photo and puts together one picture that is sharp from front to back.&lt;/p&gt;&lt;/td&gt;&lt;/tr&gt;&lt;/table&gt;&lt;h3&gt;How to shoot a series&lt;/h3&gt;&lt;ul&gt;&lt;li&gt;Put the camera on a tripod and choose a subject that keeps still.&lt;/li&gt;&lt;li&gt;Set exposure, white balance and focus by hand. A medium aperture such as 5.6 or 8 is sharpest.&lt;/li&gt;&lt;li&gt;Begin at the nearest point and move the focus back a little from photo to photo, so that the sharp zones overlap. Ten photos are often enough.&lt;/li&gt;&lt;/ul&gt;&lt;h3&gt;How to get your picture&lt;/h3&gt;&lt;p&gt;&lt;b&gt;1. Load.&lt;/b&gt; Close this window, choose &lt;i&gt;File › Load photos&lt;/i&gt; and select all photos of the series, or drag them into the program. Lumetra then asks about some settings; you can confirm them as they are.&lt;/p&gt;&lt;p&gt;&lt;b&gt;2. Stack.&lt;/b&gt; Lumetra aligns the photos and puts them together by itself. Under &lt;i&gt;View › Stacking&lt;/i&gt; you see the individual photos and can choose another method.&lt;/p&gt;&lt;p&gt;&lt;b&gt;3. Choose a look.&lt;/b&gt; Under &lt;i&gt;View › Post-processing&lt;/i&gt; the &lt;i&gt;Presets&lt;/i&gt; on the left show your picture in many looks; a click applies one. On the right you fine-tune it under &lt;i&gt;Finalise&lt;/i&gt;. The individual filters are under &lt;i&gt;Expert&lt;/i&gt;.&lt;/p&gt;&lt;p&gt;&lt;b&gt;4. Save.&lt;/b&gt; &lt;i&gt;File › Save result picture&lt;/i&gt; writes the picture at full size. &lt;i&gt;File › Save project&lt;/i&gt; keeps your work. Your photos are never changed.&lt;/p&gt;&lt;p&gt;&lt;i&gt;View › Information&lt;/i&gt; explains the part in which you are working. Everything else is in the &lt;a href=&quot;docs/guide.md&quot;&gt;guide&lt;/a&gt;.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Es gibt eine neuere Version von Lumetra: %1</source>
        <translation>There is a newer version of Lumetra: %1</translation>
    </message>
</context>
</TS>
