import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';

const GROUND = Color.BLACK_90_SOLID;
const SIDES = 16;

export const PlayerBottomSheetStyles = StyleSheet.create({
  backgroundStyle: { backgroundColor: GROUND },
  contentContainer: { paddingHorizontal: SIDES, backgroundColor: GROUND },
  footer: { height: 90 },
  handleContainer: {
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Color.WHITE_5,
    backgroundColor: GROUND,
  },
  handleIndicator: { width: 54, height: 2, borderRadius: 2, backgroundColor: Color.WHITE_10 },
});

/** For the lists that open from the preview. */
export const PlayerListStyles = StyleSheet.create({
  contentContainer: { paddingHorizontal: SIDES, paddingTop: 8, backgroundColor: GROUND },
});
