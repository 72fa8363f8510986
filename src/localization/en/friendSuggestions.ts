export const friendSuggestions = {
  title: 'Friends you may like',
  addFriend: {
    label: 'Add',
    pending: 'Request sent',
    mutual: 'Start chatting',
  },
};
