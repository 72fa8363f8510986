export const shareStory = {
  collectedItemTitle: 'Share your Collected Item',
  downloadButtonLabel: 'Download',
};
