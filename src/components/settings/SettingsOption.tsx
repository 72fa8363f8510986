import { StyleSheet } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { SettingsOptionsCard } from './SettingsOptionsCard';

interface SettingsOptionProps {
  label: string;
  /** For a row that tells something instead of leading somewhere. */
  value?: string;
  onPress(): unknown;
}

/** A row of a settings menu, for a `SettingsOptionsCard`. */
export const SettingsOption = ({ label, value, onPress }: SettingsOptionProps) => (
  <PressableOpacity haptic={value ? undefined : 'selection'} hitSlop={0} onPress={() => void onPress()}>
    <SettingsOptionsCard.Row>
      <OBText variant="14BoldParagraph" style={SettingsOptionStyles.label}>
        {label}
      </OBText>
      {value ? (
        <OBText
          variant="14RegularParagraph"
          color={Color.WHITE_50}
          numberOfLines={1}
          style={SettingsOptionStyles.value}
        >
          {value}
        </OBText>
      ) : (
        <Icon name="rightArrow" size={12} color={Color.WHITE_95_SOLID} />
      )}
    </SettingsOptionsCard.Row>
  </PressableOpacity>
);

const SettingsOptionStyles = StyleSheet.create({ label: { flexShrink: 0 }, value: { flexShrink: 1 } });
