<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Warnung</source>
        <translation>Warnung</translation>
    </message>
    <message>
        <source>Nicht genug physikalischer Speicher vorhanden</source>
        <translation>Der Arbeitsspeicher reicht nicht für alle Fotos in voller Größe.</translation>
    </message>
    <message>
        <source>Bilder verkleinern?</source>
        <translation>Fotos verkleinern (empfohlen)</translation>
    </message>
    <message>
        <source>Reduzieren (empfohlen)</source>
        <translation>Weniger Fotos laden</translation>
    </message>
    <message>
        <source>Trotzdem laden?</source>
        <translation>Trotzdem laden</translation>
    </message>
</context>
<context>
    <name>Calculation</name>
    <message>
        <source>Berechne Post Processing</source>
        <translation>Berechne Post-Processing</translation>
    </message>
</context>
<context>
    <name>DepthExports</name>
    <message>
        <source>Web-Animation</source>
        <translation>Web-Animation</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>VRML Export</source>
        <translation>VRML-Export</translation>
    </message>
    <message>
        <source>Es gibt noch kein Bild. Laden Sie zuerst eine Bildserie.</source>
        <translation>Es gibt noch kein Bild. Laden Sie zuerst eine Bildserie.</translation>
    </message>
    <message>
        <source>Zu diesem Bild gibt es keine Tiefenkarte. Sie entsteht, wenn eine Bildserie verrechnet wird.</source>
        <translation>Zu diesem Bild gibt es keine Tiefenkarte. Sie entsteht, wenn eine Bildserie gestackt wird.</translation>
    </message>
    <message>
        <source>Speicherpfad auswählen</source>
        <translation>Zielordner wählen</translation>
    </message>
    <message>
        <source>Video speichern</source>
        <translation>Video speichern</translation>
    </message>
    <message>
        <source>Warnung</source>
        <translation>Warnung</translation>
    </message>
    <message>
        <source>Gespeichert in:</source>
        <translation>Gespeichert in:</translation>
    </message>
</context>
<context>
    <name>Documents</name>
    <message>
        <source>Projekt speichern</source>
        <translation>Projekt speichern</translation>
    </message>
    <message>
        <source>Das Projekt wurde geändert. Soll es gespeichert werden?</source>
        <translation>Das Projekt wurde geändert. Soll es gespeichert werden?</translation>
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
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Projekt öffnen</source>
        <translation>Projekt öffnen</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projekte</translation>
    </message>
    <message>
        <source>Das Projekt konnte nicht geöffnet werden:</source>
        <translation>Das Projekt konnte nicht geöffnet werden:</translation>
    </message>
    <message>
        <source>Die Datei fehlt oder enthält keine Fotos.</source>
        <translation>Die Datei fehlt oder enthält keine Fotos.</translation>
    </message>
    <message>
        <source>Das Projekt konnte nicht gespeichert werden:</source>
        <translation>Das Projekt konnte nicht gespeichert werden:</translation>
    </message>
    <message>
        <source>Automatisch gespeichertes Projekt</source>
        <translation>Automatisch gespeichertes Projekt</translation>
    </message>
    <message>
        <source>Es wurde ein automatisch gespeichertes Projekt gefunden. Wollen Sie dieses einladen?</source>
        <translation>Es wurde ein automatisch gespeichertes Projekt gefunden. Wollen Sie es laden?</translation>
    </message>
    <message>
        <source>Die Dateien, die Sie gerade öffnen wollten, werden dann nicht geladen. Mit „Abbrechen“ kommen sie zuerst, und der nächste Start fragt wieder.</source>
        <translation>Die Dateien, die Sie gerade öffnen wollten, werden dann nicht geladen. Mit „Abbrechen“ kommen sie zuerst, und der nächste Start fragt wieder.</translation>
    </message>
    <message numerus="yes">
        <source>%n Undo-Punkt(e) des Projekts sind beschädigt oder finden keinen Platz und fallen beim nächsten Speichern weg.</source>
        <translation>
            <numerusform>%n Undo-Punkt des Projekts ist beschädigt oder findet keinen Platz und fällt beim nächsten Speichern weg.</numerusform>
            <numerusform>%n Undo-Punkte des Projekts sind beschädigt oder finden keinen Platz und fallen beim nächsten Speichern weg.</numerusform>
        </translation>
    </message>
    <message>
        <source>Das Projekt wurde inzwischen auch von anderer Stelle gespeichert. Soll es ersetzt werden? Mit „Nein“ wählen Sie einen anderen Namen.</source>
        <translation>Das Projekt wurde inzwischen auch von anderer Stelle gespeichert. Soll es ersetzt werden? Mit „Nein“ wählen Sie einen anderen Namen.</translation>
    </message>
    <message>
        <source>Das Projekt ist gespeichert. Sein früherer Ordner gehört jemand anderem und konnte nicht gelöscht werden:</source>
        <translation>Das Projekt ist gespeichert. Sein früherer Ordner gehört jemand anderem und konnte nicht gelöscht werden:</translation>
    </message>
    <message>
        <source>Bitte warten, bis alles auf dem Laufwerk ist.</source>
        <translation>Bitte warten, bis alles auf dem Laufwerk ist.</translation>
    </message>
    <message>
        <source>Das Projekt ist gespeichert, aber seine Undo-Punkte konnten nicht geschrieben werden. Speichern Sie es auf einem anderen Laufwerk, um sie zu behalten, oder schließen Sie es, ohne zu speichern, um auf sie zu verzichten.</source>
        <translation>Das Projekt ist gespeichert, aber seine Undo-Punkte konnten nicht geschrieben werden. Speichern Sie es auf einem anderen Laufwerk, um sie zu behalten, oder schließen Sie es, ohne zu speichern, um auf sie zu verzichten.</translation>
    </message>
    <message>
        <source>Die Datei des Projekts ist nicht zu erreichen. Vielleicht fehlt ihr Laufwerk, oder es antwortet nicht. Wählen Sie, wo das Projekt gespeichert werden soll.</source>
        <translation>Die Datei des Projekts ist nicht zu erreichen. Vielleicht fehlt ihr Laufwerk, oder es antwortet nicht. Wählen Sie, wo das Projekt gespeichert werden soll.</translation>
    </message>
