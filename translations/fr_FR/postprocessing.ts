<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>ActiveStack</name>
    <message>
        <source>tooltip gewählte Filter groupBox</source>
        <translation>Les filtres de cette image, appliqués de haut en bas. La coche en désactive un, glisser change l&apos;ordre.</translation>
    </message>
    <message>
        <source>Operator entfernen</source>
        <translation>Retirer le filtre</translation>
    </message>
    <message>
        <source>Soll der Operator &quot;%1&quot; aus der Liste entfernt werden?</source>
        <translation>Retirer le filtre « %1 » de la liste ?</translation>
    </message>
    <message>
        <source>Alle Operatoren entfernen</source>
        <translation>Retirer tous les filtres</translation>
    </message>
    <message>
        <source>Sollen alle Operatoren aus der Liste entfernt werden?</source>
        <translation>Retirer tous les filtres de la liste ?</translation>
    </message>
    <message>
        <source>Titel Echtzeit-Wiedergabe</source>
        <translation>Lecture en temps réel</translation>
    </message>
    <message>
        <source>Message Echtzeit-Wiedergabe nur im Preview Mode</source>
        <translation>La lecture en temps réel exige le mode aperçu. L&apos;activer ?</translation>
    </message>
    <message>
        <source>m_pFilterAllActivateAct</source>
        <translation>activer tous les filtres choisis</translation>
    </message>
    <message>
        <source>m_pFilterAllDeactivateAct</source>
        <translation>désactiver tous les filtres choisis</translation>
    </message>
    <message>
        <source>deaktivieren</source>
        <translation>désactiver</translation>
    </message>
    <message>
        <source>aktivieren</source>
        <translation>activer</translation>
    </message>
    <message>
        <source>m_pFilterAllToggleAct</source>
        <translation>activer jusqu&apos;au filtre sélectionné</translation>
    </message>
    <message>
        <source>m_pFilterAllSingleAct</source>
        <translation>n&apos;activer que le filtre sélectionné</translation>
    </message>
    <message>
        <source>kopieren</source>
        <translation>copier</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>réinitialiser</translation>
    </message>
    <message>
        <source>zum Listenanfang</source>
        <translation>en tête de liste</translation>
    </message>
    <message>
        <source>zum Listenende</source>
        <translation>en fin de liste</translation>
    </message>
    <message>
        <source>entfernen</source>
        <translation>retirer</translation>
    </message>
    <message>
        <source>alle entfernen</source>
        <translation>tout retirer</translation>
    </message>
    <message>
        <source>gewählte Filter</source>
        <translation>Filtres choisis</translation>
    </message>
    <message>
        <source>Layer Effekt: </source>
        <translation>Filtre : </translation>
    </message>
    <message>
        <source>Filter oben doppelt anklicken</source>
        <translation>Double-cliquez sur un filtre plus haut</translation>
    </message>
    <message>
        <source>Geometrien einfügen</source>
        <translation>Coller les formes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien aus dem Zwischenspeicher eingefügt werden?</source>
        <translation>Voulez-vous coller toutes les formes du presse-papiers ?</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Supprimer toutes les formes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien für diesen Effekt entfernt werden?</source>
        <translation>Voulez-vous retirer toutes les formes de cet effet ?</translation>
    </message>
</context>
<context>
    <name>CPostProcessing</name>
    <message>
        <source>%1 konnte nicht berechnet werden.</source>
        <translation>%1 n&apos;a pas pu être calculé.</translation>
    </message>
