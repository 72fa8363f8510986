import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';

import { SectionHeader } from '#/components/header/SectionHeader';
import { BaseInfiniteList } from '#/components/lists/BaseInfiniteList';
import type { PagedRead } from '#/components/lists/InfiniteQueryFlatList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { AnyItem } from '#/transformers/item/types';

interface Props<Item> {
  of: PagedRead<Item>;
  kind: 'albums' | 'tracks';
  renderItem(info: { item: Item; index: number }): ReactElement;
  waiting: ReactElement;
}

/** All that somebody owns of one kind, page by page. */
export function OwnedItemsList<Item extends AnyItem>({ kind, ...list }: Props<Item>) {
  const { t } = useLocalization();
  return (
    <BaseInfiniteList
      {...list}
      BaseListComponent={FlashList}
      ListHeaderComponent={<SectionHeader title={t(`profile.sections.${kind}.title`)} />}
      empty={<Placeholder glyph="discs" title={t(`collection.${kind}.emptyTitle`)} />}
    />
  );
}
