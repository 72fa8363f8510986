export const addMusicFeedPostStack = {
  selectTrack: {
    headerTitle: 'Select a song',
  },
  pickMedia: {
    photo: 'Photo',
    video: 'Video',
    errorTitle: "Couldn't add video",
    errorMessage: 'Something went wrong while preparing your video. Please try again.',
    compressionFailedToast: "We couldn't process that video. Please try a different one.",
  },
  pollPost: {
    addTrack: 'Add Track',
    addMoreTrack: 'Add more Track',
    endsIn24h: 'Ends in 24h',
    songPoll: 'Track poll',
  },
  selectMainType: {
    headerTitle: 'Create',
    title: "💡 What's on your mind?",
    mainTypes: {
      post: {
        title: 'Post',
        description: 'Share a music moment',
        icon: '✍️',
      },
      review: {
        title: 'Review',
        description: 'Rate a song',
        icon: '⭐',
      },
      productUpdate: {
        title: 'Feature Updates',
        description: 'Share a product update',
        icon: '🩵',
      },
    },
    boostReach: {
      title: 'Boost your reach',
      subtitle: 'Music content with substance gets more visibility (news, takes, gossip, in-depth reviews)',
    },
  },
  createPostForm: {
    headerTitle: 'New Post',
    postButtonLabel: 'Post',
    inputPlaceholder: 'Write something...',
    tagArtist: 'Tag artist',
    removePoll: 'Remove poll',
  },
  videoUploadBanner: {
    uploadingTitle: 'Keep OBLUNE open to finish posting...',
    copyrightWarningTitle: '⚠️ Use original or licensed audio',
    copyrightWarningBody: 'Videos containing copyrighted music may be removed.',
    failedTitle: 'Upload failed',
    failedBody: "We couldn't post your video.",
    retry: 'Retry',
    cancelConfirm: {
      title: 'Cancel upload',
      message: "Your video won't be posted",
      confirm: 'Cancel',
      dismiss: 'Keep uploading',
    },
  },
  videoPreview: {
    processingLabels: {
      gettingReady: 'Getting your clip ready',
      hangTight: 'Hang tight',
      syncing: 'Syncing it over',
      pullingIn: 'Pulling it from your library',
      bringingIn: 'Bringing it in',
      workingOnIt: 'Working on it',
      polishing: 'Polishing your video',
      makingShine: 'Making it shine',
      tuningDetails: 'Tuning the details',
      finalTouches: 'Adding the final touches',
      almostThere: 'Almost there',
      wrappingUp: 'Wrapping up',
      nearlyDone: 'Nearly done',
      justAboutReady: 'Just about ready',
      anySecondNow: 'Any second now',
    },
  },
  createReviewForm: {
    headerTitle: 'New Review',
    postButtonLabel: 'Post',
    inputPlaceholder: 'Write something...',
    addTrack: 'Add Track',
  },
  selectArtist: {
    searchPlaceholder: 'Search',
    artistLabel: 'Artist',
    noResults: 'No artists found',
  },
};
