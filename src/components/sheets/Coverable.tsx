import { useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useInert } from '#/platform/inert';
import { MainStyles } from '#/theme/layout';

interface CoverableProps {
  isCovered: boolean;
  /** Lies above what was drawn before, and lets touches outside its content through. */
  isLayer?: boolean;
}

/** What may lie below a modal sheet: it stays visible then, but neither keys nor screen readers reach it. */
export function Coverable({ isCovered, isLayer, children }: PropsWithChildren<CoverableProps>) {
  const ref = useRef<View>(null);
  useInert(ref, isCovered);
  return (
    <View
      ref={ref}
      // Otherwise Android has this view only while it is covered: all in it would be taken out, and put back, each time.
      collapsable={false}
      aria-hidden={isCovered}
      pointerEvents={isLayer ? 'box-none' : 'auto'}
      style={isLayer ? StyleSheet.absoluteFill : MainStyles.fill}
    >
      {children}
    </View>
  );
}
