import type { Device } from '../Device';
import { savePicture } from '../pictures';

const ENCODING_MS = 300;

/** Makes videos smaller. One that is cancelled is never heard of again, as may happen on the phone. */
export function createCompressor({ storage, world, timers }: Device) {
  const cancelled = new Set<string>();
  return {
    getVideoMetaData: async () => ({
      width: 1080,
      height: 1920,
      duration: world.trackLength,
      size: 40_000_000,
      extension: 'mp4',
    }),
    createVideoThumbnail: async () => ({
      path: savePicture(storage),
      size: 1,
      mime: 'image/jpeg',
      width: 1,
      height: 1,
    }),
    compress: (_uri: string, { uuid }: { uuid: string }, onProgress?: (part: number) => void) =>
      new Promise<string>((resolve) => {
        onProgress?.(0.5);
        timers.setTimeout(() => cancelled.has(uuid) || resolve(savePicture(storage, 'mp4')), ENCODING_MS);
      }),
    cancelCompression: (uuid: string) => void cancelled.add(uuid),
  };
}
