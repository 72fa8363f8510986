import { useEffect, useState, useSyncExternalStore, type ComponentType } from 'react';

import type { RootStackParamList, TabScreensParamList } from '#/navigation/routes';
import { createLaterCode } from '#/platform/loading/laterCode';
import { ScreenBoundary } from './ScreenBoundary';

/** What the navigator gives a screen differs from route to route; `ScreenProps` types it where the screen is written. */
type Screen = ComponentType<any>;

interface Foot {
  /** In a tab: whether the screen ends above the bar, or draws its fade below what floats over its list. */
  hasOwnFoot?: boolean;
}

interface BuiltScreen extends Foot {
  component: Screen;
  /** Fetches the screen's code before the screen is opened. */
  preload(): Promise<unknown>;
}

export type ScreenList = Record<keyof (RootStackParamList & TabScreensParamList), BuiltScreen>;

/**
 * A screen whose code is loaded when it is first opened. Its file exports nothing else, or only more screens;
 * then `name` says which one it is.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, Screen>>,
  { name, ...foot }: Foot & { name?: Name } = {},
): BuiltScreen {
  const code = createLaterCode(async (): Promise<Screen> => {
    const screens = await load();
    return name ? screens[name] : Object.values<Screen>(screens)[0]!;
  });

  /** Not React's `lazy`: what was suspended is held back for up to 0.3 seconds after it has loaded. */
  function Loading() {
    const [failure, setFailure] = useState<unknown>(null);
    useEffect(() => void code.load().catch(setFailure), []);
    if (failure) throw failure;
    return null;
  }

  function ScreenOnDemand(props: object) {
    // A state would change after Android has drawn the empty screen. A sheet learns only as it opens how high it is, and
    // what scrolls in it.
    const LoadedScreen = useSyncExternalStore(code.subscribe, code.current);
    return <ScreenBoundary>{LoadedScreen ? <LoadedScreen {...props} /> : <Loading />}</ScreenBoundary>;
  }
  return { component: ScreenOnDemand, preload: code.load, ...foot };
}
