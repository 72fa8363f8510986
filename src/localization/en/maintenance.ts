export const maintenance = {
  title: 'We’ll be back',
  description: 'We’re busy updating the OBLUNE App for you and will be back soon.',
};
