<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_GB" sourcelanguage="de_DE">
<context>
    <name>HDROperators.xml</name>
    <message>
        <source>Durchschnitt</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>Entrauschung</source>
        <translation>Denoise</translation>
    </message>
    <message>
        <source>Focus Glättung</source>
        <translation>Focus smoothing</translation>
    </message>
    <message>
        <source>Focus Stacking Lin</source>
        <translation>Focus stacking linear</translation>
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
        <translation>Focus stacking pyramid MCE</translation>
    </message>
    <message>
        <source>Focus Stacking Pyramid MSE</source>
        <translation>Focus stacking pyramid MSE</translation>
    </message>
    <message>
        <source>Focus Stacking RGB</source>
        <translation>Focus stacking RGB</translation>
    </message>
    <message>
        <source>Focus Stacking Varianz</source>
        <translation>Focus stacking variance</translation>
    </message>
    <message>
        <source>Halo-Anpassung</source>
        <translation>Halo adjustment</translation>
    </message>
    <message>
        <source>Halo-Ausgleich</source>
        <translation>Halo removal</translation>
    </message>
    <message>
        <source>Kontrastgrenze</source>
        <translation>Contrast limit</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radius</translation>
    </message>
    <message>
        <source>fein</source>
        <translation>fine</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>grob</source>
        <translation>coarse</translation>
    </message>
    <message>
        <source>hart</source>
        <translation>hard</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>low</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>sharp</translation>
    </message>
    <message>
        <source>tooltip Entrauschung</source>
        <translation>Reduces noise before the sharpness is compared. Helps with photos taken at high sensitivity.</translation>
    </message>
    <message>
        <source>tooltip Halo Anpassung</source>
        <translation>Shifts the weight between bright and dark photos. Use it against fringes at strong contrasts.</translation>
    </message>
    <message>
        <source>tooltip Halo Ausgleich</source>
        <translation>At 0, sharpness is measured in smaller copies of the photos, at 100 at every pixel. The rims of near things then mostly glow more; what helps against that is “Focus smoothing” 5.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Glättung</source>
        <translation>Blends the photos more softly into each other. High values calm patches, low ones keep fine edges such as hairs and antennae. If the rim of something near glows, set it to 5.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Kontrastgrenze</source>
        <translation>Weaker differences do not count as sharpness. Raise it when noise is taken for detail.</translation>
    </message>
    <message>
        <source>tooltip Lumetra Radius</source>
        <translation>The area in which the sharpness of the photos is compared. Small values suit fine texture, large ones calm areas.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRaverage</source>
        <translation>Averages all photos. For series with the same focus, to reduce noise.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstacklin</source>
        <translation>Finds sharpness by plain differences in brightness. For subjects with clear edges; the result comes out softer than with the other methods.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstacklum</source>
        <translation>Finds sharpness by how much brighter or darker a place is than its surroundings. For subjects that stand out from their background.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackmce</source>
        <translation>Finds sharpness by the mean contrast. The best start for most series.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackmse</source>
        <translation>Finds sharpness by the squared contrast. Brings out fine detail.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackpyramidmce</source>
        <translation>Compares the mean contrast at several picture sizes. For noisy photos and large, calm areas.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackpyramidmse</source>
        <translation>Compares the squared contrast at several picture sizes. For noisy photos with fine detail.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackrgb</source>
        <translation>Finds sharpness in all three colours. For colourful subjects of even brightness.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDRfocusstackvar</source>
        <translation>Finds sharpness by the spread of brightness. For subjects with dense, even texture.</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>soft</translation>
    </message>
