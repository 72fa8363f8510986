export const activity = {
  title: '',
  tabs: {
    viewers: '',
    friends: '',
  },
};
