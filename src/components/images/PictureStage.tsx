import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { takePicture, type PictureOptions } from '#/platform/view-picture';
import { createArrivals, StageContext } from './StageContext';

export interface PictureStageHandle {
  /** Waits for the pictures in the drawing, though not for ever. Resolves with a data address. */
  take(options: PictureOptions): Promise<string>;
}

interface Props {
  ref: Ref<PictureStageHandle>;
  /** In points; that of the drawing itself when not given. */
  size?: { width: number; height: number };
  children: ReactNode;
}

/**
 * Holds a drawing behind everything else. It may be inside an invisible view, but not inside a scrolling one.
 */
export function PictureStage({ ref, size, children }: Props) {
  const drawing = useRef<View>(null);
  const [arrivals] = useState(createArrivals);
  useImperativeHandle(
    ref,
    () => ({
      async take(options) {
        await arrivals.all();
        if (!drawing.current) throw new Error('The drawing has gone');
        return takePicture(drawing.current, options);
      },
    }),
    [arrivals],
  );
  return (
    <StageContext value={arrivals}>
      <View
        ref={drawing}
        aria-hidden
        // Without a native view of its own there would be nothing to capture.
        collapsable={false}
        pointerEvents="none"
        style={[styles.drawing, size]}
      >
        {children}
      </View>
    </StageContext>
  );
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute', top: 0, left: 0, zIndex: -1000, overflow: 'hidden' },
});
