<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>CExposureSeries</name>
    <message>
        <source>Warnung</source>
        <translation>Avertissement</translation>
    </message>
    <message>
        <source>Nicht genug physikalischer Speicher vorhanden</source>
        <translation>La mémoire ne suffit pas pour toutes les photos en taille réelle.</translation>
    </message>
    <message>
        <source>Bilder verkleinern?</source>
        <translation>Réduire les photos (conseillé)</translation>
    </message>
    <message>
        <source>Reduzieren (empfohlen)</source>
        <translation>Charger moins de photos</translation>
    </message>
    <message>
        <source>Trotzdem laden?</source>
        <translation>Charger quand même</translation>
    </message>
</context>
<context>
    <name>Calculation</name>
    <message>
        <source>Berechne Post Processing</source>
        <translation>Calcul du post-traitement</translation>
    </message>
</context>
<context>
    <name>DepthExports</name>
    <message>
        <source>Web-Animation</source>
        <translation>Animation web</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vidéo</translation>
    </message>
    <message>
        <source>VRML Export</source>
        <translation>Export VRML</translation>
    </message>
    <message>
        <source>Es gibt noch kein Bild. Laden Sie zuerst eine Bildserie.</source>
        <translation>Il n’y a pas encore d’image. Chargez d’abord une série d’images.</translation>
    </message>
    <message>
        <source>Zu diesem Bild gibt es keine Tiefenkarte. Sie entsteht, wenn eine Bildserie verrechnet wird.</source>
        <translation>Cette image n’a pas de carte de profondeur. Elle est créée lors du stacking d’une série d’images.</translation>
    </message>
    <message>
        <source>Speicherpfad auswählen</source>
        <translation>Choisir le dossier de destination</translation>
    </message>
    <message>
        <source>Video speichern</source>
        <translation>Enregistrer la vidéo</translation>
    </message>
    <message>
        <source>Warnung</source>
        <translation>Avertissement</translation>
    </message>
    <message>
        <source>Gespeichert in:</source>
        <translation>Enregistré dans&#xa0;:</translation>
    </message>
</context>
<context>
    <name>Documents</name>
    <message>
        <source>Projekt speichern</source>
        <translation>Enregistrer le projet</translation>
    </message>
    <message>
        <source>Das Projekt wurde geändert. Soll es gespeichert werden?</source>
        <translation>Le projet a été modifié. Voulez-vous l’enregistrer&#xa0;?</translation>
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
        <source>Abbrechen</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Projekt öffnen</source>
        <translation>Ouvrir un projet</translation>
    </message>
    <message>
        <source>Projekte</source>
        <translation>Projets</translation>
    </message>
    <message>
        <source>Das Projekt konnte nicht geöffnet werden:</source>
        <translation>Le projet n’a pas pu être ouvert&#xa0;:</translation>
    </message>
    <message>
        <source>Die Datei fehlt oder enthält keine Fotos.</source>
        <translation>Le fichier est introuvable ou ne contient pas de photos.</translation>
    </message>
    <message>
        <source>Das Projekt konnte nicht gespeichert werden:</source>
        <translation>Le projet n’a pas pu être enregistré&#xa0;:</translation>
    </message>
    <message>
        <source>Automatisch gespeichertes Projekt</source>
        <translation>Projet enregistré automatiquement</translation>
    </message>
    <message>
        <source>Es wurde ein automatisch gespeichertes Projekt gefunden. Wollen Sie dieses einladen?</source>
        <translation>Un projet enregistré automatiquement a été trouvé. Voulez-vous le charger&#xa0;?</translation>
    </message>
    <message>
        <source>Die Dateien, die Sie gerade öffnen wollten, werden dann nicht geladen. Mit „Abbrechen“ kommen sie zuerst, und der nächste Start fragt wieder.</source>
        <translation>Les fichiers que vous vouliez ouvrir ne seront alors pas chargés. Avec «&#xa0;Annuler&#xa0;», ils passent d’abord, et la question revient au prochain démarrage.</translation>
    </message>
    <message numerus="yes">
        <source>%n Undo-Punkt(e) des Projekts sind beschädigt oder finden keinen Platz und fallen beim nächsten Speichern weg.</source>
        <translation>
            <numerusform>%n point d’annulation du projet est endommagé ou manque de place. Il disparaîtra au prochain enregistrement.</numerusform>
            <numerusform>%n points d’annulation du projet sont endommagés ou manquent de place. Ils disparaîtront au prochain enregistrement.</numerusform>
        </translation>
    </message>
    <message>
        <source>Das Projekt wurde inzwischen auch von anderer Stelle gespeichert. Soll es ersetzt werden? Mit „Nein“ wählen Sie einen anderen Namen.</source>
        <translation>Entre-temps, le projet a aussi été enregistré depuis un autre endroit. Faut-il le remplacer&#xa0;? Avec «&#xa0;Non&#xa0;», vous choisissez un autre nom.</translation>
    </message>
    <message>
        <source>Das Projekt ist gespeichert. Sein früherer Ordner gehört jemand anderem und konnte nicht gelöscht werden:</source>
        <translation>Le projet est enregistré. Son ancien dossier appartient à quelqu’un d’autre et n’a pas pu être supprimé&#xa0;:</translation>
    </message>
    <message>
        <source>Bitte warten, bis alles auf dem Laufwerk ist.</source>
        <translation>Veuillez attendre que tout soit sur le disque.</translation>
    </message>
    <message>
        <source>Das Projekt ist gespeichert, aber seine Undo-Punkte konnten nicht geschrieben werden. Speichern Sie es auf einem anderen Laufwerk, um sie zu behalten, oder schließen Sie es, ohne zu speichern, um auf sie zu verzichten.</source>
        <translation>Le projet est enregistré, mais ses points d’annulation n’ont pas pu être écrits. Enregistrez-le sur un autre lecteur pour les conserver, ou fermez-le sans enregistrer pour y renoncer.</translation>
    </message>
    <message>
        <source>Die Datei des Projekts ist nicht zu erreichen. Vielleicht fehlt ihr Laufwerk, oder es antwortet nicht. Wählen Sie, wo das Projekt gespeichert werden soll.</source>
        <translation>Le fichier du projet est inaccessible. Son lecteur est peut-être débranché, ou ne répond pas. Choisissez où enregistrer le projet.</translation>
    </message>
