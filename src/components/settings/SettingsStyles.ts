import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

/** What all settings screens share. */
export const SettingsStyles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-start', marginHorizontal: SPACING_HORIZONTAL[16] },
  options: { flexGrow: 1 },
  footer: { flexDirection: 'row', justifyContent: 'center', marginTop: SPACING_VERTICAL[16] },
  webview: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
});
