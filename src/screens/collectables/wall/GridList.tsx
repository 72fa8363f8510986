import { StyleSheet, View } from 'react-native';

import { useGridOperations } from '#/hooks/collectables/useGridOperations';
import { openInTab } from '#/navigation/openInTab';
import type { GridItem } from '#/transformers/item/types';
import { useEditModalSheet } from '../useEditModalSheet';
import { GridListItem } from './GridListItem';

/** The wall's items as a list, each of which can be taken off the wall. */
export function GridList({ items }: { items: GridItem[] }) {
  const { remove } = useGridOperations();
  const { openEditModal } = useEditModalSheet();

  // A failure has been told, and the row is back.
  const takeOff = (item: GridItem) => void remove(item).catch(() => {});

  const openMenu = (item: GridItem) =>
    openEditModal({
      item,
      hideDownload: false,
      onDelete: () => takeOff(item),
      onReplaceItem: () =>
        openInTab('ReplaceGridItem', { itemReleaseId: item.itemReleaseId, itemImageUrl: item.artwork }),
    });

  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <GridListItem
          key={item.itemReleaseId}
          item={item}
          index={index}
          onSwipe={takeOff}
          onMenuPress={openMenu}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
