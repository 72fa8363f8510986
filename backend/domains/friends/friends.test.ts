import { createWorld } from '../../core/world';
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
