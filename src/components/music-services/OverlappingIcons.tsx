import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';

const OVERLAP = 4;

export const OverlappingIcons = ({ icons, size }: { icons: readonly IconName[]; size: number }) => (
  <View style={styles.row}>
    {icons.map((icon, place) => (
      <View key={icon} style={{ zIndex: icons.length - place, marginLeft: place > 0 ? -OVERLAP : 0 }}>
        <Icon name={icon} size={size} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
