<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>BatchRun</name>
    <message>
        <source>abgeschlossen</source>
        <translation>terminé</translation>
    </message>
    <message>
        <source>geschätze Restzeit</source>
        <translation>temps restant estimé</translation>
    </message>
    <message>
        <source>Minute</source>
        <translation>minute</translation>
    </message>
    <message>
        <source>Minuten</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>Sekunde</source>
        <translation>seconde</translation>
    </message>
    <message>
        <source>Sekunden</source>
        <translation>secondes</translation>
    </message>
    <message>
        <source>Zu wenig Arbeitsspeicher</source>
        <translation>La mémoire ne suffit pas</translation>
    </message>
    <message>
        <source>Unerwarteter Fehler</source>
        <translation>Erreur inattendue</translation>
    </message>
    <message>
        <source>Focus Berechnung</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Belichtungsreihe konnte nicht geladen werden.</source>
        <translation>La série n’a pas pu être chargée.</translation>
    </message>
    <message>
        <source>Der Stack konnte nicht berechnet werden.</source>
        <translation>L’image empilée n’a pas pu être calculée.</translation>
    </message>
    <message>
        <source>Post Processing</source>
        <translation>Post-traitement</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht berechnet werden.</source>
        <translation>Le préréglage n’a pas pu être calculé.</translation>
    </message>
    <message>
        <source>Speichere</source>
        <translation>Enregistrement de</translation>
    </message>
    <message>
        <source>Die Datei konnte nicht geschrieben werden:</source>
        <translation>Le fichier n’a pas pu être écrit&#xa0;:</translation>
    </message>
    <message>
        <source>Der Arbeitsspeicher reichte nur für %1 x %2 Pixel.</source>
        <translation>La mémoire n’a suffi que pour %1 × %2 pixels.</translation>
    </message>
    <message>
        <source>%1 wurde nicht verschoben.</source>
        <translation>%1 n’a pas été déplacé.</translation>
    </message>
    <message>
        <source>Die Kopie ist unvollständig.</source>
        <translation>La copie est incomplète.</translation>
    </message>
    <message>
        <source>Im Ordner der Reihe gibt es schon eine Datei mit diesem Namen.</source>
        <translation>Le dossier de la série contient déjà un fichier de ce nom.</translation>
    </message>
</context>
<context>
    <name>Benchmark</name>
    <message>
        <source>Benchmark</source>
        <translation>Test de performance</translation>
    </message>
    <message>
        <source>Zeichnung</source>
        <translation>Dessin</translation>
    </message>
    <message>
        <source>Geometrie</source>
        <translation>Géométrie</translation>
    </message>
    <message>
        <source>Details extrahieren</source>
        <translation>Extraction des détails</translation>
    </message>
    <message>
        <source>Farbtöne</source>
        <translation>Teintes</translation>
    </message>
    <message>
        <source>Licht-Tuner</source>
        <translation>Modeleur de lumière</translation>
    </message>
    <message>
        <source>Ihr Ergebnis</source>
        <translation>Votre résultat</translation>
    </message>
    <message>
        <source>Marks</source>
        <translation>Points</translation>
    </message>
</context>
<context>
    <name>FolderScan</name>
    <message>
        <source>Der Ordner kann nicht gelesen werden.</source>
        <translation>Le dossier ne peut pas être lu.</translation>
    </message>
</context>
<context>
    <name>HDRBatchExposureWidget</name>
    <message>
        <source>gefundene Belichtungsreihe lumetra Browser</source>
        <translation>Un double-clic sur l’aperçu ouvre ces photos comme projet. Le bouton droit de la souris permet de choisir celles qui en font partie.</translation>
    </message>
    <message>
        <source>gefundene Belichtungsreihe lumetra</source>
        <translation>Ces photos donnent une image si la case est cochée. Le bouton droit de la souris permet de choisir celles qui en font partie.</translation>
    </message>
    <message>
        <source>Als Projekt öffnen</source>
        <translation>Ouvrir comme projet</translation>
    </message>
    <message>
        <source>Belichtungsreihe deaktivieren</source>
        <translation>Désactiver la série</translation>
    </message>
    <message>
        <source>Belichtungsreihe entfernen</source>
        <translation>Retirer la série</translation>
    </message>
    <message>
        <source>Bild in neue Reihe verschieben</source>
        <translation>Déplacer la photo dans une nouvelle série</translation>
    </message>
    <message>
        <source>Bild ausschneiden</source>
        <translation>Couper la photo</translation>
    </message>
    <message>
        <source>Bild einfügen</source>
        <translation>Coller la photo</translation>
    </message>
    <message>
        <source>Bild entfernen</source>
        <translation>Retirer la photo</translation>
    </message>
