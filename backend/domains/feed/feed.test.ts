import { feedDomain } from '.';
import type { Context } from '../../core/domain';
import type { Resolver } from '../../core/resolver';
import { createWorld } from '../../core/world';
import { addPost, livingPosts } from './state';

const RAVI = 1001;

function start() {
  const world = createWorld('');
  const context = { world, account: { profileIds: [RAVI] } } as unknown as Context;
  const { Query, Mutation } = feedDomain.resolvers as Record<string, Record<string, Resolver<any, any>>>;
  const change = (name: string, input: object) =>
    Mutation![name]!(null, { input: { profileId: RAVI, ...input } }, context);
  return { world, context, change, Query: Query! };
}

test('one’s own new post leads “For You” for a day, which never runs out', () => {
  const { world, context, Query } = start();
  const read = (): number[] =>
    (Query.recommendedPosts!(null, {}, context) as any).map(({ feedPostId }: any) => feedPostId);
  const seen = new Set(read());
  const { id } = addPost(world, { authorId: RAVI, text: 'Mine' });
  expect([read()[0], read()[0]]).toEqual([id, id]);
  world.clock.advance(25 * 3_600_000);
  expect(read()).not.toContain(id);
  for (let batches = 0; batches < livingPosts(world).length / 5; batches++) {
    const batch = read();
    expect(batch.length).toBeGreaterThan(0);
    batch.forEach((post) => seen.add(post));
  }
  expect(seen.size).toBeGreaterThan(100);
});

test('a quote is no repost, and outlives the removal of one', () => {
  const { world, context, change, Query } = start();
  const feedPostId = livingPosts(world).find(({ authorId }) => authorId === 1003)!.id;
  const isReposted = () => (Query.feedPost!(null, { feedPostId }, context) as any).isReposted;
  change('repostFeedPost', { feedPostId, text: 'Listen to this' });
  expect(isReposted()).toBe(false);
  change('repostFeedPost', { feedPostId });
  expect(isReposted()).toBe(true);
  change('unrepostFeedPost', { feedPostId });
  expect(isReposted()).toBe(false);
  expect(livingPosts(world)[0]).toMatchObject({ authorId: RAVI, text: 'Listen to this' });
});
