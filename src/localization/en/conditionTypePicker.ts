export const conditionTypePicker = {
  title: 'Choose Condition',
  userLocation: 'User Location',
  userLocationEmoji: '🌍',
  followArtist: 'Follow Artist',
  followArtistEmoji: '🎤',
  collectLathmark: 'Collect Lathmark™',
  collectLathmarkEmoji: '💿',
  cancelButton: 'Cancel',
};
