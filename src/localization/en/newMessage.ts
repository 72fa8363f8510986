export const newMessage = {
  input: {
    placeholder: 'Say something...',
    sheetPlaceholder: 'Write a message...',
  },
  sayHelloLabel: 'Say Hello to',
};
