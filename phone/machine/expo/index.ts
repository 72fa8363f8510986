import { randomUUID } from 'node:crypto';

import type { Device } from '../Device';
import { createAudioPlayer } from './audio';
import { createFetch } from './fetch';
import { createFiles } from './files';
import { readExpoModules, type Outline } from './kotlin';
import { createMedia } from './media';
import { createNotifications } from './notifications';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './objects';
import { createSystem } from './system';
import { createVideoPlayer } from './video';

type Given = Record<string, any>;
type Kinds = Record<string, 'async' | 'sync'>;

/** The functions of these come from a helper, which the sources don't show in their place. */
const OUTLINE_IS_INCOMPLETE = new Set(['ExponentAccelerometer']);

/** Every Expo view takes these itself, as the numbers that colours are to Android. */
const COLORS = [
  'backgroundColor',
  ...['', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End'].map((side) => `border${side}Color`),
];

/** Puts Expo's native side among the script's globals: the outline from the packages, the behaviour from here. */
export function installExpo(device: Device) {
  const { script, log, world } = device;
  const media = createMedia(device);
  const files = createFiles(device);
  const notifications = createNotifications(device);
  const system = createSystem(device);

  const behaviour: Record<string, Given> = {
    ...system.modules,
    ...notifications.modules,
    ...media.modules,
    ...files.modules,
  };
  const classes: Record<string, any> = {
    AudioPlayer: createAudioPlayer(device),
    VideoPlayer: createVideoPlayer(device),
    ...createFetch(device),
    ...files.classes,
    ...media.classes,
  };

  const createIdle = (where: string, kind: 'async' | 'sync') => () => {
    device.idle.add(where);
    return kind === 'async' ? Promise.resolve(undefined) : undefined;
  };
  const idleFunctions = (owner: string, functions: Kinds, known: object = {}) =>
    Object.fromEntries(
      Object.entries(functions)
        .filter(([name]) => !(name in known))
        .map(([name, kind]) => [name, createIdle(`${owner}.${name}`, kind)]),
    );

  function createClass({ name, functions, statics }: Outline['classes'][number]) {
    const Known = classes[name] ?? SharedObject;
    const made = class extends Known {};
    Object.defineProperty(made, 'name', { value: name });
    Object.assign(made.prototype, idleFunctions(name, functions, Known.prototype));
    return Object.assign(made, idleFunctions(name, statics, Known));
  }

  function createModule(name: string, outline: Outline) {
    const given = behaviour[name] ?? {};
    const module: Given = Object.assign(new NativeModule(), { __expo_module_name__: name });
    Object.assign(module, idleFunctions(name, outline.functions, given));
    for (const [key, value] of Object.entries(given)) {
      const isOffered =
        typeof value !== 'function' || key in outline.functions || OUTLINE_IS_INCOMPLETE.has(name);
      if (isOffered) module[key] = value;
      else log(`The package of ${name} has no ${key} on Android: left out`);
    }
    for (const part of outline.classes) module[part.name] = createClass(part);
    module.ViewPrototypes = Object.fromEntries(
      outline.views.map((view, index) => [
        index === 0 && !view.ownName ? name : `${name}_${view.ownName ?? view.name}`,
        {
          ...idleFunctions(name, view.functions, {}),
          ...Object.fromEntries(
            Object.keys(view.functions)
              .map((key) => [key, (media.viewFunctions as Given)[`${name}.${key}`]])
              .filter(([, known]) => known),
          ),
        },
      ]),
    );
    return module;
  }

  const outlines = readExpoModules(device.app.root);
  const modules: Record<string, any> = Object.fromEntries(
    Object.entries(outlines).map(([name, outline]) => [name, createModule(name, outline)]),
  );
  notifications.connect(modules);
  system.connect(modules);

  script.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    uuidv4: randomUUID,
    uuidv5: randomUUID,
    getViewConfig(moduleName: string, viewName?: string) {
      const views = outlines[moduleName]?.views ?? [];
      const view = viewName ? views.find(({ name, ownName }) => (ownName ?? name) === viewName) : views[0];
      if (!view) return null;
      return {
        validAttributes: Object.fromEntries([...COLORS, ...view.props].map((key) => [key, true])),
        directEventTypes: Object.fromEntries(
          [...view.events].map((key) => [`top${key.replace(/^on/, '')}`, { registrationName: key }]),
        ),
      };
    },
    reloadAppAsync: async () => void world.opened.push('the app anew'),
    expoModulesCoreVersion: { version: '57.0.0', major: 57, minor: 0, patch: 0 },
    cacheDir: files.folders.cacheDirectory,
    documentsDir: files.folders.documentDirectory,
    installOnUIRuntime() {},
  };
}
