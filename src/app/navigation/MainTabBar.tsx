import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useAtomValue } from 'jotai';

import { BottomTabBar } from '#/components/navigation/BottomTabBar';
import { TotalUnreadCount } from '#/states/Chat/unreadCountAtoms';

/** Joins what the features add to the tab bar: counts, long presses, and what floats above it. */
export function MainTabBar(props: BottomTabBarProps) {
  const unreadMessages = useAtomValue(TotalUnreadCount);
  return <BottomTabBar {...props} extras={{ ChatsStack: { count: unreadMessages } }} />;
}
