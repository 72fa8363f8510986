export const musicFeed = {
  empty: {
    title: 'Your Music Feed is empty.',
    subtitle: 'Start sharing your favorite songs to get the rhythm going.',
    add: "Let's go",
  },
  emptyFriends: {
    title: 'No music friends yet',
    buttonTitle: 'Find Friends',
  },
  emptyArtist: {
    title: "{name}'s feed is empty.",
    subtitle: 'Be the first and share your thoughts',
    buttonTitle: 'Add a post',
  },
  error: {
    title: 'We couldn’t load your Music Feed.',
    subtitle: 'Please try again in a moment.',
  },
  noStories: {
    title: 'No stories yet',
    subtitle: 'What your friends play shows up here',
  },
  artistFeed: {
    viewProfile: 'View Profile',
  },
  actions: {
    deleteLabel: 'Delete post',
    deleteReplyLabel: 'Delete reply',
  },
  suggestedForYouCard: {
    title: 'Suggested for you',
    addFriend: {
      label: 'Add Friend',
      pending: 'Request sent',
      mutual: 'Start chatting',
    },
  },
  repost: {
    title: 'Repost options',
    repostOnly: {
      label: 'Repost only',
      toast: 'Reposted',
    },
    quote: 'Quote',
    remove: {
      label: 'Remove repost',
      toast: 'Removed',
    },
  },
  storyLockedCta: {
    title: 'See more friends play?',
    inviteButton: 'Invite Now',
  },
  storyInput: {
    placeholder: 'Send message...',
  },
  storyCard: {
    playedAt: 'Recently played · {time}',
    viewed: 'Viewed',
  },
};
