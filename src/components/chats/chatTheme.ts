import { StyleSheet, type ViewStyle } from 'react-native';

import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';

export const BUTTON_HEIGHT = 32;
export const SEND_MESSAGE_BUTTON_WIDTH = 52;
export const AVATAR_SIZE_ON_INPUT = 28;
export const PADDING_VERTICAL_ON_INPUT = 6;

export const MESSAGE_AVATAR_SIZE = 28;
export const MAX_BUBBLE_WIDTH = Math.round(ScreenWidth * 0.77);
/** Messages are set with a little more line spacing than other texts. */
const MESSAGE_LINE_HEIGHT = 19;

const SIDE = 12;
const BESIDE_AVATAR = SIDE + MESSAGE_AVATAR_SIZE + 8;
const CORNERS: ViewStyle = { borderRadius: 16, borderCurve: 'continuous' };

/** How every message is drawn. */
export const BASE_THEME_STYLE = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingLeft: BESIDE_AVATAR, paddingRight: SIDE, paddingTop: 2 },
  endOfGroup: { paddingBottom: 8 },
  avatar: { position: 'absolute', left: SIDE, bottom: 8 },
  bubble: {
    ...CORNERS,
    maxWidth: MAX_BUBBLE_WIDTH,
    overflow: 'hidden',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  text: {
    ...FontStyles['15RegularParagraph'],
    lineHeight: MESSAGE_LINE_HEIGHT,
    paddingHorizontal: 12,
    paddingVertical: 8,
    color: Color.WHITE_95_SOLID,
  },
  mention: { fontFamily: FontStyles['15BoldParagraph'].fontFamily },
  link: { textDecorationLine: 'underline' },
  reply: {
    ...CORNERS,
    borderBottomLeftRadius: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 4,
    marginBottom: 0,
    padding: 8,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  reactions: {
    ...CORNERS,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: -7,
    marginLeft: 5,
    paddingHorizontal: 8,
    paddingVertical: 3,
    backgroundColor: Color.BLACK_86_SOLID,
    // Cuts the pill out of the bubble that it hangs on.
    boxShadow: `0 0 0 2px ${Color.BLACK_90_SOLID}`,
  },
  reactionCount: { fontVariant: ['tabular-nums'] },
});

/** What differs on the signed-in user's own messages. */
export const MY_MESSAGE_THEME = StyleSheet.create({
  row: { alignItems: 'flex-end', paddingLeft: BESIDE_AVATAR, paddingRight: SIDE, paddingTop: 2 },
  bubble: { ...StyleSheet.flatten(BASE_THEME_STYLE.bubble), backgroundColor: Color.STAR_BLUE },
});
