import { StyleSheet, View } from 'react-native';

import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { Avatar, type AvatarProps } from './Avatar';

interface Props extends AvatarProps {
  isOnline?: boolean | null;
}

export function AvatarWithOnlineStatus({ isOnline, size = 60, ...props }: Props) {
  const { t } = useLocalization();
  const dot = Math.max(10, size * 0.15);
  return (
    <View style={{ width: size, height: size }}>
      <Avatar size={size} {...props} />
      {isOnline && (
        <View
          role="img"
          aria-label={t('labels.online')}
          style={[styles.dot, { width: dot, height: dot, borderRadius: dot / 2 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: 1.5,
    borderColor: Color.WHITE,
    backgroundColor: Color.GREEN,
  },
});
