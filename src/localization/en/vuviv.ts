export const vuviv = {
  inactive: {
    title: 'Get noticed',
    subtitle: '',
    button: {
      launch: 'LAUNCH VUVIV',
      disabled: 'CURRENTLY UNAVAILABLE',
    },
    periodicity: {
      day: '',
      week: '',
      month: '',
      year: '',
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
