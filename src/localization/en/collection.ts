export const collection = {
  publicTitle: 'Lathmarks',
  privateTitle: 'Collection',
  tabs: {
    tracks: 'Tracks',
    albums: 'Albums',
  },
  tracks: {
    emptyTitle: 'No tracks yet',
    emptyContent: 'Tracks that you collect show up here',
  },
  albums: {
    emptyTitle: 'No albums yet',
    emptyContent: 'Albums that you collect show up here',
  },
};
