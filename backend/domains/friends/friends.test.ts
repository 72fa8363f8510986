import { friendsDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { privateChannelId } from '../chats/seeds';
import { channelById } from '../chats/state';
import { demoPerson } from '../people/state';
import { friendships, friendshipsOf } from './state';

test('an ignored request still looks pending to whoever sent it', () => {
  const world = createWorld('');
  const request = friendships(world).find(({ status }) => status === 'PENDING')!;
  request.status = 'IGNORED';

  const seenBy = (profileId: number) =>
    (['PENDING', 'IGNORED'] as const).filter((status) =>
      friendshipsOf(world, profileId, status).includes(request),
    );
  expect([seenBy(request.from), seenBy(request.to)]).toEqual([['PENDING'], ['IGNORED']]);
});

test('whoever becomes a friend needn’t ask to chat any more', () => {
  const world = createWorld('');
  const [own, other] = ['ravi.wav', 'paloma'].map((handle) => demoPerson(world, handle).id) as [
    number,
    number,
  ];
  friendships(world).push({ from: other, to: own, status: 'PENDING', isAnonymous: false, createdAt: '' });
  const members = channelById(world, privateChannelId(own, other))!.members;
  const statuses = () => [...members.values()].map(({ status }) => status).sort();
  expect(statuses()).toEqual(['member', 'pending']);

  const context = { world, account: { id: own, profileIds: [own] } } as unknown as Context;
  const input = { profileId: own, friendProfileId: other };
  friendsDomain.resolvers!.Mutation!.addFriend!(null, { input }, context);
  expect(statuses()).toEqual(['member', 'member']);
});
