import { randomUUID } from 'node:crypto';

import type { Device } from '../Device';
import { createAudio } from './audio';
import { createFetch } from './fetch';
import { createFiles } from './files';
import { createGuard } from './guard';
import { readExpoModules, type Call, type Outline } from './kotlin';
import { createMedia } from './media';
import { createNotifications } from './notifications';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './objects';
import { createSystem } from './system';
import { createVideoPlayer } from './video';

type Given = Record<string, any>;
type Calls = Record<string, Call>;

/** Every Expo view takes these itself, as the numbers that colours are to Android. */
const COLORS = [
  'backgroundColor',
  ...['', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End'].map((side) => `border${side}Color`),
];

/** The first view of a module goes by the module's name. */
const nameView = (module: string, { ownName, name }: Outline['views'][number], index: number) =>
  index === 0 && !ownName ? module : `${module}_${ownName ?? name}`;

/** Puts Expo's native side among the script's globals: the outline from the packages, the behaviour from here. */
export function installExpo(device: Device) {
  const { script, log, world } = device;
  const audio = createAudio(device);
  const media = createMedia(device);
  const files = createFiles(device);
  const notifications = createNotifications(device);
  const system = createSystem(device);

  const behaviour: Record<string, Given> = {
    ...system.modules,
    ...notifications.modules,
    ...audio.modules,
    ...media.modules,
    ...files.modules,
  };
  const classes: Record<string, any> = {
    VideoPlayer: createVideoPlayer(device),
    ...audio.classes,
    ...createFetch(device),
    ...files.classes,
    ...media.classes,
  };

  const guard = createGuard(world);

  const createIdle =
    (where: string, { isAsync }: Call) =>
    () => {
      device.idle.add(where);
      return isAsync ? Promise.resolve(undefined) : undefined;
    };
  /** Each takes what its Kotlin takes, and does what is known of it here. */
  const createFunctions = (owner: string, calls: Calls, { types }: Outline, known: Given = {}) =>
    Object.fromEntries(
      Object.entries(calls).map(([name, call]) => {
        const where = `${owner}.${name}`;
        return [name, guard.call(where, call, types, known[name] ?? createIdle(where, call))];
      }),
    );

  function createClass(part: Outline['classes'][number], outline: Outline) {
    const { name, functions, statics } = part;
    const Known = classes[name] ?? SharedObject;
    const made = guard.constructor(part, outline.types, Known);
    Object.assign(made.prototype, createFunctions(name, functions, outline, Known.prototype));
    return Object.assign(made, createFunctions(name, statics, outline, Known));
  }

  function createModule(name: string, outline: Outline) {
    const given = behaviour[name] ?? {};
    const module: Given = Object.assign(new NativeModule(), { __expo_module_name__: name });
    for (const [key, value] of Object.entries(given)) {
      if (typeof value !== 'function') module[key] = value;
      else if (!(key in outline.functions)) {
        log(`The package of ${name} has no ${key} on Android: left out`);
      }
    }
    Object.assign(module, createFunctions(name, outline.functions, outline, given));
    for (const part of outline.classes) module[part.name] = createClass(part, outline);
    module.ViewPrototypes = Object.fromEntries(
      outline.views.map((view, index) => [
        nameView(name, view, index),
        createFunctions(name, view.functions, outline, media.viewFunctions[name]),
      ]),
    );
    return module;
  }

  const outlines = readExpoModules(device.app.root, (name) => classes[name]);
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
        validAttributes: Object.fromEntries([...COLORS, ...view.props.keys()].map((key) => [key, true])),
        directEventTypes: Object.fromEntries(
          [...view.events].map((key) => [`top${key.replace(/^on/, '')}`, { registrationName: key }]),
        ),
      };
    },
    reloadAppAsync: async () => void world.opened.push('the app anew'),
    cacheDir: files.folders.cacheDirectory,
  };
  return guard.props(
    new Map(
      Object.entries(outlines).flatMap(([module, { views, types }]) =>
        views.map((view, index) => [`ViewManagerAdapter_${nameView(module, view, index)}`, { view, types }]),
      ),
    ),
  );
}
