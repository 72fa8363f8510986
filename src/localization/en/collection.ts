export const collection = {
  publicTitle: 'Lathmarks',
  privateTitle: 'Collection',
  tabs: {
    tracks: 'Tracks',
    albums: 'Albums',
  },
  empty: 'No Lathmarks Yet',
  noTracks: 'No tracks yet',
  noAlbums: 'No albums yet',
};
