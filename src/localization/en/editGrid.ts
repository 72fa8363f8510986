export const editGrid = {
  main: {
    title: 'Edit Vinyl Wall',
    dragInstruction: 'Drag to rearrange',
  },
  addToGrid: {
    title: 'Add to Wall',
  },
  replaceGridItem: {
    title: 'Replace Track',
  },
  modal: {
    add: 'Add Track',
    replace: 'Replace Track',
  },
  list: {
    title: 'Vinyl Wall playlist',
  },
  moves: {
    left: 'Move left',
    right: 'Move right',
    up: 'Move up',
    down: 'Move down',
  },
  empty: {
    title: 'Add music',
    subtitle: 'Collect your favorites so you can listen whenever you want',
  },
  editableGridItem: {
    allItemsPlaced: 'All your songs are on the wall',
  },
};
