import type { PlaybackStateName } from './types';

interface Facts {
  hasTrack: boolean;
  /** Whether the listener wants to hear it. */
  isWanted: boolean;
  /** Whether enough is buffered to keep playing. */
  isReady: boolean;
  hasSounded: boolean;
}

export function readState({ hasTrack, isWanted, isReady, hasSounded }: Facts): PlaybackStateName {
  if (!hasTrack) return 'none';
  if (!isWanted) return 'paused';
  if (isReady) return 'playing';
  return hasSounded ? 'buffering' : 'loading';
}

/**
 * The analytics ignore the first 1.5 s and take a step of more than 2 s for a jump, so the first report that
 * counts has to come right after 1.5 s.
 */
const REPORTED_AT = 0.5;

const reportOf = (position: number) => Math.floor(position - REPORTED_AT);

/** Reports once for every second of the track, and whenever the position goes back. */
export const isProgressDue = (reported: number, position: number) =>
  position < reported || reportOf(position) !== reportOf(reported);

/** In seconds; the player reports more often than that. */
const LATE = 0.4;

/** The reports that would have come between two positions, had the player's events arrived in time. */
export function missedReports(from: number, to: number) {
  const missed: number[] = [];
  for (let due = reportOf(from) + 1 + REPORTED_AT; to - due > LATE; due++) missed.push(due);
  return missed;
}

/** How far the buttons outside the app jump. */
export const JUMP_SECONDS = 20;
const JUMP_TOLERANCE = 1.5;

/** Whether something else moved the player: by itself it only moves forward, and no faster than the clock. */
export const isJump = (last: number, position: number, elapsed: number) =>
  position < last - JUMP_TOLERANCE || position > last + elapsed + JUMP_TOLERANCE;
