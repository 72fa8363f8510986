import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { ObluneConfig } from '#/api/oblune/oblune-client/ObluneConfig';
import { LoggerService } from '#/core/logger/LoggerService';
import { assertSession, currentSession } from '#/core/session/currentSession';
import { DownloadError, files } from '#/platform/files';
import { toQueryString } from '#/utils/queryString';

interface CollectedTrack {
  itemReleaseId: number;
  profileId: number;
  /** Where the file goes. */
  targetFile: string;
}

const isUnauthorized = (error: unknown) => error instanceof DownloadError && error.status === 401;

/** Fetches the audio of a collected track. An expired access token is refreshed once. */
export async function downloadCollectableItem({ itemReleaseId, profileId, targetFile }: CollectedTrack) {
  const download = async (accessToken: string) => {
    try {
      return await files.download({
        url: `${ObluneConfig.baseURL}/collected-item/download-mp3?${toQueryString({ itemReleaseId, profileId })}`,
        headers: { Authorization: `Bearer ${accessToken}` },
        to: targetFile,
      });
    } catch (error) {
      LoggerService.warn('Unable to download collectable item', { error });
      throw error;
    }
  };

  const session = currentSession();
  const accessToken = ObluneClient.getTokens()?.accessToken;
  if (!accessToken) throw new Error('Unable to download collectable item. No access token found');
  try {
    return await download(accessToken);
  } catch (error) {
    if (!isUnauthorized(error)) throw error;
    const fresh = await ObluneClient.tryRefreshToken(accessToken);
    assertSession(session);
    return download(fresh.accessToken);
  }
}
