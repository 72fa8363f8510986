import type { PermissionName } from '../Phone';
import type { Device } from './Device';

const NAMES: Record<string, PermissionName> = {
  POST_NOTIFICATIONS: 'notifications',
  READ_MEDIA_AUDIO: 'mediaLibrary',
  READ_CONTACTS: 'contacts',
  READ_MEDIA_IMAGES: 'photos',
  READ_MEDIA_VIDEO: 'photos',
  CAMERA: 'camera',
  ACCESS_COARSE_LOCATION: 'location',
};

export type Permissions = ReturnType<typeof createPermissions>;

/** What the system lets the app do. It asks at most twice, and never for what the app's manifest leaves out. */
export function createPermissions(device: Device) {
  const { app, world, memory } = device;
  const { grantedPermissions: granted } = memory;
  const refusals = new Map<string, number>();
  let isAsking = false;

  const canAsk = (permission: string) =>
    app.permissions.includes(permission) && (refusals.get(permission) ?? 0) < 2;

  function answer(permission: string): 'granted' | 'denied' | 'never_ask_again' {
    const name = NAMES[permission.replace('android.permission.', '')];
    const past = refusals.get(permission) ?? 0;
    if (!canAsk(permission)) return 'never_ask_again';
    if (granted.has(permission)) return 'granted';
    if (name && !world.asked.includes(name)) world.asked.push(name);
    if (!name || !world.answers.refused.has(name)) {
      granted.add(permission);
      return 'granted';
    }
    refusals.set(permission, past + 1);
    return past === 0 ? 'denied' : 'never_ask_again';
  }

  /** The system shows one question at a time, and drops the others. */
  async function ask(names: string[]) {
    const unnamed = names.filter((name) => !app.permissions.includes(name));
    if (unnamed.length > 0) world.errors.push(`The manifest leaves out ${unnamed.join()}`);
    const answerAll = () => Object.fromEntries(names.map((name) => [name, answer(name)]));
    if (names.every((name) => granted.has(name) || !canAsk(name))) return answerAll();
    if (isAsking) {
      world.errors.push(`Android drops the question for ${names.join()}: another one is still open`);
      return Object.fromEntries(names.map((name) => [name, 'never_ask_again']));
    }
    isAsking = true;
    return device.cover(answerAll).finally(() => (isAsking = false));
  }

  const namesOf = (wanted: PermissionName) =>
    Object.keys(NAMES)
      .filter((name) => NAMES[name] === wanted)
      .map((name) => `android.permission.${name}`);

  /** As Expo's modules tell it. */
  const describe = (name: PermissionName) => {
    const isGranted = namesOf(name).every((one) => granted.has(one));
    const past = Math.max(0, ...namesOf(name).map((one) => refusals.get(one) ?? 0));
    return {
      status: isGranted ? 'granted' : past > 0 ? 'denied' : 'undetermined',
      granted: isGranted,
      canAskAgain: isGranted || past < 2,
      expires: 'never',
    };
  };

  return {
    has: (permission: string) => granted.has(permission),
    ask,
    /** Fails as the system does when the app continues without permission. */
    demand(name: PermissionName) {
      if (!describe(name).granted) throw new Error(`Missing permission: ${name}`);
    },
    get: async (name: PermissionName) => describe(name),
    async request(name: PermissionName) {
      await ask(namesOf(name));
      return describe(name);
    },
  };
}
