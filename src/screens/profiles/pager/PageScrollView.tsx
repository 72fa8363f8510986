import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { PAGE_SCROLL, SCROLL_VIEW_STYLE } from '#/platform/pager/pageScroll';
import { CONTENT_BOTTOM_OFFSET, CONTENT_TOP_OFFSET } from '../tabs';
import type { PageInputs } from './PagerPage';

interface Props extends Pick<PageInputs, 'headerHeight' | 'minHeight' | 'scrollElRef' | 'onScroll'> {
  /** What floats over its end, above the player. */
  coveredBelow?: number;
  gap?: number;
  children: ReactNode;
}

export function PageScrollView({
  headerHeight,
  minHeight,
  scrollElRef,
  onScroll,
  coveredBelow = 0,
  gap,
  children,
}: Props) {
  const playerHeight = useAdjustedBottomTabBarHeight();
  return (
    <Animated.ScrollView
      ref={scrollElRef}
      onScroll={onScroll}
      {...PAGE_SCROLL}
      style={SCROLL_VIEW_STYLE}
      contentContainerStyle={{
        paddingTop: headerHeight + CONTENT_TOP_OFFSET,
        paddingBottom: playerHeight + coveredBelow + CONTENT_BOTTOM_OFFSET,
        minHeight,
        gap,
      }}
    >
      {children}
    </Animated.ScrollView>
  );
}
