export const mentions = {
  noMatchingFriends: 'No matching friends',
};
