import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import type { TabName } from '#/navigation/openInTab';
import { TAB_BAR_HEIGHT } from '#/navigation/tabBarMetrics';
import { Color } from '#/theme/Color';
import { ChatsTabIcon } from './ChatsTabIcon';
import { TabBadge } from './TabBadge';

const ICON_SIZE = 26;

/** What screen readers say, and the icon at rest and while the tab is open. */
const TABS: Record<TabName, [label: string, atRest: IconName, selected: IconName]> = {
  MusicFeedStack: ['Feed', 'tabMusicFeed', 'tabMusicFeedSelected'],
  HomeStack: ['Home', 'tabHome', 'tabHomeSelected'],
  ChatsStack: ['Chats', 'tabChats', 'tabChatsSelected'],
  MusicQuizStack: ['Quiz', 'tabMusicQuiz', 'tabMusicQuizSelected'],
  ActivityStack: ['Activity', 'tabActivity', 'tabActivitySelected'],
};

interface Props {
  tab: TabName;
  isSelected: boolean;
  count?: number;
  onPress(): void;
  onLongPress?: () => void;
}

export function BottomTabBarItem({ tab, isSelected, count = 0, onPress, onLongPress }: Props) {
  const [label, atRest, selected] = TABS[tab];
  const TabIcon = tab === 'ChatsStack' ? ChatsTabIcon : Icon;
  return (
    <PressableOpacity
      role="tab"
      aria-selected={isSelected}
      accessibilityLabel={count > 0 ? `${label}, ${count} new` : label}
      haptic="selection"
      hapticLongPress="longPress"
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.item}
    >
      <View>
        <TabIcon
          name={isSelected ? selected : atRest}
          size={ICON_SIZE}
          color={isSelected ? Color.WHITE_95_SOLID : Color.WHITE_50}
        />
        <TabBadge count={count} />
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
