import { StyleSheet, View } from 'react-native';

import { BlockStatus } from '#/api/oblune/graphql/generated';
import { Avatar } from '#/components/avatars/Avatar';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { AVATAR_SIZE } from '#/components/profiles/profileMeasures';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useProfileGlobalActions } from '#/hooks/profiles/useProfileGlobalActions';
import { useBusy } from '#/hooks/state/useBusy';
import { Color } from '#/theme/Color';
import { formatHandle } from '#/transformers/formatting/names';
import type { PublicProfile } from '#/transformers/profile/types';
import { CoverPanel } from './CoverPanel';

interface Props {
  profile: Pick<PublicProfile, 'id' | 'name' | 'handle' | 'picture' | 'avatarColourMix' | 'blockStatus'>;
}

/** Who somebody is, and nothing else: one of the two has blocked the other. */
export function ProfileBlockedLayout({ profile }: Props) {
  const { id, name, handle, picture, avatarColourMix, blockStatus } = profile;
  return (
    <CoverPanel coverColor={Color.BLACK}>
      <View style={styles.content}>
        <Avatar
          size={AVATAR_SIZE}
          imageAvatarProps={{ src: picture }}
          letterAvatarProps={{ text: handle, avatarColourMix }}
        />
        <OBText role="heading" variant="16BoldParagraph" align="center" numberOfLines={2}>
          {name}
        </OBText>
        {blockStatus === BlockStatus.BLOCKING && <Unblock profileId={id} handle={formatHandle(handle)} />}
      </View>
    </CoverPanel>
  );
}

function Unblock(target: { profileId: number; handle: string }) {
  const { t } = useLocalization();
  const { openUnblockingAlert } = useProfileGlobalActions();
  const { isBusy, run } = useBusy();
  return (
    <>
      <OBText variant="14BoldParagraph">{t('profile.actions.block.accountBlocked')}</OBText>
      <ObluneActionButton
        label={t('common.unblock')}
        isLoading={isBusy}
        onPress={() => void run(() => openUnblockingAlert(target))}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 20, paddingHorizontal: 24 } });
