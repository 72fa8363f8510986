import { StyleSheet, View } from 'react-native';

import { ObluneTabButton } from '#/components/buttons/ObluneTabButton';
import { Color } from '#/theme/Color';

interface Colors {
  accentColor: string;
  dimmedColor: string;
  /** Of the labels that aren't selected. */
  inkColor: string;
}

interface Props extends Colors {
  options: readonly string[];
  selectedOption: string;
  onSelect(option: string): void;
}

export const CostButtonRow = ({ options, selectedOption, onSelect, ...colors }: Props) => (
  <View style={styles.row}>
    {options.map((option) => (
      <CostButton
        key={option}
        label={option}
        isSelected={option === selectedOption}
        onPress={() => onSelect(option)}
        {...colors}
      />
    ))}
  </View>
);

interface CostButtonProps extends Colors {
  label: string;
  isSelected: boolean;
  onPress(): void;
}

const CostButton = ({ label, isSelected, onPress, accentColor, dimmedColor, inkColor }: CostButtonProps) => (
  <ObluneTabButton
    haptic="selection"
    aria-pressed={isSelected}
    label={label}
    labelStyle={{ color: isSelected ? Color.BLACK_90_SOLID : inkColor }}
    onPress={onPress}
    style={[styles.option, { backgroundColor: isSelected ? accentColor : dimmedColor }]}
  />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, option: { flex: 1 } });
