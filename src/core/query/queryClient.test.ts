import { QueryObserver } from '@tanstack/react-query';

import { queryClient } from './queryClient';

test('what changes during a first reading is read again', async () => {
  const queryKey = ['Wall'];
  let held = 'before';
  const answers: (() => void)[] = [];
  const read = () => {
    const answer = held;
    return new Promise<string>((resolve) => answers.push(() => resolve(answer)));
  };
  const observer = new QueryObserver(queryClient, { queryKey, queryFn: read });
  const stop = observer.subscribe(() => {});
  held = 'after';
  void queryClient.invalidateQueries({ queryKey });
  for (const place of [0, 1]) {
    answers[place]!();
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  expect([queryClient.getQueryData(queryKey), answers.length]).toEqual(['after', 2]);
  stop();
});
