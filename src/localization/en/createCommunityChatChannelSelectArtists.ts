export const createCommunityChatChannelSelectArtists = {
  headerTitle: 'Select Artists',
  addArtist: 'Add',
};
