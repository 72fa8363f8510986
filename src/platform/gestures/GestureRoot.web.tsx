import { useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { dragByMouse } from './dragByMouse';

dragByMouse();

function isInStrip(element: HTMLElement | null): boolean {
  if (!element) return false;
  const canScroll = element.scrollWidth > element.clientWidth;
  return (canScroll && getComputedStyle(element).overflowX === 'auto') || isInStrip(element.parentElement);
}

/**
 * In the browser each gesture listens to its own element. What scrolls sideways keeps its finger, which would turn
 * the pages around it as well.
 */
export function GestureRoot({ children }: PropsWithChildren) {
  const isKept = useRef(false);
  const begin = ({ target }: GestureResponderEvent) => {
    isKept.current = isInStrip(target as unknown as HTMLElement);
    return false;
  };
  const move = (event: GestureResponderEvent) => {
    if (isKept.current) event.stopPropagation();
    return false;
  };
  return (
    <View onStartShouldSetResponderCapture={begin} onMoveShouldSetResponderCapture={move} style={styles.root}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
