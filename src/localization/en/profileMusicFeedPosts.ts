export const profileMusicFeedPosts = {
  title: 'Music Posts',
};
