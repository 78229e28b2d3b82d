<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Die geladene Bilddatei hat eine zu geringe Auflösung.</source>
        <translation>L&apos;image est trop petite.</translation>
    </message>
    <message>
        <source>Die geladene Bilddatei hat nicht die passene Auflösung.</source>
        <translation>L&apos;image n&apos;a pas la taille de la série d&apos;images.</translation>
    </message>
    <message>
        <source>Berechne Zoom-Bildausrichtung</source>
        <translation>Alignement par zoom</translation>
    </message>
    <message>
        <source>Berechne Verschiebungs-Bildausrichtung</source>
        <translation>Alignement par décalage</translation>
    </message>
    <message>
        <source>Berechne Rotate-Bildausrichtung</source>
        <translation>Alignement par rotation</translation>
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
        <translation>n&apos;a pas pu être améliorée</translation>
    </message>
    <message>
        <source>benötigt keine Ausrichtung</source>
        <translation>est déjà alignée</translation>
    </message>
    <message>
        <source>enthält zu wenig Information</source>
        <translation>contient trop peu de détails</translation>
    </message>
    <message>
        <source>enthält einen Leerzeiger</source>
        <translation>ne contient pas d&apos;image</translation>
    </message>
    <message>
        <source>nicht genug freier Speicher verfügbar</source>
        <translation>ne tient pas en mémoire</translation>
    </message>
    <message>
        <source>Berechne HDR-Bild</source>
        <translation>Calcul de l&apos;image</translation>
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
        <translation>Fusion de la série d&apos;images</translation>
    </message>
    <message>
        <source>Entrausche HDR-Bild</source>
        <translation>Réduction du bruit</translation>
    </message>
    <message>
        <source>Automatischer Schwarz/Weißpunkt</source>
        <translation>Recherche des points noir et blanc</translation>
    </message>
    <message>
        <source>Erstelle Tiefenkarte</source>
        <translation>Création de la carte de profondeur</translation>
    </message>
    <message>
        <source>Erstelle Richtungsvektoren</source>
        <translation>Calcul des pentes de la carte de profondeur</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird komprimiert</source>
        <translation>Enregistrement de la photo</translation>
    </message>
    <message>
        <source>Belichtungsreihenbild wird dekomprimiert</source>
        <translation>Lecture de la photo</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>StyleSheet free</source>
        <translation>Couleur libre</translation>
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
        <translation>Ouvrir un projet</translation>
    </message>
    <message>
        <source>Projekt speichern</source>
        <translation>Enregistrer le projet</translation>
    </message>
    <message>
        <source>Projekt speichern unter</source>
        <translation>Enregistrer le projet sous</translation>
    </message>
    <message>
        <source>Fotos laden</source>
        <translation>Charger des photos</translation>
    </message>
    <message>
        <source>Ergebnisbild speichern</source>
        <translation>Enregistrer l&apos;image finale</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Enregistrer la carte de profondeur</translation>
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
        <translation>Réinitialiser la fenêtre</translation>
    </message>
    <message>
        <source>Gewichte malen</source>
        <translation>Peindre les poids</translation>
    </message>
    <message>
        <source>Über Lumetra</source>
        <translation>À propos de Lumetra</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>tooltip HDRSmoothing Groupbox</source>
        <translation>Douceur du passage d&apos;une photo à l&apos;autre. Plus doux calme les taches, plus net garde les détails fins.</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Groupbox</source>
        <translation>Comment la plage de luminosité est étirée après le stacking. Donne du contraste aux images ternes.</translation>
    </message>
    <message>
        <source>HDR Preset custom</source>
        <translation>Réglage libre</translation>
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
        <translation>Focus stacking Lin, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin weich</source>
        <translation>Focus stacking Lin, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLin sehr weich</source>
        <translation>Focus stacking Lin, très doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum scharf</source>
        <translation>Focus stacking Lum, net</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum weich</source>
        <translation>Focus stacking Lum, doux</translation>
    </message>
    <message>
        <source>HDR Preset FocusStackLum sehr weich</source>
        <translation>Focus stacking Lum, très doux</translation>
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
        <translation>Réduction du bruit optimale</translation>
    </message>
    <message>
        <source>Farbtonungen</source>
        <translation>Virage des couleurs</translation>
    </message>
    <message>
        <source>Filmtyp</source>
        <translation>Type de film</translation>
    </message>
