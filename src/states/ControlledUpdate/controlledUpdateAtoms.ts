import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';

export interface ControlledUpdate {
  updateRequired: boolean;
  updateRecommended: boolean;
}

/** Null until the first check has ended. */
export const ControlledUpdateAtom = atom<ControlledUpdate | null>(null);

interface RecommendedUpdate {
  version: string;
  /** Whether the user has closed the banner for this version. */
  ignored: boolean;
}

export const RecommendedUpdateAtom = atomWithStorage<RecommendedUpdate | null>(
  'RecommendedUpdateAtom',
  null,
  'DeviceStorage',
);
