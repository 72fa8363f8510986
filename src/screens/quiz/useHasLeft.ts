import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Tells whether the screen has been left. It stays alive while it slides away, but a sign-out just removes it. */
export function useHasLeft() {
  const screen = useNavigation();
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    const leave = () => void (isLeft.current = true);
    const stopListening = screen.addListener('beforeRemove', leave);
    return () => {
      stopListening();
      leave();
    };
  }, [screen]);
  return () => isLeft.current;
}
