export const followButton = {
  followButton: 'Follow',
  followingButton: 'Following',
  requestUnfollow: {
    title: 'Unfollow {handle}?',
    confirm: 'Unfollow',
    cancel: 'Cancel',
  },
};
