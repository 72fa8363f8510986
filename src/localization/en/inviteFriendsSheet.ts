export const inviteFriendsSheet = {
  progressLabel: 'Progress',
  invitesLabel: 'Friends joined',
  invitesValue: '{current}/{required}',
  methodCopyLink: 'Copy invite link',
  methodQrCode: 'Scan QR code',
  ctaInviteNow: 'Invite Now',
  unlockSubtitle: 'Invite friends and unlock after {count} join',
  streamUnlock: {
    sheetTitle: 'Invite friends',
    title: 'See what your friends play',
  },
  musicQuizLives: {
    title: "You're out of quiz lives",
    subtitle: {
      one: 'Wait it out, or invite {count} friend to play unlimited quizzes forever.',
      other: 'Wait it out, or invite {count} friends to play unlimited quizzes forever.',
    },
    nextLifeIn: 'Next life in',
  },
  friendsStories: {
    title: 'See what your friends play',
  },
  qrModalHeadline: 'Find your music friends, chat live',
  qrModalInviteSuffix: 'invited you to join OBLUNE',
  shareLink: {
    title: '{handle} invites you to join OBLUNE',
    description: 'Be part of the community and join now!',
  },
};
