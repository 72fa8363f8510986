import { StyleSheet, View } from 'react-native';

import { Shimmer } from '#/components/effects/Shimmer';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNavigateToViewersScreen } from '#/hooks/navigation/useNavigateTo';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import { ProfileUtils } from '#/transformers/profile/ProfileUtils';
import type { ProfileStatistics } from '#/transformers/profile/types';

const TOUCH_SLOP = { top: 14, bottom: 14, left: 8, right: 8 };

interface Props {
  profile: { id: number; handle: string; statistics: Pick<ProfileStatistics, 'friends' | 'viewers'> };
}

/** How many friends somebody has and, for the owner only, how many people have looked at the profile. */
export function ProfileStatisticsRow({ profile: { id, handle, statistics } }: Props) {
  const { t } = useLocalization();
  const isPrivateProfile = useIsPrivateProfile(id);
  const openViewers = useNavigateToViewersScreen();
  const { friends } = statistics;
  const viewers = isPrivateProfile ? statistics.viewers : 0;
  if (friends <= 0 && viewers <= 0) return null;

  return (
    <View style={styles.row}>
      {friends > 0 && (
        <Count
          count={friends}
          label={t(friends === 1 ? 'profile.friend' : 'profile.friends')}
          isShimmering={!isPrivateProfile}
          onPress={() => openInTab('ProfileFriends', { profileId: id, handle, friendsCount: friends })}
        />
      )}
      {viewers > 0 && (
        <Count
          count={viewers}
          label={t(viewers === 1 ? 'profile.viewer' : 'profile.viewers')}
          isShimmering
          onPress={openViewers}
        />
      )}
    </View>
  );
}

interface CountProps {
  count: number;
  label: string;
  isShimmering: boolean;
  onPress(): void;
}

function Count({ count, label, isShimmering, onPress }: CountProps) {
  const text = (
    <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.count}>
      {ProfileUtils.formatStatisticsNumber(count)}
      <OBText variant="14RegularParagraph" color={Color.WHITE_50}>
        {` ${label}`}
      </OBText>
    </OBText>
  );
  return (
    // The shimmer clips, which would take the room around the text from the press.
    <PressableOpacity hitSlop={TOUCH_SLOP} onPress={onPress}>
      {isShimmering ? <Shimmer key={count}>{text}</Shimmer> : text}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  count: { fontVariant: ['tabular-nums'] },
});
