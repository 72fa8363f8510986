import { lazy, Suspense, type ComponentType } from 'react';

import type { StackOptions } from '#/navigation/createStack';
import type { RouteName } from '#/navigation/routes';
import { ScreenBoundary } from './ScreenBoundary';

/** What the navigator gives a screen differs from route to route; `ScreenProps` types it where the screen is written. */
type Screen = ComponentType<any>;

interface BuiltScreen {
  component: Screen;
  /** What the feature adds to the way its route appears, such as a header of its own. */
  options?: StackOptions;
}

export type ScreenList = { [Name in RouteName]?: BuiltScreen };

type ScreenIn<Module> = { [Name in keyof Module]: Module[Name] extends Screen ? Name : never }[keyof Module];

/**
 * A screen whose code is loaded when it is first opened:
 * `Wallet: lazyScreen(() => import('#/screens/credits/WalletScreen'), 'WalletScreen')`.
 */
export function lazyScreen<Module>(
  load: () => Promise<Module>,
  name: ScreenIn<Module>,
  options?: StackOptions,
): BuiltScreen {
  const loadScreen = () => lazy(async () => ({ default: (await load())[name] as Screen }));
  let LoadedScreen = loadScreen();
  const loadAgain = () => {
    LoadedScreen = loadScreen();
  };
  const component = (props: object) => (
    <ScreenBoundary onRetry={loadAgain}>
      <Suspense fallback={null}>
        <LoadedScreen {...props} />
      </Suspense>
    </ScreenBoundary>
  );
  return { component, options };
}
