export const musicFeedPostReply = {
  title: 'Reply',
};
