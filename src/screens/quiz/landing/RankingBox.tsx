import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ReadState } from '#/hooks/query/useReadState';
import { Color } from '#/theme/Color';
import { disc, MainStyles } from '#/theme/layout';
import type { QuizLeaderboardRow } from '#/transformers/quiz/types';

interface ContainerProps {
  topItem: ReactNode;
  /** A missing cell leaves its space to the other. */
  bottomLeftItem?: ReactNode;
  bottomRightItem?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const RankingBoxContainer = ({ topItem, bottomLeftItem, bottomRightItem, style }: ContainerProps) => (
  <View style={[styles.box, style]}>
    {topItem}
    <View style={styles.bottom}>
      {!!bottomLeftItem && <View style={MainStyles.fill}>{bottomLeftItem}</View>}
      {!!bottomLeftItem && !!bottomRightItem && <View style={styles.divider} />}
      {!!bottomRightItem && <View style={MainStyles.fill}>{bottomRightItem}</View>}
    </View>
  </View>
);

interface ReadProps {
  /** Of what the value belongs to. */
  state?: ReadState;
}

interface CellProps extends ReadProps {
  caption: string;
  onPress?(): void;
  /** The shape of the value. */
  waiting?: ReactNode;
  /** Stands where there is no value. */
  none?: string;
  children: ReactNode;
}

/** In place of a value that couldn't be loaded. */
const UNKNOWN = '–';

export function RankingBoxCell({ caption, onPress, state, waiting, none, children }: CellProps) {
  const content = (
    <>
      <OBText variant="10RegularParagraph" color={Color.WHITE_50} align="center">
        {caption}
      </OBText>
      {state === 'waiting'
        ? waiting
        : children || (
            <OBText variant="14BoldParagraph" color={Color.WHITE_50}>
              {state === 'failed' ? UNKNOWN : none}
            </OBText>
          )}
    </>
  );
  if (!onPress) return <View style={styles.cell}>{content}</View>;
  return (
    <PressableOpacity haptic="selection" onPress={onPress} style={styles.cell}>
      {content}
      <RankingBoxChevronIcon />
    </PressableOpacity>
  );
}

const RankingBoxChevronIcon = () => (
  <View style={styles.chevron}>
    <Icon name="chevronRight" size={12} color={Color.WHITE_95_SOLID} />
  </View>
);

const Waiting = ({ width }: { width: number }) => (
  <Skeleton width={width} height={17} style={styles.waiting} />
);

const Value = ({ text, more }: { text: string; more?: string }) => (
  <OBText variant="14BoldParagraph" align="center" style={styles.figures}>
    {text}
    {!!more && <OBText>{` (${more})`}</OBText>}
  </OBText>
);

interface LeaderProps extends ReadProps {
  leader?: QuizLeaderboardRow;
  onPress(): void;
}

export function RankingBoxGlobalRankingNumberOneItem({ state, leader, onPress }: LeaderProps) {
  const { t } = useLocalization();
  return (
    <RankingBoxCell
      caption={t('musicQuiz.bestResult.statistics.globalRankingNumberOne')}
      onPress={leader && onPress}
      state={state}
      waiting={
        <View style={styles.leader}>
          <Skeleton width={24} height={24} radius="round" />
          <Waiting width={38} />
          <Waiting width={84} />
        </View>
      }
      none={t('musicQuiz.bestResult.statistics.noRankingYet')}
    >
      {leader && (
        <View style={styles.leader}>
          <Avatar
            size={24}
            imageAvatarProps={{ src: leader.picture }}
            letterAvatarProps={{ text: leader.name, avatarColourMix: leader.avatarColourMix }}
          />
          <OBText variant="12BoldParagraph" numberOfLines={1} style={styles.name}>
            {leader.name}
          </OBText>
          <OBText variant="10BoldParagraph" numberOfLines={1} style={[styles.figures, styles.fixed]}>
            {`${leader.formattedTime} (${leader.score}/${leader.maximumScore})`}
          </OBText>
        </View>
      )}
    </RankingBoxCell>
  );
}

interface GlobalRankingProps extends ReadProps {
  rankingPercentile?: string;
  rankingGlobal?: number;
}

export function RankingBoxGlobalRankingItem({ state, rankingPercentile, rankingGlobal }: GlobalRankingProps) {
  const { t } = useLocalization();
  const text = rankingPercentile
    ? t('musicQuiz.bestResult.statistics.globalPercentile', { percentile: rankingPercentile })
    : rankingGlobal
      ? t('musicQuiz.bestResult.statistics.globalRank', { rank: rankingGlobal })
      : null;
  return (
    <RankingBoxCell
      caption={t('musicQuiz.bestResult.statistics.globalRanking')}
      state={state}
      waiting={<Waiting width={50} />}
      none={t('musicQuiz.bestResult.statistics.noRankingYet')}
    >
      {text && <Value text={text} />}
    </RankingBoxCell>
  );
}

interface BestRecordProps extends ReadProps {
  formattedTime?: string;
  scoreRatio?: string;
}

export function RankingBoxBestRecordItem({ state, formattedTime, scoreRatio }: BestRecordProps) {
  const { t } = useLocalization();
  return (
    <RankingBoxCell
      caption={t('musicQuiz.bestResult.statistics.yourBestRecord')}
      state={state}
      waiting={<Waiting width={93} />}
      none={t('musicQuiz.bestResult.statistics.noRecordYet')}
    >
      {formattedTime && <Value text={formattedTime} more={scoreRatio} />}
    </RankingBoxCell>
  );
}

const LINE = { borderColor: Color.WHITE_10 };

const styles = StyleSheet.create({
  box: {
    ...LINE,
    alignSelf: 'stretch',
    borderWidth: 1,
    borderRadius: 20,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: Color.BLACK_80,
  },
  bottom: { ...LINE, flexDirection: 'row', borderTopWidth: 1 },
  divider: { width: 1, backgroundColor: Color.WHITE_10 },
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 4,
  },
  leader: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '84%' },
  name: { flexShrink: 1 },
  fixed: { flexShrink: 0 },
  figures: { fontVariant: ['tabular-nums'] },
  waiting: { backgroundColor: Color.WHITE_20 },
  chevron: { ...disc(20), position: 'absolute', right: 12, backgroundColor: Color.WHITE_20 },
});
