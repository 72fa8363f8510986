import {
  ResourceType,
  type GridFragment,
  type GridItemFragment,
  type PaginatedGridsFragment,
} from '#/api/oblune/graphql/generated';
import { transformPaginatedData } from '#/transformers/paging/paging';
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

export const transformGrid = ({
  gridId,
  vinyls,
  statistics,
  profileId,
  profileHandle,
}: GridFragment): Grid => ({
  gridId,
  vinyls: vinyls.map((vinyl) => transformTrackItemToGridItem(gridId, vinyl.position, toTrackItem(vinyl))),
  duration: statistics.duration,
  gridOwner: { id: profileId, handle: profileHandle },
});

export const transformPaginatedGrids = (page: PaginatedGridsFragment) =>
  transformPaginatedData(page, transformGrid);
