<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>CCompareDockWidget</name>
    <message>
        <source>Compare Window</source>
        <translation>Comparaison</translation>
    </message>
    <message>
        <source>tooltip Compare Window Vertikal</source>
        <translation>Partage l’image verticalement. Le côté plein de l’icône montre l’état d’avant.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Horizontal</source>
        <translation>Partage l’image horizontalement. Le côté plein de l’icône montre l’état d’avant.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Diagonal1</source>
        <translation>Partage l’image du coin inférieur gauche au coin supérieur droit. Le côté plein de l’icône montre l’état d’avant.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Diagonal2</source>
        <translation>Partage l’image du coin supérieur gauche au coin inférieur droit. Le côté plein de l’icône montre l’état d’avant.</translation>
    </message>
    <message>
        <source>tooltip Compare Window Buffer Flip</source>
        <translation>Échange les côtés de l’avant et de l’après</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Toggle</source>
        <translation>Hachure dans la comparaison les luminosités choisies, par exemple les ombres bouchées et les hautes lumières brûlées</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Mode</source>
        <translation>Change ce qui est hachuré&#xa0;: les luminosités proches des deux limites, entre elles ou en dehors</translation>
    </message>
    <message>
        <source>tooltip Compare Window Luminance Thresholds</source>
        <translation>Les limites des luminosités hachurées. Un double-clic réinitialise une limite.</translation>
    </message>
</context>
<context>
    <name>CCropWindow</name>
    <message>
        <source>Crop Window Exposure Series Title</source>
        <translation>Recadrer la série</translation>
    </message>
    <message>
        <source>Crop Window Title</source>
        <translation>Recadrage et légende</translation>
    </message>
    <message>
        <source>tooltip Crop Window Aspect Free</source>
        <translation>Proportions libres&#xa0;: déplacez les coins et les côtés un à un. Un double-clic dans le cadre rétablit l’image entière. Les flèches le déplacent&#xa0;; avec Maj, elles changent sa taille.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Aspect Ratio</source>
        <translation>Le cadre garde ce rapport entre largeur et hauteur.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines None</source>
        <translation>Affiche le cadre sans repères.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines GoldenerSchnitt</source>
        <translation>Repères selon le nombre d’or, pour placer le sujet. Ils ne sont pas enregistrés.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Helplines Drittel</source>
        <translation>Repères selon la règle des tiers, pour placer le sujet. Ils ne sont pas enregistrés.</translation>
    </message>
    <message>
        <source>Texteingabe</source>
        <translation>Légende</translation>
    </message>
    <message>
        <source>tooltip Crop Window SubTitle</source>
        <translation>Ce texte est écrit en blanc dans l’image enregistrée&#xa0;: un titre, par exemple, ou votre nom.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Background</source>
        <translation>Place un bandeau sombre derrière le texte, pour qu’il reste lisible sur un fond clair.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Small</source>
        <translation>Petits caractères, pour une signature par exemple.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Normal</source>
        <translation>Caractères moyens, pour une légende par exemple.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Font Large</source>
        <translation>Grands caractères, pour un titre par exemple.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Position Bottom</source>
        <translation>Le texte se place en bas du cadre.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Position Top</source>
        <translation>Le texte se place en haut du cadre.</translation>
    </message>
    <message>
        <source>Reset</source>
        <translation>Réinitialiser</translation>
    </message>
    <message>
        <source>tooltip Crop Window Reset</source>
        <translation>Revient à l’image entière, sans texte ni repères.</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Appliquer</translation>
    </message>
    <message>
        <source>tooltip Crop Window Exposure Series Übernehmen</source>
        <translation>Recadre toutes les photos chargées et les empile à nouveau. Leurs fichiers restent inchangés&#xa0;; seul un point d’annulation créé auparavant permet de revenir en arrière.</translation>
    </message>
    <message>
        <source>Speichern</source>
        <translation>Enregistrer</translation>
    </message>
    <message>
        <source>tooltip Crop Window Speichern</source>
        <translation>Enregistre ce cadrage en taille réelle. Les photos et le projet restent entiers.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>tooltip Crop Window Exposure Series Abbrechen</source>
        <translation>Laisse les photos telles quelles.</translation>
    </message>
    <message>
        <source>tooltip Crop Window Abbrechen</source>
        <translation>Ferme la fenêtre sans enregistrer l’image. Le recadrage et la légende restent comme avant.</translation>
    </message>
    <message>
        <source>Ausschnitt</source>
        <translation>Cadre</translation>
    </message>
    <message>
        <source>Die Pfeiltasten verschieben ihn, mit Umschalt ändern sie seine Größe.</source>
        <translation>Les flèches le déplacent&#xa0;; avec Maj, elles changent sa taille.</translation>
    </message>
