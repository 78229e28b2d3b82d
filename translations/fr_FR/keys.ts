<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Die geladene Bilddatei hat eine zu geringe Auflösung.</source>
        <translation>La photo est trop petite.</translation>
    </message>
    <message>
        <source>Die geladene Bilddatei hat nicht die passene Auflösung.</source>
        <translation>La photo n’a pas la même taille que les autres.</translation>
    </message>
    <message>
        <source>Berechne Zoom-Bildausrichtung</source>
        <translation>Correction de la taille</translation>
    </message>
    <message>
        <source>Berechne Verschiebungs-Bildausrichtung</source>
        <translation>Correction du décalage</translation>
    </message>
    <message>
        <source>Berechne Rotate-Bildausrichtung</source>
        <translation>Correction de la rotation</translation>
    </message>
    <message>
        <source>Berechne Detail-Bildausrichtung</source>
        <translation>Alignement des détails</translation>
    </message>
    <message>
        <source>Berechne Mikrodetail-Bildausrichtung</source>
        <translation>Alignement des détails fins</translation>
    </message>
    <message>
        <source>wurde erfolgreich ausgerichtet</source>
        <translation>a été alignée</translation>
    </message>
    <message>
        <source>erreichte keine Verbesserung</source>
        <translation>était déjà en place</translation>
    </message>
    <message>
        <source>benötigt keine Ausrichtung</source>
        <translation>n’a pas besoin d’être alignée</translation>
    </message>
    <message>
        <source>enthält zu wenig Information</source>
        <translation>montre trop peu de détails pour être alignée</translation>
    </message>
    <message>
        <source>enthält einen Leerzeiger</source>
        <translation>ne contient pas d’image</translation>
    </message>
    <message>
        <source>nicht genug freier Speicher verfügbar</source>
        <translation>ne tient pas en mémoire</translation>
    </message>
    <message>
        <source>Berechne HDR-Bild</source>
        <translation>Calcul de l’image</translation>
    </message>
    <message>
        <source>Erzeuge Gewichtungsmaps</source>
        <translation>Calcul des poids</translation>
    </message>
    <message>
        <source>Normalisiere Gewichtungsmaps</source>
        <translation>Comparaison des poids</translation>
    </message>
    <message>
        <source>Glätte Gewichtungsmaps</source>
        <translation>Lissage des poids</translation>
    </message>
    <message>
        <source>Fusioniere Belichtungsreihe</source>
        <translation>Assemblage de l’image</translation>
    </message>
    <message>
        <source>Entrausche HDR-Bild</source>
        <translation>Débruitage de l’image</translation>
    </message>
    <message>
        <source>Automatischer Schwarz/Weißpunkt</source>
        <translation>Points noir et blanc automatiques</translation>
    </message>
    <message>
        <source>Erstelle Tiefenkarte</source>
        <translation>Création de la carte de profondeur</translation>
    </message>
    <message>
        <source>Erstelle Richtungsvektoren</source>
        <translation>Calcul des pentes de la carte de profondeur</translation>
    </message>
