export const DEFAULT_QUICK_MESSAGES = ['heyy', '👋', 'yooo', 'nice taste', 'wassup', '🔥', 'hi!'];

export const NEW_FRIEND_QUICK_MESSAGES = [
  'hiii',
  'let’s chat',
  '👋',
  "what's upp",
  '🔥',
  'wyd?',
  'hows it goingg',
  '😍',
];

export const MUSIC_FEED_STORIES_QUICK_MESSAGES = ['Hey', '👋', '🔥', 'Yo', '👻', 'Wassup'];