</context>
<context>
    <name>ExternalEditors</name>
    <message>
        <source>Senden an</source>
        <translation>Envoyer vers</translation>
    </message>
    <message>
        <source>Das Programm konnte nicht gestartet werden:</source>
        <translation>Le programme n’a pas pu être lancé&#xa0;:</translation>
    </message>
    <message>
        <source>Das Bild liegt hier:</source>
        <translation>L’image se trouve ici&#xa0;:</translation>
    </message>
    <message>
        <source>Das Bild konnte nicht geschrieben werden:</source>
        <translation>L’image n’a pas pu être écrite&#xa0;:</translation>
    </message>
    <message>
        <source>Schalten Sie in den Einstellungen „Exportdateien im Originalpfad speichern“ aus, dann kommt das Bild in diesen Ordner:</source>
        <translation>Dans les préférences, désactivez «&#xa0;Enregistrer à côté des photos&#xa0;»&#xa0;: l’image ira alors dans ce dossier&#xa0;:</translation>
    </message>
</context>
<context>
    <name>HDRMainWindow</name>
    <message>
        <source>Datei</source>
        <translation>Fichier</translation>
    </message>
    <message>
        <source>Bearbeiten</source>
        <translation>Édition</translation>
    </message>
    <message>
        <source>Ansicht</source>
        <translation>Affichage</translation>
    </message>
    <message>
        <source>Extras</source>
        <translation>Outils</translation>
    </message>
    <message>
        <source>Hauptleiste</source>
        <translation>Barre principale</translation>
    </message>
    <message>
        <source>Bildsequenz</source>
        <translation>Série d’images</translation>
    </message>
    <message>
        <source>Focus-Stacking Algorithmen</source>
        <translation>Méthodes de stacking</translation>
    </message>
    <message>
        <source>Expertenmodus</source>
        <translation>Mode expert</translation>
    </message>
    <message>
        <source>Voreinstellungen</source>
        <translation>Préréglages</translation>
    </message>
    <message>
        <source>Informationen</source>
        <translation>Informations</translation>
    </message>
    <message>
        <source>Bildleiste</source>
        <translation>Barre d’image</translation>
    </message>
    <message>
        <source>Malleiste</source>
        <translation>Barre de peinture</translation>
    </message>
    <message>
        <source>Styles...</source>
        <translation>Style</translation>
    </message>
    <message>
        <source>Hilfe</source>
        <translation>Aide</translation>
    </message>
    <message>
        <source>Ziehen Sie die Fotos einer Bildserie hierher oder wählen Sie „Fotos laden“.</source>
        <translation>Déposez ici les photos d’une série d’images ou choisissez «&#xa0;Charger des photos&#xa0;».</translation>
    </message>
