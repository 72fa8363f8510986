export const selectCountry = {
  title: '🌍 Location',
  global: 'Global',
  noResults: "Can't find your country?",
  selectGlobal: 'Select Global',
};
