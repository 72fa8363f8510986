import { useEffect, useRef, useState, type PropsWithChildren } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useFrame } from '#/platform/frame';
import { useIsPastDoubleTap } from '#/platform/gestures/useIsPastDoubleTap';
import { Color } from '#/theme/Color';
import { useFocusReturn } from './useFocusReturn';

const ENTER_MS = 200;
const LEAVE_MS = 150;

/**
 * Shows a dialog until `close`, animates it out, and only then passes on the answer. The first answer counts.
 */
export function useClosing<Answer>(onClosed: (answer: Answer) => void) {
  const [isOpen, setIsOpen] = useState(true);
  const isAnswered = useRef(false);
  const close = (answer: Answer) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setIsOpen(false);
    setTimeout(() => onClosed(answer), LEAVE_MS);
  };
  return { isOpen, close };
}

interface DialogFrameProps {
  isOpen: boolean;
  label: string;
  placement: 'middle' | 'bottom';
  /** The system's back. */
  onBack(): void;
  onPressOutside?(): void;
  /** It is on the screen; only now can something in it take the focus. */
  onShow?(): void;
}

export function DialogFrame({
  isOpen,
  label,
  placement,
  onBack,
  onPressOutside,
  onShow,
  children,
}: PropsWithChildren<DialogFrameProps>) {
  const { height } = useFrame();
  const isSheet = placement === 'bottom';
  const isReady = useIsPastDoubleTap();
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(isOpen ? 1 : 0, { duration: isOpen ? ENTER_MS : LEAVE_MS }));
  }, [isOpen, shown]);
  const fade = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - shown.get()) * height }] }));
  useFocusReturn();

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onRequestClose={onBack}
      onShow={onShow}
    >
      <Animated.View
        style={[styles.backdrop, fade]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={isReady ? onPressOutside : undefined}
      />
      <KeyboardAvoidingView
        behavior="padding"
        collapsable={false}
        pointerEvents={isReady ? 'box-none' : 'none'}
        style={[styles.room, isSheet ? styles.bottom : styles.middle]}
      >
        <Animated.View tabIndex={-1} style={isSheet ? [styles.sheet, slide] : [styles.card, fade]}>
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Color.BLACK_70 },
  room: { flex: 1 },
  middle: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40 },
  bottom: { justifyContent: 'flex-end' },
  sheet: { outlineStyle: 'solid', outlineWidth: 0 },
  card: {
    width: '100%',
    maxWidth: 320,
    borderRadius: 16,
    overflow: 'hidden',
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: Color.BLACK_81_SOLID,
  },
});
