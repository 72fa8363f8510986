export const secretAdmirers = {
  viewers: {
    empty: 'No secret admirers today',
    titleFirstLine: 'You have {count} secret',
    titleSecondLineSingular: 'admirer today 👀',
    titleSecondLinePlural: 'admirers today 👀',
    subtitle: 'Tap on cards to discover who has their eye on you and break the ice',
  },
  requests: {
    empty: 'No secret requests today',
    titleFirstLine: 'You have {count} secret',
    titleSecondLineSingular: 'request today 👀',
    titleSecondLinePlural: 'requests today 👀',
    subtitle: 'Tap on chats to discover who has their eye on you and break the ice',
  },
};
