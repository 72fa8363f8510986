import { ObluneConfig } from '#/api/oblune/oblune-client/ObluneConfig';
import { LoggerService } from '#/core/logger/LoggerService';
import { useInvalidateUserDspConnections } from '#/hooks/invalidation/useInvalidations';
import { useGetAccessTokenDspSwqpToken } from '#/hooks/user/useUser';
import { AuthorisationError } from '#/services/music-services/askOnServicePage';
import { spotify, type SpotifySession } from '#/services/music-services/spotify';
import { answerWithin } from '#/utils/answerWithin';

type SpotifyAuthOutcome =
  | { status: 'success'; session: SpotifySession }
  | { status: 'cancelled' }
  | { status: 'error'; code?: string };

const SPOTIFY_SCOPES = ['user-read-recently-played', 'user-read-currently-playing'] as const;
const LONGEST_WAIT_MS = 35_000;

/**
 * Waits for the person no longer than the screen may be busy; `onLate` is called for a permission that comes
 * later.
 */
async function waitForSession(pending: Promise<SpotifySession | null>, onLate: () => void) {
  const session = await answerWithin(LONGEST_WAIT_MS, pending);
  if (session !== undefined) return session;

  LoggerService.warn('[SpotifyAuth] Timed out waiting for SDK callback');
  pending.then(
    (late) => late && onLate(),
    (error: Error) => LoggerService.warn('[SpotifyAuth] Authorization failed', { message: error.message }),
  );
  return null;
}

async function authorize(tokenSwapUrl: string, onLate: () => void): Promise<SpotifyAuthOutcome> {
  LoggerService.debug('[SpotifyAuth] Authorizing...');
  LoggerService.debug('[SpotifyAuth] Spotify app installed:', {
    isInstalled: await spotify.isAppInstalled(),
  });
  try {
    const session = await waitForSession(spotify.authorize({ scopes: SPOTIFY_SCOPES, tokenSwapUrl }), onLate);
    if (!session) return { status: 'cancelled' };
    LoggerService.debug('[SpotifyAuth] Session received');
    return { status: 'success', session };
  } catch (error) {
    const code = error instanceof AuthorisationError ? error.code : undefined;
    // Not logged itself: the failed request holds the permission and the user's token.
    LoggerService.warn('[SpotifyAuth] Authorization failed', { code, message: (error as Error).message });
    return { status: 'error', code };
  }
}

export function useSpotifyAuth() {
  const swapToken = useGetAccessTokenDspSwqpToken();
  const invalidateConnections = useInvalidateUserDspConnections();
  const tokenSwapUrl = `${ObluneConfig.baseURL}/spotify/swap/${encodeURIComponent(swapToken)}`;
  return { authorize: () => authorize(tokenSwapUrl, invalidateConnections) };
}
