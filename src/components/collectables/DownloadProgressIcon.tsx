import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Icon } from '#/components/icons/Icon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { TrackDownload } from '#/states/Collectables/downloadAtoms';
import { Color } from '#/theme/Color';

const SIZE = 16;
const CENTRE = SIZE / 2;
const RADIUS = 6.5;
const LENGTH = 2 * Math.PI * RADIUS;
const SIGN = SIZE / Math.PI;
const SIGN_START = CENTRE - SIGN / 2;

const RING = {
  cx: CENTRE,
  cy: CENTRE,
  r: RADIUS,
  fill: 'none',
  strokeWidth: 1.6,
  strokeLinejoin: 'round',
  strokeLinecap: 'round',
} as const;

const SQUARE = `M${SIGN_START} ${SIGN_START}h${SIGN}v${SIGN}h${-SIGN}z`;

/** A ring that fills clockwise from the top. */
const DownloadProgress = ({ progress }: { progress: number }) => (
  <Svg aria-hidden width={SIZE} height={SIZE}>
    <Circle {...RING} stroke={Color.WHITE_50} />
    <Circle
      {...RING}
      stroke={Color.WHITE}
      strokeDasharray={[progress * LENGTH, LENGTH]}
      transform={`rotate(-90 ${CENTRE} ${CENTRE})`}
    />
    <Path d={SQUARE} fill={Color.WHITE} />
  </Svg>
);

export function DownloadProgressIcon({ progress, status }: Pick<TrackDownload, 'progress' | 'status'>) {
  const { t } = useLocalization();
  if (status === 'FAILED') return null;
  if (progress === 1) {
    return (
      <View role="img" aria-label={t('labels.downloaded')} style={[styles.icon, styles.done]}>
        <Icon name="download" size={12} color={Color.WHITE} />
      </View>
    );
  }
  return (
    <View role="img" aria-label={t('labels.downloading')} style={styles.icon}>
      {status === 'PENDING' ? (
        <Image source={require('#/assets/images/spinner1.gif')} style={styles.spinner} />
      ) : (
        <DownloadProgress progress={progress} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { marginRight: 4 },
  done: { padding: 2, borderRadius: 8, backgroundColor: Color.GREEN },
  spinner: { width: SIZE, height: SIZE },
});