</context>
<context>
    <name>HDROperatorDockWidget</name>
    <message>
        <source>scharf</source>
        <translation>net</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>doux</translation>
    </message>
    <message>
        <source>sehr weich</source>
        <translation>très doux</translation>
    </message>
    <message>
        <source>Schwarz-Weißpunkt Methode</source>
        <translation>Points noir et blanc</translation>
    </message>
    <message>
        <source>gewogener Schwarz-Weißpunkt</source>
        <translation>Points noir et blanc pondérés</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Checkbox</source>
        <translation>Les points isolés très clairs ou sombres comptent à peine. Le contraste résiste ainsi aux reflets.</translation>
    </message>
    <message>
        <source>Tiefenkarte</source>
        <translation>Carte de profondeur</translation>
    </message>
    <message>
        <source>Tiefenkarte invertieren</source>
        <translation>Inverser la carte</translation>
    </message>
    <message>
        <source>tooltip Tiefenkarte invertieren checkbox</source>
        <translation>Inverse l&apos;avant et l&apos;arrière dans la carte de profondeur. Pour les séries d&apos;images qui commencent par l&apos;arrière.</translation>
    </message>
    <message>
        <source>Depthmap Glättung</source>
        <translation>Lissage</translation>
    </message>
    <message>
        <source>Tooltip Depthmap Smooth Slider</source>
        <translation>Lisse la carte de profondeur pour tous les filtres qui l&apos;utilisent. Utile si les filtres 3D font des taches.</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Enregistrer la carte</translation>
    </message>
    <message>
        <source>tooltip Tiefenkarte speichern button</source>
        <translation>Enregistre la carte de profondeur comme image. Pour d&apos;autres programmes utilisant la profondeur.</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>lissage</translation>
    </message>
    <message>
        <source>individuell</source>
        <translation>libre</translation>
    </message>
    <message>
        <source>HDROperatorDockWidget lumetra</source>
        <translation>&lt;h3&gt;Algorithmes de focus stacking&lt;/h3&gt;&lt;p&gt;L&apos;algorithme décide quelle photo est la plus nette à chaque endroit. Commencez par « Focus stacking MCE » ; les deux pyramides aident pour les photos bruitées et les grandes zones calmes.&lt;/p&gt;&lt;p&gt;Un double clic sur un algorithme réinitialise ses curseurs.&lt;/p&gt;&lt;p&gt;Si le résultat convient, choisissez ensuite un préréglage.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>réinitialiser</translation>
    </message>
</context>
<context>
    <name>HDRPositionPicker</name>
    <message>
        <source>Pipette</source>
        <translation>Prélève une couleur dans l&apos;image</translation>
    </message>
    <message>
        <source>tooltip Position Picker Position Pick Button</source>
        <translation>Choisit l&apos;endroit dans la grande image</translation>
    </message>
    <message>
        <source>eSplGradation custom</source>
        <translation>Libre</translation>
    </message>
    <message>
        <source>eSplGradation linear</source>
        <translation>Linéaire</translation>
    </message>
    <message>
        <source>eSplGradation over exposed</source>
        <translation>Surexposé</translation>
    </message>
    <message>
        <source>eSplGradation under exposed</source>
        <translation>Sous-exposé</translation>
    </message>
    <message>
        <source>eSplGradation compress</source>
        <translation>Comprimer</translation>
    </message>
    <message>
        <source>eSplGradation expand</source>
        <translation>Étendre</translation>
    </message>
    <message>
        <source>eSplGradation compress intense</source>
        <translation>Comprimer fort</translation>
    </message>
    <message>
        <source>eSplGradation overexpand</source>
        <translation>Étendre fort</translation>
    </message>
    <message>
        <source>eSplGradation bright light</source>
        <translation>Lumières vives</translation>
    </message>
    <message>
        <source>eSplGradation deep shadow</source>
        <translation>Ombres denses</translation>
    </message>
    <message>
        <source>eSplGradation Artwork</source>
        <translation>Artistique</translation>
    </message>
    <message>
        <source>eSplGradation inverted</source>
        <translation>Inversé</translation>
    </message>
    <message>
        <source>eSplEffect custom</source>
        <translation>Libre</translation>
    </message>
    <message>
        <source>eSplEffect flat</source>
        <translation>Partout</translation>
    </message>
    <message>
        <source>eSplEffect lights</source>
        <translation>Clairs</translation>
    </message>
    <message>
        <source>eSplEffect midtones</source>
        <translation>Tons moyens</translation>
    </message>
    <message>
        <source>eSplEffect shadows</source>
        <translation>Ombres</translation>
    </message>
    <message>
        <source>eSplEffect extremes</source>
        <translation>Extrêmes</translation>
    </message>
    <message>
        <source>eSplEffect constant low</source>
        <translation>Montée douce</translation>
    </message>
    <message>
        <source>eSplEffect cut extremes</source>
        <translation>Descente douce</translation>
    </message>
    <message>
        <source>eSplEffect protect light</source>
        <translation>Garder clairs</translation>
    </message>
    <message>
        <source>eSplEffect protect shadow</source>
        <translation>Garder ombres</translation>
    </message>
    <message>
        <source>eSplEffect protect light&amp;shadow</source>
        <translation>Garder les deux</translation>
    </message>
    <message>
        <source>eSplEffect centered</source>
        <translation>Centré</translation>
    </message>