</context>
<context>
    <name>HDRBatchWindow</name>
    <message>
        <source>HDRBatchWindowBrowser Infotext lumetra</source>
        <translation>&lt;h3&gt;Navigateur de séries&lt;/h3&gt;&lt;p&gt;Choisissez un &lt;b&gt;dossier source&lt;/b&gt;. Ses photos sont groupées en séries selon leur aspect et l’heure de la prise de vue. Un &lt;b&gt;double-clic&lt;/b&gt; sur l’aperçu d’une série l’ouvre comme projet.&lt;/p&gt;&lt;p&gt;Le bouton droit de la souris déplace ou retire des photos, sans toucher aux fichiers.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRBatchWindow Infotext lumetra</source>
        <translation>&lt;h3&gt;Traitement par lots&lt;/h3&gt;&lt;p&gt;Choisissez un &lt;b&gt;dossier source&lt;/b&gt;. Ses photos sont groupées en séries selon leur aspect et l’heure de la prise de vue&#xa0;; à droite, vous voyez ce que donne chacune. Le bouton droit de la souris déplace ou retire des photos et des séries, sans toucher aux fichiers.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Démarrer&lt;/b&gt; enregistre une image de chaque série cochée dans le &lt;b&gt;dossier de destination&lt;/b&gt;. Aucun fichier n’est remplacé. Si une série échoue, la suivante est traitée, et le journal reste ouvert à la fin.&lt;/p&gt;&lt;p&gt;Le traitement par lots 32 bits enregistre les images empilées sans préréglage. Le &lt;b&gt;classement en dossiers&lt;/b&gt; ne calcule rien&#xa0;: les photos de chaque série vont dans un dossier à elles.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Order wird nach Bildsequenzen durchsucht...</source>
        <translation>Recherche de séries dans le dossier ...</translation>
    </message>
    <message>
        <source>Der Quellordner enthält keine Bilddateien.</source>
        <translation>Le dossier source ne contient aucune photo.</translation>
    </message>
    <message>
        <source>Quellpfad auswählen</source>
        <translation>Choisir le dossier source</translation>
    </message>
    <message>
        <source>Der Quellordner wird nach Dateien durchsucht.</source>
        <translation>Recherche de photos dans le dossier source.</translation>
    </message>
    <message>
        <source>Bitte gültigen Quellordner wählen...</source>
        <translation>Veuillez choisir un dossier source.</translation>
    </message>
    <message>
        <source>Bitte gültigen Quell &amp; Zielordner wählen...</source>
        <translation>Veuillez choisir un dossier source et un dossier de destination.</translation>
    </message>
    <message>
        <source>Bildsequenzen</source>
        <translation>Séries d’images</translation>
    </message>
    <message>
        <source>Previews der gefundenen Bildsequenzen werden erzeugt...</source>
        <translation>Calcul des aperçus des séries ...</translation>
    </message>
    <message>
        <source>Bildersuche abgeschlossen</source>
        <translation>Recherche terminée</translation>
    </message>
    <message>
        <source>Bildsequenzen anpassen oder Berechnung starten</source>
        <translation>Modifiez les séries ou lancez le traitement.</translation>
    </message>
    <message>
        <source>Zielpfad auswählen</source>
        <translation>Choisir le dossier de destination</translation>
    </message>
    <message>
        <source>Warnung</source>
        <translation>Avertissement</translation>
    </message>
    <message>
        <source>In diesen Ordner kann nicht geschrieben werden:</source>
        <translation>Impossible d’écrire dans ce dossier&#xa0;:</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>starte...</source>
        <translation>attente ...</translation>
    </message>
    <message>
        <source>Starten</source>
        <translation>Démarrer</translation>
    </message>
    <message>
        <source>Progress Stapelverarbeitung starten</source>
        <translation>Le traitement par lots commence.</translation>
    </message>
    <message>
        <source>Wird abgebrochen</source>
        <translation>Arrêt demandé. Le travail en cours se termine.</translation>
    </message>
    <message>
        <source>Quelldaten</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Quellordner:</source>
        <translation>Dossier source&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip Quellpfad auswählen</source>
        <translation>Choisit le dossier des photos</translation>
    </message>
    <message>
        <source>Unterverzeichnisse einbeziehen</source>
        <translation>Inclure les sous-dossiers</translation>
    </message>
    <message>
        <source>Checkbox rekursiv</source>
        <translation>Cherche aussi dans tous les dossiers du dossier source</translation>
    </message>
    <message>
        <source>Ausgabedaten</source>
        <translation>Sortie</translation>
    </message>
    <message>
        <source>Zielordner:</source>
        <translation>Destination&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip Ausgabepfad auswählen</source>
        <translation>Choisit le dossier où les images sont enregistrées</translation>
    </message>
    <message>
        <source>Zielformat:</source>
        <translation>Format&#xa0;:</translation>
    </message>
    <message>
        <source>Speicherformat wählen</source>
        <translation>Le format des images&#xa0;; plus de bits conservent des tons plus fins</translation>
    </message>
    <message>
        <source>Dateien auf Festplatte umsortieren</source>
        <translation>Classer les photos en dossiers</translation>
    </message>
    <message>
        <source>tooltip Dateien auf Festplatte umsortieren</source>
        <translation>Ne calcule rien, mais déplace les photos de chaque série dans un dossier à elles, dans le dossier de destination</translation>
    </message>
    <message>
        <source>Dateifilter</source>
        <translation>Filtre de fichiers</translation>
    </message>
    <message>
        <source>Dateityp:</source>
        <translation>Type de fichier&#xa0;:</translation>
    </message>
    <message>
        <source>tooltip Dateiextension Filter wählen</source>
        <translation>Ne prend que les photos de ce type</translation>
    </message>
    <message>
        <source>alle Bilder</source>
        <translation>Toutes les photos</translation>
    </message>
    <message>
        <source>Kamera RAW</source>
        <translation>Fichiers RAW</translation>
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
        <translation>Formats HDR</translation>
    </message>
    <message>
        <source>Textfilter:</source>
        <translation>Filtre de texte&#xa0;:</translation>
    </message>
    <message>
        <source>tooltip Textfilter eingeben</source>
        <translation>Ne prend que les photos dont le nom contient ce texte</translation>
    </message>
    <message>
        <source>Tooltip Textfilter zurücksetzen</source>
        <translation>Vide le filtre de texte et relance la recherche</translation>
    </message>
    <message>
        <source>Verarbeitung</source>
        <translation>Traitement</translation>
    </message>
    <message>
        <source>HDR Vorbereitung lumetra:</source>
        <translation>Préparation&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip HDR Vorbereiten lumetra</source>
        <translation>Comment les photos sont débruitées, accordées en luminosité et alignées au chargement</translation>
    </message>
    <message>
        <source>Algorithmus:</source>
        <translation>Méthode&#xa0;:</translation>
    </message>
    <message>
        <source>Batch HDR Preset lumetra</source>
        <translation>Comment les zones nettes de chaque série sont trouvées et assemblées</translation>
    </message>
    <message>
        <source>PP Voreinstellung:</source>
        <translation>Préréglage&#xa0;:</translation>
    </message>
    <message>
        <source>Batch PostProcessing Preset</source>
        <translation>Le rendu que reçoit chaque image</translation>
    </message>
    <message>
        <source>automatische Bildoptimierung</source>
        <translation>Optimisation automatique</translation>
    </message>
    <message>
        <source>tooltip automatische Bildoptimierung</source>
        <translation>Améliore le bruit, la luminosité, la clarté, la couleur et la netteté de chaque image enregistrée</translation>
    </message>
    <message>
        <source>Batch Belichtungsreihenbereich</source>
        <translation>Les séries trouvées dans le dossier source</translation>
    </message>
    <message>
        <source>Button alle Reihen aktivieren</source>
        <translation>Activer toutes les séries</translation>
    </message>
    <message>
        <source>alle Reihen aktivieren</source>
        <translation>Coche chaque série</translation>
    </message>
    <message>
        <source>Button alle Reihen deaktivieren</source>
        <translation>Désactiver toutes les séries</translation>
    </message>
    <message>
        <source>alle Reihen deaktivieren</source>
        <translation>Décoche chaque série</translation>
    </message>
    <message>
        <source>Button 1-Bild Reihen entfernen</source>
        <translation>Retirer les photos isolées</translation>
    </message>
    <message>
        <source>1-Bild Reihen entfernen</source>
        <translation>Retire de la liste les séries qui n’ont qu’une photo</translation>
    </message>
    <message>
        <source>Stapelverarbeitung auf Standardwerte zurücksetzen</source>
        <translation>Vide la liste et réinitialise dossiers, format, méthode et préréglage</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Stapelverarbeitung Abbrechen</source>
        <translation>Ferme la fenêtre sans rien enregistrer</translation>
    </message>
    <message>
        <source>Stapelverarbeitung starten</source>
        <translation>Traite toutes les séries cochées</translation>
    </message>
    <message>
        <source>Batchbutton Beenden</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>Browser beenden</source>
        <translation>Ferme la fenêtre sans ouvrir de série</translation>
    </message>
    <message>
        <source>Bildsequenz-Browser</source>
        <translation>Navigateur de séries</translation>
    </message>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Traitement par lots</translation>
    </message>
    <message>
        <source>Batch Dateisortierung wurde aktiviert.</source>
        <translation>Les photos ne seront pas empilées mais déplacées&#xa0;: chaque série dans son propre dossier, dans le dossier de destination. Elles ne seront plus dans le dossier source.</translation>
    </message>
    <message numerus="yes">
        <source>%1 von %n Bildsequenz(en) einsortiert in %2</source>
        <translation>
            <numerusform>Séries classées&#xa0;: %1 sur %n, dans %2</numerusform>
            <numerusform>Séries classées&#xa0;: %1 sur %n, dans %2</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 von %n Bildsequenz(en) gespeichert in %2</source>
        <translation>
            <numerusform>Séries enregistrées&#xa0;: %1 sur %n, dans %2</numerusform>
            <numerusform>Séries enregistrées&#xa0;: %1 sur %n, dans %2</numerusform>
        </translation>
    </message>
    <message>
        <source>Die Datei ist ein früheres Ergebnis der anderen Fotos.</source>
        <translation>Le fichier est un ancien résultat des autres photos.</translation>
    </message>
    <message numerus="yes">
        <source>%n ausgelassen</source>
        <translation>
            <numerusform>%n laissé de côté</numerusform>
            <numerusform>%n laissés de côté</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n Bildsequenz(en) sind nach dem Abbruch übrig. Soll das Fenster trotzdem geschlossen werden? Die Liste geht dabei verloren.</source>
        <translation>
            <numerusform>Il reste %n série après l’arrêt. Fermer quand même la fenêtre&#xa0;? La liste sera perdue.</numerusform>
            <numerusform>Il reste %n séries après l’arrêt. Fermer quand même la fenêtre&#xa0;? La liste sera perdue.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>HDRBenchmarkWindow</name>
    <message>
        <source>Benchmark Window Title</source>
        <translation>Test de performance</translation>
    </message>
    <message>
        <source>Benchmark Exit</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>tooltip BenchnarkWindow verlassen</source>
        <translation>Met fin au test de performance</translation>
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
        <translation>Traitement par lots</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Megapixel/Sekunde</source>
        <translation>mégapixels/seconde</translation>
    </message>
</context>
</TS>
