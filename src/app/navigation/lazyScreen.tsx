import { useEffect, useState, type ComponentType } from 'react';

import type { StackOptions } from '#/navigation/createStack';
import type { RouteName } from '#/navigation/routes';
import { createLaterCode } from '#/platform/loading/laterCode';
import { ScreenBoundary } from './ScreenBoundary';

/** What the navigator gives a screen differs from route to route; `ScreenProps` types it where the screen is written. */
type Screen = ComponentType<any>;

export interface ScreenOptions extends StackOptions {
  /** In a tab: whether the screen ends above the bar, or draws its fade below what floats over its list. */
  hasOwnFoot?: boolean;
}

interface BuiltScreen {
  component: Screen;
  /** Fetches the screen's code before the screen is opened. */
  preload(): Promise<unknown>;
  /** What the feature adds to the way its route appears, such as a header of its own. */
  options?: ScreenOptions;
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
  options?: ScreenOptions,
): BuiltScreen {
  const code = createLaterCode(async () => (await load())[name] as Screen);

  /** Not React's `lazy`: what was suspended is held back for up to 0.3 seconds after it has loaded. */
  function Loading({ onLoad }: { onLoad(Loaded: Screen): void }) {
    const [failure, setFailure] = useState<unknown>(null);
    useEffect(() => {
      code.load().then(onLoad, setFailure);
    }, [onLoad]);
    if (failure) throw failure;
    return null;
  }

  function ScreenOnDemand(props: object) {
    const [LoadedScreen, setLoadedScreen] = useState(() => code.current());
    const show = (Loaded: Screen) => setLoadedScreen(() => Loaded);
    return (
      <ScreenBoundary onRetry={() => setLoadedScreen(() => code.current())}>
        {LoadedScreen ? <LoadedScreen {...props} /> : <Loading onLoad={show} />}
      </ScreenBoundary>
    );
  }
  return { component: ScreenOnDemand, preload: code.load, options };
}
