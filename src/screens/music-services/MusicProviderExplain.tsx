import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import type { DspConnection } from '#/transformers/music-services/dspConnection';

const TONES = { sync: Color.WHITE_80, error: Color.ERROR_RED };

interface Field {
  label: string;
  tone: keyof typeof TONES;
}

const FIELDS: [key: string, Field][] = [
  ['LastSyncedAt', { label: 'Last synced', tone: 'sync' }],
  ['RetryAfter', { label: 'Retry After', tone: 'sync' }],
  ['LastErrorAt', { label: 'Last error at', tone: 'error' }],
  ['LastErrorMsg', { label: 'Last error', tone: 'error' }],
  ['Queued', { label: 'Queued', tone: 'sync' }],
];

const toText = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

export function MusicProviderExplain({ explain }: Pick<DspConnection, 'explain'>) {
  const fields = FIELDS.map(([key, field]) => ({ ...field, value: toText(explain?.[key]) })).filter(
    ({ value }) => value,
  );
  if (fields.length === 0) return null;
  return (
    <View pointerEvents="none" style={styles.fields}>
      {fields.map((field) => (
        <ExplainField key={field.label} {...field} />
      ))}
    </View>
  );
}

const ExplainField = ({ label, value, tone }: Field & { value: string }) => (
  <OBText variant="12BoldParagraph" color={TONES[tone]}>
    {`${label}  `}
    <OBText variant="12RegularParagraph" color={TONES[tone]}>
      {value}
    </OBText>
  </OBText>
);

const styles = StyleSheet.create({
  // Below the service's name, beside its icon.
  fields: { gap: 2, paddingLeft: 36 },
});
