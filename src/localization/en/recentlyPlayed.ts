export const recentlyPlayed = {
  title: 'Recently Played',
  empty: 'No recently played tracks yet',
  actions: {
    hideTrack: 'Hide Track',
    showTrack: 'Show Track',
    openMenuAccessibilityLabel: 'Open hide menu',
  },
  hideConfirm: {
    title: 'Hide Track',
    message: 'This track will no longer appear on your profile, feed etc. for others',
    confirm: 'Hide',
  },
  save: {
    error: 'Couldn’t save - give it another go?',
  },
};
