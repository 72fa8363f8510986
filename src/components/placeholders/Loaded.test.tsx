import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { queryClient } from '#/core/query/queryClient';
import { Loaded } from './Loaded';

const answers: (() => Promise<string[]>)[] = [];
function List() {
  const query = useQuery({ queryKey: ['names'], queryFn: () => answers.shift()!(), retry: false });
  return (
    <Loaded of={query} waiting={<Text>waiting</Text>} empty={<Text>empty</Text>}>
      {(names) => <Text>{names.join()}</Text>}
    </Loaded>
  );
}
const fail = () => Promise.reject(new Error('500'));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const renderList = () =>
  render(
    <QueryClientProvider client={queryClient}>
      <List />
    </QueryClientProvider>,
  );
const text = () => screen.queryByText(/.+/, { ignore: 'button *' })?.textContent ?? document.body.textContent;

beforeEach(() => {
  jest.useFakeTimers();
  queryClient.clear();
  answers.length = 0;
});

test('fails, heals by itself without a flicker, and keeps what was there', async () => {
  let late = (_names: string[]) => {};
  answers.push(fail, () => new Promise((resolve) => (late = resolve)), fail);
  renderList();
  expect(text()).toBe('waiting');
  await pass(10);
  expect(document.body.textContent).toContain('common.errors.wentWrong');
  await pass(13_000);
  expect(document.body.textContent).toContain('common.errors.wentWrong');
  late(['Ada']);
  await pass(10);
  expect(text()).toBe('Ada');
  await act(async () => void (await queryClient.refetchQueries({ queryKey: ['names'] })));
  expect(text()).toBe('Ada');
});

test('asks ever less often while it keeps failing', async () => {
  let tries = 0;
  const failAgain = () => {
    tries++;
    answers.push(failAgain);
    return fail();
  };
  answers.push(failAgain);
  renderList();
  await pass(13_000);
  expect(tries).toBe(2);
  await pass(20 * 60_000);
  expect(tries).toBeGreaterThan(10);
  expect(tries).toBeLessThan(30);
});

test('offers no second try for what isn’t there', async () => {
  jest.useRealTimers();
  answers.push(() => Promise.reject(Object.assign(new Error('There is no post 9'), { status: 404 })));
  renderList();
  expect(await screen.findByText('common.errors.notFound')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});
