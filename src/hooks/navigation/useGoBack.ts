import { CommonActions, useNavigation } from '@react-navigation/native';

/** The way back, which from a screen with nothing before it leads to the tabs. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'MainTabs' }] }));
  };
}
