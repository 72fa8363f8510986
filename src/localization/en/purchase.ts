export const purchase = {
  error: {
    notAvailable: 'This item is not available for purchase anymore',
    unknown: 'Failed to purchase the item',
  },
};
