import { StyleSheet } from 'react-native';

import { GAP_BETWEEN_FIELDS } from '#/components/auth-form/FormField';

export const PagesStyles = StyleSheet.create({
  formContainer: { width: '100%', gap: GAP_BETWEEN_FIELDS, paddingHorizontal: 16, paddingVertical: 24 },
});
