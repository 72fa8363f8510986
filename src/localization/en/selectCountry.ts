export const selectCountry = {
  title: '',
  global: '',
  noResults: '',
  selectGlobal: '',
};
