import { Buffer } from 'node:buffer';

import type { Device, NativeModule } from '../Device';
import { savePicture, PICTURE } from '../pictures';
import { FRAME, INSETS } from './system';

/** The modules that belong to views of other packages. */
export function createViewModules({ storage, keyboard }: Device): Record<string, NativeModule> {
  const take = async (options: { result?: string }) => {
    if (options?.result === 'base64') return PICTURE;
    if (options?.result === 'data-uri') return `data:image/png;base64,${PICTURE}`;
    return savePicture(storage, Buffer.from(PICTURE, 'base64'));
  };
  return {
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: FRAME } }) },
    RNSModule: { getConstants: () => ({}) },
    RNCWebViewModule: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier() {} },
    RNSVGSvgViewModule: { toDataURL() {} },
    RNSVGRenderableModule: {},
    RNViewShot: {
      captureRef: (_view: unknown, options: object) => take(options as any),
      captureScreen: (options: object) => take(options as any),
      releaseCapture() {},
    },
    KeyboardController: {
      getConstants: () => ({}),
      setInputMode() {},
      setDefaultMode() {},
      preload() {},
      dismiss: (keepsFocus: boolean) => (keepsFocus ? keyboard.hide() : keyboard.blur()),
      setFocusTo() {},
      viewPositionInWindow: async () => ({ x: 0, y: 0, width: 0, height: 0 }),
    },
  };
}
