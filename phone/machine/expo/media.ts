import type { Picked } from '../../Phone';
import type { Device } from '../Device';
import { PICTURE, savePicture } from '../pictures';
import { SharedObject } from './objects';

const SIDE = 800;

/** The gallery, the camera, and the person who chooses there. */
export function createMedia({ storage, world, permissions }: Device) {
  function toAsset({ type, width = SIDE, height = SIDE, seconds = 10 }: Picked, index: number) {
    const isVideo = type === 'video';
    return {
      uri: savePicture(storage, undefined, isVideo ? 'mp4' : 'jpg'),
      width,
      height,
      type,
      mimeType: isVideo ? 'video/mp4' : 'image/jpeg',
      fileName: `${index}.${isVideo ? 'mp4' : 'jpg'}`,
      fileSize: 134,
      duration: isVideo ? seconds * 1000 : null,
      base64: null,
      exif: null,
      assetId: `${index}`,
    };
  }
  async function pick({ mediaTypes }: { mediaTypes?: string | string[] } = {}) {
    const { pictures } = world.answers;
    if (!pictures) return { canceled: true, assets: null };
    const type = [mediaTypes].flat().join() === 'videos' ? 'video' : 'image';
    return { canceled: false, assets: pictures.map((one, index) => toAsset({ type, ...one }, index)) };
  }

  class Asset extends SharedObject {
    constructor(readonly id: string) {
      super();
    }
    async getUri() {
      return this.id;
    }
    static async create(uri: string) {
      world.gallery.push(uri);
      return new Asset(uri);
    }
  }

  return {
    classes: { Asset },
    viewFunctions: {
      'ExpoCamera.takePicture': async ({ base64 }: { base64?: boolean } = {}) => ({
        uri: savePicture(storage),
        width: 720,
        height: 960,
        base64: base64 ? PICTURE : undefined,
      }),
    },
    modules: {
      ExponentImagePicker: {
        launchImageLibraryAsync: pick,
        async launchCameraAsync(options: object) {
          permissions.demand('camera');
          return pick(options);
        },
        getCameraPermissionsAsync: () => permissions.get('camera'),
        requestCameraPermissionsAsync: () => permissions.request('camera'),
        getMediaLibraryPermissionsAsync: () => permissions.get('photos'),
        requestMediaLibraryPermissionsAsync: () => permissions.request('photos'),
        getPendingResultAsync: async () => null,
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
