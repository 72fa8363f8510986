export const onboarding = {
  unverified: {
    icon: '😞',
    title: 'Please Contact Us',
    description:
      'We couldn’t verify your age and identity after many attempts. We do this to help keep Oblune a safe and trusted place for everyone.\n\nPlease email {supportEmail} so our team can personally help you complete the process.',
    button: 'Sign Out',
  },
  global: {
    skip: 'Skip',
    continue: 'Continue',
  },
  forceUpdate: {
    title: 'Update Required',
    subtitle: 'You need to update the app to continue using it',
    updateNow: 'Update Now',
  },
  friends: {
    continueButton: {
      pending: 'invite now',
      completed: 'continue',
    },
    subtitle: 'Invite {quantity} friends',
    explain: 'OBLUNE is an invite only app. Invite {quantity} friends to enjoy the full experience.',
    shareButton: {
      pending: 'Select',
      completed: 'Done',
    },
  },
  chat: {
    title: 'Choose {number} artists you like',
    titleSingular: 'Choose {number} artist you like',
    titleCompleted: "You're ready to go",
    nobodyProposed: 'Search for the artists you like',
    subtitle: 'Your artist choice will guide how we connect you with fans worldwide',
  },
  dspConnect: {
    title: 'Connect your streaming service',
    skip: 'Skip',
    connectCta: 'Connect {provider}',
  },
  bulkDMGender: {
    title: 'What kind of friends?',
    subtitle: 'Choose the kind of friends you want to make on Oblune. You can change this later.',
    options: {
      any: 'Any gender',
      male: 'Male friends only',
      female: 'Female friends only',
    },
  },
  bulkDM: {
    button: '👋 SAY HI',
    icebreaker: {
      title: 'Choose an icebreaker',
      subtitle: 'Pick an icebreaker message for the AI Matchmaker to send out',
    },
  },
  basicInfo: {
    title: 'Introduce yourself',
    alreadyOnboardedTitle: 'Tell us a bit more',
    alreadyOnboardedSubtitle: 'Improve your experience & connect with music fans worldwide',
    name: 'Nickname',
    nameExample: 'First Name',
    city: 'City',
    cityExample: 'New York',
    handle: 'Username',
    missing: { name: 'Add your nickname first', city: 'Add your city first' },
    errors: {
      nameLengthMin: 'Nickname must be at least {size} characters',
      nameLengthMax: 'Nickname must be at most {size} characters',
    },
  },
  additionalInfo: {
    title: 'Tell us a bit more',
    missing: { gender: 'Add your gender first', birthday: 'Add your birthday first' },
    gender: {
      label: 'Gender',
      hint: 'Press to select your gender',
    },
    birthday: {
      input: {
        label: 'Birthday',
        placeholder: 'DD/MM/YYYY',
        hint: 'Press to select your birthday',
      },
      confirmAlert: {
        title: 'Confirm you are {age} years old',
        description: 'Your birthday can’t be edited later, so be sure it’s {birthdate}.',
      },
    },
    errors: {
      invalidBirthday: 'Oops! Please enter a valid birthday',
      underAge: 'You must be at least {age} years old to create an account',
    },
  },
  username: {
    title: 'Get your username',
    subtitle: 'Usernames are claimed on first\n come first serve basis',
    missing: 'Choose a username first',
    status: {
      available: 'Username available',
      checking: 'Checking...',
      taken: 'Username is taken',
      invalid: 'Username can only contain letters, numbers, underscores and periods',
    },
  },
  educational: {
    stepOne: {
      title: 'Meet New Music Friends',
      subtitle: 'Join your favourite artist communities and connect with fans worldwide.',
    },
    stepTwo: {
      title: 'Collect Lathmarks',
      subtitle:
        'Collect Lathmarks from your favourite artists and support them by pushing their music to the top of the charts.',
    },
    stepThree: {
      title: 'Show Your Music Taste',
      subtitle:
        'Curate your collection on your WALL and earn rewards when others discover tracks through you.',
    },
  },
  prompts: {
    title: 'Show yourself with prompts',
    subtitle: 'Choose tracks that tell your story',
    buttonTitle: 'ADD PROMPT',
  },
  status: {
    title: 'Add a status',
    subtitle: 'Helps people start the convo',
  },
  chooseProfilePicture: {
    noImage: {
      title: '📷 Add a pic',
      description: 'It can be anything, but pics of you \nget a verification boost on OBLUNE!',
    },
    success: {
      title: '🔥🔥 Looking Good!',
      description: 'You can always change it later',
    },
    timeout: {
      title: '🤔 Something went wrong',
      description: "Looks like the image didn't upload correctly.",
    },
    addMore: {
      title: '📸 Add more pics',
      description: 'Let people see more of who you are',
    },
    analysing: {
      title: '🔍 Analysing...',
    },
    suggestion: {
      title: 'What to Avoid',
      description: 'NSFW or Innapproriate content',
    },
    buttonUpload: 'UPLOAD NOW',
    buttonUploadAgain: 'UPLOAD AGAIN',
    buttonRetry: 'TRY AGAIN',
  },
  pushNotifications: {
    title: 'Stay in the loop',
    subtitle: 'Get notified when someone adds you, messages you, or mentions you in a group chat',
    allow: 'Allow',
  },
  rating: {
    title: 'Give us a rating',
    disclaimer: 'OBLUNE was made for people like you',
    disclaimerSubtitle: '+1000 music lovers',
    reviews: {
      reviewOneUserName: 'Hana',
      reviewOneTitle: 'Found my people',
      reviewOne:
        'Two weeks after moving to a new city I was at a show with three people who love the same strange records as I do.',
      reviewTwoUserName: 'Bruno',
      reviewTwoTitle: 'Truly close',
      reviewTwo: 'I collected a first release and got a thank-you from the artist the same evening.',
    },
  },
  recommendedMeet: {
    title: 'Time to make\nMusic Friends',
    subtitle: {
      loading: 'Looking for people who share\nyour music taste 🎵',
      found: {
        one: 'We found {count} music fan we think\nyou’d love chatting to 😊',
        other: 'We found {count} music fans we think\nyou’d love chatting to 😊',
      },
      notFound: "We couldn't find anyone right now\n— checking again soon 🎵",
    },
    loadingTitle: 'Finding your\nMusic Friends...',
    noMatchTitle: 'No Music Friends found',
    error: 'Something went wrong, try again',
    retry: 'Try again',
    card: {
      similar: 'similar',
    },
    selected: { one: 'Selected {count} music fan', other: 'Selected {count} music fans' },
  },
};