</context>
<context>
    <name>HDRPostProcessingDockWidget</name>
    <message>
        <source>Expertenmodus</source>
        <translation>Mode expert</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget lumetra VERSION_PRO</source>
        <translation>&lt;h3&gt;Mode expert&lt;/h3&gt;&lt;p&gt;Affinez ici le préréglage choisi ou créez votre propre style. Un double clic sur un filtre l&apos;ajoute à la liste des filtres choisis ; ses curseurs sont en dessous.&lt;/p&gt;&lt;p&gt;Cet ordre a fait ses preuves : d&apos;abord l&apos;exposition et la couleur, puis le contraste et les détails, enfin l&apos;accentuation et le cadre.&lt;/p&gt;&lt;p&gt;Si le résultat vous plaît, enregistrez-le comme préréglage ou comme image.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget RealtimeAnimMode</source>
        <translation>&lt;p&gt;Le petit bouton à côté d&apos;un curseur le fait passer lentement par toutes les valeurs. Cliquez dès que l&apos;image vous plaît.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>HDRPresetCombineWindow</name>
    <message>
        <source>Voreinstellungen kombinieren</source>
        <translation>Combiner des préréglages</translation>
    </message>
    <message>
        <source>Addieren</source>
        <translation>Additionner</translation>
    </message>
    <message>
        <source>Kombinieren</source>
        <translation>Combiner</translation>
    </message>
    <message>
        <source>Kombinieren ausführen</source>
        <translation>Demande un nom, enregistre la combinaison comme préréglage personnel et l&apos;applique à l&apos;image.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Kombinieren abbrechen</source>
        <translation>Ferme la fenêtre ; l&apos;image et les préréglages restent tels quels.</translation>
    </message>
    <message>
        <source>PostProcessing Preset A</source>
        <translation>Le préréglage qui agit en premier sur l&apos;image.</translation>
    </message>
    <message>
        <source>PostProcessing Preset B</source>
        <translation>Le préréglage qui agit sur le résultat du premier.</translation>
    </message>
    <message>
        <source>HDRPresetCombineWindow Addition</source>
        <translation>&lt;h3&gt;Combiner des préréglages&lt;/h3&gt;&lt;p&gt;Choisissez deux préréglages en haut. Les filtres de celui de gauche agissent d&apos;abord sur l&apos;image, puis ceux de celui de droite ; la grande image montre le résultat. Dans l&apos;ordre inverse, il est souvent différent.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Combiner&lt;/b&gt; enregistre le résultat comme préréglage personnel. Les deux préréglages choisis restent tels quels.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox A</source>
        <translation>L&apos;image avec le premier préréglage seul.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox B</source>
        <translation>L&apos;image avec le second préréglage seul.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox Result</source>
        <translation>L&apos;image avec les deux préréglages, l&apos;un après l&apos;autre.</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Donnez-lui un nom :</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gespeichert werden.</source>
        <translation>Le préréglage n&apos;a pas pu être enregistré.</translation>
    </message>
