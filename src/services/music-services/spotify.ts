import axios from 'axios';
import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, randomUUID } from 'expo-crypto';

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

const toBase64Url = (text: string) => text.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

/** Proves to the backend and to Spotify that who fetches the permission is who asked for it. */
async function createProof() {
  const verifier = `${randomUUID()}${randomUUID()}`;
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, {
    encoding: CryptoEncoding.BASE64,
  });
  return { verifier, challenge: toBase64Url(hash) };
}

export const spotify = {
  isAppInstalled: () => links.canOpen('spotify:'),

  /** Gives null when the person changes their mind. */
  async authorize({ scopes, tokenSwapUrl }: SpotifyRequest): Promise<SpotifySession | null> {
    const { verifier, challenge } = await createProof();
    const permission = await askOnServicePage({
      pageUrl: ServiceSettings.spotifyAuthorizationUrl,
      returnPath: SPOTIFY_CALLBACK_HOST,
      parameters: {
        client_id: SPOTIFY_CLIENT_ID,
        response_type: 'code',
        scope: scopes.join(' '),
        code_challenge_method: 'S256',
        code_challenge: challenge,
      },
    });
    if (!permission) return null;

    await axios.post(tokenSwapUrl, {
      code: permission.answer.get('code'),
      code_verifier: verifier,
      redirect_uri: permission.returnAddress,
    });
    return { scopes };
  },
};
