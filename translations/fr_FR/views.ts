<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>CGeometryPainter</name>
    <message>
        <source>Geometry Painter</source>
        <translation>Limiter l’effet</translation>
    </message>
    <message>
        <source>Rundung</source>
        <translation>Forme</translation>
    </message>
    <message>
        <source>Raute</source>
        <translation>Losange</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>Rectangle</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Exponent</source>
        <translation>Fait de la forme choisie un losange, une ellipse ou un rectangle</translation>
    </message>
    <message>
        <source>Schärfe</source>
        <translation>Bord</translation>
    </message>
    <message>
        <source>Weich</source>
        <translation>Doux</translation>
    </message>
    <message>
        <source>Scharf</source>
        <translation>Net</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Sharpness</source>
        <translation>Estompe l’effet vers le bord de la forme ou l’y arrête net</translation>
    </message>
    <message>
        <source>Stärke</source>
        <translation>Force</translation>
    </message>
    <message>
        <source>Gering</source>
        <translation>Faible</translation>
    </message>
    <message>
        <source>Hoch</source>
        <translation>Forte</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Intensity</source>
        <translation>Force avec laquelle la forme choisie applique ou retire l’effet</translation>
    </message>
    <message>
        <source>Reset</source>
        <translation>Réinitialiser</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Reset</source>
        <translation>Supprime toutes les formes : l’effet agit de nouveau sur toute l’image</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Supprimer toutes les formes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien wirklich gelöscht werden?</source>
        <translation>Voulez-vous vraiment supprimer toutes les formes ?</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Positive</source>
        <translation>Ajoute une forme dans laquelle l’effet agit. La souris ou les flèches la déplacent.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Negative</source>
        <translation>Ajoute une forme que l’effet épargne. La souris ou les flèches la déplacent.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Invert Selected</source>
        <translation>Inverse la forme choisie : elle exclut l’effet au lieu de l’appliquer, ou l’inverse</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Duplicate Selected</source>
        <translation>Place une copie de la forme choisie au centre de l’image</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Delete Selected</source>
        <translation>Supprime la forme choisie</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Invert All</source>
        <translation>Inverse toutes les formes</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Select Next Geometry</source>
        <translation>Choisit la forme suivante</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Select Previous Geometry</source>
        <translation>Choisit la forme précédente</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Terminer</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Beenden</source>
        <translation>Ferme la fenêtre ; les formes sont conservées</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries None</source>
        <translation>Montre l’image telle qu’elle sera</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries Single</source>
        <translation>Éclaire la zone où la forme choisie laisse agir l’effet. Clic droit : intensité</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries All</source>
        <translation>Éclaire la zone où toutes les formes laissent agir l’effet. Clic droit : intensité</translation>
    </message>
    <message>
        <source>Darstellung stark</source>
        <translation>Affichage fort</translation>
    </message>
    <message>
        <source>Darstellung normal</source>
        <translation>Affichage normal</translation>
    </message>
    <message>
        <source>Darstellung schwach</source>
        <translation>Affichage faible</translation>
    </message>
</context>
<context>
    <name>CStencilPainter</name>
    <message>
        <source>Stencil Painter</source>
        <translation>Supprimer poussières et rayures</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Zoom</source>
        <translation>Agrandit la vue. Si elle est trop petite, les corrections ne sont pas modifiables.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Show Variation</source>
        <translation>Ne montre que les écarts de luminosité : une poussière dans le ciel ressort en anneau</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Variation Intensity</source>
        <translation>Fait ressortir même de faibles écarts de luminosité</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Stencil Active</source>
        <translation>Montre l’image avec ou sans les corrections</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Show Sources</source>
        <translation>Montre où chaque correction prélève son morceau d’image</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Recalc All</source>
        <translation>Recherche de nouveau toutes les sources non placées à la main</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Delete All</source>
        <translation>Supprime toutes les corrections</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Taille</translation>
    </message>
    <message>
        <source>tooltip Stencil Window New Stencil</source>
        <translation>Le prochain clic sur l’image couvre l’endroit d’un morceau assorti. La souris ou les flèches déplacent la correction.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window New Stencil Size</source>
        <translation>Taille de la zone que couvre une nouvelle correction</translation>
    </message>
    <message>
        <source>Selektierter Bereich</source>
        <translation>Zone choisie</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Stencil Size</source>
        <translation>Redimensionne la correction choisie et recherche de nouveau sa source</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Best Match</source>
        <translation>Laisse de nouveau le programme trouver le meilleur morceau pour la correction choisie</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Delete</source>
        <translation>Supprime la correction choisie</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Terminer</translation>
    </message>
    <message>
        <source>tooltip Stencil Window Finish</source>
        <translation>Ferme la fenêtre et applique les corrections au résultat</translation>
    </message>
    <message>
        <source>Es steht nicht genug Arbeitsspeicher zur Verfügung.</source>
        <translation>La mémoire disponible est insuffisante.</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Alle Korrekturen löschen</source>
        <translation>Supprimer toutes les corrections</translation>
    </message>
    <message>
        <source>Sollen alle Korrekturen wirklich gelöscht werden?</source>
        <translation>Voulez-vous vraiment supprimer toutes les corrections ?</translation>
    </message>
    <message>
        <source>Korrektureinheiten</source>
        <translation>Corrections</translation>
    </message>
