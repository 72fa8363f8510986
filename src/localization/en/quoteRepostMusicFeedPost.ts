export const quoteRepostMusicFeedPost = {
  header: {
    title: 'Repost',
  },
  inputPlaceholder: 'Write something...',
  postButtonLabel: 'Post',
  successToast: 'Reposted',
};
