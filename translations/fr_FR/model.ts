<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Die maximale Anzahl ladbarer Bilddateien ist erreicht.</source>
        <translation>Une série d’images ne peut pas contenir plus de photos.</translation>
    </message>
    <message>
        <source>Unnötige Bereiche werden entfernt</source>
        <translation>Suppression des bords</translation>
    </message>
    <message>
        <source>wird temporär umbelichtet</source>
        <translation>est éclaircie ou assombrie pour la comparaison</translation>
    </message>
    <message>
        <source>Berechne Bildausrichtung</source>
        <translation>Alignement des photos</translation>
    </message>
    <message>
        <source>Erstelle Preview Belichtungsreihe</source>
        <translation>Création de l’aperçu de la série d’images</translation>
    </message>
    <message>
        <source>Ermittle Geisterbilder</source>
        <translation>Recherche des images fantômes</translation>
    </message>
    <message>
        <source>Bild wird vorbereitet</source>
        <translation>Préparation de la photo</translation>
    </message>
    <message>
        <source>Es konnten nicht alle Bilder geladen werden.</source>
        <translation>Certaines photos n’ont pas pu être chargées.</translation>
    </message>
    <message>
        <source>HDR-Berechnung abgeschlossen</source>
        <translation>L’image est prête</translation>
    </message>
    <message>
        <source>Speichere Projektdatei.</source>
        <translation>Enregistrement du projet</translation>
    </message>
    <message>
        <source>Bitte Geduld</source>
        <translation>Veuillez patienter</translation>
    </message>
    <message>
        <source>Dateifehler:</source>
        <translation>Erreur de fichier&#xa0;:</translation>
    </message>
    <message>
        <source>Eine Datei konnte nicht geschrieben werden</source>
        <translation>Un fichier n’a pas pu être écrit</translation>
    </message>
    <message>
        <source>Projekt gespeichert</source>
        <translation>Projet enregistré</translation>
    </message>
    <message>
        <source>Die Bildgröße des Projekts ist ungültig.</source>
        <translation>La taille d’image du projet n’est pas valable.</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt:</source>
        <translation>Un fichier du projet manque ou est endommagé&#xa0;:</translation>
    </message>
    <message>
        <source>Lade Projektdatei.</source>
        <translation>Chargement du projet</translation>
    </message>
    <message>
        <source>Projekt could not be loaded</source>
        <translation>Le projet n’a pas pu être chargé</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt</source>
        <translation>Un fichier du projet manque ou est endommagé</translation>
    </message>
    <message>
        <source>Erzeuge Previewbilder</source>
        <translation>Création des aperçus</translation>
    </message>
    <message>
        <source>Erzeuge synthetische Bilder</source>
        <translation>Calcul d’expositions supplémentaires</translation>
    </message>
    <message>
        <source>Projekt geladen</source>
        <translation>Projet chargé</translation>
    </message>
    <message>
        <source>Berechne Belichtungsreihen Optimierung</source>
        <translation>Égalisation des expositions</translation>
    </message>
    <message>
        <source>Belichtungsreihen Optimierung abgeschlossen</source>
        <translation>Les expositions sont égalisées</translation>
    </message>
    <message>
        <source>Das Foto wurde auf das Seitenverhältnis des ersten verzerrt.</source>
        <translation>La photo a été déformée pour prendre les proportions de la première.</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird komprimiert</source>
        <translation>Enregistrement de la photo</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird dekomprimiert</source>
        <translation>Lecture de la photo</translation>
    </message>
    <message>
        <source>Belichtungen werden ermittelt</source>
        <translation>Mesure des expositions</translation>
    </message>
    <message>
        <source>Glätte Geisterbildbereiche</source>
        <translation>Lissage des bords des images fantômes</translation>
    </message>
    <message>
        <source>Megapixel/s</source>
        <translation>mégapixels/s</translation>
    </message>
    <message>
        <source>Der Arbeitsspeicher reicht nicht. Alle Fotos bleiben, wie sie waren.</source>
        <translation>La mémoire ne suffit pas. Toutes les photos restent telles quelles.</translation>
    </message>
    <message>
        <source>Für die Tiefenkarte reicht der Arbeitsspeicher nicht.</source>
        <translation>La mémoire ne suffit pas pour la carte de profondeur.</translation>
    </message>
</context>
<context>
    <name>CImageLoader</name>
    <message>
        <source>Ladevorgang</source>
        <translation>Chargement</translation>
    </message>
    <message>
        <source>Lade Bild</source>
        <translation>Chargement de la photo</translation>
    </message>
    <message>
        <source>Prüfe Datei</source>
        <translation>Vérification du fichier</translation>
    </message>
