import type { ChatMessage } from '#/platform/chat/types';
import { transformSystemMessageData } from '#/transformers/chat-channel/chatMessageData';

export interface MessageRow {
  message: ChatMessage;
  isMine: boolean;
  /** Within a run of messages that one person wrote. */
  place: 'single' | 'top' | 'middle' | 'bottom';
  startsDay: boolean;
}

const dayOf = ({ created_at }: ChatMessage) => new Date(created_at).toDateString();

/** A notice stands by itself, whoever it names as its writer. */
const isSameWriter = (one: ChatMessage, other: ChatMessage) =>
  other.type === one.type && other.user?.id === one.user?.id && !one.system_message && !other.system_message;

/** System messages that this version can't read must not split the run around them. */
const isShown = (message: ChatMessage) =>
  !message.deleted_at && (message.type !== 'system' || transformSystemMessageData(message) !== null);

/** The rows of an inverted list, the newest first. A row that stays as it was stays the same object. */
export function createMessageRows() {
  let known = new Map<string, MessageRow>();

  return (messages: readonly ChatMessage[], me: string): MessageRow[] => {
    const shown = messages.filter(isShown);
    const days = shown.map(dayOf);
    const joinsBefore = (at: number) =>
      at > 0 && at < shown.length && days[at] === days[at - 1] && isSameWriter(shown[at]!, shown[at - 1]!);

    const rows = shown.map((message, at): MessageRow => {
      const isJoined = joinsBefore(at + 1);
      const place = joinsBefore(at) ? (isJoined ? 'middle' : 'bottom') : isJoined ? 'top' : 'single';
      const startsDay = days[at] !== days[at - 1];
      const row: MessageRow = { message, isMine: message.user?.id === me, place, startsDay };
      const last = known.get(message.id);
      const isSame = last?.message === message && last.place === row.place && last.startsDay === startsDay;
      return isSame ? last : row;
    });
    known = new Map(rows.map((row) => [row.message.id, row]));
    return rows.reverse();
  };
}
