import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { ITunesIcon } from '#/components/music-services/ITunesIcon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { unformatHandle } from '#/transformers/formatting/names';
import { OneSided, SideBar, SideCard } from './OneSided';
import { SystemMessageAvatar } from './SystemMessageAvatar';

const HEART_OFFSET = 28;

type Liked = SystemMessageOf<'PromptLiked'>;

const PromptCard = ({ promptText, promptTrack, isMine }: Liked & { isMine: boolean }) => (
  <SideCard isMine={isMine}>
    <OBText variant="12BoldParagraph">{promptText}</OBText>
    <View style={styles.track}>
      <ObluneImage source={promptTrack.image} style={styles.artwork} />
      <View style={styles.texts}>
        <OBText variant="14BoldParagraph" numberOfLines={2}>
          {promptTrack.trackName}
        </OBText>
        <View style={styles.artist}>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.name}>
            {promptTrack.artistName}
          </OBText>
          <ITunesIcon artist={promptTrack.artistName} trackName={promptTrack.trackName} />
        </View>
      </View>
    </View>
    <OBText variant="40BoldParagraph" style={[styles.heart, isMine ? styles.left : styles.right]}>
      {'\u2764\uFE0F'}
    </OBText>
  </SideCard>
);

export function SystemMessagePromptLiked(props: Liked) {
  const { profile, senderStreamUserId } = props;
  const { t } = useLocalization();
  const viewer = useActiveProfile();
  const isMine =
    viewer?.id === profile.id || unformatHandle(viewer?.handle ?? '') === unformatHandle(profile.handle);
  if (isMine) {
    return (
      <OneSided isMine caption={t('channel.systemMessages.prompts.youLiked')}>
        <PromptCard {...props} isMine />
      </OneSided>
    );
  }
  const { id, name, picture, avatarColourMix } = profile;
  return (
    <View style={styles.theirs}>
      <SystemMessageAvatar
        streamUserId={senderStreamUserId}
        fallback={{
          profileId: id,
          name,
          handle: profile.handle,
          image: picture || undefined,
          avatarColourMix,
        }}
      />
      <OneSided caption={t('channel.systemMessages.prompts.theyLiked', { name })} isBesideAvatar>
        <SideBar />
        <PromptCard {...props} isMine={false} />
      </OneSided>
    </View>
  );
}

const styles = StyleSheet.create({
  theirs: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  track: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  artwork: { width: 48, height: 48, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  artist: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  heart: { position: 'absolute', bottom: 12 },
  left: { left: -HEART_OFFSET },
  right: { right: -HEART_OFFSET },
});
