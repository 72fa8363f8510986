import { StyleSheet } from 'react-native';

export const PICTURE_SIZE = 64;
const SPACING_VERTICAL = 8;

/** The height of every row in the chats tab. */
const DIRECT_MESSAGES_PREVIEW_HEIGHT = PICTURE_SIZE + 2 * SPACING_VERTICAL;

export const rowStyles = StyleSheet.create({
  row: { height: DIRECT_MESSAGES_PREVIEW_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
