import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { AuthFormSecureTextInput } from '#/components/auth-form/AuthFormTextInput';
import { useUserAuthForm } from '#/components/auth-form/useUserAuthForm';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { showSuccessToast } from '#/services/toast/systemToasts';
import { useResetPasswordScreen } from './useResetPasswordScreen';

/** Each link has a form of its own: what was wrong with the last one isn't with this. */
export const ResetPasswordScreen = ({ route }: ScreenProps<'ResetPassword'>) => (
  <ResetPasswordForm key={JSON.stringify(route.params)} {...route.params} />
);

function ResetPasswordForm({ code, email }: ScreenProps<'ResetPassword'>['route']['params']) {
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
  const difference = form.isValid && !isSame ? t('auth.validation.identicalPassword') : undefined;

  return (
    <AuthFormContainer
      {...form}
      title={{
        icon: <LottieIcon source={require('#/assets/motion/key_reset.json')} />,
        title: t('auth.resetPassword.title'),
      }}
      isValid={isReady}
      showSubmitButton={isReady}
      // The address comes with the link, and there is no field to mend it in.
      submitError={form.errors.email ? t('common.errors.notValidLink') : form.submitError}
    >
      <>
        <AuthFormSecureTextInput
          {...form.inputProps('newPassword')}
          autoComplete="new-password"
          returnKeyType="next"
        />
        <AuthFormSecureTextInput
          {...form.inputProps('repeatNewPassword')}
          error={difference ?? form.errors.repeatNewPassword}
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={isReady ? form.submit : undefined}
        />
      </>
    </AuthFormContainer>
  );
}