</context>
<context>
    <name>ExternalEditors</name>
    <message>
        <source>Senden an</source>
        <translation>Senden an</translation>
    </message>
    <message>
        <source>Das Programm konnte nicht gestartet werden:</source>
        <translation>Das Programm konnte nicht gestartet werden:</translation>
    </message>
    <message>
        <source>Das Bild liegt hier:</source>
        <translation>Das Bild liegt hier:</translation>
    </message>
    <message>
        <source>Das Bild konnte nicht geschrieben werden:</source>
        <translation>Das Bild konnte nicht geschrieben werden:</translation>
    </message>
    <message>
        <source>Schalten Sie in den Einstellungen „Exportdateien im Originalpfad speichern“ aus, dann kommt das Bild in diesen Ordner:</source>
        <translation>Schalten Sie in den Einstellungen „Neben den Fotos speichern“ aus, dann kommt das Bild in diesen Ordner:</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>Bearbeiten</source>
        <translation>Bearbeiten</translation>
    </message>
    <message>
        <source>Ansicht</source>
        <translation>Ansicht</translation>
    </message>
    <message>
        <source>Informationen</source>
        <translation>Informationen</translation>
    </message>
    <message>
        <source>Styles...</source>
        <translation>Stil</translation>
    </message>
    <message>
        <source>Extras</source>
        <translation>Extras</translation>
    </message>
    <message>
        <source>Datei</source>
        <translation>Datei</translation>
    </message>
    <message>
        <source>Hauptleiste</source>
        <translation>Hauptleiste</translation>
    </message>
    <message>
        <source>Bildsequenz</source>
        <translation>Bildserie</translation>
    </message>
    <message>
        <source>Focus-Stacking Algorithmen</source>
        <translation>Stacking-Verfahren</translation>
    </message>
    <message>
        <source>Expertenmodus</source>
        <translation>Expertenmodus</translation>
    </message>
    <message>
        <source>Voreinstellungen</source>
        <translation>Voreinstellungen</translation>
    </message>
    <message>
        <source>Bildleiste</source>
        <translation>Bildleiste</translation>
    </message>
    <message>
        <source>Malleiste</source>
        <translation>Malleiste</translation>
    </message>
    <message>
        <source>Hilfe</source>
        <translation>Hilfe</translation>
    </message>
    <message>
        <source>Ziehen Sie die Fotos einer Bildserie hierher oder wählen Sie „Fotos laden“.</source>
        <translation>Ziehen Sie die Fotos einer Bildserie hierher oder wählen Sie „Fotos laden“.</translation>
    </message>