</context>
<context>
    <name>HDRExposureDockWidget</name>
    <message>
        <source>HDRExposureDockWidget lumetra</source>
        <translation>&lt;h3&gt;Série d&apos;images&lt;/h3&gt;&lt;p&gt;Les photos de la série d&apos;images, chacune avec son image et ses poids : ce qui y est clair vient de cette photo. Un clic montre l&apos;image en grand et d&apos;autres curseurs ; un second ramène au résultat. La coche désactive une photo.&lt;/p&gt;&lt;p&gt;Là où le résultat montre la mauvaise photo, peignez : le champ de couleur marque jusqu&apos;à trois photos en rouge, vert et bleu.&lt;/p&gt;&lt;p&gt;Quand l&apos;image est nette partout, choisissez un préréglage.&lt;/p&gt;</translation>
    </message>
    <message numerus="yes">
        <source>Bildsequenz mit %n Bild(ern)</source>
        <translation>
            <numerusform>Série d&apos;images avec %n photo</numerusform>
            <numerusform>Série d&apos;images avec %n photos</numerusform>
        </translation>
    </message>
    <message>
        <source>Bildsequenz</source>
        <translation>Série d&apos;images</translation>
    </message>
</context>
<context>
    <name>HDRExposureGroupBox</name>
    <message>
        <source>tooltip Belichtungsreihenbild an/aus</source>
        <translation>Active ou désactive la photo. Désactivée, elle ne compte pas dans le résultat.</translation>
    </message>
    <message>
        <source>tooltip Belichtungsreihenbild Lumetra</source>
        <translation>Montrer la photo en grand</translation>
    </message>
    <message>
        <source>tooltip Gewichtungsbild Lumetra</source>
        <translation>Montre où cette photo compte dans le résultat. Plus c&apos;est clair, plus elle compte.</translation>
    </message>
    <message>
        <source>tooltip Gewichtungsfarbe Lumetra</source>
        <translation>Marquer la photo pour peindre des poids</translation>
    </message>
    <message>
        <source>Tooltip Bild nach oben</source>
        <translation>Monter la photo</translation>
    </message>
    <message>
        <source>Tooltip Bild nach unten</source>
        <translation>Descendre la photo</translation>
    </message>
    <message>
        <source>Master</source>
        <translation>Maître</translation>
    </message>
    <message>
        <source>Bildebene hinzufügen</source>
        <translation>Ajouter un calque</translation>
    </message>
    <message>
        <source>tooltip Synthetisch checkbox</source>
        <translation>Ajoute une image tirée de la photo maîtresse avec une autre exposition. Pour les sujets aux zones claires et sombres.</translation>
    </message>
    <message>
        <source>Bild entfernen</source>
        <translation>Retirer la photo de la série d&apos;images</translation>
    </message>
    <message>
        <source>Globales Gewicht</source>
        <translation>Poids global</translation>
    </message>
    <message>
        <source>schwach</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>stark</source>
        <translation>fort</translation>
    </message>
    <message>
        <source>tooltip Global weight lumetra slider</source>
        <translation>Poids de toute la photo. À augmenter si elle montre le mieux le sujet.</translation>
    </message>
    <message>
        <source>Belichtungswert</source>
        <translation>Exposition</translation>
    </message>
    <message>
        <source>dunkel</source>
        <translation>sombre</translation>
    </message>
    <message>
        <source>hell</source>
        <translation>clair</translation>
    </message>
    <message>
        <source>tooltip EV Lumetra slider</source>
        <translation>Assombrit ou éclaircit la photo. L&apos;accorde aux autres.</translation>
    </message>