</context>
<context>
    <name>CGeometryPainter</name>
    <message>
        <source>Geometry Painter</source>
        <translation>Limiter le filtre</translation>
    </message>
    <message>
        <source>Rundung</source>
        <translation>Forme</translation>
    </message>
    <message>
        <source>Raute</source>
        <translation>losange</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>rectangle</translation>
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
        <translation>doux</translation>
    </message>
    <message>
        <source>Scharf</source>
        <translation>net</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Sharpness</source>
        <translation>Estompe le filtre vers le bord de la forme ou l’y arrête net</translation>
    </message>
    <message>
        <source>Stärke</source>
        <translation>Force</translation>
    </message>
    <message>
        <source>Gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>Hoch</source>
        <translation>forte</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Intensity</source>
        <translation>La force avec laquelle le filtre agit dans la forme choisie ou en est tenu à l’écart</translation>
    </message>
    <message>
        <source>Reset</source>
        <translation>Réinitialiser</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Reset</source>
        <translation>Supprime toutes les formes&#xa0;: le filtre agit de nouveau sur toute l’image</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Supprimer toutes les formes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien wirklich gelöscht werden?</source>
        <translation>Voulez-vous vraiment supprimer toutes les formes&#xa0;?</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Positive</source>
        <translation>Ajoute une forme dans laquelle le filtre agit. La souris ou les flèches la déplacent.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Add Negative</source>
        <translation>Ajoute une forme que le filtre épargne. La souris ou les flèches la déplacent.</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Invert Selected</source>
        <translation>Inverse la forme choisie&#xa0;: elle exclut le filtre au lieu de le laisser agir, ou l’inverse</translation>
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
        <translation>Ferme la fenêtre&#xa0;; les formes sont conservées</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries None</source>
        <translation>Montre l’image telle qu’elle sera</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries Single</source>
        <translation>Éclaire la zone où la forme choisie laisse agir le filtre. Clic droit&#xa0;: intensité</translation>
    </message>
    <message>
        <source>tooltip Geometry Window Display Geometries All</source>
        <translation>Éclaire la zone où toutes les formes ensemble laissent agir le filtre. Clic droit&#xa0;: intensité</translation>
    </message>
    <message>
        <source>Darstellung stark</source>
        <translation>Éclairer fortement</translation>
    </message>
    <message>
        <source>Darstellung normal</source>
        <translation>Éclairer normalement</translation>
    </message>
    <message>
        <source>Darstellung schwach</source>
        <translation>Éclairer faiblement</translation>
    </message>
