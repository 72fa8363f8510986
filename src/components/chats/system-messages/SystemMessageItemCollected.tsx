import { Pressable, StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { hapticFeedback } from '#/platform/haptics';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { playRelease } from './SystemMessageSharedItem';

const TEXTS = 'channel.systemMessages.collectableSupported';

export function SystemMessageItemCollected({
  profileId,
  profileHandle,
  profilePicture,
  profileAvatarColourMix,
  artistName,
  itemName,
  itemId,
  itemReleaseId,
  artwork,
  amountSpentOblune,
}: SystemMessageOf<'ItemCollected'>) {
  const { t } = useLocalization();
  const play = () => {
    hapticFeedback('selection');
    playRelease(itemId, itemReleaseId);
  };
  return (
    <View style={styles.row}>
      <PressableOpacity
        haptic="selection"
        accessibilityLabel={profileHandle}
        onPress={() => profileId && navigateToProfile({ profileId })}
      >
        <Avatar
          size={32}
          imageAvatarProps={{ src: profilePicture }}
          letterAvatarProps={{ text: profileHandle, fontSize: 18, avatarColourMix: profileAvatarColourMix }}
        />
      </PressableOpacity>
      <Pressable role="button" onPress={play} style={styles.release}>
        <OBText variant="12RegularParagraph" color={Color.PURPLE_DARK} style={styles.text}>
          <OBText variant="12BoldParagraph">{`=${profileHandle} `}</OBText>
          {`${t(`${TEXTS}.supported`)} `}
          <OBText variant="12BoldParagraph" color={Color.PURPLE_DARK}>
            {[itemName, t(`${TEXTS}.by`), artistName, ''].join(' ')}
          </OBText>
          {amountSpentOblune !== null && `${t(`${TEXTS}.at`)} ${amountSpentOblune}=`}
        </OBText>
        {!!artwork && <ObluneImage source={artwork} style={styles.artwork} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: Color.PURPLE_10,
  },
  release: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  artwork: { width: 32, height: 32, borderRadius: 2 },
});
