import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { StackActions, TabActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { DspConnectBanner } from '#/components/music-services/DspConnectBanner';
import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { useGetMusicFeedStories } from '#/hooks/feed/useGetMusicFeedStories';
import { useRecommendedFriends } from '#/hooks/friends/useRecommendedFriends';
import { useInviteFriendsGate } from '#/hooks/invite-friends/useInviteFriendsGate';
import { useUserDspConnections } from '#/hooks/music-services/useUserDspConnections';
import { useGetRecommendedFeedPosts } from '#/hooks/query/useGetRecommendedFeedPosts';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openFromOutside } from '#/navigation/openFromOutside';
import type { MusicFeedTabsParamList } from '#/navigation/routes';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { useHasRoomAbove, useKnownSoon } from '../useKnownSoon';
import { MusicFeedStoriesHeader } from '../strip/MusicFeedStoriesHeader';
import { MusicFeedEmpty } from './FeedEmptyStates';
import { MusicPostFeedList } from './MusicPostFeedList';

export function MusicFeedForYouTabScreen() {
  const feed = useGetRecommendedFeedPosts();
  const ownId = useActiveProfileId();
  // What one has just written leads every batch.
  const posts = ArrayUtils.uniqueBy(feed.posts, (post) =>
    post.author.id === ownId ? post.feedPostId : post,
  );
  const { isFetched } = useUserDspConnections();
  const isHeaderKnown = useKnownSoon(isFetched);
  const hasRoomAbove = useHasRoomAbove(isHeaderKnown && posts.length > 0, isFetched);
  const suggestions = useRecommendedFriends({ limit: Infinity, source: 'music_feed' });
  const gate = useInviteFriendsGate(InviteFriendsGateContext.DspRecentlyPlayed, { enabled: false });
  const stories = useGetMusicFeedStories();
  const navigation = useNavigation<MaterialTopTabNavigationProp<MusicFeedTabsParamList>>();

  // `navigate` would close whatever lies over the tabs: the post's own form, or the next one.
  useEffect(
    () =>
      AppEventEmitter.on(Events.MUSIC_FEED_POST_CREATED, ({ musicFeedPost, isLate }) => {
        navigation.jumpTo('MusicFeedForYou');
        // Until a video is published, people have gone on to something else.
        if (musicFeedPost.videos.length > 0 || isLate) return;
        void openFromOutside(() => {
          navigation.dispatch(StackActions.popTo('MainMusicFeed'));
          // Whatever somebody has begun to write there stays open. Then the post waits behind it.
          if (navigation.getParent()?.getState().index === 0)
            navigation.dispatch(TabActions.jumpTo('MusicFeedStack'));
        });
      }),
    [navigation],
  );

  const refreshAll = () =>
    Promise.all([feed.refresh(), suggestions.refetch(), gate.refetch(), stories.refetch()]);
  return (
    <MusicPostFeedList
      feed={{ ...feed, posts, refresh: refreshAll }}
      isHeaderKnown={isHeaderKnown}
      EmptyComponent={<MusicFeedEmpty />}
      ListHeaderComponent={<Header hasBanner={hasRoomAbove} />}
      suggestedProfiles={suggestions.data}
      onAddFriend={suggestions.onAddFriend}
    />
  );
}

const Header = ({ hasBanner }: { hasBanner: boolean }) => (
  <View style={styles.header}>
    <View style={styles.strip}>
      <MusicFeedStoriesHeader />
    </View>
    {hasBanner && <DspConnectBanner />}
  </View>
);

const styles = StyleSheet.create({
  header: { gap: 8, paddingHorizontal: 12, paddingBottom: 4 },
  // Its cards scroll out at the screen's edges.
  strip: { marginHorizontal: -12 },
});