</context>
<context>
    <name>CRawModuleControls</name>
    <message>
        <source>Weißabgleich</source>
        <translation>Balance des blancs</translation>
    </message>
    <message>
        <source>Entrauschen / Schärfen</source>
        <translation>Débruitage / Netteté</translation>
    </message>
    <message>
        <source>Farbbalance</source>
        <translation>Balance des couleurs</translation>
    </message>
    <message>
        <source>Belichtung</source>
        <translation>Exposition</translation>
    </message>
    <message>
        <source>Detail</source>
        <translation>Détails</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Couleur</translation>
    </message>
    <message>
        <source>Palette</source>
        <translation>Palette</translation>
    </message>
    <message>
        <source>Verzeichnung</source>
        <translation>Distorsion</translation>
    </message>
    <message>
        <source>Allgemein</source>
        <translation>Général</translation>
    </message>
    <message>
        <source>Temperatur</source>
        <translation>Température</translation>
    </message>
    <message>
        <source>kalt</source>
        <translation>froid</translation>
    </message>
    <message>
        <source>warm</source>
        <translation>chaud</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Weißabgleich Temperatur</source>
        <translation>Refroidit ou réchauffe l’image. À 5700&#xa0;K, elle reste telle quelle.</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualité</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>hoch </source>
        <translation>élevée </translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Qualität</source>
        <translation>Soin apporté au débruitage et à la netteté. Les valeurs élevées prennent bien plus de temps.</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Débruitage</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevé</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Entrauschen</source>
        <translation>Réduit le bruit de luminance en préservant les contours</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Lissage</translation>
    </message>
    <message>
        <source>rau</source>
        <translation>brut</translation>
    </message>
    <message>
        <source>glatt</source>
        <translation>lisse</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Glätten</source>
        <translation>Lisse les textures fines comme le grain ou la peau</translation>
    </message>
    <message>
        <source>Hotpixel</source>
        <translation>Pixels chauds</translation>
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
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Hotpixel</source>
        <translation>Supprime les pixels défectueux isolés du capteur. Les valeurs élevées adoucissent l’image.</translation>
    </message>
    <message>
        <source>Schärfen</source>
        <translation>Netteté</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window EntrauschenSchärfen Schärfen</source>
        <translation>Accentue les contours et les détails fins, après toutes les autres étapes</translation>
    </message>
    <message>
        <source>Magenta/Grün</source>
        <translation>Magenta/Vert</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Vert</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance MagentaGrün</source>
        <translation>Décale toutes les couleurs vers le magenta ou le vert</translation>
    </message>
    <message>
        <source>Cyan/Rot</source>
        <translation>Cyan/Rouge</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Rouge</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance CyanRot</source>
        <translation>Décale toutes les couleurs vers le cyan ou le rouge</translation>
    </message>
    <message>
        <source>Gelb/Blau</source>
        <translation>Jaune/Bleu</translation>
    </message>
    <message>
        <source>Gelb</source>
        <translation>Jaune</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Bleu</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbbalance GelbBlau</source>
        <translation>Décale toutes les couleurs vers le jaune ou le bleu</translation>
    </message>
    <message>
        <source>Brillianz</source>
        <translation>Brillance</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>brilliant</source>
        <translation>brillant</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Brillianz</source>
        <translation>Retire le voile gris des images ternes</translation>
    </message>
    <message>
        <source>Helligkeit</source>
        <translation>Luminosité</translation>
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
        <source>tooltip Raw Adjust Window Belichtung Helligkeit</source>
        <translation>Assombrit ou éclaircit toute l’image. L’empilement en montre peu tant que «&#xa0;Ignorer les valeurs extrêmes&#xa0;» est activé dans les méthodes de stacking.</translation>
    </message>
    <message>
        <source>Kontrast</source>
        <translation>Contraste</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Kontrast</source>
        <translation>Réduit ou renforce l’écart entre clair et sombre</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Ombres</translation>
    </message>
    <message>
        <source>dunkler</source>
        <translation>plus sombre</translation>
    </message>
    <message>
        <source>heller</source>
        <translation>plus clair</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Schatten</source>
        <translation>Assombrit ou éclaircit seulement les zones sombres</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Hautes lumières</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Lichter</source>
        <translation>Assombrit ou éclaircit seulement les zones claires</translation>
    </message>
    <message>
        <source>Schwarzpunkt</source>
        <translation>Point noir</translation>
    </message>
    <message>
        <source>schwarz</source>
        <translation>noir</translation>
    </message>
    <message>
        <source>grau</source>
        <translation>gris</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Schwarzpunkt</source>
        <translation>Tout ce qui est plus sombre que ce ton devient noir</translation>
    </message>
    <message>
        <source>Weißpunkt</source>
        <translation>Point blanc</translation>
    </message>
    <message>
        <source>weiß</source>
        <translation>blanc</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Belichtung Weißpunkt</source>
        <translation>Tout ce qui est plus clair que ce ton devient blanc</translation>
    </message>
    <message>
        <source>Klarheit</source>
        <translation>Clarté</translation>
    </message>
    <message>
        <source>klar</source>
        <translation>net</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit</source>
        <translation>Atténue ou renforce le contraste des grandes formes</translation>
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
        <source>tooltip Raw Adjust Window Detail Klarheit Schatten</source>
        <translation>Force de la clarté dans les zones sombres</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Tons moyens</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit Mitteltöne</source>
        <translation>Force de la clarté dans les tons moyens</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Klarheit Lichter</source>
        <translation>Force de la clarté dans les zones claires</translation>
    </message>
    <message>
        <source>Mikrodetails</source>
        <translation>Microdétails</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails</source>
        <translation>Atténue ou renforce le contraste des textures les plus fines</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Schatten</source>
        <translation>Force du curseur «&#xa0;Microdétails&#xa0;» dans les zones sombres</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Mitteltöne</source>
        <translation>Force du curseur «&#xa0;Microdétails&#xa0;» dans les tons moyens</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Detail Mikrodetails Lichter</source>
        <translation>Force du curseur «&#xa0;Microdétails&#xa0;» dans les zones claires</translation>
    </message>
    <message>
        <source>Aberrationsk.</source>
        <translation>Franges colorées</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Aberrationskorrektur</source>
        <translation>Réduit les franges colorées sur les contours (aberration chromatique)</translation>
    </message>
    <message>
        <source>Leuchtkraft</source>
        <translation>Éclat</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Leuchtkraft</source>
        <translation>Rend toutes les couleurs plus pâles ou plus vives</translation>
    </message>
    <message>
        <source>farblos</source>
        <translation>terne</translation>
    </message>
    <message>
        <source>farbig</source>
        <translation>coloré</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Schatten</source>
        <translation>Rend les couleurs des zones sombres plus pâles ou plus vives</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Farbe Lichter</source>
        <translation>Rend les couleurs des zones claires plus pâles ou plus vives</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Rot</source>
        <translation>Rend seulement les tons rouges plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Orange</source>
        <translation>Rend seulement les tons orange plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Gelb</source>
        <translation>Rend seulement les tons jaunes plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Grün</source>
        <translation>Rend seulement les tons verts plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>Himmelblau</source>
        <translation>Bleu ciel</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Himmelblau</source>
        <translation>Rend seulement les tons bleu ciel plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>Königsblau</source>
        <translation>Bleu roi</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Königsblau</source>
        <translation>Rend seulement les tons bleu roi plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>Violett</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Violett</source>
        <translation>Rend seulement les tons violets plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Palette Magenta</source>
        <translation>Rend seulement les tons magenta plus pâles ou plus vifs</translation>
    </message>
    <message>
        <source>Randlicht</source>
        <translation>Vignettage</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Randlicht</source>
        <translation>Assombrit ou éclaircit les bords, par exemple contre le vignettage de l’objectif</translation>
    </message>
    <message>
        <source>Linsenkorrektur</source>
        <translation>Objectif</translation>
    </message>
    <message>
        <source>Tonne</source>
        <translation>barillet</translation>
    </message>
    <message>
        <source>Kissen</source>
        <translation>coussinet</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Linsenkorrektur</source>
        <translation>Redresse les lignes que l’objectif a déformées en barillet ou en coussinet</translation>
    </message>
    <message>
        <source>Drehung</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>links</source>
        <translation>gauche</translation>
    </message>
    <message>
        <source>rechts</source>
        <translation>droite</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Drehung</source>
        <translation>Fait pivoter l’image, par exemple pour redresser l’horizon. 60 minutes d’arc font un degré.</translation>
    </message>
    <message>
        <source>Vertikal</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>vorn</source>
        <translation>avant</translation>
    </message>
    <message>
        <source>hinten</source>
        <translation>arrière</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Vertikal</source>
        <translation>Incline l’image vers l’avant ou l’arrière pour redresser les verticales fuyantes</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Horizontal</source>
        <translation>Oriente l’image vers la gauche ou la droite quand le sujet a été pris de biais</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>kleiner</source>
        <translation>plus petit</translation>
    </message>
    <message>
        <source>größer</source>
        <translation>plus grand</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Zoom</source>
        <translation>Réduit ou agrandit le sujet dans l’image</translation>
    </message>
    <message>
        <source>Aspekt</source>
        <translation>Proportions</translation>
    </message>
    <message>
        <source>schmal</source>
        <translation>étroit</translation>
    </message>
    <message>
        <source>breit</source>
        <translation>large</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Aspekt</source>
        <translation>Rend le sujet plus étroit ou plus large</translation>
    </message>
    <message>
        <source>Verschiebung L-R</source>
        <translation>Gauche/Droite</translation>
    </message>
    <message>
        <source>rechts </source>
        <translation>droite </translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Verschiebung L-R</source>
        <translation>Déplace le sujet vers la gauche ou la droite</translation>
    </message>
    <message>
        <source>Verschiebung O-U</source>
        <translation>Haut/Bas</translation>
    </message>
    <message>
        <source>oben</source>
        <translation>haut</translation>
    </message>
    <message>
        <source>unten</source>
        <translation>bas</translation>
    </message>
    <message>
        <source>tooltip Raw Adjust Window Verzeichnung Verschiebung O-U</source>
        <translation>Déplace le sujet vers le haut ou le bas</translation>
    </message>
