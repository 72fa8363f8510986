export const verification = {
  getStarted: {
    title: 'Verify your age',
    headerText: '📸 😉 For safety reason, we need to verify that you are the age indicated in your profile.',
    imageCaption: 'Verify now to let more people\nmessage you!',
    footerText:
      'It will take less than 30 seconds and helps us keep OBLUNE a fun and safe place for all of our users.',
    button: 'Get Started',
    instructions: {
      1: 'Hold up your index finger ☝️',
      2: 'Find a light area',
      3: 'Keep your glasses on',
      4: 'Remove any hats',
    },
  },
  confirmYourPhoto: {
    title: 'Confirm your photos',
    descriptionHasValid: '📸 Please select a solo photo with your face clearly visible.',
    descriptionNoneSelectedInvalidOnly:
      '📸 😉 For verification, please upload a solo photo with your face clearly visible.',
    selected: '★ Selected',
    photo: 'Photo {number}',
    button: {
      disabled: 'Select a photo',
      enabled: 'Continue',
    },
    warning: {
      lowLighting: {
        title: '⚠️ Looks a bit too dark?',
        description: 'Low lighting images may cause verification issues',
      },
      lowQuality: {
        title: '⚠️ Looks a little blurry?',
        description: 'Blurry images may cause verification issues',
      },
      multiplePeople: {
        title: '⚠️  Have a solo shot?',
        description: 'Use a photo of just yourself to verify',
      },
    },
    failure: {
      multiplePeople: {
        title: '❌  Have a solo shot?',
        description: 'Use a photo of just yourself to verify',
      },
    },
  },
  takePhoto: {
    description: '😃+☝️ Take a selfie holding up your index finger',
    instruction: 'Both your face and index finger should be clearly visible and with good lighting',
    button: {
      takePhoto: 'Take Photo',
      enableCamera: 'Turn on camera',
    },
    accountVerified: 'Account\nverified',
    steps: {
      age: 'Checking age',
      similarity: 'Checking similarity',
      finger: 'Checking finger presence',
      reality: 'Ensuring photo is real',
      end: 'Finalising',
    },
  },
  tryAgain: {
    title: 'Oops!',
    button: 'Try again',
    emailSubject: 'ID Verification Support ={handle}',
    error: {
      noMatch: {
        title: 'Selfie Doesn’t Match Profile Photos',
        description:
          'We think your selfie doesn’t match the profile photos on your account. This helps us keep Oblune safe for everyone. If this is a mistake, please try again with a clear, well-lit photo.',
      },
      noIndexFinger: {
        title: 'Index Finger Not Detected',
        description:
          'We couldn’t clearly see your index finger in the selfie. This step helps us confirm the photo is real. If this is a mistake, please try again, making sure your finger is visible.',
      },
      failedAgeCheck: {
        title: 'Age Check Didn’t Pass',
        description:
          'We think your selfie doesn’t match your stated age. This helps keep everyone in the right age group. If this is a mistake, please try again in good lighting and facing the camera.',
      },
      notSelfie: {
        title: 'Photo Doesn’t Look Like a Selfie',
        description:
          'We don’t think the photo you uploaded looks like a live selfie. If this is a mistake, please try again, making sure you’re taking the picture in real time.',
      },
      celebrityDetected: {
        title: 'Celebrity Image Detected',
        description:
          'We think the photo you uploaded appears to be of a public figure or celebrity. To keep OBLUNE authentic and safe, profiles must use photos of you, not celebrities or public figures.',
      },
      unknown: {
        title: 'Something went wrong',
        description: 'We couldn’t verify your identity. Please try again.',
      },
      transient: {
        title: 'Oops, something interrupted us',
        description:
          'We couldn’t reach our servers to check your selfie — looks like a connection or timing issue. This attempt wasn’t counted, so please try again.',
      },
    },
  },
};
