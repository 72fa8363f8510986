import { atom } from 'jotai';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { getTranslation } from '#/localization/translator';
import { alert } from '#/platform/dialogs';
import type { MessageDraft } from '#/platform/chat/types';
import { RemoteConfigKeys } from '#/services/remote-config/RemoteConfigKeys';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { answerWithin } from '#/utils/answerWithin';

/** How long a message waits for the first list of words. */
const PATIENCE_MS = 2000;

const LOOKALIKES: Record<string, string> = {
  0: 'o',
  1: 'i',
  3: 'e',
  4: 'a',
  5: 's',
  7: 't',
  '@': 'a',
  $: 's',
  '!': 'i',
};

/** Spelled in another way, a word is still the same word. */
const normalizeMessageText = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[013457@$!]/g, (sign) => LOOKALIKES[sign]!)
    .replace(/\s+/g, ' ')
    .trim();

const WORD_CHARACTER = /[a-z0-9_]/;

function buildPhrasePattern(phrase: string) {
  const literal = phrase.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const boundary = (character: string) => (WORD_CHARACTER.test(character) ? '\\b' : '');
  return boundary(phrase[0]!) + literal + boundary(phrase.at(-1)!);
}

/** Null when no phrase is left: then nothing is blocked. */
export function buildBlockedWordsRegex(phrases: readonly string[]) {
  const patterns = phrases.map(normalizeMessageText).filter(Boolean).map(buildPhrasePattern);
  return patterns.length > 0 ? new RegExp(patterns.join('|')) : null;
}

export const containsBlockedWord = (text: string, pattern: RegExp | null) =>
  pattern?.test(normalizeMessageText(text)) ?? false;

/** Null for anything but a list of strings. */
export function parseBlockedWordsConfig(value?: string | null): string[] | null {
  if (!value) return [];
  try {
    const list: unknown = JSON.parse(value);
    return Array.isArray(list) && list.every((phrase) => typeof phrase === 'string') ? list : null;
  } catch {
    return null;
  }
}

const StoredBlockedWordsAtom = atomWithStorage<string[] | null>('ChatBlockedWords', null, 'DeviceStorage');
export const ChatBlockedWordsAtom = atom(
  (get) => get(StoredBlockedWordsAtom) ?? [],
  (_get, set, words: string[]) => set(StoredBlockedWordsAtom, words),
);
const ChatBlockedWordsRegexAtom = atom((get) => buildBlockedWordsRegex(get(ChatBlockedWordsAtom)));

/** Only a list replaces the known words, though it may be an empty one. */
async function load() {
  try {
    const value = await remoteConfigService.getStringValue(RemoteConfigKeys.ChatBlockedWords);
    if (!value) return;
    const words = parseBlockedWordsConfig(value);
    if (words) AppAtomStore.set(ChatBlockedWordsAtom, words);
    else LoggerService.error('Invalid chat blocked words config', { value });
  } catch (error) {
    LoggerService.error('Failed to load chat blocked words config', { error });
  }
}

let loading: Promise<void> | undefined;

/** Once per run. */
export const fetchChatBlockedWords = () => (loading ??= load());

/** Asks the person to reconsider a message with a blocked word in it. */
export async function checkBlockedWordsBeforeSend({ text }: Pick<MessageDraft, 'text'>): Promise<boolean> {
  if (!text) return true;
  const fetching = fetchChatBlockedWords();
  // Until a phone has had its first list, nothing would be held back.
  if (AppAtomStore.get(StoredBlockedWordsAtom) === null) await answerWithin(PATIENCE_MS, fetching);
  if (!containsBlockedWord(text, AppAtomStore.get(ChatBlockedWordsRegexAtom))) return true;
  const choice = await alert({
    title: getTranslation('chat.blockedWordsWarning.title'),
    message: getTranslation('chat.blockedWordsWarning.body'),
    buttons: [
      { text: getTranslation('chat.blockedWordsWarning.send') },
      { text: getTranslation('chat.blockedWordsWarning.goBack'), style: 'cancel', isPreferred: true },
    ],
  });
  return choice === 0;
}