</context>
<context>
    <name>ExifSection</name>
    <message>
        <source>Comments</source>
        <translation>Commentaires</translation>
    </message>
    <message>
        <source>Exif - main info</source>
        <translation>Exif&#xa0;: appareil et image</translation>
    </message>
    <message>
        <source>Exif - advanced info</source>
        <translation>Exif&#xa0;: prise de vue</translation>
    </message>
    <message>
        <source>Exif GPS</source>
        <translation>Exif&#xa0;: GPS</translation>
    </message>
    <message>
        <source>Exif interoperability</source>
        <translation>Exif&#xa0;: interopérabilité</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>StyleSheet free</source>
        <translation>Couleur personnalisée</translation>
    </message>
    <message>
        <source>StyleSheet 1</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>StyleSheet 2</source>
        <translation>Olive</translation>
    </message>
    <message>
        <source>StyleSheet 3</source>
        <translation>Gris</translation>
    </message>
    <message>
        <source>StyleSheet 4</source>
        <translation>Clair</translation>
    </message>
    <message>
        <source>StyleSheet 5</source>
        <translation>Bleu</translation>
    </message>
    <message>
        <source>StyleSheet 6</source>
        <translation>Rouge</translation>
    </message>
    <message>
        <source>StyleSheet 7</source>
        <translation>Brun</translation>
    </message>
    <message>
        <source>Statistik</source>
        <translation>Statistiques</translation>
    </message>
    <message>
        <source>Neues Projekt</source>
        <translation>Nouveau projet</translation>
    </message>
    <message>
        <source>Projekt öffnen</source>
        <translation>Ouvrir un projet ...</translation>
    </message>
    <message>
        <source>Projekt speichern</source>
        <translation>Enregistrer le projet</translation>
    </message>
    <message>
        <source>Projekt speichern unter</source>
        <translation>Enregistrer le projet sous ...</translation>
    </message>
    <message>
        <source>Fotos laden</source>
        <translation>Charger des photos ...</translation>
    </message>
    <message>
        <source>Ergebnisbild speichern</source>
        <translation>Enregistrer l’image finale ...</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Enregistrer la carte de profondeur ...</translation>
    </message>
    <message>
        <source>Beenden</source>
        <translation>Quitter</translation>
    </message>
    <message>
        <source>Aktualisieren</source>
        <translation>Actualiser</translation>
    </message>
    <message>
        <source>Echtzeit</source>
        <translation>Temps réel</translation>
    </message>
    <message>
        <source>Einstellungen</source>
        <translation>Préférences ...</translation>
    </message>
    <message>
        <source>RAW-Entwicklung lumetra...</source>
        <translation>Préparer les photos ...</translation>
    </message>
    <message>
        <source>Stacking</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Post-Processing</source>
        <translation>Post-traitement</translation>
    </message>
    <message>
        <source>Rahmenfarbe</source>
        <translation>Couleur du cadre</translation>
    </message>
    <message>
        <source>Fenster zurücksetzen</source>
        <translation>Réinitialiser la disposition</translation>
    </message>
    <message>
        <source>Gewichte malen</source>
        <translation>Peindre les poids</translation>
    </message>
    <message>
        <source>Über Lumetra</source>
        <translation>À propos de Lumetra</translation>
    </message>
    <message>
        <source>RAW-Entwicklung ...</source>
        <translation>Développement RAW ...</translation>
    </message>
    <message>
        <source>Exif-Informationen</source>
        <translation>Informations Exif</translation>
    </message>
    <message>
        <source>Histogramm</source>
        <translation>Histogramme</translation>
    </message>
    <message>
        <source>Vergleich</source>
        <translation>Comparaison</translation>
    </message>
    <message>
        <source>Panorama</source>
        <translation>Panorama</translation>
    </message>
    <message>
        <source>Sequenz-Player</source>
        <translation>Lecteur de séries</translation>
    </message>
    <message>
        <source>Bildsequenz-Browser</source>
        <translation>Navigateur de séries ...</translation>
    </message>
    <message>
        <source>Stapelverarbeitung</source>
        <translation>Traitement par lots ...</translation>
    </message>
    <message>
        <source>32-Bit-Stapelverarbeitung</source>
        <translation>Traitement par lots 32 bits ...</translation>
    </message>
    <message>
        <source>Benchmark</source>
        <translation>Test de performance</translation>
    </message>
    <message>
        <source>Undo-Punkt setzen</source>
        <translation>Créer un point d’annulation</translation>
    </message>
    <message>
        <source>Rückgängig</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Sequenz zuschneiden</source>
        <translation>Recadrer la série ...</translation>
    </message>
    <message>
        <source>Timeline</source>
        <translation>Chronologie</translation>
    </message>
    <message>
        <source>Voreinstellungen kombinieren</source>
        <translation>Combiner des préréglages ...</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>tooltip HDRSmoothing Groupbox</source>
        <translation>Douceur du passage d’une photo à l’autre. Plus de lissage calme les taches, moins garde les contours fins comme les poils et les antennes.</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Groupbox</source>
        <translation>Étire les tons de l’image empilée du noir au blanc. Donne du contraste aux images ternes.</translation>
    </message>
    <message>
        <source>HDR Preset custom</source>
        <translation>Réglage personnalisé</translation>
    </message>
    <message>
        <source>HDR Preset Durchschintt</source>
        <translation>Moyenne</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE scharf</source>
        <translation>Focus stacking MCE, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE weich</source>
        <translation>Focus stacking MCE, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMCE sehr weich</source>
        <translation>Focus stacking MCE, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE scharf</source>
        <translation>Focus stacking MSE, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE weich</source>
        <translation>Focus stacking MSE, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackMSE sehr weich</source>
        <translation>Focus stacking MSE, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE scharf</source>
        <translation>Focus stacking pyramide MSE, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE weich</source>
        <translation>Focus stacking pyramide MSE, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMSE sehr weich</source>
        <translation>Focus stacking pyramide MSE, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE scharf</source>
        <translation>Focus stacking pyramide MCE, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE weich</source>
        <translation>Focus stacking pyramide MCE, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackPMCE sehr weich</source>
        <translation>Focus stacking pyramide MCE, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB scharf</source>
        <translation>Focus stacking RVB, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB weich</source>
        <translation>Focus stacking RVB, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackRGB sehr weich</source>
        <translation>Focus stacking RVB, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar scharf</source>
        <translation>Focus stacking variance, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar weich</source>
        <translation>Focus stacking variance, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackVar sehr weich</source>
        <translation>Focus stacking variance, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin scharf</source>
        <translation>Focus stacking linéaire, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin weich</source>
        <translation>Focus stacking linéaire, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin sehr weich</source>
        <translation>Focus stacking linéaire, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum scharf</source>
        <translation>Focus stacking luminance, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum weich</source>
        <translation>Focus stacking luminance, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum sehr weich</source>
        <translation>Focus stacking luminance, très doux</translation>
    </message>