</context>
<context>
    <name>HDRPresetGroupBox</name>
    <message>
        <source>Voreinstellungen</source>
        <translation>Préréglages</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Favourit</source>
        <translation>Favori</translation>
    </message>
    <message>
        <source>Duplizieren</source>
        <translation>Dupliquer</translation>
    </message>
    <message>
        <source>Zurücksetzen</source>
        <translation>Réinitialiser</translation>
    </message>
    <message>
        <source>Einstellungen speichern</source>
        <translation>Enregistrer les réglages</translation>
    </message>
    <message>
        <source>Umbenennen</source>
        <translation>Renommer</translation>
    </message>
    <message>
        <source>Löschen</source>
        <translation>Supprimer</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox</source>
        <translation>Un clic sur l&apos;image applique le préréglage. Il s&apos;affine ensuite en mode expert.</translation>
    </message>
    <message>
        <source>Ja</source>
        <translation>Oui</translation>
    </message>
    <message>
        <source>Nein</source>
        <translation>Non</translation>
    </message>
    <message>
        <source>Die Favoriten konnten nicht gespeichert werden.</source>
        <translation>Les favoris n&apos;ont pas pu être enregistrés.</translation>
    </message>
    <message>
        <source>Voreinstellung kopieren</source>
        <translation>Copier le préréglage</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Donnez un nom :</translation>
    </message>
    <message>
        <source>Kopie</source>
        <translation>copie</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Voreinstellung zurücksetzen</source>
        <translation>Réinitialiser le préréglage</translation>
    </message>
    <message>
        <source>Soll die Voreinstellung &quot;%1&quot; wirklich zurückgesetzt werden?</source>
        <translation>Voulez-vous vraiment réinitialiser le préréglage « %1 » ?</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>Le préréglage n&apos;a pas pu être lu.</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gespeichert werden.</source>
        <translation>Le préréglage n&apos;a pas pu être enregistré.</translation>
    </message>
    <message>
        <source>Voreinstellung umbenennen</source>
        <translation>Renommer le préréglage</translation>
    </message>
    <message>
        <source>Vergeben sie einen neuen Namen:</source>
        <translation>Donnez un nouveau nom :</translation>
    </message>
    <message>
        <source>Voreinstellung löschen</source>
        <translation>Supprimer le préréglage</translation>
    </message>
    <message>
        <source>Soll die Voreinstellung &quot;%1&quot; wirklich gelöscht werden?</source>
        <translation>Voulez-vous vraiment supprimer le préréglage « %1 » ?</translation>
    </message>
</context>
<context>
    <name>HDRPresetsDockWidget</name>
    <message>
        <source>HDRPresetsDockWidget lumetra</source>
        <translation>&lt;h3&gt;Préréglages&lt;/h3&gt;&lt;p&gt;Chaque préréglage montre le résultat dans un style propre. Un clic sur l&apos;image l&apos;applique.&lt;/p&gt;&lt;p&gt;Affinez ensuite l&apos;image en mode expert, ou enregistrez-la aussitôt.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPresetsDockWidget PresetImportExport</source>
        <translation>&lt;p&gt;Vos préréglages s&apos;exportent dans des fichiers et s&apos;importent de même.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Preset Import</source>
        <translation>Importer</translation>
    </message>
    <message>
        <source>Tooltip Preset Import</source>
        <translation>Reprendre des préréglages de fichiers</translation>
    </message>
    <message>
        <source>Tooltip Shop</source>
        <translation>Plus de préréglages sur le web</translation>
    </message>
    <message>
        <source>Preset Export</source>
        <translation>Exporter</translation>
    </message>
    <message>
        <source>Tooltip Preset Export</source>
        <translation>Écrire le préréglage choisi dans un fichier</translation>
    </message>
    <message>
        <source>Tooltip PP Preset Suchfilter</source>
        <translation>Chercher par nom et mot-clé</translation>
    </message>
    <message>
        <source>Tooltip PP Preset SearchTag Combobox</source>
        <translation>Chercher par mot-clé</translation>
    </message>
    <message>
        <source>Alle</source>
        <translation>Tous</translation>
    </message>
    <message>
        <source>Benutzer</source>
        <translation>Utilisateur</translation>
    </message>
    <message>
        <source>Natürlich</source>
        <translation>Naturel</translation>
    </message>
    <message>
        <source>Farben</source>
        <translation>Couleurs</translation>
    </message>
    <message>
        <source>Monochrome</source>
        <translation>Monochrome</translation>
    </message>
    <message>
        <source>3D</source>
        <translation>3D</translation>
    </message>
    <message>
        <source>Favouriten</source>
        <translation>Favoris</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gespeichert werden.</source>
        <translation>Le préréglage n&apos;a pas pu être enregistré.</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelöscht werden.</source>
        <translation>Le préréglage n&apos;a pas pu être supprimé.</translation>
    </message>
    <message>
        <source>Presets importieren</source>
        <translation>Importer des préréglages</translation>
    </message>
    <message>
        <source>Preset Import Messagetitle</source>
        <translation>Importation de préréglages</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Importierte Presets:</source>
        <translation>Préréglages importés :</translation>
    </message>
    <message>
        <source>Bereits vorhandene Presets:</source>
        <translation>Préréglages déjà présents :</translation>
    </message>
    <message>
        <source>Inkompatible Presets:</source>
        <translation>Préréglages incompatibles :</translation>
    </message>
    <message>
        <source>Fehlerhafte Presets:</source>
        <translation>Préréglages endommagés :</translation>
    </message>
    <message>
        <source>Zu Addons gehörende Presets:</source>
        <translation>Préréglages d&apos;extensions :</translation>
    </message>
    <message>
        <source>Nicht gespeicherte Presets:</source>
        <translation>Préréglages non enregistrés :</translation>
    </message>
    <message>
        <source>Preset exportieren</source>
        <translation>Exporter le préréglage</translation>
    </message>
    <message>
        <source>MyPreset</source>
        <translation>Mon préréglage</translation>
    </message>
    <message>
        <source>SearchTag Benutzer</source>
        <translation>Recherche libre</translation>
    </message>
    <message>
        <source>SearchTag leer</source>
        <translation>Mots-clés</translation>
    </message>
    <message>
        <source>Die Voreinstellungen des Projekts konnten nicht gespeichert werden.</source>
        <translation>Les préréglages du projet n&apos;ont pas pu être enregistrés.</translation>
    </message>
    <message>
        <source>Das Projekt verwendet einen unbekannten Effekt: %1</source>
        <translation>Le projet utilise un filtre inconnu : %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung des Projekts fehlt: %1</source>
        <translation>Le préréglage du projet est introuvable : %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>Le préréglage n&apos;a pas pu être lu.</translation>
    </message>
