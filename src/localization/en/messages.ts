export const messages = {
  preview: {
    accessibility: {
      label: '{unreadMessages} unread {pluralizedMessages}',
    },
    sentTriggerBy: 'Sent from {triggerBy}',
    lastMessageAttachment: 'Attachment 📎',
    shared: 'Shared {name}',
    sharedPost: 'Shared a post by {handle}',
    reactedTo: 'Reacted to {name}',
    collected: '{handle} collected {name}',
  },
};