</context>
<context>
    <name>IncomingFiles</name>
    <message>
        <source>Dateien öffnen</source>
        <translation>Ouvrir des fichiers</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>%1 (ein Pfad mit Komma muss in Anführungszeichen stehen)</source>
        <translation>%1 (un chemin contenant une virgule doit être entre guillemets)</translation>
    </message>
    <message>
        <source>Diese Liste kann nicht gelesen werden oder nennt kein Foto:</source>
        <translation>Cette liste est illisible ou ne nomme aucune photo&#xa0;:</translation>
    </message>
    <message>
        <source>Diese Fotos der Liste wurden nicht gefunden:</source>
        <translation>Ces photos de la liste sont introuvables&#xa0;:</translation>
    </message>
    <message>
        <source>Lumetra öffnet Fotos, ein Projekt oder einen Ordner. Das konnte nicht geöffnet werden:</source>
        <translation>Lumetra ouvre des photos, un projet ou un dossier. Ceci n’a pas pu être ouvert&#xa0;:</translation>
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
    <name>PhotoImport</name>
    <message>
        <source>Fotos laden</source>
        <translation>Charger des photos</translation>
    </message>
    <message>
        <source>Fotos</source>
        <translation>Photos</translation>
    </message>
    <message>
        <source>Alle Dateien</source>
        <translation>Tous les fichiers</translation>
    </message>
    <message numerus="yes">
        <source>Diese Fotos haben ein anderes Seitenverhältnis als das erste und wurden verzerrt:</source>
        <translation>
            <numerusform>Cette photo a d’autres proportions que la première et a été déformée&#xa0;:</numerusform>
            <numerusform>Ces photos ont d’autres proportions que la première et ont été déformées&#xa0;:</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Diese Dateien sind frühere Ergebnisse der anderen Fotos und wurden nicht geladen:</source>
        <translation>
            <numerusform>Ce fichier est un ancien résultat des autres photos et n’a pas été chargé&#xa0;:</numerusform>
            <numerusform>Ces fichiers sont d’anciens résultats des autres photos et n’ont pas été chargés&#xa0;:</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Von den %1 Fotos passen %n in voller Größe in den Speicher. Verkleinert auf %2 x %3 Pixel passen alle.</source>
        <translation>
            <numerusform>Sur les %1 photos, %n tient en mémoire en taille réelle. Réduites à %2 × %3 pixels, elles y tiennent toutes.</numerusform>
            <numerusform>Sur les %1 photos, %n tiennent en mémoire en taille réelle. Réduites à %2 × %3 pixels, elles y tiennent toutes.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>PictureDocks</name>
    <message>
        <source>Exif-Informationen</source>
        <translation>Informations Exif</translation>
    </message>
    <message>
        <source>HDR-Histogramm</source>
        <translation>Histogramme</translation>
    </message>
</context>
<context>
    <name>ProgressWindowTitle</name>
    <message>
        <source>Tonemapping</source>
        <translation>Post-traitement</translation>
    </message>
</context>
<context>
    <name>ResultSaving</name>
    <message>
        <source>Speichern erfolgreich</source>
        <translation>Enregistré</translation>
    </message>
    <message>
        <source>Dateifehler:</source>
        <translation>Erreur de fichier&#xa0;:</translation>
    </message>
    <message>
        <source>Ergebnisbild speichern</source>
        <translation>Enregistrer l’image finale</translation>
    </message>
    <message>
        <source>Tiefenkarte speichern</source>
        <translation>Enregistrer la carte de profondeur</translation>
    </message>
    <message>
        <source>Das Bild ist unvollständig und wurde nicht gespeichert. Versuchen Sie es noch einmal, wenn mehr Arbeitsspeicher frei ist, oder schalten Sie aus, was nicht berechnet werden konnte.</source>
        <translation>L’image est incomplète et n’a pas été enregistrée. Réessayez quand il y aura plus de mémoire libre, ou désactivez ce qui n’a pas pu être calculé.</translation>
    </message>
