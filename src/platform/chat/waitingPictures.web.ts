import { files } from '#/platform/files';
import type { waitingPictures as onPhone } from './waitingPictures';

const FOLDER = 'waiting-pictures';

/** The address of a picked picture ends with its page, so that a copy waits in the browser's store, if it has one. */
export const waitingPictures: typeof onPhone = {
  keep: (uri) =>
    files.download({ url: uri, to: files.documentFile(FOLDER, uri.split('/').at(-1)!) }).catch(() => uri),
  show: (uri) => files.localAddress(uri).catch(() => uri),
  clear: () => files.delete(files.documentFile(FOLDER)).catch(() => undefined),
};
