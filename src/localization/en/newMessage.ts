export const newMessage = {
  input: {
    placeholder: 'Say something...',
    sheetPlaceholder: 'Write a message...',
  },
  mayNotHaveArrived: 'Your message may not have arrived',
  sayHelloLabel: 'Say Hello to',
};
