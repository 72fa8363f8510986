import { StyleSheet } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { PillFace } from '#/components/buttons/PillFace';
import { SendPrivateChatChannelMessageButton } from '#/components/chats/SendPrivateChatChannelMessageButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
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
  const style = [styles.pill, dark && styles.dark];
  return (
    <SendPrivateChatChannelMessageButton
      profileId={id}
      name={name || handle}
      picture={picture}
      avatarColourMix={avatarColourMix}
      beforeNavigate={beforeNavigate}
      loadingIndicator={
        <PillFace style={style} label="" leading={<ObluneActivityIndicator size="small" />} />
      }
    >
      <PillFace style={style} label={t('profile.header.message')} />
    </SendPrivateChatChannelMessageButton>
  );
}

const styles = StyleSheet.create({
  pill: { height: 36, minWidth: 96 },
  dark: { backgroundColor: Color.WHITE_20 },
});
