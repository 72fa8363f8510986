export const badge = {
  takenDown: 'Taken Down',
  previewOnly: 'Preview Only',
  unavailable: 'Unavailable',
};
