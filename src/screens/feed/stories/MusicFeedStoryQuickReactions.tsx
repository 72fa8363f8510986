import { StyleSheet, View } from 'react-native';

import { MUSIC_FEED_STORIES_QUICK_MESSAGES } from '#/components/chats/quick-messages/quickMessages';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { KEEPS_FOCUS } from '#/platform/keyboard';
import { Color } from '#/theme/Color';

interface Props {
  /** Until it has been answered, no other one is sent. */
  isSending: boolean;
  onPressReaction(text: string): void;
}

export const MusicFeedStoryQuickReactions = ({ isSending, onPressReaction }: Props) => (
  <View {...KEEPS_FOCUS} collapsable={false} style={[styles.row, isSending && styles.waiting]}>
    {MUSIC_FEED_STORIES_QUICK_MESSAGES.map((text) => (
      <PressableOpacity
        key={text}
        haptic="impactMedium"
        accessibilityLabel={text}
        // Not on the row: Android would go on calling it busy, as it has no name of its own.
        aria-busy={isSending}
        onPress={() => onPressReaction(text)}
        style={styles.pill}
      >
        <View style={styles.margin} />
        <OBText variant="16RegularParagraph">{text}</OBText>
        <View style={styles.margin} />
      </PressableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 2 },
  waiting: { opacity: 0.5 },
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    borderRadius: 20,
    backgroundColor: Color.BLACK_80,
  },
  // Gives way to large letters.
  margin: { flexShrink: 1, width: 12 },
});
