<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>ActiveStack</name>
    <message>
        <source>tooltip gewählte Filter groupBox</source>
        <translation>Les filtres de cette image, appliqués de haut en bas. Décochez-en un pour le désactiver, faites-les glisser pour changer l’ordre.</translation>
    </message>
    <message>
        <source>Operator entfernen</source>
        <translation>Retirer le filtre</translation>
    </message>
    <message>
        <source>Soll der Operator &quot;%1&quot; aus der Liste entfernt werden?</source>
        <translation>Retirer le filtre «&#xa0;%1&#xa0;» de la liste&#xa0;?</translation>
    </message>
    <message>
        <source>Alle Operatoren entfernen</source>
        <translation>Retirer tous les filtres</translation>
    </message>
    <message>
        <source>Sollen alle Operatoren aus der Liste entfernt werden?</source>
        <translation>Retirer tous les filtres de la liste&#xa0;?</translation>
    </message>
    <message>
        <source>m_pFilterAllActivateAct</source>
        <translation>Activer tous les filtres choisis</translation>
    </message>
    <message>
        <source>m_pFilterAllDeactivateAct</source>
        <translation>Désactiver tous les filtres choisis</translation>
    </message>
    <message>
        <source>deaktivieren</source>
        <translation>Désactiver</translation>
    </message>
    <message>
        <source>aktivieren</source>
        <translation>Activer</translation>
    </message>
    <message>
        <source>m_pFilterAllToggleAct</source>
        <translation>N’activer que jusqu’à ce filtre</translation>
    </message>
    <message>
        <source>m_pFilterAllSingleAct</source>
        <translation>N’activer que ce filtre</translation>
    </message>
    <message>
        <source>kopieren</source>
        <translation>Copier</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>Réinitialiser</translation>
    </message>
    <message>
        <source>zum Listenanfang</source>
        <translation>En tête de liste</translation>
    </message>
    <message>
        <source>zum Listenende</source>
        <translation>En fin de liste</translation>
    </message>
    <message>
        <source>entfernen</source>
        <translation>Retirer</translation>
    </message>
    <message>
        <source>alle entfernen</source>
        <translation>Tout retirer</translation>
    </message>
    <message>
        <source>gewählte Filter</source>
        <translation>Filtres choisis</translation>
    </message>
    <message>
        <source>Filter oben doppelt anklicken</source>
        <translation>Double-cliquez sur un filtre plus haut</translation>
    </message>
    <message>
        <source>Füllmethode</source>
        <translation>Mode de fusion</translation>
    </message>
</context>
<context>
    <name>CPostProcessing</name>
    <message>
        <source>%1 konnte nicht berechnet werden.</source>
        <translation>%1 n’a pas pu être calculé.</translation>
    </message>
    <message>
        <source>Für die volle Größe reicht der Arbeitsspeicher nicht. Schließen Sie andere Programme. Zum Ansehen genügt der Vorschaumodus.</source>
        <translation>La mémoire ne suffit pas pour la taille réelle. Fermez d’autres programmes. Pour regarder l’image, le mode aperçu suffit.</translation>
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
    <name>ColourSpaceGroup</name>
    <message>
        <source>angepasster Farbraum</source>
        <translation>Luminosité des couleurs</translation>
    </message>
    <message>
        <source>tooltip angepasster Farbraum Groupbox</source>
        <translation>Détermine la part du rouge, du vert et du bleu dans la luminosité qu’utilisent les filtres.</translation>
    </message>
    <message>
        <source>Tooltip angepasster Farbraum ComboBox</source>
        <translation>D’où viennent les parts du rouge, du vert et du bleu dans la luminosité&#xa0;: des préférences ou de l’image. Les mesurer autour de chaque pixel prend plus de temps.</translation>
    </message>
    <message>
        <source>inaktiv</source>
        <translation>selon les préférences</translation>
    </message>
    <message>
        <source>Bildmittelwert</source>
        <translation>mesurée sur l’image</translation>
    </message>
    <message>
        <source>Supersampling</source>
        <translation>mesurée à chaque pixel</translation>
    </message>
    <message>
        <source>tooltip angepassten Farbraum anzeigen an/aus</source>
        <translation>Affiche à la place de l’image les parts des couleurs dans la luminosité.</translation>
    </message>
</context>
<context>
    <name>DockGroup</name>
    <message>
        <source>Farbton</source>
        <translation>Teinte</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevée</translation>
    </message>
</context>
<context>
    <name>EntryEditor</name>
    <message>
        <source>Geometrien einfügen</source>
        <translation>Coller les formes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien aus dem Zwischenspeicher eingefügt werden?</source>
        <translation>Remplacer les formes de ce filtre par celles qui ont été copiées&#xa0;?</translation>
    </message>
    <message>
        <source>Alle Geometrien löschen</source>
        <translation>Supprimer toutes les formes</translation>
    </message>
    <message>
        <source>Sollen alle Geometrien für diesen Effekt entfernt werden?</source>
        <translation>Supprimer toutes les formes de ce filtre&#xa0;?</translation>
    </message>
    <message>
        <source>Titel Echtzeit-Wiedergabe</source>
        <translation>Lecture en temps réel</translation>
    </message>
    <message>
        <source>Message Echtzeit-Wiedergabe nur im Preview Mode</source>
        <translation>La lecture en temps réel exige le mode aperçu. L’activer&#xa0;?</translation>
    </message>
</context>
<context>
    <name>ExportButtons</name>
    <message>
        <source>Export -&gt; Lightroom</source>
        <translation>Retour à Lightroom</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to LR</source>
        <translation>Renvoie l’image finie en taille réelle à Lightroom et ferme le projet sans l’enregistrer.</translation>
    </message>
    <message>
        <source>Export -&gt; Photoshop</source>
        <translation>Retour à Photoshop</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to Photoshop</source>
        <translation>Renvoie l’image finie en taille réelle à Photoshop et ferme le projet sans l’enregistrer.</translation>
    </message>
    <message>
        <source>Export -&gt; Photoshop Elements</source>
        <translation>Retour à Photoshop Elements</translation>
    </message>
    <message>
        <source>tooltip Abschließen and Export to Photoshop Elements</source>
        <translation>Renvoie l’image finie en taille réelle à Photoshop Elements et ferme le projet sans l’enregistrer.</translation>
    </message>
