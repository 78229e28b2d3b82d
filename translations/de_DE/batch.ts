<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de_DE" sourcelanguage="de_DE">
<context>
    <name>BatchRun</name>
    <message>
        <source>abgeschlossen</source>
        <translation>abgeschlossen</translation>
    </message>
    <message>
        <source>geschätze Restzeit</source>
        <translation>geschätzte Restzeit</translation>
    </message>
    <message>
        <source>Minute</source>
        <translation>Minute</translation>
    </message>
    <message>
        <source>Minuten</source>
        <translation>Minuten</translation>
    </message>
    <message>
        <source>Sekunde</source>
        <translation>Sekunde</translation>
    </message>
    <message>
        <source>Sekunden</source>
        <translation>Sekunden</translation>
    </message>
    <message>
        <source>Zu wenig Arbeitsspeicher</source>
        <translation>Zu wenig Arbeitsspeicher</translation>
    </message>
    <message>
        <source>Unerwarteter Fehler</source>
        <translation>Unerwarteter Fehler</translation>
    </message>
    <message>
        <source>Focus Berechnung</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Belichtungsreihe konnte nicht geladen werden.</source>
        <translation>Die Bildserie konnte nicht geladen werden.</translation>
    </message>
    <message>
        <source>Der Stack konnte nicht berechnet werden.</source>
        <translation>Der Stack konnte nicht berechnet werden.</translation>
    </message>
    <message>
        <source>Post Processing</source>
        <translation>Post-Processing</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht berechnet werden.</source>
        <translation>Die Voreinstellung konnte nicht berechnet werden.</translation>
    </message>
    <message>
        <source>Speichere</source>
        <translation>Speichere</translation>
    </message>
    <message>
        <source>Die Datei konnte nicht geschrieben werden:</source>
        <translation>Die Datei konnte nicht geschrieben werden:</translation>
    </message>
    <message>
        <source>Der Arbeitsspeicher reichte nur für %1 x %2 Pixel.</source>
        <translation>Der Arbeitsspeicher reichte nur für %1 × %2 Pixel.</translation>
    </message>
    <message>
        <source>%1 wurde nicht verschoben.</source>
        <translation>%1 wurde nicht verschoben.</translation>
    </message>
    <message>
        <source>Die Kopie ist unvollständig.</source>
        <translation>Die Kopie ist unvollständig.</translation>
    </message>
    <message>
        <source>Im Ordner der Reihe gibt es schon eine Datei mit diesem Namen.</source>
        <translation>Im Ordner der Serie gibt es schon eine Datei mit diesem Namen.</translation>
    </message>
</context>
<context>
    <name>Benchmark</name>
    <message>
        <source>Benchmark</source>
        <translation>Benchmark</translation>
    </message>
    <message>
        <source>Zeichnung</source>
        <translation>Zeichnung</translation>
    </message>
    <message>
        <source>Geometrie</source>
        <translation>Geometrie</translation>
    </message>
    <message>
        <source>Details extrahieren</source>
        <translation>Details extrahieren</translation>
    </message>
    <message>
        <source>Farbtöne</source>
        <translation>Farbtöne</translation>
    </message>
    <message>
        <source>Licht-Tuner</source>
        <translation>Lichttuner</translation>
    </message>
    <message>
        <source>Ihr Ergebnis</source>
        <translation>Ihr Ergebnis</translation>
    </message>
    <message>
        <source>Marks</source>
        <translation>Punkte</translation>
    </message>
</context>
<context>
    <name>FolderScan</name>
    <message>
        <source>Der Ordner kann nicht gelesen werden.</source>
        <translation>Der Ordner kann nicht gelesen werden.</translation>
    </message>
</context>
<context>
    <name>HDRBatchExposureWidget</name>
    <message>
        <source>gefundene Belichtungsreihe lumetra Browser</source>
        <translation>Ein Doppelklick auf die Vorschau öffnet diese Fotos als Projekt. Mit der rechten Maustaste ändern Sie, welche dazugehören.</translation>
    </message>
    <message>
        <source>gefundene Belichtungsreihe lumetra</source>
        <translation>Aus diesen Fotos wird ein Bild, wenn das Häkchen gesetzt ist. Mit der rechten Maustaste ändern Sie, welche dazugehören.</translation>
    </message>
    <message>
        <source>Als Projekt öffnen</source>
        <translation>Als Projekt öffnen</translation>
    </message>
    <message>
        <source>Belichtungsreihe deaktivieren</source>
        <translation>Serie ausschalten</translation>
    </message>
    <message>
        <source>Belichtungsreihe entfernen</source>
        <translation>Serie entfernen</translation>
    </message>
    <message>
        <source>Bild in neue Reihe verschieben</source>
        <translation>Foto in neue Serie verschieben</translation>
    </message>
    <message>
        <source>Bild ausschneiden</source>
        <translation>Foto ausschneiden</translation>
    </message>
    <message>
        <source>Bild einfügen</source>
        <translation>Foto einfügen</translation>
    </message>
    <message>
        <source>Bild entfernen</source>
        <translation>Foto entfernen</translation>
    </message>
