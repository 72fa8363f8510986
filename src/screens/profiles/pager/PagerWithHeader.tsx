import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';

import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { Pager, type PageHand, type PagerHandle } from '#/platform/pager';
import { HeaderHandle } from '#/platform/pager/HeaderHandle';
import { ScrollLinked } from '#/platform/scroll-linked';
import { PagerPage, type PageInputs } from './PagerPage';
import { PagerTabBar, type PagerTab } from './PagerTabBar';

/** What shows at least of a page that is turned to, below its tabs. */
const LEAST_VIEW = 112;

interface Props {
  items: readonly PagerTab[];
  renderHeader(inputs: { setMinimumHeight(height: number): void }): ReactNode;
  /** How far the page that shows has scrolled; negative while it is pulled down past its top. */
  scrollY: SharedValue<number>;
  /** Where `hand` wants the visible page. */
  steer: SharedValue<number>;
  hand: PageHand;
  /** Lies over the pages. */
  renderOverlay(inputs: { headerHeight: number }): ReactNode;
  /** One for each tab, in their order. */
  children: readonly ((inputs: PageInputs) => ReactNode)[];
}

/** Pages that scroll by themselves, under one header that they share. */
export function PagerWithHeader({
  items,
  renderHeader,
  scrollY,
  steer,
  hand,
  renderOverlay,
  children,
}: Props) {
  const pager = useRef<PagerHandle>(null);
  const position = useSharedValue(0);
  const playerHeight = useAdjustedBottomTabBarHeight();

  const [selectedPage, setSelectedPage] = useState(0);
  const [roomHeight, setRoomHeight] = useState(0);
  const [headerOnlyHeight, setHeaderOnlyHeight] = useState(0);
  const [tabBarHeight, setTabBarHeight] = useState(0);
  const [minimumHeight, setMinimumHeight] = useState(0);

  const collapse = Math.max(headerOnlyHeight - minimumHeight, 0);
  const headerHeight = headerOnlyHeight + tabBarHeight;
  const isMeasured = roomHeight > 0 && headerOnlyHeight > 0 && tabBarHeight > 0;

  const pullStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(-scrollY.get(), 0) }],
  }));

  const select = (index: number) => {
    hand.stop();
    pager.current?.showPage(index);
  };
  const turnTo = (index: number) => {
    setSelectedPage(index);
    const shown = roomHeight - playerHeight - headerHeight + scrollY.get();
    if (shown < LEAST_VIEW) hand.turn(LEAST_VIEW - shown);
  };
  return (
    <View style={styles.room} onLayout={keepHeight(setRoomHeight)}>
      <Animated.View style={[styles.pages, pullStyle]}>
        {/* Read before the pages, which it covers. */}
        <ScrollLinked scrollY={scrollY} at={[0, collapse]} translateY={[0, -collapse]} style={styles.header}>
          <HeaderHandle hand={hand}>
            <View onLayout={keepHeight(setHeaderOnlyHeight)}>{renderHeader({ setMinimumHeight })}</View>
            <PagerTabBar
              items={items}
              selectedPage={selectedPage}
              dragProgress={position}
              onSelect={select}
              onLayout={keepHeight(setTabBarHeight)}
            />
          </HeaderHandle>
        </ScrollLinked>
        <Pager ref={pager} position={position} hand={hand} onSelect={turnTo}>
          {children.map((render, index) => (
            <View key={items[index]?.key} collapsable={false} style={styles.pages}>
              {isMeasured && (
                <PagerPage
                  index={index}
                  position={position}
                  scrollY={scrollY}
                  steer={steer}
                  collapse={collapse}
                  inputs={{
                    headerHeight,
                    tabBarHeight,
                    isFocused: index === selectedPage,
                    minHeight: roomHeight + collapse,
                  }}
                  render={render}
                />
              )}
            </View>
          ))}
        </Pager>
      </Animated.View>
      {renderOverlay({ headerHeight })}
    </View>
  );
}

/** In half points, or a tiny change would lay out every page again. */
const keepHeight =
  (keep: (height: number) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    keep(Math.round(layout.height * 2) / 2);

const styles = StyleSheet.create({
  room: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1 },
  // Of two that begin at the same place, Android reads the taller one first.
  header: { position: 'absolute', top: -1, left: 0, right: 0, zIndex: 1, paddingTop: 1 },
});