</context>
<context>
    <name>HDRPostProcessingDockWidget</name>
    <message>
        <source>optimaler Tonwert</source>
        <translation>Tons optimaux</translation>
    </message>
    <message>
        <source>optimale Klarheit</source>
        <translation>Clarté optimale</translation>
    </message>
    <message>
        <source>optimale Dynamik</source>
        <translation>Vivacité optimale</translation>
    </message>
    <message>
        <source>optimale Schärfe</source>
        <translation>Netteté optimale</translation>
    </message>
    <message>
        <source>optimale Entrauschung</source>
        <translation>Débruitage optimal</translation>
    </message>
    <message>
        <source>Farbtonungen</source>
        <translation>Virage</translation>
    </message>
    <message>
        <source>Filmtyp</source>
        <translation>Pellicule</translation>
    </message>
</context>
<context>
    <name>IExposure</name>
    <message>
        <source>Die Bilddatei konnte nicht neu geladen werden</source>
        <translation>La photo n’a pas pu être rechargée</translation>
    </message>
    <message>
        <source>Die neu geladene Bilddatei hat nicht die passene Auflösung</source>
        <translation>La photo rechargée n’a pas la même taille que les autres</translation>
    </message>
    <message>
        <source>Hotpixel werden entfernt</source>
        <translation>Suppression des pixels chauds</translation>
    </message>
    <message>
        <source>dunkle Bereiche werden optimiert</source>
        <translation>Amélioration des zones sombres</translation>
    </message>
    <message>
        <source>Weißabgleich wird berechnet</source>
        <translation>Balance des blancs</translation>
    </message>
    <message>
        <source>Entrauschen wird berechnet</source>
        <translation>Débruitage</translation>
    </message>
    <message>
        <source>Die RAW-Entwicklung konnte nicht wiederholt werden.</source>
        <translation>Le développement RAW n’a pas pu être répété.</translation>
    </message>
