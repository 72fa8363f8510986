import { showSystemToast } from '#/platform/system-toast';
import { testBridge } from '#/platform/test-bridge';
import { DESTINATION_EXISTS, DownloadError, type Files } from './types';

export { DESTINATION_EXISTS, DownloadError } from './types';

const FOLDER = '/device-files/';

const openFolder = () => caches.open('device-files');

const isStored = (uri: string) => new URL(uri, location.href).pathname.startsWith(FOLDER);

/**
 * Stored files are in the browser's cache; all others, such as a picked picture, can be opened by their own
 * address.
 */
async function read(uri: string): Promise<Blob | null> {
  const answer = isStored(uri)
    ? await (await openFolder()).match(uri)
    : await fetch(uri).catch(() => undefined);
  return answer ? answer.blob() : null;
}

const saved: string[] = [];
const addresses = new Map<string, string>();

testBridge.expose('savedPictures', () => saved);

function forget(uri: string) {
  const address = addresses.get(uri);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(uri);
}

/** The files in a folder, and the file at exactly this address. */
const findStored = async (uri: string) =>
  (await (await openFolder()).keys())
    .map(({ url }) => url)
    .filter((url) => url === uri || url.startsWith(`${uri}/`));

export const files: Files = {
  documentFile: (...path) => new URL(FOLDER + path.map(encodeURIComponent).join('/'), location.origin).href,
  exists: async (uri) => Boolean(await (await openFolder()).match(uri)),
  size: async (uri) => (await read(uri))?.size ?? 0,
  async delete(uri) {
    const [folder, held] = await Promise.all([openFolder(), findStored(uri)]);
    held.forEach(forget);
    URL.revokeObjectURL(uri);
    await Promise.all(held.map((entry) => folder.delete(entry)));
  },
  async download({ url, headers, to }) {
    if (await files.exists(to)) throw new DownloadError('The file already exists', DESTINATION_EXISTS);
    const answer = await fetch(url, { headers });
    if (!answer.ok) {
      throw new DownloadError(
        `The download was answered with status ${answer.status}`,
        undefined,
        answer.status,
      );
    }
    const body = await answer.blob();
    await (await openFolder()).put(to, new Response(body));
    return to;
  },
  async localAddress(uri) {
    if (!isStored(uri)) return uri;
    const known = addresses.get(uri);
    if (known) return known;
    const file = await read(uri);
    if (!file) throw new Error('There is no such file');
    const address = URL.createObjectURL(file);
    addresses.set(uri, address);
    return address;
  },
  async writeTemporary(base64, extension) {
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    const type = `image/${extension === 'jpg' ? 'jpeg' : extension}`;
    return URL.createObjectURL(new Blob([bytes], { type }));
  },
  async appendTo(form, field, { uri, mimeType, name = 'file' }) {
    const file = await read(uri);
    if (!file) throw new Error('There is no such file');
    form.append(field, new Blob([file], { type: mimeType }), name);
  },
  /** The browser's nearest equivalent is a download. */
  async saveToGallery(uri) {
    const link = document.createElement('a');
    link.href = await files.localAddress(uri);
    link.download = `oblune-${Date.now()}`;
    link.click();
    saved.push(uri);
  },
  openAppGallery: async () => void showSystemToast('Opens the gallery', { duration: 'short' }),
};
