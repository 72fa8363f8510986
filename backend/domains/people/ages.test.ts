/*
 * Checks that minors and adults can't get to know each other, whichever way they try, and which
 * dates can be a birthday at all. waysTo builds a world with one newcomer, tries seven ways to
 * reach a demo person and returns the names of those that worked. The tables compare these lists
 * for a minor and an adult. Today is fixed for all tests, since the birthdays lie right at the
 * limits.
 */
import { peopleDomain } from '.';
import type { Context } from '../../core/domain';
import type { HomeCardTypeFilter } from '../../core/schemaTypes';
import { createWorld } from '../../core/world';
import { directResolvers } from '../chats/direct';
import { chats } from '../chats/state';
import { creditsDomain } from '../credits';
import { discoveryDomain } from '../discovery';
import { friendsDomain } from '../friends';
import { onboardingDomain } from '../onboarding';
import { progressOf } from '../onboarding/state';
import { verificationDomain } from '../verification';
import { addPerson, people, personByHandle } from './state';

const { homePage } = discoveryDomain.resolvers!.Query!;
const { searchProfiles } = peopleDomain.resolvers!.Query!;
const { activateProductBlast } = creditsDomain.resolvers!.Mutation!;
const { onboardingPrivateInvites, upsertProfile } = onboardingDomain.resolvers!.Mutation!;
const { verifyIdentity } = verificationDomain.resolvers!.Mutation!;
const { addFriend } = friendsDomain.resolvers!.Mutation!;
const { sendDirectMessageRequest } = directResolvers.Mutation;

/**
 * Turns a refusal into false. It notices just what is thrown at once; a promise that fails later
 * would count as done.
 */
const isDone = (action: () => unknown) => {
  try {
    action();
    return true;
  } catch {
    return false;
  }
};

/**
 * The names belong by position to the results in waysTo, so both lists have to keep the same
 * order.
 */
const WAYS = ['deck', 'suggestions', 'search', 'blast', 'greeting', 'message', 'friendship'];

/** The ways in which somebody new gets to know one of the demo people. */
function waysTo(handle: string, birthday: string | null) {
  const world = createWorld('');
  chats(world).isAnswering = false;
  // Sets the birthday directly on the person, past the checks of upsertProfile, so that null can
  // be tried as well.
  const { id: own } = Object.assign(addPerson(world, { name: 'Lena', handle: 'lena' }), {
    birthday,
    isVerified: true,
  });
  const { id: other, name, picture } = personByHandle(world, handle)!;
  // The closest taste comes first in the deck and among the suggestions.
  people(world).scores.set(`${other}:${own}`, 1);

  const context = { world, account: { id: own, profileIds: [own] } } as unknown as Context;
  // The plan keeps the greeting step open, as greeting is otherwise forbidden to those who have
  // finished. A refusal then comes from the age.
  progressOf(world, context.account!).planned = ['RecommendedMeet'];
  const cards = (cardType: HomeCardTypeFilter) =>
    (homePage!(null, { cardType }, context) as any).cards.map(({ data }: any) => data.profileId);
  const search = { query: name, strategy: 'collectors' };
  const blast = { input: { message: 'Hello' } };
  const greeting = { profileIds: [other], sayHiMessageId: 1 };
  const message = { input: { profileId: own, recipientProfileId: other, message: 'Hello' } };
  const friendship = { input: { profileId: own, friendProfileId: other } };
  // The attempts run one after another in the same world, so those further down meet what the
  // earlier ones left behind.
  const isOpen = [
    cards('CardMusicMeetProfile').includes(other),
    cards('CardMeetMusicMatch').includes(other),
    (searchProfiles!(null, search, context) as any).length > 0,
    (activateProductBlast!(null, blast, context) as any).pictures.includes(picture),
    isDone(() => onboardingPrivateInvites!(null, greeting, context)),
    isDone(() => sendDirectMessageRequest(null, message, context)),
    isDone(() => addFriend!(null, friendship, context)),
  ];
  return WAYS.filter((_, index) => isOpen[index]);
}

// Whoever was born on 2008-12-24 turns 18 on this very day, and whoever was born a day later is
// still 17.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-12-24T12:00:00Z')));

// Without a birthday, the newcomer is expected among the adults.
test.each([
  ['of 12', '2014-12-24', { minors: WAYS, adults: [] }],
  ['who turns 18 tomorrow', '2008-12-25', { minors: WAYS, adults: [] }],
  ['who turned 18 today', '2008-12-24', { minors: [], adults: WAYS }],
  ['without a birthday', null, { minors: [], adults: WAYS }],
])('somebody new %s only gets to know people of their age group', (_name, birthday, ways) => {
  // `juno.b` stands for the minors and `linh` for the adults. Comparing both at once shows that
  // one group opens exactly where the other closes.
  expect({ minors: waysTo('juno.b', birthday), adults: waysTo('linh', birthday) }).toEqual(ways);
});

// At noon UTC it is already the 25th in the zones furthest ahead, so somebody born on 2014-12-25
// may be 12 there, while the 26th is too late anywhere. At the other end, the limit lies between
// two days of 1905.
test.each([
  ['2014-12-26', false],
  ['2014-12-25', true],
  ['1905-12-24', true],
  ['1905-12-23', false],
])('whether %s can be a birthday, in one time zone or another: %s', (birthday, isPossible) => {
  const world = createWorld('');
  const picture = 'face.jpg';
  // The person has a profile but no birthday yet, so upsertProfile has no earlier date to hold
  // against the new one.
  const { id } = Object.assign(addPerson(world, { name: 'Lena', handle: 'lena' }), { pictures: [picture] });
  const context = { world, account: { id, profileIds: [id] } } as unknown as Context;
  const selfie = { profileId: id, selfieImage: 'data:image/jpeg;base64,/9j/', profilePhotoUrl: picture };
  const checked = { input: { ...selfie, ageMatchDateOfBirth: birthday } };
  const first = { input: { handle: 'lena', displayName: 'Lena', avatarColourMix: 1, birthday } };
  expect(isDone(() => upsertProfile!(null, first, context))).toBe(isPossible);
  // The selfie check has to draw the same limits as the form. For a possible date, the profile
  // already has this birthday from the line before.
  expect(isDone(() => verifyIdentity!(null, checked, context))).toBe(isPossible);
});
