export const accountProducts = {
  errors: {
    insufficientBalance: 'Insufficient balance',
  },
};
