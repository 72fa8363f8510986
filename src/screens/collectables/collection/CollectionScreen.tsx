import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlaceholderSizeContext } from '#/components/placeholders/Placeholder';
import { PressableChip } from '#/components/pressables/PressableChip';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import {
  useGetOwnedPaginatedAlbumItemsInfinite,
  useGetOwnedPaginatedTrackItemsInfinite,
} from '#/hooks/profiles/useOwnedItems';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { CollectionAlbums } from './CollectionAlbums';
import { CollectionTracks } from './CollectionTracks';

const TABS = [
  {
    name: 'albums',
    List: CollectionAlbums,
    event: AnalyticsEvent.LIBRARY_ALBUMS_BUTTON_CLICKED,
  },
  {
    name: 'tracks',
    List: CollectionTracks,
    event: AnalyticsEvent.LIBRARY_TRACKS_BUTTON_CLICKED,
  },
] as const;

type Tab = (typeof TABS)[number];

export function CollectionScreen({ route }: ScreenProps<'Collection'>) {
  const { profileId } = route.params;
  const { t } = useLocalization();
  const isOwn = useIsPrivateProfile(profileId);
  const collected = {
    albums: useGetOwnedPaginatedAlbumItemsInfinite({ profileId }),
    tracks: useGetOwnedPaginatedTrackItemsInfinite({ profileId }),
  };
  useOwnerTitle(profileId);

  // The first one that has something, or may have: what has failed isn't empty.
  const [chosen, choose] = useState<Tab>();
  const first = TABS.find(({ name }) => !collected[name].isSuccess || collected[name].total > 0) ?? TABS[0];
  if (!chosen && collected[first.name].total > 0) choose(first);
  const selected = chosen ?? first;
  const isKnown = !!chosen || !collected[first.name].isLoading;
  const { List } = selected;

  return (
    <View style={styles.screen}>
      <View style={styles.head}>
        <OBText role="heading" variant="20BoldParagraph">
          {t(isOwn ? 'collection.privateTitle' : 'collection.publicTitle')}
        </OBText>
        <View style={styles.tabs}>
          {TABS.map((tab) => (
            <PressableChip
              key={tab.name}
              title={t(`collection.tabs.${tab.name}`)}
              active={isKnown && tab === selected}
              onPress={() => {
                choose(tab);
                Analytics.trackEvent(tab.event);
              }}
            />
          ))}
        </View>
      </View>
      <PlaceholderSizeContext value="list">
        <List profileId={profileId} isOwn={isOwn} />
      </PlaceholderSizeContext>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  tabs: { flexDirection: 'row', gap: 8 },
});
