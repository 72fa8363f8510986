export const editStatus = {
  buttonLabel: 'UPDATE',
  placeholder: 'What’s on your mind?',
  inputPlaceholder: '✍️ Write your own status',
};
