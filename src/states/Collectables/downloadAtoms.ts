import { atom } from 'jotai';

import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import { atomWithStorage } from '#/core/storage/atomWithStorage';

export const CollectableContentDownloadStatus = {
  PENDING: 'PENDING',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  FAILED: 'FAILED',
} as const;

export type CollectableContentDownloadStatus = keyof typeof CollectableContentDownloadStatus;

/** A collected track that lies on this device, or is on its way there. */
export interface TrackDownload {
  itemReleaseId: number;
  /** From 0 to 1. */
  progress: number;
  status: CollectableContentDownloadStatus;
}

type Downloads = Record<number, TrackDownload>;

/** By release. It belongs to the signed-in user, though it is kept with the device. */
export const CollectedContentDownloadsAtom = atomWithStorage<Downloads>(
  'CollectedItemReleaseContentDownloadsAtom',
  {},
  'DeviceStorage',
);

export const PendingContentDownloadsAtom = atom((get) =>
  Object.values(get(CollectedContentDownloadsAtom)).filter(
    ({ status }) => status === CollectableContentDownloadStatus.PENDING,
  ),
);

/** An atom for each release, so that a row of a list subscribes to its own download alone. */
export const TrackDownloadAtom = atomsByKey((itemReleaseId: number) =>
  atom((get): TrackDownload | undefined => get(CollectedContentDownloadsAtom)[itemReleaseId]),
);

/** Whether the folder of an earlier version has been cleared away. */
export const HasMigratedToItemReleaseDownloadsAtom = atomWithStorage(
  'HasMigratedToItemReleaseDownloadsAtom',
  false,
  'DeviceStorage',
);

registerReset('downloads', (reason) => {
  if (reason !== 'host-switch') AppAtomStore.set(CollectedContentDownloadsAtom, {});
});
