export const editStatus = {
  buttonLabel: 'UPDATE',
  missing: 'Choose a status first',
  placeholder: 'What’s on your mind?',
  inputPlaceholder: '✍️ Write your own status',
};
