export const musicFeedPost = {
  title: 'Post',
  addPostButtonLabel: 'Reply to post',
  postDeleted: 'This post was deleted by the post author.',
  replyDeleted: 'This reply was deleted by the reply author.',
  repliesLabel: 'Replies',
  addFriendButtonLabel: 'Add Friend',
  requestSentButtonLabel: 'Request sent',
  repostedByLabel: '{handle} reposted',
  showAllReplies: 'Show all replies',
};
