import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';

/** What all settings screens share. */
export const SettingsStyles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-start', marginHorizontal: SPACING_HORIZONTAL[16] },
  options: { flexGrow: 1 },
  footer: { flexDirection: 'row', justifyContent: 'center' },
  webview: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
});
