import { StyleSheet } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { PillFace } from '#/components/buttons/PillFace';
import { SendPrivateChatChannelMessageButton } from '#/components/chats/SendPrivateChatChannelMessageButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  profile: PublicProfile;
  /** On a picture. */
  dark?: boolean;
  beforeNavigate?(): void;
}

/** Opens the conversation with somebody. */
export function MessagePill({ profile, dark, beforeNavigate }: Props) {
  const { t } = useLocalization();
  const { id, name, handle, picture, avatarColourMix } = profile;
  const look = { dark, style: styles.pill };
  return (
    <SendPrivateChatChannelMessageButton
      profileId={id}
      name={name || handle}
      picture={picture}
      avatarColourMix={avatarColourMix}
      beforeNavigate={beforeNavigate}
      loadingIndicator={<PillFace {...look} label="" leading={<ObluneActivityIndicator size="small" />} />}
    >
      <PillFace {...look} label={t('profile.header.message')} />
    </SendPrivateChatChannelMessageButton>
  );
}

const styles = StyleSheet.create({ pill: { height: 36, minWidth: 96 } });
