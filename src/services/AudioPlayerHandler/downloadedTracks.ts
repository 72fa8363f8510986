import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { files } from '#/platform/files';
import {
  CollectableContentDownloadStatus,
  CollectedContentDownloadsAtom,
} from '#/states/Collectables/downloadAtoms';

const FOLDER = 'tracks';

/** Where the audio file of a collected track lies, once it has been downloaded. */
export const getDownloadedTrackFile = (itemReleaseId: number) =>
  files.documentFile(FOLDER, `${itemReleaseId}.mp3`);

/** Known without a look at the disk. The file of another user may lie there still, and is not for this one. */
export const isOnlyStreamed = (itemReleaseId: number) =>
  AppAtomStore.get(CollectedContentDownloadsAtom)[itemReleaseId]?.status !==
  CollectableContentDownloadStatus.COMPLETED;

/** An address that the player can open; null for a track that the user has not kept on this device. */
export async function findDownloadedTrack(itemReleaseId: number): Promise<string | null> {
  if (isOnlyStreamed(itemReleaseId)) return null;
  try {
    const file = getDownloadedTrackFile(itemReleaseId);
    return (await files.exists(file)) ? await files.localAddress(file) : null;
  } catch {
    // A file that can't be read is no reason not to play the stream.
    return null;
  }
}