</context>
<context>
    <name>FilmGroup</name>
    <message>
        <source>Tooltip FilmType Browser Button</source>
        <translation>Montre l’image sur toutes les pellicules, au choix.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp ResetButton</source>
        <translation>Retire de l’image les couleurs et le grain de la pellicule.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp</source>
        <translation>Donne à l’image les couleurs, les tons et le grain d’une pellicule.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp PreButton</source>
        <translation>La pellicule agit avant les filtres choisis.</translation>
    </message>
    <message>
        <source>Tooltip Filmtyp PostButton</source>
        <translation>La pellicule agit après les filtres choisis.</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensité</translation>
    </message>
    <message>
        <source>schwach</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>stark</source>
        <translation>forte</translation>
    </message>
    <message>
        <source>tooltip Filmtype Intensity Slider</source>
        <translation>À quel point ressortent les couleurs et les tons de la pellicule.</translation>
    </message>
    <message>
        <source>Körnung</source>
        <translation>Grain</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevé</translation>
    </message>
    <message>
        <source>tooltip Filmtype Graining Slider</source>
        <translation>La quantité de grain sur l’image.</translation>
    </message>
</context>
<context>
    <name>GeometryRow</name>
    <message>
        <source>Tooltip GeometryButton Select</source>
        <translation>Limite le filtre à des parties de l’image à l’aide de formes</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonCopy Select</source>
        <translation>Copie les formes pour limiter un autre filtre de la même façon</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonPaste Select</source>
        <translation>Remplace les formes de ce filtre par celles qui ont été copiées</translation>
    </message>
    <message>
        <source>Tooltip GeometryButtonClear Select</source>
        <translation>Retire les formes&#xa0;: le filtre agit de nouveau sur toute l’image</translation>
    </message>
</context>
<context>
    <name>GreyscaleGroup</name>
    <message>
        <source>Grauwandlung</source>
        <translation>Conversion en gris</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter Reset</source>
        <translation>Retire le filtre coloré.</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter weiss</source>
        <translation>Aucun filtre coloré</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter rot</source>
        <translation>Filtre rouge</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter orange</source>
        <translation>Filtre orange</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter gelb</source>
        <translation>Filtre jaune</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter grun</source>
        <translation>Filtre vert</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter cyan</source>
        <translation>Filtre cyan</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter blau</source>
        <translation>Filtre bleu</translation>
    </message>
    <message>
        <source>Tooltip Farbfilter violett</source>
        <translation>Filtre violet</translation>
    </message>
    <message>
        <source>tooltip Greyscale Farbton Slider</source>
        <translation>La couleur du filtre.</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensité</translation>
    </message>
    <message>
        <source>schwach</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>stark</source>
        <translation>forte</translation>
    </message>
    <message>
        <source>tooltip Greyscale Intensity Slider</source>
        <translation>La densité du filtre.</translation>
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
        <translation>Ignorer les valeurs extrêmes</translation>
    </message>
    <message>
        <source>Tooltip HDR BW Checkbox</source>
        <translation>Modifie la luminosité et la saturation de l’image empilée&#xa0;; les pixels isolés très clairs ou sombres comptent à peine. Sans cette option, elle garde les couleurs des photos.</translation>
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
        <translation>Inverse l’avant et l’arrière dans la carte de profondeur. Pour les séries d’images qui commencent par l’arrière.</translation>
    </message>
    <message>
        <source>Depthmap Glättung</source>
        <translation>Lissage</translation>
    </message>
    <message>
        <source>Tooltip Depthmap Smooth Slider</source>
        <translation>Lisse la carte de profondeur pour tous les filtres qui l’utilisent. Utile si les filtres 3D font des taches.</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Enregistrer la carte</translation>
    </message>
    <message>
        <source>tooltip Tiefenkarte speichern button</source>
        <translation>Enregistre la carte de profondeur comme image. Pour d’autres programmes utilisant la profondeur.</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>Lissage du focus</translation>
    </message>
    <message>
        <source>individuell</source>
        <translation>personnalisé</translation>
    </message>
    <message>
        <source>HDROperatorDockWidget lumetra</source>
        <translation>&lt;h3&gt;Méthodes de stacking&lt;/h3&gt;&lt;p&gt;La méthode décide quelle photo est la plus nette à chaque endroit. Commencez par «&#xa0;Focus stacking MCE&#xa0;»&#xa0;; les deux pyramides aident pour les photos bruitées et les grandes zones calmes.&lt;/p&gt;&lt;p&gt;Un double-clic sur une méthode réinitialise ses curseurs.&lt;/p&gt;&lt;p&gt;Le bouton aux trois couches, au-dessus de l’image, montre la carte de profondeur, où le proche est blanc, et ses réglages en dessous. Si elle est tachée sur un fond uni, réglez «&#xa0;Seuil de contraste&#xa0;» sur 50.&lt;/p&gt;&lt;p&gt;Si le résultat convient, choisissez ensuite un préréglage.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>zurücksetzen</source>
        <translation>Réinitialiser</translation>
    </message>
