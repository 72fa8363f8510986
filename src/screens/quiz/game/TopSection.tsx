import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { AnimatedRadialBackground } from './AnimatedRadialBackground';

interface Props {
  /** The question's song can be heard. */
  animate: boolean;
  title: string;
  artistName: string;
  artistPicture: string;
  artistColour: string;
}

export function TopSection({ animate, title, artistName, artistPicture, artistColour }: Props) {
  return (
    <View pointerEvents="none" style={styles.section}>
      <AnimatedRadialBackground size={180} animate={animate}>
        <ObluneImage
          source={artistPicture}
          optimizedSize={80}
          style={[styles.picture, { backgroundColor: artistColour }]}
        />
      </AnimatedRadialBackground>
      <OBText
        variant="28ExtendedUltra"
        align="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1}
        style={styles.name}
      >
        {artistName}
      </OBText>
      <OBText color={Color.WHITE_80}>{title}</OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  // The glow begins below the header's mark. On a low screen it reaches behind the mark and the name, which leaves the
  // answers their room.
  section: { flexShrink: 1, alignItems: 'center', marginTop: -16, marginBottom: 20, paddingHorizontal: 16 },
  picture: { height: 80, flexShrink: 1, aspectRatio: 1, borderRadius: 40 },
  name: { flexShrink: 0, marginTop: 2, marginBottom: 8 },
});
