import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { BASE_THEME_STYLE, MAX_BUBBLE_WIDTH } from '#/components/chats/chatTheme';
import { OBText } from '#/components/text/OBText';
import { ChatExternalIdAtom } from '#/states/Chat/chatAtoms';
import { Color } from '#/theme/Color';
import { SystemMessageAvatar } from './SystemMessageAvatar';

interface Props {
  senderStreamUserId?: string | null;
  /** What the sender wrote to go with it. */
  message?: string;
  /** Draws the words in a way of its own. */
  note?: ReactNode;
  isNoteFirst?: boolean;
  label: string;
  onPress(): void;
  /** The card's ground on the sender's own side. */
  ownColour?: string;
  colour?: string;
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Something from the app that somebody has shared into the conversation. */
export function SharedCard({
  senderStreamUserId,
  message,
  note,
  isNoteFirst,
  label,
  onPress,
  ownColour = Color.WHITE_10_SOLID,
  colour = Color.BLACK_81_SOLID,
  pressedOpacity,
  style,
  children,
}: Props) {
  const isMine = useAtomValue(ChatExternalIdAtom) === senderStreamUserId;
  const dimmed = pressedOpacity ?? (isMine ? 0.8 : 0.6);
  const words = !!message && (
    <View style={[styles.note, isMine && !isNoteFirst && { backgroundColor: ownColour }]}>
      {note ?? <OBText variant="15RegularParagraph">{message}</OBText>}
    </View>
  );
  return (
    <View style={[styles.row, isMine && styles.mine]}>
      {!isMine && senderStreamUserId && <SystemMessageAvatar streamUserId={senderStreamUserId} />}
      <View style={[styles.column, isMine && styles.mineColumn]}>
        {isNoteFirst && words}
        <Pressable
          role="button"
          aria-label={label}
          onPress={onPress}
          style={({ pressed }) => [
            styles.card,
            { backgroundColor: isMine ? ownColour : colour },
            style,
            pressed && { opacity: dimmed },
          ]}
        >
          {children}
        </Pressable>
        {!isNoteFirst && words}
      </View>
    </View>
  );
}

const bubble = StyleSheet.flatten(BASE_THEME_STYLE.bubble);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  mine: { justifyContent: 'flex-end' },
  column: { flexShrink: 1, maxWidth: MAX_BUBBLE_WIDTH, alignItems: 'flex-start', gap: 4 },
  mineColumn: { alignItems: 'flex-end' },
  card: { ...bubble, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  note: { ...bubble, maxWidth: '100%', paddingHorizontal: 12, paddingVertical: 8 },
});
