import { FlashList } from '@shopify/flash-list';

import { PlayableCollectableListItemSkeleton } from '#/components/collectables/PlayableCollectableListItem';
import { BaseInfiniteList } from '#/components/lists/BaseInfiniteList';
import type { InfiniteQueryFlatListProps } from '#/components/lists/InfiniteQueryFlatList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { AnyItem } from '#/transformers/item/types';

interface Props<Item> extends Omit<InfiniteQueryFlatListProps<Item>, 'empty'> {
  /** Said when there are none. */
  none: 'empty' | 'noAlbums' | 'noTracks';
}

export function OwnedItemsList<Item extends AnyItem>({ none, ...list }: Props<Item>) {
  const { t } = useLocalization();
  return (
    <BaseInfiniteList<Item>
      BaseListComponent={FlashList}
      waiting={<WaitingRows row={PlayableCollectableListItemSkeleton} gap={12} />}
      showsVerticalScrollIndicator={false}
      {...list}
      empty={<Placeholder glyph="discs" title={t(`collection.${none}`)} />}
    />
  );
}
