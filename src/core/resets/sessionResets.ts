import { LoggerService } from '#/core/logger/LoggerService';
import { endCurrentSession } from '../session/currentSession';

/**
 * Run in this order: first the forms and downloads, then playback, then the user's data, the stores and the
 * query cache.
 */
const PHASES = ['forms', 'downloads', 'playback', 'user', 'storage', 'queries'] as const;

export type ResetPhase = (typeof PHASES)[number];
/**
 * After `expiry` whoever it was may come back to what still waits to be sent; before a `sign-out` they have agreed to
 * lose it, and after a `deletion` there is nobody left to come back.
 */
export type SessionEnd = 'expiry' | 'sign-out' | 'deletion';
/** `host-switch` points the app at another backend, and keeps forms and downloads. */
export type ResetReason = SessionEnd | 'host-switch';

type Reset = (reason: ResetReason) => unknown;

const resets: { phase: ResetPhase; reset: Reset }[] = [];

/** Registers what a feature has to forget when the session ends. */
export function registerReset(phase: ResetPhase, reset: Reset) {
  resets.push({ phase, reset });
}

export async function runResets(reason: ResetReason) {
  endCurrentSession();
  for (const phase of PHASES) {
    for (const { reset } of resets.filter((entry) => entry.phase === phase)) {
      try {
        await reset(reason);
      } catch (error) {
        // One feature that fails to forget must not keep the others from forgetting.
        LoggerService.error('[Session] A reset failed', { phase, error });
      }
    }
  }
}
