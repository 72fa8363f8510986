import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { despiteLeaving } from '#/platform/app-state/despiteLeaving';
import { DESTINATION_EXISTS, files } from '#/platform/files';
import { network } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { getDownloadedTrackFile } from '#/services/AudioPlayerHandler/downloadedTracks';
import {
  CollectableContentDownloadStatus as Status,
  CollectedContentDownloadsAtom,
  PendingContentDownloadsAtom,
  type TrackDownload,
} from '#/states/Collectables/downloadAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { downloadCollectableItem } from './downloadCollectableItem';

interface Release {
  itemReleaseId: number;
}

const get = ({ itemReleaseId }: Release): TrackDownload | undefined =>
  AppAtomStore.get(CollectedContentDownloadsAtom)[itemReleaseId];

const upsert = (download: TrackDownload) =>
  AppAtomStore.set(CollectedContentDownloadsAtom, (all) => ({ ...all, [download.itemReleaseId]: download }));

/** Puts a track on the list of those to download. */
async function addDownload({ itemReleaseId }: Release) {
  if (!get({ itemReleaseId })) {
    Analytics.trackEvent(AnalyticsEvent.DOWNLOAD_COLLECTABLE_ITEM_DOWNLOAD_INITIATED, {
      item_release_id: itemReleaseId,
      collectable_type: 'Track',
      number_of_items_in_collectable: 1,
    });
    upsert({ itemReleaseId, progress: 0, status: Status.PENDING });
  } else if (await files.exists(getDownloadedTrackFile(itemReleaseId))) {
    upsert({ itemReleaseId, progress: 1, status: Status.COMPLETED });
  }
}

async function removeDownload({ itemReleaseId }: Release) {
  AppAtomStore.set(CollectedContentDownloadsAtom, ({ [itemReleaseId]: _removed, ...others }) => others);
  await files.delete(getDownloadedTrackFile(itemReleaseId));
}

const codeOf = (error: unknown) => {
  const { code, message } = error as { code?: string; message?: string };
  return code ?? message ?? String(error);
};

/**
 * Downloads a waiting track. If it is removed or its owner signs out in the meantime, nothing is left behind.
 */
async function fetchDownload(profileId: number, { itemReleaseId }: Release) {
  const started: TrackDownload = { itemReleaseId, progress: 0, status: Status.IN_PROGRESS };
  upsert(started);
  const isWanted = () => get({ itemReleaseId }) === started;

  const targetFile = getDownloadedTrackFile(itemReleaseId);
  try {
    await despiteLeaving(() => downloadCollectableItem({ itemReleaseId, profileId, targetFile }), isWanted);
    LoggerService.info('Download completed', { itemReleaseId });
  } catch (error) {
    if (codeOf(error) !== DESTINATION_EXISTS) {
      LoggerService.error('Download failed', { itemReleaseId, error });
      if (isWanted()) await removeDownload({ itemReleaseId });
      return;
    }
  }
  if (isWanted()) upsert({ itemReleaseId, progress: 1, status: Status.COMPLETED });
  else if (!get({ itemReleaseId })) await files.delete(targetFile);
}

let isBusy = false;

/**
 * Downloads everything that waits, in parallel. Tracks added in the meantime follow once the first one is
 * done.
 */
function fetchPending() {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (isBusy || !profileId || isOffline(network.current())) return;
  for (const download of AppAtomStore.get(PendingContentDownloadsAtom)) {
    isBusy = true;
    void fetchDownload(profileId, download).finally(() => {
      isBusy = false;
      fetchPending();
    });
  }
}

/** Downloads that were running when the app closed have to start over. */
function resumeDownloads() {
  for (const download of Object.values(AppAtomStore.get(CollectedContentDownloadsAtom))) {
    if (download.status === Status.IN_PROGRESS) upsert({ ...download, progress: 0, status: Status.PENDING });
  }
}

/** The collected tracks that the listener keeps on this device. */
export const trackDownloads = { get, addDownload, removeDownload, fetchPending, resumeDownloads };
