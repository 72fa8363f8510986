import { useMutation } from '@tanstack/react-query';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { AuthFormTextInput } from '#/components/auth-form/AuthFormTextInput';
import { useUserAuthForm } from '#/components/auth-form/useUserAuthForm';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { showSuccessToast } from '#/services/toast/systemToasts';

export function ForgotPasswordScreen() {
  const { t } = useLocalization();
  const goBack = useGoBack();
  const { mutateAsync: requestPasswordReset, isPending } = useMutation({
    networkMode: 'always',
    mutationFn: (email: string) => ObluneClient.requestPasswordReset({ email }),
  });

  const form = useUserAuthForm({
    form: 'forgotPassword',
    initialValues: { email: '' },
    onFormValid: async ({ email }) => {
      await requestPasswordReset(email);
      goBack();
      showSuccessToast(t('auth.forgotPassword.success'));
    },
  });

  return (
    <AuthFormContainer
      title={{
        icon: <LottieIcon source={require('#/assets/motion/key.json')} />,
        title: t('auth.forgotPassword.title'),
        description: t('auth.forgotPassword.description'),
      }}
      isValid={form.isValid}
      showSubmitButton={form.isValid}
      isLoading={isPending}
      submit={form.submit}
      submitError={form.submitError}
    >
      <AuthFormTextInput
        label={form.labels.email}
        placeholder={form.placeholders.email}
        value={form.email}
        error={form.errors.email}
        onChangeText={form.onChange('email')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
    </AuthFormContainer>
  );
}
