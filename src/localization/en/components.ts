export const components = {
  sectionTitle: {
    button: {
      showAll: 'Show all',
    },
  },
  buttons: {
    profile: {
      label: 'Profile',
    },
  },
  inAppNotification: {
    inputPlaceholder: 'Send a message...',
  },
  orSeparator: 'or',
};
