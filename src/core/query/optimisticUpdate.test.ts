import { optimisticUpdate } from './optimisticUpdate';
import { queryClient } from './queryClient';

const friends = ['GetFriends', { profileId: 1 }];
const count = ['Count'];
const read = () => [queryClient.getQueryData(friends), queryClient.getQueryData(count)];

it('shows a change despite a late answer, and takes it back when the backend refuses', async () => {
  queryClient.setQueryData(friends, ['ann', 'bob']);
  queryClient.setQueryData(count, 2);
  let answerLate = (_friends: string[]) => {};
  const queryFn = () => new Promise<string[]>((resolve) => (answerLate = resolve));
  void queryClient.fetchQuery({ queryKey: friends, queryFn }).catch(() => undefined);

  const { rollback, settle } = await optimisticUpdate([
    { key: ['GetFriends'], update: (names: string[]) => names.filter((name) => name !== 'bob') },
    { key: count, update: (value: number) => value - 1 },
    { key: ['Never asked for'], update: () => 'half a page' },
  ]);
  answerLate(['ann', 'bob', 'cy']);
  await Promise.resolve();
  expect(read()).toEqual([['ann'], 1]);

  rollback();
  expect(read()).toEqual([['ann', 'bob'], 2]);
  expect(queryClient.getQueryState(friends)?.isInvalidated).toBe(false);
  await settle();
  expect(queryClient.getQueryState(friends)?.isInvalidated).toBe(true);
});

it('takes nothing back into the cache of the next user', async () => {
  queryClient.setQueryData(count, 2);
  const { rollback } = await optimisticUpdate([{ key: count, update: (value: number) => value + 1 }]);
  queryClient.clear();
  queryClient.setQueryData(count, 7);
  rollback();
  expect(queryClient.getQueryData(count)).toBe(7);
});
