import { files } from '#/platform/files';

/** Where the audio file of a collected track lies, once it has been downloaded. */
export const getDownloadedTrackFile = (itemReleaseId: number) =>
  files.documentFile('tracks', `${itemReleaseId}.mp3`);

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
