import type { ChatMessage, ChatUser } from '#/platform/chat/types';
import { formatHandle } from '../formatting/names';

type Text = Pick<ChatMessage, 'text' | 'mentioned_users'>;
type Part = string | { text: string; user: ChatUser } | { text: string; url: string };

/** They change the order in which letters are shown. */
const DIRECTION_MARKS = String.raw`\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069`;
const LINK = new RegExp(
  String.raw`\bhttps?://[^\s<>"${DIRECTION_MARKS}]+[^\s<>".,;:!?)\]}'’”${DIRECTION_MARKS}]`,
  'gi',
);

const escape = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);

/** The plain stretches of a message, and the people and addresses between them. */
export function splitMessageText({ text, mentioned_users }: Text) {
  const found: { at: number; length: number; part: Exclude<Part, string> }[] = [];
  if (text.includes('://'))
    for (const { 0: url, index } of text.matchAll(LINK))
      found.push({ at: index, length: url.length, part: { text: url, url } });
  for (const user of mentioned_users) {
    if (!user.handle) continue;
    // A longer handle may begin with a shorter one. Not every client writes "=" before them.
    const mention = new RegExp(`[=@]${escape(user.handle)}(?![\\p{L}\\p{N}_]|\\.[\\p{L}\\p{N}_])`, 'gu');
    for (const { 0: written, index } of text.matchAll(mention))
      found.push({ at: index, length: written.length, part: { text: formatHandle(user.handle), user } });
  }

  const parts: Part[] = [];
  let end = 0;
  for (const { at, length, part } of found.sort((one, other) => one.at - other.at)) {
    if (at < end) continue;
    if (at > end) parts.push(text.slice(end, at));
    parts.push(part);
    end = at + length;
  }
  if (end < text.length) parts.push(text.slice(end));
  return parts;
}

/** A message in plain words, as it is read wherever nothing in it can be pressed. */
export const getMessageText = (message: Text) =>
  splitMessageText(message)
    .map((part) => (typeof part === 'string' ? part : part.text))
    .join('');
