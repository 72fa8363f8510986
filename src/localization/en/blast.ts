export const blast = {
  title: 'Send a Blast',
  subtitle: 'Message up to {count} people at once.',
  inputPlaceholder: 'Send a message...',
  button: {
    launch: 'SEND BLAST',
    disabled: 'CURRENTLY UNAVAILABLE',
  },
  emptyMessageError: 'Please enter a message for your Blast',
  moderationFailed: {
    title: 'Blast failed',
    body: 'Your message didn’t pass our safety check.\nPlease edit it and try again.',
    close: 'CLOSE',
  },
};
