import { StyleSheet, View } from 'react-native';

import { FullScreenObluneEdges } from '#/components/layout/FullScreenObluneEdges';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText, type OBTextProps } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { formatDate } from '#/transformers/formatting/moments';
import { CDImage } from './CDImage';
import { calculateSupportTier, type CollectedItem } from './collectedItem';
import { GotEmSvg } from './GotEmSvg';
import { SupporterPositionBadge, SupporterSince } from './SupporterPositionBadge';

/** In points: a story as it looks on an average phone, whichever phone it is made on. */
export const TRACK_IMAGE_SIZE = { width: 390, height: 702 };

/** The picture of a collected release that is posted. */
export function TrackImage({ collected }: { collected: CollectedItem }) {
  const { t } = useLocalization();
  const { item, support } = collected;
  const { ground, isDark } = calculateSupportTier(support.tier);
  return (
    <View style={[styles.picture, { backgroundColor: ground }]}>
      <FullScreenObluneEdges color={Color.WHITE_95_SOLID} />
      <OBText
        variant="12MonoButton"
        transform="uppercase"
        color={isDark ? Color.WHITE_80 : Color.WHITE_50}
        allowFontScaling={false}
        style={styles.poweredBy}
      >
        {t('track.shareImage.poweredBy')}
      </OBText>
      <View style={styles.lettering}>
        <GotEmSvg width={363} color={Color.WHITE_95_SOLID} />
      </View>
      <CDImage imageUri={item.artwork} />
      <View style={styles.name}>
        <WithExplicitIcon isExplicit={item.explicit}>
          <Line numberOfLines={1} style={styles.shrink}>
            {item.name}
          </Line>
        </WithExplicitIcon>
      </View>
      <Line numberOfLines={1} style={styles.line}>
        {item.artistName}
      </Line>
      <Line style={[styles.line, styles.year]}>{formatDate(item.releaseDate, 'yyyy')}</Line>
      <View style={styles.foot}>
        <SupporterPositionBadge collected={collected} isDark={isDark} />
        <SupporterSince collected={collected} {...LINE} style={styles.since} />
      </View>
    </View>
  );
}

/** The picture is the same on every phone, however large its letters are set. */
const LINE = { variant: '14BoldParagraph', align: 'center', allowFontScaling: false } as const;
const Line = (props: OBTextProps) => <OBText {...LINE} {...props} />;

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  poweredBy: { position: 'absolute', top: 60 },
  lettering: { marginTop: TRACK_IMAGE_SIZE.width * 0.3 },
  name: { marginTop: 16, paddingHorizontal: 24 },
  shrink: { flexShrink: 1 },
  line: { marginTop: 4, paddingHorizontal: 24 },
  year: { opacity: 0.5 },
  foot: { position: 'absolute', bottom: 40, alignItems: 'center' },
  since: { width: 270, marginTop: 16 },
});
