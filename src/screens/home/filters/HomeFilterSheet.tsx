import { useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { BottomSheetModal, type BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { OBText } from '#/components/text/OBText';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { getTruthyKeys, type HomeFilters } from '#/transformers/home/homeFilters';
import { dropUndefined } from '#/utils/dropUndefined';
import { AgeFilterSection } from './AgeFilterSection';
import { GenderFilterSection } from './GenderFilterSection';
import { LocationFilterSection } from './LocationFilterSection';

export interface HomeFilterSheetData {
  defaultValues: HomeFilters;
  onFilter(filters: HomeFilters): unknown;
}

interface Props {
  bottomSheetRef: RefObject<BottomSheetModalHandle<HomeFilterSheetData> | null>;
}

/** Whom the deck shows. It stays open while a country is chosen on a screen above it. */
export function HomeFilterSheet({ bottomSheetRef }: Props) {
  const { t } = useLocalization();
  return (
    <BottomSheetModal<HomeFilterSheetData>
      bottomSheetRef={bottomSheetRef}
      label={t('home.filter.title')}
      closeOnBlur={false}
      handleComponent={null}
    >
      {({ data }) => data && <Filters {...data} close={() => bottomSheetRef.current?.close()} />}
    </BottomSheetModal>
  );
}

function Filters({ defaultValues, onFilter, close }: HomeFilterSheetData & { close(): void }) {
  const { t } = useLocalization();
  const [filters, setFilters] = useState(defaultValues);
  const singleTap = useSingleTap();
  const paddingBottom = useAdjustedBottomTabBarHeight() + 8;
  const change = (changes: Partial<HomeFilters>) => setFilters((current) => ({ ...current, ...changes }));

  const apply = () => {
    const { gender, minAge, maxAge, location } = filters;
    onFilter(filters);
    const properties = {
      feed: 'meet',
      age: [minAge, maxAge ?? null],
      gender: gender && getTruthyKeys(gender),
      location: location?.country,
    };
    Analytics.trackEvent(AnalyticsEvent.FILTER_FILTER_TOGGLED, dropUndefined(properties));
    close();
  };
  return (
    <BottomSheetModal.View containerStyle={[styles.sheet, { paddingBottom }]}>
      <OBText role="heading" variant="16BoldParagraph" align="center">
        {t('home.filter.title')}
      </OBText>
      <GenderFilterSection gender={filters.gender} selectGender={(gender) => change({ gender })} />
      <LocationFilterSection
        location={filters.location}
        changeLocation={(location) => change({ location })}
      />
      <AgeFilterSection
        defaultMinValue={filters.minAge}
        defaultMaxValue={filters.maxAge}
        changeMinAge={(minAge) => change({ minAge })}
        changeMaxAge={(maxAge) => change({ maxAge })}
      />
      <ObluneActionButton label={t('home.filter.apply')} onPress={() => singleTap(apply)} />
    </BottomSheetModal.View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: isSmallDevice() ? 16 : 24 } });
