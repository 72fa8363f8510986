import { useNavigation } from '@react-navigation/native';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { EmailInput } from '#/components/auth-form/AuthFormTextInput';
import { useUserAuthForm } from '#/components/auth-form/useUserAuthForm';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { change } from '#/services/changes/change';
import { showSuccessToast } from '#/services/toast/systemToasts';
import { isAuthenticated } from '#/states/User/userAtoms';

export function ForgotPasswordScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const goBack = useGoBack();

  const form = useUserAuthForm({
    form: 'forgotPassword',
    initialValues: { email: '' },
    onFormValid: async ({ email }) => {
      await change({
        of: 'password to reset',
        input: { email },
        onlyByPress: true,
        send: () => ObluneClient.requestPasswordReset({ email }),
        failure: null,
      });
      if (navigation.isFocused()) goBack();
      if (!isAuthenticated()) showSuccessToast(t('auth.forgotPassword.success'));
    },
  });

  return (
    <AuthFormContainer
      {...form}
      title={{
        icon: <LottieIcon source={require('#/assets/motion/key.json')} />,
        title: t('auth.forgotPassword.title'),
        description: t('auth.forgotPassword.description'),
      }}
      showSubmitButton={form.isValid}
    >
      <EmailInput {...form.inputProps('email')} returnKeyType="done" onSubmitEditing={form.submit} />
    </AuthFormContainer>
  );
}