</context>
<context>
    <name>CSequencePlayer</name>
    <message>
        <source>Sequence Player</source>
        <translation>Lecteur de séries</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Enable Image Blend</source>
        <translation>Passe d’une photo à l’autre en fondu</translation>
    </message>
    <message>
        <source>Gewichtung</source>
        <translation>Poids</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Weight Blend</source>
        <translation>Assombrit chaque photo là où elle n’apporte rien au résultat</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode PingPong</source>
        <translation>Lit les photos tour à tour en avant et en arrière</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode Forward</source>
        <translation>Lit les photos en avant puis recommence</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Mode Backward</source>
        <translation>Lit les photos en arrière puis recommence</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Play Pause</source>
        <translation>Lance ou suspend la lecture des photos</translation>
    </message>
    <message>
        <source>Geschwindigkeit</source>
        <translation>Vitesse</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Speed</source>
        <translation>La vitesse à laquelle les photos se succèdent</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Defaults</source>
        <translation>Réinitialise le fondu, les poids, le sens et la vitesse</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>tooltip Sequence Player Window Close</source>
        <translation>Ferme le lecteur. L’image reste telle quelle.</translation>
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
        <translation>Ne montre que les écarts de luminosité&#xa0;: une poussière dans le ciel ressort en anneau</translation>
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
        <translation>Recherche de nouveau toutes les sources non placées à la main. Utile si une correction se voit après une modification des filtres.</translation>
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
        <translation>Le prochain clic sur l’image recouvre l’endroit avec un morceau assorti. La souris ou les flèches déplacent la correction.</translation>
    </message>
    <message>
        <source>tooltip Stencil Window New Stencil Size</source>
        <translation>Taille de la zone que couvre une nouvelle correction</translation>
    </message>
    <message>
        <source>Selektierter Bereich</source>
        <translation>Correction choisie</translation>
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
        <translation>La mémoire ne suffit pas.</translation>
    </message>
    <message>
        <source>Alle Korrekturen löschen</source>
        <translation>Supprimer toutes les corrections</translation>
    </message>
    <message>
        <source>Sollen alle Korrekturen wirklich gelöscht werden?</source>
        <translation>Voulez-vous vraiment supprimer toutes les corrections&#xa0;?</translation>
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
        <translation>Ouvrir la position GPS dans Google Maps</translation>
    </message>
    <message>
        <source>tooltip GPS auf Google Maps öffnen</source>
        <translation>Montre dans le navigateur où la photo a été prise</translation>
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
        <translation>&lt;h3&gt;Série d’images&lt;/h3&gt;&lt;p&gt;Les photos de la série d’images, chacune avec son image et ses poids&#xa0;: ce qui y est clair vient de cette photo. Un clic montre l’image en grand et d’autres curseurs&#xa0;; un second ramène au résultat. La coche désactive une photo.&lt;/p&gt;&lt;p&gt;Là où le résultat montre la mauvaise photo, peignez&#xa0;: cliquez sur le champ de couleur de la bonne photo jusqu’à ce qu’il soit rouge, vert ou bleu. Le pinceau peint avec la photo qui porte sa couleur.&lt;/p&gt;&lt;p&gt;Quand l’image est nette partout, choisissez un préréglage.&lt;/p&gt;</translation>
    </message>
    <message numerus="yes">
        <source>Bildsequenz mit %n Bild(ern)</source>
        <translation>
            <numerusform>Série de %n photo</numerusform>
            <numerusform>Série de %n photos</numerusform>
        </translation>
    </message>
    <message>
        <source>Bildsequenz</source>
        <translation>Série d’images</translation>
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
        <translation>Montre où cette photo compte dans le résultat. Plus c’est clair, plus elle compte.</translation>
    </message>
    <message>
        <source>tooltip Gewichtungsfarbe Lumetra</source>
        <translation>Cliquez jusqu’à ce que ce champ ait une couleur. Le pinceau la prend aussi et peint alors cette photo dans l’image.</translation>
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
        <translation>Photo de référence</translation>
    </message>
    <message>
        <source>Bildebene hinzufügen</source>
        <translation>Ajouter une exposition</translation>
    </message>
    <message>
        <source>tooltip Synthetisch checkbox</source>
        <translation>Ajoute une photo tirée de la photo de référence, avec une autre exposition. Pour les sujets aux zones claires et sombres.</translation>
    </message>
    <message>
        <source>Bild entfernen</source>
        <translation>Retirer la photo de la série d’images</translation>
    </message>
    <message>
        <source>Globales Gewicht</source>
        <translation>Poids</translation>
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
        <translation>Assombrit ou éclaircit la photo. L’accorde aux autres.</translation>
    </message>
