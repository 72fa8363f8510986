import type { PreSignedAssetFragment, UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { generateUserPreSignedAsset } from '#/api/storage/generateUserPreSignedAsset';
import { S3Client, type UploadProgressListener } from '#/api/storage/S3Client';
import { UploadPreSignedError } from '#/api/storage/UploadPreSignedError';
import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { withRetry } from '#/core/withRetry';
import { despiteLeaving } from '#/platform/app-state/despiteLeaving';

interface UserAsset {
  file: { path: string };
  type: UserSignedAssetType;
}

interface VideoAsset {
  file: { uri: string };
  mimeType: string;
  type: UserSignedAssetType;
  /** Called with the share that has been sent, from 0 to 1. */
  onProgress?: UploadProgressListener;
}

export type VideoUploadOutcome = { status: 'success'; assetUrl: string } | { status: 'cancelled' | 'failed' };

/** An upload may take as long as it wants while it moves. */
const NO_TIMEOUT = 0;

/** When a network goes silent, nothing else would ever end the upload. */
const LONGEST_STANDSTILL_MS = 20_000;
/** By then the system has taken over the whole file, and may still be sending it. */
const LONGEST_ENDING_MS = 60_000;

class StalledUploadError extends Error {
  override name = 'StalledUploadError';
}

const isCancelled = (error: unknown) => error instanceof UploadPreSignedError && error.code === 'Cancelled';

/** The file is found at the plain address, also when it was posted to the faster one. */
const assetUrlOf = ({ url, fields }: PreSignedAssetFragment) => `${url}/${fields.key}`;

function stopwatch() {
  const startedAt = Date.now();
  return () => Date.now() - startedAt;
}

interface Upload {
  signed: PreSignedAssetFragment;
  fileUri: string;
  contentType: string;
  signal?: AbortSignal;
  onProgress?: UploadProgressListener;
}

/** Sends a file, and fails once nothing has moved for a while. */
async function uploadWhileMoving({ signed, fileUri, contentType, signal, onProgress }: Upload) {
  const controller = new AbortController();
  const abort = () => controller.abort();
  signal?.addEventListener('abort', abort);

  let hasStalled = false;
  let standstill: ReturnType<typeof setTimeout> | undefined;
  const move = (fraction: number) => {
    clearTimeout(standstill);
    standstill = setTimeout(
      () => {
        hasStalled = true;
        abort();
      },
      fraction < 1 ? LONGEST_STANDSTILL_MS : LONGEST_ENDING_MS,
    );
  };

  move(0);
  try {
    await S3Client.uploadPreSigned({
      url: signed.acceleratedUrl ?? signed.url,
      fileUri,
      contentType,
      fields: signed.fields,
      options: {
        timeout: NO_TIMEOUT,
        signal: controller.signal,
        onProgress(fraction) {
          move(fraction);
          onProgress?.(fraction);
        },
      },
    });
  } catch (error) {
    throw hasStalled ? new StalledUploadError() : error;
  } finally {
    clearTimeout(standstill);
    signal?.removeEventListener('abort', abort);
  }
}

async function uploadUserAsset({ file, type }: UserAsset, contentType = 'image') {
  const duration = stopwatch();
  const session = currentSession();
  const upload = async () => {
    const { userPreSignedAsset: signed } = await generateUserPreSignedAsset({
      input: { contentType, type },
    });
    const asset = assetUrlOf(signed);
    LoggerService.info('MediaUpload: Signed url received', { asset, duration: duration() });

    await withRetry(() => uploadWhileMoving({ signed, fileUri: file.path, contentType }), {
      retries: 2,
      // Somebody is waiting, and has waited long by now.
      isWorthwhile: (error) => !(error instanceof StalledUploadError),
    });
    LoggerService.info('MediaUpload: Signed upload completed', { asset, duration: duration() });
    return asset;
  };
  try {
    return await despiteLeaving(upload, () => isCurrentSession(session));
  } catch (error) {
    LoggerService.error('MediaUpload: Error uploading media', { error });
    return undefined;
  }
}

/** Uploads pictures side by side, and one video at a time. None of them fails: the result tells how it went. */
export function createMediaUpload() {
  let currentVideo: AbortController | null = null;

  function cancelVideoUpload() {
    currentVideo?.abort();
    currentVideo = null;
  }

  async function uploadVideoAsset({
    file,
    mimeType,
    type,
    onProgress,
  }: VideoAsset): Promise<VideoUploadOutcome> {
    cancelVideoUpload();
    const controller = new AbortController();
    const { signal } = controller;
    currentVideo = controller;

    const duration = stopwatch();
    const upload = async () => {
      const { userPreSignedAsset: signed } = await generateUserPreSignedAsset({
        input: { contentType: mimeType, type },
      });
      if (signal.aborted) throw UploadPreSignedError.cancelled();
      const assetUrl = assetUrlOf(signed);
      LoggerService.info('MediaUpload: Video signed url received', { assetUrl, duration: duration() });

      await uploadWhileMoving({ signed, fileUri: file.uri, contentType: mimeType, signal, onProgress });
      LoggerService.info('MediaUpload: Video upload completed', { assetUrl, duration: duration() });
      return assetUrl;
    };
    try {
      return { status: 'success', assetUrl: await despiteLeaving(upload, () => !signal.aborted) };
    } catch (error) {
      if (isCancelled(error) || signal.aborted) return { status: 'cancelled' };
      LoggerService.error('MediaUpload: Error uploading video', { error });
      return { status: 'failed' };
    } finally {
      if (currentVideo === controller) currentVideo = null;
    }
  }

  return { uploadUserAsset, uploadVideoAsset, cancelVideoUpload };
}