</context>
<context>
    <name>PPPreset</name>
    <message>
        <source>Neutral</source>
        <translation>Neutre</translation>
    </message>
    <message>
        <source>Klare Details</source>
        <translation>Détails nets</translation>
    </message>
    <message>
        <source>Weiches Licht</source>
        <translation>Lumière douce</translation>
    </message>
    <message>
        <source>Studio</source>
        <translation>Studio</translation>
    </message>
    <message>
        <source>Kräftige Farben</source>
        <translation>Couleurs vives</translation>
    </message>
    <message>
        <source>Abendlicht</source>
        <translation>Lumière du soir</translation>
    </message>
    <message>
        <source>Kühler Morgen</source>
        <translation>Matin frais</translation>
    </message>
    <message>
        <source>Schwarzweiß</source>
        <translation>Classique</translation>
    </message>
    <message>
        <source>Sepia</source>
        <translation>Sépia</translation>
    </message>
    <message>
        <source>Streiflicht</source>
        <translation>Lumière rasante</translation>
    </message>
    <message>
        <source>Tiefennebel</source>
        <translation>Brume de fond</translation>
    </message>
    <message>
        <source>Offene Blende</source>
        <translation>Grande ouverture</translation>
    </message>
    <message>
        <source>Anaglyphe</source>
        <translation>Anaglyphe</translation>
    </message>
