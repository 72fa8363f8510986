import { StyleSheet, View } from 'react-native';

import {
  JoinedArtistChatroomItem,
  JoinedArtistChatroomItemSkeleton,
} from '#/components/chats/JoinedArtistChatroomItem';
import { MusicScoreChannelTags, MusicScoreLabel } from '#/components/chats/MusicScoreLabel';
import { useJoinedArtistChatChannelList } from '#/components/chats/useJoinedArtistChatChannelList';
import { JoinedChatChannelSortBy } from '#/api/oblune/graphql/generated';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useTopJoinedCommonChatChannels } from '#/hooks/chats/usePaginatedJoinedChatChannels';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';

/** How alike two tastes are, and the artists behind the score. */
export function MusicScoreScreen({ route, navigation }: ScreenProps<'MusicScore'>) {
  const { t } = useLocalization();
  const { profileId } = route.params;
  const list = useJoinedArtistChatChannelList({
    route,
    navigation,
    sortBy: JoinedChatChannelSortBy.COMMONALITY,
    usePlaceholderData: false,
  });
  return (
    <PressableList
      data={list.data}
      extraData={list.joinedChatChannels}
      keyExtractor={({ chatChannelExternalId }) => chatChannelExternalId}
      ListHeaderComponent={<ScoreHeader profileId={profileId} />}
      renderItem={(chatChannel) => (
        <JoinedArtistChatroomItem
          chatChannel={chatChannel}
          joined={list.joinedChatChannels[chatChannel.chatChannelExternalId] ?? false}
          joinChatChannel={list.joinChatChannelOptimistically}
          leaveChatChannel={list.leaveChatChannelOptimistically}
        />
      )}
      onPressItem={({ metadata: { artistProfileId } }) =>
        artistProfileId && navigateToProfile({ profileId: artistProfileId, isArtist: true })
      }
      of={list}
      LoadingItem={JoinedArtistChatroomItemSkeleton}
      EmptyListComponent={<Placeholder glyph="music" title={t('musicScore.empty')} />}
      ListFooterComponent={list.isFetchingNextPage && list.data.length > 0 ? ListSpinner : null}
    />
  );
}

function ScoreHeader({ profileId }: { profileId: number }) {
  const { data: profile, isLoading } = useGetPublicProfile({ profileId });
  const common = useTopJoinedCommonChatChannels(profileId);
  return (
    <View style={styles.header}>
      <MusicScoreLabel formattedMusicScore={profile?.formattedMusicScore} isLoading={isLoading} />
      <MusicScoreChannelTags chatChannels={common.data} isLoading={common.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 } });
