import type { Device } from '../Device';
import { FRAME } from '../native/system';
import { INSETS } from './layOut';
import type { Family } from './nodes';
import { scrollTo } from './scrolling';

const LOTTIE_MS = 300;
const FRAME_MS = 50;
const TURN_FRAMES = 5;

interface NativeView {
  onMounted?(family: Family): void;
  commands?: Record<string, (family: Family, ...args: any[]) => void>;
}

/** What views do by themselves on the phone: they report that they were shown, loaded, turned or ended. */
export function createNativeViews(device: Device): Record<string, NativeView> {
  const { tree, timers, network, keyboard, world } = device;

  const scrollView: NativeView = {
    onMounted(family) {
      const { contentOffset } = family.current!.props;
      if (contentOffset) family.scroll = { ...contentOffset };
    },
    commands: {
      scrollTo: (family, x: number, y: number, isAnimated: boolean) =>
        scrollTo(tree, family, { x, y }, { isAnimated }),
      scrollToEnd: (family, isAnimated: boolean) => {
        const isAcross = family.viewName === 'AndroidHorizontalScrollView';
        scrollTo(tree, family, isAcross ? { x: Infinity } : { y: Infinity }, { isAnimated });
      },
      flashScrollIndicators() {},
    },
  };

  /** The page is told before it has come. */
  async function turnTo(family: Family, page: number) {
    const { page: before = 0, current } = family;
    if (page === before || !current?.children[page]) return;
    family.page = page;
    tree.emit(family, 'topPageScrollStateChanged', { pageScrollState: 'settling' });
    tree.emit(family, 'topPageSelected', { position: page });
    for (let frame = 1; frame <= TURN_FRAMES; frame++) {
      await timers.wait(FRAME_MS);
      if (!family.current || family.page !== page) return;
      const at = before + ((page - before) * frame) / TURN_FRAMES;
      tree.emit(family, 'topPageScroll', { position: Math.floor(at), offset: at % 1 });
    }
    tree.emit(family, 'topPageScrollStateChanged', { pageScrollState: 'idle' });
  }

  function showFirstPage(family: Family) {
    family.page = family.current!.props.initialPage ?? 0;
    tree.emit(family, 'topPageSelected', { position: family.page });
    tree.emit(family, 'topPageScroll', { position: family.page, offset: 0 });
  }

  async function loadPage(family: Family) {
    const { newSource, source = newSource } = family.current!.props;
    const url = source?.uri ?? 'about:blank';
    const page = { url, title: '', canGoBack: false, canGoForward: false, lockIdentifier: 0 };
    tree.emit(family, 'topLoadingStart', { ...page, loading: true, navigationType: 'other' });
    const fault = await network.findFault(url);
    const status = Number(/\d{3}/.exec(fault ?? '')?.[0]);
    if (!family.current) return;
    if (status) tree.emit(family, 'topHttpError', { ...page, statusCode: status, description: fault });
    tree.emit(family, 'topLoadingFinish', { ...page, loading: false, navigationType: 'other' });
    if (fault && !status) tree.emit(family, 'topLoadingError', { ...page, code: -2, description: fault });
  }

  function playAnimation(family: Family) {
    if (family.current?.props.loop) return;
    timers.setTimeout(
      () => family.current && tree.emit(family, 'topAnimationFinish', { isCancelled: false }),
      LOTTIE_MS,
    );
  }

  /** Each picture is fetched once, as from the phone's cache. */
  const pictures = new Map<string, Promise<string | null>>();
  async function loadImage(family: Family) {
    const url = [family.current!.props.source].flat()[0]?.uri;
    if (!url) return;
    if (!pictures.has(url)) pictures.set(url, network.findFault(url));
    const error = await pictures.get(url);
    if (!family.current) return;
    if (error) {
      pictures.delete(url);
      return tree.emit(family, 'topError', { error });
    }
    const source = { url, uri: url, width: 100, height: 100, mediaType: 'image/jpeg', isAnimated: false };
    tree.emit(family, 'topLoadStart');
    tree.emit(family, 'topLoad', { source, cacheType: 'none' });
    tree.emit(family, family.viewName === 'RCTImageView' ? 'topLoadEnd' : 'topDisplay');
  }

  /** A view that gets another picture shows the one before until that has come, unless its key changes as well. */
  const pictured = new WeakMap<Family, { url?: string; recyclingKey?: string }>();
  tree.onMounted((_mounted, present) => {
    for (const family of present) {
      if (family.viewName !== 'ViewManagerAdapter_ExpoImage') continue;
      const { source, recyclingKey } = family.current!.props;
      const url = [source].flat()[0]?.uri;
      const before = pictured.get(family);
      pictured.set(family, { url, recyclingKey });
      const isCleared = before?.recyclingKey && recyclingKey && before.recyclingKey !== recyclingKey;
      if (before?.url?.startsWith('http') && url && before.url !== url && !isCleared)
        world.errors.push(`${before.url} still shows where ${url} belongs`);
    }
  });

  /** Once its player has something to show. */
  function showVideo(family: Family) {
    const player = world.videos.find(
      (one: any) => one.__expo_shared_object_id__ === family.current?.props.player,
    );
    if ((player as any)?.status === 'readyToPlay') tree.emit(family, 'topFirstFrameRender');
    else if (family.current) timers.setTimeout(() => showVideo(family), FRAME_MS);
  }

  return {
    RCTView: { commands: { hotspotUpdate() {}, setPressed() {} } },
    RCTModalHostView: { onMounted: (family) => tree.emit(family, 'topShow') },
    RNCSafeAreaProvider: {
      onMounted: (family) => tree.emit(family, 'topInsetsChange', { insets: INSETS, frame: FRAME }),
    },
    RCTScrollView: scrollView,
    AndroidHorizontalScrollView: scrollView,
    RCTImageView: { onMounted: loadImage },
    ViewManagerAdapter_ExpoImage: { onMounted: loadImage },
    ViewManagerAdapter_ExpoVideo: { onMounted: showVideo },
    ViewManagerAdapter_ExpoVideo_TextureVideoView: { onMounted: showVideo },
    KeyboardControllerView: { commands: { synchronizeFocusedInputLayout() {} } },
    RNCWebView: {
      onMounted: (family) => void loadPage(family),
      commands: { reload: (family) => void loadPage(family) },
    },
    LottieAnimationView: {
      onMounted: (family) => void (family.current!.props.autoPlay && playAnimation(family)),
      commands: { play: playAnimation, reset() {}, pause() {}, resume() {} },
    },
    RNCViewPager: {
      onMounted: showFirstPage,
      commands: { setPage: turnTo, setPageWithoutAnimation: turnTo, setScrollEnabledImperatively() {} },
    },
    AndroidTextInput: {
      commands: {
        focus: keyboard.focus,
        blur(family) {
          if (keyboard.field() === family) keyboard.blur();
        },
        setTextAndSelection(family, _eventCount: number, text: string | null) {
          if (text !== null) family.animated = { ...family.animated, text };
        },
      },
    },
  };
}