</context>
<context>
    <name>HDRPositionPicker</name>
    <message>
        <source>Pipette</source>
        <translation>Prélève une couleur dans l’image</translation>
    </message>
    <message>
        <source>tooltip Position Picker Position Pick Button</source>
        <translation>Choisit l’endroit dans la grande image</translation>
    </message>
    <message>
        <source>eSplGradation custom</source>
        <translation>Courbe libre</translation>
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
        <translation>Courbe libre</translation>
    </message>
    <message>
        <source>eSplEffect flat</source>
        <translation>Partout</translation>
    </message>
    <message>
        <source>eSplEffect lights</source>
        <translation>Hautes lumières</translation>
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
        <translation>Protéger clairs</translation>
    </message>
    <message>
        <source>eSplEffect protect shadow</source>
        <translation>Protéger ombres</translation>
    </message>
    <message>
        <source>eSplEffect protect light&amp;shadow</source>
        <translation>Protéger les deux</translation>
    </message>
    <message>
        <source>eSplEffect centered</source>
        <translation>Centré</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Rouge</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Vert</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Bleu</translation>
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
        <translation>&lt;h3&gt;Finaliser&lt;/h3&gt;&lt;p&gt;L’&lt;b&gt;assistant d’optimisation&lt;/b&gt; mesure l’image et améliore le bruit, les tons, la clarté, les couleurs et la netteté. Il retient vos corrections de ses curseurs quand vous enregistrez une image, et les propose ensuite. La liste au-dessus donne un autre caractère au résultat. Les vignettes des préréglages ne montrent pas son effet.&lt;/p&gt;&lt;p&gt;La &lt;b&gt;loupe&lt;/b&gt; montre l’endroit sous le pointeur avant et après. Jugez la netteté et le bruit, dans la loupe aussi, sans le mode aperçu.&lt;/p&gt;&lt;p&gt;Le &lt;b&gt;virage&lt;/b&gt; teinte l’image finie. «&#xa0;Fichier › Envoyer vers&#xa0;» la transmet à un autre programme.&lt;/p&gt;&lt;h3&gt;Mode expert&lt;/h3&gt;&lt;p&gt;Affinez ici le préréglage choisi ou créez votre propre rendu. Un double-clic sur un filtre l’ajoute à la liste des filtres choisis&#xa0;; ses curseurs sont en dessous.&lt;/p&gt;&lt;p&gt;Cet ordre a fait ses preuves&#xa0;: d’abord l’exposition et la couleur, puis le contraste et les détails, enfin l’accentuation et le cadre.&lt;/p&gt;&lt;p&gt;Si le résultat vous plaît, enregistrez-le comme préréglage ou comme image.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget RealtimeAnimMode</source>
        <translation>&lt;p&gt;Le petit bouton à côté d’un curseur le fait passer lentement par toutes les valeurs. Appuyez sur Échap dès que l’image vous plaît.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPostProcessingDockWidget 3D-Export</source>
        <translation>&lt;h3&gt;Animation et modèle 3D&lt;/h3&gt;&lt;p&gt;Sous «&#xa0;Finaliser&#xa0;», &lt;b&gt;Animations web&lt;/b&gt; et &lt;b&gt;Export VRML&lt;/b&gt; transforment l’image et sa carte de profondeur en page web, en vidéo ou en relief.&lt;/p&gt;&lt;p&gt;Si vous avez pris la série de l’arrière vers l’avant, activez d’abord «&#xa0;Inverser la carte&#xa0;»&#xa0;: sous &lt;i&gt;Affichage › Stacking&lt;/i&gt;, le bouton aux trois couches montre la carte de profondeur et, à droite, cet interrupteur. Ce qui est proche doit y être blanc.&lt;/p&gt;</translation>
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
        <translation>Demande un nom, enregistre la combinaison comme préréglage personnel et l’applique à l’image.</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Kombinieren abbrechen</source>
        <translation>Ferme la fenêtre&#xa0;; l’image et les préréglages restent tels quels.</translation>
    </message>
    <message>
        <source>PostProcessing Preset A</source>
        <translation>Le préréglage qui agit en premier sur l’image.</translation>
    </message>
    <message>
        <source>PostProcessing Preset B</source>
        <translation>Le préréglage qui agit sur le résultat du premier.</translation>
    </message>
    <message>
        <source>HDRPresetCombineWindow Addition</source>
        <translation>&lt;h3&gt;Combiner des préréglages&lt;/h3&gt;&lt;p&gt;Choisissez deux préréglages en haut. Les filtres de celui de gauche agissent d’abord sur l’image, puis ceux de celui de droite&#xa0;; la grande image montre le résultat. Dans l’ordre inverse, il est souvent différent.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Combiner&lt;/b&gt; enregistre le résultat comme préréglage personnel. Les deux préréglages choisis restent tels quels.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox A</source>
        <translation>L’image avec le premier préréglage seul.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox B</source>
        <translation>L’image avec le second préréglage seul.</translation>
    </message>
    <message>
        <source>tooltip Preset Groupbox Result</source>
        <translation>L’image avec les deux préréglages, l’un après l’autre.</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Entrez un nom&#xa0;:</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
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
        <translation>Un clic sur l’image applique le préréglage. Il s’affine ensuite en mode expert.</translation>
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
        <translation>Les favoris n’ont pas pu être enregistrés.</translation>
    </message>
    <message>
        <source>Voreinstellung kopieren</source>
        <translation>Copier le préréglage</translation>
    </message>
    <message>
        <source>Vergeben sie einen Namen:</source>
        <translation>Entrez un nom&#xa0;:</translation>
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
        <translation>Voulez-vous vraiment réinitialiser le préréglage «&#xa0;%1&#xa0;»&#xa0;?</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>Le préréglage n’a pas pu être lu.</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gespeichert werden.</source>
        <translation>Le préréglage n’a pas pu être enregistré.</translation>
    </message>
    <message>
        <source>Voreinstellung umbenennen</source>
        <translation>Renommer le préréglage</translation>
    </message>
    <message>
        <source>Vergeben sie einen neuen Namen:</source>
        <translation>Entrez un nouveau nom&#xa0;:</translation>
    </message>
    <message>
        <source>Voreinstellung löschen</source>
        <translation>Supprimer le préréglage</translation>
    </message>
    <message>
        <source>Soll die Voreinstellung &quot;%1&quot; wirklich gelöscht werden?</source>
        <translation>Voulez-vous vraiment supprimer le préréglage «&#xa0;%1&#xa0;»&#xa0;?</translation>
    </message>
    <message>
        <source>Ausgewählt</source>
        <translation>Sélectionné</translation>
    </message>
