import { createStack } from '#/navigation/createStack';
import type { UserFeedbackParamList } from '#/navigation/routes';
import { AskUserFeedbackScreen } from './AskUserFeedbackScreen';
import { SubmitFeedbackScreen } from './SubmitFeedbackScreen';

const Stack = createStack<UserFeedbackParamList>();

export const UserFeedbackStack = () => (
  <Stack.Navigator
    initialRouteName="AskUserFeedback"
    screenOptions={{
      presentation: 'fullScreenModal',
      animation: 'slide_from_bottom',
      headerShown: false,
      headerTransparent: true,
      gestureEnabled: false,
    }}
  >
    <Stack.Screen name="AskUserFeedback" component={AskUserFeedbackScreen} />
    <Stack.Screen name="SubmitFeedback" component={SubmitFeedbackScreen} />
  </Stack.Navigator>
);
