import { StyleSheet } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';

interface Props {
  /** The track's. */
  name: string;
  onPress(): void;
}

/** At the right end of a track's row: opens what else can be done with it. */
export const TrackMenuButton = ({ name, onPress }: Props) => (
  <IconButton
    icon="track3Dots"
    size={16}
    accessibilityLabel={`More for ${name}`}
    onPress={onPress}
    style={styles.button}
  />
);

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
});
