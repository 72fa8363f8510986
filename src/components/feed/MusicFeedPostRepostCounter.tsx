import { StyleSheet } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';
import { ReactionCount } from './ReactionCount';

interface Props {
  numberOfReposts: number;
  reposted: boolean;
  formattedRepostCount: string;
  onPress(): void;
}

export const MusicFeedPostRepostCounter = ({
  numberOfReposts,
  reposted,
  formattedRepostCount,
  onPress,
}: Props) => (
  <PressableOpacity
    accessibilityLabel={`Repost, ${numberOfReposts} reposts`}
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

const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', gap: SPACING_HORIZONTAL[6] },
});
