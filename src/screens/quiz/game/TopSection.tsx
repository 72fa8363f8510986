import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { AnimatedRadialBackground } from './AnimatedRadialBackground';

/** Below the header's mark, which the glow leaves free. */
const TOP = 42;

/** On a low screen the glow reaches behind the mark and the name, which leaves the answers their room. */
const SMALL_TOP = 34;
const SMALL_OVERLAP = 44;

interface Props {
  /** The question's song can be heard. */
  animate: boolean;
  title: string;
  artistName: string;
  artistPicture: string;
  artistColour: string;
}

export function TopSection({ animate, title, artistName, artistPicture, artistColour }: Props) {
  const { top } = useVerticalInsets();
  return (
    <View pointerEvents="none" style={[styles.section, { top: isSmallDevice() ? SMALL_TOP : top + TOP }]}>
      <AnimatedRadialBackground size={180} animate={animate}>
        <ObluneImage source={artistPicture} style={[styles.picture, { backgroundColor: artistColour }]} />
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
  section: { position: 'absolute', left: 16, right: 16, alignItems: 'center' },
  picture: { width: 80, height: 80, borderRadius: 40 },
  name: { marginTop: isSmallDevice() ? -SMALL_OVERLAP : 2, marginBottom: 8 },
});
