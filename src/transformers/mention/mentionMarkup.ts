/** The handle bob of profile 42 is stored as `=[42:bob]` and shown as `=bob`. */
const MENTION = /=\[(\d+):([^\]]+)\]/g;

export interface Mention {
  profileId: number;
  handle: string;
}

/** A mention in the composer's text, which holds "=" and the handle from `startIndex` up to `endIndex`. */
export interface PlacedMention extends Mention {
  startIndex: number;
  endIndex: number;
}

type TextSegment = { type: 'text'; content: string };
type MentionSegment = { type: 'mention' } & Mention;
export type MarkupSegment = TextSegment | MentionSegment;

/** `mentions` give the current handles, which replace those that were stored with the text. */
export function parseMentionMarkup(text: string, mentions: Mention[] = []): MarkupSegment[] {
  const currentHandles = new Map(mentions.map(({ profileId, handle }) => [profileId, handle]));
  const segments: MarkupSegment[] = [];
  let end = 0;

  const addText = (upTo: number) => {
    if (upTo > end) segments.push({ type: 'text', content: text.slice(end, upTo) });
  };
  for (const match of text.matchAll(MENTION)) {
    addText(match.index);
    const profileId = Number(match[1]);
    segments.push({ type: 'mention', profileId, handle: currentHandles.get(profileId) ?? match[2]! });
    end = match.index + match[0].length;
  }
  addText(text.length);
  return segments;
}

const lengthOf = (segment: MarkupSegment) =>
  segment.type === 'text' ? segment.content.length : '='.length + segment.handle.length;

export const getRenderedLength = (segments: MarkupSegment[]) =>
  segments.reduce((length, segment) => length + lengthOf(segment), 0);

/** What a cut through an emoji leaves at the end. */
const HALF_CHARACTER = /\u200d?[\ud800-\udbff]?$/;

/** Cuts a text where the length ends; a mention is never split, and neither is an emoji. */
export function truncateSegments(segments: MarkupSegment[], maxLength: number) {
  const taken: MarkupSegment[] = [];
  let budget = maxLength;

  for (const segment of segments) {
    const length = lengthOf(segment);
    if (budget <= 0 || length > budget) {
      if (budget > 0 && segment.type === 'text') {
        taken.push({ type: 'text', content: segment.content.slice(0, budget).replace(HALF_CHARACTER, '') });
      }
      return { segments: taken, isTruncated: true };
    }
    taken.push(segment);
    budget -= length;
  }
  return { segments: taken, isTruncated: false };
}

/** Each profile once, with the handle of its first mention. */
export function extractMentionsFromText(text: string): Mention[] {
  const mentions = new Map<number, Mention>();
  for (const segment of parseMentionMarkup(text)) {
    if (segment.type === 'text' || mentions.has(segment.profileId)) continue;
    mentions.set(segment.profileId, { profileId: segment.profileId, handle: segment.handle });
  }
  return [...mentions.values()];
}

const WORD_JOINER = '\u2060';

/** What somebody typed is text, even if it looks like a mention: it could name one person and lead to another. */
const asText = (typed: string) => typed.replace(/=(?=\[\d+:)/g, `=${WORD_JOINER}`);

/** Writes the composer's text as it is stored. */
export function buildMarkupText(displayText: string, mentions: PlacedMention[]) {
  let text = '';
  let cursor = 0;
  for (const { profileId, handle, startIndex, endIndex } of [...mentions].sort(
    (one, other) => one.startIndex - other.startIndex,
  )) {
    text += `${asText(displayText.slice(cursor, Math.max(cursor, startIndex)))}=[${profileId}:${handle}]`;
    cursor = endIndex;
  }
  return text + asText(displayText.slice(cursor));
}

/** The other way round: the composer's text and its mentions. */
export function readMarkupText(markup: string) {
  let text = '';
  const mentions: PlacedMention[] = [];
  for (const segment of parseMentionMarkup(markup)) {
    if (segment.type === 'text') text += segment.content;
    else {
      const { profileId, handle } = segment;
      const startIndex = text.length;
      text += `=${handle}`;
      mentions.push({ profileId, handle, startIndex, endIndex: text.length });
    }
  }
  return { text, mentions };
}
