import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { files } from '#/platform/files';
import {
  CollectableContentDownloadStatus,
  CollectedContentDownloadsAtom,
} from '#/states/Collectables/downloadAtoms';

const FOLDER = 'tracks';

/** The path of a collected track's audio file, once it has been downloaded. */
export const getDownloadedTrackFile = (itemReleaseId: number) =>
  files.documentFile(FOLDER, `${itemReleaseId}.mp3`);

/** Known without looking at the disk. Another user's file may still be there, but isn't for this one. */
export const isOnlyStreamed = (itemReleaseId: number) =>
  AppAtomStore.get(CollectedContentDownloadsAtom)[itemReleaseId]?.status !==
  CollectableContentDownloadStatus.COMPLETED;

/** An address that the player can open; null for a track that the user hasn't downloaded. */
export async function findDownloadedTrack(itemReleaseId: number): Promise<string | null> {
  if (isOnlyStreamed(itemReleaseId)) return null;
  try {
    const file = getDownloadedTrackFile(itemReleaseId);
    return (await files.exists(file)) ? await files.localAddress(file) : null;
  } catch {
    // If the file can't be read, the stream can still play.
    return null;
  }
}
