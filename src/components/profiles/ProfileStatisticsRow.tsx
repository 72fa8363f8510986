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

  const friendsCount = (
    <Count
      count={friends}
      label={t(friends === 1 ? 'profile.friend' : 'profile.friends')}
      onPress={() => openInTab('ProfileFriends', { profileId: id, handle, friendsCount: friends })}
    />
  );
  return (
    <View style={styles.row}>
      {friends > 0 && (isPrivateProfile ? friendsCount : <Shimmer key={friends}>{friendsCount}</Shimmer>)}
      {viewers > 0 && (
        <Shimmer key={viewers}>
          <Count
            count={viewers}
            label={t(viewers === 1 ? 'profile.viewer' : 'profile.viewers')}
            onPress={openViewers}
          />
        </Shimmer>
      )}
    </View>
  );
}

interface CountProps {
  count: number;
  label: string;
  onPress(): void;
}

const Count = ({ count, label, onPress }: CountProps) => (
  <PressableOpacity hitSlop={12} onPress={onPress}>
    <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.count}>
      {ProfileUtils.formatStatisticsNumber(count)}
      <OBText variant="14RegularParagraph" color={Color.WHITE_50}>
        {` ${label}`}
      </OBText>
    </OBText>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  count: { fontVariant: ['tabular-nums'] },
});
