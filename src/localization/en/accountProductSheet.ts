export const accountProductSheet = {
  launchNow: 'LAUNCH NOW',
  remainingActivations: ' {count} left',
  nextRefresh: 'Refresh in {duration}',
  orSeparator: 'or',
};
