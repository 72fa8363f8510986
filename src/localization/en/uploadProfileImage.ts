export const uploadProfileImage = {
  add: 'Add a photo',
  selfie: 'Take a selfie',
  library: 'Choose from library',
  error: 'Couldn’t upload your photo - give it another go?',
  tooLarge: 'That image is too large - please choose a smaller one.',
};
