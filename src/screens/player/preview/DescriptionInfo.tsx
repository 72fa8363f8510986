import { useBottomSheet } from '@gorhom/bottom-sheet';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { PlayerAnalytics } from '#/services/AudioPlayerHandler/PlayerAnalytics';
import { Color } from '#/theme/Color';
import { useDescriptionView } from './useDescriptionView';

interface Props {
  description?: string;
  isLoading: boolean;
  style?: StyleProp<ViewStyle>;
}

export const DescriptionInfo = ({ description, isLoading, style }: Props) => (
  <View style={style}>
    {isLoading || !description ? (
      <Skeleton height={20} />
    ) : (
      <PlayerDescriptionView initialDescription={description} />
    )}
  </View>
);

/** Unfolds with the whole sheet, and folds again with it. */
function PlayerDescriptionView({ initialDescription }: { initialDescription: string }) {
  const { t } = useLocalization();
  const { animatedIndex, snapToIndex } = useBottomSheet();
  const { expanded, setExpanded, enableShowMore, shownText, numOfLines, onTextLayout } = useDescriptionView({
    text: initialDescription,
  });

  const isFolded = enableShowMore && !expanded;

  useAnimatedReaction(
    () => animatedIndex.get() === 0,
    (isAtRest, before) => {
      if (isAtRest && before === false) scheduleOnRN(setExpanded, false);
    },
  );

  const toggle = () => {
    setExpanded(!expanded);
    if (expanded || animatedIndex.get() === 1) return;
    snapToIndex(1);
    PlayerAnalytics.fireSeeMoreButtonClickedEvent();
  };

  return (
    <PressableOpacity
      onPress={enableShowMore ? toggle : undefined}
      aria-expanded={enableShowMore ? expanded : undefined}
      style={styles.description}
    >
      <OBText
        color={Color.WHITE_80}
        numberOfLines={numOfLines}
        onTextLayout={onTextLayout}
        style={styles.text}
      >
        {isFolded ? `${shownText}...` : shownText}
      </OBText>
      {/* Outside the text, whose end may be cut. */}
      {isFolded && <OBText variant="14BoldParagraph">{t('common.more')}</OBText>}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  description: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  text: { flexShrink: 1 },
});
