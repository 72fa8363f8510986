import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';

/** Stands where more rows will stand. It turns only while they load: out of sight, too, it would cost every frame. */
export const ListSpinner = ({ isLoading = true }) => (
  <View style={styles.spinner}>{isLoading && <ObluneActivityIndicator size="small" />}</View>
);

const styles = StyleSheet.create({
  spinner: { height: 52, alignItems: 'center', justifyContent: 'center' },
});
