import { StackActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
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
  const { isBusy, run } = useBusy();
  const openConversation = useNavigatePrivateChatChannelOrRequestSafe();

  const open = () =>
    openConversation({
      receiverProfileId: profileId,
      requestScreenParams: { name, picture, avatarColourMix },
      onBeforeNavigate() {
        beforeNavigate?.();
        if (shouldPopToTop && AppNavigationRef.isReady()) AppNavigationRef.dispatch(StackActions.popToTop());
      },
    });
  return (
    <SendMessageButtonBase
      accessibilityLabel={t('labels.sendMessage', { name })}
      loading={isBusy}
      loadingIndicator={loadingIndicator}
      onPress={() => void run(open)}
      style={style}
    >
      {children}
    </SendMessageButtonBase>
  );
}
