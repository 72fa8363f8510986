import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';

/** Stands where more rows will stand. */
export const ListSpinner = () => (
  <View style={styles.spinner}>
    <ObluneActivityIndicator size="small" />
  </View>
);

const styles = StyleSheet.create({
  spinner: { alignItems: 'center', paddingVertical: 16 },
});
