import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { FollowButton } from '#/components/profiles/FollowButton';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useNavigateArtistChatChannel } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useProfileAnalytics } from '#/hooks/profiles/useProfileAnalytics';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import { ProfileUtils } from '#/transformers/profile/ProfileUtils';
import type { PublicProfile } from '#/transformers/profile/types';
import { ArtistChatNowButton } from './ArtistChatNowButton';
import { ProfileFollowedBy } from './ProfileFollowedBy';

interface Props {
  profile?: PublicProfile;
  isPrivateProfile: boolean;
}

/** Who follows an artist, and the buttons to follow or chat. */
export const ArtistProfileHeader = ({ profile, isPrivateProfile }: Props) => (
  <View style={styles.block}>
    {profile ? (
      <>
        <ArtistProfileStatistics profile={profile} />
        {!isPrivateProfile && <ArtistProfileHeaderActionButtons profile={profile} />}
        <ProfileFollowedBy profileId={profile.id} />
      </>
    ) : (
      <ArtistProfileHeaderSkeleton isPrivateProfile={isPrivateProfile} />
    )}
  </View>
);

const ArtistProfileHeaderSkeleton = ({ isPrivateProfile }: { isPrivateProfile: boolean }) => (
  <>
    <Skeleton width={200} height={20} radius="round" />
    {!isPrivateProfile && (
      <View style={styles.buttons}>
        <Skeleton width={80} height={36} radius="round" />
        <Skeleton width={120} height={36} radius="round" />
      </View>
    )}
    <Skeleton width={200} height={14} radius="round" />
  </>
);

function ArtistProfileStatistics({ profile: { id, name, statistics } }: { profile: PublicProfile }) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { trackProfileTapFollowInfoEvent } = useProfileAnalytics();
  const { followers, followees } = statistics;

  const open = () => {
    if (followers === 0) {
      showToast({ title: t('profile.warning.noFollowers', { owner: name }) });
      return;
    }
    trackProfileTapFollowInfoEvent({
      profileId: id,
      followersCount: followers,
      followingCount: followees,
      buttonType: 'followers',
    });
    openInTab('FollowInfo', { direction: 'Followers', count: followers, profileId: id }, { action: 'push' });
  };
  return (
    <PressableOpacity hitSlop={12} onPress={open}>
      <OBText variant="14BoldParagraph" style={styles.count}>
        {ProfileUtils.formatStatisticsNumber(followers)}
        <OBText variant="14RegularParagraph" color={Color.WHITE_80}>
          {` ${t(followers === 1 ? 'profile.follower' : 'profile.followers')}`}
        </OBText>
      </OBText>
    </PressableOpacity>
  );
}

function ArtistProfileHeaderActionButtons({
  profile: { id, handle, chatChannelExternalId },
}: {
  profile: PublicProfile;
}) {
  const openChatRoom = useNavigateArtistChatChannel();
  return (
    <View style={styles.buttons}>
      <FollowButton
        followeeId={id}
        followeeHandle={handle}
        followInfo={{ referrer_profile_id: 'none', follow_source: 'profile' }}
      />
      {chatChannelExternalId && (
        <ArtistChatNowButton onPress={() => openChatRoom({ chatChannelExternalId, action: 'push' })} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: 16,
    paddingVertical: 20,
    paddingHorizontal: 16,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  count: { fontVariant: ['tabular-nums'] },
  buttons: { flexDirection: 'row', gap: 12 },
});
