import { isAxiosError } from 'axios';

type UploadErrorCode = 'UnSuccessful' | 'Cancelled' | 'TooLarge' | 'RequestError' | 'UnknownError';

const textOf = (body: unknown) => (typeof body === 'string' ? body : (JSON.stringify(body) ?? ''));

export class UploadPreSignedError extends Error {
  constructor(
    readonly code: UploadErrorCode,
    readonly context: string[] = [],
  ) {
    super(code);
    this.name = 'UploadPreSignedError';
  }

  static unSuccessfulResponse = (status: number) =>
    new UploadPreSignedError('UnSuccessful', [String(status)]);

  static cancelled = () => new UploadPreSignedError('Cancelled');

  static unexpectedError(error: unknown) {
    if (!isAxiosError(error)) return new UploadPreSignedError('UnknownError', [String(error)]);
    if (textOf(error.response?.data).includes('EntityTooLarge')) return new UploadPreSignedError('TooLarge');
    return new UploadPreSignedError('RequestError', [String(error)]);
  }
}
