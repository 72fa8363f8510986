export const waitlist = {
  title: 'Welcome to OBLUNE',
  badgeLabel: 'User',
  text1: 'Unfortunately, due to licensing agreements, we’re only live in the following countries:',
  text2: '🇺🇸 🇬🇧 🇪🇸 🇳🇱 🇫🇷 🇮🇹 🇩🇪 🇦🇺 🇳🇿 🇵🇹 🇰🇷',
  button: {
    signOut: 'SIGN OUT',
  },
};
