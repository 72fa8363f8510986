import type { ComponentType } from 'react';

import { ScreenHeader } from '#/components/header/ScreenHeader';
import { createStack, type StackOptions } from '#/navigation/createStack';
import type { TabName } from '#/navigation/openInTab';
import type { TabScreensParamList } from '#/navigation/routes';
import { COMMON_OPTIONS } from './commonOptions';
import { ComingTabScreen } from './ComingTabScreen';
import { SCREENS } from './screens';
import { Appearance } from './appearance';

type Name = keyof TabScreensParamList;

const STANDARD_HEADER: StackOptions = { header: (props) => <ScreenHeader {...props} /> };
const hidden: StackOptions = { headerShown: false };

/** Each tab's own routes; the first is where it starts. */
const OWN_OPTIONS: Record<TabName, { [Route in Name]?: StackOptions }> = {
  MusicFeedStack: { MainMusicFeed: hidden, ArtistMusicFeed: {} },
  HomeStack: { MainHome: hidden },
  ChatsStack: { MainChats: hidden, Chatrooms: Appearance.titled('chats.tabs.chatrooms') },
  MusicQuizStack: { MusicQuizTab: hidden },
  ActivityStack: { MainActivity: hidden, FriendsList: Appearance.titled('activity.tabs.friends') },
};

function createTabStack(tab: TabName): ComponentType {
  const Stack = createStack<TabScreensParamList>();
  const options = { ...COMMON_OPTIONS, ...OWN_OPTIONS[tab] };
  const [first] = Object.keys(OWN_OPTIONS[tab]) as Name[];
  const built = { [first as Name]: { component: ComingTabScreen, options: undefined }, ...SCREENS };
  const builtRoutes = (Object.keys(options) as Name[]).filter((name) => built[name]);

  return function TabStack() {
    return (
      <Stack.Navigator initialRouteName={first} screenOptions={STANDARD_HEADER}>
        {builtRoutes.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={built[name]!.component}
            options={{ ...options[name], ...built[name]!.options }}
          />
        ))}
      </Stack.Navigator>
    );
  };
}

/** Every screen that stands in some tab. */
export const TAB_SCREENS: ReadonlySet<string> = new Set(
  Object.keys({ ...COMMON_OPTIONS, ...Object.assign({}, ...Object.values(OWN_OPTIONS)) }).filter(
    (name) => SCREENS[name as Name],
  ),
);

export const TAB_STACKS = (Object.keys(OWN_OPTIONS) as TabName[]).map((name) => ({
  name,
  component: createTabStack(name),
}));
