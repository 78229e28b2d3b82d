<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr_FR" sourcelanguage="de_DE">
<context>
    <name>HDROperators.xml</name>
    <message>
        <source>Durchschnitt</source>
        <translation>Moyenne</translation>
    </message>
    <message>
        <source>Entrauschung</source>
        <translation>Débruitage</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>Lissage du focus</translation>
    </message>
    <message>
        <source>Focus Stacking Lin</source>
        <translation>Focus stacking linéaire</translation>
    </message>
    <message>
        <source>Focus Stacking Lum</source>
        <translation>Focus stacking luminance</translation>
    </message>
    <message>
        <source>Focus Stacking MCE</source>
        <translation>Focus stacking MCE</translation>
    </message>
    <message>
        <source>Focus Stacking MSE</source>
        <translation>Focus stacking MSE</translation>
    </message>
    <message>
        <source>Focus Stacking Pyramid MCE</source>
        <translation>Focus stacking pyramide MCE</translation>
    </message>
    <message>
        <source>Focus Stacking Pyramid MSE</source>
        <translation>Focus stacking pyramide MSE</translation>
    </message>
    <message>
        <source>Focus Stacking RGB</source>
        <translation>Focus stacking RVB</translation>
    </message>
    <message>
        <source>Focus Stacking Varianz</source>
        <translation>Focus stacking variance</translation>
    </message>
    <message>
        <source>Halo-Anpassung</source>
        <translation>Réglage du halo</translation>
    </message>
    <message>
        <source>Halo-Ausgleich</source>
        <translation>Anti-halo</translation>
    </message>
    <message>
        <source>Kontrastgrenze</source>
        <translation>Seuil de contraste</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Rayon</translation>
    </message>
    <message>
        <source>fein</source>
        <translation>fin</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>grob</source>
        <translation>grossier</translation>
    </message>
    <message>
        <source>hart</source>
        <translation>dur</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevé</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>net</translation>
    </message>
    <message>
        <source>tooltip Entrauschung</source>
        <translation>Réduit le bruit avant de comparer la netteté. Utile pour les photos prises à haute sensibilité.</translation>
    </message>
    <message>
        <source>tooltip Halo Anpassung</source>
        <translation>Déplace le poids entre photos claires et sombres. Contre les liserés aux forts contrastes.</translation>
    </message>
    <message>
        <source>tooltip Halo Ausgleich</source>
        <translation>À 0, la netteté est mesurée sur des photos réduites, à 100 sur chaque pixel. Les bords des objets proches brillent alors le plus souvent davantage&#xa0;; contre cela, réglez «&#xa0;Lissage du focus&#xa0;» sur 5.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Glättung</source>
        <translation>Fond plus doucement les photos entre elles. Une valeur élevée calme les taches, une faible garde les contours fins comme les poils et les antennes. Si le bord d’une chose proche brille, réglez sur 5.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Kontrastgrenze</source>
        <translation>Les différences plus faibles ne comptent pas comme netteté. Augmentez-le si le bruit est pris pour du détail.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Radius</source>
        <translation>La zone où la netteté des photos est comparée. Petites valeurs pour les textures fines, grandes pour les zones calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRaverage</source>
        <translation>Fait la moyenne de toutes les photos. Pour les séries de même mise au point, afin de réduire le bruit.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstacklin</source>
        <translation>Trouve la netteté par de simples différences de luminosité. Pour les sujets aux contours nets&#xa0;; le résultat est plus doux qu’avec les autres méthodes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstacklum</source>
        <translation>Trouve la netteté par l’écart de luminosité avec l’entourage. Pour les sujets qui se détachent du fond, en clair ou en sombre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackmce</source>
        <translation>Trouve la netteté par le contraste moyen. Le meilleur départ pour la plupart des séries.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackmse</source>
        <translation>Trouve la netteté par le contraste au carré. Fait ressortir les détails fins.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackpyramidmce</source>
        <translation>Compare le contraste moyen à plusieurs tailles d’image. Pour les photos bruitées et les grandes zones calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackpyramidmse</source>
        <translation>Compare le contraste au carré à plusieurs tailles d’image. Pour les photos bruitées aux détails fins.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackrgb</source>
        <translation>Trouve la netteté dans les trois couleurs. Pour les sujets colorés de luminosité uniforme.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackvar</source>
        <translation>Trouve la netteté par la dispersion de la luminosité. Pour les sujets à texture dense et régulière.</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>doux</translation>
    </message>
