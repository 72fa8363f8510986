import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import Animated from 'react-native-reanimated';

import { ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT } from '#/components/chats/quick-messages/ProfileQuickMessagesSection';
import { MusicFeedList } from '#/components/feed/MusicFeedList';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { PAGE_SCROLL } from '#/platform/pager/pageScroll';
import type { PageInputs } from '../pager/PagerPage';
import { CONTENT_BOTTOM_OFFSET, CONTENT_TOP_OFFSET } from '../tabs';

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList);

interface Props<Row>
  extends
    PageInputs,
    Pick<FlashListProps<Row>, 'data' | 'renderItem' | 'ListEmptyComponent' | 'ItemSeparatorComponent'> {
  keyExtractor(row: Row): string;
  fetchNextPage(): void;
  isFetchingNextPage: boolean;
  /** Greetings float over the end of the list. */
  hasQuickMessages: boolean;
}

/** A feed as one of a profile's pages. */
export function ProfileAnimatedList<Row>({
  headerHeight,
  tabBarHeight: _tabBarHeight,
  minHeight,
  isFocused,
  scrollElRef,
  onScroll,
  hasQuickMessages,
  fetchNextPage,
  isFetchingNextPage,
  ...listProps
}: Props<Row>) {
  const isScreenFocused = useIsFocused();
  const playerHeight = useAdjustedBottomTabBarHeight();
  const greetingsHeight = hasQuickMessages ? ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT : 0;
  return (
    <MusicFeedList
      {...listProps}
      {...PAGE_SCROLL}
      Component={AnimatedFlashList}
      ref={scrollElRef}
      onScroll={onScroll as never}
      isActive={isFocused && isScreenFocused}
      onEndReached={fetchNextPage}
      ListFooterComponent={isFetchingNextPage ? ListSpinner : null}
      contentContainerStyle={{
        paddingTop: headerHeight + CONTENT_TOP_OFFSET,
        paddingBottom: playerHeight + greetingsHeight + CONTENT_BOTTOM_OFFSET,
        minHeight,
      }}
    />
  );
}
