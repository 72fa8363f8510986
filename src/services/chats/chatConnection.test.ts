import type { PrimitiveAtom } from 'jotai';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { ChatEvent } from '#/platform/chat/types';
import { ChatExternalIdAtom } from '#/states/Chat/chatAtoms';
import { startChatConnection } from './chatConnection';
import { refetchUnreadChatCounts } from './chatSession';
import { GetStreamClient } from './GetStreamClient';

jest.mock('#/states/User/userAtoms', () => ({
  ActiveProfile: jest.requireActual<typeof import('jotai')>('jotai').atom({ id: 1, name: 'Ada' }),
}));
jest.mock('#/states/Chat/chatAtoms', () => {
  const { atom } = jest.requireActual<typeof import('jotai')>('jotai');
  return { ChatExternalIdAtom: atom('ada'), DisplayReconnectingLoader: atom(false) };
});
jest.mock('./chatSession', () => ({
  connectToChat: async () => {},
  refetchUnreadChatCounts: jest.fn(),
  setTotalPendingMessageRequestsCount() {},
}));
jest.mock('./chatAnalytics', () => ({}));
jest.mock('./GetStreamClient', () => ({
  GetStreamClient: { chat: { on: jest.fn(() => ({})), disconnect: async () => {} } },
}));

test('whoever signs in next has their messages counted, also when one came just before', async () => {
  jest.useFakeTimers();
  startChatConnection();
  const [hear] = jest.mocked(GetStreamClient.chat.on).mock.lastCall as unknown as [
    (event: ChatEvent) => void,
  ];
  hear({ type: 'channel.hidden' });
  AppAtomStore.set(ChatExternalIdAtom as unknown as PrimitiveAtom<string>, 'bo');
  await jest.advanceTimersByTimeAsync(5000);
  jest.mocked(refetchUnreadChatCounts).mockClear();
  hear({ type: 'channel.hidden' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(refetchUnreadChatCounts).toHaveBeenCalledTimes(1);
});
