export const musicFeedPostCategory = {
  review: '✍️ Review',
  productUpdate: '🩵 Feature Updates',
};
