import { atom } from 'jotai';

import { getTranslation } from '#/localization/translator';
import { ActivePlaylistItemAtom } from '#/states/Player/playerContextAtoms';
import { isPlayableTrackItem, isPlayerPlaylistGrid, type PlaylistItem } from '#/states/Player/playlistItems';
import type { ItemState } from '#/transformers/item/types';
import { formatHandle, formatNounWithPossessiveSuffix } from '#/transformers/formatting/names';

type PlayerHeaderTitle =
  | { type: 'grid'; title: string; /** The owner's profile. */ id: number }
  | { type: 'inactive'; title: string }
  | { type: 'track'; title: string };

const INACTIVE: Partial<Record<ItemState, string>> = {
  Preview: getTranslation('player.previewOnly'),
  Unavailable: getTranslation('player.unavailable'),
};

/** Why a track can't be heard whole takes the place of its name. */
export const withState = (title: PlayerHeaderTitle | null, state: ItemState): PlayerHeaderTitle | null =>
  title?.type === 'track' && INACTIVE[state] ? { type: 'inactive', title: INACTIVE[state] } : title;

export function getPlayerHeaderTitle(entry: PlaylistItem | null): PlayerHeaderTitle | null {
  if (isPlayerPlaylistGrid(entry)) {
    const { id, handle } = entry.gridOwner;
    if (!handle) return null;
    const owner = formatNounWithPossessiveSuffix(formatHandle(handle));
    return { type: 'grid', title: getTranslation('player.gridOf', { owner }), id };
  }
  if (!isPlayableTrackItem(entry)) return null;
  return withState({ type: 'track', title: entry.name }, entry.state);
}

export const PlayerHeaderTitleAtom = atom((get) => getPlayerHeaderTitle(get(ActivePlaylistItemAtom)));
