import { files } from '#/platform/files';
import type { waitingPictures as onPhone } from './waitingPictures';

const placeOf = (...path: string[]) => files.documentFile('waiting-pictures', ...path);

/** The address of a picked picture ends with its page, so that a copy waits in the browser's store, if it has one. */
export const waitingPictures: typeof onPhone = {
  keep: (uri, owner) =>
    files.download({ url: uri, to: placeOf(owner, uri.split('/').at(-1)!) }).catch(() => uri),
  show: (uri) => files.localAddress(uri).catch(() => uri),
  clear: (owner) => files.delete(placeOf(owner)).catch(() => undefined),
};
