export const newFriend = {
  title: 'You’ve got a new friend!',
  description: '{name} added you too!',
  chatButton: {
    label: 'Chat with {name}',
    loading: 'Connecting to {name}',
  },
  quickMessages: {
    accessibilityHint: 'Tap to send message: {message}',
  },
};
