export const messageRequests = {
  empty: {
    title: 'No message requests',
    description: 'You don’t have any message requests.',
  },
  pendingInvite: {
    title: '{handle} wants to send you a message',
    description:
      'Do you want to let {handle} send you messages from now on? They’ll only know you’ve seen their request if you choose Accept.',
    blockButton: 'Block',
    deleteButton: 'Delete',
    acceptButton: 'Accept',
  },
  list: {
    acceptAllButton: '✅ Accept All',
  },
};
