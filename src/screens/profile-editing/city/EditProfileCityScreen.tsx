import { useState } from 'react';
import { FlatList, Platform, Pressable, StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUpdateActiveProfile } from '#/hooks/profiles/useUpdateActiveProfile';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { keyboard, PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';
import { MainStyles } from '#/theme/layout';
import { cityToString, type City } from '#/transformers/formatting/cities';
import { useCities } from './useCities';
import { useGetCurrentCity } from './useGetCurrentCity';

export function EditProfileCityScreen({ route }: ScreenProps<'EditProfileCity'>) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const { showFlag, onboardingCity, onSelect } = route.params ?? {};
  const storedCity = useActiveProfile()?.city ?? null;
  const { updateActiveProfile } = useUpdateActiveProfile();
  const { inputRef, hasScreenTransitionEnded } =
    useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  const { isLoading, search, query, setSearchQuery, setSearchQueryDebounced } = useCities();
  const [city, setCity] = useState(storedCity);
  const [text, setText] = useState(onboardingCity ?? cityToString(storedCity, showFlag) ?? '');

  const type = (typed: string) => {
    setText(typed);
    // What is typed isn't a city yet, and the previous one is no longer in the field.
    setCity(null);
    setSearchQueryDebounced(typed);
  };
  const clear = () => {
    setText('');
    setCity(null);
    setSearchQuery('');
    inputRef.current?.focus();
  };
  const pick = (picked: City) => {
    keyboard.dismiss();
    setCity(picked);
    setText(cityToString(picked, showFlag)!);
    setSearchQuery('');
    onSelect?.(picked);
  };
  const save = async () => {
    if (city && city !== storedCity) await updateActiveProfile({ city });
  };

  useGetCurrentCity({
    // A browser’s question gives the focus back to the field; Android’s takes its keyboard away.
    enabled: (Platform.OS !== 'web' || hasScreenTransitionEnded) && text === '',
    onSuccess(name) {
      setText(name);
      setSearchQuery(name);
    },
  });

  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader
        title={t('general.editCity.title')}
        missing={city ? undefined : t('general.editCity.missing')}
        onSave={save}
      />
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.box}
        onPress={() => inputRef.current?.focus()}
      >
        <View style={styles.field}>
          <OBText color={Color.WHITE_50}>{t('editProfile.cityLabel')}</OBText>
          <ObluneTextInput
            ref={inputRef}
            aria-label={t('editProfile.cityLabel')}
            autoCapitalize="words"
            autoCorrect={false}
            autoComplete="off"
            value={text}
            onChangeText={type}
            style={styles.text}
          />
        </View>
        {isLoading && <ObluneActivityIndicator size="small" />}
        {text !== '' && (
          <IconFontButton
            icon="close"
            size={16}
            color={Color.WHITE}
            accessibilityLabel={t('labels.clearText')}
            onPress={clear}
          />
        )}
      </Pressable>
      {search && (
        <Loaded
          of={search}
          size="list"
          waiting={null}
          empty={<Placeholder glyph="search" title={t('search.noResults', { query })} />}
        >
          {(cities) => (
            <FlatList
              data={cities}
              keyExtractor={({ key }) => key}
              scrollEnabled={cities.length > 1}
              {...PUT_AWAY_BY_DRAG}
              keyboardShouldPersistTaps="handled"
              style={[styles.list, { marginBottom: bottom }]}
              contentContainerStyle={styles.rows}
              renderItem={({ item }) => <CityListItem city={item} onPress={() => pick(item)} />}
            />
          )}
        </Loaded>
      )}
    </View>
  );
}

const CityListItem = ({ city, onPress }: { city: City; onPress(): void }) => (
  <PressableHighlight
    accessibilityLabel={`${city.name}, ${city.countryName}`}
    onPress={onPress}
    style={styles.city}
  >
    <OBText variant="14BoldParagraph" numberOfLines={1}>
      {cityToString(city)}
    </OBText>
    <OBText color={Color.WHITE_50}>{city.emoji}</OBText>
  </PressableHighlight>
);

const styles = StyleSheet.create({
  box: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: Color.WHITE_95_SOLID,
    borderRadius: 12,
    borderCurve: 'continuous',
  },
  field: { flex: 1, gap: 4 },
  text: getFieldFont('14BoldParagraph'),
  list: {
    flexGrow: 0,
    marginTop: 12,
    marginHorizontal: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  rows: { paddingVertical: 8 },
  city: { gap: 4, paddingVertical: 8, paddingHorizontal: 16 },
});
