import type { PrimitiveAtom } from 'jotai';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { ChatEvent } from '#/platform/chat/types';
import { ChatExternalIdAtom } from '#/states/Chat/chatAtoms';
import { TotalUnreadCount, UnreadChannelCountsAtom } from '#/states/Chat/unreadCountAtoms';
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

beforeEach(() => jest.useFakeTimers());

function connect() {
  startChatConnection();
  const [hear] = jest.mocked(GetStreamClient.chat.on).mock.lastCall as unknown as [
    (event: ChatEvent) => void,
  ];
  return hear;
}

test('a message that is read as it arrives leaves the count of the other conversations', async () => {
  const hear = connect();
  const event = { cid: 'messaging:private-channel-1-2', unread_channels: 2 };
  AppAtomStore.set(UnreadChannelCountsAtom, {
    total: 2,
    unreadArtistChannelsCount: 0,
    unreadPrivateChannelsCount: 2,
  });
  hear({ ...event, type: 'message.new', user: { id: 'cy' } });
  hear({ ...event, type: 'notification.mark_read' });
  expect(AppAtomStore.get(TotalUnreadCount)).toBe(2);
  await jest.advanceTimersByTimeAsync(5000);
  hear({ ...event, type: 'notification.mark_read' });
  expect(AppAtomStore.get(TotalUnreadCount)).toBe(1);
});

test('whoever signs in next has their messages counted, also when one came just before', async () => {
  const hear = connect();
  hear({ type: 'channel.hidden' });
  AppAtomStore.set(ChatExternalIdAtom as unknown as PrimitiveAtom<string>, 'bo');
  await jest.advanceTimersByTimeAsync(5000);
  jest.mocked(refetchUnreadChatCounts).mockClear();
  hear({ type: 'channel.hidden' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(refetchUnreadChatCounts).toHaveBeenCalledTimes(1);
});

test('what is written in a community, which no count includes, has nothing counted', async () => {
  const hear = connect();
  await jest.advanceTimersByTimeAsync(5000);
  jest.mocked(refetchUnreadChatCounts).mockClear();
  const event = { type: 'message.new', unread_channels: 3, user: { id: 'cy' } };
  hear({ ...event, cid: 'community:community-channel-night-bus' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(refetchUnreadChatCounts).not.toHaveBeenCalled();
  hear({ ...event, cid: 'messaging:artist-channel-mirasol' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(refetchUnreadChatCounts).toHaveBeenCalledTimes(1);
});
