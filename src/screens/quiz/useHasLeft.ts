import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Tells whether the screen has been left. It stays alive while it slides away. */
export function useHasLeft() {
  const screen = useNavigation();
  const isLeft = useRef(false);
  useEffect(() => screen.addListener('beforeRemove', () => void (isLeft.current = true)), [screen]);
  return () => isLeft.current;
}
