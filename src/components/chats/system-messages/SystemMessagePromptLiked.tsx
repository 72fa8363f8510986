import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { ITunesIcon } from '#/components/music-services/ITunesIcon';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { unformatHandle } from '#/transformers/formatting/names';
import { OneSided, SideBar } from './OneSided';
import { SystemMessageAvatar } from './SystemMessageAvatar';

const HEART_OFFSET = 28;

type Liked = SystemMessageOf<'PromptLiked'>;

const PromptCard = ({ promptText, promptTrack }: Pick<Liked, 'promptText' | 'promptTrack'>) => (
  <>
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
  </>
);

const Heart = ({ isMine }: { isMine: boolean }) => (
  <OBText variant="40BoldParagraph" style={[styles.heart, isMine ? styles.left : styles.right]}>
    {'\u2764\uFE0F'}
  </OBText>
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
        <View style={[styles.card, styles.mine]}>
          <PromptCard {...props} />
          <Heart isMine />
        </View>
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
        <View style={[styles.card, styles.other]}>
          <PromptCard {...props} />
          <Heart isMine={false} />
        </View>
      </OneSided>
    </View>
  );
}

const styles = StyleSheet.create({
  theirs: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  card: { gap: 8, padding: 12, borderRadius: 16, borderCurve: 'continuous' },
  mine: { width: calculateScaledSize(269), backgroundColor: Color.WHITE_10_SOLID },
  other: { width: calculateScaledSize(257), backgroundColor: Color.WHITE_10 },
  track: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  artwork: { width: 48, height: 48, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  artist: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  heart: { position: 'absolute', bottom: 12 },
  left: { left: -HEART_OFFSET },
  right: { right: -HEART_OFFSET },
});
