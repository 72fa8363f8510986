import { StyleSheet } from 'react-native';

import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { PillFace } from '#/components/buttons/PillFace';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import { transformPublicProfileToDetailedFriend } from '#/transformers/friend/detailedFriend';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  profile: PublicProfile;
  onMutualFriendPress(): void;
  onPendingFriendPress?(): void;
}

export function ProfileAddFriendButton({ profile, onMutualFriendPress, onPendingFriendPress }: Props) {
  const { t } = useLocalization();
  const { addFriend } = useAddFriend();
  const singleTap = useSingleTap();

  const add = () => {
    addFriend({
      friend: transformPublicProfileToDetailedFriend(profile),
      source: 'public_profile',
      openNewFriendScreen: true,
      showSuccessToast: true,
    });
    Analytics.trackEvent(AnalyticsEvent.PROFILE_ADD_FRIEND_BUTTON_CLICKED);
  };

  if (profile.friendshipStatus === FriendshipStatus.MUTUAL) {
    return (
      <PressableOpacity haptic="selection" hitSlop={4} onPress={onMutualFriendPress}>
        <PillFace label={t('profile.header.friend')} style={styles.pill} />
      </PressableOpacity>
    );
  }
  const isPending = profile.friendshipStatus === FriendshipStatus.PENDING;
  return (
    <PressableOpacity
      haptic="selection"
      hitSlop={4}
      accessibilityHint={t('profile.addFriend.accessibilityHint')}
      onPress={() => singleTap(() => (isPending ? onPendingFriendPress?.() : add()))}
    >
      <PillFace
        label={t(isPending ? 'profile.header.requestSent' : 'profile.header.addFriend')}
        style={[styles.pill, isPending ? styles.pending : styles.add]}
        textStyle={isPending ? styles.pendingText : styles.addText}
      />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: { height: 36 },
  pending: { backgroundColor: Color.WHITE_5, borderWidth: 1, borderColor: Color.WHITE_10 },
  pendingText: { color: Color.WHITE_80 },
  add: { backgroundColor: Color.WHITE_95_SOLID },
  addText: { color: Color.BLACK_90_SOLID },
});
