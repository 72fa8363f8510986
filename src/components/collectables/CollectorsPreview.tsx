import { View } from 'react-native';

import { MarginView } from '#/components/layout/MarginView';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { Supporter } from '#/transformers/item/supporter';
import { COLLECTORS_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import { ActivitySectionTitle } from './ActivitySectionTitle';
import { generateNull } from './generateNull';
import { ProfileCollectorsSeparator, ProfileListTileSkeleton } from './ProfileListTile';
import { SupporterItem } from './SupporterItem';

interface Props {
  itemReleaseId: number;
  supporters?: readonly Supporter[];
  total: number;
  isLoading: boolean;
  /** Given when it didn't load. */
  onRetry?(): unknown;
  onCollectorPress(supporter: Supporter): void;
  /** Opens the whole list; without it there is no link. */
  onShowAllPress?(): void;
}

/** Those who gave most for a release; nothing when nobody has collected it. */
export function CollectorsPreview({
  itemReleaseId,
  supporters = [],
  total,
  isLoading,
  onRetry,
  onCollectorPress,
  onShowAllPress,
}: Props) {
  const { t } = useLocalization();
  const rows = isLoading
    ? generateNull(COLLECTORS_LIST_PREVIEW_LIMIT)
    : supporters.slice(0, COLLECTORS_LIST_PREVIEW_LIMIT);
  if (rows.length === 0 && !onRetry) return null;

  const press = (supporter: Supporter, index: number) => {
    if (index === 0) {
      Analytics.trackEvent(AnalyticsEvent.TOP_COLLECTOR_CLICKED, {
        item_release_id: itemReleaseId,
        top_collector_profile_id: supporter.profileId,
        tier: supporter.tier ?? 0,
      });
    }
    onCollectorPress(supporter);
  };

  return (
    <MarginView mt={20} mb={20}>
      <ActivitySectionTitle
        title={t('supporters.section.title')}
        count={total}
        enableShowAll={!!onShowAllPress && total > COLLECTORS_LIST_PREVIEW_LIMIT}
        onShowAllPress={onShowAllPress}
      />
      {onRetry && <ErrorPlaceholder size="section" onRetry={onRetry} />}
      {rows.map((supporter, index) => (
        <View key={supporter?.supportId ?? index}>
          {index > 0 && <ProfileCollectorsSeparator />}
          {supporter ? (
            <SupporterItem
              {...supporter}
              commentLayout
              showTopSupporterBadge={index === 0}
              onPress={() => press(supporter, index)}
            />
          ) : (
            <ProfileListTileSkeleton />
          )}
        </View>
      ))}
    </MarginView>
  );
}
