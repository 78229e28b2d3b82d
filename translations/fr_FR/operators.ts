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
        <translation>Réduire le bruit</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>Lissage du focus</translation>
    </message>
    <message>
        <source>Focus Stacking Lin</source>
        <translation>Focus stacking Lin</translation>
    </message>
    <message>
        <source>Focus Stacking Lum</source>
        <translation>Focus stacking Lum</translation>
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
        <translation>Réduit les liserés clairs et sombres le long des bords. Augmentez-le si le contour du sujet brille.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Glättung</source>
        <translation>Fond plus doucement les photos entre elles. Une valeur élevée calme les taches, une faible garde les contours fins comme les poils et les antennes.</translation>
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
        <translation>Trouve la netteté par de simples différences de luminosité. Pour les sujets aux bords nets ; le résultat est plus doux qu&apos;avec les autres algorithmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstacklum</source>
        <translation>Trouve la netteté par la luminosité perçue. Pour les sujets clairs sur fond sombre ; le résultat est plus doux qu&apos;avec les autres algorithmes.</translation>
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
        <translation>Compare le contraste moyen à plusieurs tailles d&apos;image. Pour les photos bruitées et les grandes zones calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackpyramidmse</source>
        <translation>Compare le contraste au carré à plusieurs tailles d&apos;image. Pour les photos bruitées aux détails fins.</translation>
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
        <translation>Forme</translation>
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
        <translation>Fait briller les points clairs dans le flou. Beau avec des lumières et reflets à l&apos;arrière-plan.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Präzision</source>
        <translation>Précision du calcul du flou. Faible pour essayer vite, élevée pour l&apos;image finale.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Sättigung</source>
        <translation>La couleur des zones floues. Moins de couleur attire le regard sur le sujet.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Tiefe</source>
        <translation>La profondeur qui reste nette. Réglez-la sur votre sujet.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Typ</source>
        <translation>La forme du diaphragme, que prennent les points lumineux. Ronde pour le naturel, d&apos;autres pour la fantaisie.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Unschärfe</source>
        <translation>Force du flou dans le reste de l&apos;image. Beaucoup de flou imite un diaphragme ouvert.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Winkel</source>
        <translation>Tourne la forme du diaphragme. Les points lumineux ronds ne changent pas.</translation>
    </message>
    <message>
        <source>tooltip Geometry</source>
        <translation>Limite le filtre à une zone de l&apos;image. Utile si seule une partie du sujet en a besoin.</translation>
    </message>
    <message>
        <source>tooltip LayerEffekt Combo</source>
        <translation>Comment le résultat du filtre se mêle à l&apos;image. « Normal » la remplace ; d&apos;autres modes éclaircissent, assombrissent ou accentuent.</translation>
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
        <translation>Retire les couleurs de l&apos;image. Tout à droite, un noir et blanc comme à travers un verre coloré.</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Farbton</source>
        <translation>La couleur du filtre devant l&apos;objectif. Le rouge assombrit un ciel bleu, le vert éclaircit le feuillage.</translation>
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
        <translation>La teinte mêlée à l&apos;image. La pipette la prélève dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip CO ColorMix Stärke</source>
        <translation>Rapproche toutes les couleurs de cette teinte. Un peu les unit, beaucoup baigne l&apos;image d&apos;un seul ton.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Temperatur</source>
        <translation>Refroidit ou réchauffe la lumière de l&apos;image. Corrige l&apos;éclairage artificiel ou crée une ambiance du soir.</translation>
    </message>
    <message>
        <source>tooltip CO Whitebalance Farbe</source>
        <translation>Cette couleur devient un gris neutre. Prélevez avec la pipette un endroit qui devrait être blanc ou gris.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Blauanteil</source>
        <translation>Les bleus : leur clarté dans l&apos;image grise. Important pour le ciel et les ombres.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Cyananteil</source>
        <translation>Les cyans : leur clarté dans l&apos;image grise. Important pour l&apos;eau et la glace.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Gelbanteil</source>
        <translation>Les jaunes : leur clarté dans l&apos;image grise. Important pour le sable, la paille et les fleurs.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Grünanteil</source>
        <translation>Les verts : leur clarté dans l&apos;image grise. Important pour le feuillage et les prés.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Rotanteil</source>
        <translation>Les rouges : leur clarté dans l&apos;image grise. Important pour la peau, la brique et les feuilles d&apos;automne.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Violettanteil</source>
        <translation>Les violets : leur clarté dans l&apos;image grise. Important pour les fleurs et le ciel du soir.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorFilter</source>
        <translation>Agit comme un verre coloré devant l&apos;objectif. Surtout pour le noir et blanc.</translation>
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
        <translation>Rend neutre une couleur choisie. Si l&apos;image a une dominante.</translation>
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
        <translation>Éclaircit ou assombrit l&apos;image sans perdre le blanc ni le noir. Pour les photos mal exposées dans l&apos;ensemble.</translation>
    </message>
    <message>
        <source>tooltip LI DynamicLuminance Kompression</source>
        <translation>Relève les ombres et retient les hautes lumières. Pour les sujets très contrastés.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDynamicLuminance</source>
        <translation>Éclaircit ou assombrit l&apos;image, puis utilise toute la gamme des tons. Pour les photos mal exposées.</translation>
    </message>
    <message>
        <source>Bildleuchten</source>
        <translation>Lueur de l&apos;image</translation>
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
        <translation>Étendue de la lueur autour des zones claires. Petite pour l&apos;éclat, grande pour une lumière douce.</translation>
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
        <translation>Fait ressortir les textures ; à gauche, les lisse. Donne du relief aux photos plates.</translation>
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
        <translation>Réduire le bruit (min-max)</translation>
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
        <translation>Lisse les zones calmes et garde les bords. N&apos;allez à droite que jusqu&apos;à ce que le bruit disparaisse.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseMinMax</source>
        <translation>Réduit le bruit fin dans les zones calmes. Une bonne première étape avant d&apos;accentuer.</translation>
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
        <translation>Point de focus</translation>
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
        <translation>Densité de la brume. Un peu donne de la profondeur, beaucoup cache l&apos;arrière-plan.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Nebelfarbe</source>
        <translation>La couleur de la brume. Un gris clair ou un ton de l&apos;arrière-plan paraît naturel.</translation>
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
        <translation>Le point autour duquel tourne la scène. Hors du centre, l&apos;appareil semble placé de côté.</translation>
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
        <translation>Où se trouve la lampe dans l&apos;image. Une lumière de côté révèle le mieux les textures.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Radius</source>
        <translation>Portée de la lumière. Ce qui est au-delà devient sombre.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Tiefe</source>
        <translation>Position de la lampe, d&apos;avant en arrière. À l&apos;arrière, sa lumière rase la surface.</translation>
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
        <translation>Tourne le relief autour de l&apos;axe horizontal. Montre le sujet d&apos;en haut ou d&apos;en bas.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Perspektive</source>
        <translation>Proximité de l&apos;appareil. Forte, elle grossit l&apos;avant et creuse l&apos;espace.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Tiefe</source>
        <translation>Tourne le relief dans le plan de l&apos;image. Corrige une position penchée.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Typus</source>
        <translation>Comment le relief est dessiné. La valeur initiale convient aux photos.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Vertikal</source>
        <translation>Tourne le relief autour de l&apos;axe vertical. Montre le sujet de gauche ou de droite.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Zoom</source>
        <translation>Agrandit ou réduit la vue. Réduisez-la si des coins sont coupés.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Fokuspunkt</source>
        <translation>La profondeur où les deux vues se rejoignent. Ce qui s&apos;y trouve semble posé sur l&apos;écran.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Graustufen</source>
        <translation>Retire les couleurs des deux vues. Utile si des couleurs vives scintillent à travers les lunettes.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Halbton</source>
        <translation>Donne à l&apos;œil rouge la luminosité de toutes les couleurs. Plus reposant avec des sujets rouges.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Stärke</source>
        <translation>Écart entre premier plan et arrière-plan. Trop fatigue les yeux.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3ddepthfog</source>
        <translation>Fait disparaître l&apos;arrière-plan dans la brume. Sépare le sujet d&apos;un entourage agité.</translation>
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
        <translation>Tourne le sujet comme un relief dans l&apos;espace. Montre sa profondeur.</translation>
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
        <translation>Exposer les teintes</translation>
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
        <translation>Les bleus : les éclaircit ou les assombrit. Important pour le ciel et les ombres.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Cyan</source>
        <translation>Les cyans : les éclaircit ou les assombrit. Important pour l&apos;eau et la glace.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Gelb</source>
        <translation>Les jaunes : les éclaircit ou les assombrit. Important pour le sable, la paille et les fleurs.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Grün</source>
        <translation>Les verts : les éclaircit ou les assombrit. Important pour le feuillage et les prés.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Rot</source>
        <translation>Les rouges : les éclaircit ou les assombrit. Important pour la peau, la brique et les feuilles d&apos;automne.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Violett</source>
        <translation>Les violets : les éclaircit ou les assombrit. Important pour les fleurs et le ciel du soir.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Farbton</source>
        <translation>Le ton qui colore l&apos;image. Le brun évoque une photo ancienne.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Maskierung</source>
        <translation>Force du ton pour chaque luminosité. Épargnez les hautes lumières pour garder le blanc.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorPalette</source>
        <translation>Rend certaines couleurs plus vives ou plus pâles. Permet de ne garder que le rouge d&apos;une fleur.</translation>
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
        <translation>Colore l&apos;image d&apos;un seul ton. Pour l&apos;aspect des tirages anciens.</translation>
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
        <translation>Point noir/blanc automatique</translation>
    </message>
    <message>
        <source>dunkler</source>
        <translation>+ sombre</translation>
    </message>
    <message>
        <source>heller</source>
        <translation>+ clair</translation>
    </message>
    <message>
        <source>manueller Schwarz/Weißpunkt</source>
        <translation>Point noir/blanc manuel</translation>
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
        <translation>Éclaircit ou assombrit toute l&apos;image. Pour de petites corrections d&apos;exposition.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Kontrast</source>
        <translation>Augmente ou réduit l&apos;écart entre clair et sombre. Contre les images ternes ou dures.</translation>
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
        <translation>N&apos;éclaircit ou n&apos;assombrit que les zones claires. À gauche, un ciel pâle retrouve du détail.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten abschneiden</source>
        <translation>Tout ce qui est plus sombre devient noir. Cache le bruit dans les ombres profondes.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten anpassen</source>
        <translation>N&apos;éclaircit ou n&apos;assombrit que les zones sombres. À droite, les ombres montrent plus de détails.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Schwarzpunkt</source>
        <translation>Tout ce qui est plus sombre devient noir, le reste s&apos;étire. Contre un voile gris.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Weißpunkt</source>
        <translation>Tout ce qui est plus clair devient blanc, le reste s&apos;étire. Donne de l&apos;éclat aux photos sombres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBasicTools</source>
        <translation>Les trois réglages de base de l&apos;exposition. Pour des corrections rapides de toute l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradationLagrange</source>
        <translation>Modèle la luminosité avec une courbe. Pour un travail fin du contraste.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightShadow</source>
        <translation>Modifie séparément les hautes lumières et les ombres. Ramène du détail où c&apos;est trop clair ou trop sombre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelautomaticbwpoint</source>
        <translation>Étire les tons du noir au blanc. Contre les images ternes, sans aucun réglage.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelmanualbwpoint</source>
        <translation>Vous décidez de ce qui devient noir et blanc. Si l&apos;automatisme étire trop ou trop peu.</translation>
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
        <translation>Coussin</translation>
    </message>
    <message>
        <source>Kreis</source>
        <translation>Cercle</translation>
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
        <translation>Correction d&apos;objectif</translation>
    </message>
    <message>
        <source>Motiv</source>
        <translation>Image</translation>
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
        <translation>Barillet</translation>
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
        <translation>Largeur du cadre. Étroit, il borde l&apos;image ; large, il évoque un passe-partout.</translation>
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
        <translation>Courbe les lignes droites vers l&apos;extérieur ou l&apos;intérieur. Fiez-vous à une arête près du bord de l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Glättung</source>
        <translation>Rend le grain plus gros et plus doux. Pour l&apos;aspect des pellicules sensibles.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Körnung</source>
        <translation>Pose sur l&apos;image un grain comme celui d&apos;une pellicule. Anime les surfaces lisses et le noir et blanc.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Glättung</source>
        <translation>Étendue de la lumière des bords dans l&apos;image. Élevée, elle donne un dégradé doux.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Links</source>
        <translation>Le bord gauche éclaire l&apos;image ou l&apos;assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Oben</source>
        <translation>Le bord supérieur éclaire l&apos;image ou l&apos;assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Rechts</source>
        <translation>Le bord droit éclaire l&apos;image ou l&apos;assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Stärke</source>
        <translation>Force de l&apos;éclairage ou de l&apos;assombrissement des bords. À gauche du milieu, l&apos;effet s&apos;inverse.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Unten</source>
        <translation>Le bord inférieur éclaire l&apos;image ou l&apos;assombrit. Comme une lampe ou une ombre venant de là.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Glättung</source>
        <translation>L&apos;entourage dont la luminosité compte. Élevé, il modèle toute l&apos;image ; faible, chaque sujet.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Stärke</source>
        <translation>Renforce lumière et ombre douces ; à gauche, les égalise. Pour des images calmes sans bords durs.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Details</source>
        <translation>Détache les détails de leur entourage ou les retient. En négatif, adoucit la peau des portraits.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Glättung</source>
        <translation>L&apos;entourage qui sert de comparaison. Faible, il touche les détails fins ; élevé, aussi les grandes formes.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette Aspekt</source>
        <translation>La forme du dégradé. Du cercle aux proportions de l&apos;image.</translation>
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
        <translation>Donne à l&apos;image le grain d&apos;une pellicule. S&apos;accorde au noir et blanc et aux couleurs anciennes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBorder</source>
        <translation>Entoure l&apos;image d&apos;un cadre coloré. En dernière étape avant l&apos;impression.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensCorrection</source>
        <translation>Redresse les lignes courbées par l&apos;objectif. Pour les bâtiments et les horizons.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftBorderlight</source>
        <translation>Éclaire ou assombrit chaque bord de l&apos;image. Équilibre une lumière venant d&apos;un côté.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftContrast</source>
        <translation>Modèle la lumière sur de grandes surfaces. Pour plus d&apos;ambiance sans bords durs.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftDetail</source>
        <translation>Fait ressortir les détails en douceur ou les retient. Pour les portraits et paysages calmes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRGBContrast</source>
        <translation>Fait briller les couleurs de l&apos;intérieur. Pour les fleurs, le verre et les lumières.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelVignette</source>
        <translation>Assombrit les bords ou les éclaircit. Attire le regard sur le sujet.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Glättung</source>
        <translation>Étendue de la lueur. Faible, elle souligne les bords ; élevée, les surfaces.</translation>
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
        <translation>Soin de la recherche d&apos;endroits semblables. Plus élevé, c&apos;est plus propre et plus long.</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Stärke</source>
        <translation>Netteté des textures fines. Vérifiez l&apos;effet à 100 %.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDLumSharpen</source>
        <translation>Accentue les textures sans toucher au bruit. Plus soigné et plus lent qu&apos;« Accentuer ».</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSharpen</source>
        <translation>Accentue les bords fins sans changer les couleurs. De préférence en dernier filtre.</translation>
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
        <translation>Réduire le bruit du ciel</translation>
    </message>
    <message>
        <source>Himmelfarbe</source>
        <translation>Couleur du ciel</translation>
    </message>
    <message>
        <source>chromatische Aberrationen korrigieren</source>
        <translation>Corriger l&apos;aberration chromatique</translation>
    </message>
    <message>
        <source>kantenerhaltende Weichzeichnung</source>
        <translation>Lissage préservant les bords</translation>
    </message>
    <message>
        <source>tooltip CO CA Radius</source>
        <translation>La zone où les franges colorées sont cherchées. Plus grande pour les franges larges.</translation>
    </message>
    <message>
        <source>tooltip CO CA Schärfe</source>
        <translation>Décolore les franges le long des bords. Restez assez bas pour garder les vraies couleurs.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Abdunkeln</source>
        <translation>Assombrit l&apos;image sous la lueur. L&apos;aura ressort davantage.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Intensität</source>
        <translation>Éclat de l&apos;aura. Un peu évoque un objectif doux, beaucoup un rêve.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Radius</source>
        <translation>Étendue de l&apos;aura. Plus grande, elle rend la lumière plus égale.</translation>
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
        <translation>Quantité de texture conservée. Plus à droite, l&apos;image devient plus douce.</translation>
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
        <translation>Supprime les franges colorées des objectifs le long des bords. De préférence en premier filtre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGaussAura</source>
        <translation>Pose un halo doux sur l&apos;image. Pour des portraits et des fleurs de rêve.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelImageSmooth</source>
        <translation>Lisse les surfaces et s&apos;arrête aux bords. Pour la peau, les arrière-plans et le bruit fort.</translation>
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
        <translation>Macro-détail</translation>
    </message>
    <message>
        <source>Mikrodetail</source>
        <translation>Micro-détail</translation>
    </message>
    <message>
        <source>Tonemapping Fattal</source>
        <translation>Tone mapping Fattal</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMfattal</source>
        <translation>Ramène de grands écarts de luminosité à ce qu&apos;un écran peut montrer. Pour les sujets au ciel clair et aux ombres profondes.</translation>
    </message>
    <message>
        <source>tooltip TM Intensität</source>
        <translation>Force de l&apos;adaptation de la luminosité à l&apos;entourage. Élevée, elle révèle plus de détails dans les clairs et les ombres.</translation>
    </message>
    <message>
        <source>tooltip TM Lichtkompression</source>
        <translation>Retient les zones très claires. Contre un ciel éblouissant.</translation>
    </message>
    <message>
        <source>tooltip TM Makrodetail</source>
        <translation>Sans effet sur l&apos;image. La valeur est conservée avec le préréglage.</translation>
    </message>
    <message>
        <source>tooltip TM Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip TM Mikrodetail</source>
        <translation>Sans effet sur l&apos;image. La valeur est conservée avec le préréglage.</translation>
    </message>
    <message>
        <source>tooltip TM Radius</source>
        <translation>La zone où la luminosité est comparée. Petite pour les détails, grande pour le naturel.</translation>
    </message>
    <message>
        <source>Bogenminuten</source>
        <translation>Minutes d&apos;arc</translation>
    </message>
    <message>
        <source>Drehung</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Horizont ausrichten</source>
        <translation>Aligner l&apos;horizon</translation>
    </message>
    <message>
        <source>Motiv verkleinern</source>
        <translation>Réduire l&apos;image</translation>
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
        <translation>Réduit l&apos;image et laisse de la place autour. Pour un cadre ou un texte au bord.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Bogenminuten</source>
        <translation>Tourne l&apos;image par petits pas. Pour redresser l&apos;horizon ou des murs.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zentrum</source>
        <translation>Le point autour duquel l&apos;image tourne. Placez-le sur l&apos;horizon.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zoom</source>
        <translation>Agrandit l&apos;image. Cache les coins vides après la rotation.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Twist</source>
        <translation>Tourne le centre autrement que les bords. Crée un tourbillon dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Winkel</source>
        <translation>Tourne l&apos;image autour d&apos;un point. Pour des cadrages obliques et des photos penchées.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zentrum</source>
        <translation>Le point autour duquel l&apos;image tourne. Il reste à sa place.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zoom</source>
        <translation>Agrandit l&apos;image. Cache les coins vides après la rotation.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddFrame</source>
        <translation>Réduit l&apos;image dans sa surface. Fait de la place pour un cadre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHorizon</source>
        <translation>Tourne l&apos;image jusqu&apos;à dix degrés. Pour les photos légèrement penchées.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRotate</source>
        <translation>Tourne librement l&apos;image autour d&apos;un point. Avec un tourbillon si vous le souhaitez.</translation>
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
        <translation>Structure</translation>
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
        <translation>Jusqu&apos;où le brouillard s&apos;étend à partir de la ligne.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Dichte</source>
        <translation>À quel point le brouillard voile l&apos;image.</translation>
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
        <translation>L&apos;intensité du flou loin de la ligne.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Schärfegrenze</source>
        <translation>L&apos;image reste nette le long de cette ligne.</translation>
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
        <translation>Élevée, elle garde la luminosité des zones teintées ; faible, le filtre les assombrit.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Position</source>
        <translation>Le long de cette ligne, l&apos;image reste telle quelle.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Helligkeit</source>
        <translation>À quel point l&apos;image s&apos;assombrit ou s&apos;éclaircit loin de la ligne.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Weichheit</source>
        <translation>Élevée, elle fait commencer le dégradé plus tard et plus doucement.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltColor</source>
        <translation>Teinte l&apos;image comme un filtre dégradé, d&apos;autant plus qu&apos;on s&apos;éloigne d&apos;une ligne.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltFog</source>
        <translation>Étend des nappes de brouillard le long d&apos;une ligne.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltGamma</source>
        <translation>Assombrit ou éclaircit l&apos;image comme un filtre gris dégradé, pour le ciel par exemple.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltShift</source>
        <translation>Ne garde nette qu&apos;une bande, si bien que la scène ressemble à une maquette.</translation>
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
        <translation>D&apos;un voile laiteux à un film clair qui ne brille que dans ses plis.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbton</source>
        <translation>La couleur de la matière dont le relief semble fait.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbtonung</source>
        <translation>Dans quelle mesure la teinte remplace les couleurs de l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Glättung</source>
        <translation>Élevé, il ne laisse au relief que les grandes formes.</translation>
    </message>
    <message>
        <source>tooltip CO AddReflector Farbe</source>
        <translation>La couleur du réflecteur. L&apos;or réchauffe, le blanc reste neutre.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Lichtschärfe</source>
        <translation>Élevée, elle resserre et éclaircit les reflets et creuse les ombres.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Position</source>
        <translation>D&apos;où vient la lumière. Plus elle est loin du centre, plus elle est rasante.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Radius</source>
        <translation>La largeur des lumières et des ombres le long des contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddReflector</source>
        <translation>Éclaire le sujet d&apos;un côté d&apos;une lumière colorée, comme un réflecteur de studio.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightTuner</source>
        <translation>Rééclaire l&apos;image : ce qui fait face à la lumière s&apos;éclaircit, le reste s&apos;assombrit.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPlastics</source>
        <translation>Couvre l&apos;image d&apos;un film brillant qui se plisse le long des contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRelief</source>
        <translation>Fait de l&apos;image un relief doux et teinté, comme en bronze ou en terre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWaxPaint</source>
        <translation>Donne à l&apos;image l&apos;aspect d&apos;un modelage en cire.</translation>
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
        <translation>Reflets d&apos;objectif</translation>
    </message>
    <message>
        <source>Mond</source>
        <translation>Lune</translation>
    </message>
    <message>
        <source>Neumond</source>
        <translation>Nouvelle lune</translation>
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
        <translation>Losange</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>Rectangle</translation>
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
        <translation>L&apos;étendue et l&apos;éclat de la lueur autour de l&apos;éclair.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Breite</source>
        <translation>L&apos;épaisseur de l&apos;éclair.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Dynamik</source>
        <translation>L&apos;ampleur des zigzags de l&apos;éclair.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Energie</source>
        <translation>Avec plus d&apos;énergie, l&apos;éclair est plus lumineux et va plus loin.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Farbton</source>
        <translation>La couleur de la lumière.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Position</source>
        <translation>L&apos;éclair part du premier point et vise le second.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Teilung</source>
        <translation>La fréquence à laquelle l&apos;éclair se ramifie.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Variation</source>
        <translation>Chaque réglage donne un autre éclair.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Form</source>
        <translation>De l&apos;étoile et du losange au quasi-carré, en passant par le cercle au milieu.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Größe</source>
        <translation>Jusqu&apos;où la lumière s&apos;étend dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Intensität</source>
        <translation>L&apos;éclat de la lumière.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Lichtquelle</source>
        <translation>L&apos;emplacement de la lumière dans l&apos;image.</translation>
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
        <translation>Du blanc au rouge d&apos;une lune basse, en passant par le jaune.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Größe</source>
        <translation>La taille de la lune.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Intensität</source>
        <translation>L&apos;éclat de la lune.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Leuchten</source>
        <translation>L&apos;étendue et l&apos;éclat du halo autour de la lune.</translation>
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
        <translation>Le nombre de plis et d&apos;ondulations du rideau.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Höhe</source>
        <translation>La hauteur du rideau.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Intensität</source>
        <translation>L&apos;éclat du rideau.</translation>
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
        <translation>Où l&apos;arc commence à gauche.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Bogen rechts</source>
        <translation>Où l&apos;arc se termine à droite.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Breite</source>
        <translation>La largeur de la bande de couleurs.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Intensität</source>
        <translation>L&apos;éclat de l&apos;arc.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Position</source>
        <translation>Déplace l&apos;arc. Son centre se trouve un peu sous ce point.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Radius</source>
        <translation>L&apos;envergure de l&apos;arc.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Dichte</source>
        <translation>Le nombre d&apos;étoiles.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Größe</source>
        <translation>La taille des étoiles les plus brillantes.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelfarbe</source>
        <translation>La couleur du ciel dans votre image. Les étoiles n&apos;apparaissent que sur elle.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelschärfe</source>
        <translation>Élevée, seul ce qui est très proche de la couleur du ciel compte comme ciel.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Horizont</source>
        <translation>Les étoiles ne brillent qu&apos;au-dessus de cette hauteur et pâlissent à son approche.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlash</source>
        <translation>Dessine dans l&apos;image un éclair ramifié et sa lueur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensFlare</source>
        <translation>Ajoute un contre-jour avec la chaîne de ses reflets dans l&apos;objectif.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensGlow</source>
        <translation>Place une lueur rayonnante dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMoon</source>
        <translation>Place dans le ciel une lune dans la phase de votre choix.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolarLight</source>
        <translation>Suspend dans le ciel le rideau ondoyant d&apos;une aurore polaire.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRegenbogen</source>
        <translation>Tend un arc-en-ciel sur l&apos;image.</translation>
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
        <translation>Base</translation>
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
        <translation>INUTILISÉ</translation>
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
        <translation>Agitation</translation>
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
        <translation>L&apos;éclat du feu.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Kohäsion</source>
        <translation>À quel point les formes de l&apos;image dévient les flammes.</translation>
    </message>
    <message>
        <source>tooltip AR Fire LEER</source>
        <translation>Sans effet sur l&apos;image.</translation>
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
        <translation>À quel point la fumée voile l&apos;image.</translation>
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
        <translation>À quel point les formes de l&apos;image dévient la fumée.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke LEER</source>
        <translation>Sans effet sur l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Variation</source>
        <translation>Chaque réglage donne d&apos;autres tourbillons.</translation>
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
        <translation>Fait jaillir des flammes des contours. Les formes déterminent ce qui brûle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFluidKirlian</source>
        <translation>Fait couler l&apos;image comme de la peinture fraîche.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelKirlian</source>
        <translation>Fait jaillir la lumière de tous les contours comme une décharge électrique.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSmoke</source>
        <translation>Fait monter de la fumée des contours. Les formes déterminent ce qui fume.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftKirlian</source>
        <translation>Estompe l&apos;image le long de ses dégradés de luminosité, comme au pinceau doux.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Glättung</source>
        <translation>Élevé, les traînées ne suivent que les grandes formes et s&apos;apaisent.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Kohäsion</source>
        <translation>À gauche, le clair s&apos;étend ; à droite, le sombre.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Länge</source>
        <translation>Jusqu&apos;où les couleurs s&apos;étalent.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Basis</source>
        <translation>Si les rayons vont vers le côté sombre ou le côté clair d&apos;un contour.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Farbton</source>
        <translation>La couleur dans laquelle s&apos;achèvent les rayons.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Glättung</source>
        <translation>Élevé, les traînées ne suivent que les grandes formes et s&apos;apaisent.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Kohäsion</source>
        <translation>Au milieu, les rayons sont droits ; de chaque côté, les formes de l&apos;image les courbent.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Leuchten</source>
        <translation>L&apos;éclat des rayons.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Länge</source>
        <translation>La portée des rayons.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Original</source>
        <translation>Ce qui reste de l&apos;image sous la lueur. À 0, celle-ci est sur fond noir.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Unruhe</source>
        <translation>Fait trembler et s&apos;effilocher les rayons au hasard.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Glättung</source>
        <translation>Élevé, les traînées ne suivent que les grandes formes et s&apos;apaisent.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Kohäsion</source>
        <translation>À gauche, le clair s&apos;étend ; à droite, le sombre.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Länge</source>
        <translation>Jusqu&apos;où les couleurs s&apos;étalent.</translation>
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
        <translation>Émetteur</translation>
    </message>
    <message>
        <source>Glasscheibe</source>
        <translation>Vitre</translation>
    </message>
    <message>
        <source>Luftblasen</source>
        <translation>Bulles d&apos;air</translation>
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
        <translation>L&apos;éclat des bulles.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Position</source>
        <translation>La source d&apos;où viennent les bulles.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Dichte</source>
        <translation>La densité des traits.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Intensität</source>
        <translation>L&apos;opacité de chaque trait.</translation>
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
        <translation>De la bruine à l&apos;averse.</translation>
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
        <translation>De l&apos;eau calme aux fortes vagues.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Horizont</source>
        <translation>L&apos;eau commence à cette hauteur.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Intensität</source>
        <translation>À quel point le reflet cache le fond.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Winkel</source>
        <translation>Plus le regard rase l&apos;eau, plus le reflet est tassé.</translation>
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
        <translation>À quel point le verre déforme et ombre l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip GE GlasStruct Struktur</source>
        <translation>La taille des creux du verre.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAirBubbles</source>
        <translation>Fait monter des bulles d&apos;air comme sous l&apos;eau.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGlasStruct</source>
        <translation>Montre l&apos;image comme à travers une vitre de verre martelé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHatching</source>
        <translation>Redessine l&apos;image à traits obliques dans ses propres couleurs.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRain</source>
        <translation>Fait pleuvoir dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelReflection</source>
        <translation>Change le bas de l&apos;image en une eau où se reflète le haut.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSnow</source>
        <translation>Fait neiger dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoapBubbles</source>
        <translation>Fait flotter dans l&apos;image des bulles de savon irisées.</translation>
    </message>
    <message>
        <source>3D-Schneedecke</source>
        <translation>Manteau neigeux 3D</translation>
    </message>
    <message>
        <source>3D-Struktur</source>
        <translation>Structure 3D</translation>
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
        <translation>Défaut d&apos;exposition</translation>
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
        <translation>Structure (surimpression)</translation>
    </message>
    <message>
        <source>Struktur (Feuerwerk)</source>
        <translation>Structure (feu d&apos;artifice)</translation>
    </message>
    <message>
        <source>Struktur (Filmrahmen)</source>
        <translation>Structure (bord de film)</translation>
    </message>
    <message>
        <source>Struktur (Glow)</source>
        <translation>Structure (lueur)</translation>
    </message>
    <message>
        <source>Struktur (Leinen)</source>
        <translation>Structure (lin)</translation>
    </message>
    <message>
        <source>Struktur (Licht)</source>
        <translation>Structure (lumière)</translation>
    </message>
    <message>
        <source>Struktur (Metalle)</source>
        <translation>Structure (métaux)</translation>
    </message>
    <message>
        <source>Struktur (Papier)</source>
        <translation>Structure (papier)</translation>
    </message>
    <message>
        <source>Struktur (Projektion)</source>
        <translation>Structure (projection)</translation>
    </message>
    <message>
        <source>Struktur (Puzzle)</source>
        <translation>Structure (puzzle)</translation>
    </message>
    <message>
        <source>Struktur (Risse)</source>
        <translation>Structure (craquelures)</translation>
    </message>
    <message>
        <source>Struktur (Spot)</source>
        <translation>Structure (spot)</translation>
    </message>
    <message>
        <source>Struktur (Staub)</source>
        <translation>Structure (poussière)</translation>
    </message>
    <message>
        <source>Struktur (Stein)</source>
        <translation>Structure (pierre)</translation>
    </message>
    <message>
        <source>Struktur (Stoffe)</source>
        <translation>Structure (tissus)</translation>
    </message>
    <message>
        <source>Struktur (Tonung)</source>
        <translation>Structure (virage)</translation>
    </message>
    <message>
        <source>Struktur (Vignette)</source>
        <translation>Structure (vignettage)</translation>
    </message>
    <message>
        <source>Struktur (Wellen)</source>
        <translation>Structure (vagues)</translation>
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
        <translation>Compose l&apos;image de petits cubes ombrés.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFaultExposure</source>
        <translation>Ajoute des brûlures et des traînées, comme sur un film voilé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlags</source>
        <translation>Superpose à l&apos;image le drapeau d&apos;un pays.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHWMotiv</source>
        <translation>Superpose à l&apos;image des citrouilles, chauves-souris, fantômes et autres figures effrayantes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightBorder</source>
        <translation>Illumine les bords de l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMotiv</source>
        <translation>Superpose à l&apos;image un ballon, une chaussure, une coupe, un maillot ou un terrain.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCloth</source>
        <translation>Donne à l&apos;image l&apos;aspect d&apos;une impression sur tissu.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCrack</source>
        <translation>Couvre l&apos;image de craquelures, comme un vieux vernis ou une terre sèche.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDouble</source>
        <translation>Expose l&apos;image une seconde fois : à elle-même, à des nuages, des arbres, des montagnes ou une ville.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDust</source>
        <translation>Parsème l&apos;image de poussières, de cheveux et de peluches, comme un vieux film.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFilmframe</source>
        <translation>Donne à l&apos;image le bord d&apos;une pellicule, avec rayures et taches si vous le souhaitez.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFirework</source>
        <translation>Place un feu d&apos;artifice dans le ciel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureGlow</source>
        <translation>Place dans l&apos;image une lueur colorée au large halo.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLight</source>
        <translation>Laisse entrer une lumière colorée, comme par un boîtier mal fermé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLinen</source>
        <translation>Donne à l&apos;image l&apos;aspect d&apos;une peinture sur toile.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureMetal</source>
        <translation>Pose l&apos;image sur une tôle brillante en lumière rasante.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePaper</source>
        <translation>Donne à l&apos;image l&apos;aspect d&apos;un tirage sur papier grenu, vergé ou froissé.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureProjection</source>
        <translation>Montre l&apos;image comme une diapositive projetée sur un mur ou un drap.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePuzzle</source>
        <translation>Découpe l&apos;image en pièces de puzzle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureSpot</source>
        <translation>Ajoute le faisceau d&apos;un projecteur.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureStone</source>
        <translation>Donne à l&apos;image l&apos;aspect d&apos;une peinture sur roche, mur ou pavés.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureTone</source>
        <translation>Teinte l&apos;image de nuages ou de dégradés de couleur. Sa luminosité est conservée.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureVignette</source>
        <translation>Assombrit ou éclaircit le pourtour de l&apos;image selon la forme choisie.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureWave</source>
        <translation>Montre l&apos;image comme sous une eau agitée.</translation>
    </message>
    <message>
        <source>tooltip TX 3dsnowcover Belichtung</source>
        <translation>Éclaircit la neige même là où l&apos;image est sombre.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Radius</source>
        <translation>Jusqu&apos;où le semis s&apos;étend devant et derrière cette distance.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Tiefe</source>
        <translation>À quelle distance le semis est le plus dense.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Dichte</source>
        <translation>Le nombre de particules répandues sur l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Intensität</source>
        <translation>À quel point la texture se voit dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Typ</source>
        <translation>La texture qui agit sur l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Größe</source>
        <translation>La taille de chaque particule.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Größe</source>
        <translation>La taille des cubes. Dans l&apos;image finale ils paraissent plus petits que dans l&apos;aperçu.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Rand</source>
        <translation>La largeur des joints noirs entre les cubes.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Transparenz</source>
        <translation>Laisse transparaître les détails de l&apos;image à travers les cubes.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Aura</source>
        <translation>Jusqu&apos;où et avec quel éclat la lumière pénètre dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Größe</source>
        <translation>Repousse la lumière au-delà des bords de l&apos;image, si bien qu&apos;on en voit moins.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Farbton</source>
        <translation>Fait tourner les couleurs de la texture sur le cercle chromatique.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Feinheit</source>
        <translation>Combien de fois le motif se répète dans l&apos;image. Les valeurs élevées le rendent plus fin.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Größe</source>
        <translation>La taille de la texture dans l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Lichtquelle</source>
        <translation>D&apos;où la lumière tombe sur la surface.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Maskierung</source>
        <translation>Où le filtre agit, selon la luminosité. Cela permet par exemple de protéger les ombres ou les hautes lumières.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Position</source>
        <translation>Déplace la texture sur l&apos;image.</translation>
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
        <translation>À quel point la surface inégale déforme l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Winkel</source>
        <translation>Fait tourner la texture sur l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDouble Kontrast</source>
        <translation>Le contraste de la seconde exposition. Tout à gauche il n&apos;en reste qu&apos;un voile gris.</translation>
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
        <translation>Fait trembler les étincelles : plus la valeur est haute, plus leurs traînées sont granuleuses.</translation>
    </message>
    <message>
        <source>tooltip TX StructureLight Intensität</source>
        <translation>L&apos;éclat de la lumière ajoutée.</translation>
    </message>
    <message>
        <source>tooltip TX StructurePaper Farbton</source>
        <translation>La couleur du papier, que prend l&apos;image.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Belichtung</source>
        <translation>Plus elle est longue, plus l&apos;image l&apos;emporte sur le mur.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Perspektive</source>
        <translation>Vers la gauche le centre de l&apos;image est agrandi, vers la droite on en voit davantage.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Spiegelung</source>
        <translation>Renverse l&apos;image, comme dans un sténopé.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Farbton</source>
        <translation>La couleur du faisceau.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Sättigung</source>
        <translation>Vers la droite la faible lueur s&apos;efface et seul le cœur du faisceau demeure.</translation>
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
        <translation>Vers la gauche le pourtour s&apos;éclaircit, vers la droite il s&apos;assombrit.</translation>
    </message>
</context>
</TS>