</context>
<context>
    <name>HDRImagePreview</name>
    <message>
        <source>Vorschaumodus an/aus</source>
        <translation>Calcule avec un petit aperçu, plus rapide. À désactiver pour le contrôle final.</translation>
    </message>
    <message>
        <source>Tooltip DisplayQuality</source>
        <translation>Lisser l&apos;image agrandie</translation>
    </message>
    <message>
        <source>Tooltip Depthmap anzeigen</source>
        <translation>Montrer la carte de profondeur</translation>
    </message>
    <message>
        <source>Originalgröße</source>
        <translation>Taille d&apos;origine</translation>
    </message>
    <message>
        <source>Zoomfaktor</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>kleiner</source>
        <translation>petit</translation>
    </message>
    <message>
        <source>größer</source>
        <translation>grand</translation>
    </message>
    <message>
        <source>passende Größe</source>
        <translation>Adapter à la fenêtre</translation>
    </message>
    <message>
        <source>Zusatzfunktionen ein-/ausblenden</source>
        <translation>Afficher ou masquer les boutons de symétrie et de rotation</translation>
    </message>
    <message>
        <source>horizontal spiegeln</source>
        <translation>Retourner toutes les photos horizontalement</translation>
    </message>
    <message>
        <source>vertikal spiegeln</source>
        <translation>Retourner toutes les photos verticalement</translation>
    </message>
    <message>
        <source>90 Grad nach links drehen</source>
        <translation>Faire pivoter toutes les photos de 90 degrés vers la gauche</translation>
    </message>
    <message>
        <source>90 Grad nach rechts drehen</source>
        <translation>Faire pivoter toutes les photos de 90 degrés vers la droite</translation>
    </message>
    <message>
        <source>Tooltip Brushtype</source>
        <translation>Forme du pinceau</translation>
    </message>
    <message>
        <source>Kreis</source>
        <translation>Cercle</translation>
    </message>
    <message>
        <source>Quadrat</source>
        <translation>Carré</translation>
    </message>
    <message>
        <source>Raute</source>
        <translation>Losange</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>Rectangle</translation>
    </message>
    <message>
        <source>Stab</source>
        <translation>Barre</translation>
    </message>
    <message>
        <source>Dreieck</source>
        <translation>Triangle</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacité</translation>
    </message>
    <message>
        <source>tooltip m_pBrushOpacitySlider</source>
        <translation>Effet de chaque trait</translation>
    </message>
    <message>
        <source>Pinsel kleiner</source>
        <translation>Pinceau plus petit</translation>
    </message>
    <message>
        <source>Brushsize</source>
        <translation>Taille du pinceau</translation>
    </message>
    <message>
        <source>tooltip m_pBrushSlider</source>
        <translation>Taille du pinceau par rapport à la photo</translation>
    </message>
    <message>
        <source>Pinsel größer</source>
        <translation>Pinceau plus grand</translation>
    </message>
    <message>
        <source>m_pWeightZeroButton</source>
        <translation>Montrer l&apos;image seule</translation>
    </message>
    <message>
        <source>Weight blending</source>
        <translation>Afficher les poids</translation>
    </message>
    <message>
        <source>m_pWeightSlider</source>
        <translation>Montre sur l&apos;image, en rouge, vert et bleu, où comptent les photos marquées. Pour contrôler en peignant.</translation>
    </message>
    <message>
        <source>zero</source>
        <translation>image</translation>
    </message>
    <message>
        <source>full</source>
        <translation>poids</translation>
    </message>
    <message>
        <source>m_pWeightFullButton</source>
        <translation>Montrer les poids seuls</translation>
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
</context>
<context>
    <name>PainterWindow</name>
    <message>
        <source>Tastatur: %1</source>
        <translation>Clavier : %1</translation>
    </message>
</context>
<context>
    <name>PreviewLabel</name>
    <message>
        <source>Leertaste zum stoppen</source>
        <translation>Échap pour arrêter</translation>
    </message>
    <message>
        <source>Vorschaubilder werden erzeugt</source>
        <translation>Création des aperçus</translation>
    </message>
    <message>
        <source>Bitte einen Moment Geduld</source>
        <translation>Un instant, s&apos;il vous plaît</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Neuberechnung</source>
        <translation>Nouveau calcul</translation>
    </message>
</context>
</TS>
