import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useListenDeepLinks } from '#/hooks/navigation/useListenDeepLinks';
import { useNavigateToUserOpeningScreen } from '#/hooks/sign-in/useNavigateToUserOpeningScreen';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { createStack } from '#/navigation/createStack';
import { navigateToMusicQuizSubject, navigateToProfile } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { openOverTabs } from '#/navigation/openOverTabs';
import { openServerNavigation } from '#/navigation/openServerNavigation';
import { createRootRouter } from '#/navigation/rootRouter';
import { transformServerNavigation } from '#/navigation/transformServerNavigation';
import { AppsFlyer } from '#/services/attribution/AppsFlyer';
import { appReferrerAtom } from '#/states/Navigation/deepLinkAtoms';

jest.mock('#/api/oblune/getOnboardingList', () => ({ getOnboardingList: async () => ({ steps: [] }) }));

const Nothing = () => null;

function createTab(first: string) {
  const Stack = createStack<Record<string, object | undefined>>();
  return () => (
    <Stack.Navigator initialRouteName={first}>
      {[first, 'Profile', 'Collectors', 'MusicFeedPost', 'EarnCredits'].map((name) => (
        <Stack.Screen key={name} name={name} component={Nothing} />
      ))}
    </Stack.Navigator>
  );
}

const TABS = {
  MusicFeedStack: createTab('MainMusicFeed'),
  HomeStack: createTab('MainHome'),
  ChatsStack: createTab('MainChats'),
};
const Tabs = createBottomTabNavigator<Record<string, object | undefined>>();
const MainTabs = () => (
  <Tabs.Navigator>
    {Object.entries(TABS).map(([name, component]) => (
      <Tabs.Screen key={name} name={name} component={component} />
    ))}
  </Tabs.Navigator>
);

function Listener({ children }: PropsWithChildren) {
  useListenDeepLinks();
  return children;
}

const Root = createStack<Record<string, object | undefined>>();
const rootRouter = createRootRouter(new Set(['Profile']));

const OVER_TABS = [
  'ItemInitialisedContextPlayer',
  'Vuviv',
  'MusicQuiz',
  'ControlledUpdateForce',
  'ResetPassword',
];
const App = ({ first = 'MainTabs' }: { first?: 'MainTabs' | 'Landing' }) => (
  <NavigationContainer ref={AppNavigationRef}>
    <Listener>
      <Root.Navigator UNSTABLE_router={rootRouter}>
        {[first, ...OVER_TABS].map((name) => (
          <Root.Screen key={name} name={name} component={name === 'MainTabs' ? MainTabs : Nothing} />
        ))}
      </Root.Navigator>
    </Listener>
  </NavigationContainer>
);

interface State {
  index?: number;
  routes: { name: string; params?: object; state?: State }[];
}

/** The open routes from the root down to the screen that is looked at, each stack with all it holds. */
function pathOf(state: State): string {
  const open = state.routes[state.index ?? state.routes.length - 1];
  const names = state.routes.map(({ name }) => name);
  const isTabs = names.includes('HomeStack');
  const here = isTabs ? open?.name : names.join(' + ');
  return open?.state ? `${here} > ${pathOf(open.state)}` : String(here);
}
const path = () => pathOf(AppNavigationRef.getRootState() as State);
const run = (action: () => unknown) => act(async () => void (await action()));
const server = (data: Record<string, unknown>) =>
  run(() => openServerNavigation(transformServerNavigation(data)));

const follow = (link: string) =>
  run(() => AppsFlyer.onDeepLinkReceived({ deepLinkStatus: 'FOUND', isDeferred: false, data: { link } }));

test('a link waits for somebody who may see what it names; of several the last one counts', async () => {
  const { rerender } = render(<App first="Landing" />);
  await follow('https://listen.oblune.test/track?deep_link_sub7=5');
  await follow('https://listen.oblune.test/profile?deep_link_sub3=7&deep_link_sub1=ADA');
  expect(path()).toBe('Landing');
  expect(AppAtomStore.get(appReferrerAtom)).toBe('ADA');

  rerender(<App />);
  await waitFor(() => expect(path()).toBe('MainTabs > MusicFeedStack > MainMusicFeed + Profile'));
});

test('what a link opened stays when the steps after a sign-in answer late', async () => {
  render(<App />);
  await run(() => openOverTabs('MusicQuiz'));
  const { navigateOpeningScreen } = useNavigateToUserOpeningScreen();
  await run(navigateOpeningScreen);
  expect(path()).toBe('MainTabs + MusicQuiz');
});

