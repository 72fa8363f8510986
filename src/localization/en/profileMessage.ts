export const profileMessage = {
  notifications: {
    sections: {
      new: 'New',
      sevenDays: 'Last 7 days',
      thirtyDays: 'Last 30 days',
      older: 'Older',
    },
    emptyText: 'Nothing here yet',
    emptyWhy: 'We’ll let you know when something happens.',
  },
};
