export const player = {
  collaboratorsEmpty: 'User no longer exist in the platform',
  cannotPlay: 'This track can’t be played right now',
  previewOnly: 'This track is preview only',
  unavailable: 'This track is unavailable',
  gridOf: '{owner} grid',
  statistics: {
    supporters: 'Collectors',
    inSupport: 'In support',
    listeners: 'Listeners',
  },
  sections: {
    featuredIn: 'Featured In',
    credits: {
      title: 'Credits',
      categories: {
        artist: 'Artist',
      },
    },
    reviews: {
      title: 'Reviews',
      addReviewButtonLabel: 'Add a review...',
      reviewTrackButtonLabel: 'Review track',
      empty: 'No reviews yet',
    },
    rating: {
      title: 'Rating',
      ratingStar: '★',
      ratingWithStars: '{rating}★',
      empty: 'No ratings yet',
    },
  },
  menu: {
    viewAlbum: 'View Album',
    viewArtist: 'View Artist',
    share: 'Share',
  },
};
