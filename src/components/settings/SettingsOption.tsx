import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

interface SettingsOptionProps {
  label: string;
  sublabel?: string;
  onPress?(): unknown;
  /** Dims the arrow; the row still answers. */
  disabled?: boolean;
}

/** A row of a settings menu. */
export const SettingsOption = ({ label, sublabel, onPress, disabled = false }: SettingsOptionProps) => (
  <PressableOpacity
    haptic="selection"
    hitSlop={0}
    style={SettingsOptionStyles.row}
    onPress={onPress && (() => void onPress())}
  >
    <View style={SettingsOptionStyles.labels}>
      <OBText variant="14BoldParagraph">{label}</OBText>
      {!!sublabel && (
        <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
          {sublabel}
        </OBText>
      )}
    </View>
    <Icon name="rightArrow" size={12} color={disabled ? Color.WHITE_20 : Color.WHITE_95_SOLID} />
  </PressableOpacity>
);

export const SettingsOptionStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING_HORIZONTAL[12],
    paddingVertical: SPACING_VERTICAL[16],
  },
  labels: { flexShrink: 1, gap: SPACING_VERTICAL[4] },
});