</context>
<context>
    <name>InfoAssistant</name>
    <message>
        <source>Informations-Assistent</source>
        <translation>Assistant d&apos;information</translation>
    </message>
    <message>
        <source>tooltip Informations-Assistent</source>
        <translation>Indique les assistants qui modifient l&apos;image en plus des filtres choisis.</translation>
    </message>
    <message>
        <source>Farbfilter aktiv</source>
        <translation>Filtre coloré actif</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorFilter Button</source>
        <translation>Un filtre coloré est choisi. Passe à « Finaliser ».</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorFilter Clear Button</source>
        <translation>Retire le filtre coloré.</translation>
    </message>
    <message>
        <source>Fotofilm aktiv</source>
        <translation>Pellicule active</translation>
    </message>
    <message>
        <source>tooltip InfoArea FilmType Button</source>
        <translation>L&apos;image a les couleurs et le grain d&apos;une pellicule. Passe à « Finaliser ».</translation>
    </message>
    <message>
        <source>tooltip InfoArea FilmType Clear Button</source>
        <translation>Retire de l&apos;image les couleurs et le grain de la pellicule.</translation>
    </message>
    <message>
        <source>Optimierungs-Assistent aktiv</source>
        <translation>Optimisation active</translation>
    </message>
    <message>
        <source>tooltip InfoArea Optimizer Button</source>
        <translation>L&apos;image est améliorée automatiquement. Passe à « Finaliser », où cela se règle.</translation>
    </message>
    <message>
        <source>tooltip InfoArea Optimizer Clear Button</source>
        <translation>Désactive toutes les améliorations automatiques.</translation>
    </message>
    <message>
        <source>X Color aktiv</source>
        <translation>X Color actif</translation>
    </message>
    <message>
        <source>tooltip InfoArea HSLBlend Button</source>
        <translation>Les couleurs sont mélangées. Passe à « Finaliser ».</translation>
    </message>
    <message>
        <source>tooltip InfoArea HSLBlend Clear Button</source>
        <translation>Met fin au mélange des couleurs.</translation>
    </message>
    <message>
        <source>Farbtonung aktiv</source>
        <translation>Virage actif</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorTone Button</source>
        <translation>L&apos;image est virée. Passe à « Finaliser », où le virage se règle.</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorTone Clear Button</source>
        <translation>Retire le virage de l&apos;image.</translation>
    </message>
    <message>
        <source>keine Sonderfunktionen aktiv</source>
        <translation>aucune fonction spéciale active</translation>
    </message>