</context>
<context>
    <name>Retouching</name>
    <message numerus="yes">
        <source>Der Zuschnitt hat %n Korrektur(en) entfernt.</source>
        <translation>
            <numerusform>Le recadrage a supprimé %n correction.</numerusform>
            <numerusform>Le recadrage a supprimé %n corrections.</numerusform>
        </translation>
    </message>
    <message>
        <source>Eine Korrektur entfällt, wenn ihr Ziel oder ihre Quelle abgeschnitten wird. Prüfen Sie, ob Flecken wieder zu sehen sind.</source>
        <translation>Une correction disparaît lorsque sa cible ou sa source est coupée. Vérifiez si des taches sont de nouveau visibles.</translation>
    </message>
    <message>
        <source>Korrekturen entfernt</source>
        <translation>Corrections supprimées</translation>
    </message>
</context>
<context>
    <name>UndoStore</name>
    <message>
        <source>Timeline Window</source>
        <translation>Chronologie</translation>
    </message>
    <message>
        <source>Rückgängig</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Die Änderungen seit dem letzten Undo-Punkt gehen verloren. Fortfahren?</source>
        <translation>Les modifications faites depuis le dernier point d’annulation seront perdues. Continuer&#xa0;?</translation>
    </message>
    <message>
        <source>Undo-Punkt setzen</source>
        <translation>Créer un point d’annulation</translation>
    </message>
    <message>
        <source>Der Undo-Punkt konnte nicht gespeichert werden.</source>
        <translation>Le point d’annulation n’a pas pu être enregistré.</translation>
    </message>
    <message>
        <source>Undo-Punkt laden</source>
        <translation>Charger un point d’annulation</translation>
    </message>
    <message>
        <source>Der Undo-Punkt %1 (%2) konnte nicht geladen werden.</source>
        <translation>Le point d’annulation %1 (%2) n’a pas pu être chargé.</translation>
    </message>
    <message>
        <source>Undo-Daten bereinigen</source>
        <translation>Supprimer des points d’annulation</translation>
    </message>
    <message>
        <source>Auf dem Laufwerk sind weniger als %1 GB frei. Sollen die ältesten Undo-Punkte gelöscht werden?</source>
        <translation>Il reste moins de %1&#xa0;Go sur le disque. Supprimer les points d’annulation les plus anciens&#xa0;?</translation>
    </message>
</context>
<context>
    <name>WeightPainting</name>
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
    <message>
        <source>Malen</source>
        <translation>Peindre</translation>
    </message>
    <message>
        <source>Übernehmen</source>
        <translation>Remplacer</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Lisser</translation>
    </message>
    <message>
        <source>Radieren</source>
        <translation>Gommer</translation>
    </message>
    <message>
        <source>Mischt das gewählte Foto unter dem Pinsel stärker ins Bild.</source>
        <translation>Mêle davantage la photo choisie à l’image sous le pinceau.</translation>
    </message>
    <message>
        <source>Macht die Ränder dessen weicher, was für das gewählte Foto gemalt ist.</source>
        <translation>Adoucit les bords de ce qui est peint pour la photo choisie.</translation>
    </message>
    <message>
        <source>Entfernt unter dem Pinsel alles Gemalte, bei allen Fotos.</source>
        <translation>Efface sous le pinceau tout ce qui est peint, pour toutes les photos.</translation>
    </message>
    <message>
        <source>Der Pinsel malt für das Foto %1, solange dieser Knopf gedrückt ist.</source>
        <translation>Le pinceau peint pour la photo %1 tant que ce bouton est enfoncé.</translation>
    </message>
    <message>
        <source>Markieren Sie in der Bildsequenz ein Foto mit dieser Farbe.</source>
        <translation>Marquez une photo de cette couleur dans la série.</translation>
    </message>
    <message>
        <source>Setzt unter dem Pinsel das gewählte Foto an die Stelle aller anderen. Ein Klick wirkt wenig: Malen Sie mehrmals über dieselbe Stelle.</source>
        <translation>Met la photo choisie à la place de toutes les autres sous le pinceau. Un seul clic agit peu&#xa0;: repassez plusieurs fois au même endroit.</translation>
    </message>
