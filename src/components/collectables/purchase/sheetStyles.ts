import { StyleSheet } from 'react-native';

import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { getNavigationBarHeight } from '#/hooks/layout/getNavigationBarHeight';

/** Small phones have everything closer together, so that the balance above the sheet and its button both fit. */
const ROOM = isSmallDevice()
  ? { belowBalance: 8, top: 12, abovePayment: 12, payment: 215 }
  : { belowBalance: 65 - 32, top: 20, abovePayment: 40, payment: 270 };

/** What the purchase and the claim sheet share. */
export const sheetStyles = StyleSheet.create({
  sheet: { paddingTop: ROOM.top, paddingHorizontal: 16 },
  balance: { alignSelf: 'center', marginBottom: ROOM.belowBalance },
  payment: { minHeight: ROOM.payment, paddingTop: ROOM.abovePayment, paddingBottom: 12 },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  button: { marginTop: 20, marginBottom: 20 + getNavigationBarHeight() },
});
