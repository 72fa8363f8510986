export const joinedArtistChatChannels = {
  title: 'Artists Chatroom',
  nobody: 'No favorite artists yet',
  joinChatChannelButton: {
    joinLabel: 'Join',
    joinedLabel: 'Joined',
  },
  searchPlaceholder: 'Search artists...',
  leaveChatChannelAlert: {
    title: 'Do you want to leave the chatroom?',
    message: 'By clicking "Yes", you will be leaving the chatroom. You can always join back.',
    confirm: 'Yes',
    cancel: 'No',
  },
  minimumArtistChatChannelsAlert: {
    title: "Can't leave",
    message: 'You must have at least one artist on your profile.',
  },
};