</context>
<context>
    <name>HDRPresetsDockWidget</name>
    <message>
        <source>HDRPresetsDockWidget lumetra</source>
        <translation>&lt;h3&gt;Préréglages&lt;/h3&gt;&lt;p&gt;Chaque préréglage montre le résultat avec son propre rendu. Un clic sur l’image l’applique.&lt;/p&gt;&lt;p&gt;Affinez ensuite l’image en mode expert, ou enregistrez-la aussitôt.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDRPresetsDockWidget PresetImportExport</source>
        <translation>&lt;p&gt;Vous pouvez exporter vos préréglages dans des fichiers et en importer d’autres.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Preset Import</source>
        <translation>Importer</translation>
    </message>
    <message>
        <source>Tooltip Preset Import</source>
        <translation>Importer des préréglages à partir de fichiers</translation>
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
        <source>Die Voreinstellung konnte nicht gelöscht werden.</source>
        <translation>Le préréglage n’a pas pu être supprimé.</translation>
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
        <translation>Préréglages importés&#xa0;:</translation>
    </message>
    <message>
        <source>Bereits vorhandene Presets:</source>
        <translation>Préréglages déjà présents&#xa0;:</translation>
    </message>
    <message>
        <source>Inkompatible Presets:</source>
        <translation>Préréglages incompatibles&#xa0;:</translation>
    </message>
    <message>
        <source>Fehlerhafte Presets:</source>
        <translation>Préréglages endommagés&#xa0;:</translation>
    </message>
    <message>
        <source>Zu Addons gehörende Presets:</source>
        <translation>Préréglages d’extensions&#xa0;:</translation>
    </message>
    <message>
        <source>Nicht gespeicherte Presets:</source>
        <translation>Préréglages non enregistrés&#xa0;:</translation>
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
        <translation>Les préréglages du projet n’ont pas pu être enregistrés.</translation>
    </message>
    <message>
        <source>Das Projekt verwendet einen unbekannten Effekt: %1</source>
        <translation>Le projet utilise un filtre inconnu&#xa0;: %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung des Projekts fehlt: %1</source>
        <translation>Le préréglage du projet est introuvable&#xa0;: %1</translation>
    </message>
    <message>
        <source>Die Voreinstellung konnte nicht gelesen werden.</source>
        <translation>Le préréglage n’a pas pu être lu.</translation>
    </message>
    <message>
        <source>Eine Datei des Projekts fehlt oder ist beschädigt: %1</source>
        <translation>Un fichier du projet manque ou est endommagé&#xa0;: %1</translation>
    </message>
    <message>
        <source>Zwei Voreinstellungen zu einer neuen kombinieren</source>
        <translation>Combiner deux préréglages en un nouveau</translation>
    </message>
    <message>
        <source>ini (*.ini)</source>
        <translation>Préréglages (*.ini)</translation>
    </message>
</context>
<context>
    <name>InfoAssistant</name>
    <message>
        <source>Informations-Assistent</source>
        <translation>Assistants actifs</translation>
    </message>
    <message>
        <source>tooltip Informations-Assistent</source>
        <translation>Indique les assistants qui modifient l’image en plus des filtres choisis.</translation>
    </message>
    <message>
        <source>Farbfilter aktiv</source>
        <translation>Filtre coloré actif</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorFilter Button</source>
        <translation>Un filtre coloré est choisi. Passe à «&#xa0;Finaliser&#xa0;».</translation>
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
        <translation>L’image a les couleurs et le grain d’une pellicule. Passe à «&#xa0;Finaliser&#xa0;».</translation>
    </message>
    <message>
        <source>tooltip InfoArea FilmType Clear Button</source>
        <translation>Retire de l’image les couleurs et le grain de la pellicule.</translation>
    </message>
    <message>
        <source>Optimierungs-Assistent aktiv</source>
        <translation>Optimisation active</translation>
    </message>
    <message>
        <source>tooltip InfoArea Optimizer Button</source>
        <translation>L’image est améliorée automatiquement. Passe à «&#xa0;Finaliser&#xa0;», où cela se règle.</translation>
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
        <translation>Les couleurs sont mélangées. Passe à «&#xa0;Finaliser&#xa0;».</translation>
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
        <translation>L’image est virée. Passe à «&#xa0;Finaliser&#xa0;», où le virage se règle.</translation>
    </message>
    <message>
        <source>tooltip InfoArea ColorTone Clear Button</source>
        <translation>Retire le virage de l’image.</translation>
    </message>
    <message>
        <source>keine Sonderfunktionen aktiv</source>
        <translation>Aucun assistant n’est actif</translation>
    </message>
</context>
<context>
    <name>LightEffectGroup</name>
    <message>
        <source>Lichtwirkung</source>
        <translation>Effet de lumière</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung im Tonemapping</source>
        <translation>Adapte le mappage tonal à la lumière de la scène.</translation>
    </message>
    <message>
        <source>Tageslicht</source>
        <translation>Jour</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Tageslicht</source>
        <translation>Le mappage tonal agit une fois.</translation>
    </message>
    <message>
        <source>Dämmerung</source>
        <translation>Crépuscule</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Dämmerung</source>
        <translation>Le mappage tonal agit deux fois, pour les scènes plus sombres.</translation>
    </message>
    <message>
        <source>Nacht</source>
        <translation>Nuit</translation>
    </message>
    <message>
        <source>tooltip Lichtwirkung Nacht</source>
        <translation>Le mappage tonal agit trois fois, pour les scènes très sombres.</translation>
    </message>
    <message>
        <source>Detailschutz</source>
        <translation>Protection des détails</translation>
    </message>
    <message>
        <source>tooltip TM Detailschutz Slider</source>
        <translation>Ménage les contours et les détails fins lors du mappage tonal.</translation>
    </message>
