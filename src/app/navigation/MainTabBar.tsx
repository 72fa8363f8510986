import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { BottomTabBar, type TabExtras } from '#/components/navigation/BottomTabBar';
import { DynamicTabNavigator } from '#/components/navigation/DynamicTabNavigator';
import { DynamicAvatar } from '#/components/player/DynamicAvatar';
import { useActivityTabCounts } from '#/hooks/notifications/useActivityTabCounts';
import { useIsPlayerActive } from '#/hooks/player/useAudioPlayerState';
import { useWorldCupIntroSheetTabLongPress } from '#/hooks/quiz/useWorldCupIntroSheet';
import type { TabName } from '#/navigation/openInTab';
import { laterPart } from '#/platform/loading/laterPart';
import { TotalUnreadCount } from '#/states/Chat/unreadCountAtoms';
import { LastActivityTabCountsRefetchedTimestampAtom } from '#/states/Navigation/activityAtoms';

const VideoUploadBanner = laterPart(() => import('#/screens/posts/upload/VideoUploadBanner'));

/** Joins what the features add to the tab bar: counts, long presses, and what floats above it. */
export function MainTabBar(props: BottomTabBarProps) {
  const { routes, index } = props.state;
  const isActivityOpen = routes[index]?.name === ('ActivityStack' satisfies TabName);
  const isPlayerShown = useIsPlayerActive();
  const unreadMessages = useAtomValue(TotalUnreadCount);
  const { friendsCount, viewersCount } = useActivityTabCounts();
  const setLastVisit = useSetAtom(LastActivityTabCountsRefetchedTimestampAtom);

  // Before the first visit it is only the time of this start, which the next one has to know.
  useEffect(() => setLastVisit((start) => start), [setLastVisit]);
  useEffect(() => {
    if (!isActivityOpen) return;
    return () => setLastVisit(new Date().toISOString());
  }, [isActivityOpen, setLastVisit]);

  const extras: { [Tab in TabName]?: TabExtras } = {
    ChatsStack: { count: unreadMessages },
    MusicQuizStack: useWorldCupIntroSheetTabLongPress(),
    ActivityStack: { count: isActivityOpen ? 0 : friendsCount + viewersCount },
  };
  return (
    <BottomTabBar {...props} extras={extras}>
      <DynamicTabNavigator isShown={isPlayerShown}>
        <DynamicAvatar />
      </DynamicTabNavigator>
      <VideoUploadBanner />
    </BottomTabBar>
  );
}
