import { isCancel, type AxiosInstance, type AxiosProgressEvent } from 'axios';

import { createHttpInstance } from '#/api/oblune/oblune-client/createHttpInstance';
import { withoutSecrets } from '#/api/oblune/oblune-client/withoutSecrets';
import { markBusy } from '#/core/busy';
import { LoggerService } from '#/core/logger/LoggerService';
import { files } from '#/platform/files';
import { UploadPreSignedError } from './UploadPreSignedError';

export type UploadProgressListener = (fraction: number) => void;

interface PreSignedUpload {
  /** The storage address to post to. */
  url: string;
  fileUri: string;
  contentType: string;
  /** What the backend signed, in its order; `key` names the file. */
  fields: Record<string, unknown>;
  options?: {
    /** 0 means no limit. */
    timeout?: number;
    signal?: AbortSignal;
    onProgress?: UploadProgressListener;
  };
}

/** Reports whole percents only, and each one once. */
export function createUploadProgressHandler(onProgress: UploadProgressListener) {
  let lastPercent = -1;
  return ({ loaded, total }: Pick<AxiosProgressEvent, 'loaded' | 'total'>) => {
    if (!total) return;
    const fraction = Math.min(loaded / total, 1);
    const percent = Math.floor(fraction * 100);
    if (percent === lastPercent) return;
    lastPercent = percent;
    onProgress(fraction);
  };
}

class S3ClientClass {
  constructor(readonly client: AxiosInstance) {}

  /** Resolves with the address of the uploaded file. */
  async uploadPreSigned({ url, fileUri, contentType, fields, options = {} }: PreSignedUpload) {
    const name = String(fields.key ?? '');
    const endBusy = markBusy('upload');
    try {
      const form = new FormData();
      for (const [field, value] of Object.entries(fields)) form.append(field, String(value ?? ''));
      form.append('Content-Type', contentType);
      await files.appendTo(form, 'file', { uri: fileUri, mimeType: contentType, name });

      const { status } = await this.client.post(url, form, {
        headers: { 'Content-Type': 'multipart/form-data', Accept: 'application/json', Authorization: null },
        withCredentials: false,
        timeout: options.timeout,
        signal: options.signal,
        onUploadProgress: options.onProgress && createUploadProgressHandler(options.onProgress),
      });
      if (status !== 200 && status !== 204) throw UploadPreSignedError.unSuccessfulResponse(status);
      return `${url}/${name}`;
    } catch (error) {
      if (isCancel(error)) throw UploadPreSignedError.cancelled();

      const failure =
        error instanceof UploadPreSignedError ? error : UploadPreSignedError.unexpectedError(error);
      LoggerService.error('UploadPreSigned RequestError Error', {
        error: withoutSecrets(error),
        postUrl: url,
      });
      throw failure;
    } finally {
      endBusy();
    }
  }
}

export const S3Client = new S3ClientClass(createHttpInstance());