</context>
<context>
    <name>Magnifier</name>
    <message>
        <source>Lupe</source>
        <translation>Loupe</translation>
    </message>
    <message>
        <source>tooltip Radar groupBox</source>
        <translation>Montre l’endroit sous le pointeur pixel par pixel&#xa0;: à gauche avant, à droite après le traitement. La touche CODE_KEY fige l’endroit et le libère.</translation>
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
        <translation>Affiche les assistants qui achèvent l’image en quelques clics.</translation>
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
        <translation>Filtres d’exposition</translation>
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
        <translation>Tous les filtres disponibles. Un double-clic en applique un à l’image.</translation>
    </message>
    <message>
        <source>Tooltip PP Effekt Suchfilter</source>
        <translation>Ne montre que les filtres dont le nom contient ce texte</translation>
    </message>
    <message>
        <source>hinzufügen</source>
        <translation>Ajouter</translation>
    </message>
    <message>
        <source>m_pFilterAllAct</source>
        <translation>Tout afficher</translation>
    </message>
    <message>
        <source>m_pFilterNoneAct</source>
        <translation>Ne rien afficher</translation>
    </message>
    <message>
        <source>Post-Processing Filter</source>
        <translation>Filtres de post-traitement</translation>
    </message>
</context>
<context>
    <name>OptimizerGroup</name>
    <message>
        <source>Optimierungs-Assistent</source>
        <translation>Assistant d’optimisation</translation>
    </message>
    <message>
        <source>tooltip Optimierungs-Assistent</source>
        <translation>Mesure l’image et l’améliore de lui-même. Le programme retient vos corrections des curseurs quand vous enregistrez une image.</translation>
    </message>
    <message>
        <source>Tooltip OptimizerVarianten Browser Button</source>
        <translation>Montre l’image avec les huit caractères. Un double-clic en choisit un.</translation>
    </message>
    <message>
        <source>Tooltip OptimizeType Combobox</source>
        <translation>Le caractère que l’optimisation donne à l’image. Il se voit dans les tons, la clarté et la vivacité&#xa0;; l’un d’eux doit être activé.</translation>
    </message>
    <message>
        <source>Optimierungstyp: natürlich</source>
        <translation>Caractère&#xa0;: naturel</translation>
    </message>
    <message>
        <source>Optimierungstyp: brillant</source>
        <translation>Caractère&#xa0;: brillant</translation>
    </message>
    <message>
        <source>Optimierungstyp: fein</source>
        <translation>Caractère&#xa0;: fin</translation>
    </message>
    <message>
        <source>Optimierungstyp: weich</source>
        <translation>Caractère&#xa0;: doux</translation>
    </message>
    <message>
        <source>Optimierungstyp: intensiv</source>
        <translation>Caractère&#xa0;: intense</translation>
    </message>
    <message>
        <source>Optimierungstyp: gedeckte Farben</source>
        <translation>Caractère&#xa0;: couleurs sourdes</translation>
    </message>
    <message>
        <source>Optimierungstyp: High Key</source>
        <translation>Caractère&#xa0;: high key</translation>
    </message>
    <message>
        <source>Optimierungstyp: Low Key</source>
        <translation>Caractère&#xa0;: low key</translation>
    </message>
    <message>
        <source>Tooltip Optimizer Reset</source>
        <translation>Oublie toutes vos corrections, même celles apprises. Les curseurs reviennent aux propositions du programme.</translation>
    </message>
    <message>
        <source>Alle aktivieren</source>
        <translation>Tout activer</translation>
    </message>
    <message>
        <source>tooltip Optimize Alle aktivieren</source>
        <translation>Active les cinq améliorations, avec les corrections apprises.</translation>
    </message>
    <message>
        <source>Alle abschalten</source>
        <translation>Tout désactiver</translation>
    </message>
    <message>
        <source>tooltip Optimize Alles abschalten</source>
        <translation>Désactive les cinq améliorations.</translation>
    </message>
    <message>
        <source>tooltip Entrauschen Optimal</source>
        <translation>Mesure le bruit et le lisse. Jugez le résultat sans le mode aperçu.</translation>
    </message>
    <message>
        <source>schwächer</source>
        <translation>plus faible</translation>
    </message>
    <message>
        <source>stärker</source>
        <translation>plus fort</translation>
    </message>
    <message>
        <source>tooltip Entrauschen Slider</source>
        <translation>Une valeur forte lisse davantage le bruit, mais aussi les détails fins.</translation>
    </message>
    <message>
        <source>tooltip Gamma Optimal</source>
        <translation>Éclaircit les images sombres et assombrit celles qui sont trop claires.</translation>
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
        <source>tooltip Gamma Slider</source>
        <translation>Assombrit ou éclaircit les tons moyens.</translation>
    </message>
    <message>
        <source>tooltip Klarheit Optimal</source>
        <translation>Relève le contraste local des images ternes.</translation>
    </message>
    <message>
        <source>schwach</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>stark</source>
        <translation>forte</translation>
    </message>
    <message>
        <source>tooltip Klarheit Slider</source>
        <translation>Une valeur forte fait mieux ressortir les formes et les textures.</translation>
    </message>
    <message>
        <source>tooltip Farbdynamik Optimal</source>
        <translation>Ravive les couleurs pâles et modère les criardes.</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevée</translation>
    </message>
    <message>
        <source>tooltip Farbdynamik Slider</source>
        <translation>Rend les couleurs plus pâles ou plus vives.</translation>
    </message>
    <message>
        <source>tooltip Schärfen Optimal</source>
        <translation>Mesure la netteté et l’accentue. Jugez le résultat sans le mode aperçu.</translation>
    </message>
    <message>
        <source>tooltip Schärfen Slider</source>
        <translation>Une valeur élevée souligne les contours fins, mais aussi le bruit.</translation>
    </message>
    <message>
        <source>Alle Trends löschen?</source>
        <translation>Oublier les corrections apprises</translation>
    </message>
    <message>
        <source>Sollen alle Trends gelöscht werden?</source>
        <translation>Le programme doit-il oublier toutes les corrections faites sur les curseurs&#xa0;?</translation>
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
        <translation>Obscurcir</translation>
    </message>
    <message>
        <source>Blendmode Durchschnitt</source>
        <translation>Moyenne</translation>
    </message>
    <message>
        <source>Blendmode Multiplizieren</source>
        <translation>Produit</translation>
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
        <translation>Incrustation</translation>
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
        <translation>Lumière tamisée</translation>
    </message>
    <message>
        <source>Blendmode Hartes Licht</source>
        <translation>Lumière crue</translation>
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
        <translation>Mélange maximal</translation>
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
        <translation>Ombres surtout</translation>
    </message>
    <message>
        <source>Blendmode Mitteltöne dominieren</source>
        <translation>Tons moyens surtout</translation>
    </message>
    <message>
        <source>Blendmode Lichter dominieren</source>
        <translation>Clairs surtout</translation>
    </message>
    <message>
        <source>Blendmode Graustufen dominieren</source>
        <translation>Gris surtout</translation>
    </message>
    <message>
        <source>Blendmode Farben dominieren</source>
        <translation>Couleurs surtout</translation>
    </message>
    <message>
        <source>Blendmode Rotkanal</source>
        <translation>Canal rouge seul</translation>
    </message>
    <message>
        <source>Blendmode Grünkanal</source>
        <translation>Canal vert seul</translation>
    </message>
    <message>
        <source>Blendmode Blaukanal</source>
        <translation>Canal bleu seul</translation>
    </message>
    <message>
        <source>Blendmode kein Rotkanal</source>
        <translation>Tout sauf le rouge</translation>
    </message>
    <message>
        <source>Blendmode kein Grünkanal</source>
        <translation>Tout sauf le vert</translation>
    </message>
    <message>
        <source>Blendmode kein Blaukanal</source>
        <translation>Tout sauf le bleu</translation>
    </message>
    <message>
        <source>keine Parameter verfügbar</source>
        <translation>Ce filtre n’a pas de curseurs.</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacité</translation>
    </message>
    <message>
        <source>Tooltip LayerEffekt SpinBox</source>
        <translation>Présence du filtre dans l’image. Moins d’opacité l’atténue.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Realtime Preview</source>
        <translation>Fait passer le curseur par toutes les valeurs. Échap l’arrête quand l’image vous plaît.</translation>
    </message>
    <message>
        <source>Tooltip SliderButton Texture Select</source>
        <translation>Affiche côte à côte toutes les formes ou textures de ce filtre. Un clic choisit celle avec laquelle il agit sur l’image.</translation>
    </message>
