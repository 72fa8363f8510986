import { useBottomSheet } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';

import { CheckCollectableStatus } from '#/api/oblune/graphql/generated';
import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { SupporterInfoRow } from '#/components/chats/SupporterInfoRow';
import { CheckoutType, useCollectionBottomSheet } from '#/components/collectables/useCollectionBottomSheet';
import { useItemPurchaseCheck } from '#/hooks/collectables/useItemPurchaseCheck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent, type AnalyticsEventName } from '#/services/analytics/AnalyticsEvent';
import type { Supporter } from '#/transformers/item/supporter';
import { useMainPlayer } from '../MainPlayerProvider';
import { FadingSection } from '../preview/FadingSection';

interface Props {
  itemReleaseId: number;
  firstCollector?: Supporter | null;
  biggestCollector?: Supporter | null;
}

export function PlayerCollectors({ itemReleaseId, firstCollector, biggestCollector }: Props) {
  const { t } = useLocalization();
  const { snapToIndex } = useBottomSheet();
  if (!firstCollector) return <PlayerEmptyCollectors />;

  const showAll = (event: AnalyticsEventName, { tier }: Supporter, collector: object) => {
    snapToIndex(1);
    Analytics.trackEvent(event, { item_release_id: itemReleaseId, ...collector, tier: tier ?? 0 });
  };

  return (
    <View style={styles.rows}>
      <SupporterInfoRow
        label={t('supporters.preview.first')}
        supporter={firstCollector}
        onPress={() =>
          showAll(AnalyticsEvent.PLAYER_FIRST_COLLECTOR_CLICKED, firstCollector, {
            first_collector_profile_id: firstCollector.profileId,
          })
        }
      />
      {biggestCollector && (
        // The collect button lies there while the sheet rests.
        <FadingSection>
          <SupporterInfoRow
            showBadge
            label={t('supporters.preview.top')}
            supporter={biggestCollector}
            onPress={() =>
              showAll(AnalyticsEvent.PLAYER_TOP_COLLECTOR_CLICKED, biggestCollector, {
                top_collector_profile_id: biggestCollector.profileId,
              })
            }
          />
        </FadingSection>
      )}
    </View>
  );
}

/** Invites to become the first collector while the track is on sale. */
function PlayerEmptyCollectors() {
  const { t } = useLocalization();
  const { debouncedFocusedPlayableItem: track } = useMainPlayer();
  const { openPurchaseCollection } = useCollectionBottomSheet();
  const { isLoading, status } = useItemPurchaseCheck({
    itemId: track?.itemId ?? 0,
    itemReleaseId: track?.itemReleaseId ?? 0,
  });
  if (!track || isLoading || status !== CheckCollectableStatus.Available) return null;
  return (
    <ObluneSquareButton
      label={t('supporters.preview.beTheFirst')}
      onPress={() => openPurchaseCollection({ item: track, checkoutType: CheckoutType.InitialPurchase })}
    />
  );
}

const styles = StyleSheet.create({ rows: { gap: 4 } });
