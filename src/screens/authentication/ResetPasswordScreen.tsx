import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { AuthFormSecureTextInput } from '#/components/auth-form/AuthFormSecureTextInput';
import { useUserAuthForm } from '#/components/auth-form/useUserAuthForm';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { showSuccessToast } from '#/services/toast/systemToasts';
import { useResetPasswordScreen } from './useResetPasswordScreen';

export function ResetPasswordScreen({ route }: ScreenProps<'ResetPassword'>) {
  const { code, email } = route.params;
  const { t } = useLocalization();
  const { resetPassword } = useResetPasswordScreen({ oneTimeToken: code, email });

  const form = useUserAuthForm({
    form: 'resetPassword',
    initialValues: { email, newPassword: '', repeatNewPassword: '' },
    onFormValid: async ({ repeatNewPassword }) => {
      await resetPassword(repeatNewPassword);
      showSuccessToast(t('auth.resetPassword.success'));
    },
  });
  const isSame = form.newPassword === form.repeatNewPassword;
  const isReady = form.isValid && isSame;

  const errors = {
    ...form.errors,
    repeatNewPassword:
      form.isValid && !isSame ? t('auth.validation.identicalPassword') : form.errors.repeatNewPassword,
  };

  return (
    <AuthFormContainer
      title={{
        icon: <LottieIcon source={require('#/assets/motion/key_reset.json')} />,
        title: t('auth.resetPassword.title'),
      }}
      isValid={isReady}
      showSubmitButton={isReady}
      isLoading={form.isSubmitting}
      submit={form.submit}
      // The address comes with the link, and there is no field to mend it in.
      submitError={errors.email ? t('common.errors.notValidLink') : form.submitError}
    >
      <>
        {(['newPassword', 'repeatNewPassword'] as const).map((field) => (
          <AuthFormSecureTextInput
            key={field}
            label={form.labels[field]}
            placeholder={form.placeholders[field]}
            value={form[field]}
            error={errors[field]}
            onChangeText={form.onChange(field)}
            autoComplete="new-password"
          />
        ))}
      </>
    </AuthFormContainer>
  );
}
