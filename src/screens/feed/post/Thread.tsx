import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState, type ReactElement, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  MusicFeedPostReplyItem,
  MusicFeedPostReplyItemSkeleton,
} from '#/components/feed/MusicFeedPostReplyItem';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Loaded } from '#/components/placeholders/Loaded';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState, type Read } from '#/hooks/query/useReadState';
import { Color } from '#/theme/Color';
import type { MusicFeedPostReply } from '#/transformers/feed/types';
import { useScrollToTopAfter } from '../useScrollToTopAfter';
import { RepliesFade, ReplyToMusicFeedPostButton, useReplyButtonRoom } from './ReplyToMusicFeedPostButton';
import type { useReplies } from './useReplies';

const SCROLL_DELAY_MS = 200;
const USUAL_SKELETONS = 3;
/** More would be below the screen's edge. */
const MOST_SKELETONS = 8;

interface Refreshable {
  isRefreshing: boolean;
  refresh(): unknown;
}

interface Props<Subject> {
  /** What the screen is about: a post, or a reply to one. */
  of: Read<Subject> & Refreshable;
  /** The shape of it. */
  waiting: ReactElement;
  children(subject: Subject): ReactElement;
  replies: ReturnType<typeof useReplies>;
  /** As many as were known before these have loaded. */
  numberOfReplies?: number;
  /** These are answers to a reply, which can't be answered themselves. */
  isLastLevel?: boolean;
  /** What a pull refreshes as well. */
  alsoRefreshed?: Refreshable;
  /** Tells that one's own reply has been added. */
  createdEvent: Parameters<typeof useScrollToTopAfter>[0];
  onReply(subject: Subject): void;
  listRef?: RefObject<FlashListRef<MusicFeedPostReply> | null>;
  /** How far even a short thread can be scrolled. */
  reach?: number;
}

/** A post or a reply, what was answered, and the way to answer it. */
export function Thread<Subject extends { isDeleted: boolean }>({
  of: read,
  waiting,
  children,
  replies,
  numberOfReplies = USUAL_SKELETONS,
  isLastLevel = false,
  alsoRefreshed,
  createdEvent,
  onReply,
  listRef,
  reach = 0,
}: Props<Subject>) {
  const ownRef = useRef<FlashListRef<MusicFeedPostReply>>(null);
  const list = listRef ?? ownRef;
  const paddingBottom = useReplyButtonRoom();
  const [height, setHeight] = useState(0);
  useScrollToTopAfter(
    createdEvent,
    SCROLL_DELAY_MS,
    () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    // A notification shows one reply alone, and one's own would seem not to have been sent.
    replies.showAll,
  );
  const refreshables = [read, replies, ...(alsoRefreshed ? [alsoRefreshed] : [])];

  if (useReadState(read) === 'failed') return <ErrorPlaceholder error={read.error} onRetry={read.refetch} />;
  const { data: subject } = read;
  const hasReplies = replies.data.length > 0;
  const isTitled = hasReplies || (replies.isLoading && !isLastLevel);
  return (
    <View style={styles.screen} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {subject && !replies.isLoading && <ReplyToMusicFeedPostButton onPress={() => onReply(subject)} />}
      <FlashList
        ref={list}
        // They would jump, as would their placeholders, once what they answer stands above them.
        data={subject && replies.data}
        keyExtractor={({ feedPostReplyId }) => String(feedPostReplyId)}
        renderItem={({ item }) => (
          <MusicFeedPostReplyItem
            postReply={item}
            replyHidden={isLastLevel}
            navigationDisabled={isLastLevel}
          />
        )}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={
          subject ? (
            <>
              {children(subject)}
              {isTitled && !subject.isDeleted && <RepliesTitle />}
            </>
          ) : (
            waiting
          )
        }
        ListEmptyComponent={
          subject && (
            <Loaded
              of={replies}
              size="list"
              waiting={<Loading count={Math.min(numberOfReplies, MOST_SKELETONS)} />}
              empty={null}
            />
          )
        }
        ListFooterComponent={
          replies.isHighlighting && hasReplies ? (
            <ShowAll onPress={replies.showAll} />
          ) : replies.isFetchingNextPage ? (
            <ListSpinner />
          ) : null
        }
        onEndReached={replies.fetchNextPage}
        refreshControl={
          <ObluneRefreshControl
            refreshing={refreshables.some(({ isRefreshing }) => isRefreshing)}
            onRefresh={() => refreshables.forEach(({ refresh }) => void refresh())}
          />
        }
        contentContainerStyle={{ flexGrow: 1, minHeight: height + reach, paddingBottom }}
      />
      <RepliesFade />
    </View>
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
function RepliesTitle() {
  const { t } = useLocalization();
  return (
    <OBText role="heading" variant="16BoldParagraph" style={styles.title}>
      {t('musicFeedPost.repliesLabel')}
    </OBText>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  line: { height: 1, backgroundColor: Color.WHITE_5 },
  showAll: { alignItems: 'center', padding: 16 },
  title: {
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Color.WHITE_10,
  },
});
