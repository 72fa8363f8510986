import { createStack } from '#/navigation/createStack';
import type { AddMusicFeedPostParamList } from '#/navigation/routes';
import { FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { AddMusicFeedPostSelectMainTypeScreen } from './choose/AddMusicFeedPostSelectMainTypeScreen';
import { CreateMusicFeedPostFormScreen } from './form/CreateMusicFeedPostFormScreen';
import { CreateMusicFeedReviewFormScreen } from './review/CreateMusicFeedReviewFormScreen';

const Stack = createStack<AddMusicFeedPostParamList>();

const options = { headerShown: false, contentStyle: { backgroundColor: FORM_SHEET_BACKGROUND_COLOR } };

export const AddMusicFeedPostStack = () => (
  <Stack.Navigator initialRouteName="SelectMainType" screenOptions={options}>
    <Stack.Screen name="SelectMainType" component={AddMusicFeedPostSelectMainTypeScreen} />
    <Stack.Screen name="CreateMusicFeedPostForm" component={CreateMusicFeedPostFormScreen} />
    <Stack.Screen name="CreateMusicFeedReviewForm" component={CreateMusicFeedReviewFormScreen} />
  </Stack.Navigator>
);
