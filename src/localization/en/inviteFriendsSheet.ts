export const inviteFriendsSheet = {
  progressLabel: 'Your progress',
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
    title: 'Out of lives',
    subtitle: 'Invite friends to keep playing, or wait for your next life',
    nextLifeIn: 'Next life in',
  },
  friendsStories: {
    title: 'See what your friends play',
  },
  qrModalHeadline: 'Scan to join',
  qrModalInviteSuffix: 'invited you to join OBLUNE',
  shareLink: {
    title: '{handle} invites you to join OBLUNE',
    description: 'Be part of the community and join now!',
  },
};
