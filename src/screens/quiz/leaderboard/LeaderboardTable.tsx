import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { QuickMessageSheet } from '#/components/chats/quick-messages/QuickMessageSheet';
import { useQuickMessageSheet } from '#/components/chats/quick-messages/useQuickMessageSheet';
import { GeneralErrorPlaceholder } from '#/components/placeholders/GeneralErrorPlaceholder';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import type { QuizLeaderboardRow } from '#/transformers/quiz/types';
import { LeaderboardEntryItem, type LeaderboardEntryProps } from './LeaderboardEntryItem';
import {
  LEADERBOARD_COLUMN_WIDTHS as WIDTHS,
  LEADERBOARD_HORIZONTAL_PADDING,
  LEADERBOARD_TABLE_HEADER_HEIGHT,
  LeaderboardUtils,
} from './leaderboardLayout';
import { AnimatedLeaderboardEntryItem, LeaderboardFade } from './OwnRows';

interface Props {
  entries?: QuizLeaderboardRow[];
  isLoading: boolean;
  isError: boolean;
  onRetry(): void;
  headerHeight: number;
  scrollOffset: SharedValue<number>;
  /** Of the person's own row. */
  backgroundColor: string;
  isDarkMode: boolean;
}

export function LeaderboardTable({ entries = [], isLoading, isError, onRetry, ...own }: Props) {
  const ownId = useActiveProfileId();
  const { quickMessagesBottomSheetRef, openQuickMessagesBottomSheet } = useQuickMessageSheet();
  if (entries.length === 0) {
    return (
      <>
        <LeaderboardTableHeader />
        <LeaderboardEmptyComponent isLoading={isLoading} isError={isError} isEmpty onRetry={onRetry} />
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
      <View style={{ width: WIDTHS.rank }} />
      <OBText variant="14BoldParagraph" style={{ width: WIDTHS.fan }}>
        {t('musicQuiz.leaderboard.tableHeader.fans')}
      </OBText>
      <OBText
        variant="14BoldParagraph"
        align="right"
        maxFontSizeMultiplier={1}
        style={{ width: WIDTHS.score }}
      >
        {t('musicQuiz.leaderboard.tableHeader.score')}
      </OBText>
      <OBText
        variant="14BoldParagraph"
        align="right"
        maxFontSizeMultiplier={1}
        style={{ width: WIDTHS.time }}
      >
        {t('musicQuiz.leaderboard.tableHeader.time')}
      </OBText>
    </View>
  );
}

interface EmptyProps {
  isLoading: boolean;
  isError: boolean;
  isEmpty: boolean;
  onRetry(): void;
}

function LeaderboardEmptyComponent({ isLoading, isError, isEmpty, onRetry }: EmptyProps) {
  const { t } = useLocalization();
  return (
    <View style={styles.empty}>
      {isLoading ? (
        <ObluneActivityIndicator />
      ) : isEmpty && !isError ? (
        <OBText>{t('musicQuiz.leaderboard.noResults')}</OBText>
      ) : (
        <GeneralErrorPlaceholder title={t('common.errors.sorry')} onRetry={onRetry} />
      )}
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
  empty: {
    flexGrow: 1,
    minHeight: 220,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE_5,
  },
});