test('somebody who was signed in leaves the form for a new password', async () => {
  render(<App />);
  await run(() => openOverTabs('ResetPassword', { code: 'code', email: 'ravi@oblune.test' }));
  await run(useNavigateToUserOpeningScreen().navigateOpeningScreen);
  expect(path()).toBe('MainTabs > MusicFeedStack > MainMusicFeed');
});

test('a profile opens in the tab that is open, once, and above nothing else', async () => {
  render(<App />);
  await run(() => openInTab('MainHome', undefined, { tab: 'HomeStack' }));
  await run(() => openOverTabs('Vuviv'));
  await run(() => navigateToProfile({ profileId: 7 }));
  await run(() => navigateToProfile({ profileId: 7, handle: 'ada' }));
  expect(path()).toBe('MainTabs > HomeStack > MainHome + Profile');

  await run(() => navigateToProfile({ profileId: 8 }));
  expect(path()).toBe('MainTabs > HomeStack > MainHome + Profile + Profile');
});

test('a double tap opens a quiz once, and another quiz opens above it', async () => {
  render(<App />);
  for (const quizSubjectId of [1, 1, 2]) {
    await run(() => navigateToMusicQuizSubject({ quizSubjectId, name: 'Sea Songs' }, 'push'));
  }
  expect(path()).toBe('MainTabs + MusicQuiz + MusicQuiz');
});

test('a screen over the tabs opens one of theirs in the tab that was left', async () => {
  render(<App />);
  await run(() => openInTab('MainHome', undefined, { tab: 'HomeStack' }));
  await run(() => openOverTabs('Vuviv'));
  await run(() => AppNavigationRef.dispatch(CommonActions.navigate('Profile', { profileId: 7 })));
  // On a busy machine, the screen over the tabs is taken away a moment later.
  await waitFor(() => expect(path()).toBe('MainTabs > HomeStack > MainHome + Profile'));
});

test('a screen that asks twice to close closes once, and the system’s back closes what is on top', async () => {
  render(<App />);
  await run(() => navigateToProfile({ profileId: 7 }));
  await run(() => openOverTabs('Vuviv'));
  await run(() => openOverTabs('ItemInitialisedContextPlayer', { itemId: 5 }));
  const { key } = AppNavigationRef.getCurrentRoute()!;
  const close = () => AppNavigationRef.dispatch({ ...CommonActions.goBack(), source: key });
  await run(close);
  await run(close);
  expect(path()).toBe('MainTabs + Vuviv');

  await run(() => AppNavigationRef.goBack());
  await run(() => AppNavigationRef.goBack());
  expect(path()).toBe('MainTabs > MusicFeedStack > MainMusicFeed');
});

test('nothing leads away from a required update', async () => {
  render(<App />);
  await run(() => openOverTabs('ControlledUpdateForce'));
  await server({ screen: 'Home' });
  await run(() => openOverTabs('Vuviv'));
  await run(() => AppNavigationRef.goBack());
  expect(path()).toBe('MainTabs + ControlledUpdateForce');
});

test.each([
  [{ screen: 'Profile_Landing', profileId: '7' }, 'MainTabs > MusicFeedStack > MainMusicFeed + Profile'],
  [
    { screen: 'Profile_Collectors', profileId: 7, profileCollectorsCount: '3' },
    'MainTabs > MusicFeedStack > MainMusicFeed + Profile + Collectors',
  ],
  [
    { screen: 'Profile_Collectors', profileId: 7, profileCollectorsCount: 'many' },
    'MainTabs > MusicFeedStack > MainMusicFeed + Profile',
  ],
  [{ screen: 'Player_Track', itemId: '5' }, 'MainTabs + ItemInitialisedContextPlayer'],
  [{ screen: 'Feed_Post' }, 'MainTabs > MusicFeedStack > MainMusicFeed'],
  [{ screen: 'Chat_Requests' }, 'MainTabs > ChatsStack > MainChats'],
  [{ screen: 'QuizSubjectLeaderBoard', quizSubjectId: 2 }, 'MainTabs + MusicQuiz'],
  [{ screen: 'Profile_Landing', profileId: '7; drop' }, 'MainTabs > HomeStack > MainHome'],
  [{ screen: 'Profile_Landing', profileId: { id: 7 } }, 'MainTabs > HomeStack > MainHome'],
  [{ screen: 'toString' }, 'MainTabs > HomeStack > MainHome'],
  [{ screen: ['Home'] }, 'MainTabs > HomeStack > MainHome'],
  [{}, 'MainTabs > HomeStack > MainHome'],
])('the server names %j', async (data, expected) => {
  render(<App />);
  await server(data);
  expect(path()).toBe(expected);
});
