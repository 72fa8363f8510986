import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ProfileChannelCard,
  ProfileCommunityChannelCard,
  ProfileCommunityChannelCardSkeleton,
} from '#/components/chats/ProfileChannelCard';
import { SectionHeader } from '#/components/header/SectionHeader';
import { InfiniteQueryFlatList } from '#/components/lists/InfiniteQueryFlatList';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { useGetChatChannels } from '#/hooks/chats/useGetChatChannels';
import {
  useNavigateArtistChatChannel,
  useNavigateCommunityChatChannel,
} from '#/hooks/chats/useNavigateChatChannel';
import { useOfficialChannelMembers } from '#/hooks/chats/useOfficialChannelMembers';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import type { CommonParamList, ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';

/** The rooms around an artist: the official one, then those that their fans have founded. */
export function ArtistChatChannelsListScreen({ route, navigation }: ScreenProps<'ArtistChatChannelsList'>) {
  const { t } = useLocalization();
  const { artistId, artistName } = route.params;
  const list = useGetChatChannels({ artistProfileId: artistId });
  const openChannel = useNavigateCommunityChatChannel();
  const paddingBottom = useContentBottomPadding();
  useEffect(() => navigation.setOptions({ title: artistName }), [navigation, artistName]);

  return (
    <InfiniteQueryFlatList
      of={list}
      waiting={<WaitingRows row={ProfileCommunityChannelCardSkeleton} gap={12} />}
      empty={<Placeholder glyph="chatBubble" title={t('chats.chatrooms.empty.title')} />}
      keyExtractor={({ externalChannelId }) => externalChannelId}
      renderItem={({ item }) => (
        <ProfileCommunityChannelCard
          channel={item}
          onPress={(chatChannelExternalId) => void openChannel({ chatChannelExternalId })}
        />
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <>
          <SectionHeader
            title={t('profile.sections.chatChannels.title')}
            superscript={list.total || undefined}
          />
          <OfficialCard {...route.params} />
        </>
      }
      refreshControl={<ObluneRefreshControl refreshing={list.isRefetching} onRefresh={list.refresh} />}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    />
  );
}

function OfficialCard({
  artistName,
  artistImage,
  chatChannelExternalId,
}: CommonParamList['ArtistChatChannelsList']) {
  const { t } = useLocalization();
  const members = useOfficialChannelMembers(chatChannelExternalId);
  const openRoom = useNavigateArtistChatChannel();
  const { isBusy, run } = useBusy();
  if (!chatChannelExternalId) return null;
  return (
    <View style={styles.official}>
      <ProfileChannelCard
        isVerified
        official
        image={artistImage ?? null}
        title={t('profile.sections.chatChannels.officialCardTitle', { artistName })}
        memberCount={members.memberCount}
        memberAvatars={members.memberAvatars}
        isMemberCountLoading={members.isLoading}
        disabled={isBusy}
        onPress={() =>
          void run(() => openRoom({ chatChannelExternalId, action: 'push', defaultImage: artistImage }))
        }
      />
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { backgroundColor: Color.BLACK_90_SOLID },
  content: { paddingHorizontal: 16, paddingTop: 8 },
  official: { paddingBottom: 12 },
  gap: { height: 12 },
});