</context>
<context>
    <name>Welcome</name>
    <message>
        <source>Homepage</source>
        <translation>Site web</translation>
    </message>
    <message>
        <source>Updates</source>
        <translation>Mises à jour</translation>
    </message>
    <message>
        <source>Welcome page</source>
        <translation>&lt;table&gt;&lt;tr&gt;&lt;td valign=&quot;middle&quot;&gt;&lt;img src=&quot;images/lumetrabackpro.png&quot; width=&quot;130&quot; height=&quot;130&quot;&gt;&lt;/td&gt;&lt;td width=&quot;12&quot;&gt;&lt;/td&gt;&lt;td valign=&quot;middle&quot;&gt;&lt;h2&gt;Bienvenue dans Lumetra&lt;/h2&gt;&lt;p&gt;De près, seule une mince tranche du sujet est nette. En focus stacking, vous le photographiez plusieurs fois, en faisant chaque fois le point sur un autre endroit. Lumetra prend dans chaque photo ce qui est net et en compose une image nette de l’avant à l’arrière.&lt;/p&gt;&lt;/td&gt;&lt;/tr&gt;&lt;/table&gt;&lt;h3&gt;Photographier une série&lt;/h3&gt;&lt;ul&gt;&lt;li&gt;Posez l’appareil sur un trépied et choisissez un sujet immobile.&lt;/li&gt;&lt;li&gt;Réglez à la main l’exposition, la balance des blancs et la mise au point. Une ouverture moyenne, comme 5,6 ou 8, donne la meilleure netteté.&lt;/li&gt;&lt;li&gt;Commencez par le point le plus proche et reculez un peu la mise au point d’une photo à l’autre, de sorte que les zones nettes se recouvrent. Dix photos suffisent souvent.&lt;/li&gt;&lt;/ul&gt;&lt;h3&gt;Obtenir votre image&lt;/h3&gt;&lt;p&gt;&lt;b&gt;1. Charger.&lt;/b&gt; Fermez cette fenêtre, choisissez &lt;i&gt;Fichier › Charger des photos&lt;/i&gt; et sélectionnez toutes les photos de la série, ou faites-les glisser dans le programme. Vous pouvez valider tels quels les réglages que Lumetra propose ensuite.&lt;/p&gt;&lt;p&gt;&lt;b&gt;2. Empiler.&lt;/b&gt; Lumetra aligne les photos et les assemble tout seul. Sous &lt;i&gt;Affichage › Stacking&lt;/i&gt;, vous voyez chaque photo et pouvez choisir une autre méthode.&lt;/p&gt;&lt;p&gt;&lt;b&gt;3. Choisir un rendu.&lt;/b&gt; Sous &lt;i&gt;Affichage › Post-traitement&lt;/i&gt;, les &lt;i&gt;Préréglages&lt;/i&gt; de gauche montrent votre image dans de nombreux rendus&#xa0;; un clic en applique un. À droite, vous l’ajustez sous &lt;i&gt;Finaliser&lt;/i&gt;. Les filtres se trouvent sous &lt;i&gt;Expert&lt;/i&gt;.&lt;/p&gt;&lt;p&gt;&lt;b&gt;4. Enregistrer.&lt;/b&gt; &lt;i&gt;Fichier › Enregistrer l’image finale&lt;/i&gt; écrit l’image en taille réelle. &lt;i&gt;Fichier › Enregistrer le projet&lt;/i&gt; conserve votre travail. Vos photos ne sont jamais modifiées.&lt;/p&gt;&lt;p&gt;&lt;i&gt;Affichage › Informations&lt;/i&gt; explique la zone dans laquelle vous travaillez. Tout le reste est dans le &lt;a href=&quot;docs/guide.md&quot;&gt;guide&lt;/a&gt; (en anglais).&lt;/p&gt;</translation>
    </message>
    <message>
        <source>Es gibt eine neuere Version von Lumetra: %1</source>
        <translation>Une version plus récente de Lumetra existe&#xa0;: %1</translation>
    </message>
</context>
</TS>
