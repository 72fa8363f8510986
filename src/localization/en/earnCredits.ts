export const earnCredits = {
  title: 'Earn',
  list: {
    onboardingTitle: 'Onboarding rewards',
    adsTitle: 'Watch to earn',
    earnCTA: 'EARN',
    doneCTA: 'DONE',
    unlimited: 'unlimited',
  },
  balance: {
    title: 'My Balance',
    cta: 'Top Up',
  },
  cards: {
    explain: 'What is a Lathmark™?',
    initial: {
      title: 'Collect Lathmark™',
      subtitle1: 'Earn',
      subtitle2: 'more to collect',
    },
    completed: {
      title: 'Lathmark™ Unlocked',
      subtitle: 'Ready to collect now →',
      accessibilityHint: 'Tap to learn more about collecting Lathmark™',
    },
    collected: {
      title: 'Tastemaker Rewards',
      subtitle: 'Earn a 5% cut when someone collects from your grid.',
      lifetimeEarnings: 'Lifetime Earnings',
      share: {
        cta: 'Share grid',
        title: "Check out {handle}'s grid on OBLUNE",
        description: 'Be part of the community, and collect your first Lathmark™',
      },
    },
  },
  inviteFriends: {
    sectionTitle: 'Invite Friends',
    title: 'Get Paid to Share',
    description1: 'Earn',
    description2: 'for every friend that joins',
    inviteCount: '{count} invited',
    shareButton: 'Share link',
  },
  dailyRewards: {
    title: 'Daily Rewards',
    subtitle: 'Come back every day to get your daily reward!',
    item: {
      wait: 'Wait',
      vuviv: 'Vuviv',
      blast: 'Blast',
      day: 'Day {day}',
    },
  },
  purchasableProducts: {
    sectionTitle: 'Boost your experience',
    vuviv: {
      title: 'Vuviv',
      description: 'Get noticed for {duration}',
    },
    blast: {
      title: 'Blast',
      description: 'Message loads at once',
    },
  },
  topUp: {
    sectionTitle: 'Top-up credits',
    cards: {
      watchAddButtonTitle: 'Watch',
    },
  },
  onboardingCheckList: {
    tasks: {
      privateChatChannelMessages: {
        text: 'Send your first {goal} DMs',
        progress: '{progress}/{goal} sent',
      },
      artistChatChannelMessages: {
        text: 'Send a message in an artist chatroom',
        progress: '{progress}/{goal} sent',
      },
      addProfilePicture: {
        text: 'Add {goal} profile photos',
        progress: '{progress}/{goal} added',
      },
      addFriends: {
        text: 'Add {goal} users',
        progress: '{progress}/{goal} added',
      },
      addBio: {
        text: 'Add a profile bio',
        progress: '{progress}/{goal} added',
      },
    },
  },
  lathmark: {
    streamCount: {
      support: 'Support',
      text1: 'equivalent to',
      text2: 'paid streams',
    },
  },
};
