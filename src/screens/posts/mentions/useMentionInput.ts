import { useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';

import type { TranslationKey } from '#/localization/translator';
import {
  changeSelection,
  changeText,
  EMPTY_MENTION_TEXT,
  getQuery,
  pickMention,
} from '#/transformers/mention/mentionInput';
import { buildMarkupText } from '#/transformers/mention/mentionMarkup';
import { FEED_MAX_CHARACTER_LIMIT } from '../composer/composerLimits';

/** A picked mention can make a text too long. */
function findMissing(text: string, maxLength: number): TranslationKey | undefined {
  if (text.trim() === '') return 'addMusicFeedPostStack.missing.text';
  return text.length > maxLength ? 'addMusicFeedPostStack.missing.shorterText' : undefined;
}

export type MentionInput = ReturnType<typeof useMentionInput>;

/** The text of a composer, in which people can be mentioned. */
export function useMentionInput(maxLength = FEED_MAX_CHARACTER_LIMIT) {
  const [state, setState] = useState(EMPTY_MENTION_TEXT);

  return {
    displayText: state.text,
    remainingCharacters: maxLength - state.text.length,
    missing: findMissing(state.text, maxLength),
    mentions: state.mentions,
    mentionState: { triggerIndex: state.triggerIndex, query: getQuery(state) },
    onChangeText: (text: string) => setState((current) => changeText(current, text, maxLength)),
    onSelectionChange: ({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) =>
      setState((current) => changeSelection(current, selection)),
    onSelectMention: ({ id, handle }: { id: number; handle: string }) =>
      setState((current) => pickMention(current, { profileId: id, handle })),
    getMarkupText: () => buildMarkupText(state.text, state.mentions),
    dismissSuggestions: () => setState((current) => ({ ...current, triggerIndex: null })),
  };
}