</context>
<context>
    <name>ModeButtons</name>
    <message>
        <source>Finalisieren</source>
        <translation>Finaliser</translation>
    </message>
    <message>
        <source>tooltip Finalisieren Button</source>
        <translation>Affiche les assistants qui achèvent l&apos;image en quelques clics.</translation>
    </message>
    <message>
        <source>Experte</source>
        <translation>Expert</translation>
    </message>
    <message>
        <source>tooltip Expertenmodus Button</source>
        <translation>Affiche les filtres du préréglage choisi et leurs curseurs.</translation>
    </message>
</context>
<context>
    <name>OperatorLibrary</name>
    <message>
        <source>m_pFilterEnhanceAct</source>
        <translation>Filtres de contours</translation>
    </message>
    <message>
        <source>m_pFilterGeometryAct</source>
        <translation>Filtres géométriques</translation>
    </message>
    <message>
        <source>m_pFilterExposureAct</source>
        <translation>Filtres d&apos;exposition</translation>
    </message>
    <message>
        <source>m_pFilterColorizeAct</source>
        <translation>Filtres de couleur</translation>
    </message>
    <message>
        <source>m_pFilterSmoothAct</source>
        <translation>Filtres de lissage</translation>
    </message>
    <message>
        <source>m_pFilterArtisticAct</source>
        <translation>Filtres artistiques</translation>
    </message>
    <message>
        <source>tooltip Post-Processing Filter groupBox</source>
        <translation>Tous les filtres disponibles. Un double clic en applique un à l&apos;image.</translation>
    </message>
    <message>
        <source>Tooltip PP Effekt Suchfilter</source>
        <translation>Ne montre que les filtres dont le nom contient ce texte</translation>
    </message>
    <message>
        <source>hinzufügen</source>
        <translation>ajouter</translation>
    </message>
    <message>
        <source>m_pFilterAllAct</source>
        <translation>tout activer</translation>
    </message>
    <message>
        <source>m_pFilterNoneAct</source>
        <translation>tout désactiver</translation>
    </message>
    <message>
        <source>Post-Processing Filter</source>
        <translation>Filtres de post-traitement</translation>
    </message>
