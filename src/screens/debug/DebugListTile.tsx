import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { Toggle } from '#/components/inputs/Toggle';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { OBText } from '#/components/text/OBText';
import { alert, prompt } from '#/platform/dialogs';

interface Labelled {
  label: string;
}

const Label = ({ children }: PropsWithChildren) => (
  <OBText variant="14MonoParagraph" style={styles.label}>
    {children}
  </OBText>
);

/** A row that does something. */
export const DebugListAction = ({ label, onPress }: Labelled & { onPress(): unknown }) => (
  <PressableOpacity hitSlop={0} onPress={() => void onPress()}>
    <SettingsOptionsCard.Row>
      <Label>{label}</Label>
    </SettingsOptionsCard.Row>
  </PressableOpacity>
);

/** A row that tells a value. */
export const DebugListTile = ({ label, value }: Labelled & { value: string }) => (
  <DebugListAction label={label} onPress={() => alert({ title: label, message: value })} />
);

interface FieldProps extends Labelled {
  value: string;
  onUpdate(value: string): unknown;
}

/** A row whose value can be edited. */
export function DebugListTileField({ label, value, onUpdate }: FieldProps) {
  const ask = async () => {
    const entry = await prompt({ title: 'Update value', message: value });
    if (entry) await onUpdate(entry);
  };
  return <DebugListAction label={label} onPress={ask} />;
}

interface ToggleProps extends Labelled {
  value: boolean;
  onUpdate(value: boolean): void;
}

export const DebugListTileToggle = ({ label, value, onUpdate }: ToggleProps) => (
  <SettingsOptionsCard.Row>
    <Label>{label}</Label>
    <Toggle aria-label={label} enabled={value} onToggle={() => onUpdate(!value)} />
  </SettingsOptionsCard.Row>
);

const styles = StyleSheet.create({ label: { flexShrink: 1 } });
