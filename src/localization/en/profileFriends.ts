export const profileFriends = {
  title: 'Friends',
  actionButton: {
    addLabel: 'Add',
    friendLabel: 'Friend',
    requestSentLabel: 'Request Sent',
  },
};
