export const dsp = {
  connectBanner: {
    title: 'Connect {provider}',
    titleMultiple: 'Connect your Music',
    subtitle: 'Build your profile from your music',
    cta: 'Connect',
    connectSuccess: 'Connected successfully',
  },
  connectSheet: {
    title: 'Connect Your Music',
    friends: 'See what your friends play',
  },
  dismissAlert: {
    title: 'Connect later',
    message: 'You can connect your streaming service later in Settings.',
    confirm: 'OK',
  },
  openExternal: {
    title: 'Open in {provider}',
    message: "You'll be redirected to {provider} to listen to this track.",
    confirm: 'Open',
    cancel: 'Cancel',
  },
  appleMusic: {
    noSubscription: {
      title: 'Apple Music subscription required',
      message: 'An active Apple Music subscription is needed to connect it to OBLUNE.',
    },
  },
  moreActions: 'More actions for {provider}',
  noProviders: 'No music services to connect yet',
};
