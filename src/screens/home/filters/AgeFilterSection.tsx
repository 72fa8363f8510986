import { useState } from 'react';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { calculateAgeFilterRanges, MAX_AGE_DISPLAY_VALUE } from '#/transformers/home/homeFilters';
import { RangeSelector } from './RangeSelector';
import { Section } from './Section';

interface Props {
  defaultMinValue: number;
  /** Without it there is no upper bound. */
  defaultMaxValue?: number;
  changeAges(minAge: number, maxAge: number | undefined): void;
}

export function AgeFilterSection({
  defaultMinValue,
  defaultMaxValue = MAX_AGE_DISPLAY_VALUE,
  changeAges,
}: Props) {
  const { t } = useLocalization();
  const birthday = useActiveProfile()?.birthday;
  const { minSelectableAge, maxSelectableAge, minimumGap } = calculateAgeFilterRanges(
    MAX_AGE_DISPLAY_VALUE,
    birthday,
  );
  const [ages, setAges] = useState([defaultMinValue, defaultMaxValue] as const);
  const [minAge, maxAge] = ages;

  return (
    <Section title={t('home.filter.age.title')}>
      <OBText style={{ fontVariant: ['tabular-nums'] }}>
        {`${t('home.filter.age.between')} ${minAge} ${t('home.filter.age.and')} `}
        {maxAge >= MAX_AGE_DISPLAY_VALUE ? `${MAX_AGE_DISPLAY_VALUE}+` : maxAge}
      </OBText>
      <RangeSelector
        min={minSelectableAge}
        max={maxSelectableAge}
        delta={minimumGap}
        defaultMinValue={defaultMinValue}
        defaultMaxValue={defaultMaxValue}
        labels={['Lowest age', 'Highest age']}
        onChange={(min, max) => {
          setAges([min, max]);
          changeAges(min, max < MAX_AGE_DISPLAY_VALUE ? max : undefined);
        }}
      />
    </Section>
  );
}
