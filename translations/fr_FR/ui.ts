<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>FileDialog</name>
    <message>
        <source>Unter diesem Namen kann hier nicht gespeichert werden:</source>
        <translation>Impossible d’enregistrer ici sous ce nom&#xa0;:</translation>
    </message>
    <message>
        <source>Die Datei %1 gibt es schon. Soll sie ersetzt werden?</source>
        <translation>Le fichier %1 existe déjà. Faut-il le remplacer&#xa0;?</translation>
    </message>
    <message>
        <source>Dieser Ordner gehört zu einem Projekt und wird ersetzt, sobald es wieder gespeichert wird.</source>
        <translation>Ce dossier appartient à un projet et sera remplacé dès que celui-ci sera de nouveau enregistré.</translation>
    </message>
</context>
<context>
    <name>HDRAboutWindow</name>
    <message>
        <source>Über Lumetra</source>
        <translation>À propos de Lumetra</translation>
    </message>
    <message>
        <source>LUMETRA About copyright text &amp; links</source>
        <translation>focus stacking&lt;/H4&gt;&lt;p&gt;Transforme une série d’images en une seule image, nette partout.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>About Groupbox Version</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>About Groupbox Credits</source>
        <translation>Remerciements</translation>
    </message>
    <message>
        <source>About credits Liste</source>
        <translation>&lt;p&gt;Lumetra s’appuie sur le travail d’autres&#xa0;:&lt;/p&gt;&lt;ul&gt;&lt;li&gt;&lt;b&gt;Qt&lt;/b&gt; dessine les fenêtres.&lt;/li&gt;&lt;li&gt;&lt;b&gt;libjpeg-turbo&lt;/b&gt;, &lt;b&gt;libtiff&lt;/b&gt; et &lt;b&gt;FreeImage&lt;/b&gt; lisent et écrivent les fichiers d’images.&lt;/li&gt;&lt;li&gt;&lt;b&gt;libdeflate&lt;/b&gt; réduit la taille des projets.&lt;/li&gt;&lt;li&gt;&lt;b&gt;Breeze&lt;/b&gt; de KDE fournit la plupart des icônes.&lt;/li&gt;&lt;/ul&gt;</translation>
    </message>
    <message>
        <source>About Groupbox License</source>
        <translation>Licences</translation>
    </message>
    <message>
        <source>About License Liste</source>
        <translation>&lt;p&gt;Qt 6&#xa0;: &lt;a href=&quot;https://www.gnu.org/licenses/lgpl-3.0.html&quot;&gt;LGPL 3&lt;/a&gt;&lt;br&gt;Icônes Breeze&#xa0;: &lt;a href=&quot;https://www.gnu.org/licenses/lgpl-3.0.html&quot;&gt;LGPL 3&lt;/a&gt;&lt;br&gt;FreeImage&#xa0;: &lt;a href=&quot;https://freeimage.sourceforge.io/freeimage-license.txt&quot;&gt;FreeImage Public License&lt;/a&gt;&lt;br&gt;libjpeg-turbo&#xa0;: &lt;a href=&quot;https://spdx.org/licenses/IJG.html&quot;&gt;IJG&lt;/a&gt; et &lt;a href=&quot;https://spdx.org/licenses/BSD-3-Clause.html&quot;&gt;BSD&lt;/a&gt;&#xa0;; repose en partie sur le travail de l’Independent JPEG Group&lt;br&gt;libtiff&#xa0;: &lt;a href=&quot;https://spdx.org/licenses/libtiff.html&quot;&gt;licence libtiff&lt;/a&gt;&lt;br&gt;libdeflate&#xa0;: &lt;a href=&quot;https://spdx.org/licenses/MIT.html&quot;&gt;MIT&lt;/a&gt;&lt;br&gt;libseccomp&#xa0;: &lt;a href=&quot;https://www.gnu.org/licenses/old-licenses/lgpl-2.1.html&quot;&gt;LGPL 2.1&lt;/a&gt;&lt;/p&gt;</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>About verlassen</source>
        <translation>Fermer la fenêtre</translation>
    </message>
