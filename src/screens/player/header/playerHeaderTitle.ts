import { atom } from 'jotai';

import { ActivePlaylistItemAtom } from '#/states/Player/playerContextAtoms';
import { isPlayableTrackItem, isPlayerPlaylistGrid, type PlaylistItem } from '#/states/Player/playlistItems';
import { formatHandle, formatNounWithPossessiveSuffix } from '#/transformers/formatting/names';

export type PlayerHeaderTitle =
  | { type: 'grid'; title: string; /** The owner's profile. */ id: number }
  /** Why the track can't be heard whole. */
  | { type: 'inactive'; title: string }
  | { type: 'track'; title: string };

export function getPlayerHeaderTitle(entry: PlaylistItem | null): PlayerHeaderTitle | null {
  if (isPlayerPlaylistGrid(entry)) {
    const { id, handle } = entry.gridOwner;
    return handle
      ? { type: 'grid', title: `${formatNounWithPossessiveSuffix(formatHandle(handle))} grid`, id }
      : null;
  }
  if (!isPlayableTrackItem(entry)) return null;
  if (entry.state === 'Preview') return { type: 'inactive', title: 'This track is preview only' };
  if (entry.state === 'Unavailable') return { type: 'inactive', title: 'This track is unavailable' };
  return { type: 'track', title: entry.name };
}

export const PlayerHeaderTitleAtom = atom((get) => getPlayerHeaderTitle(get(ActivePlaylistItemAtom)));
