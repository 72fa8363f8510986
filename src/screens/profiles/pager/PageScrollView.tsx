import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { PAGE_SCROLL, SCROLL_VIEW_STYLE } from '#/platform/pager/pageScroll';
import type { PageInputs } from './PagerPage';

interface Props extends Pick<PageInputs, 'headerHeight' | 'minHeight' | 'scrollElRef' | 'onScroll'> {
  topOffset?: number;
  bottomOffset?: number;
  /** Between its parts. */
  gap?: number;
  children: ReactNode;
}

/** A page with a single column. */
export const PageScrollView = ({
  headerHeight,
  minHeight,
  scrollElRef,
  onScroll,
  topOffset = 0,
  bottomOffset = 0,
  gap,
  children,
}: Props) => (
  <Animated.ScrollView
    ref={scrollElRef}
    onScroll={onScroll}
    {...PAGE_SCROLL}
    style={SCROLL_VIEW_STYLE}
    contentContainerStyle={{
      paddingTop: headerHeight + topOffset,
      paddingBottom: bottomOffset,
      minHeight,
      gap,
    }}
  >
    {children}
  </Animated.ScrollView>
);
