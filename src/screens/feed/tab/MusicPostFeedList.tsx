import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { onlineManager } from '@tanstack/react-query';
import { createContext, use, type ReactElement, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { MusicFeedItem, MusicFeedItemSkeleton } from '#/components/feed/MusicFeedItem';
import { MusicFeedList } from '#/components/feed/MusicFeedList';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { Loaded } from '#/components/placeholders/Loaded';
import { Events } from '#/core/events/AppEventEmitter';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import type { Read } from '#/hooks/query/useReadState';
import { useSteady } from '#/hooks/state/useSteady';
import type { MusicFeedPost } from '#/transformers/feed/types';
import type { SuggestedProfile } from '#/transformers/friend/types';
import { wait } from '#/utils/wait';
import { SuggestedForYouCard } from '../suggestions/SuggestedForYouCard';
import { useScrollToTopAfter } from '../useScrollToTopAfter';
import { ADD_POST_BUTTON_HEIGHT_WITH_OFFSET } from './AddPostButton';
import { useMusicFeedTab } from './useMusicFeedTab';

const SUGGESTION_INTERVAL = 15;
const SKELETONS = 7;
const SCROLL_DELAY_MS = 1000;
/** Whoever was away for so long is done with the posts they left, and comes for new ones. */
const LONG_AWAY_MS = 4 * 60 * 60_000;

const NO_POSTS: MusicFeedPost[] = [];

interface Feed extends Read<unknown> {
  posts: MusicFeedPost[];
  isRefetching: boolean;
  isFetchingNextPage: boolean;
  /** By a pull. */
  refresh(): unknown;
  fetchNextPage(): unknown;
}

interface Props {
  feed: Feed;
  EmptyComponent: ReactElement;
  ListHeaderComponent?: ReactElement | null;
  /** Until then no post is shown, which would only jump. */
  isHeaderKnown?: boolean;
  /** Each is shown below every 15th post. */
  suggestedProfiles?: SuggestedProfile[];
  onAddFriend?(profile: SuggestedProfile): void;
}

/** One of the feed's lists, with all of its states. */
export function MusicPostFeedList({
  feed,
  EmptyComponent,
  ListHeaderComponent,
  isHeaderKnown = true,
  suggestedProfiles = [],
  onAddFriend,
}: Props) {
  const { t } = useLocalization();
  const { isRefetching, isFetchingNextPage } = feed;
  // The list is expensive to draw again, so it gets nothing that changes with every state of the query.
  const refresh = useSteady(feed.refresh);
  const fetchNextPage = useSteady(feed.fetchNextPage);
  const posts = isHeaderKnown ? feed.posts : NO_POSTS;
  const isFocused = useIsFocused();
  const floatingRoom = useAdjustedBottomTabBarHeight();
  const { listRef, onViewableItemsChanged } = useMusicFeedTab(posts);
  useScrollToTopAfter(Events.MUSIC_FEED_POST_CREATED, SCROLL_DELAY_MS, () =>
    listRef.current?.scrollToOffset({ offset: 0, animated: true }),
  );
  useAppReopened(async (awayMs) => {
    if (posts.length === 0 || awayMs < LONG_AWAY_MS) return;
    const readPlace = () => listRef.current?.getAbsoluteLastScrollOffset();
    const place = readPlace();
    // Android gives the network back a moment after the return.
    for (let tries = 0; tries < 20 && !onlineManager.isOnline(); tries++) await wait(100);
    // Offline, there are no others to be had. Whoever has scrolled meanwhile is reading again.
    if (!onlineManager.isOnline() || readPlace() !== place) return;
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
    void refresh();
  });

  return (
    <IsFetchingContext value={isFetchingNextPage}>
      <MusicFeedList<MusicFeedPost>
        ref={listRef as Ref<FlashListRef<MusicFeedPost>>}
        isActive={isFocused}
        data={posts}
        renderItem={({ item, index }) => {
          const suggestion = (index + 1) % SUGGESTION_INTERVAL === 0 && onAddFriend;
          const profile = suggestion && suggestedProfiles[Math.floor(index / SUGGESTION_INTERVAL)];
          return (
            <>
              <MusicFeedItem item={item} />
              {profile && <SuggestedForYouCard profile={profile} onAddFriend={suggestion} />}
            </>
          );
        }}
        onViewableItemsChanged={onViewableItemsChanged}
        onEndReached={fetchNextPage}
        ListHeaderComponent={ListHeaderComponent}
        ListEmptyComponent={
          posts.length > 0 ? null : (
            <Loaded
              of={isHeaderKnown ? feed : { ...feed, data: undefined }}
              waiting={<Loading />}
              failure={{ title: t('musicFeed.error.title'), subtitle: t('musicFeed.error.subtitle') }}
              empty={EmptyComponent}
              // Below the stories, a low screen has no room for more.
              size={isSmallDevice() ? 'list' : 'screen'}
            />
          )
        }
        ListFooterComponent={NextPageSpinner}
        refreshControl={<ObluneRefreshControl theme="dark" refreshing={isRefetching} onRefresh={refresh} />}
        contentContainerStyle={[
          styles.content,
          { paddingBottom: floatingRoom + ADD_POST_BUTTON_HEIGHT_WITH_OFFSET + 12 },
        ]}
      />
    </IsFetchingContext>
  );
}

const IsFetchingContext = createContext(false);

const NextPageSpinner = () => use(IsFetchingContext) && <ListSpinner />;

const Loading = () => Array.from({ length: SKELETONS }, (_, place) => <MusicFeedItemSkeleton key={place} />);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
