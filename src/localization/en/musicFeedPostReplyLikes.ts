export const musicFeedPostReplyLikes = {
  title: 'Likes',
};
