import { StyleSheet, View } from 'react-native';

import { PressableChip } from '#/components/pressables/PressableChip';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { HomeFilterGenders, type GenderFilter } from '#/transformers/home/homeFilters';
import { Section } from './Section';
import { toggleGender } from './toggleGender';

interface Props {
  gender?: GenderFilter;
  selectGender(gender: GenderFilter | undefined): void;
}

const LABELS = {
  male: 'home.filter.gender.male',
  female: 'home.filter.gender.female',
  'non-binary': 'home.filter.gender.nonBinary',
} as const;

export function GenderFilterSection({ gender, selectGender }: Props) {
  const { t } = useLocalization();
  return (
    <Section title={t('home.filter.gender.title')}>
      <View style={styles.chips}>
        <PressableChip
          size="medium"
          title={t('home.filter.gender.any')}
          active={!gender}
          onPress={() => selectGender(undefined)}
        />
        {HomeFilterGenders.map((name) => (
          <PressableChip
            key={name}
            size="medium"
            title={t(LABELS[name])}
            active={gender?.[name] ?? false}
            onPress={() => selectGender(toggleGender(gender, name))}
          />
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
