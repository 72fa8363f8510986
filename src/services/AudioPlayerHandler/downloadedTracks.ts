import { files } from '#/platform/files';
import { network } from '#/platform/network';

/** Where the audio file of a collected track lies, once it has been downloaded. */
export const getDownloadedTrackFile = (itemReleaseId: number) =>
  files.documentFile('tracks', `${itemReleaseId}.mp3`);

/** Tracks without a file when it was looked for. With a connection their stream does as well. */
const streamed = new Set<number>();

/** An address that the player can open; null for a track that is not on this device. */
export async function findDownloadedTrack(itemReleaseId: number): Promise<string | null> {
  if (streamed.has(itemReleaseId) && network.current().isConnected !== false) return null;
  try {
    const file = getDownloadedTrackFile(itemReleaseId);
    if (await files.exists(file)) return await files.localAddress(file);
  } catch {
    // A file that can't be read is no reason not to play the stream.
  }
  streamed.add(itemReleaseId);
  return null;
}
