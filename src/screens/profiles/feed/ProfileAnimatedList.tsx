import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import Animated from 'react-native-reanimated';

import { ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT } from '#/components/chats/quick-messages/ProfileQuickMessagesSection';
import { MusicFeedList } from '#/components/feed/MusicFeedList';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { PAGE_SCROLL } from '#/platform/pager/pageScroll';
import { ListFailed } from '../ListFailed';
import type { PageInputs } from '../pager/PagerPage';
import { CONTENT_BOTTOM_OFFSET, CONTENT_TOP_OFFSET } from '../tabs';
import { ProfileFeedPostsLoading } from './ProfileFeedPostsLoading';

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList);

interface FeedQuery<Row> {
  data: Row[];
  isLoading: boolean;
  isError: boolean;
  isPaused: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage(): void;
  refetch(): unknown;
}

interface Props<Row> extends PageInputs, Pick<FlashListProps<Row>, 'renderItem' | 'ItemSeparatorComponent'> {
  feed: FeedQuery<Row>;
  emptyState: ReactElement;
  /** Greetings float over the end of the list. */
  hasQuickMessages: boolean;
}

/** A feed as one of a profile's pages. */
export function ProfileAnimatedList<Row extends { listKey: string }>({
  headerHeight,
  tabBarHeight: _tabBarHeight,
  minHeight,
  isFocused,
  scrollElRef,
  onScroll,
  feed,
  emptyState,
  hasQuickMessages,
  ...listProps
}: Props<Row>) {
  const isScreenFocused = useIsFocused();
  const playerHeight = useAdjustedBottomTabBarHeight();
  const greetingsHeight = hasQuickMessages ? ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT : 0;

  const renderEmpty = () => {
    if (feed.isLoading) return <ProfileFeedPostsLoading />;
    return feed.isError || feed.isPaused ? <ListFailed onRetry={feed.refetch} /> : emptyState;
  };
  return (
    <MusicFeedList
      {...listProps}
      {...PAGE_SCROLL}
      Component={AnimatedFlashList}
      ref={scrollElRef}
      onScroll={onScroll as never}
      isActive={isFocused && isScreenFocused}
      data={feed.data}
      keyExtractor={({ listKey }) => listKey}
      ListEmptyComponent={renderEmpty()}
      onEndReached={feed.fetchNextPage}
      ListFooterComponent={feed.isFetchingNextPage ? ListSpinner : null}
      contentContainerStyle={{
        paddingTop: headerHeight + CONTENT_TOP_OFFSET,
        paddingBottom: playerHeight + greetingsHeight + CONTENT_BOTTOM_OFFSET,
        minHeight,
      }}
    />
  );
}
