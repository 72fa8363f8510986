import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { PermissionsAndroid, Platform, type Permission } from 'react-native';

import { openStore } from '#/platform/key-value-store';
import { withSystemScreen } from '#/platform/systemScreen';
import type { PermissionName, Permissions, PermissionState, PermissionStatus } from './types';

export type { PermissionName, PermissionStatus };

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const level = Number(Platform.Version);
/** From this API level on, access to media is split by kind. */
const hasMediaKinds = level >= 33;
/** Below this API level saving a picture needs a permission, which higher levels never grant. */
const canAlwaysSave = level >= 30;

const SYSTEM_NAMES: Record<Exclude<PermissionName, 'notifications'>, Permission[]> = {
  mediaLibrary: [hasMediaKinds ? PERMISSIONS.READ_MEDIA_AUDIO : PERMISSIONS.READ_EXTERNAL_STORAGE],
  contacts: [PERMISSIONS.READ_CONTACTS],
  // The system's own picker and saving need none there, and Google Play refuses apps that ask all the same.
  photos: hasMediaKinds
    ? []
    : [PERMISSIONS.READ_EXTERNAL_STORAGE, ...(canAlwaysSave ? [] : [PERMISSIONS.WRITE_EXTERNAL_STORAGE])],
  camera: [PERMISSIONS.CAMERA],
  location: [PERMISSIONS.ACCESS_COARSE_LOCATION],
};

const GRANTED: PermissionState = { status: 'granted', canAskAgain: true };

/** Android only distinguishes a refusal from "never asked" in the response to a request. */
const refusals = openStore('PermissionRefusals');

export const permissions: Permissions = {
  async status(name) {
    if (name === 'notifications') return toState(await getPermissionsAsync());
    const answers = await Promise.all(
      SYSTEM_NAMES[name].map((systemName) => PermissionsAndroid.check(systemName)),
    );
    if (answers.every(Boolean)) return GRANTED;
    const refusal = refusals.getString(name);
    return { status: refusal ? 'denied' : 'undetermined', canAskAgain: refusal !== RESULTS.NEVER_ASK_AGAIN };
  },
  async request(name) {
    if (name === 'notifications') return toState(await withSystemScreen(requestPermissionsAsync));
    const answers = Object.values(
      await withSystemScreen(() => PermissionsAndroid.requestMultiple(SYSTEM_NAMES[name])),
    );
    if (answers.every((answer) => answer === RESULTS.GRANTED)) {
      refusals.delete(name);
      return GRANTED;
    }
    const isFinal = answers.includes(RESULTS.NEVER_ASK_AGAIN);
    refusals.set(name, isFinal ? RESULTS.NEVER_ASK_AGAIN : RESULTS.DENIED);
    return { status: 'denied', canAskAgain: !isFinal };
  },
};

const toState = ({ status, canAskAgain }: { status: string; canAskAgain: boolean }): PermissionState => ({
  status: status as PermissionStatus,
  canAskAgain,
});