</context>
<context>
    <name>RetouchGroup</name>
    <message>
        <source>Kratzer/Sensorverunreinigungen</source>
        <translation>Poussières et rayures</translation>
    </message>
    <message>
        <source>tooltip Kratzer &amp; Sensorfehler</source>
        <translation>Recouvre les rayures et les poussières par des zones propres de l’image.</translation>
    </message>
    <message>
        <source>Korrekturfenster Öffnen</source>
        <translation>Ouvrir les corrections</translation>
    </message>
    <message>
        <source>tooltip Korrekturfenster Öffnen</source>
        <translation>Ouvre la fenêtre où vous marquez les taches.</translation>
    </message>
    <message>
        <source>tooltip Stencil an/aus</source>
        <translation>Affiche l’image avec ou sans les corrections. Elle est aussi enregistrée ainsi.</translation>
    </message>
</context>
<context>
    <name>StructureGroup</name>
    <message>
        <source>organisch</source>
        <translation>Organique</translation>
    </message>
    <message>
        <source>Himmel</source>
        <translation>Ciel</translation>
    </message>
    <message>
        <source>blauer Himmel</source>
        <translation>Ciel bleu</translation>
    </message>
    <message>
        <source>Himmel/Wolken</source>
        <translation>Ciel/nuages</translation>
    </message>
    <message>
        <source>andere</source>
        <translation>Autres</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ keiner</source>
        <translation>Aucune scène particulière</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Landschaft</source>
        <translation>Paysage de prairie</translation>
    </message>
    <message>
        <source>Wolken/Nebel</source>
        <translation>Nuages/brume</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Altstadt</source>
        <translation>Vieille ville</translation>
    </message>
    <message>
        <source>Holz/Steine</source>
        <translation>Bois/pierres</translation>
    </message>
    <message>
        <source>Beton/Wolken</source>
        <translation>Béton/nuages</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Strand</source>
        <translation>Plage</translation>
    </message>
    <message>
        <source>Sand</source>
        <translation>Sable</translation>
    </message>
    <message>
        <source>Wasser/Himmel</source>
        <translation>Eau/ciel</translation>
    </message>
    <message>
        <source>Wolken/Gischt</source>
        <translation>Nuages/écume</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Blumen</source>
        <translation>Fleurs</translation>
    </message>
    <message>
        <source>Blüten</source>
        <translation>Fleurs</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Wald</source>
        <translation>Forêt</translation>
    </message>
    <message>
        <source>grünes Laub</source>
        <translation>Feuillage vert</translation>
    </message>
    <message>
        <source>Herbstlaub</source>
        <translation>Feuilles d’automne</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Wüste</source>
        <translation>Désert</translation>
    </message>
    <message>
        <source>Sand/Steine</source>
        <translation>Sable/pierres</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Schneeberge</source>
        <translation>Montagnes enneigées</translation>
    </message>
    <message>
        <source>Schnee/Wolken</source>
        <translation>Neige/nuages</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Schärfe</source>
        <translation>Selon la netteté</translation>
    </message>
    <message>
        <source>hohe Schärfe</source>
        <translation>Netteté élevée</translation>
    </message>
    <message>
        <source>mittlere Schärfe</source>
        <translation>Netteté moyenne</translation>
    </message>
    <message>
        <source>geringe Schärfe</source>
        <translation>Netteté faible</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Helligkeit</source>
        <translation>Selon la luminosité</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Hautes lumières</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Tons moyens</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Ombres</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Farbe</source>
        <translation>Selon la vivacité des couleurs</translation>
    </message>
    <message>
        <source>kräftige Farbe</source>
        <translation>Couleur vive</translation>
    </message>
    <message>
        <source>normale Farbe</source>
        <translation>Couleur normale</translation>
    </message>
    <message>
        <source>gringe Farbe</source>
        <translation>Couleur faible</translation>
    </message>
    <message>
        <source>Struktur-Assistent</source>
        <translation>Assistant de structure</translation>
    </message>
    <message>
        <source>tooltip Struktur-Assistent</source>
        <translation>Note dans le projet les structures de la scène et leur importance.</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Zero</source>
        <translation>Met toutes les forces à 0&#xa0;%.</translation>
    </message>
    <message>
        <source>tooltip Struktur anzeigen</source>
        <translation>Montre les structures de l’image sans les améliorations automatiques.</translation>
    </message>
    <message>
        <source>tooltip Struktur Typ Full</source>
        <translation>Met toutes les forces à 100&#xa0;%.</translation>
    </message>
    <message>
        <source>tooltip Struktur Slider</source>
        <translation>La force de ce type de structure.</translation>
    </message>
    <message>
        <source>Glättung</source>
        <translation>Lissage</translation>
    </message>
    <message>
        <source>tooltip Struktur Glättung Slider</source>
        <translation>La douceur des transitions entre les types de structures.</translation>
    </message>
    <message>
        <source>leer</source>
        <translation>Vide</translation>
    </message>
