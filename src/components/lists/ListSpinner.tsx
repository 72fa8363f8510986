import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';

export const SPINNER_HEIGHT = 52;

/** Stands where more rows will stand. It turns only while they load: out of sight, too, it would cost every frame. */
export const ListSpinner = ({ isLoading = true }) => (
  <View style={styles.spinner}>{isLoading && <ObluneActivityIndicator size="small" />}</View>
);

const styles = StyleSheet.create({
  spinner: { height: SPINNER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
