export const favoriteArtists = {
  title: 'Favorite Artists',
  description: 'Add or remove to adjust your match %',
};
