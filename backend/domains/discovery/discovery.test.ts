import { discoveryDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { addPerson, people, personByHandle } from '../people/state';
import { replaceAnswers } from '../profile-editing/prompts';
import { viewersDomain } from '../viewers';
import { cardSection } from './cards';
import { strangersOf } from './state';

function visit() {
  const world = createWorld('');
  const { id } = addPerson(world, { name: 'Lena', handle: 'lena' });
  return { world, id, context: { world, account: { id, profileIds: [id] } } as unknown as Context };
}

test('the proposed matches keep to the gender that was asked for', () => {
  const { world, id, context } = visit();
  const { Query, Mutation } = discoveryDomain.resolvers!;
  Mutation!.updateProfileMatchPreference!(null, { input: { profileId: id, gender: ['FEMALE'] } }, context);

  const { cards } = Query!.homePage!(null, { cardType: 'CardMeetMusicMatch' }, context) as any;
  const genders = cards.map(({ data }: any) => people(world).byId.get(data.profileId)!.gender);
  expect(new Set(genders)).toEqual(new Set(['FEMALE']));
});

test('a card shows what its person shows today', () => {
  const { world, id, context } = visit();
  const freya = personByHandle(world, 'freya')!;
  const card = () => cardSection(context, id, freya, 'CardMusicMeetProfile').data as any;
  const kinds = () => card().context.map(({ __typename }: { __typename: string }) => __typename);
  expect([card().age, card().location].every(Boolean)).toBe(true);
  expect(kinds()).toContain('CardContextPromptTrack');

  Object.assign(freya, { showAge: false, showLocation: false });
  replaceAnswers(world, freya.id, []);
  expect(card()).toMatchObject({ age: null, location: null });
  expect(kinds()).not.toContain('CardContextPromptTrack');
});

test('a deck that is read again loses nobody who wasn’t seen, and further people are always new', () => {
  const { world, id, context } = visit();
  const { homePage } = discoveryDomain.resolvers!.Query!;
  const { skipFriend } = discoveryDomain.resolvers!.Mutation!;
  const { profileView } = viewersDomain.resolvers!.Mutation!;
  const deal = (): number[] =>
    (homePage!(null, { cardType: 'CardMusicMeetProfile' }, context) as any).cards.map(
      ({ data }: any) => data.profileId,
    );
  const see = (viewedProfileId: number) => {
    profileView!(null, { input: { profileId: id, viewedProfileId, viewedFrom: 'Home' } }, context);
    world.clock.advance(2000);
  };
  const skip = (friendProfileId: number) =>
    skipFriend!(null, { input: { profileId: id, friendProfileId } }, context);

  const everybody = strangersOf(world, id, {}).length;
  const first = deal();
  see(first[0]!);
  expect(deal()).toEqual(first);

  for (const place of [0, 1, 2]) {
    skip(first[place]!);
    see(first[place + 1]!);
  }
  const more = deal();
  expect(more).toHaveLength(first.length);
  expect(first.some((other) => more.includes(other))).toBe(false);

  world.clock.advance(2000);
  const again = [...deal(), ...deal()];
  expect(again.slice(0, 13)).toEqual([...first.slice(3), ...more]);

  const met = new Set([...first, ...more]);
  for (let cards = again; cards.length > 0; cards = deal())
    for (const other of cards) {
      see(other);
      skip(other);
      met.add(other);
    }
  expect(met.size).toBe(everybody);
});
