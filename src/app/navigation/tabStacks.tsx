import type { ComponentType, ReactElement } from 'react';

import { FootFade } from '#/components/navigation/FootFade';
import { createStack } from '#/navigation/createStack';
import type { TabName } from '#/navigation/openInTab';
import type { TabScreensParamList } from '#/navigation/routes';
import { COMMON_OPTIONS } from './commonOptions';
import { SCREENS } from './screens';
import { OWN_OPTIONS, STANDARD_HEADER } from './tabRoutes';

type Name = keyof TabScreensParamList;

const fadeOut = ({ children }: { children: ReactElement }) => (
  <>
    {children}
    <FootFade />
  </>
);

function createTabStack(tab: TabName): ComponentType {
  const Stack = createStack<TabScreensParamList>();
  const options = { ...COMMON_OPTIONS, ...OWN_OPTIONS[tab] };
  const [first] = Object.keys(OWN_OPTIONS[tab]) as Name[];
  const routes = Object.keys(options) as Name[];

  return function TabStack() {
    return (
      <Stack.Navigator initialRouteName={first} screenOptions={STANDARD_HEADER}>
        {routes.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={SCREENS[name].component}
            options={options[name]}
            layout={SCREENS[name].hasOwnFoot ? undefined : fadeOut}
          />
        ))}
      </Stack.Navigator>
    );
  };
}

export const TAB_STACKS = (Object.keys(OWN_OPTIONS) as TabName[]).map((name) => ({
  name,
  component: createTabStack(name),
}));
