import { createWorld } from '../../core/world';
import { friendships, friendshipsOf } from './state';

test('who asked goes on seeing an ignored request as one that waits', () => {
  const world = createWorld('');
  const request = friendships(world).find(({ status }) => status === 'PENDING')!;
  request.status = 'IGNORED';

  const seenBy = (profileId: number) =>
    (['PENDING', 'IGNORED'] as const).filter((status) =>
      friendshipsOf(world, profileId, status).includes(request),
    );
  expect([seenBy(request.from), seenBy(request.to)]).toEqual([['PENDING'], ['IGNORED']]);
});
