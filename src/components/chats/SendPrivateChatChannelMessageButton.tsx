import { StackActions } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { Color } from '#/theme/Color';
import { useNavigatePrivateChatChannelOrRequestSafe } from './useNavigatePrivateChatChannelOrRequestSafe';

interface BaseProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
  loading?: boolean;
  loadingIndicator?: ReactNode;
  disabled?: boolean;
  accessibilityLabel: string;
}

const SendMessageButtonBase = ({ children, loading, loadingIndicator, disabled, ...props }: BaseProps) => (
  <PressableOpacity {...props} haptic="contextClick" hitSlop={8} disabled={loading || disabled}>
    {loading ? loadingIndicator : children}
  </PressableOpacity>
);

interface Props extends Pick<BaseProps, 'style' | 'loadingIndicator' | 'children'> {
  profileId: number;
  name: string;
  picture?: string | null;
  avatarColourMix?: number;
  /** Leaves the tab's other screens first. */
  shouldPopToTop?: boolean;
  beforeNavigate?(): void;
}

/** Opens the conversation with somebody. */
export function SendPrivateChatChannelMessageButton({
  profileId,
  name,
  picture,
  avatarColourMix,
  shouldPopToTop = false,
  beforeNavigate,
  loadingIndicator = <ObluneActivityIndicator size="small" />,
  children = <Icon name="sendMessage" size={24} color={Color.WHITE_95_SOLID} fill={Color.TRANSPARENT} />,
  style,
}: Props) {
  const { t } = useLocalization();
  const [isLoading, setIsLoading] = useState(false);
  const openConversation = useNavigatePrivateChatChannelOrRequestSafe();

  const press = () => {
    setIsLoading(true);
    void openConversation({
      receiverProfileId: profileId,
      requestScreenParams: { name, picture, avatarColourMix },
      onComplete: () => setIsLoading(false),
      onBeforeNavigate() {
        beforeNavigate?.();
        if (shouldPopToTop && AppNavigationRef.isReady()) AppNavigationRef.dispatch(StackActions.popToTop());
      },
    });
  };
  return (
    <SendMessageButtonBase
      accessibilityLabel={t('labels.sendMessage', { name })}
      loading={isLoading}
      loadingIndicator={loadingIndicator}
      onPress={press}
      style={style}
    >
      {children}
    </SendMessageButtonBase>
  );
}
