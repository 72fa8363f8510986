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
      title: '',
      between: '',
      and: '',
    },
    gender: {
      title: '',
      any: '',
      male: '',
      female: '',
      nonBinary: '',
    },
    location: {
      title: '',
      label: '',
      global: '',
      nearYou: '',
      inviteSheet: {
        title: '',
      },
    },
    title: '',
    apply: '',
  },
  empty: {
    title: '❤️🩹 No matches found',
    subtitle: 'Try adjusting your filters to see more people',
    changeFilters: 'Change filters',
  },
};
