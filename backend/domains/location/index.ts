import type { Domain } from '../../core/domain';
import { cityOf } from '../people/state';
import { CITIES } from '../people/cities';

const cities = Object.keys(CITIES)
  .map(cityOf)
  .sort((one, other) => one.name.localeCompare(other.name));

const countries = [...new Map(cities.map(({ country }) => [country.isoCode, country])).values()].sort(
  (one, other) => one.name.localeCompare(other.name),
);

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();

/** An empty text finds everything. */
const search = <Place extends { name: string }>(places: Place[], query = '') =>
  places.filter(({ name }) => plain(name).includes(plain(query.trim())));

interface Search {
  Querystring: { query?: string };
}

export const locationDomain: Domain = {
  name: 'location',
  routes(server) {
    server.get<Search>('/api/location/city', ({ query }) =>
      search(cities, query.query).map(({ key, name, country }) => ({
        key,
        name,
        countryCode: country.isoCode,
        countryName: country.name,
      })),
    );
    server.get<Search>('/api/location/country', ({ query }) =>
      search(countries, query.query).map(({ isoCode, name, emoji }) => ({ code: isoCode, name, emoji })),
    );
  },
};
