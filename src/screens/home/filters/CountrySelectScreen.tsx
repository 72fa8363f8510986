import { FlashList } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { IconFontButton } from '#/components/icons/IconFontButton';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { TextInput } from '#/components/inputs/TextInput';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetCountries, type CountrySearchResult } from '#/hooks/location/useGetCountries';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import type { ScreenProps } from '#/navigation/routes';
import { keyboard, PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';

export function CountrySelectScreen({ route }: ScreenProps<'CountrySelect'>) {
  const { t } = useLocalization();
  const goBack = useGoBack();
  const { bottom } = useVerticalInsets();
  const { defaultCountry, onSelect } = route.params;
  const input = useRef<ObluneTextInputHandle>(null);
  const [chosen, setChosen] = useState(defaultCountry);
  const [searchText, setSearchText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const search = useGetCountries({ searchText, keepPreviousData: true });

  const chooseAll = () => onSelect(t('selectCountry.global'), '');
  const clear = () => {
    input.current?.clear();
    chooseAll();
    setChosen(undefined);
    setSearchText('');
    keyboard.dismiss();
  };

  return (
    <View style={MainStyles.fill}>
      <FormSheetHeader title="" />
      <View style={[styles.screen, { paddingBottom: bottom }]}>
        <OBText role="heading" variant="20BoldParagraph">
          {t('selectCountry.title')}
        </OBText>
        <TextInput
          label="Country"
          inputRef={input}
          autoComplete="country"
          autoCorrect={false}
          value={searchText}
          onChangeText={setSearchText}
          placeholder={isFocused ? '' : (chosen ?? t('selectCountry.global'))}
          placeholderTextColor={Color.WHITE_95_SOLID}
          containerStyle={[styles.field, isFocused && styles.focused]}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          trailingIcon={
            !isFocused &&
            chosen && (
              <IconFontButton
                icon="close"
                size={16}
                haptic="selection"
                accessibilityLabel={`${t('common.remove')} ${chosen}`}
                onPress={clear}
              />
            )
          }
        />
        <View style={styles.panel}>
          <FlashList
            // Otherwise it stays at a country that was found before as well, with those above out of sight.
            key={search.data?.map(({ code }) => code).join()}
            data={search.data ?? []}
            keyExtractor={({ code }) => code}
            renderItem={({ item }) => (
              <CountryListItem
                country={item}
                onPress={({ name, code }) => {
                  onSelect(name, code);
                  goBack();
                }}
              />
            )}
            ListEmptyComponent={
              <Loaded
                of={{ ...search, query: searchText }}
                size="list"
                empty={
                  <Placeholder
                    glyph="search"
                    title={t('selectCountry.noResults')}
                    action={{
                      label: t('selectCountry.selectGlobal'),
                      onPress() {
                        chooseAll();
                        goBack();
                      },
                    }}
                  />
                }
              />
            }
            keyboardShouldPersistTaps="handled"
            {...PUT_AWAY_BY_DRAG}
            contentContainerStyle={styles.list}
          />
        </View>
      </View>
    </View>
  );
}

interface ItemProps {
  country: CountrySearchResult;
  onPress(country: CountrySearchResult): void;
}

const CountryListItem = ({ country, onPress }: ItemProps) => (
  <PressableHighlight
    role="button"
    haptic="selection"
    onPress={() => onPress(country)}
    style={styles.country}
  >
    <OBText variant="16RegularParagraph" numberOfLines={1}>
      {`${country.name} ${country.emoji}`}
    </OBText>
  </PressableHighlight>
);

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, paddingHorizontal: 16 },
  field: { borderWidth: 2 },
  focused: { borderColor: Color.WHITE_95_SOLID },
  panel: {
    flex: 1,
    borderRadius: 16,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: Color.WHITE_5,
  },
  list: { paddingVertical: 8 },
  country: { paddingHorizontal: 16, paddingVertical: 12 },
});
