<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>CRawModule</name>
    <message>
        <source>Unbearbeitet</source>
        <translation>Sans retouche</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Reset To Defaults</source>
        <translation>Met tous les curseurs en position neutre&#xa0;: les photos ne sont pas modifiées.</translation>
    </message>
    <message>
        <source>Anwenden</source>
        <translation>Appliquer</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Anwenden</source>
        <translation>Développe toutes les photos chargées et les empile à nouveau. Leurs fichiers restent inchangés. Un second développement s’ajoute au premier&#xa0;; seul un point d’annulation créé auparavant permet de revenir en arrière. Les poids peints et les corrections des poussières ne suivent pas une correction de la distorsion.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Schließen</source>
        <translation>Laisse les photos telles quelles.</translation>
    </message>
    <message>
        <source>Raw Adjust Window</source>
        <translation>Développement RAW</translation>
    </message>
    <message>
        <source>Für die Vorschau reicht der Arbeitsspeicher nicht. Das Foto wird unbearbeitet gezeigt.</source>
        <translation>La mémoire ne suffit pas pour l’aperçu. La photo est affichée sans retouche.</translation>
    </message>
</context>
<context>
    <name>CRawModuleControls</name>
    <message>
        <source>Automatisch einpassen</source>
        <translation>Ajuster automatiquement</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window DistortionAutofit</source>
        <translation>Agrandit l’image corrigée jusqu’à ce qu’aucun coin ne reste vide</translation>
    </message>
    <message>
        <source>360-Grad Panorama-Modus</source>
        <translation>Panorama à 360 degrés</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window PanoramaMode</source>
        <translation>Traite les bords gauche et droit comme voisins, pour qu’un panorama complet reste sans raccord visible</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe Zurücksetzen</source>
        <translation>Annule la modification de cette couleur</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe Pipette</source>
        <translation>Cliquez ensuite sur un élément blanc ou gris de l’image pour retirer la dominante. Un clic sur une autre commande annule.</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Couleur</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Farbe</source>
        <translation>Rouge, vert et bleu de la couleur qui doit devenir neutre dans l’image</translation>
    </message>
</context>
<context>
    <name>CRawModuleExposure</name>
    <message>
        <source>Masterbild</source>
        <translation>Photo de référence</translation>
    </message>
</context>
<context>
    <name>CRawModuleOptions</name>
    <message>
        <source>tooltip Raw Adjust Window Smooth Transform</source>
        <translation>Lisse les pixels de l’affichage. Les photos n’en sont pas modifiées.</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Zoom</source>
        <translation>Agrandit l’affichage. Faites glisser l’image pour la déplacer&#xa0;; le bouton droit la montre sans retouche.</translation>
    </message>
</context>
<context>
    <name>CRawModuleProfileControls</name>
    <message>
        <source>tooltip Raw Adjust Window Reset To Profile</source>
        <translation>Ramène tous les curseurs aux valeurs du profil choisi</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Save Profile</source>
        <translation>Enregistre les valeurs actuelles dans le profil choisi</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Set Auto Profile</source>
        <translation>Choisit le profil de l’appareil qui a pris ces photos</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window List Of Profiles</source>
        <translation>Développe avec les valeurs enregistrées pour un appareil</translation>
    </message>
    <message>
        <source>Profile (%1):</source>
        <translation>Profils (%1)&#xa0;:</translation>
    </message>
    <message>
        <source>Profil speichern</source>
        <translation>Enregistrer le profil</translation>
    </message>
    <message>
        <source>Das Profil konnte nicht gespeichert werden:
%1</source>
        <translation>Le profil n’a pas pu être enregistré&#xa0;:
%1</translation>
    </message>
    <message>
        <source>Soll das Profil gespeichert werden?</source>
        <translation>Voulez-vous enregistrer le profil&#xa0;?</translation>
    </message>
    <message>
        <source>Unbekannte Kamera</source>
        <translation>Appareil inconnu</translation>
    </message>
    <message>
        <source>Schon entwickelt</source>
        <translation>Déjà développées</translation>
    </message>
</context>
<context>
    <name>CRawModuleSelector</name>
    <message>
        <source>tooltip Raw Adjust Window Category Selector All</source>
        <translation>Afficher tous les groupes</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Category Selector %1</source>
        <translation>Afficher seulement le groupe «&#xa0;%1&#xa0;»</translation>
    </message>