</context>
<context>
    <name>HDRBatchWindow</name>
    <message>
        <source>HDRBatchWindowBrowser Infotext lumetra</source>
        <translation>&lt;h3&gt;Bildserien-Browser&lt;/h3&gt;&lt;p&gt;Wählen Sie einen &lt;b&gt;Quellordner&lt;/b&gt;. Seine Fotos werden nach Aussehen und Aufnahmezeit zu Serien geordnet. Ein &lt;b&gt;Doppelklick&lt;/b&gt; auf die Vorschau einer Serie öffnet sie als Projekt.&lt;/p&gt;&lt;p&gt;Mit der rechten Maustaste verschieben oder entfernen Sie Fotos. Die Dateien bleiben dabei, wie sie sind.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRBatchWindow Infotext lumetra</source>
        <translation>&lt;h3&gt;Stapelverarbeitung&lt;/h3&gt;&lt;p&gt;Wählen Sie einen &lt;b&gt;Quellordner&lt;/b&gt;. Seine Fotos werden nach Aussehen und Aufnahmezeit zu Serien geordnet; rechts sehen Sie, was aus jeder wird. Mit der rechten Maustaste verschieben oder entfernen Sie Fotos und Serien. Die Dateien bleiben dabei, wie sie sind.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Starten&lt;/b&gt; speichert von jeder Serie mit Häkchen ein Bild im &lt;b&gt;Zielordner&lt;/b&gt;. Keine Datei wird ersetzt. Wenn eine Serie misslingt, geht es mit der nächsten weiter, und das Protokoll bleibt am Ende offen.&lt;/p&gt;&lt;p&gt;Die 32-Bit-Stapelverarbeitung speichert die Stacks ohne Voreinstellung. Beim &lt;b&gt;Umsortieren&lt;/b&gt; wird nichts berechnet: Die Fotos jeder Serie kommen in einen eigenen Ordner.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Order wird nach Bildsequenzen durchsucht...</source>
        <translation>Der Ordner wird nach Bildserien durchsucht ...</translation>
    </message>
    <message>
        <source>Der Quellordner enthält keine Bilddateien.</source>
        <translation>Der Quellordner enthält keine Fotos.</translation>
    </message>
    <message>
        <source>Quellpfad auswählen</source>
        <translation>Quellordner wählen</translation>
    </message>
    <message>
        <source>Der Quellordner wird nach Dateien durchsucht.</source>
        <translation>Der Quellordner wird nach Fotos durchsucht.</translation>
    </message>
    <message>
        <source>Bitte gültigen Quellordner wählen...</source>
        <translation>Bitte wählen Sie einen Quellordner.</translation>
    </message>
    <message>
        <source>Bitte gültigen Quell &amp; Zielordner wählen...</source>
        <translation>Bitte wählen Sie einen Quell- und einen Zielordner.</translation>
    </message>
    <message>
        <source>Bildsequenzen</source>
        <translation>Bildserien</translation>
    </message>
    <message>
        <source>Previews der gefundenen Bildsequenzen werden erzeugt...</source>
        <translation>Die Vorschaubilder der Bildserien werden berechnet ...</translation>
    </message>
    <message>
        <source>Bildersuche abgeschlossen</source>
        <translation>Suche abgeschlossen</translation>
    </message>
    <message>
        <source>Bildsequenzen anpassen oder Berechnung starten</source>
        <translation>Ändern Sie die Serien, oder starten Sie die Verarbeitung.</translation>
    </message>
    <message>
        <source>Zielpfad auswählen</source>
        <translation>Zielordner wählen</translation>
    </message>
    <message>
        <source>Warnung</source>
        <translation>Warnung</translation>
    </message>
    <message>
        <source>In diesen Ordner kann nicht geschrieben werden:</source>
        <translation>In diesen Ordner kann nicht geschrieben werden:</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>starte...</source>
        <translation>wartet ...</translation>
    </message>
    <message>
        <source>Starten</source>
        <translation>Starten</translation>
    </message>
    <message>
        <source>Progress Stapelverarbeitung starten</source>
        <translation>Die Stapelverarbeitung beginnt.</translation>
    </message>
    <message>
        <source>Wird abgebrochen</source>
        <translation>Wird abgebrochen. Was gerade in Arbeit ist, wird noch beendet.</translation>
    </message>
    <message>
        <source>Quelldaten</source>
        <translation>Quelldaten</translation>
    </message>
    <message>
        <source>Quellordner:</source>
        <translation>Quellordner:</translation>
    </message>
    <message>
        <source>Tooltip Quellpfad auswählen</source>
        <translation>Wählt den Ordner mit den Fotos</translation>
    </message>
    <message>
        <source>Unterverzeichnisse einbeziehen</source>
        <translation>Unterordner einbeziehen</translation>
    </message>
    <message>
        <source>Checkbox rekursiv</source>
        <translation>Sucht auch in allen Ordnern, die im Quellordner liegen</translation>
    </message>
    <message>
        <source>Ausgabedaten</source>
        <translation>Ausgabedaten</translation>
    </message>
    <message>
        <source>Zielordner:</source>
        <translation>Zielordner:</translation>
    </message>
    <message>
        <source>Tooltip Ausgabepfad auswählen</source>
        <translation>Wählt den Ordner, in dem die Bilder gespeichert werden</translation>
    </message>
    <message>
        <source>Zielformat:</source>
        <translation>Dateiformat:</translation>
    </message>
    <message>
        <source>Speicherformat wählen</source>
        <translation>Das Dateiformat der Bilder; mehr Bits bewahren feinere Tonstufen</translation>
    </message>
    <message>
        <source>Dateien auf Festplatte umsortieren</source>
        <translation>Fotos in Ordner umsortieren</translation>
    </message>
    <message>
        <source>tooltip Dateien auf Festplatte umsortieren</source>
        <translation>Berechnet nichts, sondern verschiebt die Fotos jeder Serie in einen eigenen Ordner im Zielordner</translation>
    </message>
    <message>
        <source>Dateifilter</source>
        <translation>Dateifilter</translation>
    </message>
    <message>
        <source>Dateityp:</source>
        <translation>Dateiart:</translation>
    </message>
    <message>
        <source>tooltip Dateiextension Filter wählen</source>
        <translation>Nimmt nur Fotos dieser Art</translation>
    </message>
    <message>
        <source>alle Bilder</source>
        <translation>Alle Fotos</translation>
    </message>
    <message>
        <source>Kamera RAW</source>
        <translation>Kamera-RAW</translation>
    </message>
    <message>
        <source>Jpeg</source>
        <translation>JPEG</translation>
    </message>
    <message>
        <source>Tif</source>
        <translation>TIFF</translation>
    </message>
    <message>
        <source>Png</source>
        <translation>PNG</translation>
    </message>
    <message>
        <source>HDR-Formate</source>
        <translation>HDR-Formate</translation>
    </message>
    <message>
        <source>Textfilter:</source>
        <translation>Textfilter:</translation>
    </message>
    <message>
        <source>tooltip Textfilter eingeben</source>
        <translation>Nimmt nur Fotos, deren Dateiname diesen Text enthält</translation>
    </message>
    <message>
        <source>Tooltip Textfilter zurücksetzen</source>
        <translation>Leert den Textfilter und sucht von Neuem</translation>
    </message>
    <message>
        <source>Verarbeitung</source>
        <translation>Verarbeitung</translation>
    </message>
    <message>
        <source>HDR Vorbereitung lumetra:</source>
        <translation>Vorbereitung:</translation>
    </message>
    <message>
        <source>Tooltip HDR Vorbereiten lumetra</source>
        <translation>Wie die Fotos beim Laden entrauscht, angeglichen und ausgerichtet werden</translation>
    </message>
    <message>
        <source>Algorithmus:</source>
        <translation>Verfahren:</translation>
    </message>
    <message>
        <source>Batch HDR Preset lumetra</source>
        <translation>Wie die scharfen Stellen jeder Serie gefunden und zusammengesetzt werden</translation>
    </message>
    <message>
        <source>PP Voreinstellung:</source>
        <translation>Voreinstellung:</translation>
    </message>
    <message>
        <source>Batch PostProcessing Preset</source>
        <translation>Der Look, den jedes Bild bekommt</translation>
    </message>
    <message>
        <source>automatische Bildoptimierung</source>
        <translation>Automatische Bildoptimierung</translation>
    </message>
    <message>
        <source>tooltip automatische Bildoptimierung</source>
        <translation>Verbessert Rauschen, Helligkeit, Klarheit, Farbe und Schärfe jedes gespeicherten Bildes</translation>
    </message>
    <message>
        <source>Batch Belichtungsreihenbereich</source>
        <translation>Die Serien, die im Quellordner gefunden wurden</translation>
    </message>
    <message>
        <source>Button alle Reihen aktivieren</source>
        <translation>Alle Serien einschalten</translation>
    </message>
    <message>
        <source>alle Reihen aktivieren</source>
        <translation>Setzt bei jeder Serie das Häkchen</translation>
    </message>
    <message>
        <source>Button alle Reihen deaktivieren</source>
        <translation>Alle Serien ausschalten</translation>
    </message>
    <message>
        <source>alle Reihen deaktivieren</source>
        <translation>Nimmt jeder Serie das Häkchen</translation>
    </message>
    <message>
        <source>Button 1-Bild Reihen entfernen</source>
        <translation>Einzelne Fotos entfernen</translation>
    </message>
    <message>
        <source>1-Bild Reihen entfernen</source>
        <translation>Nimmt die Serien aus der Liste, die nur ein Foto haben</translation>
    </message>
    <message>
        <source>Stapelverarbeitung auf Standardwerte zurücksetzen</source>
        <translation>Leert die Liste und setzt Ordner, Format, Verfahren und Voreinstellung zurück</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Stapelverarbeitung Abbrechen</source>
        <translation>Schließt das Fenster, ohne etwas zu speichern</translation>
    </message>
    <message>
        <source>Stapelverarbeitung starten</source>
        <translation>Bearbeitet alle Serien mit Häkchen</translation>
    </message>
    <message>
        <source>Batchbutton Beenden</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>Browser beenden</source>
        <translation>Schließt das Fenster, ohne eine Serie zu öffnen</translation>
    </message>
    <message>
        <source>Bildsequenz-Browser</source>
        <translation>Bildserien-Browser</translation>
    </message>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Stapelverarbeitung</translation>
    </message>
    <message>
        <source>Batch Dateisortierung wurde aktiviert.</source>
        <translation>Die Fotos werden nicht gestackt, sondern verschoben: jede Serie in einen eigenen Ordner im Zielordner. Im Quellordner sind sie danach nicht mehr.</translation>
    </message>
    <message numerus="yes">
        <source>%1 von %n Bildsequenz(en) einsortiert in %2</source>
        <translation>
            <numerusform>%1 von %n Bildserie einsortiert in %2</numerusform>
            <numerusform>%1 von %n Bildserien einsortiert in %2</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 von %n Bildsequenz(en) gespeichert in %2</source>
        <translation>
            <numerusform>%1 von %n Bildserie gespeichert in %2</numerusform>
            <numerusform>%1 von %n Bildserien gespeichert in %2</numerusform>
        </translation>
    </message>
    <message>
        <source>Die Datei ist ein früheres Ergebnis der anderen Fotos.</source>
        <translation>Die Datei ist ein früheres Ergebnis der anderen Fotos.</translation>
    </message>
    <message numerus="yes">
        <source>%n ausgelassen</source>
        <translation>
            <numerusform>%n ausgelassen</numerusform>
            <numerusform>%n ausgelassen</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n Bildsequenz(en) sind nach dem Abbruch übrig. Soll das Fenster trotzdem geschlossen werden? Die Liste geht dabei verloren.</source>
        <translation>
            <numerusform>Nach dem Abbruch ist noch %n Bildserie übrig. Soll das Fenster trotzdem geschlossen werden? Die Liste geht dabei verloren.</numerusform>
            <numerusform>Nach dem Abbruch sind noch %n Bildserien übrig. Soll das Fenster trotzdem geschlossen werden? Die Liste geht dabei verloren.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>HDRBenchmarkWindow</name>
    <message>
        <source>Benchmark Window Title</source>
        <translation>Benchmark</translation>
    </message>
    <message>
        <source>Benchmark Exit</source>
        <translation>Schließen</translation>
    </message>
    <message>
        <source>tooltip BenchnarkWindow verlassen</source>
        <translation>Beendet den Benchmark</translation>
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
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Stapelverarbeitung</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Megapixel/Sekunde</source>
        <translation>Megapixel/Sekunde</translation>
    </message>
</context>
</TS>
