import type { files as androidFiles } from './index';

const TRACK = 'file:///documents/tracks/1.mp3';

/** What the phone keeps, by address, and the end of its download. */
const phone = { disk: {} as Record<string, string>, asked: '', finish: (_error?: Error) => {} };

jest.mock('expo-media-library', () => ({}));
jest.mock('expo-file-system', () => {
  class File {
    readonly uri: string;
    readonly parentDirectory = { create() {} };
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return this.uri in phone.disk;
    }
    delete() {
      delete phone.disk[this.uri];
    }
    async move(target: File) {
      phone.disk[target.uri] = phone.disk[this.uri]!;
      this.delete();
    }
    static downloadFileAsync(url: string, to: File) {
      phone.asked = url;
      phone.disk[to.uri] = 'half';
      return new Promise<void>((resolve, reject) => {
        phone.finish = (error) => {
          if (error) return reject(error);
          phone.disk[to.uri] = 'whole';
          resolve();
        };
      });
    }
  }
  return { File, Directory: File, Paths: { cache: 'file:///cache' } };
});

const { files } = jest.requireActual<{ files: typeof androidFiles }>('./index.ts');
const download = () => files.download({ url: 'https://files.test/1', to: TRACK });

test('a partial or failed download doesn’t count as a file', async () => {
  const failing = download();
  phone.finish(new Error('Unable to download a file: response has status: 503'));
  await expect(failing).rejects.toMatchObject({ status: 503 });
  expect(phone.disk).toEqual({});

  const arriving = download();
  expect(phone.disk).not.toHaveProperty([TRACK]);
  phone.finish();
  expect(await arriving).toBe(TRACK);
  expect(phone.disk).toEqual({ [TRACK]: 'whole' });

  await expect(download()).rejects.toMatchObject({ code: 'ERR_DESTINATION_ALREADY_EXISTS' });
});

test('an address with strange letters is one that Android can ask for', () => {
  void files.download({ url: 'https://files.test/Mira Sol|Ü%20🎧.mp3?a=1&b', to: 'file:///other' });
  expect(phone.asked).toBe('https://files.test/Mira%20Sol%7C%C3%9C%20%F0%9F%8E%A7.mp3?a=1&b');
});
