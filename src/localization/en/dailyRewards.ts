export const dailyRewards = {
  icon: '🎉',
  title: 'Daily Rewards',
  subtitle: 'Come back every day to get your daily reward!',
  nothing: 'No rewards right now',
  button: {
    label: 'Tap to claim',
  },
};
