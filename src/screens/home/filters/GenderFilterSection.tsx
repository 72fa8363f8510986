import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableChip } from '#/components/pressables/PressableChip';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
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
        <Chip title={t('home.filter.gender.any')} active={!gender} onPress={() => selectGender(undefined)} />
        {HomeFilterGenders.map((name) => (
          <Chip
            key={name}
            title={t(LABELS[name])}
            active={gender?.[name] ?? false}
            onPress={() => selectGender(toggleGender(gender, name))}
          />
        ))}
      </View>
    </Section>
  );
}

const Chip = (props: ComponentProps<typeof PressableChip>) => (
  <PressableChip {...props} size="medium" style={styles.chip} titleStyle={!props.active && styles.title} />
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // With large letters the last one has a line of its own, and fills it.
  chip: { flexGrow: 1 },
  // The sheet is lighter than a screen.
  title: { color: Color.WHITE_60 },
});
