import { useEffect, useState } from 'react';

import type { MessageRow } from '#/hooks/chats/arrangeMessages';

const PORTION = 4;
const PAUSE_MS = 50;

/**
 * Lets in many new rows a few at a time, each few drawn before the next. A browser keeps the reader's place by the rows
 * around it, and all the new ones at once would take those out of the part of the list that is drawn.
 */
export function useRowsInPortions(rows: readonly MessageRow[], isReadingOlder: boolean) {
  const [newestDrawn, setNewestDrawn] = useState(rows[0]?.message.id);
  const added = rows.findIndex(({ message }) => message.id === newestDrawn);
  // What the reader writes leads to the newest anyway.
  const waiting = isReadingOlder && !rows[0]?.isMine ? Math.max(0, added - PORTION) : 0;
  const newest = rows[waiting]?.message.id;
  useEffect(() => {
    const timer = setTimeout(setNewestDrawn, PAUSE_MS, newest);
    return () => clearTimeout(timer);
  }, [newest]);
  return waiting > 0 ? rows.slice(waiting) : rows;
}
