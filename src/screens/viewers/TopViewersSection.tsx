import { FlatList, StyleSheet, View } from 'react-native';

import { InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { Loaded } from '#/components/placeholders/Loaded';
import { useInviteFriendsGate } from '#/hooks/invite-friends/useInviteFriendsGate';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { TopViewer } from '#/transformers/viewers/viewer';
import { TopViewerCard, TopViewerCardSkeleton } from './TopViewerCard';
import { useTopViewersData } from './useTopViewersData';
import { ViewersHeaderSectionTitle } from './ViewersHeaderSectionTitle';

const LOADING_CARDS = 5;

/** The most frequent visitors. Some are revealed once enough friends have been invited. */
export function TopViewersSection() {
  const { t } = useLocalization();
  const viewers = useTopViewersData();
  const { missingInvites } = useInviteFriendsGate(InviteFriendsGateContext.ProfileViewers);
  if (viewers.data?.length === 0) return null;

  const open = ({ profileId }: TopViewer) => {
    if (profileId !== undefined) {
      navigateToProfile({ profileId });
      return;
    }
    openOverTabs('InviteFriendsSheet', {
      context: InviteFriendsGateContext.ProfileViewers,
      header: {
        variant: 'default',
        icon: '👀',
        title: t('viewers.inviteSheet.title'),
        subtitle: t('inviteFriendsSheet.unlockSubtitle', { count: missingInvites }),
      },
      onSuccess: viewers.invalidateViewers,
      onDismiss: viewers.invalidateViewers,
    });
  };

  return (
    <View style={styles.section}>
      <ViewersHeaderSectionTitle title={t('viewers.sectionTop')} />
      <Loaded of={viewers} waiting={<WaitingCards />} empty={null} size="section">
        {(data) => (
          <FlatList
            horizontal
            data={data}
            keyExtractor={({ profileId }, place) => String(profileId ?? `place ${place}`)}
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.cards}
            renderItem={({ item }) => (
              <TopViewerCard
                name={item.displayName}
                picture={item.picture}
                isOnline={item.isOnline}
                viewedCount={item.viewCount}
                viewedAgo={item.formattedViewedAt}
                onPress={() => open(item)}
              />
            )}
          />
        )}
      </Loaded>
    </View>
  );
}

const WaitingCards = () => (
  <View aria-busy style={[styles.strip, styles.cards]}>
    {Array.from({ length: LOADING_CARDS }, (_, place) => (
      <TopViewerCardSkeleton key={place} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  strip: { marginHorizontal: -16 },
  cards: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
});
