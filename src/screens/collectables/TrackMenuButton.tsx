import { StyleSheet } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';

interface Props {
  /** The track's. */
  name: string;
  onPress(): void;
}

/** At the right end of a track's row: opens what else can be done with it. */
export function TrackMenuButton({ name, onPress }: Props) {
  const { t } = useLocalization();
  return (
    <IconButton
      icon="track3Dots"
      size={16}
      accessibilityLabel={t('labels.moreFor', { name })}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
});
