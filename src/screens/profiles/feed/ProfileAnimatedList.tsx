import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import Animated from 'react-native-reanimated';

import { ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT } from '#/components/chats/quick-messages/ProfileQuickMessagesSection';
import { MusicFeedList } from '#/components/feed/MusicFeedList';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useReadState, type Read } from '#/hooks/query/useReadState';
import { PAGE_SCROLL } from '#/platform/pager/pageScroll';
import type { PageInputs } from '../pager/PagerPage';
import { ProfileSection } from '../ProfileSection';
import { CONTENT_TOP_OFFSET } from '../tabs';
import { ProfileFeedPostsLoading } from './ProfileFeedPostsLoading';

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList);

interface FeedQuery<Row> extends Read<Row[]> {
  data: Row[];
  isFetchingNextPage: boolean;
  fetchNextPage(): void;
}

interface Props<Row> extends PageInputs, Pick<FlashListProps<Row>, 'renderItem' | 'ItemSeparatorComponent'> {
  feed: FeedQuery<Row>;
  emptyState: ReactElement;
  /** Greetings float over the end of the list. */
  hasQuickMessages: boolean;
}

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
  const paddingBottom = useContentBottomPadding();
  const greetingsHeight = hasQuickMessages ? ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT : 0;

  return (
    <MusicFeedList
      {...listProps}
      {...PAGE_SCROLL}
      Component={AnimatedFlashList}
      ref={scrollElRef}
      onScroll={onScroll as never}
      isActive={isFocused && isScreenFocused}
      data={feed.data}
      ListEmptyComponent={<FeedState of={feed} empty={emptyState} />}
      onEndReached={feed.fetchNextPage}
      ListFooterComponent={feed.isFetchingNextPage ? ListSpinner : null}
      contentContainerStyle={{
        paddingTop: headerHeight + CONTENT_TOP_OFFSET,
        paddingBottom: paddingBottom + greetingsHeight,
        minHeight,
      }}
    />
  );
}

/** Right below the header, or the greetings at the foot of the screen would cover the button. */
function FeedState({ of: feed, empty }: { of: Read<unknown[]>; empty: ReactElement }) {
  const state = useReadState(feed);
  if (state === 'waiting') return <ProfileFeedPostsLoading />;
  if (state !== 'failed') return empty;
  return (
    <ProfileSection>
      <ErrorPlaceholder size="section" onRetry={() => feed.refetch()} />
    </ProfileSection>
  );
}
