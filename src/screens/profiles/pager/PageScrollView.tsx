import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { PAGE_SCROLL, SCROLL_VIEW_STYLE } from '#/platform/pager/pageScroll';
import { CONTENT_TOP_OFFSET } from '../tabs';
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
  const paddingBottom = useContentBottomPadding();
  return (
    <Animated.ScrollView
      ref={scrollElRef}
      onScroll={onScroll}
      {...PAGE_SCROLL}
      style={SCROLL_VIEW_STYLE}
      contentContainerStyle={{
        paddingTop: headerHeight + CONTENT_TOP_OFFSET,
        paddingBottom: paddingBottom + coveredBelow,
        minHeight,
        gap,
      }}
    >
      {children}
    </Animated.ScrollView>
  );
}
