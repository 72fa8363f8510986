export const conditionItemSearch = {
  placeholder: 'Search...',
  startSearching: 'Type to search',
  noResults: 'No results found',
  error: 'Something went wrong',
  retry: 'Retry',
  headerTitleLocation: 'Search Locations',
  headerTitleArtist: 'Search Artists',
  headerTitleVinyl: 'Search Lathmarks',
};
