export const home = {
  cards: {
    meet: {
      quickMessages: {
        message: 'Send a message...',
      },
      statusMessages: {
        sharedLabel: 'shared a status ·',
        replyTo: 'Reply to {name}',
        messageSent: 'Message Sent',
        messageFailed: 'Error sending message',
      },
      cta: {
        skip: {
          label: 'Skip',
        },
        rewind: {
          label: 'Rewind',
        },
        addFriend: {
          label: 'Add Friend',
        },
        added: {
          label: 'Added',
        },
      },
    },
    verifyYourAccount: {
      title: 'Verify your account\nto start exploring',
      button: 'Verify now',
    },
  },
  filter: {
    age: {
      title: '👻 Age',
      between: 'Between',
      and: 'and',
    },
    gender: {
      title: '👶🏻 Gender',
      any: 'Any',
      male: 'Male',
      female: 'Female',
      nonBinary: 'Non-binary',
    },
    location: {
      title: '🌍 Location',
      label: 'Country',
      global: 'Global',
      nearYou: '📍 Near You',
      inviteSheet: {
        title: 'Filter people by location',
      },
    },
    title: 'Filter',
    apply: 'Apply',
  },
  empty: {
    title: 'No matches found',
    subtitle: 'Try adjusting your filters to see more people',
    changeFilters: 'Change filters',
  },
};
