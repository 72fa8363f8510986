import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { demoIdOf } from '../people/seeds';
import { viewersDomain } from '.';

const RAVI = demoIdOf('ravi.wav');

test('a visit is told alike wherever it shows, and a locked viewer is nowhere named', () => {
  const world = createWorld('');
  const as = (id: number) => ({ world, account: { profileIds: [id] } }) as unknown as Context;
  const { Mutation, Profile } = viewersDomain.resolvers!;
  const topViewers = () => Profile!.topViewers!({ id: RAVI }, {}, as(RAVI)) as any[];
  const viewers = () => Profile!.viewers!({ id: RAVI }, { take: 50 }, as(RAVI)) as any[];

  expect(topViewers()).toContainEqual(expect.objectContaining({ profileId: null, viewCount: 9 }));
  expect(viewers().map(({ profileId }) => profileId)).not.toContain(demoIdOf('celeste'));

  const viewerId = demoIdOf('sofia');
  world.clock.advance(60_000);
  const input = { profileId: viewerId, viewedProfileId: RAVI, viewedFrom: 'Profile' };
  Mutation!.profileView!(null, { input }, as(viewerId));
  const [latest] = viewers();
  expect(latest.profileId).toBe(viewerId);
  expect(topViewers()).toContainEqual(
    expect.objectContaining({ profileId: viewerId, viewCount: 7, lastViewedAt: latest.viewedAt }),
  );
});

test('a secret admirer’s face stays hidden, also to whoever has met them', async () => {
  const world = createWorld('http://here');
  const context = { world, account: { profileIds: [RAVI] } } as unknown as Context;
  const { Mutation, Query } = viewersDomain.resolvers!;
  const viewedProfileId = demoIdOf('freya');
  Mutation!.profileView!(null, { input: { profileId: RAVI, viewedProfileId, viewedFrom: 'Home' } }, context);
  const { data } = Query!.secretAdmirers!(null, { profileId: RAVI }, context) as any;
  const freya = data.items.find(({ profileId }: { profileId: number }) => profileId === viewedProfileId);
  expect(await freya.picture()).toMatch(/\.webp$/);
});
