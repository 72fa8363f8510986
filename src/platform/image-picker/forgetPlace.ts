import { File, type FileHandle } from 'expo-file-system';

/** An MP4 plays without its other parts, of which each kind of phone uses another one to say where it was taken. */
const NEEDED = 'ftyp styp moov mvhd mvex trak tkhd mdia edts tref sidx moof mfra mdat'.split(' ');
/** The letters "free", by which players know a part that holds nothing. */
const FREE = 0x66726565;
const STEP = 1 << 20;

/** Empties those parts where they lie, so that nothing moves. Files of other kinds stay as they are. */
export function forgetPlace(uri: string) {
  const video = new File(uri).open();
  try {
    if (readPart(video, 0).type === 'ftyp') clean(video, 0, video.size ?? 0);
  } finally {
    video.close();
  }
}

function clean(video: FileHandle, from: number, end: number) {
  for (let at = from; at + 8 <= end;) {
    const { type, head, size } = readPart(video, at);
    const next = size < head ? end : Math.min(at + size, end);
    if (!NEEDED.includes(type)) empty(video, at, next);
    else if (type === 'moov' || type === 'trak') clean(video, at + head, next);
    at = next;
  }
}

function readPart(video: FileHandle, at: number) {
  const bytes = new Uint8Array(16);
  video.offset = at;
  bytes.set(video.readBytes(bytes.length));
  const numbers = new DataView(bytes.buffer);
  const type = String.fromCharCode(...bytes.subarray(4, 8));
  const size = numbers.getUint32(0);
  if (size !== 1) return { type, head: 8, size: size || Infinity };
  return { type, head: 16, size: numbers.getUint32(8) * 2 ** 32 + numbers.getUint32(12) };
}

function empty(video: FileHandle, from: number, end: number) {
  const head = new DataView(new ArrayBuffer(8));
  head.setUint32(0, end - from);
  head.setUint32(4, FREE);
  video.offset = from;
  video.writeBytes(new Uint8Array(head.buffer));
  for (let at = from + 8; at < end; at += STEP) video.writeBytes(new Uint8Array(Math.min(STEP, end - at)));
}
