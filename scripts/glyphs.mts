import { readFileSync, writeFileSync } from 'node:fs';
import { format, resolveConfig } from 'prettier';

/** The app's icons by name: the weight and name of a glyph, or one for each of two states. */
const GLYPHS = {
  backArrowLeft: 'bold/arrow-left',
  backArrowDown: 'bold/caret-down',
  dotdotdot: 'bold/dots-three',
  rightArrow: 'bold/arrow-right',
  chevronRight: 'bold/caret-right',
  menuArrowUp: 'bold/caret-up',
  select: 'bold/caret-up-down',
  switch: 'bold/arrows-down-up',
  drag: 'bold/dots-six-vertical',
  door: 'bold/sign-out',
  closeX: 'bold/x',
  x: 'bold/x',
  xBold: 'bold/x',
  xRounded: 'fill/x-circle',
  close: 'fill/x-circle',
  closeCircle: 'fill/x-circle',
  threeDots: 'bold/dots-three',
  profile3Dots: 'bold/dots-three',
  track3Dots: 'bold/dots-three-vertical',
  globalSearch: 'bold/magnifying-glass',
  adjust: 'bold/sliders-horizontal',
  activityHeart: 'bold/heart',
  search: 'bold/magnifying-glass',
  plus: 'bold/plus',
  plusRounded: 'bold/plus',
  gridPlus: 'bold/plus',
  gridAdd: 'regular/stack-plus',
  uploadPlus: 'bold/plus',
  promptAdd: 'fill/plus-circle',
  promptDelete: 'fill/x-circle',
  promptHeart: 'fill/heart',
  edit: 'bold/pencil-simple',
  bin: 'regular/trash',
  delete: 'regular/trash',
  copy: 'regular/copy',
  clipboard: 'regular/copy',
  link: 'bold/link-simple',
  qrCode: 'regular/qr-code',
  share: 'bold/export',
  shareContained: 'fill/export',
  sendMessage: 'regular/paper-plane-tilt',
  sendUp: 'bold/arrow-up',
  direct: 'fill/paper-plane-tilt',
  download: 'bold/arrow-line-down',
  downloadFile: 'regular/file-arrow-down',
  appDownload: 'light/device-mobile',
  reply: 'bold/arrow-bend-up-left',
  retry: 'bold/arrow-clockwise',
  mute: 'bold/speaker-simple-slash',
  unmute: 'bold/prohibit',
  pin: 'fill/push-pin',
  heart: 'regular/heart',
  heartFilled: 'fill/heart',
  chatBubble: 'regular/chat-circle',
  messageBubble: 'fill/chat-circle-dots',
  repost: 'regular/repeat',
  reposted: 'regular/repeat',
  thumbsUp: 'fill/thumbs-up',
  thumbsDown: 'fill/thumbs-down',
  addFriend: 'fill/user-plus',
  addFriendPending: 'fill/user-check',
  vibes: 'fill/hand-waving',
  skip: 'fill/fast-forward',
  borderedRewind: 'fill/rewind',
  tick: 'bold/check',
  tickFilled: 'fill/check-circle',
  roundTick: 'fill/check-circle',
  available: 'fill/check-circle',
  taken: 'fill/x-circle',
  undoneCheck: 'bold/circle-dashed',
  verified: 'fill/seal-check',
  warning: 'fill/warning-circle',
  redWarning: 'fill/warning-octagon',
  warningTriangle: 'fill/warning',
  infoCircle: 'bold/info',
  questionMark: 'bold/question-mark',
  lock: 'fill/lock-key',
  eyeOpen: 'bold/eye',
  eyeClosed: 'bold/eye-slash',
  greenDot: 'fill/circle',
  dot: 'fill/circle',
  genderNonBinary: 'bold/gender-nonbinary',
  genderMale: 'bold/gender-male',
  genderFemale: 'bold/gender-female',
  copyright: 'regular/copyright',
  play: 'fill/play',
  pause: 'fill/pause',
  stepBackwards: 'fill/skip-back',
  stepForward: 'fill/skip-forward',
  soundOn: 'fill/speaker-high',
  soundOff: 'fill/speaker-slash',
  vinyl: 'regular/vinyl-record',
  album: 'duotone/vinyl-record',
  discs: 'fill/vinyl-record',
  music: 'fill/music-notes',
  clef: 'fill/music-note',
  quiz: 'fill/game-controller',
  grid: 'bold/squares-four',
  multipleImages: 'fill/images-square',
  apple: 'fill/apple-logo',
  google: 'bold/google-logo',
  dspSpotify: 'fill/spotify-logo',
  dspAppleMusic: 'fill/music-notes',
  iTunes: 'bold/arrow-square-out',
  instagram: 'bold/instagram-logo',
  instagramDM: 'bold/paper-plane-tilt',
  facebook: 'fill/facebook-logo',
  whatsapp: 'fill/whatsapp-logo',
  twitter: 'bold/x-logo',
  snapchat: 'fill/snapchat-logo',
  tiktok: 'fill/tiktok-logo',
  blast: 'fill/megaphone',
  // The tab bar: at rest, selected.
  tabMusicFeed: ['regular/music-notes', 'fill/music-notes'],
  tabHome: ['regular/cards-three', 'fill/cards-three'],
  tabChats: ['regular/chat-circle', 'fill/chat-circle'],
  tabMusicQuiz: ['regular/game-controller', 'fill/game-controller'],
  tabActivity: ['regular/users', 'fill/users'],
  // The tabs of a profile.
  gridTab: 'fill/squares-four',
  post: 'fill/article',
  collectionCD: 'fill/vinyl-record',
  artistProfileTabHighlights: 'fill/sparkle',
  artistProfileTabReviews: 'fill/star',
  artistProfileTabPosts: 'fill/article',
  artistProfileTabMusic: 'fill/music-notes',
};

/** Drawn as parts of other icons. */
const PARTS = {
  check: 'bold/check',
  arrowLineDown: 'bold/arrow-line-down',
  arrowCircleDown: 'fill/arrow-circle-down',
};

function readPath(glyph: string) {
  const [weight, name] = glyph.split('/');
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = readFileSync(`node_modules/@phosphor-icons/core/assets/${weight}/${file}.svg`, 'utf8');
  const [outline, faint] = [/<path d="([^"]+)"\/>/, /<path d="([^"]+)" opacity/].map(
    (part) => part.exec(svg)?.[1],
  );
  return { outline, faint };
}

const icons = Object.entries({ ...GLYPHS, ...PARTS }).flatMap(([name, glyph]) => {
  const [rest, selected] = [glyph].flat();
  const { outline, faint } = readPath(rest!);
  return [
    [name, outline],
    ...(faint ? [[`${name}Shade`, faint]] : []),
    ...(selected ? [[`${name}Selected`, readPath(selected).outline]] : []),
  ];
});

const source = `// Written by scripts/glyphs.mts from the icon set's outlines, on a square of 256.
export const GLYPHS = ${JSON.stringify(Object.fromEntries(icons))} as const;`;

const options = await resolveConfig('src/assets/icons/glyphs.ts');
writeFileSync('src/assets/icons/glyphs.ts', await format(source, { ...options, parser: 'typescript' }));
