export const purchase = {
  error: {
    notAvailable: '',
    unknown: '',
  },
};