</context>
<context>
    <name>PPPresetCategory</name>
    <message>
        <source>user</source>
        <translation>Utilisateur –</translation>
    </message>
    <message>
        <source>natural</source>
        <translation>Naturel –</translation>
    </message>
    <message>
        <source>color</source>
        <translation>Couleur –</translation>
    </message>
    <message>
        <source>monochrome</source>
        <translation>Monochrome –</translation>
    </message>
    <message>
        <source>3d</source>
        <translation>3D –</translation>
    </message>
    <message>
        <source>Dokumentation</source>
        <translation>Documentation</translation>
    </message>
    <message>
        <source>Struktur</source>
        <translation>Texture</translation>
    </message>
    <message>
        <source>Licht</source>
        <translation>Lumière</translation>
    </message>
    <message>
        <source>Produkt</source>
        <translation>Produit</translation>
    </message>
    <message>
        <source>Blüten</source>
        <translation>Fleurs</translation>
    </message>
    <message>
        <source>Stimmung</source>
        <translation>Ambiance</translation>
    </message>
    <message>
        <source>Nostalgie</source>
        <translation>Nostalgie</translation>
    </message>
    <message>
        <source>Unschärfe</source>
        <translation>Flou</translation>
    </message>
    <message>
        <source>Brille</source>
        <translation>Lunettes</translation>
    </message>