</context>
<context>
    <name>HDRHistogramDockWidget</name>
    <message>
        <source>Luminanz</source>
        <translation>Luminosité</translation>
    </message>
    <message>
        <source>tooltip Histogramm Luminanz</source>
        <translation>Montre la répartition de la luminosité dans l’image</translation>
    </message>
    <message>
        <source>R</source>
        <translation>R</translation>
    </message>
    <message>
        <source>tooltip Histogramm Rotanteil</source>
        <translation>Montre la répartition du rouge dans l’image</translation>
    </message>
    <message>
        <source>G</source>
        <translation>V</translation>
    </message>
    <message>
        <source>tooltip Histogramm Grünanteil</source>
        <translation>Montre la répartition du vert dans l’image</translation>
    </message>
    <message>
        <source>B</source>
        <translation>B</translation>
    </message>
    <message>
        <source>tooltip Histogramm Blauanteil</source>
        <translation>Montre la répartition du bleu dans l’image</translation>
    </message>
    <message>
        <source>kumulativ</source>
        <translation>Cumulé</translation>
    </message>
    <message>
        <source>tooltip Histogramm kumulativ</source>
        <translation>Montre pour chaque luminosité quelle part de l’image est au plus aussi claire</translation>
    </message>
    <message>
        <source>tooltip Histogramm groß</source>
        <translation>Un clic affiche l’histogramme en grand à la place de l’image, un second de nouveau l’image</translation>
    </message>
</context>
<context>
    <name>HDRHistoryView</name>
    <message>
        <source>keine Einträge gefunden</source>
        <translation>Aucune entrée</translation>
    </message>
    <message>
        <source>Eintrag</source>
        <translation>Entrée</translation>
    </message>
    <message>
        <source>Megapixel</source>
        <translation>Mégapixels</translation>
    </message>
    <message>
        <source>Auflösung</source>
        <translation>Résolution</translation>
    </message>
    <message>
        <source>Kameradaten</source>
        <translation>Données de l’appareil</translation>
    </message>
    <message>
        <source>Hinzugefügt</source>
        <translation>Ajouté</translation>
    </message>
    <message>
        <source>History</source>
        <translation>Historique</translation>
    </message>
    <message>
        <source>tooltip History Bilder</source>
        <translation>Affiche les séries qui ont été chargées</translation>
    </message>
    <message>
        <source>tooltip History Projekte</source>
        <translation>Affiche les projets sur lesquels on a travaillé</translation>
    </message>
    <message>
        <source>Heute</source>
        <translation>Aujourd’hui</translation>
    </message>
    <message>
        <source>Letzte %1 Tage</source>
        <translation>%1 derniers jours</translation>
    </message>
    <message>
        <source>tooltip History Zeitraum</source>
        <translation>N’affiche que les entrées de cette période</translation>
    </message>
    <message>
        <source>tooltip History abspielen</source>
        <translation>Parcourt les entrées automatiquement</translation>
    </message>
    <message>
        <source>tooltip History löschen</source>
        <translation>Supprime toutes les entrées. Les photos et les projets sont conservés.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>tooltip History verlassen</source>
        <translation>Ferme la fenêtre sans choisir d’entrée</translation>
    </message>
    <message>
        <source>Zum ersten Eintrag</source>
        <translation>À la première entrée</translation>
    </message>
    <message>
        <source>Eine Seite zurück</source>
        <translation>Page précédente</translation>
    </message>
    <message>
        <source>Einen Eintrag zurück</source>
        <translation>Entrée précédente</translation>
    </message>
    <message>
        <source>Einen Eintrag weiter</source>
        <translation>Entrée suivante</translation>
    </message>
    <message>
        <source>Eine Seite weiter</source>
        <translation>Page suivante</translation>
    </message>
    <message>
        <source>Zum letzten Eintrag</source>
        <translation>À la dernière entrée</translation>
    </message>
    <message>
        <source>Bilder</source>
        <translation>Séries d’images</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projets</translation>
    </message>
    <message>
        <source>History löschen?</source>
        <translation>Supprimer l’historique</translation>
    </message>
    <message>
        <source>Wollen Sie alle History Einträge endgültig löschen?</source>
        <translation>Voulez-vous supprimer toutes les entrées&#xa0;?</translation>
    </message>
    <message>
        <source>Nicht alle Einträge konnten gelöscht werden.</source>
        <translation>Certaines entrées n’ont pas pu être supprimées.</translation>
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
        <translation>Lisser l’image agrandie</translation>
    </message>
    <message>
        <source>Tooltip Depthmap anzeigen</source>
        <translation>Montrer la carte de profondeur</translation>
    </message>
    <message>
        <source>Originalgröße</source>
        <translation>Taille d’origine, 100&#xa0;%. En mode aperçu, c’est la taille de l’aperçu&#xa0;: désactivez-le pour voir chaque pixel des photos.</translation>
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
        <translation>La force de chaque trait</translation>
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
        <translation>Montrer l’image seule</translation>
    </message>
    <message>
        <source>Weight blending</source>
        <translation>Afficher les poids</translation>
    </message>
    <message>
        <source>m_pWeightSlider</source>
        <translation>Montre sur l’image, en rouge, vert et bleu, où comptent les photos marquées. Pour contrôler en peignant.</translation>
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
    <message>
        <source>Bild</source>
        <translation>Image</translation>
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
        <translation>Recentrer</translation>
    </message>
    <message>
        <source>tooltip Panoramaview reset</source>
        <translation>Regarde de nouveau le centre de l’image</translation>
    </message>
    <message>
        <source>tooltip Panoramaview MouseVertikalInvert</source>
        <translation>Inverse le mouvement de la vue quand on glisse vers le haut ou le bas</translation>
    </message>
    <message>
        <source>tooltip Panoramaview MouseHorizontalInvert</source>
        <translation>Inverse le mouvement de la vue quand on glisse vers la gauche ou la droite</translation>
    </message>
    <message>
        <source>Panorama Automatic</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>tooltip Panoramaview automatic</source>
        <translation>Laisse la vue parcourir le panorama d’elle-même</translation>
    </message>
    <message>
        <source>Panorama Exit</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>tooltip Panoramaview verlassen</source>
        <translation>Ferme le panorama. L’image reste telle quelle.</translation>
    </message>
