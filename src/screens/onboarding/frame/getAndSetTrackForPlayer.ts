import { GetOwnedPaginatedItemsDocument, ResourceType } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import { transformTrackItems } from '#/transformers/item/transformItem';

const NEWEST = 5;

async function findNewestTrack(profileId: number) {
  LoggerService.info('Fetching most recent track for artist', { selectedArtistId: profileId });
  const variables = { profileId, resource: ResourceType.Track, skip: 0, take: NEWEST };
  const { ownedPaginatedItems } = await obluneFetch(GetOwnedPaginatedItemsDocument, variables)();
  const [newest] = [...transformTrackItems(ownedPaginatedItems.data)].sort(
    (one, other) => other.releaseDate.getTime() - one.releaseDate.getTime(),
  );
  return newest;
}

const isPlayerEmpty = () => !AppAtomStore.get(PlayerContext)?.playlist.length;

export async function getAndSetTrackForPlayer(artistIds: number[]) {
  if (!isPlayerEmpty()) return;
  try {
    for (const artistId of artistIds) {
      const track = await findNewestTrack(artistId);
      // The person may have started something in the meantime.
      if (!isPlayerEmpty()) return;
      if (track) return await audioPlayerController.setPlaylist({ playlist: [track], mode: 'force-pause' });
      LoggerService.info(`No tracks found for artist ${artistId}, fetching next artist's tracks`);
    }
    LoggerService.info('No more artists to fetch', { artistIds });
  } catch (error) {
    LoggerService.error(`Error fetching tracks for artist ${artistIds.join(',')}`, { error });
  }
}
