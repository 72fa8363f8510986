import { StyleSheet } from 'react-native';

import { getNavigationBarHeight } from '#/hooks/layout/getNavigationBarHeight';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

/** What the purchase and the claim sheet share. */
export const sheetStyles = StyleSheet.create({
  sheet: { paddingTop: SPACING_VERTICAL[20], paddingHorizontal: SPACING_HORIZONTAL[16] },
  balance: { alignSelf: 'center', marginBottom: 65 - 32 },
  payment: { minHeight: 270, paddingTop: SPACING_VERTICAL[40] },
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
