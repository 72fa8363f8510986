export const quickMessageBottomSheet = {
  addFriendButtonLabel: 'Add Friend',
  description: '💚 Let’s keep it safe and chill! Respect everyone and keep vibe positive—no hate.',
};
