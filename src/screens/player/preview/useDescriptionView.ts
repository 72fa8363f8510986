import { useState } from 'react';
import type { NativeSyntheticEvent, TextLayoutEventData } from 'react-native';

const MAX_CHARACTERS = 85;
const MAX_LINES = 2;

/** What of a description shows while it is folded, and whether there is more. */
export function foldDescription(text: string, hasMoreThanTwoLines = false) {
  const lines = text.split('\n');
  const hasManyLines = hasMoreThanTwoLines || lines.length > MAX_LINES;
  const enableShowMore = hasManyLines || text.length > MAX_CHARACTERS;
  if (!enableShowMore) return { enableShowMore, folded: text };
  return {
    enableShowMore,
    folded: hasManyLines ? lines.slice(0, MAX_LINES).join('\n') : text.slice(0, MAX_CHARACTERS),
  };
}

/** A short text that unfolds when there is more of it. */
export function useDescriptionView({ text }: { text: string }) {
  const [expanded, setExpanded] = useState(false);
  const [hasMoreThanTwoLines, setHasMoreThanTwoLines] = useState(false);
  const { enableShowMore, folded } = foldDescription(text, hasMoreThanTwoLines);
  return {
    expanded,
    setExpanded,
    enableShowMore,
    shownText: expanded ? text : folded,
    numOfLines: expanded ? undefined : MAX_LINES,
    onTextLayout: ({ nativeEvent }: NativeSyntheticEvent<TextLayoutEventData>) => {
      if (nativeEvent.lines.length > MAX_LINES) setHasMoreThanTwoLines(true);
    },
  };
}