</context>
<context>
    <name>IncomingFiles</name>
    <message>
        <source>Dateien öffnen</source>
        <translation>Dateien öffnen</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>%1 (ein Pfad mit Komma muss in Anführungszeichen stehen)</source>
        <translation>%1 (ein Pfad mit Komma muss in Anführungszeichen stehen)</translation>
    </message>
    <message>
        <source>Diese Liste kann nicht gelesen werden oder nennt kein Foto:</source>
        <translation>Diese Liste kann nicht gelesen werden oder nennt kein Foto:</translation>
    </message>
    <message>
        <source>Diese Fotos der Liste wurden nicht gefunden:</source>
        <translation>Diese Fotos der Liste wurden nicht gefunden:</translation>
    </message>
    <message>
        <source>Lumetra öffnet Fotos, ein Projekt oder einen Ordner. Das konnte nicht geöffnet werden:</source>
        <translation>Lumetra öffnet Fotos, ein Projekt oder einen Ordner. Das konnte nicht geöffnet werden:</translation>
    </message>
</context>
<context>
    <name>LevelReader</name>
    <message>
        <source>Eine seiner Dateien ist beschädigt.</source>
        <translation>Eine seiner Dateien ist beschädigt.</translation>
    </message>
</context>
<context>
    <name>PhotoImport</name>
    <message>
        <source>Fotos laden</source>
        <translation>Fotos laden</translation>
    </message>
    <message>
        <source>Fotos</source>
        <translation>Fotos</translation>
    </message>
    <message>
        <source>Alle Dateien</source>
        <translation>Alle Dateien</translation>
    </message>
    <message numerus="yes">
        <source>Diese Fotos haben ein anderes Seitenverhältnis als das erste und wurden verzerrt:</source>
        <translation>
            <numerusform>Dieses Foto hat ein anderes Seitenverhältnis als das erste und wurde verzerrt:</numerusform>
            <numerusform>Diese Fotos haben ein anderes Seitenverhältnis als das erste und wurden verzerrt:</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Diese Dateien sind frühere Ergebnisse der anderen Fotos und wurden nicht geladen:</source>
        <translation>
            <numerusform>Diese Datei ist ein früheres Ergebnis der anderen Fotos und wurde nicht geladen:</numerusform>
            <numerusform>Diese Dateien sind frühere Ergebnisse der anderen Fotos und wurden nicht geladen:</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Von den %1 Fotos passen %n in voller Größe in den Speicher. Verkleinert auf %2 x %3 Pixel passen alle.</source>
        <translation>
            <numerusform>Von den %1 Fotos passt %n in voller Größe in den Speicher. Verkleinert auf %2 × %3 Pixel passen alle.</numerusform>
            <numerusform>Von den %1 Fotos passen %n in voller Größe in den Speicher. Verkleinert auf %2 × %3 Pixel passen alle.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>PictureDocks</name>
    <message>
        <source>Exif-Informationen</source>
        <translation>Exif-Informationen</translation>
    </message>
    <message>
        <source>HDR-Histogramm</source>
        <translation>Histogramm</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Tonemapping</source>
        <translation>Post-Processing</translation>
    </message>
</context>
<context>
    <name>ResultSaving</name>
    <message>
        <source>Speichern erfolgreich</source>
        <translation>Gespeichert</translation>
    </message>
    <message>
        <source>Dateifehler:</source>
        <translation>Dateifehler:</translation>
    </message>
    <message>
        <source>Ergebnisbild speichern</source>
        <translation>Ergebnisbild speichern</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Tiefenkarte speichern</translation>
    </message>
    <message>
        <source>Das Bild ist unvollständig und wurde nicht gespeichert. Versuchen Sie es noch einmal, wenn mehr Arbeitsspeicher frei ist, oder schalten Sie aus, was nicht berechnet werden konnte.</source>
        <translation>Das Bild ist unvollständig und wurde nicht gespeichert. Versuchen Sie es noch einmal, wenn mehr Arbeitsspeicher frei ist, oder schalten Sie aus, was nicht berechnet werden konnte.</translation>
    </message>
