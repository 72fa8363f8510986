const ELSEWHERE = [
  'zangi',
  'discord',
  'snapchat',
  'sc',
  'your number',
  'instagram',
  'ig',
  'imessage',
  'imsg',
  'imssg',
  'telegram',
  'tg',
  'whatsapp',
  'your digits',
  'signal',
];

const PATTERN = new RegExp(`\\b(?:${ELSEWHERE.join('|')})\\b|n\\s*u\\s*m\\s*b\\s*e\\s*r|\\+1`, 'i');

/** Whether somebody names another messenger or asks for a phone number. */
export const wantsToGoElsewhere = (text: string) => PATTERN.test(text);
