import { StyleSheet } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { CrossFadeText } from '#/components/text/CrossFadeText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { TranslationKey } from '#/localization/translator';
import { Color } from '#/theme/Color';
import { inkOn } from '../inkOn';

interface Props {
  isDarkMode: boolean;
  /** It isn't known yet what would be started. */
  isWaiting: boolean;
  /** The quiz is being made. */
  isLoading: boolean;
  /** The label while the songs are loading. */
  loadingLabelKey: TranslationKey | null;
  disabled: boolean;
  onPress(): void;
}

export function StartQuizButton({
  isDarkMode,
  isWaiting,
  isLoading,
  loadingLabelKey,
  disabled,
  onPress,
}: Props) {
  const { t } = useLocalization();
  const label = t(loadingLabelKey ?? 'musicQuiz.bestResult.startButton.label');
  const color = isWaiting ? Color.WHITE_40 : inkOn(!isDarkMode);
  return (
    <PillButton
      colorVariant={isWaiting ? 'disabled' : isDarkMode ? 'primary' : 'dark'}
      accessibilityLabel={label}
      accessibilityHint={t('musicQuiz.bestResult.startButton.accessibilityHint')}
      isLoading={isLoading}
      disabled={disabled}
      disabledVisual={false}
      onPress={onPress}
      style={[styles.button, !isDarkMode && styles.dark, disabled && !isWaiting && styles.disabled]}
    >
      <CrossFadeText label={label} variant="16BoldParagraph" color={color} />
    </PillButton>
  );
}

const styles = StyleSheet.create({
  button: { height: 48 },
  dark: { backgroundColor: Color.BLACK_90_SOLID },
  disabled: { opacity: 0.6 },
});
