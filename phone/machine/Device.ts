import type { PushMessage, World } from '../Phone';
import type { App } from './app';
import type { Gestures } from './gestures';
import type { Keyboard } from './keyboard';
import type { Memory } from './memory';
import type { Network } from './network';
import type { Permissions } from './permissions';
import type { createScriptTimers, Timers } from './timers';
import type { createFabric } from './views/fabric';
import type { ViewTree } from './views/tree';
import type { Worklets } from './worklets';

/** A native module as the script sees it. */
export type NativeModule = Record<string, any>;

/** What the parts of the fake share. */
export interface Device {
  app: App;
  /** The globals of the app's script. */
  script: any;
  world: World;
  timers: Timers;
  scriptTimers: ReturnType<typeof createScriptTimers>;
  tree: ViewTree;
  fabric: ReturnType<typeof createFabric>;
  network: Network;
  worklets: Worklets;
  gestures: Gestures;
  permissions: Permissions;
  log(line: string): void;
  /** What would end the app on a phone. */
  crash(message: string, stack?: string): void;
  /** An event that a native module sends to the script. */
  tell(event: string, payload: unknown): void;
  keyboard: Keyboard;
  /** The folder that is the phone's storage. */
  storage: string;
  memory: Memory;
  isFull: boolean;
  hasUpdate: boolean;
  startLink: string | null;
  startPush: PushMessage | null;
  /** Native functions that the app called and that do nothing here. */
  idle: Set<string>;
  /** Native modules that the app looked for in vain. */
  missing: Set<string>;
  appState: string;
  /** Runs while one of the system's own screens lies over the app, which is then in the background. */
  cover<Result>(show: () => Promise<Result> | Result): Promise<Result>;
}
