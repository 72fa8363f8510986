export const itemPurchase = {
  priceInput: {
    minValueErrorMsg: 'The input must be greater than {minValue} credits',
  },
};