</context>
<context>
    <name>HDRTimelineDockWidget</name>
    <message>
        <source>tooltip Timeline-Punkt einladen</source>
        <translation>Revient à cet état. Vos modifications depuis lors deviennent d’abord un point d’annulation.</translation>
    </message>
    <message>
        <source>tooltip Timeline-Punkt löschen</source>
        <translation>Supprime ce point d’annulation. L’image reste telle quelle.</translation>
    </message>
    <message>
        <source>Undo-Eintrag</source>
        <translation>point d’annulation</translation>
    </message>
    <message>
        <source>Undo-Einträge</source>
        <translation>points d’annulation</translation>
    </message>
    <message>
        <source>verfügbar</source>
        <translation>disponibles</translation>
    </message>
    <message>
        <source>Löschen eines Undo-Punktes</source>
        <translation>Supprimer un point d’annulation</translation>
    </message>
    <message>
        <source>Soll dieser Undo-Punkt wirklich gelöscht werden?</source>
        <translation>Voulez-vous vraiment supprimer ce point d’annulation&#xa0;?</translation>
    </message>
    <message>
        <source>Der Undo-Punkt konnte nicht gelöscht werden:</source>
        <translation>Le point d’annulation n’a pas pu être supprimé&#xa0;:</translation>
    </message>
    <message>
        <source>Noch kein Undo-Punkt. „Bearbeiten &gt; Undo-Punkt setzen“ hält den jetzigen Stand fest.</source>
        <translation>Aucun point d’annulation. «&#xa0;Édition › Créer un point d’annulation&#xa0;» conserve l’état actuel.</translation>
    </message>
    <message>
        <source>GB</source>
        <translation>Go</translation>
    </message>
</context>
<context>
    <name>PainterWindow</name>
    <message>
        <source>Tastatur: %1</source>
        <translation>Clavier&#xa0;: %1</translation>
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
        <translation>Un instant, s’il vous plaît</translation>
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