</context>
<context>
    <name>ParameterPage</name>
    <message>
        <source>Blendmode Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Blendmode Aufhellen</source>
        <translation>Éclaircir</translation>
    </message>
    <message>
        <source>Blendmode Abdunkeln</source>
        <translation>Assombrir</translation>
    </message>
    <message>
        <source>Blendmode Durchschnitt</source>
        <translation>Moyenne</translation>
    </message>
    <message>
        <source>Blendmode Multiplizieren</source>
        <translation>Multiplier</translation>
    </message>
    <message>
        <source>Blendmode Länge</source>
        <translation>Longueur</translation>
    </message>
    <message>
        <source>Blendmode Doppelte Stärke</source>
        <translation>Force double</translation>
    </message>
    <message>
        <source>Blendmode Kubisch</source>
        <translation>Cubique</translation>
    </message>
    <message>
        <source>Blendmode Euklidisch</source>
        <translation>Euclidien</translation>
    </message>
    <message>
        <source>Blendmode Überblenden</source>
        <translation>Fondu</translation>
    </message>
    <message>
        <source>Blendmode Differenz</source>
        <translation>Différence</translation>
    </message>
    <message>
        <source>Blendmode Negation</source>
        <translation>Négation</translation>
    </message>
    <message>
        <source>Blendmode Ausschluss</source>
        <translation>Exclusion</translation>
    </message>
    <message>
        <source>Blendmode Invers Addieren</source>
        <translation>Addition inverse</translation>
    </message>
    <message>
        <source>Blendmode Negativ Multiplizieren</source>
        <translation>Superposition</translation>
    </message>
    <message>
        <source>Blendmode Weiches Licht</source>
        <translation>Lumière douce</translation>
    </message>
    <message>
        <source>Blendmode Hartes Licht</source>
        <translation>Lumière dure</translation>
    </message>
    <message>
        <source>Blendmode Lineares Licht</source>
        <translation>Lumière linéaire</translation>
    </message>
    <message>
        <source>Blendmode Strahlendes Licht</source>
        <translation>Lumière vive</translation>
    </message>
    <message>
        <source>Blendmode Lichtpunkt</source>
        <translation>Lumière ponctuelle</translation>
    </message>
    <message>
        <source>Blendmode Farbig abwedeln</source>
        <translation>Densité couleur -</translation>
    </message>
    <message>
        <source>Blendmode Farbig nachbelichten</source>
        <translation>Densité couleur +</translation>
    </message>
    <message>
        <source>Blendmode Linear abwedeln</source>
        <translation>Densité linéaire -</translation>
    </message>
    <message>
        <source>Blendmode Linear nachbelichten</source>
        <translation>Densité linéaire +</translation>
    </message>
    <message>
        <source>Blendmode Reflektieren</source>
        <translation>Réflexion</translation>
    </message>
    <message>
        <source>Blendmode Leuchten</source>
        <translation>Lueur</translation>
    </message>
    <message>
        <source>Blendmode Farbe expandieren</source>
        <translation>Étendre la couleur</translation>
    </message>
    <message>
        <source>Blendmode Farbe komprimieren</source>
        <translation>Comprimer la couleur</translation>
    </message>
    <message>
        <source>Blendmode Harte Mischung</source>
        <translation>Mélange dur</translation>
    </message>
    <message>
        <source>Blendmode Quadratische Division</source>
        <translation>Division carrée</translation>
    </message>
    <message>
        <source>Blendmode Phoenix</source>
        <translation>Phoenix</translation>
    </message>
    <message>
        <source>Blendmode Division</source>
        <translation>Division</translation>
    </message>
    <message>
        <source>Blendmode Schatten dominieren</source>
        <translation>Ombres d&apos;abord</translation>
    </message>
    <message>
        <source>Blendmode Mitteltöne dominieren</source>
        <translation>Demi-tons d&apos;abord</translation>
    </message>
    <message>
        <source>Blendmode Lichter dominieren</source>
        <translation>Clairs d&apos;abord</translation>
    </message>
    <message>
        <source>Blendmode Graustufen dominieren</source>
        <translation>Gris d&apos;abord</translation>
    </message>
    <message>
        <source>Blendmode Farben dominieren</source>
        <translation>Couleurs d&apos;abord</translation>
    </message>
    <message>
        <source>Blendmode Rotkanal</source>
        <translation>Canal rouge</translation>
    </message>
    <message>
        <source>Blendmode Grünkanal</source>
        <translation>Canal vert</translation>
    </message>
    <message>
        <source>Blendmode Blaukanal</source>
        <translation>Canal bleu</translation>
    </message>
    <message>
        <source>Blendmode kein Rotkanal</source>
        <translation>Sans canal rouge</translation>
    </message>
    <message>
        <source>Blendmode kein Grünkanal</source>
        <translation>Sans canal vert</translation>
    </message>
    <message>
        <source>Blendmode kein Blaukanal</source>
        <translation>Sans canal bleu</translation>
    </message>
    <message>
        <source>keine Parameter verfügbar</source>
        <translation>aucun paramètre</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacité</translation>
    </message>
    <message>
        <source>Tooltip LayerEffekt SpinBox</source>
        <translation>Présence du filtre dans l&apos;image. Moins d&apos;opacité l&apos;atténue.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Realtime Preview</source>
        <translation>Fait passer le curseur par toutes les valeurs. Un clic l&apos;arrête quand l&apos;image vous plaît.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Texture Select</source>
        <translation>Affiche côte à côte toutes les formes ou textures de cet opérateur. Un clic choisit celle avec laquelle il agit sur l&apos;image.</translation>
    </message>
</context>
<context>
    <name>CTextureSelector</name>
    <message>
        <source>Texture Selector</source>
        <translation>Choisir une texture</translation>
    </message>
</context>
<context>
    <name>GeometryRow</name>
    <message>
        <source>Tooltip GeometryButton Select</source>
        <translation>Limite l’effet à des parties de l’image à l’aide de formes</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonCopy Select</source>
        <translation>Copie les formes pour limiter un autre effet de la même façon</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonPaste Select</source>
        <translation>Remplace les formes de cet effet par celles qui ont été copiées</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonClear Select</source>
        <translation>Retire les formes : l’effet agit de nouveau sur toute l’image</translation>
    </message>
</context>
</TS>