</context>
<context>
    <name>Retouching</name>
    <message numerus="yes">
        <source>Der Zuschnitt hat %n Korrektur(en) entfernt.</source>
        <translation>
            <numerusform>Der Zuschnitt hat %n Korrektur entfernt.</numerusform>
            <numerusform>Der Zuschnitt hat %n Korrekturen entfernt.</numerusform>
        </translation>
    </message>
    <message>
        <source>Eine Korrektur entfällt, wenn ihr Ziel oder ihre Quelle abgeschnitten wird. Prüfen Sie, ob Flecken wieder zu sehen sind.</source>
        <translation>Eine Korrektur entfällt, wenn ihr Ziel oder ihre Quelle abgeschnitten wird. Prüfen Sie, ob Flecken wieder zu sehen sind.</translation>
    </message>
    <message>
        <source>Korrekturen entfernt</source>
        <translation>Korrekturen entfernt</translation>
    </message>
</context>
<context>
    <name>UndoStore</name>
    <message>
        <source>Timeline Window</source>
        <translation>Zeitleiste</translation>
    </message>
    <message>
        <source>Rückgängig</source>
        <translation>Rückgängig</translation>
    </message>
    <message>
        <source>Die Änderungen seit dem letzten Undo-Punkt gehen verloren. Fortfahren?</source>
        <translation>Die Änderungen seit dem letzten Undo-Punkt gehen verloren. Fortfahren?</translation>
    </message>
    <message>
        <source>Undo-Punkt setzen</source>
        <translation>Undo-Punkt setzen</translation>
    </message>
    <message>
        <source>Der Undo-Punkt konnte nicht gespeichert werden.</source>
        <translation>Der Undo-Punkt konnte nicht gespeichert werden.</translation>
    </message>
    <message>
        <source>Undo-Punkt laden</source>
        <translation>Undo-Punkt laden</translation>
    </message>
    <message>
        <source>Der Undo-Punkt %1 (%2) konnte nicht geladen werden.</source>
        <translation>Der Undo-Punkt %1 (%2) konnte nicht geladen werden.</translation>
    </message>
    <message>
        <source>Undo-Daten bereinigen</source>
        <translation>Undo-Punkte löschen</translation>
    </message>
    <message>
        <source>Auf dem Laufwerk sind weniger als %1 GB frei. Sollen die ältesten Undo-Punkte gelöscht werden?</source>
        <translation>Auf dem Laufwerk sind weniger als %1 GB frei. Sollen die ältesten Undo-Punkte gelöscht werden?</translation>
    </message>
</context>
<context>
    <name>WeightPainting</name>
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
    <message>
        <source>Malen</source>
        <translation>Malen</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Übernehmen</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Glätten</translation>
    </message>
    <message>
        <source>Radieren</source>
        <translation>Radieren</translation>
    </message>
    <message>
        <source>Mischt das gewählte Foto unter dem Pinsel stärker ins Bild.</source>
        <translation>Mischt das gewählte Foto unter dem Pinsel stärker ins Bild.</translation>
    </message>
    <message>
        <source>Macht die Ränder dessen weicher, was für das gewählte Foto gemalt ist.</source>
        <translation>Macht die Ränder dessen weicher, was für das gewählte Foto gemalt ist.</translation>
    </message>
    <message>
        <source>Entfernt unter dem Pinsel alles Gemalte, bei allen Fotos.</source>
        <translation>Entfernt unter dem Pinsel alles Gemalte, bei allen Fotos.</translation>
    </message>
    <message>
        <source>Der Pinsel malt für das Foto %1, solange dieser Knopf gedrückt ist.</source>
        <translation>Der Pinsel malt für das Foto %1, solange dieser Knopf gedrückt ist.</translation>
    </message>
    <message>
        <source>Markieren Sie in der Bildsequenz ein Foto mit dieser Farbe.</source>
        <translation>Markieren Sie in der Bildserie ein Foto mit dieser Farbe.</translation>
    </message>
    <message>
        <source>Setzt unter dem Pinsel das gewählte Foto an die Stelle aller anderen. Ein Klick wirkt wenig: Malen Sie mehrmals über dieselbe Stelle.</source>
        <translation>Setzt unter dem Pinsel das gewählte Foto an die Stelle aller anderen. Ein Klick wirkt wenig: Malen Sie mehrmals über dieselbe Stelle.</translation>
    </message>
