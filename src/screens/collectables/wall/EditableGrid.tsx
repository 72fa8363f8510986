import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { GridItem } from '#/transformers/item/types';
import { DraggableGrid } from './DraggableGrid';
import type { RenderCell } from './DraggableGridItem';
import { EditableGridItem } from './EditableGridItem';
import { EditGridHeight, EditGridWidth, type Slots } from './gridSlots';
import type { DragScroll } from './useDragScroll';
import { cellsOf, followWall, WallCellsContext } from './wallCells';

interface Props {
  /** What hangs in each place; a new list means that the wall has changed. */
  gridWithSpaces: readonly (GridItem | null)[];
  scroll: DragScroll;
  /** Gets every item with its new position. A rejection puts the cells back. */
  onRearrange(items: GridItem[]): Promise<unknown>;
}

const renderTile: RenderCell = (index, actions) => <EditableGridItem index={index} actions={actions} />;

export function EditableGrid({ gridWithSpaces, scroll, onRearrange }: Props) {
  const [wall, setWall] = useState(gridWithSpaces);
  const [cells, setCells] = useState(() => cellsOf(gridWithSpaces));
  if (wall !== gridWithSpaces) {
    setWall(gridWithSpaces);
    setCells(followWall(cells, gridWithSpaces));
  }

  const save = (slots: Slots) => {
    const moved = cells.map(({ item }, index) => ({ item, slot: slots[index]! }));
    if (!moved.some(({ item, slot }) => item && item.position !== slot)) return;
    setCells(moved);
    const items = moved.flatMap(({ item, slot }) => (item ? [{ ...item, position: slot }] : []));
    // The wall may look as if it had never changed.
    onRearrange(items).catch(() => setWall([]));
  };

  return (
    <WallCellsContext value={cells}>
      <DraggableGrid
        slots={cells.map(({ slot }) => slot)}
        scroll={scroll}
        renderItem={renderTile}
        isDraggable={(index) => cells[index]!.item !== null}
        onDragEnd={save}
        style={styles.grid}
      />
    </WallCellsContext>
  );
}

const styles = StyleSheet.create({ grid: { width: EditGridWidth, height: EditGridHeight } });
