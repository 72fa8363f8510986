export const track = {
  share: {
    shareDescription: 'Explore more about this track',
  },
  removeGridItem: {
    label: 'Delete from WALL',
  },
  shareImage: {
    poweredBy: 'Powered by OBLUNE',
  },
};
