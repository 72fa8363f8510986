export const addMusicFeedPostReply = {
  header: {
    title: 'Reply',
  },
  inputPlaceholder: 'Reply to {handle}',
  postButtonLabel: 'Post',
};
