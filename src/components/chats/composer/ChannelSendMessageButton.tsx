import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { BUTTON_HEIGHT, SEND_MESSAGE_BUTTON_WIDTH } from '#/components/chats/chatTheme';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { KEEPS_FOCUS } from '#/platform/keyboard';
import { Color } from '#/theme/Color';

interface Props {
  show?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

export function ChannelSendMessageButton({
  show = true,
  disabled,
  isLoading = false,
  onPress,
  style,
}: Props) {
  const { t } = useLocalization();
  if (!show) return null;
  return (
    <PressableOpacity
      {...KEEPS_FOCUS}
      haptic="soft"
      accessibilityLabel={t('labels.send')}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      hitSlop={{ top: 0, left: 0, right: 22, bottom: 12 }}
      onPress={onPress}
      style={[styles.button, style]}
    >
      {isLoading ? (
        <ObluneActivityIndicator size="small" theme="light" />
      ) : (
        <Icon name="sendUp" size={20} color={Color.BLACK_90_SOLID} />
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    width: SEND_MESSAGE_BUTTON_WIDTH,
    height: BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Color.WHITE_95_SOLID,
  },
});
