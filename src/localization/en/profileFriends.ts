export const profileFriends = {
  title: 'Friends',
  empty: 'No friends yet',
  actionButton: {
    addLabel: 'Add',
    friendLabel: 'Friend',
    requestSentLabel: 'Request Sent',
  },
};
