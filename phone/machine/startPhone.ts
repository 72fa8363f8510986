import process from 'node:process';

import type { Bridge, Phone } from '../Phone';
import type { Start } from '../walk';
import type { App } from './app';
import type { Device } from './Device';
import { installExpo } from './expo';
import { createGestures } from './gestures';
import { addNativeGlobals, removeNodeGlobals, runBundle } from './globals';
import { createHands } from './hands';
import { createEyes } from './hands/eyes';
import { createNativeModules } from './native';
import { createKeyboard } from './keyboard';
import type { Memory } from './memory';
import { createNetwork } from './network';
import { createPermissions } from './permissions';
import { createReleaseSettings } from './releaseSettings';
import { createScriptTimers, createTimers, later } from './timers';
import { createFabric } from './views/fabric';
import { readyLayout } from './views/layOut';
import { isTypeface, loadFont } from './views/letters';
import { createNativeViews } from './views/nativeViews';
import { followScreens } from './views/screens';
import { createViewTree } from './views/tree';
import { findPathFault } from './views/vectorPaths';
import { createWorklets } from './worklets';
import { createWorld } from './world';

interface Options extends Start {
  app: App;
  origin: string;
  storage: string;
  memory: Memory;
}

export interface RunningPhone {
  phone: Phone;
  bridge: Bridge;
  device: Device;
}

/** Turns on a freshly set-up phone, and starts the app on it. */
export async function startPhone({
  app: built,
  origin,
  storage,
  memory,
  ...start
}: Options): Promise<RunningPhone> {
  const app = start.release
    ? { ...built, manifest: { ...built.manifest, extra: createReleaseSettings(start.release) } }
    : built;
  app.fonts.forEach(loadFont);
  await readyLayout();

  const script = globalThis as any;
  const world = createWorld(memory.secrets);
  const { log } = world;
  const say = (line: string) => void log.push(line);
  const timers = createTimers();
  const tree = createViewTree();
  const crash = (message: string, stack = '') => {
    world.crashes.push(`${message}\n${stack}`.trim());
    say(`crash: ${message}`);
  };

  let checkProps: ReturnType<typeof installExpo>;
  let callScript: ReturnType<typeof addNativeGlobals>;
  const device = {
    app,
    script,
    world,
    timers,
    scriptTimers: createScriptTimers(timers),
    tree,
    fabric: createFabric(tree, crash, (viewName, props) => {
      const { fontFamily, d } = props ?? {};
      const fault = viewName === 'RNSVGPath' && d && findPathFault(d);
      if (fault) crash(`Unexpected in a path: ${fault}`);
      if (fontFamily && !isTypeface(fontFamily)) world.errors.push(`There is no typeface ${fontFamily}`);
      checkProps(viewName, props);
    }),
    network: createNetwork(origin, say),
    worklets: createWorklets({ script, timers, tree, crash, isStill: start.isStill ?? false }),
    log: say,
    crash,
    tell: (event, payload) => later(() => callScript('RCTDeviceEventEmitter').emit!(event, payload)),
    storage,
    memory,
    isFull: start.isFull ?? false,
    hasUpdate: start.hasUpdate ?? false,
    startLink: start.link ?? null,
    startPush: start.push ?? null,
    appState: 'active',
    idle: new Set(),
    missing: new Set(),
  } as Device;
  device.network.isOnline = !start.isOffline;
  connectWorld(device);
  device.permissions = createPermissions(device);
  device.gestures = createGestures(device);
  device.keyboard = createKeyboard(device);

  const findModule = createNativeModules(device);
  const views = createNativeViews(device);
  tree.onMounted((mounted) => mounted.forEach((family) => views[family.viewName]?.onMounted?.(family)));
  tree.setCommandHandler((family, name, args) => {
    const command = views[family.viewName]?.commands?.[name];
    if (command) command(family, ...args);
    else device.idle.add(`${family.viewName}.${name}`);
  });
  followScreens(tree, timers);

  removeNodeGlobals(script);
  const bridge = createBridge(script);
  checkProps = installExpo(device);
  callScript = addNativeGlobals(device, findModule);
  reportFaults(device);
  try {
    runBundle(app.bundle);
    callScript('AppRegistry').runApplication!('main', { rootTag: 1, initialProps: {}, fabric: true });
  } catch (error: any) {
    crash(error.message, error.stack);
  }

  let rootTag = 1;
  world.openAnew = async (link) => {
    device.startLink = link;
    script.RN$stopSurface(rootTag);
    rootTag += 10;
    callScript('AppRegistry').runApplication!('main', { rootTag, initialProps: {}, fabric: true });
    await timers.wait(50);
  };

  const eyes = createEyes(device);
  return { phone: Object.assign(world, eyes, createHands(device, eyes)), bridge, device };
}

function connectWorld(device: Device) {
  const { world, tell, tree, timers, script } = device;
  device.cover = async (show) => {
    await world.setAppState('background');
    try {
      return await show();
    } finally {
      await world.setAppState('active');
    }
  };
  world.openLink = (url) => tell('url', { url });
  world.tell = ({ family }, event, payload) => tree.emit(family, event, payload);
  world.setAppState = async (state) => {
    device.appState = state;
    device.scriptTimers.pause(state === 'background');
    // Android pauses those that play, not one that still loads, and leaves it to the app to start them again.
    if (state === 'background') for (const video of world.videos) if (video.playing) video.pause();
    if (state === 'background') device.keyboard.takeAway();
    tell('appStateDidChange', { app_state: state });
    await timers.wait(30);
  };
  world.sleep = async (ms) => {
    await world.setAppState('background');
    const { Date } = script;
    const { now } = Date;
    Date.now = () => now() + ms;
    script.Date = new Proxy(Date, {
      construct: (Known, args, target) =>
        Reflect.construct(Known, args.length > 0 ? args : [Known.now()], target),
    });
    await world.setAppState('active');
  };
}

/** What the app offers to walks. */
function createBridge(script: any): Bridge {
  const handles: Record<string, (...args: any[]) => unknown> = {};
  script.walkBridge = {
    expose: (name: string, handle: () => unknown) => void (handles[name] = handle),
    onMissing() {},
  };
  return async (name, ...args) => {
    const handle = handles[name];
    if (handle) return handle(...args);
    const known = Object.keys(handles).join(', ');
    throw new Error(
      `On Android the app offers no “${name}” to walks; see phone/Phone.ts. It offers ${known}.`,
    );
  };
}

function reportFaults({ script, crash, world }: Device) {
  process.on('unhandledRejection', (reason: any) => {
    world.errors.push(`Unhandled rejection: ${reason?.stack ?? reason}`);
  });
  process.on('uncaughtException', (error) => {
    if (script.ErrorUtils) script.ErrorUtils.reportFatalError(error);
    else crash(error.message, error.stack);
  });
}
