import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

export function HeaderSearchIcon() {
  const { t } = useLocalization();
  return (
    <IconButton
      icon="globalSearch"
      size={32}
      accessibilityLabel={t('labels.search')}
      onPress={() => {
        Analytics.trackEvent(AnalyticsEvent.SEARCH_SEARCH_BUTTON_CLICKED);
        openInTab('Search');
      }}
    />
  );
}
