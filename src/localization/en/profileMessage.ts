export const profileMessage = {
  notifications: {
    sections: {
      new: 'New',
      sevenDays: 'Last 7 days',
      thirtyDays: 'Last 30 days',
      older: 'Older',
    },
    emptyText: 'Nothing yet. Likes, replies and new friends show up here.',
  },
};
