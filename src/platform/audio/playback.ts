import type { PlaybackStateName } from './types';

interface Facts {
  hasTrack: boolean;
  /** Whether the listener wants to hear it. */
  isWanted: boolean;
  /** Whether there is enough of the sound to play on. */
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
 * Whoever counts what was heard skips the first 1.5 s and takes a step of more than 2 s for a jump. So the first
 * report that counts has to come right after 1.5 s.
 */
const REPORTED_AT = 0.5;

const reportOf = (position: number) => Math.floor(position - REPORTED_AT);

/** Once for every second of the track, and when the position went back. */
export const isProgressDue = (reported: number, position: number) =>
  position < reported || reportOf(position) !== reportOf(reported);

/** In seconds; the player tells of itself more often than that. */
const LATE = 0.4;

/** The reports between two positions that would have come, had the player been heard in time. */
export function missedReports(from: number, to: number) {
  const missed: number[] = [];
  for (let due = reportOf(from) + 1 + REPORTED_AT; to - due > LATE; due++) missed.push(due);
  return missed;
}

const JUMP_TOLERANCE = 1.5;

/** Whether somebody else moved the player: by itself it only goes on, and no faster than time. */
export const isJump = (last: number, position: number, elapsed: number) =>
  position < last - JUMP_TOLERANCE || position > last + elapsed + JUMP_TOLERANCE;
