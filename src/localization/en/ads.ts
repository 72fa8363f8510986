export const ads = {
  placeholder: {
    titleFirstLine: 'Enough',
    titleSecondLine: 'ads?',
  },
};
