import { requireOptionalNativeModule } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';
import { Linking } from 'react-native';

import { DownloadError, type Files } from './types';

export { DESTINATION_EXISTS, DownloadError } from './types';
export type { DownloadRequest, FormFile } from './types';

interface MediaLibraryModule {
  saveToLibraryAsync(uri: string): Promise<void>;
}

/** A build may come without access to the gallery. */
const mediaLibrary = requireOptionalNativeModule<MediaLibraryModule>('ExpoMediaLibrary');

const GALLERY = 'content://media/internal/images/media';

const find = (uri: string) => (Paths.info(uri).isDirectory ? new Directory(uri) : new File(uri));

function toDownloadError(error: unknown) {
  const { message = String(error), code } = error as { message?: string; code?: string };
  const status = /(?:status:|HTTP) (\d{3})/.exec(message)?.[1];
  return new DownloadError(message, code, status ? Number(status) : undefined);
}

export const files: Files = {
  documentFile: (...path) => new File(Paths.document, ...path).uri,
  exists: async (uri) => Paths.info(uri).exists,
  size: async (uri) => new File(uri).info().size ?? 0,
  async delete(uri) {
    if (Paths.info(uri).exists) find(uri).delete();
  },
  async download({ url, headers, to, onProgress, signal }) {
    const target = new File(to);
    target.parentDirectory.create({ intermediates: true, idempotent: true });
    try {
      const file = await File.downloadFileAsync(url, target, {
        headers,
        signal,
        onProgress: ({ bytesWritten, totalBytes }) => {
          if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
        },
      });
      return file.uri;
    } catch (error) {
      throw toDownloadError(error);
    }
  },
  localAddress: async (uri) => uri,
  async writeTemporary(base64, extension) {
    const file = new File(Paths.cache, `temp-${Date.now()}.${extension}`);
    file.write(base64, { encoding: 'base64' });
    return file.uri;
  },
  async appendTo(form, field, { uri, mimeType, name = Paths.basename(uri) }) {
    // The network layer reads the file itself, by its address.
    form.append(field, { uri, type: mimeType, name } as unknown as Blob);
  },
  async saveToGallery(uri) {
    if (!mediaLibrary) throw new Error('This build has no access to the gallery');
    await mediaLibrary.saveToLibraryAsync(uri);
  },
  openGallery: async () => void (await Linking.openURL(GALLERY)),
};
