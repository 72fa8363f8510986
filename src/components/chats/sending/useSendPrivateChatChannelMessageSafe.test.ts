import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { findOwnChannel } from '#/navigation/openChatChannel';
import { isKept, keep } from '#/services/changes/kept';
import { signIn } from '#/states/testing/signIn';
import {
  firstMessageDraft,
  useSendPrivateChatChannelMessageSafe,
} from './useSendPrivateChatChannelMessageSafe';

jest.mock('#/navigation/openChatChannel', () => ({ findOwnChannel: jest.fn() }));
jest.mock('#/services/changes/waitToSendAgain');
jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});

signIn(1, { id: 1 });

const MESSAGE = { receiverProfileId: 7, message: 'Hi', isQuickMessage: true, sourceScreen: 'Profile' };

it('a first message whose answer was lost is repeated under its id, not written into the new conversation', async () => {
  const requests: unknown[] = [];
  let isDown = true;
  jest
    .spyOn(ObluneClient, 'graphqlPrivate')
    .mockImplementation((document, _variables, options) => async () => {
      if (JSON.stringify(document).includes('getPrivateChatChannelId')) {
        return { getPrivateChatChannelId: { channelId: 'messaging:1' } } as never;
      }
      requests.push(options?.headers?.['Idempotency-Key']);
      if (isDown) throw new Error('No answer');
      return { sendDirectMessageRequest: { channelId: 'messaging:1' } } as never;
    });
  jest.mocked(findOwnChannel).mockResolvedValue(undefined);
  const { result } = renderAppHook(useSendPrivateChatChannelMessageSafe);

  expect(await result.current(MESSAGE)).toBe(false);
  isDown = false;
  const write = jest.fn();
  jest.mocked(findOwnChannel).mockResolvedValue({ state: { messages: [] }, sendMessage: write } as never);
  expect(await result.current(MESSAGE)).toBe(true);
  expect(new Set(requests)).toEqual(new Set([expect.any(String)]));
  expect(write).not.toHaveBeenCalled();
});

it('a message that failed in a conversation is tried again instead of written twice', async () => {
  const [sendMessage, retryMessage] = [jest.fn(), jest.fn()];
  const messages = [{ id: 'failed', text: 'Hi', status: 'failed' }];
  jest
    .mocked(findOwnChannel)
    .mockResolvedValue({ initialized: true, state: { messages }, sendMessage, retryMessage } as never);
  const { result } = renderAppHook(useSendPrivateChatChannelMessageSafe);
  expect(await result.current(MESSAGE)).toBe(true);
  expect([sendMessage.mock.calls, retryMessage.mock.calls]).toEqual([[], [['failed']]]);
});

it.each([true, false])(
  'what a conversation sends by itself after a restart stands in no form, unless it is a greeting: %s',
  async (isQuickMessage) => {
    const draft = { kind: 'draft', id: firstMessageDraft(7), body: 'Hi' } as const;
    keep(draft);
    let wasKept: boolean | undefined;
    const sendMessage = async () => {
      await Promise.resolve();
      wasKept = isKept(draft);
    };
    jest
      .mocked(findOwnChannel)
      .mockResolvedValue({ initialized: true, state: { messages: [] }, sendMessage } as never);
    const { result } = renderAppHook(useSendPrivateChatChannelMessageSafe);
    await result.current({ ...MESSAGE, isQuickMessage });
    expect(wasKept).toBe(isQuickMessage);
  },
);