</context>
<context>
    <name>QAbstractFileIconProvider</name>
    <message>
        <source>Folder</source>
        <translation>Dossier</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Programmstarts</source>
        <translation>Démarrages du programme</translation>
    </message>
    <message>
        <source>Laden &amp; Speichern</source>
        <translation>Chargement et enregistrement</translation>
    </message>
    <message>
        <source>Belichtungsreihen eingeladen</source>
        <translation>Séries d’images chargées</translation>
    </message>
    <message>
        <source>Ergebnisbilder gespeichert</source>
        <translation>Images finales enregistrées</translation>
    </message>
    <message>
        <source>Bestehende Projekte eingeladen</source>
        <translation>Projets ouverts</translation>
    </message>
    <message>
        <source>Neue Projekte angelegt</source>
        <translation>Nouveaux projets créés</translation>
    </message>
    <message>
        <source>In Belichtungsreihen geladene Bilddateien</source>
        <translation>Photos chargées dans les séries d’images</translation>
    </message>
    <message>
        <source>Durchschnittliche Anzahl Bilddateien pro Belichtungsreihe</source>
        <translation>Nombre moyen de photos par série d’images</translation>
    </message>
    <message>
        <source>Höchste Anzahl von Bilddateien in einer Belichtungsreihe</source>
        <translation>Plus grand nombre de photos dans une série d’images</translation>
    </message>
    <message>
        <source>Größte geladene Bilddatei (in Megapixel)</source>
        <translation>Plus grande photo chargée (en mégapixels)</translation>
    </message>
    <message>
        <source>An Externe Programme übertragene Bilddateien</source>
        <translation>Images envoyées à des programmes externes</translation>
    </message>
    <message>
        <source>An Externe Programme übertragene Belichtungsreihen</source>
        <translation>Séries d’images envoyées à des programmes externes</translation>
    </message>
    <message>
        <source>Vom Plugin importierte Bilddateien</source>
        <translation>Images reprises du module externe</translation>
    </message>
    <message>
        <source>Gesicherte Wiederherstellungspunkte</source>
        <translation>Points d’annulation créés</translation>
    </message>
    <message>
        <source>Geladene Wiederherstellungspunkte</source>
        <translation>Points d’annulation chargés</translation>
    </message>
    <message>
        <source>Einzelbilder per Drag &amp; Drop geladen</source>
        <translation>Photos seules chargées par glisser-déposer</translation>
    </message>
    <message>
        <source>Belichtungsreihen per Drag &amp; Drop geladen</source>
        <translation>Séries d’images chargées par glisser-déposer</translation>
    </message>
    <message>
        <source>Projekte per Drag &amp; Drop geladen</source>
        <translation>Projets chargés par glisser-déposer</translation>
    </message>
    <message>
        <source>Ordner per Drag &amp; Drop geladen</source>
        <translation>Dossiers chargés par glisser-déposer</translation>
    </message>
    <message>
        <source>Post-Processing &amp; Voreinstellungen</source>
        <translation>Post-traitement et préréglages</translation>
    </message>
    <message>
        <source>Aufwendigste Berechnung (in Sekunden)</source>
        <translation>Calcul le plus long (en secondes)</translation>
    </message>
    <message>
        <source>Echtzeit Animationsmodus</source>
        <translation>Lecture en temps réel</translation>
    </message>
    <message>
        <source>Voreinstellungen erzeugt</source>
        <translation>Préréglages créés</translation>
    </message>
    <message>
        <source>Voreinstellungen gelöscht</source>
        <translation>Préréglages supprimés</translation>
    </message>
    <message>
        <source>Voreinstellungen importiert</source>
        <translation>Préréglages importés</translation>
    </message>
    <message>
        <source>Voreinstellungen exportiert</source>
        <translation>Préréglages exportés</translation>
    </message>
    <message>
        <source>Voreinstellungen umbenannt</source>
        <translation>Préréglages renommés</translation>
    </message>
    <message>
        <source>Modulnutzung</source>
        <translation>Fenêtres utilisées</translation>
    </message>
    <message>
        <source>Bilddaten-Browser geöffnet</source>
        <translation>Navigateur de séries ouvert</translation>
    </message>
    <message>
        <source>Stapelverarbeitung geöffnet</source>
        <translation>Traitement par lots ouvert</translation>
    </message>
    <message>
        <source>HDR-Painter aktiviert</source>
        <translation>Poids peints</translation>
    </message>
    <message>
        <source>EXIF-Informationen geöffnet</source>
        <translation>Informations Exif ouvertes</translation>
    </message>
    <message>
        <source>RAW-Entwicklung geöffnet</source>
        <translation>Développement RAW ouvert</translation>
    </message>
    <message>
        <source>Kratzer &amp; Sensorfehlerkorrektur geöffnet</source>
        <translation>«&#xa0;Supprimer poussières et rayures&#xa0;» ouvert</translation>
    </message>
    <message>
        <source>Tiefekarte angesehen</source>
        <translation>Carte de profondeur affichée</translation>
    </message>
    <message>
        <source>Web-Präsentationen erzeugt</source>
        <translation>Animations web créées</translation>
    </message>
    <message>
        <source>Videos erzeugt</source>
        <translation>Vidéos créées</translation>
    </message>
    <message>
        <source>3D-Objekte nach VRML exportiert</source>
        <translation>Modèles VRML exportés</translation>
    </message>
    <message>
        <source>Einstellungen geöffnet</source>
        <translation>Préférences ouvertes</translation>
    </message>
    <message>
        <source>Hilfe geöffnet</source>
        <translation>Aide ouverte</translation>
    </message>
    <message>
        <source>Homepage aufgerufen</source>
        <translation>Site web visité</translation>
    </message>
    <message>
        <source>Updatepage aufgerufen</source>
        <translation>Page de mise à jour visitée</translation>
    </message>
    <message>
        <source>About Fenster angezeigt</source>
        <translation>«&#xa0;À propos de Lumetra&#xa0;» ouvert</translation>
    </message>
    <message>
        <source>Fenster zurückgesetzt</source>
        <translation>Disposition réinitialisée</translation>
    </message>
    <message>
        <source>Zusatzfunktionen</source>
        <translation>Fonctions supplémentaires</translation>
    </message>
    <message>
        <source>Belichtungsreihe horizontal gespiegelt</source>
        <translation>Série d’images retournée horizontalement</translation>
    </message>
    <message>
        <source>Belichtungsreihe vertikal gespiegelt</source>
        <translation>Série d’images retournée verticalement</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach links rotiert</source>
        <translation>Série d’images pivotée à gauche</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach rechts rotiert</source>
        <translation>Série d’images pivotée à droite</translation>
    </message>
</context>
</TS>
