export const quickChatMessage = {
  inputPlaceholder: 'Send a message...',
  toast: {
    messageSentDirect: 'Direct Message Sent',
  },
  blastSubtitle: 'Message up to {count} people at once',
  buttons: {
    direct: {
      label: 'Direct',
    },
    blast: {
      label: 'Blast',
      leftCount: '{count} left',
      refreshIn: 'Refreshes in {time}',
      blocked: 'Tap to use',
      disabled: 'Currently unavailable',
      sending: 'Sending...',
      sent: 'Blast sent!',
    },
  },
};
