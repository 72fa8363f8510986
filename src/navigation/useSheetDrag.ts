import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const SETTLE = { duration: 200 };
const FLING = 800;
/** The share of its height by which a sheet has to be dragged to leave its stop. */
const FAR = 0.25;

interface SheetDrag {
  /** Heights at which the sheet rests, from low to high; without any it is as high as its contents. */
  stops: number[];
  isClosable: boolean;
  navigation: NativeStackNavigationProp<ParamListBase>;
}

/** Lets a sheet be dragged from stop to stop and, below the lowest one, closed. */
export function useSheetDrag({ stops, isClosable, navigation }: SheetDrag) {
  const last = Math.max(stops.length - 1, 0);
  const [stop, setStop] = useState(0);
  const restingHeight = stops[stop];
  const height = useSharedValue(restingHeight ?? 0);
  const drag = useSharedValue(0);
  const size = useSharedValue(0);
  const sheetRef = useRef<View>(null);
  const scrolls = useSharedValue(false);

  const rest = () => drag.set(withTiming(0, SETTLE));
  const moveTo = (next: number) => {
    height.set(height.get() - Math.min(drag.get(), 0));
    drag.set(Math.max(drag.get(), 0));
    rest();
    const target = stops[next];
    if (target !== undefined) height.set(withTiming(target, SETTLE));
    setStop(next);
  };

  const settle = (distance: number, velocity: number) => {
    const reach = restingHeight ?? size.get();
    const isFar = Math.abs(distance) > reach * FAR || Math.abs(velocity) > FLING;
    if (isFar && distance < 0 && stop < last) return moveTo(stop + 1);
    if (isFar && distance > 0 && stop > 0 && distance < reach / 2) return moveTo(stop - 1);
    if (isFar && distance > 0 && isClosable) {
      navigation.goBack();
      // A screen may refuse to close.
      requestAnimationFrame(() => navigation.isFocused() && rest());
      return;
    }
    moveTo(stop);
  };

  const pan = dragUpAndDown({
    onMove: (distance) => {
      if (!scrolls.get()) drag.set(stop < last ? distance : Math.max(distance, 0));
    },
    onRelease: (distance, velocity) => {
      if (!scrolls.get()) settle(distance, velocity);
    },
  });

  useEffect(() => {
    if (restingHeight !== undefined) height.set(withTiming(restingHeight, SETTLE));
  }, [height, restingHeight]);

  useEffect(() => {
    const sheet = sheetRef.current as unknown as HTMLElement;
    const notePress = (event: Event) => {
      scrolls.set(movesItself(event.target as HTMLElement, sheet));
    };
    const grow = () => setStop(last);
    sheet.addEventListener('pointerdown', notePress, true);
    sheet.addEventListener('scroll', grow, true);
    return () => {
      sheet.removeEventListener('pointerdown', notePress, true);
      sheet.removeEventListener('scroll', grow, true);
    };
  }, [last, scrolls]);

  useEffect(() => {
    const sheet = sheetRef.current as unknown as HTMLElement;
    if (!sheet.contains(document.activeElement)) sheet.focus({ preventScroll: true });
  }, []);

  const hasStops = stops.length > 0;
  useEffect(
    () => (hasStops ? undefined : followContents(sheetRef.current as unknown as HTMLElement)),
    [hasStops],
  );
  const sheetStyle = useAnimatedStyle(() => {
    const distance = drag.get();
    const transform = [{ translateY: Math.max(distance, 0) }];
    return hasStops ? { transform, height: height.get() - Math.min(distance, 0) } : { transform };
  });

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => size.set(nativeEvent.layout.height);
  return { sheetRef, pan, sheetStyle, onLayout };
}

/** A sheet that is as high as its contents animates to a new height. */
function followContents(sheet: HTMLElement) {
  let last = sheet.offsetHeight;
  const observer = new ResizeObserver(() => {
    const growth = sheet.offsetHeight - last;
    last = sheet.offsetHeight;
    if (growth === 0) return;
    // While a sheet moves down to a lower height, there would be a gap below it.
    const boxShadow = `0 ${Math.max(0, -growth)}px 0 ${getComputedStyle(sheet).backgroundColor}`;
    sheet.animate(
      [
        { transform: `translateY(${growth}px)`, boxShadow },
        { transform: 'none', boxShadow },
      ],
      { ...SETTLE, easing: 'ease-out', composite: 'add' },
    );
  });
  observer.observe(sheet);
  return () => observer.disconnect();
}

interface DragListeners {
  onMove(distance: number): void;
  onRelease(distance: number, velocity: number): void;
}

const dragUpAndDown = ({ onMove, onRelease }: DragListeners) =>
  Gesture.Pan()
    .runOnJS(true)
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => onMove(translationY))
    .onEnd(({ translationY, velocityY }) => onRelease(translationY, velocityY));

/** Whether a drag that starts here belongs to a list or a text field in the sheet. */
function movesItself(pressed: HTMLElement, sheet: HTMLElement) {
  for (
    let element: HTMLElement | null = pressed;
    element && element !== sheet;
    element = element.parentElement
  ) {
    if (element.matches('input, textarea')) return true;
    const isScroller = /auto|scroll/.test(getComputedStyle(element).overflowY);
    if (isScroller && element.scrollHeight > element.clientHeight) return true;
  }
  return false;
}
