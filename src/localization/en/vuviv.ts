export const vuviv = {
  inactive: {
    title: 'Get noticed',
    subtitle: 'Get noticed by tons of new people! You’ll appear first in the swipe for {duration}.',
    button: {
      launch: 'LAUNCH VUVIV',
      disabled: 'CURRENTLY UNAVAILABLE',
    },
    periodicity: {
      day: 'day',
      week: 'week',
      month: 'month',
      year: 'year',
    },
  },
  active: {
    title: 'Keep on adding!',
    subtitle: 'Add new friends during your Vuviv to make even more friends!',
    card: {
      title: 'left',
    },
  },
};
