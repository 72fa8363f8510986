import { discoveryDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { addPerson, people, personByHandle } from '../people/state';
import { replaceAnswers } from '../profile-editing/prompts';
import { cardSection } from './cards';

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
