export const viewers = {
  title: 'Viewers',
  timeDiffPlayed: 'prompt played ·',
  subtitleSingular: '{count} person viewed your profile',
  subtitlePlural: '{count} people viewed your profile',
  sectionTop: 'Top viewers',
  sectionAll: 'All viewers',
  empty: {
    emoji: '👁',
    title: 'No viewers yet',
    subtitle: 'Looks quiet for now—time to get noticed.',
  },
  topViewers: {
    viewedYou: 'Viewed you',
    xTimesSingular: '{count} time',
    xTimesPlural: '{count} times',
  },
  addFriendButton: {
    addLabel: 'Add',
    friendsLabel: 'Friends',
    requestSentLabel: 'Request sent',
  },
  inviteSheet: {
    title: 'See who viewed your profile',
  },
};
