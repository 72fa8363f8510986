/*
 * Lists the messages with which the inboxes of demo profiles start. inboxOf joins both lists,
 * leaves out what doesn't fit the profile and turns the rest into messages. It gives falling ids
 * by position and doesn't sort, so the lists have to run from the newest to the oldest, also from
 * one to the other.
 */
import { KINDS, type News } from './kinds';

/** Here, pictures are named by their path below the served files. */
export interface MessageSeed extends News {
  /**
   * The handle of a demo person. Their own inbox leaves the message out.
   */
  by: string;
  daysAgo: number;
}

/**
 * Whatever has a feedPostId is kept for Ravi's inbox alone.
 */
const OWN_POST = { data: { feedPostId: 1 }, about: 'covers/01-harbour-lights.svg' };

/**
 * On a first visit the ages fill three periods: up to 0.4 days is new, 2 and 4 fall within seven
 * days, 12 and 19 within thirty. OLD_SEEDS starts at 33 and fills the last one.
 */
export const SEEDS: MessageSeed[] = [
  {
    ...KINDS.postAnswered,
    ...OWN_POST,
    by: 'theo.b',
    text: `${KINDS.postAnswered.text}: “The bridge is the whole song.”`,
    daysAgo: 0.03,
  },
  { ...KINDS.followed, by: 'ines', daysAgo: 0.2 },
  { ...KINDS.postLiked, ...OWN_POST, by: 'amara', daysAgo: 0.4 },
  { ...KINDS.mentioned, data: { feedPostId: 2 }, by: 'lou', daysAgo: 2 },
  { ...KINDS.reposted, ...OWN_POST, by: 'jonas', daysAgo: 4 },
  {
    by: 'mirasol',
    text: '{name} has a new release on your wall',
    type: 'FOLLOWED_PROFILE_ITEM_ADDED_TO_GRID',
    icon: 'discs',
    screen: 'Profile_Releases',
    about: 'covers/04-watcher.svg',
    daysAgo: 12,
  },
  {
    by: 'ines',
    text: '{name} looked at your profile twice in a row',
    type: 'PROFILE_FOLLOW',
    icon: 'eyeOpen',
    screen: 'Profile_Viewers',
    daysAgo: 19,
  },
];

/**
 * Taken in turn by index: number 5 is the second entry again, 33 + 15 = 48 days old.
 */
const REPEATED = [
  { ...KINDS.postLiked, by: 'theo.b' },
  { ...KINDS.followed, by: 'lou' },
  { ...KINDS.replyLiked, by: 'amara' },
  { ...KINDS.followed, by: 'jonas' },
];

/** Older ones repeat in turn, enough of them for more than one page. */
export const OLD_SEEDS: MessageSeed[] = Array.from({ length: 34 }, (_, index) => ({
  ...REPEATED[index % REPEATED.length]!,
  screen: 'Profile_Landing',
  daysAgo: 33 + index * 3,
}));
