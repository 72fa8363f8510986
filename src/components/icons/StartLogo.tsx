import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';
import { Icon } from './Icon';

/** As the page itself and the system's splash show it, so that it stands still while one takes over from the other. */
export const StartLogo = () => (
  <View style={styles.place}>
    <Icon name="ObluneLogo" width={80} color={Color.WHITE} />
  </View>
);

const styles = StyleSheet.create({ place: { width: 80, height: 48 } });
