import type { GetGridQuery, GridFragment, GridItemActionInput } from '#/api/oblune/graphql/generated';
import { contentToRecord, itemToRecord } from './itemToRecord';
import type { TrackItem } from './types';

type Hangings = GridFragment['vinyls'];

/** In the order of their places, in which they play. */
const withItems = (cached: GetGridQuery, change: (items: Hangings) => Hangings): GetGridQuery => {
  if (!cached.grid) return cached;
  const vinyls = change(cached.grid.vinyls).sort((one, other) => one.position - other.position);
  return { ...cached, grid: { ...cached.grid, vinyls } };
};

const toRecord = (item: TrackItem) => ({
  ...itemToRecord(item),
  itemId: item.itemId,
  content: contentToRecord(item),
});

/** The cached wall with the change in it, shown while the change is on its way. Made twice, it is the same change. */
export const gridChanges = {
  add: (cached: GetGridQuery, item: TrackItem, position: number) =>
    withItems(cached, (items) => [
      ...items.filter((hanging) => hanging.position !== position),
      { __typename: 'GridItem', gridId: cached.grid.gridId, position, ...toRecord(item) },
    ]),

  replace: (cached: GetGridQuery, item: TrackItem, position: number) =>
    withItems(cached, (items) =>
      items.map((hanging) => (hanging.position === position ? { ...hanging, ...toRecord(item) } : hanging)),
    ),

  remove: (cached: GetGridQuery, { itemReleaseId, position }: GridItemActionInput) =>
    withItems(cached, (items) =>
      items.filter((hanging) => hanging.itemReleaseId !== itemReleaseId || hanging.position !== position),
    ),

  /** A release that hangs twice takes each of its new places once. */
  replaceAll(cached: GetGridQuery, placed: GridItemActionInput[]) {
    const left = [...placed];
    return withItems(cached, (items) =>
      items.map((hanging) => {
        const at = left.findIndex(({ itemReleaseId }) => itemReleaseId === hanging.itemReleaseId);
        const [place] = at === -1 ? [] : left.splice(at, 1);
        // Items that stay in place keep their record, and aren't redrawn.
        if (!place || place.position === hanging.position) return hanging;
        return { ...hanging, position: place.position };
      }),
    );
  },
};
