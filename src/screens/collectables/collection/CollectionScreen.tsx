import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableChip } from '#/components/pressables/PressableChip';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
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

/** What somebody has collected. */
export function CollectionScreen({ route }: ScreenProps<'Collection'>) {
  const { profileId } = route.params;
  const { t } = useLocalization();
  const isOwn = useIsPrivateProfile(profileId);
  const [selectedTab, changeSelectedTab] = useState<(typeof TABS)[number]>(TABS[0]);
  useOwnerTitle(profileId);
  const { List } = selectedTab;

  return (
    <View style={styles.screen}>
      <OBText role="heading" variant="20BoldParagraph">
        {t(isOwn ? 'collection.privateTitle' : 'collection.publicTitle')}
      </OBText>
      <View style={styles.tabs}>
        {TABS.map((tab) => (
          <PressableChip
            key={tab.name}
            title={t(`collection.tabs.${tab.name}`)}
            active={tab === selectedTab}
            onPress={() => {
              changeSelectedTab(tab);
              Analytics.trackEvent(tab.event);
            }}
          />
        ))}
      </View>
      <List profileId={profileId} isOwn={isOwn} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: SPACING_VERTICAL[16], paddingHorizontal: SPACING_HORIZONTAL[16] },
  tabs: { flexDirection: 'row', gap: SPACING_HORIZONTAL[8], marginVertical: SPACING_VERTICAL[16] },
});
