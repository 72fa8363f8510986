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
