import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { SettingsOptionsCard } from './SettingsOptionsCard';

interface SettingsOptionProps {
  label: string;
  sublabel?: string;
  onPress?(): unknown;
  /** Dims the arrow; the row still answers. */
  disabled?: boolean;
}

/** A row of a settings menu, for a `SettingsOptionsCard`. */
export const SettingsOption = ({ label, sublabel, onPress, disabled = false }: SettingsOptionProps) => (
  <PressableOpacity haptic="selection" hitSlop={0} onPress={onPress && (() => void onPress())}>
    <SettingsOptionsCard.Row>
      <View style={SettingsOptionStyles.labels}>
        <OBText variant="14BoldParagraph">{label}</OBText>
        {!!sublabel && (
          <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
            {sublabel}
          </OBText>
        )}
      </View>
      <Icon name="rightArrow" size={12} color={disabled ? Color.WHITE_20 : Color.WHITE_95_SOLID} />
    </SettingsOptionsCard.Row>
  </PressableOpacity>
);

export const SettingsOptionStyles = StyleSheet.create({
  labels: { flexShrink: 1, gap: SPACING_VERTICAL[4], paddingVertical: SPACING_VERTICAL[6] },
});
