import { AppAtomStore } from './storage/AppAtomStore';
import { atomWithStorage } from './storage/atomWithStorage';

const DEFAULT_FLAGS = { COLLECT_USER_FEEDBACK: true, TABS_ANIMATION: true };

export type DevFlags = typeof DEFAULT_FLAGS;

export const DevFlagsAtom = atomWithStorage<Partial<DevFlags>>('DEV_FLAGS', DEFAULT_FLAGS, 'DeviceStorage');

/** Fixed when the app starts: a changed flag takes effect at the next launch. */
export const FLAGS: Readonly<DevFlags> = { ...DEFAULT_FLAGS, ...AppAtomStore.get(DevFlagsAtom) };
