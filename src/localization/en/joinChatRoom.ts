export const joinChatRoom = {
  chatNow: {
    labelIcon: '💬',
    label: 'Join chat',
    loading1Icon: '⏳',
    loading1Label: 'Hold On',
    loading2Icon: '⚡️',
    loading2Label: 'Just a Sec',
    loading3Icon: '🤝',
    loading3Label: 'Joining In',
    loading4Icon: '✨',
    loading4Label: 'Hold Tight',
  },
  welcome: {
    title: {
      icon: '💬 ',
      text: 'Welcome to the Inner circle',
    },
    collect: 'Collect Track',
    join: 'Join Now',
  },
  support: {
    title: {
      icon: '🎧 ',
      text: 'Pick the track that vibes',
    },
    purchase: {
      label: 'Collect track',
      disabled: 'Select to collect',
    },
    missing: 'Choose a track first',
    badge: {
      icon: '📀 ',
      text: 'Collector',
    },
    noTracks: 'No tracks yet',
    skip: 'Skip for now',
  },
};
