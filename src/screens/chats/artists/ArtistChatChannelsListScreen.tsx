import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { OfficialChannelCard } from '#/components/chats/OfficialChannelCard';
import {
  ProfileCommunityChannelCard,
  ProfileCommunityChannelCardSkeleton,
} from '#/components/chats/ProfileChannelCard';
import { SectionHeader } from '#/components/header/SectionHeader';
import { BaseInfiniteList } from '#/components/lists/BaseInfiniteList';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { useGetChatChannels } from '#/hooks/chats/useGetChatChannels';
import { useNavigateCommunityChatChannel } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';

/** The rooms around an artist: the official one, then those that their fans have founded. */
export function ArtistChatChannelsListScreen({ route, navigation }: ScreenProps<'ArtistChatChannelsList'>) {
  const { t } = useLocalization();
  const { artistId, artistName, artistImage, chatChannelExternalId } = route.params;
  const list = useGetChatChannels({ artistProfileId: artistId });
  const openChannel = useNavigateCommunityChatChannel();
  useEffect(() => navigation.setOptions({ title: artistName }), [navigation, artistName]);

  return (
    <BaseInfiniteList
      of={list}
      waiting={<WaitingRows row={ProfileCommunityChannelCardSkeleton} gap={12} />}
      empty={<Placeholder glyph="chatBubble" title={t('chats.chatrooms.empty.title')} />}
      keyExtractor={({ externalChannelId }) => externalChannelId}
      renderItem={({ item }) => (
        <ProfileCommunityChannelCard
          channel={item}
          onPress={(id) => void openChannel({ chatChannelExternalId: id })}
        />
      )}
      ListHeaderComponent={
        <>
          <SectionHeader
            title={t('profile.sections.chatChannels.title')}
            superscript={list.total || undefined}
          />
          {chatChannelExternalId && (
            <View style={styles.official}>
              <OfficialChannelCard
                artistName={artistName}
                artistImage={artistImage}
                chatChannelExternalId={chatChannelExternalId}
              />
            </View>
          )}
        </>
      }
      refreshControl={<ObluneRefreshControl refreshing={list.isRefetching} onRefresh={list.refresh} />}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  official: { paddingBottom: 12 },
});
