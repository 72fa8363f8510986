import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { QuickMessageSheet } from '#/components/chats/quick-messages/QuickMessageSheet';
import { useQuickMessageSheet } from '#/components/chats/quick-messages/useQuickMessageSheet';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ReadState } from '#/hooks/query/useReadState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { QuizLeaderboardRow } from '#/transformers/quiz/types';
import { LeaderboardEntryItem, type LeaderboardEntryProps } from './LeaderboardEntryItem';
import {
  LEADERBOARD_COLUMN_WIDTHS as COLUMNS,
  LEADERBOARD_HORIZONTAL_PADDING,
  LEADERBOARD_TABLE_HEADER_HEIGHT,
  LeaderboardUtils,
} from './leaderboardLayout';
import { AnimatedLeaderboardEntryItem, LeaderboardFade } from './OwnRows';

interface Props {
  entries?: QuizLeaderboardRow[];
  state: ReadState;
  onRetry(): unknown;
  headerHeight: number;
  scrollOffset: SharedValue<number>;
  /** Of the person's own row. */
  backgroundColor: string;
  isDarkMode: boolean;
}

export function LeaderboardTable({ entries = [], state, onRetry, ...own }: Props) {
  const ownId = useActiveProfileId();
  const { quickMessagesBottomSheetRef, openQuickMessagesBottomSheet } = useQuickMessageSheet();
  if (state !== 'there') {
    return (
      <>
        <LeaderboardTableHeader />
        <LeaderboardEmptyComponent state={state} onRetry={onRetry} />
      </>
    );
  }
  return (
    <>
      <LeaderboardFade headerHeight={own.headerHeight} scrollOffset={own.scrollOffset} />
      <LeaderboardTableHeader />
      {entries.map((entry, index) => {
        const rank = Number(entry.ranking);
        const row: LeaderboardEntryProps = {
          ...entry,
          ranking: LeaderboardUtils.formatRanking(rank),
          rankingTextVariant: LeaderboardUtils.getRankingTextVariant(rank),
        };
        // Several players may share a rank; only one of them is the person.
        return entry.profileId === ownId ? (
          <AnimatedLeaderboardEntryItem key={entry.id} {...row} {...own} rowIndex={index} />
        ) : (
          <PressableHighlight
            key={entry.id}
            accessibilityLabel={`${entry.ranking}, ${entry.name}, ${entry.score}, ${entry.formattedTime}`}
            onPress={() =>
              openQuickMessagesBottomSheet({ profileId: entry.profileId, sourceScreen: 'global_leaderboard' })
            }
          >
            <LeaderboardEntryItem {...row} />
          </PressableHighlight>
        );
      })}
      <QuickMessageSheet bottomSheetRef={quickMessagesBottomSheetRef} />
    </>
  );
}

function LeaderboardTableHeader() {
  const { t } = useLocalization();
  return (
    <View style={styles.header}>
      <View style={COLUMNS.rank} />
      <OBText variant="14BoldParagraph" numberOfLines={1} style={COLUMNS.fan}>
        {t('musicQuiz.leaderboard.tableHeader.fans')}
      </OBText>
      <OBText variant="14BoldParagraph" align="right" numberOfLines={1} style={COLUMNS.score}>
        {t('musicQuiz.leaderboard.tableHeader.score')}
      </OBText>
      <OBText variant="14BoldParagraph" align="right" numberOfLines={1} style={COLUMNS.time}>
        {t('musicQuiz.leaderboard.tableHeader.time')}
      </OBText>
    </View>
  );
}

function LeaderboardEmptyComponent({ state, onRetry }: Pick<Props, 'state' | 'onRetry'>) {
  const { t } = useLocalization();
  if (state === 'failed') return <ErrorPlaceholder size="list" onRetry={onRetry} />;
  if (state === 'empty') {
    return <Placeholder size="list" glyph="quiz" title={t('musicQuiz.leaderboard.noResults')} />;
  }
  return (
    <View style={styles.waiting}>
      <WaitingRows />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: LEADERBOARD_TABLE_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: LEADERBOARD_HORIZONTAL_PADDING,
  },
  waiting: { paddingLeft: COLUMNS.rank.width },
});
