import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';

export const SettingsStyles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-start', marginHorizontal: 16 },
  options: { flexGrow: 1 },
  footer: { flexDirection: 'row', justifyContent: 'center', marginTop: 16 },
  webview: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
});