</context>
<context>
    <name>HDRAlgorithmBrowser</name>
    <message>
        <source>Varianten-Browser</source>
        <translation>Navigateur de variantes</translation>
    </message>
    <message>
        <source>Browser schließen</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>tooltip VariantenBrowser schließen</source>
        <translation>Ferme le navigateur&#xa0;; l’image reste telle qu’elle était. Un double-clic sur une variante l’applique.</translation>
    </message>
</context>
<context>
    <name>HDRInfoDialog</name>
    <message>
        <source>Informationen</source>
        <translation>Informations</translation>
    </message>
</context>
<context>
    <name>HDRMessageBox</name>
    <message>
        <source>Ja</source>
        <translation>Oui</translation>
    </message>
    <message>
        <source>Nein</source>
        <translation>Non</translation>
    </message>
</context>
<context>
    <name>HDROptionsWindow</name>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualité</translation>
    </message>
    <message>
        <source>Warnung CalcOptions</source>
        <translation>Ces valeurs touchent chaque calcul. Une qualité élevée peut prendre bien plus de temps.</translation>
    </message>
    <message>
        <source>Berechnungsqualität</source>
        <translation>Qualité de calcul</translation>
    </message>
    <message>
        <source>minimal</source>
        <translation>minimale</translation>
    </message>
    <message>
        <source>maximal</source>
        <translation>maximale</translation>
    </message>
    <message>
        <source>m_pQualitySlider</source>
        <translation>L’étendue que les filtres examinent autour de chaque pixel. Grande, elle adoucit les transitions mais prend du temps&#xa0;; petite, elle suffit pour une première impression.</translation>
    </message>
    <message>
        <source>Superquadrik</source>
        <translation>Forme du voisinage</translation>
    </message>
    <message>
        <source>klein</source>
        <translation>petit</translation>
    </message>
    <message>
        <source>groß</source>
        <translation>grand</translation>
    </message>
    <message>
        <source>m_pSuperquadricSlider</source>
        <translation>La forme du voisinage que les filtres examinent autour de chaque pixel, d’une étoile étroite au rectangle plein. Grand, il lisse plus également&#xa0;; petit, il souligne les textures fines.</translation>
    </message>
    <message>
        <source>m_pQualityLabel</source>
        <translation>Le voisinage que les filtres examinent autour de chaque pixel</translation>
    </message>
    <message>
        <source>Abtastrate</source>
        <translation>Échantillonnage</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>normal</source>
        <translation>normal</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevé</translation>
    </message>
    <message>
        <source>ultra</source>
        <translation>ultra</translation>
    </message>
    <message>
        <source>Tooltip Abtastrate low</source>
        <translation>Nombre de pixels comptés dans ce voisinage. Un taux élevé évite les motifs dans les surfaces lisses et prend plus de temps.</translation>
    </message>
    <message>
        <source>Stacking Optionen</source>
        <translation>Stacking</translation>
    </message>
    <message>
        <source>Glättungsmodus</source>
        <translation>Lissage</translation>
    </message>
    <message>
        <source>m_pBlurModeComboBox</source>
        <translation>Douceur du passage entre les photos d’une série d’images. Un niveau élevé évite les limites visibles et prend un peu plus de temps.</translation>
    </message>
    <message>
        <source>Linear</source>
        <translation>Linéaire</translation>
    </message>
    <message>
        <source>Bilinear</source>
        <translation>Bilinéaire</translation>
    </message>
    <message>
        <source>Trilinear</source>
        <translation>Trilinéaire</translation>
    </message>
    <message>
        <source>Quadlinear</source>
        <translation>Quadlinéaire</translation>
    </message>
    <message>
        <source>Luminanzkonvertierung</source>
        <translation>Luminosité des couleurs</translation>
    </message>
    <message>
        <source>Luminanzgewichte automatisch bestimmen</source>
        <translation>Mesurer les parts automatiquement</translation>
    </message>
    <message>
        <source>Tooltip Luminanzgewichte automatisch bestimmen</source>
        <translation>Mesure dans chaque image la part du rouge, du vert et du bleu dans la luminosité. Désactivez pour choisir vous-même.</translation>
    </message>
    <message>
        <source>Voreinstellungen</source>
        <translation>Préréglages</translation>
    </message>
    <message>
        <source>m_pLuminancePresetsComboBox</source>
        <translation>Parts usuelles des couleurs dans la luminosité&#xa0;: égales, ou comme en télévision ancienne et haute définition. Disponible si «&#xa0;Luminosité des couleurs&#xa0;», sous «&#xa0;Finaliser&#xa0;», est sur «&#xa0;selon les préférences&#xa0;».</translation>
    </message>
    <message>
        <source>Benutzer</source>
        <translation>Personnalisé</translation>
    </message>
    <message>
        <source>SDTV</source>
        <translation>SDTV</translation>
    </message>
    <message>
        <source>HDTV</source>
        <translation>HDTV</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Rouge</translation>
    </message>
    <message>
        <source>m_pLuminanceRSlider</source>
        <translation>La part du rouge dans la luminosité. Une part élevée éclaircit les zones rouges dans les masques et les niveaux de gris. Disponible si «&#xa0;Luminosité des couleurs&#xa0;», sous «&#xa0;Finaliser&#xa0;», est sur «&#xa0;selon les préférences&#xa0;».</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Vert</translation>
    </message>
    <message>
        <source>m_pLuminanceGSlider</source>
        <translation>La part du vert dans la luminosité. Une part élevée éclaircit les zones vertes dans les masques et les niveaux de gris. Disponible si «&#xa0;Luminosité des couleurs&#xa0;», sous «&#xa0;Finaliser&#xa0;», est sur «&#xa0;selon les préférences&#xa0;».</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Bleu</translation>
    </message>
    <message>
        <source>m_pLuminanceBSlider</source>
        <translation>La part du bleu dans la luminosité. Une part élevée éclaircit les zones bleues dans les masques et les niveaux de gris. Disponible si «&#xa0;Luminosité des couleurs&#xa0;», sous «&#xa0;Finaliser&#xa0;», est sur «&#xa0;selon les préférences&#xa0;».</translation>
    </message>
    <message>
        <source>m_pLuminanceColorLabel</source>
        <translation>Toutes les couleurs ...</translation>
    </message>
    <message>
        <source>m_pLuminanceGrayLabel</source>
        <translation>... et leur luminosité avec ces parts</translation>
    </message>
    <message>
        <source>Externe Programme</source>
        <translation>Programmes externes</translation>
    </message>
    <message>
        <source>Exportformat:</source>
        <translation>Format&#xa0;:</translation>
    </message>
    <message>
        <source>tooltip Exportformat</source>
        <translation>Le format dans lequel un autre programme reçoit l’image. 16 bits garde tous les tons, 8 bits est compris partout.</translation>
    </message>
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
        <source>Exportdateien im Originalpfad speichern</source>
        <translation>Enregistrer à côté des photos</translation>
    </message>
    <message>
        <source>Tooltip im Originalpfad speichern</source>
        <translation>L’image va dans le dossier des photos. Sinon, elle va dans le dossier des images finales ou, si aucun n’est choisi, parmi vos images.</translation>
    </message>
    <message>
        <source>Datei-Prefix:</source>
        <translation>Préfixe&#xa0;:</translation>
    </message>
    <message>
        <source>Prefix eingeben</source>
        <translation>Se place avant le nom de la photo</translation>
    </message>
    <message>
        <source>Datei-Suffix:</source>
        <translation>Suffixe&#xa0;:</translation>
    </message>
    <message>
        <source>Suffix eingeben</source>
        <translation>Se place après le nom de la photo</translation>
    </message>
    <message>
        <source>Dateiname</source>
        <translation>Nom du fichier</translation>
    </message>
    <message>
        <source>EXTERNAL_EDITOR</source>
        <translation>Un programme qui poursuit le travail sur les images finales. «&#xa0;Fichier › Envoyer vers&#xa0;» y ouvre l’image.</translation>
    </message>
    <message>
        <source>Programm auswählen</source>
        <translation>Choisir un programme</translation>
    </message>
    <message>
        <source>Jpeg</source>
        <translation>JPEG</translation>
    </message>
    <message>
        <source>kleine Datei</source>
        <translation>petit fichier</translation>
    </message>
    <message>
        <source>Tooltip jpg qualität</source>
        <translation>Une qualité élevée garde les détails fins, le fichier grossit. Dès 90&#xa0;%, les pertes se voient à peine.</translation>
    </message>
    <message>
        <source>Optimiertes Jpeg</source>
        <translation>Fichier réduit</translation>
    </message>
    <message>
        <source>Tooltip Jpeg optimize</source>
        <translation>Réduit un peu le fichier sans perte. L’enregistrement est plus long.</translation>
    </message>
    <message>
        <source>Progressive Jpeg speichern</source>
        <translation>Affichage progressif</translation>
    </message>
    <message>
        <source>Tooltip Jpeg progressive</source>
        <translation>Sur le web, l’image apparaît d’abord grossière, puis devient nette</translation>
    </message>
    <message>
        <source>Kompression</source>
        <translation>Compression</translation>
    </message>
    <message>
        <source>Tiff</source>
        <translation>TIFF</translation>
    </message>
    <message>
        <source>Tooltip Fileformat Tif Compression Type</source>
        <translation>Toutes les méthodes gardent chaque pixel. Deflate donne les plus petits fichiers, LZW est compris presque partout.</translation>
    </message>
    <message>
        <source>nicht komprimiert</source>
        <translation>non compressé</translation>
    </message>
    <message>
        <source>Packbits</source>
        <translation>PackBits</translation>
    </message>
    <message>
        <source>Deflate</source>
        <translation>Deflate</translation>
    </message>
    <message>
        <source>LZW</source>
        <translation>LZW</translation>
    </message>
    <message>
        <source>Png</source>
        <translation>PNG</translation>
    </message>
    <message>
        <source>Tooltip Fileformat Png Compression Type</source>
        <translation>Tous les niveaux gardent chaque pixel. Les plus élevés font de plus petits fichiers et prennent plus de temps.</translation>
    </message>
    <message>
        <source>png compress schnell</source>
        <translation>rapide</translation>
    </message>
    <message>
        <source>png compress normal</source>
        <translation>normale</translation>
    </message>
    <message>
        <source>png compress maximal</source>
        <translation>maximale</translation>
    </message>
    <message>
        <source>Interlaced</source>
        <translation>Affichage progressif</translation>
    </message>
    <message>
        <source>Tooltip png interlace</source>
        <translation>Sur le web, l’image apparaît d’abord grossière, puis devient nette. Le fichier est un peu plus grand.</translation>
    </message>
    <message>
        <source>Einstellungen</source>
        <translation>Préférences</translation>
    </message>
    <message>
        <source>Programm</source>
        <translation>Programme</translation>
    </message>
    <message>
        <source>Export</source>
        <translation>Exportation</translation>
    </message>
    <message>
        <source>Berechnung</source>
        <translation>Calcul</translation>
    </message>
    <message>
        <source>Speicherformate</source>
        <translation>Formats</translation>
    </message>
    <message>
        <source>Einstellungen auf Standardwerte zurücksetzen</source>
        <translation>Rétablit les valeurs par défaut de cette page. Les autres pages ne changent pas.</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Einstellungen Bestätigen</source>
        <translation>Applique toutes les préférences et ferme la fenêtre</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Einstellungen Abbrechen</source>
        <translation>Ferme la fenêtre et abandonne les changements non appliqués</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Appliquer</translation>
    </message>
    <message>
        <source>Einstellungen Übernehmen</source>
        <translation>Applique toutes les préférences, la fenêtre reste ouverte</translation>
    </message>
    <message>
        <source>HDROptionsWindow Berechnung lumetra</source>
        <translation>&lt;h3&gt;Calcul&lt;/h3&gt;&lt;p&gt;Ces valeurs s’appliquent au stacking et à tous les filtres. Les valeurs par défaut conviennent à la plupart des photos.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Qualité&#xa0;:&lt;/b&gt; si des surfaces lisses montrent des motifs, augmentez d’abord l’échantillonnage, puis seulement la qualité de calcul.&lt;/p&gt;&lt;p&gt;&lt;b&gt;Luminosité des couleurs&#xa0;:&lt;/b&gt; filtres et masques travaillent avec la luminosité d’un pixel. Le programme mesure la part de chaque couleur, ou vous la réglez avec les trois curseurs.&lt;/p&gt;&lt;p&gt;Après un changement, l’image ouverte est recalculée.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Fileformat</source>
        <translation>&lt;h3&gt;Formats&lt;/h3&gt;&lt;p&gt;Voici comment les images finales sont écrites.&lt;/p&gt;&lt;p&gt;&lt;b&gt;JPEG&lt;/b&gt; donne de petits fichiers à montrer. &lt;b&gt;TIFF&lt;/b&gt; et &lt;b&gt;PNG&lt;/b&gt; gardent chaque pixel, pour retoucher et conserver.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Programm lumetra</source>
        <translation>&lt;h3&gt;Programme et exportation&lt;/h3&gt;&lt;p&gt;Indiquez ici où le programme cherche photos, projets et images finales, et dans quelle langue il vous parle. Un dossier vide signifie&#xa0;: reprendre au dernier endroit.&lt;/p&gt;&lt;p&gt;Sous &lt;b&gt;Exportation&lt;/b&gt;, choisissez les programmes qui poursuivent le travail sur l’image finale et le format qu’ils reçoivent.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Compression</source>
        <translation>&lt;p&gt;La compression réduit sans perte les photos des points d’annulation&#xa0;; celles du projet lui-même ne sont jamais compressées. Une photo inchangée n’est enregistrée qu’une fois pour tous les points.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Undo</source>
        <translation>&lt;h3&gt;Points d’annulation&lt;/h3&gt;&lt;p&gt;«&#xa0;Créer un point d’annulation&#xa0;» (Ctrl+U) garde un état de votre travail&#xa0;; aucun ne se crée tout seul. S’ils sont trop nombreux ou si le disque se remplit, les plus anciens disparaissent.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>HDROptionsWindow Previewsize</source>
        <translation>&lt;h3&gt;Aperçu&lt;/h3&gt;&lt;p&gt;Pendant votre travail, le programme calcule avec un aperçu réduit. Grand, il montre mieux les textures fines&#xa0;; petit, il réagit plus vite. L’image est toujours enregistrée en taille réelle.&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Bildbearbeiter</source>
        <translation>Éditeur d’images</translation>
    </message>
    <message>
        <source>Bildbearbeiter CS6</source>
        <translation>Éditeur d’images 2</translation>
    </message>
    <message>
        <source>Bildbearbeiter LR4</source>
        <translation>Éditeur d’images 3</translation>
    </message>
    <message>
        <source>Bildbearbeiter ELE11</source>
        <translation>Éditeur d’images 4</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projets</translation>
    </message>
    <message>
        <source>PATH_PROJECTS</source>
        <translation>L’ouverture et l’enregistrement des projets commencent dans ce dossier. Vide&#xa0;: le dernier dossier utilisé, et celui des photos pour l’enregistrement.</translation>
    </message>
    <message>
        <source>Belichtungsreihen</source>
        <translation>Séries d’images</translation>
    </message>
    <message>
        <source>PATH_SERIES</source>
        <translation>Le chargement des photos commence dans ce dossier. Vide&#xa0;: le dernier dossier utilisé.</translation>
    </message>
    <message>
        <source>Ergebnisbilder</source>
        <translation>Images finales</translation>
    </message>
    <message>
        <source>PATH_RESULTS</source>
        <translation>Les images finales sont enregistrées ici. Vide&#xa0;: le dossier des photos.</translation>
    </message>
    <message>
        <source>PATH_PRESETS</source>
        <translation>Vos préréglages sont importés de ce dossier et exportés vers lui. Vide&#xa0;: le dernier dossier utilisé.</translation>
    </message>
    <message>
        <source>Standardpfade</source>
        <translation>Dossiers par défaut</translation>
    </message>
    <message>
        <source>Pfad auswählen</source>
        <translation>Choisir un dossier</translation>
    </message>
    <message>
        <source>Deutsch</source>
        <translation>Deutsch</translation>
    </message>
    <message>
        <source>English GB</source>
        <translation>English (GB)</translation>
    </message>
    <message>
        <source>English US</source>
        <translation>English (US)</translation>
    </message>
    <message>
        <source>French</source>
        <translation>Français</translation>
    </message>
    <message>
        <source>Italian</source>
        <translation>Italiano</translation>
    </message>
    <message>
        <source>Espanol</source>
        <translation>Español</translation>
    </message>
    <message>
        <source>Sprache</source>
        <translation>Langue</translation>
    </message>
    <message>
        <source>Anzeigesprache</source>
        <translation>Langue d’affichage</translation>
    </message>
    <message>
        <source>Erfordert einen Neustart des Programms.</source>
        <translation>Prend effet au redémarrage du programme.</translation>
    </message>
    <message>
        <source>Stufe</source>
        <translation>Niveau</translation>
    </message>
    <message>
        <source>aus</source>
        <translation>aucun</translation>
    </message>
    <message>
        <source>Tooltip Projektkompression</source>
        <translation>Force de la compression des photos dans les points d’annulation. Un niveau élevé gagne de la place mais prend plus de temps&#xa0;; les images ne changent pas.</translation>
    </message>
    <message>
        <source>Undo</source>
        <translation>Points d’annulation</translation>
    </message>
    <message>
        <source>Undo-Speicherung</source>
        <translation>Stockage</translation>
    </message>
    <message>
        <source>Undo Stufen in Projekten speichern</source>
        <translation>Enregistrer les points d’annulation dans les projets</translation>
    </message>
    <message>
        <source>Tooltip Undo in Projekten speichern</source>
        <translation>Les états antérieurs restent disponibles à la réouverture du projet. À désactiver si les projets deviennent trop lourds.</translation>
    </message>
    <message>
        <source>maximale Undo-Stufen</source>
        <translation>Garder au plus</translation>
    </message>
    <message>
        <source>tooltip m_pUndoMaxAmount</source>
        <translation>Nombre de points d’annulation gardés. Au-delà, les plus anciens disparaissent.</translation>
    </message>
    <message>
        <source>beliebig</source>
        <translation>sans limite</translation>
    </message>
    <message>
        <source>minimal freier Speicherplatz</source>
        <translation>Espace libre</translation>
    </message>
    <message>
        <source>Tooltip UndoSafetySpeicherplatz</source>
        <translation>Espace à garder libre sur le disque. S’il y en a moins, les points d’annulation les plus anciens sont supprimés, avec votre accord.</translation>
    </message>
    <message>
        <source> GB</source>
        <translation> Go</translation>
    </message>
    <message>
        <source>Groupbox Previewgröße</source>
        <translation>Aperçu</translation>
    </message>
    <message>
        <source>Previewgröße</source>
        <translation>Taille de l’aperçu</translation>
    </message>
    <message>
        <source>1:1 Pixel</source>
        <translation>Comme la vue</translation>
    </message>
    <message>
        <source>Tooltip 1:1 Pixel</source>
        <translation>L’aperçu reçoit autant de pixels que la vue en a à l’écran.</translation>
    </message>
    <message>
        <source>schnell</source>
        <translation>Rapide</translation>
    </message>
    <message>
        <source>Tooltip Schnell</source>
        <translation>Un petit aperçu que même un ordinateur lent affiche aussitôt</translation>
    </message>
    <message>
        <source>Tooltip HDR Preview Size</source>
        <translation>La taille de calcul des changements. Grande, elle montre plus de détails&#xa0;; petite, elle réagit plus vite.</translation>
    </message>
    <message>
        <source>Megapixel</source>
        <translation>mégapixels</translation>
    </message>