</context>
<context>
    <name>CRawModuleTopControls</name>
    <message>
        <source>tooltip Raw Adjust Window Grid</source>
        <translation>Superpose à l’affichage une grille pour aligner les lignes</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Taille</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Grid Size</source>
        <translation>Espacement des lignes de la grille</translation>
    </message>
</context>
<context>
    <name>HDRRAWDevelopmentWindow</name>
    <message>
        <source>RAW-Entwicklung lumetra</source>
        <translation>Préparer les photos</translation>
    </message>
    <message>
        <source>Farbraum</source>
        <translation>Espace colorimétrique</translation>
    </message>
    <message>
        <source>RAW Farbraum Groupbox</source>
        <translation>Convertit les photos de sRGB vers un autre espace colorimétrique au chargement. À laisser désactivé, sauf si vous avez besoin de cet espace.</translation>
    </message>
    <message>
        <source>RAW Farbraum</source>
        <translation>L’espace colorimétrique vers lequel les photos sont converties</translation>
    </message>
    <message>
        <source>Colorspace sRGB</source>
        <translation>sRGB (sans conversion)</translation>
    </message>
    <message>
        <source>Colorspace Adobe RGB</source>
        <translation>Adobe RGB</translation>
    </message>
    <message>
        <source>Colorspace ProPhoto RGB</source>
        <translation>ProPhoto RGB</translation>
    </message>
    <message>
        <source>Colorspace Apple RGB</source>
        <translation>Apple RGB</translation>
    </message>
    <message>
        <source>Colorspace Best RGB</source>
        <translation>Best RGB</translation>
    </message>
    <message>
        <source>Colorspace Wide Gamut RGB</source>
        <translation>Wide Gamut RGB</translation>
    </message>
    <message>
        <source>Colorspace Colormatch RGB</source>
        <translation>ColorMatch RGB</translation>
    </message>
    <message>
        <source>Colorspace NTSC RGB</source>
        <translation>NTSC RGB</translation>
    </message>
    <message>
        <source>Colorspace PAL/SECAM RGB</source>
        <translation>PAL/SECAM RGB</translation>
    </message>
    <message>
        <source>Colorspace Beta RGB</source>
        <translation>Beta RGB</translation>
    </message>
    <message>
        <source>Colorspace Bruce RGB</source>
        <translation>Bruce RGB</translation>
    </message>
    <message>
        <source>Colorspace CIE RGB</source>
        <translation>CIE RGB</translation>
    </message>
    <message>
        <source>Colorspace Don RGB 4</source>
        <translation>Don RGB 4</translation>
    </message>
    <message>
        <source>Colorspace ECI RGB</source>
        <translation>ECI RGB</translation>
    </message>
    <message>
        <source>Colorspace Ekta Space PS5</source>
        <translation>Ekta Space PS5</translation>
    </message>
    <message>
        <source>Colorspace SMPTE-C RGB</source>
        <translation>SMPTE-C RGB</translation>
    </message>
    <message>
        <source>Weißabgleich</source>
        <translation>Balance des blancs</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Groupbox</source>
        <translation>Supprime une dominante des photos. À activer si les blancs paraissent jaunes ou bleus.</translation>
    </message>
    <message>
        <source>Exif Orientierung in RAW-Dateien</source>
        <translation>Orientation de l’appareil</translation>
    </message>
    <message>
        <source>RAW Exif Orientation Groupbox</source>
        <translation>Les photos verticales sont couchées si le programme ignore la position de l’appareil</translation>
    </message>
    <message>
        <source>automatische Drehung</source>
        <translation>Rotation automatique</translation>
    </message>
    <message>
        <source>RAW Exif Orientation Automatic Rotate</source>
        <translation>Redresse au chargement les photos verticales des fichiers TIFF. Les fichiers JPEG et RAW arrivent toujours à l’endroit.</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Débruitage</translation>
    </message>
    <message>
        <source>RAW DeNoise Groupbox</source>
        <translation>Lisse le bruit avant le stacking. Utile dès 800&#xa0;ISO environ&#xa0;; le chargement est plus long.</translation>
    </message>
    <message>
        <source>Qualität normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality normal</source>
        <translation>Rapide, pour un bruit faible</translation>
    </message>
    <message>
        <source>Qualität hoch</source>
        <translation>élevé</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality hoch</source>
        <translation>Garde mieux les textures fines et prend un peu plus de temps</translation>
    </message>
    <message>
        <source>Qualität ultra</source>
        <translation>ultra</translation>
    </message>
    <message>
        <source>Tooltip DeNoise Quality ultra</source>
        <translation>Pour un bruit fort dans des textures fines. Le chargement est bien plus long.</translation>
    </message>
    <message>
        <source>Schärfe</source>
        <translation>Netteté</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>net</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>doux</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>RAW DeNoise Slider Schärfe</source>
        <translation>Force du lissage. Plus à droite, le bruit disparaît davantage, mais aussi les textures fines.</translation>
    </message>
    <message>
        <source>Hotpixel korrigieren</source>
        <translation>Corriger les pixels chauds</translation>
    </message>
    <message>
        <source>RAW DeNoise HotPixel</source>
        <translation>Supprime les pixels isolés qui brillent lors de longues poses</translation>
    </message>
    <message>
        <source>Optimierung der Belichtung</source>
        <translation>Exposition</translation>
    </message>
    <message>
        <source>RAW Optimize Groupbox</source>
        <translation>Égalise la luminosité entre les photos d’une série d’images. À désactiver seulement si les écarts sont voulus.</translation>
    </message>
    <message>
        <source>dunkle Bereiche farblich optimieren</source>
        <translation>Couleurs des zones sombres</translation>
    </message>
    <message>
        <source>RAW Optimize Darkgrey</source>
        <translation>Supprime les taches de couleur des zones sombres. À activer si les ombres sont colorées.</translation>
    </message>
    <message>
        <source>Details in Lichtern extrahieren</source>
        <translation>Détails des hautes lumières</translation>
    </message>
    <message>
        <source>RAW Optimize Lights</source>
        <translation>Ramène du détail dans les zones très claires, comme les nuages</translation>
    </message>
    <message>
        <source>Ausrichtung</source>
        <translation>Alignement</translation>
    </message>
    <message>
        <source>RAW Alignment Groupbox</source>
        <translation>Superpose exactement les photos. À désactiver seulement si elles coïncident déjà&#xa0;: le chargement est plus court.</translation>
    </message>
    <message>
        <source>Qualität schnell</source>
        <translation>rapide</translation>
    </message>
    <message>
        <source>Tooltip Align Quality low</source>
        <translation>Pour les séries d’images sur trépied</translation>
    </message>
    <message>
        <source>Tooltip Align Quality normal</source>
        <translation>Pour la plupart des séries d’images</translation>
    </message>
    <message>
        <source>Tooltip Align Quality high</source>
        <translation>Pour les séries d’images à main levée. Le chargement est plus long.</translation>
    </message>
    <message>
        <source>Tooltip Align Quality Ultra</source>
        <translation>Pour les séries d’images difficiles aux grands décalages. Le chargement est bien plus long.</translation>
    </message>
    <message>
        <source>automatischer Zuschnitt</source>
        <translation>Recadrage automatique</translation>
    </message>
    <message>
        <source>RAW automatischer Zuschnitt</source>
        <translation>Coupe le bord que toutes les photos ne montrent plus une fois alignées</translation>
    </message>
    <message>
        <source>Interpolation:</source>
        <translation>Interpolation&#xa0;:</translation>
    </message>
    <message>
        <source>RAW tooltip Ausrichtungsartefakte reduzieren</source>
        <translation>Calcul des pixels lors du déplacement des photos. «&#xa0;courbe en S cubique&#xa0;» garde le plus de netteté, «&#xa0;linéaire&#xa0;» lisse le plus.</translation>
    </message>
    <message>
        <source>Interpolation keine</source>
        <translation>aucune</translation>
    </message>
    <message>
        <source>Interpolation linear</source>
        <translation>linéaire</translation>
    </message>
    <message>
        <source>Interpolation quadratisch</source>
        <translation>quadratique</translation>
    </message>
    <message>
        <source>Interpolation kubisch</source>
        <translation>cubique</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve</source>
        <translation>courbe en S</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve quadratisch</source>
        <translation>courbe en S quadratique</translation>
    </message>
    <message>
        <source>Interpolation S-Kurve kubisch</source>
        <translation>courbe en S cubique</translation>
    </message>
    <message>
        <source>Verschiebung korrigieren</source>
        <translation>Corriger le décalage</translation>
    </message>
    <message>
        <source>RAW Align Verschiebung</source>
        <translation>Compense les mouvements de l’appareil entre les photos</translation>
    </message>
    <message>
        <source>Kamerarotation korrigieren</source>
        <translation>Corriger la rotation</translation>
    </message>
    <message>
        <source>RAW Align Rotate</source>
        <translation>Rotation&#xa0;: l’appareil a été incliné entre les photos, comme à main levée. Taille&#xa0;: le cadrage change avec la mise au point, comme avec presque tout objectif.</translation>
    </message>
    <message>
        <source>Kamerazoom korrigieren</source>
        <translation>Corriger la taille</translation>
    </message>
    <message>
        <source>RAW auf Standardwerte zurücksetzen</source>
        <translation>Rétablit toutes les valeurs par défaut de cette fenêtre</translation>
    </message>
    <message>
        <source>Fenster immer anzeigen</source>
        <translation>Toujours afficher la fenêtre</translation>
    </message>
    <message>
        <source>Tooltip Fenster immer anzeigen</source>
        <translation>Affiche cette fenêtre avant chaque chargement. Sinon, les derniers réglages s’appliquent.</translation>
    </message>
    <message>
        <source>RAW Bestätigen</source>
        <translation>Continuer avec ces réglages</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow lumetra Topic</source>
        <translation>&lt;h3&gt;Préparer les photos&lt;/h3&gt;</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow lumetra</source>
        <translation>&lt;p&gt;Voici comment le programme prépare vos photos avant de les combiner en une image. Pour une série d’images sur trépied, les valeurs par défaut conviennent&#xa0;: il suffit de continuer.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Alignement&#xa0;:&lt;/b&gt; c’est le plus important. Pour des photos à main levée, activez aussi la rotation et choisissez une qualité plus élevée.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Débruitage&#xa0;:&lt;/b&gt; il vaut la peine aux ISO élevés, sinon le bruit ressemble à de la netteté et gêne le stacking.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Balance des blancs&#xa0;:&lt;/b&gt; elle s’applique à toutes les photos de la série d’images.&lt;/p&gt;&lt;p&gt;Quand l’image est prête, choisissez un préréglage et affinez-la.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRRAWDevelopmentWindow Exif-Orientation</source>
        <translation>&lt;p&gt;&lt;b&gt;Orientation de l’appareil&#xa0;:&lt;/b&gt; si des photos de fichiers TIFF sont couchées, activez la rotation automatique.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>automatisch</source>
        <translation>Automatique</translation>
    </message>
    <message>
        <source>Kerzenschein</source>
        <translation>Bougie</translation>
    </message>
    <message>
        <source>Glühbirne 60 Watt</source>
        <translation>Ampoule 60 watts</translation>
    </message>
    <message>
        <source>Glühbirne 100 Watt</source>
        <translation>Ampoule 100 watts</translation>
    </message>
    <message>
        <source>Glühbirne 200 Watt</source>
        <translation>Ampoule 200 watts</translation>
    </message>
    <message>
        <source>Halogenlampe</source>
        <translation>Lampe halogène</translation>
    </message>
    <message>
        <source>Leuchtstofflampe</source>
        <translation>Tube fluorescent</translation>
    </message>
    <message>
        <source>Morgen-/Abendsonne</source>
        <translation>Soleil du matin/soir</translation>
    </message>
    <message>
        <source>Vor-/Nachmittagssonne</source>
        <translation>Soleil de la journée</translation>
    </message>
    <message>
        <source>Mittagssonne</source>
        <translation>Soleil de midi</translation>
    </message>
    <message>
        <source>bedeckter Himmel</source>
        <translation>Ciel couvert</translation>
    </message>
    <message>
        <source>Nebel</source>
        <translation>Brouillard</translation>
    </message>
    <message>
        <source>Blauer Himmel (Schatten)</source>
        <translation>Ciel bleu (ombre)</translation>
    </message>
    <message>
        <source>nördliches Himmelslicht</source>
        <translation>Lumière du nord</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Listbox</source>
        <translation>La lumière de la prise de vue. «&#xa0;Automatique&#xa0;» la mesure dans chaque photo.</translation>
    </message>
    <message>
        <source>Farbtemperatur</source>
        <translation>Température de couleur</translation>
    </message>
    <message>
        <source>RAW WhiteBalance Temperatur Slider</source>
        <translation>La température de couleur de la lumière en kelvins. Basse pour une lumière chaude, haute pour une froide.</translation>
    </message>
    <message>
        <source>Diese Einstellungen gelten für die Fotos, die Sie als Nächstes laden. Die geöffnete Bildserie bleibt, wie sie ist.</source>
        <translation>Ces réglages valent pour les prochaines photos que vous chargerez. La série ouverte reste telle quelle.</translation>
    </message>
</context>
</TS>
