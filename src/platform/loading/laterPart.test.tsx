import { act, render, screen } from '@testing-library/react';

import { laterPart } from './laterPart';

jest.useFakeTimers();

test('a part whose code fails to load at first still appears', async () => {
  const load = jest.fn(async () => ({ Part: (props: { text: string }) => <p>{props.text}</p> }));
  load.mockRejectedValueOnce(new Error('No connection'));
  const Part = laterPart(load);

  await act(async () => void render(<Part text="Here" />));
  expect(screen.queryByText('Here')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Here')).toBeTruthy();
});