</context>
<context>
    <name>CLoadThread</name>
    <message>
        <source>Datei ist kein Bild</source>
        <translation>Le fichier n’est pas une photo</translation>
    </message>
</context>
<context>
    <name>IExposure</name>
    <message>
        <source>Es steht nicht genügend Arbeitsspeicher zur Verfügung.</source>
        <translation>La mémoire ne suffit pas.</translation>
    </message>
    <message>
        <source>Ein Schritt der Bildvorbereitung konnte nicht ausgeführt werden.</source>
        <translation>Une étape de la préparation n’a pas pu être exécutée.</translation>
    </message>
    <message>
        <source>Datei konnte nicht geladen werden.</source>
        <translation>Le fichier n’a pas pu être chargé.</translation>
    </message>
    <message>
        <source>Bilddatei übersteigt die Maximalgröße der 32-Bit Version.</source>
        <translation>La photo est trop grande.</translation>
    </message>
    <message>
        <source>Es steht nicht genug Arbeitsspeicher zur Verfügung.</source>
        <translation>La mémoire ne suffit pas.</translation>
    </message>
    <message>
        <source>Die Datei ist unvollständig, ein Teil des Fotos fehlt.</source>
        <translation>Le fichier est incomplet, une partie de la photo manque.</translation>
    </message>
    <message>
        <source>wird als HDR .%1 gespeichert.</source>
        <translation>est enregistrée au format .%1.</translation>
    </message>
    <message>
        <source>Eine TIFF-Datei kann nicht größer als 4 GB werden.</source>
        <translation>Un fichier TIFF ne peut pas dépasser 4 Go.</translation>
    </message>
    <message>
        <source>Farbprofil und Kameradaten konnten nicht gelesen werden. Im gespeicherten Bild fehlen sie.</source>
        <translation>Le profil de couleurs et les données de l’appareil n’ont pas pu être lus. Ils manquent dans l’image enregistrée.</translation>
    </message>
    <message>
        <source>Diese Art von TIFF, zum Beispiel mit Lab- oder CMYK-Farben, kann nicht gelesen werden. Speichern Sie das Foto als RGB ohne weitere Kanäle.</source>
        <translation>Ce type de TIFF, par exemple en couleurs Lab ou CMJN, ne peut pas être lu. Enregistrez la photo en RVB sans canaux supplémentaires.</translation>
    </message>
</context>
<context>
    <name>LevelReader</name>
    <message>
        <source>Eine seiner Dateien ist beschädigt.</source>
        <translation>L’un de ses fichiers est endommagé.</translation>
    </message>
</context>
<context>
    <name>PictureFormat</name>
    <message>
        <source>TIF 8-Bit (*.tif)</source>
        <translation>TIFF 8 bits (*.tif)</translation>
    </message>
    <message>
        <source>Jpeg 8-Bit (*.jpg)</source>
        <translation>JPEG 8 bits (*.jpg)</translation>
    </message>
    <message>
        <source>TIFF 16-Bit (*.tiff)</source>
        <translation>TIFF 16 bits (*.tiff)</translation>
    </message>
    <message>
        <source>PNG 16-Bit (*.png)</source>
        <translation>PNG 16 bits (*.png)</translation>
    </message>
    <message>
        <source>Jpeg 16-Bit (*.jp2)</source>
        <translation>JPEG 2000 (*.jp2)</translation>
    </message>
    <message>
        <source>Radiance RGBE (*.hdr)</source>
        <translation>Radiance HDR (*.hdr)</translation>
    </message>
    <message>
        <source>Open EXR (*.exr)</source>
        <translation>OpenEXR (*.exr)</translation>
    </message>
    <message>
        <source>TIFF 32-Bit (*.tif32)</source>
        <translation>TIFF 32 bits (*.tif32)</translation>
    </message>
    <message>
        <source>Portable Floatmap 32-Bit (*.pfm)</source>
        <translation>Portable Float Map (*.pfm)</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Bilder laden</source>
        <translation>Chargement des photos</translation>
    </message>
    <message>
        <source>RAW-Entwicklung</source>
        <translation>Développement RAW</translation>
    </message>
    <message>
        <source>Bildausrichtung</source>
        <translation>Alignement des photos</translation>
    </message>
    <message>
        <source>Geisterbildkorrektur</source>
        <translation>Suppression des images fantômes</translation>
    </message>
    <message>
        <source>Ladevorgang</source>
        <translation>Chargement</translation>
    </message>
    <message>
        <source>Focus-Stack Erzeugung</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Belichtungsoptimierung</source>
        <translation>Égalisation des expositions</translation>
    </message>
    <message>
        <source>Bildvorbereitung</source>
        <translation>Préparation des photos</translation>
    </message>
</context>
</TS>
