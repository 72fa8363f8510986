import { InfiniteQueryObserver, QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';

import { runResets } from '../resets/sessionResets';
import { changeAtOnce } from './changeAtOnce';
import { queryClient } from './queryClient';

const KEY = ['posts'];
const read = () => queryClient.getQueryData<{ likes: number; text: string }>(KEY);
const add = (step: number) => [
  { key: KEY, update: (post: { likes: number }) => ({ ...post, likes: post.likes + step }) },
];
const change = (send: () => Promise<unknown>) =>
  changeAtOnce({ of: 'post 1', show: add(1), takeBack: add(-1), send });
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

afterEach(() => queryClient.clear());

test('a refused change takes back itself, and not what others have changed meanwhile', async () => {
  queryClient.setQueryData(KEY, { likes: 1, text: 'old' });
  let refuse!: (error: Error) => void;
  const refused = change(() => new Promise((_resolve, reject) => (refuse = reject)));
  await settle();
  expect(read()).toEqual({ likes: 2, text: 'old' });

  queryClient.setQueryData(KEY, { likes: 5, text: 'new' });
  refuse(new Error('refused'));
  await expect(refused).rejects.toThrow('refused');
  expect(read()).toEqual({ likes: 4, text: 'new' });
});

test('changes of one thing are sent one after the other, in their order', async () => {
  const sent: string[] = [];
  const send = (name: string) => async () => {
    sent.push(`${name} begins`);
    await settle();
    sent.push(`${name} ends`);
  };
  await Promise.all([change(send('like')), change(send('unlike'))]);
  expect(sent).toEqual(['like begins', 'like ends', 'unlike begins', 'unlike ends']);
});

test('an answer from before a change can’t undo it, and a pending page still arrives', async () => {
  let answer = () => {};
  const pages = new InfiniteQueryObserver(queryClient, {
    queryKey: KEY,
    queryFn: ({ pageParam }) =>
      new Promise<number[]>((resolve) => (answer = () => resolve([pageParam * 10]))),
    initialPageParam: 1,
    getNextPageParam: (_last, all) => all.length + 1,
  });
  const stop = pages.subscribe(() => {});
  const values = () => pages.getCurrentResult().data?.pages.flat();
  answer();
  await settle();

  void pages.fetchNextPage();
  await settle();
  const late = answer;
  const patch = { key: KEY, update: (data: { pages: number[][] }) => ({ ...data, pages: [[11]] }) };
  await changeAtOnce({ of: 'row', show: [patch], takeBack: [], send: async () => late() });
  await settle();
  expect(values()).toEqual([11]);
  answer();
  await settle();
  expect(values()).toEqual([11, 20]);
  stop();
});

test('what is still under way at a sign-out leaves the next person’s data and fetches alone', async () => {
  queryClient.setQueryData(KEY, { likes: 1, text: 'first person' });
  let refuse!: (error: Error) => void;
  const refused = change(() => new Promise((_resolve, reject) => (refuse = reject)));
  void change(async () => {});
  await settle();
  await runResets('sign-out');
  queryClient.clear();

  let likes = 5;
  const reader = new QueryObserver(queryClient, { queryKey: KEY, queryFn: async () => ({ likes: likes++ }) });
  const stop = reader.subscribe(() => {});
  await waitFor(() => expect(read()?.likes).toBe(5));
  refuse(new Error('refused'));
  await expect(refused).rejects.toThrow('refused');
  expect(read()?.likes).toBe(5);

  void reader.refetch();
  const show = [{ key: KEY, update: (post: object) => post }];
  await changeAtOnce({ of: 'post 2', show, takeBack: [], send: settle });
  await waitFor(() => expect(read()?.likes).toBeGreaterThan(5));
  stop();
});
