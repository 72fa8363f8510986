export const profileMessage = {
  notifications: {
    sections: {
      new: '',
      sevenDays: '',
      thirtyDays: '',
      older: '',
    },
    emptyText: '',
  },
};
