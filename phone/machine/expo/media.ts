import type { Picked } from '../../Phone';
import type { Device } from '../Device';
import type { Family } from '../views/nodes';
import { PICTURE, savePicture } from '../pictures';
import { SharedObject } from './objects';

const SIDE = 800;
const CAMERA_VIEW = 'ViewManagerAdapter_ExpoCamera';
const OPENING_MS = 300;

/** The gallery, the camera, and the person who chooses there. */
export function createMedia({ storage, world, permissions, tree, timers, cover }: Device) {
  const openCameras = new Set<Family>();
  function openCamera(family: Family) {
    if (!family.current) return;
    if (world.answers.isCameraBusy) {
      return tree.emit(family, 'topMountError', { message: 'Camera could not be started' });
    }
    openCameras.add(family);
    tree.emit(family, 'topCameraReady');
  }
  tree.onMounted((mounted) =>
    mounted
      .filter(({ viewName }) => viewName === CAMERA_VIEW)
      .forEach((family) => timers.setTimeout(() => openCamera(family), OPENING_MS)),
  );

  function toAsset(
    { type, mimeType, width = SIDE, height = SIDE, seconds = 10, isUnreadable }: Picked,
    index: number,
  ) {
    if (isUnreadable) return { type: 'image', uri: '' };
    const isVideo = type === 'video';
    return {
      // Only what lies there has been compressed; type and size are the original's.
      uri: savePicture(storage, isVideo ? 'mp4' : 'jpg'),
      width,
      height,
      type,
      mimeType: mimeType ?? (isVideo ? 'video/mp4' : 'image/jpeg'),
      fileName: `${index}.${isVideo ? 'mp4' : 'jpg'}`,
      fileSize: 12_000_000,
      duration: isVideo ? seconds * 1000 : null,
      base64: null,
      exif: null,
      assetId: `${index}`,
    };
  }
  async function pick({ mediaTypes }: { mediaTypes?: string | string[] } = {}) {
    const pictures = await cover(() => world.answers.pictures);
    if (!pictures) return { canceled: true, assets: null };
    const type = [mediaTypes].flat().join() === 'videos' ? 'video' : 'image';
    return { canceled: false, assets: pictures.map((one, index) => toAsset({ type, ...one }, index)) };
  }

  class Asset extends SharedObject {
    static async create(uri: string) {
      world.gallery.push(uri);
      return new Asset();
    }
  }

  return {
    classes: { Asset },
    viewFunctions: {
      // A screen of its own, which the person closes after a moment.
      ExpoVideo: {
        async enterFullscreen() {
          const view = tree.families().findLast(({ viewName }) => viewName.includes('ExpoVideo'))!;
          tree.emit(view, 'topFullscreenEnter');
          await cover(() => timers.wait(500));
          tree.emit(view, 'topFullscreenExit');
        },
      },
      ExpoCamera: {
        takePicture({ base64 }: { base64?: boolean }) {
          const isOpen = [...openCameras].some(({ current }) => current);
          const picture = { uri: savePicture(storage), width: 720, height: 960 };
          // Before it has opened, nobody ever answers.
          return isOpen
            ? Promise.resolve(base64 ? { ...picture, base64: PICTURE } : picture)
            : new Promise(() => {});
        },
      },
    } as Record<string, Record<string, unknown>>,
    modules: {
      ExponentImagePicker: {
        launchImageLibraryAsync: pick,
        async launchCameraAsync(options: object) {
          if (!(await permissions.request('camera')).granted) throw new Error('User rejected permissions');
          return pick(options);
        },
        getCameraPermissionsAsync: () => permissions.get('camera'),
        requestCameraPermissionsAsync: () => permissions.request('camera'),
        getMediaLibraryPermissionsAsync: () => permissions.get('photos'),
        requestMediaLibraryPermissionsAsync: () => permissions.request('photos'),
      },
      ExpoCamera: {
        getCameraPermissionsAsync: () => permissions.get('camera'),
        requestCameraPermissionsAsync: () => permissions.request('camera'),
      },
      ExpoMediaLibraryNext: {
        getPermissionsAsync: () => permissions.get('photos'),
        requestPermissionsAsync: () => permissions.request('photos'),
      },
    },
  };
}
