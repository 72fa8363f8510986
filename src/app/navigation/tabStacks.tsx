import type { ComponentType } from 'react';

import { createStack, type StackOptions } from '#/navigation/createStack';
import type { AppParamList, CommonParamList, MainTabsParamList } from '#/navigation/routes';
import { COMMON_OPTIONS } from './commonOptions';
import { SCREENS } from './screens';
import { ComingTabScreen } from './ComingTabScreen';

const COMMON_ROUTES = Object.keys(COMMON_OPTIONS) as (keyof CommonParamList)[];

/** A tab's stack: the screens that all tabs share, and its own, of which the first is where it starts. */
function createTabStack(own: { [Name in keyof AppParamList]?: StackOptions }): ComponentType {
  const Stack = createStack<AppParamList>();
  const ownRoutes = Object.keys(own) as (keyof AppParamList)[];
  const [first] = ownRoutes;
  const options = { ...COMMON_OPTIONS, ...own };

  return function TabStack() {
    return (
      <Stack.Navigator initialRouteName={first} screenOptions={{ gestureEnabled: false }}>
        {[...COMMON_ROUTES, ...ownRoutes].map((name) => {
          const component = SCREENS[name] ?? (name === first ? ComingTabScreen : undefined);
          return (
            component && <Stack.Screen key={name} name={name} component={component} options={options[name]} />
          );
        })}
      </Stack.Navigator>
    );
  };
}

interface Tab {
  name: keyof MainTabsParamList;
  title: string;
  component: ComponentType;
}

export const TAB_STACKS: Tab[] = [
  {
    name: 'MusicFeedStack',
    title: 'Feed',
    component: createTabStack({ MainMusicFeed: { headerShown: false }, ArtistMusicFeed: {} }),
  },
  { name: 'HomeStack', title: 'Home', component: createTabStack({ MainHome: { headerShown: false } }) },
  { name: 'ChatsStack', title: 'Chats', component: createTabStack({ MainChats: { headerShown: false } }) },
  {
    name: 'MusicQuizStack',
    title: 'Quiz',
    component: createTabStack({ MusicQuizTab: { headerShown: false } }),
  },
  {
    name: 'ActivityStack',
    title: 'Activity',
    component: createTabStack({ MainActivity: { headerShown: false } }),
  },
];
