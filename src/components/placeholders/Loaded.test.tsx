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

test('fails, heals by itself without a flicker, and keeps what was there', async () => {
  jest.useFakeTimers();
  let late = (_names: string[]) => {};
  answers.push(fail, () => new Promise((resolve) => (late = resolve)), fail);
  renderList();
  expect(text()).toBe('waiting');
  await pass(10);
  expect(document.body.textContent).toContain('Something went wrong');
  await pass(10_000);
  expect(document.body.textContent).toContain('Something went wrong');
  late(['Ada']);
  await pass(10);
  expect(text()).toBe('Ada');
  await act(async () => void (await queryClient.refetchQueries({ queryKey: ['names'] })));
  expect(text()).toBe('Ada');
  jest.useRealTimers();
});

test('offers no second try for what isn’t there', async () => {
  queryClient.clear();
  answers.push(() => Promise.reject(Object.assign(new Error('There is no post 9'), { status: 404 })));
  renderList();
  expect(await screen.findByText('common.errors.notFound')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});
