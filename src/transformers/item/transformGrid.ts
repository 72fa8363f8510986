import {
  ResourceType,
  type GridFragment,
  type GridItemFragment,
  type PaginatedGridsFragment,
} from '#/api/oblune/graphql/generated';
import { transformPaginatedData } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { transformTrackItem } from './transformItem';
import type { Grid, GridItem, TrackItem } from './types';

const transformTrackItemToGridItem = (gridId: number, position: number, track: TrackItem): GridItem => ({
  ...track,
  gridId,
  position,
  hash: `${gridId}-${position}-${track.itemReleaseId}`,
});

const toTrackItem = (vinyl: GridItemFragment) =>
  transformTrackItem({ ...vinyl, __typename: 'Item', id: vinyl.itemId, type: ResourceType.Track });

const known = new WeakMap<GridItemFragment, GridItem>();

/** An item stays the same as long as its record does, so that only what has changed is redrawn. */
function toGridItem(gridId: number, vinyl: GridItemFragment) {
  const item = known.get(vinyl) ?? transformTrackItemToGridItem(gridId, vinyl.position, toTrackItem(vinyl));
  known.set(vinyl, item);
  return item;
}

export const transformGrid = ({
  gridId,
  vinyls,
  statistics,
  profileId,
  profileHandle,
}: GridFragment): Grid => ({
  gridId,
  vinyls: readEach(vinyls, (vinyl) => toGridItem(gridId, vinyl)),
  duration: statistics?.duration ?? 0,
  gridOwner: { id: profileId, handle: profileHandle },
});

export const transformPaginatedGrids = (page: PaginatedGridsFragment) =>
  transformPaginatedData(page, transformGrid);
