import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { Asset } from 'expo-media-library';
import { Linking } from 'react-native';

import { withSystemScreen } from '#/platform/systemScreen';
import { DESTINATION_EXISTS, DownloadError, type Files } from './types';

export { DESTINATION_EXISTS, DownloadError } from './types';

const GALLERY = 'content://media/internal/images/media';

const find = (uri: string) => (Paths.info(uri).isDirectory ? new Directory(uri) : new File(uri));

/** Browsers encode what an address may not hold; Android's downloads refuse it. */
const encodeStrange = (url: string) => url.replace(/[^!-~]|["<>\\^`{|}]/gu, encodeURIComponent);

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
  async download({ url, headers, to }) {
    const target = new File(to);
    // A partial download must never be taken for the file.
    const arriving = new File(Paths.cache, `${randomUUID()}.part`);
    try {
      if (target.exists) throw new DownloadError('The file already exists', DESTINATION_EXISTS);
      // What can't be stopped is copied on the one thread of all of Expo's modules, and sounds, haptics and others wait.
      const { signal } = new AbortController();
      await File.downloadFileAsync(encodeStrange(url), arriving, { headers, signal });
      target.parentDirectory.create({ intermediates: true, idempotent: true });
      await arriving.move(target);
      return to;
    } catch (error) {
      if (arriving.exists) arriving.delete();
      throw toDownloadError(error);
    }
  },
  localAddress: async (uri) => uri,
  async writeTemporary(base64, extension) {
    const file = new File(Paths.cache, `temp-${randomUUID()}.${extension}`);
    file.write(base64, { encoding: 'base64' });
    return file.uri;
  },
  async appendTo(form, field, { uri, mimeType, name = Paths.basename(uri) }) {
    const file = new File(uri);
    // Android clears the cache, in which picked pictures lie.
    if (!file.exists) throw new Error('There is no such file');
    // XMLHttpRequest reads the file by its address, and would stumble over a function; `fetch` wants the bytes.
    const part = { uri, type: mimeType, name };
    Object.defineProperty(part, 'bytes', { value: () => file.bytes() });
    form.append(field, part as unknown as Blob);
  },
  saveToGallery: async (uri) => void (await Asset.create(uri)),
  openAppGallery: () => withSystemScreen(async () => void (await Linking.openURL(GALLERY))),
};
