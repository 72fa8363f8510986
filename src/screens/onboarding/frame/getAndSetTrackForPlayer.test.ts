import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { PlayerContext, type PlayerContextValue } from '#/states/Player/playerContextAtoms';
import { getAndSetTrackForPlayer } from './getAndSetTrackForPlayer';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/hooks/player/useAudioPlayerController', () => ({
  audioPlayerController: { setPlaylist: jest.fn() },
}));

const track = (id: number, year: number) => ({
  id,
  type: 'Track',
  releaseDate: `${year}-01-02T00:00:00Z`,
  content: { url: 'https://a/b.mp3', duration: 200 },
});
const OWNED: Record<number, object[]> = { 7: [], 9: [track(1, 2024), track(2, 2026), track(3, 2025)] };

const answer = (then = () => {}) =>
  jest.mocked(obluneFetch).mockImplementation(((_document: unknown, { profileId }: { profileId: number }) =>
    async () => {
      then();
      return { ownedPaginatedItems: { data: OWNED[profileId] } };
    }) as never);

beforeEach(() => {
  jest.clearAllMocks();
  AppAtomStore.set(PlayerContext, null);
});

it('loads the newest track of the first artist who has any', async () => {
  answer();
  await getAndSetTrackForPlayer([7, 9]);
  expect(audioPlayerController.setPlaylist).toHaveBeenCalledWith({
    playlist: [expect.objectContaining({ itemId: 2 })],
    mode: 'force-pause',
  });
});

it('leaves alone what was started while it looked', async () => {
  answer(() => AppAtomStore.set(PlayerContext, { playlist: [{}] } as unknown as PlayerContextValue));
  await getAndSetTrackForPlayer([9]);
  expect(audioPlayerController.setPlaylist).not.toHaveBeenCalled();
});
