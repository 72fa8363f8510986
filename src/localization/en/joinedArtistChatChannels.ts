export const joinedArtistChatChannels = {
  title: 'Artists Chatroom',
  joinChatChannelButton: {
    joinLabel: 'Join',
    joinedLabel: 'Joined',
  },
  searchPlaceholder: 'Search artists...',
  leaveChatChannelAlert: {
    title: 'Do you want to leave the chatroom?',
    message: ', you will be leaving the chatroom. You can always join back.',
    confirm: '',
    cancel: '',
  },
  minimumArtistChatChannelsAlert: {
    title: "Can't leave",
    message: 'You must have at least one artist on your profile.',
  },
};
