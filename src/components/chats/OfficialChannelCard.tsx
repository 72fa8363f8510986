import { useNavigateArtistChatChannel } from '#/hooks/chats/useNavigateChatChannel';
import { useOfficialChannelMembers } from '#/hooks/chats/useOfficialChannelMembers';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { ProfileChannelCard } from './ProfileChannelCard';

interface Props {
  artistName: string;
  artistImage?: string | null;
  chatChannelExternalId: string;
}

/** The room that an artist keeps, among those around them. */
export function OfficialChannelCard({ artistName, artistImage = null, chatChannelExternalId }: Props) {
  const { t } = useLocalization();
  const members = useOfficialChannelMembers(chatChannelExternalId);
  const openRoom = useNavigateArtistChatChannel();
  const { isBusy, run } = useBusy();
  return (
    <ProfileChannelCard
      isVerified
      official
      image={artistImage}
      title={t('profile.sections.chatChannels.officialCardTitle', { artistName })}
      memberCount={members.memberCount}
      memberAvatars={members.memberAvatars}
      isMemberCountLoading={members.isLoading}
      disabled={isBusy}
      onPress={() =>
        void run(() => openRoom({ chatChannelExternalId, action: 'push', defaultImage: artistImage }))
      }
    />
  );
}
