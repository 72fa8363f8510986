import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { calculateAgeFilterRanges, MAX_AGE_DISPLAY_VALUE } from '#/transformers/home/homeFilters';
import { UsersAge } from '#/transformers/profile/usersAge';
import { RangeSelector } from './RangeSelector';
import { Section } from './Section';

interface Props {
  defaultMinValue: number;
  /** Without it there is no upper bound. */
  defaultMaxValue?: number;
  changeMinAge(age: number): void;
  changeMaxAge(age: number | undefined): void;
}

export function AgeFilterSection({
  defaultMinValue: minAge,
  defaultMaxValue: maxAge = MAX_AGE_DISPLAY_VALUE,
  changeMinAge,
  changeMaxAge,
}: Props) {
  const { t } = useLocalization();
  const { minSelectableAge, maxSelectableAge, minimumGap } = useGetAgeFilterRanges(MAX_AGE_DISPLAY_VALUE);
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
        defaultMinValue={minAge}
        defaultMaxValue={maxAge}
        labels={[t('labels.lowestAge'), t('labels.highestAge')]}
        onMinValueChanged={changeMinAge}
        onMaxValueChanged={(age) => changeMaxAge(age < MAX_AGE_DISPLAY_VALUE ? age : undefined)}
      />
    </Section>
  );
}

const useGetAgeFilterRanges = (clampMaxAge: number = UsersAge.MaximumAllowedAge) =>
  calculateAgeFilterRanges(clampMaxAge, useActiveProfile()?.birthday);
