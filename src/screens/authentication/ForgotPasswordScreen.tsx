import { useNavigation } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { EmailInput } from '#/components/auth-form/EmailInput';
import { useUserAuthForm } from '#/components/auth-form/useUserAuthForm';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { showSuccessToast } from '#/services/toast/systemToasts';

export function ForgotPasswordScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { mutateAsync: requestPasswordReset, isPending } = useMutation({
    mutationFn: (email: string) => ObluneClient.requestPasswordReset({ email }),
  });

  const form = useUserAuthForm({
    form: 'forgotPassword',
    initialValues: { email: '' },
    onFormValid: async ({ email }) => {
      await requestPasswordReset(email);
      if (navigation.isFocused()) goBack();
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
      <EmailInput
        label={form.labels.email}
        placeholder={form.placeholders.email}
        value={form.email}
        error={form.errors.email}
        onChangeText={form.onChange('email')}
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
    </AuthFormContainer>
  );
}
