export const supporters = {
  section: {
    title: 'Collectors',
  },
  list: {
    title: 'Collectors',
    sortTop: 'Top',
    sortNewest: 'Newest',
    nobody: 'No collectors yet',
  },
  preview: {
    beTheFirst: '→ Be the first collector',
    first: 'First Collector',
    top: 'Top Collector',
    ownerShare: '→ Artists sharing tracks boost sales by over 200%',
  },
};
