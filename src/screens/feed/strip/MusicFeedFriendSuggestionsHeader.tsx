import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useRecommendedFriends } from '#/hooks/friends/useRecommendedFriends';
import { useStripEnd } from '#/hooks/lists/useStripEnd';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { OptimisticFriendshipStatusAtom } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { Color } from '#/theme/Color';
import type { SuggestedProfile } from '#/transformers/friend/types';
import { getProfileColours } from '#/utils/profileColours';
import { NamedCard, NameShade, storyCard, StoryCardSkeletons } from './storyCard';

const MOST = 10;

export function MusicFeedFriendSuggestionsHeader() {
  const { data, isLoading, onAddFriend } = useRecommendedFriends({ limit: MOST, source: 'music_feed' });
  const strip = useRef<FlatList<SuggestedProfile>>(null);
  const keepEnd = useStripEnd(strip);
  if (data.length === 0) return isLoading ? <StoryCardSkeletons /> : null;
  return (
    <FlatList
      {...keepEnd}
      ref={strip}
      horizontal
      data={data}
      keyExtractor={({ profileId }) => String(profileId)}
      renderItem={({ item }) => <SuggestionCard profile={item} onAddFriend={onAddFriend} />}
      showsHorizontalScrollIndicator={false}
      style={storyCard.strip}
      contentContainerStyle={storyCard.content}
    />
  );
}

interface CardProps {
  profile: SuggestedProfile;
  onAddFriend(profile: SuggestedProfile): void;
}

function SuggestionCard({ profile, onAddFriend }: CardProps) {
  const { t } = useLocalization();
  const { profileId, name, picture, avatarColourMix } = profile;
  const isAsked = useAtomValue(OptimisticFriendshipStatusAtom)[profileId] !== undefined;
  const { background: backgroundColor, letter } = getProfileColours(avatarColourMix, name);
  return (
    <PressableOpacity
      role="link"
      accessibilityLabel={name}
      onPress={() => navigateToProfile({ profileId })}
      style={[storyCard.card, { backgroundColor }]}
    >
      {picture && (
        <>
          <ObluneImage source={picture} optimizedSize="xs" style={storyCard.portrait} />
          <NameShade />
        </>
      )}
      <NamedCard name={name} color={picture ? undefined : letter}>
        <PressableOpacity
          accessibilityLabel={`${t('musicFeedPost.addFriendButtonLabel')} ${name}`}
          haptic="impactMedium"
          hitSlop={8}
          disabled={isAsked}
          onPress={() => onAddFriend(profile)}
          style={[styles.add, isAsked && styles.asked]}
        >
          <Icon name={isAsked ? 'addFriendPending' : 'addFriend'} size={16} color={Color.BLACK_90_SOLID} />
        </PressableOpacity>
      </NamedCard>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  add: {
    width: 32,
    height: 24,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  asked: { backgroundColor: Color.BLACK_50_SOLID },
});
