export const profile = {
  grid: {
    empty: 'Add your first vinyl',
    play: 'Play',
    edit: 'Edit Grid',
    education: {
      title: 'Collect your first Lathmark™ and\nadd it to your wall!',
      step: 'Step {step}',
      step1: 'Search for the track you want to collect.',
      step2: 'Scroll and collect the Lathmark™',
      step3: 'Awesome! Your new track is in your profile.\nYou can now always edit your Vinyl Wall.',
      step4: 'Choose where to display your Lathmark™.\nYou can rearrange it the way you want to.',
    },
  },
  tabs: {
    overview: 'Overview',
    posts: 'Posts',
    replies: 'Replies',
    highlights: 'Highlights',
    reviews: 'Reviews',
    music: 'Music',
  },
  picture: {
    accessibilityLabel: 'Pictures of {handle}',
    place: 'Picture {place} of {count}',
  },
  postsTab: {
    empty: {
      title: 'No post yet',
      description: "Share what's on your mind",
      buttonLabel: 'Create a post',
    },
  },
  repliesTab: {
    empty: {
      title: 'No Repost yet',
      description: 'Share posts you love from the feed',
      buttonLabel: 'Browse the feed',
    },
  },
  collectionTab: {
    empty: {
      title: 'No Collection yet',
      description: 'Start collecting Lathmark™',
    },
  },
  joinAristTags: {
    accessibilityLabel: 'See all chatrooms {handle} joined',
    accessibilityHint: 'Tap to navigate',
  },
  warning: {
    noFollowers: "{owner} hasn't followers yet",
    noFollowing: "{owner} isn't following anyone yet",
  },
  showAll: 'Show all',
  featuredIn: 'Featured In',
  featuredInNothing: 'Not on any wall yet',
  follower: 'Follower',
  followers: 'Followers',
  following: 'Following',
  noFollowers: 'No followers yet',
  noFollowing: 'Not following anyone yet',
  viewer: 'Viewer',
  viewers: 'Viewers',
  friend: 'Friend',
  friends: 'Friends',
  editProfile: 'Edit Profile',
  followedBy: 'Followed by',
  followedByAnd: 'and',
  addFriend: {
    accessibilityHint: 'Tap to add to your friends list',
    success: 'Friend request sent',
  },
  share: {
    title: 'Check out {handle} on OBLUNE',
  },
  actions: {
    more: 'More actions',
    report: {
      label: 'Report',
      emailSubject: 'Report user {handle}',
    },
    block: {
      label: 'Block',
      success: '{handle} has been blocked',
      error: 'Error blocking user',
      accountBlocked: 'Account is blocked',
    },
    unblock: {
      label: 'Unblock',
      success: '{handle} has been unblocked',
      error: 'Error unblocking user',
    },
    ban: {
      label: 'Ban user',
      success: '{handle} has been banned',
      error: 'Error banning user',
      alertTitle: 'Ban user',
      alertDescription: 'Are you sure you want to ban {handle}? This action cannot be undone.',
    },
    unfriend: {
      success: 'Unfriended',
    },
    cancelFriendRequest: {
      success: 'Request cancelled',
    },
    share: {
      label: 'Share this profile',
    },
    copy: {
      label: 'Copy profile URL',
    },
    settings: {
      label: 'Settings',
    },
  },
  header: {
    message: 'Message',
    addFriend: 'Add Friend',
    requestSent: 'Request Sent',
    friend: 'Friend',
  },
  sections: {
    header: {
      showAll: 'Show all',
    },
    albums: {
      title: 'Albums',
      year: 'Album · {year}',
    },
    tracks: {
      title: 'Tracks',
      year: 'Track · {year}',
    },
    topArtists: {
      title: 'Top Supported Artists',
    },
    topSupported: {
      title: 'Top Collected Tracks',
    },
    topReleases: {
      title: 'Latest Releases',
    },
    recentlyPlayed: {
      title: 'Recently Played',
    },
    collection: {
      title: 'Collection',
    },
    aboutMe: {
      title: 'About me',
    },
    featuredIn: {
      title: 'Featured In',
    },
    supporters: {
      title: 'Collectors',
    },
    musicQuizResults: {
      title: 'Music Quiz',
    },
    chatChannels: {
      title: 'Chatrooms',
      officialCardTitle: "{artistName}'s Official",
      memberCountSingular: '{count} member',
      memberCountPlural: '{count} members',
      createCardLabel: 'Create your own group chat',
      createCardThumbnailLabel: 'Create',
    },
  },
};
