import type { CityFragment } from '#/api/oblune/graphql/generated';

export interface City {
  key: string;
  /** The place alone: `Paris`. */
  name: string;
  /** As the backend spells it out: `Paris, Île-de-France, France`. */
  longName: string;
  countryIsoCode: string;
  countryName: string;
  emoji: string;
}

/** One entry of the city search. */
export interface SearchCity {
  key: string;
  name: string;
  countryCode: string;
  countryName: string;
}

const FROM_LETTER_TO_REGIONAL_INDICATOR = 0x1f1a5;

export const isoCodeToEmoji = (isoCode: string) =>
  Array.from(isoCode.toUpperCase(), (letter) =>
    String.fromCodePoint(letter.codePointAt(0)! + FROM_LETTER_TO_REGIONAL_INDICATOR),
  ).join('');

export const transformSearchCity = ({ key, name, countryCode, countryName }: SearchCity): City => ({
  key,
  name: name.split(',')[0]!,
  longName: name,
  countryIsoCode: countryCode,
  countryName,
  emoji: isoCodeToEmoji(countryCode),
});

export function transformCity(city: CityFragment | null | undefined): City | null {
  if (!city) return null;
  const { key, name, country } = city;
  return transformSearchCity({ key, name, countryCode: country.isoCode, countryName: country.name });
}

export function transformCityToFragment(city: City | null | undefined): CityFragment | null {
  if (!city) return null;
  const { key, longName, countryIsoCode, countryName, emoji } = city;
  return {
    __typename: 'City',
    key,
    name: longName,
    longName,
    country: { __typename: 'Country', isoCode: countryIsoCode, emoji, name: countryName },
  };
}

export function cityToString(city: City | null | undefined, withFlag = false) {
  if (!city) return undefined;
  return withFlag ? `${city.emoji} ${city.name}` : `${city.name}, ${city.countryIsoCode}`;
}
