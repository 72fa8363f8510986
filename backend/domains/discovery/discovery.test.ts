import { discoveryDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { addPerson, people } from '../people/state';

test('the proposed matches keep to the gender that was asked for', () => {
  const world = createWorld('');
  const { id } = addPerson(world, { name: 'Lena', handle: 'lena' });
  const context = { world, account: { id, profileIds: [id] } } as unknown as Context;
  const { Query, Mutation } = discoveryDomain.resolvers!;
  Mutation!.updateProfileMatchPreference!(null, { input: { profileId: id, gender: ['FEMALE'] } }, context);

  const { cards } = Query!.homePage!(null, { cardType: 'CardMeetMusicMatch' }, context) as any;
  const genders = cards.map(({ data }: any) => people(world).byId.get(data.profileId)!.gender);
  expect(new Set(genders)).toEqual(new Set(['FEMALE']));
});
