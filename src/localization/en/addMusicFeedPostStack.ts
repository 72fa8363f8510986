export const addMusicFeedPostStack = {
  selectTrack: {
    headerTitle: 'Select a song',
  },
  pickMedia: {
    photo: '',
    video: '',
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
        title: '',
        description: '',
        icon: '',
      },
      review: {
        title: '',
        description: '',
        icon: '',
      },
      productUpdate: {
        title: '',
        description: '',
        icon: '',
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
    tagArtist: '',
    removePoll: 'Remove poll',
  },
  videoUploadBanner: {
    uploadingTitle: 'Keep OBLUNE open to finish posting...',
    copyrightWarningTitle: '',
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
      gettingReady: '',
      hangTight: '',
      syncing: '',
      pullingIn: '',
      bringingIn: '',
      workingOnIt: '',
      polishing: '',
      makingShine: '',
      tuningDetails: '',
      finalTouches: '',
      almostThere: '',
      wrappingUp: '',
      nearlyDone: '',
      justAboutReady: '',
      anySecondNow: '',
    },
  },
  createReviewForm: {
    headerTitle: 'New Review',
    postButtonLabel: 'Post',
    inputPlaceholder: 'Write something...',
    addTrack: 'Add Track',
  },
  selectArtist: {
    searchPlaceholder: '',
    artistLabel: 'Artist',
    noResults: 'No artists found',
  },
};
