export const settings = {
  label: 'Settings',
  referralCode: {
    helpLink: 'Referral code not working?',
  },
  comingSoon: 'Coming soon',
  notAvailable: 'Not available',
  account: {
    label: 'Account',
    email: 'Email',
    password: 'Change Password',
    delete: {
      text: 'To close your account and delete your data permanently,',
      action: 'click here',
      screen: {
        intro: {
          title: 'Delete your account',
          description:
            'Are you sure you want to delete your account? This will permanently delete all of your actions in the app and cannot be recovered. This action is irreversible. Please double check before you proceed.\n\n*For creators. If you have created any items, this will still appear on the site although purchasing will be disabled.',
        },
        confirmation: {
          title: 'Are you sure?',
          description: 'This will permanently delete your account.',
        },
        success: {
          title: 'Submit Request',
          description:
            'Your request to delete your account has been sent to the\u00a0OBLUNE\u00a0team. We will be in touch shortly to complete your request',
        },
      },
      actions: {
        delete: 'Yes, Delete Account',
        cancel: 'Nevermind',
        ok: 'OK',
      },
      notifications: {
        success: 'Your account has been deleted.',
      },
    },
    missingFeature: "Stay tuned! We're working on bringing this feature to the app.",
  },
  preferences: {
    label: 'Preferences',
    shakeToSendFeedback: 'Shake to send feedback',
  },
  blockedAccounts: {
    label: 'Blocked accounts',
    blocked: 'Blocked',
    empty: {
      icon: '🚫',
      title: 'No blocked accounts',
      description: 'Anyone you block will appear here.',
    },
  },
  notifications: {
    label: 'Notifications',
    friendAcceptanceNotificationsEnabled: 'Friend matches',
    friendRequestNotificationsEnabled: 'Friend requests',
    pendingMessageReplyNotificationsEnabled: 'Pending DM reply reminders',
    privateMessageRequestNotificationsEnabled: 'DM requests',
    privateMessageNotificationsEnabled: 'New DMs',
    newMessageNotificationsEnabled: 'New chatroom messages',
    profileViewNotificationsEnabled: 'Someone viewed your profile',
    artistReleaseNotificationsEnabled: 'Artist releases',
    feedPostLikesNotificationsEnabled: 'Feed post likes',
    feedPostCommentsNotificationsEnabled: 'Feed post comments',
    feedPostCommentRepliesNotificationsEnabled: 'Feed post comment replies',
    feedPostRepostsNotificationsEnabled: 'Feed post reposts',
    feedPostMentionsNotificationsEnabled: 'Feed post mentions',
    chatChannelJoinRequestsNotificationsEnabled: 'Chat channel join requests',
    chatChannelJoinRequestResponsesNotificationsEnabled: 'Chat channel join request responses',
  },
  musicProvider: {
    label: 'Music Providers',
    status: {
      synchronized: 'Synced',
    },
    connect: 'Connect',
    reconnect: 'Reconnect',
    disconnect: 'Disconnect',
    delete: 'Delete',
    confirmDisconnect: {
      title: 'This action can’t be undone',
      description: 'Your synced music data will be permanently deleted',
      confirm: 'Confirm',
      cancel: 'Cancel',
    },
  },
  ads: {
    label: 'Ads',
    personalizedAds: 'Personalized Ads',
  },
  contactUs: {
    label: 'Contact Us',
    emailUs: 'Email us',
    whatsAppUs: 'WhatsApp us',
  },
  about: {
    label: 'About',
    version: 'Version',
    update: 'Update now',
  },
  sendFeedback: {
    label: 'Send Feedback',
  },
  debug: {
    label: 'Debug',
  },
  termsAndConditions: {
    label: 'Terms & Conditions',
  },
  privacyPolicy: {
    label: 'Privacy Policy',
  },
  logout: {
    label: 'Log out',
    unsent: {
      title: 'Not everything is sent yet',
      message: 'If you log out now, you lose:\n{losses}',
      post: 'Your unpublished post',
      messages: 'Your waiting messages',
      changes: 'Your last changes',
    },
  },
};
