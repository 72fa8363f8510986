export const activity = {
  title: 'Activity',
  tabs: {
    viewers: 'Viewers',
    friends: 'Friends',
  },
};
