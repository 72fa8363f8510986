import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { findOwnChannel } from '#/navigation/openChatChannel';
import { rememberPlace } from '#/navigation/rememberPlace';
import { confirmAgain } from '#/services/changes/confirmAgain';
import { isKept, keep } from '#/services/changes/kept';
import { repeatsChanges } from '#/services/changes/repeatsChanges';
import { waitingRoom } from '#/services/chats/waitingRoom';
import { showErrorToast } from '#/services/toast/systemToasts';
import { signIn } from '#/states/testing/signIn';
import {
  firstMessageDraft,
  useSendPrivateChatChannelMessageSafe,
  useSendPrivateChatChannelRequest,
} from './useSendPrivateChatChannelMessageSafe';

jest.mock('#/navigation/openChatChannel', () => ({ findOwnChannel: jest.fn() }));
jest.mock('#/navigation/rememberPlace', () => ({ rememberPlace: jest.fn(() => () => true) }));
jest.mock('#/services/changes/repeatsChanges', () => ({ repeatsChanges: jest.fn(() => true) }));
jest.mock('#/services/changes/confirmAgain', () => ({ confirmAgain: jest.fn(async () => true) }));
jest.mock('#/services/changes/waitToSendAgain');
jest.mock('#/services/toast/systemToasts');
jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});

signIn(1, { id: 1 });

const MESSAGE = { receiverProfileId: 7, message: 'Hi', isQuickMessage: true, sourceScreen: 'Profile' };

it.each([
  { repeats: true, found: 'Hi', end: 'is repeated under its id, not written into the new conversation' },
  { repeats: false, found: 'Hi', end: 'counts as sent if it is there, where it would be there twice' },
  { repeats: false, found: 'Hi?', end: 'is sent again if it isn’t there' },
  { repeats: false, found: 'Hi', hoursAgo: 1, end: 'is sent again if only an older one says the same' },
])('a first message whose answer was lost $end', async ({ repeats, found, hoursAgo = 0 }) => {
  jest.mocked(repeatsChanges).mockReturnValue(repeats);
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
  const triedBefore = requests.length;
  isDown = false;
  const write = jest.fn();
  const created_at = new Date(Date.now() - hoursAgo * 3_600_000).toISOString();
  const messages = [{ text: found, status: 'received', user: { id: 'own' }, created_at }];
  const state = { messages, membership: { user_id: 'own' } };
  jest.mocked(findOwnChannel).mockResolvedValue({ state, sendMessage: write, watch: jest.fn() } as never);
  expect(await result.current(MESSAGE)).toBe(true);
  expect(new Set(requests)).toEqual(new Set([expect.any(String)]));
  expect(requests.length > triedBefore).toBe(repeats || found !== 'Hi' || hoursAgo > 0);
  expect(write).not.toHaveBeenCalled();
});

it('a message that failed in a conversation is tried again instead of written twice', async () => {
  const [sendMessage, retryMessage] = [jest.fn(), jest.fn(async () => {})];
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

it('nobody waits for a silent service once the conversation has the message, but for a question about its words', async () => {
  jest.useFakeTimers();
  const keepAs = (status: string) => {
    const message = { text: 'Hi', status };
    waitingRoom.write('-1', [{ cid: 'messaging:1', id: '1', written: { message, draft: {} } } as never]);
  };
  const sendMessage = () => {
    keepAs('failed');
    return new Promise(() => {});
  };
  const channel = { cid: 'messaging:1', initialized: true, state: { messages: [] }, sendMessage };
  jest.mocked(findOwnChannel).mockResolvedValue(channel as never);
  const { result } = renderAppHook(useSendPrivateChatChannelMessageSafe);
  const onResolved = jest.fn();
  const sent = result.current({ ...MESSAGE, onResolved });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(onResolved).not.toHaveBeenCalled();
  keepAs('sending');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await sent).toBe(true);
  expect(onResolved).toHaveBeenCalledWith(expect.objectContaining({ isWaiting: true }));
});

it('whoever has gone on is told about their message, and not asked', async () => {
  jest.useRealTimers();
  jest.mocked(repeatsChanges).mockReturnValue(false);
  jest.mocked(findOwnChannel).mockRejectedValue(new Error('No answer'));
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation(() => async () => {
    throw new Error('No answer');
  });
  const { result } = renderAppHook(useSendPrivateChatChannelRequest);
  await result.current(MESSAGE);
  jest.mocked(rememberPlace).mockReturnValueOnce(() => false);
  jest.mocked(confirmAgain).mockClear();
  const onFailure = jest.fn();
  expect(await result.current({ ...MESSAGE, onFailure })).toBe(false);
  expect(onFailure).not.toHaveBeenCalled();
  expect(confirmAgain).not.toHaveBeenCalled();
  expect(showErrorToast).toHaveBeenLastCalledWith('newMessage.mayNotHaveArrived');
});
