/*
 * Leads a new account through onboarding: it proposes a username, saves the profile and notes
 * which steps are done. What is still open isn't stored here but worked out by stepsOf, from the
 * progress that these mutations write and from the profile itself. The first save of a profile is
 * the turning point, because progress has to exist before the account owns one. A control route
 * can replace the open steps with a planned list.
 */
import { accountOf, actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { badRequest, forbidden } from '../../core/errors';
import { Refusal } from '../../core/rest';
import type { UpsertUserProfileInput } from '../../core/schemaTypes';
import { accountByEmail, mainPerson } from '../accounts/state';
import { greet } from '../chats/direct';
import { joinArtistRoom } from '../chats/rooms';
import { checkBirthday } from '../people/ages';
import { CITIES } from '../people/cities';
import { addPerson, cityOf, people, personByHandle } from '../people/state';
import { checkHandle } from '../profile-editing/update';
import { thankInviter } from '../sharing';
import { GREETINGS, progressOf, stepsOf } from './state';

const LONGEST_HANDLE = 30;

/** A free username that looks like the name. */
function proposeHandle({ world }: Context, seed: string) {
  // Splitting accents off first keeps the letter and drops just the mark, and lowering the case
  // first saves the capitals: "Zoë K." becomes `zoek`. The cut at 26 leaves four places for a
  // number.
  const plain = seed
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '')
    .slice(0, LONGEST_HANDLE - 4);
  // Short or empty results are filled up: "Jo" gives `jomusic`, and a name without any Latin
  // letter or digit gives `music`.
  const stem = plain.length < 3 ? `${plain}music` : plain;
  // The first try has no number, the next one ends in 2, as in `zoek2`. The handle isn't reserved,
  // so saving the profile checks it again.
  for (let number = 1; ; number++) {
    const handle = number === 1 ? stem : `${stem}${number}`;
    if (!personByHandle(world, handle)) return handle;
  }
}

/** The first save makes the profile, the next ones change it. */
function upsertProfile(context: Context, input: UpsertUserProfileInput) {
  const { world } = context;
  const account = accountOf(context);
  const { city, handle, displayName, avatarColourMix, birthday, gender } = input;
  // All checks come before the first write, so refused input neither creates a profile nor changes
  // one.
  if (checkHandle(world, handle, account.profileIds[0])) throw badRequest('This username can’t be had');
  if (birthday) checkBirthday(world, birthday);
  const knownBirthday = mainPerson(world, account)?.birthday;
  // It decides who may reach whom, so only a selfie changes it.
  if (birthday && knownBirthday && birthday !== knownBirthday)
    throw badRequest('Your birthday can’t be edited any more');
  if (city && !CITIES[city.key]) throw badRequest('There is no such city');

  // progressOf takes an account that has a profile for finished when it first meets it. Were it
  // called after the push below, a newcomer without a record would skip all steps.
  if (account.profileIds.length === 0) {
    // From here on, having a profile doesn't mean that nothing is left to ask.
    progressOf(world, account);
    const { id } = addPerson(world, { name: displayName, handle });
    account.profileIds.push(id);
    thankInviter(world, account, id);
  }
  // Both paths meet here: the first save finds the person just added, a later one the existing
  // person.
  const person = people(world).byId.get(account.profileIds[0]!)!;
  // A blank name falls back to the handle. Birthday, gender and city keep their old value when the
  // input has none.
  Object.assign(person, {
    name: displayName.trim() || handle,
    handle,
    avatarColourMix,
    birthday: birthday || person.birthday,
    gender: gender ?? person.gender,
    city: city ? cityOf(city.key) : person.city,
  });
  account.displayName = person.name;
  return person;
}

export const onboardingDomain: Domain = {
  name: 'onboarding',
  resolvers: {
    Query: {
      onboardingSteps: (_, _args, context) => {
        const account = accountOf(context);
        const { isOver } = progressOf(context.world, account);
        return { appOnboarded: isOver, steps: stepsOf(context.world, account) };
      },
      calculateAccountHandle: (_, { seed }, context) => ({ handle: proposeHandle(context, seed ?? '') }),
    },
    Mutation: {
      upsertProfile: (_, { input }, context) => upsertProfile(context, input) as never,
      onboardJoinCuratedArtistChats: (_, { chatProfileIds }, context) => {
        const own = actingProfile(context);
        chatProfileIds.forEach((artistId) => joinArtistRoom(context.world, artistId, own));
        progressOf(context.world, accountOf(context)).hasJoinedChats = true;
        return { success: true };
      },
      skipDspOnboardingStep: (_, _args, context) => {
        progressOf(context.world, accountOf(context)).hasSkippedMusicServices = true;
        return { success: true };
      },
      // Each call counts as one friend; stepsOf closes the step at three.
      onboardingFriendInvited: (_, _args, context) => {
        progressOf(context.world, accountOf(context)).friendsInvited++;
        return { success: true };
      },
      onboardingPrivateInvites: (_, { profileIds, sayHiMessageId }, context) => {
        const { world } = context;
        const account = accountOf(context);
        // Whoever skips the step greets nobody.
        if (profileIds.length > 0) {
          // The client sends just an id, and the text comes from the list, so nobody can greet
          // strangers in words of their own.
          const text = GREETINGS.find(({ id }) => id === sayHiMessageId)?.text;
          if (!text) throw badRequest('There is no such greeting');
          // Once hasGreeted is set the step is closed, and a second round is refused unless the
          // step is planned.
          if (!stepsOf(world, account).some(({ step }) => step === 'RecommendedMeet'))
            throw forbidden('Only newcomers greet people');
          greet(context, profileIds, text);
        }
        // Set last, so that a greeting that fails with an error leaves the step open. An empty
        // list gets here directly.
        progressOf(world, account).hasGreeted = true;
        return { success: true };
      },
    },
  },
  routes(server, world) {
    /** `POST /control/onboarding { email, steps }`: asks these steps of an account, or what is really open with none. */
    server.post<{ Body: { email?: string; steps?: string[] } }>('/control/onboarding', async ({ body }) => {
      const account = accountByEmail(world(), body?.email ?? '');
      if (!account) throw new Refusal(404, 'UNKNOWN_ACCOUNT');
      // Without `steps` the plan is dropped and the real state counts again. An empty list is a
      // plan too, one that asks nothing.
      progressOf(world(), account).planned = body.steps ?? null;
      return { success: true };
    });
  },
};
