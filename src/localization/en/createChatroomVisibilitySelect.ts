export const createChatroomVisibilitySelect = {
  title: 'Create Chatroom',
  emoji: '💬',
  publicLabel: 'Public',
  privateLabel: 'Private',
  cancelButton: 'Cancel',
};
