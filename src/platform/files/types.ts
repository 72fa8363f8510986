interface DownloadRequest {
  url: string;
  headers?: Record<string, string>;
  /** Where the file goes, as `documentFile` names it. */
  to: string;
}

interface FormFile {
  uri: string;
  mimeType: string;
  name?: string;
}

export interface Files {
  /** The address of a file or folder that outlives the app's run. Folders come into being with their first file. */
  documentFile(...path: string[]): string;
  exists(uri: string): Promise<boolean>;
  /** In bytes; 0 when the file can't be read. */
  size(uri: string): Promise<number>;
  /** Deletes a file, or a folder with all that it holds. A missing one is no fault. */
  delete(uri: string): Promise<void>;
  /** Leaves nothing behind when it fails; the failure is a `DownloadError`. */
  download(request: DownloadRequest): Promise<string>;
  /** An address that players and pictures can open. */
  localAddress(uri: string): Promise<string>;
  writeTemporary(base64: string, extension: string): Promise<string>;
  appendTo(form: FormData, field: string, file: FormFile): Promise<void>;
  saveToGallery(uri: string): Promise<void>;
  openAppGallery(): Promise<void>;
}

export const DESTINATION_EXISTS = 'ERR_DESTINATION_ALREADY_EXISTS';

export class DownloadError extends Error {
  constructor(
    message: string,
    /** `ERR_DESTINATION_ALREADY_EXISTS` when the file is already there. */
    readonly code?: string,
    /** The server's answer, when it refused. */
    readonly status?: number,
  ) {
    super(message);
  }
}
