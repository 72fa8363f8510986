import { StyleSheet } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  isPlaying: boolean;
  onPress(): void;
}

export function PreviewButton({ isPlaying, onPress }: Props) {
  const { t } = useLocalization();
  return (
    <IconButton
      icon={isPlaying ? 'pause' : 'play'}
      size={12}
      haptic="selection"
      hitSlop={8}
      accessibilityLabel={t(isPlaying ? 'labels.pause' : 'labels.play')}
      onPress={onPress}
      style={styles.badge}
    />
  );
}

const styles = StyleSheet.create({
  badge: { padding: 8, borderRadius: 14, backgroundColor: Color.WHITE_10 },
});
