export const musicFeedTab = {
  tabs: {
    forYou: 'For You',
    friends: 'Friends',
  },
};
