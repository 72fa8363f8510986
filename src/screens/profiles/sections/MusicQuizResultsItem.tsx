import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import { describeRanking } from './describeRanking';

interface Props {
  bestQuizResult: ProfileBestQuizResult;
  /** On a card. */
  isDarkMode?: boolean;
  /** Its owner can keep a result from others. */
  isPrivateProfile?: boolean;
  isMutating?: boolean;
  onToggleVisibility?(quizResultId: number, hidden: boolean): void;
}

/** Somebody's best result on a quiz subject. */
export function MusicQuizResultsItem({
  bestQuizResult: { quizSubject, quizResult },
  isDarkMode,
  isPrivateProfile = false,
  isMutating,
  onToggleVisibility,
}: Props) {
  const { t } = useLocalization();
  const { quizSubjectResultId, hidden, formattedTime, score, maximumScore } = quizResult;
  const { text, values, isBold, color } = describeRanking(quizResult.ranking);
  const ground = { backgroundColor: isDarkMode ? Color.WHITE_20 : Color.WHITE_5 };
  return (
    <View style={styles.row}>
      {isPrivateProfile && (
        <IconButton
          icon={hidden ? 'eyeClosed' : 'eyeOpen'}
          size={20}
          color={hidden ? Color.WHITE_50 : Color.GREEN}
          accessibilityLabel={t(hidden ? 'profileBestQuizResults.show' : 'profileBestQuizResults.hide', {
            subject: quizSubject.name,
          })}
          disabled={isMutating}
          onPress={() => onToggleVisibility?.(quizSubjectResultId, hidden)}
        />
      )}
      <View collapsable={false} style={[styles.result, isPrivateProfile && hidden && styles.hidden]}>
        <ObluneImage source={quizSubject.picture} style={[styles.picture, ground]} />
        <View style={styles.texts}>
          <OBText variant="14BoldParagraph" numberOfLines={2}>
            {quizSubject.name}
          </OBText>
          {text && (
            <OBText variant={isBold ? '12BoldParagraph' : '12RegularParagraph'} color={color}>
              {t(text, values)}
            </OBText>
          )}
        </View>
        <View style={styles.score}>
          <OBText variant="12RegularParagraph" color={Color.WHITE_80} style={styles.figures}>
            {`⏱️ ${formattedTime}`}
          </OBText>
          <View style={[styles.pill, ground]}>
            <OBText variant="10MonoParagraph" color={Color.WHITE_80}>
              {`${score}/${maximumScore}`}
            </OBText>
          </View>
        </View>
      </View>
    </View>
  );
}

export const MusicQuizResultsItemSkeleton = () => (
  <View style={styles.result}>
    <Skeleton width={48} height={48} radius="round" />
    <View style={styles.texts}>
      <Skeleton width={120} height={16} radius={2} />
      <Skeleton width={50} height={12} radius={2} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  result: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  hidden: { opacity: 0.2 },
  picture: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, gap: 4 },
  score: { alignItems: 'flex-end', gap: 4 },
  figures: { fontVariant: ['tabular-nums'] },
  pill: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 8 },
});
