import { Pressable, StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { OneSided, SideBar, SideCard } from './OneSided';
import { PlayChip, playRelease } from './SystemMessageSharedItem';

export function SystemMessageStatusReaction({ profile, status }: SystemMessageOf<'PersonalStatusReplied'>) {
  const { t } = useLocalization();
  const isMine = useActiveProfileId() !== status.profileId;
  const texts = 'channel.systemMessages.status';
  return (
    <OneSided
      isMine={isMine}
      caption={isMine ? t(`${texts}.youReacted`) : t(`${texts}.theyReacted`, { name: profile.name })}
    >
      {!isMine && <SideBar />}
      <SideCard isMine={isMine}>
        <View style={styles.status}>
          <ObluneImage source={status.profilePicture} style={styles.person} />
          <View style={styles.texts}>
            <OBText variant="14BoldParagraph" numberOfLines={1}>
              {status.profileDisplayName}
            </OBText>
            <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
              {status.text}
            </OBText>
          </View>
        </View>
      </SideCard>
    </OneSided>
  );
}

export function SystemMessageStoryReplied({
  profileId,
  itemId,
  itemReleaseId,
  trackTitle,
  trackArtist,
  trackImage,
}: SystemMessageOf<'StoryReplied'>) {
  const { t } = useLocalization();
  const isMine = useActiveProfileId() === profileId;
  return (
    <OneSided
      isMine={isMine}
      caption={t(`channel.systemMessages.storyReply.${isMine ? 'youReplied' : 'theyReplied'}`)}
    >
      {!isMine && <SideBar />}
      <Pressable
        role="button"
        aria-label={`${trackTitle}, ${trackArtist}`}
        onPress={() => playRelease(itemId, itemReleaseId)}
        style={({ pressed }) => [styles.track, pressed && { opacity: 0.8 }]}
      >
        <ObluneImage source={trackImage} style={styles.artwork} />
        <View style={[styles.texts, styles.fill]}>
          <OBText variant="13RegularTitle" numberOfLines={1}>
            {trackTitle}
          </OBText>
          <OBText variant="11RegularTitle" color={Color.WHITE_50} numberOfLines={1}>
            {trackArtist}
          </OBText>
        </View>
        <PlayChip />
      </Pressable>
      {isMine && <SideBar />}
    </OneSided>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  person: { width: 48, height: 48, borderRadius: 24 },
  texts: { flexShrink: 1, gap: 2 },
  fill: { flexGrow: 1 },
  track: {
    width: calculateScaledSize(293),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 8,
    paddingRight: 12,
    paddingVertical: 8,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  artwork: { width: 30, height: 30, borderRadius: 8 },
});
