import { useEffect, useState, useSyncExternalStore, type PropsWithChildren } from 'react';
import { Dimensions, UIManager, View } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';

import { createSubject } from '#/platform/observable';
import { MainStyles } from '#/theme/layout';
import { phoneStyles, ROOT_STYLES } from './phoneStyles';
import type { Frame, FrameSize } from './types';

export type { Frame, FrameSize };

const PHONE: FrameSize = { width: 390, height: 844 };
const PHONE_INSETS: EdgeInsets = { top: 47, right: 0, bottom: 34, left: 0 };
const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };
const WIDEST_PHONE = 500;
const PAGE_MARGIN = 24;

interface Layout extends FrameSize {
  /** Whether a phone is drawn around the app, because the window doesn't have a phone's shape. */
  isDrawn: boolean;
}

const { get: getWindow, addEventListener } = Dimensions;

function readLayout(): Layout {
  const { width, height } = getWindow.call(Dimensions, 'window');
  if (width <= WIDEST_PHONE) return { width, height, isDrawn: false };
  return { width: PHONE.width, height: Math.min(PHONE.height, height - 2 * PAGE_MARGIN), isDrawn: true };
}

const layout = createSubject(readLayout());

addEventListener.call(Dimensions, 'change', () => layout.set(readLayout()));

// Libraries size their sheets and pages by the window, which has to be the drawn phone here.
Dimensions.get = (name) => ({ ...getWindow.call(Dimensions, name), ...frame.current() });
Dimensions.addEventListener = (type, listener) =>
  addEventListener.call(Dimensions, type, () =>
    listener({ window: Dimensions.get('window'), screen: Dimensions.get('screen') }),
  );

const { measureInWindow } = UIManager;

// The same goes for positions on the screen.
UIManager.measureInWindow = (node, callback) =>
  measureInWindow(node, (x, y, width, height) => {
    const { left, top } = document.body.getBoundingClientRect();
    callback(x - left, y - top, width, height);
  });

export const frame: Frame = {
  current() {
    const { width, height } = layout.current();
    return { width, height };
  },
  toFrameX: (pageX) => pageX - document.body.getBoundingClientRect().left,
  toFrameY: (pageY) => pageY - document.body.getBoundingClientRect().top,
};

export function useFrame(): FrameSize {
  const { width, height } = useSyncExternalStore(layout.subscribe, layout.current);
  return { width, height };
}

export function PhoneFrame({ children }: PropsWithChildren) {
  const { width, height, isDrawn } = useSyncExternalStore(layout.subscribe, layout.current);
  const time = useTime();
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={isDrawn ? PHONE_INSETS : NO_INSETS}>
        <style>{ROOT_STYLES}</style>
        {isDrawn && <style>{phoneStyles({ width, height, time, statusBarHeight: PHONE_INSETS.top })}</style>}
        <View role="main" style={MainStyles.fill}>
          {children}
        </View>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}

const readTime = () => {
  const now = new Date();
  return `${now.getHours()}:${String(now.getMinutes()).padStart(2, '0')}`;
};

function useTime() {
  const [time, setTime] = useState(readTime);
  useEffect(() => {
    const timer = setInterval(() => setTime(readTime()), 1000);
    return () => clearInterval(timer);
  }, []);
  return time;
}
