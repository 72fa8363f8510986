import { openStore } from '#/platform/key-value-store';
import { testBridge } from '#/platform/test-bridge';
import type { PermissionName, PermissionState, PermissionStatus } from './types';

/** As on Android, the second refusal is the last. */
const REFUSALS_ALLOWED = 2;

const NAMES: PermissionName[] = ['notifications', 'photos', 'camera', 'location', 'mediaLibrary', 'contacts'];

interface Answer {
  status: PermissionStatus;
  refusals: number;
}

const answers = openStore('PermissionAnswers');

const read = (name: PermissionName): Answer =>
  JSON.parse(answers.getString(name) ?? '{"status":"undetermined","refusals":0}') as Answer;

/** What a phone's permission service would keep. */
export const permissionStandIn = {
  names: NAMES,
  state(name: PermissionName): PermissionState {
    const { status, refusals } = read(name);
    return { status, canAskAgain: status === 'granted' || refusals < REFUSALS_ALLOWED };
  },
  answer(name: PermissionName, isAllowed: boolean) {
    const refusals = isAllowed ? 0 : read(name).refusals + 1;
    answers.set(name, JSON.stringify({ status: isAllowed ? 'granted' : 'denied', refusals }));
  },
};

testBridge.expose('setPermission', (name: PermissionName, status: PermissionStatus) =>
  answers.set(name, JSON.stringify({ status, refusals: status === 'denied' ? REFUSALS_ALLOWED : 0 })),
);
