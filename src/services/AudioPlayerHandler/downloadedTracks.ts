import { files } from '#/platform/files';
import { network } from '#/platform/network';

const FOLDER = 'tracks';

const fileNameOf = (itemReleaseId: number) => `${itemReleaseId}.mp3`;

/** Where the audio file of a collected track lies, once it has been downloaded. */
export const getDownloadedTrackFile = (itemReleaseId: number) =>
  files.documentFile(FOLDER, fileNameOf(itemReleaseId));

/** The names of the files that were there at the last look; null before the first one. */
let seen: ReadonlySet<string> | null = null;

export async function lookForDownloadedTracks() {
  try {
    const addresses = await files.list(files.documentFile(FOLDER));
    seen = new Set(addresses.map((address) => address.split('/').at(-1)!));
  } catch {
    seen = new Set();
  }
}

/** Known without a look at the disk. Offline only a fresh look counts, for a stream would stay silent. */
export const isOnlyStreamed = (itemReleaseId: number) =>
  seen !== null && !seen.has(fileNameOf(itemReleaseId)) && network.current().isConnected !== false;

/** An address that the player can open; null for a track that is not on this device. */
export async function findDownloadedTrack(itemReleaseId: number): Promise<string | null> {
  try {
    const file = getDownloadedTrackFile(itemReleaseId);
    return (await files.exists(file)) ? await files.localAddress(file) : null;
  } catch {
    // A file that can't be read is no reason not to play the stream.
    return null;
  }
}
