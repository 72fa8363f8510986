import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { PillButton } from '#/components/buttons/PillButton';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';
import { LEADERBOARD_FOOTER_BUTTON_HEIGHT, LEADERBOARD_HORIZONTAL_PADDING } from './leaderboardLayout';

interface Props {
  onPressShare(): void;
  onPressStartNowOrPlayAgain(): void;
  hasPlayedGameAlready: boolean;
  /** Whether the person has played isn't known yet. */
  isWaiting?: boolean;
}

const SWAY: CSSAnimationProperties = {
  animationName: { from: { transform: [{ translateX: -4 }] }, to: { transform: [{ translateX: 4 }] } },
  animationDuration: 500,
  animationTimingFunction: 'linear',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

export function LeaderboardFooter({
  onPressShare,
  onPressStartNowOrPlayAgain,
  hasPlayedGameAlready,
  isWaiting,
}: Props) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const isStill = useReducedMotion();
  const isInFront = useIsFocused();
  return (
    <View style={[styles.footer, { paddingBottom: bottom }]}>
      {hasPlayedGameAlready ? (
        <>
          <PillButton
            label={t('musicQuiz.leaderboard.playAgainButtonLabel')}
            onPress={onPressStartNowOrPlayAgain}
            style={[styles.button, styles.playAgain]}
            textStyle={styles.playAgainLabel}
          />
          <PillButton
            accessibilityLabel={t('musicQuiz.leaderboard.shareButtonLabelText')}
            onPress={onPressShare}
            style={[styles.button, styles.wide]}
          >
            <Animated.View style={!isStill && isInFront && SWAY}>
              <OBText variant="16BoldParagraph">{t('musicQuiz.leaderboard.shareButtonLabelEmoji')}</OBText>
            </Animated.View>
            <OBText variant="16BoldParagraph" color={Color.BLACK}>
              {t('musicQuiz.leaderboard.shareButtonLabelText')}
            </OBText>
          </PillButton>
        </>
      ) : (
        <PillButton
          label={t('musicQuiz.leaderboard.startNowButtonLabel')}
          colorVariant={isWaiting ? 'disabled' : 'primary'}
          disabled={isWaiting}
          onPress={onPressStartNowOrPlayAgain}
          style={[styles.button, styles.wide]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: LEADERBOARD_HORIZONTAL_PADDING,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  button: { height: LEADERBOARD_FOOTER_BUTTON_HEIGHT, paddingVertical: 0 },
  playAgain: { paddingHorizontal: 24, backgroundColor: Color.WHITE_20_SOLID },
  playAgainLabel: { color: Color.WHITE_95_SOLID, fontSize: 14 },
  wide: { flex: 1 },
});
