import axios from 'axios';

import { StreamingProvider } from '#/api/oblune/graphql/generated';
import { LoggerService, type LogDetails } from '#/core/logger/LoggerService';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { getTranslation } from '#/localization/translator';
import { links } from '#/platform/links';
import { showErrorToast } from '#/services/toast/systemToasts';

interface StoreAnswer {
  resultCount: number;
  results: { trackViewUrl: string }[];
}

/** Whoever pressed waits for another app to open. */
function giveUp(record: string, details: LogDetails) {
  LoggerService.error(record, details);
  showErrorToast(getTranslation('common.errors.sorry'));
}

/** The page of the first track that the music store finds; null when it finds none. */
async function findStorePage(path: string, params: Record<string, string | number>) {
  const { data } = await axios.get<StoreAnswer>(`${ServiceSettings.musicSearchUrl}${path}`, { params });
  if (data.resultCount === 0) return null;
  const page = data.results[0]?.trackViewUrl;
  if (!page) throw new Error('The music store names no page for the track');
  return page;
}

async function openPage(url: string, complaint: string) {
  if (await links.canOpen(url)) await links.open(url);
  else giveUp(complaint, { url });
}

/** Opens the track in whichever app handles the music store's links. */
export async function openAppleMusicTrack(id: number) {
  try {
    const page = await findStorePage('/lookup', { id });
    if (page) await openPage(page, 'URL not supported:');
    else giveUp('No results found for track ID:', { id });
  } catch (error) {
    giveUp('Failed to open track', { error });
  }
}

export async function openTrackByArtistAndTitle(artist: string, title: string) {
  const term = `${artist} ${title}`;
  try {
    const page = await findStorePage('/search', { term, media: 'music', entity: 'musicTrack', limit: 1 });
    if (page) await openPage(page, 'Cannot open URL:');
    else giveUp('No track found for:', { term });
  } catch (error) {
    giveUp('Track lookup failed', { error });
  }
}

/** The id comes from outside, so nothing in it may lead to another page. */
export async function openSpotifyTrack(id: string) {
  try {
    const page = `${ServiceSettings.spotifyPlayerUrl}/track/${encodeURIComponent(id)}`;
    await openPage(page, 'URL not supported:');
  } catch (error) {
    giveUp('Failed to open Spotify track', { error });
  }
}

/** Where a track can be heard in full. Other services have no pages of their own. */
export async function openTrackByProvider(provider: StreamingProvider, providerItemId: string) {
  if (provider === StreamingProvider.SPOTIFY) await openSpotifyTrack(providerItemId);
  if (provider === StreamingProvider.APPLE_MUSIC) await openAppleMusicTrack(Number(providerItemId));
}
