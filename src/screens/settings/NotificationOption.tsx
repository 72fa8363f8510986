import { StyleSheet } from 'react-native';

import { Toggle } from '#/components/inputs/Toggle';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { OBText } from '#/components/text/OBText';
import type { NotificationKey } from './notificationPreferences';

interface NotificationOptionProps {
  notificationKey: NotificationKey;
  label: string;
  enabled: boolean;
  disabled?: boolean;
  onPress(key: NotificationKey): void;
}

export const NotificationOption = ({
  notificationKey,
  label,
  enabled,
  disabled,
  onPress,
}: NotificationOptionProps) => (
  <SettingsOptionsCard.Row>
    <OBText variant="14BoldParagraph" style={styles.label}>
      {label}
    </OBText>
    <Toggle
      aria-label={label}
      enabled={enabled}
      disabled={disabled}
      onToggle={() => onPress(notificationKey)}
    />
  </SettingsOptionsCard.Row>
);

const styles = StyleSheet.create({ label: { flexShrink: 1 } });
