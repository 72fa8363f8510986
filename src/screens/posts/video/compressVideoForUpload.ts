import { LoggerService } from '#/core/logger/LoggerService';
import { files } from '#/platform/files';
import type { PickedVideo } from '#/platform/image-picker';
import { videoTools, type CompressVideoOptions } from '#/platform/video-tools';
import { answerWithin } from '#/utils/answerWithin';

const VIDEO_COMPRESSION_TARGET = { maxSize: 1920, bitrate: 5_000_000 };

const METADATA_TIME_LIMIT_MS = 5000;

async function readMetadata(uri: string) {
  const metadata = await answerWithin(METADATA_TIME_LIMIT_MS, videoTools.readMetadata(uri));
  if (!metadata) throw new Error(`getVideoMetaData timed out after ${METADATA_TIME_LIMIT_MS}ms`);
  return metadata;
}

/** Writes a smaller copy, which belongs to the caller. An MP4 that wouldn't get smaller stays as it is. */
export async function compressVideoForUpload(
  { uri, mimeType }: Pick<PickedVideo, 'uri' | 'mimeType'>,
  options: Pick<CompressVideoOptions, 'onProgress' | 'signal'> = {},
) {
  const { width, height, durationSeconds, sizeBytes: originalSizeBytes } = await readMetadata(uri);
  LoggerService.info('VideoCompression: source ready, starting encode', {
    width,
    height,
    durationSeconds,
    originalSizeBytes,
    target: VIDEO_COMPRESSION_TARGET,
  });
  const startedAt = Date.now();
  const copy = await videoTools.compress(uri, { ...VIDEO_COMPRESSION_TARGET, ...options });
  const encodeDurationMs = Date.now() - startedAt;
  const sizeBytes = await files.size(copy);
  LoggerService.info('VideoCompression: encode complete', {
    originalSizeBytes,
    compressedSizeBytes: sizeBytes,
    reductionRatio: originalSizeBytes > 0 ? 1 - sizeBytes / originalSizeBytes : null,
    encodeMs: encodeDurationMs,
    durationSeconds,
  });
  if (sizeBytes < originalSizeBytes || mimeType !== 'video/mp4')
    return { uri: copy, sizeBytes, durationSeconds, encodeDurationMs };
  void files.delete(copy);
  return { uri, sizeBytes: originalSizeBytes, durationSeconds, encodeDurationMs };
}
