import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  type AnimatedRef,
  type ScrollHandlerProcessed,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

import { linkScroll } from '#/platform/scroll-linked';
import { NOBODY } from './usePageHand';

/** What each page gets. It gives both handles to its one vertical scroll view, and leaves `headerHeight` free above its content. */
export interface PageInputs {
  headerHeight: number;
  tabBarHeight: number;
  isFocused: boolean;
  scrollElRef: AnimatedRef<any>;
  onScroll: ScrollHandlerProcessed;
  /** With less content than this, the header couldn't scroll away. */
  minHeight: number;
}

interface Props {
  index: number;
  position: SharedValue<number>;
  scrollY: SharedValue<number>;
  steer: SharedValue<number>;
  /** How far the header can scroll away. */
  collapse: number;
  inputs: Omit<PageInputs, 'scrollElRef' | 'onScroll'>;
  render(inputs: PageInputs): ReactNode;
}

/**
 * Ties one page's scrolling to the header: the visible page leads, the others follow while the pager moves.
 */
export function PagerPage({ index, position, scrollY, steer, collapse, inputs, render }: Props) {
  const scrollElRef = useAnimatedRef<any>();
  const offset = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    offset.set(y);
    const isPulled = scrollY.get() < 0 && y <= 0;
    if (Math.round(position.get()) === index && !isPulled) scrollY.set(y);
  });

  /**
   * Scrolls the page to where the leader left the header; once the header is hidden, the page keeps its own
   * position.
   */
  const follow = (leader: number) => {
    'worklet';
    const y = leader < collapse ? leader : Math.max(offset.get(), collapse);
    if (Math.abs(y - offset.get()) < 0.5) return;
    offset.set(y);
    scrollTo(scrollElRef, 0, y, false);
  };

  useAnimatedReaction(
    () => Math.round(position.get()) === index,
    (leads, led) => {
      if (!leads || led) return;
      // The pages can change without a single frame in between.
      follow(Math.max(scrollY.get(), 0));
      scrollY.set(offset.get());
    },
  );

  useAnimatedReaction(
    () => (Math.round(position.get()) === index ? steer.get() : NOBODY),
    (y) => {
      if (y !== NOBODY) scrollTo(scrollElRef, 0, y, false);
    },
  );

  useAnimatedReaction(
    () => {
      const nearest = Math.round(position.get());
      return nearest !== index && nearest !== position.get() ? Math.max(scrollY.get(), 0) : null;
    },
    (leader) => {
      if (leader !== null) follow(leader);
    },
  );

  const lastCollapse = useRef(collapse);
  useEffect(() => {
    const growth = collapse - lastCollapse.current;
    lastCollapse.current = collapse;
    if (growth === 0) return;
    // While the header is hidden, its new height must not push what is being read.
    scheduleOnUI(() => {
      'worklet';
      if (offset.get() > 0 && offset.get() >= collapse - growth)
        scrollTo(scrollElRef, 0, offset.get() + growth, false);
    });
  }, [collapse, offset, scrollElRef]);

  const { isFocused } = inputs;
  useEffect(() => {
    if (isFocused) return linkScroll(scrollY, scrollElRef.current?.getScrollableNode());
  }, [isFocused, scrollElRef, scrollY]);

  return (
    <View collapsable={false} aria-hidden={!isFocused} style={styles.page}>
      {render({ ...inputs, scrollElRef, onScroll })}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