</context>
<context>
    <name>ToningGroup</name>
    <message>
        <source>tooltip Farbtonungen Groupbox</source>
        <translation>Teinte l’image finie comme un tirage viré.</translation>
    </message>
    <message>
        <source>Tooltip ColorTones Reset</source>
        <translation>Retire le virage de l’image.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 1</source>
        <translation>Vire toute l’image uniformément, d’abord en sépia.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 2</source>
        <translation>Vire les ombres, d’abord en bleu.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 3</source>
        <translation>Vire les hautes lumières, d’abord en vert.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 4</source>
        <translation>Vire les tons moyens, d’abord en turquoise.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 5</source>
        <translation>Vire les hautes lumières et les tons moyens, d’abord en vert, et les ombres dans la couleur opposée.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 6</source>
        <translation>Ne vire que les plus hautes lumières, d’abord en violet, et les ombres profondes dans la couleur opposée.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 7</source>
        <translation>Passe en douceur de hautes lumières virées, d’abord en jaune, à des ombres dans la couleur opposée.</translation>
    </message>
    <message>
        <source>Tooltip Colortones 8</source>
        <translation>Vire les tons moyens, d’abord en rouge, et les hautes lumières et les ombres dans la couleur opposée.</translation>
    </message>
    <message>
        <source>tooltip ColorTones Angle Slider</source>
        <translation>La couleur du virage.</translation>
    </message>
    <message>
        <source>Sättigung</source>
        <translation>Saturation</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevée</translation>
    </message>
    <message>
        <source>tooltip ColorTones Saturation Slider</source>
        <translation>Mène le virage du gris à la pleine couleur.</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacité</translation>
    </message>
    <message>
        <source>tooltip ColorTones Deckkraft Slider</source>
        <translation>À quel point le virage recouvre les couleurs propres de l’image.</translation>
    </message>
</context>
<context>
    <name>VrmlGroup</name>
    <message>
        <source>VRML Export</source>
        <translation>Export VRML</translation>
    </message>
    <message>
        <source>tooltip VRML Export</source>
        <translation>Transforme l’image et sa carte de profondeur en un relief coloré pour les logiciels 3D et l’impression 3D.</translation>
    </message>
    <message>
        <source>Tooltip VRML 3D Type</source>
        <translation>La surface n’a pas d’épaisseur et sert à la visualisation. La sculpture est une coque, la sculpture pleine un bloc à fond plat&#xa0;; toutes deux s’impriment.</translation>
    </message>
    <message>
        <source>Vrml-Typ Oberfläche</source>
        <translation>Surface</translation>
    </message>
    <message>
        <source>Vrml-Typ Skulptur</source>
        <translation>Sculpture</translation>
    </message>
    <message>
        <source>Vrml-Typ solide Skulptur</source>
        <translation>Sculpture pleine</translation>
    </message>
    <message>
        <source>Tooltip Vrml Reset</source>
        <translation>Rétablit le type, les dimensions et la qualité du modèle.</translation>
    </message>
    <message>
        <source>Breite:</source>
        <translation>Larg.&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip VRML Breite</source>
        <translation>La largeur du modèle. L’autre côté suit l’image.</translation>
    </message>
    <message>
        <source> cm</source>
        <translation> cm</translation>
    </message>
    <message>
        <source>Höhe:</source>
        <translation>Haut.&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip VRML Höhe</source>
        <translation>La hauteur dont le point le plus proche de l’image dépasse le plus lointain.</translation>
    </message>
    <message>
        <source>Wände:</source>
        <translation>Parois&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip VRML Thickness</source>
        <translation>L’épaisseur des parois de la sculpture ou du fond de la sculpture pleine.</translation>
    </message>
    <message>
        <source>VRML Kantenschutz</source>
        <translation>Protéger les bords</translation>
    </message>
    <message>
        <source>Tooltip Vrml Kantenschutz aktivieren</source>
        <translation>Abaisse le relief vers son bord, pour qu’il repose sur tout son pourtour.</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualité</translation>
    </message>
    <message>
        <source>tooltip Vrml-Qualität</source>
        <translation>Une qualité élevée modèle des détails plus fins et donne un fichier plus gros.</translation>
    </message>
    <message>
        <source>VRML-Datei (.wrl) speichern</source>
        <translation>Enregistrer le VRML (.wrl)</translation>
    </message>
    <message>
        <source>tooltip VRML speichern</source>
        <translation>Crée un dossier avec le modèle «&#xa0;vrml.wrl&#xa0;» et l’image comme texture.</translation>
    </message>
