export const chats = {
  title: 'Chats',
  tabs: {
    messages: 'Messages',
    requests: 'Requests',
    directMessages: 'Direct Messages',
    chatrooms: 'Chatrooms',
  },
  chatrooms: {
    empty: {
      title: 'No chatrooms yet',
      description: 'The rooms that you join will appear here.',
    },
    errors: { loadFailed: "The app couldn't load the chatrooms." },
  },
  channelsSearch: {
    placeholder: 'Search',
    cancel: 'Cancel',
    noResults: 'No results found for “{query}”',
  },
  empty: {
    title: 'No messages yet',
    description: 'Your conversations will appear here.',
  },
  blastButton: 'Blast',
  channelActions: {
    delete: 'Delete Chat',
    leave: 'Leave Chat',
    pin: 'Pin Chat',
    unpin: 'Unpin Chat',
    friend: {
      add: 'Add to friends',
      remove: 'Unfriend',
      cancelRequest: 'Cancel friend request',
    },
  },
  messagingRules: {
    title: 'Messaging Rules',
    subtitle:
      'OBLUNE is a safe, respectful place to connect through music. Before messaging, please agree to the following:',
    rules: {
      beRespectful: {
        title: 'Be Respectful - Always',
        description:
          'No sexual harassment, unwanted sexual comments, innuendo, or requests for sexual content.',
      },
      keepItClean: {
        title: 'Keep It Clean',
        description: 'No bullying, hate speech, harassment, spam, solicitation, or pressure to move off-app.',
      },
      chatroomRules: {
        title: 'Chatroom Rules',
        description: 'No explicit language or sexual content. English only, unless the room says otherwise.',
      },
      zeroTolerance: {
        title: 'Zero-Tolerance',
        description: 'Breaking these rules means an immediate and permanent account and device ban.',
      },
    },
    continueButton: 'Continue',
    footer: 'By continuing, you agree to follow these rules and help keep OBLUNE welcoming for everyone.',
  },
};
