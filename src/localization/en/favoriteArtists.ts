export const favoriteArtists = {
  title: 'Favorite Artists',
  add: 'Add an artist',
  description: 'Add or remove to adjust your match %',
};
