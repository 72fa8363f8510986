export const addMusicFeedPost = {
  list: {
    trending: '★ Trending',
  },
};
