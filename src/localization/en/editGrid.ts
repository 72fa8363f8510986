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
  editableGridItem: {
    allItemsPlaced: 'All your songs are on the wall',
  },
};
