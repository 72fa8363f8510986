export const createCommunityChatChannelSelectArtists = {
  headerTitle: 'Select Artists',
  addArtist: 'Add',
  missing: 'Select an artist first',
};