</context>
<context>
    <name>HDRProgressThread</name>
    <message>
        <source>Fortschritt</source>
        <translation>En cours&#xa0;:</translation>
    </message>
</context>
<context>
    <name>HDRProgressWindow</name>
    <message>
        <source>Fortfahren</source>
        <translation>Continuer</translation>
    </message>
    <message>
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Es ist ein Fehler aufgetreten, Protokoll oder fortfahren</source>
        <translation>Une erreur est survenue&#xa0;: lisez le journal ou continuez</translation>
    </message>
    <message>
        <source>Es ist ein Fehler aufgetreten</source>
        <translation>Une erreur est survenue</translation>
    </message>
    <message>
        <source>Wird abgebrochen</source>
        <translation>Arrêt en cours ...</translation>
    </message>
</context>
<context>
    <name>HDRSlider</name>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
</context>
<context>
    <name>HDRStatisticWindow</name>
    <message>
        <source>Statistic Window Title</source>
        <translation>Statistiques</translation>
    </message>
    <message>
        <source>Statistic Exit</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>tooltip StatistikWindow verlassen</source>
        <translation>Ferme les statistiques</translation>
    </message>
</context>
<context>
    <name>HDRStyleSelectWindow</name>
    <message>
        <source>Interface Stil anpassen</source>
        <translation>Personnaliser le style du programme</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Appliquer</translation>
    </message>
    <message>
        <source>tooltip Übernehmen</source>
        <translation>Donne au programme cette couleur et ces coins. Votre image ne change pas.</translation>
    </message>
    <message>
        <source>Verwerfen</source>
        <translation>Abandonner</translation>
    </message>
    <message>
        <source>tooltip Verwerfen</source>
        <translation>Ferme la fenêtre&#xa0;; le style actuel est conservé.</translation>
    </message>
    <message>
        <source>Stil anpassen</source>
        <translation>Personnaliser le style</translation>
    </message>
    <message>
        <source>Tooltip ColorSelectLabel</source>
        <translation>Cliquez ou faites glisser pour choisir la couleur du programme. C’est sur un gris, tout en bas, que l’on juge le mieux les couleurs d’une image.</translation>
    </message>
    <message>
        <source>Tooltip ColorLabel</source>
        <translation>La couleur choisie, dont dérivent toutes les couleurs du programme.</translation>
    </message>
    <message>
        <source>helles Design</source>
        <translation>Thème clair</translation>
    </message>
    <message>
        <source>Tooltip helles Design</source>
        <translation>Des surfaces claires à texte sombre au lieu de surfaces sombres à texte clair.</translation>
    </message>
    <message>
        <source>rundes Design</source>
        <translation>Coins arrondis</translation>
    </message>
    <message>
        <source>Tooltip rundes Design</source>
        <translation>Arrondit les coins des boutons et des cadres.</translation>
    </message>
