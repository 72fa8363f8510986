import { AuthFormContainer } from '#/components/auth-form/AuthFormContainer';
import { AuthFormSecureTextInput, EmailInput } from '#/components/auth-form/AuthFormTextInput';
import { useUserAuthForm } from '#/components/auth-form/useUserAuthForm';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useSignIn } from '#/hooks/sign-in/useSignIn';
import type { ScreenProps } from '#/navigation/routes';
import { showErrorToast } from '#/services/toast/systemToasts';
import { Color } from '#/theme/Color';
import { FormFooter } from './FormFooter';

export function SignInScreen({ navigation, route }: ScreenProps<'SignIn'>) {
  const { t } = useLocalization();
  const { emailSignIn } = useSignIn();

  const form = useUserAuthForm({
    form: 'signIn',
    initialValues: { email: route.params?.email ?? '', password: '' },
    onFormValid: async ({ email, password }) => {
      try {
        await emailSignIn(email, password);
      } catch {
        showErrorToast(t('auth.signIn.signInFailed'));
      }
    },
  });

  return (
    <AuthFormContainer
      {...form}
      title={{
        icon: <LottieIcon source={require('#/assets/motion/headphones.json')} />,
        title: t('auth.signIn.title'),
      }}
    >
      <>
        <EmailInput {...form.inputProps('email')} returnKeyType="next" />
        <AuthFormSecureTextInput
          {...form.inputProps('password')}
          autoComplete="current-password"
          returnKeyType="done"
          onSubmitEditing={form.submit}
        />
        <PressableOpacity
          role="link"
          hitSlop={12}
          style={{ alignSelf: 'center', marginTop: 4 }}
          onPress={() => navigation.navigate('ForgotPassword')}
        >
          <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
            {t('auth.signIn.forgotPassword')}
          </OBText>
        </PressableOpacity>
      </>
      <FormFooter
        question={t('auth.signIn.footerQuestion')}
        link={t('auth.signIn.footerLink')}
        onPress={() => navigation.navigate('SignUp')}
      />
    </AuthFormContainer>
  );
}
