import { ScreenHeader } from '#/components/header/ScreenHeader';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { createStack, type StackOptions } from '#/navigation/createStack';
import type { VerificationParamList } from '#/navigation/routes';
import { ConfirmYourPhotoScreen } from './ConfirmYourPhotoScreen';
import { TakePhotoScreen } from './TakePhotoScreen';
import { TryAgainScreen } from './TryAgainScreen';
import { VerificationGetStartedScreen } from './VerificationGetStartedScreen';

const Stack = createStack<VerificationParamList>();

const withBackArrow: StackOptions = { header: (props) => <ScreenHeader {...props} /> };
const withClose: StackOptions = { header: (props) => <ScreenHeader {...props} closeIcon="closeX" /> };
const withoutTitle: StackOptions = { header: ({ back }) => <ScreenHeader back={back} options={{}} /> };

export function VerificationStack() {
  const { t } = useLocalization();
  return (
    <Stack.Navigator screenOptions={withBackArrow}>
      <Stack.Screen
        name="GetStarted"
        component={VerificationGetStartedScreen}
        options={{ ...withClose, title: t('verification.getStarted.title') }}
      />
      <Stack.Screen
        name="ConfirmYourPhoto"
        component={ConfirmYourPhotoScreen}
        options={{ title: t('verification.confirmYourPhoto.title') }}
      />
      <Stack.Screen
        name="TakePhoto"
        component={TakePhotoScreen}
        options={{ ...withoutTitle, title: t('verification.getStarted.title') }}
      />
      <Stack.Screen
        name="TryAgain"
        component={TryAgainScreen}
        options={{ headerShown: false, animation: 'fade', animationDuration: 100, gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
