import { StyleSheet } from 'react-native';

import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { getNavigationBarHeight } from '#/hooks/layout/getNavigationBarHeight';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

/** Small phones have everything closer together, so that the balance above the sheet and its button both fit. */
const ROOM = isSmallDevice()
  ? { belowBalance: 8, top: SPACING_VERTICAL[12], abovePayment: SPACING_VERTICAL[12], payment: 215 }
  : { belowBalance: 65 - 32, top: SPACING_VERTICAL[20], abovePayment: SPACING_VERTICAL[40], payment: 270 };

/** What the purchase and the claim sheet share. */
export const sheetStyles = StyleSheet.create({
  sheet: { paddingTop: ROOM.top, paddingHorizontal: SPACING_HORIZONTAL[16] },
  balance: { alignSelf: 'center', marginBottom: ROOM.belowBalance },
  payment: {
    minHeight: ROOM.payment,
    paddingTop: ROOM.abovePayment,
    paddingBottom: SPACING_VERTICAL[12],
  },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING_HORIZONTAL[8],
  },
  button: {
    marginTop: SPACING_VERTICAL[20],
    marginBottom: SPACING_VERTICAL[20] + getNavigationBarHeight(),
  },
});
