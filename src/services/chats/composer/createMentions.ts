import type { ChatUser, MessageDraft } from '#/platform/chat/types';
import type { Draft } from '#/services/changes/draftOf';
import { splitMessageText } from '#/transformers/chat-channel/messageText';
import { formatHandle } from '#/transformers/formatting/names';
import type { Suggestion } from './createMessageComposer';
import type { ObluneMentionsSearchSource } from './ObluneMentionsSearchSource';

/** The sign at the start of a word, and the part of the handle up to the caret. */
const OPEN_MENTION = /(?:^|\s)([@=])([^\s@=]*)$/;

/** Suggests people once somebody types "@", or "=" as in posts, and remembers who was chosen. */
export function createMentions(source: Pick<ObluneMentionsSearchSource, 'search' | 'stop'>, store: Draft) {
  const chosen = new Map<string, ChatUser>(JSON.parse(store.read() || '[]'));
  return {
    /** May show suggestions at once and again later. */
    suggest(text: string, caret: number, show: (suggestions: readonly Suggestion[]) => void) {
      const [, sign, typed] = OPEN_MENTION.exec(text.slice(0, caret)) ?? [];
      if (typed === undefined) return source.stop();
      const from = caret - typed.length - 1;
      // After "=" it may be a smiley.
      source.search(typed, sign === '@', (users) =>
        show(
          users.map((user) => ({
            triggerType: 'mention',
            user,
            from,
            to: caret,
            insert: `${formatHandle(user.handle)} `,
          })),
        ),
      );
    },
    add(user: ChatUser) {
      chosen.set(user.id, user);
      store.write(JSON.stringify([...chosen]));
    },
    /** Whom a text mentions that is about to be sent: people who were removed from it again aren't. */
    take(text: string): Pick<MessageDraft, 'mentioned_user_ids'> {
      const parts = splitMessageText({ text, mentioned_users: [...chosen.values()] });
      const ids = parts.flatMap((part) => (typeof part === 'object' && 'user' in part ? part.user.id : []));
      chosen.clear();
      store.write('');
      return ids.length > 0 ? { mentioned_user_ids: [...new Set(ids)] } : {};
    },
  };
}

export type Mentions = ReturnType<typeof createMentions>;
