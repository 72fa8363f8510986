import { Children, useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { markBusy } from '#/core/busy';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { KeyboardAwareScrollView } from '#/platform/keyboard';
import { transition, TransitionView } from '#/platform/transitions';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import { AnimatedTextError } from './AnimatedTextError';
import { AuthFormSubmitButton } from './AuthFormSubmitButton';
import { FormButtonContainer } from './FormButtonContainer';
import { FormContainer } from './FormContainer';
import { ANIMATED_BUTTON_HEIGHT, useButtonRoom, useFootPadding } from './formLayout';
import { GAP_BETWEEN_FIELDS } from './FormField';
import type { FormTitleProps } from './FormTitle';

/** Between the keyboard and the focused field: the floating button, and what may stand between the two. */
const ROOM_BELOW_FIELD = ANIMATED_BUTTON_HEIGHT + 120;
const MAKING_ROOM = transition(['height'], 200);

interface Props {
  /** The fields, and a footer that stands at the bottom. */
  children: ReactNode;
  title: Pick<FormTitleProps, 'icon' | 'title' | 'description'>;
  /** Without it there is no button. */
  submit?(): unknown;
  submitError?: string;
  isLoading?: boolean;
  isValid?: boolean;
  showSubmitButton?: boolean;
}

export function AuthFormContainer({
  children,
  title,
  submit,
  submitError,
  isLoading = false,
  isValid = true,
  showSubmitButton = true,
}: Props) {
  const { top } = useVerticalInsets();
  const [fields, footer] = Children.toArray(children);
  const restingPlace = useFootPadding();
  const buttonRoom = useButtonRoom();
  const hasButton = !!submit && showSubmitButton && isValid;
  const footerPlace = hasButton ? buttonRoom : restingPlace;
  // For the mail with the code, or a password, the person leaves the app, and only memory holds what was typed.
  useEffect(() => markBusy('sign-in'), []);

  return (
    <View style={MainStyles.screen}>
      <KeyboardAwareScrollView
        bottomOffset={ROOM_BELOW_FIELD}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <BackButton style={[styles.back, { top }]} />
        <FormContainer {...title}>
          <View style={styles.fields}>{fields}</View>
          <AnimatedTextError error={submitError} style={styles.error} />
          <View style={MainStyles.fill} />
          <View style={styles.footer}>{footer}</View>
          {/* The footer follows the keyboard, too, which a layout animation would delay. */}
          <TransitionView style={[{ height: footerPlace }, MAKING_ROOM]} />
        </FormContainer>
      </KeyboardAwareScrollView>
      {submit && showSubmitButton && (
        <FormButtonContainer>
          <AuthFormSubmitButton disabled={!isValid} isLoading={isLoading} submit={submit} />
        </FormButtonContainer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  back: { position: 'absolute', left: 0, zIndex: 1, height: HEADER_HEIGHT, justifyContent: 'center' },
  fields: { alignSelf: 'stretch', gap: GAP_BETWEEN_FIELDS, marginTop: 24, paddingHorizontal: 16 },
  error: { marginTop: 24, paddingHorizontal: 16 },
  footer: { paddingTop: 16 },
});
