/*
 * Works out which onboarding steps an account still has to see. Progress is kept per world and
 * account and holds just what can't be read elsewhere; the rest is derived from the profile, its
 * answers and the music services at each call. The resolvers change the Progress object they get
 * from progressOf directly, and stepsOf reads the same object. A plan goes before everything else,
 * then the lasting mark that onboarding is over.
 */
import type { Context } from '../../core/domain';
import { worldState, type World } from '../../core/world';
import { ONBOARDING } from '../chats/seeds';
import { connectionsOf } from '../music-services/state';
import { demoHandleOf, demoIdOf } from '../people/seeds';
import { asShown, people } from '../people/state';
import { answersOf } from '../profile-editing/prompts';

interface Progress {
  hasJoinedChats: boolean;
  hasSkippedMusicServices: boolean;
  hasGreeted: boolean;
  friendsInvited: number;
  /** Nothing is left, or nothing ever was. */
  isOver: boolean;
  /** What a walk makes the backend ask for, whatever has been done already. */
  planned: string[] | null;
}

export interface Step {
  step: string;
  data: Record<string, unknown> | null;
}

/**
 * InviteFriends stays open at 2 invitations and closes at 3.
 */
const FRIENDS_TO_INVITE = 3;

/**
 * Ids are places counted from 1, so a changed order changes which text an id stands for.
 */
export const GREETINGS = [
  'What’s on repeat?',
  'First gig ever?',
  'Trade you a song',
  'Front row or bar?',
].map((text, place) => ({ id: place + 1, text }));

/** What these demo accounts see in place of the app. */
const HELD_BACK: Record<string, string> = { wren: 'Waitlist', omar: 'Unverified', celeste: 'Hologram' };

const progresses = worldState(() => new Map<number, Progress>());

/** By account. Demo accounts with a profile have finished onboarding. */
export function progressOf(world: World, account: NonNullable<Context['account']>): Progress {
  const all = progresses(world);
  const known = all.get(account.id);
  if (known) return known;
  // These names are missing from the list in stepsOf, which therefore passes them on with no data.
  const heldBack = HELD_BACK[demoHandleOf(account.profileIds[0] ?? 0)];
  const progress: Progress = {
    hasJoinedChats: false,
    hasSkippedMusicServices: false,
    hasGreeted: false,
    friendsInvited: 0,
    isOver: account.profileIds.length > 0,
    planned: heldBack ? [heldBack] : null,
  };
  // Stored before it is returned, so that what callers change in it is still there at the next
  // call.
  all.set(account.id, progress);
  return progress;
}

/** Each step ends by what its page writes. Three pages write nothing, so they only come along with others. */
export function stepsOf(world: World, account: NonNullable<Context['account']>): Step[] {
  const progress = progressOf(world, account);
  // Before the first save there is no person, and the steps that depend on one count as open.
  const person = people(world).byId.get(account.profileIds[0] ?? 0);
  const isFilledIn = person?.city && person.gender && person.birthday;
  const hasMusicService = connectionsOf(world, account.id).some(({ status }) => status === 'CONNECTED');
  const artists = ONBOARDING.artists.map(demoIdOf);

  // isOpen has three values: true is still to do, false is done, and null marks a page that writes
  // nothing.
  const all: (Step & { isOpen: boolean | null })[] = [
    { step: 'BasicInfo', data: null, isOpen: !isFilledIn },
    { step: 'Educational', data: null, isOpen: null },
    { step: 'Chat', data: { profileIds: artists, min: ONBOARDING.fewest }, isOpen: !progress.hasJoinedChats },
    {
      step: 'DspConnect',
      data: { providers: ['Spotify', 'AppleMusic'] },
      isOpen: !hasMusicService && !progress.hasSkippedMusicServices,
    },
    {
      step: 'ProfilePicture',
      data: null,
      isOpen: !person || asShown(person).pictures.length === 0,
    },
    {
      step: 'Prompts',
      data: { min: 3, max: 5 },
      isOpen: !person || answersOf(world, person.id).length === 0,
    },
    { step: 'Status', data: null, isOpen: !person?.personalStatus },
    { step: 'PushNotifications', data: null, isOpen: null },
    { step: 'Rating', data: null, isOpen: null },
    {
      step: 'InviteFriends',
      // Who hasn't saved a profile yet is named by their account.
      data: {
        referralLink: `https://refer.oblune.test/?deep_link_sub1=${person?.id ?? `account-${account.id}`}`,
      },
      isOpen: progress.friendsInvited < FRIENDS_TO_INVITE,
    },
    {
      step: 'RecommendedMeet',
      data: { messages: GREETINGS, selectGenrePreference: true },
      isOpen: !progress.hasGreeted,
    },
  ];
  // The plan sets the order as well as the choice, and holds even for an account that has
  // finished. A step unknown to the list is passed on by its name.
  if (progress.planned) {
    return progress.planned.map(
      (step) => all.find((candidate) => candidate.step === step) ?? { step, data: null },
    );
  }
  // Null counts as done here, so pages that write nothing can't keep onboarding open. Once set,
  // the mark stays: removing the picture later doesn't bring its step back.
  progress.isOver ||= all.every(({ isOpen }) => !isOpen);
  // Here null is kept. If just Prompts is open, the result is Educational, Prompts,
  // PushNotifications and Rating.
  return progress.isOver ? [] : all.filter(({ isOpen }) => isOpen !== false);
}
