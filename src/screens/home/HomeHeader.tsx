import { IconButton } from '#/components/icons/IconButton';
import { HeaderActivityIcon } from '#/components/navigation/HeaderActivityIcon';
import { HeaderSearchIcon } from '#/components/navigation/HeaderSearchIcon';
import { MainTabScreenHeader } from '#/components/navigation/MainTabScreenHeader';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { useHomeCardContext } from './deck/HomeCardContext';

export const HomeHeader = () => (
  <MainTabScreenHeader
    leftElement={
      <>
        <HeaderSearchIcon />
        <FilterIcon />
      </>
    }
    rightElement={<HeaderActivityIcon />}
  />
);

function FilterIcon() {
  const { t } = useLocalization();
  const { openFilterBottomSheet } = useHomeCardContext();
  return (
    <IconButton
      icon="adjust"
      size={32}
      accessibilityLabel={t('home.filter.title')}
      onPress={() => {
        Analytics.trackEvent(AnalyticsEvent.FILTER_FILTER_BOTTOM_SHEET_OPENED);
        openFilterBottomSheet();
      }}
    />
  );
}
