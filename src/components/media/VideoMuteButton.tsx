import { StyleSheet } from 'react-native';

import { IconFontButton } from '#/components/icons/IconFontButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  isMuted: boolean;
  onPress(): void;
  testID?: string;
}

export function VideoMuteButton({ isMuted, onPress, testID }: Props) {
  const { t } = useLocalization();
  return (
    <IconFontButton
      testID={testID}
      icon={isMuted ? 'soundOff' : 'soundOn'}
      accessibilityLabel={t(isMuted ? 'labels.unmute' : 'labels.mute')}
      size={14}
      haptic="selection"
      hitSlop={12}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Color.BLACK_50,
  },
});