</context>
<context>
    <name>PPOperators.xml</name>
    <message>
        <source>3D-DepthOfField</source>
        <translation>Profondeur de champ 3D</translation>
    </message>
    <message>
        <source>Bereich</source>
        <translation>Zone</translation>
    </message>
    <message>
        <source>Leuchten</source>
        <translation>Lueur</translation>
    </message>
    <message>
        <source>Präzision</source>
        <translation>Précision</translation>
    </message>
    <message>
        <source>Sättigung</source>
        <translation>Saturation</translation>
    </message>
    <message>
        <source>Tiefe</source>
        <translation>Profondeur</translation>
    </message>
    <message>
        <source>Typ</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Unschärfe</source>
        <translation>Flou</translation>
    </message>
    <message>
        <source>Winkel</source>
        <translation>Angle</translation>
    </message>
    <message>
        <source>breit</source>
        <translation>large</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>hinten</source>
        <translation>arrière</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>élevé</translation>
    </message>
    <message>
        <source>idx1</source>
        <translation>rond</translation>
    </message>
    <message>
        <source>idx7</source>
        <translation>goutte</translation>
    </message>
    <message>
        <source>links</source>
        <translation>gauche</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>faible</translation>
    </message>
    <message>
        <source>rechts</source>
        <translation>droite</translation>
    </message>
    <message>
        <source>schmal</source>
        <translation>étroit</translation>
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
        <source>tooltip AR 3ddof Bereich</source>
        <translation>Profondeur de la zone nette. Large montre tout le sujet, étroite le détache de son environnement.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Leuchten</source>
        <translation>Fait briller les points clairs dans le flou. Beau avec des lumières et reflets à l’arrière-plan.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Präzision</source>
        <translation>Précision du calcul du flou. Faible pour essayer vite, élevée pour l’image finale.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Sättigung</source>
        <translation>La force des couleurs dans les zones floues. Moins de couleur attire le regard sur le sujet.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Tiefe</source>
        <translation>La profondeur qui reste nette. Réglez-la sur votre sujet.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Typ</source>
        <translation>La forme du diaphragme, que prennent les points lumineux. Ronde pour le naturel, d’autres pour la fantaisie.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Unschärfe</source>
        <translation>Force du flou dans le reste de l’image. Beaucoup de flou imite un diaphragme ouvert.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Winkel</source>
        <translation>Tourne la forme du diaphragme. Les points lumineux ronds ne changent pas.</translation>
    </message>
    <message>
        <source>tooltip Geometry</source>
        <translation>Limite le filtre à une zone de l’image. Utile si seule une partie du sujet en a besoin.</translation>
    </message>
    <message>
        <source>tooltip LayerEffekt Combo</source>
        <translation>Comment le résultat du filtre se mêle à l’image. «&#xa0;Normal&#xa0;» la remplace&#xa0;; d’autres modes éclaircissent, assombrissent ou accentuent.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3ddof</source>
        <translation>Rend flou tout ce qui est devant ou derrière le sujet. Comme un diaphragme ouvert, choisi après coup.</translation>
    </message>
    <message>
        <source>vorn</source>
        <translation>avant</translation>
    </message>
    <message>
        <source>Blauanteil</source>
        <translation>Bleu</translation>
    </message>
    <message>
        <source>Cyananteil</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Entfärbung</source>
        <translation>Décoloration</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Couleur</translation>
    </message>
    <message>
        <source>Farbfilter</source>
        <translation>Filtre coloré</translation>
    </message>
    <message>
        <source>Farbleuchtkraft</source>
        <translation>Éclat des couleurs</translation>
    </message>
    <message>
        <source>Farbtemperatur</source>
        <translation>Température de couleur</translation>
    </message>
    <message>
        <source>Farbton</source>
        <translation>Teinte</translation>
    </message>
    <message>
        <source>Farbton hinzumischen</source>
        <translation>Mélanger une teinte</translation>
    </message>
    <message>
        <source>Gelbanteil</source>
        <translation>Jaune</translation>
    </message>
    <message>
        <source>Graustufenumwandlung</source>
        <translation>Niveaux de gris</translation>
    </message>
    <message>
        <source>Grünanteil</source>
        <translation>Vert</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensité</translation>
    </message>
    <message>
        <source>Maskierung</source>
        <translation>Masque</translation>
    </message>
    <message>
        <source>Rotanteil</source>
        <translation>Rouge</translation>
    </message>
    <message>
        <source>Stärke</source>
        <translation>Force</translation>
    </message>
    <message>
        <source>Temperatur</source>
        <translation>Température</translation>
    </message>
    <message>
        <source>Violettanteil</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>farbig</source>
        <translation>vif</translation>
    </message>
    <message>
        <source>farblos</source>
        <translation>pâle</translation>
    </message>
    <message>
        <source>kalt</source>
        <translation>froid</translation>
    </message>
    <message>
        <source>links drehen</source>
        <translation>gauche</translation>
    </message>
    <message>
        <source>manueller Weißabgleich</source>
        <translation>Balance des blancs manuelle</translation>
    </message>
    <message>
        <source>rechts drehen</source>
        <translation>droite</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Entfärbung</source>
        <translation>Retire les couleurs de l’image. Tout à droite, un noir et blanc comme à travers un verre coloré.</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Farbton</source>
        <translation>La couleur du filtre devant l’objectif. Le rouge assombrit un ciel bleu, le vert éclaircit le feuillage.</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Intensität</source>
        <translation>Force de la coloration du verre. Plus elle est élevée, mieux les couleurs se séparent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorIntensity Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO ColorIntensity Stärke</source>
        <translation>Rend les couleurs plus vives ou plus pâles. À droite pour une photo terne, à gauche pour une image calme.</translation>
    </message>
    <message>
        <source>tooltip CO ColorMix Farbton</source>
        <translation>La teinte mêlée à l’image. La pipette la prélève dans l’image.</translation>
    </message>
    <message>
        <source>tooltip CO ColorMix Stärke</source>
        <translation>Rapproche toutes les couleurs de cette teinte. Un peu les unit, beaucoup baigne l’image d’un seul ton.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Temperatur</source>
        <translation>Refroidit ou réchauffe la lumière de l’image. Corrige l’éclairage artificiel ou crée une ambiance du soir.</translation>
    </message>
    <message>
        <source>tooltip CO Whitebalance Farbe</source>
        <translation>Cette couleur devient un gris neutre. Prélevez avec la pipette un endroit qui devrait être blanc ou gris.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Blauanteil</source>
        <translation>Les bleus&#xa0;: leur clarté dans l’image grise. Important pour le ciel et les ombres.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Cyananteil</source>
        <translation>Les cyans&#xa0;: leur clarté dans l’image grise. Important pour l’eau et la glace.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Gelbanteil</source>
        <translation>Les jaunes&#xa0;: leur clarté dans l’image grise. Important pour le sable, la paille et les fleurs.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Grünanteil</source>
        <translation>Les verts&#xa0;: leur clarté dans l’image grise. Important pour le feuillage et les prés.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Rotanteil</source>
        <translation>Les rouges&#xa0;: leur clarté dans l’image grise. Important pour la peau, la brique et les feuilles d’automne.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Violettanteil</source>
        <translation>Les violets&#xa0;: leur clarté dans l’image grise. Important pour les fleurs et le ciel du soir.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorFilter</source>
        <translation>Agit comme un verre coloré devant l’objectif. Surtout pour le noir et blanc.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorIntensity</source>
        <translation>Rend toutes les couleurs plus vives ou plus pâles. Anime les photos prises par temps gris.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorMix</source>
        <translation>Attire toutes les couleurs vers un ton commun. Donne à une série un style uniforme.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorTemperature</source>
        <translation>Refroidit ou réchauffe la lumière. Contre les dominantes ou pour une ambiance.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGreyscale</source>
        <translation>Crée une image en noir et blanc en pesant chaque couleur. Sépare des tons qui deviendraient du même gris.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWhitebalance</source>
        <translation>Rend neutre une couleur choisie. Si l’image a une dominante.</translation>
    </message>
    <message>
        <source>warm</source>
        <translation>chaud</translation>
    </message>
    <message>
        <source>Dynamische Helligkeit</source>
        <translation>Luminosité dynamique</translation>
    </message>
    <message>
        <source>Kompression</source>
        <translation>Compression</translation>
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
        <source>tooltip LI DynamicLuminance Intensität</source>
        <translation>Éclaircit ou assombrit l’image sans perdre le blanc ni le noir. Pour les photos mal exposées dans l’ensemble.</translation>
    </message>
    <message>
        <source>tooltip LI DynamicLuminance Kompression</source>
        <translation>Relève les ombres et retient les hautes lumières. Pour les sujets très contrastés.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDynamicLuminance</source>
        <translation>Éclaircit ou assombrit l’image, puis utilise toute la gamme des tons. Pour les photos mal exposées.</translation>
    </message>
    <message>
        <source>Bildleuchten</source>
        <translation>Lueur des hautes lumières</translation>
    </message>
    <message>
        <source>Color Contrast</source>
        <translation>Contraste des couleurs</translation>
    </message>
    <message>
        <source>Local Contrast</source>
        <translation>Contraste local</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Rayon</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Radius</source>
        <translation>Étendue de la lueur autour des zones claires. Petite pour l’éclat, grande pour une lumière douce.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Stärke</source>
        <translation>Force de la lueur. Un peu adoucit la lumière, beaucoup donne un air rêveur.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Temperatur</source>
        <translation>La couleur de la lueur. Chaude comme le soleil du soir, froide comme la lune.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Radius</source>
        <translation>La zone où les couleurs sont comparées. Petite pour les détails, grande pour les surfaces.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Stärke</source>
        <translation>Sépare davantage les couleurs voisines ou les rapproche. Anime les images aux teintes proches.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Radius</source>
        <translation>La zone où la luminosité est comparée. Petite pour les textures fines, grande pour les formes.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Stärke</source>
        <translation>Fait ressortir les textures&#xa0;; à gauche, les lisse. Donne du relief aux photos plates.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorContrast</source>
        <translation>Sépare les couleurs voisines. Pour le feuillage, les pierres et autres sujets aux tons proches.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelImageBloom</source>
        <translation>Pose une lueur chaude ou froide autour des zones claires. Pour le contre-jour et les ambiances du soir.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalContrast</source>
        <translation>Détache les textures de leur entourage. Rend les surfaces palpables.</translation>
    </message>
    <message>
        <source>Entrauschen (Min-Max)</source>
        <translation>Débruitage (min-max)</translation>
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
        <source>tooltip EH DeNoiseMinMax Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseMinMax Schärfe</source>
        <translation>Lisse les zones calmes et garde les contours. N’allez à droite que jusqu’à ce que le bruit disparaisse.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseMinMax</source>
        <translation>Réduit le bruit fin dans les zones calmes. Une bonne première étape avant d’accentuer.</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>doux</translation>
    </message>
    <message>
        <source>-180°</source>
        <translation>-180°</translation>
    </message>
    <message>
        <source>180°</source>
        <translation>180°</translation>
    </message>
    <message>
        <source>3D-Anaglyph</source>
        <translation>Anaglyphe 3D</translation>
    </message>
    <message>
        <source>3D-Brennweite/Drehung</source>
        <translation>Focale/rotation 3D</translation>
    </message>
    <message>
        <source>3D-Licht</source>
        <translation>Lumière 3D</translation>
    </message>
    <message>
        <source>3D-Rotation</source>
        <translation>Rotation 3D</translation>
    </message>
    <message>
        <source>3D-Tiefennebel</source>
        <translation>Brume de profondeur 3D</translation>
    </message>
    <message>
        <source>Anaglyph</source>
        <translation>Anaglyphe</translation>
    </message>
    <message>
        <source>Beleuchtung</source>
        <translation>Éclairage</translation>
    </message>
    <message>
        <source>Brennweite</source>
        <translation>Focale</translation>
    </message>
    <message>
        <source>Drehpunkt</source>
        <translation>Pivot</translation>
    </message>
    <message>
        <source>Fokuspunkt</source>
        <translation>Mise au point</translation>
    </message>
    <message>
        <source>Glanzlicht</source>
        <translation>Reflet</translation>
    </message>
    <message>
        <source>Graustufen</source>
        <translation>Gris</translation>
    </message>
    <message>
        <source>Halbton</source>
        <translation>Mixte</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Lichtfarbe</source>
        <translation>Lumière</translation>
    </message>
    <message>
        <source>Nebelfarbe</source>
        <translation>Brume</translation>
    </message>
    <message>
        <source>Perspektive</source>
        <translation>Perspective</translation>
    </message>
    <message>
        <source>Position</source>
        <translation>Position</translation>
    </message>
    <message>
        <source>Typus</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Vertikal</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>an</source>
        <translation>oui</translation>
    </message>
    <message>
        <source>aus</source>
        <translation>non</translation>
    </message>
    <message>
        <source>grau</source>
        <translation>gris</translation>
    </message>
    <message>
        <source>groß</source>
        <translation>grand</translation>
    </message>
    <message>
        <source>klein</source>
        <translation>petit</translation>
    </message>
    <message>
        <source>kurz</source>
        <translation>courte</translation>
    </message>
    <message>
        <source>lang</source>
        <translation>longue</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Intensität</source>
        <translation>Densité de la brume. Un peu donne de la profondeur, beaucoup cache l’arrière-plan.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Nebelfarbe</source>
        <translation>La couleur de la brume. Un gris clair ou un ton de l’arrière-plan paraît naturel.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Tiefe</source>
        <translation>Où la brume devient dense. Plus en arrière, le sujet reste dégagé.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Brennweite</source>
        <translation>Éloigne ou rapproche premier plan et arrière-plan. Comme un grand-angle ou un téléobjectif.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Drehpunkt</source>
        <translation>Le point autour duquel tourne la scène. Hors du centre, l’appareil semble placé de côté.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Fokuspunkt</source>
        <translation>La profondeur qui garde sa taille. Réglez-la sur votre sujet.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Glanzlicht</source>
        <translation>Éclat des surfaces tournées vers la lampe. Plus il est fort, plus le relief ressort.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Lichtfarbe</source>
        <translation>La couleur de la lampe. Les tons chauds évoquent la bougie.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Position</source>
        <translation>Où se trouve la lampe dans l’image. Une lumière de côté révèle le mieux les textures.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Radius</source>
        <translation>Portée de la lumière. Ce qui est au-delà devient sombre.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Tiefe</source>
        <translation>Position de la lampe, d’avant en arrière. À l’arrière, sa lumière rase la surface.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Anaglyph</source>
        <translation>Montre deux vues pour lunettes rouge-cyan. Avec elles, le sujet prend du volume.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Beleuchtung</source>
        <translation>Éclaire le relief tourné. Ses formes restent ainsi visibles.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Horizontal</source>
        <translation>Tourne le relief autour de l’axe horizontal. Montre le sujet d’en haut ou d’en bas.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Perspektive</source>
        <translation>Proximité de l’appareil. Forte, elle grossit l’avant et creuse l’espace.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Tiefe</source>
        <translation>Tourne le relief dans le plan de l’image. Corrige une position penchée.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Typus</source>
        <translation>Comment le relief est dessiné. La valeur initiale convient aux photos.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Vertikal</source>
        <translation>Tourne le relief autour de l’axe vertical. Montre le sujet de gauche ou de droite.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Zoom</source>
        <translation>Agrandit ou réduit la vue. Réduisez-la si des coins sont coupés.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Fokuspunkt</source>
        <translation>La profondeur où les deux vues se rejoignent. Ce qui s’y trouve semble posé sur l’écran.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Graustufen</source>
        <translation>Retire les couleurs des deux vues. Utile si des couleurs vives scintillent à travers les lunettes.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Halbton</source>
        <translation>Donne à l’œil rouge la luminosité de toutes les couleurs. Plus reposant avec des sujets rouges.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Stärke</source>
        <translation>Écart entre premier plan et arrière-plan. Trop fatigue les yeux.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3ddepthfog</source>
        <translation>Fait disparaître l’arrière-plan dans la brume. Sépare le sujet d’un entourage agité.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dfocallength</source>
        <translation>Montre la scène comme avec un autre objectif ou de côté. Utilise la carte de profondeur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dlight</source>
        <translation>Place dans la scène une lampe qui suit le relief de la carte de profondeur. Pour une lumière rasante.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3drotation</source>
        <translation>Tourne le sujet comme un relief dans l’espace. Montre sa profondeur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dstereo</source>
        <translation>Crée avec la carte de profondeur une image pour lunettes rouge-cyan. Pour les séries à la profondeur marquée.</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Bleu</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Farbpalette</source>
        <translation>Palette de couleurs</translation>
    </message>
    <message>
        <source>Farbtöne belichten</source>
        <translation>Exposition par teinte</translation>
    </message>
    <message>
        <source>Gelb</source>
        <translation>Jaune</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Vert</translation>
    </message>
    <message>
        <source>Himmelblau</source>
        <translation>Bleu ciel</translation>
    </message>
    <message>
        <source>Königsblau</source>
        <translation>Bleu roi</translation>
    </message>
    <message>
        <source>Lila</source>
        <translation>Pourpre</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Negativ</source>
        <translation>Négatif</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Rouge</translation>
    </message>
    <message>
        <source>Sepia Tönung</source>
        <translation>Ton sépia</translation>
    </message>
    <message>
        <source>Violett</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Gelb</source>
        <translation>Les jaunes deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Grün</source>
        <translation>Les verts deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Himmelblau</source>
        <translation>Les bleus ciel deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Königsblau</source>
        <translation>Les bleus profonds deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Lila</source>
        <translation>Les pourpres deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Magenta</source>
        <translation>Les magentas deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Orange</source>
        <translation>Les oranges deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Rot</source>
        <translation>Les rouges deviennent plus vifs ou plus pâles. Tout à gauche, ils disparaissent.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Blau</source>
        <translation>Les bleus&#xa0;: les éclaircit ou les assombrit. Important pour le ciel et les ombres.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Cyan</source>
        <translation>Les cyans&#xa0;: les éclaircit ou les assombrit. Important pour l’eau et la glace.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Gelb</source>
        <translation>Les jaunes&#xa0;: les éclaircit ou les assombrit. Important pour le sable, la paille et les fleurs.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Grün</source>
        <translation>Les verts&#xa0;: les éclaircit ou les assombrit. Important pour le feuillage et les prés.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Rot</source>
        <translation>Les rouges&#xa0;: les éclaircit ou les assombrit. Important pour la peau, la brique et les feuilles d’automne.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Violett</source>
        <translation>Les violets&#xa0;: les éclaircit ou les assombrit. Important pour les fleurs et le ciel du soir.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Farbton</source>
        <translation>Le ton qui colore l’image. Le brun évoque une photo ancienne.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Maskierung</source>
        <translation>Force du ton pour chaque luminosité. Épargnez les hautes lumières pour garder le blanc.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorPalette</source>
        <translation>Rend certaines couleurs plus vives ou plus pâles. Permet de ne garder que le rouge d’une fleur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHueExpose</source>
        <translation>Éclaircit ou assombrit certaines couleurs. Par exemple pour un ciel plus profond.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelNegative</source>
        <translation>Inverse toutes les couleurs. Transforme des négatifs photographiés en images.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSepia</source>
        <translation>Colore l’image d’un seul ton. Pour l’aspect des tirages anciens.</translation>
    </message>
    <message>
        <source>50% grau</source>
        <translation>gris</translation>
    </message>
    <message>
        <source>Gamma Korrektur</source>
        <translation>Gamma</translation>
    </message>
    <message>
        <source>Gradationskurve</source>
        <translation>Courbe des tons</translation>
    </message>
    <message>
        <source>Helligkeit</source>
        <translation>Luminosité</translation>
    </message>
    <message>
        <source>Helligkeit Kontrast Gamma</source>
        <translation>Luminosité, contraste, gamma</translation>
    </message>
    <message>
        <source>Kontrast</source>
        <translation>Contraste</translation>
    </message>
    <message>
        <source>Licht/Schatten anpassen</source>
        <translation>Hautes lumières et ombres</translation>
    </message>
    <message>
        <source>Lichter abschneiden</source>
        <translation>Écrêter les clairs</translation>
    </message>
    <message>
        <source>Lichter anpassen</source>
        <translation>Hautes lumières</translation>
    </message>
    <message>
        <source>Schatten abschneiden</source>
        <translation>Écrêter les ombres</translation>
    </message>
    <message>
        <source>Schatten anpassen</source>
        <translation>Ombres</translation>
    </message>
    <message>
        <source>Schwarzpunkt</source>
        <translation>Point noir</translation>
    </message>
    <message>
        <source>Weißpunkt</source>
        <translation>Point blanc</translation>
    </message>
    <message>
        <source>automatischer Schwarz/Weißpunkt</source>
        <translation>Points noir et blanc (auto)</translation>
    </message>
    <message>
        <source>dunkler</source>
        <translation>sombre</translation>
    </message>
    <message>
        <source>heller</source>
        <translation>clair</translation>
    </message>
    <message>
        <source>manueller Schwarz/Weißpunkt</source>
        <translation>Points noir et blanc (manuels)</translation>
    </message>
    <message>
        <source>schwarz</source>
        <translation>noir</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Gamma Korrektur</source>
        <translation>Éclaircit ou assombrit les tons moyens. Le noir et le blanc ne changent pas.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Helligkeit</source>
        <translation>Éclaircit ou assombrit toute l’image. Pour de petites corrections d’exposition.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Kontrast</source>
        <translation>Augmente ou réduit l’écart entre clair et sombre. Contre les images ternes ou dures.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI GradationLagrange Gradationskurve</source>
        <translation>Fixe le résultat pour chaque luminosité. Une légère forme en S ajoute du contraste.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Lichter abschneiden</source>
        <translation>Tout ce qui est plus clair est ramené à cette valeur. Calme les zones éblouissantes.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Lichter anpassen</source>
        <translation>N’éclaircit ou n’assombrit que les zones claires. À gauche, un ciel pâle retrouve du détail.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten abschneiden</source>
        <translation>Tout ce qui est plus sombre devient noir. Cache le bruit dans les ombres profondes.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten anpassen</source>
        <translation>N’éclaircit ou n’assombrit que les zones sombres. À droite, les ombres montrent plus de détails.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Schwarzpunkt</source>
        <translation>Tout ce qui est plus sombre devient noir, le reste s’étire. Contre un voile gris.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Weißpunkt</source>
        <translation>Tout ce qui est plus clair devient blanc, le reste s’étire. Donne de l’éclat aux photos sombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBasicTools</source>
        <translation>Les trois réglages de base de l’exposition. Pour des corrections rapides de toute l’image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradationLagrange</source>
        <translation>Modèle la luminosité avec une courbe. Pour un travail fin du contraste.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightShadow</source>
        <translation>Modifie séparément les hautes lumières et les ombres. Ramène du détail où c’est trop clair ou trop sombre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelautomaticbwpoint</source>
        <translation>Étire les tons du noir au blanc. Contre les images ternes, sans aucun réglage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelmanualbwpoint</source>
        <translation>Vous décidez de ce qui devient noir et blanc. Si l’automatisme étire trop ou trop peu.</translation>
    </message>
    <message>
        <source>weiß</source>
        <translation>blanc</translation>
    </message>
    <message>
        <source>Breite</source>
        <translation>Largeur</translation>
    </message>
    <message>
        <source>Details</source>
        <translation>Détails</translation>
    </message>
    <message>
        <source>Glättung</source>
        <translation>Lissage</translation>
    </message>
    <message>
        <source>Intensives Leuchten</source>
        <translation>Lueur intense</translation>
    </message>
    <message>
        <source>Kissen</source>
        <translation>coussinet</translation>
    </message>
    <message>
        <source>Kreis</source>
        <translation>cercle</translation>
    </message>
    <message>
        <source>Körnung</source>
        <translation>Grain</translation>
    </message>
    <message>
        <source>Körnung hinzufügen</source>
        <translation>Ajouter du grain</translation>
    </message>
    <message>
        <source>Links</source>
        <translation>Gauche</translation>
    </message>
    <message>
        <source>Linsenkorrektur</source>
        <translation>Correction d’objectif</translation>
    </message>
    <message>
        <source>Motiv</source>
        <translation>image</translation>
    </message>
    <message>
        <source>Oben</source>
        <translation>Haut</translation>
    </message>
    <message>
        <source>Rahmen</source>
        <translation>Cadre</translation>
    </message>
    <message>
        <source>Randfarbe</source>
        <translation>Couleur du cadre</translation>
    </message>
    <message>
        <source>Randlicht-Verteilung</source>
        <translation>Lumière des bords</translation>
    </message>
    <message>
        <source>Rechts</source>
        <translation>Droite</translation>
    </message>
    <message>
        <source>Rundung</source>
        <translation>Arrondi</translation>
    </message>
    <message>
        <source>Seitenverhältnis</source>
        <translation>Proportions</translation>
    </message>
    <message>
        <source>Tonne</source>
        <translation>barillet</translation>
    </message>
    <message>
        <source>Unten</source>
        <translation>Bas</translation>
    </message>
    <message>
        <source>Vignettierung</source>
        <translation>Vignettage</translation>
    </message>
    <message>
        <source>Weiche Details</source>
        <translation>Détails doux</translation>
    </message>
    <message>
        <source>Weicher Kontrast</source>
        <translation>Contraste doux</translation>
    </message>
    <message>
        <source>tooltip AR Border Breite</source>
        <translation>Largeur du cadre. Étroit, il borde l’image&#xa0;; large, il évoque un passe-partout.</translation>
    </message>
    <message>
        <source>tooltip AR Border Randfarbe</source>
        <translation>La couleur du cadre. Le blanc et le noir conviennent presque toujours.</translation>
    </message>
    <message>
        <source>tooltip AR Border Rundung</source>
        <translation>Arrondit les coins et adoucit le bord intérieur. Tout à gauche, il reste droit et net.</translation>
    </message>
    <message>
        <source>tooltip GE LensCorrection Position</source>
        <translation>Le centre de la distorsion. Ne le déplacez que pour des photos recadrées.</translation>
    </message>
    <message>
        <source>tooltip GE LensCorrection Stärke</source>
        <translation>Courbe les lignes droites vers l’extérieur ou l’intérieur. Fiez-vous à une arête près du bord de l’image.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Glättung</source>
        <translation>Rend le grain plus gros et plus doux. Pour l’aspect des pellicules sensibles.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Körnung</source>
        <translation>Pose sur l’image un grain comme celui d’une pellicule. Anime les surfaces lisses et le noir et blanc.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Glättung</source>
        <translation>Étendue de la lumière des bords dans l’image. Élevée, elle donne un dégradé doux.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Links</source>
        <translation>Le bord gauche éclaire l’image ou l’assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Oben</source>
        <translation>Le bord supérieur éclaire l’image ou l’assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Rechts</source>
        <translation>Le bord droit éclaire l’image ou l’assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Stärke</source>
        <translation>Force de l’éclairage ou de l’assombrissement des bords. À gauche du milieu, l’effet s’inverse.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Unten</source>
        <translation>Le bord inférieur éclaire l’image ou l’assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Glättung</source>
        <translation>L’entourage dont la luminosité compte. Élevé, il modèle toute l’image&#xa0;; faible, chaque sujet.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Stärke</source>
        <translation>Renforce lumière et ombre douces&#xa0;; à gauche, les égalise. Pour des images calmes sans contours durs.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Details</source>
        <translation>Détache les détails de leur entourage ou les retient. En négatif, adoucit la peau des portraits.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Glättung</source>
        <translation>L’entourage qui sert de comparaison. Faible, il touche les détails fins&#xa0;; élevé, aussi les grandes formes.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette Aspekt</source>
        <translation>La forme du dégradé. Du cercle aux proportions de l’image.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette Farbton</source>
        <translation>La couleur vers laquelle vont les bords. Le blanc les laisse neutres.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette position</source>
        <translation>Le centre du dégradé. Placez-le sur votre sujet.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette schärfe</source>
        <translation>Rapidité du dégradé. Faible, il reste discret.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette vignette</source>
        <translation>Assombrit les bords ou les éclaircit. Des bords sombres guident le regard vers le centre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddGrain</source>
        <translation>Donne à l’image le grain d’une pellicule. S’accorde au noir et blanc et aux couleurs anciennes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBorder</source>
        <translation>Entoure l’image d’un cadre coloré. En dernière étape avant l’impression.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensCorrection</source>
        <translation>Redresse les lignes courbées par l’objectif. Pour les bâtiments et les horizons.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftBorderlight</source>
        <translation>Éclaire ou assombrit chaque bord de l’image. Équilibre une lumière venant d’un côté.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftContrast</source>
        <translation>Modèle la lumière sur de grandes surfaces. Pour plus d’ambiance sans contours durs.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftDetail</source>
        <translation>Fait ressortir les détails en douceur ou les retient. Pour les portraits et paysages calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRGBContrast</source>
        <translation>Fait briller les couleurs de l’intérieur. Pour les fleurs, le verre et les lumières.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelVignette</source>
        <translation>Assombrit les bords ou les éclaircit. Attire le regard sur le sujet.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Glättung</source>
        <translation>Étendue de la lueur. Faible, elle souligne les contours&#xa0;; élevée, les surfaces.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Leuchten</source>
        <translation>Fait rayonner les couleurs claires et approfondit les sombres. Pour les fleurs, le verre et la lumière du soir.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>1</source>
        <translation>1</translation>
    </message>
    <message>
        <source>10</source>
        <translation>10</translation>
    </message>
    <message>
        <source>Qualität</source>
        <translation>Qualité</translation>
    </message>
    <message>
        <source>Schärfen</source>
        <translation>Accentuer</translation>
    </message>
    <message>
        <source>Schärfen Luminance (HD)</source>
        <translation>Accentuer la luminance (HD)</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Qualität</source>
        <translation>Soin de la recherche d’endroits semblables. Plus élevé, c’est plus propre et plus long.</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Stärke</source>
        <translation>Netteté des textures fines. Vérifiez l’effet à 100&#xa0;%.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDLumSharpen</source>
        <translation>Accentue les textures sans toucher au bruit. Plus soigné et plus lent qu’«&#xa0;Accentuer&#xa0;».</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSharpen</source>
        <translation>Accentue les contours fins sans changer les couleurs. De préférence en dernier filtre.</translation>
    </message>
    <message>
        <source>Abdunkeln</source>
        <translation>Assombrir</translation>
    </message>
    <message>
        <source>Aura</source>
        <translation>Aura</translation>
    </message>
    <message>
        <source>Himmel entrauschen</source>
        <translation>Débruitage du ciel</translation>
    </message>
    <message>
        <source>Himmelfarbe</source>
        <translation>Couleur du ciel</translation>
    </message>
    <message>
        <source>chromatische Aberrationen korrigieren</source>
        <translation>Corriger les franges colorées</translation>
    </message>
    <message>
        <source>kantenerhaltende Weichzeichnung</source>
        <translation>Lissage préservant les contours</translation>
    </message>
    <message>
        <source>tooltip CO CA Radius</source>
        <translation>La zone où les franges colorées sont cherchées. Plus grande pour les franges larges.</translation>
    </message>
    <message>
        <source>tooltip CO CA Schärfe</source>
        <translation>Décolore les franges le long des contours. Restez assez bas pour garder les vraies couleurs.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Abdunkeln</source>
        <translation>Assombrit l’image sous la lueur. L’aura ressort davantage.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Intensität</source>
        <translation>Éclat de l’aura. Un peu évoque un objectif doux, beaucoup un rêve.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Radius</source>
        <translation>Étendue de l’aura. Plus grande, elle rend la lumière plus égale.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Radius</source>
        <translation>La zone lissée. Plus grande, elle calme aussi les larges taches.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Schärfe</source>
        <translation>Quantité de texture conservée. Plus à droite, l’image devient plus douce.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Color</source>
        <translation>Seule cette couleur est lissée. Prélevez-la dans le ciel avec la pipette.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Radius</source>
        <translation>La zone lissée. Plus grande, elle calme aussi les larges taches.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Schärfe</source>
        <translation>Force du lissage du ciel. Les valeurs basses gardent les nuages.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChromaticAberration</source>
        <translation>Supprime les franges colorées des objectifs le long des contours. De préférence en premier filtre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGaussAura</source>
        <translation>Pose un halo doux sur l’image. Pour des portraits et des fleurs de rêve.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelImageSmooth</source>
        <translation>Lisse les surfaces et s’arrête aux contours. Pour la peau, les arrière-plans et le bruit fort.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSkySmooth</source>
        <translation>Ne lisse que les zones de la couleur du ciel. Si du bruit ou des taches y gênent.</translation>
    </message>
    <message>
        <source>Lichtkompression</source>
        <translation>Compression</translation>
    </message>
    <message>
        <source>Makrodetail</source>
        <translation>Macrodétails</translation>
    </message>
    <message>
        <source>Mikrodetail</source>
        <translation>Microdétails</translation>
    </message>
    <message>
        <source>Tonemapping Fattal</source>
        <translation>Mappage tonal&#xa0;: Fattal</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMfattal</source>
        <translation>Ramène de grands écarts de luminosité à ce qu’un écran peut montrer. Pour les sujets au ciel clair et aux ombres profondes.</translation>
    </message>
    <message>
        <source>tooltip TM Intensität</source>
        <translation>Force de l’adaptation de la luminosité à l’entourage. Élevée, elle révèle plus de détails dans les clairs et les ombres.</translation>
    </message>
    <message>
        <source>tooltip TM Lichtkompression</source>
        <translation>Retient les zones très claires. Contre un ciel éblouissant.</translation>
    </message>
    <message>
        <source>tooltip TM Makrodetail</source>
        <translation>Sans effet sur l’image. La valeur est conservée avec le préréglage.</translation>
    </message>
    <message>
        <source>tooltip TM Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip TM Mikrodetail</source>
        <translation>Sans effet sur l’image. La valeur est conservée avec le préréglage.</translation>
    </message>
    <message>
        <source>tooltip TM Radius</source>
        <translation>La zone où la luminosité est comparée. Petite pour les détails, grande pour le naturel.</translation>
    </message>
    <message>
        <source>Bogenminuten</source>
        <translation>Minutes d’arc</translation>
    </message>
    <message>
        <source>Drehung</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Horizont ausrichten</source>
        <translation>Redresser l’horizon</translation>
    </message>
    <message>
        <source>Motiv verkleinern</source>
        <translation>Réduire l’image</translation>
    </message>
    <message>
        <source>Twist</source>
        <translation>Torsion</translation>
    </message>
    <message>
        <source>Zentrum</source>
        <translation>Centre</translation>
    </message>
    <message>
        <source>tooltip GE AddFrame Zentrum</source>
        <translation>Le point qui reste en place. Permet de décentrer le sujet.</translation>
    </message>
    <message>
        <source>tooltip GE AddFrame Zoom</source>
        <translation>Réduit l’image et laisse de la place autour. Pour un cadre ou un texte au bord.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Bogenminuten</source>
        <translation>Tourne l’image par petits pas. Pour redresser l’horizon ou des murs.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zentrum</source>
        <translation>Le point autour duquel l’image tourne. Placez-le sur l’horizon.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zoom</source>
        <translation>Agrandit l’image. Cache les coins vides après la rotation.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Twist</source>
        <translation>Tourne le centre autrement que les bords. Crée un tourbillon dans l’image.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Winkel</source>
        <translation>Tourne l’image autour d’un point. Pour des cadrages obliques et des photos penchées.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zentrum</source>
        <translation>Le point autour duquel l’image tourne. Il reste à sa place.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zoom</source>
        <translation>Agrandit l’image. Cache les coins vides après la rotation.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddFrame</source>
        <translation>Réduit l’image dans sa surface. Fait de la place pour un cadre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHorizon</source>
        <translation>Tourne l’image jusqu’à dix degrés. Pour les photos légèrement penchées.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRotate</source>
        <translation>Tourne librement l’image autour d’un point. Avec un tourbillon si vous le souhaitez.</translation>
    </message>
    <message>
        <source>Dichte</source>
        <translation>Densité</translation>
    </message>
    <message>
        <source>Farbverlauf</source>
        <translation>Dégradé de couleur</translation>
    </message>
    <message>
        <source>Helligkeitsverlauf</source>
        <translation>Dégradé de luminosité</translation>
    </message>
    <message>
        <source>Nebel</source>
        <translation>Brouillard</translation>
    </message>
    <message>
        <source>Schärfegrenze</source>
        <translation>Ligne de netteté</translation>
    </message>
    <message>
        <source>Struktur</source>
        <translation>Texture</translation>
    </message>
    <message>
        <source>Tilt Shift</source>
        <translation>Bascule-décentrement</translation>
    </message>
    <message>
        <source>Weichheit</source>
        <translation>Douceur</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Breite</source>
        <translation>Jusqu’où le brouillard s’étend à partir de la ligne.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Dichte</source>
        <translation>À quel point le brouillard voile l’image.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Farbton</source>
        <translation>La couleur du brouillard.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Position</source>
        <translation>Le brouillard est le plus épais le long de cette ligne.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Struktur</source>
        <translation>Élevée, elle laisse les zones claires percer le brouillard.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Typ</source>
        <translation>La forme des nappes.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Breite</source>
        <translation>La largeur de la bande nette.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Farbe</source>
        <translation>Rend les couleurs plus pâles, ou aussi vives que celles de jouets.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Radius</source>
        <translation>L’intensité du flou loin de la ligne.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Schärfegrenze</source>
        <translation>L’image reste nette le long de cette ligne.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Breite</source>
        <translation>Élevée, elle rapproche la teinte de la ligne.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Farbton</source>
        <translation>La couleur du filtre.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Intensität</source>
        <translation>Élevée, elle garde la luminosité des zones teintées&#xa0;; faible, le filtre les assombrit.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Position</source>
        <translation>Le long de cette ligne, l’image reste telle quelle.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Helligkeit</source>
        <translation>À quel point l’image s’assombrit ou s’éclaircit loin de la ligne.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Weichheit</source>
        <translation>Élevée, elle fait commencer le dégradé plus tard et plus doucement.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltColor</source>
        <translation>Teinte l’image comme un filtre dégradé, d’autant plus qu’on s’éloigne d’une ligne.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltFog</source>
        <translation>Étend des nappes de brouillard le long d’une ligne.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltGamma</source>
        <translation>Assombrit ou éclaircit l’image comme un filtre gris dégradé, pour le ciel par exemple.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltShift</source>
        <translation>Ne garde nette qu’une bande, si bien que la scène ressemble à une maquette.</translation>
    </message>
    <message>
        <source>Farbtonung</source>
        <translation>Virage</translation>
    </message>
    <message>
        <source>Folie</source>
        <translation>Film plastique</translation>
    </message>
    <message>
        <source>Foto-Reflektor</source>
        <translation>Réflecteur photo</translation>
    </message>
    <message>
        <source>Lichtquelle</source>
        <translation>Source lumineuse</translation>
    </message>
    <message>
        <source>Lichtschärfe</source>
        <translation>Netteté de la lumière</translation>
    </message>
    <message>
        <source>Lichttuner</source>
        <translation>Modeleur de lumière</translation>
    </message>
    <message>
        <source>Transparenz</source>
        <translation>Transparence</translation>
    </message>
    <message>
        <source>Wachsbild</source>
        <translation>Image en cire</translation>
    </message>
    <message>
        <source>Weiches Relief</source>
        <translation>Relief doux</translation>
    </message>
    <message>
        <source>fein</source>
        <translation>fin</translation>
    </message>
    <message>
        <source>grob</source>
        <translation>grossier</translation>
    </message>
    <message>
        <source>solide</source>
        <translation>opaque</translation>
    </message>
    <message>
        <source>tooltip AR Plastics Details</source>
        <translation>La largeur des plis du film.</translation>
    </message>
    <message>
        <source>tooltip AR Plastics Transparenz</source>
        <translation>D’un voile laiteux à un film clair qui ne brille que dans ses plis.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbton</source>
        <translation>La couleur de la matière dont le relief semble fait.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbtonung</source>
        <translation>Dans quelle mesure la teinte remplace les couleurs de l’image.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Glättung</source>
        <translation>Élevé, il ne laisse au relief que les grandes formes.</translation>
    </message>
    <message>
        <source>tooltip CO AddReflector Farbe</source>
        <translation>La couleur du réflecteur. L’or réchauffe, le blanc reste neutre.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Lichtschärfe</source>
        <translation>Élevée, elle resserre et éclaircit les reflets et creuse les ombres.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Position</source>
        <translation>D’où vient la lumière. Plus elle est loin du centre, plus elle est rasante.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Radius</source>
        <translation>La largeur des lumières et des ombres le long des contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddReflector</source>
        <translation>Éclaire le sujet d’un côté d’une lumière colorée, comme un réflecteur de studio.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightTuner</source>
        <translation>Rééclaire l’image&#xa0;: ce qui fait face à la lumière s’éclaircit, le reste s’assombrit.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPlastics</source>
        <translation>Couvre l’image d’un film brillant qui se plisse le long des contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRelief</source>
        <translation>Fait de l’image un relief doux et teinté, comme en bronze ou en terre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWaxPaint</source>
        <translation>Donne à l’image l’aspect d’un modelage en cire.</translation>
    </message>
    <message>
        <source>50</source>
        <translation>50</translation>
    </message>
    <message>
        <source>Blitz</source>
        <translation>Éclair</translation>
    </message>
    <message>
        <source>Bogen links</source>
        <translation>Extrémité gauche</translation>
    </message>
    <message>
        <source>Bogen rechts</source>
        <translation>Extrémité droite</translation>
    </message>
    <message>
        <source>Dynamik</source>
        <translation>Dynamique</translation>
    </message>
    <message>
        <source>Energie</source>
        <translation>Énergie</translation>
    </message>
    <message>
        <source>Fluktuation</source>
        <translation>Fluctuation</translation>
    </message>
    <message>
        <source>Form</source>
        <translation>Forme</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Taille</translation>
    </message>
    <message>
        <source>Himmelschärfe</source>
        <translation>Sélectivité du ciel</translation>
    </message>
    <message>
        <source>Horizont</source>
        <translation>Horizon</translation>
    </message>
    <message>
        <source>Höhe</source>
        <translation>Hauteur</translation>
    </message>
    <message>
        <source>Lichtschein</source>
        <translation>Halo lumineux</translation>
    </message>
    <message>
        <source>Linsenreflexion</source>
        <translation>Reflets d’objectif</translation>
    </message>
    <message>
        <source>Mond</source>
        <translation>Lune</translation>
    </message>
    <message>
        <source>Neumond</source>
        <translation>nouvelle lune</translation>
    </message>
    <message>
        <source>Phase</source>
        <translation>Phase</translation>
    </message>
    <message>
        <source>Polarlicht</source>
        <translation>Aurore polaire</translation>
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
        <source>Regenbogen</source>
        <translation>Arc-en-ciel</translation>
    </message>
    <message>
        <source>Sternenhimmel</source>
        <translation>Ciel étoilé</translation>
    </message>
    <message>
        <source>Strahlen</source>
        <translation>Rayons</translation>
    </message>
    <message>
        <source>Teilung</source>
        <translation>Ramification</translation>
    </message>
    <message>
        <source>Variante</source>
        <translation>Variante</translation>
    </message>
    <message>
        <source>Variation</source>
        <translation>Variation</translation>
    </message>
    <message>
        <source>Weiß</source>
        <translation>Blanc</translation>
    </message>
    <message>
        <source>tooltip AR Flash Aura</source>
        <translation>L’étendue et l’éclat de la lueur autour de l’éclair.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Breite</source>
        <translation>L’épaisseur de l’éclair.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Dynamik</source>
        <translation>L’ampleur des zigzags de l’éclair.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Energie</source>
        <translation>Avec plus d’énergie, l’éclair est plus lumineux et va plus loin.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Farbton</source>
        <translation>La couleur de la lumière.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Position</source>
        <translation>L’éclair part du premier point et vise le second.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Teilung</source>
        <translation>La fréquence à laquelle l’éclair se ramifie.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Variation</source>
        <translation>Chaque réglage donne un autre éclair.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Form</source>
        <translation>De l’étoile et du losange au quasi-carré, en passant par le cercle au milieu.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Größe</source>
        <translation>Jusqu’où la lumière s’étend dans l’image.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Intensität</source>
        <translation>L’éclat de la lumière.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Lichtquelle</source>
        <translation>L’emplacement de la lumière dans l’image.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Strahlen</source>
        <translation>Le nombre de rayons qui partent de la lumière.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Stärke</source>
        <translation>La netteté avec laquelle les rayons ressortent.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Farbe</source>
        <translation>Du blanc au rouge d’une lune basse, en passant par le jaune.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Größe</source>
        <translation>La taille de la lune.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Intensität</source>
        <translation>L’éclat de la lune.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Leuchten</source>
        <translation>L’étendue et l’éclat du halo autour de la lune.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Phase</source>
        <translation>Au milieu, la lune est pleine. De chaque côté, elle devient croissant puis disparaît.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Position</source>
        <translation>Le centre de la lune.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Fluktuation</source>
        <translation>Le nombre de plis et d’ondulations du rideau.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Höhe</source>
        <translation>La hauteur du rideau.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Intensität</source>
        <translation>L’éclat du rideau.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Position</source>
        <translation>Le rideau suit cette ligne.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Variante</source>
        <translation>Chaque réglage donne un autre rideau.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Bogen links</source>
        <translation>Où l’arc commence à gauche.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Bogen rechts</source>
        <translation>Où l’arc se termine à droite.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Breite</source>
        <translation>La largeur de la bande de couleurs.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Intensität</source>
        <translation>L’éclat de l’arc.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Position</source>
        <translation>Déplace l’arc. Son centre se trouve un peu sous ce point.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Radius</source>
        <translation>L’envergure de l’arc.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Dichte</source>
        <translation>Le nombre d’étoiles.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Größe</source>
        <translation>La taille des étoiles les plus brillantes.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelfarbe</source>
        <translation>La couleur du ciel dans votre image. Les étoiles n’apparaissent que sur elle.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelschärfe</source>
        <translation>Élevée, seul ce qui est très proche de la couleur du ciel compte comme ciel.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Horizont</source>
        <translation>Les étoiles ne brillent qu’au-dessus de cette hauteur et pâlissent à son approche.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlash</source>
        <translation>Dessine dans l’image un éclair ramifié et sa lueur. Sur de grandes photos, l’effet diffère de l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensFlare</source>
        <translation>Ajoute un contre-jour avec la chaîne de ses reflets dans l’objectif.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensGlow</source>
        <translation>Place une lueur rayonnante dans l’image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMoon</source>
        <translation>Place dans le ciel une lune dans la phase de votre choix.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolarLight</source>
        <translation>Suspend dans le ciel le rideau ondoyant d’une aurore polaire.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRegenbogen</source>
        <translation>Tend un arc-en-ciel sur l’image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStars</source>
        <translation>Assombrit le ciel et y sème des étoiles.</translation>
    </message>
    <message>
        <source>wenige</source>
        <translation>peu</translation>
    </message>
    <message>
        <source>zunehmend</source>
        <translation>croissante</translation>
    </message>
    <message>
        <source>Basis</source>
        <translation>Côté</translation>
    </message>
    <message>
        <source>Feuer</source>
        <translation>Feu</translation>
    </message>
    <message>
        <source>Flammen</source>
        <translation>Flammes</translation>
    </message>
    <message>
        <source>Hitze</source>
        <translation>Chaleur</translation>
    </message>
    <message>
        <source>Kirlian Leuchten</source>
        <translation>Lueur Kirlian</translation>
    </message>
    <message>
        <source>Kirlian Weichzeichnung</source>
        <translation>Flou Kirlian</translation>
    </message>
    <message>
        <source>Kohäsion</source>
        <translation>Cohésion</translation>
    </message>
    <message>
        <source>LEER</source>
        <translation>Sans effet</translation>
    </message>
    <message>
        <source>Länge</source>
        <translation>Longueur</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>Original</translation>
    </message>
    <message>
        <source>Rauch</source>
        <translation>Fumée</translation>
    </message>
    <message>
        <source>Unruhe</source>
        <translation>Tremblement</translation>
    </message>
    <message>
        <source>Verflüssigen</source>
        <translation>Liquéfier</translation>
    </message>
    <message>
        <source>Wind</source>
        <translation>Vent</translation>
    </message>
    <message>
        <source>Wirbel</source>
        <translation>Tourbillons</translation>
    </message>
    <message>
        <source>tooltip AR Fire Aura</source>
        <translation>À quel point la lueur du feu éclaire les alentours.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Farbton</source>
        <translation>La couleur des flammes.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Flammen</source>
        <translation>De nombreuses petites langues à de grandes flammes calmes.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Hitze</source>
        <translation>L’éclat du feu.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Kohäsion</source>
        <translation>À quel point les formes de l’image dévient les flammes.</translation>
    </message>
    <message>
        <source>tooltip AR Fire LEER</source>
        <translation>Sans effet sur l’image.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Länge</source>
        <translation>La hauteur des flammes.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Wind</source>
        <translation>Pousse les flammes vers la gauche ou la droite.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Dichte</source>
        <translation>À quel point la fumée voile l’image.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Farbton</source>
        <translation>La couleur de la fumée.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Glättung</source>
        <translation>De fins filets à de douces volutes.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Kohäsion</source>
        <translation>À quel point les formes de l’image dévient la fumée.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke LEER</source>
        <translation>Sans effet sur l’image.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Variation</source>
        <translation>Chaque réglage donne d’autres tourbillons.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Wind</source>
        <translation>Pousse la fumée vers la gauche ou la droite.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Wirbel</source>
        <translation>À quel point la fumée tourbillonne en montant.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFire</source>
        <translation>Fait jaillir des flammes des contours. Les formes déterminent ce qui brûle. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFluidKirlian</source>
        <translation>Fait couler l’image comme de la peinture fraîche. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelKirlian</source>
        <translation>Fait jaillir la lumière de tous les contours comme une décharge électrique. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSmoke</source>
        <translation>Fait monter de la fumée des contours. Les formes déterminent ce qui fume. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftKirlian</source>
        <translation>Estompe l’image le long de ses dégradés de luminosité, comme au pinceau doux. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Glättung</source>
        <translation>Élevé, les traînées ne suivent que les grandes formes et s’apaisent.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Kohäsion</source>
        <translation>À gauche, le clair s’étend&#xa0;; à droite, le sombre.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Länge</source>
        <translation>Jusqu’où les couleurs s’étalent.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Basis</source>
        <translation>Si les rayons vont vers le côté sombre ou le côté clair d’un contour.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Farbton</source>
        <translation>La couleur dans laquelle s’achèvent les rayons.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Glättung</source>
        <translation>Élevé, les traînées ne suivent que les grandes formes et s’apaisent.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Kohäsion</source>
        <translation>Au milieu, les rayons sont droits&#xa0;; de chaque côté, les formes de l’image les courbent.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Leuchten</source>
        <translation>L’éclat des rayons.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Länge</source>
        <translation>La portée des rayons.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Original</source>
        <translation>Ce qui reste de l’image sous la lueur. À 0, celle-ci est sur fond noir.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Unruhe</source>
        <translation>Fait trembler et s’effilocher les rayons au hasard.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Glättung</source>
        <translation>Élevé, les traînées ne suivent que les grandes formes et s’apaisent.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Kohäsion</source>
        <translation>À gauche, le clair s’étend&#xa0;; à droite, le sombre.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Länge</source>
        <translation>Jusqu’où les couleurs s’étalent.</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>-</source>
        <translation>-</translation>
    </message>
    <message>
        <source>1:1</source>
        <translation>1:1</translation>
    </message>
    <message>
        <source>Brechung</source>
        <translation>Réfraction</translation>
    </message>
    <message>
        <source>Emitter</source>
        <translation>Dispersion</translation>
    </message>
    <message>
        <source>Glasscheibe</source>
        <translation>Vitre</translation>
    </message>
    <message>
        <source>Luftblasen</source>
        <translation>Bulles d’air</translation>
    </message>
    <message>
        <source>Regen</source>
        <translation>Pluie</translation>
    </message>
    <message>
        <source>Richtung</source>
        <translation>Direction</translation>
    </message>
    <message>
        <source>Schnee</source>
        <translation>Neige</translation>
    </message>
    <message>
        <source>Schraffur</source>
        <translation>Hachures</translation>
    </message>
    <message>
        <source>Seifenblasen</source>
        <translation>Bulles de savon</translation>
    </message>
    <message>
        <source>Spiegelung</source>
        <translation>Reflet</translation>
    </message>
    <message>
        <source>flach</source>
        <translation>rasant</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Dichte</source>
        <translation>Le nombre de bulles.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Emitter</source>
        <translation>La dispersion des bulles autour de leur source.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Größe</source>
        <translation>La taille des plus grosses bulles.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Intensität</source>
        <translation>L’éclat des bulles.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Position</source>
        <translation>La source d’où viennent les bulles.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Dichte</source>
        <translation>La densité des traits.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Intensität</source>
        <translation>L’opacité de chaque trait.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Länge</source>
        <translation>La longueur des traits.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Richtung</source>
        <translation>De quel côté vont les traits.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Dichte</source>
        <translation>De la bruine à l’averse.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Länge</source>
        <translation>La longueur des traînées des gouttes.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Richtung</source>
        <translation>De quel côté le vent pousse la pluie.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Transparenz</source>
        <translation>Élevée, elle rend la pluie à peine visible.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Brechung</source>
        <translation>De l’eau calme aux fortes vagues.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Horizont</source>
        <translation>L’eau commence à cette hauteur.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Intensität</source>
        <translation>À quel point le reflet cache le fond.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Winkel</source>
        <translation>Plus le regard rase l’eau, plus le reflet est tassé.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Dichte</source>
        <translation>De quelques flocons à la tempête de neige.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Größe</source>
        <translation>La taille des flocons les plus proches.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Intensität</source>
        <translation>La luminosité des flocons.</translation>
    </message>
    <message>
        <source>tooltip GE GlasStruct Brechung</source>
        <translation>À quel point le verre déforme et ombre l’image.</translation>
    </message>
    <message>
        <source>tooltip GE GlasStruct Struktur</source>
        <translation>La taille des creux du verre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAirBubbles</source>
        <translation>Fait monter des bulles d’air comme sous l’eau.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGlasStruct</source>
        <translation>Montre l’image comme à travers une vitre de verre martelé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHatching</source>
        <translation>Redessine l’image à traits obliques dans ses propres couleurs. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRain</source>
        <translation>Fait pleuvoir dans l’image. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelReflection</source>
        <translation>Change le bas de l’image en une eau où se reflète le haut.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSnow</source>
        <translation>Fait neiger dans l’image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoapBubbles</source>
        <translation>Fait flotter dans l’image des bulles de savon irisées.</translation>
    </message>
    <message>
        <source>3D-Schneedecke</source>
        <translation>Manteau neigeux 3D</translation>
    </message>
    <message>
        <source>3D-Struktur</source>
        <translation>Texture 3D</translation>
    </message>
    <message>
        <source>Belichtung</source>
        <translation>Exposition</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dsnowcover</source>
        <translation>Fait tomber de la neige qui se dépose sur le relief de la carte de profondeur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dstructure</source>
        <translation>Parsème une plage de profondeur de feuilles, pierres, fleurs ou étincelles. Les plus proches sont plus grandes.</translation>
    </message>
    <message>
        <source>0</source>
        <translation>0</translation>
    </message>
    <message>
        <source>1000</source>
        <translation>1000</translation>
    </message>
    <message>
        <source>Belichtungsfehler</source>
        <translation>Défaut d’exposition</translation>
    </message>
    <message>
        <source>Feinheit</source>
        <translation>Finesse</translation>
    </message>
    <message>
        <source>Flaggen</source>
        <translation>Drapeaux</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Hautes lumières</translation>
    </message>
    <message>
        <source>Lichtrahmen</source>
        <translation>Cadre lumineux</translation>
    </message>
    <message>
        <source>Motive (Fußball)</source>
        <translation>Motifs (football)</translation>
    </message>
    <message>
        <source>Motive (Halloween)</source>
        <translation>Motifs (Halloween)</translation>
    </message>
    <message>
        <source>Prägung</source>
        <translation>Gaufrage</translation>
    </message>
    <message>
        <source>Rand</source>
        <translation>Bord</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Ombres</translation>
    </message>
    <message>
        <source>Struktur (Doppelbelichtung)</source>
        <translation>Texture (surimpression)</translation>
    </message>
    <message>
        <source>Struktur (Feuerwerk)</source>
        <translation>Texture (feu d’artifice)</translation>
    </message>
    <message>
        <source>Struktur (Filmrahmen)</source>
        <translation>Texture (bord de film)</translation>
    </message>
    <message>
        <source>Struktur (Glow)</source>
        <translation>Texture (lueur)</translation>
    </message>
    <message>
        <source>Struktur (Leinen)</source>
        <translation>Texture (lin)</translation>
    </message>
    <message>
        <source>Struktur (Licht)</source>
        <translation>Texture (lumière)</translation>
    </message>
    <message>
        <source>Struktur (Metalle)</source>
        <translation>Texture (métaux)</translation>
    </message>
    <message>
        <source>Struktur (Papier)</source>
        <translation>Texture (papier)</translation>
    </message>
    <message>
        <source>Struktur (Projektion)</source>
        <translation>Texture (projection)</translation>
    </message>
    <message>
        <source>Struktur (Puzzle)</source>
        <translation>Texture (puzzle)</translation>
    </message>
    <message>
        <source>Struktur (Risse)</source>
        <translation>Texture (craquelures)</translation>
    </message>
    <message>
        <source>Struktur (Spot)</source>
        <translation>Texture (spot)</translation>
    </message>
    <message>
        <source>Struktur (Staub)</source>
        <translation>Texture (poussière)</translation>
    </message>
    <message>
        <source>Struktur (Stein)</source>
        <translation>Texture (pierre)</translation>
    </message>
    <message>
        <source>Struktur (Stoffe)</source>
        <translation>Texture (tissus)</translation>
    </message>
    <message>
        <source>Struktur (Tonung)</source>
        <translation>Texture (virage)</translation>
    </message>
    <message>
        <source>Struktur (Vignette)</source>
        <translation>Texture (vignettage)</translation>
    </message>
    <message>
        <source>Struktur (Wellen)</source>
        <translation>Texture (vagues)</translation>
    </message>
    <message>
        <source>Vignette</source>
        <translation>Vignettage</translation>
    </message>
    <message>
        <source>Würfel</source>
        <translation>Cubes</translation>
    </message>
    <message>
        <source>Zufall</source>
        <translation>Hasard</translation>
    </message>
    <message>
        <source>bleichen</source>
        <translation>délaver</translation>
    </message>
    <message>
        <source>tief</source>
        <translation>profondes</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelCubify</source>
        <translation>Compose l’image de petits cubes ombrés.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFaultExposure</source>
        <translation>Ajoute des brûlures et des traînées, comme sur un film voilé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlags</source>
        <translation>Superpose à l’image le drapeau d’un pays.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHWMotiv</source>
        <translation>Superpose à l’image des citrouilles, chauves-souris, fantômes et autres figures effrayantes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightBorder</source>
        <translation>Illumine les bords de l’image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMotiv</source>
        <translation>Superpose à l’image un ballon, une chaussure, une coupe, un maillot ou un terrain.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCloth</source>
        <translation>Donne à l’image l’aspect d’une impression sur tissu.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCrack</source>
        <translation>Couvre l’image de craquelures, comme un vieux vernis ou une terre sèche.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDouble</source>
        <translation>Expose l’image une seconde fois&#xa0;: à elle-même, à des nuages, des arbres, des montagnes ou une ville.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDust</source>
        <translation>Parsème l’image de poussières, de cheveux et de peluches, comme un vieux film.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFilmframe</source>
        <translation>Donne à l’image le bord d’une pellicule, avec rayures et taches si vous le souhaitez.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFirework</source>
        <translation>Place un feu d’artifice dans le ciel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureGlow</source>
        <translation>Place dans l’image une lueur colorée au large halo.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLight</source>
        <translation>Laisse entrer une lumière colorée, comme par un boîtier mal fermé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLinen</source>
        <translation>Donne à l’image l’aspect d’une peinture sur toile.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureMetal</source>
        <translation>Pose l’image sur une tôle brillante en lumière rasante.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePaper</source>
        <translation>Donne à l’image l’aspect d’un tirage sur papier grenu, vergé ou froissé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureProjection</source>
        <translation>Montre l’image comme une diapositive projetée sur un mur ou un drap.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePuzzle</source>
        <translation>Découpe l’image en pièces de puzzle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureSpot</source>
        <translation>Ajoute le faisceau d’un projecteur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureStone</source>
        <translation>Donne à l’image l’aspect d’une peinture sur roche, mur ou pavés.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureTone</source>
        <translation>Teinte l’image de nuages ou de dégradés de couleur. Sa luminosité est conservée.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureVignette</source>
        <translation>Assombrit ou éclaircit le pourtour de l’image selon la forme choisie.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureWave</source>
        <translation>Montre l’image comme sous une eau agitée.</translation>
    </message>
    <message>
        <source>tooltip TX 3dsnowcover Belichtung</source>
        <translation>Éclaircit la neige même là où l’image est sombre.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Radius</source>
        <translation>Jusqu’où le semis s’étend devant et derrière cette distance.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Tiefe</source>
        <translation>À quelle distance le semis est le plus dense.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Dichte</source>
        <translation>Le nombre de particules répandues sur l’image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Intensität</source>
        <translation>À quel point la texture se voit dans l’image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Typ</source>
        <translation>La texture qui agit sur l’image.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Größe</source>
        <translation>La taille de chaque particule.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Größe</source>
        <translation>La taille des cubes. Dans l’image finale ils paraissent plus petits que dans l’aperçu.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Rand</source>
        <translation>La largeur des joints noirs entre les cubes.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Transparenz</source>
        <translation>Laisse transparaître les détails de l’image à travers les cubes.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Aura</source>
        <translation>Jusqu’où et avec quel éclat la lumière pénètre dans l’image.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Größe</source>
        <translation>Repousse la lumière au-delà des bords de l’image, si bien qu’on en voit moins.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Farbton</source>
        <translation>Fait tourner les couleurs de la texture sur le cercle chromatique.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Feinheit</source>
        <translation>Combien de fois le motif se répète dans l’image. Les valeurs élevées le rendent plus fin.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Größe</source>
        <translation>La taille de la texture dans l’image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Lichtquelle</source>
        <translation>D’où la lumière tombe sur la surface.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Position</source>
        <translation>Déplace la texture sur l’image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Prägung</source>
        <translation>À quel point les creux et les bosses de la surface ressortent.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Sättigung</source>
        <translation>Rend les couleurs de la texture plus pâles ou plus vives.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Unschärfe</source>
        <translation>À quel point la surface inégale déforme l’image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Winkel</source>
        <translation>Fait tourner la texture sur l’image.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDouble Kontrast</source>
        <translation>Le contraste de la seconde exposition. Tout à gauche il n’en reste qu’un voile gris.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Intensität</source>
        <translation>Vers la gauche la poussière devient blanche comme sur un tirage, vers la droite noire comme sur une diapositive. Au milieu elle disparaît.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Zufall</source>
        <translation>Chaque valeur répartit la poussière autrement.</translation>
    </message>
    <message>
        <source>tooltip TX StructureFirework Zufall</source>
        <translation>Fait trembler les étincelles&#xa0;: plus la valeur est haute, plus leurs traînées sont granuleuses.</translation>
    </message>
    <message>
        <source>tooltip TX StructureLight Intensität</source>
        <translation>L’éclat de la lumière ajoutée.</translation>
    </message>
    <message>
        <source>tooltip TX StructurePaper Farbton</source>
        <translation>La couleur du papier, que prend l’image.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Belichtung</source>
        <translation>Plus elle est longue, plus l’image l’emporte sur le mur.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Perspektive</source>
        <translation>Vers la gauche le centre de l’image est agrandi, vers la droite on en voit davantage.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Spiegelung</source>
        <translation>Renverse l’image, comme dans un sténopé.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Farbton</source>
        <translation>La couleur du faisceau.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Sättigung</source>
        <translation>Vers la droite la faible lueur s’efface et seul le cœur du faisceau demeure.</translation>
    </message>
    <message>
        <source>tooltip TX StructureTone Lichter</source>
        <translation>Atténue les hautes lumières vers le gris, comme sur un tirage passé.</translation>
    </message>
    <message>
        <source>tooltip TX StructureTone Schatten</source>
        <translation>Éclaircit les ombres vers le gris, comme sur un tirage passé.</translation>
    </message>
    <message>
        <source>tooltip TX StructureVignette Rundung</source>
        <translation>Élargit le centre dégagé et repousse le vignettage vers le bord.</translation>
    </message>
    <message>
        <source>tooltip TX StructureVignette Vignette</source>
        <translation>Vers la gauche le pourtour s’éclaircit, vers la droite il s’assombrit.</translation>
    </message>
    <message>
        <source>Bokeh</source>
        <translation>Bokeh</translation>
    </message>
    <message>
        <source>Fokus</source>
        <translation>Mise au point</translation>
    </message>
    <message>
        <source>Licht-Bokeh</source>
        <translation>Bokeh lumineux</translation>
    </message>
    <message>
        <source>Weichzeichnung</source>
        <translation>Flou</translation>
    </message>
    <message>
        <source>tooltip CO Sättigung</source>
        <translation>Rend les couleurs plus pâles ou plus vives.</translation>
    </message>
    <message>
        <source>tooltip GE Zentrum</source>
        <translation>Le centre de l’effet dans l’image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBokehBlur</source>
        <translation>Un flou d’objectif&#xa0;: les lumières prennent la forme du diaphragme.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBokehLight</source>
        <translation>Entoure les lumières de formes brillantes&#xa0;; l’image reste nette.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFocus</source>
        <translation>Garde un endroit net et rend le reste flou.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Leuchten</source>
        <translation>À quel point les lumières rayonnent.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Präzision</source>
        <translation>Plus haut, les formes sont plus fines et le calcul plus long.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Typ</source>
        <translation>La forme que prennent les lumières floues.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Unschärfe</source>
        <translation>La taille des formes.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Winkel</source>
        <translation>Fait pivoter les formes.</translation>
    </message>
    <message>
        <source>tooltip SM Focus Radius</source>
        <translation>La taille de la zone nette.</translation>
    </message>
    <message>
        <source>tooltip SM Focus Weichzeichnung</source>
        <translation>À quel point l’image devient floue.</translation>
    </message>
    <message>
        <source>0 Uhr</source>
        <translation>0 h</translation>
    </message>
    <message>
        <source>0m</source>
        <translation>0 m</translation>
    </message>
    <message>
        <source>24 Uhr</source>
        <translation>24 h</translation>
    </message>
    <message>
        <source>50m</source>
        <translation>50 m</translation>
    </message>
    <message>
        <source>Bleach Bypass</source>
        <translation>Sans blanchiment</translation>
    </message>
    <message>
        <source>Bleichung</source>
        <translation>Délavage</translation>
    </message>
    <message>
        <source>Cyan-Rot</source>
        <translation>Cyan-rouge</translation>
    </message>
    <message>
        <source>Farbbalance</source>
        <translation>Balance des couleurs</translation>
    </message>
    <message>
        <source>Farbkanäle mischen</source>
        <translation>Mélanger les canaux</translation>
    </message>
    <message>
        <source>Gelb-Blau</source>
        <translation>Jaune-bleu</translation>
    </message>
    <message>
        <source>Grün-Blau</source>
        <translation>Vert-bleu</translation>
    </message>
    <message>
        <source>Korrektur</source>
        <translation>Correction</translation>
    </message>
    <message>
        <source>Magenta-Grün</source>
        <translation>Magenta-vert</translation>
    </message>
    <message>
        <source>Originalbild einblenden</source>
        <translation>Fondre l’original</translation>
    </message>
    <message>
        <source>Rot-Blau</source>
        <translation>Rouge-bleu</translation>
    </message>
    <message>
        <source>Rot-Grün</source>
        <translation>Rouge-vert</translation>
    </message>
    <message>
        <source>Rote Augen</source>
        <translation>Yeux rouges</translation>
    </message>
    <message>
        <source>Solarize</source>
        <translation>Solarisation</translation>
    </message>
    <message>
        <source>Tageszeit</source>
        <translation>Heure du jour</translation>
    </message>
    <message>
        <source>Uhrzeit</source>
        <translation>Heure</translation>
    </message>
    <message>
        <source>Unter Wasser</source>
        <translation>Sous l’eau</translation>
    </message>
    <message>
        <source>Wassertiefe</source>
        <translation>Profondeur</translation>
    </message>
    <message>
        <source>graue Tinte</source>
        <translation>Encre grise</translation>
    </message>
    <message>
        <source>invers</source>
        <translation>inverse</translation>
    </message>
    <message>
        <source>tooltip AR ColorSolarize Stärke</source>
        <translation>Combien de fois les tons s’inversent.</translation>
    </message>
    <message>
        <source>tooltip AR UnderWater Wassertiefe</source>
        <translation>Plus c’est profond, plus l’eau absorbe de couleurs.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange GB</source>
        <translation>Mélange les deux canaux&#xa0;; tout à droite, ils sont permutés.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange RB</source>
        <translation>Mélange les deux canaux&#xa0;; tout à droite, ils sont permutés.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange RG</source>
        <translation>Mélange les deux canaux&#xa0;; tout à droite, ils sont permutés.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTint Bleichung</source>
        <translation>À quel point les couleurs pâlissent.</translation>
    </message>
    <message>
        <source>tooltip CO Daytime Uhrzeit</source>
        <translation>L’heure dont l’image prend la luminosité et la couleur.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Blau</source>
        <translation>Décale toutes les couleurs d’un côté ou de l’autre.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Grün</source>
        <translation>Décale toutes les couleurs d’un côté ou de l’autre.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Rot</source>
        <translation>Décale toutes les couleurs d’un côté ou de l’autre.</translation>
    </message>
    <message>
        <source>tooltip CO OriginalBlend Intensität</source>
        <translation>À droite l’original revient, à gauche les filtres précédents sont renforcés.</translation>
    </message>
    <message>
        <source>tooltip CO RedEyes Korrektur</source>
        <translation>Plus elle est forte, plus les rouges pâles sont touchés.</translation>
    </message>
    <message>
        <source>tooltip LI BleachBypass Stärke</source>
        <translation>La dureté du contraste.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBleachBypass</source>
        <translation>Un contraste dur et des couleurs pâles, comme au cinéma.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorBalance</source>
        <translation>Décale les couleurs entre trois paires de complémentaires.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorExchange</source>
        <translation>Fond les canaux l’un dans l’autre jusqu’à les permuter.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorSolarize</source>
        <translation>Inverse les tons clairs, comme sur un film très surexposé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorTint</source>
        <translation>Délave l’image, comme un tirage à l’encre grise plutôt que noire.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDaytime</source>
        <translation>Donne à l’image la lumière d’une heure du jour.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOriginalBlend</source>
        <translation>Mélange l’image telle qu’elle était avant tous les filtres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRedEyes</source>
        <translation>Décolore les rouges vifs. À limiter aux yeux avec une forme.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelUnderWater</source>
        <translation>Plonge l’image dans la lumière bleu-vert des profondeurs.</translation>
    </message>
    <message>
        <source>Dezember</source>
        <translation>décembre</translation>
    </message>
    <message>
        <source>Histogramm Abgleich</source>
        <translation>Égaliser l’histogramme</translation>
    </message>
    <message>
        <source>Jahreszeit</source>
        <translation>Saison</translation>
    </message>
    <message>
        <source>Januar</source>
        <translation>janvier</translation>
    </message>
    <message>
        <source>Polfilter</source>
        <translation>Filtre polarisant</translation>
    </message>
    <message>
        <source>Schwarz</source>
        <translation>Noir</translation>
    </message>
    <message>
        <source>Spreizung</source>
        <translation>Étirement</translation>
    </message>
    <message>
        <source>Tag</source>
        <translation>Jour</translation>
    </message>
    <message>
        <source>Weißkorrektur</source>
        <translation>Correction du blanc</translation>
    </message>
    <message>
        <source>gewogener Schwarz/Weißpunkt</source>
        <translation>Points noir et blanc (robustes)</translation>
    </message>
    <message>
        <source>tooltip CO Polfilter Lichter</source>
        <translation>À quel point les hautes lumières se détachent des tons assombris.</translation>
    </message>
    <message>
        <source>tooltip CO Style Details</source>
        <translation>À quel point les textures fines ressortent.</translation>
    </message>
    <message>
        <source>tooltip CO Yeartime Tag</source>
        <translation>Le jour de l’année dont l’image prend l’ambiance.</translation>
    </message>
    <message>
        <source>tooltip LI AdjustLuminance Tonwert</source>
        <translation>Assombrit ou éclaircit cette plage de tons.</translation>
    </message>
    <message>
        <source>tooltip LI BWcorrection Schwarz</source>
        <translation>Moins ou plus de cette couleur dans les ombres.</translation>
    </message>
    <message>
        <source>tooltip LI BWcorrection Weiß</source>
        <translation>Moins ou plus de cette couleur dans les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI HistogramEqualize Stärke</source>
        <translation>À quel point le filtre modifie l’image.</translation>
    </message>
    <message>
        <source>tooltip LI WeighedBW Spreizung</source>
        <translation>Plus il est élevé, plus l’image a de noir et de blanc purs.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBWcorrection</source>
        <translation>Règle séparément la luminosité et la dominante des hautes lumières et des ombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHistogramEqualize</source>
        <translation>Répartit les tons uniformément du noir au blanc.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolfilter</source>
        <translation>Des détails clairs, des couleurs riches et un ciel sombre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWeighedBW</source>
        <translation>Étire les tons du noir au blanc en ignorant les valeurs extrêmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelYeartime</source>
        <translation>Donne à l’image les couleurs et la lumière d’une saison.</translation>
    </message>
    <message>
        <source>20</source>
        <translation>20</translation>
    </message>
    <message>
        <source>Chrominanz ausgleichen</source>
        <translation>Équilibrer la chrominance</translation>
    </message>
    <message>
        <source>Entrauschen (soften)</source>
        <translation>Débruitage (doux)</translation>
    </message>
    <message>
        <source>Iterationen</source>
        <translation>Itérations</translation>
    </message>
    <message>
        <source>Konturen</source>
        <translation>Contours</translation>
    </message>
    <message>
        <source>Local Contour</source>
        <translation>Contours locaux</translation>
    </message>
    <message>
        <source>Neon Leuchten</source>
        <translation>Lueur néon</translation>
    </message>
    <message>
        <source>Schärfen HD Gradient</source>
        <translation>Accentuer les contours (HD)</translation>
    </message>
    <message>
        <source>Veiling Glare</source>
        <translation>Retirer la lumière parasite</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Iteration</source>
        <translation>Combien de fois le filtre est répété. Plus de passes agissent davantage et durent plus longtemps.</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Stärke</source>
        <translation>À quel point le filtre modifie l’image.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Konturen</source>
        <translation>Plus il est élevé, plus les contours faibles sont accentués.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Qualität</source>
        <translation>Jusqu’où sont cherchées les zones semblables. Plus haut, c’est plus propre et plus lent.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Stärke</source>
        <translation>À quel point le filtre modifie l’image.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Konturen</source>
        <translation>Plus il est élevé, plus les contours faibles sont préservés.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Qualität</source>
        <translation>Jusqu’où sont cherchées les zones semblables. Plus haut, c’est plus propre et plus lent.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Stärke</source>
        <translation>À quel point le filtre modifie l’image.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Stärke</source>
        <translation>Souligne les contours en sombre ou en clair.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Stärke</source>
        <translation>Quelle part du voile est retirée.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBalanceChroma</source>
        <translation>Calme les couleurs criardes sans changer leur luminosité.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradientHDSharpen</source>
        <translation>Accentue les contours sans toucher aux zones calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradientSoften</source>
        <translation>Lisse les zones calmes sans toucher aux contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalContour</source>
        <translation>Trace des contours clairs ou sombres le long des arêtes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelNeonLight</source>
        <translation>Fait briller une teinte comme un néon.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelVeilingGlare</source>
        <translation>Retire le voile de lumière parasite et de brume.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Abdunkeln</source>
        <translation>Assombrit l’image derrière la lueur.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Farbton</source>
        <translation>La teinte sur laquelle le filtre agit.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Intensity</source>
        <translation>L’éclat de la teinte.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Softness</source>
        <translation>La douceur avec laquelle le halo s’étend.</translation>
    </message>
    <message>
        <source>11</source>
        <translation>11</translation>
    </message>
    <message>
        <source>200</source>
        <translation>200</translation>
    </message>
    <message>
        <source>Details restaurieren</source>
        <translation>Restaurer les détails</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Débruitage</translation>
    </message>
    <message>
        <source>Entrauschen (Banding)</source>
        <translation>Débruitage (bandes)</translation>
    </message>
    <message>
        <source>Entrauschen (Farbe)</source>
        <translation>Débruitage (couleur)</translation>
    </message>
    <message>
        <source>Entrauschen (Flächen glätten)</source>
        <translation>Débruitage (surfaces)</translation>
    </message>
    <message>
        <source>Entrauschen (Gap Fill)</source>
        <translation>Débruitage (comblement)</translation>
    </message>
    <message>
        <source>Entrauschen (Iterativ)</source>
        <translation>Débruitage (par étapes)</translation>
    </message>
    <message>
        <source>Entrauschen (Median)</source>
        <translation>Débruitage (médiane)</translation>
    </message>
    <message>
        <source>Entrauschen (Varianz)</source>
        <translation>Débruitage (variance)</translation>
    </message>
    <message>
        <source>Entrauschen Chrominance (HD)</source>
        <translation>Débruitage (HD)</translation>
    </message>
    <message>
        <source>Entrauschen Farbwolken</source>
        <translation>Retirer les taches de couleur</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (HD iter)</source>
        <translation>Débruitage luminance (doux)</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (HD)</source>
        <translation>Débruitage luminance (HD)</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (UHD)</source>
        <translation>Débruitage luminance (UHD)</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Lissage</translation>
    </message>
    <message>
        <source>Grenzwert</source>
        <translation>Seuil</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Intensität</source>
        <translation>La force du lissage du bruit. Trop à droite, les détails fins disparaissent aussi.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Intensität</source>
        <translation>La force du lissage du bruit. Trop à droite, les détails fins disparaissent aussi.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Intensität</source>
        <translation>La force du lissage du bruit. Trop à droite, les détails fins disparaissent aussi.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Intensität</source>
        <translation>Quelle part des détails d’origine revient.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Stärke</source>
        <translation>La force du lissage du bruit. Trop à droite, les détails fins disparaissent aussi.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Iterationen</source>
        <translation>Combien de fois le filtre est répété. Plus de passes agissent davantage et durent plus longtemps.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Qualität</source>
        <translation>Jusqu’où sont cherchées les zones semblables. Plus haut, c’est plus propre et plus lent.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Schärfe</source>
        <translation>La force du lissage du bruit. Trop à droite, les détails fins disparaissent aussi.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseGapfill Glätten</source>
        <translation>Adoucit les endroits comblés.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseGapfill Grenzwert</source>
        <translation>Jusqu’à quel contraste un détail compte comme un défaut.</translation>
    </message>
    <message>
        <source>tooltip EH Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorClouds</source>
        <translation>Supprime les grandes taches de couleur des zones calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseAverage</source>
        <translation>Lisse le bruit fin en épargnant les contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseBanding</source>
        <translation>Lisse les paliers des dégradés, dans le ciel par exemple.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseColor</source>
        <translation>Supprime les mouchetures colorées sans toucher à la luminosité.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseFlatten</source>
        <translation>Égalise la luminosité des zones calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseGapfill</source>
        <translation>Comble les petits défauts avec leur entourage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseHD</source>
        <translation>Retire le bruit de couleur et de luminosité en moyennant les zones semblables.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseIterative</source>
        <translation>Lisse d’abord grossièrement, puis en passes toujours plus fines.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumHD</source>
        <translation>Retire le bruit en moyennant les zones de luminosité semblable.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumIterHD</source>
        <translation>Retire le bruit en de nombreuses passes légères.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumUHD</source>
        <translation>Cherche très loin les zones semblables&#xa0;: très propre, mais lent.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseMedian</source>
        <translation>Supprime les points isolés comme les pixels chauds.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseRecover</source>
        <translation>Ramène les détails que les filtres précédents ont lissés.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseVariance</source>
        <translation>Lisse les zones calmes et préserve les textures.</translation>
    </message>
    <message>
        <source>3D-Depthmap</source>
        <translation>Carte de profondeur 3D</translation>
    </message>
    <message>
        <source>3D-Raytrace</source>
        <translation>Lumière 3D avec ombres</translation>
    </message>
    <message>
        <source>Precision</source>
        <translation>Précision</translation>
    </message>
    <message>
        <source>Shadow</source>
        <translation>Ombre</translation>
    </message>
    <message>
        <source>Shadowdepth</source>
        <translation>Densité de l’ombre</translation>
    </message>
    <message>
        <source>Specularity</source>
        <translation>Brillance</translation>
    </message>
    <message>
        <source>UV</source>
        <translation>pente</translation>
    </message>
    <message>
        <source>Z</source>
        <translation>hauteur</translation>
    </message>
    <message>
        <source>Z-UV</source>
        <translation>Affichage</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Lichtfarbe</source>
        <translation>La couleur de la lampe.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Position</source>
        <translation>Où se trouve la lampe.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Precision</source>
        <translation>Plus haut, les ombres sont plus exactes et le calcul plus long.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Radius</source>
        <translation>La portée de la lumière.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Shadow</source>
        <translation>La dureté des ombres.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Shadowdepth</source>
        <translation>À quel point les ombres sont sombres.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Specularity</source>
        <translation>La brillance des surfaces.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Tiefe</source>
        <translation>La profondeur de la lampe dans la scène.</translation>
    </message>
    <message>
        <source>tooltip AR 3dshowz Z-UV</source>
        <translation>De la hauteur en gris à la pente en couleur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3draytrace</source>
        <translation>Place dans la scène une lampe qui projette des ombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dshowz</source>
        <translation>Affiche la carte de profondeur à la place de l’image.</translation>
    </message>
    <message>
        <source>Artefakte reduzieren</source>
        <translation>Réduire les artefacts</translation>
    </message>
    <message>
        <source>Dilatation</source>
        <translation>Dilatation</translation>
    </message>
    <message>
        <source>Dither</source>
        <translation>Tramage</translation>
    </message>
    <message>
        <source>Dither (Floyd Steinberg)</source>
        <translation>Tramage (Floyd-Steinberg)</translation>
    </message>
    <message>
        <source>Doppler</source>
        <translation>Doppler</translation>
    </message>
    <message>
        <source>Erosion</source>
        <translation>Érosion</translation>
    </message>
    <message>
        <source>Schwarz-Weiß</source>
        <translation>Noir et blanc</translation>
    </message>
    <message>
        <source>Streuung</source>
        <translation>Dispersion</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Qualität</source>
        <translation>Combien de fois le filtre est répété. Plus de passes agissent davantage et durent plus longtemps.</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Schärfe</source>
        <translation>Plus elle est élevée, plus seuls comptent les voisins immédiats d’un pixel.</translation>
    </message>
    <message>
        <source>tooltip EH DitherFS Intensität</source>
        <translation>Plus il est fort, moins il reste de niveaux et plus le grain est gros.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Qualität</source>
        <translation>La portée des contours fantômes.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Schärfe</source>
        <translation>Si les contours fantômes s’arrêtent net ou s’estompent.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Qualität</source>
        <translation>Combien de fois le filtre est répété. Plus de passes agissent davantage et durent plus longtemps.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Schärfe</source>
        <translation>Plus elle est élevée, plus seuls comptent les voisins immédiats d’un pixel.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Dither</source>
        <translation>Plus il est fort, moins il reste de niveaux et plus le grain est gros.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Korrektur</source>
        <translation>La force du lissage des zones calmes.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Streuung</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip LI BlackWhite Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip LI BlackWhite Weißpunkt</source>
        <translation>Quelle part de son entourage un pixel doit dépasser pour devenir blanc.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBlackWhite</source>
        <translation>Rend blanc ce qui est plus clair que son entourage, et noir tout le reste.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDilate</source>
        <translation>Élargit les détails clairs et réduit les sombres. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDitherFS</source>
        <translation>Réduit les niveaux et cache les paliers dans un grain fin.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDoppler</source>
        <translation>Dédouble les contours en silhouettes fantômes. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelErode</source>
        <translation>Élargit les détails sombres et réduit les clairs. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRemoveArtifacts</source>
        <translation>Lisse les blocs et les bandes des images très compressées.</translation>
    </message>
    <message>
        <source>10000</source>
        <translation>10000</translation>
    </message>
    <message>
        <source>16</source>
        <translation>16</translation>
    </message>
    <message>
        <source>Abstufungen</source>
        <translation>Paliers</translation>
    </message>
    <message>
        <source>Anzahl</source>
        <translation>Nombre</translation>
    </message>
    <message>
        <source>FarbOffset</source>
        <translation>Décalage de couleur</translation>
    </message>
    <message>
        <source>Farbabstand</source>
        <translation>Écart de couleur</translation>
    </message>
    <message>
        <source>Farbkanal Gamma</source>
        <translation>Gamma des canaux</translation>
    </message>
    <message>
        <source>Farbton Sättigung Belichtung</source>
        <translation>Teinte, saturation, luminosité</translation>
    </message>
    <message>
        <source>Farbtöne anpassen</source>
        <translation>Ajuster les teintes</translation>
    </message>
    <message>
        <source>Gamma Blauanteil</source>
        <translation>Gamma bleu</translation>
    </message>
    <message>
        <source>Gamma Grünanteil</source>
        <translation>Gamma vert</translation>
    </message>
    <message>
        <source>Gamma Rotanteil</source>
        <translation>Gamma rouge</translation>
    </message>
    <message>
        <source>Mandelbrot</source>
        <translation>Mandelbrot</translation>
    </message>
    <message>
        <source>Pop-Art</source>
        <translation>Pop art</translation>
    </message>
    <message>
        <source>Psychedelic</source>
        <translation>Psychédélique</translation>
    </message>
    <message>
        <source>Sin City</source>
        <translation>Sin City</translation>
    </message>
    <message>
        <source>Sin City Invers</source>
        <translation>Sin City inversé</translation>
    </message>
    <message>
        <source>alle</source>
        <translation>tous</translation>
    </message>
    <message>
        <source>tooltip AR Comic Abstufungen</source>
        <translation>En combien de paliers la luminosité est divisée. Peu de paliers donnent un effet d’affiche.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot FarbOffset</source>
        <translation>Décale les bandes de couleur.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Farbton</source>
        <translation>La couleur de base de la figure.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Iterationen</source>
        <translation>Plus il y en a, plus le bord de la figure est fin.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Position</source>
        <translation>L’endroit de la figure placé au centre.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Zoom</source>
        <translation>Agrandit la figure.</translation>
    </message>
    <message>
        <source>tooltip AR Popart Anzahl</source>
        <translation>Combien de carreaux sont côte à côte.</translation>
    </message>
    <message>
        <source>tooltip AR Popart Farbabstand</source>
        <translation>Le saut de couleur d’un carreau à l’autre.</translation>
    </message>
    <message>
        <source>tooltip AR Psycho Farbabstand</source>
        <translation>La vitesse à laquelle la couleur change avec la luminosité.</translation>
    </message>
    <message>
        <source>tooltip AR SinCity Farbton</source>
        <translation>La teinte qui se distingue du reste de l’image.</translation>
    </message>
    <message>
        <source>tooltip CO Farbton</source>
        <translation>Fait tourner toutes les couleurs sur le cercle chromatique.</translation>
    </message>
    <message>
        <source>tooltip CO GammaColor Gamma</source>
        <translation>Retire cette couleur des tons moyens ou en ajoute.</translation>
    </message>
    <message>
        <source>tooltip CO HueShift Farbton</source>
        <translation>Ne fait tourner que cette teinte vers ses voisines.</translation>
    </message>
    <message>
        <source>tooltip CO Style Helligkeit</source>
        <translation>Assombrit ou éclaircit le résultat.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGammaColor</source>
        <translation>Teinte les tons moyens&#xa0;; le noir et le blanc restent.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHSL</source>
        <translation>Modifie la teinte, la saturation et la luminosité de toutes les couleurs.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHueShift</source>
        <translation>Fait tourner six teintes séparément sur le cercle chromatique.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelInvSinCity</source>
        <translation>Rend une teinte grise et toutes les autres plus vives.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMandelbrot</source>
        <translation>Dessine l’ensemble de Mandelbrot, à fondre avec la photo.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPopart</source>
        <translation>Répète l’image en carreaux, chacun d’autres couleurs.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPsycho</source>
        <translation>Transforme les niveaux de luminosité en bandes colorées.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSinCity</source>
        <translation>Une image grise où une seule teinte éclate.</translation>
    </message>
    <message>
        <source>0%</source>
        <translation>0&#xa0;%</translation>
    </message>
    <message>
        <source>100%</source>
        <translation>100&#xa0;%</translation>
    </message>
    <message>
        <source>33%</source>
        <translation>33&#xa0;%</translation>
    </message>
    <message>
        <source>50%</source>
        <translation>50&#xa0;%</translation>
    </message>
    <message>
        <source>67%</source>
        <translation>67&#xa0;%</translation>
    </message>
    <message>
        <source>Dunkelblau</source>
        <translation>Bleu foncé</translation>
    </message>
    <message>
        <source>Dunkelgrün</source>
        <translation>Vert foncé</translation>
    </message>
    <message>
        <source>Dunkelrot</source>
        <translation>Rouge foncé</translation>
    </message>
    <message>
        <source>Farbkanal Gradation</source>
        <translation>Courbes des canaux</translation>
    </message>
    <message>
        <source>Hellblau</source>
        <translation>Bleu clair</translation>
    </message>
    <message>
        <source>Hellgrün</source>
        <translation>Vert clair</translation>
    </message>
    <message>
        <source>Hellrot</source>
        <translation>Rouge clair</translation>
    </message>
    <message>
        <source>Licht/Schatten färben</source>
        <translation>Colorer lumières/ombres</translation>
    </message>
    <message>
        <source>Lichter färben</source>
        <translation>Colorer les lumières</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Tons moyens</translation>
    </message>
    <message>
        <source>Percentile justieren</source>
        <translation>Tons par pourcentage</translation>
    </message>
    <message>
        <source>Posterize</source>
        <translation>Postérisation</translation>
    </message>
    <message>
        <source>Schatten färben</source>
        <translation>Colorer les ombres</translation>
    </message>
    <message>
        <source>Tonwerte justieren</source>
        <translation>Ajuster les tons</translation>
    </message>
    <message>
        <source>dunkle Lichter</source>
        <translation>Lumières faibles</translation>
    </message>
    <message>
        <source>dunkle Mitteltöne</source>
        <translation>Tons moyens sombres</translation>
    </message>
    <message>
        <source>gewogene Farbkanäle</source>
        <translation>Étirer les canaux</translation>
    </message>
    <message>
        <source>helle Lichter</source>
        <translation>Lumières vives</translation>
    </message>
    <message>
        <source>helle Mitteltöne</source>
        <translation>Tons moyens clairs</translation>
    </message>
    <message>
        <source>helle Schatten</source>
        <translation>Ombres claires</translation>
    </message>
    <message>
        <source>manueller RGB-Punkt</source>
        <translation>Points noir et blanc (RVB)</translation>
    </message>
    <message>
        <source>tiefe Schatten</source>
        <translation>Ombres profondes</translation>
    </message>
    <message>
        <source>tooltip CO ColorGradation Kurve</source>
        <translation>Au-dessus de la diagonale, ces tons reçoivent plus de cette couleur&#xa0;; en dessous, moins.</translation>
    </message>
    <message>
        <source>tooltip CO ColorLightShadow Lichter färben</source>
        <translation>Rend les tons clairs plus pâles ou plus colorés.</translation>
    </message>
    <message>
        <source>tooltip CO ColorLightShadow Schatten färben</source>
        <translation>Rend les tons sombres plus pâles ou plus colorés.</translation>
    </message>
    <message>
        <source>tooltip CO ManualRGBpoint Dunkel</source>
        <translation>Retire cette couleur des ombres.</translation>
    </message>
    <message>
        <source>tooltip CO ManualRGBpoint Hell</source>
        <translation>Vers la gauche, les hautes lumières prennent davantage de cette couleur.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Blau</source>
        <translation>À quel point le canal bleu est étiré.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Grün</source>
        <translation>À quel point le canal vert est étiré.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Rot</source>
        <translation>À quel point le canal rouge est étiré.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Lichter</source>
        <translation>Plus la valeur est basse, plus l’image a de blanc.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Mitteltöne</source>
        <translation>Assombrit ou éclaircit cette plage de tons.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Schatten</source>
        <translation>Plus la valeur est élevée, plus l’image a de noir.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAdjustLuminance</source>
        <translation>Règle la luminosité en huit plages, des ombres aux hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorGradation</source>
        <translation>Une courbe de tons pour chaque canal.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorLightShadow</source>
        <translation>Règle séparément la vivacité des hautes lumières et des ombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelManualRGBpoint</source>
        <translation>Règle les points noir et blanc de chaque canal séparément.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPosterize</source>
        <translation>Divise la luminosité en paliers, comme sur une affiche.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWeighedRGB</source>
        <translation>Étire chaque canal séparément et retire ainsi les dominantes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelpercentbwpoint</source>
        <translation>Fixe le noir, le gris moyen et le blanc selon des parts des pixels.</translation>
    </message>
    <message>
        <source>Aspekt</source>
        <translation>Proportions</translation>
    </message>
    <message>
        <source>Beugung</source>
        <translation>Diffraction</translation>
    </message>
    <message>
        <source>Bubble-Tea</source>
        <translation>Bubble tea</translation>
    </message>
    <message>
        <source>Chromatische Verschiebung</source>
        <translation>Décalage chromatique</translation>
    </message>
    <message>
        <source>Mitte</source>
        <translation>Centre</translation>
    </message>
    <message>
        <source>Raster</source>
        <translation>Trame</translation>
    </message>
    <message>
        <source>Ränder</source>
        <translation>Bords</translation>
    </message>
    <message>
        <source>Weiche Kontur</source>
        <translation>Contour doux</translation>
    </message>
    <message>
        <source>Zentrum belichten</source>
        <translation>Exposition du centre</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Lichtquelle</source>
        <translation>D’où la lumière tombe sur les billes.</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Raster</source>
        <translation>La taille des billes.</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Struktur</source>
        <translation>Quelle part de la photo se voit dans chaque bille.</translation>
    </message>
    <message>
        <source>tooltip CO Style Vignette</source>
        <translation>Assombrit ou éclaircit les bords.</translation>
    </message>
    <message>
        <source>tooltip GE ChromaticMove Beugung</source>
        <translation>Plus elle est élevée, plus les franges restent au bord.</translation>
    </message>
    <message>
        <source>tooltip GE ChromaticMove Kanal</source>
        <translation>De combien ce canal est décalé.</translation>
    </message>
    <message>
        <source>tooltip LI CenterLight Mitte</source>
        <translation>Assombrit ou éclaircit le centre.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContour Glättung</source>
        <translation>La largeur des bandes.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContour Stärke</source>
        <translation>Souligne les contours en sombre ou en clair.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBubble</source>
        <translation>Construit l’image avec des billes brillantes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelCenterLight</source>
        <translation>Expose séparément le centre et les bords pour guider le regard.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChromaticMove</source>
        <translation>Crée des franges colorées qui grandissent vers les bords.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftContour</source>
        <translation>Pose de douces bandes claires ou sombres le long des contours.</translation>
    </message>
    <message>
        <source>Ausschnitte</source>
        <translation>Extraits</translation>
    </message>
    <message>
        <source>Foto Mosaik</source>
        <translation>Mosaïque photo</translation>
    </message>
    <message>
        <source>Foto Themen-Mosaik</source>
        <translation>Mosaïque photo à thème</translation>
    </message>
    <message>
        <source>Tonung</source>
        <translation>Virage</translation>
    </message>
    <message>
        <source>original</source>
        <translation>original</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Ausschnitte</source>
        <translation>En combien de parties par côté l’image est découpée pour les carreaux.</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Feinheit</source>
        <translation>Plus c’est fin, plus les carreaux sont nombreux et petits.</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Tonung</source>
        <translation>Teinte chaque carreau de la couleur de l’endroit qu’il recouvre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFotoMosaik</source>
        <translation>Compose l’image de petits extraits d’elle-même.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelThemeMosaik</source>
        <translation>Compose l’image de petites images d’un thème.</translation>
    </message>
    <message>
        <source>tooltip SM Mosaik Typ</source>
        <translation>Le thème des carreaux.</translation>
    </message>
    <message>
        <source>100</source>
        <translation>100</translation>
    </message>
    <message>
        <source>3</source>
        <translation>3</translation>
    </message>
    <message>
        <source>4</source>
        <translation>4</translation>
    </message>
    <message>
        <source>Auflösen</source>
        <translation>Dissoudre</translation>
    </message>
    <message>
        <source>Barock Gemälde</source>
        <translation>Tableau baroque</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacité</translation>
    </message>
    <message>
        <source>Ecken</source>
        <translation>Coins</translation>
    </message>
    <message>
        <source>Pinsel</source>
        <translation>Pinceau</translation>
    </message>
    <message>
        <source>Pinselstriche</source>
        <translation>Coups de pinceau</translation>
    </message>
    <message>
        <source>Pinselzeichnung</source>
        <translation>Dessin au pinceau</translation>
    </message>
    <message>
        <source>Polygonize</source>
        <translation>Polygones</translation>
    </message>
    <message>
        <source>Relief</source>
        <translation>Relief</translation>
    </message>
    <message>
        <source>Schichten</source>
        <translation>Couches</translation>
    </message>
    <message>
        <source>Umranden</source>
        <translation>Contour</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Pinsel</source>
        <translation>La taille que les aplats peuvent atteindre.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Relief</source>
        <translation>La largeur des crêtes de peinture.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Schärfe</source>
        <translation>L’écart de couleur admis dans un aplat. Une valeur élevée réunit davantage de couleurs.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild lichtquelle</source>
        <translation>D’où la lumière tombe sur le relief.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Deckkraft</source>
        <translation>À quel point une touche couvre ce qui est dessous.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Farbschichten</source>
        <translation>Combien de couches de touches toujours plus fines sont posées.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Größe</source>
        <translation>La taille des touches.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Position</source>
        <translation>D’où la lumière tombe sur le relief.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Relief</source>
        <translation>L’épaisseur apparente de la peinture.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Typ</source>
        <translation>La forme du pinceau.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Zufall</source>
        <translation>Chaque valeur répartit les touches autrement.</translation>
    </message>
    <message>
        <source>tooltip AR Painting Pinsel</source>
        <translation>La taille que les aplats peuvent atteindre.</translation>
    </message>
    <message>
        <source>tooltip AR Painting Schärfe</source>
        <translation>L’écart de couleur admis dans un aplat. Une valeur élevée réunit davantage de couleurs.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Auflösen</source>
        <translation>Fusionne les polygones de couleur voisine.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Ecken</source>
        <translation>Triangles ou quadrilatères.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Feinheit</source>
        <translation>Plus c’est fin, plus les polygones sont nombreux et petits.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Randfarbe</source>
        <translation>La couleur des joints.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Relief</source>
        <translation>L’épaisseur apparente de la peinture.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Struktur</source>
        <translation>Ramène les ombres et lumières de la photo dans les surfaces.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Umranden</source>
        <translation>La force du tracé des joints.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOelbild</source>
        <translation>Repeint l’image à l’huile épaisse qui accroche la lumière. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPaintbrush</source>
        <translation>Recouvre l’image de couches de coups de pinceau.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPainting</source>
        <translation>Repeint l’image en aplats de couleur. Sur de grandes photos, l’effet est plus fin que dans l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolygonize</source>
        <translation>Découpe l’image en triangles ou quadrilatères unis qui suivent ses contours.</translation>
    </message>
    <message>
        <source>Schärfen Chrominance (HD)</source>
        <translation>Accentuer les canaux (HD)</translation>
    </message>
    <message>
        <source>Schärfen Luminance (UHD)</source>
        <translation>Accentuer la luminance (UHD)</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDSharpen</source>
        <translation>Accentue les textures fines dans chaque canal de couleur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelUHDLumSharpen</source>
        <translation>Accentue les textures les plus fines sans liserés. Très soigné, mais lent.</translation>
    </message>
    <message>
        <source>Bleichen</source>
        <translation>Blanchiment</translation>
    </message>
    <message>
        <source>Bleistiftzeichnung</source>
        <translation>Dessin au crayon</translation>
    </message>
    <message>
        <source>Blenden</source>
        <translation>Fondu</translation>
    </message>
    <message>
        <source>Buntstiftzeichnung</source>
        <translation>Dessin aux crayons de couleur</translation>
    </message>
    <message>
        <source>C64 Farben</source>
        <translation>Couleurs C64</translation>
    </message>
    <message>
        <source>Comic-Stil</source>
        <translation>Style bande dessinée</translation>
    </message>
    <message>
        <source>Halftone</source>
        <translation>Trame</translation>
    </message>
    <message>
        <source>Kreidezeichnung</source>
        <translation>Dessin à la craie</translation>
    </message>
    <message>
        <source>Lichtzeichnung</source>
        <translation>Dessin de lumière</translation>
    </message>
    <message>
        <source>Linienhärte</source>
        <translation>Dureté du trait</translation>
    </message>
    <message>
        <source>Linienstärke</source>
        <translation>Force du trait</translation>
    </message>
    <message>
        <source>Solarisierung</source>
        <translation>Solarisation</translation>
    </message>
    <message>
        <source>hart</source>
        <translation>dur</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Bleichen</source>
        <translation>De la craie aux couleurs de la photo à la craie blanche.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Blenden</source>
        <translation>Dans quelle mesure la photo transparaît.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Details</source>
        <translation>Plus il est élevé, plus les contours faibles sont dessinés.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Feinheit</source>
        <translation>Affine les traits et le grain.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Typ</source>
        <translation>Le grain du papier qui retient la craie.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Color</source>
        <translation>La couleur des contours.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Linienstärke</source>
        <translation>Combien de contours sont tracés, et avec quelle force.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Solarizing</source>
        <translation>Éclaircit les couleurs&#xa0;; les plus claires s’inversent.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Blenden</source>
        <translation>Dans quelle mesure la photo transparaît.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Glätten</source>
        <translation>Jusqu’où le halo s’étend autour des contours.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Intensität</source>
        <translation>L’éclat des contours.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Kontrast</source>
        <translation>Plus il est élevé, plus un contour doit être marqué pour briller.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Linienhärte</source>
        <translation>Un crayon doux dessine légèrement, un crayon dur appuie fort.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Linienstärke</source>
        <translation>Combien de traits sont dessinés, et leur largeur.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO C64 Raster</source>
        <translation>La taille des blocs.</translation>
    </message>
    <message>
        <source>tooltip CO ChalkPaint Color</source>
        <translation>La couleur du papier.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Intensity</source>
        <translation>À quel point les points sont sombres.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Schärfe</source>
        <translation>Plus elle est élevée, plus les gros points sont réservés aux ombres.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Size</source>
        <translation>L’écart et la taille des points.</translation>
    </message>
    <message>
        <source>tooltip LI LightPaint Sättigung</source>
        <translation>Rend les couleurs plus pâles ou plus vives.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelC64</source>
        <translation>De gros blocs en seize couleurs, comme sur un vieux micro-ordinateur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChalkPaint</source>
        <translation>Dessine les contours à la craie sur du papier de couleur. Sur de grandes photos, l’effet diffère de l’aperçu&#xa0;: jugez-le en taille réelle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorPencilPaint</source>
        <translation>Dessine les contours dans leurs propres couleurs sur du papier blanc.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelComicPaint</source>
        <translation>Des aplats en quelques paliers et des contours à l’encre, comme dans une bande dessinée.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHalftone</source>
        <translation>Couvre l’image d’une trame de points, comme dans un journal.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightPaint</source>
        <translation>Fait briller les contours dans le noir.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPencilPaint</source>
        <translation>Dessine les contours au crayon sur du papier blanc.</translation>
    </message>
    <message>
        <source>Farbkanal Weichzeichnung</source>
        <translation>Flou par canal</translation>
    </message>
    <message>
        <source>Farbton Weichzeichnung</source>
        <translation>Flou d’une teinte</translation>
    </message>
    <message>
        <source>Gauss-Weichzeichnung</source>
        <translation>Flou gaussien</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Blue</source>
        <translation>À quel point ce canal est adouci.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Green</source>
        <translation>À quel point ce canal est adouci.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Red</source>
        <translation>À quel point ce canal est adouci.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Color</source>
        <translation>La teinte sur laquelle le filtre agit.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Radius</source>
        <translation>La zone prise en compte par le filtre. Petite, elle agit sur les textures fines&#xa0;; grande, sur des surfaces entières.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Schärfe</source>
        <translation>À quel point les zones sont adoucies.</translation>
    </message>
    <message>
        <source>tooltip CO GaussSmooth Radius</source>
        <translation>À quel point l’image devient floue.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChannelSmooth</source>
        <translation>Floute chaque canal séparément en épargnant les contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorSmooth</source>
        <translation>Ne lisse que les zones d’une teinte, la peau par exemple.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGaussSmooth</source>
        <translation>Floute uniformément toute l’image.</translation>
    </message>
    <message>
        <source>Detail</source>
        <translation>Détail</translation>
    </message>
    <message>
        <source>Fotostil: Buttercream</source>
        <translation>Style photo&#xa0;: Buttercream</translation>
    </message>
    <message>
        <source>Fotostil: Cross-Entwicklung</source>
        <translation>Style photo&#xa0;: Traitement croisé</translation>
    </message>
    <message>
        <source>Fotostil: Dragan</source>
        <translation>Style photo&#xa0;: Dragan</translation>
    </message>
    <message>
        <source>Fotostil: High-Key</source>
        <translation>Style photo&#xa0;: High-key</translation>
    </message>
    <message>
        <source>Fotostil: Holga</source>
        <translation>Style photo&#xa0;: Holga</translation>
    </message>
    <message>
        <source>Fotostil: Indian Summer</source>
        <translation>Style photo&#xa0;: Été indien</translation>
    </message>
    <message>
        <source>Fotostil: Infrarot</source>
        <translation>Style photo&#xa0;: Infrarouge</translation>
    </message>
    <message>
        <source>Fotostil: Lith-Print</source>
        <translation>Style photo&#xa0;: Tirage lith</translation>
    </message>
    <message>
        <source>Fotostil: Lomo</source>
        <translation>Style photo&#xa0;: Lomo</translation>
    </message>
    <message>
        <source>Fotostil: Low-Key</source>
        <translation>Style photo&#xa0;: Low-key</translation>
    </message>
    <message>
        <source>Fotostil: Orton</source>
        <translation>Style photo&#xa0;: Orton</translation>
    </message>
    <message>
        <source>tooltip CO Style Bleichen</source>
        <translation>Fait pâlir l’image vers le blanc.</translation>
    </message>
    <message>
        <source>tooltip CO Style Farbe</source>
        <translation>Rend les couleurs plus pâles ou plus vives.</translation>
    </message>
    <message>
        <source>tooltip CO Style Farbton</source>
        <translation>La couleur du virage de l’image.</translation>
    </message>
    <message>
        <source>tooltip CO Style Glättung</source>
        <translation>Lisse la peau et les autres zones calmes.</translation>
    </message>
    <message>
        <source>tooltip CO Style Intensität</source>
        <translation>À quel point le style est marqué.</translation>
    </message>
    <message>
        <source>tooltip CO Style Kanal</source>
        <translation>À droite, cette couleur teinte les ombres&#xa0;; à gauche, les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO Style Körnung</source>
        <translation>Ajoute le grain d’une pellicule.</translation>
    </message>
    <message>
        <source>tooltip CO Style Laub</source>
        <translation>Assombrit ou éclaircit le feuillage.</translation>
    </message>
    <message>
        <source>tooltip CO Style Leuchten</source>
        <translation>Pose un halo doux sur l’image.</translation>
    </message>
    <message>
        <source>tooltip CO Style Zentrum</source>
        <translation>L’endroit qui reste clair et net.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleButtercream</source>
        <translation>Des tons doux et crémeux aux ombres bleues.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleCross</source>
        <translation>Des couleurs décalées, comme un film passé dans le mauvais révélateur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleDragan</source>
        <translation>Des portraits dramatiques&#xa0;: chaque ride ressort, les couleurs sont sourdes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleHighKey</source>
        <translation>Une image claire et aérienne, presque sans ombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleHolga</source>
        <translation>Comme à travers un objectif en plastique&#xa0;: franges, flou et coins sombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleIndianSummer</source>
        <translation>Donne au feuillage vert les jaunes et rouges de l’automne.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleInfrared</source>
        <translation>Comme sur film infrarouge&#xa0;: le feuillage brille, le ciel s’assombrit.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLithPrint</source>
        <translation>Un tirage granuleux aux ombres dures et aux hautes lumières douces et virées.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLomo</source>
        <translation>Un instantané aux couleurs vives et chaudes et aux coins sombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLowKey</source>
        <translation>Une image sombre d’où seules les hautes lumières ressortent.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleOrton</source>
        <translation>Un éclat rêveur, comme une diapositive nette posée sur une floue.</translation>
    </message>
    <message>
        <source>Farbton Kantenverstärker</source>
        <translation>Renforcement des contours d’une teinte</translation>
    </message>
    <message>
        <source>Gemälde</source>
        <translation>Tableau</translation>
    </message>
    <message>
        <source>Kantenverstärker</source>
        <translation>Renforcement des contours</translation>
    </message>
    <message>
        <source>Tonemapping Gradient-Luminanz</source>
        <translation>Mappage tonal&#xa0;: gradient-luminance</translation>
    </message>
    <message>
        <source>Tonemapping Konstanter Gradient</source>
        <translation>Mappage tonal&#xa0;: gradient constant</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert</source>
        <translation>Mappage tonal&#xa0;: moyenne</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert-Exponent</source>
        <translation>Mappage tonal&#xa0;: exposant de la moyenne</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert-Gradient</source>
        <translation>Mappage tonal&#xa0;: moyenne-gradient</translation>
    </message>
    <message>
        <source>Tonemapping Quotient</source>
        <translation>Mappage tonal&#xa0;: quotient</translation>
    </message>
    <message>
        <source>Tonemapping Sigmoid</source>
        <translation>Mappage tonal&#xa0;: sigmoïde</translation>
    </message>
    <message>
        <source>Tonemapping Surreal</source>
        <translation>Mappage tonal&#xa0;: surréaliste</translation>
    </message>
    <message>
        <source>automatischer lokaler Weißabgleich</source>
        <translation>Balance des blancs locale</translation>
    </message>
    <message>
        <source>künstlerischer Kantenverstärker</source>
        <translation>Renforcement artistique des contours</translation>
    </message>
    <message>
        <source>tooltip CO LocalWhitebalance Stärke</source>
        <translation>Quelle part de la dominante est retirée.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Farbton</source>
        <translation>La teinte sur laquelle le filtre agit.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Makrodetail</source>
        <translation>À quel point les grandes formes ressortent.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Mikrodetail</source>
        <translation>À quel point les textures fines ressortent.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelArtworkEnhance</source>
        <translation>Exagère les contours jusqu’à ce que la photo semble peinte.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorEnhance</source>
        <translation>Fait ressortir les contours des seules zones d’une teinte.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelEnhance</source>
        <translation>Fait ressortir contours et textures, sans halos.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalWhitebalance</source>
        <translation>Retire les dominantes, même si elles varient d’un endroit à l’autre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOilpaint</source>
        <translation>Fond les surfaces en taches de couleur et garde les contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMconstgradlum</source>
        <translation>Équilibre ombres et lumières, vers un contraste partout semblable.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMgradlum</source>
        <translation>Équilibre ombres et lumières, selon le contraste et la luminosité de l’entourage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMlummeangrad</source>
        <translation>Équilibre ombres et lumières et accentue ce qui est plus clair que son entourage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeandiff</source>
        <translation>Équilibre ombres et lumières, en exagérant couleurs et détails.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanexp</source>
        <translation>Équilibre ombres et lumières, par une courbe qui suit l’entourage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanlin</source>
        <translation>Équilibre ombres et lumières, en proportion de l’entourage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanlog</source>
        <translation>Équilibre ombres et lumières, en douceur, selon la moyenne de l’entourage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMsigmoid</source>
        <translation>Équilibre ombres et lumières, par une courbe en S.</translation>
    </message>
    <message>
        <source>Airbag</source>
        <translation>Gonfler</translation>
    </message>
    <message>
        <source>Bewegungsunschärfe reduzieren</source>
        <translation>Réduire le flou de bougé</translation>
    </message>
    <message>
        <source>Kreis-Weichzeichnung</source>
        <translation>Flou circulaire</translation>
    </message>
    <message>
        <source>Magnet</source>
        <translation>Aimant</translation>
    </message>
    <message>
        <source>Perspektive korrigieren</source>
        <translation>Corriger la perspective</translation>
    </message>
    <message>
        <source>Verwirbeln</source>
        <translation>Tourbillon</translation>
    </message>
    <message>
        <source>Verzerrung</source>
        <translation>Déformation</translation>
    </message>
    <message>
        <source>Warp</source>
        <translation>Filé de zoom</translation>
    </message>
    <message>
        <source>Wave Distort</source>
        <translation>Ondulation</translation>
    </message>
    <message>
        <source>Wellenreflektion</source>
        <translation>Reflet des vagues</translation>
    </message>
    <message>
        <source>gerichtete Weichzeichnung</source>
        <translation>Flou directionnel</translation>
    </message>
    <message>
        <source>horizontal Amplitude</source>
        <translation>Amplitude horizontale</translation>
    </message>
    <message>
        <source>horizontal Frequenz</source>
        <translation>Fréquence horizontale</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Amplitude</source>
        <translation>De combien les vagues déplacent l’image dans cette direction.</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Frequenz</source>
        <translation>Le resserrement des vagues dans cette direction.</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Wellenreflektion</source>
        <translation>Combien de lumière les vagues reflètent, selon la luminosité.</translation>
    </message>
    <message>
        <source>tooltip GE Airbag Verzerrung</source>
        <translation>À quel point l’image se bombe.</translation>
    </message>
    <message>
        <source>tooltip GE Größe</source>
        <translation>La portée de la déformation.</translation>
    </message>
    <message>
        <source>tooltip GE Magnet Stärke</source>
        <translation>À gauche l’image se contracte, à droite elle se dilate.</translation>
    </message>
    <message>
        <source>tooltip GE Perspective Horizontal</source>
        <translation>Fait pivoter l’image à gauche ou à droite.</translation>
    </message>
    <message>
        <source>tooltip GE Perspective Vertikal</source>
        <translation>Bascule l’image en avant ou en arrière.</translation>
    </message>
    <message>
        <source>tooltip GE Twirl Twist</source>
        <translation>Le sens et la force du tourbillon.</translation>
    </message>
    <message>
        <source>tooltip GE Zoom</source>
        <translation>Agrandit l’image jusqu’à faire disparaître les bords noirs.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAirbag</source>
        <translation>Gonfle l’image autour d’un point.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDirBlur</source>
        <translation>Étire l’image dans une direction, comme un filé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDirSharpen</source>
        <translation>Accentue la netteté dans la direction du bougé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMagnet</source>
        <translation>Attire l’image vers un point ou l’en repousse.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPerspective</source>
        <translation>Redresse les lignes fuyantes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRadialBlur</source>
        <translation>Étire l’image en cercle, comme si l’appareil tournait.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTwirl</source>
        <translation>Creuse un tourbillon dans l’image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWarp</source>
        <translation>Tire des rayons depuis un point, comme un zoom pendant la pose.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWaveDistort</source>
        <translation>Fait onduler l’image comme la surface de l’eau.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Leuchten</source>
        <translation>À quel point les zones claires laissent des traînées.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Länge</source>
        <translation>La longueur des traînées.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Richtung</source>
        <translation>La direction et la longueur du mouvement.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Winkel</source>
        <translation>Le sens et l’ampleur de la rotation.</translation>
    </message>
    <message>
        <source>vertikal Amplitude</source>
        <translation>Amplitude verticale</translation>
    </message>
    <message>
        <source>vertikal Frequenz</source>
        <translation>Fréquence verticale</translation>
    </message>
</context>
</TS>
