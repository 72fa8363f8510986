import { closeCamera, openCamera, takeFrame } from '#/platform/camera/cameraStream';
import { alert } from '#/platform/dialogs';
import { testBridge } from '#/platform/test-bridge';
import { prepareImage } from './prepareImage';
import type { ImagePicker, PickedVideo } from './types';

export type { PickedImage, PickedVideo, PickImageOptions } from './types';

type Answer = string | null;

/** The files that a walk has provided for the next picks. */
const answers: Answer[] = [];

testBridge.expose('pickPicture', (url: Answer) => answers.push(url));

async function chooseFiles(accept: string, multiple = false): Promise<Blob[]> {
  const answer = answers.shift();
  if (answer === null) return [];
  if (answer !== undefined) return [await (await fetch(answer)).blob()];
  return new Promise((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept, multiple, hidden: true });
    const finish = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Outside the page Safari may throw it away, and the choice with it, while somebody looks for a picture.
    document.body.append(input);
    // Safari ignores `click()` once a sheet had to close first.
    input.showPicker();
  });
}

async function takeSelfie(): Promise<Blob[]> {
  if (answers.length > 0) return chooseFiles('image/*');
  const choice = await alert({
    title: 'Front camera',
    message: 'Look at the camera of this computer.',
    buttons: [{ text: 'Take picture' }, { text: 'Cancel', style: 'cancel' }],
  });
  if (choice !== 0) return [];

  const camera = await openCamera();
  try {
    const video = Object.assign(document.createElement('video'), { muted: true, srcObject: camera.stream });
    await video.play();
    return [await (await fetch(takeFrame(video).uri)).blob()];
  } finally {
    closeCamera(camera);
  }
}

function readVideo(file: Blob): Promise<PickedVideo> {
  const uri = URL.createObjectURL(file);
  const video = Object.assign(document.createElement('video'), { preload: 'metadata', src: uri });
  return new Promise((resolve, reject) => {
    video.addEventListener('error', () => reject(new Error('The video can’t be read')));
    video.addEventListener('loadedmetadata', () =>
      resolve({
        assetId: uri,
        uri,
        mimeType: file.type || 'video/mp4',
        durationSeconds: video.duration,
        sizeBytes: file.size,
        width: video.videoWidth,
        height: video.videoHeight,
      }),
    );
  });
}

/** Opens the browser's file chooser in place of the gallery. */
export const imagePicker: ImagePicker = {
  async pickImage({ source = 'library', crop, quality } = {}) {
    const [file] = source === 'library' ? await chooseFiles('image/*') : await takeSelfie();
    return file ? prepareImage(file, { crop, quality }) : null;
  },
  async pickImages({ limit, quality }) {
    const chosen = await chooseFiles('image/*', true);
    return chosen.slice(0, limit).map((file) => prepareImage(file, { quality }));
  },
  async pickVideo() {
    const [file] = await chooseFiles('video/*');
    return file ? readVideo(file) : null;
  },
};
