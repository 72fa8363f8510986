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
    inputPlaceholder: 'Write a reply',
  },
  orSeparator: '',
};
