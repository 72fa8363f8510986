export const conditionItemSearch = {
  placeholder: 'Search...',
  startSearching: 'Type to search',
  noResults: 'No results found',
  headerTitleLocation: 'Search Locations',
  headerTitleArtist: 'Search Artists',
  headerTitleVinyl: 'Search Lathmarks',
};
