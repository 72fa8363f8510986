export const musicFeedPostLikes = {
  title: 'Likes',
  emptyTitle: 'No likes yet',
  emptyContent: 'Whoever likes this shows up here',
};
