export const songPoll = {
  pollEnded: 'Poll ended',
  countdownPrefix: 'Ends in',
  voteCount: '{count} vote',
  voteCountPlural: '{count} votes',
  footerSeparator: ' · ',
};
