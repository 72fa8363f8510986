import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { FormButtonContainer } from '#/components/auth-form/FormButtonContainer';
import { ANIMATED_BUTTON_HEIGHT } from '#/components/auth-form/formLayout';
import { FormTitle } from '#/components/auth-form/FormTitle';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { CircularProgress } from '#/components/effects/CircularProgress';
import { OBText } from '#/components/text/OBText';
import { runEvenly } from '#/hooks/animation/runEvenly';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { MainStyles } from '#/theme/layout';

interface Props {
  onSkip(): Promise<void>;
  countdownDuration?: number;
}

/** Nobody was found, so the page moves on by itself. */
export function NoMatchState({ onSkip, countdownDuration = 5000 }: Props) {
  const { t } = useLocalization();
  const progress = useSharedValue(0);
  const { isBusy, run } = useBusy();
  // The countdown may end just when the button is pressed. A failure has been told by then.
  const skip = () => void run(onSkip).catch(() => {});
  const skipByItself = useEffectEvent(skip);

  useEffect(
    () => runEvenly(progress, 100, countdownDuration, () => skipByItself()),
    [countdownDuration, progress],
  );

  return (
    <>
      <FormTitle
        style={MainStyles.fillVerticalCenter}
        icon="😢🍸"
        title={t('onboarding.recommendedMeet.noMatchTitle')}
        description={t('onboarding.recommendedMeet.subtitle.notFound')}
      />
      <FormButtonContainer>
        <ObluneMonoButton
          colorVariant="secondary"
          accessibilityLabel={t('onboarding.global.skip')}
          isLoading={isBusy}
          onPress={skip}
          style={styles.skip}
        >
          <CircularProgress percentage={progress} radius={7} strokeWidth={2} />
          <OBText variant="12MonoButton" transform="uppercase">
            {t('onboarding.global.skip')}
          </OBText>
        </ObluneMonoButton>
      </FormButtonContainer>
    </>
  );
}

const styles = StyleSheet.create({ skip: { minHeight: ANIMATED_BUTTON_HEIGHT } });
