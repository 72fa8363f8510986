import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const REST_MS = 300;
/** The first screen of a stack has no transition, so its event never comes. */
const LONGEST_TRANSITION_MS = 700;

/** True once the screen's transition has ended and a moment has passed. */
export function useHasScreenTransitionEnded() {
  const navigation = useNavigation();
  const [hasScreenTransitionEnded, setHasEnded] = useState(false);

  useEffect(() => {
    let timer = setTimeout(() => setHasEnded(true), LONGEST_TRANSITION_MS + REST_MS);
    const unsubscribe = navigation.addListener('transitionEnd' as never, () => {
      clearTimeout(timer);
      timer = setTimeout(() => setHasEnded(true), REST_MS);
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [navigation]);

  return { hasScreenTransitionEnded };
}