</context>
<context>
    <name>PPOperators.xml</name>
    <message>
        <source>3D-DepthOfField</source>
        <translation>3D depth of field</translation>
    </message>
    <message>
        <source>Bereich</source>
        <translation>Range</translation>
    </message>
    <message>
        <source>Leuchten</source>
        <translation>Glow</translation>
    </message>
    <message>
        <source>Präzision</source>
        <translation>Precision</translation>
    </message>
    <message>
        <source>Sättigung</source>
        <translation>Saturation</translation>
    </message>
    <message>
        <source>Tiefe</source>
        <translation>Depth</translation>
    </message>
    <message>
        <source>Typ</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Unschärfe</source>
        <translation>Blur</translation>
    </message>
    <message>
        <source>Winkel</source>
        <translation>Angle</translation>
    </message>
    <message>
        <source>breit</source>
        <translation>wide</translation>
    </message>
    <message>
        <source>gering</source>
        <translation>low</translation>
    </message>
    <message>
        <source>hinten</source>
        <translation>back</translation>
    </message>
    <message>
        <source>hoch</source>
        <translation>high</translation>
    </message>
    <message>
        <source>idx1</source>
        <translation>round</translation>
    </message>
    <message>
        <source>idx7</source>
        <translation>drop</translation>
    </message>
    <message>
        <source>links</source>
        <translation>left</translation>
    </message>
    <message>
        <source>niedrig</source>
        <translation>low</translation>
    </message>
    <message>
        <source>rechts</source>
        <translation>right</translation>
    </message>
    <message>
        <source>schmal</source>
        <translation>narrow</translation>
    </message>
    <message>
        <source>schwach</source>
        <translation>weak</translation>
    </message>
    <message>
        <source>stark</source>
        <translation>strong</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Bereich</source>
        <translation>How deep the sharp zone is. Wide shows the whole subject, narrow lifts it out of its surroundings.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Leuchten</source>
        <translation>Makes bright spots glow in the blur. Lovely with lights and reflections in the background.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Präzision</source>
        <translation>How precisely the blur is calculated. Low is quick for trying out, high suits the finished picture.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Sättigung</source>
        <translation>How strong the colours of the blurred areas are. Less draws the eye to the subject.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Tiefe</source>
        <translation>The depth that stays sharp. Set it to your subject.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Typ</source>
        <translation>The shape of the aperture, which spots of light take on. Round looks natural, other shapes playful.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Unschärfe</source>
        <translation>How much the rest of the picture is blurred. A lot looks like a wide aperture.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddof Winkel</source>
        <translation>Turns the shape of the aperture. Round spots of light stay as they are.</translation>
    </message>
    <message>
        <source>tooltip Geometry</source>
        <translation>Limits the filter to an area of the picture. Useful when only part of the subject needs it.</translation>
    </message>
    <message>
        <source>tooltip LayerEffekt Combo</source>
        <translation>How the filter’s result mixes with the picture. “Normal” replaces it; other modes lighten, darken or emphasise.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3ddof</source>
        <translation>Blurs all that lies in front of the subject or behind it. Like a wide aperture, chosen afterwards.</translation>
    </message>
    <message>
        <source>vorn</source>
        <translation>front</translation>
    </message>
    <message>
        <source>Blauanteil</source>
        <translation>Blue</translation>
    </message>
    <message>
        <source>Cyananteil</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Entfärbung</source>
        <translation>Fade colours</translation>
    </message>
    <message>
        <source>Farbe</source>
        <translation>Colour</translation>
    </message>
    <message>
        <source>Farbfilter</source>
        <translation>Colour filter</translation>
    </message>
    <message>
        <source>Farbleuchtkraft</source>
        <translation>Colour intensity</translation>
    </message>
    <message>
        <source>Farbtemperatur</source>
        <translation>Colour temperature</translation>
    </message>
    <message>
        <source>Farbton</source>
        <translation>Hue</translation>
    </message>
    <message>
        <source>Farbton hinzumischen</source>
        <translation>Mix in a hue</translation>
    </message>
    <message>
        <source>Gelbanteil</source>
        <translation>Yellow</translation>
    </message>
    <message>
        <source>Graustufenumwandlung</source>
        <translation>Greyscale</translation>
    </message>
    <message>
        <source>Grünanteil</source>
        <translation>Green</translation>
    </message>
    <message>
        <source>Intensität</source>
        <translation>Intensity</translation>
    </message>
    <message>
        <source>Maskierung</source>
        <translation>Mask</translation>
    </message>
    <message>
        <source>Rotanteil</source>
        <translation>Red</translation>
    </message>
    <message>
        <source>Stärke</source>
        <translation>Strength</translation>
    </message>
    <message>
        <source>Temperatur</source>
        <translation>Temperature</translation>
    </message>
    <message>
        <source>Violettanteil</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>farbig</source>
        <translation>vivid</translation>
    </message>
    <message>
        <source>farblos</source>
        <translation>pale</translation>
    </message>
    <message>
        <source>kalt</source>
        <translation>cool</translation>
    </message>
    <message>
        <source>links drehen</source>
        <translation>left</translation>
    </message>
    <message>
        <source>manueller Weißabgleich</source>
        <translation>Manual white balance</translation>
    </message>
    <message>
        <source>rechts drehen</source>
        <translation>right</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Entfärbung</source>
        <translation>Takes the colours out of the picture. At the right end it is black and white, as seen through coloured glass.</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Farbton</source>
        <translation>The colour of the filter in front of the lens. Red darkens a blue sky, green brightens leaves.</translation>
    </message>
    <message>
        <source>tooltip CO ColorFilter Intensität</source>
        <translation>How strongly the filter glass is coloured. More separates different colours more clearly.</translation>
    </message>
    <message>
        <source>tooltip CO ColorIntensity Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO ColorIntensity Stärke</source>
        <translation>Makes colours stronger or paler. Move right for dull photos, left for calm pictures.</translation>
    </message>
    <message>
        <source>tooltip CO ColorMix Farbton</source>
        <translation>The hue that is mixed into the picture. The picker takes it from the picture itself.</translation>
    </message>
    <message>
        <source>tooltip CO ColorMix Stärke</source>
        <translation>How far all colours move towards this hue. A little ties them together, a lot bathes the picture in one tone.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTemperature Temperatur</source>
        <translation>Makes the light in the picture cooler or warmer. Corrects artificial light or gives an evening mood.</translation>
    </message>
    <message>
        <source>tooltip CO Whitebalance Farbe</source>
        <translation>This colour becomes neutral grey. Use the picker on something that should be white or grey.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Blauanteil</source>
        <translation>How bright blue colours become in the grey picture. Matters for sky and shade.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Cyananteil</source>
        <translation>How bright cyan colours become in the grey picture. Matters for water and ice.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Gelbanteil</source>
        <translation>How bright yellow colours become in the grey picture. Matters for sand, straw and blossoms.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Grünanteil</source>
        <translation>How bright green colours become in the grey picture. Matters for leaves and meadows.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Rotanteil</source>
        <translation>How bright red colours become in the grey picture. Matters for skin, brick and autumn leaves.</translation>
    </message>
    <message>
        <source>tooltip LI Greyscale Violettanteil</source>
        <translation>How bright violet colours become in the grey picture. Matters for blossoms and evening skies.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorFilter</source>
        <translation>Works like a coloured filter in front of the lens. Above all for black-and-white pictures.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorIntensity</source>
        <translation>Makes all colours stronger or paler. Enlivens photos taken in dull light.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorMix</source>
        <translation>Draws all colours towards one common tone. Gives a series a uniform style.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorTemperature</source>
        <translation>Makes the light cooler or warmer. Corrects a colour cast or sets a mood.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGreyscale</source>
        <translation>Makes a black-and-white picture and weighs each colour. This separates tones that would turn the same grey.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWhitebalance</source>
        <translation>Makes a chosen colour neutral. For pictures with a colour cast.</translation>
    </message>
    <message>
        <source>warm</source>
        <translation>warm</translation>
    </message>
    <message>
        <source>Dynamische Helligkeit</source>
        <translation>Dynamic brightness</translation>
    </message>
    <message>
        <source>Kompression</source>
        <translation>Compression</translation>
    </message>
    <message>
        <source>dunkel</source>
        <translation>dark</translation>
    </message>
    <message>
        <source>hell</source>
        <translation>bright</translation>
    </message>
    <message>
        <source>tooltip LI DynamicLuminance Intensität</source>
        <translation>Makes the picture brighter or darker without losing white or black. For photos that are wrongly exposed as a whole.</translation>
    </message>
    <message>
        <source>tooltip LI DynamicLuminance Kompression</source>
        <translation>Lifts shadows and holds highlights back. For subjects of great contrast.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDynamicLuminance</source>
        <translation>Brightens or darkens the picture, then uses the full range of tones. For wrongly exposed photos.</translation>
    </message>
    <message>
        <source>Bildleuchten</source>
        <translation>Highlight glow</translation>
    </message>
    <message>
        <source>Color Contrast</source>
        <translation>Colour contrast</translation>
    </message>
    <message>
        <source>Local Contrast</source>
        <translation>Local contrast</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radius</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Radius</source>
        <translation>How far the glow reaches around bright areas. Small for sparkle, large for soft light.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Stärke</source>
        <translation>How strong the glow is. A little softens the light, a lot looks dreamy.</translation>
    </message>
    <message>
        <source>tooltip CO Bloom Temperatur</source>
        <translation>The colour of the glow. Warm as evening sun, cool as moonlight.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Radius</source>
        <translation>The area in which colours are compared. Small brings out detail, large whole areas.</translation>
    </message>
    <message>
        <source>tooltip CO ColorContrast Stärke</source>
        <translation>Sets neighbouring colours further apart or evens them out. Enlivens pictures of similar hues.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Radius</source>
        <translation>The area in which brightness is compared. Small brings out fine texture, large the shapes.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContrast Stärke</source>
        <translation>Brings out texture; to the left it smooths. Gives depth to flat photos.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorContrast</source>
        <translation>Sets neighbouring colours apart. For leaves, stones and other subjects of similar tones.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelImageBloom</source>
        <translation>Lays a warm or cool glow around bright areas. For backlight and evening moods.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalContrast</source>
        <translation>Lifts texture from its surroundings. Makes surfaces tangible.</translation>
    </message>
    <message>
        <source>Entrauschen (Min-Max)</source>
        <translation>Denoise (min-max)</translation>
    </message>
    <message>
        <source>Schärfe</source>
        <translation>Sharpness</translation>
    </message>
    <message>
        <source>scharf</source>
        <translation>sharp</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseMinMax Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseMinMax Schärfe</source>
        <translation>Smooths calm areas and keeps edges. Move right only until the noise is gone.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseMinMax</source>
        <translation>Reduces fine noise in calm areas. A good first step before sharpening.</translation>
    </message>
    <message>
        <source>weich</source>
        <translation>soft</translation>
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
        <translation>3D anaglyph</translation>
    </message>
    <message>
        <source>3D-Brennweite/Drehung</source>
        <translation>3D focal length/rotation</translation>
    </message>
    <message>
        <source>3D-Licht</source>
        <translation>3D light</translation>
    </message>
    <message>
        <source>3D-Rotation</source>
        <translation>3D rotation</translation>
    </message>
    <message>
        <source>3D-Tiefennebel</source>
        <translation>3D depth fog</translation>
    </message>
    <message>
        <source>Anaglyph</source>
        <translation>Anaglyph</translation>
    </message>
    <message>
        <source>Beleuchtung</source>
        <translation>Lighting</translation>
    </message>
    <message>
        <source>Brennweite</source>
        <translation>Focal length</translation>
    </message>
    <message>
        <source>Drehpunkt</source>
        <translation>Pivot</translation>
    </message>
    <message>
        <source>Fokuspunkt</source>
        <translation>Focus point</translation>
    </message>
    <message>
        <source>Glanzlicht</source>
        <translation>Highlight</translation>
    </message>
    <message>
        <source>Graustufen</source>
        <translation>Greyscale</translation>
    </message>
    <message>
        <source>Halbton</source>
        <translation>Half-tone</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Lichtfarbe</source>
        <translation>Light colour</translation>
    </message>
    <message>
        <source>Nebelfarbe</source>
        <translation>Fog colour</translation>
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
        <translation>on</translation>
    </message>
    <message>
        <source>aus</source>
        <translation>off</translation>
    </message>
    <message>
        <source>grau</source>
        <translation>grey</translation>
    </message>
    <message>
        <source>groß</source>
        <translation>large</translation>
    </message>
    <message>
        <source>klein</source>
        <translation>small</translation>
    </message>
    <message>
        <source>kurz</source>
        <translation>short</translation>
    </message>
    <message>
        <source>lang</source>
        <translation>long</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Intensität</source>
        <translation>How dense the fog is. A little adds depth, a lot hides the background.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Nebelfarbe</source>
        <translation>The colour of the fog. Light grey or a tone of the background looks natural.</translation>
    </message>
    <message>
        <source>tooltip AR 3ddepthfog Tiefe</source>
        <translation>Where the fog becomes dense. Further back leaves the subject clear.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Brennweite</source>
        <translation>Moves foreground and background apart or together. Like a wide-angle or a telephoto lens.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Drehpunkt</source>
        <translation>The point about which the scene turns. Off centre, the camera seems to stand to one side.</translation>
    </message>
    <message>
        <source>tooltip AR 3dfocallength Fokuspunkt</source>
        <translation>The depth that keeps its size. Set it to your subject.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Glanzlicht</source>
        <translation>How much surfaces shine that face the lamp. More brings out the relief.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Lichtfarbe</source>
        <translation>The colour of the lamp. Warm tones look like candlelight.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Position</source>
        <translation>Where the lamp stands in the picture. Light from the side shows texture best.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Radius</source>
        <translation>How far the light reaches. What lies outside gets dark.</translation>
    </message>
    <message>
        <source>tooltip AR 3dlight Tiefe</source>
        <translation>How far to the front or back the lamp stands. At the back, its light grazes the surface.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Anaglyph</source>
        <translation>Shows two views for red-cyan glasses. With the glasses on, the subject looks three-dimensional.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Beleuchtung</source>
        <translation>Lights the turned relief. This keeps its shapes visible.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Horizontal</source>
        <translation>Turns the relief about its horizontal axis. Shows the subject from above or below.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Perspektive</source>
        <translation>How close the camera is. Strong makes the front larger and the space deeper.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Tiefe</source>
        <translation>Turns the relief within the picture. Makes up for a slanted view.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Typus</source>
        <translation>How the relief is drawn. The initial value suits photos.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Vertikal</source>
        <translation>Turns the relief about its vertical axis. Shows the subject from the left or right.</translation>
    </message>
    <message>
        <source>tooltip AR 3drotation Zoom</source>
        <translation>Enlarges or shrinks the view. Shrink it when corners are cut off.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Fokuspunkt</source>
        <translation>The depth at which both views meet. What lies there seems to stand on the screen.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Graustufen</source>
        <translation>Takes the colours out of both views. Helps when strong colours flicker through the glasses.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Halbton</source>
        <translation>Gives the red eye the brightness of all colours. Calmer to look at with red subjects.</translation>
    </message>
    <message>
        <source>tooltip AR 3dstereo Stärke</source>
        <translation>How far foreground and background lie apart. Too much strains the eyes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3ddepthfog</source>
        <translation>Lets the background vanish in fog. Separates the subject from busy surroundings.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dfocallength</source>
        <translation>Shows the scene as if with another lens or from the side. Uses the depth map.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dlight</source>
        <translation>Puts a lamp into the scene that follows the relief of the depth map. For light that grazes surfaces.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3drotation</source>
        <translation>Turns the subject as a relief in space. Shows how deep it is.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dstereo</source>
        <translation>Turns the depth map into a picture for red-cyan glasses. For series with clear depth.</translation>
    </message>
    <message>
        <source>Blau</source>
        <translation>Blue</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Farbpalette</source>
        <translation>Colour palette</translation>
    </message>
    <message>
        <source>Farbtöne belichten</source>
        <translation>Expose hues</translation>
    </message>
    <message>
        <source>Gelb</source>
        <translation>Yellow</translation>
    </message>
    <message>
        <source>Grün</source>
        <translation>Green</translation>
    </message>
    <message>
        <source>Himmelblau</source>
        <translation>Sky blue</translation>
    </message>
    <message>
        <source>Königsblau</source>
        <translation>Royal blue</translation>
    </message>
    <message>
        <source>Lila</source>
        <translation>Purple</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Negativ</source>
        <translation>Negative</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>Rot</source>
        <translation>Red</translation>
    </message>
    <message>
        <source>Sepia Tönung</source>
        <translation>Sepia tone</translation>
    </message>
    <message>
        <source>Violett</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Gelb</source>
        <translation>Yellow colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Grün</source>
        <translation>Green colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Himmelblau</source>
        <translation>Sky blue colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Königsblau</source>
        <translation>Deep blue colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Lila</source>
        <translation>Purple colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Magenta</source>
        <translation>Magenta colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Orange</source>
        <translation>Orange colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO ColorPalette Rot</source>
        <translation>Red colours become stronger or paler. At the left end they vanish.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Blau</source>
        <translation>Brightens or darkens blue colours. Matters for sky and shade.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Cyan</source>
        <translation>Brightens or darkens cyan colours. Matters for water and ice.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Gelb</source>
        <translation>Brightens or darkens yellow colours. Matters for sand, straw and blossoms.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Grün</source>
        <translation>Brightens or darkens green colours. Matters for leaves and meadows.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Rot</source>
        <translation>Brightens or darkens red colours. Matters for skin, brick and autumn leaves.</translation>
    </message>
    <message>
        <source>tooltip CO HueExpose Violett</source>
        <translation>Brightens or darkens violet colours. Matters for blossoms and evening skies.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Farbton</source>
        <translation>The tone that colours the picture. Brown looks like an old photo.</translation>
    </message>
    <message>
        <source>tooltip CO Sepia Maskierung</source>
        <translation>How much each brightness is toned. Spare the highlights to keep white white.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorPalette</source>
        <translation>Makes individual colours stronger or paler. This can leave only the red of a blossom, for instance.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHueExpose</source>
        <translation>Brightens or darkens individual colours. For a deeper sky, for example.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelNegative</source>
        <translation>Inverts all colours. Turns negatives that you have photographed into pictures.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSepia</source>
        <translation>Colours the picture in a single tone. For the look of old prints.</translation>
    </message>
    <message>
        <source>50% grau</source>
        <translation>grey</translation>
    </message>
    <message>
        <source>Gamma Korrektur</source>
        <translation>Gamma</translation>
    </message>
    <message>
        <source>Gradationskurve</source>
        <translation>Tone curve</translation>
    </message>
    <message>
        <source>Helligkeit</source>
        <translation>Brightness</translation>
    </message>
    <message>
        <source>Helligkeit Kontrast Gamma</source>
        <translation>Brightness, contrast, gamma</translation>
    </message>
    <message>
        <source>Kontrast</source>
        <translation>Contrast</translation>
    </message>
    <message>
        <source>Licht/Schatten anpassen</source>
        <translation>Highlights and shadows</translation>
    </message>
    <message>
        <source>Lichter abschneiden</source>
        <translation>Clip highlights</translation>
    </message>
    <message>
        <source>Lichter anpassen</source>
        <translation>Highlights</translation>
    </message>
    <message>
        <source>Schatten abschneiden</source>
        <translation>Clip shadows</translation>
    </message>
    <message>
        <source>Schatten anpassen</source>
        <translation>Shadows</translation>
    </message>
    <message>
        <source>Schwarzpunkt</source>
        <translation>Black point</translation>
    </message>
    <message>
        <source>Weißpunkt</source>
        <translation>White point</translation>
    </message>
    <message>
        <source>automatischer Schwarz/Weißpunkt</source>
        <translation>Automatic black/white point</translation>
    </message>
    <message>
        <source>dunkler</source>
        <translation>darker</translation>
    </message>
    <message>
        <source>heller</source>
        <translation>brighter</translation>
    </message>
    <message>
        <source>manueller Schwarz/Weißpunkt</source>
        <translation>Manual black/white point</translation>
    </message>
    <message>
        <source>schwarz</source>
        <translation>black</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Gamma Korrektur</source>
        <translation>Brightens or darkens the midtones. Black and white stay as they are.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Helligkeit</source>
        <translation>Makes the whole picture brighter or darker. For small corrections of the exposure.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Kontrast</source>
        <translation>Widens or narrows the gap between bright and dark. Helps flat or harsh pictures.</translation>
    </message>
    <message>
        <source>tooltip LI BasicTools Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI GradationLagrange Gradationskurve</source>
        <translation>Sets for each brightness how bright it becomes. A slight S shape adds contrast.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Lichter abschneiden</source>
        <translation>Anything brighter than this value is held to it. Tames glaring areas.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Lichter anpassen</source>
        <translation>Makes only bright areas brighter or darker. Moving left brings detail to a pale sky.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten abschneiden</source>
        <translation>Anything darker than this value turns black. Hides noise in deep shadows.</translation>
    </message>
    <message>
        <source>tooltip LI LightShadow Schatten anpassen</source>
        <translation>Makes only dark areas brighter or darker. Moving right shows more detail in shadows.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Schwarzpunkt</source>
        <translation>Anything darker turns black, the rest is stretched. Clears a grey haze.</translation>
    </message>
    <message>
        <source>tooltip LI manualbwpoint Weißpunkt</source>
        <translation>Anything brighter turns white, the rest is stretched. Gives sparkle to dark photos.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBasicTools</source>
        <translation>The three basic controls of exposure. For quick corrections of the whole picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradationLagrange</source>
        <translation>Shapes the brightness with a curve. For fine work on contrast.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightShadow</source>
        <translation>Changes highlights and shadows separately. Brings detail back where it is too bright or too dark.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelautomaticbwpoint</source>
        <translation>Stretches the tones from black to white. Helps flat pictures; it has no sliders.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelmanualbwpoint</source>
        <translation>You decide what becomes black and what white. For when the automatic stretches too much or too little.</translation>
    </message>
    <message>
        <source>weiß</source>
        <translation>white</translation>
    </message>
    <message>
        <source>Breite</source>
        <translation>Width</translation>
    </message>
    <message>
        <source>Details</source>
        <translation>Details</translation>
    </message>
    <message>
        <source>Glättung</source>
        <translation>Smoothing</translation>
    </message>
    <message>
        <source>Intensives Leuchten</source>
        <translation>Intense glow</translation>
    </message>
    <message>
        <source>Kissen</source>
        <translation>pincushion</translation>
    </message>
    <message>
        <source>Kreis</source>
        <translation>circle</translation>
    </message>
    <message>
        <source>Körnung</source>
        <translation>Grain</translation>
    </message>
    <message>
        <source>Körnung hinzufügen</source>
        <translation>Add grain</translation>
    </message>
    <message>
        <source>Links</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Linsenkorrektur</source>
        <translation>Lens correction</translation>
    </message>
    <message>
        <source>Motiv</source>
        <translation>picture</translation>
    </message>
    <message>
        <source>Oben</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Rahmen</source>
        <translation>Frame</translation>
    </message>
    <message>
        <source>Randfarbe</source>
        <translation>Frame colour</translation>
    </message>
    <message>
        <source>Randlicht-Verteilung</source>
        <translation>Edge light</translation>
    </message>
    <message>
        <source>Rechts</source>
        <translation>Right</translation>
    </message>
    <message>
        <source>Rundung</source>
        <translation>Roundness</translation>
    </message>
    <message>
        <source>Seitenverhältnis</source>
        <translation>Aspect ratio</translation>
    </message>
    <message>
        <source>Tonne</source>
        <translation>barrel</translation>
    </message>
    <message>
        <source>Unten</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Vignettierung</source>
        <translation>Vignette</translation>
    </message>
    <message>
        <source>Weiche Details</source>
        <translation>Soft details</translation>
    </message>
    <message>
        <source>Weicher Kontrast</source>
        <translation>Soft contrast</translation>
    </message>
    <message>
        <source>tooltip AR Border Breite</source>
        <translation>How wide the frame is. Narrow edges the picture, wide looks like a mount.</translation>
    </message>
    <message>
        <source>tooltip AR Border Randfarbe</source>
        <translation>The colour of the frame. White and black nearly always fit.</translation>
    </message>
    <message>
        <source>tooltip AR Border Rundung</source>
        <translation>Rounds the corners and softens the inner edge. At the left end it stays straight and hard.</translation>
    </message>
    <message>
        <source>tooltip GE LensCorrection Position</source>
        <translation>The centre of the distortion. Move it only for cropped photos.</translation>
    </message>
    <message>
        <source>tooltip GE LensCorrection Stärke</source>
        <translation>Bends straight lines outwards or inwards. Go by an edge near the border of the picture.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Glättung</source>
        <translation>Makes the grain coarser and softer. For the look of fast film.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Körnung</source>
        <translation>Lays a grain like that of film over the picture. Enlivens smooth areas and black-and-white pictures.</translation>
    </message>
    <message>
        <source>tooltip LI AddGrain Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Glättung</source>
        <translation>How far the light of the edges reaches in. High gives a gentle gradient.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Links</source>
        <translation>The left edge shines into the picture or darkens it. Like a lamp or a shadow from there.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Oben</source>
        <translation>The top edge shines into the picture or darkens it. Like a lamp or a shadow from there.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Rechts</source>
        <translation>The right edge shines into the picture or darkens it. Like a lamp or a shadow from there.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Stärke</source>
        <translation>How strongly the edges shine or darken. Left of the middle the effect is reversed.</translation>
    </message>
    <message>
        <source>tooltip LI SoftBorderlight Unten</source>
        <translation>The bottom edge shines into the picture or darkens it. Like a lamp or a shadow from there.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Glättung</source>
        <translation>The surroundings whose brightness counts. High shapes the light of the whole picture, low that of individual subjects.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContrast Stärke</source>
        <translation>Strengthens soft light and shade; to the left it evens them out. For calm pictures without hard edges.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Details</source>
        <translation>Lifts details from their surroundings or holds them back. Negative values give portraits soft skin.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Glättung</source>
        <translation>The surroundings that are compared. Low affects fine detail, high also large shapes.</translation>
    </message>
    <message>
        <source>tooltip LI SoftDetail Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette Aspekt</source>
        <translation>The shape of the gradient, from a circle to the proportions of the picture.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette Farbton</source>
        <translation>The colour into which the edges fade. White keeps them neutral.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette position</source>
        <translation>The centre of the gradient. Place it on your subject.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette schärfe</source>
        <translation>How quickly the gradient sets in. Low keeps it discreet.</translation>
    </message>
    <message>
        <source>tooltip LI Vignette vignette</source>
        <translation>Darkens the edges or brightens them. Dark edges draw the eye to the middle.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddGrain</source>
        <translation>Gives the picture the grain of film. Goes with black and white and old colours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBorder</source>
        <translation>Puts a coloured frame around the picture. As the last step before printing.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensCorrection</source>
        <translation>Straightens lines that the lens has bent. For buildings and horizons.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftBorderlight</source>
        <translation>Lets each edge of the picture shine or darken. Evens out light from one side.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftContrast</source>
        <translation>Shapes the light over large areas. For more mood without hard edges.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftDetail</source>
        <translation>Brings out details gently or holds them back. For portraits and calm landscapes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRGBContrast</source>
        <translation>Makes colours glow from within. For blossoms, glass and lights.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelVignette</source>
        <translation>Darkens the edges or brightens them. Draws the eye to the subject.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Glättung</source>
        <translation>How far the glow reaches. Low brings out edges, high whole areas.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Leuchten</source>
        <translation>Makes bright colours shine and dark ones deeper. For blossoms, glass and evening light.</translation>
    </message>
    <message>
        <source>tooltip SM SoftRGBContrast Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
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
        <translation>Quality</translation>
    </message>
    <message>
        <source>Schärfen</source>
        <translation>Sharpen</translation>
    </message>
    <message>
        <source>Schärfen Luminance (HD)</source>
        <translation>Sharpen luminance (HD)</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Qualität</source>
        <translation>How thoroughly similar spots are searched for. Higher is cleaner and takes longer.</translation>
    </message>
    <message>
        <source>tooltip EH Sharpen Stärke</source>
        <translation>How clearly fine texture stands out. Check the effect at 100%.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDLumSharpen</source>
        <translation>Sharpens texture and leaves noise alone. More thorough and slower than “Sharpen”.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSharpen</source>
        <translation>Sharpens fine edges without changing colours. Best as the last filter.</translation>
    </message>
    <message>
        <source>Abdunkeln</source>
        <translation>Darken</translation>
    </message>
    <message>
        <source>Aura</source>
        <translation>Aura</translation>
    </message>
    <message>
        <source>Himmel entrauschen</source>
        <translation>Denoise sky</translation>
    </message>
    <message>
        <source>Himmelfarbe</source>
        <translation>Sky colour</translation>
    </message>
    <message>
        <source>chromatische Aberrationen korrigieren</source>
        <translation>Correct colour fringes</translation>
    </message>
    <message>
        <source>kantenerhaltende Weichzeichnung</source>
        <translation>Edge-preserving smoothing</translation>
    </message>
    <message>
        <source>tooltip CO CA Radius</source>
        <translation>The area that is searched for colour fringes. Larger for wide fringes.</translation>
    </message>
    <message>
        <source>tooltip CO CA Schärfe</source>
        <translation>Takes the colour out of fringes along edges. Keep it low enough for true colours to stay.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Abdunkeln</source>
        <translation>Darkens the picture below the glow. This makes the aura stand out.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Intensität</source>
        <translation>How brightly the aura glows. A little looks like a soft-focus lens, a lot like a dream.</translation>
    </message>
    <message>
        <source>tooltip CO GaussAura Radius</source>
        <translation>How far the aura reaches. Larger makes the light more even.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Radius</source>
        <translation>The area that is smoothed. Larger also calms wide patches.</translation>
    </message>
    <message>
        <source>tooltip CO Smooth Schärfe</source>
        <translation>How much texture is kept. Further right, the picture gets softer.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Color</source>
        <translation>Only this colour is smoothed. Take it from the sky with the picker.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Radius</source>
        <translation>The area that is smoothed. Larger also calms wide patches.</translation>
    </message>
    <message>
        <source>tooltip EH SkySmooth Schärfe</source>
        <translation>How much the sky is smoothed. Low values keep the clouds.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChromaticAberration</source>
        <translation>Removes coloured fringes that lenses cause along edges. Best as the first filter.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGaussAura</source>
        <translation>Lays a soft glow over the picture. For dreamy portraits and blossoms.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelImageSmooth</source>
        <translation>Smooths areas and stops at edges. For skin, backgrounds and heavy noise.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSkySmooth</source>
        <translation>Smooths only areas in the colour of the sky. For noise or blotches there.</translation>
    </message>
    <message>
        <source>Lichtkompression</source>
        <translation>Light compression</translation>
    </message>
    <message>
        <source>Makrodetail</source>
        <translation>Macro detail</translation>
    </message>
    <message>
        <source>Mikrodetail</source>
        <translation>Micro detail</translation>
    </message>
    <message>
        <source>Tonemapping Fattal</source>
        <translation>Tone mapping: Fattal</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMfattal</source>
        <translation>Brings great differences in brightness into the range of a screen. For subjects with a bright sky and deep shadows.</translation>
    </message>
    <message>
        <source>tooltip TM Intensität</source>
        <translation>How strongly brightness is matched to the surroundings. A lot shows more detail in light and shade.</translation>
    </message>
    <message>
        <source>tooltip TM Lichtkompression</source>
        <translation>Holds very bright areas back. Tames a glaring sky.</translation>
    </message>
    <message>
        <source>tooltip TM Makrodetail</source>
        <translation>Has no effect on the picture. The value is kept with the preset.</translation>
    </message>
    <message>
        <source>tooltip TM Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip TM Mikrodetail</source>
        <translation>Has no effect on the picture. The value is kept with the preset.</translation>
    </message>
    <message>
        <source>tooltip TM Radius</source>
        <translation>The area in which brightness is compared. Small brings out detail, large looks more natural.</translation>
    </message>
    <message>
        <source>Bogenminuten</source>
        <translation>Arc minutes</translation>
    </message>
    <message>
        <source>Drehung</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Horizont ausrichten</source>
        <translation>Straighten horizon</translation>
    </message>
    <message>
        <source>Motiv verkleinern</source>
        <translation>Shrink picture</translation>
    </message>
    <message>
        <source>Twist</source>
        <translation>Twist</translation>
    </message>
    <message>
        <source>Zentrum</source>
        <translation>Centre</translation>
    </message>
    <message>
        <source>tooltip GE AddFrame Zentrum</source>
        <translation>The point that stays in place while shrinking. This moves the subject off centre.</translation>
    </message>
    <message>
        <source>tooltip GE AddFrame Zoom</source>
        <translation>Shrinks the picture and leaves room around it. For a frame or a text at the edge.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Bogenminuten</source>
        <translation>Turns the picture in fine steps. Use it to straighten the horizon or walls.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zentrum</source>
        <translation>The point about which the picture turns. Place it on the horizon.</translation>
    </message>
    <message>
        <source>tooltip GE Horizon Zoom</source>
        <translation>Enlarges the picture. Hides the empty corners after turning.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Twist</source>
        <translation>Turns the middle by a different angle from the edges. Puts a whirl into the picture.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Winkel</source>
        <translation>Turns the picture about a point. For slanted views and tilted photos.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zentrum</source>
        <translation>The point about which the picture turns. It stays in its place.</translation>
    </message>
    <message>
        <source>tooltip GE Rotate Zoom</source>
        <translation>Enlarges the picture. Hides the empty corners after turning.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddFrame</source>
        <translation>Shrinks the picture within its area. Makes room for a frame.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHorizon</source>
        <translation>Turns the picture by up to ten degrees. For photos that are slightly tilted.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRotate</source>
        <translation>Turns the picture freely about a point. With a whirl if you like.</translation>
    </message>
    <message>
        <source>Dichte</source>
        <translation>Density</translation>
    </message>
    <message>
        <source>Farbverlauf</source>
        <translation>Colour gradient</translation>
    </message>
    <message>
        <source>Helligkeitsverlauf</source>
        <translation>Brightness gradient</translation>
    </message>
    <message>
        <source>Nebel</source>
        <translation>Fog</translation>
    </message>
    <message>
        <source>Schärfegrenze</source>
        <translation>Line of focus</translation>
    </message>
    <message>
        <source>Struktur</source>
        <translation>Texture</translation>
    </message>
    <message>
        <source>Tilt Shift</source>
        <translation>Tilt-shift</translation>
    </message>
    <message>
        <source>Weichheit</source>
        <translation>Softness</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Breite</source>
        <translation>How far the fog reaches from the line.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Dichte</source>
        <translation>How much the fog veils the picture.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Farbton</source>
        <translation>The colour of the fog.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Position</source>
        <translation>The fog is thickest along this line.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Struktur</source>
        <translation>Higher values let bright places show through the fog.</translation>
    </message>
    <message>
        <source>tooltip AR TiltFog Typ</source>
        <translation>The shape of the wisps.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Breite</source>
        <translation>How wide the sharp strip is.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Farbe</source>
        <translation>Makes the colours paler, or as strong as those of toys.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Radius</source>
        <translation>How blurred the picture gets far from the line.</translation>
    </message>
    <message>
        <source>tooltip AR TiltShift Schärfegrenze</source>
        <translation>The picture stays sharp along this line.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Breite</source>
        <translation>Higher values bring the tint closer to the line.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Farbton</source>
        <translation>The colour of the filter.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Intensität</source>
        <translation>Higher values keep the brightness of what is tinted; with lower ones the filter darkens it.</translation>
    </message>
    <message>
        <source>tooltip CO TiltColor Position</source>
        <translation>Along this line the picture stays as it is.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Helligkeit</source>
        <translation>How dark or bright the picture gets far from the line.</translation>
    </message>
    <message>
        <source>tooltip LI TiltGamma Weichheit</source>
        <translation>Higher values let the gradient set in later and more gently.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltColor</source>
        <translation>Tints the picture like a graduated filter, the more the further from a line.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltFog</source>
        <translation>Lays wisps of fog over the picture along a line.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltGamma</source>
        <translation>Darkens or brightens the picture like a graduated grey filter, for the sky for example.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTiltShift</source>
        <translation>Keeps only a strip sharp, so that the scene looks like a model.</translation>
    </message>
    <message>
        <source>Farbtonung</source>
        <translation>Toning</translation>
    </message>
    <message>
        <source>Folie</source>
        <translation>Plastic</translation>
    </message>
    <message>
        <source>Foto-Reflektor</source>
        <translation>Photo reflector</translation>
    </message>
    <message>
        <source>Lichtquelle</source>
        <translation>Light source</translation>
    </message>
    <message>
        <source>Lichtschärfe</source>
        <translation>Light sharpness</translation>
    </message>
    <message>
        <source>Lichttuner</source>
        <translation>Light tuner</translation>
    </message>
    <message>
        <source>Transparenz</source>
        <translation>Transparency</translation>
    </message>
    <message>
        <source>Wachsbild</source>
        <translation>Wax picture</translation>
    </message>
    <message>
        <source>Weiches Relief</source>
        <translation>Soft relief</translation>
    </message>
    <message>
        <source>fein</source>
        <translation>fine</translation>
    </message>
    <message>
        <source>grob</source>
        <translation>coarse</translation>
    </message>
    <message>
        <source>solide</source>
        <translation>solid</translation>
    </message>
    <message>
        <source>tooltip AR Plastics Details</source>
        <translation>How wide the creases of the film are.</translation>
    </message>
    <message>
        <source>tooltip AR Plastics Transparenz</source>
        <translation>From a milky coat to a clear film that shines only at its creases.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbton</source>
        <translation>The colour of the material that the relief seems made of.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Farbtonung</source>
        <translation>How far the tint replaces the picture’s own colours.</translation>
    </message>
    <message>
        <source>tooltip AR SoftRelief Glättung</source>
        <translation>Higher values leave only the large shapes in the relief.</translation>
    </message>
    <message>
        <source>tooltip CO AddReflector Farbe</source>
        <translation>The colour of the reflector. Gold warms, white stays neutral.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Lichtschärfe</source>
        <translation>Higher values make the highlights narrower and brighter and the shadows deeper.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Position</source>
        <translation>Where the light comes from. The further from the centre, the lower it falls.</translation>
    </message>
    <message>
        <source>tooltip LI LightTuner Radius</source>
        <translation>How wide light and shade become along the contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAddReflector</source>
        <translation>Brightens the subject from one side with coloured light, like a studio reflector.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightTuner</source>
        <translation>Relights the picture: what faces the light gets brighter, what turns away darker.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPlastics</source>
        <translation>Lays a glossy plastic film over the picture that creases along the contours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftRelief</source>
        <translation>Turns the picture into a soft, toned relief as if of bronze or clay.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWaxPaint</source>
        <translation>Makes the picture look as if modelled in wax.</translation>
    </message>
    <message>
        <source>50</source>
        <translation>50</translation>
    </message>
    <message>
        <source>Blitz</source>
        <translation>Lightning</translation>
    </message>
    <message>
        <source>Bogen links</source>
        <translation>Left end</translation>
    </message>
    <message>
        <source>Bogen rechts</source>
        <translation>Right end</translation>
    </message>
    <message>
        <source>Dynamik</source>
        <translation>Dynamics</translation>
    </message>
    <message>
        <source>Energie</source>
        <translation>Energy</translation>
    </message>
    <message>
        <source>Fluktuation</source>
        <translation>Fluctuation</translation>
    </message>
    <message>
        <source>Form</source>
        <translation>Shape</translation>
    </message>
    <message>
        <source>Größe</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Himmelschärfe</source>
        <translation>Sky selectivity</translation>
    </message>
    <message>
        <source>Horizont</source>
        <translation>Horizon</translation>
    </message>
    <message>
        <source>Höhe</source>
        <translation>Height</translation>
    </message>
    <message>
        <source>Lichtschein</source>
        <translation>Glow of light</translation>
    </message>
    <message>
        <source>Linsenreflexion</source>
        <translation>Lens flare</translation>
    </message>
    <message>
        <source>Mond</source>
        <translation>Moon</translation>
    </message>
    <message>
        <source>Neumond</source>
        <translation>new moon</translation>
    </message>
    <message>
        <source>Phase</source>
        <translation>Phase</translation>
    </message>
    <message>
        <source>Polarlicht</source>
        <translation>Aurora</translation>
    </message>
    <message>
        <source>Raute</source>
        <translation>diamond</translation>
    </message>
    <message>
        <source>Rechteck</source>
        <translation>rectangle</translation>
    </message>
    <message>
        <source>Regenbogen</source>
        <translation>Rainbow</translation>
    </message>
    <message>
        <source>Sternenhimmel</source>
        <translation>Starry sky</translation>
    </message>
    <message>
        <source>Strahlen</source>
        <translation>Rays</translation>
    </message>
    <message>
        <source>Teilung</source>
        <translation>Forking</translation>
    </message>
    <message>
        <source>Variante</source>
        <translation>Variant</translation>
    </message>
    <message>
        <source>Variation</source>
        <translation>Variation</translation>
    </message>
    <message>
        <source>Weiß</source>
        <translation>White</translation>
    </message>
    <message>
        <source>tooltip AR Flash Aura</source>
        <translation>How far and how brightly the bolt lights its surroundings.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Breite</source>
        <translation>How thick the bolt is.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Dynamik</source>
        <translation>How wildly the bolt zigzags.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Energie</source>
        <translation>With more energy the bolt is brighter and reaches further.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Farbton</source>
        <translation>The colour of the light.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Position</source>
        <translation>The bolt starts at the first point and heads for the second.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Teilung</source>
        <translation>How often the bolt forks.</translation>
    </message>
    <message>
        <source>tooltip AR Flash Variation</source>
        <translation>Each setting gives a different bolt.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Form</source>
        <translation>From a star and a diamond through the circle in the middle to almost a square.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Größe</source>
        <translation>How far the light spreads into the picture.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Intensität</source>
        <translation>How bright the light is.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Lichtquelle</source>
        <translation>Where the light is in the picture.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Strahlen</source>
        <translation>How many rays come from the light.</translation>
    </message>
    <message>
        <source>tooltip AR LensFlare Stärke</source>
        <translation>How clearly the rays stand out.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Farbe</source>
        <translation>From white through yellow to the red of a low moon.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Größe</source>
        <translation>How large the moon is.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Intensität</source>
        <translation>How brightly the moon shines.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Leuchten</source>
        <translation>How wide and bright the halo around the moon is.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Phase</source>
        <translation>In the middle the moon is full. To either side it becomes a crescent and vanishes.</translation>
    </message>
    <message>
        <source>tooltip AR Moon Position</source>
        <translation>The centre of the moon.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Fluktuation</source>
        <translation>How many folds and waves the curtain has.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Höhe</source>
        <translation>How tall the curtain is.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Intensität</source>
        <translation>How brightly the curtain shines.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Position</source>
        <translation>The curtain follows this line.</translation>
    </message>
    <message>
        <source>tooltip AR PolarLight Variante</source>
        <translation>Each setting gives a different curtain.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Bogen links</source>
        <translation>Where the bow begins on the left.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Bogen rechts</source>
        <translation>Where the bow ends on the right.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Breite</source>
        <translation>How wide the band of colours is.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Intensität</source>
        <translation>How brightly the bow shines.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Position</source>
        <translation>Moves the bow. Its centre lies some way below this point.</translation>
    </message>
    <message>
        <source>tooltip AR Regenbogen Radius</source>
        <translation>How wide the bow spans.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Dichte</source>
        <translation>How many stars appear.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Größe</source>
        <translation>How large the brightest stars become.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelfarbe</source>
        <translation>The colour of the sky in your picture. Stars appear only on it.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Himmelschärfe</source>
        <translation>With higher values, only what comes very close to the sky colour counts as sky.</translation>
    </message>
    <message>
        <source>tooltip AR Stars Horizont</source>
        <translation>Stars appear only above this height and fade towards it.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlash</source>
        <translation>Draws a forked bolt of lightning and its glow into the picture. In large photos it looks different from the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensFlare</source>
        <translation>Adds backlight with the chain of its reflections in the lens.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLensGlow</source>
        <translation>Puts a radiant glow of light into the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMoon</source>
        <translation>Puts a moon of any phase into the sky.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolarLight</source>
        <translation>Hangs the waving curtain of an aurora into the sky.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRegenbogen</source>
        <translation>Spans a rainbow over the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStars</source>
        <translation>Darkens the sky and scatters stars over it.</translation>
    </message>
    <message>
        <source>wenige</source>
        <translation>few</translation>
    </message>
    <message>
        <source>zunehmend</source>
        <translation>waxing</translation>
    </message>
    <message>
        <source>Basis</source>
        <translation>Side</translation>
    </message>
    <message>
        <source>Feuer</source>
        <translation>Fire</translation>
    </message>
    <message>
        <source>Flammen</source>
        <translation>Flames</translation>
    </message>
    <message>
        <source>Hitze</source>
        <translation>Heat</translation>
    </message>
    <message>
        <source>Kirlian Leuchten</source>
        <translation>Kirlian glow</translation>
    </message>
    <message>
        <source>Kirlian Weichzeichnung</source>
        <translation>Kirlian blur</translation>
    </message>
    <message>
        <source>Kohäsion</source>
        <translation>Cohesion</translation>
    </message>
    <message>
        <source>LEER</source>
        <translation>No effect</translation>
    </message>
    <message>
        <source>Länge</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>Original</translation>
    </message>
    <message>
        <source>Rauch</source>
        <translation>Smoke</translation>
    </message>
    <message>
        <source>Unruhe</source>
        <translation>Jitter</translation>
    </message>
    <message>
        <source>Verflüssigen</source>
        <translation>Liquefy</translation>
    </message>
    <message>
        <source>Wind</source>
        <translation>Wind</translation>
    </message>
    <message>
        <source>Wirbel</source>
        <translation>Swirl</translation>
    </message>
    <message>
        <source>tooltip AR Fire Aura</source>
        <translation>How strongly the firelight lights its surroundings.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Farbton</source>
        <translation>The colour of the flames.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Flammen</source>
        <translation>From many small tongues to large, calm flames.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Hitze</source>
        <translation>How brightly the fire burns.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Kohäsion</source>
        <translation>How much the shapes of the picture deflect the flames.</translation>
    </message>
    <message>
        <source>tooltip AR Fire LEER</source>
        <translation>Has no effect on the picture.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Länge</source>
        <translation>How high the flames leap.</translation>
    </message>
    <message>
        <source>tooltip AR Fire Wind</source>
        <translation>Drives the flames to the left or right.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Dichte</source>
        <translation>How much the smoke veils the picture.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Farbton</source>
        <translation>The colour of the smoke.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Glättung</source>
        <translation>From fine threads to soft clouds.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Kohäsion</source>
        <translation>How much the shapes of the picture deflect the smoke.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke LEER</source>
        <translation>Has no effect on the picture.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Variation</source>
        <translation>Each setting gives different swirls.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Wind</source>
        <translation>Drives the smoke to the left or right.</translation>
    </message>
    <message>
        <source>tooltip AR Smoke Wirbel</source>
        <translation>How strongly the smoke swirls as it rises.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFire</source>
        <translation>Lets flames leap from the contours. Use shapes to choose what burns. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFluidKirlian</source>
        <translation>Lets the picture run like wet paint. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelKirlian</source>
        <translation>Lets light stream out of all contours like an electric discharge. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSmoke</source>
        <translation>Lets smoke rise from the contours. Use shapes to choose what smokes. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftKirlian</source>
        <translation>Smears the picture along its gradients of brightness as if with a soft brush. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Glättung</source>
        <translation>With higher values the trails follow only the large shapes and become calmer.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Kohäsion</source>
        <translation>To the left the bright areas spread, to the right the dark ones.</translation>
    </message>
    <message>
        <source>tooltip SM FluidKirlian Länge</source>
        <translation>How far the colours run.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Basis</source>
        <translation>Whether the rays run to the dark or the bright side of a contour.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Farbton</source>
        <translation>The colour into which the rays fade.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Glättung</source>
        <translation>With higher values the trails follow only the large shapes and become calmer.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Kohäsion</source>
        <translation>In the middle the rays are straight; to either side the shapes of the picture bend them.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Leuchten</source>
        <translation>How brightly the rays glow.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Länge</source>
        <translation>How far the rays reach.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Original</source>
        <translation>How much of the picture remains under the glow. At 0 it stands on black.</translation>
    </message>
    <message>
        <source>tooltip SM Kirlian Unruhe</source>
        <translation>Lets the rays tremble and fray at random.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Glättung</source>
        <translation>With higher values the trails follow only the large shapes and become calmer.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Kohäsion</source>
        <translation>To the left the bright areas spread, to the right the dark ones.</translation>
    </message>
    <message>
        <source>tooltip SM SoftKirlian Länge</source>
        <translation>How far the colours run.</translation>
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
        <translation>Refraction</translation>
    </message>
    <message>
        <source>Emitter</source>
        <translation>Scatter</translation>
    </message>
    <message>
        <source>Glasscheibe</source>
        <translation>Glass pane</translation>
    </message>
    <message>
        <source>Luftblasen</source>
        <translation>Air bubbles</translation>
    </message>
    <message>
        <source>Regen</source>
        <translation>Rain</translation>
    </message>
    <message>
        <source>Richtung</source>
        <translation>Direction</translation>
    </message>
    <message>
        <source>Schnee</source>
        <translation>Snow</translation>
    </message>
    <message>
        <source>Schraffur</source>
        <translation>Hatching</translation>
    </message>
    <message>
        <source>Seifenblasen</source>
        <translation>Soap bubbles</translation>
    </message>
    <message>
        <source>Spiegelung</source>
        <translation>Reflection</translation>
    </message>
    <message>
        <source>flach</source>
        <translation>flat</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Dichte</source>
        <translation>How many bubbles there are.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Emitter</source>
        <translation>How widely the bubbles scatter around their source.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Größe</source>
        <translation>How large the largest bubbles become.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Intensität</source>
        <translation>How brightly the bubbles gleam.</translation>
    </message>
    <message>
        <source>tooltip AR AirBubbles Position</source>
        <translation>The source that the bubbles come from.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Dichte</source>
        <translation>How close the strokes lie.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Intensität</source>
        <translation>How opaque each stroke is.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Länge</source>
        <translation>How long the strokes are.</translation>
    </message>
    <message>
        <source>tooltip AR Hatching Richtung</source>
        <translation>To which side the strokes run.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Dichte</source>
        <translation>From a drizzle to a cloudburst.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Länge</source>
        <translation>How long the trails of the drops are.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Richtung</source>
        <translation>To which side the wind drives the rain.</translation>
    </message>
    <message>
        <source>tooltip AR Rain Transparenz</source>
        <translation>Higher values leave the rain barely visible.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Brechung</source>
        <translation>From still water to strong waves.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Horizont</source>
        <translation>The water begins at this height.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Intensität</source>
        <translation>How much the mirror image hides the ground.</translation>
    </message>
    <message>
        <source>tooltip AR Reflection Winkel</source>
        <translation>The lower the view onto the water, the more the mirror image is squeezed.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Dichte</source>
        <translation>From single flakes to a blizzard.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Größe</source>
        <translation>How large the nearest flakes are.</translation>
    </message>
    <message>
        <source>tooltip AR Snow Intensität</source>
        <translation>How bright the flakes are.</translation>
    </message>
    <message>
        <source>tooltip GE GlasStruct Brechung</source>
        <translation>How strongly the glass distorts and shades the picture.</translation>
    </message>
    <message>
        <source>tooltip GE GlasStruct Struktur</source>
        <translation>How large the dents in the glass are.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAirBubbles</source>
        <translation>Lets air bubbles rise as if under water.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGlasStruct</source>
        <translation>Shows the picture as if through a pane of textured glass.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHatching</source>
        <translation>Redraws the picture with slanted strokes in its own colours. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRain</source>
        <translation>Makes it rain in the picture. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelReflection</source>
        <translation>Turns the lower part of the picture into water that mirrors the upper part.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSnow</source>
        <translation>Makes it snow in the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoapBubbles</source>
        <translation>Lets shimmering soap bubbles float through the picture.</translation>
    </message>
    <message>
        <source>3D-Schneedecke</source>
        <translation>3D snow cover</translation>
    </message>
    <message>
        <source>3D-Struktur</source>
        <translation>3D texture</translation>
    </message>
    <message>
        <source>Belichtung</source>
        <translation>Exposure</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dsnowcover</source>
        <translation>Lets snow fall and settle on the relief of the depth map.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dstructure</source>
        <translation>Strews leaves, stones, blossoms or sparks over a range of depths. Near ones are larger.</translation>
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
        <translation>Faulty exposure</translation>
    </message>
    <message>
        <source>Feinheit</source>
        <translation>Fineness</translation>
    </message>
    <message>
        <source>Flaggen</source>
        <translation>Flags</translation>
    </message>
    <message>
        <source>Lichter</source>
        <translation>Highlights</translation>
    </message>
    <message>
        <source>Lichtrahmen</source>
        <translation>Light frame</translation>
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
        <translation>Embossing</translation>
    </message>
    <message>
        <source>Rand</source>
        <translation>Border</translation>
    </message>
    <message>
        <source>Schatten</source>
        <translation>Shadows</translation>
    </message>
    <message>
        <source>Struktur (Doppelbelichtung)</source>
        <translation>Texture (double exposure)</translation>
    </message>
    <message>
        <source>Struktur (Feuerwerk)</source>
        <translation>Texture (fireworks)</translation>
    </message>
    <message>
        <source>Struktur (Filmrahmen)</source>
        <translation>Texture (film frame)</translation>
    </message>
    <message>
        <source>Struktur (Glow)</source>
        <translation>Texture (glow)</translation>
    </message>
    <message>
        <source>Struktur (Leinen)</source>
        <translation>Texture (linen)</translation>
    </message>
    <message>
        <source>Struktur (Licht)</source>
        <translation>Texture (light)</translation>
    </message>
    <message>
        <source>Struktur (Metalle)</source>
        <translation>Texture (metals)</translation>
    </message>
    <message>
        <source>Struktur (Papier)</source>
        <translation>Texture (paper)</translation>
    </message>
    <message>
        <source>Struktur (Projektion)</source>
        <translation>Texture (projection)</translation>
    </message>
    <message>
        <source>Struktur (Puzzle)</source>
        <translation>Texture (jigsaw)</translation>
    </message>
    <message>
        <source>Struktur (Risse)</source>
        <translation>Texture (cracks)</translation>
    </message>
    <message>
        <source>Struktur (Spot)</source>
        <translation>Texture (spotlight)</translation>
    </message>
    <message>
        <source>Struktur (Staub)</source>
        <translation>Texture (dust)</translation>
    </message>
    <message>
        <source>Struktur (Stein)</source>
        <translation>Texture (stone)</translation>
    </message>
    <message>
        <source>Struktur (Stoffe)</source>
        <translation>Texture (fabrics)</translation>
    </message>
    <message>
        <source>Struktur (Tonung)</source>
        <translation>Texture (toning)</translation>
    </message>
    <message>
        <source>Struktur (Vignette)</source>
        <translation>Texture (vignette)</translation>
    </message>
    <message>
        <source>Struktur (Wellen)</source>
        <translation>Texture (waves)</translation>
    </message>
    <message>
        <source>Vignette</source>
        <translation>Vignette</translation>
    </message>
    <message>
        <source>Würfel</source>
        <translation>Cubes</translation>
    </message>
    <message>
        <source>Zufall</source>
        <translation>Randomness</translation>
    </message>
    <message>
        <source>bleichen</source>
        <translation>bleach</translation>
    </message>
    <message>
        <source>tief</source>
        <translation>deep</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelCubify</source>
        <translation>Builds the picture from small shaded cubes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFaultExposure</source>
        <translation>Adds burns and streaks, as on a film that has seen light.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFlags</source>
        <translation>Lays the flag of a country over the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHWMotiv</source>
        <translation>Lays pumpkins, bats, ghosts and other spooky figures over the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightBorder</source>
        <translation>Makes the edges of the picture glow.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMotiv</source>
        <translation>Lays a ball, boot, cup, shirt or pitch over the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCloth</source>
        <translation>Makes the picture look printed on cloth.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureCrack</source>
        <translation>Covers the picture with cracks, like old varnish or dry earth.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDouble</source>
        <translation>Exposes the picture a second time: to itself, or to clouds, trees, mountains or a city.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureDust</source>
        <translation>Strews dust, hairs and lint over the picture, as on an old film.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFilmframe</source>
        <translation>Gives the picture the border of a film, with scratches and stains if you like.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureFirework</source>
        <translation>Puts glowing fireworks into the sky.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureGlow</source>
        <translation>Puts a coloured glow with a wide halo into the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLight</source>
        <translation>Lets coloured light into the picture, as through a leaky camera.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureLinen</source>
        <translation>Makes the picture look painted on canvas.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureMetal</source>
        <translation>Lays the picture on a shiny sheet of metal in raking light.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePaper</source>
        <translation>Makes the picture look printed on rough, ribbed or crumpled paper.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureProjection</source>
        <translation>Shows the picture like a slide projected onto a wall or a sheet.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructurePuzzle</source>
        <translation>Cuts the picture into the pieces of a jigsaw.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureSpot</source>
        <translation>Adds the cone of a spotlight.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureStone</source>
        <translation>Makes the picture look painted on rock, a wall or a pavement.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureTone</source>
        <translation>Tints the picture with clouds or gradients of colour. Its brightness stays.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureVignette</source>
        <translation>Darkens or brightens the rim of the picture in a chosen shape.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStructureWave</source>
        <translation>Shows the picture as if under rippling water.</translation>
    </message>
    <message>
        <source>tooltip TX 3dsnowcover Belichtung</source>
        <translation>Also brightens the snow where the picture is dark.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Radius</source>
        <translation>How far in front of that distance and behind it the strewing reaches.</translation>
    </message>
    <message>
        <source>tooltip TX 3dstructure Tiefe</source>
        <translation>The distance at which the strewing is densest.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Dichte</source>
        <translation>How many particles are strewn over the picture.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Intensität</source>
        <translation>How clearly the texture shows in the picture.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Typ</source>
        <translation>The texture that acts on the picture.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Größe</source>
        <translation>How large the individual particles are.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Größe</source>
        <translation>How large the cubes are. In the finished picture they look smaller than in the preview.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Rand</source>
        <translation>The width of the black joints between the cubes.</translation>
    </message>
    <message>
        <source>tooltip TX Cubify Transparenz</source>
        <translation>Lets the details of the picture show through the cubes.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Aura</source>
        <translation>How far and how brightly the light shines into the picture.</translation>
    </message>
    <message>
        <source>tooltip TX LightBorder Größe</source>
        <translation>Pushes the light out over the edges of the picture, so that less of it shows.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Farbton</source>
        <translation>Turns the colours of the texture around the colour wheel.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Feinheit</source>
        <translation>How often the pattern repeats in the picture. Higher values make it finer.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Größe</source>
        <translation>How large the texture appears in the picture.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Lichtquelle</source>
        <translation>Where the light falls on the surface from.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Position</source>
        <translation>Moves the texture over the picture.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Prägung</source>
        <translation>How strongly the heights and hollows of the surface stand out.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Sättigung</source>
        <translation>Makes the colours of the texture paler or stronger.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Unschärfe</source>
        <translation>How far the uneven surface distorts the picture.</translation>
    </message>
    <message>
        <source>tooltip TX Structure Winkel</source>
        <translation>Turns the texture over the picture.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDouble Kontrast</source>
        <translation>The contrast of the second exposure. At the far left only a grey veil remains of it.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Intensität</source>
        <translation>To the left the dust turns white as on a print, to the right black as on a slide. In the middle it vanishes.</translation>
    </message>
    <message>
        <source>tooltip TX StructureDust Zufall</source>
        <translation>Each value scatters the dust differently.</translation>
    </message>
    <message>
        <source>tooltip TX StructureFirework Zufall</source>
        <translation>Makes the sparks tremble: the higher, the grainier their trails.</translation>
    </message>
    <message>
        <source>tooltip TX StructureLight Intensität</source>
        <translation>How bright the added light is.</translation>
    </message>
    <message>
        <source>tooltip TX StructurePaper Farbton</source>
        <translation>The colour of the paper, which the picture takes on.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Belichtung</source>
        <translation>The longer, the more the picture outshines the wall.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Perspektive</source>
        <translation>To the left the middle of the picture is enlarged, to the right more of the whole shows.</translation>
    </message>
    <message>
        <source>tooltip TX StructureProjection Spiegelung</source>
        <translation>Turns the picture upside down, as in a pinhole camera.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Farbton</source>
        <translation>The colour of the cone of light.</translation>
    </message>
    <message>
        <source>tooltip TX StructureSpot Sättigung</source>
        <translation>To the right the faint shine fades, and only the core of the cone remains.</translation>
    </message>
    <message>
        <source>tooltip TX StructureTone Lichter</source>
        <translation>Dims the highlights towards grey, as in a faded print.</translation>
    </message>
    <message>
        <source>tooltip TX StructureTone Schatten</source>
        <translation>Lifts the shadows towards grey, as in a faded print.</translation>
    </message>
    <message>
        <source>tooltip TX StructureVignette Rundung</source>
        <translation>Widens the clear middle and pushes the vignette to the rim.</translation>
    </message>
    <message>
        <source>tooltip TX StructureVignette Vignette</source>
        <translation>To the left the rim gets brighter, to the right darker.</translation>
    </message>
    <message>
        <source>Bokeh</source>
        <translation>Bokeh</translation>
    </message>
    <message>
        <source>Fokus</source>
        <translation>Focus</translation>
    </message>
    <message>
        <source>Licht-Bokeh</source>
        <translation>Light bokeh</translation>
    </message>
    <message>
        <source>Weichzeichnung</source>
        <translation>Blur</translation>
    </message>
    <message>
        <source>tooltip CO Sättigung</source>
        <translation>Makes the colours paler or stronger.</translation>
    </message>
    <message>
        <source>tooltip GE Zentrum</source>
        <translation>The centre of the effect in the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBokehBlur</source>
        <translation>Blur as from a lens: highlights take the shape of the aperture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBokehLight</source>
        <translation>Lays shining shapes around the highlights; the picture stays sharp.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFocus</source>
        <translation>Keeps one spot sharp and lets the rest blur.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Leuchten</source>
        <translation>How much the highlights shine out.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Präzision</source>
        <translation>Higher values draw the shapes more finely and take longer.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Typ</source>
        <translation>The shape that blurred highlights take.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Unschärfe</source>
        <translation>How large the shapes become.</translation>
    </message>
    <message>
        <source>tooltip SM Bokeh Winkel</source>
        <translation>Turns the shapes.</translation>
    </message>
    <message>
        <source>tooltip SM Focus Radius</source>
        <translation>The size of the sharp area.</translation>
    </message>
    <message>
        <source>tooltip SM Focus Weichzeichnung</source>
        <translation>How blurred the picture becomes.</translation>
    </message>
    <message>
        <source>0 Uhr</source>
        <translation>0:00</translation>
    </message>
    <message>
        <source>0m</source>
        <translation>0 m</translation>
    </message>
    <message>
        <source>24 Uhr</source>
        <translation>24:00</translation>
    </message>
    <message>
        <source>50m</source>
        <translation>50 m</translation>
    </message>
    <message>
        <source>Bleach Bypass</source>
        <translation>Bleach bypass</translation>
    </message>
    <message>
        <source>Bleichung</source>
        <translation>Bleaching</translation>
    </message>
    <message>
        <source>Cyan-Rot</source>
        <translation>Cyan-red</translation>
    </message>
    <message>
        <source>Farbbalance</source>
        <translation>Colour balance</translation>
    </message>
    <message>
        <source>Farbkanäle mischen</source>
        <translation>Mix colour channels</translation>
    </message>
    <message>
        <source>Gelb-Blau</source>
        <translation>Yellow-blue</translation>
    </message>
    <message>
        <source>Grün-Blau</source>
        <translation>Green-blue</translation>
    </message>
    <message>
        <source>Korrektur</source>
        <translation>Correction</translation>
    </message>
    <message>
        <source>Magenta-Grün</source>
        <translation>Magenta-green</translation>
    </message>
    <message>
        <source>Originalbild einblenden</source>
        <translation>Blend in the original</translation>
    </message>
    <message>
        <source>Rot-Blau</source>
        <translation>Red-blue</translation>
    </message>
    <message>
        <source>Rot-Grün</source>
        <translation>Red-green</translation>
    </message>
    <message>
        <source>Rote Augen</source>
        <translation>Red eyes</translation>
    </message>
    <message>
        <source>Solarize</source>
        <translation>Solarise</translation>
    </message>
    <message>
        <source>Tageszeit</source>
        <translation>Time of day</translation>
    </message>
    <message>
        <source>Uhrzeit</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Unter Wasser</source>
        <translation>Under water</translation>
    </message>
    <message>
        <source>Wassertiefe</source>
        <translation>Water depth</translation>
    </message>
    <message>
        <source>graue Tinte</source>
        <translation>Grey ink</translation>
    </message>
    <message>
        <source>invers</source>
        <translation>inverse</translation>
    </message>
    <message>
        <source>tooltip AR ColorSolarize Stärke</source>
        <translation>How often the tones are reversed.</translation>
    </message>
    <message>
        <source>tooltip AR UnderWater Wassertiefe</source>
        <translation>The deeper, the more colours the water swallows.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange GB</source>
        <translation>Mixes the two channels; at the far right they are swapped.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange RB</source>
        <translation>Mixes the two channels; at the far right they are swapped.</translation>
    </message>
    <message>
        <source>tooltip CO ColorExchange RG</source>
        <translation>Mixes the two channels; at the far right they are swapped.</translation>
    </message>
    <message>
        <source>tooltip CO ColorTint Bleichung</source>
        <translation>How far the colours fade.</translation>
    </message>
    <message>
        <source>tooltip CO Daytime Uhrzeit</source>
        <translation>The hour whose brightness and colour of light the picture gets.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Blau</source>
        <translation>Shifts all colours to one side or the other.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Grün</source>
        <translation>Shifts all colours to one side or the other.</translation>
    </message>
    <message>
        <source>tooltip CO Farbbalance Rot</source>
        <translation>Shifts all colours to one side or the other.</translation>
    </message>
    <message>
        <source>tooltip CO OriginalBlend Intensität</source>
        <translation>To the right the original returns, to the left the earlier filters get stronger.</translation>
    </message>
    <message>
        <source>tooltip CO RedEyes Korrektur</source>
        <translation>The stronger, the paler the reds that are caught.</translation>
    </message>
    <message>
        <source>tooltip LI BleachBypass Stärke</source>
        <translation>How hard the contrast becomes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBleachBypass</source>
        <translation>Hard contrast and pale colours, as in the cinema.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorBalance</source>
        <translation>Shifts the colours between three pairs of opposites.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorExchange</source>
        <translation>Fades colour channels into each other until they are swapped.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorSolarize</source>
        <translation>Reverses the bright tones, as on heavily overexposed film.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorTint</source>
        <translation>Bleaches the picture, like a print in grey instead of black ink.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDaytime</source>
        <translation>Gives the picture the light of a time of day.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOriginalBlend</source>
        <translation>Mixes in the picture as it was before all filters.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRedEyes</source>
        <translation>Takes the colour out of strong reds. Best limited to the eyes with a shape.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelUnderWater</source>
        <translation>Bathes the picture in the blue-green light of the deep.</translation>
    </message>
    <message>
        <source>Dezember</source>
        <translation>December</translation>
    </message>
    <message>
        <source>Histogramm Abgleich</source>
        <translation>Equalise histogram</translation>
    </message>
    <message>
        <source>Jahreszeit</source>
        <translation>Season</translation>
    </message>
    <message>
        <source>Januar</source>
        <translation>January</translation>
    </message>
    <message>
        <source>Polfilter</source>
        <translation>Polarising filter</translation>
    </message>
    <message>
        <source>Schwarz</source>
        <translation>Black</translation>
    </message>
    <message>
        <source>Spreizung</source>
        <translation>Stretch</translation>
    </message>
    <message>
        <source>Tag</source>
        <translation>Day</translation>
    </message>
    <message>
        <source>Weißkorrektur</source>
        <translation>White correction</translation>
    </message>
    <message>
        <source>gewogener Schwarz/Weißpunkt</source>
        <translation>Robust black/white point</translation>
    </message>
    <message>
        <source>tooltip CO Polfilter Lichter</source>
        <translation>How much the highlights stand out from the darkened tones.</translation>
    </message>
    <message>
        <source>tooltip CO Style Details</source>
        <translation>How clearly fine texture stands out.</translation>
    </message>
    <message>
        <source>tooltip CO Yeartime Tag</source>
        <translation>The day of the year whose mood the picture gets.</translation>
    </message>
    <message>
        <source>tooltip LI AdjustLuminance Tonwert</source>
        <translation>Makes this range of tones darker or brighter.</translation>
    </message>
    <message>
        <source>tooltip LI BWcorrection Schwarz</source>
        <translation>Less or more of this colour in the shadows.</translation>
    </message>
    <message>
        <source>tooltip LI BWcorrection Weiß</source>
        <translation>Less or more of this colour in the highlights.</translation>
    </message>
    <message>
        <source>tooltip LI HistogramEqualize Stärke</source>
        <translation>How much the filter changes the picture.</translation>
    </message>
    <message>
        <source>tooltip LI WeighedBW Spreizung</source>
        <translation>The higher, the more of the picture turns pure black and pure white.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBWcorrection</source>
        <translation>Sets brightness and colour cast of highlights and shadows separately.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHistogramEqualize</source>
        <translation>Spreads the tones evenly from black to white.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolfilter</source>
        <translation>Clear detail, rich colours and a dark sky.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWeighedBW</source>
        <translation>Stretches the tones from black to white and ignores outliers.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelYeartime</source>
        <translation>Gives the picture the colours and light of a season.</translation>
    </message>
    <message>
        <source>20</source>
        <translation>20</translation>
    </message>
    <message>
        <source>Chrominanz ausgleichen</source>
        <translation>Balance chrominance</translation>
    </message>
    <message>
        <source>Entrauschen (soften)</source>
        <translation>Denoise (soft)</translation>
    </message>
    <message>
        <source>Iterationen</source>
        <translation>Iterations</translation>
    </message>
    <message>
        <source>Konturen</source>
        <translation>Contours</translation>
    </message>
    <message>
        <source>Local Contour</source>
        <translation>Local contours</translation>
    </message>
    <message>
        <source>Neon Leuchten</source>
        <translation>Neon glow</translation>
    </message>
    <message>
        <source>Schärfen HD Gradient</source>
        <translation>Sharpen contours (HD)</translation>
    </message>
    <message>
        <source>Veiling Glare</source>
        <translation>Remove stray light</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Iteration</source>
        <translation>How often the filter is repeated. More passes are stronger and take longer.</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO BalanceChroma Stärke</source>
        <translation>How much the filter changes the picture.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Konturen</source>
        <translation>The higher, the fainter the contours that are sharpened too.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Qualität</source>
        <translation>How far the search for similar spots reaches. Higher is cleaner and takes longer.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip EH GradientHDSharpen Stärke</source>
        <translation>How much the filter changes the picture.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Konturen</source>
        <translation>The higher, the fainter the contours that are kept.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Qualität</source>
        <translation>How far the search for similar spots reaches. Higher is cleaner and takes longer.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip EH GradientSoften Stärke</source>
        <translation>How much the filter changes the picture.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip LI LocalContour Stärke</source>
        <translation>Traces the contours in dark or in light.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip LI VeilGlare Stärke</source>
        <translation>How much of the veil is removed.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBalanceChroma</source>
        <translation>Tames garish colours without changing their brightness.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradientHDSharpen</source>
        <translation>Sharpens contours and leaves calm areas as they are.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGradientSoften</source>
        <translation>Smooths calm areas and leaves contours as they are.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalContour</source>
        <translation>Draws light or dark contours along the edges.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelNeonLight</source>
        <translation>Makes one hue glow like a neon tube.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelVeilingGlare</source>
        <translation>Removes the veil of stray light and haze.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Abdunkeln</source>
        <translation>Darkens the picture behind the glow.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Farbton</source>
        <translation>The hue on which the filter works.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Intensity</source>
        <translation>How brightly the hue glows.</translation>
    </message>
    <message>
        <source>tooltip SM NeonLight Softness</source>
        <translation>How softly the glow spreads.</translation>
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
        <translation>Restore detail</translation>
    </message>
    <message>
        <source>Entrauschen</source>
        <translation>Denoise</translation>
    </message>
    <message>
        <source>Entrauschen (Banding)</source>
        <translation>Denoise (banding)</translation>
    </message>
    <message>
        <source>Entrauschen (Farbe)</source>
        <translation>Denoise (colour)</translation>
    </message>
    <message>
        <source>Entrauschen (Flächen glätten)</source>
        <translation>Denoise (flatten areas)</translation>
    </message>
    <message>
        <source>Entrauschen (Gap Fill)</source>
        <translation>Denoise (fill gaps)</translation>
    </message>
    <message>
        <source>Entrauschen (Iterativ)</source>
        <translation>Denoise (step by step)</translation>
    </message>
    <message>
        <source>Entrauschen (Median)</source>
        <translation>Denoise (median)</translation>
    </message>
    <message>
        <source>Entrauschen (Varianz)</source>
        <translation>Denoise (variance)</translation>
    </message>
    <message>
        <source>Entrauschen Chrominance (HD)</source>
        <translation>Denoise (HD)</translation>
    </message>
    <message>
        <source>Entrauschen Farbwolken</source>
        <translation>Remove colour blotches</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (HD iter)</source>
        <translation>Denoise luminance (gentle)</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (HD)</source>
        <translation>Denoise luminance (HD)</translation>
    </message>
    <message>
        <source>Entrauschen Luminance (UHD)</source>
        <translation>Denoise luminance (UHD)</translation>
    </message>
    <message>
        <source>Glätten</source>
        <translation>Smoothing</translation>
    </message>
    <message>
        <source>Grenzwert</source>
        <translation>Threshold</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Intensität</source>
        <translation>How strongly noise is smoothed. Too far to the right, fine detail is lost as well.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseBanding Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Intensität</source>
        <translation>How strongly noise is smoothed. Too far to the right, fine detail is lost as well.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseColor Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Intensität</source>
        <translation>How strongly noise is smoothed. Too far to the right, fine detail is lost as well.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseFlatten Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Intensität</source>
        <translation>How much of the original detail comes back.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO DeNoiseRecover Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip EH ColorClouds Stärke</source>
        <translation>How strongly noise is smoothed. Too far to the right, fine detail is lost as well.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Iterationen</source>
        <translation>How often the filter is repeated. More passes are stronger and take longer.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Qualität</source>
        <translation>How far the search for similar spots reaches. Higher is cleaner and takes longer.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoise Schärfe</source>
        <translation>How strongly noise is smoothed. Too far to the right, fine detail is lost as well.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseGapfill Glätten</source>
        <translation>Makes the filled spots softer.</translation>
    </message>
    <message>
        <source>tooltip EH DeNoiseGapfill Grenzwert</source>
        <translation>Up to what contrast something counts as a flaw.</translation>
    </message>
    <message>
        <source>tooltip EH Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorClouds</source>
        <translation>Removes large blotches of colour in calm areas.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseAverage</source>
        <translation>Smooths fine noise and spares edges.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseBanding</source>
        <translation>Smooths steps in gentle gradients, in the sky for instance.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseColor</source>
        <translation>Removes coloured speckles and leaves the brightness as it is.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseFlatten</source>
        <translation>Evens out the brightness of calm areas.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseGapfill</source>
        <translation>Fills small flaws with their surroundings.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseHD</source>
        <translation>Removes colour and brightness noise by averaging similar spots.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseIterative</source>
        <translation>Smooths coarsely at first and then in ever finer passes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumHD</source>
        <translation>Removes noise by averaging spots of similar brightness.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumIterHD</source>
        <translation>Removes noise in many gentle passes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseLumUHD</source>
        <translation>Searches particularly far for similar spots: very clean, but slow.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseMedian</source>
        <translation>Removes isolated outliers such as hot pixels.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseRecover</source>
        <translation>Brings back detail that earlier filters have smoothed away.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDeNoiseVariance</source>
        <translation>Smooths calm areas and keeps textured ones.</translation>
    </message>
    <message>
        <source>3D-Depthmap</source>
        <translation>3D depth map</translation>
    </message>
    <message>
        <source>3D-Raytrace</source>
        <translation>3D light with shadows</translation>
    </message>
    <message>
        <source>Precision</source>
        <translation>Precision</translation>
    </message>
    <message>
        <source>Shadow</source>
        <translation>Shadow</translation>
    </message>
    <message>
        <source>Shadowdepth</source>
        <translation>Shadow depth</translation>
    </message>
    <message>
        <source>Specularity</source>
        <translation>Shine</translation>
    </message>
    <message>
        <source>UV</source>
        <translation>slope</translation>
    </message>
    <message>
        <source>Z</source>
        <translation>height</translation>
    </message>
    <message>
        <source>Z-UV</source>
        <translation>Display</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Lichtfarbe</source>
        <translation>The colour of the lamp.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Position</source>
        <translation>Where the lamp stands.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Precision</source>
        <translation>Higher values draw the shadows more precisely and take longer.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Radius</source>
        <translation>How far the light reaches.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Shadow</source>
        <translation>How sharply the shadows set in.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Shadowdepth</source>
        <translation>How dark the shadows are.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Specularity</source>
        <translation>How much the surfaces shine.</translation>
    </message>
    <message>
        <source>tooltip AR 3draytrace Tiefe</source>
        <translation>How deep in the scene the lamp stands.</translation>
    </message>
    <message>
        <source>tooltip AR 3dshowz Z-UV</source>
        <translation>From the height in grey to the slope in colour.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3draytrace</source>
        <translation>Puts a lamp into the scene that casts shadows.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixel3dshowz</source>
        <translation>Shows the depth map in place of the picture.</translation>
    </message>
    <message>
        <source>Artefakte reduzieren</source>
        <translation>Reduce artefacts</translation>
    </message>
    <message>
        <source>Dilatation</source>
        <translation>Dilation</translation>
    </message>
    <message>
        <source>Dither</source>
        <translation>Dither</translation>
    </message>
    <message>
        <source>Dither (Floyd Steinberg)</source>
        <translation>Dither (Floyd-Steinberg)</translation>
    </message>
    <message>
        <source>Doppler</source>
        <translation>Doppler</translation>
    </message>
    <message>
        <source>Erosion</source>
        <translation>Erosion</translation>
    </message>
    <message>
        <source>Schwarz-Weiß</source>
        <translation>Black and white</translation>
    </message>
    <message>
        <source>Streuung</source>
        <translation>Spread</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Qualität</source>
        <translation>How often the filter is repeated. More passes are stronger and take longer.</translation>
    </message>
    <message>
        <source>tooltip EH Dilate Schärfe</source>
        <translation>The higher, the more only the closest neighbours of a pixel count.</translation>
    </message>
    <message>
        <source>tooltip EH DitherFS Intensität</source>
        <translation>The stronger, the fewer levels remain and the coarser the grain becomes.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Qualität</source>
        <translation>How far the ghost contours reach.</translation>
    </message>
    <message>
        <source>tooltip EH Doppler Schärfe</source>
        <translation>Whether the ghost contours end sharply or fade out.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Qualität</source>
        <translation>How often the filter is repeated. More passes are stronger and take longer.</translation>
    </message>
    <message>
        <source>tooltip EH Erode Schärfe</source>
        <translation>The higher, the more only the closest neighbours of a pixel count.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Dither</source>
        <translation>The stronger, the fewer levels remain and the coarser the grain becomes.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Korrektur</source>
        <translation>How strongly calm areas are smoothed.</translation>
    </message>
    <message>
        <source>tooltip EH RemoveArtifacts Streuung</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip LI BlackWhite Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip LI BlackWhite Weißpunkt</source>
        <translation>What share of its surroundings a pixel must outshine to become white.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBlackWhite</source>
        <translation>Turns white what is brighter than its surroundings, and everything else black.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDilate</source>
        <translation>Makes bright detail grow and dark detail shrink. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDitherFS</source>
        <translation>Reduces the levels and hides the steps in a fine grain.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDoppler</source>
        <translation>Doubles edges into soft ghost contours. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelErode</source>
        <translation>Makes dark detail grow and bright detail shrink. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRemoveArtifacts</source>
        <translation>Smooths the blocks and bands of heavily compressed pictures.</translation>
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
        <translation>Steps</translation>
    </message>
    <message>
        <source>Anzahl</source>
        <translation>Number</translation>
    </message>
    <message>
        <source>FarbOffset</source>
        <translation>Colour offset</translation>
    </message>
    <message>
        <source>Farbabstand</source>
        <translation>Colour distance</translation>
    </message>
    <message>
        <source>Farbkanal Gamma</source>
        <translation>Colour channel gamma</translation>
    </message>
    <message>
        <source>Farbton Sättigung Belichtung</source>
        <translation>Hue, saturation, brightness</translation>
    </message>
    <message>
        <source>Farbtöne anpassen</source>
        <translation>Adjust hues</translation>
    </message>
    <message>
        <source>Gamma Blauanteil</source>
        <translation>Gamma blue</translation>
    </message>
    <message>
        <source>Gamma Grünanteil</source>
        <translation>Gamma green</translation>
    </message>
    <message>
        <source>Gamma Rotanteil</source>
        <translation>Gamma red</translation>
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
        <translation>Psychedelic</translation>
    </message>
    <message>
        <source>Sin City</source>
        <translation>Sin City</translation>
    </message>
    <message>
        <source>Sin City Invers</source>
        <translation>Sin City inverse</translation>
    </message>
    <message>
        <source>alle</source>
        <translation>all</translation>
    </message>
    <message>
        <source>tooltip AR Comic Abstufungen</source>
        <translation>Into how many steps the brightness is divided. Few look like a poster.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot FarbOffset</source>
        <translation>Shifts the bands of colour.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Farbton</source>
        <translation>The basic colour of the figure.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Iterationen</source>
        <translation>The more, the finer the border of the figure becomes.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Position</source>
        <translation>The spot of the figure that lies in the middle.</translation>
    </message>
    <message>
        <source>tooltip AR Mandelbrot Zoom</source>
        <translation>Enlarges the figure.</translation>
    </message>
    <message>
        <source>tooltip AR Popart Anzahl</source>
        <translation>How many tiles lie side by side.</translation>
    </message>
    <message>
        <source>tooltip AR Popart Farbabstand</source>
        <translation>How the colour jumps from tile to tile.</translation>
    </message>
    <message>
        <source>tooltip AR Psycho Farbabstand</source>
        <translation>How quickly the colour changes with the brightness.</translation>
    </message>
    <message>
        <source>tooltip AR SinCity Farbton</source>
        <translation>The hue that stands out from the rest of the picture.</translation>
    </message>
    <message>
        <source>tooltip CO Farbton</source>
        <translation>Turns all colours around the colour wheel.</translation>
    </message>
    <message>
        <source>tooltip CO GammaColor Gamma</source>
        <translation>Takes this colour out of the midtones or adds more of it.</translation>
    </message>
    <message>
        <source>tooltip CO HueShift Farbton</source>
        <translation>Turns only this hue towards its neighbours on the colour wheel.</translation>
    </message>
    <message>
        <source>tooltip CO Style Helligkeit</source>
        <translation>Makes the result darker or brighter.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGammaColor</source>
        <translation>Tints the midtones; black and white stay.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHSL</source>
        <translation>Changes the hue, saturation and brightness of all colours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHueShift</source>
        <translation>Turns six hues separately around the colour wheel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelInvSinCity</source>
        <translation>Turns one hue grey and makes all others stronger.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMandelbrot</source>
        <translation>Draws the Mandelbrot set, for blending with the photo.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPopart</source>
        <translation>Repeats the picture in tiles, each in different colours.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPsycho</source>
        <translation>Turns steps of brightness into bands of colour.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSinCity</source>
        <translation>A grey picture in which only one hue shines.</translation>
    </message>
    <message>
        <source>0%</source>
        <translation>0%</translation>
    </message>
    <message>
        <source>100%</source>
        <translation>100%</translation>
    </message>
    <message>
        <source>33%</source>
        <translation>33%</translation>
    </message>
    <message>
        <source>50%</source>
        <translation>50%</translation>
    </message>
    <message>
        <source>67%</source>
        <translation>67%</translation>
    </message>
    <message>
        <source>Dunkelblau</source>
        <translation>Dark blue</translation>
    </message>
    <message>
        <source>Dunkelgrün</source>
        <translation>Dark green</translation>
    </message>
    <message>
        <source>Dunkelrot</source>
        <translation>Dark red</translation>
    </message>
    <message>
        <source>Farbkanal Gradation</source>
        <translation>Colour channel curves</translation>
    </message>
    <message>
        <source>Hellblau</source>
        <translation>Light blue</translation>
    </message>
    <message>
        <source>Hellgrün</source>
        <translation>Light green</translation>
    </message>
    <message>
        <source>Hellrot</source>
        <translation>Light red</translation>
    </message>
    <message>
        <source>Licht/Schatten färben</source>
        <translation>Colour highlights/shadows</translation>
    </message>
    <message>
        <source>Lichter färben</source>
        <translation>Colour highlights</translation>
    </message>
    <message>
        <source>Mitteltöne</source>
        <translation>Midtones</translation>
    </message>
    <message>
        <source>Percentile justieren</source>
        <translation>Tones by percentage</translation>
    </message>
    <message>
        <source>Posterize</source>
        <translation>Posterise</translation>
    </message>
    <message>
        <source>Schatten färben</source>
        <translation>Colour shadows</translation>
    </message>
    <message>
        <source>Tonwerte justieren</source>
        <translation>Adjust tones</translation>
    </message>
    <message>
        <source>dunkle Lichter</source>
        <translation>Dim highlights</translation>
    </message>
    <message>
        <source>dunkle Mitteltöne</source>
        <translation>Dark midtones</translation>
    </message>
    <message>
        <source>gewogene Farbkanäle</source>
        <translation>Stretch colour channels</translation>
    </message>
    <message>
        <source>helle Lichter</source>
        <translation>Bright highlights</translation>
    </message>
    <message>
        <source>helle Mitteltöne</source>
        <translation>Light midtones</translation>
    </message>
    <message>
        <source>helle Schatten</source>
        <translation>Light shadows</translation>
    </message>
    <message>
        <source>manueller RGB-Punkt</source>
        <translation>RGB black/white point</translation>
    </message>
    <message>
        <source>tiefe Schatten</source>
        <translation>Deep shadows</translation>
    </message>
    <message>
        <source>tooltip CO ColorGradation Kurve</source>
        <translation>Above the diagonal these tones get more of the colour, below it less.</translation>
    </message>
    <message>
        <source>tooltip CO ColorLightShadow Lichter färben</source>
        <translation>Makes the bright tones paler or more colourful.</translation>
    </message>
    <message>
        <source>tooltip CO ColorLightShadow Schatten färben</source>
        <translation>Makes the dark tones paler or more colourful.</translation>
    </message>
    <message>
        <source>tooltip CO ManualRGBpoint Dunkel</source>
        <translation>Takes this colour out of the shadows.</translation>
    </message>
    <message>
        <source>tooltip CO ManualRGBpoint Hell</source>
        <translation>To the left, more of this colour comes into the highlights.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Blau</source>
        <translation>How far the blue channel is stretched.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Grün</source>
        <translation>How far the green channel is stretched.</translation>
    </message>
    <message>
        <source>tooltip CO WeighedRGB Rot</source>
        <translation>How far the red channel is stretched.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Lichter</source>
        <translation>The lower, the more of the picture turns white.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Mitteltöne</source>
        <translation>Makes this range of tones darker or brighter.</translation>
    </message>
    <message>
        <source>tooltip LI percentbwpoint Schatten</source>
        <translation>The higher, the more of the picture turns black.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAdjustLuminance</source>
        <translation>Sets the brightness in eight ranges from the shadows to the highlights.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorGradation</source>
        <translation>A tone curve for each colour channel.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorLightShadow</source>
        <translation>Sets the colourfulness of highlights and shadows separately.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelManualRGBpoint</source>
        <translation>Sets the black and white point of each colour channel separately.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPosterize</source>
        <translation>Divides the brightness into steps, as on a poster.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWeighedRGB</source>
        <translation>Stretches each colour channel on its own and so removes colour casts.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelpercentbwpoint</source>
        <translation>Sets black, middle grey and white by shares of the pixels.</translation>
    </message>
    <message>
        <source>Aspekt</source>
        <translation>Aspect ratio</translation>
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
        <translation>Chromatic shift</translation>
    </message>
    <message>
        <source>Mitte</source>
        <translation>Centre</translation>
    </message>
    <message>
        <source>Raster</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Ränder</source>
        <translation>Borders</translation>
    </message>
    <message>
        <source>Weiche Kontur</source>
        <translation>Soft contour</translation>
    </message>
    <message>
        <source>Zentrum belichten</source>
        <translation>Expose the centre</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Lichtquelle</source>
        <translation>Where the light falls on the spheres from.</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Raster</source>
        <translation>The size of the spheres.</translation>
    </message>
    <message>
        <source>tooltip AR Bubble Struktur</source>
        <translation>How much of the photo shows in each sphere.</translation>
    </message>
    <message>
        <source>tooltip CO Style Vignette</source>
        <translation>Makes the borders darker or brighter.</translation>
    </message>
    <message>
        <source>tooltip GE ChromaticMove Beugung</source>
        <translation>The higher, the more the fringes keep to the border.</translation>
    </message>
    <message>
        <source>tooltip GE ChromaticMove Kanal</source>
        <translation>How far this colour channel is shifted.</translation>
    </message>
    <message>
        <source>tooltip LI CenterLight Mitte</source>
        <translation>Makes the centre darker or brighter.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContour Glättung</source>
        <translation>How widely the bands spread.</translation>
    </message>
    <message>
        <source>tooltip LI SoftContour Stärke</source>
        <translation>Traces the contours in dark or in light.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelBubble</source>
        <translation>Builds the picture from shiny spheres.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelCenterLight</source>
        <translation>Exposes centre and borders separately and so guides the eye.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChromaticMove</source>
        <translation>Creates colour fringes that grow towards the border.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelSoftContour</source>
        <translation>Lays soft light or dark bands along the contours.</translation>
    </message>
    <message>
        <source>Ausschnitte</source>
        <translation>Sections</translation>
    </message>
    <message>
        <source>Foto Mosaik</source>
        <translation>Photo mosaic</translation>
    </message>
    <message>
        <source>Foto Themen-Mosaik</source>
        <translation>Themed photo mosaic</translation>
    </message>
    <message>
        <source>Tonung</source>
        <translation>Toning</translation>
    </message>
    <message>
        <source>original</source>
        <translation>original</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Ausschnitte</source>
        <translation>Into how many parts in each direction the picture is cut for the tiles.</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Feinheit</source>
        <translation>The finer, the more and the smaller the tiles.</translation>
    </message>
    <message>
        <source>tooltip AR Mosaik Tonung</source>
        <translation>Tints each tile in the colour of the spot that it covers.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelFotoMosaik</source>
        <translation>Builds the picture from small parts of itself.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelThemeMosaik</source>
        <translation>Builds the picture from small pictures of a theme.</translation>
    </message>
    <message>
        <source>tooltip SM Mosaik Typ</source>
        <translation>The theme of the tiles.</translation>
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
        <translation>Dissolve</translation>
    </message>
    <message>
        <source>Barock Gemälde</source>
        <translation>Baroque painting</translation>
    </message>
    <message>
        <source>Deckkraft</source>
        <translation>Opacity</translation>
    </message>
    <message>
        <source>Ecken</source>
        <translation>Corners</translation>
    </message>
    <message>
        <source>Pinsel</source>
        <translation>Brush</translation>
    </message>
    <message>
        <source>Pinselstriche</source>
        <translation>Brush strokes</translation>
    </message>
    <message>
        <source>Pinselzeichnung</source>
        <translation>Brush drawing</translation>
    </message>
    <message>
        <source>Polygonize</source>
        <translation>Polygons</translation>
    </message>
    <message>
        <source>Relief</source>
        <translation>Relief</translation>
    </message>
    <message>
        <source>Schichten</source>
        <translation>Layers</translation>
    </message>
    <message>
        <source>Umranden</source>
        <translation>Outline</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Pinsel</source>
        <translation>How large the patches of colour may become.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Relief</source>
        <translation>How wide the ridges of the paint are.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild Schärfe</source>
        <translation>How much the colours within a patch may differ. Higher joins more.</translation>
    </message>
    <message>
        <source>tooltip AR Oelbild lichtquelle</source>
        <translation>Where the light falls on the relief from.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Deckkraft</source>
        <translation>How much a stroke covers what lies under it.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Farbschichten</source>
        <translation>How many layers of ever finer strokes are applied.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Größe</source>
        <translation>The size of the strokes.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Position</source>
        <translation>Where the light falls on the relief from.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Relief</source>
        <translation>How thickly the paint stands out.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Typ</source>
        <translation>The shape of the brush.</translation>
    </message>
    <message>
        <source>tooltip AR Paintbrush Zufall</source>
        <translation>Each value scatters the strokes differently.</translation>
    </message>
    <message>
        <source>tooltip AR Painting Pinsel</source>
        <translation>How large the patches of colour may become.</translation>
    </message>
    <message>
        <source>tooltip AR Painting Schärfe</source>
        <translation>How much the colours within a patch may differ. Higher joins more.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Auflösen</source>
        <translation>Merges polygons of similar colour.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Ecken</source>
        <translation>Triangles or quadrilaterals.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Feinheit</source>
        <translation>The finer, the more and the smaller the polygons.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Randfarbe</source>
        <translation>The colour of the joints.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Relief</source>
        <translation>How thickly the paint stands out.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Struktur</source>
        <translation>Brings the light and shade of the photo back into the polygons.</translation>
    </message>
    <message>
        <source>tooltip AR Polygonize Umranden</source>
        <translation>How boldly the joints are drawn.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOelbild</source>
        <translation>Repaints the picture in thick oil paint that catches the light. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPaintbrush</source>
        <translation>Paints over the picture with layers of brush strokes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPainting</source>
        <translation>Repaints the picture in flat patches of colour. In large photos it looks finer than in the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPolygonize</source>
        <translation>Breaks the picture into plain triangles or quadrilaterals that follow its edges.</translation>
    </message>
    <message>
        <source>Schärfen Chrominance (HD)</source>
        <translation>Sharpen colour channels (HD)</translation>
    </message>
    <message>
        <source>Schärfen Luminance (UHD)</source>
        <translation>Sharpen luminance (UHD)</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHDSharpen</source>
        <translation>Sharpens fine texture in each colour channel on its own.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelUHDLumSharpen</source>
        <translation>Sharpens the finest texture without fringes. Very thorough, but slow.</translation>
    </message>
    <message>
        <source>Bleichen</source>
        <translation>Bleach</translation>
    </message>
    <message>
        <source>Bleistiftzeichnung</source>
        <translation>Pencil drawing</translation>
    </message>
    <message>
        <source>Blenden</source>
        <translation>Blend</translation>
    </message>
    <message>
        <source>Buntstiftzeichnung</source>
        <translation>Coloured pencil drawing</translation>
    </message>
    <message>
        <source>C64 Farben</source>
        <translation>C64 colours</translation>
    </message>
    <message>
        <source>Comic-Stil</source>
        <translation>Comic style</translation>
    </message>
    <message>
        <source>Halftone</source>
        <translation>Halftone</translation>
    </message>
    <message>
        <source>Kreidezeichnung</source>
        <translation>Chalk drawing</translation>
    </message>
    <message>
        <source>Lichtzeichnung</source>
        <translation>Light drawing</translation>
    </message>
    <message>
        <source>Linienhärte</source>
        <translation>Line hardness</translation>
    </message>
    <message>
        <source>Linienstärke</source>
        <translation>Line strength</translation>
    </message>
    <message>
        <source>Solarisierung</source>
        <translation>Solarisation</translation>
    </message>
    <message>
        <source>hart</source>
        <translation>hard</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Bleichen</source>
        <translation>From chalk in the colours of the photo to white chalk.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Blenden</source>
        <translation>How much of the photo shows through.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Details</source>
        <translation>The higher, the fainter the edges that are drawn too.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Feinheit</source>
        <translation>Makes strokes and grain finer.</translation>
    </message>
    <message>
        <source>tooltip AR ChalkPaint Typ</source>
        <translation>The grain of the paper that takes the chalk.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Color</source>
        <translation>The colour of the contours.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Linienstärke</source>
        <translation>How many contours are traced, and how boldly.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip AR Comic Solarizing</source>
        <translation>Brightens the colours; the brightest ones are reversed.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Blenden</source>
        <translation>How much of the photo shows through.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Glätten</source>
        <translation>How far the glow spreads around the edges.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Intensität</source>
        <translation>How brightly the edges glow.</translation>
    </message>
    <message>
        <source>tooltip AR LightPaint Kontrast</source>
        <translation>The higher, the stronger an edge must be to glow.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Linienhärte</source>
        <translation>A soft pencil draws delicately, a hard one presses firmly.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Linienstärke</source>
        <translation>How many lines are drawn, and how wide.</translation>
    </message>
    <message>
        <source>tooltip AR Pencil Maskierung</source>
        <translation>Where the filter works, by brightness. This can protect shadows or highlights, for instance.</translation>
    </message>
    <message>
        <source>tooltip CO C64 Raster</source>
        <translation>The size of the blocks.</translation>
    </message>
    <message>
        <source>tooltip CO ChalkPaint Color</source>
        <translation>The colour of the paper.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Intensity</source>
        <translation>How dark the dots are.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Schärfe</source>
        <translation>The higher, the more large dots are kept to the shadows.</translation>
    </message>
    <message>
        <source>tooltip LI Halftone Size</source>
        <translation>The spacing and size of the dots.</translation>
    </message>
    <message>
        <source>tooltip LI LightPaint Sättigung</source>
        <translation>Makes the colours paler or stronger.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelC64</source>
        <translation>Coarse blocks in sixteen colours, as on an old home computer.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChalkPaint</source>
        <translation>Draws the contours in chalk on coloured paper. In large photos it looks different from the preview: judge it at full size.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorPencilPaint</source>
        <translation>Draws the contours in their own colours on white paper.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelComicPaint</source>
        <translation>Flat colours in a few steps and inked contours, as in a comic.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelHalftone</source>
        <translation>Lays a screen of dots over the picture, as in newspaper print.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLightPaint</source>
        <translation>Makes the edges glow in the dark.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPencilPaint</source>
        <translation>Draws the contours in pencil on white paper.</translation>
    </message>
    <message>
        <source>Farbkanal Weichzeichnung</source>
        <translation>Colour channel blur</translation>
    </message>
    <message>
        <source>Farbton Weichzeichnung</source>
        <translation>Blur for one hue</translation>
    </message>
    <message>
        <source>Gauss-Weichzeichnung</source>
        <translation>Gaussian blur</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Blue</source>
        <translation>How soft this colour channel becomes.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Green</source>
        <translation>How soft this colour channel becomes.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip CO ChannelSmooth Red</source>
        <translation>How soft this colour channel becomes.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Color</source>
        <translation>The hue on which the filter works.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Radius</source>
        <translation>The area that the filter looks at. Small acts on fine texture, large on whole areas.</translation>
    </message>
    <message>
        <source>tooltip CO ColorSmooth Schärfe</source>
        <translation>How soft the areas become.</translation>
    </message>
    <message>
        <source>tooltip CO GaussSmooth Radius</source>
        <translation>How blurred the picture becomes.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelChannelSmooth</source>
        <translation>Blurs each colour channel on its own and spares edges.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorSmooth</source>
        <translation>Smooths only areas of one hue, skin for instance.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelGaussSmooth</source>
        <translation>Blurs the whole picture evenly.</translation>
    </message>
    <message>
        <source>Detail</source>
        <translation>Detail</translation>
    </message>
    <message>
        <source>Fotostil: Buttercream</source>
        <translation>Photo style: Buttercream</translation>
    </message>
    <message>
        <source>Fotostil: Cross-Entwicklung</source>
        <translation>Photo style: Cross processing</translation>
    </message>
    <message>
        <source>Fotostil: Dragan</source>
        <translation>Photo style: Dragan</translation>
    </message>
    <message>
        <source>Fotostil: High-Key</source>
        <translation>Photo style: High key</translation>
    </message>
    <message>
        <source>Fotostil: Holga</source>
        <translation>Photo style: Holga</translation>
    </message>
    <message>
        <source>Fotostil: Indian Summer</source>
        <translation>Photo style: Indian summer</translation>
    </message>
    <message>
        <source>Fotostil: Infrarot</source>
        <translation>Photo style: Infrared</translation>
    </message>
    <message>
        <source>Fotostil: Lith-Print</source>
        <translation>Photo style: Lith print</translation>
    </message>
    <message>
        <source>Fotostil: Lomo</source>
        <translation>Photo style: Lomo</translation>
    </message>
    <message>
        <source>Fotostil: Low-Key</source>
        <translation>Photo style: Low key</translation>
    </message>
    <message>
        <source>Fotostil: Orton</source>
        <translation>Photo style: Orton</translation>
    </message>
    <message>
        <source>tooltip CO Style Bleichen</source>
        <translation>Fades the picture towards white.</translation>
    </message>
    <message>
        <source>tooltip CO Style Farbe</source>
        <translation>Makes the colours paler or stronger.</translation>
    </message>
    <message>
        <source>tooltip CO Style Farbton</source>
        <translation>The colour in which the picture is toned.</translation>
    </message>
    <message>
        <source>tooltip CO Style Glättung</source>
        <translation>Smooths skin and other calm areas.</translation>
    </message>
    <message>
        <source>tooltip CO Style Intensität</source>
        <translation>How pronounced the style is.</translation>
    </message>
    <message>
        <source>tooltip CO Style Kanal</source>
        <translation>To the right this colour tints the shadows, to the left the highlights.</translation>
    </message>
    <message>
        <source>tooltip CO Style Körnung</source>
        <translation>Adds the grain of a film.</translation>
    </message>
    <message>
        <source>tooltip CO Style Laub</source>
        <translation>Makes the leaves darker or brighter.</translation>
    </message>
    <message>
        <source>tooltip CO Style Leuchten</source>
        <translation>Lays a soft glow over the picture.</translation>
    </message>
    <message>
        <source>tooltip CO Style Zentrum</source>
        <translation>The spot that stays bright and sharp.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleButtercream</source>
        <translation>Soft, creamy tones with blue shadows.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleCross</source>
        <translation>Shifted colours, as of a film in the wrong developer.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleDragan</source>
        <translation>Dramatic portraits: every wrinkle stands out, the colours are muted.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleHighKey</source>
        <translation>A bright, airy picture with hardly any shadows.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleHolga</source>
        <translation>As through a plastic lens: colour fringes, blur and dark corners.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleIndianSummer</source>
        <translation>Turns green leaves to the yellow and red of autumn.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleInfrared</source>
        <translation>As on infrared film: leaves glow white, the sky turns dark.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLithPrint</source>
        <translation>A grainy print with hard shadows and soft, toned highlights.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLomo</source>
        <translation>A snapshot in strong, warm colours with dark corners.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleLowKey</source>
        <translation>A dark picture in which only the highlights stand out.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelStyleOrton</source>
        <translation>A dreamy glow, as if a sharp slide lay on a blurred one.</translation>
    </message>
    <message>
        <source>Farbton Kantenverstärker</source>
        <translation>Edge enhancer for one hue</translation>
    </message>
    <message>
        <source>Gemälde</source>
        <translation>Painting</translation>
    </message>
    <message>
        <source>Kantenverstärker</source>
        <translation>Edge enhancer</translation>
    </message>
    <message>
        <source>Tonemapping Gradient-Luminanz</source>
        <translation>Tone mapping: gradient luminance</translation>
    </message>
    <message>
        <source>Tonemapping Konstanter Gradient</source>
        <translation>Tone mapping: constant gradient</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert</source>
        <translation>Tone mapping: mean</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert-Exponent</source>
        <translation>Tone mapping: mean exponent</translation>
    </message>
    <message>
        <source>Tonemapping Mittelwert-Gradient</source>
        <translation>Tone mapping: mean gradient</translation>
    </message>
    <message>
        <source>Tonemapping Quotient</source>
        <translation>Tone mapping: quotient</translation>
    </message>
    <message>
        <source>Tonemapping Sigmoid</source>
        <translation>Tone mapping: sigmoid</translation>
    </message>
    <message>
        <source>Tonemapping Surreal</source>
        <translation>Tone mapping: surreal</translation>
    </message>
    <message>
        <source>automatischer lokaler Weißabgleich</source>
        <translation>Local white balance</translation>
    </message>
    <message>
        <source>künstlerischer Kantenverstärker</source>
        <translation>Artistic edge enhancer</translation>
    </message>
    <message>
        <source>tooltip CO LocalWhitebalance Stärke</source>
        <translation>How much of the colour cast is removed.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Farbton</source>
        <translation>The hue on which the filter works.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Makrodetail</source>
        <translation>How much larger shapes stand out.</translation>
    </message>
    <message>
        <source>tooltip EH Enhance Mikrodetail</source>
        <translation>How clearly fine texture stands out.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelArtworkEnhance</source>
        <translation>Exaggerates the edges until the photo looks painted.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelColorEnhance</source>
        <translation>Brings out edges only in areas of one hue.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelEnhance</source>
        <translation>Brings out edges and texture without halos.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelLocalWhitebalance</source>
        <translation>Removes colour casts, even where they change from place to place.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelOilpaint</source>
        <translation>Blends areas into blots of colour and keeps the edges.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMconstgradlum</source>
        <translation>Balances light and shade, towards a similar contrast everywhere.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMgradlum</source>
        <translation>Balances light and shade, by the contrast and brightness of the surroundings.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMlummeangrad</source>
        <translation>Balances light and shade and emphasises what is brighter than its surroundings.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeandiff</source>
        <translation>Balances light and shade, with exaggerated colours and detail.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanexp</source>
        <translation>Balances light and shade, with a curve that follows the surroundings.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanlin</source>
        <translation>Balances light and shade, in proportion to the surroundings.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMmeanlog</source>
        <translation>Balances light and shade, gently, by the mean of the surroundings.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTMsigmoid</source>
        <translation>Balances light and shade, with an S-curve.</translation>
    </message>
    <message>
        <source>Airbag</source>
        <translation>Inflate</translation>
    </message>
    <message>
        <source>Bewegungsunschärfe reduzieren</source>
        <translation>Reduce motion blur</translation>
    </message>
    <message>
        <source>Kreis-Weichzeichnung</source>
        <translation>Circular blur</translation>
    </message>
    <message>
        <source>Magnet</source>
        <translation>Magnet</translation>
    </message>
    <message>
        <source>Perspektive korrigieren</source>
        <translation>Correct perspective</translation>
    </message>
    <message>
        <source>Verwirbeln</source>
        <translation>Twirl</translation>
    </message>
    <message>
        <source>Verzerrung</source>
        <translation>Distortion</translation>
    </message>
    <message>
        <source>Warp</source>
        <translation>Zoom burst</translation>
    </message>
    <message>
        <source>Wave Distort</source>
        <translation>Waves</translation>
    </message>
    <message>
        <source>Wellenreflektion</source>
        <translation>Wave reflection</translation>
    </message>
    <message>
        <source>gerichtete Weichzeichnung</source>
        <translation>Directional blur</translation>
    </message>
    <message>
        <source>horizontal Amplitude</source>
        <translation>Horizontal amplitude</translation>
    </message>
    <message>
        <source>horizontal Frequenz</source>
        <translation>Horizontal frequency</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Amplitude</source>
        <translation>How far the waves move the picture in this direction.</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Frequenz</source>
        <translation>How closely the waves follow each other in this direction.</translation>
    </message>
    <message>
        <source>tooltip AR WaveDistort Wellenreflektion</source>
        <translation>How much light the waves reflect, by brightness.</translation>
    </message>
    <message>
        <source>tooltip GE Airbag Verzerrung</source>
        <translation>How much the picture bulges.</translation>
    </message>
    <message>
        <source>tooltip GE Größe</source>
        <translation>How far the distortion reaches.</translation>
    </message>
    <message>
        <source>tooltip GE Magnet Stärke</source>
        <translation>To the left the picture contracts, to the right it expands.</translation>
    </message>
    <message>
        <source>tooltip GE Perspective Horizontal</source>
        <translation>Swings the picture to the left or right.</translation>
    </message>
    <message>
        <source>tooltip GE Perspective Vertikal</source>
        <translation>Tilts the picture forwards or backwards.</translation>
    </message>
    <message>
        <source>tooltip GE Twirl Twist</source>
        <translation>The direction and strength of the whirl.</translation>
    </message>
    <message>
        <source>tooltip GE Zoom</source>
        <translation>Enlarges the picture until no black borders show.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelAirbag</source>
        <translation>Inflates the picture around one spot.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDirBlur</source>
        <translation>Smears the picture in one direction, as when panning.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelDirSharpen</source>
        <translation>Sharpens along the direction in which the camera shook.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelMagnet</source>
        <translation>Pulls the picture towards one spot or pushes it away.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelPerspective</source>
        <translation>Straightens converging lines.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelRadialBlur</source>
        <translation>Smears the picture in a circle, as with a turning camera.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelTwirl</source>
        <translation>Twists a whirlpool into the picture.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWarp</source>
        <translation>Draws rays outwards from one spot, like zooming during the exposure.</translation>
    </message>
    <message>
        <source>tooltip MP_calcPixelWaveDistort</source>
        <translation>Ripples the picture like a surface of water.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Leuchten</source>
        <translation>How much bright spots leave trails.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Länge</source>
        <translation>How long the trails become.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Richtung</source>
        <translation>The direction and length of the motion.</translation>
    </message>
    <message>
        <source>tooltip SM Spuren Winkel</source>
        <translation>The direction and extent of the turn.</translation>
    </message>
    <message>
        <source>vertikal Amplitude</source>
        <translation>Vertical amplitude</translation>
    </message>
    <message>
        <source>vertikal Frequenz</source>
        <translation>Vertical frequency</translation>
    </message>
</context>
</TS>
