import { createStack } from '#/navigation/createStack';
import type { PromptParamList } from '#/navigation/routes';
import { FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { SelectMusicScreen } from './SelectMusicScreen';
import { SelectPromptScreen } from './SelectPromptScreen';

const Stack = createStack<PromptParamList>();

/** From a prompt to the song that answers it. */
export const PromptStackScreens = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false, contentStyle: { backgroundColor: FORM_SHEET_BACKGROUND_COLOR } }}
  >
    <Stack.Screen name="SelectPrompt" component={SelectPromptScreen} />
    <Stack.Screen name="SelectMusic" component={SelectMusicScreen} />
  </Stack.Navigator>
);
