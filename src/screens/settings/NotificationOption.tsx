import { StyleSheet } from 'react-native';

import { Toggle } from '#/components/inputs/Toggle';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import type { NotificationKey } from '#/transformers/account/notificationPreferences';

interface NotificationOptionProps {
  notificationKey: NotificationKey;
  label: string;
  /** Undefined until it is known. */
  enabled: boolean | undefined;
  onPress(key: NotificationKey): void;
}

export const NotificationOption = ({ notificationKey, label, enabled, onPress }: NotificationOptionProps) => (
  <SettingsOptionsCard.Row>
    <OBText variant="14BoldParagraph" style={styles.label}>
      {label}
    </OBText>
    {enabled === undefined ? (
      <Skeleton width={48} height={28} radius="round" />
    ) : (
      <Toggle aria-label={label} enabled={enabled} onToggle={() => onPress(notificationKey)} />
    )}
  </SettingsOptionsCard.Row>
);

const styles = StyleSheet.create({ label: { flexShrink: 1 } });
