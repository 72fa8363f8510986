export const profileBestQuizResults = {
  hide: 'Hide {subject} from your profile',
  show: 'Show {subject} on your profile',
  empty: {
    title: 'No quiz results yet',
    subtitle: 'Your best score in each quiz shows up here',
    play: 'Play a quiz',
  },
  ranking: {
    percentile: 'Top {percentile}% fan',
    percentileTop01: '👑 Top {percentile}% fan',
    percentileTop1: '🏆 Top {percentile}% fan',
    percentileTop5: '🔥 Top {percentile}% fan',
    global: '⭐ Top #{rank} fan',
  },
};
