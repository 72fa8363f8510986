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
        title: 'Have a solo shot?',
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
  },
  tryAgain: {
    title: 'Oops!',
    button: 'Try again',
    emailSubject: '',
    error: {
      noMatch: {
        title: '',
        description: '',
      },
      noIndexFinger: {
        title: '',
        description: '',
      },
      failedAgeCheck: {
        title: '',
        description: '',
      },
      notSelfie: {
        title: '',
        description: '',
      },
      celebrityDetected: {
        title: '',
        description: '',
      },
      unknown: {
        title: '',
        description: '',
      },
      transient: {
        title: '',
        description: '',
      },
    },
  },
};
