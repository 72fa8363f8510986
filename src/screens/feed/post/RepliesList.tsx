import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  MusicFeedPostReplyItem,
  MusicFeedPostReplyItemSkeleton,
} from '#/components/feed/MusicFeedPostReplyItem';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import type { useReplies } from './useReplies';

const USUAL_SKELETONS = 3;
/** More would be below the screen's edge. */
const MOST_SKELETONS = 8;

interface Props {
  listRef: Ref<FlashListRef<MusicFeedPostReply>>;
  header: ReactElement;
  replies: ReturnType<typeof useReplies>;
  /** As many as were known before these have loaded. */
  numberOfReplies?: number;
  /** Whether a reply can be opened and answered. */
  isThread?: boolean;
  isRefreshing: boolean;
  onRefresh(): void;
  paddingBottom: number;
}

/** What stands above, and the replies to it. */
export function RepliesList({
  listRef,
  header,
  replies,
  numberOfReplies = USUAL_SKELETONS,
  isThread = false,
  isRefreshing,
  onRefresh,
  paddingBottom,
}: Props) {
  const {
    data,
    isLoading,
    isError,
    isPaused,
    refetch,
    fetchNextPage,
    isFetchingNextPage,
    isHighlighting,
    showAll,
  } = replies;
  const renderEmpty = () => {
    if (isLoading) return <Loading count={Math.min(numberOfReplies, MOST_SKELETONS)} />;
    return isError || isPaused ? <ErrorPlaceholder onRetry={refetch} /> : null;
  };
  return (
    <FlashList
      ref={listRef}
      data={data}
      keyExtractor={({ feedPostReplyId }) => String(feedPostReplyId)}
      renderItem={({ item }) => (
        <MusicFeedPostReplyItem postReply={item} replyHidden={isThread} navigationDisabled={isThread} />
      )}
      ItemSeparatorComponent={Line}
      ListHeaderComponent={header}
      ListEmptyComponent={renderEmpty()}
      ListFooterComponent={
        isHighlighting && !isLoading ? (
          <ShowAll onPress={showAll} />
        ) : isFetchingNextPage ? (
          <ListSpinner />
        ) : null
      }
      onEndReached={fetchNextPage}
      refreshControl={<ObluneRefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      contentContainerStyle={{ flexGrow: 1, paddingBottom }}
    />
  );
}

const Line = () => <View style={styles.line} />;

const Loading = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, place) => (
    <View key={place}>
      {place > 0 && <Line />}
      <MusicFeedPostReplyItemSkeleton />
    </View>
  ));

function ShowAll({ onPress }: { onPress(): void }) {
  const { t } = useLocalization();
  return (
    <PressableOpacity haptic="selection" onPress={onPress} style={styles.showAll}>
      <OBText variant="14BoldParagraph" color={Color.WHITE_50}>
        {t('musicFeedPost.showAllReplies')}
      </OBText>
    </PressableOpacity>
  );
}

/** Stands between two lines above the first reply. */
export function RepliesTitle() {
  const { t } = useLocalization();
  return (
    <OBText role="heading" variant="16BoldParagraph" style={styles.title}>
      {t('musicFeedPost.repliesLabel')}
    </OBText>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Color.WHITE_5 },
  showAll: { alignItems: 'center', padding: SPACING_VERTICAL[16] },
  title: {
    paddingHorizontal: SPACING_HORIZONTAL[16],
    paddingVertical: SPACING_VERTICAL[14],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Color.WHITE_10,
  },
});
