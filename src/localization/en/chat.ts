export const chat = {
  bulkDm: {
    notification: 'Sent by us to get things started :)',
  },
  message: {
    label: 'Message',
    isMe: 'me',
    sent: 'Sent',
    waiting: 'Waiting to be sent',
    waitsInChat: 'Your message waits in the chat',
    notSent: 'Not sent',
    notSentHint: 'Not sent. Tap for more',
    deleted: 'Message deleted',
    replyingTo: 'Replying to',
    reply: 'Reply',
    copy: 'Copy',
    unsend: 'Unsend',
  },
  streak: {
    separator: ' · ',
    count: '{count}🔥',
  },
  blockUser: {
    title: 'Block User',
    description: "Are you sure you'd like to block this user?",
  },
  blockedWordsWarning: {
    title: 'Send this message?',
    body: 'This message may contain offensive language. Messages that violate our guidelines may result in a permanent ban.',
    send: 'Send',
    goBack: 'Go Back',
  },
  unblockUser: {
    title: 'Unblock User',
    description: "Are you sure you'd like to unblock this user?",
  },
  ageMismatch: {
    title: 'Age restriction',
    description:
      "You can only message users in your age group. Under 18s can't message over 18s — and vice versa.",
  },
  creationLimitReached: {
    title: 'Message limit reached',
  },
  channelDeleted: {
    title: 'Chat channel deleted',
  },
  creationNotCompleted: {
    title: 'There was an issue sending this message request. We will retry automatically in the next minutes',
  },
  enableNotifications: {
    label: 'Don’t miss chats from {name}!',
    link: 'Enable notifications',
  },
};
