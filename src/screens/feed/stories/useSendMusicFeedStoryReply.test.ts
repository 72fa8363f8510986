import { act } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useSendMusicFeedStoryReply } from './useSendMusicFeedStoryReply';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('sends answers to two stories of somebody in their order, and drops none', async () => {
  signIn(1, { id: 7 });
  let answer!: () => void;
  const first = new Promise<void>((resolve) => (answer = resolve));
  jest.mocked(obluneFetch).mockReturnValueOnce(async () => first as never);
  jest.mocked(obluneFetch).mockReturnValue(async () => ({}) as never);
  const useReplies = (storyId: number) => useSendMusicFeedStoryReply(9, storyId);
  const { result, rerender } = renderAppHook(useReplies, { initialProps: 1 });
  const send = (text: string) => act(async () => void result.current.sendReply(text));
  await send('one');
  await send('another');
  rerender(2);
  expect(result.current.isSending).toBe(false);
  await send('two');
  const sent = () => jest.mocked(obluneFetch).mock.calls.map(([, variables]) => variables);
  const to = (storyId: number, message: string) => ({ input: { profileId: 7, storyId, message } });
  expect(sent()).toEqual([to(1, 'one')]);
  await act(async () => answer());
  expect(sent()).toEqual([to(1, 'one'), to(2, 'two')]);
});
