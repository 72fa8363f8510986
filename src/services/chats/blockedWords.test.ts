import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { alert } from '#/platform/dialogs';
import type { ChatChannel } from '#/platform/chat/types';
import {
  buildBlockedWordsRegex,
  ChatBlockedWordsAtom,
  containsBlockedWord,
  fetchChatBlockedWords,
  parseBlockedWordsConfig,
} from './blockedWords';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { afterRead } from './chatConnection';
import { createSendGate } from './createSendGate';

jest.mock('#/platform/dialogs', () => ({ alert: jest.fn() }));

test.each([
  ['What a KAZOO', true],
  ['k@z00', true],
  ['kazóo.', true],
  // The sign stands for an "i", even at the end of a word.
  ['kazoo!', false],
  ['Kazoos everywhere', false],
  ['shut   up', true],
  ['sh!t', true],
  ['shut the door up', false],
  ['', false],
])('%j holds a blocked word: %s', (text, expected) => {
  expect(containsBlockedWord(text, buildBlockedWordsRegex(['Kazoo', 'shut up', 'shit', ' ']))).toBe(expected);
});

test('an invalid or empty list blocks nothing', () => {
  expect(['{"a":1}', '[1]', 'kazoo', '', '[]', '["a"]'].map(parseBlockedWordsConfig)).toEqual([
    null,
    null,
    null,
    [],
    [],
    ['a'],
  ]);
  expect(buildBlockedWordsRegex([' '])).toBeNull();
});

test('an empty configuration leaves the known words as they are', async () => {
  AppAtomStore.set(ChatBlockedWordsAtom, ['kazoo']);
  jest.spyOn(remoteConfigService, 'getStringValue').mockResolvedValue('');
  await fetchChatBlockedWords();
  expect(AppAtomStore.get(ChatBlockedWordsAtom)).toEqual(['kazoo']);
});

test('a message held back for verification is sent once afterwards', async () => {
  AppAtomStore.set(ChatBlockedWordsAtom, ['kazoo']);
  const verify = jest.fn<void, [() => void]>();
  const send = jest.fn(async () => undefined);
  const write = (text: string) => createSendGate(verify)({} as ChatChannel, { text }, send as never);
  const succeed = async () => {
    verify.mock.lastCall![0]();
    await new Promise((resolve) => setTimeout(resolve));
  };

  expect(await write('Hello')).toBe(false);
  expect(send).not.toHaveBeenCalled();
  await succeed();
  expect(send).toHaveBeenCalledTimes(1);

  jest.mocked(alert).mockResolvedValue(1);
  await write('A kazoo');
  await succeed();
  expect(alert).toHaveBeenCalledTimes(1);
  expect(send).toHaveBeenCalledTimes(1);
});

test('a read conversation leaves the counts once', () => {
  const counts = { total: 2, unreadArtistChannelsCount: 1, unreadPrivateChannelsCount: 1 };
  const read = afterRead(counts, 'messaging:private-channel-1-2');
  expect(read).toEqual({ total: 1, unreadArtistChannelsCount: 1, unreadPrivateChannelsCount: 0 });
  expect(afterRead(read, 'messaging:private-channel-1-2')).toBe(read);
});