</context>
<context>
    <name>IExposure</name>
    <message>
        <source>Die Bilddatei konnte nicht neu geladen werden</source>
        <translation>L&apos;image n&apos;a pas pu être rechargée</translation>
    </message>
    <message>
        <source>Die neu geladene Bilddatei hat nicht die passene Auflösung</source>
        <translation>L&apos;image rechargée n&apos;a pas la taille de la série d&apos;images</translation>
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
        <translation>Réduction du bruit</translation>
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
        <translation>Noir et blanc</translation>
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
        <translation>Utilisateur</translation>
    </message>
    <message>
        <source>natural</source>
        <translation>Naturel</translation>
    </message>
    <message>
        <source>color</source>
        <translation>Couleur</translation>
    </message>
    <message>
        <source>monochrome</source>
        <translation>Monochrome</translation>
    </message>
    <message>
        <source>3d</source>
        <translation>3D</translation>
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
        <translation>Séries d&apos;images chargées</translation>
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
        <translation>Photos chargées dans les séries d&apos;images</translation>
    </message>
    <message>
        <source>Durchschnittliche Anzahl Bilddateien pro Belichtungsreihe</source>
        <translation>Nombre moyen de photos par série d&apos;images :</translation>
    </message>
    <message>
        <source>Höchste Anzahl von Bilddateien in einer Belichtungsreihe</source>
        <translation>Plus grand nombre de photos dans une série d&apos;images</translation>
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
        <translation>Séries d&apos;images envoyées à des programmes externes</translation>
    </message>
    <message>
        <source>Vom Plugin importierte Bilddateien</source>
        <translation>Images reprises du module externe</translation>
    </message>
    <message>
        <source>Gesicherte Wiederherstellungspunkte</source>
        <translation>Points de restauration enregistrés</translation>
    </message>
    <message>
        <source>Geladene Wiederherstellungspunkte</source>
        <translation>Points de restauration chargés</translation>
    </message>
    <message>
        <source>Einzelbilder per Drag &amp; Drop geladen</source>
        <translation>Images seules chargées par glisser-déposer</translation>
    </message>
    <message>
        <source>Belichtungsreihen per Drag &amp; Drop geladen</source>
        <translation>Séries d&apos;images chargées par glisser-déposer</translation>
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
        <translation>Navigateur d&apos;images ouvert</translation>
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
        <translation>Informations EXIF ouvertes</translation>
    </message>
    <message>
        <source>RAW-Entwicklung geöffnet</source>
        <translation>Développement RAW ouvert</translation>
    </message>
    <message>
        <source>Kratzer &amp; Sensorfehlerkorrektur geöffnet</source>
        <translation>Correction des rayures et défauts du capteur ouverte</translation>
    </message>
    <message>
        <source>Tiefekarte angesehen</source>
        <translation>Carte de profondeur affichée</translation>
    </message>
    <message>
        <source>Web-Präsentationen erzeugt</source>
        <translation>Présentations web créées</translation>
    </message>
    <message>
        <source>Videos erzeugt</source>
        <translation>Vidéos créées</translation>
    </message>
    <message>
        <source>3D-Objekte nach VRML exportiert</source>
        <translation>Objets 3D exportés en VRML</translation>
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
        <translation>Page d&apos;accueil visitée</translation>
    </message>
    <message>
        <source>Updatepage aufgerufen</source>
        <translation>Page de mise à jour visitée</translation>
    </message>
    <message>
        <source>About Fenster angezeigt</source>
        <translation>« À propos » affiché</translation>
    </message>
    <message>
        <source>Fenster zurückgesetzt</source>
        <translation>Fenêtre réinitialisée</translation>
    </message>
    <message>
        <source>Zusatzfunktionen</source>
        <translation>Fonctions supplémentaires</translation>
    </message>
    <message>
        <source>Belichtungsreihe horizontal gespiegelt</source>
        <translation>Série d&apos;images retournée horizontalement</translation>
    </message>
    <message>
        <source>Belichtungsreihe vertikal gespiegelt</source>
        <translation>Série d&apos;images retournée verticalement</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach links rotiert</source>
        <translation>Série d&apos;images pivotée à gauche</translation>
    </message>
    <message>
        <source>Belichtungsreihe nach rechts rotiert</source>
        <translation>Série d&apos;images pivotée à droite</translation>
    </message>
</context>
</TS>
