import { act, renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'jotai';
import type { PropsWithChildren } from 'react';

import { runResets } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useFeedPostSubmit } from '#/hooks/feed/useFeedPostSubmit';
import { signIn } from '#/states/testing/signIn';
import { FeedPostSubmitProvider } from './FeedPostSubmitProvider';

const mockQueue = { submit: jest.fn(), restore: jest.fn(), retry: jest.fn() };
const mockCreateQueue = jest.fn(() => mockQueue);
jest.mock('#/platform/loading/laterCode', () => ({
  createLaterCode: () => ({ load: async () => () => mockCreateQueue() }),
}));

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={AppAtomStore}>
    <FeedPostSubmitProvider>{children}</FeedPostSubmitProvider>
  </Provider>
);

it('a post is left to its author when somebody else has signed in before the code that sends it is there', async () => {
  signIn(1, { id: 7 });
  const { result } = renderHook(useFeedPostSubmit, { wrapper });
  await act(async () => {
    result.current.submitFeedPost({ form: 'new post', input: { text: 'Mine', postType: 'POST' } });
    await runResets('expiry');
    signIn(2, { id: 8 });
  });
  act(() => signIn(1, { id: 7 }));
  await waitFor(() => expect(mockQueue.restore).toHaveBeenCalledTimes(1));
  expect(mockQueue.submit).not.toHaveBeenCalled();
});

it('when Android begins the screens anew, posts stay in the queue that sends them', async () => {
  for (let start = 0; start < 2; start++) {
    const { result, unmount } = renderHook(useFeedPostSubmit, { wrapper });
    await act(() => result.current.retryFeedPost());
    unmount();
  }
  expect(mockQueue.retry).toHaveBeenCalledTimes(2);
  expect(mockCreateQueue).toHaveBeenCalledTimes(1);
});
