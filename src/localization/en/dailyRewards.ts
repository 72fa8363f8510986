export const dailyRewards = {
  icon: '🎉',
  title: 'Daily Rewards',
  subtitle: 'Come back every day to get your daily reward!',
  button: {
    label: 'Tap to claim',
  },
};
