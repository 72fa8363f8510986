import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { explainRanking } from '#/transformers/feed/explainRanking';
import type { MusicFeedPost } from '#/transformers/feed/types';

const MARKS = {
  boost: ['▲', Color.GREEN],
  drag: ['▼', Color.ERROR_RED],
  neutral: ['—', Color.ORANGE_PEEL],
} as const;

/** Shows the people who work on the ranking how a post came to its place. */
export function MusicFeedItemExplain({ explain }: Pick<MusicFeedPost, 'explain'>) {
  const ranking = explainRanking(explain);
  if (!ranking) return null;
  return (
    <View style={styles.panel}>
      <OBText variant="8BoldParagraph" color={Color.ORANGE_PEEL}>
        {ranking.type}
      </OBText>
      <OBText variant="14BoldParagraph" color={Color.ORANGE_PEEL}>
        {ranking.score}
      </OBText>
      <View style={styles.line} />
      <View style={styles.signals}>
        {ranking.lines.map(({ label, value, signal }) => {
          const [mark, color] = MARKS[signal];
          return (
            <OBText key={label} variant="8BoldParagraph" color={color}>
              {`${mark} ${label}  `}
              <OBText variant="8RegularParagraph" color={color}>
                {value}
              </OBText>
            </OBText>
          );
        })}
      </View>
      {ranking.views && (
        <>
          <View style={styles.line} />
          <OBText variant="8RegularParagraph" color={Color.WHITE_50}>
            {`${ranking.views} views`}
          </OBText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    zIndex: 999,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
    pointerEvents: 'none',
  },
  line: { height: 1, marginVertical: 4, backgroundColor: Color.WHITE_20 },
  signals: { gap: 2 },
});
