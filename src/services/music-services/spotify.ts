import axios from 'axios';

import { ServiceSettings, SPOTIFY_CALLBACK_HOST, SPOTIFY_CLIENT_ID } from '#/core/settings/buildConstants';
import { links } from '#/platform/links';
import { askOnServicePage } from './askOnServicePage';

interface SpotifyRequest {
  scopes: readonly string[];
  /** Where the backend turns the permission into tokens, which never reach the app. */
  tokenSwapUrl: string;
}

export interface SpotifySession {
  scopes: readonly string[];
}

export const spotify = {
  isAppInstalled: () => links.canOpen('spotify:'),

  /** Resolves to null when the person changes their mind. */
  async authorize({ scopes, tokenSwapUrl }: SpotifyRequest): Promise<SpotifySession | null> {
    const answer = await askOnServicePage({
      pageUrl: ServiceSettings.spotifyAuthorizationUrl,
      returnPath: SPOTIFY_CALLBACK_HOST,
      parameters: {
        client_id: SPOTIFY_CLIENT_ID,
        response_type: 'code',
        scope: scopes.join(' '),
      },
    });
    if (!answer) return null;

    const code = answer.get('code');
    if (!code) throw new Error('Spotify gave no code');
    // As a form, which is how Spotify's own library calls a token swap.
    await axios.post(tokenSwapUrl, new URLSearchParams({ code }).toString(), {
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    });
    return { scopes };
  },
};
