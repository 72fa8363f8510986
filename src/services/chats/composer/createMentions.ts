import type { ChatUser, MessageDraft } from '#/platform/chat/types';
import type { Suggestion } from './createMessageComposer';
import type { ObluneMentionsSearchSource } from './ObluneMentionsSearchSource';

const SIGN = '@';
/** An "@" at the start of a word, and the part of the handle up to the caret. */
const OPEN_MENTION = /(?:^|\s)@([^\s@]*)$/;

/** Suggests people once somebody types "@", and remembers who was chosen. */
export function createMentions(source: Pick<ObluneMentionsSearchSource, 'search' | 'stop'>) {
  const chosen = new Map<string, ChatUser>();
  return {
    /** May show suggestions at once and again later. */
    suggest(text: string, caret: number, show: (suggestions: readonly Suggestion[]) => void) {
      const typed = OPEN_MENTION.exec(text.slice(0, caret))?.[1];
      if (typed === undefined) return source.stop();
      const from = caret - typed.length - SIGN.length;
      source.search(typed, text, (users) =>
        show(
          users.map((user) => ({
            triggerType: 'mention',
            user,
            from,
            to: caret,
            insert: `${SIGN}${user.handle} `,
          })),
        ),
      );
    },
    add: (user: ChatUser) => void chosen.set(user.id, user),
    /** Whom a text mentions that is about to be sent: people who were removed from it again aren't. */
    take(text: string): Pick<MessageDraft, 'mentioned_user_ids'> {
      const mentioned = [...chosen.values()].filter(({ handle }) => text.includes(SIGN + handle));
      chosen.clear();
      return mentioned.length > 0 ? { mentioned_user_ids: mentioned.map(({ id }) => id) } : {};
    },
  };
}

export type Mentions = ReturnType<typeof createMentions>;