</context>
<context>
    <name>Welcome</name>
    <message>
        <source>Homepage</source>
        <translation>Homepage</translation>
    </message>
    <message>
        <source>Updates</source>
        <translation>Updates</translation>
    </message>
    <message>
        <source>Welcome page</source>
        <translation>&lt;table&gt;&lt;tr&gt;&lt;td valign=&quot;middle&quot;&gt;&lt;img src=&quot;images/lumetrabackpro.png&quot; width=&quot;130&quot; height=&quot;130&quot;&gt;&lt;/td&gt;&lt;td width=&quot;12&quot;&gt;&lt;/td&gt;&lt;td valign=&quot;middle&quot;&gt;&lt;h2&gt;Willkommen bei Lumetra&lt;/h2&gt;&lt;p&gt;Aus der Nähe fotografiert, ist immer nur eine dünne Schicht des Motivs scharf. Beim Focus-Stacking fotografieren Sie es mehrmals, jedes Mal mit der Schärfe an einer anderen Stelle. Lumetra nimmt aus jedem Foto, was scharf ist, und setzt daraus ein Bild zusammen, das von vorn bis hinten scharf ist.&lt;/p&gt;&lt;/td&gt;&lt;/tr&gt;&lt;/table&gt;&lt;h3&gt;So fotografieren Sie eine Serie&lt;/h3&gt;&lt;ul&gt;&lt;li&gt;Stellen Sie die Kamera auf ein Stativ und wählen Sie ein Motiv, das stillhält.&lt;/li&gt;&lt;li&gt;Stellen Sie Belichtung, Weißabgleich und Schärfe von Hand ein. Eine mittlere Blende wie 5,6 oder 8 zeichnet am schärfsten.&lt;/li&gt;&lt;li&gt;Beginnen Sie am vordersten Punkt und schieben Sie die Schärfe von Foto zu Foto ein kleines Stück nach hinten, sodass die scharfen Zonen einander überlappen. Oft genügen zehn Fotos.&lt;/li&gt;&lt;/ul&gt;&lt;h3&gt;So entsteht Ihr Bild&lt;/h3&gt;&lt;p&gt;&lt;b&gt;1. Laden.&lt;/b&gt; Schließen Sie dieses Fenster, wählen Sie &lt;i&gt;Datei › Fotos laden&lt;/i&gt; und markieren Sie alle Fotos der Serie, oder ziehen Sie sie in das Programm. Die Einstellungen, nach denen Lumetra dann fragt, können Sie bestätigen, wie sie sind.&lt;/p&gt;&lt;p&gt;&lt;b&gt;2. Stacken.&lt;/b&gt; Lumetra richtet die Fotos aneinander aus und setzt sie von selbst zusammen. Unter &lt;i&gt;Ansicht › Stacking&lt;/i&gt; sehen Sie die einzelnen Fotos und können ein anderes Verfahren wählen.&lt;/p&gt;&lt;p&gt;&lt;b&gt;3. Einen Look wählen.&lt;/b&gt; Unter &lt;i&gt;Ansicht › Post-Processing&lt;/i&gt; zeigen links die &lt;i&gt;Voreinstellungen&lt;/i&gt; Ihr Bild in vielen Looks; ein Klick übernimmt einen. Rechts stimmen Sie es unter &lt;i&gt;Finalisieren&lt;/i&gt; ab. Die einzelnen Filter liegen unter &lt;i&gt;Experte&lt;/i&gt;.&lt;/p&gt;&lt;p&gt;&lt;b&gt;4. Speichern.&lt;/b&gt; &lt;i&gt;Datei › Ergebnisbild speichern&lt;/i&gt; schreibt das Bild in voller Größe. &lt;i&gt;Datei › Projekt speichern&lt;/i&gt; bewahrt Ihre Arbeit auf. Ihre Fotos werden nie verändert.&lt;/p&gt;&lt;p&gt;&lt;i&gt;Ansicht › Informationen&lt;/i&gt; erklärt den Bereich, in dem Sie gerade arbeiten. Alles Weitere steht in der &lt;a href=&quot;docs/guide.md&quot;&gt;Anleitung&lt;/a&gt; (auf Englisch).&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Es gibt eine neuere Version von Lumetra: %1</source>
        <translation>Es gibt eine neuere Version von Lumetra: %1</translation>
    </message>
</context>
</TS>
