import type { Device, NativeModule } from '../Device';
import { forEachView } from '../views/nodes';
import { PICTURE } from '../pictures';
import { INSETS } from '../views/layOut';
import { FRAME } from './system';

/** The modules that belong to views of other packages. */
export function createViewModules({ keyboard, tree }: Device): Record<string, NativeModule> {
  function demandDrawable(tag: number) {
    const view = tree.findFamily(tag)?.current;
    if (!view?.layout?.width || !view.layout.height) throw new Error(`No view found with reactTag: ${tag}`);
    forEachView(view, ({ viewName, props }) => {
      // Its pixels lie in graphics memory.
      if (viewName === 'ViewManagerAdapter_ExpoImage' && props.source?.length > 0) {
        throw new Error('Software rendering doesn’t support hardware bitmaps');
      }
    });
  }
  return {
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: FRAME } }) },
    RNSModule: { getConstants: () => ({}) },
    RNCWebViewModule: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier() {} },
    RNSVGSvgViewModule: { toDataURL() {} },
    RNSVGRenderableModule: {},
    RNViewShot: {
      async captureRef(tag: number) {
        demandDrawable(tag);
        return `data:image/png;base64,${PICTURE}`;
      },
    },
    KeyboardController: {
      getConstants: () => ({}),
      setInputMode() {},
      setDefaultMode() {},
      preload() {},
      dismiss: (keepsFocus: boolean) => (keepsFocus ? keyboard.hide() : keyboard.blur()),
      setFocusTo: (direction: string) =>
        direction === 'current' ? keyboard.reopen() : keyboard.focusNeighbour(direction === 'next' ? 1 : -1),
      async viewPositionInWindow(tag: number) {
        const family = tree.findFamily(tag);
        if (!family?.current) throw new Error('Could not find view for tag');
        return tree.positionOf(family);
      },
    },
  };
}
