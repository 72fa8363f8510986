import { useBottomSheet } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';

import { SupporterInfoRow } from '#/components/chats/SupporterInfoRow';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { Supporter } from '#/transformers/item/supporter';
import { FadingSection } from '../preview/FadingSection';
import { PlayerEmptyCollectors } from './PlayerEmptyCollectors';

interface Props {
  itemReleaseId: number;
  firstCollector?: Supporter | null;
  biggestCollector?: Supporter | null;
}

/** The first and the top collector; a tap shows the others. */
export function PlayerCollectors({ itemReleaseId, firstCollector, biggestCollector }: Props) {
  const { t } = useLocalization();
  const { snapToIndex } = useBottomSheet();
  if (!firstCollector) return <PlayerEmptyCollectors />;

  const openFirst = () => {
    snapToIndex(1);
    Analytics.trackEvent(AnalyticsEvent.PLAYER_FIRST_COLLECTOR_CLICKED, {
      item_release_id: itemReleaseId,
      first_collector_profile_id: firstCollector.profileId,
      tier: firstCollector.tier ?? 0,
    });
  };
  const openTop = ({ profileId, tier }: Supporter) => {
    snapToIndex(1);
    Analytics.trackEvent(AnalyticsEvent.PLAYER_TOP_COLLECTOR_CLICKED, {
      item_release_id: itemReleaseId,
      top_collector_profile_id: profileId,
      tier: tier ?? 0,
    });
  };

  return (
    <View style={styles.rows}>
      <SupporterInfoRow
        label={t('supporters.preview.first')}
        supporter={firstCollector}
        onPress={openFirst}
      />
      {biggestCollector && (
        // The collect button lies there while the sheet rests.
        <FadingSection>
          <SupporterInfoRow
            showBadge
            label={t('supporters.preview.top')}
            supporter={biggestCollector}
            onPress={() => openTop(biggestCollector)}
          />
        </FadingSection>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 4 } });
