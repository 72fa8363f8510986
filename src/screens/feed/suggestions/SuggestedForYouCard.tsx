import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { Avatar } from '#/components/avatars/Avatar';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { MusicScoreChannelTags, MusicScoreLabel } from '#/components/chats/MusicScoreLabel';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useSkipFriend } from '#/hooks/friends/useSkipFriend';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { OptimisticFriendshipStatusAtom } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { Color } from '#/theme/Color';
import type { SuggestedProfile } from '#/transformers/friend/types';

const LABELS = {
  [FriendshipStatus.PENDING]: 'musicFeed.suggestedForYouCard.addFriend.pending',
  [FriendshipStatus.MUTUAL]: 'musicFeed.suggestedForYouCard.addFriend.mutual',
  [FriendshipStatus.IGNORED]: 'musicFeed.suggestedForYouCard.addFriend.label',
} as const;

interface Props {
  profile: SuggestedProfile;
  onAddFriend(profile: SuggestedProfile): void;
}

/** Somebody with a similar taste, between two posts. */
export function SuggestedForYouCard({ profile, onAddFriend }: Props) {
  const { t } = useLocalization();
  const { profileId, name, picture, avatarColourMix, age, location, description } = profile;
  const status = useAtomValue(OptimisticFriendshipStatusAtom)[profileId];
  const details = [age, location].filter(Boolean).join(', ');
  useSkipWhenPassed(profileId);
  return (
    <View style={styles.section}>
      <OBText variant="16BoldParagraph">{t('musicFeed.suggestedForYouCard.title')}</OBText>
      <PressableOpacity
        role="link"
        accessibilityLabel={name}
        haptic="selection"
        onPress={() => navigateToProfile({ profileId })}
        style={styles.card}
      >
        <View style={styles.person}>
          <Avatar
            size={100}
            imageAvatarProps={{ src: picture }}
            letterAvatarProps={{ text: name, avatarColourMix }}
          />
          <View style={styles.texts}>
            <View style={styles.name}>
              <OBText variant="16BoldParagraph" numberOfLines={1} style={styles.shrink}>
                {name}
              </OBText>
              {profile.isOnline && <Icon name="greenDot" size={8} />}
            </View>
            {details !== '' && (
              <OBText color={Color.WHITE_80} numberOfLines={1}>
                {details}
              </OBText>
            )}
            {description && (
              <OBText color={Color.WHITE_80} numberOfLines={2}>
                {description}
              </OBText>
            )}
          </View>
        </View>
        {profile.hasMusicScore && <MusicScoreLabel formattedMusicScore={profile.formattedMusicScore} />}
        {profile.chatChannels.length > 0 && <MusicScoreChannelTags chatChannels={profile.chatChannels} />}
        <ObluneActionButton
          label={t(status ? LABELS[status] : 'musicFeed.suggestedForYouCard.addFriend.label')}
          colorVariant={status ? 'disabled' : 'primary'}
          disabled={status !== undefined}
          haptic="impactMedium"
          onPress={() => onAddFriend(profile)}
          style={styles.button}
        />
      </PressableOpacity>
    </View>
  );
}

/** Passing somebody by without a request counts as no interest, from which the suggestions learn. */
function useSkipWhenPassed(profileId: number) {
  const skipFriend = useSkipFriend();
  const skip = useEffectEvent((passedId: number) => {
    const isAsked = AppAtomStore.get(OptimisticFriendshipStatusAtom)[passedId] !== undefined;
    const isSignedIn = AppAtomStore.get(ActiveProfileIdAtom) !== undefined;
    if (!isAsked && isSignedIn) void skipFriend(passedId, 'music_feed_suggestion');
  });
  useEffect(() => () => skip(profileId), [profileId]);
}

const styles = StyleSheet.create({
  section: { gap: 12, padding: 12, borderBottomWidth: 1, borderBottomColor: Color.WHITE_5 },
  card: {
    gap: 12,
    padding: 12,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  button: { borderRadius: 8 },
});
