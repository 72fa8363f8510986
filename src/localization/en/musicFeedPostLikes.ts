export const musicFeedPostLikes = {
  title: 'Likes',
};
