import { StyleSheet } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';
import { ReactionCount } from './ReactionCount';

interface Props {
  numberOfReposts: number;
  reposted: boolean;
  formattedRepostCount: string;
  onPress(): void;
}

export function MusicFeedPostRepostCounter({
  numberOfReposts,
  reposted,
  formattedRepostCount,
  onPress,
}: Props) {
  const { t } = useLocalization();
  return (
    <PressableOpacity
      accessibilityLabel={t('labels.repost', { count: numberOfReposts })}
      aria-pressed={reposted}
      haptic="impactMedium"
      hitSlop={10}
      onPress={onPress}
      style={styles.counter}
    >
      <Icon name={reposted ? 'reposted' : 'repost'} size={20} color={Color.WHITE_80} />
      {numberOfReposts > 0 && <ReactionCount>{formattedRepostCount}</ReactionCount>}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', gap: SPACING_HORIZONTAL[6] },
});
