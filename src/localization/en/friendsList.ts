export const friendsList = {
  title: 'Your friends',
  sendMessage: 'Message',
};
