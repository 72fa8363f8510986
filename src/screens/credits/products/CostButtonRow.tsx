import { StyleSheet, View } from 'react-native';

import { ObluneTabButton } from '#/components/buttons/ObluneTabButton';
import { Color } from '#/theme/Color';

interface Props {
  options: readonly string[];
  selectedOption: string;
  onSelect(option: string): void;
  accentColor: string;
  dimmedColor: string;
}

export const CostButtonRow = ({ options, selectedOption, onSelect, accentColor, dimmedColor }: Props) => (
  <View style={styles.row}>
    {options.map((option) => {
      const isSelected = option === selectedOption;
      return (
        <ObluneTabButton
          key={option}
          haptic="selection"
          aria-pressed={isSelected}
          label={option}
          labelStyle={{ color: isSelected ? Color.WHITE_95_SOLID : accentColor }}
          onPress={() => onSelect(option)}
          style={[styles.option, { backgroundColor: isSelected ? accentColor : dimmedColor }]}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, option: { flex: 1 } });