</context>
<context>
    <name>WebAnimationGroup</name>
    <message>
        <source>Web-Animationen</source>
        <translation>Animations web</translation>
    </message>
    <message>
        <source>tooltip Web-Animationen</source>
        <translation>Transforme l’image et sa carte de profondeur en une courte animation 3D, page web ou vidéo.</translation>
    </message>
    <message>
        <source>Titel:</source>
        <translation>Titre&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Title</source>
        <translation>Figure sous l’animation sur la page web et dans les informations de la vidéo.</translation>
    </message>
    <message>
        <source>Autor:</source>
        <translation>Auteur&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Autor</source>
        <translation>Votre nom, pour la page web et les informations de la vidéo.</translation>
    </message>
    <message>
        <source>Animation konfigurieren</source>
        <translation>Configurer l’animation</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Details</source>
        <translation>Affiche la durée, la taille et les mouvements de l’animation.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Details Reset</source>
        <translation>Rétablit la durée, la taille et les mouvements&#xa0;: le relief éclairé pivote à gauche et à droite.</translation>
    </message>
    <message>
        <source>Jpg-Qualität</source>
        <translation>Qualité JPEG</translation>
    </message>
    <message>
        <source>tooltip Jpg-Qualität</source>
        <translation>Une qualité élevée préserve les détails fins et donne des fichiers plus gros. Vaut aussi pour la vidéo.</translation>
    </message>
    <message>
        <source>Web-Animation speichern</source>
        <translation>Enregistrer l’animation web</translation>
    </message>
    <message>
        <source>tooltip Web-Animation speichern</source>
        <translation>Crée un dossier avec les images et la page «&#xa0;Web.html&#xa0;», qui les joue dans tout navigateur.</translation>
    </message>
    <message>
        <source>Video speichern</source>
        <translation>Enregistrer la vidéo</translation>
    </message>
    <message>
        <source>tooltip Video speichern</source>
        <translation>Enregistre l’animation en vidéo de 200 images au plus.</translation>
    </message>
    <message>
        <source>Bilder:</source>
        <translation>Images&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Images</source>
        <translation>Le nombre d’images d’une boucle&#xa0;; 25 font une seconde. Plus d’images ralentissent le mouvement.</translation>
    </message>
    <message>
        <source>Breite:</source>
        <translation>Largeur&#xa0;:</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Breite</source>
        <translation>La largeur de l’animation. La hauteur suit l’image.</translation>
    </message>
    <message>
        <source> px</source>
        <translation> px</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus aus</source>
        <translation>La caméra reste immobile.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus LR</source>
        <translation>La caméra va à gauche et à droite&#xa0;: le proche et le lointain se décalent.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus UD</source>
        <translation>La caméra monte et descend&#xa0;: le proche et le lointain se décalent.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Focus Tiefe</source>
        <translation>La caméra avance et recule&#xa0;: le proche et le lointain changent de taille l’un par rapport à l’autre.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light aus</source>
        <translation>L’image garde sa propre lumière.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light LR</source>
        <translation>Une lumière parcourt le sujet de gauche à droite.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light UD</source>
        <translation>Une lumière parcourt le sujet de haut en bas.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light Tiefe</source>
        <translation>Une lumière plonge dans le sujet et en ressort.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Light Schatten</source>
        <translation>La lumière projette des ombres. Le calcul est plus long.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D aus</source>
        <translation>L’image reste plate et ne tourne pas.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Xachse</source>
        <translation>Le relief bascule vers le haut et le bas.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Yachse</source>
        <translation>Le relief pivote à gauche et à droite.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Zachse</source>
        <translation>Le relief tourne dans les deux sens comme un volant.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim 3D Perspektive</source>
        <translation>La perspective passe du téléobjectif au grand-angle.</translation>
    </message>
    <message>
        <source>Tooltip Webanim 3D Type</source>
        <translation>Ce qui tourne&#xa0;: une surface mince, un bloc ou le relief avec son reflet pour dos. Éclairé, il reçoit des reflets brillants.</translation>
    </message>
    <message>
        <source>Oberfläche</source>
        <translation>Surface</translation>
    </message>
    <message>
        <source>aus einem Block geschnitten</source>
        <translation>Bloc</translation>
    </message>
    <message>
        <source>Dupliziert</source>
        <translation>Avec dos</translation>
    </message>
    <message>
        <source>beleuchtete Oberfläche</source>
        <translation>Surface éclairée</translation>
    </message>
    <message>
        <source>beleuchtet aus einem Block geschnitten</source>
        <translation>Bloc éclairé</translation>
    </message>
    <message>
        <source>beleuchtet Dupliziert</source>
        <translation>Avec dos, éclairé</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-cyan</source>
        <translation>En relief pour lunettes rouge-cyan, en couleur.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-blau</source>
        <translation>En relief pour lunettes rouge-bleu, sans les couleurs de l’image.</translation>
    </message>
    <message>
        <source>Tooltip WebAnim Anaglyph rot-grün</source>
        <translation>En relief pour lunettes rouge-vert, sans les couleurs de l’image.</translation>
    </message>
</context>
</TS>
