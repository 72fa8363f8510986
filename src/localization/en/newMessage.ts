export const newMessage = {
  input: {
    placeholder: 'Say something...',
  },
  sayHelloLabel: 'Say Hello to',
};
