export const collection = {
  publicTitle: 'Lathmarks',
  privateTitle: 'Collection',
  empty: 'No Lathmarks Yet',
  tabs: {
    tracks: 'Tracks',
    albums: 'Albums',
  },
  tracks: {
    emptyTitle: '',
    emptyContent: '',
  },
  albums: {
    emptyTitle: '',
    emptyContent: '',
  },
};
