import * as fs from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

import type { Device } from '../Device';
import { SharedObject } from './objects';

const FREE_SPACE = 1e10;

const pathOf = (uri: string) => (uri.startsWith('file:') ? fileURLToPath(uri) : uri);
const addressOf = (path: string) => `${pathToFileURL(path)}`;

const fail = (code: string, message: string) => Object.assign(new Error(message), { code });

/** Both lie in a folder of this machine. */
class FileSystemPath extends SharedObject {
  constructor(public uri: string) {
    super();
  }
  get exists() {
    return fs.existsSync(pathOf(this.uri));
  }
  validatePath() {}
  delete() {
    fs.rmSync(pathOf(this.uri), { recursive: true });
  }
  async move({ uri }: FileSystemPath, { overwrite }: { overwrite?: boolean } = {}) {
    if (!overwrite && fs.existsSync(pathOf(uri))) {
      throw fail('ERR_DESTINATION_ALREADY_EXISTS', 'Destination already exists');
    }
    fs.renameSync(pathOf(this.uri), pathOf(uri));
    this.uri = uri;
  }
}

class FileSystemFile extends FileSystemPath {
  get size() {
    return this.exists ? fs.statSync(pathOf(this.uri)).size : null;
  }
  get contentUri() {
    return `content://app.oblune.files/${basename(pathOf(this.uri))}`;
  }
  info() {
    return { exists: this.exists, uri: this.uri, size: this.exists ? this.size : null };
  }
  write(content: string | Uint8Array, { encoding }: { encoding?: string } = {}) {
    fs.writeFileSync(pathOf(this.uri), content, encoding === 'base64' ? 'base64' : 'utf8');
  }
  async bytes() {
    return new Uint8Array(fs.readFileSync(pathOf(this.uri)));
  }
  open() {
    return new FileSystemFileHandle(pathOf(this.uri));
  }
}

/** An open file, in which one goes on from where the last call has ended. */
class FileSystemFileHandle extends SharedObject {
  offset = 0;
  #file: number;
  constructor(path: string) {
    super();
    this.#file = fs.openSync(path, 'r+');
  }
  get size() {
    return fs.fstatSync(this.#file).size;
  }
  readBytes(length: number) {
    const bytes = new Uint8Array(Math.max(0, Math.min(length, this.size - this.offset)));
    this.offset += fs.readSync(this.#file, bytes, 0, bytes.length, this.offset);
    return bytes;
  }
  writeBytes(bytes: Uint8Array) {
    this.offset += fs.writeSync(this.#file, bytes, 0, bytes.length, this.offset);
  }
  close() {
    fs.closeSync(this.#file);
  }
}

class FileSystemDirectory extends FileSystemPath {
  create({ intermediates, idempotent }: { intermediates?: boolean; idempotent?: boolean } = {}) {
    if (this.exists && idempotent) return;
    if (this.exists) throw fail('ERR_FOLDER_EXISTS', 'The folder already exists');
    fs.mkdirSync(pathOf(this.uri), { recursive: Boolean(intermediates) });
  }
}

export function createFiles({ storage, network, world }: Device) {
  const folders = {
    documentDirectory: `${addressOf(join(storage, 'files'))}/`,
    cacheDirectory: `${addressOf(join(storage, 'cache'))}/`,
  };

  const FileSystem = {
    ...folders,
    bundleDirectory: 'asset:///',
    totalDiskSpace: FREE_SPACE,
    availableDiskSpace: FREE_SPACE,
    info(uri: string) {
      const exists = fs.existsSync(pathOf(uri));
      return { exists, isDirectory: exists ? fs.statSync(pathOf(uri)).isDirectory() : null };
    },
    async downloadFileAsync(
      url: string,
      to: FileSystemPath,
      options: { headers?: Record<string, string>; idempotent?: boolean } | undefined,
      uuid?: string,
    ) {
      if (!uuid) world.errors.push('All of Expo’s other functions wait for this download');
      if (to.exists && !options?.idempotent) {
        throw fail('ERR_DESTINATION_ALREADY_EXISTS', 'Destination already exists');
      }
      const { status, body } = await network.request(url, {
        headers: Object.entries(options?.headers ?? {}),
      });
      if (status >= 400) {
        throw fail('ERR_UNABLE_TO_DOWNLOAD', `Unable to download a file: response has status: ${status}`);
      }
      fs.writeFileSync(pathOf(to.uri), body);
      return to.uri;
    },
  };
  return { folders, modules: { FileSystem }, classes: { FileSystemFile, FileSystemDirectory } };
}
