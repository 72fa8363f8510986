import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';

export const PagesStyles = StyleSheet.create({
  formContainer: { width: '100%', gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  error: { color: Color.ORANGE, textAlign: 'center' },
});
