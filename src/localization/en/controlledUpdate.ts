export const controlledUpdate = {
  force: {
    title: 'Update OBLUNE',
    description: 'You’ll need to update OBLUNE to the latest version before you can use the app.',
  },
  recommended: {
    title: 'Update OBLUNE',
    description: 'you’ll need to update OBLUNE to the latest version for the best experience',
  },
};