</context>
<context>
    <name>HDRWelcomeWindow</name>
    <message>
        <source>Willkommen</source>
        <translation>Bienvenue</translation>
    </message>
    <message>
        <source>Fenster immer anzeigen</source>
        <translation>Toujours afficher cette fenêtre</translation>
    </message>
    <message>
        <source>tooltip Checkbox immer anzeigen</source>
        <translation>Affiche cette page à chaque démarrage sans fichiers. «&#xa0;Affichage › Réinitialiser la disposition&#xa0;» la réactive.</translation>
    </message>
    <message>
        <source>Schließen</source>
        <translation>Fermer</translation>
    </message>
    <message>
        <source>Welcome verlassen</source>
        <translation>Ferme cette page.</translation>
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
    <message>
        <source>Einstellungen gelten nur bis zum Ende des Programms. Sie können nicht gespeichert werden:</source>
        <translation>Les préférences ne valent que jusqu’à la fermeture du programme. Elles ne peuvent pas être enregistrées&#xa0;:</translation>
    </message>
</context>
<context>
    <name>Statistic</name>
    <message>
        <source>Statistik</source>
        <translation>Statistiques</translation>
    </message>
</context>
<context>
    <name>SystemReason</name>
    <message>
        <source>Der Zugriff ist nicht erlaubt.</source>
        <translation>L’accès n’est pas autorisé.</translation>
    </message>
    <message>
        <source>Das Laufwerk ist schreibgeschützt.</source>
        <translation>Le disque est protégé en écriture.</translation>
    </message>
    <message>
        <source>Das Laufwerk ist voll.</source>
        <translation>Le disque est plein.</translation>
    </message>
    <message>
        <source>Die Datei oder ihr Ordner fehlt.</source>
        <translation>Le fichier ou son dossier est introuvable.</translation>
    </message>
    <message>
        <source>Der Name ist zu lang.</source>
        <translation>Le nom est trop long.</translation>
    </message>
    <message>
        <source>Der Name enthält Zeichen, die hier nicht erlaubt sind.</source>
        <translation>Le nom contient des caractères interdits ici.</translation>
    </message>
    <message>
        <source>Das Laufwerk antwortet nicht.</source>
        <translation>Le lecteur ne répond pas.</translation>
    </message>
</context>
<context>
    <name>UserPaths</name>
    <message>
        <source>Warten auf das Laufwerk</source>
        <translation>Attente du lecteur</translation>
    </message>
</context>
</TS>
