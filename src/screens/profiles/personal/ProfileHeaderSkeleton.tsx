import { StyleSheet, View } from 'react-native';

import { AVATAR_SIZE, FACTS, HEADER_GAP } from '#/components/profiles/profileMeasures';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

const TAGS = [44, 62];
const BUTTONS = [82, 96];

/** Stands where the texts will be, so that nothing moves when they arrive. */
export function ProfileHeaderSkeleton({ isPrivateProfile }: { isPrivateProfile: boolean }) {
  const { t } = useLocalization();
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={styles.header}>
      <Skeleton width={AVATAR_SIZE} height={AVATAR_SIZE} radius="round" style={styles.picture} />
      <View style={styles.texts}>
        <Skeleton width={144} height={17} radius="round" />
        <Skeleton width={220} height={10} radius="round" />
      </View>
      <View style={FACTS}>
        <Blocks widths={TAGS} height={20} gap={4} />
        <Skeleton width={64} height={10} radius="round" style={styles.friends} />
      </View>
      {isPrivateProfile ? (
        <Skeleton width={126} height={37} radius="round" />
      ) : (
        <Blocks widths={BUTTONS} height={36} gap={8} />
      )}
    </View>
  );
}

const Blocks = ({ widths, height, gap }: { widths: number[]; height: number; gap: number }) => (
  <View style={[styles.row, { gap }]}>
    {widths.map((width) => (
      <Skeleton key={width} width={width} height={height} radius="round" />
    ))}
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: HEADER_GAP },
  // It lies half on the cover, half on the panel.
  picture: { marginTop: -AVATAR_SIZE / 2, backgroundColor: Color.WHITE_20_SOLID },
  texts: { alignItems: 'center', gap: 7 },
  friends: { marginVertical: 4 },
  row: { flexDirection: 'row' },
});
