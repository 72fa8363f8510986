import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet } from 'react-native';

import { FormButtonContainer } from '#/components/auth-form/FormButtonContainer';
import { ANIMATED_BUTTON_HEIGHT } from '#/components/auth-form/formLayout';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { Loaded } from '#/components/placeholders/Loaded';
import { DraggablePromptList } from '#/components/prompts/DraggablePromptList';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePromptsData } from '#/hooks/prompts/usePromptsData';
import { useReadState } from '#/hooks/query/useReadState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openOverTabs } from '#/navigation/openOverTabs';
import { hapticFeedback } from '#/platform/haptics';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { OnboardingScreenStepAtom } from '#/states/Onboarding/onboardingAtoms';
import { CONTENT_BOTTOM_GAP } from '#/theme/layout';
import { AnimatedButton } from '../frame/AnimatedButton';
import { OnboardingContainer } from '../frame/OnboardingContainer';

function onAddFirstPrompt() {
  hapticFeedback('impactMedium');
  openOverTabs('Prompt', { screen: 'SelectPrompt', params: { isOnboarding: true } });
}

export function PromptsPage() {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const prompts = usePromptsData(useActiveProfileId());
  const { min, max } = useAtomValue(OnboardingScreenStepAtom('Prompts'))?.data ?? {};
  const hasSome = useReadState(prompts) === 'there';

  return (
    <OnboardingContainer
      title={{
        icon: <LottieIcon source={require('#/assets/motion/writing.json')} />,
        title: t('onboarding.prompts.title'),
        description: t('onboarding.prompts.subtitle'),
      }}
      nextHidden={!hasSome}
      onNext={() =>
        Analytics.trackEvent(AnalyticsEvent.ONBOARDING_PROMPTS_COMPLETED, {
          number_of_prompts: prompts.data?.length,
        })
      }
    >
      <Loaded
        of={prompts}
        empty={
          <>
            <VectorAnimation source={require('#/assets/motion/screen.json')} style={styles.animation} />
            <FormButtonContainer>
              <AnimatedButton label={t('onboarding.prompts.buttonTitle')} onPress={onAddFirstPrompt} />
            </FormButtonContainer>
          </>
        }
      >
        {() => (
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={styles.list}
            contentContainerStyle={{
              paddingBottom: bottom + ANIMATED_BUTTON_HEIGHT + CONTENT_BOTTOM_GAP,
            }}
          >
            <DraggablePromptList
              isOnboarding
              minPrompts={0}
              maxPrompts={Number(max)}
              maxPlaceholders={Number(min)}
            />
          </ScrollView>
        )}
      </Loaded>
    </OnboardingContainer>
  );
}

const styles = StyleSheet.create({
  animation: { width: '100%', aspectRatio: 1178 / 457, marginTop: 72 },
  list: { flex: 1, width: '100%', marginTop: 24, paddingHorizontal: 16 },
});
