import { forgetPlace } from './forgetPlace';

const PLACE = '+38.7223-009.1393/';
const PICTURES = 'pictures and sounds, among them udta';

const phone = { disk: {} as Record<string, Buffer> };

jest.mock('expo-file-system', () => ({
  File: class {
    readonly uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    open() {
      let offset = 0;
      const file = phone.disk[this.uri]!;
      const pass = (length: number) => file.subarray(offset, (offset += length));
      return {
        size: file.length,
        set offset(place: number) {
          offset = place;
        },
        readBytes: (length: number) => new Uint8Array(pass(length)),
        writeBytes: (bytes: Uint8Array) => void pass(bytes.length).set(bytes),
        close() {},
      };
    }
  },
}));

function part(type: string, ...content: (string | Buffer)[]) {
  const body = Buffer.concat(content.map((one) => Buffer.from(one)));
  const size = Buffer.alloc(4);
  size.writeUInt32BE(body.length + 8);
  return Buffer.concat([size, Buffer.from(type, 'latin1'), body]);
}

const video = (place: string) =>
  Buffer.concat([
    part('ftyp', 'isom'),
    part('mdat', PICTURES),
    part(
      'moov',
      part('mvhd', 'length'),
      part('trak', part('tkhd', 'turned'), part('meta', place), part('mdia', 'times')),
      part('udta', part('\xa9xyz', place)),
    ),
    // Some phones write on behind the last part.
    Buffer.from(`\0\0\0\x0a\0\0${place}`),
  ]);

function clean(file: Buffer) {
  phone.disk = { 'file:///picked': Buffer.from(file) };
  forgetPlace('file:///picked');
  return phone.disk['file:///picked']!;
}

test('a video keeps all but what it tells about its place, and nothing in it moves', () => {
  const original = video(PLACE);
  const cleaned = clean(original);
  expect(cleaned.indexOf(PLACE)).toBe(-1);
  expect(cleaned).toHaveLength(original.length);
  for (const needed of [PICTURES, 'length', 'turned', 'times'])
    expect(cleaned.indexOf(needed)).toBe(original.indexOf(needed));
});

test('a file of another kind stays as it is', () => {
  const original = Buffer.from(`\x1a\x45\xdf\xa3 webm ${PLACE}`, 'latin1');
  expect(clean(original)).toEqual(original);
});
