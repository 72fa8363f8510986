export const prompt = {
  react: 'Like this answer',
  header: {
    selectMusicTitle: 'Add Music',
    selectPromptTitle: 'Select a prompt',
    itunes: 'courtesy of iTunes',
  },
  list: {
    trending: '★ Trending',
    noPrompts: 'No prompts right now',
    noSongs: 'No songs found',
  },
  input: {
    placeholder: 'Search a song',
  },
  error: {
    tryAgain: 'Try Again',
    general: 'Something went wrong',
    save: 'Couldn’t save your answer. Please try again!',
    noProfile: 'Something went wrong. Please login again to save your answer',
    promptLiked: 'Something went wrong. Please try again!',
  },
};
