import { isTrackItem } from '#/transformers/item/itemTypes';
import type { Grid, GridItem, TrackItem } from '#/transformers/item/types';
import { isWellDefined } from '#/utils/ArrayUtils';

/** A wall in the queue; an empty cell may stand as null. */
export interface PlayerPlaylistGrid extends Omit<Grid, 'vinyls'> {
  vinyls: (GridItem | null)[];
}

export type PlaylistItem = TrackItem | PlayerPlaylistGrid;
/** One track that the queue can hold. */
export type PlayableItem = TrackItem | GridItem;

export const isPlayableGridItem = (value: unknown): value is GridItem =>
  isTrackItem(value) && 'gridId' in value && 'position' in value;

export const isPlayableTrackItem = (value: unknown): value is TrackItem =>
  isTrackItem(value) && !isWellDefined((value as Partial<GridItem>).gridId);

export const isPlayerPlaylistGrid = (value: unknown): value is PlayerPlaylistGrid =>
  typeof value === 'object' &&
  value !== null &&
  'gridId' in value &&
  Array.isArray((value as Partial<Grid>).vinyls);
