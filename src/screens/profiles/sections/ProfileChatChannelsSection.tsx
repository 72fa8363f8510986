import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OfficialChannelCard } from '#/components/chats/OfficialChannelCard';
import {
  ProfileChannelCardSkeleton,
  ProfileCommunityChannelCard,
  ProfileCommunityChannelCardSkeleton,
} from '#/components/chats/ProfileChannelCard';
import { SectionHeader } from '#/components/header/SectionHeader';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { Loaded } from '#/components/placeholders/Loaded';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useGetChatChannels } from '#/hooks/chats/useGetChatChannels';
import { useNavigateCommunityChatChannel } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfilePage } from '#/hooks/profiles/useGetPublicProfile';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { openInTab } from '#/navigation/openInTab';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';
import { ProfileSection, SectionRow } from '../ProfileSection';

const TAKE = 5;
const LARGE = 2;

/** The rooms around an artist: the official one first, then those of their fans. */
export function ProfileChatChannelsSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const { data: artist } = useGetPublicProfilePage({ profileId });
  const showAll = () =>
    artist &&
    openInTab(
      'ArtistChatChannelsList',
      {
        artistId: artist.id,
        artistName: artist.name,
        chatChannelExternalId: artist.chatChannelExternalId,
        artistImage: artist.picture,
      },
      { action: 'push' },
    );
  return (
    <ProfileSection>
      <SectionHeader title={t('profile.sections.chatChannels.title')} onShowAllPress={showAll} />
      <View style={styles.cards}>
        {!artist && <ProfileChannelCardSkeleton />}
        {artist?.chatChannelExternalId && (
          <OfficialChannelCard
            artistName={artist.name}
            artistImage={artist.picture}
            chatChannelExternalId={artist.chatChannelExternalId}
          />
        )}
        <FanRooms artistId={profileId} />
      </View>
    </ProfileSection>
  );
}

function FanRooms({ artistId }: { artistId: number }) {
  const rooms = useGetChatChannels({ artistProfileId: artistId, take: TAKE });
  const openRoom = useNavigateCommunityChatChannel();
  const create = () => openOverTabs('CreateCommunityChatChannelVisibilitySelect', { artistId });
  const open = (chatChannelExternalId: string) => void openRoom({ chatChannelExternalId });
  const waiting = (
    <View style={styles.cards}>
      <ProfileCommunityChannelCardSkeleton />
      <ProfileCommunityChannelCardSkeleton />
    </View>
  );
  return (
    <Loaded of={rooms} waiting={waiting} empty={<CreateCard onPress={create} />} size="section">
      {(channels) => (
        <>
          {channels.slice(0, LARGE).map((channel) => (
            <ProfileCommunityChannelCard key={channel.externalChannelId} channel={channel} onPress={open} />
          ))}
          {channels.length < LARGE ? (
            <CreateCard onPress={create} />
          ) : (
            <View style={styles.thumbnails}>
              <SectionRow>
                {channels.slice(LARGE).map(({ externalChannelId, name, picture }) => (
                  <ThumbnailChannelCard
                    key={externalChannelId}
                    name={name}
                    picture={picture}
                    onPress={() => open(externalChannelId)}
                  />
                ))}
                <ThumbnailCreateCard onPress={create} />
              </SectionRow>
            </View>
          )}
        </>
      )}
    </Loaded>
  );
}

function CreateCard({ onPress }: { onPress(): void }) {
  const { t } = useLocalization();
  return (
    <PressableOpacity haptic="selection" onPress={onPress} style={styles.create}>
      <Icon name="plus" size={32} color={Color.GREEN} />
      <OBText variant="14RegularParagraph" color={Color.WHITE_50}>
        {t('profile.sections.chatChannels.createCardLabel')}
      </OBText>
    </PressableOpacity>
  );
}

interface ThumbnailChannelCardProps {
  name: string;
  picture?: string | null;
  onPress(): void;
}

const ThumbnailChannelCard = ({ name, picture, onPress }: ThumbnailChannelCardProps) => (
  <Thumbnail label={name} onPress={onPress}>
    <ObluneImage source={picture} optimizedSize="sm" style={styles.tile} />
  </Thumbnail>
);

function ThumbnailCreateCard({ onPress }: { onPress(): void }) {
  const { t } = useLocalization();
  return (
    <Thumbnail label={t('profile.sections.chatChannels.createCardThumbnailLabel')} onPress={onPress}>
      <View style={[styles.tile, styles.createTile]}>
        <Icon name="plus" size={24} color={Color.GREEN} />
      </View>
    </Thumbnail>
  );
}

interface ThumbnailProps {
  label: string;
  onPress(): void;
  children: ReactNode;
}

const Thumbnail = ({ label, onPress, children }: ThumbnailProps) => (
  <PressableOpacity haptic="selection" onPress={onPress} style={styles.thumbnail}>
    {children}
    <OBText variant="13RegularTitle" color={Color.WHITE_50} align="center" numberOfLines={1}>
      {label}
    </OBText>
  </PressableOpacity>
);

const TILE = 72;

const styles = StyleSheet.create({
  cards: { gap: 8 },
  create: {
    height: TILE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_5,
  },
  thumbnails: { marginTop: 8 },
  thumbnail: { width: TILE, gap: 6 },
  tile: { width: TILE, height: TILE, borderRadius: 12 },
  createTile: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.WHITE_10 },
});
