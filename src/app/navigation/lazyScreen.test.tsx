import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { queryClient } from '#/core/query/queryClient';
import { lazyScreen } from './lazyScreen';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ canGoBack: () => false }) }));

test('a screen that fails at a kept answer asks anew with its next try', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const queryKey = ['names'];
  queryClient.setQueryData(queryKey, {});
  function Names() {
    const { data } = useQuery({ queryKey, queryFn: async () => ({ names: ['Ada'] }) });
    return <Text>{data && data.names.join()}</Text>;
  }
  const { component: Screen } = lazyScreen(async () => ({ Names }));
  render(
    <QueryClientProvider client={queryClient}>
      <Screen />
    </QueryClientProvider>,
  );
  await screen.findByText('common.errors.sorry');
  await act(async () => void fireEvent.click(screen.getByRole('button')));
  expect(await screen.findByText('Ada')).toBeTruthy();
});

test('a screen is never drawn without its contents: Android’s sheets only look for them as they open', async () => {
  const { component: Screen } = lazyScreen(async () => ({ Names: () => <Text>Ada</Text> }));
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const { container } = render(<Screen />);
  // Nothing is drawn before all of these have run.
  for (let job = 0; job < 50; job++) await Promise.resolve();
  const drawn = container.textContent;
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  expect(drawn).toBe('Ada');
});
