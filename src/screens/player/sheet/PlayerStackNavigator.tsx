import {
  BaseNavigationContainer,
  NavigationIndependentTree,
  type NavigationContainerRef,
} from '@react-navigation/native';
import type { Ref } from 'react';

import { createStack, type StackOptions } from '#/navigation/createStack';
import { getAppTheme } from '#/navigation/getAppTheme';
import { Color } from '#/theme/Color';
import { PlayerCreditsScreen } from '../credits/PlayerCredits';
import { PlayerPreviewInternalSheet } from '../preview/PlayerPreviewInternalSheet';
import { PlayerCollectorsSheet, PlayerFeaturedInSheet } from '../collectors/PlayerListSheets';
import { PlayerReviewsScreen } from '../reviews/PlayerReviewsScreen';
import type { PlayerSheetParamList } from './playerSheetRoutes';

const Stack = createStack<PlayerSheetParamList>();
const theme = getAppTheme();

const OPTIONS: StackOptions = {
  headerShown: false,
  animation: 'slide_from_bottom',
  contentStyle: { backgroundColor: Color.BLACK_90_SOLID },
};

/**
 * Screens that open inside the sheet, apart from the app's own. The plain container leaves the system's back and the
 * page's title to the app.
 */
export const PlayerStackNavigator = ({ ref }: { ref: Ref<NavigationContainerRef<PlayerSheetParamList>> }) => (
  <NavigationIndependentTree>
    <BaseNavigationContainer ref={ref} theme={theme}>
      <Stack.Navigator screenOptions={OPTIONS}>
        <Stack.Screen name="Preview" component={PlayerPreviewInternalSheet} />
        <Stack.Screen name="PlayerCredits" component={PlayerCreditsScreen} />
        <Stack.Screen name="PlayerCollectors" component={PlayerCollectorsSheet} />
        <Stack.Screen name="PlayerFeaturedIn" component={PlayerFeaturedInSheet} />
        <Stack.Screen name="PlayerReviews" component={PlayerReviewsScreen} />
      </Stack.Navigator>
    </BaseNavigationContainer>
  </NavigationIndependentTree>
);
