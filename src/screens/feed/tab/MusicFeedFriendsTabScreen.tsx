import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeedScope, InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { InviteProgressBar } from '#/components/sharing/InviteProgressBar';
import { OBText } from '#/components/text/OBText';
import { useGetFeedPostsByScope } from '#/hooks/feed/useGetFeedPostsByScope';
import {
  useInvalidateGetMusicFeedPostsByScope,
  useInvalidateGetSpendableProfileBalances,
} from '#/hooks/invalidation/useInvalidations';
import { useInviteFriendsGate } from '#/hooks/invite-friends/useInviteFriendsGate';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useDspProvidersEnabledFF } from '#/hooks/music-services/useDspProvidersEnabledFF';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';
import { useHasRoomAbove, useKnownSoon } from '../useKnownSoon';
import { MusicFeedFriendsEmpty } from './FeedEmptyStates';
import { MusicPostFeedList } from './MusicPostFeedList';

export function MusicFeedFriendsTabScreen() {
  const feed = useGetFeedPostsByScope({ scope: FeedScope.FRIENDS });
  const gate = useInviteFriendsGate(InviteFriendsGateContext.DspRecentlyPlayed);
  const isHeaderKnown = useKnownSoon(gate.isFetched);
  const hasPosts = feed.posts.length > 0;
  const hasRoomAbove = useHasRoomAbove(isHeaderKnown && hasPosts, gate.isFetched);
  useRefetchMusicFeedFriendsTabOnFocus();
  return (
    <MusicPostFeedList
      feed={feed}
      EmptyComponent={<MusicFeedFriendsEmpty />}
      ListHeaderComponent={isHeaderKnown && hasPosts && hasRoomAbove ? <DspInviteFeedBanner /> : null}
      isHeaderKnown={isHeaderKnown}
    />
  );
}

/** Friends may have posted in the meantime. */
function useRefetchMusicFeedFriendsTabOnFocus() {
  const invalidateScope = useInvalidateGetMusicFeedPostsByScope();
  const invalidateBalances = useInvalidateGetSpendableProfileBalances();
  const isFirstVisit = useRef(true);
  useFocusEffect(
    useCallback(() => {
      // The list loads by itself when it first shows.
      if (!isFirstVisit.current) invalidateScope(FeedScope.FRIENDS);
      isFirstVisit.current = false;
      void invalidateBalances();
    }, [invalidateScope, invalidateBalances]),
  );
}

const HEADPHONES = require('#/assets/images/headphone_emoji.webp');
const FRIEND = require('#/assets/images/dsp_invite_placeholder_3.webp');

const context = InviteFriendsGateContext.DspRecentlyPlayed;

/** What friends play opens once enough invited people have joined; this says how many are missing. */
function DspInviteFeedBanner() {
  const { t } = useLocalization();
  const { isDspProvidersEnabled } = useDspProvidersEnabledFF();
  const { met, gate, requiredInvites, currentInvites, missingInvites } = useInviteFriendsGate(context);
  const invalidateScope = useInvalidateGetMusicFeedPostsByScope();
  if (!isDspProvidersEnabled || !gate || met) return null;

  const invite = () =>
    openOverTabs('InviteFriendsSheet', {
      context,
      header: { variant: 'streamUnlock' },
      requiredInvites,
      onDismiss: () => invalidateScope(FeedScope.FRIENDS),
    });
  return (
    <PressableOpacity haptic="selection" onPress={invite} style={styles.card}>
      <View style={styles.upper}>
        <View style={styles.faces}>
          <ObluneImage source={HEADPHONES} style={[styles.face, styles.inFront]} />
          <ObluneImage source={FRIEND} style={[styles.face, styles.friend]} />
        </View>
        <OBText variant="20BoldTitle" align="center">
          {t('inviteFriendsSheet.streamUnlock.title')}
        </OBText>
      </View>
      <InviteProgressBar current={currentInvites} required={requiredInvites} />
      <View style={styles.line}>
        <OBText variant="13RegularTitle" color={Color.WHITE_50} style={styles.subtitle}>
          {t('inviteFriendsSheet.unlockSubtitle', { count: missingInvites })}
        </OBText>
        <OBText variant="13RegularTitle" style={styles.counter}>
          {`${currentInvites}/${requiredInvites}`}
        </OBText>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    margin: 12,
    padding: 16,
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  upper: { alignItems: 'center', gap: 8 },
  faces: { flexDirection: 'row' },
  face: { width: 40, height: 40, backgroundColor: Color.TRANSPARENT },
  inFront: { zIndex: 1 },
  friend: { marginLeft: -8, borderRadius: 20, backgroundColor: Color.WHITE_5 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  subtitle: { flexShrink: 1 },
  counter: { fontVariant: ['tabular-nums'] },
});
