export const editProfileImages = {
  title: 'Your Photos',
  description: 'Tap and hold to reorganize photos',
  delete: {
    title: 'Are you sure?',
    description: 'For trust & safety reasons, deleting a photo will re-trigger the verification process.',
    cancel: 'Cancel',
    confirm: 'Delete',
  },
  reorder: {
    title: 'Verification required',
    description:
      'For trust & safety reasons, changing the main photo will require re-verification when you save.',
    confirm: 'Okay',
  },
  save: {
    error: 'Couldn’t save - give it another go?',
  },
  profileChip: {
    expanded: '★ Profile',
  },
  footer: {
    errorCeleb: {
      title: '⚠️ Looks like a celeb?',
      description: 'Use a real photo so others know it’s you',
    },
    errorNoFace: {
      title: '⚠️ No face detected?',
      description: 'Show your face so others know it’s you',
    },
    errorNSFW: {
      title: '⚠️ Too spicy for here?',
      description: 'Make sure your pic is fan-friendly!',
    },
  },
};
