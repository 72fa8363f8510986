import { Color } from '#/theme/Color';
import type { TakenPicture } from './types';

const WIDTH = 720;
const HEIGHT = 960;
const FRAME_MS = 200;

function drawTestPicture(canvas: HTMLCanvasElement) {
  const pen = canvas.getContext('2d');
  if (!pen) return;
  const disc = (x: number, y: number, radius: number, color: string) => {
    pen.fillStyle = color;
    pen.beginPath();
    pen.arc(x, y, radius, 0, 2 * Math.PI);
    pen.fill();
  };
  pen.fillStyle = Color.DUSK;
  pen.fillRect(0, 0, WIDTH, HEIGHT);
  disc(WIDTH / 2, 980, 330, Color.NIGHT);
  disc(WIDTH / 2, 420, 190, Color.MOON);
  disc(WIDTH / 2 - 65, 400, 14, Color.NIGHT);
  disc(WIDTH / 2 + 65, 400, 14, Color.NIGHT);
  pen.fillStyle = Color.WHITE;
  pen.font = 'bold 32px sans-serif';
  pen.textAlign = 'center';
  pen.fillText('Test picture: no camera here', WIDTH / 2, 790);
}

/** A drawn picture that behaves like a camera. */
function openTestCamera(): MediaStream {
  const canvas = document.createElement('canvas');
  canvas.width = WIDTH;
  canvas.height = HEIGHT;
  drawTestPicture(canvas);
  const stream = canvas.captureStream();
  const timer = setInterval(() => {
    if (stream.active) drawTestPicture(canvas);
    else clearInterval(timer);
  }, FRAME_MS);
  return stream;
}

export interface Camera {
  stream: MediaStream;
  isTestPicture: boolean;
}

export async function openCamera(): Promise<Camera> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } });
    return { stream, isTestPicture: false };
  } catch {
    return { stream: openTestCamera(), isTestPicture: true };
  }
}

export const closeCamera = ({ stream }: Camera) => stream.getTracks().forEach((track) => track.stop());

interface FrameOptions {
  quality?: number;
  /** Mirrored, like the front camera's preview, so that the picture doesn't flip when it is taken. */
  isMirrored?: boolean;
}

export function takeFrame(
  video: HTMLVideoElement,
  { quality = 1, isMirrored }: FrameOptions = {},
): TakenPicture {
  const { videoWidth: width, videoHeight: height } = video;
  if (!width) throw new Error('The camera is not ready');
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d');
  if (isMirrored) pen?.setTransform(-1, 0, 0, 1, width, 0);
  pen?.drawImage(video, 0, 0);
  const uri = canvas.toDataURL('image/jpeg', quality);
  return { uri, base64: uri.slice(uri.indexOf(',') + 1) };
}
