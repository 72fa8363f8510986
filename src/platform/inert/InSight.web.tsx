import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** An edge alone touches the screen already. */
const LEAST_SHARE = 0.01;

/** Holds what moves in from beside the screen. It can be reached and pressed as soon as it begins to show. */
export function InSight(props: Pick<ViewProps, 'children' | 'style'>) {
  const ref = useRef<View>(null);
  useEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    const observer = new IntersectionObserver(
      (changes) => {
        const { boundingClientRect, intersectionRatio } = changes.at(-1)!;
        // A covered screen has no size, and is out of reach as a whole.
        if (boundingClientRect.width > 0) element.inert = intersectionRatio < LEAST_SHARE;
      },
      { threshold: LEAST_SHARE },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return <View ref={ref} {...props} />;
}
