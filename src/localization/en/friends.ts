export const friends = {
  carouselTitle: 'Your friends',
  listTitle: 'Added you',
  accept: 'Accept',
  requestGone: 'This request was taken back',
  carousel: {
    seeAll: 'See all',
  },
  empty: {
    title: 'No friends yet',
    description: 'Looks quiet for now—time to get noticed.',
    callToAction: {
      title: 'Get more friends',
      accessibilityHint: 'Tap to boost your reach and get more friends',
    },
  },
  noRequests: {
    title: 'No more new friends',
    description: 'Looks quiet for now—time to get noticed.',
    callToAction: 'Get more friends with Vuviv',
  },
};
