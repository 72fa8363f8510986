export const inviteFriendsSheet = {
  progressLabel: '',
  invitesLabel: '',
  invitesValue: '',
  methodCopyLink: '',
  methodQrCode: '',
  ctaInviteNow: '',
  unlockSubtitle: 'Invite friends and unlock after {count} join',
  streamUnlock: {
    sheetTitle: 'Invite friends',
    title: 'See what your friends play',
  },
  musicQuizLives: {
    title: '',
    subtitle: '',
    nextLifeIn: '',
  },
  friendsStories: {
    title: 'See what your friends play',
  },
  qrModalHeadline: '',
  qrModalInviteSuffix: 'invited you to join OBLUNE',
  shareLink: {
    title: '{handle} invites you to join OBLUNE',
    description: '',
  },
};
