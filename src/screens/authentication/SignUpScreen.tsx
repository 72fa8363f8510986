import { useNavigation } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';
import Animated from 'react-native-reanimated';

import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { AuthFormSecureTextInput, EmailInput } from '#/components/auth-form/AuthFormTextInput';
import { useUserAuthForm } from '#/components/auth-form/useUserAuthForm';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { useKeyboardStyle } from '#/hooks/inputs/useKeyboardStyle';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast } from '#/services/toast/systemToasts';
import { EMPTY_SIGN_UP_FORM, UserSignUpFormAtom } from '#/states/Authentication/userSignUpFormAtom';
import { failureText } from '#/utils/failureText';
import { requestEmailCode } from './emailCodes';
import { FormFooter } from './FormFooter';

export function SignUpScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { rKeyboardStyle } = useKeyboardStyle();
  const [refused, setRefused] = useState<{ email: string; reason?: string }>();
  const [typedBefore, setSignUpForm] = useAtom(UserSignUpFormAtom);
  useEffect(() => setSignUpForm(EMPTY_SIGN_UP_FORM), [setSignUpForm]);

  const form = useUserAuthForm({
    form: 'signUp',
    initialValues: typedBefore,
    onFormValid: async ({ email, password }) => {
      try {
        await requestEmailCode(email);
      } catch (error) {
        const reason = failureText(error);
        const isTaken = isObluneHttpError(error) && error.type === ObluneClientErrorType.User_AlreadyExists;
        if (isTaken) setRefused({ email, reason });
        else if (navigation.isFocused()) showErrorToast(reason ?? t('auth.signUp.failed'));
        return;
      }
      // Somebody who has gone back in the meantime has changed their mind.
      if (!navigation.isFocused()) return;
      setSignUpForm({ email, password });
      navigation.navigate('SignUpEmailVerificationCode');
    },
  });

  const refusal = refused?.email === form.email.trim() ? refused.reason : undefined;

  return (
    <AuthFormContainer
      {...form}
      title={{
        icon: <LottieIcon source={require('#/assets/motion/headphones.json')} />,
        title: t('auth.signUp.title'),
      }}
      isValid={form.isValid && !refusal}
      showSubmitButton={form.email !== ''}
    >
      <>
        <EmailInput {...form.inputProps('email')} error={refusal ?? form.errors.email} returnKeyType="next" />
        <AuthFormSecureTextInput
          {...form.inputProps('password')}
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={form.submit}
        />
      </>
      {(form.email === '' || refusal) && (
        <Animated.View style={rKeyboardStyle}>
          <FormFooter
            question={t('auth.signUp.footerQuestion')}
            link={t('auth.signUp.footerLink')}
            onPress={() => {
              setSignUpForm(EMPTY_SIGN_UP_FORM);
              navigation.navigate('SignIn', { email: form.email.trim() });
            }}
          />
        </Animated.View>
      )}
    </AuthFormContainer>
  );
}
