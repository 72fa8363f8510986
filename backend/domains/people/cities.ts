interface CitySeed {
  name: string;
  region: string;
  country: { isoCode: string; emoji: string; name: string };
}

const PORTUGAL = { isoCode: 'PT', emoji: '🇵🇹', name: 'Portugal' };
const SPAIN = { isoCode: 'ES', emoji: '🇪🇸', name: 'Spain' };
const GERMANY = { isoCode: 'DE', emoji: '🇩🇪', name: 'Germany' };
const FRANCE = { isoCode: 'FR', emoji: '🇫🇷', name: 'France' };
const BRITAIN = { isoCode: 'GB', emoji: '🇬🇧', name: 'United Kingdom' };
const JAPAN = { isoCode: 'JP', emoji: '🇯🇵', name: 'Japan' };
const IRELAND = { isoCode: 'IE', emoji: '🇮🇪', name: 'Ireland' };
const BELGIUM = { isoCode: 'BE', emoji: '🇧🇪', name: 'Belgium' };
const SWEDEN = { isoCode: 'SE', emoji: '🇸🇪', name: 'Sweden' };
const DENMARK = { isoCode: 'DK', emoji: '🇩🇰', name: 'Denmark' };
const TURKEY = { isoCode: 'TR', emoji: '🇹🇷', name: 'Türkiye' };

export const CITIES: Record<string, CitySeed> = {
  lisbon: { name: 'Lisbon', region: 'Lisbon', country: PORTUGAL },
  porto: { name: 'Porto', region: 'Porto', country: PORTUGAL },
  london: { name: 'London', region: 'England', country: BRITAIN },
  birmingham: { name: 'Birmingham', region: 'England', country: BRITAIN },
  leeds: { name: 'Leeds', region: 'England', country: BRITAIN },
  bristol: { name: 'Bristol', region: 'England', country: BRITAIN },
  lyon: { name: 'Lyon', region: 'Auvergne-Rhône-Alpes', country: FRANCE },
  paris: { name: 'Paris', region: 'Île-de-France', country: FRANCE },
  brussels: { name: 'Brussels', region: 'Brussels', country: BELGIUM },
  gothenburg: { name: 'Gothenburg', region: 'Västra Götaland', country: SWEDEN },
  madrid: { name: 'Madrid', region: 'Madrid', country: SPAIN },
  valencia: { name: 'Valencia', region: 'Valencia', country: SPAIN },
  seville: { name: 'Seville', region: 'Andalusia', country: SPAIN },
  accra: { name: 'Accra', region: 'Greater Accra', country: { isoCode: 'GH', emoji: '🇬🇭', name: 'Ghana' } },
  osaka: { name: 'Osaka', region: 'Osaka', country: JAPAN },
  kyoto: { name: 'Kyoto', region: 'Kyoto', country: JAPAN },
  amman: { name: 'Amman', region: 'Amman', country: { isoCode: 'JO', emoji: '🇯🇴', name: 'Jordan' } },
  copenhagen: { name: 'Copenhagen', region: 'Capital Region', country: DENMARK },
  istanbul: { name: 'Istanbul', region: 'Istanbul', country: TURKEY },
  naples: { name: 'Naples', region: 'Campania', country: { isoCode: 'IT', emoji: '🇮🇹', name: 'Italy' } },
  prague: { name: 'Prague', region: 'Prague', country: { isoCode: 'CZ', emoji: '🇨🇿', name: 'Czechia' } },
  berlin: { name: 'Berlin', region: 'Berlin', country: GERMANY },
  hamburg: { name: 'Hamburg', region: 'Hamburg', country: GERMANY },
  leipzig: { name: 'Leipzig', region: 'Saxony', country: GERMANY },
  dublin: { name: 'Dublin', region: 'Leinster', country: IRELAND },
  galway: { name: 'Galway', region: 'Connacht', country: IRELAND },
  vienna: { name: 'Vienna', region: 'Vienna', country: { isoCode: 'AT', emoji: '🇦🇹', name: 'Austria' } },
};

export const countryByCode = (code: string) =>
  Object.values(CITIES).find(({ country }) => country.isoCode === code)?.country;
