export const messages = {
  preview: {
    accessibility: {
      label: '{unreadMessages} unread {pluralizedMessages}',
    },
    sentTriggerBy: 'Sent from {triggerBy}',
    lastMessageAttachment: 'Attachment 📎',
  },
};
