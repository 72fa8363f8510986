import { LinearGradient } from 'expo-linear-gradient';
import { useRef, type PropsWithChildren } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { FormContainer } from '#/components/auth-form/FormContainer';
import { ANIMATED_BUTTON_HEIGHT } from '#/components/auth-form/formLayout';
import type { FormTitleProps } from '#/components/auth-form/FormTitle';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { BackButton } from '#/components/header/BackButton';
import { LoggerService } from '#/core/logger/LoggerService';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useInert } from '#/platform/inert';
import type { OnboardingPageName } from '#/states/Onboarding/onboardingPages';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { AnimatedButton } from './AnimatedButton';
import { useOnboardingPage } from './OnboardingContext';

interface Props {
  title?: Omit<FormTitleProps, 'style'>;
  screen?: OnboardingPageName;
  /** The page's own action. If it returns false, or fails and has told so, the person stays on the page. */
  onNext?(): Promise<boolean | void> | boolean | void;
  nextLabel?: string;
  /** Only where the button can't tell: something else starts the action, too, or it begins with a question. */
  nextLoading?: boolean;
  nextDisabled?: boolean;
  nextMissing?: string;
  nextHidden?: boolean;
  /** Offers a way on without an answer. */
  skip?: { onSkip(): Promise<unknown> };
}

/** The background's colour, transparent: transparent black would darken the fade. */
const CLEAR = 'hsla(240, 6%, 10%, 0)';

export function OnboardingContainer({
  title,
  screen,
  onNext,
  nextLabel,
  nextLoading,
  nextDisabled,
  nextMissing,
  nextHidden,
  skip,
  children,
}: PropsWithChildren<Props>) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { goBack, hasPreviousPage, goForward } = useOnboardingPage();

  const { isBusy: isLeaving, run: leave } = useBusy();
  // Whatever is changed while the page is being saved would be lost.
  const isLocked = nextLoading ?? isLeaving;
  const content = useRef<View>(null);
  useInert(content, isLocked);
  const next = async () => {
    Keyboard.dismiss();
    try {
      if ((await onNext?.()) === false) return false;
      await goForward();
      return true;
    } catch (error) {
      LoggerService.error('Onboarding next button error', { error, screen });
      return false;
    }
  };

  const { isBusy: isSkipping, run } = useBusy();
  const skipPage = async () => {
    await skip?.onSkip();
    await goForward();
  };

  const hasButtons = !nextHidden || skip !== undefined;
  const buttons = (
    <View style={styles.buttons}>
      {!nextHidden && (
        <AnimatedButton
          label={nextLabel}
          missing={nextMissing}
          isActive={!nextDisabled && !nextMissing}
          isLoading={nextLoading}
          onPress={() => leave(next)}
        />
      )}
      {skip && (
        <ObluneMonoButton
          colorVariant="secondary"
          label={t('onboarding.global.skip')}
          isLoading={isSkipping}
          disabled={nextLoading}
          onPress={() => void run(skipPage).catch(() => {})}
          style={{ height: ANIMATED_BUTTON_HEIGHT }}
        />
      )}
    </View>
  );

  return (
    <>
      <FormContainer {...title} button={hasButtons && buttons}>
        <View
          ref={content}
          collapsable={false}
          aria-hidden={isLocked}
          pointerEvents={isLocked ? 'none' : 'auto'}
          style={styles.content}
        >
          {children}
        </View>
        {/* The foot of a page without buttons holds text. */}
        {hasButtons && (
          <LinearGradient
            pointerEvents="none"
            colors={[CLEAR, Color.BLACK_90_SOLID]}
            locations={[0, 0.6]}
            style={styles.fade}
          />
        )}
      </FormContainer>
      {hasPreviousPage(screen) && <BackButton onPress={goBack} style={[styles.back, { top }]} />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignSelf: 'stretch', alignItems: 'center' },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: 124 },
  buttons: { flexDirection: 'row', gap: 12 },
  back: { position: 'absolute', left: 0, height: HEADER_HEIGHT, justifyContent: 'center' },
});
