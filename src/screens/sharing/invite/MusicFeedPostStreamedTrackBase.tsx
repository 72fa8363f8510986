import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBBlurredText } from '#/components/text/OBBlurredText';
import { Color } from '#/theme/Color';

/** Enough for such a small picture: any more would only leave grey. */
const BLUR_RADIUS = 12;

interface Props {
  artwork: string;
  trackName: string;
  artistName: string;
}

/** What a friend has played, too blurred to tell. */
export const MusicFeedPostStreamedTrackBase = ({ artwork, trackName, artistName }: Props) => (
  <View aria-hidden style={styles.card}>
    <ObluneImage source={artwork} blurRadius={BLUR_RADIUS} style={styles.artwork} />
    <View style={styles.texts}>
      <OBBlurredText isBlurred variant="14BoldParagraph" numberOfLines={1}>
        {trackName}
      </OBBlurredText>
      <OBBlurredText isBlurred variant="12RegularParagraph" numberOfLines={1}>
        {artistName}
      </OBBlurredText>
    </View>
    <View style={styles.play}>
      <Icon name="play" size={12} color={Color.WHITE_50} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: 265,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 16,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: Color.WHITE_10,
  },
  artwork: { width: 64, height: 64, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  play: { padding: 8, borderRadius: 14, backgroundColor: Color.WHITE_10 },
});
