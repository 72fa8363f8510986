import { useEffect, useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';

import { useDraft } from '#/hooks/inputs/useDraft';
import type { TranslationKey } from '#/localization/translator';
import {
  changeSelection,
  changeText,
  EMPTY_MENTION_TEXT,
  getQuery,
  pickMention,
} from '#/transformers/mention/mentionInput';
import { buildMarkupText, readMarkupText } from '#/transformers/mention/mentionMarkup';
import { FEED_MAX_CHARACTER_LIMIT } from '../composer/composerLimits';

/** A picked mention can make a text too long. */
function findMissing(text: string, maxLength: number): TranslationKey | undefined {
  if (text.trim() === '') return 'addMusicFeedPostStack.missing.text';
  return text.length > maxLength ? 'addMusicFeedPostStack.missing.shorterText' : undefined;
}

export type MentionInput = ReturnType<typeof useMentionInput>;

/** The text of a composer, in which people can be mentioned. It is kept as `draft` until the composer is closed. */
export function useMentionInput(draft: string, maxLength = FEED_MAX_CHARACTER_LIMIT) {
  const [kept, setKept, send, isSending] = useDraft(draft);
  const [state, setState] = useState(() => ({ ...EMPTY_MENTION_TEXT, ...readMarkupText(kept) }));
  const markupText = buildMarkupText(state.text, state.mentions);
  useEffect(() => setKept(markupText), [markupText, setKept]);
  // What was written while the text is sent would go with the form.
  const edit: typeof setState = (change) => isSending || setState(change);

  return {
    displayText: state.text,
    isSending,
    /** What would be lost with the form. */
    unsentText: isSending ? '' : state.text,
    remainingCharacters: maxLength - state.text.length,
    missing: findMissing(state.text, maxLength),
    mentions: state.mentions,
    mentionState: { triggerIndex: state.triggerIndex, query: getQuery(state) },
    onChangeText: (text: string) => edit((current) => changeText(current, text, maxLength)),
    onSelectionChange: ({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) =>
      setState((current) => changeSelection(current, selection)),
    onSelectMention: ({ id, handle }: { id: number; handle: string }) =>
      edit((current) => pickMention(current, { profileId: id, handle })),
    markupText,
    send: <Result>(sendText: () => Result) => send(markupText, sendText),
    dismissSuggestions: () => setState((current) => ({ ...current, triggerIndex: null })),
  };
}
